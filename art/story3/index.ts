import { worldPicture } from '../chapter/worlds';
import type { PictureBundle } from '../kit';
import { personPictures } from './person';
import { personCards } from './personCards';
import { portraits } from './portraits';
import { home } from './room';
import { roomCards } from './roomCards';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'story3',
  pictures: [
    worldPicture(3),
    ...personPictures,
    ...personCards,
    ...portraits,
    ...toolPictures,
    ...home.pictures,
    ...roomCards,
  ],
};
