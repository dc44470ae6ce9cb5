import { brush, clay, clip, curve, fill, oval, type Point, pair, ramp, soft, sym } from '../kit';
import { points } from './points';

export type MouthMood = 'calm' | 'laugh' | 'surprised' | 'sad' | 'tired' | 'confident';

export interface Mouth {
  mood?: MouthMood;
  colour: string;
  /** Light on the lips: 0.4 bare, 0.9 with lipstick. */
  gloss?: number;
  /** Fullness of the lips; 0.6 for a man. */
  full?: number;
}

const Y = 208;
const placed = (text: string) => points(text).map(([x, y, corner]): Point => [x, y + Y, corner]);

/** Corner, quarter, middle, quarter, corner. */
const LINES: Record<Exclude<MouthMood, 'laugh' | 'surprised'>, string> = {
  calm: '-21,-5 -10,0.6 0,1.4 10,0.6 21,-5',
  sad: '-15,5 -8,1 0,0 8,1 15,5',
  tired: '-16,0.6 -8,0.2 0,0.8 8,0.6 16,2',
  confident: '-16,0 -8,2 1,1.6 11,-1 21,-7',
};

export function mouth({ mood = 'calm', colour, gloss = 0.9, full = 1 }: Mouth): string {
  if (mood === 'laugh') return laugh(colour, gloss);
  if (mood === 'surprised') return surprised(colour, gloss);
  const tone = ramp(colour);
  const [a, l, m, r, b] = points(LINES[mood]);
  const corner = (p: Point): Point => [p[0], p[1] + Y, true];
  const lift = (p: Point, x: number, y: number): Point => [x, p[1] + y * full + Y];
  const middle = placed(LINES[mood]).slice(1, 4);
  const upper = curve([
    corner(a),
    [-11, m[1] - 4.2 * full + (a[1] - m[1]) * 0.3 + Y],
    lift(m, -4.5, -6.8),
    lift(m, m[0], -5),
    lift(m, 5 + m[0], -6.8),
    [12, m[1] - 4.2 * full + (b[1] - m[1]) * 0.5 + Y],
    corner(b),
    ...[...middle].reverse(),
  ]);
  const lower = curve([
    corner(a),
    ...middle,
    corner(b),
    lift(m, 10 + m[0], 7.2),
    lift(m, m[0], 9.6),
    lift(m, -10, 7.2),
  ]);
  return (
    clay(lower, { ...tone, dark: tone.base }, { depth: 2.4, dark: 0.45 }) +
    clay(upper, { ...tone, light: tone.base, base: tone.dark }, { depth: 1.6, dark: 0.3, light: 0.3 }) +
    brush(
      [a, l, m, r, b].map(([x, y]): Point => [x, y + Y]),
      2,
      tone.ink,
      0.85,
      { w0: 0.3, w1: 0.3 },
    ) +
    shine(-3 + m[0], m[1] + 4.8, 5.5, gloss) +
    corners(a[0], a[1]) +
    corners(b[0], b[1])
  );
}

function laugh(colour: string, gloss: number): string {
  const inside = sym(placed('0,-4.2 12,-5.2 23,-7.5! 17.5,5 8,11 0,12.5'));
  const lips = sym(placed('0,-7 5,-8.6 15,-8 25,-8.5! 19,7.4 9,14.6 0,16.4'));
  const teeth = sym(placed('0,-9 26,-11 20,1 0,3.2'));
  return (
    clay(lips, colour, { depth: 2.5 }) +
    fill(inside, '#7E2440') +
    clip(
      inside,
      fill(oval(0, Y + 13, 12, 8), '#FF7F8B') +
        fill(oval(-2, Y + 9, 5, 2), '#FFB0B2', 0.7) +
        clay(teeth, '#FFFDFB', { depth: 2, dark: 0.25 }),
    ) +
    shine(-3, 14.4, 5, gloss) +
    pair((side) => corners(side * 25, -8.5))
  );
}

function surprised(colour: string, gloss: number): string {
  const inside = oval(0, Y + 4, 6.8, 9);
  return (
    clay(oval(0, Y + 4, 10.5, 13), colour, { depth: 2.5 }) +
    fill(inside, '#7E2440') +
    clip(inside, fill(oval(0, Y + 12, 7, 5), '#FF7F8B') + fill(oval(0, Y - 5, 7, 3.4), '#FFFFFF')) +
    shine(-2, 15, 3, gloss)
  );
}

const shine = (x: number, y: number, width: number, opacity: number) =>
  soft(oval(x, y + Y, width, 1.5), '#FFFFFF', opacity, 0.5);
const corners = (x: number, y: number) => soft(oval(x * 1.05, y + Y, 2.4, 2.2), '#C4605C', 0.5, 1);
