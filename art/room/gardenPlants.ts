/** Everything that grows. Plants are drawn around their foot at 0,0; the afternoon sun stands at the upper left. */
import {
  at,
  brush,
  type Colour,
  clay,
  curve,
  deep,
  fill,
  mix,
  num,
  oval,
  type Point,
  ramp,
  random,
  soft,
} from '../kit';

/** A pointed leaf from its root, as a path: many of one tone make one shape. */
export function blade(x: number, y: number, l: number, turn: number, width = 0.36): string {
  const a = ((turn - 90) * Math.PI) / 180;
  const [ux, uy] = [Math.cos(a) * l, Math.sin(a) * l];
  const [sx, sy] = [-uy * width, ux * width];
  const p = (along: number, across: number) =>
    `${num(x + ux * along + sx * across)} ${num(y + uy * along + sy * across)}`;
  return `M${p(0, 0)}C${p(0.2, 0.8)} ${p(0.7, 0.75)} ${p(1, 0)}C${p(0.7, -0.75)} ${p(0.2, -0.8)} ${p(0, 0)}Z`;
}

/** Five petals as one path. */
const petals = (x: number, y: number, r: number, turn: number) =>
  [0, 1, 2, 3, 4]
    .map((i) => {
      const a = ((i * 72 + turn) * Math.PI) / 180;
      return oval(x + Math.cos(a) * r * 0.56, y + Math.sin(a) * r * 0.56, r * 0.48);
    })
    .join('');

interface Bush {
  leaf?: number;
  seed?: number;
  /** Flower colours, strewn over the leaves. */
  flowers?: string[];
  /** How many flowers, and their radius. */
  count?: number;
  size?: number;
  /** Where leaves grow: a share of the height for each share of the width, both from -1 or 0 to 1. */
  shape?(across: number): number;
  /** Leaves hang instead of standing. */
  hanging?: boolean;
}

const dome = (across: number) => Math.sqrt(Math.max(0, 1 - across * across));

/** A mass of leaves, w wide and h high, in five tones that follow the light. */
export function bush(w: number, h: number, colour: string, look: Bush = {}): string {
  const { leaf = 18, seed = 1, flowers = [], shape = dome, hanging = false, size = 8 } = look;
  const next = random(seed * 7919 + 13);
  const tone = ramp(colour);
  const tones = [
    mix(tone.deep, '#1F4A58', 0.35),
    mix(tone.dark, '#2C6A5C', 0.25),
    tone.base,
    mix(tone.light, '#E8E36A', 0.2),
    mix(tone.hi, '#F6EF8A', 0.25),
  ];
  const layers = tones.map(() => '');
  const up = hanging ? -1 : 1;
  const count = Math.round((w * h) / (leaf * leaf * 0.34));
  for (let i = 0; i < count; i++) {
    const across = next() * 2 - 1;
    const reach = shape(across);
    if (reach <= 0.04) continue;
    const share = 1 - next() ** 1.5;
    const [x, y] = [(across * w) / 2, -share * reach * h * up];
    const lit = 0.34 + share * 0.62 * (hanging ? 0.3 : 1) - across * 0.3 + (next() - 0.5) * 0.5;
    const at = Math.max(0, Math.min(4, Math.floor(lit * 4.2)));
    layers[at] += blade(
      x,
      y,
      leaf * (0.75 + next() * 0.5),
      (hanging ? 180 : 0) + across * 70 * up + (next() - 0.5) * 90,
    );
  }
  // a ragged edge where the leaves end, so that two bushes join without a line
  for (let x = -w * 0.45; x < w * 0.45; x += leaf * 0.5)
    layers[Math.floor(next() * 3)] += blade(
      x,
      -leaf * 0.35 * up,
      leaf * (0.7 + next() * 0.5),
      (hanging ? 0 : 180) + (next() - 0.5) * 100,
    );
  const body: Point[] = Array.from({ length: 15 }, (_, i) => {
    const across = (i / 7 - 1) * 0.97;
    return [(across * w) / 2, -shape(across) * h * 0.94 * up];
  });
  const spots = Array.from({ length: flowers.length ? (look.count ?? Math.round((w * h) / 900)) : 0 }, (_, i) => {
    const across = (next() * 2 - 1) * 0.92;
    const y = -(0.12 + next() * 0.86) * shape(across) * h * up;
    const r = size * (0.75 + next() * 0.5);
    return { x: (across * w) / 2, y, r, colour: flowers[i % flowers.length], turn: next() * 72 };
  });
  const bloom = flowers
    .map((own) => {
      const mine = spots.filter(({ colour: c }) => c === own);
      const path = (dx: number, dy: number, k: number) =>
        mine.map(({ x, y, r, turn }) => petals(x + dx, y + dy, r * k, turn)).join('');
      const middles = mine.map(({ x, y, r }) => oval(x, y, r * 0.26)).join('');
      return (
        fill(path(1.2, 2.2, 1.04), deep(own, 0.95), 0.75) +
        fill(path(0, 0, 1), own) +
        fill(path(-0.8, -1, 0.55), mix(own, '#FFFFFF', 0.45), 0.7) +
        fill(middles, '#FFD45E')
      );
    })
    .join('');
  return (
    fill(curve([...body, [w * 0.46, 0, true], [-w * 0.46, 0, true]]), tones[1]) +
    layers.map((d, i) => (d ? fill(d, tones[i]) : '')).join('') +
    bloom
  );
}

/** Long leaves that spring from one point: agave, reed, grass. */
export function tuft(count: number, l: number, colour: string, { spread = 70, width = 0.13, seed = 1 } = {}): string {
  const next = random(seed * 31 + 7);
  const tone = ramp(colour);
  const leaves = Array.from({ length: count }, (_, i) => {
    const turn = (count > 1 ? (i / (count - 1)) * 2 - 1 : 0) * spread;
    return { turn, l: l * (0.72 + next() * 0.36) * (1 - Math.abs(turn) / 260), order: next() };
  }).sort((a, b) => a.order - b.order);
  return leaves
    .map(({ turn, l: long }, i) => {
      const a = (turn * Math.PI) / 180;
      const [x, y] = [Math.sin(a) * long, -Math.cos(a) * long];
      const bend: Point[] = [
        [0, 0],
        [x * 0.42, y * 0.62],
        [x * 1.06, y + Math.abs(turn) * long * 0.0016],
      ];
      const body = i % 3 === 0 ? tone.dark : i % 3 === 1 ? tone.base : tone.light;
      return (
        brush(bend, long * width * 1.5, turn > 0 ? mix(body, tone.deep, 0.3) : body, 1, { w0: 0.5, peak: 0.35 }) +
        brush(
          bend.map(([px, py]): Point => [px - 1.4, py]),
          long * width * 0.4,
          tone.hi,
          0.6,
          { w0: 0.3, peak: 0.4 },
        )
      );
    })
    .join('');
}

/** A palm's crown around 0,0. */
export function fronds(count: number, l: number, colour: string, seed = 1): string {
  const next = random(seed * 91);
  const tone = ramp(colour);
  const all = Array.from({ length: count }, (_, i) => ((i + 0.5) / count) * 280 - 140 + next() * 14).sort(
    (a, b) => Math.abs(b) - Math.abs(a),
  );
  return all
    .map((turn) => {
      const a = (turn * Math.PI) / 180;
      const long = l * (0.85 + next() * 0.25);
      const spine = (t: number): [number, number] => [
        Math.sin(a) * long * t,
        -Math.cos(a) * long * t * 0.8 + t * t * long * 0.5,
      ];
      let leaves = '';
      for (let t = 0.14; t < 1; t += 0.055) {
        const [x, y] = spine(t);
        const [fx, fy] = spine(t + 0.04);
        const way = (Math.atan2(fy - y, fx - x) * 180) / Math.PI + 90;
        const size = long * 0.34 * Math.sin(Math.PI * (0.2 + t * 0.75));
        leaves += blade(x, y, size, way - 46, 0.11) + blade(x, y, size, way + 46, 0.11);
      }
      const body = turn < -20 ? tone.light : turn < 60 ? tone.base : tone.dark;
      const middle = Array.from({ length: 6 }, (_, i): Point => spine(i / 5));
      return fill(leaves, body) + brush(middle, long * 0.03, tone.hi, 0.9, { w0: 1 });
    })
    .join('');
}

export const trunk = (path: readonly Point[], width: number, colour = '#B98459') =>
  brush(path, width, colour, 1, { w0: 0.9, w1: 0.7, peak: 0.2 }) +
  brush(
    path.map(([x, y]): Point => [x + width * 0.2, y]),
    width * 0.4,
    deep(colour, 1),
    0.5,
    { w0: 0.8, w1: 0.6 },
  ) +
  brush(
    path.map(([x, y]): Point => [x - width * 0.26, y]),
    width * 0.14,
    '#FFE6BE',
    0.7,
    { w0: 0.8, w1: 0.6 },
  );

/** Round fruit with a leaf. */
export const fruit = (x: number, y: number, r: number, colour: string) =>
  clay(oval(x, y, r, r * 0.95), colour, { depth: r * 0.4 }) +
  fill(blade(x, y - r * 0.8, r * 1.3, 60), '#5FA84E') +
  fill(oval(x - r * 0.35, y - r * 0.35, r * 0.22), '#FFFFFF', 0.8);

/** A round pot, w wide and h high, with earth. */
export function pot(w: number, h: number, colour: Colour, inside = '', narrow = 0.7): string {
  const [a, b] = [w / 2, (w / 2) * narrow];
  const body = curve([
    [-a, -h + 5, true],
    [a, -h + 5, true],
    [a * 0.98, -h * 0.55],
    [b, -4],
    [b * 0.8, 0],
    [-b * 0.8, 0],
    [-b, -4],
    [-a * 0.98, -h * 0.55],
  ]);
  const rim = oval(0, -h + 4, a + 3, w * 0.13);
  return (
    soft(oval(w * 0.16, 0, w * 0.6, w * 0.13), '#5A3048', 0.34, 5) +
    clay(body, colour, { depth: w * 0.09, inside, line: 0.3 }) +
    clay(rim, colour, { depth: w * 0.03, line: 0.3 }) +
    fill(oval(0, -h + 4, a - 4, w * 0.085), '#6E4636')
  );
}

/** The long soft shadow of the afternoon, to the lower right. */
export const afternoon = (w: number, depth = 16, opacity = 0.32) =>
  soft(oval(w * 0.1, 2, w * 0.56, depth), '#5E3558', opacity, 7) +
  soft(oval(2, 0, w * 0.46, depth * 0.45), '#4A2745', opacity * 0.9, 3);

export const group = (...parts: [x: number, y: number, markup: string, scale?: number, turn?: number][]) =>
  parts.map(([x, y, markup, scale, turn]) => at(x, y, markup, scale, turn)).join('');
