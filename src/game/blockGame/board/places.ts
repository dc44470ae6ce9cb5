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

/** So many tiles have room side by side. */
const IN_ROW = 7;

/** Where the `index`th of `count` tiles lies that have left the tray. Many move together, so that each can be seen. */
export const outsidePlace = (index: number, count: number): Point => ({
  x: (index - (count - 1) / 2) * CELL * Math.min(1, (IN_ROW - 1) / (count - 1 || 1)),
  y: 0,
});
