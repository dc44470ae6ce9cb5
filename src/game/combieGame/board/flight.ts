import { component, distance, easeOutRate, type Node, node, type Point, Sprite, tween } from '../../../engine';

/** An item that is no longer on the board, for its flight to somewhere else. */
export const itemNode = (id: string, place: Point) => node('-1', place, component(Sprite, { picture: id }));

/** Flies a node along an arc to a point of its parent. It shrinks on the way and is gone at the end. */
export function flyAway(flyer: Node, end: Point, seconds = Math.sqrt(distance(flyer, end)) / 50) {
  const start = { x: flyer.x, y: flyer.y };
  const bend = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 + distance(start, end) / 3 };
  const along = (t: number) => {
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
    flyer.setPosition(a * start.x + b * bend.x + c * end.x, a * start.y + b * bend.y + c * end.y);
  };
  tween(flyer)
    .together(tween(flyer).to(seconds, { scale: 0.5 }), tween(flyer).drive(seconds, along, easeOutRate(2)))
    .call(() => flyer.destroy())
    .start();
  return seconds;
}
