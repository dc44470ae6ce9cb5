import { chanceWithout } from '../economy/availability';
import { costOf, fixed, writeOrders } from '../economy/orders';
import type { Report } from '../Table';
import type { GameConfig } from '../types';
import { combieItem } from './combieItem';

const orders = writeOrders();

/** What the orders of the merge game ask for. After the last one they go on from number 200, over and over. */
export const combieMission: GameConfig['combieMission'] = Object.fromEntries(
  orders.map((targets, index) => [index + 1, { target: targets.join() }]),
);

/** Stars that may still lie in the five other orders on show, or wait for a task, when an order appears. */
const NOT_SPENT = 20;
/** So many stars later, orders for one chain may fill the list: whoever has nothing of it then can't go on. */
const UNTIL_BLOCKED = 20;

/** An item that costs so many first ones is dear; it comes again only after so many orders, or else it piles up. */
const DEAR = 16;
const DEAR_APART = 25;

export function checkCombieMission(report: Report) {
  orders.forEach((targets, index) => {
    const before = (count: number) => orders.slice(Math.max(0, index - count), index);
    // Some orders stand fixed and cannot keep their distance.
    if (fixed[index + 1]) return;
    if (before(5).some((other) => other.join() === targets.join()))
      report(`order ${index + 1} is the same as one that may be on show with it`);
    for (const id of targets.filter((target) => costOf(target) >= DEAR))
      if (before(DEAR_APART).some((other) => other.includes(id))) report(`order ${index + 1} asks for ${id} too soon`);
  });
  const singles = orders.filter(({ length }) => length === 1).length;
  if (orders.length !== 635 || singles !== 48)
    report(`${orders.length} orders instead of 635, ${singles} of them for one item instead of 48`);
  if (orders.some((targets) => !targets.length || targets.length > 2)) report('an order asks for no item or too many');
  for (const id of new Set(orders.flat())) {
    if (!combieItem[id]) report(`there is no ${id}`);
    else if (combieItem[id].type !== 2) report(`${id} does more than wait for an order`);
  }
  const known = new Set<string>();
  let stars = 0;
  orders.forEach((targets, index) => {
    for (const chain of targets.map((id) => id.split('_')[0]).filter((each) => !known.has(each))) {
      if (chanceWithout(chain, stars - NOT_SPENT) > 0.03) report(`order ${index + 1} asks for ${chain} too early`);
      if (chanceWithout(chain, stars + UNTIL_BLOCKED, true) > 0.003)
        report(`merged chests may hold nothing for ${chain} when orders ask for nothing else`);
      known.add(chain);
    }
    stars += targets.reduce((sum, id) => sum + combieItem[id].missionDiamond, 0);
  });
}
