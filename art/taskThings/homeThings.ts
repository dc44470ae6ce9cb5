/** What the task list shows of the homes: the thing that goes, or the first of the options that can take its place. */

import { story2 } from '../../tables/story2';
import { story3 } from '../../tables/story3';
import { story4 } from '../../tables/story4';
import { story5 } from '../../tables/story5';
import { story6 } from '../../tables/story6';
import { story7 } from '../../tables/story7';
import { HOME_TOOLS } from '../../tables/tasks';
import { box, type CardPicture, clip, extent } from '../kit';
import type { Home } from '../room/home';
import type { Plan } from '../room/layout';
import { home as home2 } from '../story2/room';
import { roomCards as cards2 } from '../story2/roomCards';
import { PLAN as plan2 } from '../story2/roomLayout';
import { home as home3 } from '../story3/room';
import { roomCards as cards3 } from '../story3/roomCards';
import { PLAN as plan3 } from '../story3/roomLayout';
import { home as home4 } from '../story4/room';
import { roomCards as cards4 } from '../story4/roomCards';
import { PLAN as plan4 } from '../story4/roomLayout';
import { home as home5 } from '../story5/room';
import { roomCards as cards5 } from '../story5/roomCards';
import { PLAN as plan5 } from '../story5/roomLayout';
import { home as home6 } from '../story6/room';
import { roomCards as cards6 } from '../story6/roomCards';
import { PLAN as plan6 } from '../story6/roomLayout';
import { home as home7 } from '../story7/room';
import { roomCards as cards7 } from '../story7/roomCards';
import { PLAN as plan7 } from '../story7/roomLayout';
import type { TaskThing } from '../ui/taskThings';

const homes = {
  2: { ...story2, home: home2, cards: cards2, plan: plan2 },
  3: { ...story3, home: home3, cards: cards3, plan: plan3 },
  4: { ...story4, home: home4, cards: cards4, plan: plan4 },
  5: { ...story5, home: home5, cards: cards5, plan: plan5 },
  6: { ...story6, home: home6, cards: cards6, plan: plan6 },
  7: { ...story7, home: home7, cards: cards7, plan: plan7 },
};

function chosen(card: CardPicture): TaskThing {
  const [x, y, w, h] = card.part;
  const edge = Math.max(w, h) * 0.06;
  const frame = box(x - edge, y - edge, w + edge * 2, h + edge * 2, edge * 3);
  return { tone: 'gold', draw: () => clip(frame, card.thing()), area: card.part };
}

function old(home: Home, plan: Plan, task: number): TaskThing | undefined {
  const sprite = home.sprites.find(({ name }) => name === plan.pieces[task]?.[0]);
  const shown = sprite?.picture ?? sprite?.children?.[0]?.picture;
  const own = home.pictures.find(({ name }) => name === shown);
  return own && { tone: 'grey', draw: own.draw, area: extent(own.draw()), old: true };
}

/** By chapter and task. */
export const homeThings: Record<string, TaskThing> = {};
for (const [chapter, { tasks, locks, home, cards, plan }] of Object.entries(homes)) {
  for (const { type, picname } of Object.values(tasks)) {
    const name = `${chapter}_${type}`;
    const card = cards.find((each) => each.name === `${locks[name]?.uiname}1`);
    const thing = card ? chosen(card) : locks[name] ? undefined : old(home, plan, type);
    if (thing && !HOME_TOOLS.includes(picname)) homeThings[name] = thing;
  }
}
