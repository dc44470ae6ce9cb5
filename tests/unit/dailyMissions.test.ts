import { beforeEach, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

const DAY = 24 * 60 * 60 * 1000;
const SIX = [1, 2, 3, 4, 5, 6];

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** The game's state after a start; some items lie on the merge board. */
async function start(items: string[] = []) {
  if (items.length) {
    const combieItems = items.map((id) => ({ id, type: 1, lastTime: 0, produceCount: 0 }));
    device.texts.set('CombieGame_data', JSON.stringify({ isInit: true, level: 6, combieItems }));
  }
  const run = await newRun(device);
  const game = {
    ...(await import('../../src/game/DataMgr/ConfigManager')),
    ...(await import('../../src/game/DataMgr/DataManager')),
    ...(await import('../../src/game/combieGame/CombieGameData')),
    ...(await import('../../src/game/daily/DailyMissionData')),
  };
  await game.ConfigManager.Instance.initConfigs();
  game.DataManager.Instance.init();
  const missions = game.DailyMissionData.Instance;
  const wanted = () => SIX.map((mission) => missions.getMissionItem(mission));
  const paid = () => SIX.map((mission) => missions.getAwardItem(mission));
  return { ...run, ...game, missions, wanted, paid, board: game.CombieGameData.Instance };
}

const boxes = (...numbers: number[]) => numbers.map((number) => `boxdrop${number}_lv1`);
const common = (one: string[], other: string[]) => one.filter((id) => other.includes(id));

test('a day brings six other items and other boxes than the day before; only the first day has fixed ones', async () => {
  device.random = 0.4;
  const first = await start();
  expect(first.paid()).toEqual(boxes(4, 4, 4, 9, 2, 9));
  for (const mission of SIX) first.missions.setMissionGot(mission);
  first.missions.setDiamondAwardGot();
  const [items, awards] = [first.wanted(), first.paid()];
  const again = await start();
  expect([again.wanted(), again.missions.countGot()]).toEqual([items, 6]);
  device.now += DAY;
  const next = await start();
  expect(new Set(next.wanted()).size).toBe(6);
  expect([common(next.wanted(), items), common(next.paid(), awards)]).toEqual([[], []]);
  expect([next.missions.countGot(), next.missions.isDiamondAwardGot()]).toEqual([0, false]);
});

test('a player who comes back to an older game gets the first day once', async () => {
  await start();
  device.texts.delete('data_dailyMission');
  device.now += DAY;
  const { paid } = await start();
  expect(paid()).toEqual(boxes(4, 4, 4, 9, 2, 9));
});

test('a refresh leaves what is done', async () => {
  const { missions, wanted, paid } = await start();
  for (const mission of [2, 5]) missions.setMissionGot(mission);
  const before = [wanted(), paid()];
  missions.buildMissionItems(true);
  const kept = (now: string[], old: string[]) => SIX.filter((mission) => now[mission - 1] === old[mission - 1]);
  expect([kept(wanted(), before[0]), kept(paid(), before[1])]).toEqual([
    [2, 5],
    [2, 5],
  ]);
});

test.each([
  ['no record', '{"missionArr":'],
  ['lists of another kind', '{"firstMission":1,"missionArr":[1,2],"awardArr":"x","awardGotArr":null}'],
  ['too short lists', '{"firstMission":1,"missionArr":["sdrop1_lv3"],"awardArr":[]}'],
])('a stored text that is %s does no harm', async (_, text) => {
  device.texts.set('data_dailyMission', text);
  const { wanted, paid, missions } = await start();
  expect(new Set(wanted()).size).toBe(6);
  expect(paid().every((id) => /^boxdrop\d+_lv1$/.test(id))).toBe(true);
  expect(missions.countGot()).toBe(0);
});

test('with too few items to choose from a mission stays as it is', async () => {
  const { missions, wanted } = await start();
  const { CombieConfData } = await import('../../src/game/combieGame/CombieConfData');
  const old = wanted();
  CombieConfData.Instance.parseDailyMission({ 1: { name: 'sdrop5_lv9' }, 2: { name: old[0] } });
  missions.buildMissionItems();
  expect(wanted()).toEqual(['sdrop5_lv9', ...old.slice(1)]);
});

/** The page over an empty scene. */
async function open(items: string[]) {
  const game = await start(items);
  const { bundles, director, node } = game;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  const { dailyMissionBox } = await import('../../src/scenes/daily/dailyMissionBox');
  const { AdsManager } = await import('../../src/common/AdsManager');
  const { DailyMissionBox } = await import('../../src/game/daily/DailyMissionBox');
  const ads = new AdsManager();
  const scene = node('scene', {}, node('ads', {}, ads));
  director.run(scene);
  const reopen = () => scene.add(dailyMissionBox()).findComponent(DailyMissionBox)!;
  const page = reopen();
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.1) director.step(0.1);
  };
  step(1);
  const press = (mission: number) => page.onClick_award({ data: String(mission) } as never);
  const order = () => page.svContent.children.map(({ name }) => Number(name)).join('');
  return { ...game, ads, page, reopen, step, press, order };
}

test('an item is traded once, and only while it is there; all six open the chest, once', async () => {
  const { missions, wanted } = await start();
  missions.buildMissionItems();
  const items = wanted();
  const { page, board, press, order, step, ...game } = await open([items[2], items[4]]);
  const queue = () => {
    const all: string[] = [];
    for (let id = board.getLevelAward(true); id; id = board.getLevelAward(true)) all.push(id);
    return all;
  };
  expect(order()).toBe('531246');
  press(3);
  press(3);
  press(1);
  expect([order(), queue()]).toEqual(['512346', [game.paid()[2]]]);
  // It went into another item while the page was open.
  board.deleteItemById(items[4]);
  press(5);
  expect([order(), queue(), page.progressTxt.text]).toEqual(['123456', [], '1/6']);
  page.onClick_diamondAward();
  for (const mission of SIX) game.missions.setMissionGot(mission);
  const taken = queue();
  page.onClick_diamondAward();
  page.onClick_diamondAward();
  expect([taken, queue()]).toEqual([[], boxes(10)]);
  step(1);
});

test('a video that ends after the page was closed and opened again brings and shows other missions', async () => {
  const { ads, page, step, wanted, reopen } = await open([]);
  const old = wanted();
  const rewards: (() => void)[] = [];
  ads.playAd = (_, onSeen) => void rewards.push(onSeen!);
  page.onClick_refresh();
  page.node.destroy();
  const { rows } = reopen();
  step(1);
  rewards[0]();
  expect(common(wanted(), old)).toEqual([]);
  expect(rows.map(({ missionIcon }) => missionIcon.picture)).toEqual(wanted());
});

test('the open page goes on to the new day; with all missions done it offers no video', async () => {
  const { missions, page, step, wanted, paid } = await open([]);
  const old = wanted();
  for (const mission of SIX) missions.setMissionGot(mission);
  page.refreshProgress();
  page.onClick_diamondAward();
  const shown = () => [page.refreshOffer, page.awardDiamonBtn, page.takenMark].map(({ active }) => active);
  expect(shown()).toEqual([false, false, true]);
  device.now += DAY;
  step(1);
  expect([shown(), page.progressTxt.text, common(wanted(), old)]).toEqual([[true, true, false], '0/6', []]);
  const icons = page.rows.map(({ missionIcon, awardIcon }) => [missionIcon.picture, awardIcon.picture]);
  expect(icons).toEqual(wanted().map((item, i) => [item, paid()[i]]));
  // A clock that is set back brings no other missions, and the next day does.
  const today = wanted();
  device.now -= 3 * DAY;
  step(1);
  expect(wanted()).toEqual(today);
  device.now += DAY;
  step(1);
  expect(common(wanted(), today)).toEqual([]);
});
