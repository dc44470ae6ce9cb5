/** What the task list shows of this chapter's tasks, beside the things that earlier chapters have drawn. */
import { clay, pair, sym } from '../kit';
import { dyesOf } from '../person/dyes';
import { points } from '../person/points';
import type { TaskThing } from '../ui/taskThings';
import * as clothes from './clothes';
import { dye, dyeBrush, ice } from './tools';

const lining = () => clay(sym(points('0,292 34,276 60,300 58,420 76,600 66,630 0,634')), '#7A6C58', { depth: 10 });

export const things: Record<string, TaskThing> = {
  coat: {
    tone: 'grey',
    draw: () => lining() + pair(clothes.khakiCoat.sleeve) + clothes.khakiCoat.body(),
    area: [-126, 262, 252, 388],
    old: true,
  },
  hat: { tone: 'grey', draw: () => clothes.feltHat(false), area: [-140, -58, 280, 154], old: true },
  ice: { tone: 'coral', draw: ice, area: [-104, -52, 176, 156] },
  hairr: { tone: 'lavender', draw: () => dyeBrush() + dye(dyesOf(2)[4]), area: [-96, -86, 176, 154] },
};
