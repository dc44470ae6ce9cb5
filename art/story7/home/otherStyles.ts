/** The apothecary (style 2) and the fairy tale (style 3): the pieces that set their tone. All stand on 0,0. */

import { ball, body, rod, slab, tub } from '../../items/parts';
import {
  at,
  box,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  lin,
  line,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  text,
} from '../../kit';
import { blade, flower, petals } from '../../room/flowers';
import { bush, garland, ground } from '../../room/pottedPlants';
import { toadstool } from './bedroom';
import { CHINA as china, painted, TALE as tale } from './motifs';

const branch = (path: readonly Point[], width: number, colour: string) => {
  const d = `M${path[0][0]} ${path[0][1]}Q${path[1][0]} ${path[1][1]} ${path[2][0]} ${path[2][1]}`;
  return line(d, ramp(colour).deep, width) + at(-0.6, -0.8, line(d, colour, width * 0.7));
};

// ---- apothecary ----

/** A moon gate: whoever stands in it is the moon. */
export const moonGate = () =>
  ground(220, 0.3) +
  slab(0, 0, 218, 20, china.honey, 5) +
  ball(0, -118, 112, china.honey) +
  line(oval(0, -118, 101), china.white, 13) +
  Array.from({ length: 22 }, (_, i) =>
    at(0, -118, at(0, -101, fill('M0 -5L5 0L0 5L-5 0Z', china.blue)), 1, (i * 360) / 22),
  ).join('') +
  fill(oval(0, -118, 93), lin(['#FFF3D2', '#FFFDF4', '#FFE9C4'])) +
  glow(-18, -136, 78, '#FFFFFF', 0.9) +
  clip(
    oval(0, -118, 93),
    fill('M-100 -36Q-50 -74 0 -42Q40 -70 100 -38V0H-100Z', '#CFE0F2') +
      branch(
        [
          [96, -190],
          [50, -186],
          [8, -164],
        ],
        8,
        '#9A6A4A',
      ) +
      branch(
        [
          [-96, -76],
          [-78, -126],
          [-58, -150],
        ],
        7,
        '#9A6A4A',
      ) +
      branch(
        [
          [50, -182],
          [44, -152],
          [60, -132],
        ],
        4.5,
        '#9A6A4A',
      ),
  ) +
  [
    [72, -190, 12],
    [46, -180, 14],
    [24, -172, 12],
    [8, -162, 10],
    [58, -140, 12],
    [46, -158, 9],
    [-72, -126, 13],
    [-60, -150, 12],
    [-80, -104, 10],
    [-58, -134, 8],
  ]
    .map(([x, y, r], i) => flower('camellia', x, y, r, ['#FFB3C8', '#FFFFFF', '#F98CAE'][i % 3]))
    .join('') +
  at(
    0,
    -214,
    body(box(-22, -13, 44, 26, 6), china.blue) +
      line(box(-19, -10, 38, 20, 4), china.brass, 1.6) +
      text(0, 0, '20', { size: 17, colour: '#FFE6A8', weight: 900 }),
  );

/** A horseshoe chair for long talks over short teas. */
export const scholarChair = () =>
  ground(108) +
  pair((side) => rod(`M${side * 40} -46L${side * 43} 0M${side * 30} -58V-104`, china.honey, 7)) +
  body('M-17 -112Q0 -118 17 -112L13 -50H-13Z', china.light, {
    inside: painted(0, -88, 10) + line('M0 -78V-56M0 -66L-7 -72M0 -62L7 -69', china.blue, 2.2),
  }) +
  rod('M-52 -66Q-54 -112 0 -114Q54 -112 52 -66', china.honey, 10) +
  pair((side) => rod(`M${side * 50} -66L${side * 42} -46`, china.honey, 7)) +
  clay(box(-46, -60, 92, 20, 10), china.blue, {
    depth: 5,
    inside: [-30, -10, 10, 30].map((x) => fill(oval(x, -50, 3), '#FFFFFF', 0.85)).join(''),
  }) +
  slab(0, -32, 94, 11, china.light, 4) +
  line('M-38 -14H38', ramp(china.honey).deep, 5) +
  line('M-38 -15H38', china.honey, 3);

/** A porcelain drum that serves as a table. */
export const drumTable = () =>
  ground(72) +
  body('M-30 -58H30Q44 -30 30 0H-30Q-44 -30 -30 -58Z', china.white, {
    inside:
      fill(box(-50, -52, 100, 5, 0), china.blue) +
      fill(box(-50, -11, 100, 5, 0), china.blue) +
      painted(0, -29, 13) +
      blade(-16, -26, 12, -70, china.blue) +
      blade(16, -26, 12, 70, china.blue) +
      pair((side) => painted(side * 32, -31, 7)),
  }) +
  [-24, -12, 0, 12, 24].map((x) => fill(oval(x, -56, 2), china.brass)).join('') +
  slab(0, -56, 88, 9, china.light, 4);

export const gourdLamps = () => {
  const lamp = (x: number, y: number, s: number) =>
    line(`M${x} -83V${y - 16 * s}`, china.honey, 2.2) +
    glow(x, y + 4, 34 * s, '#FFE6A0', 0.8) +
    at(
      x,
      y,
      body('M-6 -16Q-15 -8 -8 -1Q-22 8 -14 22Q0 28 14 22Q22 8 8 -1Q15 -8 6 -16Z', '#FFF8E6', {
        inside: painted(0, 11, 7) + fill(box(-12, -3, 24, 3, 0), china.blue),
      }) +
        slab(0, -14, 14, 5, china.brass, 2) +
        line('M0 25V33', china.blue, 2.4),
      s,
    );
  return lamp(-46, -44, 0.95) + lamp(46, -48, 0.95) + lamp(0, -32, 1.2);
};

const round = (draw: string) =>
  at(0, -46, `<g transform="scale(1 .37)">${glow(6, 12, 132, '#4A2334', 0.3)}${draw}</g>`);
export const plumCarpet = () =>
  round(
    clay(oval(0, 0, 118), china.blue, { depth: 4 }) +
      fill(oval(0, 0, 102), china.white) +
      Array.from({ length: 16 }, (_, i) => at(0, 0, painted(0, -84, 13), 1, i * 22.5)).join('') +
      clay(oval(0, 0, 62), mix(china.blue, '#FFFFFF', 0.72), { depth: 3 }) +
      petals({ count: 5, reach: 56, wide: 0.95 }, china.white, '#F2B04A') +
      fill(oval(0, 0, 9), china.brass),
  );

// ---- fairy tale ----

/** The hollow oak in which wishes are kept. */
export const hollowOak = () => {
  const trunk = curve([
    [-112, 0, true],
    [-92, -26],
    [-92, -120],
    [-108, -176],
    [-70, -196],
    [0, -214],
    [70, -196],
    [108, -176],
    [92, -120],
    [92, -26],
    [112, 0, true],
  ]);
  const hollow = curve([
    [-68, -2, true],
    [-72, -80],
    [-56, -142],
    [0, -172],
    [56, -142],
    [72, -80],
    [68, -2, true],
  ]);
  const bark = [-100, -88, -78, 78, 88, 100]
    .map((x, i) =>
      line(`M${x * 0.98} -14Q${x * 0.9 + (i % 2 ? 5 : -5)} -80 ${x * 0.98} -164`, deep(tale.oak, 0.9), 3, 0.5),
    )
    .join('');
  return (
    ground(224, 0.34) +
    clay(trunk, tale.oak, { depth: 9, inside: bark }) +
    fill(hollow, lin(['#FFE9B8', '#FFF6DC', '#FFD9B0'])) +
    line(hollow, ramp(tale.oak).deep, 5) +
    [
      [-40, -112],
      [30, -130],
      [48, -80],
      [-50, -60],
      [4, -150],
      [-14, -92],
      [22, -58],
    ]
      .map(([x, y]) => glow(x, y, 13, '#FFFFFF', 1) + fill(oval(x, y, 2.4), '#FFFFFF'))
      .join('') +
    bush(
      [
        [-84, -186, 36, 24],
        [-36, -206, 40, 24],
        [20, -210, 42, 24],
        [76, -188, 38, 25],
      ],
      tale.moss,
      5,
    ) +
    garland(
      [
        [-104, -176],
        [-60, -182],
        [0, -192],
        [60, -182],
        [104, -176],
      ],
      {
        leaf: 14,
        count: 20,
        flowers: ['rose', 'daisy', 'poppy'],
        r: 9,
        each: 2,
        colours: [tale.berry, '#FFFDF7', '#FF9F6E'],
      },
    ) +
    pair(
      (side) =>
        at(
          side * 84,
          -64,
          body(box(-9, -22, 18, 24, 9), side < 0 ? tale.berry : '#5E9BC9') + fill(oval(4, -9, 1.6), '#FFD36B'),
        ) + at(side * 82, -116, fill(oval(0, 0, 7), '#FFE59A') + line('M-7 0H7M0 -7V7', tale.cream, 2)),
    ) +
    at(-96, 2, toadstool(15, tale.berry)) +
    at(96, 2, toadstool(18, '#F2A03C')) +
    at(76, 3, toadstool(10, tale.berry)) +
    at(0, -198, slab(0, 12, 48, 24, tale.cream, 7) + text(0, 0, '20', { size: 18, colour: tale.berry, weight: 900 }))
  );
};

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
    pair((side) => tub(side * 30, -16, 0, 12, 9, tale.oak)) +
    clay(fruit, tale.berry, { depth: 10, inside: seeds + glow(-20, -92, 26, '#FF9FB0', 0.7) }) +
    [-70, -38, 0, 38, 70].map((turn) => at(0, -104, blade(0, 6, 34, turn, tale.moss, 0.55))).join('') +
    rod('M0 -112Q2 -124 10 -126', '#7FA84E', 5) +
    clay(box(-38, -52, 76, 24, 12), tale.cream, {
      depth: 6,
      inside: [-24, -8, 8, 24].map((x) => fill(oval(x, -40, 3), tale.berry, 0.7)).join(''),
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
        mix(tale.berry, '#FFFFFF', side < 0 ? 0.12 : 0),
        { depth: 6 },
      ),
    ) +
    clay(box(-42, -32, 84, 18, 8), tale.berry, { depth: 5 })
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
    tale.oak,
    {
      depth: 6,
      inside: line('M-16 -50Q-20 -26 -22 -8M4 -50Q2 -30 4 -6M18 -50Q20 -30 22 -8', deep(tale.oak, 0.9), 2.4, 0.6),
    },
  ) +
  at(34, 1, toadstool(9, tale.berry)) +
  body(`M-43 -62Q0 -70 43 -62L40 -46${'q-4 8 -8 0'.repeat(10)}Z`, tale.cream, {
    inside:
      Array.from({ length: 6 }, (_, i) => fill(box(-44 + i * 15, -70, 7.5, 40, 0), tale.berry, 0.55)).join('') +
      fill(box(-50, -56, 100, 6, 0), tale.berry, 0.45),
  });

export const toadstoolLamps = () =>
  [
    [-48, -36, 1.1],
    [48, -40, 1.1],
    [0, -26, 1.5],
  ]
    .map(
      ([x, y, s]) =>
        line(`M${x} -83V${y - 18 * s}`, tale.oak, 2.4) +
        glow(x, y + 10, 34 * s, '#FFE6A0', 0.85) +
        at(x, y + 10 * s, fill(oval(0, -5, 9, 8), '#FFF1B8') + toadstool(15, tale.berry), s),
    )
    .join('');

export const mossCarpet = () =>
  round(
    clay(oval(0, 0, 118), tale.moss, { depth: 4 }) +
      Array.from({ length: 44 }, (_, i) =>
        at(0, 0, blade(0, -100, 20, 0, i % 2 ? '#A9CF72' : tale.moss, 0.6), 1, i * 8.2),
      ).join('') +
      fill(oval(0, 0, 92), tale.cream) +
      Array.from({ length: 12 }, (_, i) =>
        at(
          0,
          0,
          at(0, -72, fill(oval(0, 0, 11), i % 2 ? tale.berry : '#F2A03C') + fill(oval(-3, -4, 3), '#FFFFFF', 0.8)),
          1,
          i * 30,
        ),
      ).join('') +
      clay(oval(0, 0, 48), tale.berry, { depth: 4 }) +
      [
        [-18, -14, 9],
        [16, -20, 7],
        [20, 14, 9],
        [-12, 20, 7],
        [0, -2, 6],
      ]
        .map(([x, y, r]) => fill(oval(x, y, r), '#FFFFFF', 0.95))
        .join(''),
  );
