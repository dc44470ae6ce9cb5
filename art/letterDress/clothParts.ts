/** Parts from which the friends' clothes are sewn. All follow the body's own joints. */
import {
  brush,
  clay,
  crease,
  curve,
  fill,
  flip,
  type Joint,
  knob,
  limb,
  limbSides,
  line,
  num,
  oval,
  type Point,
  pair,
  part,
  ramp,
  sample,
  soft,
  star,
  sym,
} from '../kit';
import type { Sleeve } from '../person/actor';
import { prolonged } from '../person/figure';
import { lowerOf, type PosedArm, upperOf } from '../person/gestures';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import { legSpan, type StanceName } from './legs';

/** Points for the right side, mirrored for the left. */
export const sided = (text: string, side: Side) => flip(points(text), side);

export interface Cut {
  /** Half-widths from shoulder to hem: "x,y x,y …", after the neckline. */
  neck?: string;
  side?: string;
  colour: string;
  inside?: string;
  depth?: number;
  /** Over a man's chest. */
  flat?: boolean;
}

/** Necklines as half outlines from the middle to the shoulder. */
export const NECK = {
  round: '0,304 18,300 32,284 41,275 56,283',
  wide: '0,312 24,308 42,294 50,284 58,288',
  vee: '0,346! 16,318 33,285 41,275! 56,283',
  deepVee: '0,392! 18,340 34,287 41,275! 56,283',
  high: '0,272 16,270 27,262 34,272 56,283',
  straight: '0,322 22,318 42,308 56,312',
  heart: '0,336! 14,320 32,314 50,318 58,326',
} as const;
const FITTED = '63,308 58,350 51,388 44,426';

/** The upper part of a garment: a neckline and a side. */
export const bodice = ({
  neck = NECK.round,
  side = `${FITTED} 45,436 0,440`,
  colour,
  inside = '',
  depth = 9,
  flat,
}: Cut) =>
  clay(sym(points(`${neck} ${side}`)), colour, {
    depth,
    inside: (flat ? '' : bust(colour)) + inside,
  });
const bust = (colour: string) =>
  soft(oval(-25, 368, 19, 7), ramp(colour).deep, 0.26, 5) + soft(oval(27, 368, 19, 7), ramp(colour).deep, 0.34, 5);

export interface SleeveCut {
  /** How far down the arm it reaches: 0.5 is the elbow, 1 the wrist. */
  to?: number;
  loose?: number;
  /** Grows wider towards its end. */
  bell?: number;
  cuff?: string;
  inside?: (joints: readonly Joint[]) => string;
}

const across = (joints: readonly Joint[], colour: string, loose: number) =>
  [0.36, 0.64, 0.9]
    .map((share, i) => {
      const [[x, y], [fx, fy]] = sample(joints, 2, share, Math.min(1, share + 0.08));
      const length = Math.hypot(fx - x, fy - y) || 1;
      const [ux, uy] = [(fx - x) / length, (fy - y) / length];
      const reach = (12 + loose) * (i % 2 ? -1 : 1);
      return crease(
        [
          [x - uy * reach, y + ux * reach],
          [x + ux * 5, y + uy * 5],
          [x + uy * reach * 0.4, y - ux * reach * 0.4],
        ],
        colour,
        4.4,
        0.38,
      );
    })
    .join('');

/** A band round a limb, with straight ends. */
function cuffOf(joints: readonly Joint[], grow: number, colour: string): string {
  const [a, b] = limbSides(joints, grow);
  const last = a.length - 1;
  const corner = ([x, y]: readonly [number, number]): Point => [x, y, true];
  const [dx, dy] = [(joints[last][0] - joints[0][0]) * 0.18, (joints[last][1] - joints[0][1]) * 0.18];
  const bulge = (x: number, y: number): Point => [x + dx, y + dy];
  return clay(
    curve([
      corner(a[0]),
      corner(a[last]),
      bulge(joints[last][0], joints[last][1]),
      corner(b[last]),
      corner(b[0]),
      bulge(joints[0][0], joints[0][1]),
    ]),
    colour,
    { depth: 3.4 },
  );
}

/** A sleeve of any length on an arm in any pose. */
export const sleeve =
  (colour: string, { to = 1, loose = 5, bell = 0, cuff, inside }: SleeveCut = {}) =>
  (arm: PosedArm): Sleeve => {
    const cloth = (joints: readonly Joint[], start: number, end: number, grow: (along: number) => number) =>
      clay(limb(joints, grow, 0.5, 0.8), colour, {
        depth: 8,
        flat: true,
        edge: limb(prolonged(joints, start, end), grow),
        inside: across(joints, colour, loose) + (inside?.(joints) ?? ''),
      });
    const hem = (joints: readonly Joint[], grow: number) => (cuff ? cuffOf(joints, grow, cuff) : '');
    if (to <= 0.5) {
      const along = part(upperOf(arm), 0, to * 2, 5);
      const end = part(upperOf(arm), to * 2 - 0.14, to * 2, 3);
      return { upper: cloth(along, 0, 0, (t) => loose * (0.6 + t * 0.6) + bell * t) + hem(end, loose * 1.3 + bell) };
    }
    const share = (to - 0.5) * 2;
    const lower = part(lowerOf(arm), 0, Math.min(0.93, share), 5);
    const end = part(lowerOf(arm), Math.min(0.93, share) - 0.15, Math.min(0.96, share), 3);
    return {
      upper: cloth(upperOf(arm), 0, 30, (t) => loose * (0.7 + t * 0.5)),
      lower: cloth(lower, 30, 0, (t) => loose * (1.2 + t * 0.4) + bell * t * t) + hem(end, loose * 1.6 + bell),
    };
  };

/** A round puffed sleeve, gathered into a band. */
export const puffed =
  (colour: string, { band = colour, size = 1 }: { band?: string; size?: number } = {}) =>
  (arm: PosedArm): Sleeve => {
    const joints = part(upperOf(arm), 0.02, 0.52, 5);
    const swell = (t: number) => (7 + Math.sin(t * Math.PI) * 13) * size;
    const gathers = [-0.66, -0.3, 0.1, 0.48].map((k) => {
      const path = joints.map(([x, y, r], i): Point => {
        const width = (r + swell(i / 4)) * k;
        return [x + width * 0.9, y + width * 0.25 * arm.side];
      });
      return crease(path, colour, 4.4, 0.4);
    });
    return {
      upper:
        cuffOf(part(upperOf(arm), 0.46, 0.64, 3), 4, band) +
        clay(limb(joints, swell, 0.4, 0.7), colour, { depth: 9, inside: gathers.join('') }),
    };
  };

export interface Legs {
  waist?: number;
  /** Where the hems end. */
  foot?: number;
  /** Looseness at thigh, knee and hem. */
  ease?: readonly [thigh: number, knee: number, hem: number];
  inside?: string;
  hem?: string;
  crotch?: number;
}

/** Trousers or shorts in one outline. */
export function trousers(
  stance: StanceName,
  colour: string,
  { waist = 426, foot = 968, ease = [4, 6, 16], inside = '', hem, crotch = 606 }: Legs = {},
): string {
  const [thigh, knee, end] = ease;
  const legAt = (side: Side, y: number) => legSpan(side, y, stance)[0];
  const short = foot < 760;
  const half = (short ? 27 : 12) + end;
  const rows: [y: number, half: number][] = short
    ? [[620, 32 + thigh]]
    : [
        [625, 34 + thigh],
        [700, 27 + (thigh + knee) / 2],
        [758, 19 + knee],
        [840, 18 + knee * 0.6 + end * 0.32],
      ];
  const edge = (side: Side, out: number): Point[] => [
    ...rows.map(([y, w]): Point => [legAt(side, y) + out * w, y]),
    [legAt(side, foot) + out * half, foot, true],
  ];
  const sole = (side: Side): Point => [legAt(side, foot), foot + half * 0.16];
  const shape = curve([
    [-45, waist, true],
    [45, waist, true],
    [56, 474],
    [68, 525],
    ...edge(1, 1),
    sole(1),
    ...edge(1, -1)
      .slice(short ? 1 : 2)
      .reverse(),
    [4, crotch, true],
    ...edge(-1, 1).slice(short ? 1 : 2),
    sole(-1),
    ...edge(-1, -1).reverse(),
    [-68, 525],
    [-56, 474],
  ]);
  const tone = ramp(colour);
  const light = (side: Side) =>
    short
      ? ''
      : soft(oval(legAt(side, 660) - 8, 660, 9, 62), tone.light, 0.7, 8) +
        soft(oval(legAt(side, 860) - 6, 862, 7, 60), tone.light, 0.6, 7);
  const wrinkles = pair((side) => {
    const x = (y: number, k: number) => legAt(side, y) + k;
    const s = side;
    return (
      crease(
        [
          [x(552, 30 * s), 552],
          [x(566, 8 * s), 570],
          [x(572, -14 * s), 578],
        ],
        colour,
        6,
        0.4,
      ) +
      (short
        ? ''
        : crease(
            [
              [x(748, -28 * s), 742],
              [x(760, -6 * s), 758],
              [x(758, 10 * s), 760],
            ],
            colour,
            6,
            0.42,
          ) +
          crease(
            [
              [x(780, 28 * s), 772],
              [x(786, 10 * s), 784],
              [x(784, -4 * s), 786],
            ],
            colour,
            4.6,
            0.36,
          ) +
          (end < 22
            ? crease(
                [
                  [x(928, -26 * s), 922],
                  [x(936, 0), 936],
                  [x(930, 12 * s), 936],
                ],
                colour,
                5,
                0.4,
              )
            : [-0.5, 0.1, 0.6]
                .map((k, i) =>
                  crease(
                    [
                      [x(830, k * 20), 830],
                      [x(890, k * 32), 890],
                      [x(foot, k * half), foot + 6],
                    ],
                    colour,
                    i % 2 ? 8 : 5,
                    0.3,
                  ),
                )
                .join('')))
    );
  });
  // the leg behind throws its shadow, so that wide trousers do not melt into one
  const between = soft(
    curve([
      [2, crotch - 14],
      [14, 700],
      [12 + half * 0.2, foot],
      [6 - half * 0.2, foot],
      [0, 700],
    ]),
    tone.deep,
    0.5,
    6,
  );
  const cuffs = hem
    ? pair((side) => {
        const [x, w] = [legAt(side, foot), half + 2];
        return clay(
          curve([
            [x - w, foot - 15, true],
            [x, foot - 11],
            [x + w, foot - 15, true],
            [x + w, foot + 3, true],
            [x, foot + 8],
            [x - w, foot + 3, true],
          ]),
          hem,
          { depth: 3 },
        );
      })
    : '';
  return clay(shape, colour, { depth: 10, inside: pair(light) + wrinkles + between + inside }) + cuffs;
}

export interface Flare {
  top?: number;
  foot?: number;
  /** Half-widths at the waist and at the hem. */
  waist?: number;
  hem?: number;
  waves?: number;
  drop?: number;
  /** How far the hem hangs lower in the middle. */
  sag?: number;
  inside?: string;
  /** Printed on the cloth, so that it falls into folds with it. */
  print?: string;
  gleam?: number;
}

/** A skirt that falls in waves. */
export function flared(
  colour: string,
  {
    top = 428,
    foot = 700,
    waist = 44,
    hem = 120,
    waves = 6,
    drop = 7,
    sag = 18,
    inside = '',
    print = '',
    gleam = 0.28,
  }: Flare = {},
): string {
  const edge = Array.from({ length: waves * 2 + 1 }, (_, i): Point => {
    const u = 1 - i / waves;
    return [u * hem, foot - u * u * sag + (i % 2 ? drop : -drop * 0.6)];
  });
  const middle = (top + foot) / 2;
  const hip = waist + (hem - waist) * 0.62;
  const folds = Array.from({ length: waves + 2 }, (_, i) => {
    const u = ((i + 0.5) / (waves + 2)) * 2 - 1;
    const half = hip * 0.92;
    return (
      crease(
        [
          [u * waist, top],
          [u * half, middle],
          [u * hem * 1.02, foot + 8],
        ],
        colour,
        i % 2 ? 10 : 6,
        0.36,
      ) +
      brush(
        [
          [u * waist + 5, top + 26],
          [u * half + 8, middle],
          [u * hem + 10, foot - 6],
        ],
        6,
        ramp(colour).hi,
        gleam,
      )
    );
  }).join('');
  // a long narrow skirt still has to go round the hips
  const round: Point[] = middle > 540 && top < 440 ? [[Math.max(71, waist + (hip - waist) * 0.5), 524]] : [];
  const side: Point[] = [...round, [Math.max(hip, round.length ? 72 : 0), middle]];
  const shape = curve([[-waist, top, true], [waist, top, true], ...side, ...edge, ...flip(side, -1).reverse()]);
  return clay(shape, colour, {
    depth: 10,
    inside: print + folds + inside,
  });
}

/** A band round the waist. */
export const belt = (colour: string, y = 426, height = 17, half = 45) =>
  clay(
    sym([
      [0, y - 1],
      [half, y - 4],
      [half + 1, y + height - 4],
      [0, y + height],
    ]),
    colour,
    { depth: 3.4 },
  );

export const buttons = (x: number, list: readonly number[], colour: string, r = 3.6) =>
  list.map((y) => knob(x, y, r, colour)).join('');

export const seam = (path: string, colour: string, width = 1.6, opacity = 0.85) =>
  line(curve(points(path), false), colour, width, opacity, 'stroke-dasharray="4.5 3.6"');

/** Stars, hearts or other small shapes scattered over cloth: x, y and size. */
export const scattered = (list: string, colour: string, shape = (x: number, y: number, r: number) => star(x, y, r)) =>
  list
    .split(' ')
    .map((item) => {
      const [x, y, r] = item.split(',').map(Number);
      return fill(shape(x, y, r), colour);
    })
    .join('');

/** A lapel for the viewer's right side, or mirrored. */
export const lapel = (side: Side, colour: string, foot = 372) =>
  clay(
    curve(sided(`33,268 47,272 60,300 50,312 56,320 ${num(24)},${foot}! 8,${foot - 4} 22,318 30,292`, side)),
    colour,
    { depth: 4 },
  );
