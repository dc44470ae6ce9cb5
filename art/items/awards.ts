/** Awards look like the currency that they pay. */
import { at, box, clip, fill, heart, lin, line, oval, pair, poly, star as starShape, TONES, WHITE } from '../kit';
import { currency } from '../ui/icons';
import { ball, body, type Drawing, form, glass, P, rod, slab, sparkle, streak, stud, thing, tub } from './parts';

/**
 * Builds award pictures as SVG text from the currency signs, mixed with stacks, bags, flasks,
 * boxes and bottles put together from the shared parts. Every list entry is a function that
 * returns its picture only when it is called. Inside an entry the pieces are joined with plus
 * signs, and what is joined later is painted over what came before. A container is therefore
 * written as back, contents, front. Positions are measured from 0,0 in the middle, with y growing
 * downwards.
 */
type Spot = readonly [x: number, y: number, scale: number, turn?: number];
/** One sign several times, the last in front. */
const many = (draw: () => string, spots: readonly Spot[]) =>
  spots.map(([x, y, scale, turn]) => at(x, y, draw(), scale, turn)).join('');
/**
 * The heart sign gets another name because `heart` is already the imported function that makes the
 * bare outline. Both are used below: the sign is a finished picture to repeat, the outline still
 * needs a fill.
 */
const { energy, gold, diamond, heart: heartSign, exp } = currency;

/**
 * In the flask and the tank the bolts are handed to `glass` as its contents, not painted
 * afterwards. The tank's blue ground runs from -40 to 40 while the glass ends at -36 and 36, so it
 * reaches past the wall on both sides.
 */
export const drop8: Drawing[] = [
  () => many(energy, [[0, 0, 0.86]]),
  // three bolts
  () =>
    many(energy, [
      [-29, 12, 0.54, -14],
      [29, 12, 0.54, 14],
      [0, -3, 0.82],
    ]),
  // glass flask full of bolts
  () =>
    slab(0, -26, 22, 18, P.wood, 4) +
    glass(
      'M-13 -32H13V-12Q40 4 38 24Q36 44 0 44Q-36 44 -38 24Q-40 4 -13 -12Z',
      many(energy, [
        [-20, 22, 0.42, -20],
        [20, 22, 0.42, 20],
        [-8, 30, 0.4, 10],
        [2, 10, 0.54],
      ]),
    ) +
    slab(0, -24, 34, 9, P.gold, 4) +
    streak(-27, 12, 14, 4),
  // large round battery tank of bolts
  () =>
    glass(
      box(-36, -34, 72, 70, 22),
      fill(box(-40, -40, 80, 80, 0), lin(['#DDF6FF', '#7BD0FF'])) +
        many(energy, [
          [-20, -10, 0.42, -16],
          [21, -8, 0.42, 16],
          [-18, 20, 0.42, 8],
          [19, 21, 0.42, -8],
          [0, 2, 0.74],
        ]),
    ) +
    slab(0, -27, 62, 16, P.gold, 7) +
    slab(0, 44, 76, 16, P.gold, 7) +
    slab(0, -40, 20, 7, P.dark, 2) +
    line('M-42 -10l-5 5l6 3l-5 6M42 -10l5 5l-6 3l5 6', P.sky, 3.4) +
    [-22, 0, 22].map((x) => stud(x, 36, 3.4, P.coral)).join(''),
];

/** A stack of coins on its foot. */
const stack = (x: number, foot: number, count: number) =>
  Array.from(
    { length: count },
    (_, i) =>
      body(
        `M${x - 20} ${foot - 9 - i * 9}V${foot - 5 - i * 9}Q${x} ${foot + 6 - i * 9} ${x + 20} ${foot - 5 - i * 9}V${foot - 9 - i * 9}Z`,
        i % 2 ? P.gold : '#F2A426',
      ) + ball(x, foot - 9 - i * 9, 20, P.gold, 7),
  ).join('') + fill(heart(x, foot - count * 9, 5), TONES.gold.deep);
/**
 * An ingot standing on y: 24 wide at the top, 36 at the foot and 12 high. The tray sets its rows
 * at 8, -6 and -20, which leaves 2 between them. Neighbours are 26 apart, so their feet overlap by
 * 10.
 */
const bar = (x: number, y: number) =>
  form(
    [
      [x - 12, y - 12],
      [x + 12, y - 12],
      [x + 18, y],
      [x - 18, y],
    ],
    P.gold,
    2,
  ) + fill(`M${x - 9} ${y - 10}H${x + 9}L${x + 10} ${y - 7}H${x - 10}Z`, '#FFF6C8');

/**
 * `stack` puts its heart at foot - count * 9, which is just the centre of the top coin: 42 - 63 =
 * -21 for seven coins. In the tray, bars and coins come before the red tub, because its front has
 * to hide their lower ends.
 */
export const drop9: Drawing[] = [
  () => many(gold, [[0, 0, 0.9]]),
  // two stacks of coins
  () => stack(-21, 40, 5) + stack(21, 42, 7),
  // money bag
  () =>
    body('M-14 -22Q-24 -42 -14 -44Q-6 -38 0 -44Q6 -38 14 -44Q24 -42 14 -22Z', P.oak) +
    body('M-12 -22H12Q44 2 40 26Q36 43 0 43Q-36 43 -40 26Q-44 2 -12 -22Z', P.oak) +
    rod('M-14 -20Q0 -14 14 -20', P.red, 7) +
    rod('M4 -18Q14 -8 10 0', P.red, 4.5) +
    at(0, 16, gold(), 0.52) +
    many(gold, [
      [-36, 38, 0.22],
      [37, 39, 0.2],
    ]),
  // open treasure tray heaped
  () =>
    [
      [-26, 8],
      [0, 8],
      [26, 8],
      [-13, -6],
      [13, -6],
      [0, -20],
    ]
      .map(([x, y]) => bar(x, y))
      .join('') +
    many(gold, [
      [-35, -2, 0.28],
      [36, -4, 0.28],
      [-24, 10, 0.32],
      [24, 10, 0.32],
      [0, 10, 0.34],
      [-30, -20, 0.26],
      [27, -22, 0.24],
    ]) +
    tub(0, 8, 41, 94, 76, P.red, 7) +
    slab(0, 17, 98, 12, P.gold, 5) +
    at(0, 30, diamond(), 0.22) +
    sparkle(0, -40, 9),
];

/**
 * The pouch needs two groups of diamonds: those before the velvet peep out of its mouth, those
 * after it lie in front. The cluster is laid out at full size and then shrunk as a whole, so its
 * numbers are not final ones: the foot at 45 ends at 45 * 0.92 + 2 = 43.4.
 */
export const drop10: Drawing[] = [
  () => many(diamond, [[0, 2, 0.88]]),
  // three diamonds
  () =>
    many(diamond, [
      [-23, 18, 0.5],
      [23, 18, 0.5],
      [0, -14, 0.6],
    ]),
  // blue velvet pouch spilling diamonds
  () =>
    many(diamond, [
      [-16, -18, 0.42, -16],
      [15, -18, 0.42, 16],
      [0, -24, 0.48],
    ]) +
    body('M-26 -12Q-46 8 -40 28Q-34 43 0 43Q34 43 40 28Q46 8 26 -12Z', P.blue) +
    body('M-30 -18q6 6 12 0t12 0t12 0t12 0t12 0V-5H-30Z', '#6F9BF5') +
    rod('M-27 -4Q0 2 27 -4', P.gold, 5) +
    many(diamond, [
      [-30, 36, 0.3, -12],
      [30, 37, 0.28, 12],
      [0, 22, 0.4],
    ]),
  // tall cluster of large diamonds
  () =>
    at(
      0,
      2,
      many(diamond, [
        [-31, 8, 0.46, -14],
        [31, 8, 0.46, 14],
        [-18, -16, 0.5, -8],
        [18, -16, 0.5, 8],
        [0, -4, 0.66],
      ]) +
        at(0, -34, diamond(), 0.34) +
        body('M-40 22Q0 36 40 22Q36 38 14 36H-14Q-36 38 -40 22Z', P.gold) +
        slab(0, 45, 46, 9, P.gold, 4),
      0.92,
    ),
];

/**
 * One upright slab, turned by 30 degrees twelve times, which closes the circle; even ones are gold
 * and wider. With r = 47 the inner end is at 38, so it stays 4 clear of the ball of radius 34.
 */
const ray = (r: number) =>
  Array.from({ length: 12 }, (_, i) =>
    at(0, 0, slab(0, -r + 9, i % 2 ? 5 : 8, 12, i % 2 ? P.sky : P.gold, 2), 1, i * 30),
  ).join('');
/**
 * s is the side, 1 or -1, and multiplies only the x values. The third number is no width: it sets
 * how far down the root of the feather reaches, y + 0.8 * w, so 1.2, 10.4 and 19.6 from top to
 * bottom.
 */
const wing = (s: number) =>
  [
    [40, -26, 34],
    [42, -12, 28],
    [38, 2, 22],
  ]
    .map(([x, y, w]) =>
      body(
        `M${s * 10} 2Q${s * x * 0.7} ${y - 16} ${s * (x + 7)} ${y - 6}Q${s * (x + 4)} ${y + 12} ${s * 10} ${y + w * 0.8}Z`,
        P.gold,
      ),
    )
    .join('');

/**
 * Rays and wings come first, so that the disc or the star covers the middle, where the wings have
 * their bare roots.
 */
export const edrop1: Drawing[] = [
  // small blue star
  () => many(exp, [[0, 0, 0.7]]),
  // three blue stars
  () =>
    many(exp, [
      [-30, 20, 0.4, -12],
      [30, 20, 0.4, 12],
      [0, -8, 0.68],
    ]),
  // blue star
  () => ray(47) + ball(0, 0, 34, P.silver) + fill(oval(0, 0, 27), lin(['#F4F0FF', WHITE])) + many(exp, [[0, 0, 0.56]]),
  // large blue star
  () => pair(wing) + many(exp, [[0, 2, 0.8]]) + at(0, 5, fill(starShape(0, 0, 18), WHITE, 0.85)),
];

/**
 * The box is built from the back: lid, dark hollow, sweets, then the front heart cut off above y =
 * 2. Without that cut it would cover the sweets. The gold band comes last and hides the cut edge.
 */
export const hdrop1: Drawing[] = [
  // glossy pink heart
  () => many(heartSign, [[0, 0, 0.9]]),
  // two hearts
  () =>
    many(heartSign, [
      [20, -18, 0.56, 14],
      [-12, 12, 0.72, -10],
    ]),
  thing('heart-with-ribbon'),
  // heart-shaped red box
  () =>
    at(0, -13, body(heart(0, 0, 44), '#C4234E'), 0.9, 0) +
    fill(heart(0, -12, 32), '#8E1238') +
    many(heartSign, [
      [-18, -24, 0.34, -10],
      [18, -24, 0.34, 10],
      [0, -28, 0.3],
      [-12, -4, 0.36, 8],
      [13, -4, 0.36, -8],
      [0, -14, 0.42],
    ]) +
    clip('M-60 2H60V60H-60Z', at(0, 4, body(heart(0, 0, 46), P.red))) +
    rod('M-44 3Q0 12 44 3', P.gold, 6) +
    stud(0, 22, 6),
];

/**
 * One tick, turned by quarters, makes the four marks of the dial. The clock is moved up by 5 as a
 * whole; the orange piece stands outside that `at`, so its numbers are final ones.
 */
export const box5: Drawing[] = [
  thing('stopwatch'),
  thing('hourglass-not-done'),
  // red alarm clock
  () =>
    at(
      0,
      -5,
      pair((s) => ball(s * 22, -32, 13, P.gold) + rod(`M${s * 18} 26L${s * 26} 36`, P.dark, 6)) +
        slab(0, -32, 8, 10, P.dark, 2) +
        ball(0, 0, 36, P.red) +
        fill(oval(0, 0, 27), lin([WHITE, '#FFF0DC'])) +
        [0, 90, 180, 270].map((turn) => at(0, 0, line('M0 -22V-19', P.dark, 3.4), 1, turn)).join('') +
        line('M0 0V-15M0 0L11 6', P.dark, 4.4) +
        stud(0, 0, 3.6, P.red),
    ) +
    body('M-14 28H14Q14 38 6 42L0 50L-6 42Q-14 38 -14 28Z', P.orange) +
    fill('M-7 30H7Q6 38 0 42Q-6 38 -7 30Z', P.lemon),
];

/**
 * A single closed line that runs through 0,0 twice, where it crosses itself. Its loops are arcs of
 * radius 13 around -19 and 19, so it reaches from -32 to 32 before its stroke is added.
 */
const EIGHT =
  'M0 0C-7 -11 -13 -13 -19 -13A13 13 0 0 0 -19 13C-13 13 -7 11 0 0C7 -11 13 -13 19 -13A13 13 0 0 1 19 13C13 13 7 11 0 0Z';
/**
 * Strokes the same line twice: 13 wide in the ink, then 8.5 in white, which leaves a rim of 2.25
 * on either side. The order matters, as the wide stroke would cover the white one.
 */
const endless = (y: number, scale: number, ink: string) =>
  at(0, y, line(EIGHT, ink, 13, 0.6) + line(EIGHT, WHITE, 8.5), scale);

/**
 * Cork and neck come before the belly, which covers the foot of the neck, and the collar hides the
 * joint between them. The sign follows the belly with an ink darker than the potion. The wings go
 * first, so their roots vanish behind the bottle.
 */
export const box6: Drawing[] = [
  // small round potion
  () =>
    slab(0, -24, 16, 14, P.wood, 3) +
    slab(0, -12, 20, 16, '#FFD9A8', 3) +
    slab(0, -20, 28, 7, P.oak, 3) +
    ball(0, 14, 31, P.orange, 29) +
    fill(oval(-14, 0, 7, 5), WHITE, 0.8) +
    endless(16, 0.62, '#A63E0E'),
  // larger heart-shaped potion
  () =>
    slab(0, -30, 18, 14, P.wood, 3) +
    slab(0, -18, 24, 16, '#F7B9E6', 3) +
    slab(0, -26, 32, 7, P.gold, 3) +
    body(heart(0, 6, 42), '#D93FB0') +
    fill(oval(-22, -12, 8, 6), WHITE, 0.8) +
    endless(6, 0.78, '#7E1266'),
  // winged gold bottle
  () =>
    pair((s) => at(0, 6, wing(s), 0.98)) +
    slab(0, -33, 14, 13, P.red, 4) +
    slab(0, -24, 22, 12, P.gold, 3) +
    body(
      poly(
        [
          [-14, -26],
          [14, -26],
          [30, -2],
          [30, 32],
          [16, 44],
          [-16, 44],
          [-30, 32],
          [-30, -2],
        ],
        6,
      ),
      P.gold,
    ) +
    ball(0, 12, 25, '#7B4FD0', 22) +
    endless(12, 0.66, '#3E1D86') +
    sparkle(-20, -14, 7, WHITE),
];
