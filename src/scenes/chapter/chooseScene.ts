import { assign, type Node, Stretch } from '../../engine';
import type { ChapterChoose } from '../../game/chapter/ChapterChoose';
import type { ChapterChooseUI } from '../../game/chapter/ChapterChooseUI';
import { canvasScene } from '../canvas';
import { hold } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { bottomFlights, bottomRow, catButton, changeButtons } from '../parts/hud';
import { photoPage } from '../parts/photoPage';
import { addBars, panels } from './chapterScene';

/** The scene in which a chapter's choices are made anew. The controller's room and person are set already. */
export function chooseScene(name: string, game: ChapterChoose, ui: ChapterChooseUI): Node {
  ui.gameCon = game;
  game.gameUI = ui;
  addBars(game);
  const scene = canvasScene(name, [game.houseNode, game.dressNode, game.dressChoose], []);
  const [gameNode, layer] = [scene.find('Canvas/Game')!, scene.find('Canvas/UI')!];
  gameNode.attach(game);

  const buttons = changeButtons(ui);
  assign(ui, buttons);
  // Down where the way on is in other scenes.
  assign(buttons.returnBtn.getComponent(Stretch)!, { top: undefined, bottom: 70 });
  // The foot belongs to the buttons.
  assign(game.houseChoose.getComponent(Stretch)!, { bottom: 196 });
  const photos = photoPage();
  ui.topUI = bottomRow(photos, gameNode, catButton());
  for (const part of [
    game.houseChoose,
    ui.topUI,
    hold(buttons.houseBtn, { bottom: 60, left: 40 }),
    hold(buttons.modelBtn, { bottom: 60, left: 40 }),
    buttons.returnBtn,
    ...panels(ui, game.def.jewelleryCount),
    currencyBar(),
    photos.content,
  ])
    layer.add(part);
  layer.attach(ui);
  // What is won here waits in the story.
  layer.attach(bottomFlights(buttons.returnBtn, buttons.returnBtn));
  return scene;
}
