import { assign, director, instantiate, type Node, type Point, tween, type Values } from '../../../engine';

/** Shows a copy of a text over a point of the scene; it changes as it is told and is gone. */
export function floatUp(original: Node, { x, y }: Point, seconds: number, change: Values<Node>) {
  const copy = director.scene!.add(instantiate(original));
  assign(copy, { x, y, active: true });
  tween(copy)
    .by(seconds, change, 'quadInOut')
    .call(() => copy.destroy())
    .start();
  return copy;
}
