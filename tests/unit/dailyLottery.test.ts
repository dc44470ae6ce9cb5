import { beforeEach, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

const HOUR = 60 * 60 * 1000;

let device: Device;

beforeEach(() => {
  device = new Device();
  device.texts.set('DiamondNum', '1000');
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** The capsule machine under the currency bar. */
async function openLottery() {
  const run = await newRun(device);
  const { bundles, director, node } = run;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  await (await import('../../src/game/DataMgr/ConfigManager')).ConfigManager.Instance.initConfigs();
  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  const { LotteryData } = await import('../../src/game/lottery/LotteryData');
  const { Lottery } = await import('../../src/game/lottery/Lottery');
  const { PageMgr } = await import('../../src/game/UI/PageMgr');
  const { lottery } = await import('../../src/scenes/daily/lottery');
  const { currencyBar } = await import('../../src/scenes/parts/currencyBar');
  const openShop = vi.spyOn(PageMgr.Instance, 'ShowCombieStoreBox').mockImplementation(() => {});
  const page = lottery();
  director.run(node('scene', {}, page, currencyBar()));
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05) {
      device.now += 50;
      director.step(0.05);
    }
  };
  step(1);
  const record = LotteryData.Instance;
  /** All that the player has, with the merge items that wait for the board. */
  const owned = () => {
    const [money, merge] = [GoldData.Instance, CombieGameData.Instance];
    return {
      1: (JSON.parse(device.texts.get('CombieGame_data') ?? '{}').levelAwards ?? []).join(),
      2: money.GetGoldNum(),
      3: money.GetDiamondNum(),
      4: merge.getStarCount(),
      5: merge.getEnergy(),
    };
  };
  /** The same after the prizes of these slots. */
  const withPrizes = (before: ReturnType<typeof owned>, slots: number[]) => {
    const after = { ...before };
    for (const slot of slots) {
      const { type, count, id } = record.getItems()[slot - 1];
      if (type === 1) after[1] = [after[1], id].filter(Boolean).join();
      else after[type] += count;
    }
    return after;
  };
  const machine = page.getComponent(Lottery)!;
  const buttons = () => [machine.oneBtn.active, machine.tenBtn.active];
  return { page, machine, record, step, owned, withPrizes, buttons, openShop };
}

test('ten single draws pay each prize once, for 15 diamonds each', async () => {
  const { machine, record, step, owned, withPrizes, buttons } = await openLottery();
  expect(buttons()).toEqual([true, true]);
  for (let draws = 1; draws <= 10; draws++) {
    device.random = (draws * 0.37) % 1;
    const before = owned();
    machine.onClick_one();
    machine.onClick_one();
    expect(record.getGotIds()).toHaveLength(draws);
    expect(owned()).toEqual(withPrizes({ ...before, 3: before[3] - 15 }, record.getGotIds().slice(-1)));
    expect(buttons()).toEqual([false, false]);
    step(8);
    expect(buttons()).toEqual([draws < 10, false]);
  }
  expect(new Set(record.getGotIds()).size).toBe(10);
});

test('ten at once pay everything for 100 diamonds, also if the page is closed meanwhile', async () => {
  const { page, machine, record, step, owned, withPrizes } = await openLottery();
  const before = owned();
  machine.onClick_ten();
  step(2);
  machine.onClick_close();
  step(1);
  expect(page.isValid).toBe(false);
  expect(record.getGotIds()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  expect(owned()).toEqual(withPrizes({ ...before, 3: before[3] - 100 }, record.getGotIds()));
});

test('the bar counts a prize only when its capsule has opened', async () => {
  const { page, machine, record, step, owned } = await openLottery();
  const { TopInfo } = await import('../../src/game/UI/TopInfo');
  const bar = TopInfo.Instance!;
  const shown = () => ({ 2: +bar.goldCount.text, 3: +bar.diamondCount.text, 5: +bar.energyCount.text });
  const expected = { ...shown(), 3: shown()[3] - 100 };
  machine.onClick_ten();
  while (!machine.resultPage.active) {
    expect(shown()).toEqual(expected);
    step(0.05);
  }
  step(0.95);
  for (const { type, count } of record.getItems()) {
    expect(shown()).toEqual(expected);
    if (type in expected) expected[type as keyof typeof expected] += count;
    step(0.3);
  }
  expect(shown()).toEqual(expected);
  expect(page.isValid && owned()).toMatchObject(expected);
});

test('without enough diamonds the shop opens and nothing is spent', async () => {
  device.texts.set('DiamondNum', '14');
  const { machine, record, owned, openShop } = await openLottery();
  machine.onClick_one();
  expect([owned()[3], record.getGotIds(), openShop.mock.calls]).toEqual([14, [], [[true]]]);
});

test.each([
  ['a minute before eight hours', 8 * HOUR - 60_000, false],
  ['after eight hours', 8 * HOUR, true],
  ['when the clock was ahead at the last draw', -24 * HOUR, true],
])('%s (%d ms) the prizes are new: %s', async (_, later, isNew) => {
  const first = await openLottery();
  first.machine.onClick_one();
  device.now += later - 1000;
  const { record } = await openLottery();
  expect(record.getGotIds()).toHaveLength(isNew ? 0 : 1);
});

test('prizes that run out during a draw stay until the result has been seen', async () => {
  const { machine, record, step } = await openLottery();
  machine.onClick_one();
  const shown = record.getItems();
  device.now += 8 * HOUR;
  step(6);
  expect([record.getItems(), record.getGotIds().length]).toEqual([shown, 1]);
  step(2);
  expect(record.getGotIds()).toEqual([]);
});

const eleven = JSON.stringify({ lastDate: 1e15, items: Array(11).fill({ type: 2, count: 1 }), getIds: [] });

test.each([eleven, '{', '[]', '{"lastDate":1e15,"items":[null]}', '{"items":[{"type":1,"count":1}],"getIds":[1]}'])(
  'a record such as %s gives new prizes',
  async (text) => {
    device.texts.set('Lottery_data', text);
    const { record, buttons } = await openLottery();
    expect(record.getItems()).toHaveLength(10);
    expect(buttons()).toEqual([true, true]);
  },
);
