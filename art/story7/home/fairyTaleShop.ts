/** The fairy tale's shop: a log for a counter and a jam jar to look into. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import { at, box, clay, clip, curve, deep, fill, glow, heart, lin, line, mix, oval, pair, ramp } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, bush, garland, ground, turned } from '../../room/pottedPlants';
import { bark, frill, gingham, glassJar, log, loveDot, MOSSES, rings, strawberry, TALE, toadstool } from './fairyTale';
import { nameCard } from './motifs';

const { oak, ash, berry, moss, cream, apricot } = TALE;

/** A jar of jam as tall as a person: summer, preserved. */
export const jamJar = () => {
  const glass = 'M-50 -214Q-62 -206 -62 -190V-22Q-62 0 -42 0H42Q62 0 62 -22V-190Q62 -206 50 -214Z';
  return (
    ground(126) +
    fill(glass, lin(['#FFFFFF', '#E3F4F6']), 0.85) +
    clip(
      glass,
      glow(-10, -120, 80, '#FFFFFF', 0.9) +
        at(0, -60, bunch('poppy', { w: 112, h: 128, r: 13, count: 8, leaves: 9 })) +
        at(
          0,
          -54,
          bunch('peony', { w: 116, h: 70, r: 17, count: 8, leaves: 9, colours: ['#FF9DBB', '#F4719B', '#FFC3D4'] }),
        ) +
        fill(box(-70, -58, 140, 70, 0), lin([mix(berry, '#FFFFFF', 0.15), berry])) +
        [
          [-38, -36],
          [-12, -22],
          [16, -40],
          [40, -24],
          [-30, -8],
          [26, -6],
        ]
          .map(([x, y]) => fill(heart(x, y, 9), deep(berry, 0.6)) + fill(oval(x - 3, y - 4, 2, 1.4), '#FFFFFF', 0.7))
          .join('') +
        fill('M-48 -200Q-56 -120 -50 -30H-40Q-46 -120 -38 -200Z', '#FFFFFF', 0.75),
    ) +
    line(glass, '#BFDDE2', 4, 0.9) +
    body(`M-58 -246Q0 -256 58 -246L66 -208${'q-6.6 9 -13.2 0'.repeat(10)}Z`, cream, {
      inside:
        Array.from({ length: 8 }, (_, i) => fill(box(-70 + i * 18, -260, 9, 60, 0), berry, 0.5)).join('') +
        fill(box(-70, -236, 140, 9, 0), berry, 0.4),
    }) +
    slab(0, -214, 118, 7, oak, 3) +
    at(0, -31, slab(0, 15, 66, 30, cream, 5) + flower('rose', -16, 0, 9) + line('M0 -4H22M0 4H16', berry, 2.6, 0.8)) +
    at(-56, 2, toadstool(11, '#F2A03C'))
  );
};

/** A log for a counter; a snail minds the till's end. */
export const logCounter = () =>
  ground(218) +
  body(box(-96, -78, 192, 78, 14), oak, {
    inside: [-70, -34, 8, 48, 80]
      .map((x, i) => line(`M${x} -74Q${x + (i % 2 ? 6 : -6)} -40 ${x} -4`, deep(oak, 0.9), 2.6, 0.5))
      .join(''),
  }) +
  [-58, 0, 58]
    .map((x, i) =>
      at(
        x,
        -36,
        ball(0, 0, 22, ash) +
          line(`${oval(0, 0, 15)}${oval(0, 0, 8)}`, deep(ash, 0.9), 2.2, 0.7) +
          [() => flower('daisy', 0, 0, 9), () => fill(heart(0, 1, 10), berry), () => flower('poppy', 0, 0, 9)][i](),
      ),
    )
    .join('') +
  slab(0, -78, 214, 17, ash, 8) +
  garland(
    [
      [-104, -78],
      [-60, -70],
      [-20, -76],
      [24, -70],
      [64, -76],
      [104, -78],
    ],
    {
      leaf: 12,
      count: 28,
      greens: [moss, '#A9CF72'],
      flowers: ['rose', 'daisy'],
      r: 6,
      each: 4,
      colours: [berry, '#FFFDF7'],
    },
  ) +
  at(-92, 1, toadstool(13, berry)) +
  at(98, 1, toadstool(10, '#F2A03C'));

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

/** An armchair grown from a strawberry. */
export const berryChair = () => {
  const fruit = curve([
    [0, -112],
    [36, -106],
    [54, -78],
    [48, -34],
    [26, -12],
    [-26, -12],
    [-48, -34],
    [-54, -78],
    [-36, -106],
  ]);
  const seeds = [
    [-30, -92],
    [-10, -84],
    [14, -92],
    [34, -82],
    [-38, -70],
    [-20, -66],
    [4, -66],
    [26, -66],
    [42, -60],
  ]
    .map(([x, y]) => fill(`M${x} ${y - 4}q4 5 0 8q-4 -3 0 -8Z`, '#FFE59A'))
    .join('');
  return (
    ground(112) +
    pair((side) => tub(side * 30, -16, 0, 12, 9, oak)) +
    clay(fruit, berry, { depth: 10, inside: seeds + glow(-20, -92, 26, '#FF9FB0', 0.7) }) +
    [-70, -38, 0, 38, 70].map((turn) => at(0, -104, blade(0, 6, 34, turn, moss, 0.55))).join('') +
    rod('M0 -112Q2 -124 10 -126', '#7FA84E', 5) +
    clay(box(-38, -52, 76, 24, 12), cream, {
      depth: 6,
      inside: [-24, -8, 8, 24].map((x) => fill(oval(x, -40, 3), berry, 0.7)).join(''),
    }) +
    pair((side) =>
      clay(
        curve([
          [side * 34, -58],
          [side * 52, -58],
          [side * 57, -34],
          [side * 48, -14],
          [side * 32, -18],
        ]),
        mix(berry, '#FFFFFF', side < 0 ? 0.12 : 0),
        { depth: 6 },
      ),
    ) +
    clay(box(-42, -32, 84, 18, 8), berry, { depth: 5 })
  );
};

export const stumpTable = () =>
  ground(84) +
  clay(
    curve([
      [-30, -56, true],
      [-28, -26],
      [-40, -2],
      [-22, -5],
      [-6, 1],
      [12, -5],
      [24, 1],
      [42, -3],
      [28, -26],
      [30, -56, true],
    ]),
    oak,
    {
      depth: 6,
      inside: line('M-16 -50Q-20 -26 -22 -8M4 -50Q2 -30 4 -6M18 -50Q20 -30 22 -8', deep(oak, 0.9), 2.4, 0.6),
    },
  ) +
  at(34, 1, toadstool(9, berry)) +
  body(`M-43 -62Q0 -70 43 -62L40 -46${'q-4 8 -8 0'.repeat(10)}Z`, cream, {
    inside:
      Array.from({ length: 6 }, (_, i) => fill(box(-44 + i * 15, -70, 7.5, 40, 0), berry, 0.55)).join('') +
      fill(box(-50, -56, 100, 6, 0), berry, 0.45),
  });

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
