import type { GameConfig } from '../types';
import { type Board, readBoard } from './board';
import { hasApples, introductions, propLevels, toolLevels } from './introductions';
import { levels } from './levels';

export interface GridLevel {
  /** The score to reach, or what to collect: counts by item. */
  targetScore?: number;
  targets?: Record<number, number>;
  board: Board;
}

/** "s300" asks for 300 points, "6*12 24*5" for twelve items 6 and five items 24. */
function readGoal(text: string): Pick<GridLevel, 'targetScore' | 'targets'> {
  if (text.startsWith('s')) return { targetScore: Number(text.slice(1)) };
  return { targets: Object.fromEntries(text.split(' ').map((target) => target.split('*').map(Number))) };
}

export const gridLevels = levels.map(([goal, board]): GridLevel => ({ ...readGoal(goal), board: readBoard(board) }));

/**
 * Weights of the items that new blocks bring along: what the level collects and blocks can carry, and apples where the
 * board has none.
 */
export function carriedItems(level: number, { targets = {}, board }: GridLevel): Record<number, number> {
  const carried = Object.keys(targets)
    .map(Number)
    .filter((id) => id < 11 && level !== 2);
  const weights: Record<number, number> = Object.fromEntries(carried.map((id) => [id, 30]));
  if (hasApples(level) && !board.some(([, id]) => id === 16)) weights[16] = 12;
  const sum = Object.values(weights).reduce((total, weight) => total + weight, 0);
  return sum ? { 0: Math.max(30, 100 - sum), ...weights } : {};
}

/** A level explains one prop or tool, or the items that it brings for the first time; coloured ones are explained once. */
function guidesOf(level: number) {
  if (propLevels[level]) return `qtool${propLevels[level]}`;
  if (toolLevels[level]) return `tool${toolLevels[level]}`;
  const fresh = Object.keys(introductions)
    .map(Number)
    .filter((id) => introductions[id] === level);
  const explained = fresh.filter((id) => id === 6 || id > 10);
  return explained.map((id) => `block${id}`).join(',') || '-';
}

export const levelInfo: GameConfig['levelInfo'] = Object.fromEntries(
  gridLevels.map((level, i) => {
    const { targetScore, targets = {} } = level;
    const random = Object.entries(carriedItems(i + 1, level)).map((pair) => pair.join(','));
    const row = {
      activity: hasApples(i + 1) ? 1 : 0,
      type: targetScore ? 1 : 2,
      target: targetScore ? `${targetScore}` : Object.keys(targets).join(','),
      count: targetScore ? '-' : Object.values(targets).join(','),
      random: random.join(';') || '-',
      guide: guidesOf(i + 1),
    };
    return [i + 1, row];
  }),
);

/** The start boards as the game reads them: items by "row_column". */
export const levelBoards = gridLevels.map(({ board }) =>
  Object.fromEntries(board.map(([cell, id]) => [`${Math.floor(cell / 9)}_${cell % 9}`, id])),
);
