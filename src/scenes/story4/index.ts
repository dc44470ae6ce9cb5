import { PLAN, ROOM } from '../../../art/story4/roomLayout';
import type { Node } from '../../engine';
import { Story4Choose } from '../../game/story4/Story4Choose';
import { Story4ChooseUI } from '../../game/story4/Story4ChooseUI';
import { Story4Game } from '../../game/story4/Story4Game';
import { Story4UI } from '../../game/story4/Story4UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Where the floor and the walls are chosen. */
const inRoom = () => placesInRoom(PLAN, ROOM, { 14: { x: -60, y: -390 }, 15: { x: -60, y: 420 } });

/** Chapter 4. */
export function story4(): Node {
  const game = new Story4Game();
  const near = closeUp();
  Object.assign(game, homeAndPerson(), { makeNode: near.make, makePerson: near.person });
  return chapterScene('story4', game, new Story4UI(), person, inRoom());
}

/** Choosing anew in chapter 4. */
export function story4choose(): Node {
  const game = new Story4Choose();
  Object.assign(game, homeAndPerson());
  return chooseScene('story4choose', game, new Story4ChooseUI(), inRoom());
}
