import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { events, type Node } from '../../engine';
import { DataManager } from '../DataMgr/DataManager';
import { payReward, type Reward } from '../DataMgr/rewards';
import { FullPage } from '../UI/FullPage';
import { flyReward } from '../UI/giveReward';
import { TopInfo } from '../UI/TopInfo';
import type { DayWindow } from './DayWindow';
import type { PrizeShow } from './PrizeShow';

const VIDEO = '50001';
/** The sign-in's number in statistics. */
const REASON = 16;
const ICONS = 5;
/** Seconds in which a day's window opens and shows what is in it. */
const OPENS = 0.5;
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
export class SignBox extends FullPage {
  /** The days, in their order. */
  items!: DayWindow[];
  awardBtn!: Node;
  videoBtn!: Node;
  /** Holds both buttons until the day's reward has been taken. */
  btns!: Node;
  closeBtn!: Node;
  prizeShow!: PrizeShow;

  override start() {
    super.start();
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
    // With two fingers the day may have been taken just now.
    if (DataManager.Instance.isSignedToday()) return this.refresh();
    AdsManager.Instance?.playAd(VIDEO, () => this.claim(2, ['32002', '42069']));
  }

  onClick_close() {
    this.shrink(() => {
      this.node.destroy();
      BIManager.Instance.BICommonEvent('42067');
    });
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
    const plain = SIGN_IN_REWARDS[day - 1];
    const reward = { ...plain, amount: plain.amount * multiple };
    payReward(reward, REASON);
    if (!this.isValid) return flyReward(reward);
    const item = this.items[day - 1];
    item.tell(reward.amount);
    const from = item.node.toWorld();
    const fly = (place = from) => flyReward(reward, { from: place, count: ICONS });
    // The player knows coins, but not the tools of a puzzle.
    if (reward.kind === 'tool') this.prizeShow.show(item.picture, reward, from, fly);
    // The window flies open first. The bar is still there if the box has gone meanwhile.
    else if (TopInfo.Instance) TopInfo.Instance.scheduleOnce(() => fly(), OPENS);
    else fly();
  }
}
