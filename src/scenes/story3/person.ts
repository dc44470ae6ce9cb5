import { BLEMISHES, story3Body, story3Head } from '../../../art/story3/skeletons';
import type { Person } from '../chapter/figure';

/** The voice actress of chapter 3. */
export const person: Person = {
  bones: { body: story3Body, head: story3Head },
  pictures: 's3_',
  blemishes: BLEMISHES,
};
