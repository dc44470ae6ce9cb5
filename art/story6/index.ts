import { worldPicture } from '../chapter/worlds';
import type { PictureBundle } from '../kit';
import { mirrorPictures } from './mirror';
import { personPictures } from './person';
import { personCards } from './personCards';
import { portraits } from './portraits';
import { home } from './room';
import { roomCards } from './roomCards';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'story6',
  pictures: [
    worldPicture(6),
    ...personPictures,
    ...personCards,
    ...portraits,
    ...toolPictures,
    ...mirrorPictures,
    ...home.pictures,
    ...roomCards,
  ],
};
