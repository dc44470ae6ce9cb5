/** The fairy tale's shop, terrace and bedroom (style 3): mossy oak, toadstools, jam. Every piece stands on 0,0. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import { at, box, clay, curve, deep, fill, glow, lin, line, oval, type Point, pair, ramp, sample } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, bush, garland, ground, trailing, turned } from '../../room/pottedPlants';
import { toadstool } from './bedroom';
import { frill, log, mossy, toadPot } from './fairyTaleParts';
import { bark, dotted, gingham, glassJar, loveDot, MOSSES, nameCard, rings, strawberry, TALE } from './motifs';

const { oak, ash, berry, moss, cream, apricot } = TALE;

// ---- shop and pavement ----

/** Woven willow. Something always looks over it. */
export function willowFence(w: number): string {
  const count = Math.round(w / 24);
  const step = w / count;
  const stakes = Array.from({ length: count + 1 }, (_, i) =>
    slab(-w / 2 + Math.max(4, Math.min(w - 4, i * step)), 0, 7, 36 + ((i * 5) % 3) * 4, i % 2 ? ash : oak, 3),
  ).join('');
  const wands = [-7, -15, -23, -30]
    .map((y, row) => {
      const d = `M${-w / 2} ${y}${Array.from({ length: count }, (_, i) => `q${step / 2} ${(i + row) % 2 ? 5 : -5} ${step} 0`).join('')}`;
      return line(d, deep(oak, 0.8), 6.6) + at(0, -0.8, line(d, [ash, oak][row % 2], 4.4));
    })
    .join('');
  const guests = [-0.42, -0.21, 0.02, 0.24, 0.43]
    .map((k, i) =>
      at(
        w * k,
        2,
        i % 2
          ? at(0, 0, toadstool(11, i === 1 ? berry : apricot)) + flower('daisy', 16, -7, 6)
          : garland(
              [
                [-36, -10],
                [-10, -30],
                [14, -24],
                [38, -34],
              ],
              {
                leaf: 11,
                count: 12,
                greens: MOSSES,
                flowers: ['rose', 'daisy'],
                r: 7,
                each: 3,
                colours: [berry, '#FFFDF7'],
              },
            ),
      ),
    )
    .join('');
  return ground(w, 0.2) + stakes + wands + guests;
}

/** A computer that grew ripe on a sunny desk. */
export const berryTill = () =>
  ground(56, 0.25) +
  slab(0, 0, 54, 11, cream, 4) +
  [-18, -9, 0, 9, 18].map((x, i) => stud(x, -5.5, 2.8, [berry, apricot, moss][i % 3])).join('') +
  slab(0, -10, 14, 7, oak, 2) +
  body('M0 -16C-16 -16 -28 -30 -27 -43Q-25 -54 -10 -53H10Q25 -54 27 -43C28 -30 16 -16 0 -16Z', berry, {
    inside: [
      [-22, -34],
      [22, -34],
      [-12, -20],
      [12, -20],
    ]
      .map(([x, y]) => fill(oval(x, y, 1.3, 2), '#FFE59A'))
      .join(''),
  }) +
  fill(box(-18, -48, 36, 23, 8), lin(['#5E4A62', '#9A7A8E'])) +
  pair((side) => fill(oval(side * 7, -38, 2.2, 3), '#FFF6EA')) +
  line('M-4 -32q4 4 8 0', '#FFF6EA', 2) +
  [-56, -20, 20, 56].map((turn) => blade(0, -51, 15, turn, moss, 0.6)).join('');

/** A heart-shaped cake tin full of flowers, and a card: for once, somebody sends them to her. */
export const cakeTin = () => {
  const cone = 'M-31 -48L31 -48L7 -2Q0 2 -7 -2Z';
  return (
    ground(40, 0.25) +
    at(
      0,
      -36,
      bunch('eustoma', {
        w: 68,
        h: 52,
        r: 12,
        count: 8,
        leaves: 9,
        colours: ['#FFB98A', '#FF8E8A', '#FFF3DC'],
        seed: 5,
      }),
    ) +
    body(cone, cream, { inside: gingham(cone, berry, 6) }) +
    body('M-31 -48Q-16 -38 0 -45Q16 -38 31 -48L24 -36Q0 -28 -24 -36Z', '#FFFDF7') +
    at(-3, -22, body('M-2 0Q-15 -9 -16 1Q-15 8 -2 3L-6 16L0 12L6 16L2 3Q15 8 16 1Q15 -9 2 0Z', berry)) +
    nameCard(24, -14, 8, '#C23D63')
  );
};

export const roseJam = () =>
  arranged(
    'rose',
    { w: 66, h: 44, r: 11.5, count: 7, leaves: 8, colours: ['#FF8E5E', '#EE4560', '#FFC08A'], seed: 4 },
    38,
    glassJar(
      38,
      36,
      fill(box(-22, -24, 44, 28, 0), lin(['#CFEFF2', '#A9DDE8'])) +
        line('M-8 -36L2 -4M0 -36L-4 -4M8 -36L-2 -4', '#6FA645', 2.4),
    ) +
      frill(-39, 42, 7) +
      at(0, -14, slab(0, 8, 25, 16, cream, 3) + loveDot(0, 0, 5)),
  );

/** Lilies in the watering can: they like to sit at the source. */
export const canLilies = () =>
  arranged(
    'lily',
    { w: 76, h: 86, r: 17.5, count: 6, leaves: 10, colours: ['#FFE9D6', '#FFFFFF', '#FFC9B8'], seed: 8 },
    52,
    line('M17 -44Q36 -44 31 -24Q28 -12 18 -12', ramp(moss).deep, 6.5) +
      line('M17 -44.6Q35 -44 30.4 -24.4Q28 -12.6 18 -12.6', moss, 4.2) +
      rod('M-14 -14L-33 -46', moss, 6) +
      at(-34, -48, body('M-5 4H5L10 -5H-10Z', apricot), 1, -32) +
      turned(
        42,
        52,
        [
          [1, 0],
          [0.8, 1],
        ],
        moss,
        [
          [-8, -36],
          [8, -26],
          [-6, -14],
          [10, -42],
          [11, -9],
        ]
          .map(([x, y]) => flower('daisy', x, y, 5))
          .join(''),
      ) +
      slab(0, -48, 36, 5, cream, 2),
    62,
  );

/** A cupcake whose cream is ranunculus. */
export const cupcake = () =>
  ground(36, 0.22) +
  at(
    0,
    -17,
    bunch('ranunculus', { w: 50, h: 36, r: 11, count: 7, leaves: 4, colours: ['#FF9DA8', '#FFE3C9', '#FF8C7A'] }),
  ) +
  strawberry(0, -62, 7) +
  body('M-20 -21H20L13 0H-13Z', berry, {
    inside: [-15, -9, -3, 3, 9, 15].map((x) => line(`M${x} -21L${x * 0.66} 0`, '#FFFFFF', 2.2, 0.8)).join(''),
  }) +
  body(`M-22 -23H22V-18${'q-3.7 6 -7.34 0'.repeat(6)}Z`, cream);

/** An apple tree with a door, and a pumpkin in case somebody misses the last tram. */
export const appleDoor = () =>
  at(
    -13,
    0,
    ground(54) +
      body('M-11 -52Q-9 -20 -20 0H20Q9 -20 11 -52Z', oak, { inside: bark(30, 50) }) +
      body(box(-7, -24, 14, 24, [7, 7, 0, 0]), berry) +
      stud(3.6, -10, 1.4, apricot) +
      bush(
        [
          [-16, -62, 17, 15],
          [17, -62, 17, 15],
          [0, -82, 22, 20],
        ],
        '#7FB54E',
        6,
      ) +
      [
        [-20, -62],
        [-6, -78],
        [10, -90],
        [18, -66],
        [2, -60],
        [-10, -94],
      ]
        .map(([x, y]) => ball(x, y, 5.4, '#EE4560') + line(`M${x} ${y - 5}l1.5 -4`, oak, 1.6))
        .join(''),
  ) +
  at(
    29,
    6,
    ground(38) +
      [
        [-11, 10],
        [11, 10],
        [0, 11],
      ]
        .map(([x, rx]) => ball(x, -14, rx, '#F7963E', 14))
        .join('') +
      rod('M0 -27Q0 -34 6 -36', '#6FA645', 4) +
      blade(2, -28, 15, 66, moss, 0.7) +
      line('M2 -30q-10 -8 -14 0q-1 5 4 4', '#8DB84E', 1.8),
  );

/** A tower of pockets: every landing serves strawberries. */
export const berryTower = () =>
  ground(54) +
  turned(
    52,
    76,
    [
      [0.62, 0],
      [0.86, 0.3],
      [1, 0.62],
      [0.72, 0.9],
      [0.8, 1],
    ],
    '#E08A62',
    glow(-10, -50, 18, '#FFD0A8', 0.6),
  ) +
  slab(0, -70, 46, 8, '#EDA07A', 4) +
  at(
    0,
    -74,
    bush([[0, -6, 22, 13]], '#7FB54E', 5) +
      [-50, -20, 16, 48].map((turn) => blade(0, -4, 25, turn, '#8DB84E', 0.7)).join('') +
      flower('camellia', -8, -18, 6, '#FFFFFF') +
      flower('camellia', 12, -11, 5.5, '#FFFFFF'),
  ) +
  [
    [-20, -50],
    [18, -46],
    [-4, -28],
  ]
    .map(([x, y], i) =>
      at(
        x,
        y,
        [-60, 0, 60].map((turn) => blade(0, -1, 14, turn, MOSSES[i], 0.75)).join('') +
          body('M-11 -2H11Q9 10 0 10Q-9 10 -11 -2Z', '#EDA07A') +
          strawberry(i % 2 ? 6 : -6, 0, 6.4),
      ),
    )
    .join('') +
  strawberry(-23, -74, 7) +
  strawberry(22, -72, 7) +
  strawberry(2, -72, 6);

/** Hollow logs with geraniums, and a cat who is not for sale. */
export const logBoxes = () =>
  pair((side) =>
    at(
      side * 97,
      0,
      at(
        0,
        -19,
        bunch('geranium', {
          w: 112,
          h: 33,
          r: 10.5,
          count: 9,
          leaves: 10,
          seed: side + 5,
          colours: side < 0 ? ['#F0486A', '#FF8E5E'] : ['#FF8E5E', '#FFC08A'],
        }),
      ) +
        log(96, 22) +
        rings(side * 47, -11, 8, 11) +
        loveDot(0, -10, 6),
    ),
  ) +
  ball(0, -15, 33, '#F2A45A', 14) +
  line('M-14 -27q4 5 3 10M-3 -29q3 5 2 10M9 -28q2 4 1 9', '#D9803A', 3, 0.8) +
  at(
    -24,
    -16,
    fill('M-12 -5L-11 -17L-3 -10ZM12 -5L11 -17L3 -10Z', '#E8934A') +
      ball(0, 0, 13, '#F7B36E', 11) +
      line('M-7 0q2.6 3 5 0M3 0q2.6 3 5 0', '#6B3E34', 1.6) +
      fill(oval(0.4, 3.4, 1.7, 1.2), '#E8607A') +
      pair((side) => line(`M${side * 9} 4h${side * 8}`, '#FFF3E2', 1)),
  ) +
  line('M30 -9Q40 -1 20 -2.4Q8 -1 -4 -3', '#E8934A', 7);

// ---- terrace ----

/** Steps for somebody who hops. */
export const stumpSteps = () =>
  ground(92) +
  [
    [-30, 50, 36],
    [0, 33, 36],
    [30, 16, 36],
  ]
    .map(([x, h, w]) => at(x, 0, slab(0, 0, w, h, oak, 5, { inside: bark(w, h) }) + rings(0, -h, w / 2 + 1, 6.5)))
    .join('') +
  at(-37, -50, arranged('pansy', { w: 26, h: 17, r: 6, count: 4, leaves: 4 }, 9, toadPot(18, 11), 8)) +
  at(37, -16, arranged('poppy', { w: 26, h: 24, r: 6.6, count: 4, leaves: 5 }, 10, toadPot(18, 12), 8)) +
  at(-12, 2, toadstool(7, berry)) +
  mossy(14, 1, 26);

/** A strawberry for bare feet. */
export const berryMat = () => {
  const fruit = curve([
    [-46, -20],
    [-34, -34],
    [-4, -36],
    [32, -28],
    [64, -17],
    [34, -6],
    [-6, -1],
    [-36, -6],
  ]);
  return (
    glow(2, -16, 74, '#4A2334', 0.26, 20) +
    clay(fruit, berry, {
      depth: 3,
      inside: [
        [-26, -26],
        [-26, -12],
        [-6, -30],
        [-6, -18],
        [-6, -7],
        [16, -26],
        [16, -12],
        [36, -18],
        [50, -17],
      ]
        .map(([x, y]) => fill(oval(x, y, 3, 1.5), '#FFE59A'))
        .join(''),
    }) +
    [[-160], [-125], [-90], [-50], [-20]]
      .map(([turn]) => at(-40, -19, `<g transform="scale(1 .5)">${blade(0, 0, 30, turn, moss, 0.6)}</g>`))
      .join('') +
    [[60], [100], [140]]
      .map(([turn]) => at(-44, -19, `<g transform="scale(1 .5)">${blade(0, 0, 18, turn, '#A9CF72', 0.6)}</g>`))
      .join('') +
    line('M-44 -19Q-56 -22 -64 -17', '#6FA645', 4)
  );
};

// ---- bedroom ----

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
