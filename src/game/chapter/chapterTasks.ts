import { HOME_TOOLS } from '../../../tables/tasks';
import type { LockRow, Rows, TaskRow } from '../../../tables/types';
import { ResourceManager } from '../../common/ResourceManager';
import { RemouldType } from './RemouldType';

/*
 * What the tables tell of a chapter's tasks: its sections, its choices and the lists that they offer. Every chapter has
 * its own table, whichever one the pages show at the moment.
 */

/** Choices from a long list, which the panel fills without a row of locks. */
type LongList = 'earrings' | 'necklace' | 'dyes';

/** By the task's icon. */
const LONG_LISTS: Record<string, LongList> = {
  ui_earrings: 'earrings',
  ui_necklace: 'necklace',
  ui_hairr: 'dyes',
};

/** By the table's numbers. */
const VIEWS = [RemouldType.DressUP, RemouldType.House, RemouldType.MakeUP] as const;

const rowsOf = (chapter: number) => ResourceManager.Instance.getTable<Rows<TaskRow>>(`Json/Story${chapter}`) ?? {};
const hasLocks = (chapter: number, task: number) =>
  `${chapter}_${task}` in (ResourceManager.Instance.getTable<Rows<LockRow>>('Json/LockData') ?? {});

export const tasksOf = (chapter: number) => Object.keys(rowsOf(chapter)).map(Number);

/** What a task's icon shows. */
export const iconOf = (chapter: number, task: number) => rowsOf(chapter)[task]?.picname ?? '';

/** Tasks for which a chapter shows a picture of its own, mostly clothes, beside those of its home. */
const OWN_PICTURES: Record<number, readonly number[]> = {
  2: [2, 4, 5, 6, 57, 58, 59, 60],
  3: [2, 3, 4, 11, 24, 70, 72, 74],
  4: [3, 4, 6, 53, 54, 55, 56],
  5: [2, 3, 4, 13, 56, 57, 59],
  6: [2, 3, 13, 31, 44, 45, 65, 66],
  7: [4, 5, 6, 12, 16, 25, 103, 104, 105, 106, 109],
};
/** The first home's things are those that the table names. */
const isOwnAtHome = (chapter: number, task: number) =>
  chapter > 1 && viewOf(chapter, task) === RemouldType.House && !HOME_TOOLS.includes(iconOf(chapter, task));

/** The picture of a task's icon. */
export const pictureOf = (chapter: number, task: number) =>
  OWN_PICTURES[chapter]?.includes(task) || isOwnAtHome(chapter, task) ? `ui_${chapter}_${task}` : iconOf(chapter, task);

/** The view that a task plays in. */
export function viewOf(chapter: number, task: number): RemouldType {
  const row = rowsOf(chapter)[task];
  return row ? VIEWS[row.changeType] : RemouldType.Other;
}

/** Whether a task begins a section: the one before it plays in another view. */
export const beginsSection = (chapter: number, task: number) =>
  task > 1 && viewOf(chapter, task) !== viewOf(chapter, task - 1);

/** Whether two tasks can be on offer at once. */
export function areOfferedTogether(chapter: number, one: number, other: number) {
  const [first, last] = [Math.min(one, other), Math.max(one, other)];
  const rows = Object.entries(rowsOf(chapter));
  return rows.some(([task, { showNum }]) => Number(task) <= first && Number(task) + showNum > last);
}

export const longListOf = (chapter: number, task: number): LongList | undefined =>
  hasLocks(chapter, task) ? undefined : LONG_LISTS[iconOf(chapter, task)];

/** Furniture and most of the outfit have a panel with three options; make-up and the long lists share the other one. */
export const hasThreeSlots = (chapter: number, task: number) =>
  viewOf(chapter, task) !== RemouldType.MakeUP && !longListOf(chapter, task);

export const isChoice = (chapter: number, task: number) => hasLocks(chapter, task) || !!longListOf(chapter, task);

/** The tasks of a view that let the player choose. */
export const choicesIn = (chapter: number, ...views: RemouldType[]) =>
  tasksOf(chapter).filter((task) => views.includes(viewOf(chapter, task)) && isChoice(chapter, task));

/** The first task that chooses clothes. */
export const firstOutfitTask = (chapter: number) => choicesIn(chapter, RemouldType.DressUP)[0];
