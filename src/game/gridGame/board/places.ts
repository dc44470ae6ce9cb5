import type { Point } from '../../../engine';
import type { Place, Shape } from '../rules/blocks';
import { SIZE } from '../rules/cells';

/** The side of a cell, and from one cell to the next. */
export const gridWid = 74;
const gridPadding = 3;
export const PITCH = gridWid + gridPadding;
export const BOARD = SIZE * PITCH - gridPadding;

/** How long so many cells in a row are. */
export const span = (cells: number) => cells * PITCH - gridPadding;

export const columnOf = (cell: number) => cell % SIZE;
export const rowOf = (cell: number) => (cell / SIZE) | 0;

/** The middles of a block's cells, seen from its own middle, row by row. */
export const cellsOf = (rows: number[][]): Point[] =>
  rows.flatMap((row, y) =>
    row.flatMap((filled, x) =>
      filled ? [{ x: (x - (row.length - 1) / 2) * PITCH, y: ((rows.length - 1) / 2 - y) * PITCH }] : [],
    ),
  );

/** The middle of an item that covers so many cells from this one on, seen from the middle of the board. */
export const getGridPos = (cell: number, width = 1, height = 1): Point => ({
  x: (columnOf(cell) + width / 2 - SIZE / 2) * PITCH,
  y: (SIZE / 2 - rowOf(cell) - height / 2) * PITCH,
});

/** The cell under a point, or nothing beside the board. */
export function getGridByPos({ x, y }: Point): number | undefined {
  const [column, row] = [Math.floor(x / PITCH + SIZE / 2), Math.floor(SIZE / 2 - y / PITCH)];
  return column >= 0 && column < SIZE && row >= 0 && row < SIZE ? row * SIZE + column : undefined;
}

/** Where a block would lie whose upper left cell has its middle at this point. */
export function placeAt(shape: Shape, { x, y }: Point): Place | undefined {
  // By the side of a cell: towards the rims a block is caught a little earlier from outside.
  const column = Math.ceil((BOARD / 2 + x) / gridWid) - 1;
  const row = Math.ceil((BOARD / 2 - y) / gridWid) - 1;
  const isInside = column >= 0 && row >= 0 && column + shape.mat[0].length <= SIZE && row + shape.mat.length <= SIZE;
  return isInside ? shape.places.find(({ corner }) => corner === row * SIZE + column) : undefined;
}
