/** A start board in one line: rows from the top, parted by "/", a letter for an item, a number for free cells. */
const LETTERS = ' abcdeABCDEvwofpxsTNKPSRmglyu';
/** Every item with its upper left cell (9 * row + column), in the order in which they are laid. */
export type Board = [cell: number, id: number][];

export function readBoard(text: string): Board {
  const board: Board = [];
  text.split('/').forEach((row, y) => {
    let x = 0;
    for (const sign of row) {
      if (Number(sign)) x += Number(sign);
      else board.push([y * 9 + x++, LETTERS.indexOf(sign)]);
    }
  });
  return board;
}

export function writeBoard(board: Board): string {
  const signs = Array<string>(81).fill('.');
  for (const [cell, id] of board) signs[cell] = LETTERS[id];
  const rows = Array.from({ length: 9 }, (_, y) => signs.slice(y * 9, y * 9 + 9).join(''));
  return rows
    .map((row) => row.replace(/\.+$/, '').replace(/\.+/g, (free) => `${free.length}`))
    .join('/')
    .replace(/\/+$/, '');
}
