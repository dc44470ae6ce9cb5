/** The apothecary's workshop (style 2): porcelain, honey elm, plum twigs. Every piece stands on 0,0. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  box,
  clay,
  clip,
  curve,
  deep,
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
import { blade, bunch, flower, GREENS, SPECIES } from '../../room/flowers';
import { arranged, bush, ground, trailing, turned } from '../../room/pottedPlants';
import { BOTTLE, BOWL, blossoms, bough, foot, JAR, pine, shelf, TUB } from './apothecaryParts';
import { CHINA, china, painted, tassel } from './motifs';
import { rosette } from './workshop';

const { honey, light, blue, brass, white } = CHINA;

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
