import {
  blur,
  brush,
  type Colour,
  clay,
  curve,
  lerp,
  lift,
  mix,
  num,
  type Point,
  pair,
  ramp,
  random,
  sample,
} from '../kit';
import type { Side } from './measures';
import { points } from './points';

/** Two guide curves with equally many points, from root to tip: all strands run between them. */
export type Guides = readonly [a: string, b: string];

export interface Strands {
  /** How many tones lie side by side. */
  count?: number;
  /** Where along the hair the light falls, as shares; none for hair in the shade. */
  shine?: [number, number] | null;
  /** Strength of the shine. */
  gloss?: number;
  seed?: number;
}

const mirrored = (curvePoints: readonly Point[], side: number) => curvePoints.map(([x, y]): Point => [x * side, y]);

/** Dark and light strands that flow between two guides. They belong inside a `mass` or a `lock`. */
function strands(
  [first, second]: readonly [readonly Point[], readonly Point[]],
  colour: string,
  { count = 7, shine = [0.2, 0.42], gloss = 0.8, seed = 3 }: Strands = {},
): string {
  const tone = ramp(colour);
  const next = random(seed * 97 + 1);
  const middle = shine ? (shine[0] + shine[1]) / 2 : 0.5;
  const [pa, pb] = [first, second].map((guide) => sample(guide, 2, middle, 1)[0]);
  const gap = Math.hypot(pa[0] - pb[0], pa[1] - pb[1]) / count;
  const strand = (share: number) => lerp(first, second, share) as Point[];
  let tones = '';
  let hairs = '';
  let light = '';
  let crisp = '';
  for (let i = 0; i < count; i++) {
    const share = (i + 0.15 + next() * 0.7) / count;
    const path = strand(share);
    // some are broad, some hardly there: strands of one width look like a board with grooves
    const broad = 0.4 + next() * 1.1;
    const [early, late] = [next() * 0.3, next() * 0.34];
    tones +=
      i % 2
        ? brush(path, gap * broad * 0.8, tone.deep, 0.36, { t0: early * 0.2, t1: 1 - late, w0: 0.2, peak: 0.6 })
        : brush(path, gap * broad * 1.2, tone.light, 0.32, { t0: early, t1: 1 - late * 0.7, peak: 0.5 });
    hairs += brush(strand(next()), 1.3, i % 3 ? tone.deep : tone.light, 0.42, { t0: early, t1: 1 - late * 0.5 });
    if (!shine || !gloss) continue;
    const [from, to] = [shine[0] + (early - 0.15) * 0.3, shine[1] - (late - 0.17) * 0.36];
    light += brush(path, gap * (0.9 + broad * 0.5), lift(colour, 0.15, 1.08), 0.95, { t0: from, t1: to });
    if (i % 2)
      crisp += brush(
        path,
        Math.min(2.6, gap * 0.16 * (1 + broad)),
        mix(lift(colour, 0.3), '#FFF0DC', 0.45),
        0.7 * gloss,
        {
          t0: from + 0.03,
          t1: to - 0.04,
        },
      );
  }
  return blur(tones, 1) + hairs + (light ? blur(light, 2.6, gloss * 0.62) + crisp : '');
}

export interface Lock extends Strands {
  depth?: number;
  dark?: number;
  light?: number;
  side?: number;
}

/** One lock: the area between its guides, pointed at root and tip. */
export function lock(
  [a, b]: Guides,
  colour: string,
  { depth = 6, dark = 0.5, light = 0.4, side = 1, ...look }: Lock = {},
): string {
  const [first, second] = [mirrored(points(a), side), mirrored(points(b), side)];
  const sharpEnds = (guide: Point[]) =>
    guide.map(([x, y], i): Point => (i % (guide.length - 1) ? [x, y] : [x, y, true]));
  return mass(
    curve([...sharpEnds(first), ...sharpEnds(second).reverse()]),
    colour,
    strands([first, second], colour, look),
    { depth, dark, light },
  );
}

/** A lock's middle line from root to tip, and its width where it is broadest. */
export type Spine = readonly [path: string, width: number];

/** Broad soon after the root, pointed where it ends. */
function along([path, width]: Spine): Guides {
  const middle = sample(points(path), 9);
  const edge = (side: number) =>
    middle
      .map(([x, y], i) => {
        const [a, b] = [middle[Math.max(0, i - 1)], middle[Math.min(8, i + 1)]];
        const long = Math.hypot(b[0] - a[0], b[1] - a[1]);
        const half = (side * width * Math.sin(Math.PI * (i / 8) ** 0.72) ** 0.8) / 2;
        return `${num(x + ((b[1] - a[1]) / long) * half)},${num(y - ((b[0] - a[0]) / long) * half)}`;
      })
      .join(' ');
  return [edge(1), edge(-1)];
}

/** Overlapping locks, the ones named first below the others. */
export const locks = (colour: string, list: readonly Spine[], look: Lock = {}) =>
  list
    .map((spine, i) =>
      lock(along(spine), colour, { count: 5, depth: 5, dark: 0.45, light: 0.34, seed: i + 2, ...look }),
    )
    .join('');

/** Combed hair: overlapping locks that run from the second guide to the first, which lies on top. */
export function combed(
  [top, low]: Guides,
  colour: string,
  { count = 5, seed = 3, side = 1, ...look }: Lock = {},
): string {
  const [first, second] = [mirrored(points(low), side), mirrored(points(top), side)];
  const edge = (share: number) =>
    (lerp(first, second, share) as Point[]).map(([x, y]) => `${num(x)},${num(y)}`).join(' ');
  const next = random(seed * 31 + 5);
  const { ink, dark } = ramp(colour);
  return Array.from({ length: count }, (_, i) => {
    const from = Math.max(0, (i - 0.35 - next() * 0.3) / count);
    const tone = mix(colour, dark, i % 2 ? 0.34 : next() * 0.12);
    // each throws a narrow shade on the one below it
    const shade = i ? blur(brush(points(edge(from)), 9, ink, 0.8, { w0: 0.4, peak: 0.6 }), 1.4) : '';
    return shade + lock([edge((i + 1) / count), edge(from)], tone, { count: 6, depth: 4.5, seed: seed + i, ...look });
  }).join('');
}

/** One soft volume of hair with strands inside. A parting drawn inside it stays soft, as both halves share one light. */
export function mass(
  outline: string,
  colour: string,
  inside: string,
  { depth = 9, dark = 0.5, light = 0.4, edge = outline } = {},
): string {
  const tone = ramp(colour);
  const body: Colour = { ...tone, light: mix(tone.base, tone.light, 0.55), hi: tone.light };
  return clay(outline, body, { depth, dark, light, inside, edge });
}

interface Fall extends Lock {
  /** How far its locks swing to and fro. */
  wave?: number;
}

/** Loose hair behind the body, as wide as twice `half`: locks that end round the height `foot`, each in a point. */
export function fall(...hair: Parameters<typeof falling>): string {
  const { under, over } = falling(...hair);
  return under + over;
}

/** The same in two layers that can swing one after the other. */
export function falling(colour: string, half: number, foot: number, { wave = 0, ...look }: Fall = {}) {
  const long = foot - 100;
  const [dark, edge] = [mix(colour, ramp(colour).dark, 0.6), half * 0.9];
  const core = curve(
    points(
      `0,40 70,44 ${edge * 0.95},110 ${edge},200 ${edge * 0.92},${100 + long * 0.6} ${edge * 0.6},${100 + long * 0.8} 0,${100 + long * 0.84} ${-edge * 0.6},${100 + long * 0.8} ${-edge * 0.92},${100 + long * 0.6} ${-edge},200 ${-edge * 0.95},110 -70,44`,
    ),
  );
  const ends = [0.08, 0.34, 0.58, 0.88, 0.74].map((out, i): Spine => {
    const [x, swing, foot] = [half * out, i % 2 ? wave : -wave, [14, 0, 24, 56, 8][i]];
    const at = (share: number, wide: number, bend: number) =>
      `${x * wide + swing * bend},${100 + (long - foot) * share}`;
    return [
      `${at(0, 0.7, 0)} ${at(0.26, 0.88, 0.4)} ${at(0.5, 0.98, -1)} ${at(0.74, 1.02, 1)} ${at(1, 1, -0.8)}`,
      half * (i === 3 ? 0.3 : 0.46),
    ];
  });
  const inner = (side: Side) => locks(dark, ends.slice(0, 3), { side, shine: null, depth: 4, ...look, seed: side + 5 });
  const outer = (side: Side) =>
    locks(colour, ends.slice(3), { side, count: 6, shine: [0.44, 0.6], gloss: 0.7, ...look, seed: side + 9 });
  return { under: mass(core, dark, '') + pair(inner), over: pair(outer) };
}

/** Strands between guides written as text, for use inside a `mass`. */
export const flow = ([a, b]: Guides, colour: string, look?: Strands, side = 1) =>
  strands([mirrored(points(a), side), mirrored(points(b), side)], colour, look);

/** A few fine hairs that leave the outline of well-kept hair. They belong under the front; `wide` for hair that stands off further. */
export const stray = (colour: string, wide = 1) =>
  `<g transform="scale(${wide} 1)">${flyaway(
    '-60,22 -86,34 -104,64 -113,92/-92,66 -106,92 -113,120 -114,140/56,18 84,32 103,60 114,84/94,70 107,100 114,128 113,154',
    colour,
    1.2,
  )}</g>`;

/** Single hairs that stand off. */
export const flyaway = (paths: string, colour: string, width = 1.9) =>
  paths
    .split('/')
    .map((path) => brush(points(path), width, ramp(colour).base, 1, { w0: 0.8, peak: 0.2 }))
    .join('');
