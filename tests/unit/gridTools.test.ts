import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Size } from '../../src/engine';
import { Device } from '../newRun';
import { openGrid } from '../openGrid';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const [HAMMER, BOW, SINGLE, REFRESH] = [1, 2, 3, 4];
const STONE = 17;
const ROW = [36, 37, 38, 39, 40, 41, 42, 43, 44];

/** A board that never ends, with items by cell. There are three pieces of every tool. */
async function openBoard(items: Record<number, number>, size?: Size) {
  const scene = await openGrid(device, { level: 3 });
  const { tap, touches, ui, data } = scene;
  const { getGridPos } = await import('../../src/game/gridGame/board/places');
  const { openLesson } = await import('../../src/game/gridGame/rules/levels');
  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  const game = ui.gridGame;
  if (size) scene.screen.fitTo(size);
  ui.startBox.node.active = false;
  for (const tool of [1, 2, 3, 4]) {
    data.setToolUnlock(tool);
    game.refreshTool(tool);
  }
  const round = openLesson([]);
  for (const [cell, id] of Object.entries(items)) round.field.lay(id, Number(cell));
  game.begin(round);
  const tapCell = (cell: number) => {
    const at = [{ id: 0, ...game.items.toWorld(getGridPos(cell)) }];
    touches.start(at);
    touches.end(at);
  };
  const pressTool = (tool: number) => tap(game.tools.node.find(String(tool))!);
  const cells = () => [...round.field.gridItems.keys()].filter((cell) => round.field.gridItems[cell]);
  return { ...scene, game, round, pressTool, tapCell, cells, gold: GoldData.Instance };
}

const blocks = (...cells: number[]) => Object.fromEntries(cells.map((cell) => [cell, 1]));

describe('a tool', () => {
  test.each([
    [
      'the bow in a corner blasts nine cells, stones too',
      BOW,
      { ...blocks(0, 2, 3, 20, 27), 10: STONE },
      0,
      [3, 27],
      2,
    ],
    ['the hammer blasts a row and a column but no stone', HAMMER, { ...blocks(4, 36, 50), 44: STONE }, 40, [44, 50], 2],
    ['the hammer is spent where there is nothing', HAMMER, blocks(0), 40, [0], 2],
    ['the single block is not spent on a block', SINGLE, blocks(40), 40, [40], 3],
    ['the single block completes a row', SINGLE, blocks(...ROW.slice(1)), 36, [], 2],
  ])('%s', async (_, tool, items, cell, left, pieces) => {
    const { cells, data, game, pressTool, round, step, tapCell } = await openBoard(items);
    round.mulDeclineCount = 3;
    pressTool(tool);
    // A second tap finds nothing to use.
    tapCell(cell);
    tapCell(cell);
    step(4);
    expect([cells(), data.getToolCount(tool)]).toEqual([left, pieces]);
    expect([game.tools.toolId, game.touchBlock.active]).toEqual([pieces === 3 ? tool : 0, false]);
    if (tool === HAMMER) expect(round.mulDeclineCount).toBe(left.includes(0) ? 0 : 5);
  });

  test('brings three single blocks, also where none waited', async () => {
    const { data, game, pressTool, round, step, tap } = await openBoard({});
    for (const slot of [0, 2]) {
      round.ready[slot] = undefined;
      game.readyBlocks[slot].show();
    }
    pressTool(REFRESH);
    tap(game.readyBlocks[0].node);
    step(2);
    expect(game.readyBlocks.map(({ ready }) => ready?.shape.count)).toEqual([1, 1, 1]);
    expect([round.ready.map((ready) => ready?.shape.count), data.getToolCount(REFRESH)]).toEqual([[1, 1, 1], 2]);
  });

  test('finds the cell under the finger on a low screen, where the board is smaller', async () => {
    const { cells, game, pressTool, step, tapCell } = await openBoard({}, { width: 750, height: 1200 });
    expect(game.items.parent!.parent!.scale).toBeLessThan(1);
    pressTool(SINGLE);
    tapCell(80);
    step(1);
    expect(cells()).toEqual([80]);
  });
});

test('props set each other off, each of them once', async () => {
  const { cells, game, round, step, tapCell } = await openBoard(blocks(37, 4, 76, 80));
  // A row blast reaches a column blast, which reaches another row blast, whose column holds the first one's row.
  for (const [prop, cell] of [
    [1, 36],
    [2, 40],
    [1, 72],
  ])
    game.createProp(prop, cell);
  step(1);
  tapCell(36);
  tapCell(36);
  step(0.1);
  expect(game.touchBlock.active).toBe(true);
  step(6);
  // Two items for 2 points each, then two for twice as much.
  expect([cells(), round.currScore, round.mulDeclineCount]).toEqual([[72, 80], 12, 2]);
  expect(game.touchBlock.active).toBe(false);
});

describe('a level is won before it is seen, by', () => {
  const [ROW_BLAST, COLOUR_BOMB] = [1, 3];
  type Board = Awaited<ReturnType<typeof openBoard>>;
  /** Fires the first prop, which sets off the second. */
  const tapProp = (prop: number) => (board: Board) => {
    board.game.createProp(prop, 36);
    board.game.createProp(COLOUR_BOMB, 40);
    board.tapCell(36);
  };
  const useTool = (tool: number) => (board: Board) => {
    board.pressTool(tool);
    board.tapCell(36);
  };

  test.each([
    ['a prop that sets off another', tapProp(ROW_BLAST)],
    ['the hammer', useTool(HAMMER)],
    ['the bow', useTool(BOW)],
    ['the single block', useTool(SINGLE)],
  ])('%s', async (_, act) => {
    const board = await openBoard(blocks(...ROW.slice(1)));
    const { data, game, round, step } = board;
    for (const item of round.field.all) item.baseColor = 1;
    Object.assign(round.goal, { targetScore: 2 });
    game.currLevel = 3;
    act(board);
    expect(data.getWonLevel()).toBe(3);
    expect(game.gridUI.succPage.isSucc).toBe(false);
    step(8);
    expect(game.gridUI.succPage.isSucc).toBe(true);
  });
});

describe('three more pieces', () => {
  test.each([
    ['cost exactly what there is, once', 150, { gold: 0, pieces: 3, isOpen: false }],
    ['are not to be had for less', 149, { gold: 149, pieces: 0, isOpen: true }],
  ])('%s', async (_, amount, expected) => {
    const { data, game, gold, pressTool, step, tap, ui } = await openBoard({});
    data.setToolCount(HAMMER, -3);
    game.refreshTool(HAMMER);
    gold.SetGoldNum(amount - gold.GetGoldNum());
    pressTool(HAMMER);
    step(1);
    const button = ui.buyBox.node.find('box/buyBtn')!;
    tap(button);
    tap(button);
    expect({
      gold: gold.GetGoldNum(),
      pieces: data.getToolCount(HAMMER),
      isOpen: ui.buyBox.lackPropBox.isOpen,
    }).toEqual(expected);
  });
});

test('a block answers before the next frame is over, and lands in the cells over which it was let go', async () => {
  const { game, round, touches, director, cells } = await openBoard(blocks(38, 57));
  const { wayTo } = await import('../play/gridMoves');
  const { getGridPos } = await import('../../src/game/gridGame/board/places');
  round.setReadyBlock(1, 4);
  game.showReady();
  director.step(2);
  const { content } = game.readyBlocks[1];
  const corner = 39;
  const place = round.ready[1]!.shape.places.find((each) => each.corner === corner)!;
  const [from, to] = wayTo(game, 1, place);
  const rest = content.toWorld();
  touches.start([{ id: 0, ...from }]);
  director.step(1 / 60);
  expect(content.toWorld().y).toBeGreaterThan(rest.y + 20);
  director.step(0.1);
  // The finger goes on after it was last heard of.
  touches.end([{ id: 0, ...to }]);
  expect(cells()).toEqual([38, 39, 40, 48, 49, 57]);
  director.step(1);
  director.step(0.1);
  // Whatever the landing has pushed stands in its cell again.
  const stands = game.items.children.map(({ x, y, scaleX, scaleY }) => [Math.round(x), Math.round(y), scaleX, scaleY]);
  const homes = cells().map((cell) => [...Object.values(getGridPos(cell)).map(Math.round), 1, 1]);
  expect(stands.sort()).toEqual(homes.sort());
});
