/** The garden before the makeover. She has not been out here for three years, and it shows. */
import {
  at,
  box,
  brush,
  clay,
  crack,
  curve,
  deep,
  fill,
  glow,
  line,
  mix,
  oval,
  pair,
  poly,
  random,
  rect,
  soft,
  text,
  web,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';

const DRY = ['#B98A4A', '#D2A25A', '#A56F3F', '#C7B06A', '#8F7A4A'];
export const MOSS = '#8E9A5C';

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
