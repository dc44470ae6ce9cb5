import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Device } from '../newRun';
import { openGrid } from '../openGrid';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** The first lesson of a new player. */
async function openLessons() {
  const scene = await openGrid(device, { level: 1, isFirstVisit: true });
  const { wayTo } = await import('../play/gridMoves');
  const { touches, ui, step } = scene;
  const game = ui.gridGame;
  scene.press('startBtn');
  step(2.5);
  /** Drops the block in the middle so that its upper left corner lies there. */
  const drop = (corner: number) => {
    const place = game.round.ready[1]!.shape.places.find((other) => other.corner === corner)!;
    const [from, to] = wayTo(game, 1, place);
    touches.start([{ id: 0, ...from }]);
    step(0.2);
    touches.move([{ id: 0, ...to }]);
    touches.end([{ id: 0, ...to }]);
    step(0.2);
  };
  const state = () => ({ lesson: game.firstGuide.guideProgress, blocks: game.round.field.all.length });
  return { ...scene, drop, game, state };
}

describe('the first lessons', () => {
  test('take only the drop that clears the board, and end in level 1 with a tap', async () => {
    const { drop, game, state, step, tap, DataManager } = await openLessons();
    const moves = [
      { blocks: 8, wrong: 0, right: 40 },
      { blocks: 6, wrong: 36, right: 38 },
      { blocks: 5, wrong: 0, right: 30 },
      { blocks: 29, wrong: 0, right: 31 },
    ];
    for (const [i, { blocks, wrong, right }] of moves.entries()) {
      drop(wrong);
      expect(state()).toEqual({ lesson: i + 1, blocks });
      drop(right);
      expect(state()).toEqual({ lesson: i + 1, blocks: 0 });
      // Nothing else can be laid meanwhile.
      expect(game.takeBlock(game.readyBlocks[0])).toBe(false);
      step(1.5);
    }
    expect(state()).toEqual({ lesson: 5, blocks: 57 });
    tap(game.firstGuide.node);
    step(1);
    expect([game.isFirstGuide, DataManager.Instance.isGuide('first_grid')]).toEqual([true, false]);
    tap(game.firstGuide.node);
    expect([game.isFirstGuide, game.currLevel, DataManager.Instance.isGuide('first_grid')]).toEqual([false, 1, true]);
  });

  test('are passed by a finger that goes about where the hand goes', async () => {
    const { game, state, step, touches, ui } = await openLessons();
    for (const lesson of [1, 2, 3, 4]) {
      const { finger } = ui.guideTool;
      const from = game.readyBlocks[1].node.toWorld();
      let to = from;
      // It rests at the end of its way.
      for (let before = from; before === from || before.x !== to.x || before.y !== to.y; step(0.05)) {
        before = to;
        to = finger.toWorld();
      }
      const near = { id: 0, x: to.x + 40, y: to.y - 50 };
      touches.start([{ id: 0, ...from }]);
      step(0.2);
      touches.move([near]);
      touches.end([near]);
      expect(state()).toEqual({ lesson, blocks: 0 });
      step(1.7);
    }
  });

  test('never come back after they were skipped', async () => {
    const { drop, game, press, step, DataManager } = await openLessons();
    drop(40);
    press('skipBtn');
    const { round } = game;
    step(5);
    expect([game.isFirstGuide, game.currLevel, DataManager.Instance.isGuide('first_grid')]).toEqual([false, 1, true]);
    expect(game.round).toBe(round);
  });
});

describe('a level introduces', () => {
  test.each([
    ['only the tool where it names an item too', ['block7', 'tool2'], ['tool2'], [true, '2']],
    ['an item that lies there', ['block7'], ['block7'], [false, 'item']],
    ['nothing for an item that is missing, and not later either', ['block13'], ['block13'], undefined],
  ])('%s', async (_, guide, spent, shown) => {
    const { ui, data, press, step, ConfigManager, DataManager } = await openGrid(device, { level: 5 });
    const info = ConfigManager.Instance.getGridLevelInfo(5)!;
    vi.spyOn(ConfigManager.Instance, 'getGridLevelInfo').mockReturnValue({ ...info, guide });
    const guideNode = vi.spyOn(ui, 'guideNode');
    press('startBtn');
    step(5);
    ui.gridGame.guideFunc();
    const calls = guideNode.mock.calls.map(([node, touchOnTarget]) => [touchOnTarget, node.name]);
    expect(calls).toEqual(shown ? [shown] : []);
    expect(guide.filter((name) => DataManager.Instance.isGuide(name))).toEqual(spent);
    expect(data.isToolUnlock(2)).toBe(guide.includes('tool2'));
  });
});
