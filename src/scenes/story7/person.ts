import { story7Body, story7Head } from '../../../art/story7/skeletons';
import type { Person } from '../chapter/figure';

/** The florist of chapter 7. Needle and swab find her pimples at these places; the grown fringe hides the last one. */
export const person: Person = {
  bones: { body: story7Body, head: story7Head },
  pictures: 's7_',
  blemishes: [
    [26, 172],
    [-31, 196],
    [-18, 120],
    [-11, 97],
  ],
};
