import { CloudManager } from '../../cloud/CloudManager';
import { AdsManager } from '../../common/AdsManager';
import { AudioManager, type SoundName } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { KXInterface } from '../../common/KXInterface';
import { Component, isOver, type Node, type Point } from '../../engine';
import { pushFrom, shiver } from '../../tools/shiver';
import type { EffectPool } from '../common/EffectPool';
import { DailyMissionData, MISSIONS } from '../daily/DailyMissionData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import { TopInfo, TopInfoType } from '../UI/TopInfo';
import type { BoardTouch } from './board/BoardTouch';
import { BUBBLE_VIDEO, type ItemView } from './board/ItemView';
import type { MergeHints } from './board/MergeHints';
import { getPosByPosId } from './board/places';
import { CombieConfData, CombieProduceType } from './CombieConfData';
import { CombieGameData } from './CombieGameData';
import { CombieAwardType, type CombieItemInfo, CombieItemType } from './CombieItemInfo';
import type { CombieUI } from './CombieUI';
import { awardOf, canDouble, collect } from './rules/awards';
import { type Arrival, board, getEmptyPos, openBoard, placeAward } from './rules/board';
import { allowsTaps } from './rules/guide';
import { freeCobweb, isClosed, openChest, type Sale, sell, skipClock, undo } from './rules/itemActions';
import { drop, type Merge } from './rules/merging';
import { wantedItems } from './rules/orders';
import { BONUS_PAUSE, passClocks, produce } from './rules/producing';
import { dropStored, store, takeOut } from './rules/storage';

/** How far a merge is felt, and how far it pushes what lies beside it. */
const SHOCK = { push: 12, reach: 210 };
const PAGE = '2007';
/** The host records for five minutes. */
const RECORDING = 298;
/** Clocks count minutes, so they are looked at a few times a second. */
const CLOCK_SECONDS = 0.2;
/** There is a sound for each merged level up to this one. */
const LAST_COMBO = 9;
const MOST_ICONS = 5;
const LEVEL_FOR_MISSIONS = 6;

const sound = (name: SoundName) => AudioManager.Instance.playSound(name);
const levelOf = (id: string) => CombieConfData.Instance.getCombieLevel(id);

/**
 * The merge board. The rules change the record, save it and pay at once; this component then shows what has become of
 * it. So whatever is pressed while things still move, the record is right.
 */
export class CombieGame extends Component {
  /** The board: takes the touches and holds the items. */
  items!: Node;
  /** The frame around it. */
  box!: Node;
  chooseIcon!: Node;
  /** Takes items that are dropped into storage. */
  storageRange!: Node;
  /** One for each cell. */
  views: ItemView[] = [];
  touch!: BoardTouch;
  hints!: MergeHints;
  createEff!: EffectPool;
  upgradeEff!: EffectPool;
  combieUI!: CombieUI;

  canDrag = true;
  currSelectPos?: number;
  /** Seconds until a producer may give a bonus, and until an award may be offered again. */
  private createCd = 0;
  private getBoxCdCounter = 0;
  private sinceClocks = 0;
  private sale?: Sale;
  /** Items that the day's missions asked for when the scene or the day began. */
  private dailyMissions = new Set<string>();

  onLoad() {
    this.listen('delete_combieItem', this.onItemDeleted);
    this.listen('combie_upgrade', this.checkDailyMission);
    this.listen('new_dailyMissions', this.onNewMissions);
  }

  start() {
    if (GameData.Instance.GetSupportShare()) {
      KXInterface.StartRecord();
      this.scheduleOnce(KXInterface.StopRecord, RECORDING);
    }
    openBoard();
    DailyMissionData.Instance.lookAtDay();
    this.readMissions();
    for (const view of this.views) view.show(board()[view.cell]);
    this.combieUI.orders.initMission();
    this.updateItems();
    this.combieUI.guide.initGuide();
    this.onItemChanged();
    this.hints.onStartTip();
    BIManager.Instance.BILeveldata(PointType.levelStart, PAGE, false);
    AudioManager.Instance.playBg('bgm_game', 0.22);
  }

  update(seconds: number) {
    this.createCd = Math.max(0, this.createCd - seconds);
    this.getBoxCdCounter = Math.max(0, this.getBoxCdCounter - seconds);
    this.sinceClocks += seconds;
    if (this.sinceClocks >= CLOCK_SECONDS && !CloudManager.Instance.IsSyncingTime) this.updateItems();
  }

  onDestroy() {
    PageMgr.Instance.DestroyAllObj();
    BIManager.Instance.BILeveldata(PointType.levelComplete, PAGE, false);
  }

  /** The upper edge of the board's frame in the space of this component. */
  getBoxTop() {
    return this.node.toLocal(this.box.toWorld({ x: 0, y: this.box.height / 2 })).y;
  }

  getSelectItem(): CombieItemInfo | undefined {
    return (this.currSelectPos !== undefined && board()[this.currSelectPos]) || undefined;
  }

  chooseItem(cell: number) {
    this.currSelectPos = cell;
    const { x, y } = getPosByPosId(cell);
    this.chooseIcon.active = true;
    this.chooseIcon.setPosition(x, y);
    this.combieUI.itemBar.setItemInfo(cell);
  }

  unChooseItem() {
    this.currSelectPos = undefined;
    this.chooseIcon.active = false;
    this.combieUI.itemBar.setItemInfo();
  }

  // What the finger does

  tapItem(cell: number) {
    const view = this.views[cell];
    const isSelected = cell === this.currSelectPos;
    const isBubble = view.item?.type === CombieItemType.Bubble;
    if (!isSelected) this.chooseItem(cell);
    if (view.item?.type !== CombieItemType.Lock) {
      view.click();
      if (isBubble) this.openBubble(view.item!);
      else if (isSelected && allowsTaps()) this.use(cell);
    }
    this.hints.onStartTip();
  }

  dropItem(from: number, to: number) {
    const result = drop(from, to);
    if (result.kind === 'merged') this.showMerge(from, to, result.merge);
    else if (result.kind === 'swapped' || result.kind === 'moved') this.exchange(from, to);
    else this.returnItem(from);
    if (result.kind !== 'returned') this.chooseItem(to);
  }

  /** An item was let go beside the board, perhaps over the storage. */
  dropOutside(cell: number, point: Point) {
    const { guide, storage } = this.combieUI;
    const isStored = isOver(this.storageRange, point) && this.views[cell].item?.type === CombieItemType.Normal;
    if (!isStored || guide.isGuide) return this.returnItem(cell);
    const slot = store(cell, storage.getStoragePosId(point));
    if (slot === undefined) {
      sound('button');
      storage.storageFullTip();
      return this.returnItem(cell);
    }
    sound('drop');
    this.views[cell].show(null);
    storage.createStorageSvItem(slot);
    this.unChooseItem();
    this.onItemChanged();
    this.hints.onStartTip();
  }

  returnItem(cell: number) {
    this.views[cell].goHome(() => this.hints.onStartTip());
  }

  /** Two views change places with their items. */
  private exchange(from: number, to: number) {
    const { views } = this;
    [views[from], views[to]] = [views[to], views[from]];
    for (const cell of [from, to]) views[cell].moveTo(cell);
    if (views[from].item) views[from].goHome();
    this.returnItem(to);
  }

  private showMerge(from: number, to: number, merge: Merge) {
    const { guide } = this.combieUI;
    const { item, extras, isFirstHeart, isGuided } = merge;
    this.views[from].show(null);
    this.views[to].show(item);
    this.views[to].pop(0.3);
    this.upgradeEff.play(getPosByPosId(to));
    this.shake(to);
    sound(`combo${Math.min(levelOf(item.id), LAST_COMBO)}` as SoundName);
    if (isGuided) guide.onMerge();
    for (const extra of extras) {
      const isHeart = isFirstHeart && extra.item.id.startsWith(CombieAwardType.Heart);
      this.createItem(extra, getPosByPosId(to), isHeart ? guide.awaitHeart(extra.cell) : undefined);
    }
    this.onItemChanged();
    this.hints.onStartTip();
  }

  /** The neighbours of a cell feel what happens there. */
  private shake(cell: number) {
    for (const { node, home, item, isAway } of this.views) {
      const way = item && !isAway && pushFrom(getPosByPosId(cell), home, SHOCK.push, SHOCK.reach);
      if (way) shiver(node, home, way);
    }
  }

  /** Shows an item that has come onto the board: it hops in from a point of the board, or pops up in its cell. */
  createItem({ cell, item }: Arrival, from?: Point, onArrival?: () => void) {
    const view = this.views[cell];
    const home = getPosByPosId(cell);
    view.show(item);
    if (from) view.flyFrom(from, () => this.createEff.play(home), onArrival);
    else view.pop();
    if (getEmptyPos() === undefined) this.combieUI.guide.hintAtStorage();
  }

  // Items that do something

  private use(cell: number) {
    const { id } = board()[cell]!;
    const type = CombieConfData.Instance.getCombieConfInfo(id)?.type;
    if (type !== CombieProduceType.AwardProduce) return this.useProducer(cell);
    const item = board()[cell]!;
    if (!canDouble(id)) this.collectItem(item, 1, true);
    else this.combieUI.showDoubleAwardBox(id, awardOf(id).amount, (times) => this.collectItem(item, times));
  }

  private useProducer(cell: number) {
    const { kind, made, isGone, bonus, isBonusDrawn, isGuided } = produce(cell, !this.createCd);
    if (isBonusDrawn) this.createCd = BONUS_PAUSE;
    if (kind === 'noEnergy') PageMgr.Instance.ShowEnergyBox(true);
    if (kind === 'full' || kind === 'empty') this.refuse(cell, kind);
    const place = getPosByPosId(cell);
    if (made) {
      sound('drop');
      if (isGone) this.unChooseItem();
      this.createItem(made, made.cell === cell ? undefined : place);
      TopInfo.Instance?.refreshTopInfo(TopInfoType.Energy);
    }
    if (bonus) this.createItem(bonus, place);
    if (isGuided) this.combieUI.guide.onProduce();
    if (made || bonus) this.onItemChanged();
  }

  /** No room is a knock against a wall; nothing left is a sigh. */
  private refuse(cell: number, why: 'full' | 'empty') {
    const { guide } = this.combieUI;
    if (why === 'full') {
      sound('blockput');
      this.views[cell].shake();
      guide.tellFull();
    } else {
      sound('put1');
      this.views[cell].sag();
      const isChest = isClosed(board()[cell]!);
      guide.tell(isChest ? '先打开宝箱，才能取出里面的物品。' : '还在恢复中，等一会儿再来取吧。');
    }
  }

  /** The item may have gone while the player was asked or watched a video. */
  private collectItem(item: CombieItemInfo, times: 1 | 2, mayOfferMore = false) {
    const cell = board().indexOf(item);
    const award = collect(cell, times);
    if (!award) return;
    const { kind, amount } = award;
    const view = this.views[cell];
    const place = view.node.toWorld();
    view.show(null);
    const name = collectSounds[kind];
    if (name) sound(name);
    this.combieUI.getAward(kind, place, amount, Math.min(amount, MOST_ICONS), item.id);
    if (kind === CombieAwardType.AccTime) this.showSkippedClocks();
    this.unChooseItem();
    this.onItemChanged();
    this.hints.onStartTip();
    if (!mayOfferMore || !offeredAgain.includes(kind) || this.getBoxCdCounter) return;
    GameData.Instance.ShowGetPage(kind, amount);
    this.getBoxCdCounter = GameData.Instance.GetCopConfig().gxhdInterval;
  }

  private showSkippedClocks() {
    this.hints.onStopTip();
    for (const view of this.views) if (view.item?.lastTime && !view.isAway) view.pulse();
    this.updateItems();
  }

  private openBubble(item: CombieItemInfo) {
    AdsManager.Instance?.playAd(BUBBLE_VIDEO, () => this.accItem(item, true));
  }

  /** Lets all clocks go on: producers fill, bubbles open. */
  updateItems() {
    this.sinceClocks = 0;
    const pass = passClocks();
    for (const { bubble, cell, item } of pass.opened) {
      sound('block14');
      const { x, y } = this.views[bubble].node;
      this.touch.drop(bubble);
      this.views[bubble].show(null);
      if (this.currSelectPos === bubble) this.unChooseItem();
      this.createItem({ cell, item }, { x, y }, () => this.hints.onStartTip());
    }
    if (pass.opened.length) this.onItemChanged();
    for (const view of this.views) view.refresh();
    this.combieUI.itemBar.showClock(this.getSelectItem());
  }

  // The buttons of the item bar

  soldItem() {
    const cell = this.currSelectPos;
    const sale = cell === undefined ? undefined : sell(cell);
    if (!sale) return false;
    sound('jem');
    this.sale = sale;
    const view = this.views[sale.cell];
    this.combieUI.getAward(CombieAwardType.Gold, view.node.toWorld(), sale.price, sale.price > 1 ? 3 : 1);
    view.show(null);
    this.unChooseItem();
    this.onItemChanged();
    this.hints.onStartTip();
    return true;
  }

  /** Undoes the last sale, if a cell is free and the gold is still there. Otherwise the player learns what is missing. */
  revocation() {
    const { sale } = this;
    if (!sale) return;
    if (getEmptyPos() === undefined) return this.combieUI.guide.tellFull();
    const cell = undo(sale);
    if (cell === undefined) return PageMgr.Instance.ShowADGoldPage();
    this.sale = undefined;
    this.createItem({ cell, item: board()[cell]! });
    this.chooseItem(cell);
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Gold);
    this.onItemChanged();
    this.hints.onStartTip();
  }

  /** Ends an item's clock, for diamonds or after a video. */
  accItem(item: CombieItemInfo, isFree: boolean) {
    const cell = board().indexOf(item);
    if (cell < 0) return;
    if (skipClock(cell, isFree)) {
      TopInfo.Instance?.refreshTopInfo(TopInfoType.Diamond);
      this.updateItems();
    } else if (!isFree) PageMgr.Instance.ShowCombieStoreBox();
  }

  openItem() {
    const cell = this.currSelectPos;
    if (cell === undefined || !openChest(cell)) return;
    this.views[cell].click();
    this.combieUI.itemBar.setItemInfo(cell);
    this.updateItems();
  }

  unlockItem() {
    const cell = this.currSelectPos;
    const item = cell === undefined ? undefined : freeCobweb(cell);
    if (!item) return PageMgr.Instance.ShowCombieStoreBox();
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Diamond);
    this.createItem({ cell: cell!, item });
    this.createEff.play(getPosByPosId(cell!));
    this.onItemChanged();
    this.chooseItem(cell!);
    this.hints.onStartTip();
  }

  // What comes from beside the board. Points are those of the scene.

  /** The oldest level award goes to the first free cell. */
  placeLevelAward(from: Point) {
    const arrival = placeAward();
    if (!arrival) return undefined;
    this.createItem(arrival, this.items.toLocal(from), () => this.onItemChanged());
    return arrival.item;
  }

  /** Takes an item out of storage; tells whether it has left. */
  storageOut(slot: number, from?: Point) {
    const cell = takeOut(slot);
    if (cell === undefined) return false;
    this.createItem({ cell, item: board()[cell]! }, from && this.items.toLocal(from));
    this.onItemChanged();
    this.hints.onStartTip();
    return true;
  }

  /** Drops a stored item on a cell; tells whether it has left the storage. */
  dropStored(slot: number, cell: number) {
    const result = dropStored(slot, cell);
    if (result === 'returned') return false;
    this.views[cell].show(board()[cell]);
    if (result === 'merged') {
      this.views[cell].pop(0.3);
      this.upgradeEff.play(getPosByPosId(cell));
    }
    if (this.currSelectPos === cell) this.chooseItem(cell);
    this.onItemChanged();
    this.hints.onStartTip();
    return result !== 'swapped';
  }

  /** A mission of the day has taken an item. */
  private onItemDeleted(cell: number) {
    this.clearItem(cell);
    this.onItemChanged();
    this.hints.onStartTip();
  }

  /** Clears a cell that the record has already emptied. */
  clearItem(cell: number) {
    if (this.currSelectPos === cell) this.unChooseItem();
    this.touch.drop(cell);
    this.views[cell].show(null);
  }

  /** Brings the marks on items and the orders up to date. */
  onItemChanged() {
    const wanted = wantedItems();
    let isNew = false;
    for (const { item, missionCheck } of this.views) {
      const isWanted = item?.type === CombieItemType.Normal && wanted.has(item.id);
      if (isWanted === missionCheck.active) continue;
      missionCheck.active = isWanted;
      isNew ||= isWanted;
    }
    if (isNew) sound('target');
    this.checkDailyMission();
    this.combieUI.orders.checkMission();
  }

  private readMissions() {
    const missions = DailyMissionData.Instance;
    const open = MISSIONS.filter((mission) => !missions.isMissionGot(mission));
    this.dailyMissions = new Set(open.map((mission) => missions.getMissionItem(mission)));
  }

  private onNewMissions() {
    this.readMissions();
    for (const { dailyCheck } of this.views) dailyCheck.active = false;
    this.checkDailyMission();
  }

  /** Marks what the day's missions ask for. A mark stays with its item. */
  private checkDailyMission() {
    if (CombieGameData.Instance.getLevel() < LEVEL_FOR_MISSIONS) return;
    for (const { item, dailyCheck } of this.views)
      if (item?.type === CombieItemType.Normal && this.dailyMissions.has(item.id)) dailyCheck.active = true;
  }
}

const collectSounds: Partial<Record<CombieAwardType, SoundName>> = {
  [CombieAwardType.Energy]: 'drop',
  [CombieAwardType.Gold]: 'coin',
  [CombieAwardType.Diamond]: 'jem',
  [CombieAwardType.Ex]: 'fly',
  [CombieAwardType.Heart]: 'fly',
  [CombieAwardType.AccTime]: 'tool4',
};

/** Kinds that may be followed by the offer of more. */
const offeredAgain = [CombieAwardType.Gold, CombieAwardType.Energy, CombieAwardType.Heart];
