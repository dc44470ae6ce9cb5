import { PLAN, ROOM } from '../../../art/story7/roomLayout';
import { assign, type Node, type ParticleEffect } from '../../engine';
import { Story7Choose } from '../../game/story7/Story7Choose';
import { Story7ChooseUI } from '../../game/story7/Story7ChooseUI';
import { Story7Game } from '../../game/story7/Story7Game';
import { Story7UI } from '../../game/story7/Story7UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { stream } from '../chapter/tools';
import { picture } from '../kit';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Many things share the home, and their icons stand nearer to each other than elsewhere. */
const APART = 98;

/** Where floors, walls and rails are chosen. */
const inRoom = () =>
  placesInRoom(
    PLAN,
    ROOM,
    {
      18: { x: 420, y: -480 },
      19: { x: -330, y: -350 },
      20: { x: -330, y: -100 },
      32: { x: 420, y: -700 },
      78: { x: 600, y: -150 },
      81: { x: 470, y: -60 },
      85: { x: -150, y: 140 },
      99: { x: 218, y: 150 },
    },
    APART,
  );

/** Where her can ends when she waters the studio's plastic plant. */
const SPOUT = { x: 274, y: 90 };
const pouring: ParticleEffect = {
  pictures: ['bit_drop'],
  colours: [0xa9e2ff, 0xd9f4ff],
  rate: 70,
  life: [0.5, 0.6],
  area: [8, 4],
  speed: [300, 360],
  direction: [265, 285],
  gravity: 1500,
  size: [0.25, 0.5],
};

/** Chapter 7. */
export function story7(): Node {
  const game = new Story7Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  game.water = stream('water', pouring, { ...SPOUT, active: false });
  game.plant = game.dressNode.find('view')!.add(picture('plant', 's7_plant', { x: 262, y: -392, active: false }), 0);
  game.dressNode.add(game.water);
  return chapterScene('story7', game, new Story7UI(), person, inRoom());
}

/** Choosing anew in chapter 7. */
export function story7choose(): Node {
  const game = new Story7Choose();
  assign(game, homeAndPerson());
  return chooseScene('story7choose', game, new Story7ChooseUI());
}
