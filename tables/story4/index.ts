import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story4: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 59, lines: 32, stars: 353, views: [13, 27, 19], rewards: [50, 2, 3, 4], choices: 36 },
};
