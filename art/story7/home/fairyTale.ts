/** The fairy tale's workshop, shop and bedroom (style 3): mossy oak, toadstools, jam. Every piece stands on 0,0. */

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
  lin,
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
import { arranged, bush, garland, ground, trailing, turned } from '../../room/pottedPlants';
import { toadstool } from './bedroom';
import { bark, dotted, gingham, glassJar, loveDot, MOSSES, nameCard, rings, strawberry, TALE } from './motifs';
import { rosette, wateringCan } from './workshop';

const { oak, ash, berry, moss, cream, apricot } = TALE;

const mossy = (x: number, y: number, w: number, seed = 3) =>
  bush(
    [
      [x - w * 0.28, y, w * 0.26, 5],
      [x + w * 0.24, y + 1, w * 0.3, 5],
      [x, y - 2, w * 0.26, 5],
    ],
    moss,
    seed,
  );
/** A frill of cloth over a mouth that is `w` wide at y. */
const frill = (y: number, w: number, h: number, colour = cream) => {
  const count = Math.max(4, Math.round(w / 8));
  const d = `M${-w / 2} ${y}H${w / 2}V${y + h}${`q${-w / count / 2} ${h * 0.6} ${-w / count} 0`.repeat(count)}Z`;
  return body(d, colour, { inside: gingham(d) });
};
const log = (w: number, h: number) => slab(0, 0, w, h, oak, 6, { inside: bark(w, h) });
const churn = (w: number, h: number, colour: string) =>
  pair((side) =>
    line(
      `M${side * w * 0.32} ${-h * 0.86}q${side * w * 0.3} ${h * 0.04} ${side * w * 0.14} ${h * 0.24}`,
      ramp(colour).deep,
      3.6,
    ),
  ) +
  turned(
    w,
    h,
    [
      [0.86, 0],
      [0.94, 0.1],
      [0.94, 0.58],
      [0.56, 0.76],
      [0.56, 0.9],
      [0.76, 1],
    ],
    colour,
    fill(box(-w, -h * 0.2, w * 2, 3, 0), '#FFFFFF', 0.6) + fill(box(-w, -h * 0.55, w * 2, 3, 0), '#FFFFFF', 0.6),
  );

// ---- workshop ----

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

/** A pot made from a toadstool that stands on its head. */
const toadPot = (w: number, h: number, colour = berry) => {
  const d = `M${-w / 2} ${-h}H${w / 2}Q${w * 0.5} ${-h * 0.1} 0 0Q${-w * 0.5} ${-h * 0.1} ${-w / 2} ${-h}Z`;
  return body(d, colour, { inside: dotted(w, h, Math.min(w, h) * 0.1) }) + slab(0, -h + 3, w + 4, 6, cream, 3);
};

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

// ---- shop and pavement ----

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
