import { KXInterface } from '../../common/KXInterface';
import { PlatformTool } from '../../common/PlatformTool';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Node, type Point, SCREEN_RESIZED } from '../../engine';
import { Tools } from '../../tools/Tools';
import { fitCanvas } from '../common/fitCanvas';
import { pressed } from '../common/pressed';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import { TopInfo, TopInfoType } from '../UI/TopInfo';
import { flyAway, itemNode } from './board/flight';
import type { CombieGame } from './CombieGame';
import { CombieAwardType } from './CombieItemInfo';
import { dailyGoodsLeft, dailyItemLeft } from './rules/shop';
import type { DoubleAwardBox } from './ui/DoubleAwardBox';
import type { HeartBox } from './ui/HeartBox';
import type { ItemBar } from './ui/ItemBar';
import type { MergeGuide } from './ui/MergeGuide';
import type { OrderList } from './ui/OrderList';
import type { StorageStrip } from './ui/StorageStrip';

/** A phone's own buttons may lie over so much of the screen's top, and the game keeps some distance from them. */
const UNDER_MENU = 50;
/** Beyond this shape there is room for them anyway. */
const LONG_SCREEN = 1400 / 750;
/** A recording must be this long to be shared. */
const SHORTEST_RECORDING = 15;

/** Where awards fly on the currency bar. */
const slots: Partial<Record<CombieAwardType, TopInfoType>> = {
  [CombieAwardType.Energy]: TopInfoType.Energy,
  [CombieAwardType.Gold]: TopInfoType.Gold,
  [CombieAwardType.Diamond]: TopInfoType.Diamond,
  [CombieAwardType.Ex]: TopInfoType.Ex,
  [CombieAwardType.InfinityEnergy]: TopInfoType.Energy,
};
/** These fly as what they are; the others as icons of their slot. */
const fliesItself = [CombieAwardType.Ex, CombieAwardType.InfinityEnergy];

/** What lies around the merge board. Its parts are components of their own; here they meet. */
export class CombieUI extends Component {
  combieGame!: CombieGame;
  itemBar!: ItemBar;
  orders!: OrderList;
  storage!: StorageStrip;
  guide!: MergeGuide;
  doubleAwardBox!: DoubleAwardBox;
  heartBox!: HeartBox;
  /** The red dot of the shop button. */
  storeTip!: Node;
  /** Gives the parts their places in the height that there is. */
  placeParts!: (height: number) => void;
  /** What the parts need. */
  leastHeight = 0;
  /** Shows a button that opens the share box, for trying it out. */
  isTestShare = false;
  private recordTime = 0;

  onLoad() {
    this.listen('set_storeTip', this.setStoreTip);
    this.listen('onShareClose', this.onRecieveCloseShare);
    this.listen(SCREEN_RESIZED, this.adaptScreen);
    // The guide may point at things with the first start hook.
    this.adaptScreen();
  }

  start() {
    TopInfo.Instance!.node.find('New Button')!.active = this.isTestShare;
    this.itemBar.setItemInfo();
    this.storage.initStorageSv();
    this.heartBox.level.text = GamePersonData.Instance.GetGameLevel();
    this.orders.refreshStars();
    // Something free waits there each day.
    this.setStoreTip(dailyGoodsLeft() <= 0 || dailyItemLeft(1) > 0);
    this.scheduleOnce(() => this.orders.refreshLevelAward());
  }

  update(seconds: number) {
    this.recordTime += seconds;
  }

  /** The scene becomes smaller where it would not find room otherwise. */
  private adaptScreen() {
    const { width, height } = PlatformTool.WinSize;
    const reserve = Tools.getWxMenuButtonTop(2) + UNDER_MENU;
    const isShort = !PlatformTool.IsPad && (height - reserve) / width <= LONG_SCREEN;
    const design = Math.max(this.leastHeight, isShort ? height + reserve : height);
    fitCanvas(this.node.parent!, design);
    this.placeParts(design);
  }

  // Awards

  showDoubleAwardBox(id: string, amount: number, onChosen: (times: 1 | 2) => void) {
    this.doubleAwardBox.showDoubleAwardBox(id, amount, onChosen);
  }

  /** Flies an award that has been paid from a point of the scene to where it belongs. */
  getAward(kind: CombieAwardType, from: Point, amount: number, count = 1, id = '') {
    if (kind === CombieAwardType.Heart) return this.flyHeart(id, from, amount);
    const slot = slots[kind];
    if (!slot) return;
    const isItself = fliesItself.includes(kind);
    TopInfo.Instance?.getAward(slot, isItself ? itemNode(id, from) : from, 0.5, isItself ? 1 : count);
  }

  private flyHeart(id: string, from: Point, amount: number) {
    const start = this.node.toLocal(from);
    const end = Tools.convertNodeToNode(this.heartBox.node, this.node);
    const seconds = flyAway(this.node.add(itemNode(id, start)), end);
    this.heartBox.showHeartBox(seconds, amount);
  }

  // Buttons

  onClick_storeBtn() {
    pressed('42055');
    PageMgr.Instance.ShowCombieStoreBox();
  }

  /** Back to the chapter; a recording that is long enough is offered for sharing first. */
  onClick_quit() {
    pressed('42034');
    if (!GameData.Instance.GetSupportShare()) return this.onRecieveCloseShare();
    KXInterface.StopRecord();
    if (this.recordTime < SHORTEST_RECORDING) this.onRecieveCloseShare();
    else PageMgr.Instance.ShowVideoPage(GamePersonData.Instance.tempHeartSprite);
  }

  private onRecieveCloseShare() {
    ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
  }

  private setStoreTip(isShown: boolean) {
    this.storeTip.active = isShown;
  }
}
