import { ResourceManager } from '../../src/common/ResourceManager';
import { director, screen, useSystem } from '../../src/engine';
import { GridGame } from '../../src/game/gridGame/GridGame';
import { LINES, SIZE } from '../../src/game/gridGame/rules/cells';
import { wayTo } from '../play/gridMoves';
import { seededRandom } from '../play/seededRandom';
import { pass, passUntil } from './pages';

/*
 * Runs in the browser, beside the game: plays the block puzzle.
 */

export { draw, enter, pass } from './pages';

const scene = () => director.scene!.findComponent(GridGame)!;
const EMPTY_LEVEL = 7;
const MIDDLE = 4 * SIZE + 4;
const COLOUR = 4;

/** Opens a level at once, past the start box. */
async function openLevel(level: number) {
  if (director.scene!.name !== 'gridGame') {
    ResourceManager.Instance.loadScene('gridGame');
    await passUntil(() => director.scene!.name === 'gridGame');
  }
  useSystem({ random: seededRandom(level) });
  pass(1);
  const { gridUI } = scene();
  gridUI.startBox.node.active = false;
  gridUI.showInfo(false);
  scene().initLevel(level);
  gridUI.targetBar.slideIn();
  pass(1);
}

/** An empty level with one item in the middle. */
export async function layItem(id: number) {
  await openLevel(EMPTY_LEVEL);
  const game = scene();
  game.createGridNode(game.round.field.lay(id, MIDDLE));
}

/** Fills the item's upper row and clears it. False once the item has gone. */
export function hitItem() {
  const { round, createGridNode } = scene();
  const item = round.field.gridItems[MIDDLE];
  for (const cell of LINES[Math.floor(MIDDLE / SIZE)])
    if (!round.field.gridItems[cell]) createGridNode.call(scene(), round.field.lay(COLOUR, cell, COLOUR));
  // The mark for several clears in a row would hide the item.
  round.mulDeclineCount = 0;
  scene().judgeClean(COLOUR, MIDDLE);
  return round.field.gridItems[MIDDLE] === item;
}

/**
 * A board on which one block is to be laid: into a loose heap, or where it completes two rows, a column and a box. Gives
 * the finger's way over the page.
 */
export async function layScene(isClear: boolean) {
  await openLevel(EMPTY_LEVEL);
  const game = scene();
  const { round } = game;
  const isEmpty = (x: number, y: number) => (isClear ? x === 4 && y > 2 && y < 6 : x > 2 && x < 6 && y > 1 && y < 6);
  for (let cell = 0; cell < SIZE * SIZE; cell++) {
    const [x, y] = [cell % SIZE, Math.floor(cell / SIZE)];
    const isLaid = isClear ? (y > 2 && y < 5) || x === 4 || (y === 5 && x % 4) : y > 2 && (x * 5 + y * 3) % 7 > 1;
    const colour = 1 + ((x + 2 * y) % 5);
    if (isLaid && !isEmpty(x, y)) game.createGridNode(round.field.lay(colour, cell, colour));
  }
  round.setReadyBlock(1, 6, 0, 4);
  game.showReady();
  pass(1.2, 1 / 60);
  const shape = round.ready[1]!.shape;
  const corner = 3 * SIZE + 4;
  const place = shape.places.find((each) => each.corner === corner)!;
  const [from, to] = wayTo(game, 1, place).map((point) => screen.toPage(point));
  return { from, to };
}

/** The part of the page that shows the middle of the board, with room above for what rises. */
export function middle() {
  const { items } = scene();
  const [from, to] = [
    { x: -120, y: 200 },
    { x: 160, y: -130 },
  ].map((point) => screen.toPage(items.toWorld(point)));
  return { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
}
