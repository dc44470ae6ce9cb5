import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const taskData = async () => (await import('../../src/game/DataMgr/TaskData')).TaskData.Instance;
const lockData = async () => (await import('../../src/game/DataMgr/LockData')).LockData.Instance;
const goldData = async () => (await import('../../src/game/DataMgr/GoldData')).GoldData.Instance;
const dataManager = async () => (await import('../../src/game/DataMgr/DataManager')).DataManager.Instance;
const gameData = async () => (await import('../../src/game/GameData')).GameData.Instance;

describe('story', () => {
  test('tasks are finished in any order, once each, and survive a restart', async () => {
    await newRun(device);
    let tasks = await taskData();
    expect([tasks.GetTaskID(), tasks.GetNowTaskPrice(), tasks.GetSceneName()]).toEqual([1, [3], 'story1']);
    for (const task of [1, 2, 4, 4]) tasks.SetTaskFinish(task);
    expect([tasks.GetTaskID(), tasks.GetTaskShowNum(3), tasks.GetNowTaskPrice()]).toEqual([3, [3, 4, 5], [1, 1]]);
    await newRun(device);
    tasks = await taskData();
    expect(tasks.TaskFinishArray).toEqual([1, 2, 4]);
    expect([tasks.GetStoryFinishValue(), tasks.GetTalkArray(1)?.length, tasks.GetTalkArray(7)]).toEqual([
      5,
      5,
      undefined,
    ]);
  });

  test.each([
    [1, 56, 'story2'],
    [3, 60, 'story4'],
    [7, 111, 'story7'],
  ])('the end of chapter %i leaves nothing to trip over and loses nothing', async (chapter, beyond, next) => {
    device.store.setItem('StoryID', String(chapter));
    await newRun(device);
    const tasks = await taskData();
    const all = Array.from({ length: tasks.GetTotalTask()! }, (_, index) => index + 1);
    expect(Object.keys(tasks.taskJson)).toHaveLength(all.length);
    for (const task of all.slice(0, -1)) tasks.SetTaskFinish(task);
    tasks.SetStory();
    // From here through the final show: the next chapter's number, the old chapter's table and list.
    tasks.SetTaskFinish(all.length);
    tasks.SetTaskFinish(all.length);
    expect([tasks.GetNowTaskPrice(), tasks.CheckHaveFullStar()]).toEqual([[], false]);
    expect([tasks.GetTaskShowNum(beyond + 99), tasks.GetTalkArray(beyond + 99)]).toEqual([[], undefined]);
    tasks.RefreshTaskData();
    expect([tasks.GetSceneName(), tasks.GetFinishTaskArray(chapter)]).toEqual([next, all]);
    expect(tasks.GetTaskID()).toBe(chapter === 7 ? 0 : 1);
    await newRun(device);
    expect((await taskData()).GetTaskID()).toBe(chapter === 7 ? 0 : 1);
  });

  test('a re-choose scene shows another chapter and keeps the progress', async () => {
    device.store.setItem('StoryID', '3');
    await newRun(device);
    const tasks = await taskData();
    tasks.ResetTaskJson(1);
    expect([tasks.GetTaskInfo(55).price, tasks.GetSceneName()]).toEqual([3, 'story3']);
    tasks.ResetTaskJson(8);
    tasks.ResetTaskJson(tasks.cStoryID);
    expect(tasks.GetTaskInfo(1).price).toBe(10);
  });

  test('the hint needs more stars than a task costs', async () => {
    device.store.setItem('StoryID', '2');
    device.store.setItem('FinishStoryTask2', '[1]');
    device.store.setItem('CombieGame_data', '{"startCount":1}');
    await newRun(device);
    const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
    expect((await taskData()).CheckHaveFullStar()).toBe(false);
    CombieGameData.Instance.setStarCount(1);
    expect((await taskData()).CheckHaveFullStar()).toBe(true);
  });
});

describe('options and money', () => {
  test('an opened option stays open', async () => {
    await newRun(device);
    (await lockData()).AddLockStr('1_29_2');
    (await lockData()).SetUnLockEarringAD(3, 9);
    for (const option of [2, 4, 5, 6, 8, 9]) (await lockData()).SetUnLockNecklaceGoldAD(1, option);
    await newRun(device);
    const locks = await lockData();
    expect([locks.GetLockArray('1_29'), locks.GetGoldArray('1_16'), locks.GetLockArray('1_52')]).toEqual([
      [3],
      [1],
      [0],
    ]);
    locks.AddLockStr('1_29_3');
    expect(locks.GetLockArray('1_29')).toEqual([0]);
    expect(locks.GetEarringADLock(3)).toEqual([5, 6, 10, 11, 13, 17, 18, 19]);
    expect(locks.GetEarringADLock(2)).toContain(9);
    expect(locks.GetNecklaceGoldLock(1)).toEqual([0]);
  });

  test('money is stored with each change; who has spent all begins anew', async () => {
    await newRun(device);
    (await goldData()).SetGoldNum(90);
    (await goldData()).SetDiamondNum(-3);
    expect((await goldData()).GetDiamondNum()).toBe(0);
    await newRun(device);
    expect([(await goldData()).GetGoldNum(), (await goldData()).GetDiamondNum()]).toEqual([100, 3]);
  });
});

describe('stored texts', () => {
  test('unreadable ones are set aside, and the game starts without them', async () => {
    const broken = { data_playerdata: '{"gold":', data_unlockdata: '[1]', FinishStoryTask1: '[1,"a"]', StoryID: '"x"' };
    for (const [key, text] of Object.entries(broken)) device.store.setItem(key, text);
    await newRun(device);
    (await dataManager()).init();
    expect([(await dataManager()).getSignDays(), (await taskData()).GetTaskID()]).toEqual([0, 1]);
    for (const [key, text] of Object.entries(broken)) expect(device.texts.get(`${key}_unreadable`)).toBe(text);
  });

  test('a chapter that does not exist is the nearest one', async () => {
    device.store.setItem('StoryID', '-3');
    device.store.setItem('LastStoryID', '99');
    await newRun(device);
    const tasks = await taskData();
    expect([tasks.cStoryID, tasks.LastStoryID, tasks.GetSceneName(), tasks.GetTaskID()]).toEqual([1, 8, 'story1', 1]);
  });

  test('after the last task of a chapter the next one begins, also when the game was closed in between', async () => {
    device.store.setItem('FinishStoryTask1', JSON.stringify(Array.from({ length: 55 }, (_, i) => i + 1)));
    await newRun(device);
    expect((await taskData()).cStoryID).toBe(2);
  });

  test('a final show is played only where the tasks of its chapter are there', async () => {
    const tasks = JSON.stringify(Array.from({ length: 55 }, (_, i) => i + 1));
    const stored = [
      { StoryID: '2', FinishStoryTask1: tasks },
      { StoryID: '2', FinishStoryTask1: tasks.slice(0, 20) },
      { StoryID: '1', FinishStoryTask1: '[1,2]' },
    ];
    const opened: unknown[] = [];
    for (const texts of stored) {
      device = new Device();
      for (const [key, text] of Object.entries({ ShowOwed: '1', ...texts })) device.store.setItem(key, text);
      await newRun(device);
      const story = await taskData();
      opened.push([story.isShowOwed, story.GetSceneName()]);
    }
    expect(opened).toEqual([
      [true, 'story1'],
      [false, 'story2'],
      [false, 'story1'],
    ]);
  });

  test('nothing is counted below its beginning', async () => {
    const stored = {
      ...{ GameLevel: '-3', BlockLevel: '-2', BlockTimes: '-1', activity_apple_count: '-5' },
      GridGame_data: '{"heartCount":-4,"toolCountArr":[-1,2,3,4]}',
      CombieGame_data: '{"level":-2,"ex":-7}',
    };
    for (const [key, text] of Object.entries(stored)) device.store.setItem(key, text);
    await newRun(device);
    const { ActivityData } = await import('../../src/game/DataMgr/ActivityData');
    const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
    const { GamePersonData } = await import('../../src/game/DataMgr/GamePersonData');
    const { GridGameData } = await import('../../src/game/gridGame/GridGameData');
    const [profile, merge, grid] = [GamePersonData.Instance, CombieGameData.Instance, GridGameData.Instance];
    expect([profile.GetGameLevel(), profile.GetBlockLevel(), profile.GetBlockTimes()]).toEqual([1, 0, 0]);
    expect([merge.getLevel(), merge.getEx(), ActivityData.Instance.getAppleCount()]).toEqual([1, 0, 0]);
    expect([grid.getHeartCount(), grid.getToolCount(1), grid.getToolCount(2)]).toEqual([0, 0, 2]);
  });

  test('only finite numbers count', async () => {
    device.store.setItem('activity_apple_count', '1e999');
    device.store.setItem('CombieGame_data', '{"ex":1e999,"combieCount":4,"storeItemBuyCount":[1e999]}');
    await newRun(device);
    const { ActivityData } = await import('../../src/game/DataMgr/ActivityData');
    const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
    const merge = CombieGameData.Instance;
    const counts = [merge.getEx(), merge.getCombieCount(), merge.getStoreItemBuyCount(1)];
    expect([ActivityData.Instance.getAppleCount(), ...counts]).toEqual([0, 0, 4, 0]);
  });

  test('energy of which nobody knows since when it grows back begins to, once', async () => {
    device.store.setItem('CombieGame_data', '{"energyCount":50}');
    const energyAfter = async (seconds: number) => {
      await newRun(device);
      const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
      const { regenerateEnergy } = await import('../../src/game/combieGame/rules/energy');
      const record = CombieGameData.Instance;
      device.now += seconds * 1000;
      regenerateEnergy();
      return record.getEnergy();
    };
    expect([await energyAfter(100), await energyAfter(100)]).toEqual([50, 51]);
  });

  test("a home's choices are its own, also where those of the person were stored with them", async () => {
    device.store.setItem('Story1HouseData', '{"16":2,"29":3,"999":1}');
    await newRun(device);
    const { choiceTasks, storedChoices } = await import('../../src/game/chapter/choices');
    const [home, person] = [choiceTasks(1, 'House'), choiceTasks(1, 'Dress')];
    const stored = storedChoices(1, 'House');
    expect(Object.keys(stored).map(Number)).toEqual(home);
    expect(person.filter((task) => task in stored)).toEqual([]);
  });

  test('a record keeps what is right in it, and what it does not know', async () => {
    device.store.setItem('some', '{"count":7,"list":{},"short":[8],"free":[],"later":"kept"}');
    await newRun(device);
    const { StoredRecord } = await import('../../src/common/StoredRecord');
    const record = new StoredRecord('some', { count: 0, list: [1], short: [3, 3], free: [] as number[], added: 'new' });
    record.save();
    expect(JSON.parse(device.texts.get('some')!)).toEqual({
      count: 7,
      list: [1],
      short: [3, 3],
      free: [],
      added: 'new',
      later: 'kept',
    });
    expect(device.texts.get('some_unreadable')).toContain('"list":{}');
  });
});

describe('days', () => {
  /** Starts the game at a time and tells whether the day's claims were cleared. */
  const startAt = async (...time: [number, number, number, number, number?]) => {
    device.now = new Date(...time).getTime();
    await newRun(device);
    const data = await dataManager();
    data.init();
    const isNewDay = !data.gotSignItem(1);
    data.setSignItemGot(1);
    return isNewDay;
  };

  test('begin at midnight, also when the clocks are changed', async () => {
    vi.stubEnv('TZ', 'Europe/Berlin');
    expect(await startAt(2024, 2, 30, 23, 55)).toBe(true);
    expect(await startAt(2024, 2, 30, 23, 59)).toBe(false);
    expect(await startAt(2024, 2, 31, 0, 5)).toBe(true);
    // The day before had 23 hours.
    expect(await startAt(2024, 3, 1, 0, 5)).toBe(true);
    vi.unstubAllEnvs();
  });

  test('eight sign-ins make a cycle, whatever days were missed', async () => {
    const paid: number[] = [];
    for (const day of [1, 2, 3, 7, 8, 9, 10, 11, 12, 20]) {
      await startAt(2024, 4, day, 9);
      const data = await dataManager();
      expect(data.isSignedToday()).toBe(false);
      paid.push(data.signIn());
      await startAt(2024, 4, day, 21);
      expect((await dataManager()).isSignedToday()).toBe(true);
    }
    expect(paid).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 1, 2]);
  });

  test('a player from before the guides had versions does not get them again', async () => {
    device.store.setItem('data_playerdata', '{"signDays":2}');
    device.store.setItem('CombieGame_data', '{"guideProgress":3}');
    await startAt(2024, 4, 1, 9);
    expect([(await dataManager()).isGuideEnd(), device.texts.get('GameInit')]).toEqual([true, '1']);
  });
});

describe('a clock that was set back', () => {
  const HOUR = 60 * 60 * 1000;

  test('keeps no interstitial away', async () => {
    await newRun(device);
    const { AdsManager } = await import('../../src/common/AdsManager');
    const showInterstitialAD = vi.fn();
    AdsManager.Instance = { showInterstitialAD } as never;
    const game = await gameData();
    game.Init({ interstitial_point: '100', interstitial_time: '60' });
    const passed = [0, 30_000, 31_000, -72 * HOUR, 30_000].map((time) => {
      device.now += time;
      game.ShowInterstitialAD(1);
      return showInterstitialAD.mock.calls.length;
    });
    expect(passed).toEqual([1, 1, 2, 3, 3]);
  });

  test('makes nobody wait longer than usual', async () => {
    await newRun(device);
    const later = device.now + 72 * HOUR;
    const times = ['energyTime', 'lastInfinityDate', 'lastStoreItemDate', 'lastStoreDailyDate', 'lastShareTime'];
    const begun = Object.fromEntries([...times, 'diamondEnergyDate'].map((time) => [time, later]));
    device.store.setItem(
      'CombieGame_data',
      JSON.stringify({ energyCount: 50, infinityTime: 60, diamondEnergyCount: 2, storeItemIdArr: [1], ...begun }),
    );
    device.store.setItem('GridGame_data', JSON.stringify({ infinityTime: 60, lastInfinityDate: later }));
    device.store.setItem('turnTable_date', String(later));
    device.store.setItem('choosefriendTime', String(later));
    const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
    const { GridGameData } = await import('../../src/game/gridGame/GridGameData');
    const { TurnTableData } = await import('../../src/game/daily/TurnTableData');
    const { GamePersonData } = await import('../../src/game/DataMgr/GamePersonData');
    const { regenerateEnergy, unlimitedEnergyLeft } = await import('../../src/game/combieGame/rules/energy');
    const { dailyGoodsLeft, offersLeft } = await import('../../src/game/combieGame/rules/shop');
    const record = CombieGameData.Instance;
    const look = () => [
      regenerateEnergy(),
      unlimitedEnergyLeft(),
      GridGameData.Instance.getInfinityDate() - device.now,
      offersLeft() / HOUR,
      dailyGoodsLeft() / HOUR,
      record.getShareRemainSeconds() / 3600,
      record.getDiamondEnergyPrice(),
      TurnTableData.Instance.getRemainTime() / 3600,
      (GamePersonData.Instance.GetFriendTime()! - device.now) / HOUR,
    ];
    expect(look()).toEqual([0, 60, 0, 24, 24, 24, 40, 8, 0]);
    // Time goes on from there, also for the next start.
    device.now += HOUR;
    expect(look()).toEqual([20, 0, -HOUR, 23, 23, 23, 40, 7, -1]);
    device.now += 23 * HOUR;
    expect(look()).toEqual([30, 0, -24 * HOUR, 0, 0, 0, 10, 0, -24]);
  });
});

describe('remote configuration', () => {
  test('an answer turns features on and off', async () => {
    await newRun(device);
    const game = await gameData();
    const config = game.GetCopConfig();
    expect([config.gxhdPr, config.isshowTaskReward, config.isshowRotbtn]).toEqual([100, true, false]);
    game.Init({ show_share: '1', show_desk: 'true', isshowagetip: '0', isshowworktip: '', gxhd_interval: '30s' });
    expect([config.ShowShare, config.ShowDesk, config.isshowagetip, config.isshowworktip]).toEqual([
      true,
      false,
      false,
      true,
    ]);
    expect([config.gxhdInterval, config.gxhdPr, config.isshowTaskReward, config.isshowRotbtn]).toEqual([
      30,
      0,
      false,
      true,
    ]);
  });

  test('draws pass below the served percentage, and features beyond the list always', async () => {
    await newRun(device);
    const game = await gameData();
    expect(game.GetisShowReward(1)).toBe(true);
    game.Init({ rewardad_point: '100;0;50;' });
    game.Init({ rewardad_point: '0' });
    const passes = () => [1, 2, 3, 4, 5, 6].map((gate) => game.GetisShowReward(gate));
    expect(passes()).toEqual([true, false, true, false, false, true]);
    device.random = 0.999;
    expect(passes()).toEqual([true, false, false, false, false, true]);
  });
});
