/** The second outfit: weekend. */
import {
  at,
  box,
  brush,
  clay,
  clip,
  curve,
  dots,
  fill,
  glow,
  heart,
  knit,
  knob,
  line,
  mix,
  oval,
  type Point,
  pair,
  sym,
} from '../../kit';
import { inHand } from '../../person/bags';
import { cut, onSide } from '../../person/figure';
import { hip, knee, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { creases } from '../../person/tops';
import { type Bottom, handle, shod, sleeves, type Top } from './parts';

const TOAST = '#D99B58';
const CRUST = '#A9642F';
export const toastCardigan: Top = {
  ...sleeves(TOAST, { loose: 8, flare: 6, cuff: CRUST, ribs: true, to: 0.98 }),
  body() {
    const tee = sym(points('0,298 20,293 38,276 52,284 56,330 50,420 54,452 0,456'));
    const half = (side: Side) => {
      const front = curve(
        onSide('36,268 56,277 70,302 68,350 66,410 76,500 86,600! 60,612 32,608! 28,520 26,430 30,340 34,300', side),
      );
      const edge = onSide('36,266 42,300 36,350 33,430 35,520 40,608', side);
      return (
        clay(front, TOAST, {
          depth: 10,
          inside: knit(front, TOAST) + creases(`${side * 68},430 ${side * 54},442 ${side * 42},438`, TOAST, 5),
        }) +
        brush(edge, 13, CRUST, 1, { w0: 0.9, w1: 1, count: 22 }) +
        brush(
          edge.map(([x, y]): Point => [x - 2.4, y]),
          4,
          mix(CRUST, '#FFD59A', 0.55),
          0.9,
          { w0: 0.9, w1: 1, count: 22 },
        ) +
        clay(box(side * 60 - 18, 520, 36, 42, 9), mix(TOAST, CRUST, 0.2), {
          depth: 5,
          inside: line(`M${side * 60 - 20} 527H${side * 60 + 20}`, CRUST, 7),
        }) +
        brush(onSide('34,608 60,612 86,600', side), 12, CRUST, 1, { w0: 1, w1: 1 })
      );
    };
    const slice = at(
      0,
      366,
      clay(curve(points('-17,20! -17,0 -22,-10 -14,-22 0,-20 14,-22 22,-10 17,0 17,20!')), TOAST, { depth: 3 }) +
        fill(curve(points('-12,15! -12,0 -15,-9 -10,-16 0,-15 10,-16 15,-9 12,0 12,15!')), '#FFF0CC') +
        fill(heart(0, 0, 7), '#E2504A'),
    );
    return (
      clay(tee, '#FFF8EA', { depth: 7, dark: 0.45 }) +
      brush(points('-36,277 -18,293 0,297 18,293 36,277'), 6, TOAST, 1, { w0: 1, w1: 1 }) +
      slice +
      pair(half)
    );
  },
};
const wholeShorts = () => {
  const cherry = '#E2504A';
  const shape = curve(
    points(
      '-42,430! 0,434 42,430! 58,480 74,540 92,618! 54,630 12,624! 4,580 0,562 -4,580 -12,624! -54,630 -92,618! -74,540 -58,480',
    ),
  );
  return (
    clay(shape, cherry, {
      depth: 10,
      inside:
        creases(
          '-56,470 -62,540 -70,622/-28,470 -34,550 -38,628/56,470 62,540 70,622/28,470 34,550 38,628/2,470 1,520 0,562',
          cherry,
          6.5,
          0.5,
        ) +
        glow(-36, 520, 24, '#FF9A88', 0.55, 60) +
        glow(34, 520, 20, '#FF9A88', 0.4, 56),
    }) +
    clay(sym(points('0,426 40,425 43,444 0,450')), '#FFF3DE', { depth: 4 }) +
    pair((side) => [0, 1].map((i) => knob(side * (13 + i * 16), 437, 4, cherry)).join(''))
  );
};
export const flaredShorts: Bottom = {
  /** A tea towel hangs over the waistband: there is dough in the kitchen. */
  front: () => {
    const towel = curve(points('36,436! 58,432! 66,480 71,532! 58,528 48,536 38,530! 37,480'));
    return (
      clip('M-200 380H200V540H70Q40 556 0 574Q-40 556 -70 540H-200Z', wholeShorts()) +
      clay(towel, '#FFF3DE', { depth: 5, inside: dots(towel, '#E2504A', 13, 3.8, 0.95) })
    );
  },
  hem: () => fill('M-40 540H40V604H-40Z', '#A3343C'),
  leg: (side) =>
    clip(side < 0 ? 'M-300 380H3V900H-300Z' : 'M-3 380H300V900H-3Z', cut(wholeShorts(), hip(side), knee(side), 62)),
};
export const clog = (side: Side) =>
  shod(
    side,
    clay(curve(points('-14,-16 0,-19 14,-16 16,20 -16,20')), '#E2504A', {
      depth: 4,
      inside: [-9, -3, 3, 9].map((x) => line(`M${x} -20V24`, '#B8353C', 1.8, 0.6)).join(''),
    }) +
      clay(box(-17, -24, 34, 13, 6), '#FFF3DE', { depth: 3 }) +
      clay(curve(points('-24,34 0,30 24,34 25,52 14,64 -12,64 -25,52')), '#8E5530', { depth: 5 }) +
      clay(curve(points('-21,14 -10,8 0,12 10,8 21,14 25,36 20,52 0,57 -20,52 -25,36')), TOAST, { depth: 8 }) +
      [-14, -5, 5, 14].map((x) => knob(x, 53 - Math.abs(x) * 0.16, 2.2, '#FFD063')).join('') +
      fill(oval(-10, 28, 6, 4), '#FFFFFF', 0.6),
  );
export const baguetteBag = () =>
  inHand(
    handle(CRUST, 26, 46) +
      at(
        0,
        70,
        clay(curve(points('-66,2 -54,-20 0,-28 54,-20 66,2 54,22 0,28 -54,22')), '#E0A05A', {
          depth: 10,
          inside: glow(-14, -14, 50, '#FFE0A8', 0.7, 10),
        }) +
          [-38, -13, 12, 37].map((x) => at(x, -3, clay(oval(0, 0, 5.4, 17), '#FFE9BE', { depth: 3 }), 1, 24)).join('') +
          fill(oval(-22, -20, 16, 3), '#FFFFFF', 0.5),
        1,
        -9,
      ),
  );
/** The baker's label on a string. */
export const label = () =>
  inHand(
    line('M4 44Q14 60 10 82', CRUST, 2.6) +
      at(
        10,
        98,
        clay('M-13 -16L0 -24L13 -16V18H-13Z', '#FFF3DE', {
          depth: 3,
          inside: line('M-16 -6H16M-16 6H16M-5 -26V22M6 -26V22', '#E2504A', 3.2, 0.7),
        }) + fill(oval(0, -16, 2.6), CRUST),
        1,
        8,
      ),
  );
