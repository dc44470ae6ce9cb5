/** Curly hair: locks that turn round themselves, with light on every bend that faces it. */
import { blur, brush, clip, curve, define, fill, inner, linAt, type Point, sample, type Tone } from '../kit';
import { points } from './points';

/** A lock from root to tip. `turn` says to which side it swings first; `waves` how often it turns. */
export interface Ringlet {
  path: readonly Point[];
  width: number;
  turn?: -1 | 1;
  waves?: number;
}

/** "x,y x,y", as wide as `width`; on the viewer's left for `side` -1. */
export const ringlet = (path: string, width: number, side = 1, turn = side as -1 | 1): Ringlet => ({
  path: points(path).map(([x, y]): Point => [x * side, y]),
  width,
  turn,
});

interface Form {
  outline: string;
  /** A line along the lock between two shares of its length; `across` from -1 to 1. */
  along(across: number, from: number, to: number): Point[];
  /** Shares of the length at which the lock swings out furthest, each with its side. */
  bends: readonly (readonly [at: number, side: number])[];
}

const STEPS_A_WAVE = 10;

function form({ path, width, turn = 1, waves: wanted }: Ringlet): Form {
  const length = path.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - path[i][0], y - path[i][1]), 0);
  const waves = wanted ?? Math.max(1, length / (width * 2.7));
  const count = Math.max(16, Math.round(waves * STEPS_A_WAVE));
  const middle = sample(path, count + 1);
  /** The lock is thin at its root, broad where a bend faces the viewer, and runs out into a point. */
  const half = (k: number) =>
    (width / 2) *
    Math.min(1, 0.42 + k * 3) *
    (0.84 + 0.24 * Math.abs(Math.sin(k * waves * Math.PI * 2))) *
    Math.max(0.02, 1 - Math.max(0, (k - 0.5) / 0.5) ** 1.7);
  /** Smooth where it leaves the head, curled where it hangs. */
  const swing = (k: number) => Math.sin(k * waves * Math.PI * 2) * width * 0.34 * Math.min(1, 0.12 + k * 1.5) * turn;
  const place = (k: number, across: number): Point => {
    const i = Math.min(count - 1, Math.floor(k * count));
    const rest = k * count - i;
    const [[ax, ay], [bx, by]] = [middle[i], middle[i + 1]];
    const run = Math.hypot(bx - ax, by - ay) || 1;
    const off = swing(k) + across * half(k);
    return [ax + (bx - ax) * rest - ((by - ay) / run) * off, ay + (by - ay) * rest + ((bx - ax) / run) * off];
  };
  const along = (across: number, first: number, last: number) => {
    const [from, to] = [Math.max(0, first), Math.min(1, last)];
    const steps = Math.max(4, Math.round((to - from) * count));
    return Array.from({ length: steps + 1 }, (_, i) => place(from + ((to - from) * i) / steps, across));
  };
  const sharp = (line: Point[]) => line.map(([x, y], i): Point => [x, y, i === 0 || i === line.length - 1]);
  const bends = Array.from({ length: Math.round(waves * 2) }, (_, i) => {
    const at = (i + 0.5) / (waves * 2);
    return [at, (i % 2 ? -1 : 1) * turn] as const;
  }).filter(([at]) => at < 0.97);
  return { outline: curve([...sharp(along(-1, 0, 1)), ...sharp(along(1, 0, 1)).reverse()]), along, bends };
}

/** How long a bend's light is, as a share of the lock. */
const reachOf = ({ bends }: Form) => 0.34 / Math.max(1, bends.length / 2);

function drawn(shape: Form, width: number, tone: Tone, light: number): string {
  const { outline, along, bends } = shape;
  const reach = reachOf(shape);
  const shade = bends
    .map(([at, side]) => brush(along(-side * 0.72, at - reach * 0.9, at + reach * 0.9), width * 0.42, tone.deep, 0.75))
    .join('');
  const lit = bends
    .map(([at, side]) => brush(along(side * 0.3, at - reach, at + reach), width * 0.46, tone.light, 0.9))
    .join('');
  const hairs = [-0.55, -0.18, 0.2, 0.58]
    .map((across) => brush(along(across, 0.02, 0.96), width * 0.05, tone.deep, 0.36, { w0: 0.3, count: 40 }))
    .join('');
  const fine = bends
    .map(([at, side]) => brush(along(side * 0.42, at - reach * 0.8, at + reach * 0.8), width * 0.1, tone.hi, light))
    .join('');
  return (
    fill(outline, tone.base) +
    clip(
      outline,
      blur(shade, width * 0.09) +
        blur(lit, width * 0.07, light) +
        hairs +
        fine +
        inner(outline, -width * 0.07, -width * 0.09, width * 0.07, tone.deep, 0.7),
    )
  );
}

/** Locks, the ones named first below the others. `light` below 1 is for those in the shade. */
export const ringlets = (locks: readonly Ringlet[], tone: Tone, light = 1) =>
  locks
    .map((lock) => {
      const shape = form(lock);
      return blur(fill(shape.outline, tone.ink), 2.4, 0.45) + drawn(shape, lock.width, tone, light);
    })
    .join('');

/** How strongly locks, their bends and the gloss on these throw light back. */
const LIT = 0.32;
const VEIL = 0.2;
const GLOSS = 0.45;

/**
 * The light on the bends of the same locks, in a colour of its own on hair of any colour. It leaves out what another lock
 * hides, and fades towards the shoulders into the hair behind.
 */
export function gloss(locks: readonly Ringlet[], colour = '#FFFFFF', veil = VEIL): string {
  const shapes = locks.map(form);
  return shapes
    .map((shape, i) => {
      const above = shapes.slice(i + 1).map(({ outline }) => fill(outline, '#000'));
      const mask = define(
        `<mask id="@" maskUnits="userSpaceOnUse" x="-300" y="-300" width="600" height="900">${fill('M-300 -300H300V600H-300Z', linAt(['#FFF', '#555'], 0, 150, 0, 300))}${above.join('')}</mask>`,
      );
      const reach = reachOf(shape);
      const { width } = locks[i];
      const line = (at: number, across: number, long: number) =>
        shape.along(across, at - reach * long, at + reach * long);
      const lit = shape.bends.map(([at, side]) => brush(line(at, side * 0.26, 1.15), width * 0.56, colour));
      const shine = shape.bends
        .filter(([at]) => at < 0.8)
        .map(
          ([at, side]) =>
            brush(line(at, side * 0.34, 0.62), width * 0.13, colour, 0.9) +
            brush(line(at, side * 0.02, 0.4), width * 0.07, colour, 0.6),
        );
      return `<g mask="url(#${mask})">${fill(shape.outline, colour, veil)}${clip(shape.outline, blur(lit.join(''), width * 0.1, LIT))}<g opacity="${GLOSS}">${shine.join('')}</g></g>`;
    })
    .join('');
}

/** Short curls all over the head. Those named first lie below; the last ones frame the face. */
export const CURLS = [-1, 1].flatMap((side) =>
  (
    [
      ['6,16 40,-14 88,2 108,44', 28],
      ['40,20 94,30 116,76 114,130', 28],
      ['60,40 104,70 118,122 110,178', 28],
      ['-8,14 10,-14 48,-10 78,16', 28],
      ['20,10 66,8 100,44 106,92', 28],
      ['60,40 94,72 108,120 102,168', 27],
      ['4,18 36,4 70,24 88,64', 27],
      ['40,30 74,52 94,88 96,136', 26],
      ['30,44 58,60 78,88 88,124', 23],
      ['-2,44 22,50 48,66 66,98', 23],
      ['-12,36 2,40 18,56 28,84', 21],
      ['-4,26 10,20 30,36 42,66', 23],
      ['0,24 26,14 54,34 72,76', 25],
    ] as const
  ).map(([path, width], i) => ringlet(path, width, side, i % 2 ? 1 : -1)),
);
/** The hair that shows between them. */
export const CURLY = curve(
  points(
    '-94,182! -114,130 -108,60 -68,12 0,2 68,12 108,60 114,130 94,182! 90,136 78,98 46,70 0,58 -46,70 -78,98 -90,136',
  ),
);
