import { story5Body, story5Head } from '../../../art/story5/skeletons';
import type { Person } from '../chapter/figure';

/** The doctor of chapter 5. */
export const person: Person = {
  bones: { body: story5Body, head: story5Head },
  pictures: 's5_',
  // the second hides under his hair and goes with the shampoo
  blemishes: [
    [22, 192],
    [-20, 104],
    [-49, 200],
    [-54, 188],
  ],
};
