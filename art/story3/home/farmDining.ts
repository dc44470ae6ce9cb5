/** The citrus farm's dining place: a long lunch on the roof. Pieces stand on 0,0. */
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
  num,
  oval,
  type Point,
  pair,
  poly,
  random,
  soft,
} from '../../kit';
import { afternoon, blade, bush, fruit, group, tuft } from '../../room/gardenPlants';
import { CREAM, crate, gingham, IRON, LEMON, OLIVE, ORANGE, sunflower, TERRA } from './farm';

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

/** A milk can of sunflowers and a herb for every pasta. */
export const flowers = () =>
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

const CLAY = '#E08A58';

/** A clay grill like a hedgehog: its spines are skewers. */
export function grill(): string {
  const next = random(5);
  const row = (k: number, count: number, l: number) =>
    Array.from({ length: count }, (_, i) => {
      const a = ((-74 + (i * 176) / (count - 1) + next() * 5) * Math.PI) / 180;
      const [x, y] = [6 + Math.sin(a) * 58 * k, -46 - Math.cos(a) * 48 * k];
      return fill(
        blade(x, y, l * (0.9 + next() * 0.25), (a * 180) / Math.PI - 4, 0.24),
        ['#8F4A35', '#B5603D', '#D9814F', '#F0A772'][(i * 3) % 4],
      );
    }).join('');
  const body = curve([
    [-64, -18],
    [-60, -44],
    [-40, -72],
    [-6, -92],
    [34, -86],
    [58, -54],
    [58, -20],
    [40, -4],
    [-30, -4],
  ]);
  const face = curve([
    [-76, -30],
    [-60, -46],
    [-38, -60],
    [-20, -40],
    [-22, -14],
    [-46, -8],
    [-64, -18],
  ]);
  /** Stuck into the back, to the left: at the right they would reach under the parasol. */
  const skewer = (turn: number, colours: string[]) =>
    at(
      4,
      -46,
      line('M0 -50V-116', '#E9C48E', 3) +
        colours.map((c, i) => clay(oval(0, -69 - i * 12, 7.5, 6.5), c, { depth: 2.4 })).join(''),
      1,
      turn,
    );
  return (
    afternoon(130, 12) +
    [-38, -10, 20, 44].map((x) => clay(oval(x, -4, 13, 8), deep(CLAY, 0.5), { depth: 3 })).join('') +
    row(0.96, 27, 30) +
    clay(body, CLAY, { depth: 10, line: 0.35, inside: soft(oval(22, -20, 40, 12), '#8F4A35', 0.35, 8) }) +
    row(0.8, 23, 25) +
    row(0.6, 17, 22) +
    clay(`M-8 -10V-30C-8 -62 46 -62 46 -30V-10Z`, '#FFE3C0', { depth: 4, line: 0.3 }) +
    fill('M0 -10V-29C0 -53 38 -53 38 -29V-10Z', lin(['#5A2A35', '#8A3A35'])) +
    glow(19, -20, 24, '#FF9A3C', 0.95, 18) +
    fill('M7 -11Q4 -26 13 -34Q13 -24 18 -28Q20 -40 26 -44Q24 -30 31 -26Q35 -18 30 -11Z', '#FF8B2E') +
    fill('M13 -11Q12 -22 18 -24Q20 -32 23 -32Q23 -22 26 -20Q27 -14 24 -11Z', '#FFE26A') +
    skewer(-47, ['#F2604F', '#8FC85A', '#FFC93C', '#F2604F']) +
    skewer(-26, ['#FFC93C', '#E9875A', '#8FC85A', '#E9875A']) +
    skewer(-5, ['#8FC85A', '#F2604F', '#FFC93C', '#8FC85A']) +
    clay(face, '#F3BE8C', { depth: 7, line: 0.3 }) +
    clay(oval(-76, -32, 7.5, 6.5), '#4A2E3C', { depth: 2.4 }) +
    fill(oval(-78, -34.5, 2.4, 1.8), '#FFFFFF', 0.9) +
    fill(oval(-50, -38, 5, 6), '#4A2E3C') +
    fill(oval(-51.8, -40.4, 2), '#FFFFFF') +
    glow(-42, -24, 10, '#FF7F6A', 0.7) +
    line('M-66 -21q8 7 16 1', '#8F4A35', 2.6) +
    clay(oval(-28, -58, 9, 9), '#F3BE8C', { depth: 3, line: 0.3 }) +
    group([52, -70, fruit(0, 0, 10, '#FFD23C')])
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
      bar(100, -48, 98, -128, 8) +
      [-117, -102, -87, -72]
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
      bar(130, -44, 138, -124, 8) +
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
      inside: gingham(box(-100, -80, 200, 60, 0), '#5E9A3A', 9) + folds(drop, '#CFE0B0', -80, 22),
    }) +
    clay(top, '#FFF8EA', {
      depth: 3,
      line: 0.25,
      dark: 0.25,
      inside: gingham(box(-100, -100, 200, 40, 0), '#5E9A3A', 9),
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
