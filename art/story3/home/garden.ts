/** The sea-foam garden: what grows and stands before the house. Pieces stand on 0,0. */
import { at, box, clay, clip, curve, deep, fill, glow, heart, lin, line, mix, oval, pair, poly, star } from '../../kit';
import { afternoon, bush, fruit, group, pot, trunk, tuft } from '../../room/gardenPlants';
import { seal } from '../seal';
import { PINK, rope, SEA, shell } from './sea';

/** A ladder of flower pots. */
export function flowerStand(): string {
  const side = (s: -1 | 1) =>
    clay(
      poly(
        [
          [s * 40 - 5, -186],
          [s * 40 + 5, -186],
          [s * 54 + 5, 0],
          [s * 54 - 5, 0],
        ],
        4,
      ),
      SEA.wood,
      { depth: 3, line: 0.4 },
    );
  const shelf = (y: number, w: number) =>
    clay(box(-w / 2, y, w, 10, 4), mix(SEA.wood, '#FFFFFF', 0.3), { depth: 3, line: 0.4 });
  const small = (w: number, colour: string, plant: string) => at(0, -w * 0.68, plant) + pot(w, w * 0.74, colour);
  return (
    afternoon(120, 10) +
    pair(side) +
    shelf(-150, 92) +
    shelf(-88, 104) +
    shelf(-26, 116) +
    group(
      [
        -22,
        -150,
        small(32, '#FFFDF6', bush(42, 36, '#7FBF5E', { leaf: 11, seed: 2, flowers: ['#FF9B6A'], count: 9, size: 6 })),
      ],
      [20, -150, small(30, SEA.spark, tuft(9, 42, '#7CB86A', { spread: 66 }))],
      [-28, -88, small(36, SEA.partner, tuft(11, 46, '#5FAF7E', { spread: 50, width: 0.1 }))],
      [
        20,
        -88,
        small(
          40,
          '#FFFDF6',
          bush(56, 42, '#6FB45A', { leaf: 12, seed: 6, flowers: [PINK, '#FFFFFF'], count: 14, size: 7 }),
        ),
      ],
      [
        -26,
        -26,
        small(44, SEA.spark, bush(58, 46, '#86C25C', { leaf: 13, seed: 9, flowers: ['#FFD45E'], count: 12, size: 7 })),
      ],
      [30, -26, small(36, '#F3C9A4', bush(40, 50, '#58A87A', { leaf: 12, seed: 8 }))],
    ) +
    at(40, -84, bush(26, 44, '#6FB45A', { hanging: true, leaf: 11, seed: 4 }))
  );
}

/** An agave, lavender and a geranium. */
export const pots = () =>
  group(
    [
      -30,
      -8,
      at(
        0,
        -44,
        bush(58, 70, '#7FAF7A', {
          leaf: 13,
          seed: 5,
          shape: (x) => 0.75 + 0.25 * Math.cos(x * 9),
          flowers: ['#A98BE8', '#8C7BDC'],
          count: 46,
          size: 4.4,
        }),
      ) + pot(52, 48, '#FFFDF6', fill('M-60 -28H60V-16H-60Z', SEA.spark)),
    ],
    [32, -6, at(0, -40, tuft(13, 66, '#5FB08C', { spread: 78, width: 0.17 })) + pot(50, 44, SEA.partner)],
    [
      2,
      2,
      at(0, -28, bush(50, 38, '#79BC58', { leaf: 12, seed: 7, flowers: ['#F2604F'], count: 12, size: 7 })) +
        pot(40, 34, SEA.spark),
    ],
  );

/** An orange tree, clipped round. */
export const bigPot = () =>
  at(
    0,
    -70,
    trunk(
      [
        [0, 6],
        [3, -30],
        [-1, -74],
      ],
      11,
    ),
  ) +
  at(0, -124, bush(112, 122, '#5FA850', { leaf: 17, seed: 41, shape: (x) => Math.sqrt(Math.max(0, 1 - x * x)) })) +
  at(0, -126, bush(104, 26, '#4F9650', { leaf: 15, seed: 42, hanging: true })) +
  group(
    [-30, -172, fruit(0, 0, 11, '#FF9A3C')],
    [14, -204, fruit(0, 0, 10, '#FFA947')],
    [28, -156, fruit(0, 0, 11.5, '#FF8F35')],
    [-12, -142, fruit(0, 0, 10, '#FF9A3C')],
    [-34, -214, fruit(0, 0, 9, '#FFB052')],
  ) +
  pot(
    78,
    76,
    '#FFFDF6',
    line('M-60 -46q10 -9 20 0t20 0t20 0t20 0t20 0t20 0M-60 -34q10 -9 20 0t20 0t20 0t20 0t20 0t20 0', SEA.spark, 5),
    0.62,
  );

/** A lighthouse for everybody who has to find the garden gate. */
export function gardenLamp(): string {
  const half = (y: number) => 49 + (y / 250) * 19;
  const tower = `M${-half(0)} -16C-42 -90 -32 -180 -30 -252H30C32 -180 42 -90 ${half(0)} -16Q0 6 ${-half(0)} -16Z`;
  const bands = [-60, -158].map((y) => `M-60 ${y}Q0 ${y + 24} 60 ${y}V${y - 46}Q0 ${y - 24} -60 ${y - 46}Z`).join('');
  const panes = [-24, -8, 8, 24].map((x) => `M${x} -268V-322`).join('');
  const stones = [
    [-44, -8, 17, 12, '#E9DCCB'],
    [42, -8, 18, 13, '#D9C8BC'],
    [-17, 1, 20, 12, '#F6ECDD'],
    [19, 2, 19, 12, '#E6D6C6'],
  ] as const;
  return (
    afternoon(112, 12) +
    clay(tower, '#FFFDF6', { depth: 13, line: 0.3, inside: fill(bands, SEA.spark) }) +
    clay('M-13 -16V-46A13 13 0 0 1 13 -46V-12Q0 -10 -13 -16Z', SEA.partner, { depth: 4, line: 0.4 }) +
    fill(oval(7, -32, 2.2), '#FFE9A8') +
    clay(oval(0, -134, 10, 12), SEA.metal, { depth: 3 }) +
    fill(oval(0, -134, 6.6, 8.4), lin(['#FFF6CF', '#FFC861'])) +
    glow(0, -296, 128, '#FFD25E', 0.95) +
    fill(box(-29, -326, 58, 62, 6), lin(['#FFF8D8', '#FFD768', '#FFB84C'])) +
    glow(0, -294, 34, '#FFFFFF', 1) +
    line(panes, SEA.metal, 3.4) +
    clay('M-43 -262Q0 -248 43 -262V-250Q0 -234 -43 -250Z', SEA.metal, { depth: 4, line: 0.4 }) +
    line('M-41 -284Q0 -270 41 -284', SEA.metal, 3.6) +
    line('M-40 -284V-260M-20 -279V-254M0 -277V-252M20 -279V-254M40 -284V-260', SEA.metal, 2.6) +
    clay('M-41 -322C-34 -352 -14 -366 0 -370C14 -366 34 -352 41 -322Q0 -308 -41 -322Z', SEA.partner, {
      depth: 8,
      line: 0.35,
    }) +
    line('M0 -372V-386', SEA.metal, 4) +
    clay(oval(0, -390, 7), SEA.metal, { depth: 3 }) +
    group([-52, 2, tuft(7, 26, '#7FBF5E', { spread: 60 })], [54, 3, tuft(7, 30, '#7FBF5E', { spread: 64 })]) +
    stones.map(([x, y, rx, ry, colour]) => clay(oval(x, y, rx, ry), colour, { depth: 5, line: 0.25 })).join('') +
    at(-32, 8, shell(15, '#FFD9C8'))
  );
}

/** White pickets with rounded heads, tied with rope. */
export function fence(): string {
  const picket = (x: number, i: number) =>
    clay(
      `M${x - 10} 0V${-112 - (i % 2) * 10}Q${x - 10} ${-136 - (i % 2) * 4} ${x} ${-136 - (i % 2) * 4}Q${x + 10} ${-136 - (i % 2) * 4} ${x + 10} ${-112 - (i % 2) * 10}V0Z`,
      '#FFFDF6',
      { depth: 4, line: 0.3, dark: 0.4 },
    );
  return (
    afternoon(200, 9) +
    clay(box(-98, -96, 196, 11, 4), '#F6E6D2', { depth: 3 }) +
    clay(box(-98, -40, 196, 11, 4), '#F6E6D2', { depth: 3 }) +
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => picket(-86 + i * 24.6, i)).join('') +
    rope('M-96 -74Q-60 -58 -24 -74T48 -74T98 -74', 6) +
    at(-24, -74, clay(star(0, 0, 14, 5, 0.5, 0.4), SEA.partner, { depth: 3 })) +
    at(48, -74, shell(14, '#FFD9C8'))
  );
}

/** Roses that climb along the fence. */
export const fenceFlowers = () =>
  at(
    -62,
    -22,
    bush(92, 60, '#6FB45A', { leaf: 14, seed: 31, flowers: ['#FFFFFF', '#FFB3C8', PINK], count: 24, size: 8.4 }),
  ) +
  at(
    52,
    -30,
    bush(104, 54, '#7FBF5E', { leaf: 14, seed: 33, flowers: [PINK, '#FFFFFF', '#FFC24A'], count: 26, size: 8.4 }),
  ) +
  at(
    0,
    -38,
    bush(190, 40, '#6FB45A', {
      hanging: true,
      leaf: 13,
      seed: 34,
      shape: (x) => 0.3 + 0.7 * Math.abs(Math.sin(x * 5)),
      flowers: ['#FFB3C8', '#FFFFFF'],
      count: 22,
      size: 7,
    }),
  );

/** A giant shell as bird bath; a small stone seal keeps it full. */
export function vignette(): string {
  const water = oval(0, -58, 50, 12);
  const drops = [-16, -7, 4, 15]
    .map((x) => fill(oval(x * 1.5, -82 + Math.abs(x) * 1.2, 2.4, 3.6), '#E4F8FF', 0.95))
    .join('');
  return (
    afternoon(130, 12) +
    group(
      [-48, 2, tuft(9, 46, '#7FBF5E', { spread: 52 })],
      [48, 0, bush(48, 34, '#6FB45A', { leaf: 12, seed: 3, flowers: ['#FFFFFF', '#A98BE8'], count: 10, size: 7 })],
    ) +
    clay(
      curve([
        [-17, -44],
        [17, -44],
        [12, -20],
        [25, 0],
        [-25, 0],
        [-12, -20],
      ]),
      '#F3E3CF',
      { depth: 5, line: 0.3 },
    ) +
    clay(
      curve([
        [-64, -62],
        [64, -62],
        [52, -40],
        [24, -30],
        [-24, -30],
        [-52, -40],
      ]),
      '#FFE9DA',
      {
        depth: 7,
        line: 0.35,
        inside: [-44, -26, -9, 9, 26, 44].map((x) => line(`M${x} -64L${x * 0.36} -28`, '#EBA98F', 3, 0.55)).join(''),
      },
    ) +
    clay(oval(0, -62, 64, 16), '#FFF3E8', { depth: 4, line: 0.3 }) +
    fill(oval(0, -61, 54, 12), lin(['#A8E6EC', '#55BAD4'])) +
    clip(water, line('M-30 -58q10 -4 20 0t20 0M-12 -52q10 -3 22 0', '#FFFFFF', 2.2, 0.8)) +
    at(0, -86, seal({ flippers: false }), 0.42) +
    line('M2 -94Q20 -118 32 -66M-2 -94Q-20 -118 -32 -66', '#D9F5FF', 4, 0.9) +
    line('M2 -94Q20 -118 32 -66M-2 -94Q-20 -118 -32 -66', '#FFFFFF', 1.6) +
    drops +
    group(
      [-22, 2, clay(oval(0, -5, 11, 7), '#E6D3C2', { depth: 3 })],
      [18, 4, clay(oval(0, -5, 9, 6), '#C9DBDF', { depth: 3 })],
    )
  );
}

/** An old rowing boat full of flowers. */
export function flowerBed(): string {
  const hull = curve([
    [-98, -54, true],
    [-60, -42],
    [0, -38],
    [60, -42],
    [98, -54, true],
    [84, -16],
    [58, 0],
    [-58, 0],
    [-84, -16],
  ]);
  const boards = line('M-96 -36Q0 -18 96 -36M-88 -18Q0 -2 88 -18', deep('#FFFDF6', 1), 2.4, 0.6);
  return (
    afternoon(196, 13) +
    at(-46, -36, tuft(11, 62, '#6DB16A', { spread: 44, width: 0.1 })) +
    at(-42, -38, bush(92, 52, '#6FB45A', { leaf: 14, seed: 51, flowers: ['#FF9B6A', '#FFD45E'], count: 19, size: 9 })) +
    at(40, -38, bush(100, 66, '#7FBF5E', { leaf: 14, seed: 52, flowers: [PINK, '#FFFFFF'], count: 25, size: 9 })) +
    at(0, -36, bush(74, 40, '#63AA62', { leaf: 13, seed: 53, flowers: ['#A98BE8', '#FFFFFF'], count: 16, size: 8 })) +
    clay(hull, '#FFFDF6', {
      depth: 8,
      line: 0.35,
      inside: fill('M-100 -20Q0 -4 100 -20V10H-100Z', SEA.spark) + boards,
    }) +
    line('M-98 -54Q-60 -42 0 -38T98 -54', SEA.partner, 7) +
    at(-66, -26, shell(13, '#FFE3D0')) +
    rope('M92 -48Q112 -30 104 -4', 4.5) +
    at(58, -24, fill(heart(0, 0, 7), '#F2604F'))
  );
}
