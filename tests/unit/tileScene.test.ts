import { beforeEach, describe, expect, test, vi } from 'vitest';
import { hasClip } from '../../sound';
import type { Node } from '../../src/engine';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** The tile challenge of a player who has cleared so many levels today. */
async function openScene({ cleared = 0, screen = { width: 750, height: 1334 } } = {}) {
  device.texts.set('BlockLevel', String(cleared));
  const run = await newRun(device);
  const { bundles, director, touches } = run;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const game = {
    ...(await import('../../src/common/AdsManager')),
    ...(await import('../../src/game/DataMgr/ConfigManager')),
    ...(await import('../../src/game/DataMgr/DataManager')),
    ...(await import('../../src/game/blockGame/BlockGame')),
    ...(await import('../../src/game/blockGame/board/places')),
    ...(await import('../../src/game/DataMgr/GoldData')),
    ...(await import('../../src/game/combieGame/CombieGameData')),
    ...(await import('../../src/game/DataMgr/GamePersonData')),
  };
  await game.ConfigManager.Instance.initConfigs();
  game.DataManager.Instance.init();
  const { registerTemplates } = await import('../../src/scenes/templates');
  registerTemplates();
  const load = vi.spyOn(run.ResourceManager.Instance, 'loadScene').mockReturnValue();
  const videos: (() => void)[] = [];
  game.AdsManager.Instance = { playAd: (_: string, seen: () => void) => videos.push(seen) } as never;
  run.screen.fitTo(screen);
  const { blockGame } = await import('../../src/scenes/blockGame');
  director.run(blockGame());
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05) director.step(0.05);
  };
  step(1.5);
  const board = director.scene!.findComponent(game.BlockGame)!;
  const press = (place: { x: number; y: number }) => {
    touches.start([{ id: 0, ...place }]);
    touches.end([{ id: 0, ...place }]);
  };
  /** Takes free tiles with these pictures. */
  const take = (...ids: number[]) => {
    for (const id of ids) {
      const tile = board.round.tiles.find(
        (each) => each.id === id && each.isOn && !each.topArr.some((top) => top.isOn),
      );
      press(board.layers.toWorld(game.boardPlace(tile!.blockData)));
    }
  };
  /** Gives the board other pictures, in the order of its tiles; the last ones lie on top. */
  const deal = (ids: number[]) => {
    board.round.tiles.forEach((tile, i) => {
      tile.id = ids[i % ids.length];
    });
  };
  const tray = () => board.tray.readyItems.children.map((node) => [node.name, Math.round(node.x)]);
  const shown = (name: string) => {
    for (const node of director.scene!.walk()) if (node.name === name && node.isLive) return node;
    throw new Error(`There is no ${name}`);
  };
  const tap = (node: Node) => press(node.toWorld());
  return { ...run, ...game, board, deal, load, press, shown, step, take, tap, tray, videos };
}

describe('tiles', () => {
  test('go to their slots, make room for each other and vanish in threes', async () => {
    const { board, deal, step, take, tray } = await openScene();
    deal([1, 2, 3]);
    take(1, 2, 1);
    expect([board.round.readyIds, tray().length]).toEqual([[1, 1, 2], 3]);
    step(1);
    expect([...tray()].sort()).toEqual([
      ['0', 45],
      ['1', 135],
      ['2', 225],
    ]);
    take(1);
    step(1);
    expect(tray()).toEqual([['0', 45]]);
  });

  test('that turn round on their way never arrive', async () => {
    const { board, deal, shown, step, take, tap, tray } = await openScene();
    deal([1, 2, 3]);
    take(1);
    step(0.05);
    tap(shown('withdrawBtn'));
    step(1);
    const { round } = board;
    expect([round.readyIds, tray(), round.tiles.every(({ isOn }) => isOn)]).toEqual([[], [], true]);
    take(2, 3);
    step(0.05);
    tap(shown('outBtn'));
    step(1);
    expect([round.readyIds, tray()]).toEqual([[], []]);
    expect(board.tray.outItems.children.map(({ name, x, y }) => [name, x, y])).toEqual([
      ['2', -45, 0],
      ['3', 45, 0],
    ]);
    tap(board.tray.outItems.children[0]);
    step(1);
    expect([round.readyIds, tray()]).toEqual([[2], [['0', 45]]]);
  });
});

test('triples that follow each other quickly climb the scale as far as it goes', async () => {
  const { audio, deal, step, take } = await openScene({ cleared: 1 });
  const heard: string[] = [];
  audio.getClip = (name) => void heard.push(name);
  deal([1]);
  for (let triple = 0; triple < 12; triple++) {
    take(1, 1, 1);
    step(1);
  }
  const notes = heard.filter((name) => name.startsWith('combo'));
  expect([notes.length, notes[0], notes.filter((name) => !hasClip(name))]).toEqual([12, 'combo1', []]);
});

test('a tile that is tapped while it turns, or only brushed, ends as it should', async () => {
  const { board, press, shown, step, tap, touches, boardPlace } = await openScene({ cleared: 1 });
  const placeOf = (tile: (typeof board.round.tiles)[number]) => board.layers.toWorld(boardPlace(tile.blockData));
  const isCovered = (tile: (typeof board.round.tiles)[number]) => tile.topArr.some((top) => top.isOn);
  const { tiles } = board.round;
  tap(shown('refreshBtn'));
  step(0.05);
  // Its corner looks out from under another one.
  const corners = [-40, 40].flatMap((x) => [-40, 40].map((y) => ({ x, y })));
  const seen = tiles.filter(isCovered).flatMap((tile) =>
    corners.map((corner) => {
      const { x, y } = placeOf(tile);
      return { x: x + corner.x, y: y + corner.y };
    }),
  );
  for (const place of seen) if (!board.tileUnder(place)?.isFree) press(place);
  const brushed = placeOf(tiles.find((tile) => !isCovered(tile))!);
  touches.start([{ id: 0, ...brushed }]);
  touches.end([{ id: 0, x: brushed.x + 100, y: brushed.y }]);
  step(1);
  const wrong = [...board.layers.walk()].filter(({ scale }) => scale !== 1).map(({ name }) => name);
  expect(wrong).toEqual([]);
});

test('the second use of a tool costs one video, however often it is pressed and the video answers', async () => {
  const { board, shown, step, tap, videos } = await openScene();
  const button = shown('refreshBtn');
  tap(button);
  step(1);
  expect([board.round.refreshCount, videos.length, button.find('video')!.active]).toEqual([1, 0, true]);
  tap(button);
  tap(button);
  expect([board.round.refreshCount, videos.length]).toEqual([1, 1]);
  videos[0]();
  videos[0]();
  step(1);
  tap(button);
  expect([board.round.refreshCount, videos.length, button.find('video')!.active]).toEqual([0, 1, false]);
});

test('a lost level goes on after a video, three times', async () => {
  const { board, deal, shown, step, take, tap, videos } = await openScene({ cleared: 1 });
  for (let loss = 1; loss <= 4; loss++) {
    deal([1, 2, 3, 4, 6, 7, 8, 9, 10, 12]);
    const free = () =>
      board.round.tiles.find(
        ({ id, isOn, topArr }) => isOn && !topArr.some((top) => top.isOn) && !board.round.readyIds.includes(id),
      )!;
    while (board.round.hasRoom) take(free().id);
    step(4.5);
    if (loss === 4) break;
    tap(shown('restartBtn'));
    videos.at(-1)!();
    videos.at(-1)!();
    step(1);
    expect([board.round.readyIds.length, board.round.outside.length, board.round.outCount]).toEqual([4, 3 * loss, 2]);
    // No tile hides another.
    const places = board.tray.outItems.children.map(({ x }) => x).sort((a, b) => a - b);
    expect(Math.min(...places.slice(1).map((x, i) => x - places[i]))).toBeGreaterThan(40);
  }
  expect([videos.length, shown('ChallengePage').active]).toEqual([3, true]);
});

test.each([
  [0, [20, 0, 0], 'succBlock'],
  [1, [0, 10, 0], 'succBlock'],
  [2, [0, 15, 5], 'succBlock'],
  [3, [0, 20, 10], 'returnBtn'],
])('after %i levels the next win pays %j, once', async (cleared, gain, button) => {
  const scene = await openScene({ cleared });
  const { board, load, shown, step, tap } = scene;
  const owned = () => [
    scene.GoldData.Instance.GetGoldNum(),
    scene.GoldData.Instance.GetDiamondNum(),
    scene.CombieGameData.Instance.getStarCount(),
  ];
  const before = owned();
  scene.deal([1]);
  board.round.targetCount = 1;
  scene.take(1, 1, 1, 1);
  // The tiles are still on their way: the player may close the game now.
  expect(owned()).toEqual(before.map((amount, i) => amount + gain[i]));
  expect(device.texts.get('BlockLevel')).toBe(String(cleared + 1));
  step(4.8);
  const way = shown('succPage').find(`end/${button}`)!;
  tap(way);
  tap(way);
  expect(owned()).toEqual(before.map((amount, i) => amount + gain[i]));
  expect(load.mock.calls).toEqual(cleared < 3 ? [['blockGame']] : []);
  if (cleared === 3) expect(shown('ChallengePage').active).toBe(true);
});

test.each([
  { width: 320, height: 568 },
  { width: 360, height: 540 },
  { width: 390, height: 844 },
  { width: 768, height: 1024 },
])('everything has room on a screen of %o', async (size) => {
  const { board, screen, shown } = await openScene({ cleared: 3, screen: size });
  const { height, width } = screen.size;
  const edge = (node: Node, side: 1 | -1) => node.toWorld({ x: 0, y: (side * node.height) / 2 }).y;
  expect(edge(shown('title'), 1)).toBeLessThanOrEqual(height / 2);
  expect(edge(shown('outBtn'), -1)).toBeGreaterThanOrEqual(-height / 2);
  const tiles = board.layers.children.flatMap((layer) => layer.children.map((tile) => tile.toWorld()));
  expect(Math.max(...tiles.map(({ x }) => Math.abs(x)))).toBeLessThan(width / 2 - 40);
});
