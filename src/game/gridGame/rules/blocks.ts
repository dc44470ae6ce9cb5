import { add, type Cells, none, SIZE } from './cells';

/** One way to lay a block: its cells and the cell of its upper left corner. */
export interface Place {
  cells: Cells;
  corner: number;
}
/** A block in one of its turns. */
export interface Shape {
  mat: number[][];
  /** How many cells it has. */
  count: number;
  /** All places on an empty board, from the top left. */
  places: Place[];
}

/** A quarter clockwise. */
const turned = (rows: number[][]) => rows[0].map((_, column) => rows.map((row) => row[column]).reverse());

function shapeOf(rows: number[][]): Shape {
  const places: Place[] = [];
  for (let top = 0; top <= SIZE - rows.length; top++) {
    for (let left = 0; left <= SIZE - rows[0].length; left++) {
      const cells = none();
      rows.forEach((row, y) => {
        row.forEach((filled, x) => {
          if (filled) add(cells, (top + y) * SIZE + left + x);
        });
      });
      places.push({ cells, corner: top * SIZE + left });
    }
  }
  return { mat: rows, count: rows.flat().filter(Boolean).length, places };
}

/** All blocks by type (from 1) and turn (0 to 3). */
export function shapesOf(types: Record<number, number[][]>): Shape[][] {
  const shapes: Shape[][] = [];
  for (const [type, rows] of Object.entries(types)) {
    const turns = [rows];
    while (turns.length < 4) turns.push(turned(turns[turns.length - 1]));
    shapes[Number(type)] = turns.map(shapeOf);
  }
  return shapes;
}

export const fits = ([a, b, c]: Cells, { cells }: Place) => ((a & cells[0]) | (b & cells[1]) | (c & cells[2])) === 0;
export const fitsSomewhere = (covered: Cells, shape: Shape) => shape.places.some((place) => fits(covered, place));

// ---- which blocks come ----

const blockTypeArr = [[1], [2, 3], [4, 5, 6], [7, 8, 9, 10, 11], [12, 13, 14, 15]];
/** Weights of the classes, from a friendly start to the last steps. */
const countPropArr = [
  [0.2, 0.25, 0.25, 0.2, 0.1],
  [0.15, 0.22, 0.24, 0.22, 0.17],
  [0, 0.2, 0.27, 0.28, 0.25],
  [0, 0.12, 0.3, 0.28, 0.3],
  [0, 0.08, 0.27, 0.3, 0.35],
];
const scorePercent = [0.3, 0.6, 0.8, 0.9, 1];
const targetPercet = [0.39, 0.7, 0.8, 0.9, 1];

/** The index that a weighted draw hits. */
export function draw(weights: readonly number[], random: () => number) {
  let rest = random() * weights.reduce((sum, weight) => sum + weight, 0);
  return Math.max(
    0,
    weights.findIndex((weight) => {
      rest -= weight;
      return weight > 0 && rest <= 0;
    }),
  );
}

/** Three types of different classes. `share` is the score reached, or what remains of the targets. */
export function getRandomBlockTypes(share: number, forScore: boolean, random: () => number): number[] {
  const step = (forScore ? scorePercent : targetPercet).findIndex((limit) => share < limit);
  const weights = [...countPropArr[Math.max(0, step)]];
  return [0, 1, 2].map(() => {
    const size = draw(weights, random);
    weights[size] = 0;
    return blockTypeArr[size][Math.floor(random() * blockTypeArr[size].length)];
  });
}
