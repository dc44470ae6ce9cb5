import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story3: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 76, lines: 43, stars: 391, views: [11, 48, 17], rewards: [66, 4, 3, 3], choices: 51 },
};
