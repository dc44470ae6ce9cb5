import type { Point } from '../engine';

/** The way of things that fly from one point to another and are drawn to a third: takes the progress from 0 to 1. */
export function curvedPath(from: Point, bend: Point, to: Point) {
  const along = (axis: 'x' | 'y', t: number) => {
    const s = 1 - t;
    return (s ** 3 + 3 * s ** 2 * t) * from[axis] + 3 * s * t ** 2 * bend[axis] + t ** 3 * to[axis];
  };
  return (t: number): Point => ({ x: along('x', t), y: along('y', t) });
}
