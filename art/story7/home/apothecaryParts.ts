/** What several pieces of the apothecary are made of. */

import { slab } from '../../items/parts';
import { at, curve, line, type Point, pair, ramp } from '../../kit';
import { flower } from '../../room/flowers';
import { bush } from '../../room/pottedPlants';
import { CHINA } from './motifs';

const { honey, light } = CHINA;

// outlines of porcelain, from the foot to the mouth
export const JAR = [
  [0.55, 0],
  [0.62, 0.12],
  [1, 0.6],
  [0.84, 0.86],
  [0.6, 0.92],
  [0.64, 1],
] as const;
export const BOWL = [
  [0.42, 0],
  [0.46, 0.12],
  [0.84, 0.5],
  [1, 1],
] as const;
export const TUB = [
  [0.7, 0],
  [0.9, 0.3],
  [1, 0.65],
  [0.94, 1],
] as const;
export const BOTTLE = [
  [0.6, 0],
  [1, 0.24],
  [0.78, 0.5],
  [0.3, 0.68],
  [0.26, 0.88],
  [0.42, 1],
] as const;
export const BEAKER = [
  [0.62, 0],
  [0.5, 0.16],
  [0.52, 0.42],
  [0.42, 0.5],
  [0.5, 0.7],
  [1, 1],
] as const;
export const GOURD = [
  [0.6, 0],
  [1, 0.22],
  [0.86, 0.44],
  [0.4, 0.55],
  [0.62, 0.72],
  [0.5, 0.88],
  [0.3, 1],
] as const;

/** A low stand of elm with curled feet. */
export const foot = (w: number, y = 0) =>
  slab(0, y - 5, w, 6, light, 2) + pair((side) => slab(side * (w / 2 - 5), y, 9, 8, honey, 3));
export const shelf = (x: number, y: number, w: number) => slab(x, y, w, 7, light, 2);

/** Needles in flat clouds, as a bonsai pine carries them. */
export const pine = (clouds: readonly (readonly [x: number, y: number, r: number])[]) =>
  clouds
    .map(([x, y, r], i) =>
      bush(
        [
          [x - r * 0.45, y, r * 0.62, r * 0.36],
          [x + r * 0.45, y + 1, r * 0.62, r * 0.34],
          [x, y - r * 0.22, r * 0.66, r * 0.4],
        ],
        '#4FA06A',
        i + 4,
      ),
    )
    .join('');
export const bough = (points: readonly Point[], width: number, colour = '#9A6A4A') => {
  const d = curve(points, false);
  return line(d, ramp(colour).deep, width) + at(-width * 0.1, -width * 0.12, line(d, colour, width * 0.7));
};
export const blossoms = (spots: readonly (readonly [x: number, y: number, r: number])[]) =>
  spots.map(([x, y, r], i) => flower('camellia', x, y, r, ['#FFB3C8', '#FFFFFF', '#F98CAE'][i % 3], i * 31)).join('');
