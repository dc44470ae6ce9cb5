/** Opens pages and boxes. */
export abstract class PageMgr {
  static Instance?: PageMgr;

  /** Blocks all touches for so many seconds, then runs the callback. */
  abstract ShowLockNode(seconds?: number, callback?: () => void): void;
  /** Asks whether the player wants to leave the game. */
  abstract ShowExitPage(): void;
  abstract ShowCombieStoreBox(isOnlyIfNone?: boolean): void;
  abstract ShowGetBox(awardKind: string, amount: number): void;
}
