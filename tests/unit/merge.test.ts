import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** Opens the merge game. A board given as items by cell replaces the first one, past the guide. */
async function open(cells?: Record<number, string | object>, more = {}) {
  if (cells) {
    const combieItems = Array.from({ length: 63 }, (_, cell) => {
      const given = cells[cell];
      return typeof given === 'string' ? { id: given, type: 1, lastTime: 0, produceCount: 0 } : (given ?? null);
    });
    const record = { isInit: true, guideProgress: 8, combieItems, ...more };
    device.store.setItem('CombieGame_data', JSON.stringify(record));
  }
  const run = await newRun(device);
  const { ConfigManager } = await import('../../src/game/DataMgr/ConfigManager');
  await ConfigManager.Instance.initConfigs();
  (await import('../../src/game/DataMgr/DataManager')).DataManager.Instance.init();
  const rules = {
    ...(await import('../../src/game/combieGame/rules/board')),
    ...(await import('../../src/game/combieGame/rules/guide')),
    ...(await import('../../src/game/combieGame/rules/itemActions')),
    ...(await import('../../src/game/combieGame/rules/merging')),
    ...(await import('../../src/game/combieGame/rules/orders')),
    ...(await import('../../src/game/combieGame/rules/producing')),
  };
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  const { CombieConfData } = await import('../../src/game/combieGame/CombieConfData');
  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  rules.openBoard();
  rules.fillOrders();
  const idAt = (cell: number) => rules.board()[cell]?.id;
  return {
    ...run,
    ...rules,
    record: CombieGameData.Instance,
    conf: CombieConfData.Instance,
    gold: GoldData.Instance,
    idAt,
  };
}

describe('tables', () => {
  test('orders and levels go on past their last row', async () => {
    const { conf } = await open();
    for (const [order, row] of [
      [636, 201],
      [1069, 634],
      [1070, 200],
    ])
      expect(conf.getCombieMission(order)).toBe(conf.getCombieMission(row));
    for (const [level, row] of [
      [35, 22],
      [46, 20],
      [1, 14],
    ])
      expect(conf.getCombieLevelInfo(level)).toBe(conf.getCombieLevelInfo(row));
  });

  test('items know what they give and where they come from', async () => {
    const { conf } = await open();
    expect(conf.getCombieConfInfo('sdrop12_lv1')?.produceArr).toEqual(['tdrop4_lv1']);
    expect(conf.getProducerArr('tdrop4_lv3')).toEqual(['sdrop12_lv1']);
    expect(conf.getProducerArr('sdrop1_lv3')?.slice(0, 7)).toEqual([4, 5, 6, 7, 8, 9, 10].map((n) => `drop1_lv${n}`));
    expect([conf.getCombieExtend('boxdrop3_lv1'), conf.getCombieExtend('sdrop1_lv3')?.exMinLevel]).toEqual([
      undefined,
      6,
    ]);
  });
});

describe('start board', () => {
  test('comes late to a player who was left without one, and the guide with it', async () => {
    const bought = { id: 'sdrop1_lv2', type: 1, lastTime: 0, produceCount: 0 };
    device.store.setItem(
      'CombieGame_data',
      JSON.stringify({ isInit: true, guideProgress: 3, combieItems: [bought], startCount: 7 }),
    );
    const { board, guideStep, idAt, record } = await open();
    expect([board().filter(Boolean).length, idAt(0), idAt(62)]).toEqual([59, 'sdrop1_lv2', 'drop11_lv2']);
    expect([guideStep(), record.getStarCount()]).toEqual([0, 7]);
  });

  test('that is empty does not count as laid', async () => {
    const { conf, openBoard, record } = await open();
    conf.parseCombieInitData({});
    device.texts.delete('CombieGame_data');
    Reflect.set(record.constructor, 'instance', undefined);
    openBoard();
    expect(JSON.parse(device.texts.get('CombieGame_data')!)).toMatchObject({ isInit: false, combieItems: [] });
  });
});

describe('record', () => {
  test('takes no more than there is', async () => {
    const { record } = await open();
    expect([record.setStarCount(-5), record.getStarCount()]).toEqual([-2, 3]);
    record.setEnergy(-100);
    expect([record.setEnergy(-1), record.getEnergy()]).toEqual([-1, 0]);
  });

  test('rises past the last level of the table', async () => {
    const { record } = await open({}, { level: 34, ex: 78 });
    expect([record.upgrade(), record.getLevel(), record.upgrade()]).toEqual([['box5_lv1', 'box2_lv3'], 35, []]);
  });

  test('energy for diamonds gets dearer until noon of the next day', async () => {
    device.now = new Date(2024, 4, 20, 9).getTime();
    const { record } = await open();
    record.addDiamondEnergyCount();
    const prices = [26, 27].map((hours) => {
      device.now = new Date(2024, 4, 20, 9 + hours).getTime();
      return record.getDiamondEnergyPrice();
    });
    expect(prices).toEqual([20, 10]);
  });

  test('share rewards change at noon', async () => {
    device.now = new Date(2024, 4, 20, 9).getTime();
    const { record } = await open();
    const onRefresh = vi.fn();
    expect(record.getShareRemainSeconds(onRefresh)).toBe(3 * 60 * 60);
    device.now += 3 * HOUR;
    expect([record.getShareRemainSeconds(onRefresh), onRefresh.mock.calls.length]).toEqual([0, 1]);
    device.now++;
    record.getShareRemainSeconds(onRefresh);
    expect(onRefresh).toHaveBeenCalledTimes(2);
    expect(new Set(record.getShareItems()).size).toBe(6);
  });

  test('an item without an id leaves its place free', async () => {
    const nameless = { type: 1, lastTime: 0, produceCount: 0 };
    const storageItems = [nameless, { ...nameless, id: 'drop1_lv1' }];
    const { record, idAt, getEmptyPos } = await open({ 0: nameless, 1: 'drop1_lv2' }, { storageItems });
    expect([idAt(0), idAt(1), getEmptyPos()]).toEqual([undefined, 'drop1_lv2', 0]);
    expect(record.getStorageItems().map(({ id }) => id)).toEqual(['drop1_lv1']);
  });
});

test('damaged numbers keep nobody from earning', async () => {
  const damaged = { startCount: -500, energyCount: -9, nextMissionId: -3, currMissionIds: [-1] };
  const { record } = await open({}, damaged);
  record.setStarCount(3);
  record.setEnergy(4);
  expect([record.getStarCount(), record.getEnergy(), record.getMissionIds()]).toEqual([3, 4, [1, 2, 3, 4, 5, 6]]);
});

describe('guide', () => {
  test('leads from two toolboxes to the first order, whatever else falls on the board', async () => {
    const { drop, produce, idAt, guideStep, record, ownedTargets } = await open();
    expect([drop(30, 31).kind, drop(39, 22).kind, guideStep()]).toEqual(['returned', 'returned', 0]);
    // Every draw brings an extra; none may take the place that the guide needs.
    const merged = drop(24, 23);
    expect([merged.kind, idAt(23), idAt(25)]).toEqual(['merged', 'drop1_lv5', undefined]);
    expect(merged.kind === 'merged' && merged.merge.extras.length).toBeGreaterThan(1);
    record.setEnergy(-100);
    expect([produce(23).kind, guideStep()]).toEqual(['noEnergy', 1]);
    record.setEnergy(5);
    expect([produce(23).kind, idAt(25), guideStep()]).toEqual(['made', 'sdrop1_lv1', 2]);
    expect([drop(18, 25).kind, guideStep(), ownedTargets(1)]).toEqual(['merged', 3, [true]]);
  });

  test('lets go of a step whose items are gone', async () => {
    const { drop, guideStep } = await open({ 0: 'sdrop1_lv1' }, { guideProgress: 0 });
    expect([drop(0, 1).kind, guideStep()]).toEqual(['moved', 3]);
  });
});

describe('merging', () => {
  test.each([
    ['twins', 'sdrop1_lv1', 'sdrop1_lv1', 'merged', 'sdrop1_lv2'],
    ['a twin under a cobweb', 'sdrop1_lv1', { id: 'sdrop1_lv1', type: 3 }, 'merged', 'sdrop1_lv2'],
    ['another cobweb', 'sdrop1_lv1', { id: 'sdrop1_lv2', type: 3 }, 'cobweb', 'sdrop1_lv2'],
    ['twins at the top', 'sdrop2_lv7', 'sdrop2_lv7', 'swapped', 'sdrop2_lv7'],
    ['a bubble', 'drop9_lv1', { id: 'drop9_lv1', type: 2, bubbleTime: 60, lastTime: 1e13 }, 'swapped', 'drop9_lv1'],
  ])('%s', async (_, dragged, target, kind, result) => {
    const { drop, idAt } = await open({ 0: dragged, 1: target });
    expect([drop(0, 1).kind, idAt(1)]).toEqual([kind, result]);
  });

  test('every 48th merge brings a heart, on a full board the next one', async () => {
    device.random = 0.5;
    const full = Object.fromEntries(Array.from({ length: 63 }, (_, cell) => [cell, 'sdrop17_lv4']));
    // The coin of a high level takes the cell that the merge has freed.
    const { drop, record, idAt } = await open(full, { combieCount: 47 });
    drop(0, 1);
    expect([record.getCombieCount(), idAt(0)]).toEqual([47, 'drop9_lv1']);
    drop(2, 3);
    expect(record.getCombieCount()).toBe(47);
    record.getCombieItems()[40] = null;
    drop(4, 5);
    expect([record.getCombieCount(), idAt(40)]).toEqual([48, 'hdrop1_lv1']);
  });
});

describe('producers', () => {
  test('refill in whole periods and keep the time already run', async () => {
    const { putNew, passClocks, produce, board } = await open({});
    const box = putNew('drop1_lv4', 0);
    const stocks = [box.produceCount];
    const after = (minutes: number) => {
      device.now += minutes * MINUTE;
      passClocks();
      stocks.push(box.produceCount);
    };
    after(24);
    produce(0);
    produce(0);
    after(23);
    after(1);
    Object.assign(box, { produceCount: 1, lastTime: device.now });
    after(36);
    after(12);
    expect(stocks).toEqual([14, 18, 16, 18, 15, 18]);
    expect(board().filter(Boolean)).toHaveLength(3);
  });

  test('an item that turns cannot be lost by tapping it too early', async () => {
    const { putNew, passClocks, produce, idAt, record } = await open({});
    putNew('sdrop12_lv1', 5);
    expect([produce(5).kind, idAt(5)]).toEqual(['empty', 'sdrop12_lv1']);
    device.now += 120 * MINUTE;
    passClocks();
    expect([produce(5).kind, idAt(5), record.getEnergy()]).toEqual(['made', 'tdrop4_lv1', 99]);
  });

  test('the last item of a container takes its place', async () => {
    const { putNew, produce, idAt } = await open({});
    putNew('sdrop4_lv4', 8);
    expect([1, 2, 3].map(() => produce(8).made?.cell)).toEqual([1, 7, 8]);
    expect(idAt(8)).toBe('tdrop1_lv1');
  });

  test('skipping costs what the clock shows', async () => {
    const { putNew, clockOf, skipClock, passClocks, gold } = await open({});
    const box = putNew('drop1_lv4', 0);
    box.produceCount = 0;
    device.now += 24 * MINUTE - 90 * 1000;
    expect([clockOf(box)?.price, skipClock(0), gold.GetDiamondNum()]).toEqual([2, true, 1]);
    passClocks();
    expect(box.produceCount).toBe(14);
  });

  test('an expired bubble gives its item', async () => {
    const bubble = { id: 'drop8_lv1', type: 2, lastTime: device.now, bubbleTime: 60, produceCount: 0 };
    const { passClocks, board } = await open({ 9: bubble });
    device.now += MINUTE;
    expect(passClocks().opened).toEqual([]);
    device.now++;
    expect(passClocks().opened).toMatchObject([{ bubble: 9, cell: 0, item: { id: 'drop8_lv1', type: 1 } }]);
    expect(board()[9]).toBeNull();
  });
});

test('a sale is undone only with its gold, and never over another item', async () => {
  const { sell, undo, gold, putNew, idAt } = await open({ 3: 'sdrop1_lv14' });
  const sale = sell(3)!;
  gold.SetGoldNum(-100);
  expect([gold.GetGoldNum(), undo(sale)]).toEqual([120, undefined]);
  gold.SetGoldNum(100);
  putNew('sdrop5_lv1', 3);
  expect([undo(sale), undo(sale), gold.GetGoldNum(), idAt(3)]).toEqual([2, undefined, 10, 'sdrop5_lv1']);
});

test('an order that names an item twice is content with one; one item comes out of storage', async () => {
  const stored = [{ id: 'sdrop1_lv2', type: 1, lastTime: 0, produceCount: 0 }];
  const { deliver, ownedTargets, record } = await open(
    { 0: 'sdrop2_lv4' },
    { storageItems: stored, currMissionIds: [1, 130], nextMissionId: 131 },
  );
  expect([ownedTargets(1), ownedTargets(130)]).toEqual([[true], [true, true]]);
  expect(deliver(130)).toMatchObject({ stars: 6, cells: [0], slots: [] });
  expect(deliver(1)).toMatchObject({ stars: 1, cells: [], slots: [0] });
  expect([record.getStarCount(), record.getMissionIds(), deliver(1)]).toEqual([
    10,
    [131, 132, 133, 134, 135, 136],
    undefined,
  ]);
});
