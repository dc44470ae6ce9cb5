/** The apothecary's workshop, shop and bedroom (style 2): porcelain, honey elm, plum twigs. Every piece stands on 0,0. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  box,
  clay,
  clip,
  curve,
  deep,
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
  text,
} from '../../kit';
import { blade, bunch, flower, GREENS, SPECIES } from '../../room/flowers';
import { arranged, bush, ground, trailing, turned } from '../../room/pottedPlants';
import { CHINA, china, nameCard, painted, tassel } from './motifs';
import { rosette } from './workshop';

const { honey, light, blue, brass, white } = CHINA;

// outlines of porcelain, from the foot to the mouth
const JAR = [
  [0.55, 0],
  [0.62, 0.12],
  [1, 0.6],
  [0.84, 0.86],
  [0.6, 0.92],
  [0.64, 1],
] as const;
const BOWL = [
  [0.42, 0],
  [0.46, 0.12],
  [0.84, 0.5],
  [1, 1],
] as const;
const TUB = [
  [0.7, 0],
  [0.9, 0.3],
  [1, 0.65],
  [0.94, 1],
] as const;
const BOTTLE = [
  [0.6, 0],
  [1, 0.24],
  [0.78, 0.5],
  [0.3, 0.68],
  [0.26, 0.88],
  [0.42, 1],
] as const;
const BEAKER = [
  [0.62, 0],
  [0.5, 0.16],
  [0.52, 0.42],
  [0.42, 0.5],
  [0.5, 0.7],
  [1, 1],
] as const;
const GOURD = [
  [0.6, 0],
  [1, 0.22],
  [0.86, 0.44],
  [0.4, 0.55],
  [0.62, 0.72],
  [0.5, 0.88],
  [0.3, 1],
] as const;

/** A low stand of elm with curled feet. */
const foot = (w: number, y = 0) =>
  slab(0, y - 5, w, 6, light, 2) + pair((side) => slab(side * (w / 2 - 5), y, 9, 8, honey, 3));
const shelf = (x: number, y: number, w: number) => slab(x, y, w, 7, light, 2);

/** Needles in flat clouds, as a bonsai pine carries them. */
const pine = (clouds: readonly (readonly [x: number, y: number, r: number])[]) =>
  clouds
    .map(([x, y, r], i) =>
      bush(
        [
          [x - r * 0.45, y, r * 0.62, r * 0.36],
          [x + r * 0.45, y + 1, r * 0.62, r * 0.34],
          [x, y - r * 0.22, r * 0.66, r * 0.4],
        ],
        '#4FA06A',
        i + 4,
      ),
    )
    .join('');
const bough = (points: readonly Point[], width: number, colour = '#9A6A4A') => {
  const d = curve(points, false);
  return line(d, ramp(colour).deep, width) + at(-width * 0.1, -width * 0.12, line(d, colour, width * 0.7));
};
const blossoms = (spots: readonly (readonly [x: number, y: number, r: number])[]) =>
  spots.map(([x, y, r], i) => flower('camellia', x, y, r, ['#FFB3C8', '#FFFFFF', '#F98CAE'][i % 3], i * 31)).join('');

// ---- workshop ----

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
    rod('M-52 -106H52', honey, 6) +
    hung(-38, 6, bunch('lavender', { w: 32, h: 62, r: 5, count: 5, leaves: 0, greens: dry }), '安') +
    hung(
      38,
      -6,
      bunch('daisy', { w: 34, h: 60, r: 7.5, count: 5, leaves: 2, greens: dry, colours: ['#FFF1B8', '#FFDB7A'] }),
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

/** A round shelf on the wall: one pine, one teapot, one quiet minute. */
export const moonShelf = () =>
  at(2, -41, fill(oval(0, 3, 41), '#7A3F5E', 0.18)) +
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

// ---- shop and pavement ----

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
