/** The apothecary's terrace. */

import { body, rod, slab, stud, tub } from '../../items/parts';
import { at, box, fill, glow, line, mix, num, oval } from '../../kit';
import { bunch, flower } from '../../room/flowers';
import { arranged, ground } from '../../room/pottedPlants';
import { BOWL, CHINA, china, painted, TUB } from './apothecary';

const { honey, light, blue, brass, white } = CHINA;

/** Water runs from a gourd into porcelain. */
export const porcelainBasin = () =>
  ground(108) +
  body(box(-48, -166, 96, 78, 10), honey, {
    inside:
      fill(box(-41, -159, 82, 64, 6), white) +
      [
        [-22, -138],
        [22, -138],
        [0, -116],
        [-28, -108],
        [28, -108],
      ]
        .map(([x, y]) => painted(x, y, 11))
        .join(''),
  }) +
  rod('M0 -92V-112Q0 -126 13 -126Q22 -125 21 -114', brass, 6) +
  line('M21 -109V-92', '#BFEFFF', 4, 0.95) +
  tub(0, -66, 0, 84, 72, honey, 4, {
    inside: [-26, 0, 26].map((x) => line(box(x - 11, -52, 22, 42, 4), light, 3) + stud(x, -31, 2.4, brass)).join(''),
  }) +
  body('M-56 -92H56Q54 -62 30 -60H-30Q-54 -62 -56 -92Z', white, {
    inside: fill(box(-60, -84, 120, 4, 0), blue) + painted(0, -71, 8) + painted(-28, -73, 6) + painted(28, -73, 6),
  }) +
  fill(oval(0, -91, 50, 6), '#A9DDE8') +
  at(-38, -92, bunch('hyacinth', { w: 24, h: 34, r: 5, count: 2, leaves: 3 }) + body('M-8 -3H8L6 9H-6Z', blue));

/** Steps with drawers: spring below, summer above. */
export const drawerSteps = () =>
  ground(90) +
  [2, 1, 0]
    .map((i) => {
      const [w, x] = [90 - i * 26, -i * 13];
      return (
        slab(x, -i * 17, w, 17, i % 2 ? white : light, 3) +
        slab(x, -i * 17 - 13, w + 4, 6, honey, 2) +
        (i < 2 ? stud(x + w / 2 - 12, -i * 17 - 6, 2.4, brass) : '') +
        (i === 1 ? painted(x + 8, -i * 17 - 6, 5) : '')
      );
    })
    .join('') +
  at(
    33,
    -19,
    arranged(
      'poppy',
      { w: 28, h: 23, r: 6.4, count: 4, leaves: 5, colours: ['#FFFFFF', '#FFB3C8'] },
      13,
      china(20, 13, BOWL),
      14,
    ),
  ) +
  at(
    -15,
    -54,
    arranged(
      'pansy',
      { w: 26, h: 18, r: 6, count: 4, leaves: 4, colours: ['#6E8FF0', '#FFFFFF'] },
      11,
      china(18, 11, TUB, 'blue'),
      12,
    ),
  );

/** A fan that somebody has let fall in the sun. */
export const fanMat = () => {
  const ribs = Array.from({ length: 12 }, (_, i) =>
    [-82 + i * 15, -82 + (i + 1) * 15].map((turn) => (turn * Math.PI) / 180),
  );
  const on = (turn: number, r: number) => `${num(Math.sin(turn) * r * 1.04)} ${num(-Math.cos(turn) * r * 0.56 - 2)}`;
  return (
    glow(2, -16, 74, '#4A2334', 0.26, 20) +
    ribs
      .slice(0, 11)
      .map(
        ([a, b], i) =>
          fill(`M${on(a, 64)}L${on(b, 64)}L${on(b, 26)}L${on(a, 26)}Z`, i % 2 ? blue : mix(blue, '#FFFFFF', 0.22)) +
          fill(`M${on(a, 26)}L${on(b, 26)}L0 -2Z`, i % 2 ? honey : light),
      )
      .join('') +
    [-60, -32, 0, 30, 58]
      .map((turn, i) => {
        const a = (turn * Math.PI) / 180;
        return at(
          Math.sin(a) * 48,
          -Math.cos(a) * 26 - 2,
          `<g transform="scale(1 .6)">${flower('camellia', 0, 0, 8, i % 2 ? '#FFFFFF' : '#FFC3D4')}</g>`,
        );
      })
      .join('') +
    stud(0, -3, 4, brass)
  );
};
