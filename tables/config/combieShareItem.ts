import type { GameConfig } from '../types';

const energy = (count: number) => ({ type: 1, count, id: '-' });
const gold = (count: number) => ({ type: 2, count, id: '-' });
const item = (id: string, count = 1) => ({ type: 3, count, id });

/** What sharing the game can pay; six of these are drawn each day. */
export const combieShareItem: GameConfig['combieShareItem'] = {
  1: energy(10),
  2: energy(20),
  3: gold(20),
  4: gold(40),
  5: item('box3_lv1'),
  6: item('box4_lv1'),
  7: item('box5_lv1'),
  8: item('drop10_lv2'),
  9: item('box1_lv1'),
  10: item('drop1_lv3', 2),
};
