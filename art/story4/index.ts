import type { PictureBundle } from '../kit';
import { moonEyes } from './moonlit';
import { personPictures } from './person';
import { personCards } from './personCards';
import { portraits } from './portraits';
import { roomPictures } from './room';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'story4',
  pictures: [...personPictures, ...personCards, ...moonEyes, ...portraits, ...toolPictures, ...roomPictures],
};
