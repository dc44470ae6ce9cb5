/** Clothes on arms that move, for people who act. */
import {
  at,
  brush,
  C,
  clay,
  crease,
  curve,
  dots,
  fill,
  heart,
  type Joint,
  knob,
  limb,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  part,
  ramp,
  random,
  sample,
  sym,
} from '../kit';
import type { Clothes, Sleeve } from './actor';
import { onSide, prolonged } from './figure';
import { lowerOf, type PosedArm, upperOf } from './gestures';
import { elbow, type Side, shoulder } from './measures';
import { points } from './points';
import { blouse, creases, jacket, oldJumper, type Top } from './tops';

const angle = (from: Point, to: Point) => (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;

/** A short sleeve that turns with the upper arm. */
export const shortSleeve =
  (top: Top, colour?: string) =>
  ({ who, side, gesture }: PosedArm): Sleeve => {
    const [x, y] = shoulder(side, who);
    const raised: Point = [gesture.elbow[0] * side, gesture.elbow[1]];
    const turn = angle([x, y], raised) - angle([x, y], elbow(side, who));
    return { upper: at(x, y, at(-x, -y, top.sleeve(side, colour)), 1, turn) };
  };

/** The jacket's pushed-up sleeve ends in a cuff at the elbow. */
export const pushedSleeve =
  (colour?: string) =>
  (arm: PosedArm): Sleeve => {
    const straight = prolonged(upperOf(arm), 0, 45);
    const [x, y, r] = straight[4];
    return { upper: jacket.sleeve(arm.side, colour, [...straight, [x, y + 1, r]]) };
  };

interface LongSleeve {
  /** How loose it is. */
  loose?: number;
  cuff?: string;
}
/** A sleeve down to the wrist. */
export const longSleeve =
  (colour: string, { loose = 5, cuff }: LongSleeve = {}) =>
  (arm: PosedArm): Sleeve => {
    const cloth = (joints: readonly Joint[], start: number, end: number, grow: (along: number) => number) =>
      clay(limb(joints, grow, 0.8, 0.8), colour, {
        depth: 8,
        flat: true,
        dark: 0.5,
        light: 0.5,
        edge: limb(prolonged(joints, start, end), grow),
        inside: foldsAt(joints, colour, loose),
      });
    const [upper, lower] = [upperOf(arm), part(lowerOf(arm), 0, 0.9, 4)];
    const wrist = part(lowerOf(arm), 0.82, 1, 3);
    return {
      upper: cloth(upper, 0, 30, (along) => loose * (0.7 + along * 0.5)),
      lower:
        cloth(lower, 30, 0, (along) => loose * (1.2 + along * 0.4)) +
        (cuff ? clay(limb(wrist, loose * 1.5, 0.3, 0.3), cuff, { depth: 3.5 }) : ''),
    };
  };

/** A few creases across a sleeve. */
const foldsAt = (joints: readonly Joint[], colour: string, loose: number) =>
  [0.35, 0.62, 0.86]
    .map((share) => {
      const [[x, y], [fx, fy]] = sample(joints, 2, share, Math.min(1, share + 0.1));
      const length = Math.hypot(fx - x, fy - y) || 1;
      const [ux, uy] = [(fx - x) / length, (fy - y) / length];
      const reach = 9 + loose;
      return crease(
        [
          [x - uy * reach, y + ux * reach],
          [x + ux * 5, y + uy * 5],
          [x + uy * reach * 0.5, y - ux * reach * 0.5],
        ],
        colour,
        4,
        0.36,
      );
    })
    .join('');

const TEE = '0,302 18,298 32,286 44,276 57,283 63,310 58,350 51,388 44,424 50,456 0,462';

/** A round collar of two petals. */
const petals = (colour: string) =>
  pair((side) =>
    clay(curve(onSide('1,303! 16,299 29,288 39,274 49,281 50,302 36,318 16,321 3,315', side)), colour, { depth: 3 }),
  );

/** A bib with straps over a blouse; the pocket holds whatever the work needs. */
export function pinafore(shirt: string, colour: string, tools = ''): string {
  const bib = curve(points('-37,342! 0,346 37,342! 40,380 42,432 0,436 -42,432 -40,380'));
  const strap = (side: Side) => brush(onSide('34,350 40,316 43,276', side), 11.5, colour, 1, { w0: 1, w1: 1 });
  const pocket = curve(points('-25,392! 0,395 25,392! 25,416 16,426 0,428 -16,426 -25,416'));
  const stitches = (path: string) => line(path, '#E2A78F', 1.5, 0.9, 'stroke-dasharray="4.5 4"');
  return (
    clay(sym(points(TEE)), shirt, {
      depth: 8,
      inside: creases('-56,330 -48,346 -46,364/56,330 48,346 46,364', shirt),
    }) +
    petals(C.white) +
    pair(strap) +
    clay(bib, colour, { depth: 6, dark: 0.45, inside: stitches('M-33 348Q0 352 33 348') }) +
    tools +
    clay(pocket, colour, { depth: 3.5, dark: 0.6, inside: stitches('M-22 398Q0 401 22 398') }) +
    clay(heart(0, 412, 8.5), C.coral, { depth: 2.4 }) +
    pair((side) => knob(side * 31, 351, 5, C.gold))
  );
}

/** Brushes that look out of a pocket. */
export const makeUpBrushes = () =>
  [
    [-12, -9, C.coral, '#FFE3D2'],
    [1, 2, C.mint, '#FFD0DA'],
    [13, 12, C.lavender, '#FFE9B8'],
  ]
    .map(([x, turn, handle, hair]) =>
      at(
        x as number,
        396,
        clay('M-2.6 4L-2.2 -14L2.2 -14L2.6 4Z', handle as string, { depth: 1.4 }) +
          fill('M-2.8 -20H2.8V-13H-2.8Z', '#E5A52A') +
          clay(curve(points('-2.8,-20! -5.4,-28 0,-37 5.4,-28 2.8,-20!')), hair as string, { depth: 1.8 }),
        1,
        turn as number,
      ),
    )
    .join('');

export const puffSleeve = (colour?: string) => shortSleeve(blouse, colour);

/** A measuring tape round the neck. */
export function measuringTape(): string {
  const path = (text: string) => points(text);
  const band = (text: string) =>
    brush(path(text), 10, '#E2A21C', 1, { w0: 1, w1: 1, count: 20 }) +
    brush(path(text), 7.6, C.gold, 1, { w0: 1, w1: 1, count: 20 }) +
    sample(path(text), 15)
      .map(([x, y], i) => fill(`M${x - 3.6} ${y}h${i % 3 ? 3.4 : 6}v1.4h-${i % 3 ? 3.4 : 6}Z`, '#8A5312', 0.8))
      .join('');
  return band('-33,272 -41,300 -44,340 -41,386 -44,428') + band('33,272 41,300 45,334 42,368 45,392');
}

/** A pencil behind the viewer's right ear. */
export const pencil = () =>
  at(
    103,
    126,
    clay('M-4.5 -26H4.5V30H-4.5Z', C.coral, { depth: 2 }) +
      fill('M-4.5 30H4.5L0 42Z', '#FFE3C2') +
      fill('M-1.8 37H1.8L0 42Z', '#5A3A44') +
      clay('M-4.5 -34H4.5V-26H-4.5Z', '#FFD0DA', { depth: 1.4 }),
    1,
    18,
  );

/** A fluffy stole over both shoulders. */
export function stole(colour: string): string {
  const piece = (side: Side) => {
    const middle = sample(onSide('30,276 62,286 92,312 106,352 106,400 96,448', side), 30);
    const next = random(side + 5);
    const fur = (edge: number) =>
      middle.map(([x, y], i): Point => {
        const [fx, fy] = middle[Math.min(29, i + 1)];
        const [gx, gy] = middle[Math.max(0, i - 1)];
        const length = Math.hypot(fx - gx, fy - gy);
        const reach = edge * (i % 2 ? 25 + next() * 4 : 17) * Math.min(1, 0.62 + i / 12, (33 - i) / 8);
        return [x - ((fy - gy) / length) * reach, y + ((fx - gx) / length) * reach + (i % 2 ? 5 : 0), i % 2 === 1];
      });
    const hairs = middle.map(([x, y]) => {
      const [dx, dy] = [next() * 30 - 15, next() * 8 - 4];
      return line(
        `M${num(x + dx)} ${num(y + dy - 9)}q${num(dx * 0.1)} 9 ${num(dx * 0.4)} 17`,
        ramp(colour).deep,
        1.7,
        0.32,
      );
    });
    return clay(curve([...fur(1), ...fur(-1).reverse()]), colour, { depth: 9, dark: 0.6, inside: hairs.join('') });
  };
  return pair(piece);
}

/** An open fan, held at 0,0. */
export function fan(colour: string): string {
  const rim = (r: number, from: number, to: number, count: number) =>
    Array.from({ length: count }, (_, i): Point => {
      const a = ((from + ((to - from) * i) / (count - 1) - 90) * Math.PI) / 180;
      return [Math.cos(a) * r, Math.sin(a) * r];
    });
  const [cloth, lace] = [rim(66, -66, 66, 13), rim(76, -66, 66, 25)];
  const scalloped = lace.map(([x, y], i): Point => (i % 2 ? [x * 1.03, y * 1.03] : [x * 0.95, y * 0.95]));
  const ribs = cloth.map(([x, y]) => `M0 4L${x.toFixed(1)} ${y.toFixed(1)}`).join('');
  return (
    clay(`${curve(scalloped, false)}L0 8Z`, '#FFF3FA', { depth: 4 }) +
    clay(`${curve(cloth, false)}L0 8Z`, colour, { depth: 5, inside: line(ribs, '#4F2F86', 2.2, 0.35) }) +
    [-40, 0, 40].map((a) => at(0, 0, at(0, -48, fill(heart(0, 0, 6), '#FFD45E')), 1, a)).join('') +
    clay(`${curve(rim(24, -66, 66, 9), false)}L0 8Z`, C.gold, { depth: 2.5 })
  );
}

type Worn = Pick<Clothes, 'body' | 'sleeve'>;

/** A bathrobe of soft towelling. */
export function robe(colour: string): Worn {
  const shape = sym(points('0,330 24,292 36,270 56,278 67,302 66,356 62,396 60,424 70,480 84,560 90,650 0,656'));
  const band = (side: -1 | 1) =>
    clay(
      curve(onSide('32,262! 50,270 47,304 26,352 -6,410! -22,398! 6,352 22,304', side)),
      mix(colour, '#FFFFFF', 0.5),
      { depth: 5 },
    );
  const belt = curve(points('-61,420 0,426 61,420 63,438 0,445 -63,438'));
  return {
    body:
      clay(shape, colour, { depth: 10, inside: dots(shape, mix(colour, '#FFFFFF', 0.45), 13, 1.7, 0.6) }) +
      band(1) +
      band(-1) +
      clay(belt, ramp(colour).dark, { depth: 4 }) +
      clay(curve(points('-4,438 -14,470 -20,512 -6,514 2,474 6,440')), ramp(colour).dark, { depth: 4 }) +
      clay(curve(points('4,438 16,464 24,496 34,490 24,456 12,436')), ramp(colour).dark, { depth: 4 }) +
      clay(oval(2, 433, 10, 10), ramp(colour).dark, { depth: 4 }),
    sleeve: longSleeve(colour, { loose: 9, cuff: mix(colour, '#FFFFFF', 0.5) }),
  };
}

const OLIVE = '#A9B59B';
/** The jumper of chapter 1 on arms that move. */
export const wornJumper = (): Worn => ({
  body: oldJumper.body(OLIVE) + oldJumper.collar(OLIVE),
  sleeve: longSleeve(OLIVE, { loose: 9, cuff: ramp(OLIVE).dark }),
});
