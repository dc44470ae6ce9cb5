/** The fairy tale's workshop: a hollow oak between crates and seedlings. */

import { ball, body, slab, stud } from '../../items/parts';
import { at, box, clay, curve, deep, fill, glow, lin, line, mirror, oval, pair, ramp, sample, text } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, bush, garland, ground, turned } from '../../room/pottedPlants';
import {
  bark,
  churn,
  dotted,
  frill,
  gingham,
  glassJar,
  log,
  loveDot,
  MOSSES,
  TALE,
  toadPot,
  toadstool,
} from './fairyTale';
import { rosette, wateringCan, winding } from './motifs';

const { oak, ash, berry, moss, cream, apricot } = TALE;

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
  const grooves = [-100, -88, -78, 78, 88, 100]
    .map((x, i) => line(`M${x * 0.98} -14Q${x * 0.9 + (i % 2 ? 5 : -5)} -80 ${x * 0.98} -164`, deep(oak, 0.9), 3, 0.5))
    .join('');
  return (
    ground(224, 0.34) +
    clay(trunk, oak, { depth: 9, inside: grooves }) +
    fill(hollow, lin(['#FFE9B8', '#FFF6DC', '#FFD9B0'])) +
    line(hollow, ramp(oak).deep, 5) +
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
      moss,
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
        colours: [berry, '#FFFDF7', '#FF9F6E'],
      },
    ) +
    pair(
      (side) =>
        at(
          side * 84,
          -64,
          body(box(-9, -22, 18, 24, 9), side < 0 ? berry : '#5E9BC9') + fill(oval(4, -9, 1.6), '#FFD36B'),
        ) + at(side * 82, -116, fill(oval(0, 0, 7), '#FFE59A') + line('M-7 0H7M0 -7V7', cream, 2)),
    ) +
    at(-96, 2, toadstool(15, berry)) +
    at(96, 2, toadstool(18, '#F2A03C')) +
    at(76, 3, toadstool(10, berry)) +
    at(0, -198, slab(0, 12, 48, 24, cream, 7) + text(0, 0, '20', { size: 18, colour: berry, weight: 900 }))
  );
};

/** A trunk on which toadstools have agreed to be steps. */
export const toadstoolStairs = (high: number) =>
  winding(high, {
    post:
      clay(
        curve([
          [-13, 0, true],
          [-9, -high * 0.5],
          [-11, -high - 24],
          [0, -high - 34],
          [11, -high - 24],
          [9, -high * 0.5],
          [13, 0, true],
        ]),
        oak,
        {
          depth: 5,
          inside: line(`M-4 -6Q-8 ${-high * 0.5} -3 ${-high}M5 -6Q8 ${-high * 0.5} 4 ${-high}`, deep(oak, 0.9), 2, 0.5),
        },
      ) +
      garland(
        [
          [-9, -high * 0.12],
          [9, -high * 0.3],
          [-9, -high * 0.5],
          [9, -high * 0.7],
          [-8, -high * 0.92],
        ],
        { leaf: 11, count: 26, greens: [moss, '#A9CF72'], flowers: ['daisy'], r: 5, each: 5 },
      ),
    step: (i, up, side) => {
      const w = 25 + Math.abs(side) * 17;
      const x = side * 42;
      const cap = i % 4 === 2 ? '#F2A03C' : berry;
      return at(
        x,
        -up + 8,
        fill(`M${-w * 0.8} 0Q0 ${w * 0.42} ${w * 0.8} 0Z`, '#FFE9CF') +
          body(`M${-w} 0Q${-w * 0.8} -15 0 -15Q${w * 0.8} -15 ${w} 0Q0 7 ${-w} 0Z`, cap) +
          [-0.5, 0, 0.48].map((k) => fill(oval(w * k, -8 + Math.abs(k) * 4, w * 0.11, 2.6), '#FFFFFF', 0.95)).join(''),
      );
    },
  });

/** A birdhouse with a door for wrens and a sill for gossip. */
export const wrenHouse = () =>
  line('M-12 -74L0 -104L12 -74', oak, 3) +
  stud(0, -105, 4.4, cream) +
  slab(0, -14, 50, 46, ash, 4, { inside: bark(50, 46, ash) }) +
  body('M-34 -52L0 -86L34 -52L28 -45H-28Z', berry, {
    inside: [
      [-16, -58],
      [0, -70],
      [16, -58],
      [0, -52],
    ]
      .map(([x, y]) => fill(oval(x, y, 3.2), '#FFF6EA'))
      .join(''),
  }) +
  ball(0, -36, 10.5, '#7A4A3A') +
  at(1, -34, ball(0, 0, 7, '#F2C27A') + fill('M4 -1L11 1L4 3Z', '#F08A3A') + fill(oval(1, -2, 1.3), '#4A2E3C')) +
  slab(0, -14, 70, 7, oak, 2) +
  at(-23, -20, bunch('pansy', { w: 32, h: 20, r: 6.5, count: 4, leaves: 5 })) +
  at(25, -20, bunch('daisy', { w: 28, h: 18, r: 6, count: 4, leaves: 5 })) +
  garland(
    [
      [-38, -12],
      [-12, -6],
      [14, -7],
      [38, -12],
    ],
    { leaf: 9, count: 12, greens: MOSSES, flowers: ['rose'], r: 5, each: 4, colours: [berry] },
  );

/** Jam crates, stacked by somebody who was called away. */
export function crateTower(): string {
  const crate = (x: number, y: number, w: number, h: number, turn: number, inside: string, mark: string) =>
    at(
      x,
      y,
      slab(0, 0, w, h, deep(oak, 0.55), 3) +
        inside +
        slab(0, 0, w, 15, ash, 2, { inside: line(`M${-w / 2} -8H${w / 2}`, oak, 1.6) }) +
        pair((side) => slab(side * (w / 2 - 3), 0, 7, h, oak, 2)) +
        slab(0, -h + 6, w + 3, 7, oak, 2) +
        mark,
      1,
      turn,
    );
  return (
    ground(106) +
    crate(
      0,
      0,
      100,
      62,
      0,
      at(-20, -12, arranged('cosmos', { w: 42, h: 28, r: 8, count: 5, leaves: 6 }, 12, log(30, 12), 4)) +
        at(24, -12, glassJar(24, 30, fill(box(-14, -22, 28, 24, 0), '#E8476A')) + frill(-34, 27, 7)),
      loveDot(0, -7, 5),
    ) +
    crate(
      3,
      -62,
      92,
      62,
      -1.5,
      at(-26, -12, glassJar(22, 28, fill(box(-14, -20, 28, 24, 0), apricot)) + frill(-32, 25, 7)) +
        at(12, -12, arranged('marigold', { w: 48, h: 28, r: 8, count: 6, leaves: 6 }, 12, log(38, 12), 4)),
      flower('daisy', 0, -7, 5),
    ) +
    crate(
      -2,
      -125,
      96,
      62,
      1,
      at(-18, -14, wateringCan(moss)) +
        at(26, -12, arranged('pansy', { w: 36, h: 28, r: 8, count: 4, leaves: 5 }, 12, toadPot(26, 14), 4)),
      loveDot(0, -7, 5),
    ) +
    at(-50, 0, toadstool(9, berry))
  );
}

export const mugCloud = () =>
  arranged(
    'gypsophila',
    { w: 88, h: 52, r: 12.5, count: 9, leaves: 8, colours: ['#FFFFFF', '#FFE3E6', '#FFF1D6'] },
    30,
    pair((side) => line(`M${side * 22} -23q${side * 14} 1 ${side * 3} 14`, berry, 4)) +
      turned(
        46,
        30,
        [
          [0.8, 0],
          [0.96, 0.2],
          [1, 1],
        ],
        cream,
        loveDot(0, -14, 8),
      ) +
      slab(0, -27, 50, 5, berry, 2),
  );

export const churnDelphinium = () =>
  arranged(
    'delphinium',
    { w: 74, h: 78, r: 7.6, count: 6, leaves: 10, colours: ['#7E9BE8', '#B9A0F0', '#FFC3D4'], seed: 6 },
    50,
    churn(44, 50, '#8FB9A9') + at(25, 2, toadstool(7, berry)),
    56,
  );

/** A dolls' house without dolls: each storey is let to somebody green. */
export function seedlingHouse(): string {
  return (
    ground(104) +
    body('M-44 0V-142L0 -180L44 -142V0Z', '#FFE3CF') +
    slab(0, -92, 88, 3, oak, 0) +
    fill(box(-38, -84, 76, 78, 4), '#FFF6E6') +
    fill(box(-38, -143, 76, 47, 4), '#FFF6E6') +
    // the tenants
    at(-19, -46, glassJar(19, 25, fill(box(-12, -18, 24, 20, 0), berry)) + frill(-29, 22, 6)) +
    at(17, -46, arranged('daisy', { w: 34, h: 24, r: 7, count: 5, leaves: 5 }, 11, toadPot(26, 13), 8)) +
    slab(0, -39, 80, 7, oak, 1) +
    at(-17, -7, arranged('geranium', { w: 40, h: 28, r: 7.5, count: 4, leaves: 5 }, 9, log(24, 10), 8)) +
    at(
      18,
      -7,
      body(box(-14, -23, 28, 23, [14, 14, 3, 3]), berry) +
        fill(box(-9, -17, 18, 17, [9, 9, 0, 0]), '#8A4A3A') +
        stud(5, -8, 1.5, apricot),
    ) +
    slab(0, 0, 96, 9, ash, 3) +
    slab(0, -84, 94, 8, oak, 2) +
    pair((side) => slab(side * 43, 0, 8, 144, oak, 2)) +
    body('M-58 -136L0 -186L58 -136L50 -128L0 -170L-50 -128Z', berry, {
      inside: [
        [-40, -142],
        [-22, -158],
        [22, -158],
        [40, -142],
        [0, -176],
      ]
        .map(([x, y]) => fill(oval(x, y, 3.4), '#FFF6EA'))
        .join(''),
    }) +
    at(-52, 1, toadstool(8, apricot)) +
    garland(
      [
        [44, -4],
        [48, -50],
        [44, -96],
        [49, -128],
      ],
      { leaf: 9, count: 15, greens: MOSSES, flowers: ['rose'], r: 5, each: 4, colours: [berry] },
    )
  );
}

/** Snails who have taken succulents for houses; the rent is paid in stones. */
export const snails = () =>
  [
    [-30, '#F7A48C', 1],
    [2, '#9FD0A0', -1],
    [32, '#F2B45A', 1],
  ]
    .map(([x, colour, side]) => {
      const one =
        ground(28, 0.2) +
        body('M-16 0Q-18 -5 -10 -6L8 -6Q12 -8 12 -17Q12 -22 16 -22Q21 -21 20 -12Q19 0 8 0Z', cream) +
        line('M14 -21L12 -29M17 -21L20 -28', '#D9A98A', 1.6) +
        stud(12, -29, 1.8, oak) +
        stud(20, -28, 1.8, oak) +
        fill(oval(16.5, -16, 1.2), '#4A2E3C') +
        rosette(-3, -14, 14, colour as string);
      return at(x as number, 0, side === 1 ? one : mirror(one));
    })
    .join('');

/** Two umbrellas that have had enough of rain. */
export function umbrellas(): string {
  const one = (x: number, y: number, w: number, colour: string, heads: string[], seed: number) =>
    at(
      x,
      y,
      line(`M0 ${-145 - y}V-62`, oak, 2) +
        line('M0 -58V12', '#C99B62', 3) +
        at(0, -14, bunch('geranium', { w: w * 1.05, h: 36, r: 9.5, count: 8, leaves: 9, seed, colours: heads })) +
        body(
          `M${-w / 2} -17Q${-w * 0.42} 20 0 24Q${w * 0.42} 20 ${w / 2} -17Q${w * 0.37} -10 ${w / 4} -16Q${w * 0.12} -9 0 -16Q${-w * 0.12} -9 ${-w / 4} -16Q${-w * 0.37} -10 ${-w / 2} -17Z`,
          colour,
          {
            inside:
              line(`M${-w / 4} -16Q${-w * 0.18} 14 0 24Q${w * 0.18} 14 ${w / 4} -16M0 -16V24`, '#FFFFFF', 1.6, 0.7) +
              dotted(w, 20, 2.4),
          },
        ) +
        line('M0 24V31', oak, 3) +
        line('M0 -62q0 -9 7 -9q6 1 5 7', oak, 3.4),
      1,
    );
  return one(-24, -62, 58, berry, ['#FFFFFF', '#FFC3D4'], 3) + one(28, -36, 52, apricot, ['#F0486A', '#FF9F6E'], 6);
}

/** What summer leaves behind: a wreath with orange slices in it. */
export function orangeWreath(): string {
  const way = sample(
    [
      [0, -28],
      [-38, -62],
      [-34, -94],
      [0, -82],
      [34, -94],
      [38, -62],
      [0, -28],
    ],
    30,
  );
  const slice = (x: number, y: number, r: number) =>
    at(
      x,
      y,
      ball(0, 0, r, '#F2953A') +
        fill(oval(0, 0, r * 0.78), '#FFD98A') +
        line(
          [0, 30, 60, 90, 120, 150]
            .map(
              (a) =>
                `M${Math.cos((a * Math.PI) / 180) * r * 0.7} ${Math.sin((a * Math.PI) / 180) * r * 0.7}L${-Math.cos((a * Math.PI) / 180) * r * 0.7} ${-Math.sin((a * Math.PI) / 180) * r * 0.7}`,
            )
            .join(''),
          '#F2A84E',
          1.5,
        ),
    );
  return (
    line('M0 -123V-84', '#C99B62', 2) +
    stud(0, -120, 4, apricot) +
    line(
      curve([
        [0, -28, true],
        [-38, -62],
        [-34, -94],
        [0, -82, true],
        [34, -94],
        [38, -62],
      ]),
      '#A0764C',
      9,
    ) +
    way.map(([x, y], i) => blade(x, y, 19, i * 73, ['#B9B46A', '#C9BE7E', '#A9A45C', '#D9A86A'][i % 4], 0.5)).join('') +
    way
      .filter((_, i) => i % 3 === 1)
      .map(([x, y], i) =>
        i % 3 === 0
          ? slice(x, y, 10.5)
          : flower((['rose', 'daisy'] as const)[i % 2], x, y, 9.5, ['#D97A80', '#FFE6A8', '#E8A08A'][i % 3]),
      )
      .join('') +
    at(0, -24, body('M-3 0Q-20 -10 -20 1Q-19 10 -3 4L-9 21L0 16L9 21L3 4Q19 10 20 1Q20 -10 3 0Z', berry))
  );
}

export const toadstoolLamps = () =>
  [
    [-48, -36, 1.1],
    [48, -40, 1.1],
    [0, -26, 1.5],
  ]
    .map(
      ([x, y, s]) =>
        line(`M${x} -83V${y - 18 * s}`, oak, 2.4) +
        glow(x, y + 10, 34 * s, '#FFE6A0', 0.85) +
        at(x, y + 10 * s, fill(oval(0, -5, 9, 8), '#FFF1B8') + toadstool(15, berry), s),
    )
    .join('');

/** Two stumps and a plank; the cloth came from a picnic that never ended. */
export const picnicTable = () => {
  const cloth = `M-46 -82H48L52 -52${'q-5.6 7 -11.2 0'.repeat(9)}Z`;
  return (
    ground(166) +
    pair((side) =>
      at(side * 58, 0, body('M-18 -70H18L20 -12Q26 -2 24 0H-24Q-26 -2 -20 -12Z', oak, { inside: bark(36, 70) })),
    ) +
    at(0, 0, glassJar(25, 32, fill(box(-14, -24, 28, 26, 0), berry)) + frill(-36, 28, 7)) +
    at(24, 2, glassJar(20, 25, fill(box(-14, -18, 28, 22, 0), apricot)) + frill(-29, 23, 6)) +
    at(-25, 2, arranged('tulip', { w: 36, h: 26, r: 6, count: 4, leaves: 5 }, 13, toadPot(28, 15), 12)) +
    slab(0, -68, 170, 14, ash, 6, { inside: line('M-80 -75H80', oak, 1.6, 0.7) }) +
    body(cloth, cream, { inside: gingham(cloth, berry, 6) }) +
    at(-78, 1, toadstool(8, berry)) +
    at(80, 1, toadstool(6, apricot))
  );
};

/** A jam pan of copper. It says that it has retired. */
export const jamPan = () =>
  arranged(
    'hydrangea',
    { w: 86, h: 58, r: 17, count: 6, leaves: 9, colours: ['#F2A3CB', '#C9A9F0', '#FFD3DF'], seed: 8 },
    30,
    pair((side) =>
      line(`M${side * 28} -24q${side * 15} -6 ${side * 12} 7q${side * -3} 7 ${side * -12} 4`, '#B9683E', 4),
    ) +
      turned(
        62,
        30,
        [
          [0.74, 0],
          [0.86, 0.1],
          [1, 1],
        ],
        '#E58A56',
        glow(-14, -18, 16, '#FFE0B8', 0.9),
      ) +
      slab(0, -26, 66, 6, '#F2A878', 3),
  );

export const honeyPot = () =>
  arranged(
    'lavender',
    { w: 68, h: 66, r: 5.8, count: 11, leaves: 11, seed: 9 },
    36,
    turned(
      48,
      36,
      [
        [0.66, 0],
        [1, 0.32],
        [0.94, 0.7],
        [0.7, 1],
      ],
      '#FFC24A',
      line('M-26 -10H26M-26 -19H26M-26 -28H26', '#E89A2E', 2.4, 0.8),
    ) +
      body(
        'M-18 -37H18Q22 -37 21 -32Q17 -30 16 -22Q13 -17 11 -24Q9 -31 4 -29Q0 -22 -4 -28Q-12 -32 -14 -26Q-18 -24 -21 -32Q-22 -37 -18 -37Z',
        '#F2A02E',
      ) +
      at(
        15,
        -8,
        ball(0, 0, 5, '#FFD24A') + line('M-1 -4V4M2 -4V4', '#6E4A3A', 1.6) + fill(oval(-2, -6, 4, 2.6), '#FFFFFF', 0.9),
      ),
  );
