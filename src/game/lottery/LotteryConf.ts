/** One prize of the lottery. */
export interface LotteryConf {
  id: number;
  /** 1 merge items, 2 gold, 3 diamonds, 4 stars, 5 energy. */
  type: number;
  count: number;
  /** Its weight among the others. */
  property: number;
  items?: string[];
}
