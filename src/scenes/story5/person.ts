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

/** Where foam lies on hair and face, foundation on the cheeks and the mask over all. */
export const CARE = {
  hairbubble: [
    [150, 130],
    [120, 290],
    [10, 380],
    [-110, 300],
    [-150, 130],
  ],
  facial1: [
    [10, 70],
    [-58, 130],
    [72, 132],
  ],
  foundationface: [
    [-57, 157],
    [-68, 117],
    [46, 101],
    [49, 145],
  ],
  facialperson: [7, 142],
} as const;
