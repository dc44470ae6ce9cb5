import type { Node } from '../../engine';
import type { PopUpPage } from '../../game/UI/PopUpPage';
import { blocker, dim } from '../kit';

/** A page with one window over the dimmed scene. Further layers lie over the window. */
export function popUp(name: string, page: PopUpPage, box: Node, ...layers: Node[]): Node {
  page.box = box;
  const made = blocker(name, dim(), box, ...layers);
  made.attach(page);
  return made;
}
