import { LINES } from '../../src/game/gridGame/rules/cells';
import { kindOf } from '../../src/game/gridGame/rules/kinds';
import type { Board } from '../../tables/levels/board';
import { pictures } from './pictures';

/** Items to lay and how many of each. */
export type Parts = [id: number, count: number][];

export const MOST_ITEMS = 24;
const MOST_COVERED = 34;
const TRIES = 600;

/** Where an item of this size lies in the mirrored board. */
const across = (cell: number, width: number) => cell - (cell % 9) + 9 - width - (cell % 9);
const down = (cell: number, height: number) => (9 - height - Math.floor(cell / 9)) * 9 + (cell % 9);

export function covers([cell, id]: Board[number]): number[] {
  const { width, height } = kindOf(id);
  return Array.from({ length: width * height }, (_, i) => cell + (i % width) + 9 * Math.floor(i / width));
}

/** A picture whose signs stand for these items. */
export function paint(name: string, meaning: Record<string, number>): Board {
  const rows = pictures[name].trim().split(/\s+/);
  return rows.flatMap((row, y) =>
    [...row].flatMap((sign, x): Board => (meaning[sign] ? [[y * 9 + x, meaning[sign]]] : [])),
  );
}

/** A symmetric ornament: the parts first, then blocks of the given colours up to `size` items. */
export function ornament(parts: Parts, colours: number[], size: number, random: () => number): Board {
  let best: { board: Board; beauty: number } | undefined;
  for (let i = 0; i < TRIES || (!best && i < TRIES * 10); i++) {
    const board = compose(parts, colours, size, random);
    const beauty = board ? beautyOf(board) : 0;
    if (board && (!best || beauty > best.beauty)) best = { board, beauty };
  }
  if (!best) throw new Error(`No board has room for ${JSON.stringify(parts)}`);
  return best.board.sort(([a], [b]) => a - b);
}

function compose(parts: Parts, colours: number[], size: number, random: () => number): Board | undefined {
  const fourfold = random() < 0.55;
  const board: Board = [];
  const taken = new Set<number>();
  const lay = (id: number, count: number) => {
    const { width, height } = kindOf(id);
    for (let tries = 0; count > 0; tries++) {
      if (tries > 60) return false;
      const [x, y] = [Math.floor(random() * (10 - width)), Math.floor(random() * (10 - height))];
      const cell = y * 9 + x;
      const copies = [cell, across(cell, width)];
      if (fourfold) copies.push(...copies.map((copy) => down(copy, height)));
      const orbit = [...new Set(copies)].map((copy): Board[number] => [copy, id]);
      const cells = orbit.flatMap(covers);
      if (orbit.length > count || new Set(cells).size < cells.length || cells.some((c) => taken.has(c))) continue;
      // Blocks join what is there, so that shapes arise instead of spots.
      if (id < 6 && tries < 40 && !orbit.some(([c]) => [-1, 1, -9, 9, -10, 10, -8, 8].some((d) => taken.has(c + d))))
        continue;
      for (const c of cells) taken.add(c);
      board.push(...orbit);
      count -= orbit.length;
    }
    return true;
  };
  for (const [id, count] of parts) if (!lay(id, count)) return undefined;
  const rest = Math.min(size, MOST_ITEMS) - board.length;
  colours.forEach((colour, i) => {
    if (rest > 0) lay(colour, i ? Math.floor(rest / 2) : Math.ceil(rest / 2));
  });
  return board.length <= MOST_ITEMS && isOpen(board) ? board : undefined;
}

/**
 * The boards that arise when a row or the middle column is filled but for a few cells, so that the first blocks already
 * hit something wanted: what lies there, or else two items `carried` that blocks bring. A mirrored board stays mirrored.
 */
export function headStarts(board: Board, isWanted: (id: number) => boolean, colour: number, carried?: number): Board[] {
  const taken = new Map(board.flatMap((item) => covers(item).map((cell) => [cell, item[1]] as const)));
  const rows = LINES.slice(0, 9).map((row) => [row.slice(0, 3), row.slice(3, 6), row.slice(6)]);
  const column = LINES[9 + 4];
  const columns = [2, 3].flatMap((gap) =>
    Array.from({ length: 10 - gap }, (_, y) => [column.slice(0, y), column.slice(y, y + gap), column.slice(y + gap)]),
  );
  return [...rows, ...columns]
    .flatMap(([before, open, after]): Board[] => {
      const line = [...before, ...after];
      const hasWanted = line.some((cell) => isWanted(taken.get(cell) ?? 0));
      if (open.some((cell) => taken.has(cell)) || !(hasWanted || carried)) return [];
      const free = line.filter((cell) => !taken.has(cell));
      const ends = hasWanted ? [] : [free[0], free.at(-1)];
      return [[...board, ...free.map((cell): Board[number] => [cell, ends.includes(cell) ? carried! : colour])]];
    })
    .filter((each) => each.length <= MOST_ITEMS && isOpen(each))
    .sort((a, b) => beautyOf(b) - beautyOf(a))
    .map((each) => each.sort(([a], [b]) => a - b));
}

/** Enough room to begin, and no line that is nearly full. */
export function isOpen(board: Board) {
  const cells = [...new Set(board.flatMap(covers))];
  const most = (line: (cell: number) => number) => {
    const filled = Array<number>(9).fill(0);
    for (const cell of cells) filled[line(cell)]++;
    return Math.max(...filled);
  };
  return (
    cells.length <= MOST_COVERED &&
    most((cell) => cell % 9) < 8 &&
    most((cell) => Math.floor(cell / 9)) < 8 &&
    most((cell) => 3 * Math.floor(cell / 27) + Math.floor((cell % 9) / 3)) < 8
  );
}

/** Few joined shapes that span the board look made; single spots look spilt. */
function beautyOf(board: Board) {
  const ids = new Map(board.flatMap((item) => covers(item).map((cell) => [cell, item[1]] as const)));
  const around = (cell: number) =>
    [-10, -9, -8, -1, 1, 8, 9, 10].map((step) => cell + step).filter((c) => Math.abs((c % 9) - (cell % 9)) < 2);
  let alike = 0;
  let shapes = 0;
  const seen = new Set<number>();
  for (const [cell, id] of ids) {
    alike += around(cell).filter((other) => ids.get(other) === id).length / 2;
    if (seen.has(cell)) continue;
    shapes++;
    const shape = [cell];
    for (const one of shape) {
      if (seen.has(one)) continue;
      seen.add(one);
      shape.push(...around(one).filter((other) => ids.has(other)));
    }
  }
  const span = (line: (cell: number) => number) => {
    const lines = [...ids.keys()].map(line);
    return Math.max(...lines) - Math.min(...lines) - Math.abs(Math.max(...lines) + Math.min(...lines) - 8);
  };
  const reach = span((cell) => cell % 9) + span((cell) => Math.floor(cell / 9));
  const height = [...ids.keys()].reduce((sum, cell) => sum + Math.floor(cell / 9), 0) / ids.size;
  return alike / ids.size - Math.max(0, shapes - 1) * 0.18 - Math.abs(height - 4) * 0.3 + reach * 0.07;
}
