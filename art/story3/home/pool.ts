/** The pool on the roof in sea foam, and everything along its water. Pieces stand on 0,0. */
import {
  at,
  box,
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
  star,
  stripes,
} from '../../kit';
import { afternoon, bush, group, tuft } from '../../room/gardenPlants';
import { seal } from '../seal';
import { PINK, rope, SEA } from './sea';

/** A clipped hedge with white stars of jasmine. */
export const hedge = () => {
  const face = box(-126, -56, 252, 58, [14, 14, 4, 4]);
  return (
    fill(face, '#4F9650') +
    bush(262, 62, '#66AE54', {
      leaf: 15,
      seed: 61,
      shape: (x) => 0.97 - x ** 12 * 0.1,
      flowers: ['#FFFDF4'],
      count: 22,
      size: 6,
    }) +
    clip(face, soft(box(-130, -20, 260, 30, 0), '#2F6A58', 0.4, 7))
  );
};

const rock = (w: number, h: number, colour: string, turn = 0) =>
  at(
    0,
    0,
    clay(
      curve([
        [-w / 2, 0, true],
        [-w * 0.46, -h * 0.5],
        [-w * 0.2, -h * 0.94],
        [w * 0.14, -h],
        [w * 0.42, -h * 0.56],
        [w / 2, 0, true],
      ]),
      colour,
      {
        depth: w * 0.1,
        line: 0.3,
        inside:
          line(
            `M${-w * 0.16} ${-h * 0.9}L${-w * 0.04} ${-h * 0.5}L${-w * 0.16} ${-h * 0.2}`,
            deep(colour, 1),
            2.4,
            0.35,
          ) + soft(oval(-w * 0.2, -h * 0.8, w * 0.2, h * 0.12), '#FFFFFF', 0.6, 3),
      },
    ),
    1,
    turn,
  );

/** Sea rocks with a spring that runs into the pool. */
export const rocks = () =>
  group(
    [-58, -14, tuft(11, 56, '#6FB45A', { spread: 50 })],
    [62, -10, bush(70, 56, '#7FBF5E', { leaf: 13, seed: 66, flowers: ['#FFD45E', '#FFFFFF'], count: 13, size: 7 })],
    [-42, 0, rock(74, 62, '#E6D2C0')],
    [34, -2, rock(78, 74, '#DCC8BC')],
    [0, -10, rock(70, 100, '#EFDDC9')],
  ) +
  fill('M-9 -86Q2 -92 12 -86L16 4H-14Z', lin(['#D8F6FB', '#7CCFE2'])) +
  line('M-4 -82L-6 0M4 -84L5 2M10 -80L12 0', '#FFFFFF', 2.6, 0.85) +
  fill(oval(1, 3, 26, 6), '#FFFFFF', 0.8) +
  at(-34, -60, clay(star(0, 0, 10, 5, 0.5, 0.4), SEA.partner, { depth: 2.4 }));

/** Reeds, a bucket and a wooden duck who lived in the old pond. */
export const waterside = () =>
  afternoon(96, 7) +
  group([-26, 0, tuft(11, 82, '#7FB45A', { spread: 26, width: 0.09 })]) +
  [-40, -26, -12]
    .map(
      (x, i) =>
        line(`M${x * 0.7 - 8} -6L${x} ${-72 - i * 7}`, '#7FA04A', 3) +
        clay(box(x - 4, -92 - i * 7, 8, 24, 4), '#A96B45', { depth: 2 }),
    )
    .join('') +
  clay(
    curve([
      [12, -30],
      [44, -30],
      [40, 0],
      [16, 0],
    ]),
    SEA.spark,
    { depth: 4, line: 0.35 },
  ) +
  clay(oval(28, -30, 18, 5), '#BFE6EE', { depth: 2 }) +
  line('M11 -30Q28 -62 45 -30', '#FFFDF6', 3.4) +
  at(
    -4,
    0,
    clay(
      curve([
        [-20, -14],
        [-6, -10],
        [4, -20],
        [20, -18],
        [18, -3],
        [0, 2],
        [-16, -2],
      ]),
      '#FFD24A',
      { depth: 4 },
    ) +
      clay(oval(10, -26, 10.5), '#FFD24A', { depth: 3 }) +
      fill('M19 -27l11 4l-10 4Z', '#F58A3C') +
      fill(oval(13, -28, 2), '#4A2E3C'),
  );

/** One painted tile of the pool's edge. */
export const poolTiles = () =>
  clay('M-51 -32H51V0H-51Z', '#FFFDF6', {
    depth: 2,
    dark: 0.25,
    inside:
      [-34, 0, 34]
        .map(
          (x, i) =>
            fill(oval(x, -16, 13, 10), i % 2 ? SEA.partner : SEA.spark) +
            fill(oval(x, -16, 8, 6), '#FFFDF6') +
            fill(star(x, -16, 6, 4, 0.4, 0.2), i % 2 ? SEA.spark : SEA.partner),
        )
        .join('') + line('M-51 -31H51M-51 -1H51M-17 -32V0M17 -32V0', '#DCC3AB', 1.6, 0.8),
  });

/** A pool in the shape of a scallop. */
export function pool(): string {
  const outline = (k: number, dy = 0): Point[] => {
    const [lobes, from, to] = [7, -122, 122];
    const on = (share: number, r: number, corner = false): Point => {
      const a = ((from + (to - from) * share) * Math.PI) / 180;
      return [Math.sin(a) * 200 * r * k, -76 - Math.cos(a) * 66 * r * k + dy, corner];
    };
    const rim = Array.from({ length: lobes }, (_, i) => [
      on(i / lobes, 0.9, true),
      on((i + 0.25) / lobes, 1),
      on((i + 0.75) / lobes, 1),
    ]);
    const hinge = (x: number, y: number, corner = false): Point => [x * k, -76 + y * k + dy, corner];
    return [
      ...rim.flat(),
      on(1, 0.9, true),
      hinge(92, 52),
      hinge(58, 66, true),
      hinge(0, 58),
      hinge(-58, 66, true),
      hinge(-92, 52),
    ];
  };
  const [edge, water] = [curve(outline(1.03)), curve(outline(0.91, 3))];
  const next = random(77);
  const net = Array.from({ length: 44 }, () => {
    const [x, y] = [(next() - 0.5) * 360, -136 + next() * 120];
    const w = 16 + next() * 22;
    return `M${num(x)} ${num(y)}q${num(w * 0.3)} ${num(-5 - next() * 3)} ${num(w * 0.6)} 0t${num(w * 0.6)} 1`;
  }).join('');
  const ribs = Array.from({ length: 7 }, (_, i) => {
    const a = ((i / 6) * 190 - 95) * (Math.PI / 180);
    return `M0 -22Q${num(Math.sin(a) * 80)} ${num(-60 - Math.cos(a) * 20)} ${num(Math.sin(a) * 190)} ${num(-78 - Math.cos(a) * 60)}`;
  }).join('');
  return (
    at(4, 5, soft(edge, '#7A4A66', 0.4, 5)) +
    clay(edge, '#FFF6EA', { depth: 6, line: 0.35, dark: 0.35 }) +
    fill(water, lin(['#3FA9CE', '#5FCBDD', '#9DEBE6'])) +
    clip(
      water,
      at(0, 13, line(water, '#FFFDF6', 10, 0.55)) +
        line(ribs, '#2E93BE', 9, 0.28) +
        at(2, 0, line(ribs, '#D6FBF7', 3, 0.45)) +
        soft(curve(outline(0.91, -12)), '#FFFFFF', 0, 2) +
        fill('M-230 -160H230V-128Q0 -150 -230 -118Z', '#216F9E', 0.3) +
        line(net, '#FFFFFF', 2.6, 0.75) +
        glow(-90, -60, 110, '#FFF6CF', 0.7, 30),
    ) +
    line(water, '#D9FBFA', 2, 0.8)
  );
}

/** A ring like a slice of orange; its passenger came first. */
export function swimRing(): string {
  const ring = oval(0, -24, 54, 23);
  const wedges = Array.from({ length: 12 }, (_, i) => {
    const a = (i / 12) * Math.PI * 2;
    return `M0 -26L${num(Math.cos(a) * 54)} ${num(-26 + Math.sin(a) * 23)}`;
  }).join('');
  const front = clip(
    'M-70 -24H70V20H-70Z',
    clay(ring, '#FF9B3F', {
      depth: 8,
      inside:
        fill(oval(0, -27, 45, 17), '#FFE7B8') + fill(oval(0, -27, 41, 15), '#FFB44F') + line(wedges, '#FFE7B8', 3.4),
    }) + fill(oval(0, -31, 25, 9.5), '#4FB6D2'),
  );
  const back =
    clay(ring, '#FF9B3F', {
      depth: 8,
      inside:
        fill(oval(0, -27, 45, 17), '#FFE7B8') + fill(oval(0, -27, 41, 15), '#FFB44F') + line(wedges, '#FFE7B8', 3.4),
    }) + fill(oval(0, -28, 26, 10), '#3E9FC4');
  const rim = clip('M-70 -19H70V20H-70Z', back);
  const glasses =
    pair(
      (s) =>
        clay(oval(s * 12, -13, 9.5, 7.5), '#4A3A5C', { depth: 2 }) +
        fill(oval(s * 12 - 3, -15.5, 2.6, 1.6), '#FFFFFF', 0.8),
    ) + line('M-3 -14h6', '#4A3A5C', 2.6);
  return (
    soft(oval(8, -8, 58, 16), '#1F6C94', 0.4, 5) +
    back +
    at(0, -44, at(0, 0, seal({ flippers: true }), 0.5) + glasses) +
    (front ? rim : '') +
    line('M-66 -10q14 8 30 10M36 4q18 -2 30 -10', '#FFFFFF', 2.6, 0.85)
  );
}

/** Gauze curtains round a daybed. */
export function cabana(): string {
  const post = (x: number, y: number, h: number) =>
    clay(box(x - 5, y - h, 10, h, 4), SEA.wood, { depth: 3, line: 0.35 });
  const gauze = (s: -1 | 1) => {
    const d = curve([
      [s * 100, -262, true],
      [s * 20, -262, true],
      [s * 52, -200],
      [s * 84, -128],
      [s * 74, -60],
      [s * 66, -6, true],
      [s * 106, -4, true],
      [s * 102, -130],
    ]);
    return (
      clay(d, '#FFFFFF', { depth: 7, dark: 0.28, inside: folds(d, '#FBEBDD', s * 30, 15), line: 0.15 }) +
      rope(`M${s * 78} -130Q${s * 90} -120 ${s * 104} -132`, 5, SEA.partner)
    );
  };
  const bed =
    clay(box(-78, -42, 156, 30, 8), SEA.wood, { depth: 5, line: 0.4 }) +
    clay(puff(-80, -70, 160, 36, 3), '#FFFDF6', { depth: 7, line: 0.25 }) +
    clay(puff(-62, -106, 50, 46, 3), SEA.spark, { depth: 6, line: 0.3 }) +
    clay(puff(14, -104, 48, 44, 3), '#FFD45E', {
      depth: 6,
      line: 0.3,
      inside: stripes(box(0, -120, 80, 80, 0), '#FFFDF6', 6, 90, 0.9),
    }) +
    clay(puff(-22, -96, 46, 36, 3), SEA.partner, { depth: 5, line: 0.3 });
  return (
    afternoon(210, 14) +
    fill(
      'M-96 -262H96V-20H-96Z',
      lin([
        ['#FFF3DC', 0.55],
        ['#FFF3DC', 0.12],
      ]),
    ) +
    post(-72, -20, 232) +
    post(72, -20, 232) +
    bed +
    pair(gauze) +
    post(-102, 0, 270) +
    post(102, 0, 270) +
    clay(box(-110, -284, 220, 14, 5), SEA.wood, { depth: 4, line: 0.4 }) +
    fill(`M-104 -272H104V-252${'q-6.5 14 -13 0'.repeat(16)}Z`, '#FFFDF6') +
    line(`M104 -252${'q-6.5 14 -13 0'.repeat(16)}`, SEA.spark, 3) +
    at(0, -274, bush(96, 28, '#6FB45A', { leaf: 12, seed: 81, flowers: [PINK, '#FFFFFF'], count: 16, size: 7 }))
  );
}

/** One field of the railing: white posts and two ropes. */
export const railing = () =>
  rope('M-66 -40Q0 -28 66 -40', 5.5) +
  rope('M-66 -18Q0 -8 66 -18', 4.5) +
  pair(
    (s) =>
      clay(box(s * 65.5 - 5.5, -50, 11, 50, 4), '#FFFDF6', { depth: 3, line: 0.35 }) +
      clay(oval(s * 65.5, -52, 7, 6), SEA.spark, { depth: 2 }),
  ) +
  at(-22, -34, clay(star(0, 0, 8, 5, 0.5, 0.4), SEA.partner, { depth: 2 }));
