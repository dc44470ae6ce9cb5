import {
  brush,
  type Colour,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  lerp,
  lift,
  lin,
  linAt,
  line,
  mix,
  num,
  oval,
  type Point,
  ramp,
  random,
  type Skin,
  sample,
  soft,
  star,
  taper,
} from '../kit';
import { onSide } from './figure';
import { EYE, type EyeForm, eyeCorners, heroine, LASHES_SINK, type Measures, type Side } from './measures';

export type EyeMood =
  'calm' | 'happy' | 'closed' | 'surprised' | 'cool' | 'sad' | 'confident' | 'tired' | 'worried' | 'angry' | 'haughty';

interface LidShape {
  /** How far the lids open, 1 is calm. */
  up: number;
  low: number;
  /** Droops (above 0) or lifts the outer corner. */
  tilt: number;
  closed?: boolean;
  iris?: number;
  /** The gaze sinks by this much. */
  look?: number;
}
const MOODS: Record<EyeMood, LidShape> = {
  // The lid rests on the iris: where white shows all round, an eye stares.
  calm: { up: 0.81, low: 0.95, tilt: 0 },
  happy: { up: 0.88, low: 0.62, tilt: 0 },
  closed: { up: 0, low: 0, tilt: 0, closed: true },
  surprised: { up: 1.16, low: 1.1, tilt: 0, iris: 0.88 },
  cool: { up: 0.74, low: 0.7, tilt: 0, iris: 0.94 },
  sad: { up: 0.76, low: 0.98, tilt: 4, look: 2 },
  confident: { up: 0.7, low: 0.76, tilt: -1 },
  tired: { up: 0.56, low: 0.92, tilt: 3 },
  worried: { up: 0.96, low: 1, tilt: 3 },
  angry: { up: 0.76, low: 0.78, tilt: -3.5, iris: 0.96 },
  haughty: { up: 0.5, low: 0.8, tilt: -1.5, look: 2 },
};

/** Lid curves from the inner to the outer corner, measured from the eye's middle, outwards positive. */
function lids(mood: EyeMood, { opening }: EyeForm): { shape: LidShape; up: Point[]; low: Point[] } {
  const shape = MOODS[mood];
  if (shape.closed) {
    const curveOf = (drop: number): Point[] => [
      [-21, 7],
      [-13, drop - 4],
      [1, drop - 9],
      [14, drop - 4],
      [22, 6],
    ];
    return { shape, up: curveOf(0), low: curveOf(1) };
  }
  const { tilt } = shape;
  const [up, low] = [shape.up * opening, shape.low * opening];
  const height = (rise: number) => 6 - (rise + 6) * up;
  const corners: [Point, Point] = [
    [-21.5, 7 - tilt * 0.5],
    [22.5, -1 + tilt],
  ];
  return {
    shape,
    up: [
      corners[0],
      [-15, height(9) - tilt],
      [-2, height(16.5) - tilt * 0.5],
      [12, height(13) + tilt * 0.6],
      corners[1],
    ],
    low: [corners[0], [-11, 6 + 8 * low], [2, 6 + 10.5 * low], [14, 6 + 6 * low], corners[1]],
  };
}
const SIZE = 1.23;
/** Puts lid curves on the face; towards the temple they rise as far as the person's outer corner. */
const place = (points: readonly Point[], side: Side, { size, corner }: EyeForm) =>
  points.map(([x, y]): Point => {
    const rise = (corner * (x + 21.5)) / 44;
    return [side * (EYE.x + x * SIZE * size), EYE.y + (y - rise) * SIZE * size];
  });

/** The upper and the lower lid's edge on the face. */
function lidEdges(mood: EyeMood, side: Side, form: EyeForm): [up: Point[], low: Point[]] {
  const { up, low } = lids(mood, form);
  return [place(up, side, form), place(low, side, form)];
}

function gap(mood: EyeMood, side: Side, form: EyeForm): string {
  const [top, bottom] = lidEdges(mood, side, form);
  const sharp = top.map(([x, y], i): Point => (i % 4 ? [x, y] : [x, y, true]));
  return curve([...sharp, ...bottom.slice(1, -1).reverse()]);
}

export interface Eye {
  iris: string;
  mood?: EyeMood;
  /** How far it looks aside and down. */
  gaze?: readonly [x: number, y: number];
  who?: Measures;
  skin?: Skin;
  /** Sparkle of the iris: 0.3 after a sleepless night, 1 with fresh lenses. */
  bright?: number;
  /** The pattern of the iris. */
  pattern?: 'rays' | 'flower' | 'stars';
}

/** One eye with its white and iris. */
export function eye(side: Side, look: Eye): string {
  const { iris, mood = 'calm', gaze = [0, 0], bright = 1, pattern = 'rays', who = heroine, skin = who.skin } = look;
  const { size } = who.eyes;
  const shape = MOODS[mood];
  if (shape.closed) return '';
  const [up, low] = lidEdges(mood, side, who.eyes);
  const white = gap(mood, side, who.eyes);
  const tone = ramp(iris);
  const [x, y] = [side * (EYE.x - 0.5) + gaze[0], EYE.y - 0.5 + (shape.look ?? 0) + gaze[1]];
  const r = 19.8 * (shape.iris ?? 1) * size;
  const rim = mix(tone.ink, '#2A1230', 0.5);
  const colours = linAt(
    [
      [rim, 1, 0],
      [tone.deep, 1, 0.3],
      [lift(iris, 0.04, 1.15), 1, 0.62],
      [lift(iris, 0.26, 1.25), 1, 1],
    ],
    x,
    y - r,
    x,
    y + r,
  );
  const light = (dx: number, dy: number, rx: number, ry: number, opacity: number) =>
    fill(oval(x + dx * size, y + dy * size, rx * size, ry * size), '#FFFFFF', opacity);
  const lights =
    light(-5.6, -6.6, 3.4 + 1.8 * bright, 3.6 + 2 * bright, 0.75 + 0.25 * bright) +
    (bright > 0.5 ? light(6, 6.2, 2.4, 2.4, 0.9) + light(7, -4.5, 1.3, 1.3, 0.75) : '');
  const ball =
    fill(oval(x, y, r + 0.4), rim) +
    fill(oval(x, y, r - 1.1), colours) +
    irisPattern(pattern, x, y, r, iris) +
    glow(x, y + r * 0.62, r * 0.72, lift(iris, 0.33, 1.3), 0.2 + 0.75 * bright, r * 0.42) +
    fill(oval(x, y - 0.5, r * 0.46), '#2B1430');
  const shade = soft(
    taper(
      up.map(([px, py]): Point => [px, py + 2]),
      11 * size,
      { w0: 0.4, w1: 0.4 },
    ),
    '#5A2C4E',
    0.5,
    1.7,
  );
  const tear = fill(oval(side * (EYE.x - 22 * size), EYE.y + 7 * size, 2.8, 2.4), skin.blush, 0.45);
  const lowerLid = low.map(([px, py]): Point => [px, py + 0.3]);
  return (
    fill(white, linAt(['#F1DFE6', '#FFFFFF', '#FFF7F4'], 0, EYE.y - 18, 0, EYE.y + 16)) +
    clip(white, ball + shade + lights + tear) +
    brush(lowerLid, 1.7, skin.ink, 0.55, { t0: 0.25, t1: 1, peak: 0.8 })
  );
}

function irisPattern(pattern: Eye['pattern'], x: number, y: number, r: number, iris: string): string {
  const tone = ramp(iris);
  if (pattern === 'stars')
    return Array.from({ length: 9 }, (_, i) => {
      const angle = (i / 9) * Math.PI * 2;
      return fill(star(x + Math.cos(angle) * r * 0.7, y + Math.sin(angle) * r * 0.7, 2.1), tone.hi, 0.65);
    }).join('');
  const count = pattern === 'flower' ? 12 : 26;
  return Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2;
    const at = (share: number) => `${num(x + Math.cos(angle) * r * share)} ${num(y + Math.sin(angle) * r * share)}`;
    const [colour, width] = pattern === 'flower' ? [tone.hi, 2.6] : [i % 2 ? tone.light : tone.deep, 0.8];
    return line(`M${at(0.5)}L${at(i % 2 ? 0.88 : 0.76)}`, colour, width, pattern === 'flower' ? 0.34 : 0.5);
  }).join('');
}

export type Shadow = readonly [cloud: string, outer: string, light: string];

/** What a closed lid wears. The game turns liner and lashes over by itself. */
export interface ClosedLid {
  who?: Measures;
  shadow?: Shadow;
  glitter?: number;
}

/** Skin that covers the closed eye, with its make-up; in a blink it is scaled down from the top. */
export function closedLid(side: Side, { who = heroine, shadow, glitter = 0 }: ClosedLid = {}) {
  const { skin, eyes: form } = who;
  const [up, low] = lidEdges('calm', side, form);
  // It ends where the lashes come to lie, which turn over on the line between the corners of the eye.
  const corners = EYE.y + eyeCorners(form);
  const rim = up.map(([x, y]): Point => [x, corners + (corners - y) * LASHES_SINK]);
  // Below them the lower lid comes up, where an eye hangs so far that white would be left.
  const foot = rim.map(([x, y], i): Point => [x, Math.max(y, low[i][1])]);
  const shape = curve([...up, ...foot.reverse()]);
  const [x, y] = [side * EYE.x, EYE.y];
  // Its upper edge melts into the skin above: a lid is no disc.
  const tint = mix(skin.base, skin.dark, 0.3);
  const bare =
    soft(shape, tint, 1, 1.8) +
    fill(shape, linAt([tint, mix(skin.base, skin.dark, 0.12)], 0, y - 20, 0, y + 18)) +
    clip(shape, glow(x - side * 2, y - 2, 17, skin.light, 0.55, 10));
  // The colour lies under the brow and in the outer corner, and the ball of the eye shows bare skin: a lid that is coloured
  // all over looks like tinted glass behind a pair of glasses.
  const powder = shadow
    ? clip(
        shape,
        fill(
          shape,
          linAt(
            [
              [shadow[0], 0.85],
              [shadow[0], 0.5, 0.3],
              [shadow[0], 0, 0.62],
            ],
            0,
            y - 18,
            0,
            y + 14,
          ),
        ) +
          soft(oval(x + side * 22, y - 7, 8, 11), shadow[1], 0.6, 5) +
          glow(x - side * 3, y + 5, 16, skin.light, 0.75, 9),
      ) + sparks(up, lerp(up, rim, 0.4), glitter)
    : '';
  // Halfway down the lashes are too flat to be seen: the lid has an edge of its own.
  return bare + powder + brush(rim, 2.4, '#3A1E38', 0.9, { w0: 0.1, peak: 0.6, count: 18 });
}

/** The lower lid of a laughing eye: the cheek pushes it up over the eye, whose make-up stays as it is. */
export function laughingLid(side: Side, who = heroine): string {
  const { skin, eyes: form } = who;
  const calm = lids('calm', form).low;
  const raised = calm.map(([x, y], i): Point => [x, y - [0, 8, 10.5, 8, 0][i] * form.opening]);
  const [rim, foot] = [place(raised, side, form), place(calm, side, form)];
  const fold = foot.map(([x, y], i): Point => [x, y + [0, 2, 2.6, 2, 0][i]]);
  const shape = curve([...rim, ...[...fold].reverse()]);
  return (
    soft(shape, skin.base, 1, 0.8) +
    fill(curve([...rim, ...[...foot].reverse()]), skin.base) +
    soft(taper(fold, 4, { w0: 0.2, w1: 0.2 }), skin.blush, 0.35, 1.6) +
    brush(rim, 2.2, skin.ink, 0.8, { w0: 0.15, w1: 0.15, peak: 0.6 })
  );
}

/** Glitter between two lines. */
function sparks(from: readonly Point[], to: readonly Point[], count: number): string {
  const next = random(5);
  return Array.from({ length: count }, () => {
    const [x, y] = sample(lerp(from, to, 0.2 + next() * 0.7), 2, 0.12 + next() * 0.8, 1)[0];
    return fill(oval(x, y, 0.4 + next() * 0.6), next() > 0.4 ? '#FFFFFF' : '#FFE08A', 0.95);
  }).join('');
}

interface Lid {
  colour?: string;
  glitter?: number;
  who?: Measures;
  skin?: Skin;
}
/** The fold above the eye, with the lid's own colour under it. */
export function lid(side: Side, { colour, glitter = 0, who = heroine, skin = who.skin }: Lid = {}): string {
  const { up } = lids('calm', who.eyes);
  const fold = up.map(([x, y], i): Point => [x * 1.02 + 1, y - 5.5 - (i === 2 ? 1.5 : 0)]);
  const [rim, top] = [place(up, side, who.eyes), place(fold, side, who.eyes)];
  const crease = brush(top, 2, colour ? deep(colour, 1) : skin.ink, 0.6, { t0: 0.08, t1: 0.95 });
  if (!colour) return crease;
  const band = curve([...rim, ...[...top].reverse()]);
  const shine = glow(side * EYE.x - 3, above(22, who.eyes), 11, '#FFFFFF', 0.55, 3.4);
  return soft(band, colour, 0.72, 0.9) + shine + crease + sparks(rim, top, glitter);
}

/** A height over the middle of the eye that follows the upper lid. */
const above = (height: number, { size, opening }: EyeForm) => EYE.y - height * size * opening;

/** A cloud of eye shadow round the upper lid; `cloud`, `outer` and `light` run from nose to temple. */
export function eyeShadow(
  side: Side,
  cloud: string,
  outer: string,
  light: string,
  mood: EyeMood = 'calm',
  who = heroine,
): string {
  const reach = [1, 8, 11, 12, 8];
  const high = lids('calm', who.eyes).up.map(([x, y], i): Point => [x * 1.14 + 2 + (i === 4 ? 4 : 0), y - reach[i]]);
  // the lids of a laughing eye lie lower, and the colour with them
  const [rim, top] = [lidEdges(MOODS[mood].closed ? mood : 'calm', side, who.eyes)[0], place(high, side, who.eyes)];
  const all = curve([...rim, ...[...top].reverse()]);
  const outwards = linAt(
    [
      [outer, 0],
      [outer, 1],
    ],
    side * (EYE.x - 6),
    0,
    side * (EYE.x + 22),
    0,
  );
  return (
    soft(all, cloud, 0.8, 2.4) +
    soft(all, outwards, 0.65, 2.2) +
    glow(side * EYE.x - 3, above(20, who.eyes), 11, light, 0.9, 4.5)
  );
}

export interface Liner {
  width?: number;
  /** How far and high the wing reaches past the corner. */
  wing?: [out: number, up: number];
  colour?: string;
  /** A second, bright line above the first. */
  accent?: string;
}
/** The line along the upper lashes. Without options it is the bare lash line. */
export function liner(
  side: Side,
  { width = 2.8, wing = [1, 0], colour = '#3A1E38', accent }: Liner = {},
  mood: EyeMood = 'calm',
  { eyes: form } = heroine,
): string {
  const edge = lids(mood, form).up;
  const [x, y] = edge[4];
  const path = place([...edge, [x + wing[0], y - wing[1]]], side, form);
  const bright = path.slice(1).map(([px, py]): Point => [px + side * 0.8, py - width * 0.9]);
  const t0 = MOODS[mood].closed ? 0 : 0.06;
  return (
    (accent ? brush(bright, 3.8, accent, 1, { w0: 0.1, peak: 0.6, count: 16 }) : '') +
    brush(path, width, colour, 1, { t0, peak: 0.72, w0: 0.08, count: 18 })
  );
}

export type LashStyle = 'soft' | 'fan' | 'wing' | 'doll';
/** Lashes of the upper lid. */
export function lashes(side: Side, style: LashStyle, mood: EyeMood = 'calm', who = heroine): string {
  const [edge] = lidEdges(mood, side, who.eyes);
  const set = {
    soft: { n: 6, from: 0.5, long: 6, w: 1.6 },
    fan: { n: 7, from: 0.36, long: 10.5, w: 2 },
    wing: { n: 6, from: 0.64, long: 14, w: 2.4 },
    doll: { n: 8, from: 0.1, long: 12.5, w: 3.1 },
  }[style];
  return Array.from({ length: set.n }, (_, i) => {
    const t = set.from + ((0.985 - set.from) * i) / (set.n - 1);
    const [x, y] = sample(edge, 2, t, 1)[0];
    const lean = t - 0.34;
    const long = set.long * (0.62 + t * 0.45) * (style === 'doll' && i % 2 ? 0.74 : 1);
    const hair: Point[] = [
      [x, y + 0.8],
      [x + side * lean * long * 0.85, y - long * 0.38],
      [x + side * lean * long * 1.55, y - long * (1.02 - lean * 0.42)],
    ];
    return brush(hair, set.w, '#3A1E38', 1, { w0: 1, peak: 0.1 });
  }).join('');
}

/** Lashes of the lower lid; `count` 2 is bare, 7 a doll's. */
export function lowerLashes(side: Side, count: number, who = heroine): string {
  const path = lidEdges('calm', side, who.eyes)[1];
  const long = count > 4 ? 6.4 : 3.4;
  return Array.from({ length: count }, (_, i) => {
    const t = 0.5 + (0.42 * i) / Math.max(1, count - 1);
    const [x, y] = sample(path, 2, t, 1)[0];
    return brush(
      [
        [x, y - 0.3],
        [x + side * (t - 0.4) * 3, y + long * 0.5],
        [x + side * (t - 0.4) * 6.5, y + long],
      ],
      count > 4 ? 2 : 1.25,
      '#3A1E38',
      count > 4 ? 0.95 : 0.7,
      { w0: 1, peak: 0.1 },
    );
  }).join('');
}

/** A swollen lid that hides the upper third of the eye: what a night without sleep does. */
export function puffyLid(side: Side, who = heroine): string {
  const { skin, eyes: form } = who;
  const [half] = lidEdges('tired', side, form);
  const top = place(
    lids('calm', form).up.map(([x, y], i): Point => [x * 1.04, y - [0, 5, 7, 6, 2][i]]),
    side,
    form,
  );
  const shape = curve([
    [...half[0], true] as never,
    ...half.slice(1, 4),
    [...half[4], true] as never,
    ...top.slice(1, 4).reverse(),
  ]);
  const pillow: Colour = {
    ...skin,
    base: mix(skin.base, '#EBA9B4', 0.42),
    light: skin.base,
    deep: mix(skin.deep, '#A5618C', 0.4),
  };
  return (
    clay(shape, pillow, {
      depth: 5,
      dark: 0.4,
      light: 0.5,
      paint: lin([mix(skin.base, '#F3B9BC', 0.3), mix(skin.base, '#E9A0AE', 0.5)]),
    }) +
    brush(half, 2.9, '#4A2A3E', 1, { w0: 0.1, peak: 0.7, count: 18 }) +
    brush(top, 1.7, skin.ink, 0.5, { t0: 0.1, t1: 0.95 })
  );
}

export type BrowStyle =
  'bushy' | 'plain' | 'soft' | 'straight' | 'arch' | 'film' | 'round' | 'sharp' | 'strong' | 'unkempt';
const BROWS: Record<BrowStyle, [path: string, width: number]> = {
  bushy: ['15,118 30,114 47,114 64,123', 8.6],
  plain: ['17,117.5 32,112.5 49,112.5 65,120', 5.4],
  soft: ['19,118 33,111 50,110 66,120', 6],
  straight: ['16,115.5 33,112 51,111.5 70,115.5', 10.5],
  /** The arch of an old film star, open towards the nose. */
  film: ['16,111.5 34,104.5 53,101.5 71,114.5', 5.8],
  arch: ['17,113.5 34,106 53,103 71,114.5', 6.4],
  round: ['18,116.5 34,107.5 52,106 68,117.5', 6.4],
  /** The rival's: a pointed arch that shows under her fringe. */
  sharp: ['17,121 34,115.5 54,110.5 71,121', 6.4],
  /** A man's: heavy, straight and close to the eye. */
  strong: ['15,126 31,121 51,118.5 71,127', 10],
  unkempt: ['8,127 27,121 50,119 74,132', 13.5],
};
const BROW_MOODS: Partial<Record<EyeMood, number[]>> = {
  surprised: [-11, -13, -12, -8],
  happy: [-7, -7, -5, -1],
  closed: [-7, -7, -5, -1],
  sad: [-9, -3, 2, 5],
  tired: [-4, 0, 2, 3],
  confident: [0, -2, -4, -3],
  worried: [-13, -7, 0, 5],
  angry: [9, 5, 0, -3],
  haughty: [-4, -9, -11, -4],
};

export function brow(side: Side, style: BrowStyle, colour = '#7A4534', mood: EyeMood = 'calm'): string {
  const [path, width] = BROWS[style];
  const move = BROW_MOODS[mood] ?? [0, 0, 0, 0];
  const next = random(9);
  const tone = ramp(colour);
  const wild = style === 'bushy';
  const middle = onSide(path, side).map(([x, y], i): Point => [x, y + move[i]]);
  const hairs = Array.from({ length: 18 }, (_, i) => {
    const t = i / 19;
    const on = (more: number) => sample(middle, 2, Math.min(0.999, t + more), 1)[0];
    const half = width * (0.34 - t * 0.26) * (wild ? 1.8 : 1);
    const stray = wild ? next() * 4 - 1 : 0;
    const [a, b, c] = [on(0), on(0.08), on(0.17)];
    return brush([[a[0], a[1] + half], b, [c[0], c[1] - half - stray]], 1.3, tone.deep, 0.5, { w0: 0.4 });
  }).join('');
  return brush(middle, width, tone.base, 0.92, { w0: 0.35, w1: 0.05, peak: 0.34, count: 16 }) + hairs;
}

/** Blush on one cheek. */
export function blusher(side: Side, colour: string, shape: 'round' | 'lifted' | 'sunny' = 'round'): string {
  const gleam = `<g transform="rotate(${-side * 18} ${side * 60} 178)">${soft(oval(side * 60 - 3, 178, 5, 2), '#FFFFFF', 0.6, 0.9)}</g>`;
  if (shape === 'lifted')
    return `<g transform="rotate(${-side * 28} ${side * 58} 180)">${glow(side * 59, 180, 30, colour, 0.66, 13)}</g>${gleam}`;
  if (shape === 'sunny')
    return glow(side * 50, 181, 31, colour, 0.6, 15) + glow(side * 8, 180, 12, colour, 0.3, 8) + gleam;
  return glow(side * 55, 183, 25, colour, 0.68, 18) + gleam;
}
