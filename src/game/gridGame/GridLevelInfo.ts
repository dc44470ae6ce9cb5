/** What a level of the grid puzzle asks for. */
export interface GridLevelInfo {
  /** 1 on levels of the apple activity. */
  activity: number;
  /** 1 reach a score, 2 collect items. */
  type: number;
  target: number[];
  count?: number[];
  /** Weights by item. */
  random: Record<number, number>;
  /** Guides that are shown once. */
  guide: string[];
}
