/**
 * Sets of cells of the 9 x 9 board. A cell is 9 * row + column. A set is three numbers, one for each band of three rows,
 * with a bit for each of the band's 27 cells, so that a whole board is compared in a few steps.
 */
export const SIZE = 9;
export type Cells = [number, number, number];

/** The three rows and the three boxes of a band. */
const IN_BAND = [0, 9, 18].map((shift) => 0x1ff << shift).concat([0, 3, 6].map((shift) => 0x1c0e07 << shift));
const COLUMN = 1 | (1 << 9) | (1 << 18);

export const none = (): Cells => [0, 0, 0];
export const has = (cells: Cells, cell: number) => ((cells[(cell / 27) | 0] >> (cell % 27)) & 1) === 1;
export const add = (cells: Cells, cell: number) => {
  cells[(cell / 27) | 0] |= 1 << (cell % 27);
};
export const remove = (cells: Cells, cell: number) => {
  cells[(cell / 27) | 0] &= ~(1 << (cell % 27));
};

export function setOf(list: Iterable<number>): Cells {
  const cells = none();
  for (const cell of list) add(cells, cell);
  return cells;
}

export function count(bits: number) {
  let n = bits - ((bits >> 1) & 0x55555555);
  n = (n & 0x33333333) + ((n >> 2) & 0x33333333);
  return Math.imul((n + (n >> 4)) & 0x0f0f0f0f, 0x01010101) >>> 24;
}

/** Finds the full rows, columns and boxes. Their cells go into `lines`; returns how many there are. */
export function fullLines(a: number, b: number, c: number, lines: Cells): number {
  let [found, x, y, z] = [0, 0, 0, 0];
  for (const line of IN_BAND) {
    if ((a & line) === line) {
      found++;
      x |= line;
    }
    if ((b & line) === line) {
      found++;
      y |= line;
    }
    if ((c & line) === line) {
      found++;
      z |= line;
    }
  }
  const all = a & b & c;
  const columns = all & (all >> 9) & (all >> 18) & 0x1ff;
  for (let column = 0; columns >> column; column++) {
    if (!((columns >> column) & 1)) continue;
    const cells = COLUMN << column;
    found++;
    x |= cells;
    y |= cells;
    z |= cells;
  }
  lines[0] = x;
  lines[1] = y;
  lines[2] = z;
  return found;
}

/** The nine cells of a row, a column or a box. */
export type Line = readonly number[];

/** All 27: rows from the top, columns from the left, boxes. */
export const LINES: readonly Line[] = [0, 1, 2].flatMap((kind) =>
  Array.from({ length: SIZE }, (_, line) =>
    Array.from({ length: SIZE }, (_, i) => {
      if (kind === 0) return line * SIZE + i;
      if (kind === 1) return i * SIZE + line;
      return (3 * ((line / 3) | 0) + ((i / 3) | 0)) * SIZE + 3 * (line % 3) + (i % 3);
    }),
  ),
);
