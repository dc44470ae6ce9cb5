import { PRICE } from '../../src/game/lottery/LotteryConf';
import type { Report } from '../Table';
import type { GameConfig } from '../types';
import { combieItem } from './combieItem';

const Type = { item: 1, gold: 2, diamond: 3, star: 4, energy: 5 };

/** The type of merge items that only merge. */
const NON_PRODUCE = 2;

const prize = (type: keyof typeof Type, count: number, property: number) => ({
  type: Type[type],
  count,
  property,
  items: '-',
});
/** The items share the weight. */
const oneOf = (property: number, ...items: string[]) => ({ ...prize('item', 1, property), items: items.join() });

/**
 * The prizes of the capsule machine: ten at a time, drawn one by one or together. Whatever comes is worth its price, and
 * every merge item does something for whoever taps it, at any level.
 */
export const lottery: GameConfig['lottery'] = {
  1: prize('gold', 60, 1),
  2: prize('gold', 100, 0.7),
  3: prize('gold', 160, 0.3),
  4: prize('diamond', 15, 0.8),
  5: prize('diamond', 20, 0.5),
  6: prize('diamond', 40, 0.2),
  7: prize('star', 4, 0.9),
  8: prize('star', 8, 0.4),
  9: prize('energy', 80, 0.9),
  10: prize('energy', 120, 0.5),
  // Chests, the lucky cat, and time
  11: oneOf(2, 'box2_lv2', 'box3_lv3', 'box4_lv2', 'box5_lv3', 'box6_lv3'),
  // What gives other things
  12: oneOf(1.6, 'drop1_lv6', 'drop3_lv6', 'drop2_lv4', 'drop11_lv4'),
  13: oneOf(1.2, 'drop4_lv4', 'drop5_lv4', 'drop6_lv5', 'drop7_lv5'),
};

/** The least that is worth a draw. 100 energy cost 10 diamonds or more; the shop sells for one diamond or four gold. */
const least: Record<number, number> = { [Type.gold]: 60, [Type.diamond]: PRICE.one, [Type.star]: 3, [Type.energy]: 80 };

export function checkLottery(report: Report) {
  const rows = Object.entries(lottery);
  const candidates = rows.reduce((sum, [, { items }]) => sum + items.split(',').length, 0);
  if (candidates < 16) report('the lists are all alike');
  if (rows.some(([, { property }]) => property <= 0)) report('a prize can never be drawn');
  for (const [id, { type, count, items }] of rows) {
    if (type !== Type.item && !(count >= least[type])) report(`prize ${id} is not worth a draw`);
    if (type !== Type.item) continue;
    if (count !== 1) report(`prize ${id} shows ${count} items and gives one`);
    for (const item of items.split(','))
      if (!combieItem[item]) report(`there is no ${item}`);
      else if (combieItem[item].type === NON_PRODUCE) report(`${item} is good for nothing alone`);
  }
  const diamonds = rows.filter(([, { type }]) => type === Type.diamond).reduce((sum, [, { count }]) => sum + count, 0);
  if (diamonds >= PRICE.ten) report('ten draws can give back more diamonds than they cost');
}
