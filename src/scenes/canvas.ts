import { type Node, node } from '../engine';
import { FULL, hold } from './kit';

/** The layers that every scene has: "Canvas/Game" holds what is played, "Canvas/UI" what lies over it. */
export function canvasScene(name: string, game: Node[], ui: Node[]): Node {
  const canvas = node('Canvas', {}, hold(node('Game', {}, ...game), FULL), hold(node('UI', {}, ...ui), FULL));
  return node(name, {}, hold(canvas, FULL));
}
