/** The state of an item on the merge board. */
export enum CombieItemType {
  Normal = 1,
  /** A reward that comes out when its time is up. */
  Bubble = 2,
  /** Under a cobweb: merges with a free twin, and can be freed for diamonds. */
  Lock = 3,
}

/** The chains of award items, and the stars that orders pay. */
export enum CombieAwardType {
  Energy = 'drop8',
  Gold = 'drop9',
  Diamond = 'drop10',
  Ex = 'edrop1',
  Heart = 'hdrop1',
  AccTime = 'box5',
  InfinityEnergy = 'box6',
  Star = 'star',
}

/** One item on the board or in storage, as it is stored. */
export class CombieItemInfo {
  /** Start of the running clock on the game clock in milliseconds; 0 when none runs. */
  lastTime = 0;
  /** What a producer still holds. */
  produceCount = 0;
  /** Seconds that a bubble lasts. */
  bubbleTime?: number;

  constructor(
    /** Chain and level, like "drop1_lv4". */
    public id: string,
    public type = CombieItemType.Normal,
  ) {}
}

/** A cell of the board: an item, or nothing. */
export type Cell = CombieItemInfo | null | undefined;
