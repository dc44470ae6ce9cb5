import { readNumber, saveNumber } from '../../common/storedNumber';

export enum ActivityAwardType {
  infinite = 1,
  diamand = 2,
  gold = 3,
  bomb = 4,
  hammer = 5,
}

/** The apple activity of the grid puzzle. */
export class ActivityData {
  private static instance?: ActivityData;

  readonly missionCount = 6;

  static get Instance() {
    this.instance ??= new ActivityData();
    return this.instance;
  }

  getAppleCount() {
    return readNumber('activity_apple_count');
  }

  /** Adds apples, or takes them if there are enough. Returns the count. */
  setAppleCount(amount: number) {
    const count = this.getAppleCount() + amount;
    if (count < 0) return this.getAppleCount();
    saveNumber('activity_apple_count', count);
    return count;
  }

  /** Missions completed so far, which is also the index of the current one. */
  getMissionId() {
    return readNumber('activity_mission_id');
  }

  addMissionId() {
    saveNumber('activity_mission_id', this.getMissionId() + 1);
    return this.getMissionId();
  }

  missionOver() {
    return this.getMissionId() >= this.missionCount;
  }
}
