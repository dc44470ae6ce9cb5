import { CombieConfData } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { CombieItemType } from '../CombieItemInfo';
import { board } from './board';

export const ORDERS_ON_SHOW = 6;

const targetsOf = (order: number) => CombieConfData.Instance.getCombieMission(order)?.target ?? [];

/** Stars that an order pays. */
export const starsFor = (order: number) =>
  targetsOf(order).reduce((sum, id) => sum + (CombieConfData.Instance.getCombieConfInfo(id)?.missionDiamond ?? 0), 0);

/** Brings in orders until six are on show. Returns the new ones. */
export function fillOrders() {
  const record = CombieGameData.Instance;
  const shown = record.getMissionIds();
  // Orders that the table no longer has make room.
  shown.splice(0, shown.length, ...shown.filter((order) => targetsOf(order).length));
  const added: number[] = [];
  while (shown.length < ORDERS_ON_SHOW && targetsOf(record.getNextMission()).length) {
    const order = record.getNextMission();
    shown.push(order);
    added.push(order);
    record.addNextMission();
  }
  return added;
}

/**
 * Which of an order's items the player has, on the board or in storage. One item counts for each of the order's targets
 * that names it, but never completes two orders: the older one has it.
 */
export function ownedTargets(order: number) {
  const record = CombieGameData.Instance;
  const items = board().filter((item) => item?.type === CombieItemType.Normal);
  const free = [...items, ...record.getStorageItems()].map((item) => item!.id);
  const check = (each: number) => targetsOf(each).map((id) => free.includes(id));
  for (const older of [...record.getMissionIds()].sort((a, b) => a - b)) {
    if (older >= order) break;
    if (!check(older).every(Boolean)) continue;
    for (const id of targetsOf(older)) if (free.includes(id)) free.splice(free.indexOf(id), 1);
  }
  return check(order);
}

/** Leaves orders in their places as far as no two that ask for the same stand side by side. */
export function keepApart<Order extends { order: number }>(orders: readonly Order[]): Order[] {
  const wish = (of?: Order) => of && [...targetsOf(of.order)].sort().join();
  const left = [...orders];
  const shown: Order[] = [];
  while (left.length) {
    const next = left.findIndex((each) => wish(each) !== wish(shown.at(-1)));
    if (next >= 0) shown.push(...left.splice(next, 1));
    else {
      // Only equal ones are left: they go between earlier ones, if there is room.
      const [last] = left.splice(0, 1);
      const isFree = (at: number) => wish(shown[at]) !== wish(last) && wish(shown[at - 1]) !== wish(last);
      const place = shown.findLastIndex((_, at) => isFree(at));
      shown.splice(place < 0 ? shown.length : place, 0, last);
    }
  }
  return shown;
}

/** Every item that an order on show asks for. */
export const wantedItems = () => new Set(CombieGameData.Instance.getMissionIds().flatMap(targetsOf));

export interface Delivery {
  stars: number;
  /** Where the items were taken from. A slot is counted after the earlier ones have gone. */
  cells: number[];
  slots: number[];
  /** The orders that have come in its place. */
  added: number[];
}

/** Hands in an order on show: takes its items, from the board first, and pays its stars. */
export function deliver(order: number): Delivery | undefined {
  const record = CombieGameData.Instance;
  const shown = record.getMissionIds();
  if (!shown.includes(order)) return undefined;
  const [cells, slots]: [number[], number[]] = [[], []];
  for (const id of targetsOf(order)) {
    const [cell] = record.searchNormalCombieItem(id);
    const slot = record.getStorageItems().findIndex((item) => item.id === id);
    if (cell !== undefined) {
      board()[cell] = null;
      cells.push(cell);
    } else if (slot >= 0) {
      record.getStorageItems().splice(slot, 1);
      slots.push(slot);
    }
  }
  shown.splice(shown.indexOf(order), 1);
  const stars = starsFor(order);
  // Saves the taken items, the list and the stars at once.
  record.setStarCount(stars);
  record.setMissionAchieved(order);
  return { stars, cells, slots, added: fillOrders() };
}
