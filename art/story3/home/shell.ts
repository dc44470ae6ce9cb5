/** The house's walls and windows, and the floors in sea foam. Every panel and tile continues its neighbour. */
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
  pair,
  poly,
  random,
  rect,
  soft,
} from '../../kit';
import { blade, bush } from '../../room/gardenPlants';
import { DECK_PLANTS, deckEdge as edgeOfDeck, PANEL, TILE } from '../roomLayout';
import { HOME_THEMES, type HomeTheme, type Style } from './themes';
import { wrapped } from './tile';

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

/** The stone before every front door. */
export const doorstep = (colour: string) =>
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
    colour,
    { depth: 4, line: 0.3 },
  );

const T = { w: TILE.width / 2, h: TILE.height / 2 };

/** A little larger than the tile: the picture's own edge cuts it. */
const ground = rect(-T.w - 3, -T.h - 3, TILE.width + 6, TILE.height + 6);

/** Sea pebbles with a wave of blue ones; whoever lies on the tile's edge lies on the next tile, too. */
export function pebbles(): string {
  const next = random(8);
  const [columns, rows] = [10, 6];
  const [w, h] = [TILE.width / columns, TILE.height / rows];
  const stones = Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const x = -T.w + (column + (row % 2) / 2 + 0.3 + next() * 0.3) * w;
    const y = -T.h + (row + 0.4 + next() * 0.2) * h;
    const [rx, ry] = [w * (0.4 + next() * 0.1), h * (0.38 + next() * 0.09)];
    const wave = Math.abs(y - 2 - Math.sin((x / TILE.width) * Math.PI * 2) * 24) < 7;
    const colour = wave
      ? ['#9BD0DE', '#B4DDE5', '#88C5D9'][i % 3]
      : ['#FFF5E6', '#F7E8D5', '#F0DFCA', '#FAECDB'][Math.floor(next() * 4)];
    const stone =
      fill(oval(0.8, 2.4, rx + 0.6, ry + 0.4), '#BF9C82', 0.6) +
      fill(oval(0, 0, rx, ry), colour) +
      fill(oval(-rx * 0.2, -ry * 0.35, rx * 0.5, ry * 0.28), '#FFFFFF', 0.6);
    return wrapped(x, y, w / 2 + 2, stone);
  });
  return fill(ground, '#E3CBB0') + clip(ground, stones.join(''));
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

/** Lavender hides where the deck meets the ground, all the way to the front. */
export const deckEdge = () =>
  [-112, -70, -30, 12, 54, 96]
    .map((y, i) =>
      at(
        edgeOfDeck(DECK_PLANTS - y - 20),
        y + 20,
        soft(oval(10, 0, 36, 9), '#5E3558', 0.34, 4) +
          bush(58, 52, '#86AF7C', {
            leaf: 11,
            seed: 120 + i,
            shape: (x) => 0.7 + 0.3 * Math.cos(x * 10),
            flowers: ['#A98BE8', '#8C7BDC'],
            count: 34,
            size: 4.2,
          }),
        0.84 + i * 0.06,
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
