/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import type { Side } from '../person/measures';
import type { TaskThing } from '../ui/taskThings';
import { hoodie, jellySandal, netBag, pyjamas, sailor, socks } from './clothes';
import { paperClip, shellClip } from './hair';
import { pad, padColours } from './tools';

const shoes = (draw: (side: Side) => string) => pair((side) => at(side * -5, 0, draw(side)));

export const things: Record<string, TaskThing> = {
  '3_2': {
    tone: 'grey',
    draw: () => pair(hoodie.upperSleeve) + hoodie.body() + hoodie.hood() + pair(hoodie.lowerSleeve),
    area: [-126, 250, 252, 372],
    old: true,
  },
  '3_3': { tone: 'grey', draw: () => pyjamas(), area: [-110, 450, 220, 520], old: true },
  '3_4': { tone: 'grey', draw: () => shoes(socks), area: [-61, 948, 158, 98], old: true },
  '3_11': { tone: 'grey', draw: paperClip, area: [20, 34, 64, 64], old: true },
  '3_24': { tone: 'coral', draw: () => pad() + padColours(), area: [-52, -50, 104, 100] },
  '3_70': { tone: 'lavender', draw: () => shoes(jellySandal), area: [-61, 948, 158, 98] },
  '3_72': { tone: 'lavender', draw: netBag, area: [60, 560, 110, 160] },
  '3_74': { tone: 'lavender', draw: shellClip, area: [-100, 10, 90, 90] },
  skirt: {
    tone: 'lavender',
    draw: () => sailor.skirt() + pair((side) => sailor.upperSleeve(side)) + sailor.body(),
    area: [-114, 262, 228, 462],
  },
};
