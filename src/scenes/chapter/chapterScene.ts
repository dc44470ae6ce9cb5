import { type Node, node, type Point } from '../../engine';
import type { ChapterGame } from '../../game/chapter/ChapterGame';
import type { ChapterUI } from '../../game/chapter/ChapterUI';
import type { ChapterViews } from '../../game/chapter/ChapterViews';
import type { ChoosePanel } from '../../game/chapter/ChoosePanel';
import { canvasScene } from '../canvas';
import { blocker } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { hud } from '../parts/hud';
import { iconBar } from '../parts/iconBar';
import { beside, choiceBar } from './choiceBar';
import { optionPanel } from './optionPanel';
import { tapTarget } from './tapTarget';
import { ground } from './views';

type Places = Record<number, Point>;

/** Where the tasks' things lie. */
export interface TaskPlaces {
  /** In the room. */
  room: Places;
  /** On the person, in the view of each task. */
  person: Places;
  /** Tasks that are done with a tap on the person. */
  taps: readonly number[];
}

/**
 * Puts a chapter's scene together. The controller's views and persons are set already; this adds grounds, bars, icons,
 * buttons and panels.
 */
export function chapterScene(name: string, game: ChapterGame, ui: ChapterUI, places: TaskPlaces): Node {
  ui.gameCon = game;
  game.gameUI = ui;
  addBars(game, places.room);
  game.makeBGNode = ground('makeBG', 'studio_mirror');
  game.makeChoose = choiceBar('makeChoose', beside(game.def.makeChoices), (task) => game.MakeChooseClick(task));
  game.taskClickNode = tapTarget(() => game.OnTaskBtnCLick());
  game.clickPosNodes = node('clickPos', {}, ...places.taps.map((task) => node(`${task}`, places.person[task])));
  const scene = canvasScene(
    name,
    [
      game.dressBGNode,
      game.makeBGNode,
      game.houseNode,
      game.dressNode,
      game.makeNode.node,
      game.firstPerson,
      game.makeChoose,
      game.dressChoose,
      game.clickPosNodes,
      game.taskClickNode,
    ],
    [],
  );
  const [gameNode, layer] = [scene.find('Canvas/Game')!, scene.find('Canvas/UI')!];
  gameNode.add(iconBar({ places: { ...places.person, ...places.room }, gameNode, houseNode: game.houseNode }));
  gameNode.attach(game);

  ui.lockNode = Object.assign(blocker('lock'), { active: false });
  const { buttons, photos } = hud(ui, gameNode);
  for (const part of [buttons, ...panels(ui, game.def.panel.jewelleryCount), currencyBar(), photos, ui.lockNode])
    layer.add(part);
  layer.attach(ui);
  return scene;
}

/** The bars for choosing anew; that of the room hangs in it, that of the person begins at `top`. */
export function addBars(game: ChapterViews, places: Places, top?: number) {
  const { houseChoices, dressChoices } = game.def;
  const inRoom = Object.fromEntries(houseChoices.map((task) => [task, places[task]]));
  game.dressBGNode = ground('dressBG', 'studio_wardrobe', 'studio_rack', 'studio_shelves');
  game.houseChoose = choiceBar('houseChoose', inRoom, (task) => game.HouseBtnClick(task));
  game.dressChoose = choiceBar('dressChoose', beside(dressChoices, top), (task) => game.DressChooseClick(task));
  game.houseNode.add(node('allchoose', {}, game.houseChoose));
}

/** The two option panels. */
export function panels(ui: ChoosePanel, longest: number): Node[] {
  ui.chooseDressNode = optionPanel('chooseDressNode', ui, longest, () => ui.DressCloseBtnClick());
  ui.chooseHouseNode = optionPanel('chooseHouseNode', ui, 3, () => ui.HouseClosebtnClick());
  return [ui.chooseDressNode.node, ui.chooseHouseNode.node];
}
