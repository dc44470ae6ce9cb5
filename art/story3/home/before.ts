/** The garden before the makeover. She has not been out here for three years, and it shows. */
import {
  at,
  box,
  brush,
  clay,
  clip,
  crack,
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
  random,
  rect,
  soft,
  text,
  web,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { EXTENT, GROUND_LINE, PANEL, TERRACE, TERRACE_END } from '../roomLayout';
import { seal } from '../seal';
import { diamonds } from './shell';

const DRY = ['#B98A4A', '#D2A25A', '#A56F3F', '#C7B06A', '#8F7A4A'];
const MOSS = '#8E9A5C';
const WIDTH = EXTENT.right - EXTENT.left;

/** Fallen leaves between two corners. */
export const litter = (x: number, y: number, w: number, h: number, count: number, seed = 1, size = 15) => {
  const next = random(seed * 53 + 5);
  const layers = DRY.map(() => '');
  for (let i = 0; i < count; i++)
    layers[i % 5] += blade(x + next() * w, y + next() * h, size * (0.7 + next() * 0.6), next() * 360, 0.42);
  return layers.map((d, i) => fill(d, DRY[i])).join('');
};

/** A hill of leaves. Two ears of the rake that went missing in it. */
export function leaves(): string {
  const hill = (w: number, h: number, seed: number) => {
    const next = random(seed * 97);
    const layers = DRY.map(() => '');
    for (let i = 0; i < (w * h) / 58; i++) {
      const x = next() * 2 - 1;
      const y = next() ** 0.8 * Math.cos(x * 1.5) ** 0.8;
      const lit = y - x * 0.3 + next() * 0.5;
      layers[lit > 1 ? 1 : lit > 0.75 ? 3 : lit > 0.5 ? 0 : lit > 0.25 ? 2 : 4] += blade(
        (x * w) / 2,
        -y * h,
        19 + next() * 9,
        next() * 360,
        0.44,
      );
    }
    return (
      fill(
        curve([
          [-w / 2, 0, true],
          [-w * 0.3, -h * 0.6],
          [0, -h * 0.94],
          [w * 0.3, -h * 0.6],
          [w / 2, 0, true],
        ]),
        '#8A6238',
      ) + [4, 2, 0, 3, 1].map((i) => fill(layers[i], DRY[i])).join('')
    );
  };
  const rake = at(
    64,
    -52,
    line('M0 0L34 -104', '#7A5A3C', 8) +
      line('M-1 0L33 -104', '#C79A66', 4) +
      at(34, -104, [-16, -8, 0, 8, 16].map((x) => line(`M0 0L${x} -24q2 -6 6 -4`, '#9A8A80', 3)).join(''), 1, 16),
  );
  const cap = at(
    -58,
    -104,
    clay(
      curve([
        [-24, 2],
        [-20, -16],
        [0, -24],
        [20, -16],
        [24, 2],
      ]),
      '#C96A55',
      { depth: 5 },
    ) + clay(oval(18, 2, 18, 5), '#B35A48', { depth: 2 }),
    1,
    -12,
  );
  return (
    afternoon(290, 14) +
    rake +
    at(-52, 0, hill(190, 118, 3)) +
    at(64, 4, hill(180, 88, 4)) +
    cap +
    litter(-160, -14, 320, 34, 46, 6) +
    at(12, -34, snail())
  );
}

const snail = () =>
  clay(
    curve([
      [-22, 4],
      [-20, -4],
      [-6, -5],
      [12, -4],
      [18, -18],
      [26, -18],
      [25, 0],
      [18, 5],
    ]),
    '#D9C79A',
    { depth: 3 },
  ) +
  line('M20 -17L17 -28M24 -17L28 -27', '#BFA978', 2) +
  fill(oval(17, -29, 2) + oval(28, -28, 2), '#4A3A3C') +
  clay(oval(-2, -13, 13.5, 12.5), '#C98B5E', {
    depth: 4,
    inside: line('M-2 -13q4 -4 6 1q0 7 -8 6q-9 -3 -6 -12q5 -8 14 -4', '#8F5A3C', 2.4),
  });

/** A bench whose missing leg is a pile of scripts. */
export function bench(): string {
  const wood = '#9C8467';
  const plank = (y: number, w: number, turn: number, tone: number) =>
    at(
      0,
      y,
      clay(box(-w / 2, -7, w, 14, 4), mix(wood, '#C9B294', tone), {
        depth: 3,
        line: 0.4,
        inside: line(`M${-w * 0.3} -1q30 4 60 0`, deep(wood, 1), 2, 0.5),
      }),
      1,
      turn,
    );
  return (
    afternoon(220, 12) +
    pair((s) =>
      clay(
        poly(
          [
            [s * 88 - 6, -118],
            [s * 88 + 6, -118],
            [s * 94 + 6, s > 0 ? -34 : 0],
            [s * 94 - 6, s > 0 ? -34 : 0],
          ],
          3,
        ),
        '#7C6A5C',
        { depth: 3, line: 0.4 },
      ),
    ) +
    plank(-108, 204, 1, 0.2) +
    plank(-88, 200, -3, 0.5) +
    plank(-52, 226, 2, 0.6) +
    at(-26, -38, clay(box(-84, -6, 150, 12, 4), wood, { depth: 3, line: 0.4 }), 1, 6) +
    [
      ['#C98F86', 58],
      ['#93A6B4', 52],
      ['#D9C48E', 60],
    ]
      .map(([c, w], i) =>
        clay(box(96 - (w as number) / 2, -13 - i * 12, w as number, 11, 2), c as string, {
          depth: 2,
          line: 0.3,
          inside: fill(rect(70, -8 - i * 12, 60, 3), '#FFF6E4'),
        }),
      )
      .join('') +
    litter(-90, -64, 120, 10, 12, 8) +
    web(-86, -100, 44) +
    at(24, -60, soft(oval(0, 0, 14, 4), '#FFFFFF', 0.6, 1.5))
  );
}

/** Withered plants, and a watering can that a spider has rented. */
export const oldPlants = () => {
  const dead = (x: number, turn: number, l: number) =>
    at(
      x,
      -40,
      brush(
        [
          [0, 0],
          [4, -l * 0.5],
          [turn * 0.5, -l * 0.86],
          [turn, -l * 0.6],
        ],
        5,
        '#94805A',
        1,
        { w0: 1, w1: 0.5 },
      ) +
        fill(
          [0.4, 0.6, 0.8].map((k, i) => blade(turn * k * 0.6, -l * k, 26, i % 2 ? 130 : 230, 0.3)).join('') +
            blade(turn, -l * 0.6, 30, 170, 0.36),
          '#A9935A',
        ),
    );
  return (
    afternoon(150, 12) +
    group(
      [-40, -2, dead(0, 30, 92) + dead(-2, -30, 70) + pot(54, 44, '#B58468') + crack(-12, -38, 0.4)],
      [8, 2, dead(0, -26, 60) + pot(42, 34, '#A79C8C')],
    ) +
    at(
      50,
      0,
      line('M26 -42Q46 -46 40 -18', '#7E9299', 6) +
        clay(box(-22, -44, 46, 44, [6, 6, 9, 9]), '#93A8AE', { depth: 6, line: 0.4 }) +
        line('M-22 -16L-48 -42', '#8297A0', 9) +
        clay(oval(-50, -44, 10, 6), '#A5B9BF', { depth: 2 }) +
        line('M-14 -44Q0 -66 18 -44', '#7E9299', 5) +
        at(-46, -36, web(0, 0, 30)) +
        line('M-30 -30V-14', '#6A5A6A', 1.2) +
        fill(oval(-30, -11, 4, 4.6), '#5A4658') +
        line('M-34 -14l-5 -3M-34 -10l-5 2M-26 -14l5 -3M-26 -10l5 2', '#5A4658', 1.4) +
        fill(oval(-31.4, -12, 1) + oval(-28.6, -12, 1), '#FFFFFF'),
    ) +
    litter(-80, -8, 150, 20, 20, 12)
  );
};

/** The mower lost against the grass. A bird has moved in. */
export const mower = () =>
  afternoon(150, 12) +
  line('M30 -44L72 -132M52 -40L94 -126M70 -130H96', '#6F6672', 7) +
  line('M29 -45L71 -133', '#A79FA8', 2.4) +
  clay(box(66, -138, 34, 11, 5), '#5A4A58', { depth: 3 }) +
  clay(
    curve([
      [-64, -16],
      [-60, -42],
      [-34, -54],
      [30, -52],
      [58, -40],
      [62, -14],
    ]),
    '#B8654F',
    {
      depth: 8,
      line: 0.4,
      inside: soft(oval(-20, -22, 30, 9), '#7A4A3A', 0.5, 4) + soft(oval(36, -40, 14, 6), '#E3A98E', 0.7, 3),
    },
  ) +
  clay(box(-30, -70, 46, 24, 8), '#8C8390', { depth: 5, line: 0.4 }) +
  pair(
    (s) => clay(oval(s * 44, -12, 17), '#54485A', { depth: 4 }) + clay(oval(s * 44, -12, 7), '#B5ABB4', { depth: 2 }),
  ) +
  at(
    -6,
    -72,
    Array.from({ length: 12 }, (_, i) =>
      line(
        `M${-24 + i * 2} ${-2 - (i % 4) * 4}q20 8 ${44 - i * 2} ${-2 + (i % 3) * 3}`,
        ['#A8844F', '#8A6A42', '#C9A468'][i % 3],
        3,
      ),
    ).join('') +
      at(
        2,
        -20,
        clay(oval(0, 0, 13, 12), '#6FA3C0', { depth: 4 }) +
          clay(oval(-8, -11, 9.5), '#6FA3C0', { depth: 3 }) +
          fill('M-16 -12l-10 3l10 3Z', '#F2A53C') +
          fill(oval(-10, -13, 2), '#3A2E3C') +
          fill(blade(10, 0, 20, 70, 0.3), '#5588A6'),
      ),
  ) +
  at(-52, 2, tuft(13, 62, MOSS, { spread: 48, width: 0.09 })) +
  at(22, 4, tuft(13, 54, '#A5A45F', { spread: 56, width: 0.09, seed: 3 })) +
  at(64, 2, tuft(9, 46, MOSS, { spread: 40, width: 0.1, seed: 5 }));

/** A leaning arbour; its last lamp still believes in parties. */
export const pergola = () => {
  const wood = '#96806A';
  const beam = (x: number, y: number, w: number, h: number, turn: number) =>
    at(
      x,
      y,
      clay(box(-w / 2, -h / 2, w, h, 5), wood, {
        depth: 4,
        line: 0.45,
        inside: line(
          w > h ? `M${-w * 0.3} 0q${w * 0.2} 5 ${w * 0.4} 0` : `M0 ${-h * 0.3}q4 ${h * 0.2} 0 ${h * 0.4}`,
          deep(wood, 1),
          2,
          0.5,
        ),
      }),
      1,
      turn,
    );
  return (
    afternoon(320, 14) +
    beam(-126, -150, 17, 300, 5) +
    beam(122, -132, 17, 264, -7) +
    beam(-70, -150, 13, 290, 4) +
    beam(0, -290, 330, 17, 5) +
    beam(-8, -268, 300, 13, -4) +
    [-116, -62, -8, 46, 100].map((x, i) => beam(x, -294 + i * 5, 12, 62, -24 + i * 8)).join('') +
    brush(
      [
        [-150, -306],
        [-90, -280],
        [-40, -300],
        [20, -270],
        [70, -286],
        [120, -262],
      ],
      8,
      '#7E6C4C',
      1,
      { w0: 1, w1: 0.4 },
    ) +
    group(
      [
        -100,
        -284,
        bush(120, 74, '#9C9A5A', {
          hanging: true,
          leaf: 15,
          seed: 5,
          shape: (x) => 0.3 + 0.7 * Math.abs(Math.sin(x * 4)),
        }),
      ],
      [
        50,
        -276,
        bush(110, 56, '#A8935A', {
          hanging: true,
          leaf: 15,
          seed: 7,
          shape: (x) => 0.3 + 0.7 * Math.abs(Math.sin(x * 5 + 1)),
        }),
      ],
    ) +
    line('M-118 -250Q-30 -190 104 -242', '#6A5A62', 2.4) +
    [
      [-84, -232],
      [-40, -216],
      [12, -214],
      [60, -226],
    ]
      .map(
        ([x, y], i) =>
          clay(oval(x, y + 9, 7.5, 9.5), i === 2 ? '#FFE27A' : '#A89CA0', { depth: 2.4 }) +
          (i === 2 ? glow(x, y + 9, 42, '#FFE27A', 0.8) : ''),
      )
      .join('') +
    web(-118, -272, 62)
  );
};

/** Pots in search of plants; one has been given a face. */
export const shelf = () => {
  const wood = '#A08A70';
  const board = (y: number, turn: number) =>
    at(0, y, clay(box(-92, -6, 184, 12, 4), wood, { depth: 3, line: 0.4 }), 1, turn);
  const face =
    fill(oval(-8, -20, 2.6, 3.4) + oval(8, -20, 2.6, 3.4), '#5A3A3C') + line('M-6 -10q6 6 12 0', '#5A3A3C', 2.4);
  return (
    afternoon(190, 12) +
    pair((s) => clay(box(s * 84 - 6, -246, 12, 246, 4), deep(wood, 0.3), { depth: 3, line: 0.4 })) +
    board(-206, -3) +
    board(-126, 4) +
    board(-44, -2) +
    group(
      [-50, -210, pot(44, 38, '#B58468')],
      [4, -214, at(0, -30, tuft(5, 40, '#A9935A', { spread: 80 })) + pot(40, 34, '#A79C8C')],
      [46, -216, at(0, 0, pot(38, 32, '#C09A7C'), 1, 180 - 164)],
    ) +
    group(
      [-46, -128, pot(50, 42, '#B9785C') + face],
      [
        24,
        -122,
        at(0, -30, line('M0 0V-34', '#94805A', 4) + fill(blade(0, -34, 20, 120) + blade(0, -30, 18, 240), '#A9935A')) +
          pot(42, 34, '#9FA79A'),
      ],
    ) +
    group(
      [
        -30,
        -46,
        clay(box(-34, -30, 68, 30, 5), '#C7B48C', { depth: 4, line: 0.3 }) +
          text(0, -15, '种子', { size: 17, colour: '#7A6048' }),
      ],
      [48, -44, pot(40, 34, '#A79C8C') + crack(-8, -28, 0.34)],
    ) +
    web(-78, -200, 52) +
    web(78, -38, 34, 90) +
    litter(-90, -10, 180, 18, 18, 22)
  );
};

/** It stays when the pond goes. */
export const duck = () =>
  soft(oval(6, 12, 34, 8), '#4E3A3A', 0.4, 4) +
  clay(
    curve([
      [-30, -6],
      [-12, 0],
      [6, -10],
      [32, -8],
      [30, 8],
      [8, 16],
      [-20, 12],
    ]),
    '#FFD24A',
    { depth: 6 },
  ) +
  clay(oval(16, -24, 17), '#FFD24A', { depth: 5 }) +
  fill('M30 -26q16 2 15 7q-8 5 -17 1Z', '#F58A3C') +
  fill(oval(20, -28, 3.2, 3.8), '#3A2E3C') +
  fill(oval(19, -29.6, 1.2), '#FFFFFF') +
  at(14, -42, clay('M-12 4L0 -13L12 4Z', '#F5F0E4', { depth: 2, inside: line('M-8 -1h20', '#8FA6C4', 1.4) }));

/** The pond has dried up. The duck is waiting. */
export const oldPond = () => {
  const rim = curve([
    [-196, -64],
    [-160, -112],
    [-70, -130],
    [30, -126],
    [140, -118],
    [198, -70],
    [150, -22],
    [40, -4],
    [-80, -8],
    [-168, -28],
  ]);
  const bed = curve([
    [-168, -64],
    [-138, -98],
    [-60, -112],
    [30, -108],
    [122, -102],
    [168, -68],
    [126, -34],
    [34, -20],
    [-70, -24],
    [-146, -40],
  ]);
  const next = random(61);
  const cracks = Array.from({ length: 13 }, () => {
    const [x, y] = [(next() - 0.5) * 270, -94 + next() * 60];
    return `M${num(x)} ${num(y)}l${num(14 + next() * 12)} ${num((next() - 0.5) * 12)}l${num(8 + next() * 10)} ${num(8 - next() * 5)}m-14 -6l${num(-6 + next() * 8)} 12`;
  }).join('');
  const stones = Array.from({ length: 24 }, (_, i) => {
    const a = (i / 24) * Math.PI * 2;
    return at(
      Math.cos(a) * 182,
      -66 + Math.sin(a) * 56,
      clay(oval(0, 0, 25, 14), ['#B9AFA4', '#A79F98', '#C6B8A6'][i % 3], { depth: 5, line: 0.35 }),
    );
  });
  return (
    soft(rim, '#5A4A4A', 0.35, 7) +
    fill(rim, '#9C9082') +
    fill(bed, lin(['#7F6A56', '#B39A78'])) +
    clip(
      bed,
      line(cracks, '#5F4C40', 3, 0.7) +
        soft(oval(90, -46, 44, 11), '#7C8A62', 0.8, 5) +
        litter(-150, -100, 300, 80, 26, 31, 13),
    ) +
    stones.join('') +
    at(-16, -62, duck()) +
    at(112, -24, tuft(9, 44, MOSS, { spread: 46, width: 0.1 })) +
    at(60, -72, clay(oval(0, 0, 10, 6), '#A9B7BC', { depth: 2 }) + clay(oval(0, -3, 8, 3), '#7E8C92', { depth: 1 }))
  );
};

export const oldPots = () =>
  afternoon(160, 10) +
  group(
    [
      -48,
      -4,
      at(
        0,
        -48,
        line('M0 0Q4 -30 -8 -62M-2 -30L18 -52', '#94805A', 5) +
          fill(blade(-8, -60, 26, 210) + blade(18, -52, 24, 140) + blade(2, -28, 22, 250), '#A9935A'),
      ) +
        pot(62, 54, '#B58468') +
        crack(-18, -46, 0.5),
    ],
    [24, 2, at(0, -36, tuft(9, 44, '#A9935A', { spread: 96 })) + pot(54, 42, '#A79C8C')],
    [66, 4, at(0, -18, pot(44, 38, '#B9785C'), 1, 88)],
  ) +
  litter(-80, -8, 160, 20, 18, 41);

/** A vine on a leaning frame, and the sock that the wind once hung there. */
export const oldVine = () => {
  const wood = '#96806A';
  const post = (x: number, turn: number) =>
    at(x, 0, clay(box(-6, -250, 12, 250, 4), wood, { depth: 3, line: 0.4 }), 1, turn);
  const vine = (d: Point[], w: number) =>
    brush(d, w, '#7E6448', 1, { w0: 1, w1: 0.4 }) +
    brush(
      d.map(([x, y]): Point => [x - 1.6, y - 1]),
      w * 0.3,
      '#B9986C',
      0.8,
    );
  return (
    afternoon(220, 10) +
    post(-104, 3) +
    post(100, -4) +
    at(0, -240, clay(box(-122, -6, 244, 12, 4), wood, { depth: 3, line: 0.4 }), 1, 3) +
    at(0, -150, clay(box(-112, -5, 224, 10, 4), wood, { depth: 3, line: 0.4 }), 1, -2) +
    vine(
      [
        [-90, 0],
        [-108, -90],
        [-70, -170],
        [-20, -230],
        [60, -246],
        [112, -210],
      ],
      10,
    ) +
    vine(
      [
        [90, 0],
        [70, -70],
        [96, -140],
        [40, -190],
        [-30, -160],
        [-70, -190],
      ],
      8,
    ) +
    vine(
      [
        [-70, -170],
        [-20, -120],
        [10, -170],
        [50, -110],
      ],
      5,
    ) +
    fill(
      [
        [-60, -176, 200],
        [-30, -226, 160],
        [20, -240, 190],
        [60, -246, 170],
        [100, -212, 150],
        [40, -190, 200],
        [-20, -122, 170],
        [50, -112, 160],
        [86, -70, 120],
        [-104, -96, 230],
      ]
        .map(([x, y, t]) => blade(x, y, 34, t, 0.44))
        .join(''),
      '#B08A4E',
    ) +
    fill(
      [
        [-44, -200, 140],
        [0, -236, 220],
        [80, -234, 200],
        [10, -166, 180],
        [92, -130, 140],
      ]
        .map(([x, y, t]) => blade(x, y, 28, t, 0.44))
        .join(''),
      '#8E7A4A',
    ) +
    at(
      16,
      -150,
      line('M-4 -6h12', '#C9A06C', 5) +
        clay('M-6 0H10V26Q12 34 24 36Q28 46 14 47Q-4 46 -6 30Z', '#D98F93', {
          depth: 3,
          inside: fill('M-10 6H14V12H-10ZM-10 18H14V24H-10Z', '#F6E6D8'),
        }),
    )
  );
};

// ---- what covers the old walls and floors ----

/** Cracked plaster, boarded windows, and somebody who watches through the curtain. */
export function oldWall(): string {
  const [h, top] = [PANEL.height, -PANEL.height / 2];
  const next = random(17);
  const plaster = '#CFC3AA';
  const bricks = (x: number, y: number, w: number, hh: number, seed: number) => {
    const n = random(seed);
    const shape = curve(
      Array.from(
        { length: 9 },
        (_, i): Point => [
          x + Math.cos(i * 0.698) * w * (0.8 + n() * 0.3),
          y + Math.sin(i * 0.698) * hh * (0.8 + n() * 0.3),
        ],
      ),
    );
    const row = Array.from({ length: 60 }, (_, i) =>
      clay(
        box(
          x - w * 1.1 + (i % 6) * 40 + (Math.floor(i / 6) % 2) * 20,
          y - hh * 1.1 + Math.floor(i / 6) * 20,
          37,
          17,
          3,
        ),
        ['#BC8266', '#A9705A', '#C9937A'][i % 3],
        { depth: 3 },
      ),
    ).join('');
    return line(shape, '#EADFC8', 7) + fill(shape, '#8F7468') + clip(shape, row + line(shape, '#5A3A3C', 8, 0.35));
  };
  const stains = Array.from({ length: 26 }, () =>
    soft(
      oval(EXTENT.left + next() * WIDTH, top + next() * h, 30 + next() * 60, 14 + next() * 30),
      next() > 0.5 ? '#A9A27A' : '#E3D9C2',
      0.4,
      12,
    ),
  ).join('');
  const pane = (x: number, lit: boolean) => {
    const frame = box(x - 56, top + 76, 112, 150, 8);
    const plank = (y: number, turn: number) =>
      at(
        x,
        y,
        clay(box(-84, -10, 168, 20, 4), '#9C8467', {
          depth: 4,
          line: 0.4,
          inside: fill(oval(-72, 0, 3) + oval(72, 0, 3), '#5A4A4A'),
        }),
        1,
        turn,
      );
    const peep =
      fill(frame, lin(['#FFE9A8', '#F4BE72'])) +
      clip(
        frame,
        glow(x, top + 130, 80, '#FFF8D6', 0.9) +
          at(x + 6, top + 176, seal({ worn: true }), 0.66) +
          pair((s) =>
            clay(
              curve([
                [x + s * 62, top + 70],
                [x + s * 16, top + 74],
                [x + s * 30, top + 130],
                [x + s * 34, top + 230],
                [x + s * 70, top + 230],
              ]),
              '#B7A6A8',
              { depth: 6 },
            ),
          ),
      );
    return (
      line(frame, '#9A8A78', 16) +
      (lit
        ? peep
        : fill(frame, lin(['#8E98A0', '#6F7684'])) +
          web(x - 54, top + 78, 62) +
          plank(top + 118, -8) +
          plank(top + 176, 6))
    );
  };
  const ivy = [-880, -640, 250, 560, 900]
    .map((x, i) =>
      at(
        x,
        top + 4,
        bush(150, 90 + (i % 3) * 50, '#8E9A5C', {
          hanging: true,
          leaf: 17,
          seed: 50 + i,
          shape: (k) => 0.25 + 0.75 * Math.abs(Math.sin(k * 4 + i)),
        }),
      ),
    )
    .join('');
  const weeds = Array.from({ length: 22 }, (_, i) =>
    at(
      EXTENT.left + 50 + i * 98,
      h / 2 + 4,
      tuft(9, 34 + next() * 34, i % 2 ? MOSS : '#A5A45F', { spread: 50, width: 0.1, seed: i + 2 }),
    ),
  ).join('');
  return (
    fill(rect(EXTENT.left, top, WIDTH, h), lin(['#D9CDB4', plaster, '#B3A68E'])) +
    stains +
    bricks(98, -30, 84, 56, 5) +
    bricks(-640, 60, 70, 44, 6) +
    bricks(560, 70, 76, 50, 9) +
    crack(30, -140, 1.5) +
    crack(300, 20, 1.2, 40) +
    crack(-430, 80, 1.1, -20) +
    pane(396, true) +
    pane(-520, false) +
    pane(-776, false) +
    pane(720, false) +
    clay(rect(EXTENT.left - 20, top, WIDTH + 40, 19), '#B9AE9A', { depth: 4 }) +
    ivy +
    weeds
  );
}

/** The old door; groceries come through the flap. */
export function oldDoor(): string {
  const wood = '#8F8878';
  const arch = 'M-62 0V-236C-62 -272 -38 -296 0 -296C38 -296 62 -272 62 -236V0Z';
  return (
    line(arch, '#A79A86', 26) +
    clay(arch, wood, {
      depth: 8,
      line: 0.4,
      inside:
        [-42, -21, 0, 21, 42].map((x) => line(`M${x} 0V-300`, deep(wood, 1), 3, 0.6)).join('') +
        soft(oval(-20, -60, 34, 60), '#6F7A5A', 0.4, 10) +
        soft(oval(30, -220, 26, 34), '#C9BFA8', 0.5, 8),
    }) +
    clay(oval(0, -206, 20), '#7A7684', { depth: 4, line: 0.4 }) +
    fill(oval(0, -206, 13), '#5A5668') +
    fill(oval(-5, -206, 3.4, 4) + oval(5, -206, 3.4, 4), '#FFFFFF') +
    fill(oval(-4, -205, 1.8) + oval(6, -205, 1.8), '#3A2E3C') +
    at(
      0,
      -142,
      clay(box(-46, -17, 92, 34, 4), '#F3E6CC', { depth: 3, line: 0.3 }) +
        text(0, 0, '请放门口', { size: 19, colour: '#7A5A5C' }),
      1,
      -5,
    ) +
    clay(box(-28, -78, 56, 26, 4), '#6F6A74', { depth: 3, line: 0.4 }) +
    line('M-20 -58H20', '#4A4450', 3) +
    clay(oval(46, -112, 6.5), '#B39A62', { depth: 2 }) +
    web(-60, -250, 52) +
    clay(
      poly(
        [
          [-92, -8],
          [92, -8],
          [100, 8],
          [-100, 8],
        ],
        4,
      ),
      '#A79F98',
      { depth: 4, line: 0.3 },
    ) +
    crack(40, -8, 0.3) +
    at(
      -62,
      12,
      clay('M-20 -44H20L23 0H-23Z', '#D9B98A', { depth: 5, line: 0.35 }) +
        fill(blade(-6, -40, 30, -16) + blade(4, -42, 28, 20), '#8FB05A') +
        clay(oval(10, -46, 8), '#D9694F', { depth: 2.4 }) +
        line('M-9 -44q9 -18 18 0', '#B08A5A', 3),
    )
  );
}

/** Two crates are steps, if one believes in them. */
export const oldSteps = () => {
  const crate = (x: number, y: number, w: number, colour: string) =>
    clay(box(x - w / 2, y - 56, w, 56, 5), colour, {
      depth: 5,
      line: 0.4,
      inside: [-40, -24, -8].map((dy) => fill(rect(x - w / 2 + 10, y + dy, w - 20, 6), deep(colour, 1), 0.5)).join(''),
    }) +
    clay(
      poly(
        [
          [x - w / 2, y - 54],
          [x + w / 2, y - 54],
          [x + w / 2 - 8, y - 70],
          [x - w / 2 + 8, y - 70],
        ],
        4,
      ),
      mix(colour, '#FFFFFF', 0.2),
      { depth: 3, line: 0.3 },
    );
  return (
    afternoon(180, 12) +
    crate(8, -58, 128, '#A58FA0') +
    crate(-6, 0, 160, '#8FA0A8') +
    litter(-90, -70, 170, 10, 12, 51) +
    at(70, 2, tuft(9, 44, MOSS, { spread: 50, width: 0.1 }))
  );
};

/** Flat stones, sunk into the earth at all angles; nearer ones are larger. */
const slabs = (x: number, y: number, w: number, h: number, count: number, seed: number) => {
  const next = random(seed);
  return Array.from({ length: count }, () => y + 12 + next() * (h - 20))
    .sort((a, b) => a - b)
    .map((py) => {
      const size = (44 + next() * 34) * (0.8 + ((py - y) / h) * 0.5);
      const px = x + next() * w;
      const turn = next() * 6;
      const corner = (i: number): [number, number] => {
        const a = turn + i * 1.2566;
        const r = size * (0.8 + next() * 0.3);
        return [px + Math.cos(a) * r, py + Math.sin(a) * r * 0.34];
      };
      const d = poly([0, 1, 2, 3, 4].map(corner), size * 0.2);
      const own = ['#C9BCA4', '#B5AA94', '#D3C3A6', '#BFB6A2'][Math.floor(next() * 4)];
      return (
        at(2, 5, fill(d, '#6E6048', 0.8)) +
        fill(d, lin([mix(own, '#FFF6E0', 0.35), own, deep(own, 0.3)])) +
        (next() > 0.75
          ? line(
              `M${num(px - size * 0.4)} ${num(py - 4)}l${num(size * 0.3)} 5l${num(size * 0.2)} -4l${num(size * 0.3)} 7`,
              '#6E6048',
              2,
              0.7,
            )
          : '')
      );
    })
    .join('');
};

/** The roof before it was a terrace, with the hedge through which she does her shopping. */
export function oldTerrace(): string {
  const [back, front] = [-TERRACE_END, -TERRACE];
  const next = random(29);
  const jungle = Array.from({ length: 13 }, (_, i) =>
    at(
      EXTENT.left + 60 + i * 180,
      back + 16,
      bush(250, 96 + (i % 4) * 24, i % 2 ? '#7F8F55' : '#939A5A', { leaf: 21, seed: 70 + i }),
    ),
  ).join('');
  const hole = at(
    -130,
    back - 6,
    fill(oval(0, -24, 44, 34), '#4A5A42') +
      fill(oval(3, -22, 35, 27), lin(['#A9CBD6', '#7FA9B8'])) +
      clay(
        curve([
          [-26, -22],
          [26, -22],
          [20, 6],
          [-20, 6],
        ]),
        '#C79A66',
        { depth: 5, line: 0.4, inside: line('M-30 -14H30M-30 -5H30', '#8F6A42', 2.4, 0.7) },
      ) +
      clay(oval(-8, -27, 8), '#D9694F', { depth: 2 }) +
      clay(box(2, -44, 11, 23, 3), '#FFF6E4', { depth: 2 }) +
      line('M-24 -22Q0 -62 24 -22', '#8F6A42', 4) +
      line('M0 -42Q60 -66 120 20', '#C9B088', 2.4),
  );
  return (
    fill(rect(EXTENT.left, back, WIDTH, front - back), '#8F8468') +
    clip(
      rect(EXTENT.left, back, WIDTH, front - back),
      diamonds(EXTENT.left, back, 80, 40, 28, 7, () =>
        next() > 0.1 ? mix('#C4B49A', ['#E0D2BC', '#A89C84', '#CBAE8E'][Math.floor(next() * 3)], 0.5) : undefined,
      ),
    ) +
    fill(
      rect(EXTENT.left, back, WIDTH, 40),
      lin([
        ['#4F4A4A', 0.4],
        ['#4F4A4A', 0],
      ]),
    ) +
    jungle +
    hole +
    Array.from({ length: 18 }, (_, i) =>
      at(
        EXTENT.left + 40 + i * 122,
        front - 14 - ((i * 67) % 150),
        tuft(7, 26 + ((i * 13) % 22), i % 2 ? MOSS : '#A5A45F', { spread: 54, width: 0.12, seed: i + 1 }),
      ),
    ).join('') +
    litter(EXTENT.left, back + 30, WIDTH, front - back - 40, 130, 77, 14)
  );
}

/** Broken slabs, dry grass, and everywhere the leaves of three autumns. */
export function oldGround(): string {
  const top = -GROUND_LINE;
  const next = random(23);
  const grass = Array.from({ length: 520 }, () =>
    blade(EXTENT.left + next() * WIDTH, 480 + next() * 470, 18 + next() * 20, (next() - 0.5) * 70, 0.14),
  );
  return (
    fill(
      rect(EXTENT.left, top, WIDTH, -EXTENT.bottom - top),
      lin([
        ['#9A8A6C', 1, 0],
        ['#B39F7A', 1, 0.3],
      ]),
    ) +
    slabs(EXTENT.left, top, WIDTH, 348, 150, 9) +
    fill(
      rect(EXTENT.left, top, WIDTH, 40),
      lin([
        ['#4F4048', 0.35],
        ['#4F4048', 0],
      ]),
    ) +
    [
      [-90, 300, 130],
      [330, 372, 150],
      [-420, 400, 160],
      [640, 260, 140],
      [-800, 330, 170],
    ]
      .map(
        ([x, y, w]) =>
          fill(oval(x, y, w / 2, w * 0.15), '#7E6A50') +
          soft(oval(x - 6, y - 3, w * 0.36, w * 0.08), '#A59070', 0.8, 4) +
          at(x + w * 0.3, y + 8, tuft(9, 44, MOSS, { spread: 50, width: 0.11, seed: w })),
      )
      .join('') +
    fill(
      curve([
        ...Array.from({ length: 19 }, (_, i): Point => [EXTENT.left + (i * WIDTH) / 18, 468 + (i % 2) * 16]),
        [EXTENT.right, -EXTENT.bottom, true],
        [EXTENT.left, -EXTENT.bottom, true],
      ]),
      lin(['#B9AF72', '#A39A60', '#8C8654']),
    ) +
    fill(grass.slice(0, 300).join(''), '#8E8850') +
    fill(grass.slice(300).join(''), '#D2C684') +
    litter(EXTENT.left, top + 20, WIDTH, 620, 330, 91, 16)
  );
}
