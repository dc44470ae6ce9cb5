/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { at, clay, pair, sym } from '../kit';
import { dyesOf } from '../person/dyes';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import type { TaskThing } from '../ui/taskThings';
import * as clothes from './clothes';
import { dye, dyeBrush, ice } from './tools';

const lining = () => clay(sym(points('0,292 34,276 60,300 58,420 76,600 66,630 0,634')), '#7A6C58', { depth: 10 });

const shoes = (draw: (side: Side) => string) => pair((side) => at(side * -5, 0, draw(side)));

export const things: Record<string, TaskThing> = {
  coat: {
    tone: 'grey',
    draw: () => lining() + pair(clothes.khakiCoat.sleeve) + clothes.khakiCoat.body(),
    area: [-126, 262, 252, 388],
    old: true,
  },
  '2_2': { tone: 'grey', draw: clothes.burstingBag, area: [47, 551, 112, 162], old: true },
  '2_4': { tone: 'grey', draw: clothes.sack.body, area: [-78, 268, 156, 244], old: true },
  '2_5': { tone: 'grey', draw: clothes.sack.skirt, area: [-96, 436, 192, 314], old: true },
  '2_6': { tone: 'grey', draw: () => shoes(clothes.loafer), area: [-61, 968, 158, 78], old: true },
  '2_57': {
    tone: 'lavender',
    draw: () => clothes.frontPage.body() + clothes.frontPage.over(),
    area: [-76, 258, 152, 212],
  },
  '2_58': {
    tone: 'lavender',
    draw: () => clothes.inkSkirt.hem() + clothes.inkSkirt.upper(),
    area: [-96, 430, 192, 336],
  },
  '2_59': { tone: 'lavender', draw: () => shoes(clothes.highTop), area: [-61, 944, 158, 100] },
  '2_60': { tone: 'lavender', draw: clothes.newsClutch, area: [62, 570, 110, 86] },
  hat: { tone: 'grey', draw: () => clothes.feltHat(false), area: [-140, -58, 280, 154], old: true },
  ice: { tone: 'coral', draw: ice, area: [-104, -52, 176, 156] },
  hairr: { tone: 'lavender', draw: () => dyeBrush() + dye(dyesOf(2)[4]), area: [-96, -86, 176, 154] },
};
