/**
 * Bottles and devices of hair and skin care, drawn around 0,0 as large as a hand holds them over a face.
 * Drops, foam and water are pictures of their own, so that the game can move them.
 */
import {
  at,
  bloom,
  box,
  type Colour,
  chip,
  clay,
  curve,
  dots,
  fill,
  glint,
  heart,
  leaf,
  lin,
  line,
  oval,
  pair,
  poly,
  rad,
  random,
  soft,
  star,
  TONES,
  WHITE,
} from '../kit';

/** A thing's part: soft, with a thin rich edge. */
export const solidPart = (d: string, colour: Colour, depth = 7, inside = '') =>
  clay(d, colour, { depth, inside, line: 0.55 });

/** The label of a bottle: cream paper with a small picture. */
const label = (w: number, h: number, sign: string) =>
  chip(box(-w / 2, -h / 2, w, h, 10), '#FFF6EC', 1) +
  line(box(-w / 2 + 5, -h / 2 + 5, w - 10, h - 10, 6), '#EFC8B4', 2, 1, 'stroke-dasharray="5 5"') +
  sign;

const shine = (x: number, y: number, length: number) =>
  line(`M${x} ${y}v${length}`, WHITE, 7, 0.75) + line(`M${x} ${y + length + 14}v4`, WHITE, 7, 0.75);

/** Growth tonic in a soft bottle with a long open nozzle. Drops leave it at 0, -114. */
export function hairLotion(): string {
  const glass = poly([
    [-40, -30, 26],
    [40, -30, 26],
    [50, 88, 22],
    [-50, 88, 22],
  ]);
  return (
    solidPart('M-6 -110Q0 -116 6 -110L17 -50H-17Z', TONES.gold, 4) +
    fill(oval(0, -110, 5.5, 3.4), TONES.mint.deep) +
    fill(oval(0, -109.4, 3.4, 2), '#0E6E66') +
    solidPart(box(-27, -56, 54, 28, 8), TONES.coral, 5) +
    line('M-15 -48V-38M-5 -48V-38M5 -48V-38M15 -48V-38', TONES.coral.deep, 3, 0.5) +
    solidPart(glass, TONES.mint, 9, fill('M-60 0Q-20 -12 10 2T60 -2V100H-60Z', '#1FA79C', 0.4)) +
    at(
      0,
      38,
      label(68, 60, leaf(-3, 19, 32, -24, '#4DBE83') + leaf(3, 19, 32, 24, '#6CC79A') + leaf(0, 19, 38, 0, '#5FC68F')),
    ) +
    shine(-34, -8, 22)
  );
}

export const lotionDrop = () =>
  clay('M0 -26C9 -10 17 -2 17 9A17 17 0 0 1 -17 9C-17 -2 -9 -10 0 -26Z', TONES.mint, { depth: 4 }) +
  fill(oval(-6, 9, 4, 6), WHITE, 0.85);

/** A pump bottle of shampoo. */
export function shampoo(): string {
  const bottle = 'M-46 -30Q-46 -48 -26 -50H26Q46 -48 46 -30V76Q46 92 30 92H-30Q-46 92 -46 76Z';
  return (
    solidPart(
      'M-46 -98Q-52 -98 -50 -106Q-48 -114 -38 -114H12Q20 -114 20 -106V-92H-34Q-40 -92 -42 -86Z',
      TONES.cream,
      3,
    ) +
    solidPart(box(-7, -94, 14, 26, 3), TONES.cream, 2) +
    solidPart(box(-22, -72, 44, 26, 7), TONES.coral, 4) +
    solidPart(bottle, TONES.lavender, 9) +
    at(0, 26, label(66, 70, bloom(0, -6, 20, '#FFB3C4') + line('M-18 24H18', '#EFC8B4', 4))) +
    shine(-34, -28, 18)
  );
}

/** A cloud of foam; `seed` gives each its own shape. */
export function foam(seed: number, size = 60): string {
  const next = random(seed * 7919 + 11);
  return foamOver(
    Array.from({ length: 11 }, (_, i) => {
      const [angle, reach, r] = [i * 2.4, size * 0.62 * Math.sqrt(i / 11), size * (0.26 + next() * 0.2)];
      return [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.72, r] as const;
    }),
    seed,
  );
}

/** Foam that takes the shape of what it lies on: large balls at the given places, with small ones between them. */
export function foamOver(places: readonly (readonly [x: number, y: number, r: number])[], seed = 1): string {
  const next = random(seed * 131 + 7);
  const small = places.flatMap(([x, y, r]) =>
    Array.from({ length: 3 }, () => {
      const [angle, reach] = [next() * 6.3, r * (0.62 + next() * 0.36)];
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 0.9, r * (0.26 + next() * 0.2)] as const;
    }),
  );
  const balls = [...places, ...small];
  const cloud = balls.map(([x, y, r]) => oval(x, y, r)).join('');
  const white = rad([WHITE, WHITE, '#F6F2FE', '#DAD2F4'], 0.4, 0.34, 0.68);
  const gleam = ([x, y, r]: readonly [number, number, number]) =>
    line(`M${x - r * 0.55} ${y - r * 0.2}Q${x - r * 0.45} ${y - r * 0.6} ${x} ${y - r * 0.62}`, WHITE, r * 0.16, 0.95);
  const bubble = ([x, y, r]: readonly [number, number, number], i: number) => {
    const [bx, by, size] = [x + r * 0.3, y + r * 0.36, Math.max(5, r * 0.24) * (i % 2 ? 1 : 0.7)];
    return (
      fill(oval(bx, by, size), rad(['#FFFFFF', '#D9F0FF', '#D8C9FA'], 0.35, 0.3, 0.85)) +
      line(oval(bx, by, size), WHITE, 2) +
      fill(oval(bx - size * 0.35, by - size * 0.35, size * 0.28), WHITE)
    );
  };
  return (
    soft(cloud, '#8E78C4', 0.42, 5) +
    balls.map(([x, y, r]) => fill(oval(x, y, r), white)).join('') +
    balls.map(gleam).join('') +
    places
      .filter((_, i) => i % 2)
      .map(bubble)
      .join('')
  );
}

/** A shower head that comes in from the right on a long pipe. Its spray starts at -226, 34. */
export function shower(): string {
  const pipe = 'M-180 -8C-120 -60 -60 -46 0 -30L250 26';
  return (
    line(pipe, TONES.lavender.deep, 38) +
    line(pipe, TONES.lavender.base, 32) +
    at(-2, -7, line(pipe, TONES.lavender.hi, 7, 0.9)) +
    at(
      -196,
      12,
      solidPart(
        poly([
          [-52, 4, 12],
          [52, 4, 12],
          [26, -40, 14],
          [-26, -40, 14],
        ]),
        TONES.coral,
        6,
      ) +
        solidPart(oval(0, 8, 57, 16), TONES.cream, 4) +
        fill([-36, -18, 0, 18, 36].map((x) => oval(x, 9, 4, 2.6)).join(''), '#8766CB'),
      1,
      56,
    )
  );
}

/** Water from the shower; it falls to the lower left of 0,0. */
export function water(): string {
  const ray = (i: number) => {
    const [x, length] = [-44 + i * 17.6, 196 + (i % 3) * 22];
    const sheet = `M${x - 4} 0L${x + 4} 0L${x * 1.9 + 11} ${length}Q${x * 1.9} ${length + 16} ${x * 1.9 - 11} ${length}Z`;
    const paint = lin(
      [
        ['#E9FAFF', 0.95],
        ['#9ADFFF', 0.7, 0.5],
        ['#BDEBFF', 0.25],
      ],
      [0, 0, 0, 1],
    );
    return fill(sheet, paint) + line(`M${x} 8L${x * 1.5} ${length * 0.62}`, WHITE, 2.6, 0.8);
  };
  return at(0, 0, [0, 1, 2, 3, 4, 5].map(ray).join(''), 1, 58);
}

/** One streak of running water, lying down: particles of it fly along their own length. */
export const waterStreak = () =>
  fill(
    'M-34 0Q10 -7 30 -5Q38 0 30 5Q10 7 -34 0Z',
    lin(
      [
        ['#BDEBFF', 0.1],
        ['#8FDBFF', 0.95],
      ],
      [0, 0, 1, 0],
    ),
  ) + fill(oval(24, -1.5, 7, 2), WHITE, 0.95);

/** A hair dryer that blows to the left. Its wind starts at -112, -24. */
export function dryer(): string {
  const barrel = 'M-70 -56L34 -70Q84 -66 84 -26Q84 16 34 18L-70 4Q-78 -26 -70 -56Z';
  return (
    solidPart('M14 6H58L70 104Q72 122 54 122H42Q28 122 26 108Z', TONES.cream, 6) +
    line('M48 122Q50 150 84 148T130 170', '#8766CB', 9) +
    solidPart(barrel, TONES.coral, 11) +
    solidPart('M-104 -52Q-106 -56 -100 -56L-66 -58V6L-100 4Q-106 4 -104 0Z', TONES.lavender, 5) +
    solidPart(oval(46, -26, 25, 28), TONES.gold, 4) +
    line('M36 -42V-10M46 -46V-6M56 -42V-10', TONES.gold.deep, 4, 0.7) +
    solidPart(box(32, 34, 15, 26, 7), TONES.mint, 2) +
    line('M-52 -46L14 -55', WHITE, 7, 0.75)
  );
}

/** Warm wind; it blows to the left of 0,0. */
export function wind(): string {
  const gust = (y: number, x: number, length: number, width: number) => {
    const path = `M${-x} ${y}q${-length * 0.25} ${-16} ${-length * 0.5} 0t${-length * 0.5} 0`;
    const warm = (colour: string, strength: number) =>
      lin(
        [
          [colour, 0],
          [colour, strength, 0.55],
          [colour, 0],
        ],
        [0, 0, 1, 0],
      );
    return line(path, warm('#FFB27A', 0.55), width + 7) + line(path, warm(WHITE, 1), width);
  };
  return gust(-26, 12, 130, 7) + gust(-2, 0, 180, 9) + gust(22, 18, 120, 6);
}

/** Two cooling patches for tired eyes, as far apart as the eyes. */
export function eyePatches(): string {
  const patch = curve([
    [-50, -4],
    [-28, -16],
    [14, -18],
    [44, -8],
    [50, 6],
    [28, 22],
    [-16, 24],
    [-44, 12],
  ]);
  return pair((side) =>
    at(
      side * 67,
      24,
      `<g transform="scale(${side} 1)">${clay(patch, TONES.mint, { depth: 6, inside: fill(star(-14, 3, 8) + star(12, 3, 8), WHITE, 0.7) })}</g>` +
        line('M-30 -6Q-8 -13 16 -10', WHITE, 5, 0.75),
    ),
  );
}

/** A tube of face wash that stands on its cap. */
export function cleanser(): string {
  const tube = poly([
    [-50, -92, 8],
    [50, -92, 8],
    [38, 52, 14],
    [-38, 52, 14],
  ]);
  return (
    solidPart(box(-32, 46, 64, 44, 10), TONES.coral, 5) +
    line('M-20 58V78M-7 58V78M7 58V78M20 58V78', TONES.coral.deep, 3, 0.5) +
    solidPart(
      tube,
      '#FFF3EA',
      8,
      fill('M-60 -100H60V-74H-60Z', TONES.coral.light) + fill('M-60 10Q-30 -6 0 8T60 6V60H-60Z', '#BDE9F7'),
    ) +
    line('M-44 -83H44', WHITE, 3, 0.8, 'stroke-dasharray="7 6"') +
    at(0, -32, clay(oval(0, 0, 24), TONES.sky, { depth: 4 }) + fill(oval(-8, -7, 6, 5), WHITE, 0.9)) +
    fill(oval(24, -8, 8) + oval(-27, 2, 6), '#7FD4FF')
  );
}

/** The strip over the nose, as wide as nose and cheeks leave free under the eyes; `used` shows what it has pulled out. */
export function noseStrip(used: boolean): string {
  const strip = curve([
    [-40, 2],
    [-30, -11],
    [-14, -9],
    [0, -25],
    [14, -9],
    [30, -11],
    [40, 2],
    [31, 16],
    [13, 13],
    [0, 20],
    [-13, 13],
    [-31, 16],
  ]);
  const spots = [
    [-24, 1],
    [-15, -3],
    [-9, 7],
    [-3, -8],
    [3, 6],
    [8, -3],
    [17, 5],
    [25, -2],
    [-18, 9],
    [0, 13],
    [1, -16],
  ];
  const dirt = spots.map(([x, y], i) => fill(oval(x, y, 1.9 + (i % 3) * 0.6), '#5A4450', 0.9)).join('');
  return (
    soft(strip, '#B4513F', 0.3, 3) +
    clay(strip, '#FFFDF8', { depth: 4, line: 0.5, inside: dots(strip, '#9FDCEC', 9, 1.3, 0.8) }) +
    line('M-31 -5Q-22 -8 -14 -4M-6 -12Q0 -19 6 -12', WHITE, 3, 0.9) +
    (used ? dirt : '')
  );
}

/** A cosmetic needle with a mint handle; its point lies at -35, -72. */
export function needle(): string {
  const tool =
    line('M0 -80V-20', '#8F86A6', 7) +
    line('M0 -80V-20', '#F6F3FB', 3) +
    line(oval(0, -74, 5, 7), '#8F86A6', 4) +
    solidPart(box(-9, -26, 18, 108, 9), TONES.mint, 4) +
    line('M-9 -4H9M-9 6H9M-9 16H9', TONES.mint.deep, 3, 0.7) +
    solidPart(box(-9, 64, 18, 18, 8), TONES.gold, 3);
  return at(0, 0, tool, 1, -26);
}

/** A cotton swab; its head lies at -25, -30. */
export const swab = () =>
  at(
    14,
    16,
    line('M0 -30V76', '#E3AE9C', 9) +
      line('M0 -30V76', '#FFF6EC', 6) +
      solidPart('M0 -62Q12 -60 10 -42Q9 -28 0 -27Q-9 -28 -10 -42Q-12 -60 0 -62Z', '#FFFDFB', 4) +
      solidPart(oval(0, 80, 9, 15), '#FFFDFB', 4),
    1,
    -40,
  );

/** A folded sheet mask in its packet. */
export function maskPacket(): string {
  const packet = 'M-66 -90L66 -90L62 -83L66 -76V80L62 86L66 92H-66L-62 86L-66 80V-76L-62 -83Z';
  const face = curve([
    [0, -34],
    [27, -27],
    [33, 2],
    [22, 30],
    [0, 42],
    [-22, 30],
    [-33, 2],
    [-27, -27],
  ]);
  return (
    solidPart(packet, TONES.mint, 7, fill('M-80 40Q-30 16 10 42T80 30V100H-80Z', '#BFF3DD')) +
    line('M-58 -72H58M-58 76H58', WHITE, 3, 0.75, 'stroke-dasharray="7 7"') +
    at(
      0,
      -6,
      clay(face, '#FFFDF8', { depth: 5 }) +
        fill(oval(-12, -4, 7, 4.5) + oval(12, -4, 7, 4.5) + oval(0, 22, 9, 4), '#2DB7AA'),
    ) +
    leaf(-44, 66, 36, 30, '#4DBE83') +
    leaf(44, 66, 36, -30, '#4DBE83')
  );
}

/** A glass bottle of liquid in a skin colour. The pump's cap is a picture of its own. */
export function foundation(): string {
  const glass = box(-40, -26, 80, 112, 18);
  return (
    solidPart(box(-24, -52, 48, 32, 6), TONES.gold, 4) +
    solidPart(glass, '#F9D3B4', 8, fill('M-60 -10Q-20 -20 10 -8T60 -12V100H-60Z', '#F3B78F', 0.75)) +
    line(box(-36, -22, 72, 104, 15), WHITE, 4, 0.55) +
    fill(heart(0, 32, 16), '#FFF6EC') +
    shine(-26, -4, 22)
  );
}
export const foundationPump = () =>
  solidPart('M-38 -6Q-44 -6 -42 -14Q-40 -22 -30 -22H14Q22 -22 22 -14V6H-26Q-32 6 -34 0Z', TONES.cream, 3) +
  solidPart(box(-8, 4, 16, 22, 3), TONES.cream, 2);
export const foundationDab = () =>
  clay(
    curve([
      [-17, -3],
      [-8, -12],
      [8, -11],
      [18, -1],
      [12, 11],
      [-6, 12],
    ]),
    '#F3B78F',
    { depth: 4 },
  ) + fill(oval(-5, -4, 4, 2.5), WHITE, 0.7);

/** A drop-shaped make-up sponge. */
export const sponge = () =>
  solidPart(
    'M4 -58C24 -30 44 -8 40 20A41 41 0 0 1 -42 20C-44 -8 -14 -30 4 -58Z',
    TONES.coral,
    10,
    dots(oval(0, 8, 60), TONES.coral.deep, 24, 1.8, 0.35),
  ) + glint(-22, 2, 1.3);

/** Fresh colour for the walls. */
export const paintRoller = () =>
  at(
    0,
    0,
    line('M0 78V18Q0 6 12 6H58Q70 6 70 -6V-24Q70 -34 58 -34H52', '#8F86A6', 9) +
      solidPart(box(-11, 28, 22, 66, 10), TONES.gold, 4) +
      solidPart(box(-62, -58, 114, 46, 14), TONES.coral, 8) +
      line('M-44 -46H20', WHITE, 6, 0.7) +
      solidPart('M-62 -28H-30V2Q-30 10 -37 10Q-44 10 -44 2V-4Q-46 -10 -50 -4Q-62 -2 -62 -12Z', TONES.coral, 4),
    1,
    -16,
  );
