/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { pair } from '../kit';
import type { TaskThing } from '../ui/taskThings';
import { sailor } from './clothes';

export const things: Record<string, TaskThing> = {
  skirt: {
    tone: 'lavender',
    draw: () => sailor.skirt() + pair((side) => sailor.upperSleeve(side)) + sailor.body(),
    area: [-114, 262, 228, 462],
  },
};
