/** The tiles of one level of the tile challenge. */
export interface BlockGameLevelConf {
  idArr: number[];
  /** Triples of each kind in `idArr`. */
  countArr: number[];
}

/** A place for one tile. */
export interface TilePlace {
  /** The layer, counted from 1 at the bottom. */
  level: number;
  /** The layer's grid: 1 tiled, 2 between, 3 offset. */
  layerType: number;
  x: number;
  y: number;
}
