import { PLAN, ROOM } from '../../../art/story5/roomLayout';
import { assign, type Node } from '../../engine';
import { Story5Choose } from '../../game/story5/Story5Choose';
import { Story5ChooseUI } from '../../game/story5/Story5ChooseUI';
import { Story5Game } from '../../game/story5/Story5Game';
import { Story5UI } from '../../game/story5/Story5UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Where floor and walls are chosen, and things that lie too far apart to be seen together. */
const inRoom = () =>
  placesInRoom(PLAN, ROOM, {
    10: { x: 220, y: 60 },
    11: { x: -190, y: -10 },
    18: { x: -60, y: -360 },
    19: { x: -120, y: 420 },
    20: { x: 230, y: 90 },
    21: { x: 310, y: -60 },
    24: { x: 310, y: -190 },
    42: { x: -200, y: 90 },
    51: { x: 180, y: 250 },
    52: { x: 180, y: 370 },
    53: { x: 60, y: 500 },
    54: { x: 180, y: 500 },
    55: { x: 150, y: 190 },
  });

/** Chapter 5. */
export function story5(): Node {
  const game = new Story5Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  return chapterScene('story5', game, new Story5UI(), person, inRoom());
}

/** Choosing anew in chapter 5. */
export function story5choose(): Node {
  const game = new Story5Choose();
  assign(game, homeAndPerson());
  return chooseScene('story5choose', game, new Story5ChooseUI());
}
