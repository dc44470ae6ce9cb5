import { beforeEach, expect, test, vi } from 'vitest';
import { hasClip } from '../../sound';
import { Device, newRun } from '../newRun';

const EMPTY_LEVEL = 7;
const MIDDLE = 40;
const SPECIAL = [11, 12, 13, 14, 15, 16, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28];

beforeEach(() => {
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** The board of an empty level. `given` fills with what arrives at the targets. */
async function openBoard() {
  const { audio, bundles, director } = await newRun(new Device());
  const heard: string[] = [];
  audio.getClip = (name) => void heard.push(name);
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  for (const name of ['common', 'gridGame']) bundles.load(name);
  const { ConfigManager } = await import('../../src/game/DataMgr/ConfigManager');
  const { DataManager } = await import('../../src/game/DataMgr/DataManager');
  const { GridGame } = await import('../../src/game/gridGame/GridGame');
  const { registerTemplates } = await import('../../src/scenes/templates');
  const { gridGame } = await import('../../src/scenes/gridGame');
  await ConfigManager.Instance.initConfigs();
  DataManager.Instance.init();
  registerTemplates();
  director.run(gridGame());
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05) director.step(0.05);
  };
  step(0.1);
  const game = director.scene!.findComponent(GridGame)!;
  const given: number[] = [];
  game.gridUI.getTarget = (node, id, onArrived) => {
    node.destroy();
    given.push(id);
    onArrived();
  };
  game.initLevel(EMPTY_LEVEL);
  const lay = (id: number, cell: number) => {
    const item = game.round.field.lay(id, cell);
    game.createGridNode(item);
    return item;
  };
  const hit = (cells: number[], delay: number) => {
    const hits = game.round.field.hitAll(game.round.field.itemsOn(cells));
    game.showBlast({ hits, props: [] }, { x: 0, y: 0 }, () => delay);
    return hits;
  };
  const running = () => (game as unknown as { propEffectCount: number }).propEffectCount;
  const isAtRest = () => game.effects.children.length === 0 && running() === 0;
  return { game, given, heard, hit, isAtRest, lay, step };
}

test.each(SPECIAL)('item %i shows all that it gives, however fast it is hit, and leaves nothing behind', async (id) => {
  const { game, given, heard, hit, isAtRest, lay, step } = await openBoard();
  const item = lay(id, MIDDLE);
  let owed = 0;
  // The later hit of each pair is to be shown before the earlier one.
  for (let round = 0; round < 4; round++) {
    for (const delay of [0.3, 0]) {
      if (game.round.field.gridItems[MIDDLE] !== item) continue;
      owed += hit([MIDDLE], delay).filter(({ isGiving }) => isGiving).length;
    }
    if (!round) expect(isAtRest()).toBe(false);
    step(0.2);
  }
  step(3);
  expect(isAtRest()).toBe(true);
  expect(given).toEqual(Array(owed).fill(id));
  expect(heard.filter((name) => !hasClip(name))).toEqual([]);
  expect(game.items.children.length + game.covers.children.length).toBe(game.round.field.all.length);
});

test('a soda bottle is poured out at each hit, and fills again until the last one', async () => {
  const { game, hit, lay, step } = await openBoard();
  const { SodaShader } = await import('../../src/game/gridGame/board/SodaShader');
  const bottle = game.viewOf(lay(22, MIDDLE)).node;
  const surfaces = [1, 2, 3].map(() => {
    hit([MIDDLE], 0);
    return [0.2, 0.6, 0.7].map((seconds) => {
      step(seconds);
      return bottle.findComponent(SodaShader)?.Surface;
    });
  });
  expect(surfaces).toEqual([
    [1, 0, 1],
    [1, 0, 1],
    [1, 0, 0],
  ]);
});

test('what lights up new blocks is gone when they wait', async () => {
  const { game, step } = await openBoard();
  const { FlashGrid } = await import('../../src/game/gridGame/board/FlashGrid');
  const [{ node: place, content }] = game.readyBlocks;
  const rates = () => [...content.walk()].flatMap((part) => part.getComponent(FlashGrid)?.Rate ?? []);
  step(1);
  const rest = place.children.length;
  game.round.refresh();
  game.showReady();
  expect([rates(), place.children.length - rest]).toEqual([[0], 3]);
  step(1);
  expect([rates(), place.children.length - rest]).toEqual([[1], 0]);
});

test('a new level hears nothing of what moved in the one before', async () => {
  const { game, given, hit, isAtRest, lay, step } = await openBoard();
  const cells = SPECIAL.map((_, index) => Math.floor(index / 4) * 18 + (index % 4) * 2);
  SPECIAL.forEach((id, index) => {
    lay(id, cells[index]);
  });
  for (let round = 0; round < 4; round++) {
    hit(cells, 0.1);
    step(0.15);
  }
  const before = given.length;
  game.initLevel(1);
  step(3);
  expect(given).toHaveLength(before);
  expect(isAtRest()).toBe(true);
  expect(game.items.children).toHaveLength(game.round.field.all.length);
});
