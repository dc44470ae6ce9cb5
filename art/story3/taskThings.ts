/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import type { Side } from '../person/measures';
import { chosen } from '../taskThings/homeThings';
import type { TaskThing } from '../ui/taskThings';
import { hoodie, jellySandal, netBag, pyjamas, sailor, socks } from './clothes';
import { paperClip, shellClip } from './hair';
import { roomCards } from './roomCards';

const shoes = (draw: (side: Side) => string) => pair((side) => at(side * -5, 0, draw(side)));
/** Earlier chapters, or other corners of the garden, have others of the same name. */
const furniture = (number: number) => chosen(roomCards.find(({ name }) => name === `ui_room5_fur${number}_1`)!);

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
  '3_14': furniture(1),
  '3_17': furniture(5),
  '3_30': furniture(16),
  '3_31': furniture(3),
  '3_35': furniture(18),
  '3_54': furniture(24),
  '3_55': furniture(25),
  '3_57': furniture(26),
  '3_61': furniture(31),
  '3_62': furniture(34),
  '3_64': furniture(36),
  '3_70': { tone: 'lavender', draw: () => shoes(jellySandal), area: [-61, 948, 158, 98] },
  '3_72': { tone: 'lavender', draw: netBag, area: [60, 560, 110, 160] },
  '3_74': { tone: 'lavender', draw: shellClip, area: [-100, 10, 90, 90] },
  skirt: {
    tone: 'lavender',
    draw: () => sailor.skirt() + pair((side) => sailor.upperSleeve(side)) + sailor.body(),
    area: [-114, 262, 228, 462],
  },
};
