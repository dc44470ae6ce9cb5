import { bloom, crack, deep, fill, heart, line, mix, num, oval, pale, poly, soft, type Theme } from '../kit';
import type { Style, XY } from './form';

/**
 * One tile of a floor. Its left and right edges fit together. Rows of tiles are shown larger towards the front,
 * so no line may run on from one row into the next: every pattern here ends at the tile's upper and lower edge.
 */
export function floorTile(style: Style, theme: Theme, width: number, height: number): string {
  const draw = [planks, planks, slabs, zigzag][style];
  return (
    fill(`M${-width} ${-height}H${width}V${height}H${-width}Z`, deep(theme.floor, style === 1 ? 0.7 : 0.4)) +
    draw(style, theme, width, height)
  );
}

/** Draws a cell again one tile width to the left, so that what leaves on the right comes in on the left. */
const wrapped = (draw: (shift: number) => string, width: number) => draw(0) + draw(-width);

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
function planks(style: Style, { floor }: Theme, width: number, height: number): string {
  const [rows, long] = [5, width * 0.75];
  const tones = style
    ? ['#FFE3BC', '#EDBF8B', '#F9D7A8', '#E9B985', '#F3CB9A']
    : ['#B79F86', '#95806E', '#AB947E', '#A08871', '#8D7867'];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [(row / rows - 0.5) * height, ((row + 1) / rows - 0.5) * height];
    const y = (top + foot) / 2;
    const start = -width / 2 + [0.1, 0.55, 0.28, 0.8, 0.42][row] * width;
    const boards = [
      [start, long],
      [start + long, width - long],
    ];
    boards.forEach(([left, length], i) => {
      const colour = mix(floor, tones[(row * 2 + i * 3) % 5], 0.55);
      markup += wrapped((shift) => {
        const x = left + shift;
        const [x1, x2, y1, y2] = [x + 0.8, x + length - 0.8, top + 0.8, foot - 0.8];
        const streak = (from: number, dy: number, bend: number) =>
          line(
            `M${num(x + length * from)} ${num(y + dy)}q${num(length * 0.1)} ${bend} ${num(length * 0.25)} 0t${num(length * 0.2)} 0`,
            deep(colour, 0.8),
            1.8,
            0.26,
          );
        const nails = style ? '' : [x1 + 9, x2 - 9].map((at) => fill(oval(at, y, 2.6), '#5B4A48', 0.7)).join('');
        return (
          cell(
            [
              [x1, y1],
              [x2, y1],
              [x2, y2],
              [x1, y2],
            ],
            colour,
            3,
          ) +
          streak(0.12, -6, row % 2 ? 4 : -4) +
          streak(0.46, 7, row % 2 ? -3 : 3) +
          nails
        );
      }, width);
    });
  }
  return markup;
}

/** Large tiles in a running bond, with hearts and flowers laid in. */
function slabs(_: Style, { wall, pop }: Theme, width: number, height: number): string {
  const [rows, columns] = [2, 4];
  const wide = width / columns;
  const inlays = [bloom(0, 0, 15, mix(pop, '#FFFFFF', 0.35), '#FFE08A'), fill(heart(0, 0, 15), '#FFFFFF', 0.75)];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [(row / rows - 0.5) * height + 2, ((row + 1) / rows - 0.5) * height - 2];
    for (let i = 0; i < columns; i++) {
      const left = -width / 2 + (i + 0.25 + row / 2) * wide;
      markup += wrapped((shift) => {
        const [x1, x2] = [left + shift + 2, left + shift + wide - 2];
        const inlay = `<g transform="translate(${num((x1 + x2) / 2)} ${num((top + foot) / 2)}) scale(1 .6)">${inlays[i % 2]}</g>`;
        const colour = i % 2 ? mix('#FFC4D2', wall, 0.3) : '#FFF7F0';
        return (
          cell(
            [
              [x1, top],
              [x2, top],
              [x2, foot],
              [x1, foot],
            ],
            colour,
            9,
          ) + inlay
        );
      }, width);
    }
  }
  return markup;
}

/** Slanted parquet that changes its direction with every row. */
function zigzag(_: Style, { floor }: Theme, width: number, height: number): string {
  const [rows, columns] = [2, 9];
  const wide = width / columns;
  const tones = ['#FFE3B6', '#D98F58', '#F3C48D', '#E5A56C', '#FAD6A2'];
  let markup = '';
  for (let row = 0; row < rows; row++) {
    const [top, foot] = [(row / rows - 0.5) * height + 0.5, ((row + 1) / rows - 0.5) * height - 0.5];
    const lean = row % 2 ? -wide * 1.5 : wide * 1.5;
    for (let i = -2; i < columns + 2; i++) {
      const colour = mix(floor, tones[(((i + columns) % columns) * 3 + row * 2) % 5], 0.42);
      const x = -width / 2 + i * wide;
      markup += cell(
        [
          [x + 1 + lean, top],
          [x + wide - 1 + lean, top],
          [x + wide - 1, foot],
          [x + 1, foot],
        ],
        colour,
        3,
      );
    }
    markup += line(`M${-width} ${num(foot)}H${width}`, pale(floor, 0.3), 3, 0.5);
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
