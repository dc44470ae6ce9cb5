import { worldPicture } from '../chapter/worlds';
import type { PictureBundle } from '../kit';
import { personPictures } from './person';
import { personCards } from './personCards';
import { portraits } from './portraits';
import { home } from './room';
import { roomCards } from './roomCards';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'story5',
  pictures: [
    worldPicture(5),
    ...personPictures,
    ...personCards,
    ...portraits,
    ...toolPictures,
    ...home.pictures,
    ...roomCards,
  ],
};
