import {
  at,
  bloom,
  bow,
  box,
  brush,
  C,
  cane,
  clay,
  crease,
  curve,
  fill,
  heart,
  line,
  mix,
  oval,
  patch,
  ramp,
  star,
} from '../kit';
import { charm } from './charms';
import { GRIP } from './measures';
import { points } from './points';

/** Bags hang from 0,0; the hand is drawn over the handle. A broad body holds them further out. */
export const inHand = (drawing: string, width = 1) => at(GRIP[0] * width, GRIP[1], drawing);
const handle = (colour: string, width = 5.5, half = 20) =>
  brush(
    [
      [-half, 44],
      [-half * 0.8, 10],
      [0, -4],
      [half * 0.8, 10],
      [half, 44],
    ],
    width,
    ramp(colour).deep,
    1,
    { w0: 1, w1: 1, count: 20 },
  ) +
  brush(
    [
      [-half - 0.6, 44],
      [-half * 0.8 - 0.6, 9],
      [0, -5],
      [half * 0.8, 9],
      [half, 44],
    ],
    width * 0.4,
    ramp(colour).light,
    0.8,
    { w0: 1, w1: 1, count: 20 },
  );

/** A tote full of deadlines and instant noodles. */
export function oldTote(colour = '#CDB48C'): string {
  const shape = curve(points('-38,38! 0,42 38,38! 44,74 43,116 34,128 0,132 -34,128 -43,116 -44,74'));
  const papers =
    `<g transform="rotate(-10 -16 30)">${clay('M-30 8L-4 8L-4 60L-30 60Z', '#FFF8EC', { depth: 3, inside: line('M-26 16H-9M-26 22H-12M-26 28H-9', '#B9AFC4', 1.8) })}</g>` +
    `<g transform="rotate(9 16 34)">${clay('M2 18L30 18L27 60L5 60Z', '#FF8A6E', { depth: 3, inside: fill('M0 27H40V36H0Z', '#FFF3DF') })}${clay('M0 13H32V20H0Z', '#FFFDF8', { depth: 2 })}</g>`;
  const face =
    fill(oval(-12, 82, 2.6, 3.4), '#6B4F48') +
    fill(oval(12, 82, 2.6, 3.4), '#6B4F48') +
    line('M-7 95Q0 89 7 95', '#6B4F48', 2.6);
  return inHand(
    handle('#A98B64', 6.5, 25) +
      papers +
      clay(shape, colour, {
        depth: 9,
        inside:
          crease(points('-40,60 -20,66 0,62'), colour, 5) +
          crease(points('40,108 20,114 2,110'), colour, 5) +
          crease(points('34,50 24,60 22,74'), colour, 4) +
          face,
      }) +
      patch(22, 112, 20, '#E39A9A', 10),
  );
}

export interface Bag {
  /** Behind the hand. */
  bag(): string;
  /** What dangles from it, behind the hand, too. */
  charm(): string;
}
export const heartBag: Bag = {
  bag: () =>
    inHand(
      handle(C.coral) +
        clay(curve(points('-33,38 0,35 33,38 39,66 36,94 0,99 -36,94 -39,66')), C.coral, { depth: 8 }) +
        clay(curve(points('-34,37 0,34 34,37 35,56 0,73 -35,56')), mix(C.coral, '#FFFFFF', 0.24), { depth: 5 }) +
        clay(heart(0, 68, 9), C.gold, { depth: 2.8 }),
    ),
  charm: () => inHand(at(-24, 44, bow(0, 0, 0.5, C.cream))),
};
export const basket: Bag = {
  bag() {
    const shape = oval(0, 72, 37, 36);
    return inHand(
      handle('#D99A4E', 5, 17) +
        clay(shape, '#F3C88E', { depth: 9, inside: cane(box(-50, 20, 100, 100, 0), '#F3C88E') }) +
        `<path d="${oval(0, 72, 34, 33)}" fill="none" stroke="#D99A4E" stroke-width="3" stroke-dasharray="5 3"/>`,
    );
  },
  charm: () =>
    inHand(bloom(-10, 72, 15, '#FFFFFF') + bloom(12, 60, 10, '#FFD7E0', C.coral) + bloom(12, 84, 8.5, '#FFFFFF')),
};
export const pouch: Bag = {
  bag: () =>
    inHand(
      [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]
        .map((i) => {
          const angle = Math.PI * (i / 12);
          return clay(oval(-Math.cos(angle) * 21, 40 - Math.sin(angle) * 42, 3.6), '#FFF3EC', { depth: 1.5 });
        })
        .join('') +
        clay(curve(points('-24,42 0,38 24,42 37,64 31,88 0,95 -31,88 -37,64')), '#8E68D8', {
          depth: 8,
          inside: [-16, -6, 6, 16]
            .map((x) =>
              crease(
                [
                  [x * 0.9, 44],
                  [x * 1.4, 60],
                  [x * 1.2, 90],
                ],
                '#8E68D8',
                5,
              ),
            )
            .join(''),
        }) +
        clay(box(-26, 36, 52, 9, 4), C.gold, { depth: 2.6 }) +
        clay(star(0, 68, 10), C.gold, { depth: 3 }) +
        [
          [-16, 60],
          [17, 76],
          [-12, 80],
          [14, 57],
        ]
          .map(([x, y]) => fill(star(x, y, 3, 4, 0.4), '#FFF3D0', 0.95))
          .join(''),
    ),
  charm: () => inHand(at(18, 44, charm.tassel(C.gold))),
};
