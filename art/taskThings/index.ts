/** The task list's pictures of 132, `ui_<thing>`, named as in the task tables. */
import { DENSITY, type PictureBundle } from '../kit';
import { things as things2 } from '../story2/taskThings';
import { things as things3 } from '../story3/taskThings';
import { things as things4 } from '../story4/taskThings';
import { things as things5 } from '../story5/taskThings';
import { things as things6 } from '../story6/taskThings';
import { things as things7 } from '../story7/taskThings';
import { around } from '../ui/pictures';
import { type TaskThing, taskPicture, things } from '../ui/taskThings';
import { homeThings } from './homeThings';

/** Each chapter adds what no earlier one needed. */
const all: Record<string, TaskThing> = {
  ...homeThings,
  ...things,
  ...things2,
  ...things3,
  ...things4,
  ...things5,
  ...things6,
  ...things7,
};

export const bundle: PictureBundle = {
  name: 'taskThings',
  pictures: Object.entries(all).map(([name, thing]) =>
    around(`ui_${name}`, 132, 132, () => taskPicture(thing), DENSITY.card),
  ),
};
