import type { GameConfig } from '../types';

const bubbleAward = 'drop8_lv1,drop9_lv1,drop10_lv1,edrop1_lv1';

/** What merging brings besides the merged item, by the top level of the item's chain. */
export const combieExtend: GameConfig['combieExtend'] = {
  5: row(4, '3,5', '3,5', 360, '0.41,0.42,0.1,0.09'),
  6: row(5, '3,4,5', '4,6', 300, '0.41,0.42,0.1,0.09'),
  7: row(5, '4,5,6', '4,7', 300, '0.4,0.42,0.1,0.08'),
  8: row(5, '4,5,6', '4,6,8', 240, '0.4,0.42,0.1,0.08'),
  9: row(5, '3,4,5,6,7,9', '4,7,9', 240, '0.4,0.42,0.1,0.08'),
  10: row(5, '4,5,6,8,10', '6,8,10', 240, '0.4,0.43,0.1,0.07'),
  14: row(6, '4,5,6,8,11', '5,8,11,14', 180, '0.4,0.43,0.1,0.07'),
};

function row(exMinLevel: number, bubbleLevels_low: string, bubbleLevels: string, cd: number, props: string) {
  return { exMinLevel, bubbleLevels_low, bubbleLevels, cd, bubbleAward, props };
}
