/** The fairy tale's workshop (style 3): mossy oak, toadstools, jam. Every piece stands on 0,0. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  box,
  clay,
  curve,
  deep,
  fill,
  glow,
  heart,
  line,
  mirror,
  oval,
  type Point,
  pair,
  ramp,
  random,
  sample,
} from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, bush, garland, ground, turned } from '../../room/pottedPlants';
import { toadstool } from './bedroom';
import { churn, frill, log, mossy, toadPot } from './fairyTaleParts';
import { bark, dotted, gingham, glassJar, loveDot, MOSSES, rings, strawberry, TALE } from './motifs';
import { rosette, wateringCan } from './workshop';

const { oak, ash, berry, moss, cream, apricot } = TALE;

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

/** A birdhouse with a door for wrens and a sill for gossip. */
export const wrenHouse = () =>
  line('M0 -92V-78', oak, 3) +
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

/** A windmill that grinds nothing but afternoons. */
export const windmill = () =>
  ground(104) +
  body('M-29 0L-19 -112H19L29 0Z', cream, {
    inside: line('M-30 -28H30M-30 -56H30M-30 -84H30M-10 -28V0M12 -56V-28M-6 -84V-56', '#EBCDB2', 2),
  }) +
  body('M-25 -108Q-18 -142 0 -144Q18 -142 25 -108Z', berry, {
    inside: [
      [-10, -120],
      [4, -130],
      [13, -116],
    ]
      .map(([x, y]) => fill(oval(x, y, 3.2), '#FFF6EA'))
      .join(''),
  }) +
  body(box(-10, -30, 20, 30, [10, 10, 1, 1]), moss) +
  stud(5, -13, 1.6, apricot) +
  ball(0, -58, 8, '#BFE6F2') +
  line('M0 -66V-50M-8 -58H8', cream, 2) +
  [18, 108, 198, 288]
    .map((turn, i) =>
      at(
        0,
        -106,
        rod('M0 0V-52', oak, 4) +
          body('M3 -14H17L14 -54H3Z', [berry, apricot, '#8DB84E', '#F7A48C'][i], {
            inside: line('M3 -24H17M3 -34H17M3 -44H17M10 -14V-54', '#FFFFFF', 1.4, 0.8),
          }),
        1,
        turn,
      ),
    )
    .join('') +
  stud(0, -106, 6, apricot) +
  at(-33, 2, bunch('sunflower', { w: 42, h: 50, r: 10.5, count: 3, leaves: 6 })) +
  at(32, 2, bunch('poppy', { w: 40, h: 42, r: 9, count: 5, leaves: 8 })) +
  mossy(0, 0, 96);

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

/** A beanstalk; nobody has climbed it so far. */
export function beanstalk(): string {
  const way: Point[] = [
    [0, -34],
    [-16, -62],
    [15, -94],
    [-14, -128],
    [10, -158],
    [26, -172],
    [18, -188],
    [6, -180],
  ];
  const spots = sample(way, 17, 0.06, 0.84);
  return (
    ground(70) +
    slab(0, -34, 5, 144, ash, 2) +
    line(curve(way, false), '#4F8F3E', 8) +
    at(-1, -1.5, line(curve(way, false), '#8DC85A', 4.6)) +
    spots
      .map(([x, y], i) => {
        const side = i % 2 ? 1 : -1;
        return at(
          x,
          y,
          line(`M0 0q${side * 8} -5 ${side * 14} 1`, '#6FA645', 2.4) +
            at(
              side * 19,
              2,
              at(
                0,
                0,
                clay(heart(0, 0, 13.5), MOSSES[i % 3], { depth: 3 }) + line('M0 -5V9', '#DDF0B8', 1.2),
                1,
                side * -32,
              ),
            ),
        );
      })
      .join('') +
    [
      [-24, -78],
      [24, -108],
      [-22, -144],
      [20, -62],
    ]
      .map(([x, y], i) => flower('poppy', x, y, 8, i % 2 ? '#FF8E5E' : '#EE4560'))
      .join('') +
    [
      [12, -76],
      [-8, -112],
    ]
      .map(([x, y]) => body(`M${x} ${y}q8 10 3 27q-9 -8 -3 -27Z`, '#A9DE7A'))
      .join('') +
    at(
      0,
      0,
      body('M-25 -38H25L27 -8Q34 0 30 0H-30Q-34 0 -27 -8Z', oak, { inside: bark(50, 38) }) +
        fill(oval(0, -38, 25, 5), '#6B4A38') +
        at(26, 1, toadstool(8, berry)) +
        loveDot(0, -18, 7),
    )
  );
}

/** A toadstool to sit on, with a leaf to lean against. */
export const toadChair = () =>
  ground(64) +
  [-38, 38, -19, 19, 0]
    .map((turn, i) =>
      blade(
        turn * 0.35,
        -46,
        62 - Math.abs(turn) * 0.5,
        turn * 0.8,
        ['#6FA645', '#6FA645', moss, moss, '#B5D884'][i],
        0.44,
      ),
    )
    .join('') +
  flower('daisy', 0, -96, 8) +
  body('M-11 -40Q-9 -16 -17 0H17Q9 -16 11 -40Z', cream, {
    inside: line('M-5 -34Q-4 -14 -8 -2M5 -34Q4 -14 8 -2', '#E3C9AE', 1.8),
  }) +
  fill('M-30 -37Q0 -24 30 -37Z', '#F2D9BE') +
  clay('M-36 -38Q-36 -57 -14 -58H14Q36 -57 36 -38Q0 -31 -36 -38Z', berry, {
    depth: 5,
    inside: [
      [-22, -48],
      [-5, -43],
      [10, -51],
      [24, -44],
    ]
      .map(([x, y], i) => fill(oval(x, y, 4.4 - (i % 2), 3), '#FFF6EA'))
      .join(''),
  });

/** A hedgehog who has let his spines grow out into daisies. */
export function hedgehog(): string {
  const next = random(17);
  const spots = Array.from({ length: 30 }, (_, i) => {
    const [a, r] = [i * 2.4, Math.sqrt((i + 0.5) / 30)];
    return [9 + Math.cos(a) * r * 39, -50 + Math.sin(a) * r * 34] as const;
  }).sort((a, b) => a[1] - b[1]);
  return (
    ground(104) +
    Array.from({ length: 19 }, (_, i) => blade(9, -42, 56 + next() * 6, -112 + i * 13.4, MOSSES[i % 3], 0.24)).join(
      '',
    ) +
    bush([[9, -46, 42, 38]], moss, 4) +
    spots
      .map(([x, y], i) =>
        flower(
          (['daisy', 'cosmos', 'daisy', 'poppy'] as const)[i % 4],
          x,
          y,
          7.4 + next() * 2,
          ['#FFFDF7', '#FF9DBB', '#FFF1C9', '#FF8E5E'][i % 4],
          next() * 60,
        ),
      )
      .join('') +
    pair((side) => body(oval(6 + side * 24, -4, 10, 5.5), '#D9A27A')) +
    clay(
      curve([
        [-14, -54],
        [-32, -42],
        [-54, -20],
        [-50, -12],
        [-20, -5],
        [-6, -24],
      ]),
      '#F7DCB8',
      { depth: 6 },
    ) +
    ball(-53, -18, 5, '#5B3A3E') +
    fill(oval(-54.5, -19.6, 1.4), '#FFFFFF') +
    fill(oval(-31, -29, 3, 3.6), '#4A2E3C') +
    fill(oval(-32, -30.4, 1.1), '#FFFFFF') +
    fill(oval(-27, -18, 5, 3.2), '#FF9FA6', 0.7) +
    line('M-47 -12q6 4 11 0', '#A8705A', 1.8) +
    ball(-11, -49, 7, '#E8B98C') +
    at(10, -88, toadstool(10, berry))
  );
}

export const churnSunflowers = () =>
  arranged(
    'sunflower',
    { w: 86, h: 90, r: 19, count: 6, leaves: 9, colours: ['#FFB52E', '#FF9A3E', '#FFD550'], seed: 4 },
    48,
    log(50, 44) + rings(0, -20, 14) + loveDot(0, -20, 6) + frill(-50, 56, 9),
  );

/** A village for people who are smaller than their troubles. */
export const toadstoolVillage = () => {
  const home = (x: number, y: number, r: number, colour: string) =>
    at(
      x,
      y,
      toadstool(r, colour) +
        fill(box(-r * 0.2, -r * 0.62, r * 0.4, r * 0.62, r * 0.2), '#8A4A3A') +
        fill(oval(0, -r * 0.85, r * 0.12), '#FFE59A'),
    );
  return (
    ground(112) +
    mossy(0, -18, 104, 7) +
    bush(
      [
        [-38, -18, 15, 8],
        [34, -18, 17, 9],
        [2, -17, 18, 7],
      ],
      moss,
      5,
    ) +
    home(-30, -16, 20, berry) +
    home(8, -15, 26, apricot) +
    home(37, -15, 14, '#F58DA0') +
    line('M-20 -14Q-8 -8 -2 -14M16 -13Q26 -7 34 -13', cream, 4) +
    flower('daisy', -46, -22, 5) +
    flower('cosmos', 23, -20, 4.5) +
    flower('daisy', -10, -18, 4) +
    body('M-56 -16H56L50 -2Q48 0 44 0H-44Q-48 0 -50 -2Z', oak, {
      inside: line('M-52 -8H52', deep(oak, 0.9), 1.8, 0.6),
    }) +
    pair((side) => rings(side * 49, -8, 6, 7.4))
  );
};

/** A strawberry bed. Three are missing; ask the hedgehog. */
export const strawberryBed = () =>
  ground(104) +
  bush(
    [
      [-34, -24, 18, 13],
      [0, -28, 20, 15],
      [34, -24, 18, 13],
    ],
    '#6FA645',
    4,
  ) +
  [
    [-40, -32, 30],
    [-18, -34, -20],
    [6, -42, 14],
    [24, -36, -24],
    [44, -30, 30],
  ]
    .map(([x, y, turn]) => blade(x, y + 12, 19, turn, '#8DB84E', 0.8))
    .join('') +
  [
    [-28, -41],
    [12, -46],
    [38, -38],
    [-4, -35],
  ]
    .map(([x, y]) => flower('camellia', x, y, 5.6, '#FFFFFF'))
    .join('') +
  [
    [-42, -26, 7],
    [-21, -24, 8],
    [3, -29, 8],
    [24, -25, 8],
    [42, -22, 6.5],
    [-10, -17, 6.5],
  ]
    .map(([x, y, r]) => strawberry(x, y, r))
    .join('') +
  Array.from({ length: 9 }, (_, i) => slab(-44 + i * 11, 0, 9, 15 + (i % 2) * 3, i % 2 ? ash : oak, 3)).join('') +
  slab(0, -4, 104, 5, ash, 2);

/** Tulips for tea. */
export const tulipTeapot = () =>
  arranged(
    'tulip',
    { w: 68, h: 62, r: 12, count: 9, leaves: 11, colours: ['#FF6B4F', '#FFB24A', '#E2497A'], seed: 6 },
    40,
    line('M-22 -32Q-42 -32 -37 -16Q-33 -8 -21 -10', ramp(berry).deep, 7) +
      line('M-22 -32.6Q-41 -32 -36.4 -16.4Q-33 -9 -21 -10.6', berry, 4.6) +
      body('M18 -10Q32 -14 32 -32L41 -34Q40 -6 20 -2Z', berry) +
      turned(
        54,
        40,
        [
          [0.6, 0],
          [1, 0.38],
          [0.86, 0.8],
          [0.6, 1],
        ],
        berry,
        dotted(50, 40, 3.4),
      ) +
      slab(0, -37, 36, 5, cream, 2),
    56,
  );

/** An orchid in a glass bell; the toadstool came with it. */
export const orchidBell = () => {
  const bell = 'M-33 -12V-76Q-33 -112 0 -112Q33 -112 33 -76V-12Z';
  return (
    ground(68) +
    fill(bell, '#E9F7F5', 0.6) +
    line('M-2 -22Q-16 -52 -4 -78Q4 -94 18 -82', '#7FA84E', 2.8) +
    [-72, -40, 38, 70].map((turn, i) => blade(0, -18, 25, turn, i % 2 ? '#6FA645' : '#8DB84E', 0.5)).join('') +
    [
      [-11, -52, 12],
      [-10, -72, 11.5],
      [3, -88, 11],
      [18, -79, 9.5],
    ]
      .map(([x, y, r], i) => flower('orchid', x, y, r, ['#FF9F8A', '#FFE3C9'][i % 2], i * 14))
      .join('') +
    at(18, -14, toadstool(9, berry)) +
    mossy(0, -16, 58) +
    line(bell, '#A9CDD2', 2.4, 0.9) +
    fill('M-26 -30V-74Q-25 -94 -12 -102Q-18 -90 -18 -74V-30Z', '#FFFFFF', 0.7) +
    line('M0 -112V-116', '#A9CDD2', 4) +
    ball(0, -120, 6, apricot) +
    slab(0, 0, 76, 14, oak, 6, { inside: line('M-40 -7H40', deep(oak, 0.9), 1.6, 0.6) })
  );
};
