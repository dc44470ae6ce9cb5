import type { Node } from '../../engine';
import type { BoxModel } from '../../tools/BoxModel';
import { blocker, dim } from '../kit';

/** A window that belongs to the scene. It waits there, unseen, until its model lets it pop up. */
export function sceneBox(name: string, model: BoxModel, box: Node): Node {
  const made = blocker(name, dim(), box);
  made.attach(model);
  model.box = box;
  made.active = false;
  return made;
}
