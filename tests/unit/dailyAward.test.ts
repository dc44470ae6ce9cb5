import { beforeEach, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

const HOUR = 60 * 60 * 1000;

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

test('the free award comes once each calendar day: energy, diamonds, gold, then a rest', async () => {
  const { director, node } = await newRun(device);
  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  const { DailyAwardBox } = await import('../../src/game/daily/DailyAwardBox');
  const { dailyAwardBox } = await import('../../src/scenes/daily/dailyAwardBox');
  const owned = () => [
    CombieGameData.Instance.getEnergy(),
    GoldData.Instance.GetDiamondNum(),
    GoldData.Instance.GetGoldNum(),
  ];
  const [energy, diamonds, gold] = owned();
  device.now = new Date(2024, 4, 20, 23, 59).getTime();
  const totals = [0, 1, 2, 3, 4].map(() => {
    for (const isFirst of [true, false]) {
      const made = dailyAwardBox();
      const box = made.getComponent(DailyAwardBox)!;
      director.run(node('scene', {}, made));
      director.step(0.1);
      expect([box.videoBtn.active, box.closeBtn.active]).toEqual([isFirst, !isFirst]);
      box.onClick_video();
      box.onClick_video();
    }
    device.now += 24 * HOUR;
    return owned();
  });
  expect(totals).toEqual([
    [energy + 20, diamonds, gold],
    [energy + 20, diamonds + 20, gold],
    [energy + 20, diamonds + 20, gold + 20],
    [energy + 20, diamonds + 20, gold + 20],
    [energy + 40, diamonds + 20, gold + 20],
  ]);
});

test.each([
  ['too early', 3, 24.5, { isOpen: false, marks: 3, next: 4 }],
  ['in time', 3, 25, { isOpen: true, marks: 3, next: 4 }],
  ['too late', 3, 48, { isOpen: true, marks: 0, next: 1 }],
  ['after the clock was set back', 3, -5, { isOpen: true, marks: 3, next: 4 }],
  ['in time after the last day', 8, 30, { isOpen: true, marks: 0, next: 1 }],
])('the check-in strip, opened %s: after %d claims and %d hours', async (_, claims, hours, expected) => {
  const { director, node } = await newRun(device);
  const { SevenrewardPageUI } = await import('../../src/game/daily/SevenrewardPageUI');
  const open = () => {
    const ticks = [1, 2, 3, 4, 5, 6, 7, 8].map((day) => node(String(day), { opacity: 0 }));
    const page = new SevenrewardPageUI();
    Object.assign(page, { tickNode: node('ticks', {}, ...ticks), getBtn: node('get'), ADBtn: node('ad') });
    director.run(node('scene', {}, page, page.tickNode, page.getBtn, page.ADBtn));
    page.ShowPage();
    const marks = ticks.filter(({ opacity }) => opacity === 255).length;
    return { page, shown: { isOpen: page.getBtn.active && page.ADBtn.active, marks, next: page.rewardDay } };
  };
  const { page } = open();
  for (let claim = 0; claim < claims; claim++) page.GetBtnClick();
  device.now += hours * HOUR;
  expect(open().shown).toEqual(expected);
});
