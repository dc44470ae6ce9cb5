import { secondsSince } from '../../common/gameClock';
import { StoredRecord, setAside } from '../../common/StoredRecord';
import { assign, system } from '../../engine';
import { LotteryType } from './LotteryConf';

/** One of the prizes that are on show. */
export interface LotteryItem {
  type: LotteryType;
  count: number;
  /** The merge item. */
  id?: string;
}

/** Prizes on show at a time. */
export const SLOTS = 10;

interface LotterySaveRecord {
  /** When the prizes were chosen, in milliseconds of the device clock; 0 is never. */
  lastDate: number;
  items: LotteryItem[];
  /** The slots drawn, counted from 1, in their order. */
  getIds: number[];
}

const newRecord = (): LotterySaveRecord => ({ lastDate: 0, items: [], getIds: [] });

/** The prizes of the capsule machine, and which of them the player has drawn. */
export class LotteryData {
  private static instance?: LotteryData;

  readonly SIGN = 'Lottery_data';
  /** Seconds until there are new prizes. */
  readonly cdTime = 8 * 60 * 60;
  private record!: StoredRecord<LotterySaveRecord>;

  static get Instance() {
    if (!this.instance) {
      this.instance = new LotteryData();
      this.instance.initData();
    }
    return this.instance;
  }

  initData() {
    this.record = new StoredRecord(this.SIGN, newRecord());
    const { items, getIds } = this.data;
    const isWhole = items.length <= SLOTS && items.every(isPrize);
    if (isWhole && getIds.every((slot) => slot >= 1 && slot <= items.length)) return;
    setAside(this.SIGN, JSON.stringify(this.data));
    assign(this.data, newRecord());
  }

  saveData() {
    this.record.save();
  }

  get data() {
    return this.record.data;
  }

  getLastTime() {
    return this.data.lastDate;
  }

  setLastTime() {
    this.set({ lastDate: system.now() });
  }

  /** Seconds until the next prizes; 0 when they are due. */
  getRemainTime() {
    return Math.max(0, this.cdTime - secondsSince(this.getLastTime()));
  }

  getItems() {
    return this.data.items;
  }

  setItems(items: LotteryItem[]) {
    this.set({ items });
  }

  isItemGot(slot: number) {
    return this.getGotIds().includes(slot);
  }

  setItemGot(slot: number) {
    if (!this.isItemGot(slot)) this.setGotIds([...this.getGotIds(), slot]);
  }

  getGotIds() {
    return this.data.getIds;
  }

  setGotIds(getIds: number[]) {
    this.set({ getIds });
  }

  private set(change: Partial<LotterySaveRecord>) {
    Object.assign(this.data, change);
    this.saveData();
  }
}

function isPrize(item?: Partial<LotteryItem>) {
  if (!item || typeof item.count !== 'number' || !(item.type! in LotteryType)) return false;
  return item.type !== LotteryType.CombieItem || typeof item.id === 'string';
}
