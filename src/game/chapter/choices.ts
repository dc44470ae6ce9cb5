import { LockData } from '../DataMgr/LockData';
import { TaskData } from '../DataMgr/TaskData';
import { LocalStorgeManager } from '../LocalStorgeManager';

/** The chosen option of each choice task; 0 while nothing has been chosen. */
export type Choices = Record<number, number>;

/** A person's or a room's choices, and where they are stored. */
export interface ChoiceRecord {
  chapter: number;
  key: string;
  tasks: readonly number[];
}

export const noChoices = ({ tasks }: ChoiceRecord): Choices => Object.fromEntries(tasks.map((task) => [task, 0]));

export const storedChoices = (record: ChoiceRecord): Choices => ({
  ...noChoices(record),
  ...LocalStorgeManager.Instance.GetDict(record.key),
});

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
 * confirmed get their default option, which is then noted.
 */
export function replay(who: Replay, chapter: number, choices: Choices, apply: (task: number, option?: number) => void) {
  for (const task of TaskData.Instance.GetFinishTaskArray(chapter)) {
    if (task in choices) choices[task] ||= who.GetDefaultDress(task);
    apply(task, choices[task]);
  }
}
