import { type Node, node } from '../engine';
import { hold } from './kit';

/** The layers that every scene has: "Canvas/Game" holds what is played, "Canvas/UI" what lies over it. */
export function canvasScene(name: string, game: Node[], ui: Node[]): Node {
  const edges = { left: 0, right: 0, top: 0, bottom: 0 };
  const canvas = node('Canvas', {}, hold(node('Game', {}, ...game), edges), hold(node('UI', {}, ...ui), edges));
  return node(name, {}, hold(canvas, edges));
}
