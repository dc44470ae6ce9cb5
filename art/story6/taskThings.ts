/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, pair } from '../kit';
import type { Side } from '../person/measures';
import { type TaskThing, things as usual } from '../ui/taskThings';
import { OUTFITS, robe } from './clothes';
import { clawClip } from './hair';
import { cottonPad, wipedOff } from './tools';

const [column, slip] = OUTFITS;
const shoes = (draw: (side: Side) => string) => pair((side) => at(side * -5, 0, draw(side)));

export const things: Record<string, TaskThing> = {
  '6_2': {
    tone: 'grey',
    draw: () => robe.skirt() + robe.top() + pair((side) => robe.upperSleeve(side)) + robe.over!(),
    area: [-130, 250, 260, 540],
    old: true,
  },
  '6_3': { tone: 'grey', draw: () => shoes((side) => robe.shoe(side, false)), area: [-61, 958, 158, 88], old: true },
  '6_13': { tone: 'grey', draw: clawClip, area: [-40, -40, 92, 80], old: true },
  '6_31': { tone: 'coral', draw: () => cottonPad() + wipedOff(), area: [-73, -78, 146, 136] },
  // The table names what comes after them.
  '6_44': usual.shadow,
  '6_45': usual.eyeliner,
  '6_65': {
    tone: 'lavender',
    draw: () => slip.hem() + slip.skirt() + pair((side) => slip.upperSleeve(side)) + slip.top(),
    area: [-120, 262, 240, 720],
  },
  '6_66': { tone: 'lavender', draw: () => shoes((side) => column.shoe(side, false)), area: [-61, 948, 158, 98] },
};
