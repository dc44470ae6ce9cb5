import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { DataManager } from '../../common/DataManager';
import { events, type Node, tween } from '../../engine';
import type { Reward } from '../DataMgr/rewards';
import { giveReward } from '../UI/giveReward';
import { PopUpPage } from '../UI/PopUpPage';
import type { DayWindow } from './DayWindow';

const VIDEO = '50001';
/** The sign-in's number in statistics. */
const REASON = 16;
const ICONS = 5;
const [HAMMER, BOMB] = [1, 2];

/** What the eight days of a cycle pay. */
export const SIGN_IN_REWARDS: readonly Reward[] = [
  { kind: 'energy', amount: 15 },
  { kind: 'diamond', amount: 20 },
  { kind: 'gold', amount: 50 },
  { kind: 'energy', amount: 30 },
  { kind: 'diamond', amount: 30 },
  { kind: 'gold', amount: 100 },
  { kind: 'tool', id: HAMMER, amount: 3 },
  { kind: 'tool', id: BOMB, amount: 3 },
];

/** Pays once a day, or twice as much for a video. */
export class SignBox extends PopUpPage {
  /** The days, in their order. */
  items!: DayWindow[];
  awardBtn!: Node;
  videoBtn!: Node;
  /** Holds both buttons until the day's reward has been taken. */
  btns!: Node;
  closeBtn!: Node;
  /** What the house stands before. */
  ground!: Node;

  override start() {
    super.start();
    this.ground.opacity = 0;
    tween(this.ground).to(0.25, { opacity: 255 }).start();
    this.init();
  }

  init() {
    this.refresh();
  }

  refresh() {
    const data = DataManager.Instance;
    const days = data.getSignDays();
    const isSigned = data.isSignedToday();
    this.items.forEach((item, i) => {
      item.show({ isGot: i < days, isNext: !isSigned && i === days, isToday: isSigned && i === days - 1 });
    });
    this.btns.active = !isSigned;
    this.closeBtn.active = isSigned;
    if (!isSigned) BIManager.Instance.BIVideoEvent(VIDEO);
  }

  onClick_award() {
    AudioManager.Instance.playSound('button');
    this.claim(1, ['32001', '42068']);
  }

  onClick_videoAward() {
    AudioManager.Instance.playSound('button');
    AdsManager.Instance?.playAd(VIDEO, () => this.claim(2, ['32002', '42069']));
  }

  onClick_close() {
    this.shrink(() => {
      this.node.destroy();
      BIManager.Instance.BICommonEvent('42067');
    });
    tween(this.ground).to(0.3, { opacity: 0 }).start();
  }

  /** A video may end after the day's reward was taken without it, or after the box has gone. */
  private claim(multiple: 1 | 2, rows: string[]) {
    const data = DataManager.Instance;
    // If the clock was set back while the box was open, it may still offer what has been taken.
    if (data.isSignedToday()) return this.isValid && this.refresh();
    const day = data.signIn();
    data.setSignItemGot(1);
    data.setSignItemGot(2);
    this.getAward(day, multiple);
    if (this.isValid) this.refresh();
    events.emit('onRefreshRotBtn');
    for (const row of rows) BIManager.Instance.BICommonEvent(row);
  }

  getAward(day: number, multiple = 1) {
    const reward = SIGN_IN_REWARDS[day - 1];
    const from = this.isValid ? this.items[day - 1].node.toWorld() : undefined;
    giveReward({ ...reward, amount: reward.amount * multiple }, { reason: REASON, from, count: ICONS });
  }
}
