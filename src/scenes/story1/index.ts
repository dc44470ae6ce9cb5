import { assign, type Node } from '../../engine';
import { IconMgr } from '../../game/chapter/IconMgr';
import { Story1Choose } from '../../game/story1/Story1Choose';
import { Story1ChooseUI } from '../../game/story1/Story1ChooseUI';
import { Story1Game } from '../../game/story1/Story1Game';
import { Story1UI } from '../../game/story1/Story1UI';
import { chapterScene } from '../chapter/chapterScene';
import { chooseScene } from '../chapter/chooseScene';
import { tips } from '../parts/tips';
import { closeUp } from './closeUp';
import { person as her } from './person';
import { inRoom } from './places';
import { homeAndPerson } from './views';

/** Chapter 1. */
export function story1(): Node {
  const [game, ui] = [new Story1Game(), new Story1UI()];
  const near = closeUp();
  assign(game, { ...homeAndPerson(), makeNode: near.make, makePerson: near.person });
  const scene = chapterScene('story1', game, ui, her, inRoom);
  ui.icons = scene.findComponent(IconMgr)!;
  ui.tipNode = tips();
  ui.node.add(ui.tipNode.node);
  return scene;
}

/** Choosing anew in chapter 1. */
export function story1choose(): Node {
  const [game, ui] = [new Story1Choose(), new Story1ChooseUI()];
  assign(game, homeAndPerson());
  return chooseScene('story1choose', game, ui);
}
