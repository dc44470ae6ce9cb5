import type { Report } from './Table';
import type { LockRow, Rows, TaskRow } from './types';

/** The options of a choice that are opened by watching a video, and the one that costs gold or diamonds. */
interface Locks {
  video?: number[];
  gold?: number;
  diamond?: number;
  diamondPrice?: number;
}

/**
 * By task: what the names of the option pictures begin with, and which of the options 1 to 3 are locked. The game doesn't
 * read the prices: those that it takes are in `ChoosePanel.ts`.
 */
export function lockTable(chapter: number, choices: Record<number, [pictures: string, locks?: Locks]>) {
  const rows: Rows<LockRow> = {};
  for (const [task, [uiname, locks = {}]] of Object.entries(choices)) {
    const { video = [], gold = 0, diamond = 0, diamondPrice = diamond && 20 } = locks;
    const typeID = `${chapter}_${task}`;
    const LockID = video.length > 1 ? video.join() : (video[0] ?? 0);
    rows[typeID] = {
      typeID,
      uiname,
      LockID,
      goldLock: gold,
      goldPrice: gold && 100,
      diamondLock: diamond,
      diamondPrice,
    };
  }
  return rows;
}

export function checkLocks(rows: Rows<LockRow>, tasks: Rows<TaskRow>, count: number, report: Report) {
  if (Object.keys(rows).length !== count) report(`${Object.keys(rows).length} choices instead of ${count}`);
  for (const [key, row] of Object.entries(rows)) {
    const locked = [...String(row.LockID).split(','), row.goldLock, row.diamondLock].map(Number).filter(Boolean);
    if (!tasks[key.split('_')[1]]) report(`${key} belongs to no task`);
    if (locked.some((option) => option > 3)) report(`${key} locks an option beyond 3`);
    if (new Set(locked).size < locked.length) report(`${key} locks an option twice`);
    if (locked.length > 2) report(`${key} leaves no option free`);
  }
}
