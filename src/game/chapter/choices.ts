import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { LockData } from '../DataMgr/LockData';
import { TaskData } from '../DataMgr/TaskData';
import { choicesIn } from './chapterTasks';
import { RemouldType } from './RemouldType';

/** The chosen option of each choice task; 0 while nothing has been chosen. */
export type Choices = Record<number, number>;

/** Whose choices they are: those of the person, or those of the home. */
export type Owner = 'Dress' | 'House';

const VIEWS = { Dress: [RemouldType.MakeUP, RemouldType.DressUP], House: [RemouldType.House] };

export const choiceTasks = (chapter: number, owner: Owner) => choicesIn(chapter, ...VIEWS[owner]);

export const noChoices = (chapter: number, owner: Owner): Choices =>
  Object.fromEntries(choiceTasks(chapter, owner).map((task) => [task, 0]));

const keyOf = (chapter: number, owner: Owner) => `Story${chapter}${owner}Data`;

/** Earlier versions kept the person's choices among those of the home, too. */
export function storedChoices(chapter: number, owner: Owner): Choices {
  const stored: Choices = LocalStorgeManager.Instance.GetDict(keyOf(chapter, owner)) ?? {};
  return Object.fromEntries(choiceTasks(chapter, owner).map((task) => [task, Math.max(0, stored[task] ?? 0)]));
}

export const storeChoices = (chapter: number, owner: Owner, choices: Choices) =>
  LocalStorgeManager.Instance.SaveDict(keyOf(chapter, owner), choices);

/** What a finished task shows whose choice was never confirmed: the first option that no video locks. */
export function defaultOption(chapter: number, task: number) {
  const [firstLocked] = LockData.Instance.GetLockArray(`${chapter}_${task}`);
  return firstLocked === 1 ? 2 : 1;
}

/** Who goes through a chapter's finished tasks again. */
interface Replay {
  /** The option of a choice that was never confirmed. */
  GetDefaultDress(task: number): number;
}

/**
 * Does every finished task of the chapter again, in the order in which they were paid. Choices that were never
 * confirmed get their default option, which is then noted; the task that the player is still to play changes nothing yet.
 */
export function replay(who: Replay, chapter: number, choices: Choices, apply: (task: number, option?: number) => void) {
  const owed = TaskData.Instance.stepOwed(chapter);
  for (const task of TaskData.Instance.GetFinishTaskArray(chapter)) {
    if (task === owed) continue;
    if (task in choices) choices[task] ||= who.GetDefaultDress(task);
    apply(task, choices[task]);
  }
}
