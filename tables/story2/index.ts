import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story2: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 63, lines: 42, stars: 304, views: [13, 32, 18], rewards: [54, 3, 4, 2], choices: 38 },
};
