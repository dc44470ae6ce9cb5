import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { partsIn } from '../../../lib/kxsdk/parts';
import type { KXStatisManager } from '../../../lib/kxsdk/statis/manager';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import type { KXModuleCheckerManager } from '../../../lib/kxsdk/ui/checker';
import type { PanelItem } from '../../../lib/kxsdk/ui/items';
import type { Engine, World } from '../../../lib/kxsdk/world';
import { answers, spyPart, testSdk, testWorld } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** The SDK in the demo channel, which knows its channel information. */
function started({ world = testWorld(), config = {} }: { world?: Partial<World>; config?: JsonObject } = {}) {
  const statis = spyPart<KXStatisManager>();
  const checker = spyPart<KXModuleCheckerManager>();
  const sdk = testSdk({
    world,
    config,
    parts: { modules: partsIn().modules, statisManager: () => statis, moduleCheckerManager: () => checker },
  });
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  sdk.onRequest('{"cmd":"/c/setVersion"}');
  const info = received.shift()!.data;
  /** What the game hears at once. */
  const ask = (cmd: string, data: JsonObject = {}) => {
    received.length = 0;
    sdk.onRequest(JSON.stringify({ cmd, data }));
    return [...received];
  };
  const replies = (cmd: string, data?: JsonObject) => ask(cmd, data).map((answer) => answer.data);
  /** From now on the developer decides: yes or no to each question, and no to all further ones. */
  const decide = (...choices: boolean[]) => {
    ask('/c/setKxsdkdemoDebugMode', {});
    sdk.world.confirm = vi.fn(() => choices.shift() ?? false);
  };
  return { sdk, statis, checker, received, info, ask, replies, decide };
}

describe('the demo channel', () => {
  it('tells the game what it can do', () => {
    const { info } = started();
    expect(info).toMatchObject({
      appName: 'kxsdkdemo',
      copChannelId: '0',
      referenceBannerHeight: 110,
      isSupportClipboardData: true,
      isSupportUserCloudStorage: true,
      isSupportJumpList: true,
      is4399Watermark: true,
      findMinigamesImageUrl: 'https://service.test/h5_games_res/common/find_me/default.png',
      payInfo: { 2: { price: '1800' } },
    });
    const [first] = info.jumpInfo as JsonObject[];
    expect(first).toMatchObject({ index: '01', url: 'https://service.test/h5_games_res/common/jump_games/01.png' });
  });

  it('knows the player again', () => {
    const world = testWorld();
    const [first, second] = [started({ world }), started({ world })];
    expect(first.info.uuid).toMatch(/^0_[0-9A-Za-z]{22}_0$/);
    expect(second.info.uuid).toBe(first.info.uuid);
    expect([first.info.isNewUser, second.info.isNewUser]).toEqual([true, false]);
  });

  const refuse = () => {
    throw new Error('forbidden');
  };
  it.each([
    ['without a storage of the browser', undefined],
    ['with one that is forbidden', { getItem: refuse, setItem: refuse, removeItem: refuse }],
    ['with one that is full of older values', { getItem: () => 'old', setItem: refuse, removeItem: refuse }],
  ])('works %s', (_, storage) => {
    const { ask, received } = started({ world: { storage } });
    ask('/c/setUserCloudStorage', { data: 'saved' });
    ask('/c/getUserCloudStorage');
    vi.advanceTimersByTime(2000);
    expect(received[0]!.data).toMatchObject({ code: 1, data: 'saved' });
  });

  it('asks the developer again each second whether the game may start', () => {
    const { sdk, decide } = started();
    decide(false, false, true);
    vi.advanceTimersByTime(10_000);
    expect(sdk.world.confirm).toHaveBeenCalledTimes(3);
    expect(sdk.isAllowStartGame()).toBe(true);
  });

  it('succeeds in 51 of 100 cases when it draws lots', () => {
    let draw = 0;
    const { ask, replies } = started({ world: { random: () => draw / 100 } });
    ask('/c/setKxsdkdemoDebugMode', { debugMode: 2 });
    const codes = Array.from({ length: 100 }, (_, n) => {
      draw = n;
      return replies('/c/openShare')[0]!.code;
    });
    expect(codes.filter((code) => code === 1)).toHaveLength(51);
  });
});

describe('a simulated answer', () => {
  const ok = { code: 1, msg: '模拟成功' };
  const no = { code: 0, msg: '模拟失败' };

  it.each<[string, JsonObject, string, JsonObject, JsonObject]>([
    ['/c/openShare', {}, '/c/shareResult', { ...ok, userData: '' }, { ...no, userData: '' }],
    ['/c/shareGameVideo', {}, '/c/shareGameVideoResult', ok, no],
    ['/c/userLogin', { userData: 5 }, '/c/userLoginResult', { code: 1, userData: 5 }, { code: 0, userData: 5 }],
    [
      '/c/closeAdv',
      { advId: 3 },
      '/c/closeAdvResult',
      { ...ok, advId: 3, userData: '' },
      { ...no, advId: 3, userData: '' },
    ],
    [
      '/c/recorderGameVideo',
      { action: 'pause' },
      '/c/recorderGameVideoResult',
      { ...ok, code: 2, action: 'pause' },
      { ...no, action: 'pause' },
    ],
    [
      '/c/recorderGameVideo',
      { action: 'x' },
      '/c/recorderGameVideoResult',
      { ...ok, code: 0, action: 'x' },
      { ...no, action: 'x' },
    ],
    [
      '/c/useCdkey',
      {},
      '/c/useCdkey',
      { code: 1, message: '模拟成功', data: [{ goodsid: 2, count: 100 }] },
      { code: 0, message: '模拟失败' },
    ],
    [
      '/c/openPay',
      { payId: 2 },
      '/c/payResult',
      { ...ok, payId: 2, userData: '' },
      { ...no, code: '0', payId: 2, userData: '' },
    ],
    [
      '/c/getShortcutState',
      {},
      '/c/getShortcutStateResult',
      { state: 1, bHasPrompt: true },
      { state: 1, bHasPrompt: true },
    ],
  ])('to %s %j', (cmd, request, answer, yes, refused) => {
    const { ask, decide } = started();
    expect(ask(cmd, request)).toEqual([{ cmd: answer, data: yes }]);
    decide();
    expect(ask(cmd, request)).toEqual([{ cmd: answer, data: refused }]);
  });

  it('comes to every command but those that only show something', () => {
    const { ask, sdk } = started();
    const silent = ['openMoreGame', 'openKxMoreGame', 'openJf', 'callPhone', 'kxWebView', 'exitGame'];
    for (const name of silent) expect(ask(`/c/${name}`)).toEqual([]);
    expect(sdk.world.alert).toHaveBeenCalledTimes(silent.length);
  });

  it('of a payment is in the statistics', () => {
    const { replies, statis } = started();
    expect(replies('/c/openPay', { payId: 3 })).toEqual([{ code: '0', msg: '计费点未找到', payId: 3, userData: '' }]);
    expect(statis.reportPayRequest).not.toHaveBeenCalled();
    replies('/c/openPay', { payId: 2 });
    expect(statis.reportPaySuccess).toHaveBeenCalledExactlyOnceWith('模拟', 1800);
  });

  it('keeps what the game stores, unless it fails', () => {
    const { ask, replies, decide } = started();
    ask('/c/saveUserData', { userData: 'first' });
    ask('/c/setClipboardData', { clipboardData: 'text' });
    decide(false, false, true, true);
    ask('/c/saveUserData', { userData: 'second' });
    expect(replies('/c/setClipboardData', { clipboardData: 'other' })[0]!.clipboardData).toBe('other');
    expect(replies('/c/getUserData')[0]!.userData).toBe('first');
    expect(replies('/c/getClipboardData')[0]!.clipboardData).toBe('text');
  });
});

describe('a simulated advert', () => {
  it.each([
    ['native', [true, true], ['openAdv 1', 'openNativeAdv 1']],
    ['failed native', [true, false], ['openAdv 0', 'openNativeAdv 0']],
    ['clicked', [false, true, true], ['openAdv 1', 'clickAdv 1']],
    ['normal', [false, true, false], ['openAdv 1']],
    ['failed', [false, false], ['openAdv 0']],
  ])('can be a %s one', (_, choices, told) => {
    const { ask, decide } = started();
    decide(...choices);
    const heard = ask('/c/openAdv', { advId: '3' }).map(({ cmd, data }) => `${cmd.slice(3, -6)} ${data.code}`);
    expect(heard).toEqual(told);
  });

  it('is drawn when the game asks for its data', () => {
    const { ask, checker } = started();
    for (const advId of [1, '2', 3]) expect(ask('/c/openAdv', { advId, tag: 'sdkApply' })).toHaveLength(1);
    expect(checker.showNationInter).toHaveBeenCalledOnce();
    expect(checker.showNationEmbedded).toHaveBeenCalledOnce();
  });
});

describe('other games', () => {
  const picked = (data: JsonObject) => (data.jumpInfo as { index: string }[]).map(({ index }) => Number(index));

  it('are offered in the order of the list, each once', () => {
    const { replies } = started();
    for (let n = 0; n < 50; n++) {
      const three = picked(replies('/c/openJump', { count: 3 })[0]!);
      expect(new Set(three).size).toBe(3);
      expect(three).toEqual([...three].sort((one, other) => one - other));
      const [single, ...more] = picked(replies('/c/openJump', { type: 'single' })[0]!);
      expect(single).toBeLessThanOrEqual(5);
      expect(more).toEqual([]);
    }
    for (const count of [undefined, 0, 20]) expect(picked(replies('/c/openJump', { count })[0]!)).toHaveLength(10);
  });

  it('pay once', () => {
    const { replies, sdk } = started();
    const jump = (gameIndex: unknown) =>
      replies('/c/jumpOtherGame', { gameIndex, type: 'reward' }).map(({ msg, rewards }) => [msg, rewards]);
    const done = ['模拟成功', undefined];
    expect(jump(9)).toEqual([done, ['模拟成功', [[1, 10]]]]);
    expect(jump('09')).toEqual([done, ['已领取', []]]);
    sdk.config.updateValueByCop({ i_sdk_weixin_jump_game_reward_type: 1 });
    expect(jump('09')).toEqual([done, ['模拟成功', [[1, 10]]]]);
    expect(jump('11')).toEqual([['gameIndex错误，互推游戏未找到', undefined]]);
  });
});

it('Boxes mark what a platform draws over the game', () => {
  const { ask, checker } = started();
  const shown = vi.mocked(checker.showReferenceRect);
  ask('/c/showChannelMask');
  const keys = ['headline0', 'weixin0', 'kuaishou0', 'kuaishou1', 'oppo0', 'oppo1', 'vivo0', 'vivo1', 'vivo2'];
  expect(shown.mock.calls.map(([key]) => key)).toEqual(keys);
  expect(shown).toHaveBeenLastCalledWith('vivo2', 1, 0.5, 60, 60, 1, 0.5);
  ask('/c/openGridAd', { type: 'list', style: { x: 0.1, y: 0.9 } });
  expect(shown).toHaveBeenLastCalledWith('Glist', 0.1, 0.9, 80, 240, 0, 1);
  ask('/c/openRecommendation', { typeId: 4, style: { left: 10, top: 20 } });
  expect(checker.showReferenceRectFromViewPoint).toHaveBeenCalledWith('R4', 38, 48, 80, 80, 0.5, 0.5);
  ask('/c/closeRecommendation');
  expect(checker.hideReferenceRect).toHaveBeenLastCalledWith('R4');
});

describe('a rank list', () => {
  const report = (uid: string, score: unknown, more = {}) => ({ rankId: 'r', userInfo: { uid, score, ...more } });

  it('orders its users and outlives the page', () => {
    const world = testWorld();
    const first = started({ world });
    for (const [uid, score] of [
      ['a', 10],
      ['b', 20],
      ['c', '10'],
    ] as const)
      first.ask('/c/reportUserInfoInRank', report(uid, score));

    const { replies } = started({ world });
    const list = () => {
      const data = replies('/c/getUserInfoListByRankId', { rankId: 'r', rangeIds: [1, 2, 3, 5] })[0]!;
      return Object.entries(data.userInfoList as object).map(([place, user]) => [place, user.uid, user.score]);
    };
    expect(list()).toEqual([
      ['1', 'b', 20],
      ['2', 'a', 10],
      ['3', 'c', '10'],
    ]);
    const info = { rankid: 'r', uids: ['a', 'nobody'], scores: [15, 1] };
    expect(replies('/c/modifyScoreByArray', { info })[0]).toMatchObject({ code: 1, msg: '上报成功' });
    expect(list()[0]).toEqual(['1', 'a', '25']);
    expect(replies('/c/getUserNumInRank', { rankIds: ['r', 'x'] })[0]!.info).toEqual({ r: '3', x: '0' });
  });

  it('replaces a user whole, and tells what is missing', () => {
    const { ask, replies } = started();
    const user = (uid: string) => replies('/c/getUserInfoByIdInRank', { rankId: 'r', uid })[0]!;
    ask('/c/reportUserInfoInRank', report('a', 1, { name: 'A' }));
    ask('/c/reportUserInfoInRank', report('a', '0'));
    expect(user('a').userInfo).toEqual({ uid: 'a', score: '0', rank: '1' });
    expect(user('constructor')).toMatchObject({ code: 0, msg: '暂无数据', userInfo: {} });
    expect(replies('/c/reportUserInfoInRank', report('a', 0))[0]!.code).toBe(0);
    expect(replies('/c/modifyScoreByArray', { info: { rankid: 'r', uids: [] } })[0]!.code).toBe(0);
  });

  it('that can’t be read starts anew', () => {
    const world = testWorld();
    world.storage!.setItem('KXModuleKxsdkDemo_rankListData', '{"r":{"a":5},"x":7');
    expect(started({ world }).replies('/c/reportUserInfoInRank', report('a', 1))[0]!.code).toBe(1);
  });
});

it('A failed check of the clock reports no change', async () => {
  const { ask, received } = started();
  ask('/c/checkTimeChange');
  await vi.advanceTimersByTimeAsync(10);
  expect(received[0]!.data).toEqual({ bChange: false, serverTime: 0, timeDeferenceLimit: 300_000 });
});

it('The files that a game loads can be recorded from the next start on', () => {
  const world = testWorld();
  let load: (asked: unknown) => void = () => {};
  const engine: Engine = {
    on: () => {},
    watchLoads: (told) => {
      load = told;
    },
  };
  const start = () => {
    const { sdk, checker } = started({ world: { ...world, engine } });
    const items = sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) as PanelItem[];
    return { checker, press: (text: string) => items.find((item) => item.text === text)!.onClick!() };
  };
  const first = start();
  first.press('开启日志');
  load('too early');
  first.press('下载日志');
  expect(world.saveFile).not.toHaveBeenCalled();

  const second = start();
  for (const asked of ['b', ['a', 'b'], { url: 'c' }, null, 'a']) load(asked);
  second.press('下载日志');
  const [name, text] = vi.mocked(world.saveFile).mock.calls[0]!;
  expect([name, JSON.parse(text).res_log]).toEqual(['res_log.json', ['b', 'a', 'c']]);
});
