import { gameClock, pastTime } from '../../common/gameClock';
import { readNumber, saveNumber } from '../../common/storedNumber';

/** When the turntable can be spun. */
export class TurnTableData {
  private static instance?: TurnTableData;

  /** Seconds between two free spins. */
  readonly cdTime = 8 * 60 * 60;
  /** Since the game was opened. */
  freeSpins = 0;

  static get Instance() {
    this.instance ??= new TurnTableData();
    return this.instance;
  }

  /** The last free spin, in milliseconds of the game clock. */
  getLastRecordTime() {
    return pastTime(readNumber('turnTable_date'), () => this.setLastRecordTime());
  }

  setLastRecordTime() {
    saveNumber('turnTable_date', gameClock.getDate().getTime());
  }

  /** The next free spin has to be waited for, and there is a video until then. */
  spinFree() {
    this.freeSpins++;
    this.setLastRecordTime();
    this.setVideoGot(false);
  }

  /** Seconds until the next free spin. */
  getRemainTime() {
    const waited = (gameClock.getDate().getTime() - this.getLastRecordTime()) / 1000;
    return Math.max(this.cdTime - waited, 0);
  }

  /** Whether the next spin is free. */
  canTurn() {
    return this.getRemainTime() === 0;
  }

  /** Whether the one spin for a video has been used since the last free spin. */
  isVideoGot() {
    return readNumber('turnTable_videoGot') === 1;
  }

  setVideoGot(isGot: boolean) {
    saveNumber('turnTable_videoGot', isGot ? 1 : 0);
  }

  isAutoPop() {
    return readNumber('turnTable_auto_pop') === 1;
  }

  setAutoPop() {
    saveNumber('turnTable_auto_pop', 1);
  }
}
