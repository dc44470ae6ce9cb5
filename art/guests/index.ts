/** Everybody whom the player has made over, small, as guests of the last chapter. Names begin with `guest_`. */
import type { PictureBundle } from '../kit';
import { personPictures as person1 } from '../story1/person';
import { personPictures as person2 } from '../story2/person';
import { personPictures as person3 } from '../story3/person';
import { personPictures as person4 } from '../story4/person';
import { personPictures as person5 } from '../story5/person';
import { personPictures as person6 } from '../story6/person';

/** They stand in the street at a third of their size. */
const DENSITY = 0.42;
/** What they wore before, and what only belongs to the care of their faces. */
const GONE = /q(_|$)|_lips?\d|_waterhair|_hat$|_(before|clippings)/;

export const bundle: PictureBundle = {
  name: 'guests',
  pictures: [person1, person2, person3, person4, person5, person6]
    .flat()
    .filter(({ name }) => !GONE.test(name))
    .map((picture) => ({ ...picture, name: `guest_${picture.name}`, density: DENSITY })),
};
