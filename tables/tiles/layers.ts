import type { TilePlace } from '../../src/game/blockGame/BlockGameLevelConf';
import { BlockLayerType } from '../../src/game/blockGame/rules/board';

/** The kinds of grids and the number of tiles of each layer, from the bottom. */
export const layerSizes: Record<number, string> = {
  1: 'T3 O3 T4 T8',
  2: 'TO7 IO9 TIO11 TO18 IO9 TO15 O16 O12 O17 O19 O5 O5 O7 O7 O18 O2 O2 O3 O1',
  3: 'T6 O4 TO8 O6 O5 I12 TO16 IO15 O14 TO15 O14 IO16 TO17 IO10 O16 TO4 TO13 O5 O11',
  4: 'IO11 TO13 TO13 TO13 IO21 IO19 TO19 IO9 IO12 O14 IO19 TO15 O18 O10 O11 O5',
};

/** A place in tenths of a cell; 30 is the middle column. */
export type Spot = readonly [x: number, y: number];

export const readSpots = (text: string) =>
  text
    .trim()
    .split(/\s+/)
    .map((spot) => spot.split(',').map(Number) as unknown as Spot);

export const mirrored = ([x, y]: Spot): Spot[] =>
  x === 30
    ? [[x, y]]
    : [
        [x, y],
        [60 - x, y],
      ];

export const isTiled = ([x, y]: Spot) => x % 10 === 0 && y % 10 === 0;
export const isInter = ([x, y]: Spot) => x % 10 === 5 && y % 10 === 5;

/** The tiles of a layer, from its left half. Places on a grid that the layer has belong to it; the last one is free. */
function readLayer(text: string, level: number, size: string): TilePlace[] {
  const spots = readSpots(text);
  return spots.flatMap((spot, i) => {
    const free = size.includes('O') && i === spots.length - 1;
    return mirrored(spot).map(([x, y]): TilePlace => {
      if (!free && size.includes('T') && isTiled(spot))
        return { level, layerType: BlockLayerType.Tiled, x: x / 10, y: y / 10 };
      if (!free && size.includes('I') && isInter(spot))
        return { level, layerType: BlockLayerType.Inter, x: (x - 5) / 10, y: (y - 5) / 10 };
      return { level, layerType: BlockLayerType.Offset, x, y };
    });
  });
}

export function readLayers(level: number, layers: string[]) {
  const sizes = layerSizes[level].split(' ');
  return layers.map((layer, i) => readLayer(layer, i + 1, sizes[i]));
}
