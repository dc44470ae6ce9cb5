import { StoredRecord } from '../../common/StoredRecord';
import { GameData } from '../GameData';

/** The merge game's saved state, with the stars that every story task costs. */
export class CombieGameData {
  private static instance?: CombieGameData;

  private readonly record = new StoredRecord('CombieGame_data', {
    startCount: GameData.Instance.GetCopConfig().defaultStarNum,
    guideProgress: 0,
  });

  static get Instance() {
    this.instance ??= new CombieGameData();
    return this.instance;
  }

  getStarCount() {
    return this.record.data.startCount;
  }

  /** Adds stars, or takes them if there are enough. Returns what the count would be, also if nothing was taken. */
  setStarCount(delta: number) {
    const count = this.getStarCount() + delta;
    if (count < 0) return count;
    this.record.data.startCount = count;
    this.record.save();
    return count;
  }

  getGuideProgress() {
    return this.record.data.guideProgress;
  }
}
