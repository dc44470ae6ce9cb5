import { AudioManager } from '../../../common/AudioManager';
import { BIManager } from '../../../common/BIManager';
import {
  Component,
  component,
  instantiate,
  type Label,
  type Node,
  node,
  type ParticleEffect,
  Particles,
  type Point,
  type ScrollView,
  type Sprite,
  stopTweens,
  tween,
} from '../../../engine';
import { Tools } from '../../../tools/Tools';
import { pressed } from '../../common/pressed';
import { TaskData } from '../../DataMgr/TaskData';
import { PageMgr } from '../../UI/PageMgr';
import { TaskPageUI } from '../../UI/TaskPageUI';
import { TopInfo, TopInfoType } from '../../UI/TopInfo';
import { flyAway, itemNode } from '../board/flight';
import { CombieConfData } from '../CombieConfData';
import type { CombieGame } from '../CombieGame';
import { CombieGameData } from '../CombieGameData';
import { deliver, fillOrders, keepApart, ORDERS_ON_SHOW, ownedTargets, starsFor } from '../rules/orders';
import type { MergeGuide } from './MergeGuide';
import { OrderCard } from './OrderCard';
import type { StorageStrip } from './StorageStrip';

const CUSTOMERS = 8;
const GAP = 12;
/** Seconds without a touch before the finger points at the task button. */
const HINT_DELAY = 3;

/** Stars that fly for an order, at most. */
const MOST_FLYING = 3;
/** The customer is happy. */
const thanks: ParticleEffect = {
  pictures: ['bit_heart', 'bit_star', 'bit_sparkle'],
  burst: 16,
  life: [0.5, 0.9],
  area: [110, 50],
  speed: [90, 300],
  drag: 0.6,
  gravity: 260,
  size: [0.35, 0.75],
  endSize: 0.3,
  spin: [-180, 180],
  fadeOut: 0.4,
};

/** The orders, between the button that leads to the tasks and the one that waits with level awards. */
export class OrderList extends Component {
  combieGame!: CombieGame;
  guide!: MergeGuide;
  storage!: StorageStrip;
  missionSV!: ScrollView;
  missionItemPref!: Node;
  /** Carries the stars. */
  missionBtn!: Node;
  starCount!: Label;
  /** The stars suffice for a task. */
  missionTip!: Node;
  missionFinger!: Node;
  exAward!: Node;
  exAwardIcon!: Sprite;
  /** Stands for the orders to come. */
  lockCard!: Node;
  /** Where the list begins, from the view's left edge. */
  inset = 0;
  private isTipMission = false;
  private cards: OrderCard[] = [];

  onLoad() {
    this.listen('refresh_levelAward', this.refreshLevelAward);
    this.listen('touch_screen', this.startTipMission);
    this.listen('onShowTaskTip', this.refreshStars);
  }

  // Orders

  initMission() {
    fillOrders();
    for (const order of CombieGameData.Instance.getMissionIds()) this.createMissionItem(order);
  }

  find(order: number) {
    return this.cards.find((card) => card.order === order);
  }

  /** Shows which things the player has. An order that has become complete comes to the front, where it is seen. */
  checkMission() {
    let isNewlyComplete = false;
    for (const card of this.cards) {
      const isChanged = card.setMissionCheck(ownedTargets(card.order));
      if (!isChanged || !card.isComplete) continue;
      isNewlyComplete = true;
      bounce(card.node);
    }
    this.lockCard.active = CombieGameData.Instance.getMissionIds().length >= ORDERS_ON_SHOW;
    this.arrange();
    if (isNewlyComplete) this.missionScrollToLeft();
  }

  missionScrollToLeft() {
    this.missionSV.scrollTo({ x: 0 }, 0.3);
  }

  onClick_missionItem(order: number) {
    AudioManager.Instance.playSound('button');
    this.storage.cancelDragStorageSv();
    if (CombieGameData.Instance.missionAchieved(order)) return;
    BIManager.Instance.BICommonEvent('42052');
    if (ownedTargets(order).every(Boolean)) this.achieveMission(order);
  }

  onClick_missionEachItem(order: number, target: number) {
    pressed('42053');
    const id = CombieConfData.Instance.getCombieMission(order)?.target[target];
    if (id) PageMgr.Instance.ShowCombieInfoBox(id, true);
  }

  /** Hands in an order: its items fly to the card and its stars to the task button. */
  private achieveMission(order: number) {
    const delivery = deliver(order);
    const card = this.find(order);
    if (!delivery || !card) return;
    AudioManager.Instance.playSound('star');
    const { combieGame } = this;
    combieGame.hints.onStopTip();
    delivery.cells.forEach((cell, i) => {
      const view = combieGame.views[cell];
      this.flyToCard(view.item!.id, view.node.toWorld(), card.targets[i].node);
      combieGame.clearItem(cell);
    });
    for (const slot of delivery.slots) this.storage.storageSvItemOut(slot);
    this.cards.splice(this.cards.indexOf(card), 1);
    this.guide.onDelivery();
    this.removeCard(card);
    for (const next of delivery.added) this.createMissionItem(next);
    combieGame.onItemChanged();
    combieGame.hints.onStartTip();
  }

  private createMissionItem(order: number) {
    const made = instantiate(this.missionItemPref);
    made.active = true;
    const card = made.getComponent(OrderCard)!;
    this.missionSV.content.add(made);
    card.show(order, this.newFace(order));
    made.x = this.missionSV.content.width + made.width / 2;
    made.scale = 0;
    tween(made).wait(0.2).to(0.3, { scale: 1 }, 'backOut').start();
    made.events.on('click', () => this.onClick_missionItem(order), this);
    card.targets.forEach(({ infoBtn }, i) => {
      infoBtn.events.on('click', () => this.onClick_missionEachItem(order, i), this);
    });
    this.cards.push(card);
  }

  /** Of the customers who are not on show, the one whose turn it is. */
  private newFace(order: number) {
    const turns = Array.from({ length: CUSTOMERS }, (_, i) => 1 + ((order + i) % CUSTOMERS));
    return turns.find((face) => this.cards.every((card) => card.face !== face))!;
  }

  private flyToCard(id: string, from: Point, target: Node) {
    const { front } = this.combieGame.views[0];
    flyAway(front.add(itemNode(id, front.toLocal(from))), Tools.convertNodeToNode(target, front), 0.5);
  }

  private removeCard({ node: card, star, order }: OrderCard) {
    tween(card)
      .wait(0.5)
      .call(() => {
        const place = star.toWorld();
        // The stars are already there: they count when they land.
        const onLanded = () => {
          this.refreshStars();
          bounce(this.missionBtn);
        };
        const { front } = this.combieGame.views[0];
        front.add(node('thanks', front.toLocal(place), component(Particles, { effect: thanks, removesNode: true })));
        const count = Math.min(starsFor(order), MOST_FLYING);
        if (TopInfo.Instance) TopInfo.Instance.getAward(TopInfoType.Star, place, 0.7, count, true, onLanded);
        else onLanded();
      })
      .to(0.3, { scale: 0 }, 'backIn')
      .call(() => {
        card.destroy();
        this.arrange();
      })
      .start();
  }

  /** Puts the list in order; what has another place now slides there. */
  arrange() {
    const { content } = this.missionSV;
    const isLeaving = (child: Node) => child.getComponent(OrderCard) && !this.find(Number(child.name));
    const shown = [
      this.missionBtn,
      this.exAward,
      ...keepApart([...this.cards].sort(byProgress)).map((card) => card.node),
      this.lockCard,
    ].filter((child) => child.active);
    // A card that is being paid keeps its place until it has gone.
    for (const child of content.children)
      if (isLeaving(child)) shown.splice(Math.min(this.placeOf(child, shown), shown.length), 0, child);
    let x = this.inset;
    for (const child of shown) {
      const place = x + child.width / 2;
      x += child.width + GAP;
      if (Math.abs(child.x - place) > 0.5) tween(child).to(0.3, { x: place }, 'quadOut').start();
    }
    content.width = x - GAP + this.inset;
  }

  private placeOf(child: Node, shown: Node[]) {
    const next = shown.findIndex((other) => other.x > child.x);
    return next < 0 ? shown.length : next;
  }

  // Stars and tasks

  refreshStars() {
    this.starCount.text = CombieGameData.Instance.getStarCount();
    this.isTipMission = TaskData.Instance.canPayTask;
    this.missionTip.active = this.isTipMission;
    this.startTipMission();
  }

  /** The finger goes with every touch, and comes when nothing has been touched for a while. */
  startTipMission() {
    const { missionFinger } = this;
    stopTweens(missionFinger);
    // The guide has a finger of its own.
    missionFinger.active = this.isTipMission && !this.guide.isPointing;
    missionFinger.opacity = 0;
    if (missionFinger.active)
      tween(missionFinger)
        .wait(HINT_DELAY)
        .call(() => this.showFinger())
        .start();
  }

  /** Under an open box it goes on waiting. */
  private showFinger() {
    if (PageMgr.Instance.isCovered(this.missionBtn)) this.startTipMission();
    else tween(this.missionFinger).to(0.2, { opacity: 255 }).start();
  }

  onClick_missionBtn() {
    pressed('42033');
    this.guide.onTaskButton();
    const page = PageMgr.Instance.ShowTaskPage(false, () => {
      const tasks = PageMgr.Instance.taskPageNode?.getComponent(TaskPageUI);
      if (tasks) this.guide.onTaskPage(tasks);
    });
    if (!page) this.guide.onTaskPage();
  }

  // Level awards

  refreshLevelAward() {
    const id = CombieGameData.Instance.getLevelAward();
    this.exAward.active = !!id;
    if (id) {
      this.exAwardIcon.picture = id;
      this.missionScrollToLeft();
    }
    this.arrange();
    this.guide.onLevelAward();
  }

  onClick_exAward() {
    AudioManager.Instance.playSound('button');
    if (!CombieGameData.Instance.getLevelAward()) return;
    BIManager.Instance.BICommonEvent('42054');
    const item = this.combieGame.placeLevelAward(this.exAwardIcon.node.toWorld());
    if (!item) return this.refuseAward();
    AudioManager.Instance.playSound('fly');
    this.guide.onAwardPlaced(item.id);
    this.refreshLevelAward();
  }

  /** The award waits until there is room. */
  private refuseAward() {
    AudioManager.Instance.playSound('blockput');
    bounce(this.exAward);
    this.guide.tellFull();
  }
}

/** Complete orders first, then those of which more is there, then the older ones. */
function byProgress(a: OrderCard, b: OrderCard) {
  return (
    Number(b.isComplete) - Number(a.isComplete) || (a.isComplete ? 0 : b.ownedCount - a.ownedCount) || a.order - b.order
  );
}

function bounce(node: Node) {
  tween(node).to(0.15, { scale: 1.08 }, 'quadOut').to(0.35, { scale: 1 }, 'backOut').start();
}
