import { beforeEach, expect, test, vi } from 'vitest';
import { Device } from '../newRun';
import { openPages } from '../openPages';

const row = (rewards2: string, showNum: number, talkNum = 0) => ({
  info: '换沙发',
  picname: 'ui_sofa',
  price: '4',
  talkTime: 1,
  rewards1: 'star1',
  rewards2,
  showNum,
  talkNum,
});

const tables: Record<string, object> = {
  'Json/House.json': { 3: row('gold', 3), 5: row('diamand', 1, 1), 100: row('gold', 1) },
  'Json/HouseTxt.json': {
    '5_1': { txt: 'x，坐吧！', show: 'npc1_emo1', hide: '', name: '米雅', namebox: '1', npc: '2,5' },
  },
  'Json/Garden.json': {},
  'Json/GardenTxt.json': {},
};

async function openHouse(finished: number[]) {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const device = new Device();
  const run = await openPages(device, { FinishHouseTask: JSON.stringify(finished) });
  vi.spyOn(run.ResourceManager.Instance, 'loadJson').mockImplementation((path, onLoaded) =>
    onLoaded(tables[path] as never),
  );
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  const { HouseData } = await import('../../src/game/House/HouseData');
  const { HouseIconMgr } = await import('../../src/game/House/HouseIconMgr');
  const { taskIcons } = await import('../../src/scenes/parts/iconBar');
  const bar = new HouseIconMgr();
  run.find('TopInfo')!.parent!.add(taskIcons(bar, { 3: { x: -150, y: 0 }, 5: { x: 150, y: 0 } }), 0);
  run.step(0.1);
  return { ...run, device, bar, house: HouseData.Instance, merge: CombieGameData.Instance };
}

beforeEach(() => {
  vi.restoreAllMocks();
});

test('the house offers its open tasks, takes their price, pays and talks, whether or not there are lines', async () => {
  const { bar, device, events, find, house, isShown, merge, pages, press, step, textOf, GoldData } = await openHouse([
    1, 2, 4,
  ]);
  const log: unknown[] = [];
  events.on('onTaskTalkEnd', (task) => log.push(task));
  events.on('onPlayNpcAnim', (person, clips) => clips.length && log.push([person, ...clips]));
  merge.setStarCount(8 - merge.getStarCount());
  const [ex, gold, diamonds] = [merge.getEx(), GoldData.Instance.GetGoldNum(), GoldData.Instance.GetDiamondNum()];

  pages.ShowHouseTaskPage();
  step(1);
  expect(['1', '2', '3'].map((slot) => isShown(`housetaskPage ${slot}`))).toEqual([true, true, false]);
  expect(textOf('housetaskPage percent')).toBe('3%');
  press('housetaskPage beginBtn');
  expect([bar.clickTaskInfo?.orderID, isShown('housetaskPage housetaskPage')]).toEqual([3, false]);
  bar.DiamondBtnClick();
  bar.DiamondBtnClick();
  expect(device.texts.get('FinishHouseTask')).toBe('[1,2,4,3]');
  expect([merge.getStarCount(), merge.getEx(), GoldData.Instance.GetGoldNum()]).toEqual([4, ex + 12, gold + 20]);
  step(4);
  expect(log).toEqual([3]);

  bar.RefreshIcon();
  bar.clickIcon(5);
  bar.DiamondBtnClick();
  step(4);
  expect(textOf('housetalkPage Txtlabel')).toBe('奥莉，坐吧！');
  expect([log, GoldData.Instance.GetDiamondNum()]).toEqual([[3, ['npc', 2, 5]], diamonds + 12]);
  press('housetalkPage clickNode');
  step(2);
  expect([log.at(-1), find('housetalkPage')!.active, house.GetTaskID()]).toEqual([5, false, 6]);
});

test('a finished house offers nothing more, and its garden is counted on its own', async () => {
  const { bar, device, find, house, pages, step } = await openHouse(Array.from({ length: 100 }, (_, i) => i + 1));
  bar.RefreshIcon();
  pages.ShowHouseTaskPage();
  step(1);
  expect(bar.iconNode.children.some(({ active }) => active)).toBe(false);
  expect([find('housetaskPage')!.active, !!find('lastpersontipPage')]).toEqual([false, true]);
  house.ResetTask(false);
  expect([house.GetTaskID(), house.CheckIsEnd(), house.GetStoryFinishValue()]).toEqual([1, false, 0]);
  house.SetTaskFinish(1);
  expect(device.texts.get('FinishGardenTask')).toBe('[1]');
});
