/** The apothecary's shop, terrace and bedroom (style 2): porcelain, honey elm, plum twigs. Every piece stands on 0,0. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  box,
  clay,
  fill,
  glow,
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
  sample,
} from '../../kit';
import { blade, bunch, flower, GREENS, SPECIES } from '../../room/flowers';
import { arranged, bush, ground, turned } from '../../room/pottedPlants';
import { BEAKER, BOTTLE, BOWL, blossoms, bough, GOURD, pine, TUB } from './apothecaryParts';
import { CHINA, china, nameCard, painted, tassel } from './motifs';

const { honey, light, blue, brass, white } = CHINA;

// ---- shop and pavement ----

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

/** An abacus for counting, a screen for company. */
export const abacusTill = () =>
  ground(58, 0.25) +
  body(box(-23, -56, 46, 34, 5), honey) +
  fill(box(-18.5, -52, 37, 25, 3), lin(['#2F5C96', '#6E9BD6'])) +
  painted(-7, -39, 7, '#FFFFFF') +
  line('M4 -44H14M4 -38H12', '#FFFFFF', 2.2, 0.9) +
  slab(0, -18, 12, 6, light, 1) +
  slab(0, 0, 60, 19, light, 3) +
  fill(box(-26, -16, 52, 13, 2), '#FFF6E2') +
  [-21, -12.6, -4.2, 4.2, 12.6, 21]
    .map(
      (x, i) =>
        line(`M${x} -16V-3`, honey, 1.2) +
        stud(x, -13, 2.5, brass) +
        stud(x, -7.5 + (i % 2), 2.8, blue) +
        stud(x, -4, 2.6, blue),
    )
    .join('') +
  line('M-26 -10.6H26', honey, 1.6);

/** A hat box of flowers with a card: for once, somebody sends them to her. */
export const hatBox = () =>
  ground(50, 0.25) +
  at(
    -2,
    -40,
    at(
      0,
      0,
      bunch('eustoma', { w: 64, h: 46, r: 11.5, count: 9, leaves: 7, colours: ['#FFFFFF', '#C9D9FB', '#FFC3D4'] }),
    ),
  ) +
  slab(0, 0, 48, 38, blue, 3, { inside: [-16, 0, 16].map((x) => painted(x, -16, 6.5, '#FFFFFF')).join('') }) +
  slab(0, -33, 53, 9, white, 3) +
  line('M-22 -30Q0 -18 22 -30', brass, 2.6) +
  nameCard(23, -14, 7, '#3F74B8');

/** Roses in a moon flask: half the bunch leans over to listen. */
export const moonFlask = () =>
  ground(46, 0.25) +
  at(
    0,
    -44,
    bunch('rose', { w: 66, h: 42, r: 11, count: 7, leaves: 8, colours: ['#FFFFFF', '#FFC3D4', '#FF8FA9'], seed: 6 }),
  ) +
  pair((side) => line(`M${side * 7} -44Q${side * 19} -42 ${side * 14} -31`, blue, 3.4)) +
  slab(0, -34, 15, 13, white, 2) +
  fill(box(-8, -48, 16, 4, 1), blue) +
  ball(0, -20, 20, white) +
  line(oval(0, -20, 15), blue, 1.8) +
  painted(0, -20, 11) +
  slab(0, 1, 22, 5, blue, 2);

export const beakerLilies = () =>
  arranged(
    'lily',
    { w: 78, h: 80, r: 17.5, count: 6, leaves: 9, colours: ['#FFFFFF', '#FFE3EA'], seed: 4 },
    68,
    turned(
      44,
      68,
      BEAKER,
      white,
      fill(box(-30, -37, 60, 5, 0), blue) +
        fill(box(-30, -26, 60, 3, 0), blue) +
        painted(0, -15, 7) +
        [-50, -20, 20, 50].map((turn) => blade(0, -38, 26, turn * 0.5, blue, 0.22)).join(''),
    ) + slab(0, 1, 30, 5, blue, 2),
    56,
  );

export const lidBowl = () =>
  ground(40, 0.22) +
  at(
    0,
    -17,
    bunch('ranunculus', { w: 52, h: 38, r: 10.5, count: 6, leaves: 7, colours: ['#FFFFFF', '#FFE2A6', '#FFB98A'] }),
  ) +
  china(34, 19, BOWL) +
  body('M-24 -5H24Q20 0 10 0H-10Q-20 0 -24 -5Z', blue) +
  at(
    25,
    -4,
    turned(
      22,
      9,
      [
        [1, 0],
        [0.7, 0.7],
        [0.2, 1],
      ],
      white,
    ) + stud(0, -9, 2.6, blue),
    1,
    34,
  );

/** A pine that has been told to wait at the door, and bamboo to keep it talking. */
export const doorPine = () =>
  at(
    -14,
    0,
    ground(56) +
      bough(
        [
          [0, -34],
          [-9, -52],
          [9, -68],
          [0, -90],
        ],
        8,
      ) +
      bough(
        [
          [5, -62],
          [18, -66],
        ],
        4,
      ) +
      pine([
        [-17, -56, 17],
        [19, -70, 16],
        [-2, -94, 21],
      ]) +
      china(44, 36, TUB),
  ) +
  at(
    29,
    7,
    ground(34) +
      [-8, 0, 8]
        .map(
          (x, i) =>
            line(`M${x} -18V${-52 - i * 7}`, '#3F8F5A', 6.4) +
            line(`M${x - 1} -18V${-51 - i * 7}`, '#8ACD7A', 3.4) +
            line(`M${x - 3} ${-32 - i * 3}h6`, '#3F8F5A', 1.4) +
            blade(x, -51 - i * 7, 17, 30, '#5BAA72', 0.3) +
            blade(x, -50 - i * 7, 15, -34, '#8ACD7A', 0.3),
        )
        .join('') +
      slab(0, -28, 30, 6, '#E8476A', 2) +
      china(32, 24, TUB, 'blue'),
  );

/** A plum that leans out of its pot to see who comes. */
export const cascadePlum = () =>
  ground(46) +
  bough(
    [
      [0, -48],
      [-11, -64],
      [4, -80],
      [22, -72],
      [31, -48],
      [29, -26],
    ],
    7,
    '#8E5C50',
  ) +
  bough(
    [
      [-3, -72],
      [-18, -84],
      [-27, -80],
    ],
    4,
    '#8E5C50',
  ) +
  bough(
    [
      [6, -80],
      [4, -92],
    ],
    3.4,
    '#8E5C50',
  ) +
  blossoms([
    [-27, -80, 8.5],
    [-16, -86, 8],
    [3, -93, 9.5],
    [14, -80, 9],
    [25, -70, 9],
    [33, -55, 9.5],
    [28, -40, 8.5],
    [31, -27, 7.5],
    [-5, -72, 7],
    [20, -60, 6],
    [37, -42, 6],
  ]) +
  turned(
    40,
    50,
    [
      [0.7, 0],
      [0.66, 0.3],
      [0.84, 0.8],
      [1, 1],
    ],
    white,
    painted(0, -28, 11) + fill(box(-30, -50, 60, 6, 0), blue) + fill(box(-30, -7, 60, 4, 0), blue),
  ) +
  slab(0, 1, 36, 6, honey, 2);

/** Five bowls on the rail, each with its own little crowd. */
export const railBowls = () =>
  [-122, -61, 0, 61, 122]
    .map((x, i) =>
      at(
        x,
        0,
        at(
          0,
          -19,
          bunch('geranium', {
            w: 64,
            h: 33,
            r: 10,
            count: 6,
            leaves: 8,
            seed: i + 4,
            colours: i % 2 ? ['#FFFFFF', '#E3ECFF'] : ['#7E9BE8', '#B9CBFA'],
          }),
        ) + china(48, 24, BOWL, i % 2 ? 'blue' : 'white'),
      ),
    )
    .join('');

// ---- terrace ----

/** Steps with drawers: spring below, summer above. */
export const drawerSteps = () =>
  ground(90) +
  [2, 1, 0]
    .map((i) => {
      const [w, x] = [90 - i * 26, -i * 13];
      return (
        slab(x, -i * 17, w, 17, i % 2 ? white : light, 3) +
        slab(x, -i * 17 - 13, w + 4, 6, honey, 2) +
        (i < 2 ? stud(x + w / 2 - 12, -i * 17 - 6, 2.4, brass) : '') +
        (i === 1 ? painted(x + 8, -i * 17 - 6, 5) : '')
      );
    })
    .join('') +
  at(
    33,
    -19,
    arranged(
      'poppy',
      { w: 28, h: 23, r: 6.4, count: 4, leaves: 5, colours: ['#FFFFFF', '#FFB3C8'] },
      13,
      china(20, 13, BOWL),
      14,
    ),
  ) +
  at(
    -15,
    -54,
    arranged(
      'pansy',
      { w: 26, h: 18, r: 6, count: 4, leaves: 4, colours: ['#6E8FF0', '#FFFFFF'] },
      11,
      china(18, 11, TUB, 'blue'),
      12,
    ),
  );

/** A fan that somebody has let fall in the sun. */
export const fanMat = () => {
  const ribs = Array.from({ length: 12 }, (_, i) =>
    [-82 + i * 15, -82 + (i + 1) * 15].map((turn) => (turn * Math.PI) / 180),
  );
  const on = (turn: number, r: number) => `${num(Math.sin(turn) * r * 1.04)} ${num(-Math.cos(turn) * r * 0.56 - 2)}`;
  return (
    glow(2, -16, 74, '#4A2334', 0.26, 20) +
    ribs
      .slice(0, 11)
      .map(
        ([a, b], i) =>
          fill(`M${on(a, 64)}L${on(b, 64)}L${on(b, 26)}L${on(a, 26)}Z`, i % 2 ? blue : mix(blue, '#FFFFFF', 0.22)) +
          fill(`M${on(a, 26)}L${on(b, 26)}L0 -2Z`, i % 2 ? honey : light),
      )
      .join('') +
    [-60, -32, 0, 30, 58]
      .map((turn, i) => {
        const a = (turn * Math.PI) / 180;
        return at(
          Math.sin(a) * 48,
          -Math.cos(a) * 26 - 2,
          `<g transform="scale(1 .6)">${flower('camellia', 0, 0, 8, i % 2 ? '#FFFFFF' : '#FFC3D4')}</g>`,
        );
      })
      .join('') +
    stud(0, -3, 4, brass)
  );
};

// ---- bedroom ----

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
