import type { GameConfig } from '../types';

const minutesOfHearts = (missionCount: number, award: number) => ({ missionCount, awardType: 1, award });
const diamonds = (missionCount: number, award: number) => ({ missionCount, awardType: 2, award });
const bomb = (missionCount: number) => ({ missionCount, awardType: 4, award: 1 });
const hammer = (missionCount: number) => ({ missionCount, awardType: 5, award: 1 });

/** The apple activity of the grid puzzle: apples to collect, and what they pay. It ends after six missions. */
export const activityMission: GameConfig['activityMission'] = {
  1: minutesOfHearts(3, 10),
  2: diamonds(5, 5),
  3: bomb(3),
  4: hammer(3),
  5: minutesOfHearts(6, 12),
  6: bomb(3),
  7: hammer(3),
  8: minutesOfHearts(3, 15),
};
