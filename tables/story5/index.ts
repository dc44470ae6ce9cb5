import type { Chapter } from '../chapters';
import { locks } from './locks';
import { talk } from './talk';
import { tasks } from './tasks';

export const story5: Chapter = {
  tasks,
  talk,
  locks,
  totals: { tasks: 60, lines: 28, stars: 355, views: [9, 38, 13], rewards: [49, 2, 3, 6], choices: 35 },
};
