import { type Node, type Point, tween } from '../engine';

/** A node is pushed aside by what comes down beside it, and swings back to where it stands. */
export function shiver(node: Node, home: Point, way: Point) {
  tween(node)
    .drive(0.34, (t) => {
      const swing = Math.cos(t * 3 * Math.PI) * (1 - t) ** 2;
      node.setPosition(home.x + way.x * swing, home.y + way.y * swing);
    })
    .start();
}

/** How far something at `place` is pushed by what comes down at `from`: less with the distance, and not beyond `reach`. */
export function pushFrom(from: Point, place: Point, push: number, reach: number): Point | undefined {
  const [x, y] = [place.x - from.x, place.y - from.y];
  const way = Math.hypot(x, y);
  if (!way || way >= reach) return undefined;
  const share = (push * (1 - way / reach)) / way;
  return { x: x * share, y: y * share };
}
