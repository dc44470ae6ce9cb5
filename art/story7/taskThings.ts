/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import type { TaskThing } from '../ui/taskThings';
import * as clothes from './clothes';
import { careTools } from './tools';

export const things: Record<string, TaskThing> = {
  hu: {
    tone: 'grey',
    draw: () => clothes.oldCan.behind() + clothes.oldCan.before(),
    area: [82, 560, 118, 112],
    old: true,
  },
  wq: { tone: 'grey', draw: () => clothes.apron.skirt() + clothes.apron.bib(), area: [-80, 274, 160, 456], old: true },
  qxj: { tone: 'mint', draw: careTools.spray, area: [-20, -40, 100, 160] },
  by: { tone: 'gold', draw: careTools.filler, area: [-48, -80, 106, 158] },
  mb: { tone: 'lavender', draw: careTools.lamp, area: [-66, -76, 136, 150] },
  gy: { tone: 'coral', draw: careTools.braces, area: [-58, -38, 116, 88] },
  mry: { tone: 'gold', draw: careTools.roller, area: [-54, -126, 116, 190] },
  ytm: { tone: 'mint', draw: careTools.gelPetals, area: [-116, -4, 236, 56] },
  dz: { tone: 'coral', draw: careTools.molePen, area: [-38, -112, 66, 170] },
  wm: { tone: 'mint', draw: careTools.browNeedle, area: [-58, -100, 96, 146] },
};
