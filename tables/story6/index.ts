import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story6: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 69, lines: 39, stars: 438, views: [8, 45, 16], rewards: [60, 2, 3, 4], choices: 43 },
};
