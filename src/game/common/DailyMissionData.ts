/** The day's missions: six items of the merge game. Missions count from 1. */
export abstract class DailyMissionData {
  static Instance?: DailyMissionData;

  /** Draws the missions of a new day. */
  abstract buildData(): void;

  /** The item that a mission asks for. */
  abstract getMissionItem(mission: number): string;

  /** The mission's reward has been taken. */
  abstract isMissionGot(mission: number): boolean;

  /** The chest for all six has been taken. */
  abstract isDiamondAwardGot(): boolean;
}
