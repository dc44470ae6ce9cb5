/** The terrace on the roof in sea foam: pool, dining place and everything round them. Pieces stand on 0,0. */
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
  mix,
  num,
  oval,
  type Point,
  pair,
  poly,
  puff,
  random,
  soft,
  star,
  stripes,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { seal } from '../seal';
import { rope } from './lower';
import { HOME_THEMES } from './themes';

const A = HOME_THEMES[1];
const PINK = '#F27BA5';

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

/** Three glass floats on a post. */
export const terraceLamp = () => {
  const ball = (x: number, y: number, r: number, colour: string) =>
    line(`M${x} ${y - r - 14}V${y - r}`, '#DDB27A', 3) +
    glow(x, y, r * 2.8, '#FFE59A', 0.75) +
    clay(oval(x, y, r), mix(colour, '#FFF3C8', 0.62), { depth: r * 0.25, dark: 0.4 }) +
    glow(x, y + 2, r * 0.8, '#FFFFFF', 0.95) +
    line(
      `M${x - r} ${y}Q${x} ${y + r * 0.6} ${x + r} ${y}M${x} ${y - r}Q${x - r * 0.7} ${y} ${x} ${y + r}`,
      mix(colour, '#FFFFFF', 0.3),
      2.4,
      0.9,
    );
  return (
    afternoon(50, 8) +
    clay(oval(0, -3, 22, 8), '#F3E3CF', { depth: 3, line: 0.3 }) +
    clay(box(-5, -238, 10, 236, 5), '#FFFDF6', { depth: 3, line: 0.35 }) +
    rope('M-36 -206Q0 -258 36 -206', 6) +
    ball(-30, -174, 17, A.spark) +
    ball(30, -182, 15, A.partner) +
    ball(2, -140, 14, '#8FD6C4') +
    line('M2 -212V-168', '#DDB27A', 2.4)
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
  at(-34, -60, clay(star(0, 0, 10, 5, 0.5, 0.4), A.partner, { depth: 2.4 }));

/** Agave and lavender in white tubs. */
export const terraceFlowers = () =>
  group(
    [
      -32,
      0,
      at(0, -48, tuft(15, 82, '#63B39A', { spread: 74, width: 0.15 })) +
        pot(58, 54, '#FFFDF6', line('M-60 -30H60', A.spark, 7)),
    ],
    [
      34,
      2,
      at(
        0,
        -46,
        bush(74, 72, '#86AF7C', {
          leaf: 12,
          seed: 71,
          shape: (x) => 0.72 + 0.28 * Math.cos(x * 11),
          flowers: ['#A98BE8', '#8C7BDC'],
          count: 60,
          size: 4.6,
        }),
      ) + pot(56, 52, A.partner),
    ],
    [
      2,
      8,
      at(0, -20, bush(44, 34, '#79BC58', { leaf: 11, seed: 72, flowers: [PINK], count: 10, size: 7 })) +
        pot(36, 26, A.spark),
    ],
  );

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
    A.spark,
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

/** A round grill like a buoy, with the day's catch. */
export const grill = () =>
  afternoon(110, 9) +
  pair((s) =>
    clay(
      poly(
        [
          [s * 18 - 4, -50],
          [s * 18 + 4, -50],
          [s * 38 + 4, 0],
          [s * 38 - 4, 0],
        ],
        3,
      ),
      A.wood,
      { depth: 3 },
    ),
  ) +
  clay(box(-30, -24, 60, 7, 3), A.wood, { depth: 2 }) +
  clay(
    curve([
      [-54, -88, true],
      [54, -88, true],
      [44, -56],
      [18, -40],
      [-18, -40],
      [-44, -56],
    ]),
    '#F2704F',
    { depth: 8, line: 0.35, inside: fill('M-60 -74H60V-60H-60Z', '#FFFDF6') },
  ) +
  fill(oval(0, -88, 55, 13), '#4F3A4C') +
  glow(0, -86, 44, '#FF9A45', 0.95, 11) +
  line([-36, -24, -12, 0, 12, 24, 36].map((x) => `M${x} -97L${x * 1.08} -79`).join(''), '#D8CDD2', 2.4) +
  group(
    [
      -16,
      -92,
      clay(
        curve([
          [-24, 0],
          [-8, -9],
          [10, -7],
          [19, 0],
          [29, -8],
          [29, 8],
          [19, 1],
          [10, 8],
          [-8, 9],
        ]),
        '#A9C7D8',
        { depth: 3 },
      ) +
        fill(oval(-16, -2, 2), '#4A2E3C') +
        line('M-4 -6V6M4 -6V6', '#7B6B7C', 2, 0.7),
    ],
    [
      28,
      -88,
      line('M-18 3L20 -3', '#C98B52', 2.4) +
        clay(oval(-9, 1, 6), '#F2604F', { depth: 2 }) +
        clay(oval(2, -1, 6), '#8FC85A', { depth: 2 }) +
        clay(oval(12, -2, 6), '#FFC93C', { depth: 2 }),
    ],
  ) +
  ['M-16 -104q-10 -14 2 -24t-2 -22', 'M14 -104q10 -12 0 -22t4 -20']
    .map((d) => soft(d + 'l3 0q-6 8 2 20t-4 24Z', '#FFFFFF', 0.7, 3))
    .join('') +
  line('M54 -86h14', A.wood, 6);

/** One painted tile of the pool's edge. */
export const poolTile = () =>
  clay('M-51 -32H51V0H-51Z', '#FFFDF6', {
    depth: 2,
    dark: 0.25,
    inside:
      [-34, 0, 34]
        .map(
          (x, i) =>
            fill(oval(x, -16, 13, 10), i % 2 ? A.partner : A.spark) +
            fill(oval(x, -16, 8, 6), '#FFFDF6') +
            fill(star(x, -16, 6, 4, 0.4, 0.2), i % 2 ? A.spark : A.partner),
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
  const post = (x: number, y: number, h: number) => clay(box(x - 5, y - h, 10, h, 4), A.wood, { depth: 3, line: 0.35 });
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
      rope(`M${s * 78} -130Q${s * 90} -120 ${s * 104} -132`, 5, A.partner)
    );
  };
  const bed =
    clay(box(-78, -42, 156, 30, 8), A.wood, { depth: 5, line: 0.4 }) +
    clay(puff(-80, -70, 160, 36, 3), '#FFFDF6', { depth: 7, line: 0.25 }) +
    clay(puff(-62, -106, 50, 46, 3), A.spark, { depth: 6, line: 0.3 }) +
    clay(puff(14, -104, 48, 44, 3), '#FFD45E', {
      depth: 6,
      line: 0.3,
      inside: stripes(box(0, -120, 80, 80, 0), '#FFFDF6', 6, 90, 0.9),
    }) +
    clay(puff(-22, -96, 46, 36, 3), A.partner, { depth: 5, line: 0.3 });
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
    clay(box(-110, -284, 220, 14, 5), A.wood, { depth: 4, line: 0.4 }) +
    fill(`M-104 -272H104V-252${'q-6.5 14 -13 0'.repeat(16)}Z`, '#FFFDF6') +
    line(`M104 -252${'q-6.5 14 -13 0'.repeat(16)}`, A.spark, 3) +
    at(0, -274, bush(96, 28, '#6FB45A', { leaf: 12, seed: 81, flowers: [PINK, '#FFFFFF'], count: 16, size: 7 }))
  );
}

/** A wide parasol with a scalloped edge. */
export function parasol(): string {
  const [w, top, hem] = [154, -352, -248];
  const ribs = 8;
  const rim = (i: number): [number, number] => {
    const a = Math.PI * (1 - i / ribs);
    return [Math.cos(a) * w, hem + Math.sin(a) * 20];
  };
  const gores = Array.from({ length: ribs }, (_, i) => {
    const [[x, y], [u, v]] = [rim(i), rim(i + 1)];
    const d = `M0 ${top}Q${num(x * 0.62)} ${top + 14} ${num(x)} ${num(y)}Q${num((x + u) / 2)} ${num((y + v) / 2 - 9)} ${num(u)} ${num(v)}Q${num(u * 0.62)} ${top + 14} 0 ${top}Z`;
    return clay(d, i % 2 ? A.spark : '#FFFDF6', { depth: 6, dark: 0.3 + i * 0.05, line: 0.2 });
  });
  const tassels = Array.from({ length: ribs + 1 }, (_, i) => {
    const [x, y] = rim(i);
    return line(`M${num(x)} ${num(y)}v9`, A.partner, 4) + fill(oval(x, y, 4), A.partner);
  }).join('');
  return (
    soft(oval(30, 4, 150, 24), '#5E3558', 0.26, 9) +
    clay(oval(0, -2, 28, 9), '#F3E3CF', { depth: 3, line: 0.3 }) +
    clay(box(-5, -330, 10, 328, 4), A.wood, { depth: 3, line: 0.35 }) +
    fill(`M${-w} ${hem}Q0 ${hem + 44} ${w} ${hem}Q0 ${hem - 40} ${-w} ${hem}Z`, '#3C7E9E', 0.55) +
    gores.join('') +
    tassels +
    clay(oval(0, top - 4, 9, 9), A.partner, { depth: 3 })
  );
}

/** Two wicker chairs that look at each other. */
export const chairs = () =>
  pair((s) => {
    const back = curve([
      [s * 128, -20],
      [s * 142, -84],
      [s * 136, -126],
      [s * 112, -132],
      [s * 100, -104],
      [s * 100, -44],
    ]);
    const weave = Array.from({ length: 12 }, (_, i) =>
      line(`M${s * 90} ${-130 + i * 10}H${s * 150}`, i % 2 ? '#C99A60' : '#FFE7BC', 3, 0.7),
    ).join('');
    return (
      at(s * 96, 0, afternoon(88, 9)) +
      [-2, -26]
        .map((dy, i) =>
          line(
            `M${s * (62 + i * 12)} ${-44 + dy * 0.3}L${s * (58 + i * 12)} ${dy * 0.4}M${s * (124 - i * 4)} ${-44 + dy * 0.3}L${s * (130 - i * 4)} ${dy * 0.4}`,
            A.wood,
            7,
          ),
        )
        .join('') +
      clay(back, '#E3B97E', { depth: 6, line: 0.4, inside: weave }) +
      clay(
        poly(
          [
            [s * 50, -50],
            [s * 122, -52],
            [s * 128, -34],
            [s * 54, -32],
          ],
          7,
        ),
        '#E3B97E',
        { depth: 4, line: 0.4 },
      ) +
      clay(
        poly(
          [
            [s * 52, -64],
            [s * 118, -66],
            [s * 124, -48],
            [s * 54, -46],
          ],
          8,
        ),
        s < 0 ? A.spark : A.partner,
        { depth: 5, line: 0.3 },
      )
    );
  });

/** A round table, laid for two. */
export function table(): string {
  const plate = (x: number) =>
    fill(oval(x, -84, 24, 7.5), '#E3C8BC') +
    fill(oval(x, -86, 24, 7.5), '#FFFFFF') +
    line(oval(x, -86, 18, 5.2), A.spark, 2) +
    fill(oval(x - 3, -89, 8, 5) + oval(x + 6, -88, 7, 4), '#F9A23C') +
    fill(blade(x - 2, -90, 12, 40), '#6FB45A');
  const cloth = `M-87 -84Q0 -62 87 -84L80 -52${'q-8 12 -16 0'.repeat(10)}Z`;
  return (
    afternoon(120, 12) +
    clay(
      curve([
        [-12, -60],
        [12, -60],
        [9, -18],
        [34, -2],
        [-34, -2],
        [-9, -18],
      ]),
      A.wood,
      { depth: 4, line: 0.4 },
    ) +
    clay(cloth, '#FFFDF6', {
      depth: 5,
      line: 0.25,
      inside: folds(cloth, '#F4DCCB', -80, 18) + line('M-90 -66Q0 -42 90 -66', A.spark, 5),
    }) +
    clay(oval(0, -85, 87, 21), '#FFFDF6', { depth: 4, dark: 0.25, line: 0.25 }) +
    plate(-46) +
    plate(46) +
    fill('M-12 -97h10l-2 17h-6Z', '#FFD9C4', 0.9) +
    fill('M12 -94h10l-2 17h-6Z', '#FFD9C4', 0.9)
  );
}

/** A pitcher full of summer. */
export const tableFlowers = () =>
  at(
    0,
    -34,
    bush(70, 46, '#79BC58', {
      leaf: 13,
      seed: 91,
      flowers: [PINK, '#FFFFFF', '#FF9B6A', '#FFD45E'],
      count: 17,
      size: 9,
    }),
  ) +
  clay(
    curve([
      [-15, -40],
      [15, -40],
      [18, -18],
      [12, 0],
      [-12, 0],
      [-18, -18],
    ]),
    A.spark,
    { depth: 4, line: 0.35, inside: fill('M-22 -26H22V-16H-22Z', '#FFFDF6') },
  ) +
  line('M16 -34Q32 -28 17 -12', A.spark, 5);

/** One field of the railing: white posts and two ropes. */
export const railing = () =>
  rope('M-66 -40Q0 -28 66 -40', 5.5) +
  rope('M-66 -18Q0 -8 66 -18', 4.5) +
  pair(
    (s) =>
      clay(box(s * 65.5 - 5.5, -50, 11, 50, 4), '#FFFDF6', { depth: 3, line: 0.35 }) +
      clay(oval(s * 65.5, -52, 7, 6), A.spark, { depth: 2 }),
  ) +
  at(-22, -34, clay(star(0, 0, 8, 5, 0.5, 0.4), A.partner, { depth: 2 }));
