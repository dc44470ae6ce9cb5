import { worldPicture } from '../chapter/worlds';
import type { PictureBundle } from '../kit';
import { personPictures } from './person';
import { personCards } from './personCards';
import { portraits } from './portraits';
import { home } from './room';
import { roomCards } from './roomCards';
import { sketchPicture } from './sketch';

export const bundle: PictureBundle = {
  name: 'story1',
  pictures: [
    worldPicture(1),
    sketchPicture,
    ...personPictures,
    ...personCards,
    ...portraits,
    ...home.pictures,
    ...roomCards,
  ],
};
