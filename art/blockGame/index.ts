/**
 * The tile challenge.
 *
 * x1 to x15                        90 x 90, the tiles' pictures (there is no x5)
 * tile                             90 x 100; its middle lies 5 below the place's middle
 * tile_tray, tile_alarm            seven places of 90, from x = -315; the frame around them when they are nearly full
 * tile_back, tile_cloth            the lawn, and the cloth of 704 x 980 on it
 * tile_out, _withdraw, _refresh    the tools' signs, on tile_tool; tile_video marks the second use
 */
import { at, type PictureBundle } from '../kit';
import { around } from '../ui/pictures';
import * as tiles from './tiles';

export const bundle: PictureBundle = {
  name: 'blockGame',
  pictures: [
    { name: 'tile_back', view: [-500, -900, 1000, 1800], density: 0.5, draw: tiles.lawn },
    { name: 'tile_cloth', view: [-375, -520, 750, 1050], density: 1, alone: true, draw: tiles.cloth },
    around('tile', 100, 112, tiles.tile),
    ...Object.entries(tiles.faces).map(([id, draw]) => around(`x${id}`, 90, 90, () => at(0, 0, draw(), 0.74))),
    around('tile_tray', 700, 170, tiles.tray),
    around('tile_alarm', 710, 190, tiles.alarm),
    around('tile_tool', 170, 140, tiles.toolButton),
    around('tile_video', 44, 44, tiles.videoMark),
    ...Object.entries(tiles.signs).map(([name, draw]) => around(`tile_${name}`, 110, 110, draw)),
  ],
};
