/** Parts from which the friends' hair is put together. */
import { blur, brush, clay, clip, curve, flip, linAt, mix, oval, type Point, pair, ramp, sample, soft } from '../kit';
import { headShape } from '../person/face';
import { points } from '../person/points';
import { flow, type Guides, lock, mass } from '../person/strands';
import { sided } from './clothParts';

export interface Scalp {
  /** Where the hair parts, on the hairline. */
  part?: readonly [x: number, y: number];
  /** How high and wide it stands off the head. */
  high?: number;
  wide?: number;
  /** How far it reaches down before the ears. */
  ear?: number;
  gloss?: number;
  seed?: number;
}

const write = (list: readonly (readonly [number, number, ...unknown[]])[]) =>
  list.map(([x, y]) => `${x},${y}`).join(' ');

/** Hair on the head, combed from its parting to both sides, with its shadow on the forehead. */
export function scalp(
  colour: string,
  { part = [0, 50], high = 1, wide = 1, ear = 152, gloss = 0.85, seed = 3 }: Scalp = {},
): string {
  const [px, py] = part;
  const crown = points('90,152 101,142 106,110 98,70 76,33 40,9 0,3').map(
    ([x, y]): Point => [x * wide, y > 140 ? y + ear - 152 : 150 - (150 - y) * high],
  );
  const line = (side: number): Point[] => [
    [84 * side, 128],
    [px + (84 * side - px) * 0.8, py + (128 - py) * 0.5],
    [px + (84 * side - px) * 0.42, py + (128 - py) * 0.15],
  ];
  const [first, ...rest] = crown;
  const right: Point[] = [[first[0], first[1], true], ...rest];
  const shape = curve([
    ...flip(right, -1),
    ...right.slice(0, -1).reverse(),
    ...line(1),
    [px, py, true],
    ...line(-1).reverse(),
  ]);
  const top: Point = [px * 0.6, 150 - 147 * high];
  const half = (side: number) => {
    const inner: Point[] = [[px, py], ...line(side).reverse(), [90 * side, 150]];
    const outer = sample([top, ...flip([...rest].reverse().slice(1), side), [first[0] * side, first[1]]], 5);
    return flow([write(inner), write(outer as Point[])], colour, {
      count: 9,
      shine: [0.34, 0.58],
      gloss,
      seed: seed + side,
    });
  };
  const furrow: Point[] = [part, [px * 0.95, (py + top[1]) / 2], top];
  return (
    clip(headShape(), `<g transform="translate(3 9)">${soft(shape, '#9A3F3A', 0.34, 4.5)}</g>`) +
    mass(
      shape,
      colour,
      half(-1) + half(1) + blur(brush(furrow, 4.4, ramp(colour).deep, 0.8, { w0: 0.7, peak: 0.2 }), 0.9),
    )
  );
}

/** Hair at the back of the head, seen beside neck and ears. */
export const nape = (colour: string, half = 104, foot = 230) =>
  mass(
    curve(
      points(
        `0,40 70,44 98,100 ${half},160 ${half - 4},${foot - 26} ${half * 0.7},${foot} 0,${foot + 4} ${-half * 0.7},${foot} ${4 - half},${foot - 26} ${-half},160 -98,100 -70,44`,
      ),
    ),
    ramp(colour).dark,
    pair((side) =>
      flow(
        [`30,120 44,180 40,${foot}`, `98,100 ${half},160 ${half * 0.8},${foot}`],
        ramp(colour).dark,
        { shine: null, count: 6, seed: side + 4 },
        side,
      ),
    ),
  );

/** A man's sides, cut close round the ears, where the skin shines through. */
export const closeSides = (colour: string) =>
  pair((side) =>
    soft(
      curve(sided('40,40 60,60 74,84 77,120 79,160! 88,158 92,126 92,92 82,52 60,24', side)),
      linAt([colour, [colour, 0.9, 0.5], [colour, 0.45, 1]], 0, 60, 0, 160),
      1,
      1.2,
    ),
  );

/** Several locks: "guide|guide" each. */
export const locks = (list: readonly string[], colour: string, gloss = 0.8, depth = 5, side = 1) =>
  list
    .map((guides, i) =>
      lock(guides.split('|') as unknown as Guides, colour, {
        count: 5,
        shine: [0.28, 0.52],
        gloss,
        depth,
        side,
        seed: i + 2,
      }),
    )
    .join('');

/** Tufts of a fringe, "from to foot" each, falling from one point of the crown. */
export const fringe = (
  list: readonly (readonly [from: number, to: number, foot: number])[],
  colour: string,
  gloss = 0.8,
  top = 8,
  x0 = 0,
) =>
  list
    .map(([from, to, foot], i) => {
      const end = `${(from + to) / 2 + (from + to) * 0.05},${foot}`;
      const guide = (x: number) =>
        `${x0 + (x - x0) * 0.12},${top} ${x0 + (x - x0) * 0.74},${top + 30} ${x},${top + 64} ${end}`;
      return lock([guide(from), guide(to)], colour, {
        count: 5,
        shine: [0.4, 0.66],
        gloss,
        depth: 3.4,
        dark: 0.34,
        light: 0.25,
        seed: i + 2,
      });
    })
    .join('');

/** A plait along a path, thinner towards its end. */
export function braid(path: string, colour: string, width = 24, count = 8): string {
  const middle = points(path);
  return Array.from({ length: count }, (_, i) => {
    const [[x, y], [fx, fy]] = sample(middle, 2, i / (count + 0.3), Math.min(1, (i + 1) / (count + 0.3)));
    const turn = (Math.atan2(fy - y, fx - x) * 180) / Math.PI - 90;
    const w = width * (1 - (i / count) * 0.42);
    const s = i % 2 ? 1 : -1;
    const place = (dx: number, dy: number) => `${dx * w * s},${dy * w}`;
    const link = lock(
      [
        [place(-0.9, -0.5), place(-0.2, -0.95), place(0.86, -0.25), place(0.25, 1.15)].join(' '),
        [place(-0.9, -0.5), place(-0.95, 0.2), place(-0.4, 0.85), place(0.25, 1.15)].join(' '),
      ],
      colour,
      { count: 4, shine: [0.2, 0.6], gloss: 0.85, depth: 4.5, seed: i + 2 },
    );
    return `<g transform="translate(${x} ${y}) rotate(${turn.toFixed(1)})">${link}</g>`;
  }).join('');
}

/** One big soft curl. */
export function curl(x: number, y: number, r: number, colour: string, turn = 0, gloss = 0.9): string {
  const tone = ramp(colour);
  const spiral = (from: number, to: number, reach: number) =>
    Array.from({ length: 12 }, (_, i): Point => {
      const t = from + ((to - from) * i) / 11;
      const angle = t * 7.4 + turn;
      const size = r * reach * (1 - t * 0.8);
      return [x + Math.cos(angle) * size, y + Math.sin(angle) * size * 0.94];
    });
  return clay(oval(x, y, r, r * 0.95), colour, {
    depth: r * 0.2,
    dark: 0.5,
    light: 0.4,
    inside:
      brush(spiral(0.05, 1, 0.86), r * 0.2, tone.deep, 0.6) +
      brush(spiral(0, 0.62, 0.7), r * 0.2, tone.light, 0.55 * gloss) +
      brush(spiral(0.1, 0.4, 0.7), r * 0.08, mix(tone.light, '#FFFFFF', 0.6), gloss),
  });
}
export const curlsAt = (list: string, colour: string, r: number, gloss?: number) =>
  points(list)
    .map(([x, y], i) => curl(x, y, r * (0.88 + ((i * 7) % 5) * 0.06), colour, i * 2.1, gloss))
    .join('');

/** A round knot of hair, wound once. */
export const bun = (x: number, y: number, r: number, colour: string, gloss = 0.85) =>
  clay(oval(x, y, r, r * 0.92), ramp(colour).dark, { depth: r * 0.2 }) +
  [
    [-0.92, 0.3, -1, -0.6, -0.4, -1.05, 0.4, -0.9, -0.5, 0.25, -0.35, -0.3, 0, -0.6, 0.4, -0.9],
    [0.95, 0.3, 1.05, -0.4, 0.6, -1, -0.3, -0.95, 0.45, 0.4, 0.5, -0.2, 0.2, -0.55, -0.3, -0.95],
    [-0.85, 0.2, -0.3, -0.5, 0.4, -0.5, 0.98, 0.1, -0.8, 0.5, -0.2, 0.9, 0.5, 0.8, 0.98, 0.1],
  ]
    .map((n, i) => {
      const guide = (from: number) =>
        [0, 2, 4, 6].map((k) => `${x + n[from + k] * r},${y + n[from + k + 1] * r * 0.92}`).join(' ');
      return lock([guide(0), guide(8)], colour, { count: 5, shine: [0.3, 0.62], gloss, depth: r * 0.12, seed: i + 2 });
    })
    .join('');
