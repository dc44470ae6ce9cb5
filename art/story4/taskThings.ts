/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import type { TaskThing } from '../ui/taskThings';
import { oddSock, sockFoot, suitcase } from './clothes';
import { hairpiece, spatula } from './tools';

export const things: Record<string, TaskThing> = {
  trunk: { tone: 'grey', draw: () => suitcase(676), area: [78, 668, 128, 372], old: true },
  socks: {
    tone: 'grey',
    draw: () => pair((side) => at(side * -4, 0, sockFoot(side) + oddSock(side))),
    area: [-56, 866, 148, 174],
    old: true,
  },
  hairj: { tone: 'gold', draw: hairpiece, area: [-104, -156, 112, 334] },
  razorg: { tone: 'coral', draw: spatula, area: [-14, -14, 92, 144] },
};
