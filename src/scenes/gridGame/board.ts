import { assign, component, type Node, node, Particles } from '../../engine';
import { BlockItem } from '../../game/gridGame/board/BlockItem';
import { ComboMark } from '../../game/gridGame/board/ComboMark';
import { Landing } from '../../game/gridGame/board/Landing';
import { BOARD, getGridPos } from '../../game/gridGame/board/places';
import { splinters } from '../../game/gridGame/board/reactions/blocks';
import type { GridGame } from '../../game/gridGame/GridGame';
import { FirstGuide } from '../../game/gridGame/guide/FirstGuide';
import { blocker, picture, surface } from '../kit';
import { propsAndTools } from './tools';

/** How far the board's frame reaches beyond the cells. */
export const FRAME = 19;
export const TRAY = { width: 700, height: 212 };
/** From one waiting block to the next. */
const APART = 220;

/** Any block's outline serves. */
const shadowPref = () => picture('shadow', 'block1', { colour: 0x6b3fa0 });

/**
 * The board and the blocks that wait below it, both around their own middle. `front` belongs over everything else that is
 * played with; it has to stand where the board stands, as large as that.
 */
export function gridBoard(game: GridGame): { board: Node; front: Node; readys: Node } {
  const cells = Array.from({ length: 81 }, (_, cell) => getGridPos(cell));
  const lights = cells.map((place) => picture('light', 'grid_landing', { ...place, active: false }));
  game.landing = component(Landing, { lights });
  game.combo = component(ComboMark);
  game.box = node('box', { width: BOARD + 2 * FRAME, height: BOARD + 2 * FRAME }, picture('ground', 'grid_board'));
  game.items = node('items', { width: BOARD, height: BOARD });
  game.covers = node('covers');
  game.effects = node('effectNode');
  game.firstGuide = component(FirstGuide, { game });
  game.splinters = component(Particles, { effect: splinters });
  game.touchBlock = assign(blocker('touchBlock'), { active: false });
  const board = node('board', {}, game.box, game.items, node('lightGrid', {}, game.landing, ...lights), game.covers);
  const hand = node('hand');
  const front = node(
    'front',
    {},
    node('guideAreaNode', {}, game.firstGuide),
    node('splinters', {}, game.splinters),
    game.effects,
    propsAndTools(game),
    node('declineTxt', {}, game.combo),
    hand,
  );
  game.readyBlocks = [0, 1, 2].map((slot) => component(BlockItem, { slot, holder: game, front: hand, shadowPref }));
  const places = game.readyBlocks.map((block, slot) =>
    node(`ready${slot}`, { x: APART * (slot - 1), width: APART, height: TRAY.height }, block),
  );
  return { board, front, readys: surface('readys', 'grid_tray', TRAY, ...places) };
}
