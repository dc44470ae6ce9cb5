/** The doctor's clothes before: he has worn them through long nights. */

import {
  at,
  box,
  clay,
  clip,
  curve,
  deep,
  fill,
  type Joint,
  knob,
  limb,
  limbSides,
  line,
  num,
  oval,
  pair,
  pale,
  part,
  ramp,
  soft,
  sym,
} from '../kit';
import { onSide, prolonged } from '../person/figure';
import { lowerOf, upperOf } from '../person/gestures';
import { knee, type Side } from '../person/measures';
import { points } from '../person/points';
import { bearPlaster, foldsOf, type ManTop, trousers, wrinkles } from './clothes';
import { who } from './face';

/** Faded scrubs that have seen a long night; they end above the elbow. */
export const scrubs = (colour = '#9DB7A9'): ManTop => ({
  body: () => {
    const shape = sym(points('0,322 22,296 36,282 50,282 78,293 92,322 90,372 84,430 82,500 84,556! 40,562 0,560'));
    return (
      clay(shape, colour, {
        depth: 10,
        inside:
          wrinkles(
            '-88,370 -56,392 -20,386/88,402 54,424 20,418/-84,470 -48,486 -12,480/84,500 50,514 20,508',
            colour,
            7,
            0.42,
          ) +
          soft(oval(24, 470, 17, 12), '#7B5A3A', 0.45, 2) +
          soft(oval(34, 490, 6, 4), '#7B5A3A', 0.45, 1),
      }) +
      clay(
        curve(points('-38,280 -20,304 0,330! 20,304 38,280 46,284 27,314 0,346! -27,314 -46,284')),
        deep(colour, 0.5),
        { depth: 3 },
      ) +
      clay(box(28, 382, 42, 46, [3, 3, 9, 9]), colour, { depth: 3 }) +
      at(
        40,
        384,
        clay(box(-3, -20, 6, 30, 3), '#4F76C4', { depth: 1.5 }) +
          clay(box(8, -15, 6, 26, 3), '#D9604F', { depth: 1.5 }),
      ) +
      fill(curve(points('36,428! 50,428! 47,446 42,449 38,440')), '#4667B8', 0.65)
    );
  },
  sleeve: (arm) => ({
    upper: clay(
      limb(part(upperOf(arm), 0, 0.7, 5), (t) => 4 + t * 4, 0.3),
      colour,
      { depth: 8, inside: foldsOf(upperOf(arm), colour, [0.4, 0.56]) },
    ),
  }),
  collar: () => '',
  behind: () => '',
});

/** His coat: pockets full, hem grey, one button left. */
export const doctorsCoat = (colour = '#E6E1D6'): ManTop => ({
  body: () => {
    const half = (side: Side) => {
      const front = curve(
        onSide(
          '42,276 54,280 84,292 99,322 96,380 92,440 95,520 104,620 106,690! 36,697! 31,600 31,480 36,380 44,310',
          side,
        ),
      );
      const lapel = curve(onSide('37,270! 52,275 68,294! 62,314! 69,322! 54,380 35,430! 34,370 37,310', side));
      const pocket = box(side > 0 ? 46 : -96, 548, 50, 62, [3, 3, 10, 10]);
      return (
        soft(curve(onSide('34,300 24,440 26,690 44,690 48,300', side)), '#5A3A44', 0.32, 5) +
        clay(front, colour, {
          depth: 11,
          inside:
            wrinkles(
              `${side * 96},376 ${side * 74},396 ${side * 52},390/${side * 94},452 ${side * 66},468 ${side * 44},462/${side * 40},500 ${side * 60},514 ${side * 84},508/${side * 100},640 ${side * 74},650 ${side * 50},644`,
              colour,
              7,
              0.42,
            ) +
            fill('M-120 672H120V710H-120Z', '#9C8E86', 0.35) +
            soft(oval(side * 72, 520, 16, 9), '#8A6A4E', 0.24, 3),
        }) +
        clay(pocket, colour, { depth: 4 }) +
        clay(lapel, pale(colour, 0.35), { depth: 5 })
      );
    };
    const spoons = [0, 1, 2]
      .map((i) =>
        at(
          -84 + i * 11,
          546,
          clay(oval(0, -23, 5.6, 7.6), '#FFFFFF', { depth: 1.6 }) +
            clay(box(-2, -18, 4, 26, 2), '#F3ECE6', { depth: 1 }),
          1,
          -12 + i * 12,
        ),
      )
      .join('');
    const card =
      clay(box(-84, 404, 38, 28, 4), '#FFFFFF', { depth: 2 }) +
      fill(oval(-74, 416, 5), '#C98A5C') +
      line('M-66 413h15M-66 420h11', '#8FA0B8', 2.6);
    return (
      pair(half) +
      spoons +
      clay(box(-97, 552, 51, 58, [3, 3, 10, 10]), colour, { depth: 4 }) +
      card +
      bearPlaster(70, 412, 10) +
      knob(-44, 470, 5, '#B9AE9E') +
      line('M-44 520q5 8 1 16', '#CFC5B8', 2)
    );
  },
  /** Too long: it has slipped over half the hand. */
  sleeve: (arm) => {
    const [upper, lower] = [upperOf(arm), lowerOf(arm)];
    const [[ex, ey], [wx, wy, r]] = [lower[0], lower[2]];
    const long = Math.hypot(wx - ex, wy - ey);
    const end: Joint = [wx + ((wx - ex) / long) * 20, wy + ((wy - ey) / long) * 20, r + 7];
    const tube = [...lower, end];
    const cuff = part(tube, 0.86, 1, 3);
    return {
      upper: clay(limb(upper, 8, 0.95), colour, {
        depth: 9,
        edge: limb(prolonged(upper, 0, 40), 8, 0.95),
        inside: foldsOf(upper, colour, [0.4, 0.56, 0.8, 0.92]),
      }),
      lower:
        clay(limb(tube, 8, 0.2, 0.95), colour, {
          depth: 9,
          edge: limb(prolonged(tube, 40, 0), 8, 0.2, 0.95),
          inside: foldsOf(tube, colour, [0.1, 0.24, 0.44, 0.6, 0.74]) + soft(limb(cuff, 8), '#9C8E86', 0.3, 2),
        }) +
        line(
          `M${limbSides(part(tube, 0.84, 0.86, 2), 7)
            .map(([p]) => `${num(p[0])} ${num(p[1])}`)
            .join('L')}`,
          ramp(colour).deep,
          2,
          0.6,
        ),
    };
  },
  collar: () => '',
  behind: () => '',
});

/** Jeans whose knees have given up. */
export const oldJeans = (colour = '#8795AC') => {
  const worn = pair((side) => {
    const [x, y] = knee(side, who);
    return soft(oval(x, y - 2, 17, 20), '#C3CCD9', 0.6, 9);
  });
  const [x, y] = knee(-1, who);
  const hole = curve(
    points(
      `${x - 17},${y - 4} ${x - 6},${y - 13} ${x + 12},${y - 10} ${x + 18},${y + 2} ${x + 6},${y + 12} ${x - 12},${y + 9}`,
    ),
  );
  const threads = [-6, -1, 4, 8].map((dy) => line(`M${x - 18} ${y + dy}q18 5 36 0`, '#F4F3EE', 1.7)).join('');
  return trousers(colour, {
    loose: 7,
    wide: 11,
    seam: '#CDBB98',
    inside:
      worn +
      fill(hole, who.skin.base, 1, 'stroke="#EEF1F4" stroke-width="4" stroke-dasharray="3 1.6"') +
      clip(hole, soft(oval(x, y - 12, 20, 7), '#4A5570', 0.5, 2) + threads) +
      soft(oval(54, 800, 16, 10), '#77603F', 0.4, 3),
  });
};
