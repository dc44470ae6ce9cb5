/** Her face: what a video taught her, what the care leaves of it, and three new ways to look at people. */
import {
  at,
  brush,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  line,
  mix,
  oval,
  pair,
  ramp,
  random,
  sample,
  soft,
  star,
} from '../kit';
import * as eyes from '../person/eyes';
import { headShape } from '../person/face';
import { onSide } from '../person/figure';
import type { Side } from '../person/measures';
import type { Mouth } from '../person/mouth';
import { people } from '../person/people';
import { points } from '../person/points';

export const who = people.anan;

// ---- brows: thin and short by nature, like a question that one does not dare to ask ----

interface Brow {
  path: string;
  width: number;
  colour: string;
  /** Where it is widest. */
  peak?: number;
  /** Single hairs that show: 0 none, 1 many. */
  hairs?: number;
}
export function brow(side: Side, { path, width, colour, peak = 0.35, hairs = 0 }: Brow): string {
  const middle = onSide(path, side);
  const next = random(7);
  const tone = ramp(colour);
  const strokes = Array.from({ length: Math.round(hairs * 15) }, (_, i) => {
    const t = (i / (hairs * 15)) * 0.82;
    const [[ax, ay], [bx, by]] = [sample(middle, 2, t, 1)[0], sample(middle, 2, Math.min(0.99, t + 0.16), 1)[0]];
    const half = width * (0.5 - t * 0.25);
    return brush(
      [
        [ax, ay + half * 0.7],
        [(ax + bx) / 2, (ay + by) / 2],
        [bx, by - half - next() * 2.4],
      ],
      1.7,
      tone.deep,
      0.75,
      { w0: 0.5 },
    );
  }).join('');
  return brush(middle, width, tone.base, 0.92, { w0: 0.4, w1: 0.08, peak, count: 16 }) + strokes;
}
const WORRIED: Brow = { path: '20,109 32,107 47,109 60,116', width: 4.6, colour: '#8A7480' };
const PLAIN: Brow = { path: '20,116 32,112 47,112 60,117', width: 4.2, colour: '#8A7480' };

// ---- before ----

/** Make-up after a video: too much, and not where it belongs. */
export function smeared(): string {
  const cloud = (s: Side) =>
    soft(
      curve(points('10,132 36,118 70,126 78,146 62,140 36,130 16,144').map(([x, y]) => [x * s, y + (s > 0 ? 3 : -3)])),
      s > 0 ? '#5FB9DC' : '#7A8FE4',
      0.75,
      3.4,
    );
  const paint =
    pair(cloud) +
    soft(curve(points('18,172 40,182 66,174 62,190 50,206 42,190')), '#5B4468', 0.55, 3) +
    soft(curve(points('-18,172 -40,182 -64,174 -58,192 -40,188')), '#5B4468', 0.5, 3) +
    line('M54 182Q58 196 55 208', '#5B4468', 2.4, 0.5) +
    glow(-54, 190, 25, '#FF5E86', 0.6, 15) +
    glow(60, 180, 20, '#FF5E86', 0.55, 15) +
    soft(curve(points('10,203 20,199 33,190 38,192 31,203 18,212')), '#E2406E', 0.6, 1.6);
  return clip(headShape(who), paint) + strayLash();
}
/** One false lash has left its eye. */
const strayLash = () =>
  at(
    63,
    186,
    line('M-15 3Q0 -6 15 2', '#3A1E38', 3.4) +
      [-12, -6, 0, 6, 12]
        .map((x) => line(`M${x} ${-2 + Math.abs(x) * 0.2}l${x * 0.3 + 1} -9`, '#3A1E38', 1.9))
        .join(''),
    1,
    24,
  );

/** The glitter stays where it is until somebody washes it off. */
export function glitter(): string {
  const next = random(19);
  return Array.from({ length: 44 }, () => {
    const [x, y] = [(next() - 0.5) * 44, 170 + next() * 26];
    return fill(
      next() > 0.45 ? star(x, y, 2.8, 4, 0.4, 0.1) : oval(x, y, 1.3),
      ['#FFE07A', '#FFFFFF', '#8FDDF0', '#FF9FD0'][Math.floor(next() * 4)],
      0.95,
    );
  }).join('');
}

/** Skin that has not seen daylight for long: red where it itches … */
const blotches = () =>
  clip(
    headShape(who),
    pair((s) => glow(s * 56, 196, 20, '#E8606A', 0.36, 13)) +
      glow(0, 232, 14, '#E8606A', 0.3, 8) +
      line('M-66 176l6 4M-60 172l5 5M62 200l6 -3M60 206l6 -2', '#E79A94', 1.5, 0.55),
  );
/** … and, as no mask changes it, tired under the eyes and darker here than there. */
export const unevenTone = () =>
  clip(
    headShape(who),
    pair(
      (s) =>
        soft(curve(onSide('17,172 37,179 58,171 51,187 36,191 21,185', s)), '#A06C96', 0.38, 2.8) +
        soft(curve(onSide('52,196 74,182 80,206 62,226 48,214', s)), '#C98A6E', 0.34, 5),
    ) +
      soft(curve(points('-34,84 0,74 34,86 22,102 0,96 -24,102')), '#C98A6E', 0.3, 6) +
      soft(curve(points('-16,230 0,226 16,230 10,242 0,245 -10,242')), '#C98A6E', 0.32, 4),
  );

export const tiredSkin = () => blotches() + unevenTone();

export const BARE_LIPS = '#E8968F';
export const bare = {
  brows: (mood: 'worried' | 'plain') => pair((side) => brow(side, mood === 'worried' ? WORRIED : PLAIN)),
  eye: (side: Side) => eyes.eye(side, { iris: '#8A6FA8', who, bright: 0.5 }),
  lid: (side: Side) => eyes.lid(side, { who }),
  liner: (side: Side) => eyes.liner(side, {}, 'calm', who),
  /** Drawn with a trembling hand. */
  badLiner: (side: Side) =>
    eyes.liner(side, { width: 5.4, wing: side < 0 ? [9, 1] : [4, 10], colour: '#4A3A6A' }, 'calm', who) +
    brush(onSide(side < 0 ? '58,136 64,139 70,137 75,141' : '56,135 62,131 65,134 70,126', side), 3, '#4A3A6A'),
  /** The false lashes that are still where she put them: too many, or hardly any. */
  badLashes: (side: Side) => eyes.lashes(side, side < 0 ? 'doll' : 'soft', 'calm', who),
  lowerLashes: (side: Side) => eyes.lowerLashes(side, 2, who),
  badLowerLashes: (side: Side) =>
    eyes.lowerLashes(side, 5, who) +
    [18, 28, 38, 50].map((x, i) => fill(oval(side * (x + 4), 178 + (i % 2) * 2, 1.5), '#4A3A6A', 0.8)).join(''),
  lips: (painted: boolean): Mouth =>
    painted ? { mood: 'doubtful', colour: '#E2547C', gloss: 0.7 } : { mood: 'calm', colour: BARE_LIPS, gloss: 0.4 },
};

// ---- the options of the make-up: sea foam, lemon, dragon king ----

export const BROWS: readonly Brow[] = [
  { path: '18,116 30,107 48,106 63,115', width: 5, colour: '#7A7480' },
  { path: '17,114 33,111.5 49,110 66,113', width: 7, colour: '#8A5A3E', hairs: 1, peak: 0.45 },
  { path: '17,113 32,107 50,103 69,108', width: 6, colour: '#463A5E', peak: 0.3 },
];
export const LENSES = [
  { iris: '#35A6D2', pattern: 'stars' },
  { iris: '#E39A2C', pattern: 'flower' },
  { iris: '#2EA673', pattern: 'rays' },
] as const;
interface LidPaint {
  shadow: eyes.Shadow;
  glitter: number;
  /** What lies on the lid and round it. */
  extra(side: Side): string;
}
export const SHADOWS: readonly LidPaint[] = [
  {
    shadow: ['#8FB4F2', '#9A86E0', '#F4FBFF'],
    glitter: 12,
    extra: (s) =>
      points('62,131 69,136 74,143')
        .map(([x, y], i) => pearl(x * s, y, 2.5 - i * 0.5))
        .join(''),
  },
  {
    shadow: ['#FFD06A', '#FF9A58', '#FFF6C8'],
    glitter: 0,
    extra: () => '',
  },
  {
    shadow: ['#45C597', '#1F8E93', '#FFE9A0'],
    glitter: 30,
    extra: () => '',
  },
];
export const LINERS: readonly eyes.Liner[] = [
  { width: 4.4, wing: [5, -2.5], colour: '#3D4E8C' },
  { width: 4.4, wing: [6, 5], colour: '#7A4428', accent: '#FFD23C' },
  { width: 6, wing: [10, 11], colour: '#1E3A3E', accent: '#3FD39A' },
];
const LASHES: readonly (readonly [eyes.LashStyle, lower: number])[] = [
  ['fan', 4],
  ['soft', 3],
  ['wing', 4],
];
const pearl = (x: number, y: number, r: number) =>
  fill(oval(x, y, r), '#FFFFFF', 0.95) + fill(oval(x + r * 0.25, y + r * 0.3, r * 0.6), '#CBB7F0', 0.55);

/** Seal cheeks, sun with freckles, and a dragon's scales. */
export const BLUSHERS: readonly ((side: Side) => string)[] = [
  (s) => eyes.blusher(s, '#FF86AE') + pearl(s * 40, 184, 2.2) + pearl(s * 47, 187, 1.7) + pearl(s * 33, 186, 1.6),
  (s) => {
    const next = random(5);
    return (
      eyes.blusher(s, '#FF9152', 'sunny') +
      Array.from({ length: 11 }, () =>
        fill(oval(s * (16 + next() * 46), 176 + next() * 14, 0.9 + next() * 0.6), '#C06A3C', 0.6),
      ).join('')
    );
  },
  (s) =>
    eyes.blusher(s, '#F0564E', 'lifted') +
    points('60,169 68,165 64,176 72,171 76,162')
      .map(([x, y], i) => {
        const scale = curve(points('-3.6,-2 0,-3 3.6,-2 3,2 0,4.4 -3,2'));
        return at(
          x * s,
          y,
          fill(scale, i % 2 ? '#6FE0B0' : '#FFDF86', 0.95) + line(scale, '#FFFFFF', 0.8, 0.8),
          1,
          s * -24,
        );
      })
      .join(''),
];
export const MOUTHS: readonly Mouth[] = [
  { mood: 'laugh', colour: '#FF86A6' },
  { mood: 'smile', colour: '#FF8A4E', gloss: 1 },
  { mood: 'confident', colour: '#CF3346' },
];

// ---- the options on one eye ----

export const lens = (side: Side, option: number) => eyes.eye(side, { ...LENSES[option], who });
export const clouds = (side: Side, option: number) =>
  eyes.eyeShadow(side, ...SHADOWS[option].shadow, 'calm', who) + SHADOWS[option].extra(side);
export const lidPaint = (side: Side, option: number) =>
  eyes.lid(side, {
    who,
    colour: mix(SHADOWS[option].shadow[0], SHADOWS[option].shadow[1], 0.5),
    glitter: SHADOWS[option].glitter,
  });
export const closedLid = (side: Side, option?: number) =>
  eyes.closedLid(side, option === undefined ? { who } : { who, ...SHADOWS[option] });
export const liner = (side: Side, option: number) => eyes.liner(side, LINERS[option], 'calm', who);
export const lashes = (side: Side, option: number) => eyes.lashes(side, LASHES[option][0], 'calm', who);
export const lowerLashes = (side: Side, option: number) => eyes.lowerLashes(side, LASHES[option][1], who);

/** Options by their place in the lists; what is left out stays bare. */
export interface EyeLook {
  lens?: number;
  shadow?: number;
  liner?: number;
  lashes?: number;
}
export function eyeLook(side: Side, look: EyeLook): string {
  const chosen = (option: number | undefined, draw: (side: Side, option: number) => string, rest = '') =>
    option === undefined ? rest : draw(side, option);
  return (
    chosen(look.shadow, clouds) +
    chosen(look.lens, lens, bare.eye(side)) +
    chosen(look.shadow, lidPaint, bare.lid(side)) +
    chosen(look.liner, liner, bare.liner(side)) +
    chosen(look.lashes, lowerLashes) +
    chosen(look.lashes, lashes)
  );
}

/** A towel like a seal: it keeps her company while the hair dries. */
export function sealCap(colour = '#BFDCE9'): string {
  const [dome, band] = [
    curve(points('-93,98 -100,56 -88,12 -52,-24 0,-36 52,-24 88,12 100,56 93,98 0,70')),
    curve(points('-95,106! -103,76 -92,54 -46,58 0,66 46,58 92,54 103,76 95,106! 62,94 30,84 0,82 -30,84 -62,94')),
  ];
  const loops = [-74, -50, -24, 4, 30, 56, 78]
    .flatMap((x, i) => [
      [x, 34 - (i % 3) * 8],
      [x * 0.8, 2 + (i % 2) * 10],
      [x * 0.5, -18 + (i % 2) * 6],
    ])
    .map(([x, y]) => `M${x} ${y}q4 -5 8 0`)
    .join('');
  // so short that a phone shows them whole before the mirror
  const flipper = (s: Side) =>
    at(
      s * 89,
      32,
      clay(curve(points('0,0 16,-14 38,-12 46,4 34,18 12,18').map(([x, y]) => [x * s, y])), colour, {
        depth: 6,
        inside: line(`M${s * 10} 4q${s * 14} -6 ${s * 28} -2`, deep(colour, 1), 2, 0.4),
      }),
      0.74,
      s * 30,
    );
  const snout =
    clay(oval(0, 42, 25, 16), '#FFFDF8', { depth: 5, dark: 0.3 }) +
    clay(curve(points('-9,32 0,29 9,32 5,40 0,43 -5,40')), '#4A3A54', { depth: 2.6 }) +
    fill(oval(-3, 33, 2.4, 1.4), '#FFFFFF', 0.8) +
    line('M0 42V48M0 48q-6 5 -11 0M0 48q6 5 11 0', '#5A4864', 2.2) +
    pair(
      (s) =>
        line(
          `M${s * 20} 38q${s * 18} -5 ${s * 34} -5M${s * 21} 44q${s * 18} 0 ${s * 34} 4M${s * 19} 50q${s * 14} 5 ${s * 28} 12`,
          '#FFFFFF',
          2.4,
        ) + fill(oval(s * 14, 42, 1.3) + oval(s * 11, 46, 1.3), '#C9AFB8'),
    );
  const sleepy = pair(
    (s) =>
      fill(oval(s * 38, 20, 8, 9.6), '#3E2E48') +
      fill(oval(s * 38 - 3, 16, 3.2), '#FFFFFF') +
      fill(oval(s * 38 + 3, 24, 1.7), '#FFFFFF', 0.8) +
      glow(s * 58, 36, 13, '#FF8FA0', 0.65),
  );
  return (
    clip(headShape(who), at(2, 9, soft(band, '#B4513F', 0.32, 5))) +
    pair(flipper) +
    clay(dome, colour, {
      depth: 14,
      inside:
        line(loops, '#FFFFFF', 2.2, 0.5) +
        fill(oval(-18, -20, 6, 4) + oval(4, -25, 5, 3.4) + oval(22, -18, 6, 4), '#93BACB', 0.8),
    }) +
    clay(band, '#EAF6FA', { depth: 7, inside: line('M-90 88Q-50 68 0 74T90 88', deep(colour, 1), 2, 0.3) }) +
    sleepy +
    snout
  );
}
