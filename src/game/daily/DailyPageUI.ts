import { BIManager } from '../../common/BIManager';
import { Component, type Label, type Node, system } from '../../engine';
import { DateFormat, Tools } from '../../tools/Tools';
import { DataManager } from '../DataMgr/DataManager';
import { LotteryData } from '../lottery/LotteryData';
import { PageMgr } from '../UI/PageMgr';
import { canDraw, canSpin, isLotteryOpen, isTurntableOpen } from './dailyChances';
import { TurnTableData } from './TurnTableData';

const SECONDS_BETWEEN_LOOKS = 5;

/** The way to the sign-in, the turntable and the lottery: what is ready has a red dot, the rest tells when it will be. */
export class DailyPageUI extends Component {
  dailyBtn!: Node;
  RotBtn!: Node;
  lotBtn!: Node;
  /** What stands in the place of a thing that the player has yet to reach. */
  rotLock!: Node;
  lotLock!: Node;
  /** The little house has a lit window for each day of the cycle. */
  windows: Node[] = [];
  dailyTip!: Node;
  rotTip!: Node;
  lottoryTip!: Node;
  // Each in a frame that goes with it.
  dailyTime!: Label;
  rotTime!: Label;
  lottoryTime!: Label;

  onLoad() {
    this.listen('onRefreshRotBtn', this.RefreshTime);
  }

  start() {
    this.schedule(this.RefreshTime, SECONDS_BETWEEN_LOOKS);
    this.RotBtn.active = isTurntableOpen();
    this.lotBtn.active = isLotteryOpen();
    this.rotLock.active = !this.RotBtn.active;
    this.lotLock.active = !this.lotBtn.active;
    this.RefreshTime();
  }

  RefreshTime() {
    const isSigned = DataManager.Instance.isSignedToday();
    this.dailyTip.active = !isSigned;
    const days = DataManager.Instance.getSignDays();
    this.windows.forEach((window, i) => {
      window.active = i < days;
    });
    this.showTime(this.dailyTime, isSigned ? secondsToMidnight() : 0);
    this.rotTip.active = canSpin();
    this.showTime(this.rotTime, TurnTableData.Instance.getRemainTime());
    // The time until there are new prizes; there may be some left of the present ones.
    this.lottoryTip.active = canDraw();
    this.showTime(this.lottoryTime, LotteryData.Instance.getRemainTime());
  }

  CalcuteTime(seconds: number) {
    return Tools.toDateFormat(seconds, DateFormat.HM);
  }

  private showTime(label: Label, seconds: number) {
    label.node.parent!.active = seconds > 0;
    if (seconds > 0) label.text = this.CalcuteTime(seconds);
  }

  DailyBtnClick() {
    BIManager.Instance.BICommonEvent('43004');
    PageMgr.Instance.ShowSignBox();
  }

  RotBtnClick() {
    BIManager.Instance.BICommonEvent('43005');
    PageMgr.Instance.ShowActivity2();
  }

  LottoryBtnClick() {
    PageMgr.Instance.showLotteryBox();
    BIManager.Instance.BICommonEvent('43049');
  }

  CloseBtnClick() {
    this.node.destroy();
  }
}

/** By the device's clock, which the player sees. */
function secondsToMidnight() {
  const now = new Date(system.now());
  return (new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1).getTime() - now.getTime()) / 1000;
}
