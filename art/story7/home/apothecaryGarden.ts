/** The apothecary's garden: pines and mountains in bowls, and an elephant of porcelain. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  box,
  clay,
  curve,
  fill,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  poly,
  ramp,
  random,
  text,
} from '../../kit';
import { blade, bunch, flower, GREENS, petals, SPECIES } from '../../room/flowers';
import { bush, ground, turned } from '../../room/pottedPlants';
import { BOWL, blossoms, bough, CHINA, china, foot, JAR, painted, pine, TUB } from './apothecary';
import { lyingRound } from './motifs';

const { honey, light, blue, brass, white } = CHINA;

/** A tree for a wish and a bowl for the goldfish that knows it. */
export const pineAndFish = () =>
  ground(106) +
  at(
    -19,
    0,
    pair((side) => rod(`M${side * 15} -88Q${side * 20} -40 ${side * 18} 0`, honey, 5)) +
      slab(0, -84, 44, 8, light, 3) +
      slab(0, -20, 36, 6, light, 2) +
      bough(
        [
          [0, -102],
          [-8, -124],
          [12, -142],
          [4, -166],
        ],
        9,
      ) +
      bough(
        [
          [5, -134],
          [22, -136],
          [36, -128],
        ],
        5,
      ) +
      pine([
        [-15, -134, 21],
        [33, -138, 21],
        [3, -170, 26],
      ]) +
      at(0, -91, china(52, 18, BOWL)),
  ) +
  at(
    26,
    2,
    bush([[0, -36, 19, 7]], '#5BAA72', 2) +
      flower('camellia', -7, -46, 9, '#FFB3C8') +
      flower('camellia', 9, -43, 7, '#FFFFFF') +
      china(54, 36, TUB, 'waves'),
  ) +
  at(
    26,
    -17,
    body('M-9 0Q-2 -7 6 0Q-2 7 -9 0Z', '#FF8A4A') +
      fill('M5 0L13 -5L11 0L13 5Z', '#FF8A4A') +
      fill(oval(-5, -1, 1), '#4A2E3C'),
  );

/** Bamboo: bends, bows, and is still there. */
export function bambooPot(): string {
  const cane = (x: number, top: number, lean: number, seed: number) => {
    const next = random(seed);
    const spots = Array.from({ length: 7 }, (_, i): Point => [x + lean * (i / 6) ** 2, -34 - ((top - 34) * i) / 6]);
    return (
      spots
        .slice(1)
        .map(
          ([px, py], i) =>
            line(`M${spots[i][0]} ${spots[i][1]}L${px} ${py}`, '#3F8F5A', 7) +
            line(`M${spots[i][0] - 1} ${spots[i][1] - 2}L${px - 1} ${py + 3}`, '#8ACD7A', 4),
        )
        .join('') +
      spots
        .slice(2)
        .map(([px, py], i) =>
          [-1, 1]
            .map((side) =>
              [0, 1]
                .map((k) =>
                  blade(px, py, 30 + next() * 9, side * (62 + k * 40 + next() * 12), GREENS[(i + k + seed) % 4], 0.26),
                )
                .join(''),
            )
            .join(''),
        )
        .join('')
    );
  };
  return ground(64) + cane(-11, 158, -14, 3) + cane(12, 142, 15, 8) + cane(0, 182, 4, 5) + china(54, 42, JAR);
}

export const plumCarpet = () =>
  lyingRound(
    clay(oval(0, 0, 118), blue, { depth: 4 }) +
      fill(oval(0, 0, 102), white) +
      Array.from({ length: 16 }, (_, i) => at(0, 0, painted(0, -84, 13), 1, i * 22.5)).join('') +
      clay(oval(0, 0, 62), mix(blue, '#FFFFFF', 0.72), { depth: 3 }) +
      petals({ count: 5, reach: 56, wide: 0.95 }, white, '#F2B04A') +
      fill(oval(0, 0, 9), brass),
  );

/** A chair with the moon for a back. */
export const moonChair = () =>
  ground(66) +
  pair((side) => rod(`M${side * 25} -46L${side * 28} 0M${side * 19} -50V-18`, honey, 5.5)) +
  line(oval(0, -78, 29), ramp(honey).deep, 8) +
  line(oval(0, -78.6, 29), honey, 5.6) +
  bough(
    [
      [20, -58],
      [6, -72],
      [-8, -92],
    ],
    3.4,
  ) +
  blossoms([
    [6, -74, 7],
    [-6, -90, 7],
    [14, -64, 6],
    [-3, -78, 5],
  ]) +
  clay(box(-31, -55, 62, 15, 7), blue, {
    depth: 4,
    inside: [-20, -7, 7, 20].map((x) => painted(x, -47, 4, '#FFFFFF')).join(''),
  }) +
  slab(0, -37, 60, 7, light, 2) +
  line('M-26 -15H26', honey, 4);

/** An elephant of porcelain that carries the garden out. */
export const elephant = () =>
  ground(104) +
  at(8, -80, bunch('peony', { w: 66, h: 46, r: 11, count: 8, leaves: 9, colours: ['#FFFFFF', '#FFC3D4', '#FF9DBB'] })) +
  pair((side) => slab(10 + side * 25, 0, 20, 34, mix(white, '#C9D6EE', 0.5), 6)) +
  line('M46 -50Q56 -46 52 -30', ramp(white).deep, 4) +
  clay(
    curve([
      [-30, -26],
      [-32, -62],
      [-4, -78],
      [32, -76],
      [48, -54],
      [46, -26],
      [8, -20],
    ]),
    white,
    { depth: 8 },
  ) +
  pair((side) => slab(8 + side * 21, 0, 20, 32, white, 6, { inside: fill(box(-60, -7, 140, 4, 0), blue) })) +
  body('M-12 -84H32L38 -42Q12 -30 -14 -42Z', blue, {
    inside: painted(12, -58, 12, '#FFFFFF') + line('M-14 -46Q12 -35 38 -46', brass, 3),
  }) +
  clay(
    curve([
      [-14, -76],
      [-42, -80],
      [-52, -56],
      [-50, -30],
      [-56, -12],
      [-46, -8],
      [-40, -26],
      [-30, -36],
      [-12, -44],
    ]),
    white,
    { depth: 7 },
  ) +
  clay(
    curve([
      [-16, -72],
      [-2, -74],
      [4, -54],
      [-8, -38],
      [-20, -46],
    ]),
    mix(white, blue, 0.16),
    { depth: 4, inside: painted(-8, -56, 7) },
  ) +
  fill(oval(-37, -62, 2.6, 3.2), '#4A2E3C') +
  fill(oval(-38, -63, 0.9), '#FFFFFF') +
  fill(oval(-38, -52, 4.4, 2.8), '#FF9FB6', 0.7) +
  line('M-40 -40q-8 5 -12 1', '#FFF1C9', 4.5);

/** One sunflower that listens to everybody, and two who wait for their turn. */
export const riceWineSunflowers = () =>
  ground(66) +
  line('M0 -44Q-3 -80 0 -112M-2 -44Q-18 -58 -27 -76M2 -44Q18 -60 27 -82', '#5BAA72', 4.4) +
  [-78, -46, -20, 24, 50, 80].map((turn, i) => blade(0, -44, 44, turn, GREENS[i % 4], 0.6)).join('') +
  flower('sunflower', -27, -78, 14, '#FFF0B0', -14) +
  flower('sunflower', 27, -84, 13.5, '#FFE27A', 16) +
  flower('sunflower', 0, -114, 26, '#FFCF3A', 6) +
  china(54, 48, JAR, 'blue') +
  at(
    0,
    -23,
    fill('M0 -13L13 0L0 13L-13 0Z', '#F0B04A') + text(0, 0, '福', { size: 13, colour: '#7A3F2A', weight: 900 }),
  );

/** Mountains with a pavilion, two hands wide. */
export const tinyMountains = () =>
  ground(112) +
  clay(
    curve([
      [-44, -12],
      [-40, -46],
      [-29, -68],
      [-16, -50],
      [-12, -28],
      [0, -40],
      [10, -30],
      [20, -12],
    ]),
    '#8FB0CF',
    {
      depth: 6,
      inside: line('M-30 -60Q-26 -40 -32 -22M-18 -48Q-14 -34 -18 -20M2 -36Q2 -26 -2 -18', '#DCE9F6', 2.4, 0.8),
    },
  ) +
  at(
    31,
    -12,
    pair((side) => slab(side * 9, 0, 3, 17, honey, 0)) +
      body('M-20 -15Q-8 -18 0 -32Q8 -18 20 -15L13 -12H-13Z', blue) +
      stud(0, -32, 2.4, brass),
  ) +
  bush(
    [
      [-42, -14, 10, 6],
      [12, -14, 9, 5],
    ],
    '#5BAA72',
    3,
  ) +
  bough(
    [
      [4, -30],
      [10, -44],
      [20, -48],
    ],
    2.6,
  ) +
  blossoms([
    [12, -46, 4.5],
    [20, -49, 4.5],
    [7, -39, 4],
  ]) +
  body('M-56 -15H56Q52 -2 42 0H-42Q-52 -2 -56 -15Z', white, {
    inside: fill(box(-60, -12, 120, 3, 0), blue) + [-30, 0, 30].map((x) => painted(x, -5, 4)).join(''),
  });

/** A pond for one lotus and two carp. */
export const lotusBowl = () =>
  ground(104) +
  [
    [-30, -26, 15],
    [24, -24, 17],
    [-4, -22, 13],
  ]
    .map(
      ([x, y, r]) =>
        fill(oval(x, y, r, r * 0.42), '#3F9A63') + fill(oval(x - 1, y - 1.4, r * 0.9, r * 0.34), '#7CCB7E'),
    )
    .join('') +
  line('M-10 -22V-42M34 -22V-36', '#5BAA72', 3) +
  at(
    -10,
    -40,
    [-62, 62, -36, 36, 0]
      .map((turn, i) => blade(0, 2, 18, turn, ['#FF9DBB', '#FF9DBB', '#FFC3D4', '#FFC3D4', '#FFE3EA'][i], 0.6))
      .join(''),
  ) +
  at(34, -35, [-30, 30, 0].map((turn) => blade(0, 2, 14, turn, '#FFC3D4', 0.6)).join('')) +
  china(104, 26, TUB, 'waves');

/** A vase of many mouths, made for people who cannot choose one tulip. */
export function tulipTower(): string {
  const tulip = (x: number, y: number, turn: number, colour: string) =>
    at(
      x,
      y,
      line('M0 2V-9', '#5BAA72', 2.4) +
        blade(0, 0, 15, -32, '#6CC26A', 0.34) +
        at(0, -8, SPECIES.tulip.head(9.4, colour)),
      1,
      turn,
    );
  const colours = ['#FF8FA9', '#FFFFFF', '#FFB24A', '#F4719B'];
  const tier = (y: number, w: number) =>
    pair(
      (side) =>
        tulip(side * (w / 2 + 6), y - 17, side * 30, colours[(Math.round(w) + side + 1) % 4]) +
        body(
          `M${side * w * 0.3} ${y - 7}L${side * (w / 2 + 9)} ${y - 20}L${side * (w / 2 + 2)} ${y - 22}L${side * w * 0.16} ${y - 14}Z`,
          white,
        ),
    ) +
    at(
      0,
      y,
      turned(
        w,
        22,
        [
          [0.75, 0],
          [1, 0.4],
          [0.62, 1],
        ],
        white,
        painted(0, -10, 8),
      ) + slab(0, 2, w * 0.74, 4, blue, 1),
    );
  return ground(62) + tulip(0, -78, 0, '#E2497A') + tier(-58, 26) + tier(-34, 36) + tier(-10, 46) + foot(50);
}

/** Grass orchids: few flowers, long thoughts. */
export const grassOrchid = () =>
  ground(50) +
  at(
    0,
    -50,
    [-78, -58, -40, -22, -8, 14, 30, 50, 70, 84]
      .map((turn, i) => {
        const s = Math.sign(turn) || 1;
        const reach = 20 + Math.abs(turn) * 0.25;
        const up = 76 - Math.abs(turn) * 0.42;
        return fill(
          `M-2.4 0Q${num(s * reach * 0.3)} ${num(-up * 1.05)} ${num(s * reach)} ${num(-up * 0.72 + Math.abs(turn) * 0.2)}Q${num(s * reach * 0.5)} ${num(-up * 0.8)} 2.6 0Z`,
          lin([GREENS[i % 4], ramp(GREENS[i % 4]).dark]),
        );
      })
      .join('') +
      line('M0 0Q-4 -44 -14 -66M2 0Q10 -34 22 -48', '#8ACD6A', 2.4) +
      [
        [-14, -68, 11],
        [-8, -52, 9],
        [22, -50, 10],
        [15, -36, 8],
      ]
        .map(([x, y, r], i) => flower('orchid', x, y, r, i % 2 ? '#FFF1C9' : '#C9DDFB', i * 20))
        .join(''),
  ) +
  body(
    poly(
      [
        [-18, -52],
        [18, -52],
        [14, -18],
        [-14, -18],
      ],
      3,
    ),
    white,
    { inside: painted(0, -34, 9) + fill(box(-20, -52, 40, 5, 0), blue) },
  ) +
  pair((side) => rod(`M${side * 17} -16L${side * 20} 0`, honey, 4.5)) +
  slab(0, -12, 44, 7, light, 2);

/** A fence of bamboo, tied with blue. */
export function bambooFence(w: number): string {
  const count = Math.round(w / 31);
  const step = w / count;
  const cell = (i: number) => {
    const x = -w / 2 + (i + 0.5) * step;
    return (
      line(`M${x - step / 2} -6L${x + step / 2} -32M${x + step / 2} -6L${x - step / 2} -32`, ramp(honey).deep, 4.4) +
      line(`M${x - step / 2} -6.6L${x + step / 2} -32.6M${x + step / 2} -6.6L${x - step / 2} -32.6`, light, 3) +
      (i % 3 === 1 ? painted(x, -19, 8) : stud(x, -19, 2.4, blue))
    );
  };
  const posts = Array.from({ length: Math.floor(count / 3) + 1 }, (_, i) => {
    const x = -w / 2 + Math.min(i * 3 * step, w) + (i === 0 ? 4 : i * 3 >= count ? -4 : 0);
    return slab(x, 0, 9, 42, honey, 3) + ball(x, -43, 5, white) + fill(oval(x, -43, 2), blue);
  }).join('');
  return (
    ground(w, 0.2) +
    Array.from({ length: count }, (_, i) => cell(i)).join('') +
    rod(`M${-w / 2} -34H${w / 2}M${-w / 2} -6H${w / 2}`, honey, 5) +
    posts
  );
}
