/** The fairy tale's garden: a beanstalk, a village of toadstools and who lives there. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import { at, box, clay, curve, deep, fill, heart, line, oval, type Point, pair, ramp, random, sample } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, bush, garland, ground, turned } from '../../room/pottedPlants';
import { bark, dotted, frill, log, loveDot, MOSSES, mossy, rings, strawberry, TALE, toadstool } from './fairyTale';
import { lyingRound } from './motifs';

const { oak, ash, berry, moss, cream, apricot } = TALE;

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

export const mossCarpet = () =>
  lyingRound(
    clay(oval(0, 0, 118), moss, { depth: 4 }) +
      Array.from({ length: 44 }, (_, i) =>
        at(0, 0, blade(0, -100, 20, 0, i % 2 ? '#A9CF72' : moss, 0.6), 1, i * 8.2),
      ).join('') +
      fill(oval(0, 0, 92), cream) +
      Array.from({ length: 12 }, (_, i) =>
        at(
          0,
          0,
          at(0, -72, fill(oval(0, 0, 11), i % 2 ? berry : '#F2A03C') + fill(oval(-3, -4, 3), '#FFFFFF', 0.8)),
          1,
          i * 30,
        ),
      ).join('') +
      clay(oval(0, 0, 48), berry, { depth: 4 }) +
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
