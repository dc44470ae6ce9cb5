/*
 * Puts the block puzzle's scene together and wires its parts to each other. GridGame goes to the
 * builders of board and tools, GridUI to those of the boxes; they fill fields on these two or
 * return parts that are assigned here. The order matters, since later steps read what earlier ones
 * stored. At the end the nodes go onto a canvas, and both components are attached to it.
 */
import { assign, type Node, node } from '../../engine';
import { GridGame } from '../../game/gridGame/GridGame';
import { GridUI } from '../../game/gridGame/GridUI';
import { canvasScene } from '../canvas';
import { blocker, Cover, hold, picture, text, textButton } from '../kit';
import { currencyBar } from '../parts/currencyBar';
import { guideOverlay } from '../parts/guideOverlay';
import { slidingTip } from '../parts/slidingTip';
import { levelAwards } from './awards';
import { gridBoard, TRAY } from './board';
import { exitBox, failBox, introBox, lackHeartBox } from './boxes';
import { openPage } from './openPage';
import { startBox } from './startBox';
import { targetBar } from './targetBar';
import { buyBox, TOOLS_HEIGHT, toolBar } from './tools';

/** On a screen lower than this the board is smaller. */
const LOW_SCREEN = 1300;
const SMALL_BOARD = 0.7;

/** The block puzzle: targets above, the board, the blocks and the tools below it. */
export function gridGame(): Node {
  const game = new GridGame();
  const ui = new GridUI();
  // The board comes before the tools: toolBar looks up ToolWork through game.props, so both must
  // exist by then.
  const { board, front, readys } = gridBoard(game);
  const tools = toolBar(game);
  const bottom = node('bottom', { height: TOOLS_HEIGHT }, tools.bar);
  game.gridUI = ui;
  const exit = exitBox(ui);
  const bar = targetBar(() => exit.onClick_exit());
  const tip = slidingTip();
  const guideTool = guideOverlay(tip.node);
  guideTool.closeBtn = guideTool.node.add(
    blocker('closeBtn', hold(text('hint', '点击任意处继续', { size: 28, colour: 0xffffff }), { bottom: 60 })),
  );
  guideTool.closeBtn.active = false;
  const info = currencyBar({ heartCounter: true });
  // toolBar has put itself on game.tools above; its first two buttons are those of tools 1 and 2.
  const [hammer, bow] = game.tools.buttons;
  const {
    succPage,
    activityBox,
    page: awards,
  } = levelAwards({ gridGame: game, info, bow: bow.node, hammer: hammer.node });
  succPage.endRecording = () => ui.offerRecord();
  succPage.onNextLevel = (level) => ui.levelUIBegin(level);
  activityBox.showStartBox = (level) => ui.showStartBox(level);
  // The builders called inside this literal get ui before these fields are set on it, so while
  // building they cannot read one another through it.
  assign(ui, {
    gridGame: game,
    succPage,
    activityBox,
    targetBar: bar,
    bottom,
    startBox: startBox(ui),
    openPage: openPage(),
    exitBox: exit,
    failBox: failBox(ui),
    lackHeartBox: lackHeartBox(ui),
    buyBox: buyBox(ui),
    info,
    tip,
    guideTool,
    firstGuideSkipBtn: hold(
      textButton('skipBtn', '跳过', { tone: 'cream', active: false, scale: 0.7 }, () => ui.onClick_skip()),
      { right: 40, bottom: 40 },
    ),
    skipBtns: skipButtons(ui),
  });

  /** The parts lie under each other with the same room between them. */
  ui.placeParts = (height) => {
    const gridScale = height < LOW_SCREEN ? SMALL_BOARD : 1;
    board.scale = front.scale = gridScale;
    const parts: [Node, number][] = [
      [board, game.box.height * gridScale],
      [readys, TRAY.height],
      [bottom, TOOLS_HEIGHT],
    ];
    const needed = parts.reduce((sum, [, size]) => sum + size, bar.node.height);
    // Three parts have four gaps, counting the one below the last. At height 1400 with 1200
    // needed, each gap is 50. With a bar of 120, y starts at 700 - 120 = 580, and a part 700 high
    // is centred at 580 - 50 - 350 = 180.
    const gap = (height - needed) / (parts.length + 1);
    let y = height / 2 - bar.node.height;
    for (const [part, size] of parts) {
      part.y = y - gap - size / 2;
      y -= gap + size;
    }
    // The front layer is a node of its own, so it has to follow the board's place as well as its
    // scale.
    front.y = board.y;
    ui.tip.adapt(game.getBoxTop(), height);
  };

  // The list reads parts from ui, so the assign above must come first. introBox is called in place
  // because it stores its model on ui and returns the node.
  const scene = canvasScene(
    'gridGame',
    [board, readys, bottom],
    [
      bar.node,
      front,
      tools.mask,
      game.touchBlock,
      ui.openPage.node,
      ui.startBox.node,
      ui.failBox.failBlock,
      ui.failBox.node,
      exit.node,
      introBox(ui),
      awards,
      ui.lackHeartBox.node,
      ui.buyBox.node,
      ui.info,
      ui.startBox.block,
      ui.skipBtns,
      guideTool.node,
      ui.firstGuideSkipBtn,
      ui.tip.node,
    ],
  );
  scene.add(picture('back', 'grid_back'), 0).addComponent(Cover);
  // Both nodes are looked up by path and asserted to exist, so these names must stay in step with
  // what canvasScene builds.
  scene.find('Canvas/Game')!.attach(game);
  scene.find('Canvas/UI')!.attach(ui);
  return scene;
}

function skipButtons(ui: GridUI): Node {
  const small = { tone: 'grey', scale: 0.5 } as const;
  const made = node(
    'skipBtns',
    { active: false },
    textButton('skip1', '下一关', { ...small, y: 30 }, () => ui.onClick_skipLevel()),
    textButton('skip10', '下10关', { ...small, y: -30 }, () => ui.onClick_skipLevel10()),
  );
  return hold(made, { right: 70, bottom: 60 });
}
