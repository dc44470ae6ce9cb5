import type { Node } from '../../engine';
import { GridGame } from '../../game/gridGame/GridGame';
import { GridUI } from '../../game/gridGame/GridUI';
import { canvasScene } from '../canvas';
import { Cover, picture } from '../kit';
import { gridBoard } from './board';

/** The block puzzle. */
export function gridGame(): Node {
  const game = new GridGame();
  const ui = new GridUI();
  game.gridUI = ui;
  ui.gridGame = game;
  const { board, front, readys } = gridBoard(game);
  board.y = front.y = 100;
  readys.y = -385;
  const scene = canvasScene('gridGame', [board, readys], [front, game.touchBlock]);
  scene.add(picture('back', 'grid_back'), 0).addComponent(Cover);
  scene.find('Canvas/Game')!.attach(game);
  scene.find('Canvas/UI')!.attach(ui);
  return scene;
}
