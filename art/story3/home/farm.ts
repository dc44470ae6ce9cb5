/** The citrus farm, below: house front, deck and garden in orange, lemon and olive wood. Pieces stand on 0,0. */
import {
  at,
  bloom,
  box,
  brush,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  poly,
  puff,
  soft,
  stripes,
  text,
} from '../../kit';
import { afternoon, blade, bush, fruit, group, pot, tuft } from '../../room/gardenPlants';

export const ORANGE = '#F08A3C';
export const LEMON = '#F9CB3C';
export const OLIVE = '#B98A58';
export const CREAM = '#FFF3DF';
export const TERRA = '#E08A5C';
export const IRON = '#6E4A52';
const LEAF = '#7FA83E';

/** A sunflower round x, y. */
export function sunflower(x: number, y: number, r: number, colour = '#FFC62E'): string {
  const ring = (count: number, l: number, turn: number, tone: string) =>
    fill(
      Array.from({ length: count }, (_, i) => {
        const a = ((i + turn) / count) * Math.PI * 2;
        return blade(Math.cos(a) * r * 0.34, Math.sin(a) * r * 0.34, r * l, (a * 180) / Math.PI + 90, 0.3);
      }).join(''),
      tone,
    );
  return at(
    x,
    y,
    at(1.5, 2.5, ring(12, 0.7, 0, deep(colour, 1))) +
      ring(12, 0.7, 0, mix(colour, '#F58A2A', 0.35)) +
      ring(12, 0.6, 0.5, mix(colour, '#FFF6C0', 0.3)) +
      clay(oval(0, 0, r * 0.42), '#9A5A34', { depth: r * 0.1 }) +
      fill(oval(-r * 0.06, -r * 0.06, r * 0.22), '#C47E45', 0.8),
  );
}

/** A slice of citrus round x, y; half a slice hangs below its cut. */
export function citrus(
  x: number,
  y: number,
  r: number,
  colour = ORANGE,
  { ry = r, cells = 9, half = false } = {},
): string {
  const step = (half ? Math.PI : Math.PI * 2) / cells;
  const flesh = Array.from({ length: cells }, (_, i) => {
    const [a, b] = [step * (i + 0.08), step * (i + 0.92)];
    const on = (t: number, k: number, corner = false): Point => [Math.cos(t) * r * k, Math.sin(t) * ry * k, corner];
    return curve([
      on((a + b) / 2, 0.1, true),
      on(a, 0.68),
      on((a * 2 + b) / 3, 0.79),
      on((a + b * 2) / 3, 0.79),
      on(b, 0.68),
    ]);
  }).join('');
  const whole = half ? `M${num(-r)} 0H${num(r)}A${num(r)} ${num(ry)} 0 0 1 ${num(-r)} 0Z` : oval(0, 0, r, ry);
  const white = half
    ? `M${num(-r * 0.9)} 0H${num(r * 0.9)}A${num(r * 0.9)} ${num(ry * 0.9)} 0 0 1 ${num(-r * 0.9)} 0Z`
    : oval(0, 0, r * 0.89, ry * 0.89);
  return at(
    x,
    y,
    clay(whole, colour, { depth: r * 0.13, line: 0.3 }) +
      fill(white, '#FFF8DC') +
      fill(flesh, lin([mix(colour, '#FFF0A0', 0.35), mix(colour, '#FFC93C', 0.15)])),
  );
}

/** A fruit crate, w wide and h high. */
export function crate(w: number, h: number, colour = '#D9AC74', sign = ''): string {
  const count = Math.max(2, Math.round(h / 16));
  return (
    fill(box(-w / 2, -h, w, h, 3), '#7E5440') +
    Array.from({ length: count }, (_, i) => {
      const y = -h + (i * h) / count;
      return clay(box(-w / 2, y + 1, w, h / count - 3, 3), mix(colour, i % 2 ? '#FFE3B8' : '#C48B54', 0.2), {
        depth: 3,
        line: 0.35,
      });
    }).join('') +
    pair((s) => clay(box(s * (w / 2 - 5) - 4.5, -h - 2, 9, h + 2, 2), deep(colour, 0.4), { depth: 2.4, line: 0.35 })) +
    sign
  );
}

/** Checked cloth over a shape. */
export const gingham = (d: string, colour: string, width = 9, turn = 0) =>
  stripes(d, colour, width, turn, 0.55) + stripes(d, colour, width, turn + 90, 0.55);

/** Olive planks with a painted runner; a pot waits on either side of every other step. */
export function steps(): string {
  const place = (i: number) => ({ half: 103 - i * 4, y: -i * 35, run: 43 - i * 2 });
  const flight = [4, 3, 2, 1, 0].map((i) => {
    const { half, y, run } = place(i);
    const slices = [-0.62, 0, 0.62]
      .map(
        (k) => fill(oval(k * run, y - 10, 9, 8), CREAM) + fill(oval(k * run, y - 10, 6.4, 5.6), k ? LEMON : '#FFB04A'),
      )
      .join('');
    const tread = (l: number, r: number) => `M${l - 2} ${y - 22}L${l + 4} ${y - 38}H${r - 4}L${r + 2} ${y - 22}Z`;
    return (
      clay(box(-half, y - 24, half * 2, 25, 3), deep(OLIVE, 0.35), {
        depth: 4,
        line: 0.35,
        inside: line(`M${-half + 12} ${y - 14}q24 5 44 0M${half - 52} ${y - 8}q20 -4 38 0`, deep(OLIVE, 1), 2, 0.5),
      }) +
      clay(box(-run, y - 24, run * 2, 25, 0), ORANGE, { depth: 3, inside: slices }) +
      clay(tread(-half - 3, half + 3), '#E3B982', { depth: 4, line: 0.4 }) +
      clay(tread(-run, run), '#FFA75C', {
        depth: 3,
        dark: 0.3,
        inside: line(`M${-run + 4} ${y - 29}H${run - 4}`, CREAM, 3, 0.9),
      })
    );
  });
  const plants = [4, 2, 0].flatMap((i) =>
    ([-1, 1] as const).map((s) => {
      const { half, y } = place(i);
      const flowers = (i + s) % 3 ? ['#FF7A4A', '#FFB23C'] : ['#FFFFFF', '#FFE27A'];
      return at(
        s * (half - 14),
        y - 27,
        at(
          0,
          -17,
          bush(36, 30, i === 2 ? '#8FB84A' : '#7FA83E', { leaf: 10, seed: 402 + i + s, flowers, count: 9, size: 6.4 }),
        ) + pot(26, 21, TERRA),
      );
    }),
  );
  return afternoon(220, 12) + flight.join('') + plants.join('');
}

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

/** Hanging pots on ropes; the upper end is 106 above 0,0. */
export const greenery = () =>
  at(
    0,
    -104,
    at(6, 12, soft(oval(0, 44, 34, 34), '#8A4A46', 0.28, 8)) +
      line('M-26 40L0 -2L26 40', '#8E6242', 3) +
      clay(oval(0, -2, 5), IRON, { depth: 1.5 }) +
      at(
        0,
        34,
        bush(74, 40, '#7FB04A', {
          leaf: 13,
          seed: 431,
          flowers: ['#FF7A4A', '#FFB23C', '#FFE27A'],
          count: 22,
          size: 8,
        }),
      ) +
      clay(
        curve([
          [-31, 32, true],
          [31, 32, true],
          [24, 56],
          [0, 66],
          [-24, 56],
        ]),
        TERRA,
        { depth: 6, line: 0.35, inside: fill('M-40 38H40V44H-40Z', CREAM, 0.9) },
      ) +
      group(
        [
          -30,
          36,
          bush(26, 58, '#8FB84A', { hanging: true, leaf: 10, seed: 432, flowers: ['#FFB23C'], count: 6, size: 6 }),
        ],
        [
          30,
          36,
          bush(24, 46, '#7FA83E', { hanging: true, leaf: 10, seed: 433, flowers: ['#FF7A4A'], count: 5, size: 6 }),
        ],
      ),
  );

/** A stable lantern. */
export const wallLamp = () =>
  at(
    -10,
    0,
    clay(box(-22, -92, 7, 42, 3), IRON, { depth: 2, line: 0.35 }) +
      line('M-18 -84H10M-18 -66Q-4 -68 0 -82', IRON, 4.4) +
      glow(8, -40, 66, '#FFC24A', 0.85) +
      line('M8 -82V-70', IRON, 2.6) +
      clay('M-8 -60Q8 -80 24 -60Z', ORANGE, { depth: 3, line: 0.35 }) +
      clay('M-9 -60H25L21 -24H-5Z', '#FFE79A', { depth: 4, dark: 0.35 }) +
      glow(8, -42, 15, '#FFFFFF', 0.95) +
      line('M-9 -60L-5 -24M25 -60L21 -24M8 -60V-24M-7 -42H23', ORANGE, 3.4) +
      clay(box(-10, -26, 36, 8, 3), ORANGE, { depth: 2, line: 0.35 }),
  );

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

/** A bench behind which the sun rises every day at any hour. */
export function sofa(): string {
  const rays = Array.from({ length: 11 }, (_, i) => {
    const turn = -80 + i * 16;
    return at(
      0,
      -44,
      clay(box(-7.5, -92, 15, 66, [7, 7, 2, 2]), i % 2 ? mix(OLIVE, '#FFE0B0', 0.3) : LEMON, { depth: 3.4, line: 0.4 }),
      1,
      turn,
    );
  }).join('');
  const arch = 'M-104 -44A104 90 0 0 1 104 -44';
  return (
    afternoon(236, 12) +
    rays +
    line(arch, deep(OLIVE, 1), 14) +
    line(arch, OLIVE, 11) +
    line('M-104 -46A104 90 0 0 1 40 -128', '#E9C48E', 3, 0.8) +
    clay('M-36 -42A36 36 0 0 1 36 -42Z', ORANGE, { depth: 6, line: 0.35 }) +
    pair((s) => clay(box(s * 94 - 7, -30, 14, 30, 3), deep(OLIVE, 0.4), { depth: 3, line: 0.4 })) +
    clay(box(-108, -44, 216, 19, 6), OLIVE, {
      depth: 5,
      line: 0.4,
      inside: line('M-90 -35q40 5 80 0M20 -36q30 5 70 0', deep(OLIVE, 1), 2, 0.5),
    }) +
    clay(puff(-99, -66, 198, 27, 3), CREAM, {
      depth: 6,
      line: 0.3,
      inside: gingham(box(-110, -80, 220, 60, 0), ORANGE, 9),
    }) +
    pair(
      (s) =>
        clay(box(s * 104 - 11, -84, 22, 14, 7), mix(OLIVE, '#FFE0B0', 0.3), { depth: 4, line: 0.4 }) +
        clay(box(s * 104 - 5, -72, 10, 44, 3), OLIVE, { depth: 3, line: 0.4 }),
    )
  );
}

/** An orange to put one's feet on. */
export const pouf = () =>
  afternoon(62, 7) +
  clay(oval(0, -23, 32, 23), ORANGE, {
    depth: 7,
    line: 0.35,
    inside: line('M0 -46Q-26 -24 0 0M0 -46Q26 -24 0 0M0 -46V0', '#C9602A', 2.4, 0.5),
  }) +
  clay(oval(0, -45, 5, 3), '#7A8F3A', { depth: 1.5 }) +
  fill(blade(1, -45, 22, 62, 0.4), LEAF);

/** Cushions: half an orange, a hen, a check. */
export const cushions = () =>
  at(-64, -56, citrus(0, 0, 44, ORANGE, { half: true, ry: 42, cells: 6 }), 1, -8) +
  at(
    66,
    -34,
    clay(puff(-27, -27, 54, 54, 4), CREAM, {
      depth: 7,
      line: 0.3,
      inside: gingham(box(-40, -40, 80, 80, 0), LEMON, 9),
    }),
    1,
    9,
  ) +
  at(
    4,
    -6,
    clay(
      curve([
        [-36, -42],
        [-22, -56],
        [-8, -44],
        [10, -36],
        [34, -52, true],
        [40, -28],
        [26, -4],
        [-14, -2],
        [-32, -18],
      ]),
      '#FFF8EA',
      { depth: 7, line: 0.3, inside: line('M-4 -24q12 14 28 2M2 -18q8 8 16 2', '#E9B48C', 3, 0.8) },
    ) +
      clay(oval(-26, -58, 5) + oval(-19, -60, 5), '#F0604A', { depth: 2 }) +
      fill('M-36 -44L-48 -39L-35 -35Z', LEMON) +
      clay(oval(-33, -31, 4, 6), '#F0604A', { depth: 1.5 }) +
      fill(oval(-26, -45, 2.6), '#4A2E3C'),
  );

/** A barrel's upper half, with pie. */
export const teaTable = () => {
  const tub = curve([
    [-50, -54, true],
    [50, -54, true],
    [58, -28],
    [50, 0, true],
    [-50, 0, true],
    [-58, -28],
  ]);
  return (
    afternoon(130, 10) +
    clay(tub, OLIVE, {
      depth: 8,
      line: 0.4,
      inside:
        [-34, -17, 0, 17, 34].map((x) => line(`M${x} -56Q${x * 1.16} -28 ${x} 2`, deep(OLIVE, 1), 2.2, 0.5)).join('') +
        line('M-62 -42Q0 -32 62 -42M-62 -14Q0 -4 62 -14', IRON, 6),
    }) +
    clay(oval(0, -56, 64, 17), '#E3B67E', {
      depth: 4,
      line: 0.4,
      inside: line('M-70 -62H70M-70 -54H70M-70 -46H70', deep(OLIVE, 0.8), 1.8, 0.5),
    }) +
    clay(oval(18, -60, 29, 9), '#F7E3C0', { depth: 3, line: 0.3 }) +
    clay(oval(18, -64, 24, 8), '#E9A04A', { depth: 3, line: 0.3 }) +
    line('M2 -66l30 5M6 -61l26 -7M14 -71l8 14M26 -70l-10 13', '#FFE0A0', 3) +
    clay('M-46 -86H-26L-29 -58H-43Z', '#FFE06A', { depth: 3, dark: 0.3 }) +
    fill('M-46 -88H-26V-81H-46Z', '#FFFFFF', 0.6) +
    line('M-26 -80q11 3 -2 15', '#FFF3C0', 3.6) +
    citrus(-28, -88, 9, LEMON)
  );
};

/** A jam jar of what grew at the wayside. */
export const teaFlowers = () =>
  line('M-4 -24L-16 -50M0 -24V-60M4 -24L16 -46', '#6F9E40', 2.8) +
  fill(blade(-6, -28, 22, -66) + blade(6, -28, 22, 68), LEAF) +
  bloom(-17, -52, 11, '#FFFFFF', LEMON) +
  sunflower(1, -62, 15) +
  bloom(18, -48, 10, '#FF8A5A', '#FFE27A') +
  clay(box(-15, -32, 30, 32, [7, 7, 5, 5]), '#DDF0E2', {
    depth: 4,
    line: 0.35,
    inside: fill('M-20 -20H20V4H-20Z', '#A9DCD2', 0.8) + line('M-5 -34V0M5 -34V0', '#6F9E40', 2, 0.6),
  }) +
  fill(box(-17, -36, 34, 7, 3), ORANGE) +
  fill('M-10 -26h4v18h-4Z', '#FFFFFF', 0.8);

/** A picnic cloth, with fringes that the goat has only tasted. */
export function rug(): string {
  const cloth = poly(
    [
      [-112, -98],
      [112, -98],
      [146, -4],
      [-146, -4],
    ],
    5,
  );
  const rows = [-98, -82, -64, -45, -25, -4];
  const half = (y: number) => 112 + ((y + 98) / 94) * 34;
  const columns = 9;
  const cells = rows.slice(1).flatMap((y1, r) => {
    const y0 = rows[r];
    return Array.from({ length: columns }, (_, c) => {
      const at = (k: number, y: number) => `${num((k / columns) * 2 * half(y) - half(y))} ${y}`;
      const both = r % 2 === 0 && c % 2 === 0;
      const one = r % 2 === 0 || c % 2 === 0;
      return one
        ? fill(
            `M${at(c, y0)}L${at(c + 1, y0)}L${at(c + 1, y1)}L${at(c, y1)}Z`,
            both ? ORANGE : '#FFC48C',
            both ? 0.95 : 0.9,
          )
        : '';
    });
  });
  const fringe = (y: number, l: number) =>
    Array.from({ length: 37 }, (_, i) => `M${num((i / 36) * 2 * half(y) - half(y))} ${y}v${l}`).join('');
  return (
    at(3, 5, soft(cloth, '#5E3558', 0.3, 4)) +
    line(fringe(-4, 8) + fringe(-98, -5), '#FFF6E2', 4) +
    clay(cloth, '#FFF8EA', { depth: 3, dark: 0.3, inside: cells.join('') }) +
    line('M-96 -62q50 8 90 -2M40 -30q40 8 80 -2', '#C9602A', 2.4, 0.2)
  );
}

/** Half an orange on its back rocks whoever lies in it. */
export function lounger(): string {
  const rind = 'M-73 -88C-76 12 76 12 73 -88Z';
  return (
    afternoon(150, 12) +
    clay('M-70 -14Q0 22 70 -14L66 -20Q0 10 -66 -20Z', OLIVE, { depth: 3, line: 0.4 }) +
    pair((s) => clay(box(s * 40 - 6, -40, 12, 36, 3), OLIVE, { depth: 3, line: 0.4 })) +
    at(0, -74, citrus(0, 0, 70, ORANGE, { ry: 58, cells: 10 })) +
    clip(
      'M-90 -70H90V10H-90Z',
      clay(rind, ORANGE, {
        depth: 10,
        line: 0.35,
        inside: fill(
          [-50, -30, -8, 16, 38, 54].map((x, i) => oval(x, -44 + ((i * 11) % 22), 2)).join(''),
          '#C9602A',
          0.4,
        ),
      }),
    ) +
    fill(oval(0, -70, 67, 13), '#FFF3D0') +
    clay(puff(-54, -84, 108, 24, 4), CREAM, {
      depth: 6,
      line: 0.25,
      inside: gingham(box(-60, -100, 120, 50, 0), LEMON, 8),
    }) +
    clay(puff(-42, -112, 46, 36, 3), LEMON, { depth: 6, line: 0.3 }) +
    at(
      34,
      -84,
      clay('M-22 0Q0 -8 22 0Q0 7 -22 0Z', '#F3C988', { depth: 2, line: 0.3 }) +
        clay('M-11 -1C-11 -20 11 -20 11 -1Z', '#F3C988', {
          depth: 3,
          line: 0.3,
          inside: fill('M-14 -6H14V0H-14Z', '#F0604A'),
        }),
    ) +
    fill(blade(58, -114, 30, 40, 0.42), LEAF)
  );
}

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

/** Two flights of green iron; lemons have climbed it already. */
export function spiral(): string {
  const flight = (x0: number, y0: number, x1: number, y1: number, count: number, wide: number) => {
    const at = (i: number): [number, number] => [x0 + ((x1 - x0) * i) / count, y0 + ((y1 - y0) * i) / count];
    const way = x1 > x0 ? 1 : -1;
    const beam = (dy: number, w: number, colour: string) =>
      line(`M${num(x0)} ${num(y0 + dy)}L${num(x1)} ${num(y1 + dy)}`, colour, w);
    const treads = Array.from({ length: count }, (_, i) => {
      const [x, y] = at(i + 0.8);
      return clay(box(x - wide / 2, y - 4, wide, 11, 4), i % 2 ? '#E9C08A' : '#F3CF9C', { depth: 2.6, line: 0.4 });
    }).join('');
    const rods = Array.from({ length: count }, (_, i) => {
      const [x, y] = at(i + 0.8);
      return `M${num(x - way * 4)} ${num(y)}v-56`;
    }).join('');
    return (
      beam(11, 15, '#4F6E34') +
      beam(9, 11, '#7FA044') +
      treads +
      line(rods, '#5F8238', 3.4) +
      beam(-58, 9, '#4F6E34') +
      beam(-59, 6, '#93B454') +
      beam(-61, 2, '#DDECA6')
    );
  };
  return (
    afternoon(150, 20) +
    clay(oval(0, -2, 84, 22), '#E9A377', { depth: 5, line: 0.3 }) +
    pair((s) =>
      clay(box(s * 74 - 5, -200 - (s < 0 ? 208 : 0), 10, 198 + (s < 0 ? 208 : 0), 4), '#5F8238', {
        depth: 3,
        line: 0.35,
      }),
    ) +
    clay(box(-86, -410, 58, 12, 4), '#E9C08A', { depth: 4, line: 0.4 }) +
    flight(66, -206, -44, -406, 10, 36) +
    at(-76, -70, bush(32, 300, '#7FA83E', { leaf: 13, seed: 471, shape: (x) => 0.86 + 0.14 * Math.cos(x * 6) })) +
    [-90, -140, -196, -262, -320].map((y, i) => fruit(-80 + (i % 2) * 11, y, 8.5, i % 2 ? '#FFDB5A' : LEMON)).join('') +
    clay(box(28, -210, 62, 13, 4), '#E9C08A', { depth: 4, line: 0.4 }) +
    line('M86 -208v-56M72 -208v-56', '#5F8238', 3.4) +
    line('M58 -265H87', '#93B454', 7) +
    flight(-72, -8, 46, -204, 10, 42) +
    at(
      76,
      -212,
      at(0, -18, bush(34, 26, '#8FB84A', { leaf: 9, seed: 472, flowers: ['#FF7A4A'], count: 7, size: 6.4 })) +
        pot(26, 22, TERRA),
    )
  );
}
