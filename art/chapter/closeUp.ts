import { at } from '../kit';
import { HEAD_MIDDLE, HEAD_SCALE } from './careLayout';

/** What is drawn on the head, as large as the close-up shows the head, around the head's middle. */
export const inCloseUp = (drawing: string) => at(0, -HEAD_MIDDLE * HEAD_SCALE, drawing, HEAD_SCALE);

/** A dryer as a hand holds it where the screen ends: it reaches from there to the hair. Its wind starts at -169, -22. */
export const fromTheEdge = (dryer: string) => at(-66, 0, dryer, 0.92);
