/** The apothecary's workshop: a moon gate between shelves of porcelain. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import { at, box, clip, deep, fill, glow, lin, line, oval, pair, ramp, random, text } from '../../kit';
import { bunch, flower } from '../../room/flowers';
import { arranged, ground, trailing } from '../../room/pottedPlants';
import { BOTTLE, BOWL, bough, branch, CHINA, china, foot, JAR, painted, pine, shelf, TUB, tassel } from './apothecary';
import { rosette, winding } from './motifs';

const { honey, light, blue, brass, white } = CHINA;

/** A moon gate: whoever stands in it is the moon. */
export const moonGate = () =>
  ground(220, 0.3) +
  slab(0, 0, 218, 20, honey, 5) +
  ball(0, -118, 112, honey) +
  line(oval(0, -118, 101), white, 13) +
  Array.from({ length: 22 }, (_, i) =>
    at(0, -118, at(0, -101, fill('M0 -5L5 0L0 5L-5 0Z', blue)), 1, (i * 360) / 22),
  ).join('') +
  fill(oval(0, -118, 93), lin(['#FFF3D2', '#FFFDF4', '#FFE9C4'])) +
  glow(-18, -136, 78, '#FFFFFF', 0.9) +
  clip(
    oval(0, -118, 93),
    fill('M-100 -36Q-50 -74 0 -42Q40 -70 100 -38V0H-100Z', '#CFE0F2') +
      branch(
        [
          [96, -190],
          [50, -186],
          [8, -164],
        ],
        8,
        '#9A6A4A',
      ) +
      branch(
        [
          [-96, -76],
          [-78, -126],
          [-58, -150],
        ],
        7,
        '#9A6A4A',
      ) +
      branch(
        [
          [50, -182],
          [44, -152],
          [60, -132],
        ],
        4.5,
        '#9A6A4A',
      ),
  ) +
  [
    [72, -190, 12],
    [46, -180, 14],
    [24, -172, 12],
    [8, -162, 10],
    [58, -140, 12],
    [46, -158, 9],
    [-72, -126, 13],
    [-60, -150, 12],
    [-80, -104, 10],
    [-58, -134, 8],
  ]
    .map(([x, y, r], i) => flower('camellia', x, y, r, ['#FFB3C8', '#FFFFFF', '#F98CAE'][i % 3]))
    .join('') +
  at(
    0,
    -214,
    body(box(-22, -13, 44, 26, 6), blue) +
      line(box(-19, -10, 38, 20, 4), brass, 1.6) +
      text(0, 0, '20', { size: 17, colour: '#FFE6A8', weight: 900 }),
  );

/** Every step is a drawer: medicine below, secrets above. */
export const drawerStairs = (high: number) =>
  winding(high, {
    post: rod(`M0 0V${-high - 30}`, honey, 12) + ball(0, -high - 34, 9, white) + painted(0, -high - 34, 6),
    step: (i, up, side) => {
      const w = 26 + Math.abs(side) * 38;
      const x = side * 34;
      return (
        body(box(x - w / 2, -up, w, 19, 3), i % 3 ? light : white, { inside: i % 3 ? '' : painted(x, -up + 10, 7) }) +
        (i % 3 ? stud(x, -up + 10, 2.8, brass) : '') +
        slab(x, -up + 1, w + 7, 6, honey, 2)
      );
    },
  });

/** A round shelf on the post between two windows: one pine, one teapot, one quiet minute. */
export const moonShelf = () =>
  at(2, -41, fill(oval(0, 3, 41), '#7A3F5E', 0.18)) +
  line('M-15 -83L0 -104L15 -83', blue, 2.6) +
  stud(0, -105, 4, brass) +
  ball(0, -46, 42, honey) +
  fill(oval(0, -46, 35), lin(['#DCE8F8', '#FFF9EA'])) +
  clip(
    oval(0, -46, 35),
    bough(
      [
        [-8, -30],
        [-12, -46],
        [2, -56],
        [-4, -66],
      ],
      5,
    ) +
      pine([
        [-14, -50, 13],
        [10, -58, 14],
        [-5, -70, 13],
      ]) +
      at(-8, -24, china(28, 11, BOWL)) +
      at(17, -24, china(18, 14, JAR, 'blue') + line('M8 -10q7 0 5 6', blue, 2.4)) +
      slab(0, -16, 74, 8, light, 1),
  ) +
  tassel(0, -4, 10);

/** A curio shelf: no two compartments are alike, as no two customers are. */
export function curioShelf(): string {
  const inner = (x: number, y: number, w: number, h: number) => fill(box(x, y, w, h, 2), '#FFF6E2', 0.85);
  return (
    ground(104) +
    [
      [-44, -180, 52, 56],
      [11, -180, 33, 82],
      [-44, -118, 34, 50],
      [-7, -92, 51, 40],
      [-44, -62, 88, 0],
    ]
      .map(([x, y, w, h]) => (h ? inner(x, y, w, h) : ''))
      .join('') +
    inner(-44, -62, 88, 40) +
    at(
      -18,
      -126,
      arranged(
        'pansy',
        { w: 42, h: 32, r: 8, count: 5, leaves: 6, colours: ['#6E8FF0', '#FFFFFF'] },
        17,
        china(30, 17, BOWL),
        20,
      ),
    ) +
    at(
      28,
      -100,
      arranged('camellia', { w: 32, h: 34, r: 8, count: 3, leaves: 5 }, 30, china(20, 30, BOTTLE, 'blue'), 16),
    ) +
    at(-27, -70, china(25, 30, JAR, 'waves') + slab(0, -29, 13, 6, honey, 2)) +
    at(
      19,
      -54,
      arranged(
        'cosmos',
        { w: 44, h: 26, r: 7, count: 5, leaves: 5, colours: ['#FFFFFF', '#A9C0F4'] },
        12,
        china(34, 12, BOWL, 'blue'),
        20,
      ),
    ) +
    at(-26, -24, arranged('marigold', { w: 34, h: 22, r: 7, count: 4, leaves: 4 }, 14, china(26, 14, TUB), 16)) +
    at(
      16,
      -24,
      [0, 1, 2].map((i) => slab(i % 2 ? 2 : 0, -i * 8, 42 - i * 4, 8, [blue, '#FFE2A6', white][i], 1)).join(''),
    ) +
    shelf(-18, -118, 58) +
    shelf(28, -92, 40) +
    shelf(-27, -62, 40) +
    shelf(19, -46, 56) +
    slab(10, -92, 6, 90, honey, 1) +
    slab(-8, -46, 6, 72, honey, 1) +
    pair((side) => slab(side * 47, 0, 8, 186, honey, 2)) +
    slab(0, -10, 100, 14, light, 2, {
      inside: [-30, 0, 30].map((x) => line(box(x - 13, -21, 26, 8, 2), honey, 1.6)).join(''),
    }) +
    [-30, 0, 30].map((x) => stud(x, -17, 2, brass)).join('') +
    body('M-56 -192Q-52 -186 -46 -188H46Q52 -186 56 -192L52 -180H-52Z', honey)
  );
}

export const teaCloud = () =>
  arranged(
    'gypsophila',
    { w: 90, h: 54, r: 13, count: 10, leaves: 8, colours: ['#FFFFFF', '#E3ECFF'] },
    28,
    line('M17 -20q15 -2 12 9q-5 8 -14 6', blue, 4) +
      body('M-17 -16L-33 -25L-29 -29L-15 -24Z', white) +
      china(42, 28, TUB),
  );

/** A fish bowl and a high stand: 飞燕草 is a swallow, and swallows like to look down. */
export const cornerStand = () =>
  ground(70) +
  at(
    0,
    -50,
    at(
      0,
      -24,
      bunch('delphinium', { w: 72, h: 76, r: 7.5, count: 6, leaves: 9, colours: ['#5E86E4', '#FFFFFF', '#8FA9F2'] }),
    ) + china(44, 28, BOWL),
  ) +
  pair((side) => rod(`M${side * 17} -46Q${side * 24} -24 ${side * 19} 0`, honey, 5)) +
  slab(0, -43, 50, 8, light, 3) +
  slab(0, -14, 36, 5, light, 2);

/** Medicine drawers below, an open moon above. The middle board waits for what is thirsty least. */
export function moonLadder(): string {
  const drawers = Array.from({ length: 9 }, (_, i) => {
    const [x, y] = [-42 + (i % 3) * 28.4, -82 + Math.floor(i / 3) * 24];
    return (
      body(box(x, y, 26.4, 21.5, 3), i % 2 ? light : white) +
      (i % 2 ? '' : painted(x + 13, y + 9, 5.4)) +
      stud(x + 13, y + 17, 2, brass)
    );
  }).join('');
  return (
    ground(100) +
    fill(box(-44, -176, 88, 88, 4), '#FFF6E2', 0.7) +
    at(2, -148, arranged('pansy', { w: 40, h: 28, r: 7.5, count: 4, leaves: 5 }, 8, china(26, 8, BOWL), 10)) +
    pair((side) => slab(side * 45, 0, 8, 180, honey, 2)) +
    line('M-41 -142Q-41 -174 -12 -176M41 -142Q41 -174 12 -176', honey, 5) +
    shelf(0, -140, 86) +
    body(box(-46, -88, 92, 84, 4), honey) +
    drawers +
    slab(0, -84, 102, 9, light, 3) +
    slab(0, -174, 106, 8, honey, 3) +
    pair((side) => slab(side * 38, 0, 13, 6, deep(honey, 0.5), 2))
  );
}

/** Three tea bowls and what can live on one sip a month. */
export const teaBowlSucculents = () => {
  return (
    ground(92, 0.2) +
    at(-29, -7, rosette(0, -19, 13, '#7FBFD0') + china(27, 16, BOWL)) +
    at(
      0,
      -7,
      at(
        0,
        -12,
        body('M-7 0V-20Q-7 -29 0 -29Q7 -29 7 -20V0Z', '#5BAA72', {
          inside: line('M-3 0V-28M3 0V-28', '#DDF0CF', 1.4),
        }) + flower('cosmos', 2, -29, 6, '#FF8FA9'),
      ) + china(26, 14, TUB, 'blue'),
    ) +
    at(29, -7, rosette(0, -18, 13, '#B9A0E0') + china(27, 16, BOWL, 'waves')) +
    foot(92)
  );
};

/** Bowls that hang under each other, so that one rain waters them all. */
export function bowlTower(): string {
  const tier = (x: number, y: number, w: number, colours: string[], seed: number) =>
    at(
      x,
      y,
      at(0, -w * 0.32, bunch('geranium', { w: w * 1.3, h: 26, r: 8, count: 6, leaves: 7, seed, colours })) +
        at(0, -w * 0.26, trailing(w * 0.9, 25, 5)) +
        china(w, w * 0.42, BOWL, seed % 2 ? 'white' : 'blue'),
    );
  return (
    pair((side) => line(`M${side * 27} -145V-40`, honey, 1.8)) +
    line('M-27 -145L-48 -98M-27 -145L-6 -98M27 -145L8 -84M27 -145L46 -84', honey, 1.8) +
    tier(-27, -80, 44, ['#FF8FA9', '#FFD3DF'], 2) +
    tier(-27, -28, 32, ['#FFFFFF', '#FFE3EA'], 5) +
    tier(27, -60, 40, ['#8FA9F2', '#FFFFFF'], 7) +
    tassel(-27, -27, 20) +
    tassel(27, -58, 24)
  );
}

/** Petals dry on a bamboo sieve; the bunches beside it wait for their prescription. */
export function dryingSieve(): string {
  const next = random(8);
  const dry = ['#B9B46A', '#A9A45C'];
  const hung = (x: number, turn: number, markup: string, words: string) =>
    at(
      x,
      -104,
      line('M0 0V20', honey, 1.8) +
        at(
          0,
          20,
          `<g transform="scale(1 -1)">${markup}</g>` +
            slab(0, 8, 12, 7, blue, 2) +
            at(
              0,
              24,
              slab(0, 9, 14, 17, white, 2) + text(0, 0.5, words, { size: 10, colour: deep(blue, 1), weight: 900 }),
            ),
          1,
          turn,
        ),
    );
  return (
    line('M-42 -123V-106M42 -123V-106', honey, 2) +
    rod('M-52 -106H52', honey, 6) +
    hung(-38, 6, bunch('lavender', { w: 32, h: 62, r: 5, count: 5, leaves: 0, greens: dry }), '安') +
    hung(
      38,
      -6,
      bunch('daisy', { w: 34, h: 60, r: 7.5, count: 5, leaves: 0, greens: dry, colours: ['#FFF1B8', '#FFDB7A'] }),
      '喜',
    ) +
    line('M0 -104V-82', honey, 2) +
    at(
      0,
      -52,
      ball(0, 0, 33, honey) +
        fill(oval(0, 0, 28), '#FFF0CE') +
        line([-18, -9, 0, 9, 18].map((x) => `M${x} -22V22M-22 ${x}H22`).join(''), '#E6C48C', 1.3) +
        Array.from({ length: 15 }, (_, i) =>
          flower(
            (['marigold', 'rose', 'cosmos'] as const)[i % 3],
            Math.cos(i * 2.4) * Math.sqrt(i / 15) * 22,
            Math.sin(i * 2.4) * Math.sqrt(i / 15) * 22,
            5.4,
            ['#FFB94A', '#E8788E', '#8FA9F2'][i % 3],
            next() * 90,
          ),
        ).join(''),
    )
  );
}

export const gourdLamps = () => {
  const lamp = (x: number, y: number, s: number) =>
    line(`M${x} -83V${y - 16 * s}`, honey, 2.2) +
    glow(x, y + 4, 34 * s, '#FFE6A0', 0.8) +
    at(
      x,
      y,
      body('M-6 -16Q-15 -8 -8 -1Q-22 8 -14 22Q0 28 14 22Q22 8 8 -1Q15 -8 6 -16Z', '#FFF8E6', {
        inside: painted(0, 11, 7) + fill(box(-12, -3, 24, 3, 0), blue),
      }) +
        slab(0, -14, 14, 5, brass, 2) +
        line('M0 25V33', blue, 2.4),
      s,
    );
  return lamp(-46, -52, 0.95) + lamp(46, -56, 0.95) + lamp(0, -45, 1.2);
};

/** A scholar's table whose ends turn up, as corners of a mouth may. */
export const scholarTable = () =>
  ground(164) +
  pair(
    (side) =>
      slab(side * 62, 0, 11, 70, honey, 2) +
      line(`M${side * 56} -62Q${side * 40} -60 ${side * 38} -48`, ramp(honey).deep, 4),
  ) +
  slab(0, -12, 128, 6, light, 2) +
  at(-34, -18, china(30, 34, JAR) + slab(0, -33, 17, 7, blue, 3)) +
  at(
    0,
    -18,
    [0, 1, 2]
      .map((i) =>
        at(-9 + i * 9, -5, ball(0, 0, 5.4, ['#FFD3DF', '#CFE0F4', '#FFE2A6'][i]) + fill(oval(0, 0, 2), '#FFFFFF')),
      )
      .join('') + at(0, -9, ball(-4, 0, 5.4, '#CFE0F4') + ball(5, 0, 5.4, '#FFD3DF')),
  ) +
  at(
    36,
    -18,
    arranged(
      'tulip',
      { w: 42, h: 24, r: 6, count: 5, leaves: 5, colours: ['#FFFFFF', '#FFC3D4'] },
      15,
      china(30, 15, TUB, 'blue'),
      16,
    ),
  ) +
  slab(0, -56, 134, 17, light, 3, {
    inside: [-45, 0, 45].map((x) => line(box(x - 19, -70, 38, 11, 3), honey, 2)).join(''),
  }) +
  [-45, 0, 45].map((x) => stud(x, -64, 2.6, brass)).join('') +
  body('M-83 -84Q-76 -76 -64 -78H64Q76 -76 83 -84L78 -69H-78Z', honey);

export const hydrangeaTureen = () =>
  arranged(
    'hydrangea',
    { w: 86, h: 58, r: 17.5, count: 6, leaves: 9, colours: ['#7FA0F2', '#FFFFFF', '#A9C0F8'] },
    30,
    pair((side) => line(`M${side * 26} -22q${side * 12} 0 ${side * 3} 11`, blue, 4.5)) +
      china(58, 30, TUB) +
      slab(0, 0, 34, 5, blue, 2),
  );

/** Lavender in two brush pots of bamboo. */
export const brushPots = () => {
  const tube = (x: number, w: number, h: number, seed: number) =>
    at(
      x,
      0,
      arranged(
        'lavender',
        { w: w * 1.7, h: 58, r: 5.6, count: 6, leaves: 7, seed },
        h,
        slab(0, 0, w, h, light, 3, {
          inside: fill(box(-w, -h * 0.42, w * 2, 3, 0), ramp(honey).deep, 0.6) + painted(0, -h * 0.68, w * 0.2),
        }) + slab(0, -h + 5, w + 4, 6, blue, 2),
      ),
    );
  return tube(-13, 27, 44, 2) + tube(16, 23, 26, 5);
};
