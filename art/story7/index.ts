import type { PictureBundle } from '../kit';
import { personPictures } from './person';
import { portraits } from './portraits';
import { roomPictures } from './room';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'story7',
  pictures: [...personPictures, ...portraits, ...toolPictures, ...roomPictures],
};
