import { gameClock } from '../../common/gameClock';
import { StoredRecord } from '../../common/StoredRecord';
import type { Reward } from '../DataMgr/rewards';

/** What the claims pay, one after the other and then anew. The last one is a rest. */
export const DAILY_AWARDS: (Reward | undefined)[] = [
  { kind: 'energy', amount: 20 },
  { kind: 'diamond', amount: 20 },
  { kind: 'gold', amount: 20 },
  undefined,
];

interface DailyAwardSaveRecord {
  /** The last claim, in milliseconds of the game clock; 0 is never. */
  awardDate: number;
  /** The next award, counted from 0. */
  awardProgress: number;
}

/** Which free award the player has today. */
export class DailyAwardData {
  private static instance?: DailyAwardData;

  readonly SIGN = 'data_dailyAward';
  private record!: StoredRecord<DailyAwardSaveRecord>;

  static get Instance() {
    if (!this.instance) {
      this.instance = new DailyAwardData();
      this.instance.initData();
    }
    return this.instance;
  }

  initData() {
    this.record = new StoredRecord(this.SIGN, { awardDate: 0, awardProgress: 0 });
    if (!(this.getAwardProgress() in DAILY_AWARDS)) this.data.awardProgress = 0;
  }

  saveData() {
    this.record.save();
  }

  get data() {
    return this.record.data;
  }

  getAwardDate() {
    return this.data.awardDate;
  }

  setAwardDate(awardDate: number) {
    this.data.awardDate = awardDate;
    this.saveData();
  }

  getAwardProgress() {
    return this.data.awardProgress;
  }

  setAwardProgress(awardProgress: number) {
    this.data.awardProgress = awardProgress;
    this.saveData();
    return awardProgress;
  }

  /** Once each calendar day. */
  canGetAward() {
    const last = this.getAwardDate();
    return !last || new Date(last).toDateString() !== gameClock.getDate().toDateString();
  }
}
