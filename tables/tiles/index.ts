import type { BlockGameLevelConf, TilePlace } from '../../src/game/blockGame/BlockGameLevelConf';
import { BlockLayerType } from '../../src/game/blockGame/rules/board';
import { blockGameLevel } from '../config/blockGameLevel';
import { readLayers } from './layers';
import { layouts } from './layouts';

export function tileKinds(level: number): BlockGameLevelConf {
  const { ids, count } = blockGameLevel[level];
  return { idArr: ids.split(',').map(Number), countArr: count.split(',').map(Number) };
}

const { Tiled, Offset } = BlockLayerType;
const row = (level: number, layerType: number, places: number[][]) =>
  places.map(([x, y]): TilePlace => ({ level, layerType, x, y }));

/** The places of each level's tiles, layer by layer from the bottom. */
export const tileLayouts: TilePlace[][][] = [
  [
    row(1, Tiled, [
      [1, 4],
      [3, 4],
      [5, 4],
    ]),
    row(2, Offset, [
      [10, 38],
      [30, 38],
      [50, 38],
    ]),
    row(3, Tiled, [
      [2, 3],
      [4, 3],
      [2, 5],
      [4, 5],
    ]),
    row(4, Tiled, [
      [3, 5],
      [3, 2],
      [2, 2],
      [4, 2],
      [5, 2],
      [1, 2],
      [1, 5],
      [5, 5],
    ]),
  ],
  ...Object.entries(layouts).map(([level, layers]) => readLayers(Number(level), layers)),
];
