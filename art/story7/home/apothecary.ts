/** What the apothecary (style 2) repeats in its pieces. */

import { slab, stud } from '../../items/parts';
import { at, box, curve, fill, line, mix, oval, type Point, pair, ramp } from '../../kit';
import { flower, petals } from '../../room/flowers';
import { bush, turned } from '../../room/pottedPlants';
import { HOME_THEMES } from './themes';

export const CHINA = {
  honey: HOME_THEMES[2].wood,
  light: HOME_THEMES[2].wood2,
  blue: HOME_THEMES[2].pop,
  brass: HOME_THEMES[2].metal,
  white: '#FFFDF8',
};

const { honey, light } = CHINA;

/** A plum blossom as it is painted on porcelain. */
export const painted = (x: number, y: number, r: number, colour = CHINA.blue) =>
  at(
    x,
    y,
    petals({ count: 5, reach: r, wide: 0.95 }, mix(colour, '#FFFFFF', 0.25), colour) +
      fill(oval(0, 0, r * 0.18), CHINA.white),
  );

type Profile = Parameters<typeof turned>[2];

/** Porcelain of any outline: white with a painted belly, or blue with white blossoms. */
export function china(w: number, h: number, profile: Profile, look: 'white' | 'blue' | 'waves' = 'white') {
  const blue = look === 'blue';
  const ring = (y: number, high: number) => fill(box(-w, -h * y, w * 2, h * high, 0), blue ? CHINA.white : CHINA.blue);
  const r = Math.min(w * 0.24, h * 0.24);
  const waves = Array.from({ length: 21 }, (_, i) => {
    const [x, y] = [
      ((i % 7) - 3) * w * 0.17 + (i > 6 && i < 14 ? w * 0.085 : 0),
      -h * (0.2 + Math.floor(i / 7) * 0.16),
    ];
    return line(
      `M${x - w * 0.085} ${y}a${w * 0.085} ${w * 0.085} 0 0 1 ${w * 0.17} 0M${x - w * 0.04} ${y}a${w * 0.04} ${w * 0.04} 0 0 1 ${w * 0.08} 0`,
      CHINA.blue,
      1.5,
    );
  }).join('');
  const belly =
    look === 'waves'
      ? waves
      : painted(0, -h * 0.45, r, blue ? '#FFFFFF' : CHINA.blue) +
        painted(-w * 0.36, -h * 0.3, r * 0.6, blue ? '#FFFFFF' : CHINA.blue) +
        painted(w * 0.36, -h * 0.56, r * 0.6, blue ? '#FFFFFF' : CHINA.blue);
  return turned(w, h, profile, blue ? CHINA.blue : CHINA.white, belly + ring(0.97, 0.06) + ring(0.09, 0.05));
}

/** A tassel that hangs from a stud of brass. */
export const tassel = (x: number, y: number, long: number, colour = CHINA.blue) =>
  stud(x, y, 2.6, CHINA.brass) +
  fill(`M${x - 1.6} ${y + 2}h3.2l1.6 ${long}h-6.4Z`, colour) +
  line(`M${x} ${y + 5}v${long - 4}`, ramp(colour).light, 0.9, 0.8);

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

/** Old wood, thick enough to carry blossoms. */
export const bough = (points: readonly Point[], width: number, colour = '#9A6A4A') => {
  const d = curve(points, false);
  return line(d, ramp(colour).deep, width) + at(-width * 0.1, -width * 0.12, line(d, colour, width * 0.7));
};

/** A twig in one bend, inside a picture. */
export const branch = (path: readonly Point[], width: number, colour: string) => {
  const d = `M${path[0][0]} ${path[0][1]}Q${path[1][0]} ${path[1][1]} ${path[2][0]} ${path[2][1]}`;
  return line(d, ramp(colour).deep, width) + at(-0.6, -0.8, line(d, colour, width * 0.7));
};

export const blossoms = (spots: readonly (readonly [x: number, y: number, r: number])[]) =>
  spots.map(([x, y, r], i) => flower('camellia', x, y, r, ['#FFB3C8', '#FFFFFF', '#F98CAE'][i % 3], i * 31)).join('');
