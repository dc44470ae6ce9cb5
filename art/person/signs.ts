/** What shows round a head when a face is not enough. */
import { at, brush, clay, curve, fill, line, oval, soft } from '../kit';
import { points } from './points';

const drop = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    clay(curve(points('0,-13! 6,-2 6.5,5 0,10 -6.5,5 -6,-2')), '#8FD8FF', { depth: 2.4 }) +
      fill(oval(-2.4, 3, 1.4, 2.6), '#FFFFFF', 0.95),
    size,
  );

export const signs = {
  /** Sheepish. */
  sweat: () => drop(80, 74, 1.35) + drop(98, 100, 0.8),
  /** Moved. */
  tears: () =>
    [-1, 1].map((side) => soft(oval(side * 44, 177, 12, 3), '#FFFFFF', 0.8, 1.2) + drop(side * 60, 190, 0.85)).join(''),
  /** Delighted. */
  sparks: () =>
    [
      [-128, 70, 1],
      [126, 44, 1.25],
      [138, 86, 0.7],
    ]
      .map(([x, y, size]) =>
        at(
          x,
          y,
          fill('M0 -15Q2 -2 15 0Q2 2 0 15Q-2 2 -15 0Q-2 -2 0 -15Z', '#FFD45E') + fill(oval(-1, -1, 2), '#FFFFFF'),
          size,
        ),
      )
      .join(''),
  /** Cross. */
  steam: () => at(104, 48, line('M-12 4Q-4 2 -3 -8M5 -9Q6 0 14 2M12 8Q4 9 3 17M-4 16Q-4 9 -12 10', '#F0476B', 4.6)),
  /** A thought. */
  wonder: () =>
    at(
      120,
      38,
      brush(points('-11,-14 -3,-26 11,-22 10,-8 0,0 -1,8'), 7, '#A98BE8', 1, { w0: 0.8, w1: 0.8 }) +
        fill(oval(-1, 19, 4.4), '#A98BE8'),
    ),
  /** Taken aback. */
  startled: () =>
    [-22, 4, 30].map((a, i) => at(96, 34, line(`M0 -22L0 ${i === 1 ? -42 : -38}`, '#FFB52E', 5.5), 1, a + 40)).join(''),
};
