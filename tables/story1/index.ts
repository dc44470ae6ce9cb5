import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story1: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 55, lines: 41, stars: 106, views: [14, 20, 21], rewards: [44, 4, 4, 3], choices: 30 },
};
