import { payReward } from '../../DataMgr/rewards';
import { CombieConfData, CombieProduceType } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { board, getEmptyPos, now, putNew } from './board';
import { Reason, spendDiamonds, spendGold } from './money';
import { clockOf } from './producing';

export const COBWEB_PRICE = 50;

/** A sale that can be undone once. */
export interface Sale {
  cell: number;
  item: CombieItemInfo;
  price: number;
  isUndone: boolean;
}

/** Sells an item for gold. Bubbles, cobwebs and what has no price stay. */
export function sell(cell: number): Sale | undefined {
  const item = board()[cell];
  const price = item && CombieConfData.Instance.getCombieConfInfo(item.id)?.price;
  if (!price || item.type !== CombieItemType.Normal) return undefined;
  board()[cell] = null;
  CombieGameData.Instance.save();
  payReward({ kind: 'gold', amount: price }, Reason.Sale);
  return { cell, item, price, isUndone: false };
}

/**
 * Takes the gold back and returns the item: to its cell, or to the nearest free one if something stands there. Returns
 * that cell. Without the gold or a free cell the sale stands.
 */
export function undo(sale: Sale) {
  const cell = board()[sale.cell] ? getEmptyPos(sale.cell) : sale.cell;
  if (sale.isUndone || cell === undefined || !spendGold(sale.price, Reason.UndoneSale)) return undefined;
  sale.isUndone = true;
  board()[cell] = sale.item;
  CombieGameData.Instance.save();
  return cell;
}

/** Ends an item's clock with the next pass, for the diamonds that it shows or for a video. */
export function skipClock(cell: number, isFree = false) {
  const item = board()[cell];
  const clock = item && clockOf(item);
  if (!clock) return false;
  if (!isFree && (clock.price === undefined || !spendDiamonds(clock.price, Reason.SkippedClock))) return false;
  // A bubble opens only when its time is over.
  item.lastTime -= Math.ceil(clock.secondsLeft * 1000) + 1;
  CombieGameData.Instance.save();
  return true;
}

/** A chest that is still closed. */
export function isClosed(item: CombieItemInfo) {
  const row = CombieConfData.Instance.getCombieConfInfo(item.id);
  return row?.type === CombieProduceType.OpenProduce && item.type === CombieItemType.Normal && !item.lastTime;
}

/** Starts the clock of a closed chest. */
export function openChest(cell: number) {
  const item = board()[cell];
  if (!item || !isClosed(item)) return false;
  item.lastTime = now();
  CombieGameData.Instance.save();
  return true;
}

/** Frees an item from its cobweb for diamonds. */
export function freeCobweb(cell: number) {
  const item = board()[cell];
  if (item?.type !== CombieItemType.Lock || !spendDiamonds(COBWEB_PRICE, Reason.Cobweb)) return undefined;
  const freed = putNew(item.id, cell);
  CombieGameData.Instance.save();
  return freed;
}

/** Whether an item has diamonds waiting for having been reached. */
export function hasNewItemDiamonds(id: string) {
  const record = CombieGameData.Instance;
  return record.itemUnlock(id) && !record.itemUnlockAwardGot(id);
}

/** Pays them, once. Returns how many. */
export function collectNewItemDiamonds(id: string) {
  const amount = CombieConfData.Instance.getCombieConfInfo(id)?.unlockGold ?? 0;
  if (!hasNewItemDiamonds(id)) return 0;
  CombieGameData.Instance.setItemUnlockAwardGot(id);
  payReward({ kind: 'diamond', amount }, Reason.NewItem);
  return amount;
}
