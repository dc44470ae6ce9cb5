import { BLEMISHES, story4Body, story4Head } from '../../../art/story4/skeletons';
import type { Person } from '../chapter/figure';

/** The project assistant of chapter 4. */
export const person: Person = {
  bones: { body: story4Body, head: story4Head },
  pictures: 's4_',
  blemishes: BLEMISHES,
};
