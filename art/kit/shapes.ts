/** Shapes are path texts, so each can be filled, stroked, clipped to or modelled as clay. */
import type { Box } from './picture';

/** A point that a curve runs through; `true` makes it a sharp corner. */
export type Point = readonly [x: number, y: number, corner?: boolean];
/** A point of a limb's middle line with the limb's radius there. */
export type Joint = readonly [x: number, y: number, radius: number];
type XY = readonly [x: number, y: number, ...rest: unknown[]];
type Pair = [number, number];

/** A number as it is written into SVG. */
export const num = (value: number) => Math.round(value * 100) / 100;
const write = (p: XY) => `${num(p[0])} ${num(p[1])}`;
const distance = (a: XY, b: XY) => Math.hypot(a[0] - b[0], a[1] - b[1]);

// ---- smooth curves ----

type Bezier = [XY, Pair, Pair, XY];

function beziers(points: readonly XY[], closed: boolean): Bezier[] {
  const count = points.length;
  const at = (i: number) => (closed ? points[(i + count) % count] : points[Math.max(0, Math.min(count - 1, i))]);
  const direction = (i: number): Pair => {
    const [a, b, c] = [at(i - 1), at(i), at(i + 1)];
    if (b[2] === true) return [0, 0];
    const length = distance(a, b) + distance(b, c) || 1e-6;
    return [(c[0] - a[0]) / length, (c[1] - a[1]) / length];
  };
  return Array.from({ length: closed ? count : count - 1 }, (_, i) => {
    const [a, b] = [at(i), at(i + 1)];
    const reach = distance(a, b) / 3;
    const [u, v] = [direction(i), direction(i + 1)];
    return [a, [a[0] + u[0] * reach, a[1] + u[1] * reach], [b[0] - v[0] * reach, b[1] - v[1] * reach], b];
  });
}

/** A smooth curve through points: for everything organic. `start` L joins it to an open path. */
export function curve(points: readonly Point[], closed = true, start: 'M' | 'L' = 'M'): string {
  const steps = beziers(points, closed).map(([, a, b, end]) => `C${write(a)} ${write(b)} ${write(end)}`);
  return start + write(points[0]) + steps.join('') + (closed ? 'Z' : '');
}

/** A symmetric shape: the right half from top to bottom, mirrored at x = 0. */
export const sym = (half: readonly Point[]) =>
  curve([
    ...half,
    ...[...half]
      .reverse()
      .filter(([x]) => Math.abs(x) > 0.01)
      .map(([x, y, corner]): Point => [-x, y, corner]),
  ]);

/** The points for the left (-1) or right (1) side. */
export const flip = <P extends Point | Joint>(points: readonly P[], side: number) =>
  points.map(([x, ...rest]) => [x * side, ...rest] as unknown as P);

/** The curve between two guide curves with equally many points. */
export const lerp = (a: readonly XY[], b: readonly XY[], share: number) =>
  a.map((p, i): Pair => [p[0] + (b[i][0] - p[0]) * share, p[1] + (b[i][1] - p[1]) * share]);

/** Evenly counted points on the smooth open curve, from share `from` to share `to`. */
export function sample(points: readonly XY[], count = 14, from = 0, to = 1): Pair[] {
  const steps = beziers(points, false);
  return Array.from({ length: count }, (_, i) => {
    const along = (from + ((to - from) * i) / (count - 1)) * steps.length;
    const step = Math.max(0, Math.min(steps.length - 1, Math.floor(along)));
    const [t, s] = [along - step, 1 - along + step];
    const [a, b, c, d] = steps[step];
    const axis = (k: 0 | 1) => s * s * s * a[k] + 3 * s * s * t * b[k] + 3 * s * t * t * c[k] + t * t * t * d[k];
    return [axis(0), axis(1)];
  });
}

// ---- limbs and strokes ----

function normal(points: readonly XY[], i: number): Pair {
  const [a, b] = [points[Math.max(0, i - 1)], points[Math.min(points.length - 1, i + 1)]];
  const length = distance(a, b) || 1;
  return [-(b[1] - a[1]) / length, (b[0] - a[0]) / length];
}

/** More than the joints' radii: the same everywhere, or by the place along the limb and its side, 1 or -1. */
type Grow = number | ((along: number, side: number) => number);

/** Both outlines of a limb. */
export function limbSides(joints: readonly Joint[], grow: Grow = 0): [Pair[], Pair[]] {
  const more = typeof grow === 'function' ? grow : () => grow;
  const outline = (side: number) =>
    joints.map((joint, i): Pair => {
      const [x, y] = normal(joints, i);
      const radius = (joint[2] + more(i / (joints.length - 1), side)) * side;
      return [joint[0] + x * radius, joint[1] + y * radius];
    });
  return [outline(1), outline(-1)];
}

/** An arm, a leg, a sleeve. Clothes use the body's own joints and grow them, so they always fit. */
export function limb(joints: readonly Joint[], grow: Grow = 0, endRound = 0.6, startRound = 0.55): string {
  const [a, b] = limbSides(joints, grow);
  const cap = (i: number, roundness: number): Pair => {
    const [x, y] = normal(joints, i);
    const radius = (distance(a[i], b[i]) / 2) * roundness;
    return [joints[i][0] + y * radius, joints[i][1] - x * radius];
  };
  return curve([cap(0, -startRound), ...a, cap(joints.length - 1, endRound), ...b.reverse()]);
}

/** A piece of a limb with its radii: a short sleeve is `part(arm, 0, 0.4)`. */
export const part = (joints: readonly Joint[], from: number, to: number, count = 5) =>
  sample(joints, count, from, to).map(([x, y], i): Joint => {
    const along = (from + ((to - from) * i) / (count - 1)) * (joints.length - 1);
    const joint = Math.max(0, Math.min(joints.length - 2, Math.floor(along)));
    const [a, b] = [joints[joint][2], joints[joint + 1][2]];
    return [x, y, a + (b - a) * (along - joint)];
  });

export interface Taper {
  /** Where the stroke starts and ends on the curve, as shares. */
  t0?: number;
  t1?: number;
  /** Widths at the ends, as shares of the full width. */
  w0?: number;
  w1?: number;
  /** Where the stroke is widest. */
  peak?: number;
  count?: number;
}

/** A stroke that swells and thins: strands, lashes, brows, folds. */
export function taper(
  points: readonly XY[],
  width: number,
  { t0 = 0, t1 = 1, w0 = 0, w1 = 0, peak = 0.5, count = 12 }: Taper = {},
): string {
  const middle = sample(points, count, t0, t1);
  const radius = (along: number) => {
    const [rise, end] = along < peak ? [along / peak, w0] : [(1 - along) / (1 - peak), w1];
    return (width / 2) * (end + (1 - end) * Math.sin((rise * Math.PI) / 2));
  };
  const outline = (side: number) =>
    middle.map((p, i): Point => {
      const [x, y] = normal(middle, i);
      const r = radius(i / (count - 1)) * side;
      return [p[0] + x * r, p[1] + y * r, i === 0 || i === count - 1];
    });
  return curve([...outline(1), ...outline(-1).reverse()]);
}

// ---- ready shapes ----

const ROUND = 0.5523; // how far a Bezier's handles reach to draw a quarter circle

export function oval(x: number, y: number, rx: number, ry = rx): string {
  const [kx, ky] = [rx * ROUND, ry * ROUND];
  const quarter = (...p: number[]) => `C${p.map(num).join(' ')}`;
  return (
    `M${num(x - rx)} ${num(y)}` +
    quarter(x - rx, y - ky, x - kx, y - ry, x, y - ry) +
    quarter(x + kx, y - ry, x + rx, y - ky, x + rx, y) +
    quarter(x + rx, y + ky, x + kx, y + ry, x, y + ry) +
    `${quarter(x - kx, y + ry, x - rx, y + ky, x - rx, y)}Z`
  );
}

/** A plain rectangle; of a view with `rect(...view)`. */
export const rect = (x: number, y: number, w: number, h: number) =>
  `M${num(x)} ${num(y)}h${num(w)}v${num(h)}h${num(-w)}Z`;

/** A rounded rectangle. Radii run clockwise from the top left; a radius too large for the box makes a pill. */
export function box(x: number, y: number, w: number, h: number, r: number | [number, number, number, number] = 10) {
  const [a, b, c, d] = (Array.isArray(r) ? r : [r, r, r, r]).map((radius) =>
    Math.max(0, Math.min(radius, w / 2, h / 2)),
  );
  const k = 1 - ROUND;
  const [right, foot] = [x + w, y + h];
  const turn = (...p: number[]) => `C${p.map(num).join(' ')}`;
  return (
    `M${num(x + a)} ${num(y)}L${num(right - b)} ${num(y)}` +
    turn(right - b * k, y, right, y + b * k, right, y + b) +
    `L${num(right)} ${num(foot - c)}` +
    turn(right, foot - c * k, right - c * k, foot, right - c, foot) +
    `L${num(x + d)} ${num(foot)}` +
    turn(x + d * k, foot, x, foot - d * k, x, foot - d) +
    `L${num(x)} ${num(y + a)}${turn(x, y + a * k, x + a * k, y, x + a, y)}Z`
  );
}

/** A polygon with rounded corners; a point may carry its own radius. */
export function poly(points: readonly (readonly [x: number, y: number, radius?: number])[], r = 8): string {
  const count = points.length;
  const corners = points.map((p, i) => {
    const towards = (q: XY) => {
      const length = distance(p, q) || 1;
      const share = Math.min(p[2] ?? r, length / 2) / length;
      return write([p[0] + (q[0] - p[0]) * share, p[1] + (q[1] - p[1]) * share]);
    };
    return `${towards(points[(i + count - 1) % count])}Q${write(p)} ${towards(points[(i + 1) % count])}`;
  });
  return `M${corners.join('L')}Z`;
}

/** A stuffed cushion: bulging sides, pinched corners. */
export function puff(x: number, y: number, w: number, h: number, bulge = 6): string {
  const r = Math.min(w, h) * 0.2;
  const [right, foot] = [x + w, y + h];
  const path: [Pair, Pair][] = [
    [
      [x + w / 2, y - bulge],
      [right - r, y + 2],
    ],
    [
      [right, y],
      [right - 1, y + r],
    ],
    [
      [right + bulge, y + h / 2],
      [right - 1, foot - r],
    ],
    [
      [right, foot],
      [right - r, foot - 1],
    ],
    [
      [x + w / 2, foot + bulge],
      [x + r, foot - 1],
    ],
    [
      [x, foot],
      [x + 1, foot - r],
    ],
    [
      [x - bulge, y + h / 2],
      [x + 1, y + r],
    ],
    [
      [x, y],
      [x + r, y + 2],
    ],
  ];
  return `M${write([x + r, y + 2])}${path.map(([over, end]) => `Q${write(over)} ${write(end)}`).join('')}Z`;
}

/** A heart around x, y that reaches `r` up and down. */
export const heart = (x: number, y: number, r: number) =>
  curve([
    [x, y - r * 0.45, true],
    [x + r * 0.5, y - r * 0.9],
    [x + r, y - r * 0.3],
    [x + r * 0.6, y + r * 0.4],
    [x, y + r, true],
    [x - r * 0.6, y + r * 0.4],
    [x - r, y - r * 0.3],
    [x - r * 0.5, y - r * 0.9],
  ]);

/** A star with rounded tips. `waist` is the inner radius as a share, `round` how far the tips are rounded. */
export function star(x: number, y: number, r: number, tips = 5, waist = 0.57, round = 0.3): string {
  const points = Array.from({ length: tips * 2 }, (_, i): Pair => {
    const angle = Math.PI * (i / tips - 0.5);
    const radius = i % 2 ? r * waist : r;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });
  const side = distance(points[0], points[1]);
  return poly(points.map(([px, py], i) => [px, py, side * (i % 2 ? round * 0.6 : round)]));
}

/** Flat foot, round top. `rise` is the height of the rounded part. */
export function arch(x: number, y: number, w: number, h: number, rise = w / 2): string {
  const [k, kx, right, foot, spring] = [rise * (1 - ROUND), (w / 2) * (1 - ROUND), x + w, y + h, y + rise];
  return (
    `M${num(x)} ${num(foot)}L${num(x)} ${num(spring)}` +
    `C${[x, y + k, x + kx, y, x + w / 2, y].map(num).join(' ')}` +
    `C${[right - kx, y, right, y + k, right, spring].map(num).join(' ')}L${num(right)} ${num(foot)}Z`
  );
}

/** A scalloped hem, to append to an open path; it runs `w` to the left. */
export const scallop = (w: number, count: number, drop: number) =>
  `q${num(-w / count / 2)} ${num(drop * 2)} ${num(-w / count)} 0`.repeat(count);

// ---- measuring ----

/** The box that holds a path. It may be a little too large at arcs and steep curves. */
export function bounds(d: string): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  const hold = (px: number, py: number, room = 0) => {
    left = Math.min(left, px - room);
    top = Math.min(top, py - room);
    right = Math.max(right, px + room);
    bottom = Math.max(bottom, py + room);
  };
  let [x, y, startX, startY] = [0, 0, 0, 0];
  for (const [, letter, rest] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const command = letter.toUpperCase();
    const relative = letter !== command;
    const values = (rest.match(/-?(?:\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    if (command === 'Z') [x, y] = [startX, startY];
    const step = { M: 2, L: 2, T: 2, H: 1, V: 1, Q: 4, S: 4, C: 6, A: 7 }[command] ?? 0;
    for (let i = 0; step && i + step <= values.length; i += step) {
      const [fromX, fromY] = relative ? [x, y] : [0, 0];
      const p = values.slice(i, i + step);
      if (command === 'H') x = fromX + p[0];
      else if (command === 'V') y = fromY + p[0];
      else {
        // an arc's first five values are no points
        for (let k = command === 'A' ? 5 : 0; k < step - 2; k += 2) hold(fromX + p[k], fromY + p[k + 1]);
        const [endX, endY] = [fromX + p[step - 2], fromY + p[step - 1]];
        if (command === 'A') hold((x + endX) / 2, (y + endY) / 2, Math.max(p[0], p[1]));
        [x, y] = [endX, endY];
      }
      if (command === 'M' && i === 0) [startX, startY] = [x, y];
      hold(x, y);
    }
  }
  return [left, top, right - left, bottom - top];
}
