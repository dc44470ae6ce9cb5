/*
 * Builds the puzzle's dialogs: leaving, reviving after a loss, running short of hearts, and the
 * rules. The first three follow one path: a component gets the shared GridUI and a fresh BoxModel,
 * a panel is laid out whose buttons call back into that component, and sceneBox joins model and
 * panel under a name before the component is attached to the result. The rules have no component,
 * so their model is stored on GridUI and their close button calls GridUI directly.
 */
import { component, type Node } from '../../engine';
import type { GridUI } from '../../game/gridGame/GridUI';
import { ExitBox } from '../../game/gridGame/ui/ExitBox';
import { FailBox } from '../../game/gridGame/ui/FailBox';
import { LackHeartBox } from '../../game/gridGame/ui/LackHeartBox';
import { BoxModel } from '../../tools/BoxModel';
import {
  card,
  closeButton,
  panel,
  picture,
  pictureButton,
  RED_INK,
  surface,
  text,
  textButton,
  videoButton,
} from '../kit';
import { lossOverlay } from '../parts/roundEnd';
import { sceneBox } from '../parts/sceneBox';
import { goalPanel } from './goals';

export function exitBox(gridUI: GridUI): ExitBox {
  // The goal panel is made along with the component because its node is needed at once as a child
  // of the box. goalPanel divides room by scale, so 520 at 1.2 leaves about 433 in the panel's own
  // units.
  const exit = component(ExitBox, { gridUI, box: new BoxModel(), goal: goalPanel({ y: 48, scale: 1.2, room: 520 }) });
  const box = panel(
    'box',
    { width: 600, height: 520, title: '现在离开' },
    text('missing', '你还需要收集:', { y: 150, size: 32, weight: 900 }),
    exit.goal.node,
    text('warning', '现在离开会损失1点体力', { y: -70, size: 28, weight: 900, colour: RED_INK }),
    textButton('confirmBtn', '确认退出', { tone: 'cream', x: -132, y: -170 }, () => exit.onClick_confirmExit()),
    textButton('continueBtn', '继续游戏', { tone: 'mint', x: 132, y: -170 }, () => exit.onClick_continue()),
  );
  sceneBox('exitBox', exit.box, box).attach(exit);
  return exit;
}

export function failBox(gridUI: GridUI): FailBox {
  // The loss overlay is not put into the box. It stays a field of the component, and the scene
  // lists it just before the box's own node.
  const fail = component(FailBox, { gridUI, box: new BoxModel(), failBlock: lossOverlay('放不下了') });
  // The index runs 0, 1, 2, so block1, block3 and block4 stand at x -130, 0 and 130, centred in
  // the tray.
  const blocks = [1, 3, 4].map((colour, i) => picture('block', `block${colour}`, { x: (i - 1) * 130 }));
  const box = panel(
    'box',
    { width: 580, height: 540, title: '复活', tone: 'mint' },
    text('gift', '送你三个小方块，接着挑战！', { y: 150, size: 30, weight: 900 }),
    surface('readys', 'grid_tray', { y: 46, width: 460, height: 130 }, ...blocks),
    videoButton('restartBtn', '免费复活', { width: 320, y: -92 }, () => fail.onClick_failRestart()),
    textButton('closeBtn', '放弃', { tone: 'cream', y: -198, scale: 0.8 }, () => fail.onClick_closeFail()),
  );
  sceneBox('failBox', fail.box, box).attach(fail);
  return fail;
}

export function lackHeartBox(gridUI: GridUI): LackHeartBox {
  const lack = component(LackHeartBox, { gridUI, box: new BoxModel() });
  // Unlike the other buttons here, this one hands itself to the handler.
  const video = videoButton('videoBtn', '免费', { width: 240, x: 132, y: -70 }, (button) =>
    lack.onClick_videoHeart(button),
  );
  const merge = card(
    'merge',
    { y: -206, width: 500, height: 120 },
    text('tip', '玩合成游戏获得更多桃心！', { x: -56, width: 330, height: 80, size: 27, weight: 900 }),
    pictureButton('combieBtn', 'main_merge', { x: 184, y: 4, scale: 0.62 }, () => lack.onClick_turnCombie()),
  );
  const box = panel(
    'box',
    { width: 600, height: 600, title: '桃心不足' },
    picture('light', 'light', { y: 110, scale: 0.8, colour: 0xffc9d6 }),
    picture('heart', 'icon_heart', { y: 110, scale: 1.7 }),
    textButton('closeBtn', '放 弃', { tone: 'cream', x: -132, y: -70 }, () => lack.onClick_closeLackHeart()),
    video,
    merge,
  );
  sceneBox('lackHeartBox', lack.box, box).attach(lack);
  return lack;
}

const RULES = `拖动下面的方块，放进九乘九的棋盘。
填满一行、一列或一个九宫格，就能消除它们。
连续消除，得分会越来越高！`;

/** How the puzzle is played. */
export function introBox(gridUI: GridUI): Node {
  const model = new BoxModel();
  // Only the node is returned, so this is where GridUI gets hold of the model.
  gridUI.introBox = model;
  const box = panel(
    'box',
    { width: 600, height: 460, title: '游戏说明', tone: 'lavender' },
    text('rules', RULES, { y: -10, width: 500, size: 30 }),
    closeButton({ x: 284, y: 212 }, () => gridUI.onClick_closeIntro()),
  );
  return sceneBox('introBox', model, box);
}
