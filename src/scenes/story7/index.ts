import { PLAN, ROOM } from '../../../art/story7/roomLayout';
import { assign, type Node } from '../../engine';
import { Story7Choose } from '../../game/story7/Story7Choose';
import { Story7ChooseUI } from '../../game/story7/Story7ChooseUI';
import { Story7Game } from '../../game/story7/Story7Game';
import { Story7UI } from '../../game/story7/Story7UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Where floors, walls and rails are chosen. */
const inRoom = () =>
  placesInRoom(7, PLAN, ROOM, {
    18: { x: 420, y: -480 },
    19: { x: -90, y: -350 },
    20: { x: -330, y: -100 },
    32: { x: 420, y: -700 },
    78: { x: 600, y: -150 },
    81: { x: 470, y: -60 },
    85: { x: -150, y: 140 },
    99: { x: 218, y: 150 },
  });

/** Chapter 7. */
export function story7(): Node {
  const game = new Story7Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  return chapterScene('story7', game, new Story7UI(), person, inRoom());
}

/** Choosing anew in chapter 7. */
export function story7choose(): Node {
  const game = new Story7Choose();
  assign(game, homeAndPerson());
  return chooseScene('story7choose', game, new Story7ChooseUI());
}
