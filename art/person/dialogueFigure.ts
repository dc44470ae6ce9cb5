/** The form that all figures of the dialogues share. */
import { at, DENSITY, type Picture } from '../kit';

/** Where the hips lie on the people's canvas: the origin of a dialogue figure. */
const HIPS = 560;
/** The crown then stands about 480 above the hips. */
const SIZE = 0.9;
/** How far a figure reaches below its hips; the dialogue's box covers the cut. */
const BELOW = 54;

/** A figure of the dialogues, from the hips up. Its origin is the middle of the hips. */
export const figurePicture = (name: string, draw: () => string): Picture => ({
  name,
  view: [-300, -600, 600, 600 + BELOW],
  density: DENSITY.figure,
  draw: () => at(0, 0, at(0, -HIPS, draw()), SIZE),
});
