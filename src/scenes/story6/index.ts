import { PLAN, ROOM } from '../../../art/story6/roomLayout';
import { assign, component, Mask, type Node, node, Sprite } from '../../engine';
import { Story6Choose } from '../../game/story6/Story6Choose';
import { Story6ChooseUI } from '../../game/story6/Story6ChooseUI';
import { Story6Game } from '../../game/story6/Story6Game';
import { Story6UI } from '../../game/story6/Story6UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { placesInRoom } from '../chapter/taskPlaces';
import { picture } from '../kit';
import { closeUp } from './closeUp';
import { person } from './person';
import { homeAndPerson } from './views';

/** Where floors and walls are chosen; and what stands at the view's edge is chosen a little further in. */
const inRoom = () =>
  placesInRoom(6, PLAN, ROOM, {
    10: { x: 240, y: 40 },
    25: { x: 172, y: 200 },
    11: { x: 60, y: -330 },
    12: { x: -100, y: 190 },
    51: { x: -220, y: 340 },
    52: { x: -280, y: 660 },
  });

/** Half as wide as the mirror's glass. */
const GLASS = 366;

/** Chapter 6. */
export function story6(): Node {
  const game = new Story6Game();
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  const scene = chapterScene('story6', game, new Story6UI(), person, inRoom());
  const herself = component(Sprite, { picture: 'story6_emo3', pinned: true });
  game.reflection = node('reflection', { x: -180, y: -467, scale: 1.3, scaleX: -1.3, opacity: 0 }, herself);
  const glass = node('glass', { y: 110, width: 2 * GLASS, height: 2 * GLASS }, component(Mask, { radius: GLASS }));
  glass.add(game.reflection);
  game.makeBGNode.add(glass);
  game.mirrorBack = game.makeBGNode.add(picture('mirrorBack', 's6_mirrorBack', { y: 110 }));
  return scene;
}

/** Choosing anew in chapter 6. */
export function story6choose(): Node {
  const game = new Story6Choose();
  assign(game, homeAndPerson());
  return chooseScene('story6choose', game, new Story6ChooseUI());
}
