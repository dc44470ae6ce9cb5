export enum ShareItemType {
  Energy = 1,
  Gold = 2,
  CombieItem = 3,
}

/** What sharing the game can pay. */
export interface ShareItemInfo {
  count: number;
  /** The merge item, where it is one. */
  id: string;
  type: ShareItemType;
}
