/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { pair } from '../kit';
import { homeThings } from '../taskThings/homeThings';
import type { TaskThing } from '../ui/taskThings';
import * as clothes from './clothes';
import { deadSprig } from './hair';
import { oldStairs } from './home/before';
import * as old from './oldClothes';
import { JUNK } from './roomLayout';
import { careTools } from './tools';

export const things: Record<string, TaskThing> = {
  // its bells are yellow
  '7_57': { ...homeThings['7_57'], tone: 'lavender' },
  '7_4': {
    tone: 'grey',
    draw: () => pair((side) => old.oldTop.sleeve!(side)) + old.oldTop.body(),
    area: [-110, 262, 220, 240],
    old: true,
  },
  '7_5': {
    tone: 'grey',
    draw: () => old.dullSkirt.lower() + old.dullSkirt.upper(),
    area: [-110, 420, 220, 500],
    old: true,
  },
  '7_6': { tone: 'grey', draw: () => pair((side) => old.gumBoot(side)), area: [-64, 860, 160, 190], old: true },
  '7_11': { tone: 'grey', draw: () => oldStairs(JUNK.oldStairs.height), area: [-95, -250, 190, 250], old: true },
  '7_12': { tone: 'grey', draw: deadSprig, area: [-128, 16, 70, 70], old: true },
  '7_16': { tone: 'gold', draw: careTools.extension, area: [-54, -121, 118, 243] },
  '7_25': { tone: 'coral', draw: careTools.cucumber, area: [-115, -40, 233, 92] },
  '7_103': { tone: 'coral', draw: () => clothes.peonyTop.body(), area: [-112, 262, 224, 204] },
  '7_104': {
    tone: 'coral',
    draw: () => clothes.petalSkirt.lower() + clothes.petalSkirt.upper(),
    area: [-118, 418, 236, 344],
  },
  '7_105': { tone: 'coral', draw: () => pair((side) => clothes.satinFlat(side)), area: [-56, 948, 146, 104] },
  '7_106': { tone: 'coral', draw: clothes.peonyComb, area: [-118, 16, 96, 90] },
  '7_109': {
    tone: 'coral',
    draw: () => clothes.tulipBasket.behind() + clothes.tulipBasket.before(),
    area: [46, 560, 148, 142],
  },
  hu: {
    tone: 'grey',
    draw: () => old.oldCan.behind() + old.oldCan.before(),
    area: [82, 560, 118, 112],
    old: true,
  },
  wq: { tone: 'grey', draw: () => old.apron.skirt() + old.apron.bib(), area: [-80, 274, 160, 456], old: true },
  qxj: { tone: 'mint', draw: careTools.spray, area: [-20, -40, 100, 160] },
  by: { tone: 'gold', draw: careTools.filler, area: [-48, -80, 106, 158] },
  mb: { tone: 'lavender', draw: careTools.lamp, area: [-66, -76, 136, 150] },
  gy: { tone: 'coral', draw: careTools.braces, area: [-58, -38, 116, 88] },
  // The table has their names the wrong way round.
  dz: { tone: 'coral', draw: careTools.roller, area: [-54, -126, 116, 190] },
  ytm: { tone: 'mint', draw: careTools.gelPetals, area: [-116, -4, 236, 56] },
  mry: { tone: 'gold', draw: careTools.molePen, area: [-38, -112, 66, 170] },
  wm: { tone: 'mint', draw: careTools.browNeedle, area: [-58, -100, 96, 146] },
};
