/** The apothecary's shop: a hundred seed drawers and a moon cabinet. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import { at, box, clay, clip, deep, fill, glow, lin, line, oval, pair, ramp } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { arranged, ground, turned } from '../../room/pottedPlants';
import { BEAKER, BOWL, blossoms, bough, CHINA, china, painted, pine, TUB } from './apothecary';
import { nameCard } from './motifs';

const { honey, light, blue, brass, white } = CHINA;

/** A medicine cabinet with a round door; every flower has its prescription. */
export const moonCabinet = () =>
  ground(126) +
  pair((side) => slab(side * 46, 0, 14, 14, honey, 3)) +
  body(box(-62, -238, 124, 228, 12), honey) +
  fill(box(-52, -228, 104, 150, 8), lin(['#FFF6DF', '#FFE9C0'])) +
  glow(0, -160, 60, '#FFFFFF', 0.9) +
  clip(
    box(-52, -228, 104, 150, 8),
    at(
      -25,
      -150,
      bunch('peony', { w: 50, h: 46, r: 11, count: 5, leaves: 5 }) +
        body('M-11 -3H11Q15 12 8 19H-8Q-15 12 -11 -3Z', white, { inside: painted(0, 9, 6) }),
    ) +
      at(
        24,
        -150,
        bunch('camellia', { w: 48, h: 50, r: 10, count: 5, leaves: 5 }) + body('M-8 -3H8L11 19H-11Z', blue),
      ) +
      slab(0, -128, 104, 6, light, 1) +
      at(0, -92, bunch('hydrangea', { w: 86, h: 36, r: 12, count: 5, leaves: 6, colours: ['#86A8F4', '#FFFFFF'] })) +
      slab(0, -78, 104, 16, white, 2),
  ) +
  line(oval(0, -153, 60, 72), honey, 9) +
  line(oval(0, -153, 60, 72), light, 4) +
  Array.from({ length: 12 }, (_, i) =>
    at(
      -50 + (i % 4) * 25.5,
      -70 + Math.floor(i / 4) * 19,
      body(box(0, 0, 22.5, 16.5, 3), (i * 5) % 3 ? light : white) + stud(11, 8.5, 2, brass),
    ),
  ).join('') +
  body('M-72 -234Q-40 -246 0 -268Q40 -246 72 -234L64 -226H-64Z', blue, {
    inside: line('M-60 -230H60', '#FFFFFF', 2.4, 0.8),
  }) +
  ball(0, -269, 5, brass);

/** The counter of a hundred seed drawers: each wears the portrait of what sleeps in it. */
export function seedCounter(): string {
  const [columns, rows] = [10, 4];
  const drawers = Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const [x, y] = [-98 + column * 19.6 + 1.2, -84 + row * 19.4];
    const painted = (i * 7 + row) % 3 === 0;
    const front = box(x, y, 17.4, 17, 3);
    const seed = [
      () => flower('daisy', x + 8.7, y + 7, 5),
      () =>
        blade(x + 8.7, y + 12, 11, 0, blue, 0.5) +
        blade(x + 8.7, y + 12, 7, -55, blue, 0.5) +
        blade(x + 8.7, y + 12, 7, 55, blue, 0.5),
      () => flower('cosmos', x + 8.7, y + 7, 5, blue),
    ][(i + row) % 3]();
    return (
      fill(
        front,
        painted ? '#FFFDF6' : lin([light, honey]),
        1,
        `stroke="${deep(honey, 1)}" stroke-opacity=".6" stroke-width="1.3"`,
      ) +
      (painted
        ? seed
        : fill(box(x + 4, y + 3.5, 9.4, 4.6, 1), '#FFF6E0') + line(`M${x + 5.6} ${y + 5.8}h6`, '#9A7A5A', 0.9, 0.8)) +
      stud(x + 8.7, y + 13.4, 1.8, brass)
    );
  }).join('');
  const open = at(
    -9,
    -26,
    fill(box(-8, -2, 20, 8, 2), '#7A4A26') +
      at(2, 1, bunch('hyacinth', { w: 34, h: 40, r: 6, count: 3, leaves: 5, colours: ['#5E86E4', '#FFFFFF'] })) +
      body(box(-11, 0, 26, 19, 3), light) +
      stud(2, 11, 2.4, brass),
  );
  return (
    ground(220) +
    body(box(-104, -88, 208, 86, 6), honey) +
    drawers +
    open +
    pair((side) => slab(side * 96, 4, 15, 9, deep(honey, 0.5), 4)) +
    body('M-112 -90Q-112 -98 -104 -98H104Q112 -98 112 -90L108 -82H-108Z', '#FFFDF6', {
      inside: Array.from({ length: 19 }, (_, i) =>
        at(-106 + i * 12, -90, fill('M0 -4L4 0L0 4L-4 0Z', blue) + fill(oval(6, 0, 1.2), blue, 0.7)),
      ).join(''),
    })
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

/** A horseshoe chair for long talks over short teas. */
export const scholarChair = () =>
  ground(108) +
  pair((side) => rod(`M${side * 40} -46L${side * 43} 0M${side * 30} -58V-104`, honey, 7)) +
  body('M-17 -112Q0 -118 17 -112L13 -50H-13Z', light, {
    inside: painted(0, -88, 10) + line('M0 -78V-56M0 -66L-7 -72M0 -62L7 -69', blue, 2.2),
  }) +
  rod('M-52 -66Q-54 -112 0 -114Q54 -112 52 -66', honey, 10) +
  pair((side) => rod(`M${side * 50} -66L${side * 42} -46`, honey, 7)) +
  clay(box(-46, -60, 92, 20, 10), blue, {
    depth: 5,
    inside: [-30, -10, 10, 30].map((x) => fill(oval(x, -50, 3), '#FFFFFF', 0.85)).join(''),
  }) +
  slab(0, -32, 94, 11, light, 4) +
  line('M-38 -14H38', ramp(honey).deep, 5) +
  line('M-38 -15H38', honey, 3);

/** A porcelain drum that serves as a table. */
export const drumTable = () =>
  ground(72) +
  body('M-30 -58H30Q44 -30 30 0H-30Q-44 -30 -30 -58Z', white, {
    inside:
      fill(box(-50, -52, 100, 5, 0), blue) +
      fill(box(-50, -11, 100, 5, 0), blue) +
      painted(0, -29, 13) +
      blade(-16, -26, 12, -70, blue) +
      blade(16, -26, 12, 70, blue) +
      pair((side) => painted(side * 32, -31, 7)),
  }) +
  [-24, -12, 0, 12, 24].map((x) => fill(oval(x, -56, 2), brass)).join('') +
  slab(0, -56, 88, 9, light, 4);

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
