import { SaveMgr } from '../../cloud/SaveMgr';
import { BIManager } from '../../common/BIManager';
import { copConfig } from '../../common/CopConfig';
import { gameClock, pastTime } from '../../common/gameClock';
import { StoredRecord } from '../../common/StoredRecord';
import { readNumber } from '../../common/storedNumber';
import { assign, events, system } from '../../engine';
import { Tools } from '../../tools/Tools';
import { CombieConfData } from './CombieConfData';
import { type Cell, type CombieItemInfo, CombieItemType } from './CombieItemInfo';
import type { ShareItemInfo } from './ShareItemInfo';

const DAY = 24 * 60 * 60 * 1000;
/** Energy grows back up to this. */
export const maxEnergy = 100;
const OFFERS = 6;
const SHARE_ITEMS = 6;
/** So many of the first stars ever gained are reported, each once. */
const REPORTED_STARS = 15;

const now = () => gameClock.getDate();
const noonOf = (date: Date) => new Date(date).setHours(12, 0, 0, 0);

/** Times are milliseconds of the game clock; 0 stands for never. */
const newPlayer = () => ({
  /** The first board has been laid. */
  isInit: false,
  level: 1,
  /** Experience toward the next level. */
  ex: 0,
  /** Items that wait for a place on the board, oldest first. */
  levelAwards: [] as string[],
  /** Stars. */
  startCount: copConfig.defaultStarNum,
  energyCount: maxEnergy,
  /** Since when energy grows back. */
  energyTime: 0,
  /** Merges made. */
  combieCount: 0,
  /** Energy bought with diamonds since a noon; its price rises until the next day's. */
  diamondEnergyCount: 0,
  /** Stars ever gained. */
  starGet: 0,
  /** The board, row by row from the top. */
  combieItems: [] as Cell[],
  storageItems: [] as CombieItemInfo[],
  storageCount: 5,
  /** The orders on show, the next one to come, and those handed in. */
  currMissionIds: [] as number[],
  nextMissionId: 1,
  achieveMissions: [] as number[],
  /** Items that have stood on the board, and those of them that have paid their diamonds. */
  unlockIds: [] as string[],
  unlockAwardGotIds: [] as string[],
  /** Unlimited energy: its start, and its length in seconds. */
  lastInfinityDate: 0,
  infinityTime: 0,
  guideProgress: 0,
  isGotHeart: 0,
  guideStorageCount: 0,
  guideClickAcc: 0,
  // The shop
  lastVideoDiamondDate: 0,
  lastStoreItemDate: 0,
  lastStoreDailyDate: 0,
  storeDiamondVideoCount: [0, 0, 0],
  /** The offers, as places in the shop's list. */
  storeItemIdArr: [] as number[],
  storeItemBuyCount: [] as number[],
  storeDailyBuyCount: [] as number[],
  // Sharing
  shareItems: [] as ShareItemInfo[],
  selfShareId: 0,
  shareDiamondGot: 0,
  lastShareTime: 0,
  diamondEnergyDate: 0,
  /** Gifts of the story that have been earned but not taken yet. */
  giftsDue: [] as number[],
  /** Tasks that videos have paid for, but which could not begin when the videos ended. */
  freeTasks: 0,
});

/** The merge game's saved state, with the stars that every story task costs. */
export class CombieGameData {
  private static instance?: CombieGameData;

  private readonly record = new StoredRecord('CombieGame_data', newPlayer());

  static get Instance() {
    this.instance ??= new CombieGameData();
    return this.instance;
  }

  constructor() {
    if (this.record.isNew) this.save();
    // These begin at 1.
    for (const field of ['level', 'nextMissionId'] as const) this.data[field] = Math.max(1, this.data[field]);
    // Without a start it would never grow back.
    if (this.data.energyCount < maxEnergy && !this.data.energyTime) this.setEnergyTime(now().getTime());
    // Earlier versions kept them outside of what goes to the cloud.
    const freeTasks = readNumber('FreeTasks');
    system.store.removeItem('FreeTasks');
    if (freeTasks) this.addFreeTasks(freeTasks);
    // Nobody can tell any more what an item without an id was.
    const isItem = (item: Cell) => typeof item?.id === 'string';
    this.data.combieItems = this.data.combieItems.map((item) => (isItem(item) ? item : null));
    this.data.storageItems = this.data.storageItems.filter(isItem);
  }

  /** Writes the whole record. For changes made in its lists; setters do it themselves. */
  save() {
    this.record.save();
  }

  private get data() {
    return this.record.data;
  }

  private set(change: Partial<ReturnType<typeof newPlayer>>) {
    Object.assign(this.data, change);
    this.save();
  }

  /** When a time began. If the clock has been set back since, it begins now: nobody waits for days. */
  private begun(field: 'energyTime' | 'lastInfinityDate' | 'lastStoreItemDate' | 'lastStoreDailyDate') {
    return pastTime(this.data[field], (time) => this.set({ [field]: time }));
  }

  // Stars, energy, experience

  getStarCount() {
    return this.data.startCount;
  }

  /** Adds stars, or takes them if there are enough. Returns what the count would be, also if nothing was taken. */
  setStarCount(delta: number) {
    const count = this.getStarCount() + delta;
    if (count < 0) return count;
    const before = this.data.starGet;
    this.set({ startCount: count, starGet: before + Math.max(delta, 0) });
    for (let star = before + 1; star <= Math.min(this.data.starGet, REPORTED_STARS); star++)
      BIManager.Instance.BICommonEvent(40000 + star);
    return count;
  }

  getEnergy() {
    return this.data.energyCount;
  }

  /** Adds energy, or takes it if there is enough. Returns what there would be, also if nothing was taken. */
  setEnergy(delta: number) {
    const energy = this.getEnergy() + delta;
    if (energy >= 0) {
      this.data.energyCount = energy;
      if (energy === maxEnergy - 1 && delta < 0) this.data.energyTime = now().getTime();
    }
    events.emit('onEnergyChange');
    this.save();
    return energy;
  }

  getEnergyTime() {
    return this.begun('energyTime');
  }

  setEnergyTime(time: number) {
    this.set({ energyTime: time });
  }

  getInfinityDate() {
    return this.begun('lastInfinityDate');
  }

  setInfinityDate(time: number) {
    this.set({ lastInfinityDate: time });
  }

  getInfinityTime() {
    return this.data.infinityTime;
  }

  setInfinityTime(seconds: number) {
    this.set({ infinityTime: seconds });
  }

  /** Purchases since the period's noon. The first question after a period's end begins the next one. */
  getDiamondEnergyCount() {
    const time = now();
    if (!this.data.diamondEnergyDate || time.getTime() - this.data.diamondEnergyDate >= DAY)
      assign(this.data, { diamondEnergyDate: noonOf(time), diamondEnergyCount: 0 });
    // Only a clock that was set back leaves a later noon.
    this.data.diamondEnergyDate = Math.min(this.data.diamondEnergyDate, noonOf(time));
    return this.data.diamondEnergyCount;
  }

  /** In diamonds, for 100 energy. */
  getDiamondEnergyPrice() {
    return 10 * 2 ** this.getDiamondEnergyCount();
  }

  addDiamondEnergyCount() {
    this.set({ diamondEnergyCount: this.getDiamondEnergyCount() + 1 });
  }

  getEx() {
    return this.data.ex;
  }

  setEx(delta: number) {
    this.set({ ex: this.data.ex + delta });
  }

  getLevel() {
    return this.data.level;
  }

  setLevel(level: number) {
    this.set({ level });
  }

  isMaxLevel() {
    return !CombieConfData.Instance.getCombieLevelInfo(this.getLevel());
  }

  /** Rises one level if there is enough experience. Returns the two items that this pays, or none. */
  upgrade() {
    const { ex, level, levelAwards } = this.data;
    const next = CombieConfData.Instance.getCombieLevelInfo(level + 1);
    const award = next && ex >= next.ex ? next.award : [];
    if (award.length) this.set({ ex: ex - next!.ex, level: level + 1, levelAwards: [...levelAwards, ...award] });
    return [...award];
  }

  /** The oldest item that waits for a place on the board. Taking it removes it from the queue. */
  getLevelAward(take = false): string | undefined {
    const [oldest, ...rest] = this.data.levelAwards;
    if (take && oldest) this.set({ levelAwards: rest });
    return oldest;
  }

  addLevelAward(id: string) {
    this.set({ levelAwards: [...this.data.levelAwards, id] });
  }

  getGiftsDue() {
    return this.data.giftsDue;
  }

  setGiftsDue(gifts: number[]) {
    this.set({ giftsDue: gifts });
  }

  getFreeTasks() {
    return this.data.freeTasks;
  }

  addFreeTasks(amount: number) {
    this.set({ freeTasks: this.data.freeTasks + amount });
  }

  // Board and storage. Whoever asks for a list gets the record's own.

  isInit() {
    return this.data.isInit;
  }

  setInit() {
    this.set({ isInit: true });
  }

  getCombieItems() {
    return this.data.combieItems;
  }

  setCombieItems(items: Cell[]) {
    this.set({ combieItems: items });
  }

  getStorageItems() {
    return this.data.storageItems;
  }

  setStorageItems(items: CombieItemInfo[]) {
    this.set({ storageItems: items });
  }

  getStorageCount() {
    return this.data.storageCount;
  }

  addStorageCount(slots = 1) {
    this.set({ storageCount: this.data.storageCount + slots });
    return this.data.storageCount;
  }

  /** The cells with such an item, neither in a bubble nor under a cobweb. */
  searchNormalCombieItem(id: string) {
    return this.data.combieItems.flatMap((item, cell) =>
      item?.id === id && item.type === CombieItemType.Normal ? [cell] : [],
    );
  }

  checkItemById(id: string) {
    return this.searchNormalCombieItem(id).length > 0 || this.slotOf(id) >= 0;
  }

  /** Takes an item from the board, or else from storage. The award that follows saves the record. */
  deleteItemById(id: string) {
    const [cell] = this.searchNormalCombieItem(id);
    if (cell !== undefined) {
      this.data.combieItems[cell] = null;
      events.emit('delete_combieItem', cell);
      return;
    }
    const slot = this.slotOf(id);
    if (slot < 0) return;
    this.data.storageItems.splice(slot, 1);
    events.emit('delete_storageItem', slot);
  }

  private slotOf(id: string) {
    return this.data.storageItems.slice(0, this.data.storageCount).findIndex((item) => item.id === id);
  }

  /** Whether the item has ever stood on the board. */
  itemUnlock(id: string) {
    return this.data.unlockIds.includes(id);
  }

  setItemUnlock(id: string) {
    if (!this.itemUnlock(id)) this.set({ unlockIds: [...this.data.unlockIds, id] });
  }

  itemUnlockAwardGot(id: string) {
    return this.data.unlockAwardGotIds.includes(id);
  }

  setItemUnlockAwardGot(id: string) {
    if (!this.itemUnlockAwardGot(id)) this.set({ unlockAwardGotIds: [...this.data.unlockAwardGotIds, id] });
  }

  getCombieCount() {
    return this.data.combieCount;
  }

  setCombieCount(delta: number) {
    const count = this.data.combieCount + delta;
    if (count >= 0) this.set({ combieCount: count });
    return this.data.combieCount;
  }

  // Orders

  getMissionIds() {
    return this.data.currMissionIds;
  }

  setMissionIds(orders: number[]) {
    this.set({ currMissionIds: orders });
  }

  getNextMission() {
    return this.data.nextMissionId;
  }

  addNextMission() {
    this.set({ nextMissionId: this.data.nextMissionId + 1 });
  }

  missionAchieved(order: number) {
    return this.data.achieveMissions.includes(order);
  }

  setMissionAchieved(order: number) {
    if (!this.missionAchieved(order)) this.set({ achieveMissions: [...this.data.achieveMissions, order] });
  }

  // Guides

  getGuideProgress() {
    return this.data.guideProgress;
  }

  addGuideProgress() {
    this.set({ guideProgress: this.data.guideProgress + 1 });
    return this.data.guideProgress;
  }

  restartGuide() {
    this.set({ guideProgress: 0 });
  }

  isGotHeart() {
    return this.data.isGotHeart === 1;
  }

  setGotHeart() {
    this.set({ isGotHeart: 1 });
  }

  getGuideStorageCount() {
    return this.data.guideStorageCount;
  }

  addGuideStorageCount() {
    this.set({ guideStorageCount: this.data.guideStorageCount + 1 });
    return this.data.guideStorageCount;
  }

  isGuideAcc() {
    return this.data.guideClickAcc === 1;
  }

  setGuideAcc() {
    this.set({ guideClickAcc: 1 });
  }

  // Shop. Rows, offers and daily goods count from 1.

  getLastStoreItemDate() {
    return this.begun('lastStoreItemDate');
  }

  setLastStoreDate(time: number) {
    this.set({ lastStoreItemDate: time });
  }

  getLastStoreDailyDate() {
    return this.begun('lastStoreDailyDate');
  }

  setLastStoreDailyDate(time: number) {
    this.set({ lastStoreDailyDate: time });
  }

  getLastVideoDiamondTime() {
    return this.data.lastVideoDiamondDate;
  }

  setLastVideoDiamondTime(time: number) {
    this.set({ lastVideoDiamondDate: time });
  }

  getStoreDiamondVideoCount(row: number) {
    return this.data.storeDiamondVideoCount[row - 1] ?? 0;
  }

  setStoreDiamondVideoCount(row: number, count: number) {
    this.data.storeDiamondVideoCount[row - 1] = count;
    this.save();
  }

  /** The offer's place in the shop's list. */
  getStoreItemId(offer: number): number | undefined {
    return this.data.storeItemIdArr[offer - 1];
  }

  getStoreItemBuyCount(offer: number) {
    return this.data.storeItemBuyCount[offer - 1] ?? 0;
  }

  setStoreItemBuyCount(offer: number, count: number) {
    this.data.storeItemBuyCount[offer - 1] = count;
    this.save();
  }

  getStoreDailyBuyCount(goods: number) {
    return this.data.storeDailyBuyCount[goods - 1] ?? 0;
  }

  setStoreDailyBuyCount(goods: number, count: number) {
    this.data.storeDailyBuyCount[goods - 1] = count;
    this.save();
  }

  /** Draws new offers. None of the first three comes again at once. */
  refreshStoreItems() {
    const shown = this.data.storeItemIdArr.slice(0, 3);
    const all = CombieConfData.Instance.getCombieStoreItems().map(({ prop }, index) => ({ prop, index }));
    const candidates = all.filter(({ index }) => !shown.includes(index));
    const drawn = Tools.randomArrFromProperty(
      candidates.map(({ prop }) => prop),
      OFFERS,
    );
    this.set({
      lastStoreItemDate: now().getTime(),
      storeItemBuyCount: Array(OFFERS).fill(0),
      storeItemIdArr: drawn.map((place) => candidates[place].index),
    });
  }

  refreshStoreDailyItems() {
    this.set({ lastStoreDailyDate: now().getTime(), storeDailyBuyCount: [0, 0, 0, 0] });
  }

  // Sharing

  /** Six slots; one without a reward is empty. */
  getShareItems(): (ShareItemInfo | undefined)[] {
    return Array.from({ length: SHARE_ITEMS }, (_, slot) => this.data.shareItems[slot]);
  }

  setShareItems(items: ShareItemInfo[]) {
    this.set({ shareItems: items });
  }

  refreshShareItems() {
    const all = CombieConfData.Instance.getShareItems();
    const drawn = Tools.randomArrFromProperty(
      all.map(() => 1),
      SHARE_ITEMS,
    );
    this.setShareItems(drawn.map((index) => all[index]));
    SaveMgr.Instance.SaveData();
  }

  /** Seconds until the share rewards change. They change at noon, or when somebody asks after it. */
  getShareRemainSeconds(onRefresh?: () => void) {
    const time = now();
    const passed = time.getTime() - this.data.lastShareTime;
    if (this.data.lastShareTime && passed >= 0 && passed <= DAY) return (DAY - passed) / 1000;
    const noon = new Date(noonOf(time));
    if (noon > time) noon.setDate(noon.getDate() - 1);
    this.data.lastShareTime = noon.getTime();
    this.refreshShareItems();
    onRefresh?.();
    return Math.ceil((DAY - (time.getTime() - noon.getTime())) / 1000);
  }

  getSelfShareId() {
    return this.data.selfShareId;
  }

  setSelfShareId(slot: number) {
    this.set({ selfShareId: slot });
  }

  isGotShareDiamond() {
    return this.data.shareDiamondGot === 1;
  }

  setGotShareDiamond() {
    this.set({ shareDiamondGot: 1 });
  }
}
