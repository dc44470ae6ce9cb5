import type { Report } from '../Table';
import type { GameConfig } from '../types';
import { combieItem } from './combieItem';

/**
 * What daily missions may ask for: things that every player can make when the missions begin, so only what comes from
 * the toolbox and the cleaning cart.
 */
const items = [
  ...['sdrop1_lv3', 'sdrop1_lv4', 'sdrop1_lv5', 'sdrop1_lv6', 'sdrop2_lv2', 'sdrop2_lv3'],
  ...['sdrop5_lv3', 'sdrop5_lv4', 'sdrop5_lv5', 'sdrop5_lv6', 'sdrop6_lv2', 'sdrop6_lv3', 'sdrop6_lv4', 'sdrop6_lv5'],
];

export const dailyMission: GameConfig['dailyMission'] = Object.fromEntries(
  items.map((name, index) => [index + 1, { name }]),
);

export function checkDailyMission(report: Report) {
  if (new Set(items).size < 12) report('a day could not ask for six other items than the day before');
  for (const item of items) if (!combieItem[item]) report(`there is no ${item}`);
}
