/** Sky, sea and lawn round the garden, and the light over it. */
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
  random,
  rect,
  soft,
  text,
} from '../../kit';
import { points as spots } from '../../person/points';
import { afternoon, blade, bush, fronds, group, trunk } from '../../room/gardenPlants';
import { EXTENT, HORIZON } from '../roomLayout';

export const WIDTH = EXTENT.right - EXTENT.left;

const cloud = (x: number, y: number, scale: number, opacity = 1) => {
  const shape =
    oval(-44, 0, 40, 22) + oval(-8, -18, 42, 32) + oval(36, -6, 40, 26) + oval(70, 6, 26, 14) + rect(-70, 0, 150, 20);
  return at(
    x,
    y,
    `<g opacity="${opacity}">${fill(shape, '#F9B9A0')}${at(-3, -5, fill(shape, '#FFF6E4'))}${at(6, 9, fill(oval(0, 0, 70, 11), '#FBCDB4', 0.7))}</g>`,
    scale,
  );
};

/** The lighthouse on its rock, 150 high. */
const lighthouse = () =>
  fill(
    curve([
      [-70, 6, true],
      [-46, -14],
      [-16, -24],
      [22, -22],
      [54, -8],
      [84, 6, true],
    ]),
    '#C98F7C',
  ) +
  fill(
    curve([
      [-70, 6, true],
      [-46, -14],
      [-16, -24],
      [0, -20],
      [-20, 6, true],
    ]),
    '#E9B79B',
  ) +
  fill(bushLine(-44, 60, -14), '#7BAA62') +
  clay('M-15 -22L-10 -112H10L15 -22Z', '#FFF8EE', {
    depth: 6,
    inside: fill('M-20 -52H20V-34H-20ZM-20 -92H20V-74H-20Z', '#F0704F'),
  }) +
  clay(box(-14, -118, 28, 7, 3), '#D9603F', { depth: 2 }) +
  clay(box(-8, -134, 16, 18, 3), '#FFE68A', { depth: 3 }) +
  fill('M-12 -133Q0 -154 12 -133Z', '#E4573C') +
  glow(0, -126, 46, '#FFF3B0', 0.85);

const bushLine = (from: number, to: number, y: number) =>
  Array.from({ length: 9 }, (_, i) => oval(from + ((to - from) * i) / 8, y + (i % 2) * 3, 9, 7)).join('');

/** Sky, sea, lighthouse and the hillside behind the terrace. */
export function view(): string {
  const [top, sea] = [-EXTENT.top, -HORIZON];
  const next = random(44);
  const sparkle = Array.from({ length: 90 }, () => {
    const y = sea + 8 + next() ** 1.4 * 150;
    const wide = 8 + ((y - sea) / 150) * 40 * next();
    const x = -170 + (next() - 0.5) * (160 + (y - sea) * 5.5);
    return oval(x, y, wide, 1 + (y - sea) / 90);
  }).join('');
  const waves = Array.from({ length: 46 }, () => {
    const y = sea + 12 + next() * 160;
    const x = EXTENT.left + next() * WIDTH;
    return `M${num(x)} ${num(y)}q${num(14 + next() * 14)} -4 ${num(40 + next() * 30)} 0`;
  }).join('');
  const hill = (points: Point[], colour: string, lit: string) =>
    fill(
      curve([...points, [points[points.length - 1][0], -400, true], [points[0][0], -400, true]]),
      lin([lit, colour], [0, 0, 0.5, 1]),
    );
  const boat = (x: number, y: number, k: number, colour: string) =>
    at(
      x,
      y,
      fill('M-20 0H22L14 10H-12Z', '#FFFDF4') +
        fill('M0 -3V-40L22 -3Z', colour) +
        fill('M-3 -3V-33L-18 -3Z', '#FFFDF4') +
        fill(oval(0, 13, 24, 2), '#FFFFFF', 0.5),
      k,
    );
  return (
    fill(
      rect(EXTENT.left, top, WIDTH, EXTENT.top),
      lin([
        ['#6FC0E8', 1, 0],
        ['#A5DBEC', 1, 0.24],
        ['#FDE3B8', 1, 0.43],
        ['#FFD29B', 1, 0.53],
      ]),
    ) +
    glow(-170, sea - 96, 460, '#FFF1B8', 0.95, 300) +
    fill(oval(-170, sea - 104, 44), '#FFFBE2') +
    glow(-170, sea - 104, 120, '#FFFFFF', 0.6) +
    cloud(150, sea - 250, 1.15, 0.95) +
    cloud(-330, sea - 300, 0.85, 0.9) +
    cloud(420, sea - 150, 0.7, 0.85) +
    cloud(-640, sea - 190, 1.2, 0.9) +
    cloud(760, sea - 280, 1.3, 0.9) +
    cloud(20, sea - 470, 1.5, 0.75) +
    fill(
      curve([
        [-760, sea + 2, true],
        [-640, sea - 30],
        [-520, sea - 44],
        [-420, sea - 18],
        [-330, sea + 2, true],
      ]),
      '#C7B4CC',
      0.85,
    ) +
    fill(rect(EXTENT.left, sea, WIDTH, 260), lin(['#8FD6DC', '#4DB4CE', '#2E93BE'])) +
    line(waves, '#BDECEF', 2.4, 0.55) +
    fill(sparkle, '#FFF7CF', 0.8) +
    boat(-60, sea + 26, 0.62, '#FF8A5C') +
    boat(300, sea + 22, 0.7, '#FFCF4A') +
    at(96, sea + 24, lighthouse(), 0.66) +
    hill(
      [
        [-1140, -760],
        [-800, -690],
        [-620, -600],
        [-470, -560],
        [-300, -488],
        [-200, -470],
      ],
      '#5E9A5C',
      '#A9CC6C',
    ) +
    hill(
      [
        [390, -470],
        [520, -520],
        [640, -590],
        [830, -640],
        [1140, -720],
      ],
      '#4F8D62',
      '#8DBF68',
    ) +
    group(
      [-640, -540, bush(220, 130, '#6DA955', { seed: 4, leaf: 24 })],
      [-470, -480, bush(190, 100, '#7FB95C', { seed: 5, leaf: 22, flowers: ['#FF8FB0'], size: 7, count: 16 })],
      [660, -500, bush(230, 120, '#5FA45E', { seed: 6, leaf: 24 })],
      [
        -560,
        -520,
        trunk(
          [
            [0, 0],
            [-10, -90],
            [8, -190],
          ],
          18,
        ) + at(8, -190, fronds(13, 120, '#6CB058', 3)),
      ],
      // farther out than she ever stands: before it, green hair would be a tree
      [
        850,
        -470,
        trunk(
          [
            [0, 0],
            [18, -100],
            [6, -210],
          ],
          19,
        ) + at(6, -210, fronds(13, 130, '#5FAE62', 5)),
      ],
    )
  );
}

/** What came over the hedge, in the hope that somebody would bring it back: a ball, and a paper plane with a question. */
const fromTheNeighbours = () =>
  at(
    168,
    628,
    soft(oval(5, 3, 34, 9), '#2F5A30', 0.5, 4) +
      clay(oval(0, -24, 27), '#FFF6E6', {
        depth: 8,
        inside:
          fill('M-3 -40Q-34 -42 -32 -4L-16 6Q-22 -22 -3 -40Z', '#F26A5B') +
          fill('M-3 -40Q16 -24 10 6L30 2Q36 -34 -3 -40Z', '#4DA6C9') +
          fill('M-3 -40Q-26 -66 10 -60Q38 -44 34 -24Q22 -40 -3 -40Z', '#F7C64A') +
          fill(oval(-3, -40, 5, 4), '#FFF6E6'),
      }) +
      fill(curve(spots('-17,-34 -9,-43 -3,-44 -11,-33')), '#FFFFFF', 0.8),
  ) +
  at(
    -150,
    598,
    soft(oval(4, 8, 40, 8), '#2F5A30', 0.45, 4) +
      fill('M-46 -6L40 -34L4 6Z', '#FFFDF4') +
      fill('M-14 2L40 -34L-2 18Z', '#C9D8E6') +
      fill('M4 6L40 -34L26 16Z', '#F1F4F8') +
      text(-4, -10, '？', { size: 15, colour: '#E4685C' }),
    1,
    -8,
  );

/** Grass and flowers in front of everything, down to where no screen reaches. */
export function lawn(): string {
  const [left, right, foot] = [EXTENT.left, EXTENT.right, -EXTENT.bottom];
  const next = random(12);
  const green = '#86C65A';
  const edge: Point[] = Array.from({ length: 19 }, (_, i) => [
    left + (i * WIDTH) / 18,
    462 + (i % 2 ? 10 : -8) + next() * 8,
  ]);
  const whole = curve([...edge, [right, foot, true], [left, foot, true]]);
  // mown in lanes that come towards us
  const lanes = Array.from({ length: 13 }, (_, i) => {
    const [a, b] = [i * 2 - 13, i * 2 - 12].map((lane) => [lane * 92, lane * 282]);
    return `M${a[0]} 440L${b[0]} 440L${b[1]} ${foot}L${a[1]} ${foot}Z`;
  }).join('');
  /** Single blades: the nearer, the longer. */
  const blades = (count: number, from: number, to: number) =>
    Array.from({ length: count }, () => {
      const down = next() ** 0.8;
      return blade(
        left + next() * WIDTH,
        from + down * (to - from),
        11 + down * 30 + next() * 8,
        (next() - 0.5) * 56,
        0.16,
      );
    }).join('');
  const tufts = Array.from({ length: 76 }, () => {
    const [x, y] = [left + next() * WIDTH, 530 + next() * 780];
    const size = 0.7 + (y - 530) / 420;
    return [-34, -16, 0, 15, 36].map((lean) =>
      blade(x + lean * 0.22, y, (25 - Math.abs(lean) * 0.2) * size, lean, 0.2),
    );
  });
  const rim = Array.from({ length: 230 }, (_, i) =>
    blade(left + (i * WIDTH) / 230, 476 + next() * 12, 18 + next() * 16, (next() - 0.5) * 50, 0.18),
  ).join('');
  const clumps: [number, number, number, string[]][] = [
    [-330, 520, 150, ['#FF9B6A', '#FFFFFF']],
    [-214, 506, 104, ['#F27BA5', '#FFFFFF']],
    [322, 516, 170, ['#F27BA5', '#FFD45E']],
    [212, 506, 90, ['#A98BE8', '#FFFFFF']],
    [-520, 528, 210, ['#F27BA5', '#FFFFFF', '#FFD45E']],
    [540, 530, 220, ['#FF9B6A', '#FFFFFF']],
    [-780, 530, 260, ['#FFD45E', '#FFFFFF']],
    [800, 530, 260, ['#F27BA5', '#FFFFFF']],
  ];
  const border = clumps
    .map(
      ([x, y, w, flowers], i) =>
        at(x + 10, y + 4, soft(oval(0, 0, w * 0.58, 12), '#2F5A30', 0.4, 6)) +
        at(
          x,
          y,
          bush(w, 46 + w * 0.12, i % 2 ? '#7FC05A' : '#69AE58', {
            leaf: 17,
            seed: 100 + i,
            flowers,
            count: Math.round(w / 7),
            size: 9,
          }),
        ),
    )
    .join('');
  const stepping = [
    [-10, 520, 74],
    [34, 580, 84],
    [-16, 652, 96],
    [40, 738, 110],
    [-8, 838, 124],
    [46, 958, 140],
    [-14, 1100, 158],
    [44, 1262, 178],
  ]
    .map(
      ([x, y, w]) =>
        fill(oval(x + 3, y + 7, w / 2 + 5, w * 0.21), '#3F7036', 0.6) +
        clay(oval(x, y, w / 2, w * 0.18), '#F3DFC6', {
          depth: 5,
          dark: 0.35,
          inside: fill(oval(x - w * 0.16, y - w * 0.06, w * 0.2, w * 0.05), '#FFFFFF', 0.45),
        }) +
        fill(
          [-0.5, -0.4, -0.28, 0.3, 0.42, 0.5].map((dx) => blade(x + dx * w, y + w * 0.2, 15, dx * 60, 0.22)).join(''),
          '#5C9A45',
        ),
    )
    .join('');
  // in patches, as they grow, and larger towards us
  const patches = spots(
    '-300,600 -86,560 110,556 290,640 -250,720 120,700 330,790 -110,800 -620,620 620,640 -860,700 880,720 ' +
      '-430,980 250,1010 -180,1160 470,1190 -560,1270 150,1290 -840,1060 830,1010',
  );
  const daisies = patches.flatMap(([px, py]) =>
    Array.from({ length: 9 }, () => {
      const [x, y] = [px + (next() + next() - 1) * 74, py + (next() + next() - 1) * 30];
      return [x, y, 3.6 + (y - 520) / 66 + next() * 1.6];
    }),
  );
  return (
    soft(curve([...edge, [right, 540], [left, 540]]), '#6A4A52', 0.35, 8) +
    fill(whole, lin([mix(green, '#F1E67A', 0.36), green, deep(green, 0.4)])) +
    clip(
      whole,
      soft(lanes, mix(green, '#F8F08A', 0.62), 0.5, 5) +
        // the palms' shade lies across it, and the evening sun between
        soft(oval(-330, 640, 250, 40) + oval(420, 700, 280, 46) + oval(60, 850, 420, 56), '#2F6B4A', 0.3, 22) +
        soft(oval(30, 590, 190, 34) + oval(-120, 730, 150, 26), '#FFF3A0', 0.42, 18),
    ) +
    fill(rim, '#68AE4C') +
    fill(blades(640, 530, 1330), '#5CA546', 0.6) +
    fill(blades(600, 530, 1330), mix(green, '#F4F08A', 0.5), 0.75) +
    fill(tufts.map((tuft) => tuft.join('')).join(''), '#5CA546', 0.85) +
    fill(
      daisies
        .map(([x, y, r]) =>
          [0, 1, 2, 3, 4]
            .map((k) => oval(x + Math.cos(k * 1.257) * r * 0.8, y + Math.sin(k * 1.257) * r * 0.62, r * 0.55, r * 0.45))
            .join(''),
        )
        .join(''),
      '#FFFDF4',
    ) +
    fill(daisies.map(([x, y, r]) => oval(x, y, r * 0.45, r * 0.36)).join(''), '#FFC845') +
    stepping +
    border +
    fromTheNeighbours()
  );
}

/** What grows beside the house, at the edges that only wide screens show. */
export const borders = () => {
  const plant = (x: number, y: number, w: number, h: number, colour: string, look: Parameters<typeof bush>[3]) =>
    at(x, y, afternoon(w, 15) + bush(w, h, colour, look));
  return (
    plant(-1000, 150, 260, 250, '#5E9F58', { seed: 22, leaf: 24 }) +
    plant(-800, 150, 260, 190, '#6FAF58', { seed: 21, leaf: 22, flowers: ['#FF8FB0', '#FFFFFF'], count: 40 }) +
    plant(930, 150, 320, 270, '#5E9F58', { seed: 25, leaf: 24 }) +
    plant(700, 150, 300, 210, '#6FAF58', { seed: 23, leaf: 22, flowers: ['#FFC24A', '#FF8FB0'], count: 46 }) +
    plant(580, 158, 150, 110, '#86BE5E', { seed: 24, leaf: 18, flowers: ['#FFFFFF'], count: 18 })
  );
};

/** The dark line in which a floor meets what rises behind it. */
export const footShade = () =>
  fill(
    rect(EXTENT.left, -30, WIDTH, 60),
    lin([
      ['#5E3558', 0.42],
      ['#5E3558', 0.14],
      ['#5E3558', 0],
    ]),
  );

/** Sun through leaves: it lies over the paving's pattern and calms it. */
export function dapples(): string {
  const next = random(63);
  const leaves = (from: number, to: number, count: number) =>
    Array.from({ length: count }, () => {
      const down = next();
      const x = from + next() * (to - from) + down * 60;
      return oval(x, -120 + down * 230, 22 + down * 26 + next() * 18, 6 + down * 8);
    }).join('');
  return (
    soft(leaves(-1080, -560, 34) + leaves(300, 1060, 46), '#7A4A66', 0.15, 7) +
    soft(leaves(-150, 240, 7) + leaves(380, 900, 6), '#FFF3C4', 0.42, 8) +
    fill(
      rect(EXTENT.left, 40, WIDTH, 130),
      lin([
        ['#8A5048', 0],
        ['#8A5048', 0.16],
      ]),
    )
  );
}

/** Golden light and cool depth over the whole garden. */
export const light = () =>
  glow(-420, -560, 900, '#FFD98A', 0.2, 700) +
  fill(
    `M-700 -900L-420 -900L260 700L-340 700Z`,
    lin(
      [
        ['#FFF0B8', 0.13],
        ['#FFF3C4', 0],
      ],
      [0, 0, 0.5, 1],
    ),
  ) +
  fill(
    `M-330 -900L-210 -900L640 700L330 700Z`,
    lin(
      [
        ['#FFF0B8', 0.1],
        ['#FFF3C4', 0],
      ],
      [0, 0, 0.5, 1],
    ),
  ) +
  glow(900, 520, 900, '#7A4A86', 0.26, 760);
