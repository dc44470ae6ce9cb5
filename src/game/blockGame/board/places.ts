import type { Point } from '../../../engine';
import type { TilePlace } from '../BlockGameLevelConf';
import { CELL, positionOf } from '../rules/board';

/** A tile is higher than its place, by the edge on which it stands. */
const TILE_HEIGHT = 100;

/** Where a tile of the board lies in its layer. */
export function boardPlace(place: TilePlace): Point {
  const { x, y } = positionOf(place);
  return { x, y: y - (TILE_HEIGHT - CELL) / 2 };
}

export const slotPlace = (slot: number): Point => ({ x: (slot + 0.5) * CELL, y: 0 });

/** Where a tile lies that left the tray as the `index`th of `count`, on top of so many others. */
export const outsidePlace = (index: number, count: number, below: number): Point => ({
  x: (index - (count - 1) / 2) * CELL,
  y: 7 * below,
});
