import { bloom, crack, deep, fill, heart, line, mix, num, oval, pale, poly, soft, type Theme } from '../kit';
import type { Style, XY } from './form';

/** From where a tile is seen. */
export interface TileView {
  /** How many tiles to the right of the room's middle it lies. */
  column?: number;
  /** How far above the tile's upper edge all lines into the depth meet. */
  vanish?: number;
}

/** A point of the floor: `along` as measured at the tile's upper edge, from the room's middle; `deep` 0 to 1 downwards. */
type Lay = (along: number, deep: number) => XY;

/**
 * One tile of a floor, drawn around its middle. Rows of tiles are shown larger towards the front, each by the same
 * factor, so lines that run into the depth go on from row to row; what lies between them ends at the tile's upper and
 * lower edge. Neighbours in a row need pictures of their own, because the lines lean more towards the sides.
 */
export function floorTile(style: Style, theme: Theme, width: number, height: number, view: TileView = {}): string {
  const { column = 0, vanish = 1e6 } = view;
  const growth = 1 + height / vanish;
  const lay: Lay = (along, deep) => {
    const y = vanish * (growth ** deep - 1);
    return [along * (1 + y / vanish) - column * width, y - height / 2];
  };
  const draw = [planks, planks, slabs, zigzag][style];
  const from = ((column - 0.5) * width) / (column > 0 ? growth : 1);
  const to = ((column + 0.5) * width) / (column < 0 ? growth : 1);
  return (
    fill(`M${-width} ${-height}H${width}V${height}H${-width}Z`, deep(theme.floor, style === 1 ? 0.7 : 0.4)) +
    draw({ lay, width, from, to }, theme, style)
  );
}

interface Floor {
  lay: Lay;
  width: number;
  /** What part of the floor the tile shows. */
  from: number;
  to: number;
}

/** The numbers of all pieces, so wide, that the tile shows, with one more on either side. */
const shown = ({ from, to }: Floor, wide: number) => {
  const first = Math.floor(from / wide) - 2;
  return Array.from({ length: Math.ceil(to / wide) + 2 - first }, (_, i) => first + i);
};
const turn = <T>(list: readonly T[], i: number) => list[((i % list.length) + list.length) % list.length];

function cell(points: XY[], colour: string, radius = 4): string {
  const d = poly(points, radius);
  const [[x1, y1], [x2, y2]] = points;
  return (
    fill(d, colour) +
    line(`M${num(x1 + 5)} ${num(y1 + 2)}L${num(x2 - 5)} ${num(y2 + 2)}`, '#FFFFFF', 2, 0.45) +
    line(d, deep(colour, 0.9), 1.6, 0.3)
  );
}

/** Long boards; the worn ones are dull, gappy and nailed down. */
function planks(floor: Floor, theme: Theme, style: Style): string {
  const { lay, width } = floor;
  const rows = 5;
  const tones = style
    ? ['#FFE3BC', '#EDBF8B', '#F9D7A8', '#E9B985', '#F3CB9A']
    : ['#B79F86', '#95806E', '#AB947E', '#A08871', '#8D7867'];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [row / rows + 0.004, (row + 1) / rows - 0.004];
    const start = [0.1, 0.55, 0.28, 0.8, 0.42][row] * width;
    for (const round of shown(floor, width)) {
      for (const [i, from, to] of [
        [0, 0, 0.75],
        [1, 0.75, 1],
      ]) {
        const [left, right] = [start + (round - 0.5 + from) * width + 0.8, start + (round - 0.5 + to) * width - 0.8];
        const colour = mix(theme.floor, tones[(row * 2 + i * 3) % 5], 0.55);
        const length = right - left;
        const streak = (share: number, deepness: number, bend: number) => {
          const [x, y] = lay(left + length * share, (row + deepness) / rows);
          return line(
            `M${num(x)} ${num(y)}q${num(length * 0.1)} ${bend} ${num(length * 0.25)} 0t${num(length * 0.2)} 0`,
            deep(colour, 0.8),
            1.8,
            0.26,
          );
        };
        const nail = (along: number) => fill(oval(...lay(along, (row + 0.5) / rows), 2.6), '#5B4A48', 0.7);
        markup +=
          cell([lay(left, top), lay(right, top), lay(right, foot), lay(left, foot)], colour, 3) +
          streak(0.12, 0.35, row % 2 ? 4 : -4) +
          streak(0.46, 0.68, row % 2 ? -3 : 3) +
          (style ? '' : nail(left + 9) + nail(right - 9));
      }
    }
  }
  return markup;
}

/** Large tiles in a running bond, with hearts and flowers laid in. */
function slabs(floor: Floor, { wall, pop }: Theme): string {
  const { lay, width } = floor;
  const [rows, wide] = [2, width / 4];
  const inlays = [bloom(0, 0, 15, mix(pop, '#FFFFFF', 0.35), '#FFE08A'), fill(heart(0, 0, 15), '#FFFFFF', 0.75)];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [row / rows + 0.01, (row + 1) / rows - 0.01];
    for (const i of shown(floor, wide)) {
      const [left, right] = [(i + row / 2) * wide + 2, (i + 1 + row / 2) * wide - 2];
      const [x, y] = lay((left + right) / 2, (top + foot) / 2);
      const [above] = lay((left + right) / 2, top);
      const [, high] = lay(0, top);
      // an inlay lies on the floor: it is flat, and leans with the tile's edges
      const lean = num((0.6 * (x - above)) / (y - high));
      const colour = i % 2 ? mix('#FFC4D2', wall, 0.3) : '#FFF7F0';
      markup +=
        cell([lay(left, top), lay(right, top), lay(right, foot), lay(left, foot)], colour, 9) +
        `<g transform="matrix(1 0 ${lean} .6 ${num(x)} ${num(y)})">${turn(inlays, i)}</g>`;
    }
  }
  return markup;
}

/** Slanted parquet that changes its direction with every row. */
function zigzag(floor: Floor, theme: Theme): string {
  const { lay, width } = floor;
  const [rows, wide] = [2, width / 9];
  const tones = ['#FFE3B6', '#D98F58', '#F3C48D', '#E5A56C', '#FAD6A2'];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [row / rows + 0.003, (row + 1) / rows - 0.003];
    const lean = row % 2 ? -wide * 1.5 : wide * 1.5;
    for (const i of shown(floor, wide)) {
      const colour = mix(theme.floor, turn(tones, i * 3 + row * 2), 0.42);
      const [left, right] = [i * wide + 1, (i + 1) * wide - 1];
      markup += cell([lay(left + lean, top), lay(right + lean, top), lay(right, foot), lay(left, foot)], colour, 3);
    }
    markup += line(`M${-width} ${num(lay(0, foot)[1])}H${width}`, pale(theme.floor, 0.3), 3, 0.5);
  }
  return markup;
}

/** A hole in the worn floor with splinters, drawn flat on the ground around 0,0. */
export function floorHole({ floor }: Theme): string {
  const rim = poly(
    [
      [-74, -14],
      [-30, -40],
      [36, -34],
      [80, -8],
      [48, 30],
      [-20, 38],
      [-60, 20],
    ],
    5,
  );
  const splinter = (points: XY[]) => cell(points, floor, 2);
  return (
    soft(oval(0, 4, 92, 46), '#4A2F33', 0.3, 9) +
    fill(rim, '#4C3838') +
    soft(
      poly(
        [
          [-60, -8],
          [-24, -30],
          [34, -26],
          [60, -4],
          [30, 10],
          [-20, 14],
        ],
        5,
      ),
      '#271A20',
      0.8,
      6,
    ) +
    line(rim, '#D8C9B6', 3, 0.6) +
    splinter([
      [-70, -12],
      [-34, -20],
      [6, 6],
      [-18, 14],
    ]) +
    splinter([
      [30, -34],
      [56, -20],
      [22, 14],
      [10, 8],
    ]) +
    crack(72, 0, 0.7, -60) +
    crack(-80, 10, 0.6, 70)
  );
}
