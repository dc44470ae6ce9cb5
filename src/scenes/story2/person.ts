import { BLEMISHES, story2Body, story2Head } from '../../../art/story2/skeletons';
import type { Person } from '../chapter/figure';

/** The editor of chapter 2. */
export const person: Person = {
  bones: { body: story2Body, head: story2Head },
  pictures: 's2_',
  blemishes: BLEMISHES,
};
