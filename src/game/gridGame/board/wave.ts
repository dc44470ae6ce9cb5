import type { Item } from '../rules/Field';
import type { Blast, Round } from '../rules/Round';

/** Seconds from the first item that a blast reaches to the last. */
const SPREAD = 0.5;

/** Spreads a blast from a cell: tells for each item that it has reached how many seconds later it feels it. */
export function waveFrom(cell: number, { hits, props }: Blast, { field }: Round) {
  const order = field.sortGridArrByCoord([...hits.map(({ item }) => item), ...props], cell);
  return (item: Item) => (order.indexOf(item) * SPREAD) / order.length;
}
