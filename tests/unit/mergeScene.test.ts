import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Node, Point } from '../../src/engine';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

interface Setting {
  /** Items by cell; all others are empty. */
  items?: Record<number, string>;
  /** Fields of the merge game's record. */
  record?: object;
  screen?: { width: number; height: number };
  /** Missions that are done, of six that ask for sdrop1_lv1 to sdrop1_lv6. */
  missionsDone?: number[];
  hasChest?: boolean;
}

/** The merge scene of a player who knows the game. */
async function openScene({ items = {}, record = {}, screen, missionsDone = [], hasChest = false }: Setting = {}) {
  const combieItems = Array.from(
    { length: 63 },
    (_, cell) => items[cell] && { id: items[cell], type: 1, lastTime: 0, produceCount: 3 },
  );
  device.texts.set('CombieGame_data', JSON.stringify({ isInit: true, guideProgress: 8, combieItems, ...record }));
  const six = [1, 2, 3, 4, 5, 6];
  const missions = {
    lastDateTime: device.now,
    missionArr: six.map((mission) => `sdrop1_lv${mission}`),
    awardArr: six.map(() => 'boxdrop1_lv1'),
    awardGotArr: six.map((mission) => Number(missionsDone.includes(mission))),
    diamondAwardGot: Number(hasChest),
  };
  device.texts.set('data_dailyMission', JSON.stringify(missions));
  const run = await newRun(device);
  const { bundles, director, touches } = run;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const game = {
    ...(await import('../../src/game/DataMgr/ConfigManager')),
    ...(await import('../../src/game/DataMgr/DataManager')),
    ...(await import('../../src/game/combieGame/CombieGame')),
    ...(await import('../../src/game/combieGame/CombieGameData')),
    ...(await import('../../src/game/UI/PageMgr')),
  };
  await game.ConfigManager.Instance.initConfigs();
  game.DataManager.Instance.init();
  const { registerTemplates } = await import('../../src/scenes/templates');
  registerTemplates();
  if (screen) run.screen.fitTo(screen);
  const { combieGame } = await import('../../src/scenes/combieGame');
  director.run(combieGame());
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05) {
      director.step(0.05);
      device.now += 50;
    }
  };
  const drag = (...points: Point[]) => {
    const at = ({ x, y }: Point) => [{ id: 0, x, y }];
    touches.start(at(points[0]));
    for (const point of points.slice(1)) touches.move(at(point));
    touches.end(at(points.at(-1)!));
    step(3);
  };
  step(1);
  const board = director.scene!.findComponent(game.CombieGame)!;
  const cell = (number: number) => board.items.toWorld(board.views[number].home);
  const tap = (node: Node) => drag(node.toWorld());
  const data = game.CombieGameData.Instance;
  return { ...run, ...game, board, ui: board.combieUI, cell, data, drag, step, tap };
}

test('a button opens the share box where nobody can be shared with, while that is being tried out', async () => {
  const { director, PageMgr, tap, ui } = await openScene();
  const button = director.find('Canvas/UI/TopInfo/New Button')!;
  const open = vi.spyOn(PageMgr.Instance, 'ShowShareBox').mockResolvedValue();
  expect(button.active).toBe(false);
  ui.isTestShare = true;
  ui.start();
  tap(button);
  expect(open.mock.calls).toEqual([[undefined, true]]);
});

describe('orders', () => {
  test('no two come from the same customer', async () => {
    const { ui } = await openScene({ record: { currMissionIds: [2, 10, 18, 26, 34], nextMissionId: 42 } });
    const faces = [2, 10, 18, 26, 34, 42].map((order) => ui.orders.find(order)!.customer.picture);
    expect(new Set(faces).size).toBe(6);
  });

  test('complete ones stand first, then those of which more is there, equal ones apart', async () => {
    // Their things: pliers; pliers; a hammer and nails; a bottle and a tape measure.
    const items = { 20: 'sdrop1_lv4', 21: 'sdrop1_lv3' };
    const { ui } = await openScene({ items, record: { currMissionIds: [9, 6, 5, 4, 3], nextMissionId: 700 } });
    const { content } = ui.orders.missionSV;
    const shown = content.children.filter((child) => child.active && child.name.match(/^\d+$/));
    const order = [...shown].sort((a, b) => a.x - b.x).map((card) => card.name);
    // There is one pair of pliers, and those who wait for it don't stand side by side.
    expect(order.slice(0, 5)).toEqual(['3', '6', '4', '5', '9']);
    expect([3, 4].map((id) => ui.orders.find(id)!.isComplete)).toEqual([true, false]);
  });

  test('are paid once, also when only the storage has the thing', async () => {
    const storageItems = [{ id: 'sdrop1_lv2', type: 1, lastTime: 0, produceCount: 0 }];
    const { ui, data, tap } = await openScene({ record: { storageItems, startCount: 0 } });
    const card = ui.orders.find(1)!.node;
    tap(card);
    ui.orders.onClick_missionItem(1);
    expect([data.getStarCount(), ui.orders.starCount.text]).toEqual([1, '1']);
    expect([data.getStorageItems(), ui.storage.scroll.content.children]).toEqual([[], []]);
    expect(card.isValid).toBe(false);
  });
});

test('an item goes into the storage where it is dropped, and comes back when there is no room', async () => {
  const stored = (ids: string[]) => ids.map((id) => ({ id, type: 1, lastTime: 0, produceCount: 0 }));
  const items = { 10: 'sdrop1_lv1', 11: 'sdrop1_lv2' };
  const storageItems = stored(['sdrop2_lv1', 'sdrop2_lv2', 'sdrop2_lv3', 'sdrop2_lv4']);
  const { ui, board, data, cell, drag } = await openScene({ items, record: { storageItems } });
  const ids = () => data.getStorageItems().map(({ id }) => id);
  const entry = (slot: number) => ui.storage.scroll.content.children[slot].toWorld();
  drag(cell(10), entry(1));
  expect(ids()).toEqual(['sdrop2_lv1', 'sdrop1_lv1', 'sdrop2_lv2', 'sdrop2_lv3', 'sdrop2_lv4']);
  drag(cell(11), entry(1));
  expect([ids().length, board.views[11].item?.id]).toEqual([5, 'sdrop1_lv2']);
  // A swipe along the strip takes nothing out; a drag to a cell does.
  drag(entry(2), { x: entry(2).x - 80, y: entry(2).y });
  expect(ids()).toHaveLength(5);
  drag(entry(1), { x: entry(1).x, y: entry(1).y + 60 }, cell(40));
  expect([ids().length, board.views[40].item?.id]).toEqual([4, 'sdrop1_lv1']);
});

test('a storage with more slots than can be seen opens at its first one', async () => {
  const storageItems = Array.from({ length: 30 }, (_, slot) => ({
    id: slot ? 'sdrop1_lv1' : 'sdrop2_lv1',
    type: 1,
    lastTime: 0,
    produceCount: 0,
  }));
  const { board, director, tap } = await openScene({ record: { storageItems, storageCount: 30 } });
  const nodes = [...director.scene!.walk()];
  tap(nodes.find(({ name }) => name === 'storageBtn')!);
  tap(nodes.find(({ name }) => name === 'slots')!.find('content')!.children[0]);
  expect(board.views[0].item?.id).toBe('sdrop2_lv1');
});

test('the last storage slot takes its offer along', async () => {
  device.texts.set('GoldNum', '99999');
  const { Button, data, director, tap } = await openScene({ record: { storageCount: 29 } });
  const nodes = [...director.scene!.walk()];
  tap(nodes.find(({ name }) => name === 'storageBtn')!);
  const offer = nodes.find(({ name }) => name === 'buy')!;
  expect(offer.active).toBe(true);
  offer.getComponent(Button)!.click();
  expect([data.getStorageCount(), offer.active]).toEqual([30, false]);
});

test('the first heart is explained until it is collected, wherever the player carries it', async () => {
  const { board, ui, cell, drag } = await openScene({
    items: { 30: 'sdrop1_lv1', 31: 'sdrop1_lv1' },
    record: { combieCount: 47 },
  });
  drag(cell(30), cell(31));
  const { mask } = ui.guide.guideTool;
  const heart = () => board.views.find(({ item }) => item?.id === 'hdrop1_lv1')!;
  expect(mask.active).toBe(true);
  drag(heart().node.toWorld(), cell(60));
  expect(heart().cell).toBe(60);
  drag(cell(60));
  expect([heart(), mask.active]).toEqual([undefined, false]);
});

test('on a full board a level award says why it waits, until a page opens over the hint', async () => {
  const items = Object.fromEntries(Array.from({ length: 63 }, (_, cell) => [cell, 'sdrop2_lv1']));
  const { PageMgr, data, step, ui } = await openScene({ items, record: { levelAwards: ['box3_lv1'] } });
  const { tip, pointer } = ui.guide;
  const isTold = () => tip.node.y < tip.restY;
  expect([data.getLevelAward(), isTold()]).toEqual(['box3_lv1', false]);
  ui.orders.onClick_exAward();
  ui.guide.hintAtStorage();
  step(0.5);
  expect([data.getLevelAward(), isTold(), pointer.node.active]).toEqual(['box3_lv1', true, true]);
  PageMgr.Instance.ShowEnergyBox();
  step(0.5);
  expect([isTold(), pointer.node.active]).toEqual([false, false]);
});

test('a sale that cannot be undone says what is missing, and waits for it', async () => {
  const full = Object.fromEntries(Array.from({ length: 63 }, (_, cell) => [cell, 'sdrop1_lv3']));
  const { PageMgr, board, data, step, ui } = await openScene({ items: full });
  const { tip } = ui.guide;
  const isTold = () => tip.node.y < tip.restY;
  const [items, sold] = [data.getCombieItems(), data.getCombieItems()[9]];
  board.chooseItem(9);
  board.soldItem();
  items[9] = items[8];
  board.revocation();
  step(0.5);
  expect([isTold(), items.includes(sold)]).toEqual([true, false]);

  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  const askForGold = vi.spyOn(PageMgr.Instance, 'ShowADGoldPage').mockImplementation(() => {});
  items[8] = null;
  GoldData.Instance.SetGoldNum(-GoldData.Instance.GetGoldNum());
  board.revocation();
  expect([askForGold.mock.calls.length, items.includes(sold)]).toEqual([1, false]);
  GoldData.Instance.SetGoldNum(100);
  board.revocation();
  expect(items.indexOf(sold)).toBe(8);
});

test.each([
  ['the full badge', { guideProgress: 5, ex: 40 }, []],
  ['the button of the next level', { guideProgress: 5, ex: 40 }, ['exNode']],
  ['the award that waits', { guideProgress: 6, level: 2, levelAwards: ['box3_lv1'] }, []],
])('a page that opens over %s can be closed, and then the guide goes on until one leaves', async (_, record, way) => {
  const { PageMgr, ResourceManager, director, step, tap, ui } = await openScene({ record });
  const named = (name: string) => [...director.scene!.walk()].findLast((node) => node.isLive && node.name === name)!;
  for (const name of way) tap(named(name));
  const { guideTool, tip } = ui.guide;
  const isDark = () => guideTool.mask.active && guideTool.node.opacity > 0 && tip.node.opacity > 0;
  expect(isDark()).toBe(true);
  // A finger that was down before it became dark is lifted.
  PageMgr.Instance.ShowCombieStoreBox();
  step(1);
  expect(isDark()).toBe(false);
  tap(
    named('combieStoreBox')
      .children.flatMap((part) => [...part.walk()])
      .find(({ name }) => name === 'closeBtn')!,
  );
  expect([named('combieStoreBox'), isDark()]).toEqual([undefined, true]);
  tap(named('storeBtn'));
  expect(named('combieStoreBox')).toBeUndefined();
  // On the way to another scene this one is still seen for a moment.
  ui.guide.pointer.point(ui.orders.missionBtn);
  const seen: boolean[] = [];
  vi.spyOn(ResourceManager.Instance, 'runScene').mockImplementation(
    () => void seen.push(isDark(), ui.guide.pointer.node.active),
  );
  ResourceManager.Instance.loadScene('story1');
  expect(seen).toEqual([false, false]);
});

test('a level is taken once, however often its button is pressed', async () => {
  const { PageMgr, data, director, events, step, ui } = await openScene({ record: { ex: 40 } });
  const landed = vi.fn();
  events.on('refresh_levelAward', landed);
  PageMgr.Instance.ShowCombieExBox();
  step(1);
  const { CombieExBox } = await import('../../src/game/combieGame/CombieExBox');
  const box = director.scene!.findComponent(CombieExBox)!;
  expect(box.progressTxt.text).toBe('40/12');
  box.onClick_upgrade();
  box.onClick_upgrade();
  step(3);
  expect([data.getLevel(), data.getEx(), data.getLevelAward()]).toEqual([2, 28, 'box3_lv1']);
  expect(landed).toHaveBeenCalledTimes(1);
  expect([box.isValid, ui.orders.exAward.active]).toEqual([false, true]);
});

test.each([
  ['the stars for a task', { startCount: 50 }, [false, true]],
  ['a free task', { startCount: 0, freeTasks: 1 }, [false, true]],
  ['neither', { startCount: 0 }, [true, false]],
])('with a new level and %s one finger points', async (_, stars, pointing) => {
  const { director, events, step, ui } = await openScene({ record: { ex: 40, ...stars } });
  const { ResourceManager } = await import('../../src/common/ResourceManager');
  vi.spyOn(ResourceManager.Instance, 'CurrScene', 'get').mockReturnValue('combieGame');
  const { missionFinger, missionTip } = ui.orders;
  events.emit('touch_screen');
  step(4);
  const isSeen = (finger: Node) => finger.isLive && finger.opacity > 0;
  expect([director.find('Canvas/UI/TopInfo/finger')!, missionFinger].map(isSeen)).toEqual(pointing);
  expect(missionTip.active).toBe(pointing[1]);
});

test('the hand at the task button waits while a box covers it', async () => {
  const { director, events, step, ui } = await openScene({ record: { startCount: 50 } });
  const { StorageBox } = await import('../../src/game/combieGame/ui/StorageBox');
  const { missionFinger } = ui.orders;
  const box = director.scene!.findComponent(StorageBox)!;
  events.emit('touch_screen');
  box.onClick_showStorage();
  step(8);
  const covered = missionFinger.opacity;
  box.onClick_hideStorage();
  step(8);
  expect([covered, missionFinger.opacity]).toEqual([0, 255]);
});

test.each([
  // A short phone makes the scene smaller, so that the phone's own buttons have room; a long one need not.
  [{ width: 750, height: 1400 }, 1400 / 1550],
  [{ width: 750, height: 1600 }, 1],
])('the scene fits a screen of %o', async (size, scale) => {
  const { director } = await openScene({ screen: size });
  expect(director.find('Canvas')!.scale).toBeCloseTo(scale);
});

test.each([
  ['an item is there', { missionsDone: [1, 3], items: { 5: 'sdrop1_lv2' } }, ['2/6', true]],
  ['none is there', { missionsDone: [2], items: { 5: 'sdrop1_lv2' } }, ['1/6', false]],
  ['all are done', { hasChest: true }, ['12:00', false]],
])("the day's missions: %s", async (_, setting, expected) => {
  const { director, node, step } = await openScene({ ...setting, record: { level: 5 } });
  const { dailyMissionBtn } = await import('../../src/scenes/parts/dailyMissionBtn');
  const { CombieDailyMissionBtn } = await import('../../src/game/combieGame/CombieDailyMissionBtn');
  const made = director.scene!.add(node('place', {}, dailyMissionBtn()));
  step(0.1);
  const button = made.findComponent(CombieDailyMissionBtn)!;
  expect([button.counter.text, button.tip.active]).toEqual(expected);
  expect(button.btn.active).toBe(true);
});
