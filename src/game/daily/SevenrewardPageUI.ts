import { secondsSince } from '../../common/gameClock';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { Component, clamp, type Node, system, tween } from '../../engine';

const DAYS = 8;
const HOUR = 60 * 60;

const stored = (key: string) => LocalStorgeManager.Instance.GetInt(key);
/** In milliseconds of the device clock. */
const lastClaim = () => stored('SevenRewardGetTime');

/** A strip of eight days to check in, one from 25 until 48 hours after the other. A longer gap begins it anew. */
export class SevenrewardPageUI extends Component {
  /** The marks "1" to "8"; a claimed day's is opaque. */
  tickNode!: Node;
  getBtn!: Node;
  ADBtn!: Node;
  /** The next claim's. */
  rewardDay = 1;

  start() {
    console.debug('GetPagetime', lastClaim());
  }

  ShowPage() {
    console.debug('ShowPage');
    this.rewardDay = clamp(stored('SevenRewardDay') ?? 1, 1, DAYS);
    const last = lastClaim() ?? 0;
    console.debug('GetPagetime', last);
    const hours = Math.floor(secondsSince(last) / HOUR);
    // A claim that lies ahead, since the clock was set back, breaks nothing.
    if (hours >= 48 && last <= system.now()) this.rewardDay = 1;
    this.getBtn.active = hours > 24;
    this.ADBtn.active = hours > 24;
    for (let day = 1; day < this.rewardDay; day++) this.markOf(day).opacity = 255;
  }

  GetBtnClick() {
    tween(this.markOf(this.rewardDay)).to(1, { opacity: 255 }).start();
    LocalStorgeManager.Instance.SaveInt('SevenRewardGetTime', system.now());
    console.debug('Gettime', lastClaim());
    this.rewardDay = (this.rewardDay % DAYS) + 1;
    LocalStorgeManager.Instance.SaveInt('SevenRewardDay', this.rewardDay);
  }

  ADBtnClick() {
    this.GetBtnClick();
  }

  private markOf(day: number) {
    return this.tickNode.find(String(day))!;
  }
}
