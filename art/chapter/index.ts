/** What several chapters show: their scenes load it beside their own bundle. */
import type { PictureBundle } from '../kit';
import { spot } from '../person/canvas';
import { pimple } from '../person/face';
import { studioPictures } from '../room/studios';
import { dyePictures } from './dyes';
import { homePictures } from './home';
import { jewelleryPictures } from './jewellery';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'chapter',
  pictures: [
    ...toolPictures,
    ...(['ripe', 'open', 'healing'] as const).map((state, i) => spot(`pimple_${i + 1}`, () => pimple(state))),
    ...jewelleryPictures,
    ...dyePictures,
    ...homePictures,
    ...studioPictures,
  ],
};
