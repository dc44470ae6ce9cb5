import type { Report } from '../Table';
import type { GameConfig } from '../types';

const level = (ex: number, ...award: [string, string]) => ({ ex, award: award.join() });

/** The experience that each merge level needs, and the two items that reaching it pays. */
export const combieLevelInfo: GameConfig['combieLevelInfo'] = {
  2: level(12, 'box3_lv1', 'box5_lv1'),
  3: level(24, 'box4_lv1', 'box5_lv1'),
  4: level(28, 'box2_lv1', 'box5_lv1'),
  5: level(35, 'box5_lv1', 'box6_lv1'),
  6: level(40, 'box2_lv1', 'box5_lv1'),
  7: level(45, 'box2_lv2', 'box5_lv1'),
  8: level(48, 'box6_lv1', 'box3_lv1'),
  9: level(50, 'box2_lv2', 'box4_lv1'),
  10: level(53, 'box2_lv3', 'box5_lv1'),
  11: level(56, 'box5_lv2', 'box4_lv1'),
  12: level(58, 'box3_lv1', 'box2_lv3'),
  13: level(60, 'box2_lv1', 'box5_lv1'),
  14: level(62, 'box2_lv2', 'box3_lv3'),
  15: level(64, 'box6_lv2', 'box4_lv2'),
  16: level(66, 'box2_lv2', 'box5_lv1'),
  17: level(68, 'box6_lv1', 'box3_lv2'),
  18: level(70, 'box2_lv1', 'box5_lv1'),
  19: level(72, 'box5_lv1', 'box6_lv1'),
  20: level(74, 'box3_lv1', 'box2_lv2'),
  21: level(76, 'box5_lv1', 'box6_lv1'),
  22: level(78, 'box5_lv1', 'box2_lv3'),
  23: level(80, 'box3_lv2', 'box6_lv2'),
  24: level(82, 'box2_lv1', 'box5_lv1'),
  25: level(84, 'box6_lv1', 'box3_lv1'),
  26: level(86, 'box3_lv1', 'box5_lv1'),
  27: level(88, 'box6_lv1', 'box2_lv2'),
  28: level(90, 'box4_lv2', 'box6_lv2'),
  29: level(92, 'box6_lv1', 'box5_lv1'),
  30: level(94, 'box6_lv1', 'box2_lv3'),
  31: level(96, 'box6_lv1', 'box5_lv1'),
  32: level(98, 'box3_lv1', 'box4_lv2'),
  33: level(100, 'box5_lv1', 'box2_lv1'),
  34: level(102, 'box3_lv1', 'box6_lv1'),
};

export function checkCombieLevelInfo(report: Report) {
  const rows = Object.values(combieLevelInfo);
  if (rows.length !== 33) report(`${rows.length} levels instead of 33`);
  if (rows.some((row, index) => index && row.ex <= rows[index - 1].ex))
    report('a level needs less than the one before');
}
