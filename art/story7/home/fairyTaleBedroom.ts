/** The fairy tale's bedroom: a nest of clover under strawberries. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  box,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  line,
  oval,
  type Point,
  pair,
  puff,
  ramp,
  sample,
} from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, bush, garland, ground, trailing, turned } from '../../room/pottedPlants';
import { streetView } from './bedroom';
import {
  dotted,
  frill,
  gingham,
  glassJar,
  log,
  loveDot,
  MOSSES,
  rings,
  strawberry,
  TALE,
  toadstool,
} from './fairyTale';
import { foldedEdge, QUILT } from './motifs';

const { oak, ash, berry, moss, cream, apricot } = TALE;

export const acornWindow = () => {
  const pane = curve([
    [-60, -12, true],
    [-64, -90],
    [-46, -146],
    [0, -182],
    [46, -146],
    [64, -90],
    [60, -12, true],
  ]);
  return (
    at(5, 6, fill(pane, '#7A3F5E', 0.16)) +
    clip(pane, at(0, -12, streetView(130, 176)) + fill('M-40 -190L-14 -190L-54 -8L-80 -8Z', '#FFFFFF', 0.3)) +
    line(`${pane}M0 -12V-180M-62 -84H62`, ramp(oak).deep, 10) +
    line(`${pane}M0 -12V-180M-62 -84H62`, oak, 7) +
    garland(
      [
        [-66, -60],
        [-58, -126],
        [-28, -172],
        [6, -186],
      ] as Point[],
      { leaf: 13, count: 16, greens: [moss, '#A9CF72'], flowers: ['rose'], r: 7, each: 4, colours: [berry] },
    ) +
    slab(0, 0, 148, 13, ash, 6)
  );
};

/** Flags, berries and jars of fireflies: every evening is a small fair. */
export function berryBunting(): string {
  const arc = (from: number, to: number, drop: number): Point[] => [
    [from, -146],
    [from + (to - from) * 0.25, -146 + drop * 0.75],
    [(from + to) / 2, -146 + drop],
    [from + (to - from) * 0.75, -146 + drop * 0.75],
    [to, -146],
  ];
  const flags = (from: number, to: number, drop: number, first: number) =>
    sample(arc(from, to, drop), 6, 0.12, 0.88)
      .map(([x, y], i) => {
        const d = 'M-13 -1H13L0 29Z';
        const colour = [berry, cream, apricot, moss][(i + first) % 4];
        return at(
          x,
          y,
          body(d, colour, {
            inside: colour === cream ? gingham(d, berry, 5) : i % 2 ? loveDot(0, 8, 5, '#FFF6EA') : dotted(24, 26, 2),
          }),
          1,
          (i - 2.5) * -5,
        );
      })
      .join('');
  const jar = (x: number, y: number) =>
    line(`M${x} -146V${y - 28}`, '#C99B62', 2) +
    glow(x, y - 10, 34, '#FFE48C', 0.8) +
    at(
      x,
      y,
      glassJar(
        23,
        29,
        [
          [-4, -10],
          [4, -18],
          [3, -7],
          [-5, -20],
        ]
          .map(([a, b]) => glow(a, b, 5, '#FFD53D', 1) + fill(oval(a, b, 1.6), '#FFFFFF'))
          .join(''),
      ) + frill(-32, 25, 6),
    );
  const leaves = {
    leaf: 15,
    count: 22,
    greens: MOSSES,
    flowers: ['rose', 'daisy'] as const,
    r: 8,
    each: 4,
    colours: [berry, '#FFFDF7', '#FF9F6E'],
  };
  return (
    flags(-132, 0, 44, 0) +
    flags(0, 132, 44, 2) +
    garland(arc(-132, 0, 36), leaves) +
    garland(arc(0, 132, 36), leaves) +
    [
      [-98, -118],
      [-34, -118],
      [34, -118],
      [98, -118],
    ]
      .map(([x, y]) => strawberry(x, y, 8))
      .join('') +
    jar(-132, -56) +
    jar(0, -42) +
    jar(132, -56) +
    [-132, 0, 132].map((x) => flower('poppy', x, -146, 13)).join('')
  );
}

/** A teacup hangs from the ceiling and drips strawberries. */
export const hangingCup = () =>
  line('M0 -155L-25 -108M0 -155L25 -108', '#C99B62', 2.2) +
  stud(0, -152, 4, apricot) +
  at(
    0,
    -104,
    bush([[0, -5, 25, 12]], '#7FB54E', 3) +
      flower('camellia', -12, -13, 6, '#FFFFFF') +
      flower('camellia', 10, -15, 6, '#FFFFFF'),
  ) +
  at(0, -94, trailing(52, 62, 7, MOSSES)) +
  line('M25 -98q18 -2 13 12q-5 10 -17 6', berry, 5) +
  at(
    0,
    -72,
    turned(
      58,
      36,
      [
        [0.4, 0],
        [0.8, 0.24],
        [1, 1],
      ],
      cream,
      loveDot(0, -18, 8) + dotted(60, 34, 2, '#F2A7B4'),
    ) + slab(0, -32, 62, 5, berry, 2),
  ) +
  [
    [-26, -62, 8],
    [-9, -50, 8.5],
    [12, -56, 8],
    [27, -66, 7.5],
    [3, -30, 7.5],
    [-18, -30, 7],
  ]
    .map(([x, y, r]) => line(`M${x} ${y}V${y - 18}`, '#6FA645', 1.6) + strawberry(x, y, r))
    .join('');

/** A young tree that holds coats. The owl is real. */
export const coatTree = () =>
  ground(60) +
  line('M0 -2V-190M0 -110Q20 -118 26 -140M0 -130Q-22 -138 -27 -164M0 -166Q14 -172 19 -192', deep(oak, 0.8), 10) +
  line('M-1 -2V-190M-1 -110Q19 -118 25 -140M-1 -130Q-23 -138 -28 -164M-1 -166Q13 -172 18 -192', oak, 7) +
  line('M0 -8L-20 0M0 -8L20 0', oak, 8) +
  bush(
    [
      [0, -197, 17, 11],
      [21, -190, 12, 9],
      [-27, -168, 10, 7],
    ],
    moss,
    4,
  ) +
  body('M15 -138Q25 -146 34 -138L39 -72Q25 -64 9 -72Z', apricot, {
    inside: line('M24 -140V-68', '#D97E2A', 2) + [[-116], [-100], [-84]].map(([y]) => stud(27, y, 2, cream)).join(''),
  }) +
  body('M16 -137Q25 -128 33 -137L30 -122Q25 -118 19 -122Z', '#F7B968') +
  body('M-40 -152Q-40 -168 -27 -168Q-14 -168 -14 -152Z', berry, {
    inside: [
      [-32, -158],
      [-23, -161],
      [-21, -154],
    ]
      .map(([x, y]) => fill(oval(x, y, 2.2), '#FFF6EA'))
      .join(''),
  }) +
  slab(-27, -149, 34, 5, cream, 2) +
  at(
    -3,
    -92,
    body('M-12 8Q-15 -18 0 -19Q15 -18 12 8Q0 14 -12 8Z', '#C79A68') +
      fill(oval(0, 2, 8, 8), cream) +
      fill('M-12 -18L-4 -17L-11 -9ZM12 -18L4 -17L11 -9Z', '#A97C52') +
      pair((side) => fill(oval(side * 5, -9, 5), '#FFFDF7') + fill(oval(side * 4.4, -9, 2.2), '#4A2E3C')) +
      fill('M-2 -6H2L0 -1Z', apricot),
  ) +
  slab(-2, -78, 26, 5, oak, 2) +
  at(-17, 1, toadstool(7, berry));

/** One leaf, large enough for two pairs of slippers. */
export const leafRug = () => {
  const left: Point[] = [
    [-140, -24, true],
    [-104, -42],
    [-50, -52],
    [20, -51],
    [90, -42],
    [142, -20, true],
  ];
  const right: Point[] = [
    [90, -8],
    [20, -1],
    [-50, -2],
    [-104, -10],
  ];
  return (
    glow(4, -22, 158, '#4A2334', 0.28, 30) +
    line('M-138 -24Q-148 -22 -150 -14', '#6FA645', 6) +
    clay(curve([...left, ...right]), moss, {
      depth: 4,
      inside:
        fill(
          curve([
            ...left.map(([x, y, c]): Point => [x * 0.9, -25 + (y + 25) * 0.78, c]),
            ...right.map(([x, y]): Point => [x * 0.9, -25 + (y + 25) * 0.78]),
          ]),
          '#B5D884',
        ) +
        line(
          `M-138 -24Q0 -30 136 -21${[-92, -56, -18, 20, 58, 94].map((x) => `M${x} -26L${x + 26} -44M${x} -26L${x + 24} -9`).join('')}`,
          '#F0FADB',
          3,
        ),
    }) +
    at(
      92,
      -24,
      `<g transform="scale(1 .6)">${ball(0, 0, 15, berry, 13)}${[
        [-6, -4],
        [5, -5],
        [-3, 6],
        [7, 4],
      ]
        .map(([x, y]) => fill(oval(x, y, 2.6), '#5B3A3E'))
        .join('')}${ball(-15, 0, 6, '#5B3A3E')}${line('M-13 0H14', '#5B3A3E', 1.6)}</g>`,
    )
  );
};

/** She sleeps in a pea pod that has found a headboard of clover. */
export const nestBed = () =>
  ground(220, 0.42) +
  pair((side) => rod(`M${side * 98} 0Q${side * 104} -90 ${side * 88} -138`, oak, 12)) +
  bush(
    [
      [-72, -134, 40, 34],
      [-28, -156, 44, 34],
      [24, -158, 44, 34],
      [72, -134, 40, 34],
    ],
    moss,
    4,
  ) +
  [
    [-84, -134],
    [-52, -162],
    [-16, -172],
    [22, -172],
    [56, -160],
    [84, -130],
    [-30, -140],
    [34, -142],
  ]
    .map(([x, y], i) =>
      flower((['daisy', 'rose', 'poppy'] as const)[i % 3], x, y, 10, ['#FFFDF7', berry, '#FF9F6E'][i % 3]),
    )
    .join('') +
  clay(box(-102, -92, 204, 70, 16), cream, { depth: 7 }) +
  clay(
    curve([
      [-112, -40, true],
      [-100, -4],
      [0, 2],
      [100, -4],
      [112, -40, true],
      [60, -30],
      [0, -27],
      [-60, -30],
    ]),
    oak,
    { depth: 6, inside: line('M-100 -24Q0 -8 100 -24M-94 -12Q0 2 94 -12', deep(oak, 0.9), 2.4, 0.5) },
  ) +
  at(-104, 1, toadstool(12, berry)) +
  at(106, 1, toadstool(9, '#F2A03C'));

export const berryPillows = () =>
  pair((side) =>
    at(
      side * 46,
      -24,
      clay(puff(-42, -24, 84, 46, 4), cream, { depth: 7 }) +
        [-22, 0, 22].map((x) => fill(oval(x, -1, 3.4), berry, 0.7)).join(''),
      1,
      side * 3,
    ),
  ) +
  at(
    0,
    -13,
    clay(heart(0, -2, 25), berry, {
      depth: 5,
      inside: [
        [-10, -8],
        [2, -4],
        [11, -9],
        [-4, 5],
        [6, 7],
      ]
        .map(([x, y]) => fill(oval(x, y, 1.5, 2.4), '#FFE59A'))
        .join(''),
    }) + [-50, 0, 50].map((turn) => blade(0, -14, 13, turn, moss, 0.7)).join(''),
  );

export const patchQuilt = () => {
  const colours = ['#F7B7A8', '#FFE3B0', berry, '#CFE0A2', cream, '#F2A03C'];
  const patches = Array.from({ length: 36 }, (_, i) => {
    const [x, y] = [-112 + (i % 9) * 25, -92 + Math.floor(i / 9) * 25];
    return (
      fill(box(x, y, 25, 25, 0), colours[(i * 5 + Math.floor(i / 9)) % 6]) +
      (i % 3 === 0
        ? flower('daisy', x + 12, y + 12, 6)
        : i % 5 === 1
          ? fill(heart(x + 12, y + 13, 6), '#FFFFFF', 0.9)
          : '')
    );
  });
  return (
    clay(QUILT, '#F7B7A8', {
      depth: 8,
      inside:
        patches.join('') +
        line(
          Array.from({ length: 9 }, (_, i) => `M${-112 + i * 25} -95V10`).join('') +
            [0, 1, 2, 3].map((i) => `M-115 ${-92 + i * 25}H115`).join(''),
          '#FFFFFF',
          1.8,
          0.8,
          'stroke-dasharray="4 4"',
        ),
    }) + foldedEdge(cream, berry)
  );
};

/** A beehive for a night table: the best place for a good hum. */
export const hiveTable = () =>
  ground(58) +
  [0, 1, 2, 3, 4].map((i) => slab(0, -i * 10, [46, 52, 50, 44, 34][i], 12, i % 2 ? '#F7C766' : '#F2B64A', 6)).join('') +
  fill(box(-7, -17, 14, 14, [7, 7, 2, 2]), '#7A4A2E') +
  loveDot(0, -30, 5) +
  slab(0, -51, 62, 9, oak, 4) +
  [
    [22, -34, 1],
    [-24, -24, -1],
  ]
    .map(([x, y, side]) =>
      at(
        x,
        y,
        ball(0, 0, 4.6, '#FFD24A', 3.8) +
          line('M-1 -3V3M1.6 -3V3', '#6E4A3A', 1.4) +
          fill(oval(-side, -5, 3.6, 2.6), '#FFFFFF', 0.95),
      ),
    )
    .join('');

/** A night cup: cocoa below, blossoms above. */
export const nightTeapot = () =>
  ground(52, 0.2) +
  at(
    -6,
    -27,
    bunch('camellia', {
      w: 52,
      h: 46,
      r: 11.5,
      count: 5,
      leaves: 8,
      colours: ['#FFE3C9', '#FFB3A8', '#FFFBF2'],
      seed: 5,
    }),
  ) +
  at(
    -6,
    0,
    turned(
      36,
      30,
      [
        [0.7, 0],
        [1, 0.4],
        [0.72, 1],
      ],
      apricot,
      dotted(34, 30, 2.6),
    ) + line('M-17 -22Q-29 -20 -25 -10Q-22 -5 -15 -7', apricot, 4),
  ) +
  at(
    22,
    0,
    glassJar(16, 19, fill(box(-9, -11, 18, 13, 0), '#FFF3E2') + glow(0, -13, 8, '#FFC83D', 1)) +
      fill('M0 -18Q4 -12 0 -9Q-4 -12 0 -18Z', '#FF9A2E'),
  );

/** Daisies in a hollow log, with a tenant. */
export const daisyLog = () =>
  at(0, -17, bunch('daisy', { w: 108, h: 36, r: 8.6, count: 11, leaves: 15, seed: 8 })) +
  log(96, 21) +
  pair((side) => rings(side * 47, -10.5, 7, 10.5)) +
  at(-14, -10, loveDot(0, 0, 5)) +
  at(
    18,
    0,
    `<g transform="scale(.62)">${body('M-16 0Q-18 -5 -10 -6L10 -6Q12 -8 12 -17Q12 -22 16 -22Q21 -21 20 -12Q19 0 8 0Z', cream)}${ball(-2, -14, 12, apricot)}${line(oval(-2, -14, 6), '#C9702A', 2.4)}${line('M14 -21L12 -29M17 -21L20 -28', '#D9A98A', 1.8)}</g>`,
  );

/** A rain boot; its twin is still dancing. */
export const rainBoot = () =>
  arranged(
    'eustoma',
    { w: 66, h: 62, r: 12.5, count: 7, leaves: 8, colours: ['#FFB98A', '#FFE3C9', '#FF9DA8'], seed: 3 },
    66,
    at(
      -6,
      0,
      body('M-16 -66H16L17 -30Q34 -28 36 -10Q36 0 30 0H-14Q-18 0 -17 -8Z', berry, {
        inside: [
          [-6, -54],
          [8, -44],
          [-7, -32],
          [6, -20],
          [22, -15],
          [-6, -10],
        ]
          .map(([x, y]) => fill(oval(x, y, 3.6), '#FFF6EA'))
          .join(''),
      }) +
        slab(10, 1, 54, 7, cream, 3) +
        slab(0, -60, 38, 8, cream, 4),
    ),
    52,
  );

/** Hyacinths in acorn cups. */
export const acornHyacinths = () =>
  [
    [-13, -3, 3, '#F58DB6'],
    [14, 1, 5, '#FFF3E2'],
  ]
    .map(([x, y, seed, colour]) =>
      at(
        x as number,
        y as number,
        arranged(
          'hyacinth',
          { w: 34, h: 46, r: 8, count: 2, leaves: 6, seed: seed as number, colours: [colour as string, '#F2A08A'] },
          18,
          body('M-13 -16H13Q14 -4 0 0Q-14 -4 -13 -16Z', '#E0A868') +
            body('M-16 -14Q-16 -22 0 -22Q16 -22 16 -14Q0 -9 -16 -14Z', oak, {
              inside: line(
                'M-14 -17L-6 -11M-6 -21L4 -11M4 -21L13 -13M14 -17L6 -11M6 -21L-4 -11M-4 -21L-13 -13',
                deep(oak, 0.9),
                1.3,
                0.7,
              ),
            }),
          24,
        ),
      ),
    )
    .join('');
