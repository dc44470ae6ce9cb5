import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { type Node, node } from '../../src/engine';
import { Device, newRun } from '../newRun';

const HOUR = 60 * 60 * 1000;

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

afterEach(() => vi.unstubAllGlobals());

interface Setting {
  stored?: Record<string, unknown>;
  served?: Record<string, string>;
  /** Pages that exist, beside those of this file's subject. */
  pages?: string[];
  chapters?: Record<string, () => Node>;
}

/** A story scene with its buttons and the currency bar. */
async function openScene({ stored = {}, served = {}, pages = [], chapters = {} }: Setting = {}) {
  for (const [key, value] of Object.entries(stored)) device.texts.set(key, JSON.stringify(value));
  const run = await newRun(device);
  const { bundles, director, node, ResourceManager, templates } = run;
  ResourceManager.Instance.registerScenes({ blockGame: () => node('blockGame'), ...chapters });
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const game = {
    ...(await import('../../src/common/AdsManager')),
    ...(await import('../../src/game/DataMgr/ConfigManager')),
    ...(await import('../../src/game/DataMgr/DataManager')),
    ...(await import('../../src/game/combieGame/CombieGameData')),
    ...(await import('../../src/game/DataMgr/GoldData')),
    ...(await import('../../src/game/GameData')),
    ...(await import('../../src/game/UI/ChallengeUI')),
    ...(await import('../../src/game/DataMgr/GamePersonData')),
    ...(await import('../../src/game/UI/PageMgr')),
    ...(await import('../../src/game/UI/TopBtnMgr')),
    ...(await import('../../src/game/common/SettingBox')),
    ...(await import('../../src/game/common/ShareBox')),
  };
  await game.ConfigManager.Instance.initConfigs();
  game.DataManager.Instance.init();
  game.GameData.Instance.SetisSupportRecordShare(true);
  game.GameData.Instance.Init(served);
  const { registerTemplates } = await import('../../src/scenes/templates');
  registerTemplates();
  for (const page of pages) templates.register('common', page, () => node(page));
  const { canvasScene } = await import('../../src/scenes/canvas');
  const { currencyBar } = await import('../../src/scenes/parts/currencyBar');
  const { hud } = await import('../../src/scenes/parts/hud');
  const view = node('view');
  const { buttons, photos } = hud({} as never, view);
  director.run(canvasScene('story1', [view], [buttons, currencyBar(), photos]));
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.1) {
      director.step(0.1);
      device.now += 100;
    }
  };
  step(0.1);
  const top = director.scene!.findComponent(game.TopBtnMgr)!;
  const isOpen = (page: string) => !!director.find(`Canvas/UI/${page}`);
  const shown = () =>
    top.groups
      .slice(0, 2)
      .flatMap(({ children }) => children.filter(({ active }) => active))
      .map((b) => b.name);
  return { ...run, ...game, step, top, isOpen, shown };
}

/** The buttons on the left and where they lead. */
const PAGES = {
  signBtn: 'signBox',
  rotBtn: 'dailyPage',
  handBookBtn: 'handbookPage',
  letterBtn: 'letterPage',
  friendBtn: 'choosefriend',
  diamondBtn: 'dailyMissionBox',
};

describe('buttons', () => {
  test('lead only to pages that exist, and show what the player has reached', async () => {
    const served = { show_giftshare: '1', show_privacy: '1', show_videobtn: '1', show_deskBtn: '1' };
    const stored = { CombieGame_data: { level: 6 }, GetLetterPerson: [1], FinishStoryTask1: [1, 2, 3] };
    let scene = await openScene({ served, stored });
    const pages = Object.entries(PAGES).filter(([, page]) => scene.PageMgr.Instance.hasPage(page));
    const right = ['settingBtn', 'catBtn', 'photoBtn', 'videoBtn', 'privacyBtn'];
    expect(scene.shown()).toEqual([...pages.map(([button]) => button), ...right]);
    vi.stubGlobal('wx', {});
    scene = await openScene({ served, stored, pages: Object.values(PAGES) });
    scene.events.emit('onHideDeskBtn', true);
    right.splice(4, 1, 'shareBtn', 'privacyBtn', 'deskBtn');
    expect(scene.shown()).toEqual([...Object.keys(PAGES), ...right]);
    scene.events.emit('onShowTaskBtn', false);
    expect(scene.shown()).toEqual(['catBtn']);
  });

  test('tell of rewards in the handbook, also while the chapter is the last that is built', async () => {
    const chapters = { story1: () => node('story1') };
    const { top } = await openScene({ stored: { FinishStoryTask1: [1] }, chapters });
    expect(top.handbookTip.active).toBe(true);
    device.texts.set('StoryReward1', '[1]');
    top.RefreshHandTip();
    expect(top.handbookTip.active).toBe(false);
  });

  test.each([
    ['none yet', {}, [true, false, '']],
    ['one 10 hours ago', { choosefriendTime: 10 }, [false, true, '14:01']],
    ['one more than a day ago', { choosefriendTime: 25 }, [true, false, '']],
    ['all', { choosefriendTime: 10, chooseFriendArray: [1, 2, 3, 4, 5, 6, 7, 8] }, [false, false, '14:01']],
  ])('tell when the next letter friend can be chosen: %s', async (_, stored, expected) => {
    const hours = (stored as { choosefriendTime?: number }).choosefriendTime;
    const time = hours && { choosefriendTime: device.now - hours * HOUR };
    const { top } = await openScene({ stored: { ...stored, ...time } });
    const label = top.friendTimeLabel;
    expect([top.friendTip.active, label.node.parent!.active, label.text]).toEqual(expected);
  });
});

describe('a recording', () => {
  const commands = () => device.sent.filter(({ cmd }) => cmd === '/c/recorderGameVideo').map(({ data }) => data.action);

  test.each([
    [3, 'videoTip'],
    [4, 'videoPage'],
  ])('of %i seconds opens %s', async (seconds, page) => {
    const { isOpen, step, top } = await openScene();
    top.VideoBtnClick();
    step(seconds + 0.05);
    expect(top.videoLabel.text).toBe(`00:0${seconds}`);
    top.VideoBtnClick();
    expect([isOpen(page), commands()]).toEqual([true, ['start', 'stop']]);
  });

  test('goes on behind a dialogue, ends before the host would end it, and ends with the scene', async () => {
    const { director, events, isOpen, node, step, top } = await openScene();
    top.VideoBtnClick();
    top.node.active = false;
    step(297.5);
    expect(commands()).toEqual(['start']);
    step(1);
    expect([isOpen('videoPage'), commands()]).toEqual([true, ['start', 'stop']]);
    events.emit('onShowTopUI', true);
    top.VideoBtnClick();
    director.run(node('next'));
    expect(commands()).toEqual(['start', 'stop', 'start', 'stop']);
  });
});

test("in the adverts' test mode no button has a video's sign", async () => {
  const { AdsManager, PageMgr, step } = await openScene();
  AdsManager.Instance = { TestAd: true } as never;
  const page = PageMgr.Instance.ShowGiftPage(1)!;
  step(0.1);
  page.find('ADBtn')!.active = true;
  step(0.1);
  expect(page.find('ADBtn/sign')!.opacity).toBe(0);
});

describe('the daily challenge', () => {
  const today = 20240520;

  async function open(stored: Record<string, number>) {
    const scene = await openScene({ stored });
    const load = vi.spyOn(scene.ResourceManager.Instance, 'loadScene').mockReturnValue();
    const arrive = () => load.mock.calls[0][1]?.();
    const videos: (() => void)[] = [];
    scene.AdsManager.Instance = { playAd: (_: string, seen: () => void) => videos.push(seen) } as never;
    const page = scene.PageMgr.Instance.ShowChallengePage()!.getComponent(scene.ChallengeUI)!;
    scene.step(0.1);
    return { ...scene, arrive, load, page, videos, profile: scene.GamePersonData.Instance };
  }

  test.each([
    ['a later day renews it', { BlockDay: 20240420, BlockTimes: 0, BlockLevel: 4 }, [3, 0]],
    ['the same day keeps it', { BlockDay: today, BlockTimes: 1, BlockLevel: 2 }, [1, 2]],
    ['a clock that is set back keeps it', { BlockDay: today + 1, BlockTimes: 0, BlockLevel: 4 }, [0, 4]],
    ['a clock that was years ahead does not shut it', { BlockDay: 20300101, BlockTimes: 0, BlockLevel: 4 }, [3, 0]],
  ])('%s', async (_, stored, expected) => {
    const { profile } = await open(stored);
    expect([profile.GetBlockTimes(), profile.GetBlockLevel()]).toEqual(expected);
  });

  test('takes one try, however often it is pressed, and none before the level is there', async () => {
    const { arrive, load, page, profile } = await open({ BlockDay: today, BlockTimes: 2 });
    page.BeginBtnClick();
    page.BeginBtnClick();
    expect([profile.GetBlockTimes(), load.mock.calls.map(([scene]) => scene)]).toEqual([2, ['blockGame']]);
    arrive();
    expect(profile.GetBlockTimes()).toBe(1);
  });

  test("its banner goes when the level's scene comes", async () => {
    const { director, GameData, node } = await open({ BlockDay: today, BlockTimes: 2 });
    const hide = vi.spyOn(GameData.Instance, 'HideBanner');
    director.run(node('blockGame'));
    expect(hide).toHaveBeenCalled();
  });

  test('without a try it takes a video, which leaves two', async () => {
    const { arrive, load, page, profile, videos } = await open({ BlockDay: today, BlockTimes: 0 });
    page.BeginBtnClick();
    expect([profile.GetBlockTimes(), load.mock.calls.length]).toEqual([0, 0]);
    videos[0]();
    arrive();
    expect([profile.GetBlockTimes(), load.mock.calls.length]).toEqual([2, 1]);
  });

  test('has no fifth level', async () => {
    const { load, page } = await open({ BlockDay: today, BlockTimes: 2, BlockLevel: 4 });
    page.BeginBtnClick();
    expect([page.finishBtn.active, load.mock.calls.length]).toEqual([true, 0]);
  });
});

describe('a gift code', () => {
  const answers: [string, object, [number, number]][] = [
    [
      'gold first',
      {
        code: 1,
        data: [
          { goodsid: 1001, count: '100' },
          { goodsid: 1002, count: 5 },
        ],
      },
      [100, 5],
    ],
    [
      'diamonds first',
      {
        code: '1',
        data: [
          { goodsid: 1002, count: 5 },
          { goodsid: 1001, count: 100 },
        ],
      },
      [100, 5],
    ],
    ['one entry', { code: 1, data: [{ goodsid: 1001, count: 7 }] }, [7, 0]],
    ['refused', { code: 0 }, [0, 0]],
  ];

  test.each(answers)('pays once, also when the box has gone: %s', async (_, answer, paid) => {
    const { GameData, GoldData, PageMgr, SettingBox, step } = await openScene();
    const money = () => [GoldData.Instance.GetGoldNum(), GoldData.Instance.GetDiamondNum()];
    const before = money();
    const box = PageMgr.Instance.ShowSetting()!.getComponent(SettingBox)!;
    step(0.1);
    box.onClick_cdConfirm();
    box.onClick_close();
    step(1);
    expect(box.isValid).toBe(false);
    GameData.Instance.ExcuteconfirmCB(answer);
    GameData.Instance.ExcuteconfirmCB(answer);
    expect(money()).toEqual([before[0] + paid[0], before[1] + paid[1]]);
  });

  test('is called wrong until the player types again', async () => {
    const { GameData, PageMgr, SettingBox, step } = await openScene();
    const box = PageMgr.Instance.ShowSetting()!.getComponent(SettingBox)!;
    step(0.1);
    box.onClick_cdKey();
    box.inputBox.enter('abc');
    box.onClick_cdConfirm();
    GameData.Instance.ExcuteconfirmCB({ code: 0 });
    expect(box.cdkwrongLabel.active).toBe(true);
    box.inputBox.enter('abd');
    expect(box.cdkwrongLabel.active).toBe(false);
  });
});

describe('gifts for friends', () => {
  const gold = { count: 20, id: '', type: 2 };

  async function open(friend?: object) {
    const sent: { event: string }[] = [];
    const shared: { query: string }[] = [];
    let report = () => {};
    vi.stubGlobal('wx', {
      getSetting: ({ success }: { success(answer: object): void }) =>
        success({ authSetting: { 'scope.WxFriendInteraction': true } }),
      getOpenDataContext: () => ({ postMessage: (message: { event: string }) => sent.push(message) }),
      onInteractiveStorageModified: (listener: () => void) => {
        report = listener;
      },
      shareAppMessage: (message: { query: string }) => shared.push(message),
    });
    const stored = { CombieGame_data: { shareItems: Array(6).fill(gold), lastShareTime: device.now } };
    const scene = await openScene({ stored });
    await scene.PageMgr.Instance.ShowShareBox(friend);
    const box = scene.director.scene!.findComponent(scene.ShareBox)!;
    const pick = (slot: number) => box.onClick_item({ data: String(slot) } as never);
    const balance = () => scene.GoldData.Instance.GetGoldNum();
    return { ...scene, balance, box, pick, report: () => report(), sent, shared };
  }

  test('the first own pick pays once, then the rest is shared', async () => {
    const { balance, box, pick, report, sent, shared } = await open();
    const before = balance();
    box.onClick_btn();
    pick(3);
    box.onClick_btn();
    pick(4);
    report();
    expect([balance(), sent.map(({ event }) => event)]).toEqual([
      before + 20,
      ['showShare', 'chooseItem', 'clickBtn', 'chooseItem'],
    ]);
    box.onClick_btn();
    expect([balance(), shared[0].query.endsWith('&selfShareId=3')]).toEqual([before + 20, true]);
  });

  test("a friend's gift is paid when WeChat confirms it", async () => {
    const { balance, box, pick, report } = await open({ shareFriendId: 'a', shareItem: Array(6).fill(gold) });
    const before = balance();
    pick(1);
    report();
    expect(balance()).toBe(before);
    box.onClick_btn();
    report();
    report();
    expect(balance()).toBe(before + 20);
  });

  test('the box lives through a change of the scene and covers that too, also on a turned screen', async () => {
    const { box, director, PageMgr, screen } = await open();
    const { canvasScene } = await import('../../src/scenes/canvas');
    const { fitCanvas } = await import('../../src/game/common/fitCanvas');
    PageMgr.Instance.DestroyAllObj();
    director.run(canvasScene('next', [], []));
    fitCanvas(director.find('Canvas')!, 2 * screen.size.height);
    await PageMgr.Instance.ShowShareBox();
    expect(box.node.width).toBe(2 * screen.size.width);
    director.find('Canvas')!.scale = 1;
    screen.fitTo({ width: 768, height: 1024 });
    expect([box.isValid, box.node.isLive, box.node.width]).toEqual([true, true, screen.size.width]);
  });
});
