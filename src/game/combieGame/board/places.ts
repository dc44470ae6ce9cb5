import type { Point } from '../../../engine';
import { COLUMNS, columnOf, ROWS, rowOf } from '../rules/board';

/** The side of a cell. */
export const CELL = 100;
export const BOARD = { width: COLUMNS * CELL, height: ROWS * CELL };

/** The middle of a cell, seen from the middle of the board. */
export const getPosByPosId = (cell: number): Point => ({
  x: (columnOf(cell) + 0.5) * CELL - BOARD.width / 2,
  y: BOARD.height / 2 - (rowOf(cell) + 0.5) * CELL,
});

/** The cell under a point, or nothing beside the board. */
export function getPosIdByPos({ x, y }: Point): number | undefined {
  const column = Math.floor((x + BOARD.width / 2) / CELL);
  const row = Math.floor((BOARD.height / 2 - y) / CELL);
  return column >= 0 && column < COLUMNS && row >= 0 && row < ROWS ? row * COLUMNS + column : undefined;
}
