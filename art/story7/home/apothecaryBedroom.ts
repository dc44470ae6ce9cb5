/** The apothecary's bedroom: a moon bed under a branch of plum. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import {
  at,
  box,
  clay,
  clip,
  fill,
  glow,
  lin,
  line,
  oval,
  type Point,
  pair,
  poly,
  puff,
  ramp,
  random,
  sample,
} from '../../kit';
import { blade, bunch, flower, GREENS, SPECIES } from '../../room/flowers';
import { arranged, bush, ground, turned } from '../../room/pottedPlants';
import { BOTTLE, BOWL, blossoms, bough, CHINA, china, GOURD, painted, tassel } from './apothecary';
import { streetView } from './bedroom';
import { foldedEdge, QUILT } from './motifs';

const { honey, light, blue, brass, white } = CHINA;

export const latticeWindow = () =>
  at(5, 6, fill(box(-66, -180, 132, 170, 8), '#7A3F5E', 0.16)) +
  clip(box(-62, -180, 124, 168, 6), at(0, -12, streetView(124, 172))) +
  line(
    'M-38 -180V-12M38 -180V-12M-62 -152H62M-62 -40H62M-62 -96H-38M38 -96H62M0 -180V-152M0 -40V-12',
    ramp(honey).deep,
    5,
  ) +
  line('M-38 -180V-12M38 -180V-12M-62 -152H62M-62 -40H62M-62 -96H-38M38 -96H62M0 -180V-152M0 -40V-12', honey, 3.4) +
  line(box(-62, -180, 124, 168, 6), ramp(honey).deep, 10) +
  line(box(-62, -180, 124, 168, 6), honey, 7) +
  slab(0, 0, 148, 13, white, 4, {
    inside: [-60, -36, -12, 12, 36, 60].map((x) => fill(oval(x, -6, 2.4), blue)).join(''),
  });

/** One branch of the plum tree has come in, with lanterns. */
export function plumBranch(): string {
  const way: Point[] = [
    [138, -150],
    [84, -128],
    [30, -134],
    [-30, -112],
    [-84, -116],
    [-134, -92],
  ];
  const next = random(31);
  const spots = sample(way, 21).map(([x, y], i): [number, number, number] => [
    x + next() * 12 - 6,
    y + next() * 18 - 9,
    9 + next() * 5 - (i % 2) * 2,
  ]);
  const lamp = (x: number, top: number, y: number, s: number) =>
    line(`M${x} ${top}V${y - 18 * s}`, honey, 1.8) +
    glow(x, y, 38 * s, '#FFE6A0', 0.7) +
    at(
      x,
      y,
      tassel(0, 15, 16) +
        ball(0, 0, 19, white, 16, {
          inside: painted(0, 0, 10) + line('M-13 -15Q-19 0 -13 15M13 -15Q19 0 13 15', '#CFDDF0', 1.4),
        }) +
        slab(0, -13, 16, 5, blue, 2) +
        slab(0, 17, 16, 5, blue, 2),
      s,
    );
  return (
    bough(way, 10) +
    bough(
      [
        [84, -128],
        [66, -156],
        [40, -164],
      ],
      5,
    ) +
    bough(
      [
        [-30, -112],
        [-52, -140],
        [-80, -150],
      ],
      5,
    ) +
    bough(
      [
        [30, -134],
        [18, -108],
        [2, -98],
      ],
      4,
    ) +
    bough(
      [
        [-84, -116],
        [-98, -88],
        [-96, -70],
      ],
      3.6,
    ) +
    lamp(-54, -114, -52, 0.95) +
    lamp(54, -130, -74, 1) +
    lamp(104, -136, -38, 0.8) +
    blossoms([
      ...spots,
      [40, -164, 12],
      [54, -158, 10],
      [66, -148, 9],
      [-80, -150, 12],
      [-66, -147, 10],
      [-52, -134, 9],
      [2, -98, 11],
      [14, -110, 9],
      [-96, -70, 9],
      [-99, -84, 10],
    ])
  );
}

/** A string of pearls that nobody has to lock away. */
export function pearlBowl(): string {
  const next = random(12);
  const string = (x: number, top: number, long: number, i: number) =>
    Array.from({ length: Math.floor(long / 7.2) }, (_, k) => {
      const [px, py] = [x + Math.sin(k * 0.7 + i) * 1.6, top + k * 7.2];
      return (
        fill(oval(px, py, 4), ['#4FA06A', '#6CC26A', '#8ACD7A'][(i + k) % 3]) +
        fill(oval(px - 1, py - 1.3, 1.3), '#E3F7D6', 0.9)
      );
    }).join('');
  const behind = Array.from({ length: 7 }, (_, i) => string(-21 + i * 7, -84, 40 + next() * 42, i)).join('');
  const over = [-30, -25, 25, 30].map((x, i) => string(x, -106, 44 + next() * 44, i + 3)).join('');
  return (
    line('M0 -155L-27 -104M0 -155L27 -104M0 -155V-108', honey, 2) +
    stud(0, -152, 4, brass) +
    behind +
    bush([[0, -110, 26, 9]], '#6CC26A', 3) +
    at(
      0,
      -70,
      china(
        58,
        38,
        [
          [0.3, 0],
          [0.72, 0.18],
          [1, 0.62],
          [0.86, 1],
        ],
        'blue',
      ),
    ) +
    over
  );
}

/** A clothes stand with eaves, and the robe for slow mornings. */
export const robeStand = () =>
  ground(66) +
  pair((side) => slab(side * 31, 0, 7, 196, honey, 2) + slab(side * 31, 0, 20, 8, light, 3)) +
  slab(0, -44, 62, 5, light, 1) +
  rod('M-40 -200Q-34 -192 -26 -193H26Q34 -192 40 -200', honey, 7) +
  body('M-9 -188H9L34 -178L37 -120L21 -118L20 -152L25 -58Q0 -50 -25 -58L-20 -152L-21 -118L-37 -120L-34 -178Z', blue, {
    inside: [
      [-28, -134],
      [28, -146],
      [-10, -76],
      [12, -92],
      [-8, -122],
      [10, -66],
      [-12, -100],
    ]
      .map(([x, y], i) => painted(x, y, 6 - (i % 2), '#FFFFFF'))
      .join(''),
  }) +
  fill('M-9 -188L0 -150L9 -188L4 -188L0 -170L-4 -188Z', white) +
  slab(0, -126, 41, 11, white, 2) +
  tassel(8, -126, 26, '#E8476A');

/** A carpet with clouds for cold feet. */
export const cloudRug = () => {
  const cloth = poly(
    [
      [-112, -50, 8],
      [112, -50, 8],
      [142, -6, 8],
      [-142, -6, 8],
    ],
    8,
  );
  const cloud = (x: number, y: number, s: number) =>
    at(
      x,
      y,
      line(
        'M-24 4Q-30 -6 -18 -7Q-14 -15 -2 -11Q10 -15 14 -6Q28 -6 22 4Q0 8 -24 4M-8 0a5 3.4 0 1 1 7 2M12 1a4 3 0 1 0 -6 2',
        blue,
        2.4,
      ),
      s,
    );
  return (
    glow(4, -22, 158, '#4A2334', 0.28, 30) +
    line(Array.from({ length: 24 }, (_, i) => `M${-136 + i * 11.8} -6v7`).join(''), '#F4E7CC', 2.4) +
    clay(cloth, blue, { depth: 3 }) +
    fill(
      poly(
        [
          [-101, -44],
          [101, -44],
          [124, -12],
          [-124, -12],
        ],
        5,
      ),
      white,
    ) +
    cloud(-70, -27, 0.95) +
    cloud(70, -27, 0.95) +
    `<g transform="translate(0 -28) scale(1 .5)">${painted(0, 0, 26)}</g>`
  );
};

/** A canopy bed whose head is a moon with a plum branch. */
export const moonBed = () =>
  ground(214, 0.42) +
  ball(0, -110, 82, honey) +
  fill(oval(0, -110, 71), lin(['#DCE8F8', '#FFF9EA'])) +
  clip(
    oval(0, -110, 71),
    line('M78 -164Q30 -168 -20 -140', '#9A6A4A', 6) + line('M20 -160Q14 -142 24 -128', '#9A6A4A', 4),
  ) +
  [
    [46, -164],
    [26, -160],
    [4, -150],
    [-18, -140],
    [24, -130],
    [34, -146],
  ]
    .map(([x, y], i) => flower('camellia', x, y, 10, ['#FFB3C8', '#FFFFFF', '#F98CAE'][i % 3]))
    .join('') +
  pair((side) => rod(`M${side * 100} 0V-112`, honey, 9) + ball(side * 100, -118, 8, blue)) +
  clay(box(-102, -88, 204, 66, 14), white, { depth: 7 }) +
  slab(0, -12, 208, 20, honey, 6, { inside: [-80, -40, 0, 40, 80].map((x) => painted(x, -22, 6)).join('') }) +
  pair((side) => tub(side * 92, -14, 0, 13, 10, honey));

export const moonPillows = () =>
  pair((side) =>
    at(
      side * 46,
      -24,
      clay(puff(-42, -24, 84, 46, 4), white, { depth: 7 }) + line(puff(-36, -18, 72, 34, 3), blue, 2, 0.7),
      1,
      side * 3,
    ),
  ) + at(0, -15, clay(oval(0, 0, 24, 21), blue, { depth: 5 }) + painted(0, 0, 13));

export const waveQuilt = () =>
  clay(QUILT, blue, {
    depth: 8,
    inside: Array.from({ length: 44 }, (_, i) =>
      line(
        `M${-114 + (i % 11) * 22 + (Math.floor(i / 11) % 2) * 11} ${-52 + Math.floor(i / 11) * 17}a11 11 0 0 1 22 0M${-109 + (i % 11) * 22 + (Math.floor(i / 11) % 2) * 11} ${-52 + Math.floor(i / 11) * 17}a6 6 0 0 1 12 0`,
        '#DCE8FA',
        2,
        0.85,
      ),
    ).join(''),
  }) + foldedEdge(white, blue);

/** A chest for letters that were never sent. */
export const letterChest = () =>
  ground(62) +
  pair((side) => body(`M${side * 22} -14H${side * 30}Q${side * 32} -6 ${side * 27} 0H${side * 22}Z`, honey)) +
  slab(0, -10, 58, 43, honey, 4) +
  [0, 1]
    .map((row) =>
      pair(
        (side) =>
          body(box(side < 0 ? -26 : 1, -49 + row * 19, 25, 17, 2), (row + (side > 0 ? 1 : 0)) % 2 ? light : white) +
          ((row + (side > 0 ? 1 : 0)) % 2 ? '' : painted(side * 13.5, -42 + row * 19, 5)) +
          stud(side * 13.5, -35.5 + row * 19, 1.8, brass),
      ),
    )
    .join('') +
  body('M-34 -61Q-30 -57 -25 -58H25Q30 -57 34 -61L31 -50H-31Z', light);

/** One camellia is enough; the tea is for two, in case. */
export const nightCamellia = () =>
  ground(50, 0.2) +
  at(
    -9,
    0,
    at(
      0,
      -38,
      bough(
        [
          [0, 2],
          [-4, -16],
          [8, -30],
        ],
        3,
      ) +
        [-60, -20, 30, 70].map((turn, i) => blade(i * 2 - 2, -14, 22, turn, GREENS[i], 0.5)).join('') +
        flower('camellia', 9, -30, 13, '#FFFFFF') +
        flower('camellia', -10, -16, 11, '#FFC3D4'),
    ) + china(32, 40, BOTTLE),
  ) +
  at(22, 0, china(19, 13, BOWL, 'blue') + line('M-3 -17q4 -5 0 -9M4 -17q4 -5 0 -9', '#FFFFFF', 2, 0.9));

/** Daisies have moved into the tea service. */
export const daisyCups = () =>
  [-36, 0, 36]
    .map((x, i) =>
      at(
        x,
        0,
        at(0, -15, bunch('daisy', { w: 42, h: 34, r: 8, count: 5, leaves: 7, seed: i + 3 })) +
          line('M12 -14q10 0 7 8q-3 5 -9 4', blue, 2.8) +
          china(29, 18, BOWL, i % 2 ? 'blue' : 'white') +
          slab(0, 1, 32, 4, i % 2 ? white : blue, 2),
      ),
    )
    .join('');

export const gourdEustoma = () =>
  arranged(
    'eustoma',
    { w: 68, h: 66, r: 12.5, count: 6, leaves: 8, colours: ['#FFFFFF', '#B9CBFA', '#E3E9FF'], seed: 7 },
    68,
    turned(46, 68, GOURD, white, painted(0, -18, 13) + painted(0, -50, 7) + fill(box(-30, -38, 60, 4, 0), blue)) +
      slab(0, 1, 34, 6, honey, 2),
    50,
  );

/** Hyacinths on glass: one can watch them make up their minds. */
export const bulbGlasses = () =>
  pair((side) =>
    at(
      side * 13,
      side > 0 ? 0 : -2,
      ground(26, 0.25) +
        at(
          0,
          -30,
          [-46, -20, 22, 48].map((turn, i) => blade(0, 2, 26, turn, GREENS[i], 0.26)).join('') +
            SPECIES.hyacinth.head(9.5, side > 0 ? '#6E8FF0' : '#FFFFFF'),
        ) +
        turned(
          24,
          28,
          [
            [0.7, 0],
            [1, 0.3],
            [0.5, 0.72],
            [0.8, 1],
          ],
          '#A9D3F4',
          line('M-3 -20Q-6 -12 -4 -5M1 -20Q2 -12 0 -4M4 -20Q8 -12 6 -6', '#FFFFFF', 1.4),
        ) +
        ball(0, -29, 7.4, '#C99AB4', 6),
    ),
  );
