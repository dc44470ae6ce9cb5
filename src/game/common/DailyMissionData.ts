/** The day's missions. */
export abstract class DailyMissionData {
  static Instance?: DailyMissionData;

  /** Draws the missions of a new day. */
  abstract buildData(): void;
}
