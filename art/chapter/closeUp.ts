import { at } from '../kit';
import { HEAD_MIDDLE, HEAD_SCALE } from './careLayout';

/** What is drawn on the head, as large as the close-up shows the head, around the head's middle. */
export const inCloseUp = (drawing: string) => at(0, -HEAD_MIDDLE * HEAD_SCALE, drawing, HEAD_SCALE);
