import type { PictureBundle } from '../kit';
import { personPictures } from './person';
import { personCards } from './personCards';
import { portraits } from './portraits';
import { roomPictures } from './room';

export const bundle: PictureBundle = {
  name: 'story1',
  pictures: [...personPictures, ...personCards, ...portraits, ...roomPictures],
};
