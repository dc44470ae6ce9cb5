/** The largest pieces of the apothecary (style 2) and the fairy tale (style 3). All stand on 0,0. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import {
  at,
  box,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  lin,
  line,
  mix,
  oval,
  type Point,
  pair,
  puff,
  ramp,
} from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { bush, garland, ground } from '../../room/pottedPlants';
import { streetView, toadstool } from './bedroom';
import { painted } from './motifs';
import { HOME_THEMES } from './themes';

const { wood: honey, wood2: light, pop: blue, metal: brass } = HOME_THEMES[2];
const { wood: oak, wood2: ash, pop: berry, pop2: moss } = HOME_THEMES[3];
const WHITE = '#FFFDF8';
const CREAM = '#FFF3E2';

// ---- stairs ----

interface Flight {
  step(i: number, up: number, side: number): string;
  post: string;
}
/** Steps that wind round a post; each shows its broad side in turn. */
function winding(high: number, { step, post }: Flight): string {
  const count = 15;
  const rise = (high - 10) / count;
  const steps = Array.from({ length: count }, (_, i) => ({ i, turn: (i * 36 * Math.PI) / 180 - 1.2 }));
  const draw = (front: boolean) =>
    steps
      .filter(({ turn }) => Math.cos(turn) >= 0 === front)
      .map(({ i, turn }) => step(i, (i + 1) * rise, Math.sin(turn)))
      .join('');
  return ground(124, 0.4) + draw(false) + post + draw(true);
}
/** Every step is a drawer: medicine below, secrets above. */
export const drawerStairs = (high: number) =>
  winding(high, {
    post: rod(`M0 0V${-high - 30}`, honey, 12) + ball(0, -high - 34, 9, WHITE) + painted(0, -high - 34, 6),
    step: (i, up, side) => {
      const w = 26 + Math.abs(side) * 38;
      const x = side * 34;
      return (
        body(box(x - w / 2, -up, w, 19, 3), i % 3 ? light : WHITE, { inside: i % 3 ? '' : painted(x, -up + 10, 7) }) +
        (i % 3 ? stud(x, -up + 10, 2.8, brass) : '') +
        slab(x, -up + 1, w + 7, 6, honey, 2)
      );
    },
  });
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

// ---- shop windows ----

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
        body('M-11 -3H11Q15 12 8 19H-8Q-15 12 -11 -3Z', WHITE, { inside: painted(0, 9, 6) }),
    ) +
      at(
        24,
        -150,
        bunch('camellia', { w: 48, h: 50, r: 10, count: 5, leaves: 5 }) + body('M-8 -3H8L11 19H-11Z', blue),
      ) +
      slab(0, -128, 104, 6, light, 1) +
      at(0, -92, bunch('hydrangea', { w: 86, h: 36, r: 12, count: 5, leaves: 6, colours: ['#86A8F4', '#FFFFFF'] })) +
      slab(0, -78, 104, 16, WHITE, 2),
  ) +
  line(oval(0, -153, 60, 72), honey, 9) +
  line(oval(0, -153, 60, 72), light, 4) +
  Array.from({ length: 12 }, (_, i) =>
    at(
      -50 + (i % 4) * 25.5,
      -70 + Math.floor(i / 4) * 19,
      body(box(0, 0, 22.5, 16.5, 3), (i * 5) % 3 ? light : WHITE) + stud(11, 8.5, 2, brass),
    ),
  ).join('') +
  body('M-72 -234Q-40 -246 0 -268Q40 -246 72 -234L64 -226H-64Z', blue, {
    inside: line('M-60 -230H60', '#FFFFFF', 2.4, 0.8),
  }) +
  ball(0, -269, 5, brass);

/** A jar of jam as tall as a person: summer, preserved. */
export const jamJar = () => {
  const glass = 'M-50 -214Q-62 -206 -62 -190V-22Q-62 0 -42 0H42Q62 0 62 -22V-190Q62 -206 50 -214Z';
  return (
    ground(126) +
    fill(glass, lin(['#FFFFFF', '#E3F4F6']), 0.85) +
    clip(
      glass,
      glow(-10, -120, 80, '#FFFFFF', 0.9) +
        at(0, -60, bunch('poppy', { w: 112, h: 128, r: 13, count: 8, leaves: 9 })) +
        at(
          0,
          -54,
          bunch('peony', { w: 116, h: 70, r: 17, count: 8, leaves: 9, colours: ['#FF9DBB', '#F4719B', '#FFC3D4'] }),
        ) +
        fill(box(-70, -58, 140, 70, 0), lin([mix(berry, '#FFFFFF', 0.15), berry])) +
        [
          [-38, -36],
          [-12, -22],
          [16, -40],
          [40, -24],
          [-30, -8],
          [26, -6],
        ]
          .map(([x, y]) => fill(heart(x, y, 9), deep(berry, 0.6)) + fill(oval(x - 3, y - 4, 2, 1.4), '#FFFFFF', 0.7))
          .join('') +
        fill('M-48 -200Q-56 -120 -50 -30H-40Q-46 -120 -38 -200Z', '#FFFFFF', 0.75),
    ) +
    line(glass, '#BFDDE2', 4, 0.9) +
    body(`M-58 -246Q0 -256 58 -246L66 -208${'q-6.6 9 -13.2 0'.repeat(10)}Z`, CREAM, {
      inside:
        Array.from({ length: 8 }, (_, i) => fill(box(-70 + i * 18, -260, 9, 60, 0), berry, 0.5)).join('') +
        fill(box(-70, -236, 140, 9, 0), berry, 0.4),
    }) +
    slab(0, -214, 118, 7, oak, 3) +
    at(0, -31, slab(0, 15, 66, 30, CREAM, 5) + flower('rose', -16, 0, 9) + line('M0 -4H22M0 4H16', berry, 2.6, 0.8)) +
    at(-56, 2, toadstool(11, '#F2A03C'))
  );
};

/** A log for a counter; a snail minds the till's end. */
export const logCounter = () =>
  ground(218) +
  body(box(-96, -78, 192, 78, 14), oak, {
    inside: [-70, -34, 8, 48, 80]
      .map((x, i) => line(`M${x} -74Q${x + (i % 2 ? 6 : -6)} -40 ${x} -4`, deep(oak, 0.9), 2.6, 0.5))
      .join(''),
  }) +
  [-58, 0, 58]
    .map((x, i) =>
      at(
        x,
        -36,
        ball(0, 0, 22, ash) +
          line(`${oval(0, 0, 15)}${oval(0, 0, 8)}`, deep(ash, 0.9), 2.2, 0.7) +
          [() => flower('daisy', 0, 0, 9), () => fill(heart(0, 1, 10), berry), () => flower('poppy', 0, 0, 9)][i](),
      ),
    )
    .join('') +
  slab(0, -78, 214, 17, ash, 8) +
  garland(
    [
      [-104, -78],
      [-60, -70],
      [-20, -76],
      [24, -70],
      [64, -76],
      [104, -78],
    ],
    {
      leaf: 12,
      count: 28,
      greens: [moss, '#A9CF72'],
      flowers: ['rose', 'daisy'],
      r: 6,
      each: 4,
      colours: [berry, '#FFFDF7'],
    },
  ) +
  at(-92, 1, toadstool(13, berry)) +
  at(98, 1, toadstool(10, '#F2A03C'));

// ---- beds ----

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
  clay(box(-102, -88, 204, 66, 14), WHITE, { depth: 7 }) +
  slab(0, -12, 208, 20, honey, 6, { inside: [-80, -40, 0, 40, 80].map((x) => painted(x, -22, 6)).join('') }) +
  pair((side) => tub(side * 92, -14, 0, 13, 10, honey));
export const moonPillows = () =>
  pair((side) =>
    at(
      side * 46,
      -24,
      clay(puff(-42, -24, 84, 46, 4), WHITE, { depth: 7 }) + line(puff(-36, -18, 72, 34, 3), blue, 2, 0.7),
      1,
      side * 3,
    ),
  ) + at(0, -15, clay(oval(0, 0, 24, 21), blue, { depth: 5 }) + painted(0, 0, 13));
const quilt = `M-106 -88Q0 -96 106 -88Q114 -44 112 -10${'q-9.3 10 -18.7 0'.repeat(12)}Q-114 -44 -106 -88Z`;
const turned = (colour: string, seam: string) =>
  clay('M-108 -92Q0 -100 108 -92L110 -72Q0 -80 -110 -72Z', colour, { depth: 4 }) +
  line('M-104 -77Q0 -85 104 -77', seam, 2, 0.9, 'stroke-dasharray="1 6"');
export const waveQuilt = () =>
  clay(quilt, blue, {
    depth: 8,
    inside: Array.from({ length: 44 }, (_, i) =>
      line(
        `M${-114 + (i % 11) * 22 + (Math.floor(i / 11) % 2) * 11} ${-52 + Math.floor(i / 11) * 17}a11 11 0 0 1 22 0M${-109 + (i % 11) * 22 + (Math.floor(i / 11) % 2) * 11} ${-52 + Math.floor(i / 11) * 17}a6 6 0 0 1 12 0`,
        '#DCE8FA',
        2,
        0.85,
      ),
    ).join(''),
  }) + turned(WHITE, blue);

/** She sleeps in a pea pod that has found a headboard of clover. */
export const nestBed = () =>
  ground(220, 0.42) +
  pair((side) => rod(`M${side * 98} 0Q${side * 104} -90 ${side * 88} -138`, oak, 12)) +
  bush(
    [
      [-72, -134, 40, 34],
      [-28, -156, 44, 34],
      [24, -158, 44, 34],
      [72, -134, 40, 34],
    ],
    moss,
    4,
  ) +
  [
    [-84, -134],
    [-52, -162],
    [-16, -172],
    [22, -172],
    [56, -160],
    [84, -130],
    [-30, -140],
    [34, -142],
  ]
    .map(([x, y], i) =>
      flower((['daisy', 'rose', 'poppy'] as const)[i % 3], x, y, 10, ['#FFFDF7', berry, '#FF9F6E'][i % 3]),
    )
    .join('') +
  clay(box(-102, -92, 204, 70, 16), CREAM, { depth: 7 }) +
  clay(
    curve([
      [-112, -40, true],
      [-100, -4],
      [0, 2],
      [100, -4],
      [112, -40, true],
      [60, -30],
      [0, -27],
      [-60, -30],
    ]),
    oak,
    { depth: 6, inside: line('M-100 -24Q0 -8 100 -24M-94 -12Q0 2 94 -12', deep(oak, 0.9), 2.4, 0.5) },
  ) +
  at(-104, 1, toadstool(12, berry)) +
  at(106, 1, toadstool(9, '#F2A03C'));
export const berryPillows = () =>
  pair((side) =>
    at(
      side * 46,
      -24,
      clay(puff(-42, -24, 84, 46, 4), CREAM, { depth: 7 }) +
        [-22, 0, 22].map((x) => fill(oval(x, -1, 3.4), berry, 0.7)).join(''),
      1,
      side * 3,
    ),
  ) +
  at(
    0,
    -13,
    clay(heart(0, -2, 25), berry, {
      depth: 5,
      inside: [
        [-10, -8],
        [2, -4],
        [11, -9],
        [-4, 5],
        [6, 7],
      ]
        .map(([x, y]) => fill(oval(x, y, 1.5, 2.4), '#FFE59A'))
        .join(''),
    }) + [-50, 0, 50].map((turn) => blade(0, -14, 13, turn, moss, 0.7)).join(''),
  );
export const patchQuilt = () => {
  const colours = ['#F7B7A8', '#FFE3B0', berry, '#CFE0A2', CREAM, '#F2A03C'];
  const patches = Array.from({ length: 36 }, (_, i) => {
    const [x, y] = [-112 + (i % 9) * 25, -92 + Math.floor(i / 9) * 25];
    return (
      fill(box(x, y, 25, 25, 0), colours[(i * 5 + Math.floor(i / 9)) % 6]) +
      (i % 3 === 0
        ? flower('daisy', x + 12, y + 12, 6)
        : i % 5 === 1
          ? fill(heart(x + 12, y + 13, 6), '#FFFFFF', 0.9)
          : '')
    );
  });
  return (
    clay(quilt, '#F7B7A8', {
      depth: 8,
      inside:
        patches.join('') +
        line(
          Array.from({ length: 9 }, (_, i) => `M${-112 + i * 25} -95V10`).join('') +
            [0, 1, 2, 3].map((i) => `M-115 ${-92 + i * 25}H115`).join(''),
          '#FFFFFF',
          1.8,
          0.8,
          'stroke-dasharray="4 4"',
        ),
    }) + turned(CREAM, berry)
  );
};

// ---- windows ----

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
  slab(0, 0, 148, 13, WHITE, 4, {
    inside: [-60, -36, -12, 12, 36, 60].map((x) => fill(oval(x, -6, 2.4), blue)).join(''),
  });
export const acornWindow = () => {
  const pane = curve([
    [-60, -12, true],
    [-64, -90],
    [-46, -146],
    [0, -182],
    [46, -146],
    [64, -90],
    [60, -12, true],
  ]);
  return (
    at(5, 6, fill(pane, '#7A3F5E', 0.16)) +
    clip(pane, at(0, -12, streetView(130, 176)) + fill('M-40 -190L-14 -190L-54 -8L-80 -8Z', '#FFFFFF', 0.3)) +
    line(`${pane}M0 -12V-180M-62 -84H62`, ramp(oak).deep, 10) +
    line(`${pane}M0 -12V-180M-62 -84H62`, oak, 7) +
    garland(
      [
        [-66, -60],
        [-58, -126],
        [-28, -172],
        [6, -186],
      ] as Point[],
      { leaf: 13, count: 16, greens: [moss, '#A9CF72'], flowers: ['rose'], r: 7, each: 4, colours: [berry] },
    ) +
    slab(0, 0, 148, 13, ash, 6)
  );
};

/** Water runs from a gourd into porcelain. */
export const porcelainBasin = () =>
  ground(108) +
  body(box(-48, -166, 96, 78, 10), honey, {
    inside:
      fill(box(-41, -159, 82, 64, 6), WHITE) +
      [
        [-22, -138],
        [22, -138],
        [0, -116],
        [-28, -108],
        [28, -108],
      ]
        .map(([x, y]) => painted(x, y, 11))
        .join(''),
  }) +
  rod('M0 -92V-112Q0 -126 13 -126Q22 -125 21 -114', brass, 6) +
  line('M21 -109V-92', '#BFEFFF', 4, 0.95) +
  tub(0, -66, 0, 84, 72, honey, 4, {
    inside: [-26, 0, 26].map((x) => line(box(x - 11, -52, 22, 42, 4), light, 3) + stud(x, -31, 2.4, brass)).join(''),
  }) +
  body('M-56 -92H56Q54 -62 30 -60H-30Q-54 -62 -56 -92Z', WHITE, {
    inside: fill(box(-60, -84, 120, 4, 0), blue) + painted(0, -71, 8) + painted(-28, -73, 6) + painted(28, -73, 6),
  }) +
  fill(oval(0, -91, 50, 6), '#A9DDE8') +
  at(-38, -92, bunch('hyacinth', { w: 24, h: 34, r: 5, count: 2, leaves: 3 }) + body('M-8 -3H8L6 9H-6Z', blue));
