import { system } from '../../../engine';
import { ConfigManager } from '../../DataMgr/ConfigManager';
import { type Shape, shapesOf } from './blocks';
import { SIZE } from './cells';
import { type Goal, Round } from './Round';

export const LevelType = { Score: 1, Target: 2 } as const;

const SHAPES = 15;
let shapes: Shape[][] | undefined;

/** All blocks; they are the same in every level. */
function allShapes() {
  const types = Array.from({ length: SHAPES }, (_, i) => [i + 1, ConfigManager.Instance.getCombineType(i + 1)]);
  shapes ??= shapesOf(Object.fromEntries(types));
  return shapes;
}

/** What a level asks for. */
export function goalOf(level: number): Goal {
  const info = ConfigManager.Instance.getGridLevelInfo(level);
  if (!info) throw new Error(`There is no grid level ${level}`);
  const { type, target, count = [], random } = info;
  if (type === LevelType.Score) return { targetScore: target[0], randomObject: random };
  return { targets: Object.fromEntries(target.map((id, i) => [id, count[i]])), randomObject: random };
}

/** Begins a level. */
export function openLevel(level: number) {
  const board = Object.entries(ConfigManager.Instance.getLevelCof(level) ?? {}).map(([place, id]) => {
    const [row, column] = place.split('_').map(Number);
    return [row * SIZE + column, id] as const;
  });
  return new Round(goalOf(level), board, allShapes(), system.random);
}

/** A board for a lesson: full of blocks there, without an end. */
export function openLesson(cells: number[]) {
  const board = cells.map((cell) => [cell, 1 + Math.floor(system.random() * 5)] as const);
  return new Round({ targetScore: Number.POSITIVE_INFINITY }, board, allShapes(), system.random);
}
