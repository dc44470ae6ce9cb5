import { story1Body, story1Head } from '../../../art/person/skeletons';
import { BLEMISHES } from '../../../art/story1/careLayout';
import type { Person } from '../chapter/figure';

/** The heroine of chapter 1. */
export const her: Person = {
  bones: { body: story1Body, head: story1Head },
  pictures: 's1_',
  blemishes: BLEMISHES,
};
