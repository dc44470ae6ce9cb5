import { at } from '../kit';
import { HEAD_SCALE } from './careLayout';

/** Where a mask's 0,0 lies on the head: a little above the tip of the nose, the head's own middle. */
const MIDDLE = 186;

/** What is drawn on the head, as large as the close-up shows the head, around the head's middle. */
export const inCloseUp = (drawing: string) => at(0, -MIDDLE * HEAD_SCALE, drawing, HEAD_SCALE);
