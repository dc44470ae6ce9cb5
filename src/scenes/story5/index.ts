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

/** Where floor and walls are chosen. */
const inRoom = () =>
  placesInRoom(5, PLAN, ROOM, {
    18: { x: -60, y: -360 },
    19: { x: -120, y: 420 },
    20: { x: 230, y: 90 },
    21: { x: 310, y: -60 },
    24: { x: 310, y: -190 },
    42: { x: -290, y: 100 },
    52: { x: 340, y: 330 },
    53: { x: 170, y: 480 },
    54: { x: 350, y: 480 },
    55: { x: 150, y: 210 },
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
