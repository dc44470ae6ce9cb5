import { at, bloom, crack, deep, fill, heart, line, mix, num, oval, pale, poly, soft, type Theme } from '../kit';
import type { Style, XY } from './form';

/** A point of the tile, both ways from 0 to its size or beyond: what crosses its edge goes on in the next one. */
type Lay = (along: number, deep: number) => XY;

interface Floor {
  lay: Lay;
  width: number;
}

/** One tile of a floor, drawn from above around its middle. The same picture lies all over the floor. */
export function floorTile(style: Style, theme: Theme, width: number, height: number): string {
  const lay: Lay = (along, deep) => [along - width / 2, (deep - 0.5) * height];
  const draw = [planks, planks, slabs, zigzag][style];
  return (
    fill(`M${-width} ${-height}H${width}V${height}H${-width}Z`, deep(theme.floor, style === 1 ? 0.7 : 0.4)) +
    draw({ lay, width }, theme, style)
  );
}

/** The numbers of all pieces, so many to a tile, with some more on either side. */
const shown = (count: number) => Array.from({ length: count + 4 }, (_, i) => i - 2);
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
    for (const round of shown(1)) {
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
    for (const i of shown(4)) {
      const [left, right] = [(i + row / 2) * wide + 2, (i + 1 + row / 2) * wide - 2];
      const [x, y] = lay((left + right) / 2, (top + foot) / 2);
      // Not as pale as skin: bare legs have to show on it.
      const colour = i % 2 ? mix('#F4ADC2', wall, 0.25) : mix('#F9C6CF', wall, 0.25);
      markup +=
        cell([lay(left, top), lay(right, top), lay(right, foot), lay(left, foot)], colour, 9) +
        at(x, y, `<g transform="scale(1 .6)">${turn(inlays, i)}</g>`);
    }
  }
  return markup;
}

/** Slanted parquet that changes its direction with every row. */
function zigzag(floor: Floor, theme: Theme): string {
  const { lay, width } = floor;
  const [rows, count] = [2, 10];
  const wide = width / count;
  const tones = ['#FFE3B6', '#D98F58', '#F3C48D', '#E5A56C', '#FAD6A2'];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [row / rows + 0.003, (row + 1) / rows - 0.003];
    const lean = row % 2 ? -wide * 1.5 : wide * 1.5;
    for (const i of shown(count)) {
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
