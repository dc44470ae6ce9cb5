/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import { actor } from '../person/actor';
import type { TaskThing } from '../ui/taskThings';
import { clog, deckShoe, pleated, rollNeck } from './clothes';
import { manGlasses } from './glasses';
import { doctorsCoat, oldJeans, scrubs } from './oldClothes';
import { lower, upper } from './person';
import { subject } from './portraits';
import { barberScissors, beardTrimmer } from './tools';

const coat = doctorsCoat();
const top = rollNeck();

export const things: Record<string, TaskThing> = {
  friendb: { tone: 'mint', draw: () => actor(subject.before), area: [-122, -28, 244, 300] },
  scissors: { tone: 'mint', draw: () => barberScissors(), area: [-64, -108, 128, 208] },
  razorn: { tone: 'gold', draw: beardTrimmer, area: [-46, -72, 108, 210] },
  '5_2': {
    tone: 'grey',
    draw: () => scrubs().body() + pair((side) => upper(coat.sleeve, side) + lower(coat.sleeve, side)) + coat.body(),
    area: [-124, 262, 248, 440],
    old: true,
  },
  '5_3': { tone: 'grey', draw: () => oldJeans(), area: [-90, 470, 180, 510], old: true },
  '5_4': { tone: 'grey', draw: () => pair((s) => at(s * -16, 0, clog(s))), area: [-56, 948, 132, 96], old: true },
  '5_13': { tone: 'grey', draw: () => manGlasses('cracked'), area: [-92, 118, 184, 72], old: true },
  '5_56': {
    tone: 'lavender',
    draw: () => top.behind() + pair((side) => upper(top.sleeve, side)) + top.body() + top.collar(),
    area: [-116, 250, 232, 236],
  },
  '5_57': { tone: 'lavender', draw: () => pleated(), area: [-90, 470, 180, 510] },
  '5_59': { tone: 'lavender', draw: () => manGlasses('tortoise'), area: [-92, 118, 184, 72] },
  shoesb: { tone: 'lavender', draw: () => pair((s) => at(s * -16, 0, deckShoe(s))), area: [-56, 948, 132, 96] },
};
