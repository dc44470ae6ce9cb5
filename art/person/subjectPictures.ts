import { at, DENSITY, type Picture } from '../kit';
import { actor } from './actor';
import { figurePicture } from './figurePicture';
import { subjects } from './subjects';

/**
 * The chapters' people for albums and lists, wherever the player stands: `person<chapter>_before` is the old look from
 * the hips up, `person<chapter>` a small portrait of the new one, about 230 wide and high, cut straight at the chest.
 */
export const subjectPictures: Picture[] = subjects.flatMap(({ before, after }, i) => [
  {
    ...figurePicture(`person${i + 1}_before`, () =>
      actor(before, { eyes: 'tired', brows: 'sad', mouth: 'tired', sink: 4, tilt: i % 2 ? 4 : -4 }),
    ),
    density: DENSITY.portrait,
  },
  {
    name: `person${i + 1}`,
    view: [-115, -125, 230, 230],
    density: DENSITY.portrait,
    draw: () => at(0, 0, at(0, -150, actor(after, { eyes: 'happy', mouth: 'laugh', tilt: i % 2 ? -4 : 4 })), 0.58),
  },
]);
