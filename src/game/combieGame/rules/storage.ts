import { CombieConfData } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { CombieItemType } from '../CombieItemInfo';
import { board, getEmptyPos, putNew } from './board';
import { Reason, spendGold } from './money';
import { canMerge, nextLevel } from './twins';

const storage = () => CombieGameData.Instance.getStorageItems();

export const isStorageFull = () => storage().length >= CombieGameData.Instance.getStorageCount();

/** Puts an item of the board into storage, before the item of that slot or at the end. Returns its slot. */
export function store(cell: number, slot = Number.POSITIVE_INFINITY) {
  const item = board()[cell];
  if (item?.type !== CombieItemType.Normal || isStorageFull()) return undefined;
  const place = Math.min(Math.max(slot, 0), storage().length);
  board()[cell] = null;
  storage().splice(place, 0, item);
  CombieGameData.Instance.save();
  return place;
}

/** Takes an item out of storage into a free cell, the first one unless it is named. Returns the cell. */
export function takeOut(slot: number, cell = getEmptyPos()) {
  const item = storage()[slot];
  if (!item || cell === undefined || board()[cell]) return undefined;
  storage().splice(slot, 1);
  board()[cell] = item;
  CombieGameData.Instance.save();
  return cell;
}

/** Drops a stored item on a cell. It stays in storage unless it is placed or merged; a swap puts the other one there. */
export function dropStored(slot: number, cell: number): 'placed' | 'merged' | 'swapped' | 'returned' {
  const item = storage()[slot];
  const target = board()[cell];
  if (!item) return 'returned';
  if (!target) return takeOut(slot, cell) === undefined ? 'returned' : 'placed';
  if (canMerge(item, target)) {
    storage().splice(slot, 1);
    putNew(nextLevel(item.id)!, cell);
    CombieGameData.Instance.save();
    return 'merged';
  }
  if (target.type !== CombieItemType.Normal) return 'returned';
  board()[cell] = item;
  storage()[slot] = target;
  CombieGameData.Instance.save();
  return 'swapped';
}

/** Gold for the next slot; nothing if no more can be bought. */
export const slotPrice = () => CombieConfData.Instance.getStoragePrice(CombieGameData.Instance.getStorageCount() + 1);

/** Buys the next slot if there is one and the gold suffices. */
export function buySlot() {
  const price = slotPrice();
  if (price === undefined || !spendGold(price, Reason.StorageSlot)) return false;
  CombieGameData.Instance.addStorageCount();
  return true;
}
