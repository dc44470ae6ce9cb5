import { story1Body, story1Head } from '../../../art/person/skeletons';
import type { Person } from '../chapter/figure';

/** The heroine of chapter 1. */
export const her: Person = {
  bones: { body: story1Body, head: story1Head },
  pictures: 's1_',
  blemishes: [
    [8, 222],
    [29, 197],
    [-42, 212],
    [-55, 204],
    [-22, 112],
    [-1, 104],
  ],
};
