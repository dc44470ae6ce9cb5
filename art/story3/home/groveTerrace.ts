/** The bamboo grove's terrace: pool, tea place and kitchen of the dragon king. Pieces stand on 0,0. */
import {
  at,
  box,
  brush,
  clay,
  clip,
  curve,
  deep,
  fill,
  folds,
  glow,
  lin,
  line,
  num,
  oval,
  type Point,
  pair,
  puff,
  random,
  soft,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { CORAL, cane, cloudShape, GOLD, JADE, MOSS, mossStone, paperLamp, peony, STONE, STRAW } from './grove';

/** Young bamboo, as thick as a wall. */
export const hedge = () => {
  const next = random(71);
  const stems = Array.from({ length: 17 }, (_, i) => ({ x: -118 + i * 14.7, top: 48 + ((i * 37) % 17) }));
  const greens = ['#3B9160', '#5DB06C', '#8CCB74', '#BCE588'];
  const spray = ({ x, top }: { x: number; top: number }, i: number) => {
    const leaves = greens.map(() => '');
    for (let y = 10, k = 0; y <= top; y += 12, k++)
      for (const s of [-1, 1]) {
        const tone = Math.min(3, ((i + k + (s > 0 ? 1 : 0)) % 3) + (y > top - 14 ? 1 : 0));
        leaves[tone] += blade(x, -y, 17 + next() * 6, s * (y > top - 12 ? 28 + next() * 30 : 88 + next() * 50), 0.2);
      }
    return (
      line(`M${num(x)} 0V${-top}`, '#7FAF50', 5.4) +
      line(`M${num(x - 1.4)} 0V${-top}`, '#D2EA98', 1.5, 0.9) +
      leaves.map((d, tone) => (d ? fill(d, greens[tone]) : '')).join('')
    );
  };
  const behind = stems.map(({ x, top }) => blade(x + 7, -14, top, (next() - 0.5) * 24, 0.16)).join('');
  return fill('M-126 0V-40H126V0Z', '#34855C') + fill(behind, '#34855C') + stems.map(spray).join('');
};

/** A carp of paper that swims in the wind, with a light in its belly. */
export const terraceLamp = () => {
  const fish = (x: number, y: number, k: number, colour: string) =>
    at(
      x,
      y,
      glow(-32, 0, 50, '#FFD56A', 0.75) +
        clay(
          curve([
            [0, -15],
            [-30, -19],
            [-58, -9],
            [-84, -20, true],
            [-76, 0],
            [-84, 20, true],
            [-58, 9],
            [-30, 18],
            [0, 15],
          ]),
          colour,
          {
            depth: 6,
            line: 0.3,
            inside:
              fill('M-4 -30H-13V30H-4Z', '#FFF6DC') +
              line(
                'M-24 -18q9 6 0 12q9 6 0 12q9 6 0 12M-38 -18q9 6 0 12q9 6 0 12q9 6 0 12M-52 -12q8 6 0 12q8 6 0 12',
                '#FFF6DC',
                3,
                0.85,
              ),
          },
        ) +
        fill(oval(-14, -6, 6), '#FFFFFF') +
        fill(oval(-13, -6, 3.4), '#4A2E3C') +
        clay(oval(1, 0, 5, 15), GOLD, { depth: 2, line: 0.3 }),
      k,
    );
  return (
    afternoon(50, 8) +
    cane(24, 0, 240, { w: 10 }) +
    clay(oval(24, -244, 10), GOLD, { depth: 3, line: 0.3 }) +
    fish(18, -208, 0.82, JADE) +
    fish(18, -164, 0.68, CORAL) +
    fish(18, -128, 0.52, GOLD) +
    group([20, 4, mossStone(44, 20, STONE, 3)])
  );
};

/** Water falls from cane to cane into a mossy basin. */
export const rocks = () =>
  at(-72, -12, tuft(13, 62, '#5FA86A', { spread: 40, width: 0.09 })) +
  group(
    [46, -12, mossStone(86, 92, '#BFCBB4', 11)],
    [4, -14, mossStone(66, 64, '#D9DFCB', 12)],
    [76, -2, mossStone(44, 40, STONE, 13)],
  ) +
  cane(-56, -6, 84, { w: 9, turn: 4 }) +
  cane(-62, -74, 62, { w: 13, turn: 72, colour: '#A9C868' }) +
  fill('M-6 -91Q8 -88 8 -74L6 -26H-6L-4 -70Z', lin(['#E6FBFA', '#8ADBE0'])) +
  line('M-1 -84Q3 -60 0 -28', '#FFFFFF', 2.4, 0.9) +
  clay(
    curve([
      [-34, -30],
      [36, -30],
      [32, -6],
      [18, 0],
      [-18, 0],
      [-30, -6],
    ]),
    '#C3CCB6',
    { depth: 6, line: 0.35, inside: fill(oval(-18, -8, 20, 6), MOSS, 0.8) },
  ) +
  clay(oval(1, -30, 36, 9), '#E1E7D2', { depth: 3, line: 0.3 }) +
  fill(oval(1, -29, 28, 6.4), '#5FC9BE') +
  fill(oval(0, -29, 14, 3), '#FFFFFF', 0.8) +
  group([-62, 3, mossStone(42, 22, '#DDE3CF', 14)]);

/** Peonies in a great jar, and a fern that wants to be a fountain. */
export const terraceFlowers = () => {
  const blooms: [number, number, number, string][] = [
    [-30, -86, 17, '#FFC0A8'],
    [2, -112, 20, '#FF8F8A'],
    [30, -88, 17, '#FFF3EA'],
    [2, -76, 16, '#FF7F86'],
  ];
  return (
    group([38, -2, at(0, -34, tuft(19, 64, '#5CAF6C', { spread: 104, width: 0.13 })) + pot(48, 38, GOLD)]) +
    at(
      -22,
      2,
      at(2, -58, bush(84, 62, '#5CAB70', { leaf: 17, seed: 372 })) +
        blooms.map(([x, y, r, colour]) => peony(x, y, r, colour)).join('') +
        clay(
          curve([
            [-18, -66],
            [18, -66],
            [20, -58],
            [34, -38],
            [22, -2],
            [-22, -2],
            [-34, -38],
            [-20, -58],
          ]),
          JADE,
          {
            depth: 7,
            line: 0.35,
            inside:
              line('M-40 -30q10 -10 20 0t20 0t20 0t20 0', '#D6F0D0', 3.6) +
              line('M-40 -20q10 -10 20 0t20 0t20 0t20 0', '#D6F0D0', 2.4, 0.7),
          },
        ),
    )
  );
};

/** A heron of bronze among the reeds; a frog keeps it company. */
export const waterside = () =>
  afternoon(96, 7) +
  at(-32, 0, tuft(11, 66, '#5FA86A', { spread: 30, width: 0.09 })) +
  line('M-6 0L-4 -36M8 0L4 -36', '#C28A3A', 3) +
  clay(
    curve([
      [36, -38],
      [14, -54],
      [-8, -54],
      [-16, -44],
      [-4, -34],
      [14, -32],
    ]),
    '#F7F6E2',
    { depth: 5, line: 0.35, inside: line('M34 -38Q10 -42 0 -46M30 -36Q10 -36 2 -39', '#A9C0A4', 2.4) },
  ) +
  brush(
    [
      [-8, -48],
      [-22, -60],
      [-12, -74],
      [-16, -86],
    ],
    8,
    '#F7F6E2',
    1,
    { w0: 1, w1: 0.8 },
  ) +
  clay(oval(-17, -87, 8, 7), '#F7F6E2', { depth: 2.4, line: 0.3 }) +
  fill('M-23 -90L-46 -82L-23 -84Z', GOLD) +
  fill(oval(-19, -88, 1.8), '#4A2E3C') +
  line('M-12 -92q10 -2 16 6', '#3E6A7A', 3) +
  group([36, 2, mossStone(38, 18, STONE, 15)]) +
  at(
    34,
    -14,
    clay(oval(0, -6, 12, 9), '#7CC470', { depth: 3, line: 0.3 }) +
      pair((s) => clay(oval(s * 6, -15, 4.4), '#7CC470', { depth: 1.4 }) + fill(oval(s * 6, -15.4, 2), '#4A2E3C')) +
      line('M-6 -6q6 4 12 0', '#3F7A46', 1.8),
  );

/** Baskets of steam; the smallest bun has a face. */
export const grill = () => {
  const basket = (y: number, w: number) =>
    clay(box(-w / 2, y - 24, w, 24, 6), '#E9C98A', {
      depth: 5,
      line: 0.4,
      inside:
        Array.from({ length: 12 }, (_, i) => line(`M${-w / 2 + i * 9} ${y - 26}l9 28`, '#C59A54', 2, 0.45)).join('') +
        fill(`M${-w / 2} ${y - 6}h${w}v6h${-w}Z`, '#B98A4E', 0.8),
    });
  const bun = (x: number, face = false) =>
    clay(oval(x, -124, 15, 12), '#FFF8EA', { depth: 4, line: 0.2 }) +
    (face
      ? fill(oval(x - 5, -125, 1.8, 2.2) + oval(x + 5, -125, 1.8, 2.2), '#5A3A3C') +
        line(`M${x - 3} -120q3 3 6 0`, '#5A3A3C', 1.6) +
        glow(x - 9, -121, 4, '#FF8F8A', 0.8) +
        glow(x + 9, -121, 4, '#FF8F8A', 0.8)
      : line(`M${x} -134q-4 5 -8 6M${x} -134q4 5 8 6M${x} -134v7`, '#E3C4A8', 1.8));
  return (
    afternoon(120, 9) +
    pair((s) =>
      clay(
        curve([
          [s * 26, -44],
          [s * 44, -40],
          [s * 46, -14],
          [s * 52, 0],
          [s * 36, 0],
          [s * 34, -14],
        ]),
        '#8E6A3A',
        { depth: 4, line: 0.35 },
      ),
    ) +
    clay(
      curve([
        [-56, -64, true],
        [56, -64, true],
        [52, -34],
        [30, -18],
        [-30, -18],
        [-52, -34],
      ]),
      '#C28A3A',
      {
        depth: 9,
        line: 0.4,
        inside:
          line('M-50 -46h10v8h-6v-4M-26 -46h10v8h-6v-4M-2 -46h10v8h-6v-4M22 -46h10v8h-6v-4', '#F6D88A', 2.6) +
          glow(0, -22, 34, '#FF9A45', 0.7, 9),
      },
    ) +
    pair(
      (s) =>
        line(`M${s * 50} -60q${s * 18} -4 ${s * 14} -22`, '#C28A3A', 7) +
        line(`M${s * 50} -61q${s * 16} -4 ${s * 12} -20`, '#F1C672', 2.4),
    ) +
    clay(oval(0, -64, 57, 9), '#E3AE55', { depth: 3, line: 0.35 }) +
    basket(-64, 94) +
    basket(-88, 90) +
    fill(oval(0, -112, 44, 9), '#C59A54') +
    bun(-25) +
    bun(25) +
    bun(0, true) +
    clip('M-60 -118H60V-80H-60Z', basket(-88, 90)) +
    ['M-22 -140q-9 -12 1 -20t-2 -18', 'M18 -140q9 -10 0 -20t3 -18']
      .map((d) => soft(`${d}l3 0q-6 8 2 19t-4 20Z`, '#FFFFFF', 0.75, 3))
      .join('')
  );
};

/** River stones, set in moss, along the water. */
export const poolTile = () =>
  fill('M-51 -24Q-51 -28 -46 -28H46Q51 -28 51 -24V-2H-51Z', '#7FB45C') +
  fill(
    Array.from({ length: 34 }, (_, i) => blade(-49 + i * 3, -6 - ((i * 5) % 14), 8, (i % 5) * 20 - 40, 0.3)).join(''),
    '#B4D87A',
  ) +
  (
    [
      [-37, 26, 25, '#E7ECDA'],
      [-12, 23, 21, '#B9C9B4'],
      [13, 27, 27, '#F1EFDC'],
      [39, 23, 22, '#C9D6C0'],
    ] as const
  )
    .map(([x, w, h, colour]) => clay(oval(x, -14, w / 2, h / 2), colour, { depth: 4, line: 0.3 }))
    .join('');

/** A pavilion whose roof curls at its corners; its back wall is the moon. */
export function cabana(): string {
  const roof = curve([
    [-122, -214],
    [-112, -206],
    [-60, -204],
    [0, -202],
    [60, -204],
    [112, -206],
    [122, -214],
    [92, -232],
    [46, -262],
    [16, -282],
    [-16, -282],
    [-46, -262],
    [-92, -232],
  ]);
  const tiles = Array.from({ length: 13 }, (_, i) =>
    line(`M${(i - 6) * 17} -200Q${(i - 6) * 10} -240 ${(i - 6) * 2.6} -284`, deep(JADE, 1), 3, 0.4),
  ).join('');
  return (
    afternoon(210, 14) +
    pair((s) => cane(s * 72, -16, 196, { w: 9 })) +
    clay(oval(0, -122, 76), '#FFF6D2', {
      depth: 5,
      dark: 0.3,
      inside:
        glow(-14, -140, 70, '#FFFFFF', 0.9) +
        at(
          0,
          0,
          fill(
            [
              [-30, -84, 30],
              [-34, -104, 40],
              [-20, -120, 60],
              [-44, -90, -40],
            ]
              .map(([x, y, t]) => blade(x, y, 44, t, 0.14))
              .join(''),
            '#9CCB9A',
            0.9,
          ),
        ),
    }) +
    line(oval(0, -122, 76), STRAW, 8) +
    line(oval(0, -122, 76), '#FBE6A8', 2.4, 0.9) +
    clay(box(-94, -42, 188, 28, 7), '#C89A50', {
      depth: 5,
      line: 0.4,
      inside: line('M-60 -44v32M-20 -44v32M20 -44v32M60 -44v32', '#8E6A3A', 2.6, 0.5),
    }) +
    pair((s) => clay(box(s * 80 - 8, -16, 16, 16, 4), '#A9793C', { depth: 3, line: 0.4 })) +
    clay(puff(-88, -66, 176, 30, 3), '#F7F6E2', { depth: 7, line: 0.25 }) +
    clay(box(-84, -86, 62, 25, 12), JADE, { depth: 6, line: 0.3, inside: line('M-74 -90v34M-32 -90v34', GOLD, 4) }) +
    clay(box(22, -86, 62, 25, 12), CORAL, { depth: 6, line: 0.3, inside: line('M32 -90v34M74 -90v34', GOLD, 4) }) +
    pair((s) => {
      const d = curve([
        [s * 100, -208, true],
        [s * 66, -208, true],
        [s * 74, -150],
        [s * 88, -108],
        [s * 82, -40],
        [s * 104, -40],
      ]);
      return (
        clay(d, '#DDF2DF', { depth: 5, dark: 0.35, inside: folds(d, '#BFE2C8', s * 70, 12) }) +
        line(`M${s * 80} -110h${s * 22}`, GOLD, 5)
      );
    }) +
    pair((s) => cane(s * 100, 0, 214, { w: 12 })) +
    soft('M-100 -204H100V-190H-100Z', '#3A5A50', 0.35, 4) +
    clay(roof, '#4FA97E', { depth: 9, line: 0.4, inside: tiles }) +
    line('M-118 -212Q-60 -202 0 -200T118 -212', '#8FD6A4', 6) +
    clay(oval(0, -286, 11), GOLD, { depth: 4, line: 0.35 }) +
    paperLamp(-106, -182, 19, 22) +
    paperLamp(106, -182, 19, 22)
  );
}

/** An umbrella of oiled paper with the waves of the eastern sea. */
export function parasol(): string {
  const [w, top, hem] = [152, -336, -266];
  const rim = (i: number): [number, number] => {
    const a = Math.PI * (1 - i / 18);
    return [Math.cos(a) * w, hem + Math.sin(a) * 32];
  };
  const ribs = Array.from({ length: 19 }, (_, i) => `M0 ${top}L${num(rim(i)[0])} ${num(rim(i)[1])}`).join('');
  const arc = (k: number) =>
    curve(
      Array.from({ length: 19 }, (_, i): Point => {
        const [x, y] = rim(i);
        return [x * k, top + (y - top) * k];
      }),
      false,
    );
  const edge = Array.from({ length: 19 }, (_, i): Point => [...rim(i), i % 18 === 0]);
  const canopy = `M0 ${top}${curve(edge, false, 'L')}Z`;
  return (
    soft(oval(30, 4, 150, 24), '#5E3558', 0.26, 9) +
    group([0, 4, mossStone(66, 26, STONE, 16)]) +
    cane(0, -10, 318, { w: 11 }) +
    fill(`M${-w} ${hem}Q0 ${hem + 64} ${w} ${hem}Q0 ${hem + 6} ${-w} ${hem}Z`, '#2F6E5A', 0.5) +
    clay(canopy, '#F7F3D8', {
      depth: 10,
      line: 0.35,
      inside:
        line(arc(0.94), JADE, 20) +
        line(arc(0.94), '#A9DDB8', 3.4, 0.9, 'stroke-dasharray="10 7"') +
        line(arc(0.66), GOLD, 5) +
        line(arc(0.3), JADE, 20) +
        line(ribs, '#B9985C', 1.8, 0.6) +
        pair(
          (s) =>
            peony(s * 62, -277, 13, '#FF8F8A') +
            fill(blade(s * 74, -271, 20, s * 100) + blade(s * 50, -281, 18, -s * 70), '#5FB070'),
        ),
    }) +
    line(arc(1), CORAL, 5) +
    clay(box(-6, top - 14, 12, 22, 5), CORAL, { depth: 3, line: 0.3 }) +
    pair((s) => line(`M${s * 146} -264v16`, GOLD, 2.4) + clay(oval(s * 146, -244, 5, 6), CORAL, { depth: 2 }))
  );
}

/** Two chairs like full moons. */
export const chairs = () =>
  pair((s) => {
    const ring = oval(s * 112, -92, 34, 40);
    return (
      at(s * 100, 0, afternoon(80, 9)) +
      cane(s * 92, 0, 46, { w: 8, turn: s * -8 }) +
      cane(s * 126, 0, 52, { w: 8, turn: s * 6 }) +
      clay(ring, '#F3E2B0', {
        depth: 5,
        inside: line(
          Array.from(
            { length: 9 },
            (_, i) => `M${s * 112 - 40} ${-132 + i * 10}l80 0M${s * 112 - 36 + i * 9} -136v90`,
          ).join(''),
          '#CFA65C',
          2.2,
          0.6,
        ),
      }) +
      line(ring, deep(STRAW, 0.8), 11) +
      line(ring, STRAW, 8) +
      line(ring, '#FBE6A8', 2.4, 0.9) +
      clay(oval(s * 98, -48, 36, 12), STRAW, { depth: 4, line: 0.4 }) +
      clay(oval(s * 97, -56, 33, 12), s < 0 ? JADE : CORAL, {
        depth: 5,
        line: 0.3,
        inside: line(oval(s * 97, -57, 20, 6), '#FFF3D0', 2.2, 0.7),
      }) +
      cane(s * 76, 0, 38, { w: 8, turn: s * -4 }) +
      cane(s * 116, 2, 38, { w: 8, turn: s * 4 })
    );
  });

/** A slab that has seen a thousand years of dumplings. */
export const table = () => {
  const bowl = (x: number, colour: string, food: string) =>
    fill(oval(x, -86, 15, 5.4), food) +
    clay(`M${x - 16} -87Q${x} -78 ${x + 16} -87Q${x + 13} -70 ${x} -70T${x - 16} -87Z`, colour, {
      depth: 3,
      line: 0.3,
    });
  return (
    afternoon(130, 12) +
    pair((s) =>
      clay(
        curve([
          [s * 28, -64],
          [s * 62, -64],
          [s * 54, -34],
          [s * 62, 0],
          [s * 30, 0],
          [s * 36, -34],
        ]),
        '#B4C2AC',
        { depth: 6, line: 0.35, inside: fill(oval(s * 46, -4, 20, 8), MOSS, 0.8) },
      ),
    ) +
    clay(
      curve([
        [-88, -72],
        [-84, -84],
        [-40, -92],
        [30, -92],
        [82, -85],
        [88, -72],
        [76, -58],
        [20, -54],
        [-40, -55],
        [-78, -59],
      ]),
      '#C9D3BE',
      { depth: 7, line: 0.35 },
    ) +
    fill(oval(0, -77, 80, 13.5), '#E9EEDC') +
    fill(oval(-14, -79, 58, 7), '#FFFFFF', 0.45) +
    bowl(-50, CORAL, '#FFF3D6') +
    bowl(50, JADE, '#FFD9A0') +
    line('M-28 -72l22 -7M-27 -69l22 -7', '#A9643C', 2.4)
  );
};

/** A pine that learnt bowing from the wind. */
export const tableFlowers = () =>
  brush(
    [
      [0, -16],
      [-12, -28],
      [6, -42],
      [-2, -56],
    ],
    11,
    '#8A6242',
    1,
    { w0: 1, w1: 0.5 },
  ) +
  brush(
    [
      [-6, -30],
      [18, -38],
      [30, -36],
    ],
    6,
    '#8A6242',
    1,
    { w0: 1, w1: 0.4 },
  ) +
  group(
    [-16, -38, bush(36, 17, '#4F9E66', { leaf: 8, seed: 381 })],
    [28, -34, bush(34, 17, '#5CAF6C', { leaf: 8, seed: 382 })],
    [-2, -54, bush(46, 24, '#74BE6C', { leaf: 8, seed: 383 })],
  ) +
  clay(box(-27, -18, 54, 18, [4, 4, 9, 9]), CORAL, { depth: 4, line: 0.35, inside: line('M-30 -9H30', GOLD, 3) }) +
  fill(oval(0, -18, 22, 4), MOSS);

/** Crossed canes, and a cloud in the middle of each field. */
export const railing = () =>
  cane(-62, -6, 126, { w: 5.5, turn: 70 }) +
  cane(62, -6, 126, { w: 5.5, turn: -70 }) +
  at(-66, -46, cane(0, 0, 132, { w: 8, turn: 90 })) +
  at(-66, -7, cane(0, 0, 132, { w: 7, turn: 90 })) +
  at(0, -14, clay(cloudShape(42, 27), '#F3F8E4', { depth: 4, line: 0.35 })) +
  pair(
    (s) =>
      clay(box(s * 65.5 - 5.5, -52, 11, 52, 4), STRAW, { depth: 3, line: 0.35 }) +
      clay(oval(s * 65.5, -53, 7, 5), CORAL, { depth: 2 }),
  );
