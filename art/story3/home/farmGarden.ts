/** The citrus farm's garden: what grows and stands before the house. Pieces stand on 0,0. */
import {
  at,
  box,
  brush,
  clay,
  curve,
  deep,
  fill,
  glow,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  poly,
  text,
} from '../../kit';
import { afternoon, blade, bush, fruit, group, pot, trunk, tuft } from '../../room/gardenPlants';
import { CREAM, citrus, crate, IRON, LEAF, LEMON, OLIVE, ORANGE, sunflower, TERRA } from './farm';

/** Crates, stacked by somebody with a plan. */
export const flowerStand = () =>
  afternoon(118, 10) +
  group(
    [
      -4,
      0,
      at(
        24,
        -54,
        bush(58, 40, '#7FB04A', { leaf: 12, seed: 411, flowers: ['#FF7A4A', '#FFB23C'], count: 13, size: 7.4 }),
      ) + crate(108, 56, '#D9AC74', citrus(-20, -28, 17, ORANGE)),
    ],
    [
      -18,
      -56,
      at(18, -46, tuft(11, 38, '#8FB84A', { spread: 60, width: 0.12 })) +
        at(-22, -50, [-10, 2, 13].map((x, i) => fruit(x, 2 - (i % 2) * 6, 9, LEMON)).join('')) +
        crate(78, 50, '#C99660'),
    ],
    [
      -22,
      -106,
      line('M-6 -34L-12 -66M6 -34L12 -76', '#6F9E40', 3.4) +
        fill(blade(-9, -46, 20, -70) + blade(9, -50, 22, 70), LEAF) +
        sunflower(-13, -68, 17) +
        sunflower(13, -80, 18) +
        clay('M-17 -38H17L14 0H-14Z', '#F7E3C0', {
          depth: 5,
          line: 0.35,
          inside: fill('M-20 -26H20V-16H-20Z', ORANGE),
        }),
    ],
  );

/** Boots that have found a better life. */
export const pots = () => {
  const boot = (colour: string) =>
    clay(
      curve([
        [-16, -50, true],
        [14, -50, true],
        [14, -24],
        [22, -18],
        [36, -14],
        [38, 0, true],
        [-16, 0, true],
      ]),
      colour,
      {
        depth: 6,
        line: 0.35,
        inside: fill('M-20 -42H20V-36H-20Z', '#FFF3DF', 0.9) + fill('M-20 -6H42V2H-20Z', deep(colour, 1), 0.7),
      },
    ) + fill(oval(-1, -50, 14, 4), '#6E4636');
  return (
    afternoon(120, 9) +
    group(
      [
        -28,
        -14,
        at(
          0,
          -42,
          bush(58, 58, '#8FB25A', {
            leaf: 10,
            seed: 421,
            shape: (x) => 0.75 + 0.25 * Math.cos(x * 8),
            flowers: ['#FFFFFF'],
            count: 22,
            size: 4.6,
          }),
        ) + clay(box(-22, -46, 44, 46, 5), '#F7E3C0', { depth: 6, line: 0.35, inside: citrus(0, -22, 14, LEMON) }),
      ],
      [
        16,
        -10,
        at(
          -1,
          -46,
          line('M0 0L-4 -28M3 0L12 -20', '#6F9E40', 3) + sunflower(-4, -34, 17) + fill(blade(4, -4, 26, 66), LEAF),
        ) + boot(LEMON),
      ],
      [
        -10,
        4,
        at(-1, -42, bush(44, 30, '#7FB04A', { leaf: 10, seed: 422, flowers: ['#FF7A4A'], count: 9, size: 7 })) +
          at(0, 0, boot(ORANGE), 0.9),
      ],
    )
  );
};

/** A lemon tree that has never been told to stop. */
export const bigPot = () =>
  afternoon(110, 10) +
  at(
    0,
    -66,
    trunk(
      [
        [0, 6],
        [-4, -40],
        [3, -92],
      ],
      13,
    ),
  ) +
  at(0, -138, bush(126, 132, '#7FA83E', { leaf: 17, seed: 241 })) +
  at(0, -142, bush(118, 30, '#6B963C', { leaf: 16, seed: 242, hanging: true })) +
  group(
    [-38, -176, fruit(0, 0, 12, '#FFD23C')],
    [-12, -222, fruit(0, 0, 11, '#FFDB5A')],
    [26, -182, fruit(0, 0, 13, '#FFCB2E')],
    [40, -152, fruit(0, 0, 11, '#FFD23C')],
    [-22, -148, fruit(0, 0, 12, '#FFDB5A')],
    [18, -244, fruit(0, 0, 10, '#FFD23C')],
  ) +
  pot(82, 74, '#E0875A', line('M-60 -46H60M-60 -34H60', '#FFE3B8', 5), 0.66);

/** A sunflower that kept a little of the day. */
export const gardenLamp = () => {
  const stem: Point[] = [
    [0, 0],
    [-8, -130],
    [-4, -260],
    [12, -340],
  ];
  const leafOn = (x: number, y: number, l: number, turn: number) =>
    clay(blade(x, y, l, turn, 0.44), '#86B348', { depth: 4, line: 0.25 });
  return (
    afternoon(46, 9) +
    leafOn(-6, -90, 58, -62) +
    leafOn(-7, -128, 54, 62) +
    leafOn(-5, -212, 46, -58) +
    brush(stem, 13, '#5F8A35', 1, { w0: 1, w1: 0.7, peak: 0.1 }) +
    brush(
      stem.map(([x, y]): Point => [x - 1.5, y]),
      9,
      '#93B848',
      1,
      { w0: 1, w1: 0.7, peak: 0.1 },
    ) +
    brush(
      stem.map(([x, y]): Point => [x - 3.4, y]),
      2.4,
      '#DDEB9A',
      0.9,
      { w0: 1, w1: 0.6 },
    ) +
    glow(14, -350, 104, '#FFD04A', 0.85) +
    sunflower(14, -350, 50) +
    clay(oval(14, -350, 20), '#FFE488', { depth: 5, dark: 0.3 }) +
    glow(14, -350, 17, '#FFFFFF', 1) +
    group([0, 2, tuft(9, 28, '#8FB84A', { spread: 74 })])
  );
};

/** The farm's gate: crossed bars between two posts. */
export const fence = () => {
  const bar = (x: number, y: number, l: number, turn: number, w = 12) =>
    at(
      x,
      y,
      clay(box(0, -w / 2, l, w, 4), mix(OLIVE, '#FFE0B0', 0.25), {
        depth: 3.4,
        line: 0.4,
        inside: line(`M${l * 0.1} 1q${l * 0.2} 4 ${l * 0.4} 0`, deep(OLIVE, 1), 1.8, 0.45),
      }),
      1,
      turn,
    );
  return (
    afternoon(200, 9) +
    [-84, 0].flatMap((x) => [bar(x, -14, 118, -45), bar(x, -98, 118, 45)]).join('') +
    bar(-92, -102, 184, 0, 13) +
    bar(-92, -12, 184, 0, 13) +
    [-91, 0, 91].map((x) => clay(box(x - 8, -122, 16, 122, [8, 8, 3, 3]), OLIVE, { depth: 4, line: 0.4 })).join('') +
    [-45, 47].map((x) => citrus(x, -56, 17, x < 0 ? ORANGE : LEMON)).join('') +
    pair((s) => fruit(s * 91, -126, 9, ORANGE))
  );
};

/** Sunflowers that look over the fence. */
export const fenceFlowers = () =>
  at(0, -30, bush(184, 36, '#7FA83E', { leaf: 18, seed: 441 })) +
  (
    [
      [-78, -50, 17],
      [-50, -74, 22],
      [-20, -48, 16],
      [10, -78, 23],
      [42, -50, 18],
      [72, -72, 21],
    ] as const
  )
    .map(
      ([x, y, r], i) =>
        line(`M${x} -20V${y}`, '#6F9E40', 4) +
        fill(blade(x, -30, 26, i % 2 ? 60 : -60, 0.42), '#93B848') +
        sunflower(x, y, r, i % 3 === 1 ? '#FFA836' : '#FFC62E'),
    )
    .join('') +
  at(
    0,
    -30,
    bush(190, 24, '#8FB84A', {
      hanging: true,
      leaf: 15,
      seed: 442,
      flowers: ['#FF7A4A', '#FFFFFF'],
      count: 14,
      size: 7,
    }),
  );

/** A lemonade stand. The price is fair. */
export function vignette(): string {
  const awning = Array.from({ length: 7 }, (_, i) => {
    const x = -60 + i * 17.2;
    return clay(
      `M${num(x * 0.88)} -122H${num((x + 17.2) * 0.88)}L${num(x + 17.2)} -98q-8.6 13 -17.2 0Z`,
      i % 2 ? CREAM : LEMON,
      { depth: 3, line: 0.3 },
    );
  }).join('');
  return (
    afternoon(130, 12) +
    pair((s) => clay(box(s * 47 - 4, -118, 8, 84, 3), OLIVE, { depth: 2.4, line: 0.4 })) +
    at(
      -18,
      -48,
      clay(
        curve([
          [-15, -34],
          [15, -34],
          [17, -14],
          [11, 0],
          [-11, 0],
          [-17, -14],
        ]),
        '#FFE88A',
        { depth: 4, dark: 0.3, line: 0.25 },
      ) +
        fill(oval(0, -34, 15, 4), '#FFFBE0') +
        citrus(1, -16, 9, LEMON) +
        clay(box(-4, -4, 8, 6, 2), IRON, { depth: 1.4 }),
    ) +
    group([18, -52, fruit(0, -2, 8.5, LEMON) + fruit(14, -2, 8.5, ORANGE) + fruit(7, -13, 8.5, LEMON)]) +
    crate(108, 46, '#D9AC74') +
    clay(box(-58, -52, 116, 10, 4), mix(OLIVE, '#FFE0B0', 0.4), { depth: 3, line: 0.4 }) +
    clay(box(-38, -37, 76, 28, 5), CREAM, { depth: 3, line: 0.35 }) +
    text(0, -23, '柠檬水', { size: 21, colour: '#D9682A' }) +
    awning +
    clay(box(-56, -127, 112, 8, 4), OLIVE, { depth: 2.4, line: 0.4 }) +
    group([
      -58,
      3,
      at(0, -16, bush(30, 24, '#8FB84A', { leaf: 9, seed: 451, flowers: ['#FF7A4A'], count: 6, size: 6 })) +
        pot(26, 20, TERRA),
    ])
  );
}

/** The old harvest cart carries flowers now. */
export function flowerBed(): string {
  const wheel = (x: number, r: number) =>
    at(
      x,
      -r,
      line(
        [0, 30, 60, 90, 120, 150]
          .map(
            (a) =>
              `M${num(Math.cos((a * Math.PI) / 180) * r)} ${num(Math.sin((a * Math.PI) / 180) * r)}L${num(-Math.cos((a * Math.PI) / 180) * r)} ${num(-Math.sin((a * Math.PI) / 180) * r)}`,
          )
          .join(''),
        '#A9713E',
        5,
      ) +
        line(oval(0, 0, r - 3), deep(ORANGE, 1), 10) +
        line(oval(0, 0, r - 3.6), ORANGE, 7) +
        line(oval(-0.6, -0.8, r - 3.6), '#FFC08A', 1.8, 0.8) +
        clay(oval(0, 0, 7), LEMON, { depth: 2, line: 0.4 }),
    );
  return (
    afternoon(196, 13) +
    line('M70 -36L100 -14', OLIVE, 8) +
    wheel(-18, 30) +
    at(
      -44,
      -56,
      bush(86, 50, '#7FB04A', { leaf: 14, seed: 461, flowers: ['#FF7A4A', '#FFB23C'], count: 22, size: 8.6 }),
    ) +
    at(
      40,
      -56,
      bush(88, 44, '#8FB84A', { leaf: 14, seed: 462, flowers: ['#FFFFFF', '#FFE27A'], count: 22, size: 8.6 }),
    ) +
    group([-2, -60, line('M-10 0V-26M14 0V-36', '#6F9E40', 4) + sunflower(-12, -30, 19) + sunflower(14, -42, 20)]) +
    clay(
      poly(
        [
          [-92, -66],
          [88, -66],
          [76, -32],
          [-80, -32],
        ],
        5,
      ),
      '#D9AC74',
      { depth: 6, line: 0.4, inside: line('M-96 -49H96M-46 -70V-28M0 -70V-28M46 -70V-28', deep(OLIVE, 1), 2.4, 0.5) },
    ) +
    clay(box(-96, -71, 190, 9, 4), OLIVE, { depth: 3, line: 0.4 }) +
    wheel(42, 36) +
    group([-74, 2, at(0, 0, fruit(0, -12, 12, '#F9A03C') + fruit(20, -9, 10, LEMON))]) +
    at(
      -54,
      -48,
      bush(30, 26, '#8FB84A', { hanging: true, leaf: 9, seed: 463, flowers: ['#FF7A4A'], count: 5, size: 6 }),
    )
  );
}
