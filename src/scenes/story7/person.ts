import { BLEMISHES, story7Body, story7Head } from '../../../art/story7/skeletons';
import type { Person } from '../chapter/figure';

/** The florist of chapter 7. */
export const person: Person = {
  bones: { body: story7Body, head: story7Head },
  pictures: 's7_',
  blemishes: BLEMISHES,
};
