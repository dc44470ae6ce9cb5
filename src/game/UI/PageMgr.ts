/** Opens pages and boxes. */
export abstract class PageMgr {
  static Instance?: PageMgr;

  abstract ShowGetBox(awardKind: string, amount: number): void;
}
