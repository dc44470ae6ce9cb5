/** Her head: round cheeks, a broad soft jaw, and calm round eyes under flat brows. */
import { at, box, brush, clip, curve, fill, glow, line, mix, oval, type Point, ramp, random, soft } from '../kit';
import * as eyes from '../person/eyes';
import { head as bareHead, headShape } from '../person/face';
import { onSide } from '../person/figure';
import { EYE, type Side } from '../person/measures';
import { type MouthMood, mouth } from '../person/mouth';
import { people } from '../person/people';
import { points } from '../person/points';

export const who = people.zhixia;
const { skin } = who;
export const headOutline = headShape(who);

export const head = () => bareHead(who);

// ---- brows ----

/** All of them lie low; what differs is how they end. */
const BROWS = {
  flat: ['17,121.5 33,118.5 50,118 66,122.5', 1, 0.15],
  /** Soft and open, with a light end. */
  soft: ['18,121 34,116 50,114.5 67,121', 1, 0.05],
  /** Short, thick and round at both ends, like a roll. */
  round: ['20,118 33,114.5 47,114 60,118', 1.25, 0.7],
  /** A thin sickle. */
  sickle: ['18,114.5 33,109 52,109.5 70,120', 0.85, 0],
} as const;
export type BrowShape = keyof typeof BROWS;

export function brow(side: Side, colour: string, width = 6.4, shape: BrowShape = 'flat'): string {
  const [text, thick, end] = BROWS[shape];
  const path = onSide(text, side);
  const next = random(7);
  const hairs = Array.from({ length: 10 }, (_, i) => {
    const x = 21 + i * 3.4;
    const t = (x - 17) / 50;
    const [a, b] = [path[Math.floor(t * 2.99)], path[Math.min(3, Math.floor(t * 2.99) + 1)]];
    const height = a[1] + (b[1] - a[1]) * (t * 3 - Math.floor(t * 2.99));
    const half = width * thick * (0.4 - t * 0.2);
    return line(
      `M${side * x} ${height + half}q${side * 3} ${-half} ${side * (4 + next())} ${-half * 1.7}`,
      ramp(colour).deep,
      1.1,
      0.4,
    );
  });
  return (
    brush(path, width * thick, colour, 0.95, { w0: 0.55, w1: end, peak: 0.4, count: 16 }) +
    hairs.join('') +
    brush(
      path.map(([x, y]): Point => [x, y - width * 0.18]),
      width * 0.24,
      mix(colour, '#FFE0B8', 0.45),
      0.45,
    )
  );
}

// ---- what the office has left on her face ----

/** The shadow on her lip that nobody dared to mention. */
export const lipHair = () =>
  soft(curve(points('-20,200 -8,194.5 0,198 8,194.5 20,200 9,201.5 0,202 -9,201.5')), '#6A3E40', 0.42, 1.7) +
  Array.from({ length: 17 }, (_, i) => {
    const x = (i - 8) * 2.3;
    return Math.abs(x) < 2 ? '' : line(`M${x} ${196.8 + Math.abs(x) * 0.12}l${x * 0.08} 3.2`, '#573638', 0.85, 0.5);
  }).join('');

/** Somebody has slept on a highlighter, with the cheek that the foam will cover. */
export const highlighter = () =>
  brush(points('13,177 22,182 33,182'), 7.5, '#E6F04A', 0.9, { w0: 0.9, w1: 0.8 }) +
  brush(points('14,186 20,189.5 27,190'), 4, '#E6F04A', 0.75, { w0: 0.9, w1: 0.7 });

/** Too many tissues of the cheap kind. */
export const redNose = () => glow(0, 182, 19, '#F0525A', 0.78, 15) + glow(0, 196, 12, '#F0525A', 0.3, 6);

export const eyeRing = (side: Side) =>
  soft(curve(onSide('17,172 37,180 57,171 51,188 36,192 21,186', side)), '#8E5E8C', 0.42, 2.8) +
  brush(onSide('18,178 33,188 53,180', side), 2.2, skin.ink, 0.4);

/** She has slept on the keyboard; some keys are still to be read. */
export function keyboardPrint(): string {
  // two rows of the keyboard, seen a little askew
  const keys = [0, 1, 2, 3, 4, 5].map((i) => {
    const key = box((i % 3) * 12.4 + (i > 2 ? 5 : 0), i > 2 ? 12.4 : 0, 9.6, 9.6, 2.6);
    return fill(key, '#DE6068', 0.42) + line(key, '#C24850', 1.2, 0.4);
  });
  const print = at(38, 183, keys.join(''), 1, -13);
  const red = glow(60, 186, 24, '#F0606A', 0.35, 18) + glow(-56, 190, 17, '#F0606A', 0.2, 12);
  return clip(headOutline, red + print);
}

/** Pores on nose and chin. */
export const pores = () =>
  points('-7,180 -3.5,184 1,182 5.5,185 8,180.5 3,178 -1.5,187 -9,185 9,186.5 0,177 -12,188 12,189 4,229 -3,231 8,232')
    .map(([x, y], i) => fill(oval(x, y, 0.75 + (i % 3) * 0.18), '#5F3C3A', 0.72))
    .join('');

/** The skin round an eye: hot and heavy, or cool and smooth with a little light on it. */
export const eyeSkin = (side: Side, rested: boolean) => {
  const x = side * EYE.x;
  if (rested) return glow(x - 4, 117, 20, skin.light, 0.55, 8) + glow(x + side * 12, 178, 15, skin.light, 0.6, 5);
  return glow(x, 150, 40, '#D0607E', 0.3, 34) + glow(x + side * 14, 168, 20, '#8E5E9C', 0.26, 12);
};

export const HAZEL = '#B0682C';
export const BARE_LIPS = '#D08E7A';
export const OLD_BROW = ['#70503F', 8.4] as const;
export const NEAT_BROW = ['#8A6049', 5.4] as const;

// ---- make-up: off on time, weekend, moonlight ----

export interface MakeUp {
  iris: string;
  pattern: 'rays' | 'flower' | 'stars';
  shadow: eyes.Shadow;
  glitter: number;
  liner: eyes.Liner;
  lashes: eyes.LashStyle;
  lower: number;
  blush: readonly [colour: string, shape: 'round' | 'lifted' | 'sunny'];
  lips: string;
  smile: MouthMood;
  brows: readonly [colour: string, width: number, shape: BrowShape];
}
export const MAKE_UP: MakeUp[] = [
  {
    iris: '#7E9B35',
    pattern: 'rays',
    shadow: ['#FFC9A6', '#F4A27E', '#FFF1D6'],
    glitter: 5,
    liner: { width: 3.2, wing: [4, 2.6], colour: '#4863B0' },
    lashes: 'soft',
    lower: 3,
    blush: ['#FF6C7C', 'round'],
    lips: '#F2657F',
    smile: 'laugh',
    brows: ['#A9793A', 7.4, 'soft'],
  },
  {
    iris: '#EFA22A',
    pattern: 'flower',
    shadow: ['#D98A50', '#8E4B2C', '#FFDF96'],
    glitter: 0,
    liner: { width: 5.6, wing: [9, 7.5], colour: '#53291E' },
    lashes: 'fan',
    lower: 7,
    blush: ['#FF7C52', 'sunny'],
    lips: '#D92A3A',
    smile: 'calm',
    brows: ['#6B4030', 7, 'round'],
  },
  {
    iris: '#4388F0',
    pattern: 'stars',
    shadow: ['#A9B6F6', '#5F62C8', '#FFFFFF'],
    glitter: 26,
    liner: { width: 4.6, wing: [12, 4], colour: '#262B63' },
    lashes: 'wing',
    lower: 4,
    blush: ['#E23F9E', 'lifted'],
    lips: '#A3255F',
    smile: 'smile',
    brows: ['#5A4B5E', 6.2, 'sickle'],
  },
];

/** Everything that can be chosen separately, for one eye and the whole face. */
export const wear = {
  iris: (side: Side, { iris, pattern }: MakeUp) => eyes.eye(side, { iris, pattern, who }),
  shadow: (side: Side, { shadow }: MakeUp) => eyes.eyeShadow(side, ...shadow, 'calm', who),
  lid: (side: Side, { shadow, glitter }: MakeUp) => eyes.lid(side, { colour: shadow[1], glitter, who }),
  liner: (side: Side, { liner }: MakeUp) => eyes.liner(side, liner, 'calm', who),
  lashes: (side: Side, { lashes }: MakeUp) => eyes.lashes(side, lashes, 'calm', who),
  lowerLashes: (side: Side, { lower }: MakeUp) => eyes.lowerLashes(side, lower, who),
  blush: (side: Side, { blush }: MakeUp) => eyes.blusher(side, ...blush),
  brow: (side: Side, { brows }: MakeUp) => brow(side, ...brows),
  lips: ({ smile, lips }: MakeUp) => mouth({ mood: smile, colour: lips }),
};
