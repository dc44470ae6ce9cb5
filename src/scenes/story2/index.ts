import { PLAN, ROOM } from '../../../art/story2/roomLayout';
import { assign, type Node } from '../../engine';
import { Story2Choose } from '../../game/story2/Story2Choose';
import { Story2ChooseUI } from '../../game/story2/Story2ChooseUI';
import { Story2Game } from '../../game/story2/Story2Game';
import { Story2UI } from '../../game/story2/Story2UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { tips } from '../parts/tips';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Where the floor and the walls are chosen; and what stands at the view's edge is chosen a little further in. */
const inRoom = () =>
  placesInRoom(2, PLAN, ROOM, {
    17: { x: 405, y: 80 },
    18: { x: -60, y: -390 },
    19: { x: -330, y: 90 },
    30: { x: -405, y: -30 },
    33: { x: 405, y: -110 },
    56: { x: 30, y: 600 },
  });

/** Chapter 2. */
export function story2(): Node {
  const game = new Story2Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  const ui = new Story2UI();
  const scene = chapterScene('story2', game, ui, person, inRoom());
  ui.tipNode = tips();
  ui.node.add(ui.tipNode.node);
  return scene;
}

/** Choosing anew in chapter 2. */
export function story2choose(): Node {
  const game = new Story2Choose();
  assign(game, homeAndPerson());
  return chooseScene('story2choose', game, new Story2ChooseUI());
}
