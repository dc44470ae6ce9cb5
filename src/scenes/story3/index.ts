import { PLAN, ROOM } from '../../../art/story3/roomLayout';
import { assign, type Node } from '../../engine';
import { Story3Choose } from '../../game/story3/Story3Choose';
import { Story3ChooseUI } from '../../game/story3/Story3ChooseUI';
import { Story3Game } from '../../game/story3/Story3Game';
import { Story3UI } from '../../game/story3/Story3UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Where ground, walls and floors are chosen, and where things that stand close together are told apart. */
const inRoom = () =>
  placesInRoom(3, PLAN, ROOM, {
    9: { x: 40, y: -100 },
    10: { x: -400, y: -60 },
    14: { x: 60, y: -420 },
    15: { x: 330, y: 120 },
    16: { x: 260, y: -200 },
    31: { x: -255, y: -420 },
    33: { x: -400, y: -400 },
    34: { x: -400, y: -360 },
    35: { x: -360, y: 20 },
    36: { x: -520, y: -140 },
    37: { x: -420, y: -262 },
    38: { x: -401, y: -110 },
    53: { x: 300, y: 440 },
    54: { x: -110, y: 330 },
    57: { x: 45, y: 305 },
    59: { x: -160, y: 430 },
    63: { x: 320, y: 330 },
    64: { x: 410, y: 400 },
    65: { x: 530, y: 470 },
    67: { x: 440, y: 600 },
    68: { x: 250, y: 540 },
  });

/** Chapter 3. */
export function story3(): Node {
  const game = new Story3Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  return chapterScene('story3', game, new Story3UI(), person, inRoom());
}

/** Choosing anew in chapter 3. */
export function story3choose(): Node {
  const game = new Story3Choose();
  assign(game, homeAndPerson());
  return chooseScene('story3choose', game, new Story3ChooseUI());
}
