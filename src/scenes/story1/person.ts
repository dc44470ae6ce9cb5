import { BLEMISHES, story1Body, story1Head } from '../../../art/story1/skeletons';
import type { Person } from '../chapter/figure';

/** The heroine of chapter 1. */
export const person: Person = {
  bones: { body: story1Body, head: story1Head },
  pictures: 's1_',
  blemishes: BLEMISHES,
};
