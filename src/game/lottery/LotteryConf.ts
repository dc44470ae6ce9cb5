/** What a draw from the capsule machine costs, in diamonds: one prize, or all ten. */
export const PRICE = { one: 15, ten: 100 };

/** What a prize is. */
export enum LotteryType {
  CombieItem = 1,
  Gold = 2,
  Diamond = 3,
  Star = 4,
  Energy = 5,
}

/** A row of the prize table. */
export interface LotteryConf {
  id: number;
  type: LotteryType;
  count: number;
  /** Its weight among the others. */
  property: number;
  /** Merge items that share the weight. */
  items?: string[];
}
