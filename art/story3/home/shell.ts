/** Sky, sea, walls and floors of the garden. */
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
  random,
  rect,
  soft,
} from '../../kit';
import { blade, bush, fronds, group, trunk } from '../../room/gardenPlants';
import { EXTENT, HORIZON, PANEL, TILE } from '../roomLayout';
import { HOME_THEMES, type HomeTheme, type Style } from './themes';

const WIDTH = EXTENT.right - EXTENT.left;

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
      [
        620,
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

/** Grass and flowers in front of everything, down to where no screen reaches. */
export function lawn(fresh = true): string {
  const [left, right] = [EXTENT.left, EXTENT.right];
  const next = random(12);
  const green = fresh ? '#86C65A' : '#A9A468';
  const edge: Point[] = Array.from({ length: 19 }, (_, i) => [
    left + (i * WIDTH) / 18,
    462 + (i % 2 ? 10 : -8) + next() * 8,
  ]);
  const blades = (count: number, from: number, to: number) =>
    Array.from({ length: count }, () =>
      blade(left + next() * WIDTH, from + next() * (to - from), 13 + next() * 13, (next() - 0.5) * 56, 0.16),
    ).join('');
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
    .map(([x, y, w, flowers], i) =>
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
  ]
    .map(
      ([x, y, w]) =>
        fill(oval(x + 3, y + 6, w / 2 + 3, w * 0.2), '#5E8A40', 0.6) +
        clay(oval(x, y, w / 2, w * 0.18), '#F3DFC6', { depth: 5, dark: 0.35 }),
    )
    .join('');
  const daisies = Array.from({ length: 70 }, () => [left + next() * WIDTH, 540 + next() * 330, 4.5 + next() * 3]);
  return (
    soft(curve([...edge, [right, 540], [left, 540]]), '#6A4A52', 0.35, 8) +
    fill(
      curve([...edge, [right, -EXTENT.bottom, true], [left, -EXTENT.bottom, true]]),
      lin([mix(green, '#E9E27A', 0.25), green, deep(green, 0.6)]),
    ) +
    fill(rim, deep(green, 0.5)) +
    fill(blades(360, 540, 960), deep(green, 0.45), 0.7) +
    fill(blades(300, 530, 960), mix(green, '#F4F08A', 0.5), 0.8) +
    (fresh
      ? fill(
          daisies
            .map(([x, y, r]) =>
              [0, 1, 2, 3, 4]
                .map((k) =>
                  oval(x + Math.cos(k * 1.257) * r * 0.8, y + Math.sin(k * 1.257) * r * 0.62, r * 0.55, r * 0.45),
                )
                .join(''),
            )
            .join(''),
          '#FFFDF4',
        ) +
        fill(daisies.map(([x, y, r]) => oval(x, y, r * 0.45, r * 0.36)).join(''), '#FFC845') +
        stepping +
        border
      : '')
  );
}

// ---- walls: around the middle of a panel; every panel continues its neighbour ----

const HALF = { w: PANEL.width / 2, h: PANEL.height / 2 };

export function wall(style: Style): string {
  const home = HOME_THEMES[style];
  const face = rect(-HALF.w, -HALF.h, PANEL.width, PANEL.height);
  const next = random(style * 17 + 2);
  const washed = Array.from({ length: 9 }, () =>
    soft(
      oval((next() - 0.5) * 190, (next() - 0.5) * 280, 26 + next() * 34, 8 + next() * 8),
      next() > 0.3 ? '#FFFFFF' : mix(home.wall, '#F2B98E', 0.5),
      0.35,
      6,
    ),
  ).join('');
  const foot = {
    1: () =>
      fill(rect(-HALF.w, HALF.h - 74, PANEL.width, 74), lin([mix(home.spark, '#FFFFFF', 0.32), home.spark])) +
      fill(rect(-HALF.w, HALF.h - 80, PANEL.width, 7), '#FFFDF6') +
      line(`M${-HALF.w} ${HALF.h - 40}${'q15 -15 30 0t30 0'.repeat(5)}`, '#FFFDF6', 4, 0.85) +
      fill(rect(-HALF.w, HALF.h - 12, PANEL.width, 12), '#2F6F97', 0.4),
    2: () =>
      [0, 1, 2, 3, 4, 5]
        .map((i) =>
          clay(rect(-HALF.w + i * 45 + 1, HALF.h - 44, 43, 44), i % 2 ? '#FFF3DF' : '#F3A45E', {
            depth: 3,
            inside: line(`M${-HALF.w + i * 45 + 23} ${HALF.h - 38}v32m-16 -16h32`, i % 2 ? '#F08A3C' : '#FFF3DF', 4),
          }),
        )
        .join(''),
    3: () =>
      Array.from({ length: 15 }, (_, i) =>
        clay(box(-HALF.w + i * 18 + 1, HALF.h - 62, 16, 62, 5), i % 2 ? '#DDBB72' : '#CDAA5E', {
          depth: 3,
          inside: fill(rect(-HALF.w + i * 18, HALF.h - 40 + (i % 3) * 9, 20, 3), '#9C7A3C', 0.7),
        }),
      ).join(''),
  }[style]();
  const coping = {
    1: () =>
      fill(rect(-HALF.w, -HALF.h, PANEL.width, 22), lin(['#FFFFFF', '#FFF6EA', '#E9D2C8'])) +
      fill(rect(-HALF.w, -HALF.h + 25, PANEL.width, 7), home.spark, 0.9),
    2: () =>
      Array.from({ length: 9 }, (_, i) =>
        clay(box(-HALF.w + i * 30, -HALF.h, 30, 32, [4, 4, 15, 15]), i % 2 ? '#E58B58' : '#F09C66', { depth: 5 }),
      ).join('') + fill(rect(-HALF.w, -HALF.h, PANEL.width, 8), '#FFD9B0', 0.8),
    3: () =>
      fill(rect(-HALF.w, -HALF.h, PANEL.width, 16), lin(['#F6DDA0', '#E3C27C', '#BD9550'])) +
      fill(rect(-HALF.w, -HALF.h + 15, PANEL.width, 11), lin(['#5DBB92', home.spark, '#2C7A5C'])),
  }[style]();
  return (
    fill(face, lin([mix(home.wall, '#FFF1CF', 0.3), home.wall, mix(home.wall, '#EDBE98', 0.3)])) +
    clip(
      face,
      washed +
        fill(
          rect(-HALF.w, -HALF.h + 18, PANEL.width, 34),
          lin([
            ['#8A5068', 0.26],
            ['#8A5068', 0],
          ]),
        ) +
        foot,
    ) +
    coping
  );
}

/** French doors with shutters, about 210 wide; steps or flowers hide what lies below the sill. */
export function window(style: Style): string {
  const home = HOME_THEMES[style];
  const [w, top, bottom] = [118, -112, 116];
  const opening = {
    1: `M${-w / 2} ${bottom}V${top + 46}C${-w / 2} ${top - 14} ${w / 2} ${top - 14} ${w / 2} ${top + 46}V${bottom}Z`,
    2: box(-w / 2, top, w, bottom - top, [10, 10, 0, 0]),
    3: `M-38 ${bottom}C-92 66 -92 ${top} 0 ${top}C92 ${top} 92 66 38 ${bottom}Z`,
  }[style];
  const inside =
    fill(opening, lin(['#FFE09A', '#F7B26C', '#CF7C56'])) +
    clip(
      opening,
      glow(-6, -40, 96, '#FFF8D6', 0.95) +
        pair((s) =>
          clay(
            curve([
              [s * 80, top - 6],
              [s * 10, top + 2],
              [s * 30, 10],
              [s * 44, bottom + 4],
              [s * 84, bottom],
            ]),
            home.cloth,
            {
              depth: 8,
              dark: 0.35,
              inside: line(
                `M${s * 34} ${top}Q${s * 50} 10 ${s * 56} ${bottom}M${s * 52} ${top}Q${s * 60} 10 ${s * 66} ${bottom}`,
                '#E9BFA6',
                3,
                0.4,
              ),
            },
          ),
        ) +
        fill('M-80 -120L-26 -120L-84 60Z', '#FFFFFF', 0.35),
    );
  const shutter = (s: -1 | 1) => {
    const [x, y, h] = [s * 84 - 21, top + 18, bottom - top - 18];
    const slats = Array.from({ length: 15 }, (_, i) => `M${x + 8} ${y + 24 + i * 12}h26`).join('');
    return clay(box(x, y, 42, h, [s < 0 ? 20 : 6, s < 0 ? 6 : 20, 4, 4]), home.spark, {
      depth: 5,
      line: 0.35,
      inside: line(slats, deep(home.spark, 1), 3.4, 0.4) + at(0, 2.4, line(slats, '#FFFFFF', 1.6, 0.4)),
    });
  };
  return (
    at(7, 9, soft(opening, '#8A5068', 0.35, 8)) +
    line(opening, home.trim, 20) +
    inside +
    line(opening, deep(home.trim, 0.6), 2, 0.6) +
    line(`M0 ${top}V${bottom}M${-w / 2} 8H${w / 2}M${-w / 2} -56H${w / 2}`, home.trim, 5) +
    // It is a door as well: steps lead up to one of them.
    clip(
      opening,
      pair((s) => clay(box(s * 30 - 27, bottom - 54, 54, 54, 3), home.trim, { depth: 5, line: 0.3 })),
    ) +
    pair((s) => clay(box(s * 8 - 2.5, 24, 5, 24, 2.5), home.metal, { depth: 2, line: 0.4 })) +
    (style === 3 ? '' : pair(shutter)) +
    clay(box(-70, bottom, 140, 8, 3), home.trim, { depth: 3, line: 0.3 })
  );
}

/** What has always grown beside the house, at the edges that only wide screens show. */
export const borders = () =>
  group(
    [-800, 150, bush(260, 190, '#6FAF58', { seed: 21, leaf: 22, flowers: ['#FF8FB0', '#FFFFFF'], count: 40 })],
    [-1000, 150, bush(260, 250, '#5E9F58', { seed: 22, leaf: 24 })],
    [700, 150, bush(300, 210, '#6FAF58', { seed: 23, leaf: 22, flowers: ['#FFC24A', '#FF8FB0'], count: 46 })],
    [580, 158, bush(150, 110, '#86BE5E', { seed: 24, leaf: 18, flowers: ['#FFFFFF'], count: 18 })],
    [930, 150, bush(320, 270, '#5E9F58', { seed: 25, leaf: 24 })],
  );
// ---- floors: tiles around their middle ----

const T = { w: TILE.width / 2, h: TILE.height / 2 };
/** A little larger than the tile: the picture's own edge cuts it. */
const ground = rect(-T.w - 3, -T.h - 3, TILE.width + 6, TILE.height + 6);

/** Sea pebbles with a wave of blue ones. */
export function pebbles(): string {
  const next = random(8);
  const stones = Array.from({ length: 84 }, (_, i) => {
    const [x, y] = [
      -T.w + 10 + (i % 12) * 20 + (next() - 0.5) * 5,
      -T.h + 8 + Math.floor(i / 12) * 16.6 + (next() - 0.5) * 4,
    ];
    const wave = Math.abs(y - 2 - Math.sin((x / TILE.width) * Math.PI * 2) * 26) < 10;
    const colour = wave
      ? ['#6DBAD3', '#8CCBDD', '#4DA6C9'][i % 3]
      : ['#FFF7EA', '#F8EBD9', '#F2E2CE', '#FBEEDF'][Math.floor(next() * 4)];
    return (
      fill(oval(x + 0.8, y + 1.8, 9.2, 7), '#C9A98F', 0.7) +
      fill(oval(x, y, 9, 6.8), colour) +
      fill(oval(x - 2, y - 2.2, 4.4, 2), '#FFFFFF', 0.7)
    );
  });
  return fill(ground, '#E6D0B6') + clip(ground, stones.join(''));
}

/** Smooth flagstones with thyme in their joints; each row is deeper than the one behind it. */
export function flagstones(home: HomeTheme): string {
  const next = random(5);
  const thyme = Array.from({ length: 150 }, () =>
    blade((next() - 0.5) * TILE.width, (next() - 0.5) * TILE.height, 8, (next() - 0.5) * 160, 0.4),
  ).join('');
  let top = -T.h;
  const stones = [32, 38, 46].map((h, r) => {
    const widths = [
      [74, 92, 74],
      [100, 62, 78],
      [88, 86, 66],
    ][r];
    let left = -T.w + [0, -34, 22][r];
    const y = top;
    top += h;
    return widths
      .map((w, i) => {
        const own = mix(home.stone, ['#FFFFFF', '#EEC7A6', '#E6E3D2'][(i + r) % 3], 0.4);
        const [cx, cy] = [left + w / 2, y + h / 2];
        left += w;
        const stone = (x: number) =>
          fill(oval(x + 1, cy + 4, w * 0.47, h * 0.43), '#7C7A50', 0.7) +
          clay(box(x - w * 0.46, cy - h * 0.42, w * 0.92, h * 0.84, h * 0.3), own, { depth: 4, dark: 0.3 });
        // what leaves the tile on one side comes back on the other
        return [-TILE.width, 0, TILE.width].map((shift) => stone(cx + shift)).join('');
      })
      .join('');
  });
  return fill(ground, '#9DB068') + clip(ground, fill(thyme, '#7FA957') + stones.join(''));
}

export function planks(colour: string): string {
  const next = random(9);
  return (
    fill(ground, deep(colour, 1)) +
    [0, 1, 2, 3]
      .map((i) => {
        const y = -T.h + i * 29;
        const cut = -T.w + ((i * 97) % 200) + 20;
        const own = mix(colour, i % 2 ? '#FFE9C4' : '#D59A63', 0.16 + next() * 0.12);
        return (
          fill(rect(-T.w, y + 1, TILE.width, 26.5), lin([mix(own, '#FFF3DC', 0.35), own, deep(own, 0.25)])) +
          line(`M${cut} ${y + 2}v25`, deep(colour, 1), 2, 0.7) +
          line(`M${cut - 70} ${y + 11}q30 4 60 0M${cut + 24} ${y + 18}q34 -4 70 0`, deep(own, 0.8), 1.6, 0.4) +
          fill(oval(cut - 7, y + 14, 2) + oval(cut + 7, y + 14, 2), deep(own, 1), 0.7)
        );
      })
      .join('')
  );
}

/** Lavender hides where the deck meets the pebbles; around its middle. */
export const deckEdge = () =>
  [-112, -70, -30, 12, 54, 96]
    .map((y, i) =>
      at(
        0,
        y + 20,
        soft(oval(8, 0, 32, 9), '#5E3558', 0.3, 4) +
          bush(58, 52, '#86AF7C', {
            leaf: 11,
            seed: 120 + i,
            shape: (x) => 0.7 + 0.3 * Math.cos(x * 10),
            flowers: ['#A98BE8', '#8C7BDC'],
            count: 34,
            size: 4.2,
          }),
      ),
    )
    .join('');

/** Tiles on their corners, w wide and h high, over a box: a pattern that lies flat on the ground. */
export function diamonds(
  x: number,
  y: number,
  w: number,
  h: number,
  columns: number,
  rows: number,
  colour: (column: number, row: number) => string | undefined,
  gap = 1.6,
): string {
  return Array.from({ length: (columns + 1) * (rows * 2 + 1) }, (_, i) => {
    const [column, row] = [i % (columns + 1), Math.floor(i / (columns + 1))];
    const own = colour(column % columns, row % (rows * 2));
    const [cx, cy] = [x + (column + (row % 2) * 0.5) * w, y + (row * h) / 2];
    const [a, b] = [w / 2 - gap, h / 2 - gap * 0.6];
    if (!own) return '';
    return (
      fill(
        `M${num(cx - a)} ${num(cy)}L${num(cx)} ${num(cy - b)}L${num(cx + a)} ${num(cy)}L${num(cx)} ${num(cy + b)}Z`,
        own,
      ) + line(`M${num(cx - a + 3)} ${num(cy)}L${num(cx)} ${num(cy - b + 2)}`, '#FFFFFF', 1.8, 0.55)
    );
  }).join('');
}

/** The terrace: terracotta on its corners, with a blue one here and there. */
export const terraceTiles = (home: HomeTheme) =>
  fill(ground, deep(home.floor, 0.7)) +
  clip(
    ground,
    diamonds(-T.w, -T.h, TILE.width / 3, TILE.height / 3, 3, 3, (column, row) =>
      column === 1 && row === 3
        ? mix(home.spark, '#FFFFFF', 0.25)
        : mix(home.floor, ['#FFFFFF', '#F2A878', '#FFE9C8'][(column * 2 + row) % 3], 0.28),
    ),
  );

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
