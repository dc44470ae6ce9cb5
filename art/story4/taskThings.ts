/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import type { Side } from '../person/measures';
import type { TaskThing } from '../ui/taskThings';
import { OUTFITS, oddSock, officeShoe, officeSkirt, officeSuit, sockFoot, suitcase } from './clothes';
import { hairpiece, spatula } from './tools';

const [{ top, bottom, shoe, bag, charm }] = OUTFITS;
const shoes = (draw: (side: Side) => string) => pair((side) => at(side * -5, 0, draw(side)));

export const things: Record<string, TaskThing> = {
  trunk: { tone: 'grey', draw: () => suitcase(676), area: [78, 668, 128, 372], old: true },
  socks: {
    tone: 'grey',
    draw: () => pair((side) => at(side * -4, 0, sockFoot(side) + oddSock(side))),
    area: [-56, 866, 148, 174],
    old: true,
  },
  '4_3': {
    tone: 'grey',
    draw: () => pair(officeSuit.sleeve) + officeSuit.body() + officeSuit.badge(),
    area: [-110, 262, 220, 260],
    old: true,
  },
  '4_4': { tone: 'grey', draw: officeSkirt, area: [-84, 470, 168, 210], old: true },
  '4_6': { tone: 'grey', draw: () => shoes(officeShoe), area: [-61, 968, 158, 78], old: true },
  '4_53': { tone: 'lavender', draw: () => pair(top.sleeve) + top.body(), area: [-106, 262, 212, 202] },
  '4_54': {
    tone: 'lavender',
    draw: () => bottom.hem() + pair(bottom.leg) + bottom.front(),
    area: [-150, 418, 300, 404],
  },
  '4_55': { tone: 'lavender', draw: () => shoes(shoe), area: [-61, 952, 158, 100] },
  '4_56': { tone: 'lavender', draw: () => bag() + charm(), area: [44, 556, 118, 140] },
  hairj: { tone: 'gold', draw: hairpiece, area: [-104, -156, 112, 334] },
  razorg: { tone: 'coral', draw: spatula, area: [-14, -14, 92, 144] },
};
