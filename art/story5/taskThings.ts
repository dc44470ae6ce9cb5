/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import { actor } from '../person/actor';
import type { TaskThing } from '../ui/taskThings';
import { deckShoe } from './clothes';
import { subject } from './portraits';
import { barberScissors, beardTrimmer } from './tools';

export const things: Record<string, TaskThing> = {
  friendb: { tone: 'mint', draw: () => actor(subject.before), area: [-122, -28, 244, 300] },
  scissors: { tone: 'mint', draw: () => barberScissors(), area: [-64, -108, 128, 208] },
  razorn: { tone: 'gold', draw: beardTrimmer, area: [-46, -72, 108, 210] },
  shoesb: { tone: 'lavender', draw: () => pair((s) => at(s * -16, 0, deckShoe(s))), area: [-56, 948, 132, 96] },
};
