import type { Node } from '../engine';

type Template = () => Node;

/** What the game uses of the advert library that some platforms bring along. */
export interface GameSdk {
  init(): void;
  /** Calls exactly one of the three. */
  showVideoAd(onSeen: () => void, onFailed: () => void, onNotReady: () => void, unitId: string | null): void;
  evtLevelRewardReport(levelId: string, levelName: string | null, item: string): void;

  // Lists of other games, which the library fills and moves by itself
  setBottomRiver(content: Node, item: Template, itemWidth: number, step: number, owner: Node): void;
  setDrawerRiver(item: Template, places: Node[]): void;
  resetDrawerState(): void;
  setFriendInPlayRiver(item: Template, content: Node, width: number, iconWidth: number, next: Node, owner: Node): void;
  setHotRecommondRiver(
    item: Template,
    content: Node,
    width: number,
    iconWidth: number,
    back: Node,
    next: Node,
    owner: Node,
  ): void;
  setListRiver(
    item: Template,
    content: Node,
    itemWidth: number,
    spaceX: number,
    spaceY: number,
    rows: number,
    columns: number,
  ): void;
  setNewFullScreenRiver(
    middleItem: Template,
    outerItem: Template,
    top: Node,
    middle: Node,
    bottom: Node,
    back: Node,
    owner: Node,
  ): void;
  resetNewFullScreenRiverState(): void;
  setNewListRiver(
    item: Template,
    content: Node,
    listWidth: number,
    iconWidth: number,
    spaceX: number,
    spaceY: number,
    owner: Node,
  ): void;
  resetNewListRiver(): void;
  setTopRiver(owner: Node): void;
}

/** The library, where it is there. */
export const gameSdk = () => (globalThis as { GameSdk?: { BI: GameSdk } }).GameSdk?.BI;
