/** The bamboo grove's pool, and everything along its water. Pieces stand on 0,0. */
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
import { afternoon, blade, group, tuft } from '../../room/gardenPlants';
import { seal } from '../seal';
import { CORAL, cane, cloudShape, GOLD, JADE, MOSS, mossStone, paperLamp, STONE, STRAW } from './grove';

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

/** River stones, set in moss, along the water. */
export const poolTiles = () =>
  fill('M-52 -33H52V1H-52Z', '#7FB45C') +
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

/** A pool like a cloud between moss and bamboo. */
export function pool(): string {
  const outline = (k: number): string =>
    curve(
      (
        [
          [-186, -66],
          [-190, -96],
          [-150, -118],
          [-112, -112],
          [-86, -140],
          [-28, -148],
          [18, -128],
          [62, -146],
          [118, -136],
          [134, -108],
          [178, -104],
          [198, -72],
          [176, -42],
          [132, -38],
          [92, -12],
          [30, -8],
          [-10, -20],
          [-62, -6],
          [-118, -18],
          [-136, -42],
        ] as Point[]
      ).map(([x, y]): Point => [x * k, -76 + (y + 76) * k]),
    );
  const water = outline(0.88);
  const lily = (x: number, y: number, r: number) =>
    clay(
      `M${x} ${y}L${x + r} ${y - 4}C${x + r} ${y - r * 0.5} ${x - r} ${y - r * 0.5} ${x - r} ${y}C${x - r} ${y + r * 0.5} ${x + r} ${y + r * 0.5} ${x + r} ${y + 3}Z`,
      '#6FC07A',
      { depth: 3 },
    );
  const koi = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      fill(
        curve([
          [-16, 0],
          [-4, -6],
          [10, -3],
          [20, -8],
          [18, 0],
          [20, 8],
          [10, 3],
          [-4, 6],
        ]),
        '#FF8A4C',
        0.85,
      ) + fill(oval(-2, -2, 5, 3), '#FFF6E4', 0.9),
      1,
      turn,
    );
  return (
    at(4, 6, soft(outline(1.02), '#5A4A60', 0.4, 5)) +
    clay(outline(1), '#F7EDD6', { depth: 8, line: 0.45 }) +
    Array.from({ length: 10 }, (_, i) =>
      fill(oval(Math.cos(i * 0.63) * 176, -76 + Math.sin(i * 0.63) * 62, 10, 5), i % 3 ? '#8FBF6E' : '#B4D27E', 0.7),
    ).join('') +
    fill(water, lin(['#1E86B8', '#4FC0E4', '#B9F0F6'])) +
    clip(
      water,
      fill('M-230 -170H230V-122Q0 -140 -230 -112Z', '#1B4F86', 0.3) +
        koi(-70, -60, 14) +
        koi(60, -44, -160) +
        line('M-130 -84q16 -7 32 0t32 0M0 -96q18 -7 36 0t36 0M-30 -34q14 -6 28 0', '#FFFFFF', 3, 0.8),
    ) +
    lily(-116, -52, 20) +
    lily(106, -92, 17) +
    at(-112, -60, [-40, 0, 40].map((t) => fill(blade(0, 0, 19, t, 0.4), t ? '#FF9DB6' : '#FFC7D4')).join(''))
  );
}

/** The dragon king himself carries the guest. */
export const swimRing = () => {
  const back =
    clay(oval(0, -24, 56, 22), JADE, {
      depth: 8,
      inside: Array.from({ length: 22 }, (_, i) =>
        line(`M${-56 + i * 5.4} -50q4 8 0 16q6 8 0 16q6 8 0 16`, '#8FD6A0', 2, 0.5),
      ).join(''),
    }) + fill(oval(0, -29, 28, 10), '#5FC9AE');
  const fins = [-40, -24, -6, 12, 30]
    .map((x) => fill(blade(x, -16 + Math.abs(x) * -0.1, 15, x * 0.4, 0.5), '#F2B544'))
    .join('');
  const head =
    pair((s) => line(`M${s * 9} -22q${s * 4} -12 ${s * 12} -16M${s * 13} -32l${s * 9} 2`, '#F2B544', 5)) +
    clay(
      curve([
        [-22, -8],
        [-16, -26],
        [0, -31],
        [16, -26],
        [22, -8],
        [15, 8],
        [0, 12],
        [-15, 8],
      ]),
      '#56B58A',
      { depth: 6, line: 0.3 },
    ) +
    clay(oval(0, 2, 16, 9), '#BFE9B8', { depth: 3 }) +
    pair(
      (s) =>
        fill(oval(s * 9, -14, 5, 5.6), '#FFFFFF') +
        fill(oval(s * 8.4, -13, 3), '#4A2E3C') +
        fill(oval(s * 5, 0, 1.7), '#2F7A5A') +
        line(`M${s * 14} 2q${s * 12} -2 ${s * 18} 8`, '#F2B544', 3),
    ) +
    line('M-7 6q7 4 14 0', '#2F7A5A', 2);
  return (
    soft(oval(8, -8, 58, 16), '#1F5C64', 0.4, 5) +
    back +
    at(6, -46, seal(), 0.5) +
    at(6, -78, fill('M-15 0L-13 -15L-6 -7L0 -18L6 -7L13 -15L15 0Z', '#FFC93C')) +
    clip('M-70 -19H70V20H-70Z', back) +
    fins +
    at(-48, -34, head, 0.95)
  );
};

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
