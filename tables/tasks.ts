import type { Report } from './Table';
import type { Rows, SecondReward, TaskRow } from './types';

/** The three views of a chapter, each with its number in the table. */
const views = { outfit: 0, room: 1, face: 2 };

interface TaskExtras {
  /** Lines that play before the step. */
  before?: number;
  /** Lines that play after the step. */
  after?: number;
  reward?: SecondReward;
}

type Task = Pick<TaskRow, 'info' | 'picname' | 'price' | 'showNum' | 'talkNum' | 'talkTime' | 'rewards2'>;

/** What every home is swept and painted with. All else that comes to a home or leaves it has its own look there. */
export const HOME_TOOLS = ['ui_clean', 'ui_cfloor'];

/** A task: its title, its icon, its price in stars, and how many tasks are offered together from here on. */
export function task(info: string, icon: string, price: number, showNum: number, extras: TaskExtras = {}): Task {
  const { before = 0, after = 0, reward = 'gold' } = extras;
  const talkTime = before ? 1 : after ? 2 : 0;
  return { info, picname: `ui_${icon}`, price, showNum, talkNum: before || after, talkTime, rewards2: reward };
}

/** Tasks that follow each other in one view. */
export const section = (view: keyof typeof views, ...tasks: Task[]) => ({ view, tasks });

/** Numbers the tasks of a chapter through all its sections. */
export function taskTable(...sections: ReturnType<typeof section>[]) {
  const rows: Rows<TaskRow> = {};
  let type = 0;
  for (const { view, tasks } of sections) {
    for (const row of tasks) {
      type++;
      rows[type] = { type, ...row, changeType: views[view], rewards1: 'star1' };
    }
  }
  return rows;
}

/** What a whole chapter adds up to; a slip in a row shows here. */
export interface ChapterTotals {
  tasks: number;
  lines: number;
  stars: number;
  /** Tasks in the views outfit, room, face. */
  views: number[];
  /** Second rewards gold, diamand, power, heart. */
  rewards: number[];
}

export function checkTasks(rows: Rows<TaskRow>, totals: ChapterTotals, report: Report) {
  const tasks = Object.values(rows);
  const last = tasks.length;
  for (const task of tasks) {
    const name = `task ${task.type} "${task.info}"`;
    const end = task.type + task.showNum - 1;
    const group = tasks.slice(task.type - 1, end);
    if (!task.info) report(`${name} has no title`);
    if (!Number.isInteger(task.price) || task.price < 1) report(`${name} has the price ${task.price}`);
    if (task.showNum < 1 || task.showNum > 4) report(`${name} offers ${task.showNum} tasks; 1 to 4 fit the list`);
    if (group.some((other) => other.changeType !== task.changeType)) report(`${name} offers tasks of another view`);
    if (task.type < last && end >= last) report(`${name} offers the last task, which must wait for all others`);
  }
  const [first, show] = [tasks[0], tasks[last - 1]];
  if (first?.changeType !== 0 || first.talkTime !== 1)
    report('the first task must be an outfit task that begins with lines');
  if (show?.changeType !== 0 || show.talkNum || show.picname !== 'ui_Photo')
    report('the last task must be the silent final show');

  const sum = (pick: (task: TaskRow) => number) => tasks.reduce((total, task) => total + pick(task), 0);
  const count = (test: (task: TaskRow) => boolean) => tasks.filter(test).length;
  const found: ChapterTotals = {
    tasks: last,
    lines: sum((task) => task.talkNum),
    stars: sum((task) => task.price),
    views: [0, 1, 2].map((view) => count((task) => task.changeType === view)),
    rewards: ['gold', 'diamand', 'power', 'heart'].map((reward) => count((task) => task.rewards2 === reward)),
  };
  for (const key of Object.keys(found) as (keyof ChapterTotals)[])
    if (String(found[key]) !== String(totals[key])) report(`${key}: ${found[key]} instead of ${totals[key]}`);
}
