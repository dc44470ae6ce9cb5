import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story7: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 110, lines: 46, stars: 496, views: [14, 68, 28], rewards: [99, 3, 7, 1], choices: 74 },
};
