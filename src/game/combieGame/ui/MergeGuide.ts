import { BIManager, PointType } from '../../../common/BIManager';
import { Component, type Node } from '../../../engine';
import type { GuideTool } from '../../../tools/GuideTool';
import { Tools } from '../../../tools/Tools';
import type { SlidingTip } from '../../common/SlidingTip';
import { DataManager } from '../../DataMgr/DataManager';
import { PageMgr } from '../../UI/PageMgr';
import type { TaskPageUI } from '../../UI/TaskPageUI';
import { TopInfo } from '../../UI/TopInfo';
import { CombieConfData } from '../CombieConfData';
import { CombieExBox } from '../CombieExBox';
import type { CombieGame } from '../CombieGame';
import { CombieGameData } from '../CombieGameData';
import { type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { board, getEmptyPos } from '../rules/board';
import { GuideStep, guideAward, guidePair, guideProducer, guideStep } from '../rules/guide';
import type { OrderList } from './OrderList';
import type { Pointer } from './Pointer';

/** The steps that follow those on the board. */
enum SceneStep {
  Deliver = 3,
  OpenTasks = 4,
  LevelUp = 5,
  PlaceAward = 6,
  OpenAward = 7,
}

const FIRST_ORDER = 1;
const STORAGE_HINTS = 2;
const LIST_SECONDS = 0.35;

const progress = () => CombieGameData.Instance.getGuideProgress();
const begin = (page: string) => BIManager.Instance.BILeveldata(PointType.levelStart, page, true);
const complete = (page: string) => BIManager.Instance.BILeveldata(PointType.levelComplete, page, true);

function isLevelDue() {
  const record = CombieGameData.Instance;
  const next = CombieConfData.Instance.getCombieLevelInfo(record.getLevel() + 1);
  return !!next && record.getEx() >= next.ex;
}

/**
 * Leads a new player through the first merges, the first order and the first level award. Each step is over when the
 * player has done what it asks for; a step that cannot be done is not shown, so that the player is never locked in.
 */
export class MergeGuide extends Component {
  combieGame!: CombieGame;
  orders!: OrderList;
  guideTool!: GuideTool;
  pointer!: Pointer;
  tip!: SlidingTip;
  /** The visit has begun with one of the first steps. Until they are over nothing goes into storage. */
  isGuide = false;
  /** What can be touched now. */
  private target?: Node;
  private waiting?: () => void;
  private isTelling = false;

  onLoad() {
    this.listen('show_exBox', this.onShowExBox);
    this.listen('combie_upgrade', this.onUpgrade);
  }

  /** The first steps leave no room for other hints, and later ones none while they are shown. */
  get isPointing() {
    return guideStep() <= SceneStep.OpenTasks || this.guideTool.mask.active;
  }

  initGuide() {
    const step = guideStep();
    if (step >= GuideStep.Finished) return;
    if (step <= SceneStep.OpenTasks) {
      this.isGuide = true;
      this.guideTool.setGuiding(true);
    }
    this.excuteGuide();
  }

  /** Shows the step that the player has come to. */
  excuteGuide() {
    if (DataManager.Instance.isGuideEnd()) return;
    const shown: Record<number, () => void> = {
      [GuideStep.MergeToolboxes]: () => this.showMerge('拖动合并两个工具箱，得到一个更高级的工具箱。', '1010'),
      [GuideStep.Produce]: () => this.showProducer(),
      [GuideStep.MergeProducts]: () => this.showMerge('合成订单需要的物品吧！', '1012'),
      [SceneStep.Deliver]: () => this.showLater(this.showOrder),
      [SceneStep.OpenTasks]: () => this.showLater(this.showTaskButton),
      [SceneStep.LevelUp]: () => this.showLater(this.showLevel),
      [SceneStep.PlaceAward]: () => this.showLater(this.showLevelAward),
      [SceneStep.OpenAward]: () => this.showPlacedAward(),
    };
    const show = shown[guideStep()];
    if (show) return show();
    this.guideTool.setGuiding(false);
    this.isGuide = false;
    this.tip.setTipBox(false);
  }

  /** Leaves only this open for touches, and perhaps a second thing. */
  private aim(target: Node, factor = 1, second?: Node) {
    this.target = target;
    // The level badge's own finger would lie in the dark.
    TopInfo.Instance?.setCanTipEx(false);
    this.guideTool.guideNode(target, false, undefined, second, [factor, 1]);
    this.orders.startTipMission();
  }

  private release() {
    TopInfo.Instance?.setCanTipEx(true);
    this.orders.startTipMission();
    this.tip.setTipBox(false);
  }

  /** Says what to do, on the board's first row: the orders above it stay in sight. */
  private explain(text: string) {
    this.tip.setTipBox(true, text, this.tip.boxTop - 50);
  }

  /** If what is to be touched goes, the way is free. */
  update() {
    if (this.isTelling && PageMgr.Instance.topPage) this.hideTip();
    const { target, guideTool } = this;
    if (!target || target.isLive || !guideTool.mask.active) return;
    guideTool.endGuide();
    this.release();
  }

  /** Waits until the lists stand still and no page lies over them. Of several steps that wait, the last one counts. */
  private showLater(show: () => void) {
    this.stopWaiting();
    this.waiting = () => {
      if (!PageMgr.Instance.topPage) return show.call(this);
      // The page has to be closed first.
      this.guideTool.block_trans.active = false;
      this.showLater(show);
    };
    this.scheduleOnce(this.waiting, LIST_SECONDS);
  }

  private stopWaiting() {
    if (this.waiting) this.unschedule(this.waiting);
  }

  // On the board

  private showMerge(text: string, page: string) {
    const [from, to] = guidePair()!.map((cell) => this.combieGame.views[cell].node);
    this.aim(from, 1, to);
    this.guideTool.changeFingerSkin(1);
    this.guideTool.fingerGuideDrag(from, to);
    this.explain(text);
    begin(page);
  }

  private showProducer() {
    const producer = this.combieGame.views[guideProducer()!].node;
    this.aim(producer);
    this.guideTool.changeFingerSkin(2);
    this.guideTool.fingerGuideClick(producer, true);
    this.explain('连续点击带闪电符号的工具箱即可取出物品。');
    begin('1011');
  }

  /** The merge that was asked for. */
  onMerge() {
    this.achieve(progress() === GuideStep.Produce ? '1010' : '1012');
    this.scheduleOnce(this.excuteGuide, 0.3);
  }

  /** The producer that was asked for has given its item. */
  onProduce() {
    this.achieve('1011');
    this.scheduleOnce(() => {
      this.excuteGuide();
      this.combieGame.hints.onStartTip();
    }, 1);
  }

  private achieve(page: string) {
    this.guideTool.guideAchieve();
    this.release();
    this.orders.missionSV.enabled = true;
    complete(page);
  }

  // The first order

  private showOrder() {
    const card = this.orders.find(FIRST_ORDER);
    if (!card?.isComplete) return this.guideTool.setGuiding(false);
    this.showButton(card.node);
    this.explain('第一个订单完成。点击完成吧！');
    begin('1013');
  }

  onDelivery() {
    if (progress() !== SceneStep.Deliver) return;
    CombieGameData.Instance.addGuideProgress();
    this.achieve('1013');
    this.scheduleOnce(this.excuteGuide, 1);
  }

  private showTaskButton() {
    // From the side, so that the new star is to be seen.
    this.showButton(this.orders.missionBtn, 1.2, this.orders.missionTip);
    this.explain('非常好！获得了改造需要的金色星星！现在点击任务吧~');
    TopInfo.Instance?.setExBtn(false);
    begin('1014');
  }

  onTaskButton() {
    if (progress() === SceneStep.OpenTasks) this.guideTool.guideAchieve();
  }

  /** The task list has opened, or there is none. */
  onTaskPage(page?: TaskPageUI) {
    if (progress() === SceneStep.LevelUp && page) return this.pointer.point(page.firstBeginBtn);
    if (progress() !== SceneStep.OpenTasks) return;
    CombieGameData.Instance.addGuideProgress();
    complete('1014');
    TopInfo.Instance?.setExBtn(true);
    this.orders.missionSV.enabled = true;
    const slot = page?.slots[0].node;
    if (!slot?.isLive) return this.guideTool.setGuiding(false);
    this.aim(slot, 1.06);
    this.guideTool.fingerGuideClick(page!.firstBeginBtn);
    this.tip.setTipBox(true, '改造行动才刚刚开始！先期待一下素人的改变吧~');
  }

  // The first level

  private showLevel() {
    const badge = TopInfo.Instance?.getExNode();
    if (!badge || !isLevelDue()) return;
    this.guideTool.setGuiding(true);
    // With the word under it.
    this.aim(badge, 1.3);
    this.guideTool.changeFingerSkin(2);
    this.guideTool.fingerGuideClick(badge);
    this.explain('经验等级条已满！');
    begin('1201');
  }

  private onShowExBox(box?: Node) {
    const button = box?.getComponent(CombieExBox)?.upgradeBtn;
    if (progress() !== SceneStep.LevelUp || !button?.isLive) return;
    this.stopWaiting();
    this.aim(button);
    this.guideTool.changeFingerSkin(1);
    this.guideTool.fingerGuideClick(button, true);
    this.tip.setTipBox(true, '点击升级，获得奖励！');
    complete('1201');
    begin('1202');
  }

  private onUpgrade() {
    if (progress() !== SceneStep.LevelUp) return;
    CombieGameData.Instance.addGuideProgress();
    this.achieve('1202');
    this.guideTool.setGuiding(false);
  }

  /** An award waits, or no longer. */
  onLevelAward() {
    if (progress() === SceneStep.PlaceAward) this.excuteGuide();
  }

  private showLevelAward() {
    if (CombieGameData.Instance.getLevelAward() !== guideAward() || getEmptyPos() === undefined) return;
    this.showButton(this.orders.exAward);
    this.explain('这是经验达成的奖励宝箱。点击放到格子上吧。');
    begin('1203');
  }

  onAwardPlaced(id: string) {
    if (progress() !== SceneStep.PlaceAward || id !== guideAward()) return;
    CombieGameData.Instance.addGuideProgress();
    this.achieve('1203');
    this.scheduleOnce(this.excuteGuide, 1.5);
  }

  private showPlacedAward() {
    const view = this.combieGame.views.find(({ item }) => item?.id === guideAward());
    if (view) this.pointer.point(view.node);
  }

  /** An item was selected: perhaps the award that the guide ends with. */
  onSelect(item: CombieItemInfo) {
    if (progress() !== SceneStep.OpenAward || item.id !== guideAward()) return;
    CombieGameData.Instance.addGuideProgress();
    this.tip.setTipBox(true, '宝箱需要一些时间来打开~打开后可以取出里面的物品~', this.tip.boxTop - 150);
    this.scheduleOnce(this.hideTip, 2);
  }

  // Hints that come once or twice

  /** The board is full. */
  hintAtStorage() {
    const record = CombieGameData.Instance;
    if (record.getGuideStorageCount() >= STORAGE_HINTS) return;
    const cell = board().findIndex((item) => item?.type === CombieItemType.Normal);
    if (cell < 0) return;
    record.addGuideStorageCount();
    const layer = this.pointer.node.parent!;
    const { views, storageRange } = this.combieGame;
    this.pointer.drag(Tools.convertNodeToNode(views[cell].node, layer), Tools.convertNodeToNode(storageRange, layer));
    this.tell('格子上的物品很多时，可以拖动物品到仓库暂存。');
  }

  /** Nothing can be touched until the first heart has landed. Returns what is to be called then. */
  awaitHeart(cell: number) {
    this.guideTool.block_trans.active = true;
    return () => {
      const heart = this.combieGame.views[cell].node;
      this.aim(heart);
      this.guideTool.changeFingerSkin(2);
      this.guideTool.fingerGuideClick(heart, true);
      this.tip.setTipBox(true, '点击获得消除游戏的体力。消除游戏过关会奖励大量的金币和宝石！');
    };
  }

  tellFull() {
    this.tell('没有空格子了！合成、出售或存进仓库吧。');
  }

  /** Says something about the board for a moment, or until a page opens over it. */
  tell(text: string) {
    this.isTelling = true;
    this.tip.setTipBox(true, text);
    this.unschedule(this.hideTip);
    this.scheduleOnce(this.hideTip, 2);
  }

  private hideTip() {
    this.isTelling = false;
    this.tip.setTipBox(false);
  }

  /** A button of the order list, which stands still meanwhile. */
  private showButton(button: Node, factor = 1, pointedAt = button) {
    this.orders.missionSV.enabled = false;
    this.aim(button, factor);
    this.guideTool.changeFingerSkin(2);
    this.guideTool.fingerGuideClick(pointedAt);
  }
}
