import { blur, brush, type Colour, clay, curve, lerp, lift, mix, type Point, ramp, random, sample } from '../kit';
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
  let tones = '';
  let light = '';
  let crisp = '';
  for (let i = 0; i < count; i++) {
    const path = lerp(first, second, (i + 0.3 + next() * 0.4) / count) as Point[];
    const [early, late] = [next() * 0.12, next() * 0.14];
    tones +=
      i % 2
        ? brush(path, gap * 0.62, tone.deep, 0.34, { t0: early * 0.3, t1: 1 - late, w0: 0.2, peak: 0.6, count: 16 })
        : brush(path, gap * 0.95, tone.light, 0.3, { t0: early, t1: 0.97 - late, peak: 0.5 });
    if (!shine || !gloss) continue;
    const [from, to] = [shine[0] + early * 0.6, shine[1] - late * 0.4 + 0.05];
    light += brush(path, gap * 1.35, lift(colour, 0.15, 1.08), 0.95, { t0: from, t1: to });
    if (i % 3 === 1)
      crisp += brush(path, Math.min(2.6, gap * 0.34), mix(lift(colour, 0.3), '#FFF0DC', 0.45), 0.7 * gloss, {
        t0: from + 0.03,
        t1: to - 0.04,
      });
  }
  return blur(tones, 1) + (light ? blur(light, 2.6, gloss * 0.62) + crisp : '');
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

/** Strands between guides written as text, for use inside a `mass`. */
export const flow = ([a, b]: Guides, colour: string, look?: Strands, side = 1) =>
  strands([mirrored(points(a), side), mirrored(points(b), side)], colour, look);

/** Single hairs that stand off. */
export const flyaway = (paths: string, colour: string, width = 1.9) =>
  paths
    .split('/')
    .map((path) => brush(points(path), width, ramp(colour).base, 1, { w0: 0.8, peak: 0.2 }))
    .join('');
