/** The florist's face: what twenty years in a draughty shop have left on it, and what it wears in the end. */
import { at, brush, clay, clip, curve, fill, glow, line, oval, pair, ramp, random, sample, soft, sym } from '../kit';
import * as eyes from '../person/eyes';
import * as face from '../person/face';
import { onSide } from '../person/figure';
import type { Side } from '../person/measures';
import type { Mouth } from '../person/mouth';
import { people } from '../person/people';
import { points } from '../person/points';

export const who = people.nanzhi;
const { skin } = who;

// ---- the head ----

/** What laughing leaves: no cream takes it away, and nobody would want to miss it. */
export const laughLines = (strength = 0.42) =>
  pair(
    (side) =>
      brush(onSide('16,188 25,194 31,204', side), 2.6, skin.deep, strength, { w0: 0.3, peak: 0.4 }) +
      brush(onSide('34,198 38,204 37,211', side), 1.8, skin.deep, strength * 0.8, { w0: 0.3, peak: 0.5 }) +
      ['72,152 78,147.5 83,146', '73,158 79,157 85,158', '71,163 77,166 81,170']
        .map((path) => brush(onSide(path, side), 1.7, skin.deep, strength, { w0: 0.7, peak: 0.2 }))
        .join('') +
      brush(onSide('24,177 38,181 54,176', side), 1.6, skin.deep, strength * 0.6, { w0: 0.1, peak: 0.5 }),
  );

/** Pale and blotchy. */
export function tiredHead(): string {
  const shape = face.headShape(who);
  const next = random(4);
  const pores = Array.from({ length: 60 }, () => {
    const side = next() > 0.5 ? 1 : -1;
    return fill(oval(side * (10 + next() * 56), 168 + next() * 34, 0.5 + next() * 0.5), skin.deep, 0.42);
  }).join('');
  return (
    face.head(who) +
    clip(
      shape,
      fill(shape, '#C9B79A', 0.12) +
        glow(-50, 186, 24, '#D8564E', 0.3, 15) +
        glow(54, 190, 20, '#D8564E', 0.28, 13) +
        glow(0, 182, 14, '#D8564E', 0.3, 10) +
        glow(-14, 66, 30, '#D8564E', 0.16, 12),
    ) +
    pores +
    laughLines(0.5)
  );
}

/** Even, warm and glowing, as light as her shoulders. */
export const freshHead = () =>
  face.head(who) +
  clip(face.headShape(who), soft(oval(0, 170, 86, 78), skin.light, 0.5, 22)) +
  laughLines(0.46) +
  pair((side) => soft(curve(onSide('46,166 62,162 74,152 76,158 64,170 48,172', side)), '#FFF3E0', 0.62, 2.4)) +
  soft(oval(-4, 84, 30, 13), '#FFF3E0', 0.5, 6);

// ---- what care takes away ----

/** Soil on nose and cheek, where the foam will cover it: she wipes her face with the hand that plants. */
export const soil = () =>
  soft(curve(points('2,166 10,167 13,176 8,182 3,176')), '#5E3E26', 0.66, 0.8) +
  soft(curve(points('-62,172 -70,171 -73,176 -69,183 -62,186 -59,181')), '#5E3E26', 0.58, 0.9) +
  line('M-38 192.5Q-43 190.5 -50 191.5', '#5E3E26', 2, 0.45) +
  [
    [17, 166],
    [-55, 188],
  ]
    .map(([x, y]) => fill(oval(x, y, 1.2), '#5E3E26', 0.65))
    .join('');

/** Deep folds from the nose to the corners of the mouth. */
export const mouthFolds = () =>
  pair(
    (side) =>
      soft(curve(onSide('15,187 25,193 30,204 27,206 21,198 14,191', side)), skin.deep, 0.42, 1.5) +
      brush(onSide('15,188 24,194 29,204', side), 2.2, skin.ink, 0.46, { w0: 0.3, peak: 0.5 }),
  );
/** Crow's feet of one eye. */
export const crowsFeet = (side: Side) =>
  ['68,155 74,151 81,149', '69,160 76,159.5 83,160.5', '67,165 74,168 79,172']
    .map((path) => brush(onSide(path, side), 1.7, skin.ink, 0.5, { w0: 0.8, peak: 0.2 }))
    .join('');

const MOLES = [
  [41, 192, 3],
  [-10.5, 180, 2.6],
  [38, 124, 2.7],
] as const;
export function mole(number: number): string {
  const [x, y, r] = MOLES[number - 1];
  return (
    soft(oval(x + 0.8, y + 1, r * 1.15), skin.deep, 0.6, 0.8) +
    clay(oval(x, y, r, r * 0.94), '#7A4434', { depth: 1.2 }) +
    fill(oval(x - r * 0.3, y - r * 0.35, r * 0.3), '#D9A184', 0.9)
  );
}

/** Lies on the bag, not under it: the patches that take the bag away must not seem to have left a ring. */
export const eyeRing = (side: Side) =>
  soft(curve(onSide('15,166 36,175 60,166 58,178 44,189 30,188 18,179', side)), '#7E5A86', 0.46, 2.6);

/** The bag under one eye: a small pillow with a fold. */
export const eyeBag = (side: Side) => {
  const shape = curve(onSide('17,169 37,175.5 59,168 56,179 40,187 24,181', side));
  return (
    soft(shape, skin.deep, 0.5, 2.2) +
    clay(
      shape,
      { ...skin, base: '#E7A88A', light: '#F6C8A8', dark: '#CE8A74', deep: '#A9685E' },
      { depth: 4, dark: 0.5, light: 0.6 },
    ) +
    brush(onSide('18,173 25,182 40,188 56,180 60,171', side), 2, skin.ink, 0.6, { w0: 0.2, peak: 0.5 })
  );
};

/** Swollen lids hide the upper third. */
export const sleepyEye = (side: Side) =>
  eyes.eye(side, { iris: '#6E5A3E', bright: 0.3, who }) + eyes.puffyLid(side, who);

// ---- the mouth that hid its teeth ----

const MOUTH_LIPS = sym(points('0,200.6 7,199 14,199.6 21.5,200! 17,210 9,215 0,216'));
const MOUTH = sym(points('0,203 9,202.6 18.6,201.6! 14.4,208.8 7,211.8 0,212.2'));
/** Right edges of her upper teeth, from the middle outwards. */
const TEETH = [6.4, 11.4, 15.6, 20];

type Teeth = 'chipped' | 'stained' | 'crooked';
/** The half-open mouth in which the dentist's tools work. */
export function mouthInCare(teeth: Teeth): string {
  const colour = teeth === 'crooked' ? '#FFFBF4' : '#F0D493';
  const lips = '#CE8370';
  const tooth = (side: Side, i: number) => {
    const [from, to] = [side * (i ? TEETH[i - 1] : 0), side * TEETH[i]];
    const lower = 210 - i * 1.2 + (side > 0 && i === 1 ? 1.6 : 0) - (side < 0 && i === 2 ? 2.4 : 0);
    const chip = teeth === 'chipped' && side > 0 && i === 0;
    const shape = chip
      ? `M${from} 196H${to}V203.6L${to - 2.2} 205.6L${to - 3} 205L${from + 0.8} ${lower}H${from}Z`
      : `M${from} 196H${to}V${lower - 1.6}Q${to} ${lower} ${(from + to) / 2} ${lower}Q${from} ${lower} ${from} ${lower - 1.6}Z`;
    const lean = side > 0 && i === 1 ? -7 : side < 0 && i === 2 ? 8 : 0;
    return at(
      (from + to) / 2,
      200,
      at(-(from + to) / 2, -200, clay(shape, colour, { depth: 1.4, dark: 0.4 }) + line(shape, '#B07A5A', 0.6, 0.6)),
      1,
      lean,
    );
  };
  const row = [3, 2, 1, 0].map((i) => tooth(-1, i) + tooth(1, i)).join('');
  const tea = teeth === 'crooked' ? '' : soft('M-24 198H24V203H-24Z', '#B97F3E', 0.42, 1.2);
  return (
    clay(MOUTH_LIPS, lips, { depth: 2.4 }) +
    fill(MOUTH, '#6E2038') +
    clip(MOUTH, fill(oval(0, 212, 9, 3.4), '#D9606E') + row + tea) +
    line(MOUTH, ramp(lips).ink, 1.1, 0.6) +
    soft(oval(-3, 213.8, 4, 0.9), '#FFFFFF', 0.4, 0.5) +
    pair((side) => soft(oval(side * 22.4, 200.6, 2.2, 2.2), '#B0504A', 0.6, 1))
  );
}
/** A tight line behind which nobody sees a tooth. */
export const hiddenSmile: Mouth = { mood: 'tired', colour: '#CE8370', gloss: 0.25, full: 0.85 };
export const firstLaugh: Mouth = { mood: 'laugh', colour: '#DE8472', gloss: 0.55 };

// ---- make-up ----

type Brow = readonly [path: string, width: number, colour: string, hairs: number];
export const BROWS = {
  wild: ['15,121 31,112 50,112 69,126', 8, '#7E6C64', 2.1],
  /** Fresh from the tattoo pen: powdery and without a hair out of place. */
  tattooed: ['17,120 33,112 51,111.5 67,120', 5.2, '#9A7462', 0],
  rounded: ['16,121 32,109.5 52,108.5 69,122', 8, '#8A5F4C', 1],
  willow: ['13,116 33,109 54,106.5 76,117', 5, '#553A40', 0.5],
  straight: ['15,114 33,111 52,111.5 72,117', 10, '#75503F', 1.1],
} satisfies Record<string, Brow>;

export function brow(side: Side, [path, width, colour, hairs]: Brow): string {
  const middle = onSide(path, side);
  const next = random(side + 12);
  const strokes = Array.from({ length: hairs ? 20 : 0 }, (_, i) => {
    const t = 0.02 + (i / 20) * 0.86;
    const [[x, y], [mx, my], [ex, ey]] = [t, t + 0.06, t + 0.13].map(
      (share) => sample(middle, 2, Math.min(0.99, share), 1)[0],
    );
    const half = width * (0.4 - t * 0.28);
    const stray = hairs > 2 ? next() * 5 : next() * 0.8;
    return brush(
      [
        [x, y + half],
        [mx, my],
        [ex, ey - half - stray],
      ],
      hairs > 2 ? 1.6 : 1.3,
      i % 4 || hairs < 2 ? ramp(colour).deep : '#DAD2D2',
      0.62,
      { w0: 0.4 },
    );
  }).join('');
  return brush(middle, width, colour, hairs ? 0.85 : 0.72, { w0: 0.42, w1: 0.06, peak: 0.36, count: 18 }) + strokes;
}

export interface MakeUp {
  lens: Omit<eyes.Eye, 'who'>;
  shadow: eyes.Shadow;
  glitter: number;
  liner: eyes.Liner;
  lashes: eyes.LashStyle;
  /** How many lashes the lower lid shows. */
  lower: number;
  blush: readonly [colour: string, shape: 'round' | 'lifted' | 'sunny'];
  brow: Brow;
  lips: Mouth;
}
/** Peony, porcelain, jam. Every part must also suit the other two. */
export const MAKE_UP: readonly MakeUp[] = [
  {
    lens: { iris: '#CF8A2C', pattern: 'rays' },
    shadow: ['#FF9DB4', '#D94C7C', '#FFE9D2'],
    glitter: 8,
    liner: { width: 4, wing: [3, 3], colour: '#5A2A3A' },
    lashes: 'soft',
    lower: 3,
    blush: ['#FF6F92', 'round'],
    brow: BROWS.rounded,
    lips: { mood: 'laugh', colour: '#F2527F' },
  },
  {
    lens: { iris: '#8A4426', pattern: 'flower' },
    shadow: ['#8DAAF2', '#3C62C0', '#F2F7FF'],
    glitter: 14,
    liner: { width: 5, wing: [6, 6], colour: '#22336E' },
    lashes: 'wing',
    lower: 4,
    blush: ['#E0608E', 'lifted'],
    brow: BROWS.willow,
    lips: { mood: 'laugh', colour: '#A5326A' },
  },
  {
    lens: { iris: '#4E9E4A', pattern: 'stars' },
    shadow: ['#FFB25E', '#E0662E', '#FFF3B8'],
    glitter: 22,
    liner: { width: 4.4, wing: [6, 5], colour: '#4A2A26', accent: '#FFC93E' },
    lashes: 'doll',
    lower: 7,
    blush: ['#FF8A4E', 'sunny'],
    brow: BROWS.straight,
    lips: { mood: 'grin', colour: '#D2304A' },
  },
];

/** One eye with the fold of its lid. */
export const openEye = (side: Side, lens: Omit<eyes.Eye, 'who'>) =>
  eyes.eye(side, { ...lens, who }) + eyes.lid(side, { who });
/** The shadow round the eye and the colour on the lid. */
export const colouredLid = (side: Side, { shadow, glitter }: MakeUp) =>
  eyes.eyeShadow(side, ...shadow, 'calm', who) + eyes.lid(side, { colour: shadow[1], glitter, who });

/** Everything that one style puts on a fresh face. */
export const madeUp = (made: MakeUp) =>
  pair(
    (side) =>
      eyes.blusher(side, ...made.blush) +
      colouredLid(side, made) +
      openEye(side, made.lens) +
      eyes.liner(side, made.liner, 'calm', who) +
      eyes.lowerLashes(side, made.lower, who) +
      eyes.lashes(side, made.lashes, 'calm', who) +
      brow(side, made.brow),
  );
