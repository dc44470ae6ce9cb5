/** The people of the intro, standing on 0,0. */

import { subjects } from '../common/subjects';
import { at } from '../kit';
import { heartBag, oldTote } from '../person/bags';
import { GRIP } from '../person/measures';
import { sandal, slipper, sneaker, strapShoe } from '../person/shoes';
import { team } from '../person/team';
import { whole } from '../person/whole';

/** Bags are drawn in their place on the figure; a hand holds things at its own 0,0. */
const hung = (bag: string) => at(-GRIP[0], -GRIP[1], bag);

const [{ before, after }] = subjects;

export const people = {
  mia: () =>
    whole(team.mia, (side) => strapShoe(side), { eyes: 'happy', mouth: 'laugh', arms: ['wave', 'hip'], tilt: -4 }),
  kevin: () =>
    whole(team.kevin, (side) => sneaker(side), { eyes: 'happy', mouth: 'laugh', arms: ['hip', 'wave'], tilt: 4 }),
  before: () => whole(before, (side) => slipper(side), { eyes: 'tired', mouth: 'tired', held: ['', hung(oldTote())] }),
  after: () =>
    whole(after, (side) => sandal(side), {
      eyes: 'happy',
      mouth: 'laugh',
      held: ['', hung(heartBag.bag() + heartBag.charm())],
    }),
  /** The rival. */
  susan: () =>
    whole(team.susan, (side) => strapShoe(side, '#7B5BB8'), {
      eyes: 'confident',
      mouth: 'confident',
      arms: ['hip', 'hip'],
      tilt: 3,
    }),
};
