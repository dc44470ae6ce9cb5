import { assign, type Node, node } from '../../engine';
import { choicesAnew } from '../../game/chapter/ChapterDef';
import type { ChapterGame } from '../../game/chapter/ChapterGame';
import type { ChapterUI } from '../../game/chapter/ChapterUI';
import type { ChapterViews } from '../../game/chapter/ChapterViews';
import type { ChoosePanel } from '../../game/chapter/ChoosePanel';
import { RemouldType } from '../../game/chapter/RemouldType';
import { canvasScene } from '../canvas';
import { blocker, picture } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { hud } from '../parts/hud';
import { iconBar } from '../parts/iconBar';
import { besidePerson, underHome } from './choiceBar';
import { figure, type Person } from './figure';
import { optionPanel } from './optionPanel';
import { tapTarget } from './tapTarget';
import { type Places, placesOnPerson } from './taskPlaces';
import { ground } from './views';

/**
 * Puts a chapter's scene together. The controller's views and persons are set already; this adds grounds, bars, icons,
 * buttons and panels. `inRoom` tells where the tasks' things are in the room.
 */
export function chapterScene(name: string, game: ChapterGame, ui: ChapterUI, person: Person, inRoom: Places): Node {
  const { chapter, jewelleryCount } = game.def;
  const onPerson = placesOnPerson(chapter);
  ui.gameCon = game;
  game.gameUI = ui;
  addBars(game);
  game.makeBGNode = ground('makeBG', 'studio_mirror');
  game.makeChoose = besidePerson('makeChoose', chapter, choicesAnew(game.def, RemouldType.MakeUP), (task) =>
    game.MakeChooseClick(task),
  );
  game.taskClickNode = tapTarget(() => game.OnTaskBtnCLick());
  game.clickPosNodes = node('clickPos', {}, ...Object.entries(onPerson).map(([task, place]) => node(task, place)));
  // Walks through the opening.
  game.firstPerson = node('firstPerson', { y: 196, scale: 0.9, opacity: 0 }, figure('figure', person.bones, 'None'));
  game.noise = picture('noise', game.def.opening?.seen ?? '', { y: 330, active: false });
  const scene = canvasScene(
    name,
    [
      game.makeBGNode,
      game.houseNode,
      game.dressNode,
      game.makeNode.node,
      game.firstPerson,
      game.noise,
      game.makeChoose,
      game.dressChoose,
      game.clickPosNodes,
      game.taskClickNode,
    ],
    [],
  );
  const [gameNode, layer] = [scene.find('Canvas/Game')!, scene.find('Canvas/UI')!];
  gameNode.add(iconBar({ places: { ...onPerson, ...inRoom }, gameNode, houseNode: game.houseNode }));
  gameNode.attach(game);

  ui.lockNode = assign(blocker('lock'), { active: false });
  const { buttons, photos } = hud(ui, gameNode);
  for (const part of [game.houseChoose, buttons, ...panels(ui, jewelleryCount), currencyBar(), photos, ui.lockNode])
    layer.add(part);
  layer.attach(ui);
  return scene;
}

/** The bars for choosing anew, and the ground on which an outfit is chosen. That of the room belongs among the buttons. */
export function addBars(game: ChapterViews) {
  const { chapter } = game.def;
  game.dressBGNode = ground('dressBG', 'studio_wardrobe', 'studio_rack', 'studio_shelves');
  game.dressNode.find('view')!.add(game.dressBGNode, 0);
  game.houseChoose = underHome('houseChoose', chapter, choicesAnew(game.def, RemouldType.House), (task) =>
    game.HouseBtnClick(task),
  );
  game.dressChoose = besidePerson('dressChoose', chapter, choicesAnew(game.def, RemouldType.DressUP), (task) =>
    game.DressChooseClick(task),
  );
}

/** How many options most choices have. */
const THREE = 3;

/** The two option panels. */
export function panels(ui: ChoosePanel, longest: number): Node[] {
  ui.chooseDressNode = optionPanel('chooseDressNode', ui, Math.max(longest, THREE), () => ui.DressCloseBtnClick());
  ui.chooseHouseNode = optionPanel('chooseHouseNode', ui, THREE, () => ui.HouseClosebtnClick());
  return [ui.chooseDressNode.node, ui.chooseHouseNode.node];
}
