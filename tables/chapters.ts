import type { PerChapter } from './chapterNumbers';
import { checkLocks } from './locks';
import { story1 } from './story1';
import { story2 } from './story2';
import { story3 } from './story3';
import { story4 } from './story4';
import { story5 } from './story5';
import { story6 } from './story6';
import { story7 } from './story7';
import type { Table } from './Table';
import { checkTalk } from './talk';
import { type ChapterTotals, checkTasks } from './tasks';
import type { LockRow, Rows, TalkRow, TaskRow } from './types';

export interface Chapter {
  tasks: Rows<TaskRow>;
  /** Empty as long as nobody has written the lines; the tasks are then played without them. */
  talk: Rows<TalkRow>;
  locks: Rows<LockRow>;
  totals: ChapterTotals & { choices: number };
}

export const chapters: PerChapter<Chapter> = [story1, story2, story3, story4, story5, story6, story7];

const chapterTable = ({ tasks, locks, totals }: Chapter, index: number): Table => ({
  path: `Json/Story${index + 1}`,
  content: tasks,
  check(report) {
    checkTasks(tasks, totals, report);
    checkLocks(locks, tasks, totals.choices, report);
  },
});

const talkTable = ({ tasks, talk }: Chapter, index: number): Table => ({
  path: `Json/Story${index + 1}Txt`,
  content: talk,
  check(report) {
    if (Object.keys(talk).length) checkTalk(talk, tasks, report);
  },
});

const lockTable: Table = { path: 'Json/LockData', content: Object.assign({}, ...chapters.map(({ locks }) => locks)) };

export const chapterTables = [...chapters.map(chapterTable), ...chapters.map(talkTable), lockTable];
