import { BIManager } from '../../common/BIManager';
import { gameClock } from '../../common/gameClock';
import type { Node } from '../../engine';
import { pressed } from '../common/pressed';
import { giveReward } from '../UI/giveReward';
import { PopUpPage } from '../UI/PopUpPage';
import { DAILY_AWARDS, DailyAwardData } from './DailyAwardData';

const REASON = 15;

/** A free award each day. */
export class DailyAwardBox extends PopUpPage {
  /** The awards, in their order. */
  prices!: Node;
  videoBtn!: Node;
  closeBtn!: Node;

  override start() {
    super.start();
    this.refreshBtn();
  }

  onClick_video() {
    BIManager.Instance.BICommonEvent('42057');
    const record = DailyAwardData.Instance;
    if (!record.canGetAward()) return pressed();
    const progress = record.getAwardProgress();
    record.setAwardDate(gameClock.getDate().getTime());
    record.setAwardProgress((progress + 1) % DAILY_AWARDS.length);
    this.refreshBtn();
    const award = DAILY_AWARDS[progress];
    const { x, y } = this.prices.children[progress];
    const from = this.prices.toWorld({ x: x - 50, y });
    if (award) giveReward(award, { reason: REASON, from, scale: 0.5, count: 5 });
    this.shrink();
  }

  onClick_close() {
    BIManager.Instance.BICommonEvent('42056');
    this.shrink();
  }

  private refreshBtn() {
    this.videoBtn.active = DailyAwardData.Instance.canGetAward();
    this.closeBtn.active = !this.videoBtn.active;
  }
}
