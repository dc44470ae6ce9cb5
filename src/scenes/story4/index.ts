import { PLAN, ROOM } from '../../../art/story4/roomLayout';
import { assign, type Node } from '../../engine';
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

/** Where the floor and the walls are chosen; and what stands at the view's edge or under its buttons further in. */
const inRoom = () =>
  placesInRoom(4, PLAN, ROOM, {
    13: { x: 60, y: 300 },
    14: { x: -90, y: -370 },
    15: { x: -60, y: 440 },
    16: { x: -296, y: -60 },
    17: { x: -55, y: 95 },
    26: { x: 20, y: -20 },
    28: { x: -60, y: -60 },
    29: { x: 205, y: -170 },
    30: { x: 200, y: -50 },
    31: { x: 316, y: -110 },
    32: { x: 310, y: 10 },
    33: { x: 400, y: 320 },
    34: { x: 310, y: -230 },
    44: { x: 150, y: -275 },
    45: { x: -316, y: 72 },
    46: { x: -230, y: 330 },
    48: { x: 130, y: 70 },
    49: { x: 190, y: 420 },
    50: { x: 250, y: 170 },
    51: { x: 150, y: 200 },
    52: { x: 10, y: 180 },
  });

/** Chapter 4. */
export function story4(): Node {
  const game = new Story4Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  return chapterScene('story4', game, new Story4UI(), person, inRoom());
}

/** Choosing anew in chapter 4. */
export function story4choose(): Node {
  const game = new Story4Choose();
  assign(game, homeAndPerson());
  return chooseScene('story4choose', game, new Story4ChooseUI());
}
