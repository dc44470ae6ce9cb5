/** The citrus farm's terrace: pool, long lunch and warm stones. Pieces stand on 0,0. */
import {
  at,
  bloom,
  box,
  brush,
  clay,
  curve,
  deep,
  fill,
  folds,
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
} from '../../kit';
import { afternoon, blade, bush, fruit, group, pot, tuft } from '../../room/gardenPlants';
import { CREAM, citrus, crate, gingham, IRON, LEMON, OLIVE, ORANGE, sunflower, TERRA } from './farm';

/** Five round orange bushes, shoulder to shoulder. */
export const hedge = () =>
  fill('M-122 0V-24H122V0Z', '#5F8A3C') +
  [-101, 101, -52, 52, 0]
    .map((x, i) =>
      at(
        x,
        -29,
        bush(62, 36, i % 2 ? '#8FB84A' : '#7FA83E', { leaf: 12, seed: 501 + i }) +
          bush(62, 30, '#6B963C', { leaf: 12, seed: 511 + i, hanging: true }),
      ),
    )
    .join('') +
  (
    [
      [-112, -40, 7],
      [-92, -26, 8],
      [-60, -44, 8],
      [-38, -24, 7],
      [-8, -42, 8],
      [14, -26, 8],
      [44, -42, 7],
      [64, -26, 8],
      [94, -44, 8],
      [112, -24, 7],
    ] as const
  )
    .map(([x, y, r], i) => fruit(x, y, r, i % 3 ? '#FF9A3C' : '#FFCB2E'))
    .join('');

/** A bough of iron on which glass lemons ripen. */
export const terraceLamp = () => {
  const lemon = (x: number, y: number, r: number, colour: string) =>
    line(`M${x} ${y - r * 1.5 - 12}v13`, IRON, 2.4) +
    glow(x, y, r * 3, '#FFD54A', 0.8) +
    clay(
      curve([
        [x, y - r * 1.45],
        [x + r * 0.5, y - r * 1.05],
        [x + r, y],
        [x + r * 0.5, y + r * 1.05],
        [x, y + r * 1.4],
        [x - r * 0.5, y + r * 1.05],
        [x - r, y],
        [x - r * 0.5, y - r * 1.05],
      ]),
      colour,
      { depth: r * 0.3, dark: 0.4 },
    ) +
    glow(x, y, r * 0.8, '#FFFFFF', 0.95) +
    fill(blade(x, y - r * 1.3, r * 1.5, 62, 0.4), '#8FB84A');
  return (
    afternoon(50, 8) +
    clay(oval(0, -4, 22, 8), TERRA, { depth: 3, line: 0.35 }) +
    brush(
      [
        [0, -4],
        [-5, -90],
        [4, -170],
        [-2, -232],
      ],
      12,
      IRON,
      1,
      { w0: 1, w1: 0.5 },
    ) +
    brush(
      [
        [1, -150],
        [22, -184],
        [34, -196],
      ],
      7,
      IRON,
      1,
      { w0: 1, w1: 0.4 },
    ) +
    brush(
      [
        [-1, -180],
        [-20, -206],
        [-34, -212],
      ],
      7,
      IRON,
      1,
      { w0: 1, w1: 0.4 },
    ) +
    brush(
      [
        [-2, -224],
        [12, -240],
        [24, -240],
      ],
      6,
      IRON,
      1,
      { w0: 1, w1: 0.4 },
    ) +
    fill(
      [
        [26, -188, 30],
        [-26, -208, -30],
        [-2, -232, -24],
        [12, -238, -6],
        [-3, -120, -60],
        [0, -96, 62],
      ]
        .map(([x, y, t]) => blade(x, y, 22, t, 0.42))
        .join(''),
      '#86B348',
    ) +
    lemon(34, -160, 14, '#FFE27A') +
    lemon(-34, -176, 14, '#FFC98A') +
    lemon(24, -212, 12, '#FFE27A') +
    lemon(-14, -124, 12, '#FFE9A0')
  );
};

/** A jar has tipped over; nobody minds. */
export const rocks = () => {
  const stone = (x: number, y: number, w: number, h: number, colour: string) =>
    clay(box(x - w / 2, y - h, w, h, h * 0.36), colour, { depth: 5, line: 0.35 });
  return (
    at(66, -4, bush(56, 60, '#8FB84A', { leaf: 12, seed: 521, flowers: ['#FFFFFF', '#FFB23C'], count: 14, size: 7 })) +
    stone(-44, 0, 64, 30, '#E9A377') +
    stone(24, 0, 70, 32, '#F2BC92') +
    stone(-22, -28, 62, 28, '#F5C8A0') +
    stone(38, -30, 50, 26, '#E9A377') +
    at(
      20,
      -82,
      clay(
        curve([
          [-34, -19],
          [-24, -13],
          [-6, -26],
          [26, -26],
          [46, -8],
          [46, 8],
          [26, 26],
          [-6, 26],
          [-24, 13],
          [-34, 19],
        ]),
        TERRA,
        {
          depth: 8,
          line: 0.4,
          inside: line('M4 -30Q-6 0 4 30M16 -30Q8 0 16 30', CREAM, 4) + line('M32 -28Q24 0 32 28', ORANGE, 5),
        },
      ) +
        clay(oval(-34, 0, 7, 19), mix(TERRA, '#FFE0B8', 0.3), { depth: 2.4, line: 0.4 }) +
        fill(oval(-33, 0, 4, 14), '#7E4038'),
      1,
      -14,
    ) +
    fill('M-12 -86Q-38 -82 -40 -58L-46 -2H-22L-22 -56Q-22 -66 -10 -66Z', lin(['#DDF8FA', '#7CCFE2'])) +
    line('M-18 -80Q-34 -74 -34 -50L-38 -4M-14 -72Q-27 -66 -28 -50L-29 -4', '#FFFFFF', 2.6, 0.9) +
    fill(oval(-34, 1, 26, 6), '#FFFFFF', 0.85) +
    at(-72, 0, tuft(9, 38, '#8FB84A', { spread: 56, width: 0.11 }))
  );
};

/** A milk can of sunflowers and a herb for every pasta. */
export const terraceFlowers = () =>
  group(
    [
      -28,
      -2,
      line('M-6 -62L-20 -100M0 -62V-116M6 -62L22 -96', '#6F9E40', 4) +
        fill(blade(-8, -70, 30, -60) + blade(8, -70, 30, 62), '#7FA83E') +
        sunflower(-22, -100, 19) +
        sunflower(24, -98, 19, '#FFA836') +
        sunflower(0, -118, 22) +
        clay(
          curve([
            [-14, -68, true],
            [14, -68, true],
            [13, -56],
            [25, -42],
            [25, -2, true],
            [-25, -2, true],
            [-25, -42],
            [-13, -56],
          ]),
          '#F7E3C0',
          { depth: 7, line: 0.4, inside: fill('M-30 -34H30V-22H-30Z', ORANGE) },
        ) +
        pair((s) => line(`M${s * 21} -50q${s * 13} 2 ${s * 5} 16`, '#D9B98A', 4)),
    ],
    [
      36,
      0,
      at(-14, -32, bush(40, 34, '#7FA83E', { leaf: 10, seed: 531 })) +
        at(16, -32, tuft(11, 40, '#A9C06A', { spread: 46, width: 0.09 })) +
        crate(66, 34, '#D9AC74', fill(box(-17, -24, 34, 14, 3), CREAM) + fill(oval(0, -17, 5), ORANGE)),
    ],
  );

/** Irises, towels and the duck's new hat. */
export const waterside = () =>
  afternoon(96, 7) +
  at(-28, 0, tuft(13, 66, '#86AF4A', { spread: 34, width: 0.1 })) +
  (
    [
      [-44, -74],
      [-24, -88],
      [-8, -70],
    ] as const
  )
    .map(
      ([x, y]) =>
        line(`M${-26 + (x + 26) * 0.3} -4L${x} ${y}`, '#6F9E40', 3) +
        fill(blade(x, y, 17, 0, 0.44) + blade(x, y, 17, -120, 0.44) + blade(x, y, 17, 120, 0.44), '#FFB23C') +
        fill(blade(x, y, 11, -60, 0.4) + blade(x, y, 11, 60, 0.4), '#FF8A4A') +
        fill(oval(x, y, 3), '#FFF3C0'),
    )
    .join('') +
  clay(box(8, -13, 48, 14, 6), CREAM, { depth: 3, line: 0.35 }) +
  clay(box(10, -26, 44, 14, 6), ORANGE, { depth: 3, line: 0.35 }) +
  clay(box(12, -38, 40, 13, 6), LEMON, { depth: 3, line: 0.35 }) +
  at(
    32,
    -36,
    clay(
      curve([
        [-16, -10],
        [-4, -8],
        [4, -15],
        [16, -14],
        [14, -2],
        [0, 1],
        [-12, -1],
      ]),
      '#FFD24A',
      { depth: 3 },
    ) +
      clay(oval(8, -20, 9), '#FFD24A', { depth: 2.6 }) +
      fill('M16 -21l9 3l-8 3Z', '#F2703C') +
      fill(oval(10, -22, 1.8), '#4A2E3C') +
      clay('M-5 -26Q8 -22 21 -26Q8 -19 -5 -26Z', '#E9B870', { depth: 1.4, line: 0.3 }) +
      clay('M1 -26Q8 -38 15 -26Z', '#E9B870', { depth: 2, line: 0.3 }),
  );

/** Half slices, one beside the other, along the water. */
export const poolTile = () =>
  clay('M-51 -32H51V0H-51Z', CREAM, { depth: 2, dark: 0.25 }) +
  [-34, 0, 34].map((x, i) => citrus(x, -27, 15.5, i % 2 ? LEMON : ORANGE, { half: true, ry: 21, cells: 5 })).join('') +
  fill('M-51 -32H51V-27H-51Z', TERRA) +
  line('M-51 -1H51', '#DCB08A', 2);

/** A hammock under vines: lunch was long. */
export function cabana(): string {
  const cloth = curve([
    [-92, -152, true],
    [-52, -108],
    [0, -92],
    [52, -108],
    [92, -152, true],
    [64, -74],
    [0, -44],
    [-64, -74],
  ]);
  const beam = (x: number, y: number, w: number, h: number, turn = 0) =>
    at(x, y, clay(box(-w / 2, -h / 2, w, h, 4), OLIVE, { depth: 3.6, line: 0.4 }), 1, turn);
  return (
    afternoon(210, 14) +
    pair((s) => beam(s * 74, -130, 11, 228)) +
    beam(0, -238, 190, 10) +
    line('M-96 -176L-90 -150M96 -176L90 -150', '#E9C48E', 5) +
    clay(cloth, CREAM, {
      depth: 9,
      line: 0.3,
      inside:
        [-66, -38, -10, 18, 46]
          .map((x, i) =>
            fill(
              `M${x} -170Q${x + 4} -90 ${x * 0.8 + 2} -30H${x * 0.8 + 15}Q${x + 18} -90 ${x + 15} -170Z`,
              i % 2 ? LEMON : ORANGE,
            ),
          )
          .join('') + soft(oval(4, -96, 62, 10), '#8A4A46', 0.3, 6),
    }) +
    line('M-92 -152Q-52 -104 0 -90T92 -152', '#FFFDF2', 4) +
    line(
      Array.from({ length: 15 }, (_, i) => {
        const t = (i - 7) / 8;
        return `M${num(t * 66)} ${num(-44 - t * t * 34)}v13`;
      }).join(''),
      '#FFFDF2',
      3,
    ) +
    clay(puff(-74, -150, 46, 36, 3), ORANGE, { depth: 6, line: 0.3 }) +
    at(
      34,
      -112,
      clay(box(-17, -9, 34, 19, 3), '#7FA83E', { depth: 3 }) + fill('M-14 -6H-1V7H-14ZM1 -6H14V7H1Z', '#FFF8E8'),
      1,
      -18,
    ) +
    pair((s) => beam(s * 100, -134, 14, 268)) +
    beam(0, -266, 226, 13) +
    [-84, -42, 0, 42, 84].map((x) => beam(x, -272, 11, 34)).join('') +
    at(0, -276, bush(216, 24, '#7FA83E', { leaf: 16, seed: 541 })) +
    at(
      0,
      -272,
      bush(222, 44, '#8FB84A', {
        hanging: true,
        leaf: 15,
        seed: 542,
        shape: (x) => 0.3 + 0.7 * Math.abs(Math.sin(x * 5.2 + 0.6)),
      }),
    ) +
    group(
      [-70, -238, fruit(0, 0, 9, LEMON)],
      [-28, -246, fruit(0, 0, 9, '#FF9A3C')],
      [30, -240, fruit(0, 0, 9.5, LEMON)],
      [76, -242, fruit(0, 0, 9, '#FF9A3C')],
      [
        -84,
        -4,
        at(0, -18, bush(38, 26, '#8FB84A', { leaf: 10, seed: 543, flowers: ['#FF7A4A'], count: 7, size: 7 })) +
          pot(32, 24, TERRA),
      ],
    )
  );
}

/** Half an orange against the sun. */
export function parasol(): string {
  const [w, top, hem] = [146, -354, -244];
  const dome = `M${-w} ${hem}C${-w} ${top - 40} ${w} ${top - 40} ${w} ${hem}Q0 ${hem + 30} ${-w} ${hem}Z`;
  const cells = Array.from({ length: 7 }, (_, i) => {
    const [a, b] = [Math.PI * (1 - (i + 0.07) / 7), Math.PI * (1 - (i + 0.93) / 7)];
    const on = (t: number, k: number, corner = false): Point => [
      Math.cos(t) * w * k,
      hem + 8 - Math.sin(t) * 103 * k,
      corner,
    ];
    return clay(
      curve([
        on((a + b) / 2, 0.12, true),
        on(a, 0.7),
        on((a * 2 + b) / 3, 0.82),
        on((a + b * 2) / 3, 0.82),
        on(b, 0.7),
      ]),
      i % 2 ? '#FFA347' : '#FFB458',
      { depth: 5, dark: 0.3 },
    );
  }).join('');
  const fringe = Array.from({ length: 27 }, (_, i) => {
    const t = (i - 13) / 13;
    return `M${num(t * (w - 3))} ${num(hem + 15 * (1 - t * t))}v11`;
  }).join('');
  return (
    soft(oval(30, 4, 150, 24), '#5E3558', 0.26, 9) +
    clay(oval(0, -4, 30, 10), TERRA, { depth: 4, line: 0.35 }) +
    clay(box(-5.5, -312, 11, 308, 4), OLIVE, { depth: 3, line: 0.35 }) +
    line(fringe, LEMON, 5) +
    clay(dome, ORANGE, { depth: 10, line: 0.35 }) +
    fill(
      `M${-w * 0.92} ${hem + 2}C${-w * 0.92} ${top - 24} ${w * 0.92} ${top - 24} ${w * 0.92} ${hem + 2}Q0 ${hem + 28} ${-w * 0.92} ${hem + 2}Z`,
      '#FFF6D8',
    ) +
    cells +
    fill(oval(-60, -308, 18, 7), '#FFFFFF', 0.5) +
    clay(box(-4, top - 6, 8, 17, 3), '#8A9F4A', { depth: 2 }) +
    clay(blade(2, top + 2, 46, 64, 0.4), '#8FB84A', { depth: 3, line: 0.3 }) +
    clay(blade(-2, top + 2, 32, -66, 0.4), '#7FA83E', { depth: 3, line: 0.3 })
  );
}

/** Two kitchen chairs that were taken outside and stayed. */
export const chairs = () =>
  pair((s) => {
    const bar = (x1: number, y1: number, x2: number, y2: number, w = 8, colour = OLIVE) =>
      line(`M${s * x1} ${y1}L${s * x2} ${y2}`, deep(colour, 1), w + 2.4) +
      line(`M${s * x1} ${y1}L${s * x2} ${y2}`, colour, w) +
      line(`M${s * x1 - 1.4} ${y1}L${s * x2 - 1.4} ${y2}`, '#EBC694', 1.8, 0.8);
    const paint = s < 0 ? ORANGE : LEMON;
    return (
      at(s * 98, 0, afternoon(80, 9)) +
      bar(84, -44, 86, -8, 7) +
      bar(100, -48, 98, -140, 8) +
      [-128, -110, -92, -74]
        .map((y, i) =>
          clay(
            poly(
              [
                [s * 99, y - 6],
                [s * 136, y - 2 - i * 0.5],
                [s * 136, y + 10],
                [s * 99, y + 6],
              ],
              4,
            ),
            paint,
            { depth: 3, line: 0.35 },
          ),
        )
        .join('') +
      bar(130, -44, 138, -136, 8) +
      bar(130, -44, 136, 0, 7) +
      clay(
        poly(
          [
            [s * 58, -44],
            [s * 128, -48],
            [s * 136, -34],
            [s * 54, -30],
          ],
          4,
        ),
        OLIVE,
        { depth: 4, line: 0.4 },
      ) +
      clay(
        poly(
          [
            [s * 60, -56],
            [s * 122, -59],
            [s * 130, -42],
            [s * 57, -39],
          ],
          8,
        ),
        CREAM,
        { depth: 5, line: 0.3, inside: gingham(box(s * 96 - 50, -64, 100, 34, 0), paint, 7) },
      ) +
      bar(60, -32, 56, 0, 7) +
      bar(116, -32, 118, 3, 7)
    );
  });

/** A trestle with pizza; the cloth has known many. */
export const table = () => {
  const top = 'M-78 -92H78L88 -66H-88Z';
  const drop = `M-88 -66H88L84 -38${'q-7 9 -14 0'.repeat(12)}Z`;
  return (
    afternoon(130, 12) +
    pair(
      (s) =>
        line(`M${s * 62} -50L${s * 40} 0M${s * 40} -50L${s * 64} 0`, deep(OLIVE, 1), 10) +
        line(`M${s * 62} -50L${s * 40} 0M${s * 40} -50L${s * 64} 0`, OLIVE, 7),
    ) +
    line('M-52 -22H52', OLIVE, 6) +
    clay(drop, CREAM, {
      depth: 5,
      line: 0.25,
      inside: gingham(box(-100, -80, 200, 60, 0), ORANGE, 9) + folds(drop, '#F4D0B0', -80, 22),
    }) +
    clay(top, '#FFF8EA', {
      depth: 3,
      line: 0.25,
      dark: 0.25,
      inside: gingham(box(-100, -100, 200, 40, 0), ORANGE, 9),
    }) +
    clay(oval(-44, -80, 32, 10), OLIVE, { depth: 2.4, line: 0.35 }) +
    clay(oval(-44, -83, 27, 8), '#E9A24E', { depth: 2.4 }) +
    fill(oval(-44, -84, 22, 6), '#FFD978') +
    fill(oval(-54, -85, 4, 2) + oval(-40, -82, 4, 2) + oval(-34, -86, 4, 2), '#EE5A44') +
    fill(blade(-50, -82, 7, 60) + blade(-38, -87, 7, -40), '#6F9E40') +
    clay('M36 -98h10l-1 18h-8Z', '#FFE27A', { depth: 2, dark: 0.3 }) +
    clay('M56 -96h10l-1 18h-8Z', '#FFB45A', { depth: 2, dark: 0.3 })
  );
};

/** Sunflowers in a jug with a beak. */
export const tableFlowers = () =>
  fill(blade(-8, -36, 34, -62, 0.4) + blade(8, -36, 34, 64, 0.4), '#7FA83E') +
  line('M-4 -36L-16 -58M4 -36L18 -58M0 -36V-72', '#6F9E40', 3) +
  sunflower(-18, -60, 17, '#FFA836') +
  sunflower(19, -58, 17) +
  sunflower(0, -72, 18) +
  bloom(1, -47, 9, '#FFFFFF', LEMON) +
  clay(
    curve([
      [-14, -42],
      [10, -42],
      [22, -46],
      [15, -34],
      [20, -16],
      [13, 0],
      [-13, 0],
      [-20, -16],
    ]),
    CREAM,
    { depth: 5, line: 0.35, inside: fill('M-26 -24H26V-14H-26Z', ORANGE) },
  ) +
  line('M-14 -36Q-32 -30 -17 -12', '#EBD2AC', 5);

/** Balusters like jars, a lemon on every post. */
export const railing = () => {
  const jar = (x: number) =>
    clay(
      curve([
        [x - 4, -42],
        [x + 4, -42],
        [x + 5, -34],
        [x + 10, -20],
        [x + 5, -9],
        [x - 5, -9],
        [x - 10, -20],
        [x - 5, -34],
      ]),
      '#F2B48A',
      { depth: 3, line: 0.35 },
    );
  return (
    [-46, -23, 0, 23, 46].map(jar).join('') +
    clay(box(-67, -10, 134, 10, 2), '#EFA274', { depth: 2.6, line: 0.3 }) +
    clay(box(-67, -49, 134, 10, 3), '#F8C8A2', { depth: 2.6, line: 0.3 }) +
    pair(
      (s) =>
        clay(box(s * 65.5 - 7, -50, 14, 50, 2), '#EFA274', { depth: 3, line: 0.35 }) + fruit(s * 65.5, -56, 7, LEMON),
    )
  );
};
