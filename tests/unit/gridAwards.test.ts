import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  device.texts.set('GameLevel', '8');
});

/** The awards of the block puzzle over an empty scene. Videos wait until the test ends them. */
async function openAwards({ apples = 0 } = {}) {
  const run = await newRun(device);
  const { bundles, director, node } = run;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const game = {
    ...(await import('../../src/common/AdsManager')),
    ...(await import('../../src/game/DataMgr/GoldData')),
    ...(await import('../../src/game/gridGame/GridGameData')),
    ...(await import('../../src/game/DataMgr/GamePersonData')),
  };
  await (await import('../../src/game/DataMgr/ConfigManager')).ConfigManager.Instance.initConfigs();
  const videos: (() => void)[] = [];
  game.AdsManager.Instance = { playAd: (_: string, seen = () => {}) => videos.push(seen) } as never;
  const { levelAwards } = await import('../../src/scenes/gridGame/awards');
  const { currencyBar } = await import('../../src/scenes/parts/currencyBar');
  const gridGame = { getAppleCount: () => apples, cancelTool: vi.fn(), refreshTool: vi.fn() };
  const [info, bow, hammer] = [currencyBar(), node('bow'), node('hammer')];
  const { succPage, activityBox, page } = levelAwards({ gridGame: gridGame as never, info, bow, hammer });
  const onNextLevel = vi.fn();
  Object.assign(succPage, { endRecording: () => {}, onNextLevel });
  director.run(node('scene', {}, bow, hammer, page, info));
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05) {
      director.step(0.05);
      device.now += 50;
    }
  };
  step(0.1);
  return {
    ...run,
    succPage,
    activityBox,
    onNextLevel,
    refreshTool: gridGame.refreshTool,
    videos,
    step,
    record: game.GridGameData.Instance,
    leave: () => director.run(node('elsewhere')),
    /** What has been won, over what a new player has, and the level that comes next. */
    won: () => ({
      gold: game.GoldData.Instance.GetGoldNum() - 10,
      diamonds: game.GoldData.Instance.GetDiamondNum() - 3,
      level: game.GamePersonData.Instance.GetGameLevel(),
    }),
  };
}

test.each([
  [75, 1.5],
  [45.1, 1.5],
  [45, 2],
  [0.1, 2],
  [0, 3],
  [-44.9, 3],
  [-45, 1.5],
  [-75, 1.5],
])('the pointer at %d gives x%d', async (angle, factor) => {
  const { succPage } = await openAwards();
  succPage.PointerAngle = angle;
  expect(succPage.getAwardPercent()).toBe(factor);
});

describe('a won level', () => {
  const plain = { gold: 30, diamonds: 4, level: 9 };
  const tripled = { gold: 90, diamonds: 12, level: 9 };

  test.each([
    ['with the button pressed twice', ['take', 'take'], plain],
    ['by two videos', ['video', 'video', 'seen 0', 'seen 1'], tripled],
    ['by the button, before the video has ended', ['video', 'take', 'seen 0'], plain],
    ['by a video, with the button pressed after it', ['video', 'seen 0', 'take'], tripled],
    ['by a video that ends when the scene has gone', ['video', 'leave', 'seen 0'], tripled],
    ['also if it is reported twice', ['win', 'take', 'win', 'take'], plain],
  ])('pays once %s', async (_, acts, expected) => {
    const { succPage, videos, step, leave, won, onNextLevel } = await openAwards();
    succPage.showSuccPage(8);
    step(5);
    for (const act of acts) {
      if (act === 'win') succPage.showSuccPage(8);
      if (act === 'take') succPage.onClick_awardBtn();
      if (act === 'video') succPage.onClick_videoAwardBtn();
      if (act === 'leave') leave();
      succPage.PointerAngle = -20;
      if (act.startsWith('seen')) videos[Number(act.at(-1))]();
    }
    expect(won()).toEqual(expected);
    step(4);
    expect(onNextLevel.mock.calls).toEqual(acts.includes('leave') ? [] : [[9]]);
  });

  test('can be collected before the wheel has opened, which then stays away', async () => {
    const { succPage, videos, step, won } = await openAwards();
    succPage.showSuccPage(8);
    step(2.5);
    succPage.onClick_videoAwardBtn();
    videos[0]();
    step(2);
    expect([won().gold, succPage.succPage.find('end/awardBtn')!.active]).toEqual([45, false]);
  });

  test('pays once to a player who taps through all that is shown', async () => {
    device.texts.set('activity_apple_count', '2');
    const { succPage, record, step, won, onNextLevel } = await openAwards({ apples: 2 });
    const { tap } = await import('../press');
    const [page, button] = [succPage.succPage, succPage.succPage.find('end/awardBtn')!];
    succPage.showSuccPage(8);
    for (let taps = 0; taps < 60 && !onNextLevel.mock.calls.length; taps++) {
      tap(button.isLive ? button : page);
      step(0.05);
    }
    expect([won(), record.getInfinityTime(), onNextLevel.mock.calls]).toEqual([plain, 600, [[9]]]);
  });

  test.each([
    ['pays when the player comes back', '8', plain],
    ['pays nothing when the level was skipped meanwhile', '9', { gold: 0, diamonds: 0, level: 9 }],
  ])('whose award was not taken %s', async (_, level, expected) => {
    (await openAwards()).succPage.showSuccPage(8);
    device.texts.set('GameLevel', level);
    expect((await openAwards()).won()).toEqual(expected);
    expect((await openAwards()).won()).toEqual(expected);
  });
});

describe('apples', () => {
  const mission = (id: number, held: number) => {
    device.texts.set('activity_mission_id', String(id));
    device.texts.set('activity_apple_count', String(held));
  };
  const stored = () => ['activity_mission_id', 'activity_apple_count'].map((key) => Number(device.texts.get(key)));

  test.each([
    // Mission, held, collected; mission and apples afterwards; what the bar shows at the end; diamonds, bows, hammers
    { from: [0, 0], apples: 2, to: [0, 2], bar: '2/3', gains: [0, 0, 0] },
    // Enough for the second mission too, which waits for the next level
    { from: [0, 2], apples: 7, to: [1, 6], bar: '6/5', gains: [0, 0, 0] },
    { from: [1, 6], apples: 1, to: [2, 2], bar: '2/3', gains: [5, 0, 0] },
    { from: [2, 2], apples: 1, to: [3, 0], bar: '0/3', gains: [0, 1, 0] },
    { from: [3, 0], apples: 3, to: [4, 0], bar: '0/6', gains: [0, 0, 1] },
    // The last one: nothing comes after it
    { from: [5, 1], apples: 4, to: [6, 2], bar: '3/3', gains: [0, 1, 0] },
    { from: [6, 2], apples: 4, to: [6, 2], bar: '', gains: [0, 0, 0] },
  ])('mission and apples $from with $apples more become $to', async ({ from: [id, held], apples, to, bar, gains }) => {
    mission(id, held);
    const { succPage, record, step, won } = await openAwards({ apples });
    succPage.showSuccPage(8);
    // Counted at once, whatever is shown.
    const gained = [won().diamonds, record.getToolCount(2) - 3, record.getToolCount(1) - 3];
    expect([stored(), gained]).toEqual([to, gains]);
    step(9);
    expect([stored(), succPage.applePage.progressTxt.text, succPage.succPage.active]).toEqual([to, bar, true]);
  });

  test.each([
    ['when they land', 0],
    ['when the player leaves the scene before', 1],
    ['when the game was closed before', 2],
  ])('unlimited hearts begin %s, and once', async (_, way) => {
    mission(0, 2);
    const { succPage, record, step, leave } = await openAwards({ apples: 1 });
    succPage.showSuccPage(8);
    step(3);
    expect(record.getInfinityTime()).toBe(0);
    if (way === 0) step(6);
    if (way === 1) leave();
    if (way === 2) {
      // Beside an old time that nobody has seen end.
      const old = { infinityTime: 600, lastInfinityDate: device.now - 3_600_000 };
      device.texts.set('GridGame_data', JSON.stringify({ ...JSON.parse(device.texts.get('GridGame_data')!), ...old }));
    }
    const { record: later } = await openAwards();
    const left = later.getInfinityDate() + later.getInfinityTime() * 1000 - device.now;
    expect([later.getInfinityTime(), left > 590_000]).toEqual([600, true]);
  });

  test.each([
    { level: 6, id: 0, text: '在关卡6到关卡10之间收集苹果来获得奖励。' },
    { level: 7, id: 0, text: '' },
    { level: 11, id: 0, text: '' },
    { level: 21, id: 5, text: '在关卡21到关卡25之间收集苹果来获得奖励。' },
    { level: 21, id: 6, text: '' },
  ])('are announced where a run begins: level $level, mission $id', async ({ level, id, text }) => {
    mission(id, 1);
    const { activityBox, step } = await openAwards();
    const onStart = vi.fn();
    activityBox.showStartBox = onStart;
    expect(activityBox.showActivityBox(level)).toBe(text !== '');
    expect(activityBox.introTxt.text.replace(/<.*?>/g, '')).toBe(text);
    if (!text) return;
    step(1);
    activityBox.onClick_activityBox();
    activityBox.onClick_activityBox();
    step(1);
    expect(onStart.mock.calls).toEqual([[level]]);
  });
});
