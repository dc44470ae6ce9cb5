import { story6Body, story6Head } from '../../../art/story6/skeletons';
import type { Person } from '../chapter/figure';

/** The model of chapter 6. */
export const person: Person = {
  bones: { body: story6Body, head: story6Head },
  pictures: 's6_',
  blemishes: [],
};
