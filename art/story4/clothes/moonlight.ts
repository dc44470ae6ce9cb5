/** The third outfit: moonlight. */
import {
  at,
  brush,
  clay,
  crease,
  curve,
  fill,
  glow,
  knob,
  line,
  oval,
  type Point,
  pair,
  soft,
  star,
  sym,
} from '../../kit';
import { crescent } from '../../kit/plush';
import { inHand } from '../../person/bags';
import { onSide } from '../../person/figure';
import type { Side } from '../../person/measures';
import { points } from '../../person/points';
import { creases } from '../../person/tops';
import { type Bottom, handle, knickers, shod, sleeves, type Top } from './parts';

const NIGHT = '#3D488F';
const velvet = (x: number, y: number, r: number, ry = r) => glow(x, y, r, '#8E9BF0', 0.6, ry);
export const velvetJacket: Top = {
  ...sleeves(NIGHT, { loose: 5.5, flare: 2, cuff: '#DDE4FA' }),
  body() {
    const under = sym(points('0,306 18,298 36,276 52,286 56,330 50,420 52,446 0,450'));
    const half = (side: Side) => {
      const front = curve(
        onSide('35,268 55,277 67,301 63,346 58,390 54,430 60,462! 34,470 12,448! 8,420 12,380 24,336 32,304', side),
      );
      // A crescent for a collar.
      const lapel = curve(onSide('34,264! 56,272 66,300 58,340 34,374 8,394! 28,356 38,322 39,292', side));
      return (
        clay(front, NIGHT, {
          depth: 9,
          inside:
            velvet(side * 50 - 8, 330, 14, 40) +
            velvet(side * 40 - 8, 430, 18, 14) +
            creases(`${side * 58},396 ${side * 44},408 ${side * 30},412`, NIGHT, 5),
        }) +
        clay(lapel, '#DDE4FA', { depth: 5 }) +
        [
          [48, 420, 5],
          [36, 446, 3.4],
          [54, 446, 2.6],
        ]
          .map(([x, y, r]) => fill(star(side * x, y, r), '#FFE08A'))
          .join('')
      );
    };
    return (
      clay(under, '#EEF1FF', { depth: 7, dark: 0.5, inside: soft(oval(0, 380, 26, 8), '#8E9BD8', 0.4, 5) }) +
      brush(points('-35,277 -18,298 0,304 18,298 35,277'), 5, '#FFFFFF', 1, { w0: 1, w1: 1 }) +
      pair(half) +
      knob(0, 424, 7, '#FFC93C')
    );
  },
};
const silverSkirt = () => {
  const silver = ['#D5DCF6', '#C3CDF0', '#DDE4FA'];
  const tier = (top: number, foot: number, from: number, to: number, colour: string, i: number) => {
    const count = 6 + i * 2;
    const hem = Array.from({ length: count * 2 + 1 }, (_, k): Point => {
      const u = 1 - k / count;
      return [u * to, foot - u * u * 14 + (k % 2 ? 7 : -3)];
    });
    const folds = Array.from({ length: count + 2 }, (_, k) => {
      const u = ((k + 0.5) / (count + 2)) * 2 - 1;
      return (
        crease(
          [
            [u * from, top],
            [u * (from + to) * 0.52, (top + foot) / 2],
            [u * to, foot + 5],
          ],
          colour,
          k % 2 ? 8 : 5,
          0.4,
        ) +
        brush(
          [
            [u * from + 5, top + 12],
            [u * to + 6, foot - 8],
          ],
          4.6,
          '#FFFFFF',
          0.65,
        )
      );
    });
    return clay(curve([[-from, top, true], [from, top, true], ...hem]), colour, { depth: 8, inside: folds.join('') });
  };
  const sparks = (low: 0 | 1) =>
    points(
      [
        '-60,560 -30,520 24,540 58,590 -74,620 -20,610 40,624 20,480 -24,470',
        '-84,664 84,676 -50,690 8,700 66,704 -92,700',
      ][low],
    )
      .map(([x, y], i) => fill(star(x, y, 3 + (i % 3) * 1.3, 4, 0.35, 0.1), i % 3 ? '#FFFFFF' : '#FFE08A'))
      .join('');
  return {
    front:
      tier(520, 644, 62, 97, silver[2], 1) +
      tier(430, 556, 45, 78, silver[0], 0) +
      sparks(0) +
      clay(sym(points('0,426 45,424 48,444 0,449')), NIGHT, { depth: 4 }),
    hem: tier(590, 722, 82, 112, silver[1], 2) + sparks(1),
  };
};
export const silverTiers: Bottom = {
  front: () => silverSkirt().front,
  hem: () => silverSkirt().hem,
  leg: knickers('#8E9BE6', '#E8EDFF'),
};
export const ankleBoot = (side: Side) => {
  const foot = curve(points('-15,2 0,-3 15,2 21,22 24,40 18,55 2,61 -15,55 -23,40 -20,22'));
  const shaft = curve(points('-18,-46! 0,-49 18,-46! 15,-18 17,8 12,18 0,22 -12,18 -17,8 -15,-18'));
  return shod(
    side,
    clay(curve(points('-24,42 0,50 25,42 21,58 3,66 -17,58')), '#DDE4FA', { depth: 3 }) +
      clay(foot, NIGHT, { depth: 8, inside: velvet(-8, 42, 12, 9) + line('M-20 32Q2 24 22 32', '#242B63', 3, 0.5) }) +
      clay(shaft, NIGHT, {
        depth: 8,
        inside: velvet(-8, -20, 7, 24) + creases('-16,-4 0,3 14,-3/-14,10 2,15 14,8', NIGHT, 5, 0.6),
      }) +
      clay(curve(points('-20,-50 0,-55 20,-50 19,-37 0,-41 -19,-37')), '#DDE4FA', { depth: 4 }) +
      clay(curve(points('-17,0 0,6 17,0 17,9 0,15 -17,9')), '#FFC93C', { depth: 2.4 }) +
      at(3, 8, clay(crescent(0, 0, 9), '#FFF3BD', { depth: 2 })),
  );
};
export const moonBag = () =>
  inHand(
    handle('#FFC93C', 22, 42) +
      clay('M18 30A44 44 0 1 0 50 92A42 42 0 0 1 18 30Z', '#FFD864', { depth: 9 }) +
      fill(oval(-24, 60, 5, 15), '#FFFFFF', 0.75) +
      line('M-14 82q7 6 13 0', '#B9772A', 3) +
      line('M-18 66q5 -6 10 0', '#B9772A', 3),
  );
export const dangling = () =>
  inHand(line('M20 32L26 52', '#E9B93A', 2.6) + clay(star(28, 64, 13), '#EEF1FF', { depth: 3 }));
