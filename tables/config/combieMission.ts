import { writeOrders } from '../economy/orders';
import type { Report } from '../Table';
import type { GameConfig } from '../types';
import { combieItem } from './combieItem';

const orders = writeOrders();

/** What the orders of the merge game ask for. After the last one they go on from number 200, over and over. */
export const combieMission: GameConfig['combieMission'] = Object.fromEntries(
  orders.map((targets, index) => [index + 1, { target: targets.join() }]),
);

export function checkCombieMission(report: Report) {
  const singles = orders.filter(({ length }) => length === 1).length;
  if (orders.length !== 635 || singles !== 48) report(`${orders.length} orders, ${singles} of them for one item`);
  if (orders.some((targets) => !targets.length || targets.length > 2)) report('an order asks for no item or too many');
  for (const id of new Set(orders.flat())) {
    if (!combieItem[id]) report(`there is no ${id}`);
    else if (combieItem[id].type !== 2) report(`${id} does more than wait for an order`);
  }
}
