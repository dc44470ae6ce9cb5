import type { Point } from '../../engine';

/** The part of a card that is folded over: a span along one side, or a triangle at a corner. */
export interface Fold {
  disX: number[];
  disY: number[];
  xlist: number[];
  ylist: number[];
}

export const flat = (): Fold => ({ disX: [0, 0], disY: [0, 0], xlist: [0, 0, 0], ylist: [0, 0, 0] });

/** The fold of a card of this size that was taken at `start` and drawn to `end`; 0,0 is its lower left corner. */
export function getXYData(start: Point, end: Point, width: number, height: number): Fold {
  const [dx, dy] = [end.x - start.x, end.y - start.y];
  const middle = { x: start.x + dx / 2, y: height - start.y - dy / 2 };
  if (dy === 0) return { ...flat(), disX: dx >= 0 ? [0, middle.x] : [middle.x, width] };
  if (dx === 0) return { ...flat(), disY: dy > 0 ? [middle.y, height] : [0, middle.y] };
  const half = Math.hypot(dx, dy) / 2;
  const turn = Math.atan(dy / dx);
  const alongX = Math.abs(half / Math.cos(turn));
  const alongY = Math.abs(half / Math.sin(turn));
  // How far from the corner the fold would meet the two edges, if they were long enough.
  const fromX = dx > 0 ? start.x : width - start.x;
  const fromY = dy > 0 ? start.y : height - start.y;
  const isFlat = fromX > fromY;
  const reachX = isFlat ? alongX + fromX : ((alongY + fromY) / alongY) * (alongX + fromX);
  const reachY = isFlat ? ((alongX + fromX) / alongX) * (alongY + fromY) : alongY + fromY;
  const corner = { x: dx > 0 ? 0 : width, y: dy > 0 ? height : 0 };
  const along = { x: corner.x + Math.sign(dx) * reachX, y: corner.y };
  const across = { x: corner.x, y: corner.y - Math.sign(dy) * reachY };
  const [one, other] = isFlat ? [along, across] : [across, along];
  return { ...flat(), xlist: [corner.x, one.x, other.x], ylist: [corner.y, one.y, other.y] };
}
