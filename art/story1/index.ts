import type { PictureBundle } from '../kit';
import { storyPictures } from '../person/storyCast';
import { personPictures } from './person';
import { roomPictures } from './room';
import { toolPictures } from './tools';

export const bundle: PictureBundle = {
  name: 'story1',
  pictures: [...personPictures, ...roomPictures, ...toolPictures, ...storyPictures(1)],
};
