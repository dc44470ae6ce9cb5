/** The first outfit: sea foam. */
import { at, bow, clay, clip, crease, curve, fill, heart, line, oval, pair, soft, star, sym } from '../../kit';
import { inHand } from '../../person/bags';
import * as body from '../../person/body';
import { onSide } from '../../person/figure';
import type { Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { who } from '../face';
import { seal } from '../seal';
import { bangle, type Dress, hemFolds, SEA } from './parts';

export const sailor: Dress = {
  lining: () =>
    clay(curve(points('-106,688 -70,722 -36,710 0,724 36,710 70,722 106,688 80,620 -80,620')), '#CFE4EE', { depth: 6 }),
  skirt() {
    const shape = curve(
      points(
        '-44,330! 44,330! 66,430 94,560 112,690! 84,704 56,694 28,708 0,698 -28,708 -56,694 -84,704 -112,690! -94,560 -66,430',
      ),
    );
    const wave = Array.from({ length: 12 }, (_, i) => `q${i ? 10 : 10} -13 20 0`).join('');
    return (
      clay(curve(points('-104,684 -70,716 -36,704 0,718 36,704 70,716 104,684 80,660 -80,660')), '#E3F3F8', {
        depth: 5,
      }) +
      clay(shape, '#FFFDF8', {
        depth: 14,
        dark: 0.42,
        inside:
          hemFolds(
            '-20,360 -38,520 -54,700/18,360 34,520 46,700/-4,380 -8,540 -6,700/40,380 66,540 88,690/-40,390 -68,540 -92,690',
            '#DDB4B8',
            10,
            0.5,
          ) +
          line(`M-122 650${wave}`, SEA, 7) +
          line(`M-122 666${wave}`, SEA, 4, 0.7),
      }) +
      pair((s) =>
        at(
          s * 56,
          560,
          clay(curve(points('-23,-20! 23,-20! 21,14 0,22 -21,14')), '#FFFDF8', {
            depth: 4,
            inside: line('M-24 -13H24', SEA, 4),
          }) + (s > 0 ? at(0, 3, seal({ flippers: false }), 0.19) : fill(heart(0, 3, 7), '#FF9B8A')),
          1,
          s * -7,
        ),
      )
    );
  },
  upperSleeve: (side) => {
    const puff = curve(onSide('42,286 62,274 90,286 108,322 112,362 96,380 68,376 50,346', side));
    return (
      clay(puff, '#FFFDF8', {
        depth: 10,
        inside: ['60,286 70,316 74,366', '78,284 90,320 94,366']
          .map((p) => crease(onSide(p, side), '#FFEFE6', 6, 0.35))
          .join(''),
      }) + clay(curve(onSide('62,368 82,380 104,368 108,380 84,392 60,380', side)), SEA, { depth: 3 })
    );
  },
  /** A bracelet of rope with a shell. */
  lowerSleeve: (side) => bangle(side, '#E9C48E', '#FFB7A0'),
  /** She is the captain of her seal. */
  shoulder: (side) =>
    at(
      side * 84,
      326,
      [0, 1].map((i) => line(`M-9 ${i * 8}L0 ${6 + i * 8}L9 ${i * 8}`, i ? '#FF8E7C' : SEA, 4)).join(''),
      1,
      side * -14,
    ),
  body() {
    const yoke = sym(points('0,296 26,290 44,276 60,284 64,310 60,350 50,366 0,374'));
    const collar = curve(
      points(
        '-46,268 -30,290 0,338 30,290 46,268 64,284 74,312 66,350! 34,358 6,352! 0,344 -6,352! -34,358 -66,350! -74,312 -64,284',
      ),
    );
    const trim = (k: number) =>
      line(
        `M${-66 + k} ${342 - k * 0.6}Q-36 ${351 - k} ${-9 - k * 0.2} ${344 - k}M${66 - k} ${342 - k * 0.6}Q36 ${351 - k} ${9 + k * 0.2} ${344 - k}`,
        '#FFFFFF',
        2.8,
        0.95,
      );
    return (
      clay(yoke, '#FFFDF8', { depth: 8 }) +
      at(0, 5, soft(collar, '#8A4A6E', 0.3, 4)) +
      clay(collar, SEA, { depth: 6, inside: trim(0) + trim(7) }) +
      bow(0, 352, 0.95, '#FF8E7C') +
      clay(star(0, 352, 7, 5, 0.55, 0.4), '#FFE9A8', { depth: 2 })
    );
  },
};

/** Clear jelly with a glimmer inside. */
export const jellySandal = (side: Side) =>
  onFoot(side, clay(curve(points('-14,6 0,0 14,6 21,34 17,54 0,62 -16,56 -20,34')), '#FF9D8C', { depth: 3 })) +
  body.foot(side, { who, nails: '#FF8E7C' }) +
  onFoot(
    side,
    `<g opacity=".88">${clay(curve(points('-19,30 -6,18 8,18 19,30 19,46 8,40 0,50 -8,40 -19,46')), '#FFA797', {
      depth: 4,
      inside: [
        [-10, 32],
        [2, 28],
        [12, 36],
      ]
        .map(([x, y]) => fill(oval(x, y, 4.4, 3.4), '#FFE0D6', 0.8))
        .join(''),
    })}${clay(curve(points('-12,-8 0,-4 12,-8 13,0 0,5 -13,0')), '#FFA797', { depth: 3 })}${clay('M-3 0L3 0L3.6 22L-3.6 22Z', '#FFA797', { depth: 2 })}</g>` +
      [
        [-8, 26],
        [7, 34],
        [0, 22],
      ]
        .map(([x, y]) => fill(star(x, y, 2.8, 4, 0.35, 0.1), '#FFFFFF'))
        .join(''),
  );

/** A net full of the beach. */
export const netBag = () => {
  const shape = curve(points('-22,36 0,40 22,36 42,70 38,104 0,118 -38,104 -42,70'));
  const mesh = Array.from(
    { length: 13 },
    (_, i) => `M${-60 + i * 12} 30L${-10 + i * 12} 130M${60 - i * 12} 30L${10 - i * 12} 130`,
  ).join('');
  return inHand(
    line('M-20 40Q-16 2 0 -4Q16 2 20 40', '#D9A868', 5) +
      fill(shape, '#E6F4F6', 0.55) +
      clip(
        shape,
        at(
          -15,
          92,
          clay(
            curve([
              [0, 14, true],
              [-20, -6],
              [-12, -22],
              [0, -25],
              [12, -22],
              [20, -6],
            ]),
            '#FFB9A2',
            { depth: 4, inside: line('M0 12L-10 -22M0 12L0 -24M0 12L10 -22', '#D97F6C', 1.8, 0.6) },
          ),
        ) +
          at(17, 88, clay(star(0, 0, 20, 5, 0.5, 0.4), '#FFC95C', { depth: 4 })) +
          clay(oval(0, 64, 13, 11), '#BFE3EE', { depth: 4 }) +
          line(mesh, '#C99352', 2.4),
      ) +
      line(shape, '#D9A868', 4.4) +
      line('M-23 38Q0 46 23 38', '#E9C48E', 6),
  );
};
