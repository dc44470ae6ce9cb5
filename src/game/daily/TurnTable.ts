import { sectors } from '../../../tables/wheel';
import { CloudManager } from '../../cloud/CloudManager';
import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { events, type Label, type Node, type Particles, system, tween } from '../../engine';
import { DateFormat, Tools } from '../../tools/Tools';
import { payReward } from '../DataMgr/rewards';
import { GameData } from '../GameData';
import { FullPage } from '../UI/FullPage';
import { flyReward } from '../UI/giveReward';
import { TopInfo } from '../UI/TopInfo';
import type { PrizeShow } from './PrizeShow';
import type { RimLamps } from './RimLamps';
import { TurnTableData } from './TurnTableData';

const VIDEO = '50011';
/** The turntable's number in statistics. */
const REASON = 17;

const ANGLE = 360 / sectors.length;
const ROUNDS = 5;

/** The wheel is flung, runs out, and makes up its mind: 3 seconds in all. */
const [FLING, RUN, DOUBT] = [0.5, 1.85, 0.65];
/** The share of the way after which it turns as fast as it begins to run out. */
const FLUNG = 0.288;
/** Where it almost stays, in degrees from its end: before the last peg, or against the next one, which turns it back. */
const DOUBTS = [-24, 20];
/** How far a peg bends the pointer, and over how many degrees before it slips. */
const BEND = 24;
const TOUCH = 12;
/** At full speed the ticks would be a noise. */
const TICK_SECONDS = 0.06;

/** A wheel of eight prizes: one spin is free every eight hours, a second one costs a video. */
export class TurnTable extends FullPage {
  circle!: Node;
  /** Turns with the wheel; its children "1" to "8" stand on the sectors. */
  pos!: Node;
  pointer!: Node;
  freeBtn!: Node;
  videoIcon!: Node;
  /** The time until the next free spin. */
  timeRemain!: Node;
  timeLabel!: Label;
  abandonBtn!: Node;
  /** Rises where the wheel stops, in its colour there. */
  powder!: Particles;
  lamps!: RimLamps;
  prizeShow!: PrizeShow;

  /** Until the prize has been seen. */
  private isTurning = false;
  private awaitsVideo = false;
  private isFree = false;
  private closeCb?: () => void;
  private pegs = 0;
  private sinceTick = 0;

  /** Runs once when the page has closed. */
  setCloseCb(onClosed?: () => void) {
    this.closeCb = onClosed;
  }

  update(seconds: number) {
    this.touchPegs(seconds);
    if (CloudManager.Instance.IsSyncingTime) return;
    const rest = TurnTableData.Instance.getRemainTime();
    this.timeRemain.active = rest > 0;
    if (rest > 0) this.showWaiting(rest);
    else this.showFree();
  }

  onDestroy() {
    TopInfo.Instance?.holdBalances(false);
  }

  onClick_free() {
    AudioManager.Instance.playSound('button');
    if (this.isTurning || this.awaitsVideo) return;
    this.freeBtn.active = false;
    const record = TurnTableData.Instance;
    if (this.isFree) {
      BIManager.Instance.BICommonEvent('42071');
      record.spinFree();
      events.emit('onRefreshRotBtn');
      return this.turn();
    }
    BIManager.Instance.BICommonEvent('42072');
    // Before the video, so that leaving the game during it wins nothing.
    record.setVideoGot(true);
    this.awaitsVideo = true;
    // The answer may come after the next free spin, which brings a video of its own; a clock that is ahead for a moment
    // brings it early.
    const { freeSpins } = record;
    const setVideoGot = (isGot: boolean) => {
      this.awaitsVideo = false;
      if (record.freeSpins === freeSpins) record.setVideoGot(isGot);
    };
    const giveBack = () => setVideoGot(false);
    const turn = () => {
      setVideoGot(true);
      this.turn();
    };
    AdsManager.Instance!.playAd(VIDEO, turn, giveBack, giveBack);
  }

  onClick_close() {
    this.shrink(() => {
      this.node.destroy();
      this.closeCb?.();
    });
    BIManager.Instance.BICommonEvent('42070');
  }

  private showWaiting(seconds: number) {
    this.isFree = false;
    const text = Tools.toDateFormat(seconds, DateFormat.HM);
    if (this.timeLabel.text !== text) this.timeLabel.text = text;
    const isSpent = TurnTableData.Instance.isVideoGot();
    if (isSpent) this.freeBtn.active = false;
    else if (!this.isTurning && !this.awaitsVideo) {
      this.freeBtn.active = true;
      if (!this.videoIcon.active) BIManager.Instance.BIVideoEvent(VIDEO, '1');
      this.videoIcon.active = true;
    }
    this.abandonBtn.active = this.freeBtn.active && GameData.Instance.GetCopConfig().ShowByteDance;
  }

  private showFree() {
    if (!this.isFree) {
      TurnTableData.Instance.setVideoGot(false);
      // Its answer may never come.
      this.awaitsVideo = false;
    }
    this.isFree = true;
    if (this.isTurning) return;
    this.freeBtn.active = true;
    this.videoIcon.active = false;
    this.abandonBtn.active = false;
  }

  /** Pays a prize, and turns the wheel to it. */
  private turn() {
    const sector = Math.floor(system.random() * sectors.length);
    const isSeen = this.node.isValid;
    // The bar would tell the prize before the wheel does.
    if (isSeen) TopInfo.Instance?.holdBalances(true);
    payReward(sectors[sector].prize, REASON);
    // The answer of a video may come while the wheel turns for another prize.
    if (!isSeen || this.isTurning) return;
    this.isTurning = true;
    this.freeBtn.active = false;
    this.lamps.isRunning = true;
    const way = 360 * (ROUNDS + 1) - ANGLE * sector;
    const doubt = way + DOUBTS[Math.floor(system.random() * DOUBTS.length)];
    this.circle.angle %= 360;
    const { angle } = this.circle;
    tween(this.circle)
      .to(FLING, { angle: angle - FLUNG * (doubt + angle) }, 'quadIn')
      .to(RUN, { angle: -doubt }, 'cubicOut')
      .to(DOUBT, { angle: -way }, 'quadInOut')
      .call(() => this.stopAt(sector))
      .start();
  }

  private stopAt(sector: number) {
    const { prize, powder } = sectors[sector];
    const place = this.pos.find(`${sector + 1}`)!.toWorld();
    this.powder.scatter(this.powder.node.toLocal(place), 26, [powder, 0xffffff]);
    this.prizeShow.show(`wheel_won${sector + 1}`, prize, place, (from) => {
      this.isTurning = false;
      this.lamps.isRunning = false;
      AudioManager.Instance.playSound('fly');
      flyReward(prize, { from, count: 5, onArrived: () => this.isTurning || TopInfo.Instance?.holdBalances(false) });
    });
  }

  /** Between two sectors is a peg: it bends the pointer until it slips past with a tick. */
  private touchPegs(seconds: number) {
    const turned = -this.circle.angle / ANGLE + 0.5;
    const toNext = (Math.ceil(turned) - turned) * ANGLE;
    const bend = Math.max(0, 1 - toNext / TOUCH) * BEND;
    this.pointer.angle += (bend - this.pointer.angle) * Math.min(1, 25 * seconds);
    this.sinceTick += seconds;
    const pegs = Math.floor(turned);
    if (pegs === this.pegs) return;
    this.pegs = pegs;
    if (this.sinceTick < TICK_SECONDS) return;
    this.sinceTick = 0;
    AudioManager.Instance.playSound('tick');
  }
}
