/** The lottery's fields. */
export abstract class LotteryData {
  static Instance?: LotteryData;

  /** The fields drawn since the last renewal. */
  abstract getGotIds(): number[];
}
