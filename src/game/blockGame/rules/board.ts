import type { Point } from '../../../engine';
import type { BlockGameLevelConf, TilePlace } from '../BlockGameLevelConf';

/** Width and height of a place, in design units. */
export const CELL = 90;

export const BlockLayerType = { Tiled: 1, Inter: 2, Offset: 3 } as const;

/** A tile of the board, as long as the level lasts. */
export interface BlockTileState {
  /** Whether it still lies on the board. */
  isOn: boolean;
  /** The tiles that lie on it, or did. */
  topArr: BlockTileState[];
  id: number;
  blockData: TilePlace;
}

/** Where a place lies, from the middle of the board, y upward. */
export function positionOf({ layerType, x, y }: TilePlace) {
  if (layerType === BlockLayerType.Tiled) return { x: (x - 3) * CELL, y: (y - 3.5) * CELL };
  if (layerType === BlockLayerType.Inter) return { x: (x - 2.5) * CELL, y: (y - 3) * CELL };
  return { x: (x - 30) * (CELL / 10), y: (y - 35) * (CELL / 10) };
}

/** Whether two tiles would lie on each other; a common edge is none. */
export function overlap(one: TilePlace, other: TilePlace) {
  const a = positionOf(one);
  const b = positionOf(other);
  return Math.abs(a.x - b.x) < CELL && Math.abs(a.y - b.y) < CELL;
}

/** The pictures of a level, one for each tile. */
export function idsOf({ idArr, countArr }: BlockGameLevelConf) {
  return idArr.flatMap((id, i) => new Array<number>(3 * countArr[i]).fill(id));
}

export function shuffled(ids: readonly number[], random: () => number) {
  const mixed = [...ids];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [mixed[i], mixed[j]] = [mixed[j], mixed[i]];
  }
  return mixed;
}

/** Lays the tiles, the lowest layer first, and notes which cover which. */
export function deal(layers: readonly (readonly TilePlace[])[], ids: readonly number[]) {
  const tiles: BlockTileState[] = [];
  for (const layer of layers) {
    const below = tiles.length;
    for (const blockData of layer) {
      const tile: BlockTileState = { isOn: true, topArr: [], id: ids[tiles.length], blockData };
      for (let i = 0; i < below; i++) if (overlap(tiles[i].blockData, blockData)) tiles[i].topArr.push(tile);
      tiles.push(tile);
    }
  }
  return tiles;
}

export const canTake = ({ isOn, topArr }: BlockTileState) => isOn && !topArr.some((tile) => tile.isOn);

/** Deals the tiles that are still on the board anew among their places. */
export function refresh(tiles: readonly BlockTileState[], random: () => number) {
  const left = tiles.filter(({ isOn }) => isOn);
  const ids = shuffled(
    left.map(({ id }) => id),
    random,
  );
  left.forEach((tile, i) => {
    tile.id = ids[i];
  });
}

/** Another tile lies exactly on it, so that nothing of it is to be seen. */
export function isBuried({ blockData, topArr }: BlockTileState) {
  const { x, y } = positionOf(blockData);
  return topArr.some((top) => {
    const above = positionOf(top.blockData);
    return top.isOn && above.x === x && above.y === y;
  });
}

/** How far beside a free tile a finger may come down. */
const SLACK = 14;

const isAt = (tile: BlockTileState, point: Point, slack = 0) => {
  const { x, y } = positionOf(tile.blockData);
  return Math.abs(point.x - x) <= CELL / 2 + slack && Math.abs(point.y - y) <= CELL / 2 + slack;
};

/** The tile that a finger means: the highest one under it, or a free one right beside it if that one is covered. */
export function tileAt(tiles: readonly BlockTileState[], point: Point) {
  const highest = tiles.findLast((tile) => tile.isOn && isAt(tile, point));
  if (highest && canTake(highest)) return highest;
  return tiles.findLast((tile) => canTake(tile) && isAt(tile, point, SLACK)) ?? highest;
}
