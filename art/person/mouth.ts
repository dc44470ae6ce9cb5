import { brush, clay, clip, curve, fill, line, oval, type Point, pair, ramp, soft, sym } from '../kit';
import { points } from './points';

export type MouthMood = keyof typeof LINES | keyof typeof OPEN | 'surprised';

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
const LINES = {
  calm: '-21,-5 -10,0.6 0,1.4 10,0.6 21,-5',
  /** Broad and warm, with the lips together. */
  smile: '-25,-6 -12,1 0,2.4 12,1 26,-7',
  sad: '-18,6.5 -9,1 0,-0.6 9,1 18,6.5',
  tired: '-16,0.6 -8,0.2 0,0.8 8,0.6 16,2',
  confident: '-16,0 -8,2 1,1.6 11,-1 21,-7',
  /** One corner far up: she knows better. */
  sneer: '-15,1.5 -7,3 3,2 13,-3 24,-12',
  /** Pushed to one side in thought. */
  doubtful: '-12,3 -5,0.6 2,-0.4 9,-0.6 17,-3.5',
  /** Small and cross. */
  pout: '-14,6 -7,0.2 0,-1.6 7,0.2 14,6',
  /** Held out to a lipstick. */
  pursed: '-14,0 -6,0.4 0,1 6,0.4 14,0',
  /** Close to tears. */
  wobbly: '-18,4 -9,-2 0,2 9,-2 18,4',
} satisfies Record<string, string>;

interface OpenMouth {
  lips: string;
  inside: string;
  /** The foot of the upper teeth's row. */
  teeth: string;
  /** Where the tongue lies, or none behind closed teeth. */
  tongue?: number;
  corner: readonly [x: number, y: number];
  /** Height of the light on the lower lip. */
  gleam: number;
  /** The cheeks rise and fold. */
  lifts?: boolean;
}
/** The right halves, from the middle outwards. */
const OPEN = {
  laugh: {
    inside: '0,-2.6 11.6,-4.2 24,-10.4! 21,2.4 11.8,11.6 0,14.4',
    lips: '0,-5.4 4.6,-7.1 14.4,-7.4 26.6,-12.3! 23.7,4.1 13.1,14.8 0,18',
    teeth: '0,-10 27,-15 23,-2.4 12,3.4 0,5.2',
    tongue: 16,
    corner: [26.6, -11.7],
    gleam: 16.1,
    lifts: true,
  },
  /** Teeth together: sheepish, or caught. */
  grin: {
    inside: '0,-2 12,-3 23,-6.5! 21,2.5 11,7 0,8',
    lips: '0,-5 5,-6.4 15,-6 26,-8! 23,4.6 12,10 0,11.4',
    teeth: '0,-9 28,-11 24,5 0,12',
    corner: [26, -8],
    gleam: 9.6,
  },
  /** Scolding. */
  shout: {
    inside: '0,-5.4 8,-5.8 14.5,-3.6! 16,4 9,11 0,12.4',
    lips: '0,-8.4 5,-9.8 11.5,-9.2 17.4,-5! 19.6,5.4 11,14 0,15.8',
    teeth: '0,-12 20,-12 15,-1 0,-0.4',
    tongue: 13,
    corner: [18, -4],
    gleam: 14,
  },
} satisfies Record<string, OpenMouth>;

export function mouth({ mood = 'calm', colour, gloss = 0.9, full = 1 }: Mouth): string {
  if (mood === 'surprised') return surprised(colour, gloss);
  if (mood in OPEN) return open(OPEN[mood as keyof typeof OPEN], colour, gloss, full);
  const line = LINES[mood as keyof typeof LINES];
  const tone = ramp(colour);
  const [a, l, m, r, b] = points(line);
  const corner = (p: Point): Point => [p[0], p[1] + Y, true];
  const lift = (p: Point, x: number, y: number): Point => [x, p[1] + y * full + Y];
  const middle = placed(line).slice(1, 4);
  const upper = curve([
    corner(a),
    [Math.max(-11, a[0] * 0.74), m[1] - 4.2 * full + (a[1] - m[1]) * 0.3 + Y],
    lift(m, -4.5, -6.8),
    lift(m, m[0], -5),
    lift(m, 5 + m[0], -6.8),
    [Math.min(12, b[0] * 0.8), m[1] - 4.2 * full + (b[1] - m[1]) * 0.5 + Y],
    corner(b),
    ...[...middle].reverse(),
  ]);
  const lower = curve([
    corner(a),
    ...middle,
    corner(b),
    lift(m, Math.min(10, b[0] * 0.67) + m[0], 7.2),
    lift(m, m[0], 9.6),
    lift(m, Math.max(-10, a[0] * 0.67), 7.2),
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

function open(shape: OpenMouth, colour: string, gloss: number, full: number): string {
  const inside = sym(placed(shape.inside));
  const tongue = shape.tongue
    ? fill(oval(0, Y + shape.tongue, 12, 8), '#FF7F8B') + fill(oval(-2, Y + shape.tongue - 4, 5, 2), '#FFB0B2', 0.7)
    : '';
  const bite = shape.tongue ? '' : brush(placed('-22,-0.5 -10,2.6 0,3 10,2.6 22,-0.5'), 1.5, '#D9A9B4', 0.8);
  return (
    clay(sym(placed(shape.lips)), colour, { depth: 2.5 }) +
    fill(inside, '#7E2440') +
    clip(inside, tongue + clay(sym(placed(shape.teeth)), '#FFFDFB', { depth: 2, dark: 0.25 }) + bite) +
    // bare thin lips are as light as the skin: without a line the teeth would look like a moustache
    (full < 1 ? line(inside, '#7E2440', 2.2, 0.75) : '') +
    shine(-3, shape.gleam, 5, gloss) +
    pair((side) => corners(side * shape.corner[0], shape.corner[1]) + (shape.lifts ? cheekFold(side) : ''))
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
const cheekFold = (side: number) =>
  brush(
    placed('28.6,-16.4 31.2,-12.6 30.8,-8.4').map(([x, y]): Point => [side * x, y]),
    2.2,
    '#B9524E',
    0.17,
    { w0: 0.1, w1: 0.1 },
  );
const corners = (x: number, y: number) => soft(oval(x, y + Y, 2.2, 1.8), '#C4605C', 0.3, 1.2);
