import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import type { Label, Node, Point, Sprite } from '../../engine';
import { DateFormat, Tools } from '../../tools/Tools';
import { GoldData } from '../DataMgr/GoldData';
import { FullPage } from '../UI/FullPage';
import { flyReward } from '../UI/giveReward';
import { PageMgr } from '../UI/PageMgr';
import { TopInfo, TopInfoType } from '../UI/TopInfo';
import type { CapsuleCat } from './CapsuleCat';
import { LotteryType, PRICE } from './LotteryConf';
import { LotteryData, type LotteryItem, SLOTS } from './LotteryData';
import type { PrizeCapsule } from './PrizeCapsule';
import { choosePrizes, draw, rewardOf, slotsLeft } from './prizes';

const icons = {
  [LotteryType.Gold]: 'drop9_lv1',
  [LotteryType.Diamond]: 'drop10_lv1',
  [LotteryType.Energy]: 'drop8_lv1',
  [LotteryType.Star]: 'icon_star',
};

const capsule = (slot: number) => `capsule${slot}`;
const countText = ({ count }: LotteryItem) => `×${count}`;

/** The capsule machine: ten prizes for eight hours, drawn one by one or all at once. */
export class Lottery extends FullPage {
  cat!: CapsuleCat;
  /** The capsules in the machine. */
  balls!: Node;
  /** The prizes on show, by slot. */
  icons: Sprite[] = [];
  countNode: Label[] = [];
  checks: Node[] = [];
  /** Time left for them. */
  counter!: Label;
  /** Stands where the buttons were when all are drawn, and tells when there will be more. */
  emptyTip!: Node;
  emptyTime!: Label;
  oneBtn!: Node;
  tenBtn!: Node;
  resultPage!: Node;
  one!: PrizeCapsule;
  ten: PrizeCapsule[] = [];
  /** From the payment until the result has been seen. */
  private isDrawing = false;

  override start() {
    super.start();
    this.init();
  }

  init() {
    if (LotteryData.Instance.getRemainTime() > 0) this.refreshData();
    else this.buildNewItems();
    this.scheduleOnce(this.fillMachine, 0.3);
  }

  /** The prizes stay until a draw that has begun is over. */
  update() {
    const left = LotteryData.Instance.getRemainTime();
    if (left <= 0 && !this.isDrawing) this.buildNewItems();
    const time = Tools.toDateFormat(left, DateFormat.HM);
    if (this.counter.text.endsWith(time)) return;
    this.counter.text = `刷新时间 ${time}`;
    this.emptyTime.text = `全部抽完啦！再等 ${time} 小时换新奖品`;
  }

  onDestroy() {
    if (this.isDrawing) this.showBalances();
  }

  onClick_one() {
    this.buy(false, PRICE.one, '43050');
  }

  onClick_ten() {
    this.buy(true, PRICE.ten, '43051');
  }

  onClick_close() {
    this.shrink();
  }

  private fillMachine() {
    this.balls.active = true;
  }

  private buildNewItems() {
    choosePrizes();
    this.refreshData();
  }

  private refreshData() {
    LotteryData.Instance.getItems().forEach((item, i) => {
      this.icons[i].picture = getIcon(item);
      this.countNode[i].text = countText(item);
    });
    this.refreshCheck();
    this.refreshBtn();
    this.refreshBalls();
  }

  private refreshCheck() {
    this.checks.forEach((check, i) => {
      check.active = LotteryData.Instance.isItemGot(i + 1);
      this.icons[i].node.opacity = check.active ? 90 : 255;
    });
  }

  private refreshBtn() {
    this.oneBtn.active = this.canDraw(false);
    this.tenBtn.active = this.canDraw(true);
    const isEmpty = !this.isDrawing && !slotsLeft().length;
    this.emptyTip.active = isEmpty;
    if (!this.isDrawing) this.cat.doze(isEmpty);
  }

  /** All at once only while none is gone. */
  private canDraw(isTen: boolean) {
    const left = slotsLeft().length;
    return !this.isDrawing && (isTen ? left === SLOTS : left > 0);
  }

  private refreshBalls() {
    this.balls.children.forEach((ball, i) => {
      ball.active = !LotteryData.Instance.isItemGot(i + 1);
    });
  }

  private buy(isTen: boolean, price: number, event: string) {
    if (!this.canDraw(isTen)) return;
    AudioManager.Instance.playSound('spin');
    if (GoldData.Instance.GetDiamondNum() < price) {
      PageMgr.Instance.ShowCombieStoreBox(true);
      return;
    }
    BIManager.Instance.BICommonEvent(event);
    GoldData.Instance.SetDiamondNum(-price);
    this.excuteLottery(isTen);
  }

  /** Pays at once; the machine then only shows what has been won. */
  private excuteLottery(isTen = false) {
    this.isDrawing = true;
    this.refreshBtn();
    TopInfo.Instance?.holdBalances(true);
    const slots = draw(isTen);
    this.cat.shake(() => {
      AudioManager.Instance.playSound('spinstop');
      const showResult = () => this.showResult(isTen, slots);
      if (isTen) return this.pour(slots, showResult);
      this.refreshBalls();
      this.cat.offer(capsule(slots[0]), () => this.scheduleOnce(showResult, 1));
    });
  }

  private pour(slots: number[], onDone: () => void) {
    const leave = (i: number) => {
      this.balls.children[slots[i] - 1].active = false;
      AudioManager.Instance.playSound('drop');
    };
    this.cat.pour(slots.map(capsule), leave, onDone);
  }

  private showResult(isTen: boolean, slots: number[]) {
    this.cat.rest();
    this.refreshCheck();
    this.resultPage.active = true;
    this.one.node.parent!.active = !isTen;
    this.ten[0].node.parent!.active = isTen;
    if (!isTen) this.reveal(this.one, slots[0], 1, () => this.one.icon.node.toWorld());
    else
      for (const [i, slot] of slots.entries()) this.reveal(this.ten[i], slot, 0.5 + 0.3 * (i + 1), undefined, 0.08 * i);
    this.scheduleOnce(this.hideResult, isTen ? 5 : 2.5);
  }

  /** Shows the prize in its capsule, and lets it fly if it is told from where. Only then the bar counts it. */
  private reveal(prize: PrizeCapsule, slot: number, delay: number, from?: () => Point, arrival?: number) {
    const item = LotteryData.Instance.getItems()[slot - 1];
    prize.fill(capsule(slot), getIcon(item), countText(item));
    prize.openAfter(delay, () => flyReward(rewardOf(item), { from: from?.() }), arrival);
  }

  private showBalances() {
    TopInfo.Instance?.holdBalances(false);
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Star);
  }

  private hideResult() {
    this.resultPage.active = false;
    this.isDrawing = false;
    this.showBalances();
    this.refreshBtn();
  }
}

const getIcon = ({ type, id }: LotteryItem) => (type === LotteryType.CombieItem ? id! : icons[type]);
