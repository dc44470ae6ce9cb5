import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { KXAdvManager } from '../../../lib/kxsdk/adv/manager';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import { adverts, type FakeAdvert, type FakeNative, fixture } from './adverts';

const { template, slot } = fixture;
const TIP = '暂时无法播放广告，请稍后再试';

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 4, 12) }));
afterEach(() => vi.useRealTimers());

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const single = (arg = 'video1', more = {}) => ({
  templates: { 1: { ...template(arg), ...more } },
  advSlots: { 4: slot('1') },
});

describe('an advert', () => {
  it('is shown, pays, is clicked and closes, and only then makes room for the next', () => {
    const { ask, open, take, advert } = adverts(single());
    ask('openAdv', { advId: '4', userData: 'mine', tag: 'shop' });
    expect(open('4')).toBe('广告位4已有广告请求中或正在展示');
    take();
    advert('video1').appear();
    advert('video1').click();
    expect(take()).toEqual(['openAdvResult', 'rewardAdvResult', 'clickAdvResult']);
    expect(ask('closeAdv', { advId: '4' })).toEqual([
      ['closeAdvResult', { code: 1, msg: 'success', advId: '4', userData: 'mine', tag: 'shop' }],
    ]);
    expect(open('4')).toBeUndefined();
  });

  it('tells the game what it asked for and what it gets', () => {
    const { sdk, ask, advert } = adverts(single());
    const answer = vi.spyOn(sdk, 'response');
    ask('openAdv', { advId: '4', tag: 'shop' });
    advert('video1').appear('');
    const asked = { code: 1, msg: TIP, advId: '4', userData: '', tag: 'shop' };
    expect(answer.mock.calls[0]).toEqual(['/c/openAdvResult', { ...asked, type: 'video', rewardType: 'show' }]);
  });

  it('that pays by a click does so also when a new show list drops it meanwhile', () => {
    const list = single('video1', { rewardType: 'click' });
    const { open, take, advert, serve } = adverts(list);
    const video = advert('video1');
    open('4');
    serve({ ...list, templates: {} });
    video.appear();
    expect(take()).toEqual(['openAdvResult']);
    video.click();
    expect(take()).toEqual(['clickAdvResult', 'rewardAdvResult']);
    expect(open('4')).toBe('广告位4已有广告请求中或正在展示');
  });

  it.each([
    ['show', ['openAdvResult', 'rewardAdvResult', 'clickAdvResult', 'clickAdvResult']],
    ['click', ['openAdvResult', 'clickAdvResult', 'rewardAdvResult', 'clickAdvResult']],
  ])('that pays by a %s pays each request once, however often its platform tells of it', (rewardType, told) => {
    const { open, ask, take, advert } = adverts(single('video1', { rewardType }));
    for (let request = 0; request < 2; request++) {
      open('4');
      for (let time = 0; time < 2; time++) {
        advert('video1').appear();
        advert('video1').click();
      }
      expect(take()).toEqual(told);
      ask('closeAdv', { advId: '4' });
      take();
    }
  });

  it('that closes when it is pressed pays also if its platform tells of the click last', () => {
    const { open, ask, take, advert } = adverts(single('inter1', { rewardType: 'click' }));
    open('4');
    advert('inter1').appear();
    ask('closeAdv', { advId: '4' });
    take();
    advert('inter1').click();
    expect(take()).toEqual(['clickAdvResult', 'rewardAdvResult']);
  });

  it.each([
    ['click', 'show', ['clickAdvResult', 'rewardAdvResult']],
    ['none', 'click', ['clickAdvResult']],
  ])('of the reward type "%s" keeps to it when the next one, of the type "%s", is on its way', (first, next, told) => {
    const { sdk, open, ask, take, advert } = adverts({
      templates: { 1: { ...template('inter1'), rewardType: first }, 2: { ...template('video1'), rewardType: next } },
      advSlots: { 4: slot('1', '2') },
    });
    open('4');
    advert('inter1').appear();
    ask('closeAdv', { advId: '4' });
    advert('inter1').onShow = (data) => advert('inter1').advSkip(data, { code: 1, msg: '' });
    open('4');
    take();
    sdk.advManager.onAdvObjectLifeCycleClick('Fake_inter1', 'clicked', advert('inter1').showData!);
    expect(take()).toEqual(told);
  });

  it('pays once, also if each click comes with the data of the command that told of it', () => {
    const { sdk, open, take, advert } = adverts(single('inter1', { rewardType: 'click' }));
    open('4');
    advert('inter1').appear();
    take();
    for (const userData of ['a', 'b'])
      sdk.advManager.onAdvObjectLifeCycleClick('Fake_inter1', 'clicked', { advId: '4', userData });
    expect(take()).toEqual(['clickAdvResult', 'rewardAdvResult', 'clickAdvResult']);
  });

  it('may tell its close with the data of the command that closed it', () => {
    const { sdk, open, advert } = adverts(single());
    open('4');
    advert('video1').appear();
    advert('video1').isOpened = false;
    sdk.advManager.onAdvObjectLifeCycleClose('Fake_video1', { advId: '4', userData: 'enough' });
    expect(open('4')).toBeUndefined();
  });

  it('that skips leaves its place to the next template, and the last reason to the game', () => {
    const { ask, advert } = adverts({
      templates: { 1: template('video1'), 2: template('inter1') },
      advSlots: { 4: slot('1', '2') },
    });
    const skip = (object: FakeAdvert) => object.advSkip(object.requests.at(-1)!, { code: 7, msg: 'none' });
    advert('video1').onShow = () => skip(advert('video1'));
    advert('inter1').onShow = () => skip(advert('inter1'));
    const refused = { code: 0, msg: `${TIP} 7`, advId: '4', userData: '', tag: '' };
    expect(ask('openAdv', { advId: '4' })).toEqual([['openAdvResult', refused]]);
    expect(advert('inter1').requests).toHaveLength(1);
    advert('inter1').onShow = undefined;
    expect(ask('openAdv', { advId: '4' })).toEqual([]);
  });

  it('whose class throws frees the position, unless it had told its outcome', () => {
    const { open, take, advert } = adverts(single());
    const fail = () => {
      throw new Error('platform');
    };
    advert('video1').onShow = fail;
    expect(open('4')).toBe(`${TIP} -105`);
    take();
    advert('video1').onShow = () => {
      advert('video1').appear();
      fail();
    };
    open('4');
    expect(take()).toEqual(['openAdvResult', 'rewardAdvResult']);
  });

  it('that fails is not followed by another', () => {
    const { sdk, open, advert } = adverts({
      templates: { 1: template('video1'), 2: template('inter1') },
      advSlots: { 4: slot('1', '2') },
    });
    advert('video1').onShow = (data) =>
      sdk.advManager.onAdvObjectLifeCycleFail('Fake_video1', { code: 9, msg: '' }, data);
    expect(open('4')).toBe(`${TIP} 9`);
    expect(open('4')).toBe(`${TIP} 9`);
    expect(advert('inter1').requests).toEqual([]);
  });
});

const two = { templates: { 1: template('video1'), 2: template('inter1') }, advSlots: { 4: slot('1', '2') } };

describe('an advert platform that tells', () => {
  const key = 'Fake_video1';
  const err = { code: 1, msg: '' };

  it.each<[string, string, (engine: KXAdvManager, data: JsonObject) => void]>([
    ['a skip', 'inter1', (engine, data) => engine.onAdvObjectLifeCycleSkip(key, err, data)],
    ['a failure', 'video1', (engine, data) => engine.onAdvObjectLifeCycleFail(key, err, data)],
    [
      'a show and its close',
      'video1',
      (engine, data) => {
        engine.onAdvObjectLifeCycleShow(key, 'shown', data);
        engine.onAdvObjectLifeCycleClose(key, data);
      },
    ],
  ])('%s again leaves the next advert alone', (_, next, tell) => {
    const { sdk, open, take, advert } = adverts(two);
    open('4');
    const first = advert('video1').requests[0]!;
    tell(sdk.advManager, first);
    // After a skip the next one is on its way by itself.
    open('4');
    take();
    tell(sdk.advManager, first);
    expect([take(), open('4')]).toEqual([[], '广告位4已有广告请求中或正在展示']);
    take();
    advert(next).appear();
    expect(take()).toEqual(['openAdvResult', 'rewardAdvResult']);
  });

  it('a skip of an advert that it has shown opens no other over it', () => {
    const { open, advert } = adverts(two);
    open('4');
    advert('video1').appear();
    advert('video1').advSkip(advert('video1').showData!, err);
    expect(advert('inter1').requests).toEqual([]);
  });

  it.each<[string, string[], (engine: KXAdvManager, data: JsonObject) => void]>([
    [
      'a failure after the show',
      ['openAdvResult 1', 'rewardAdvResult 1', 'closeAdvResult 1'],
      (engine, data) => {
        engine.onAdvObjectLifeCycleShow(key, 'shown', data);
        engine.onAdvObjectLifeCycleFail(key, err, data);
      },
    ],
    [
      'only a close',
      ['openAdvResult 0', 'closeAdvResult 1'],
      (engine, data) => engine.onAdvObjectLifeCycleClose(key, data),
    ],
  ])('%s leaves the game with one outcome and the position free', (_, told, tell) => {
    const { sdk, ask, advert } = adverts(single());
    advert('video1').onShow = (data) => tell(sdk.advManager, data);
    for (let request = 0; request < 2; request++)
      expect(ask('openAdv', { advId: '4' }).map(([name, { code }]) => `${name} ${code}`)).toEqual(told);
  });
});

describe('an advert platform that is silent for 30 seconds', () => {
  it('leaves the place to the next template, and what it tells later changes nothing', async () => {
    const { open, ask, take, advert } = adverts(two);
    open('4');
    await pass(29);
    expect(advert('inter1').requests).toEqual([]);
    await pass(1);
    advert('video1').appear();
    expect(take()).toEqual([]);
    advert('inter1').appear();
    expect(take()).toEqual(['openAdvResult', 'rewardAdvResult']);
    advert('video1').click();
    advert('video1').closeAdv();
    expect(take()).toEqual([]);
    expect(open('4')).toBe('广告位4已有广告请求中或正在展示');
    take();
    ask('closeAdv', { advId: '4' });
    expect(take()).toEqual(['closeAdvResult']);
  });

  it('frees the position when there is no other, also for itself', async () => {
    const { open, take, advert, serve } = adverts(single());
    const video = advert('video1');
    open('4');
    // The position is another one then.
    serve(single());
    await pass(30);
    expect(take()).toEqual(['openAdvResult']);
    expect(open('4')).toBeUndefined();
    const [late] = video.requests;
    video.advSkip(late!, { code: 1, msg: '' });
    expect(take()).toEqual([]);
    video.appear();
    expect(take()).toEqual(['openAdvResult', 'rewardAdvResult']);
    await pass(60);
    expect(take()).toEqual([]);
  });

  it('is not asked again by another template of the same advert', async () => {
    const { open, take, advert } = adverts({ ...two, templates: { 1: template('video1'), 2: template('video1') } });
    open('4');
    await pass(30);
    expect([take(), advert('video1').requests.length]).toEqual([['openAdvResult'], 1]);
  });

  it('may take longer while its advert is on screen', async () => {
    const { open, take, advert } = adverts(two);
    open('4');
    advert('video1').isOpened = true;
    await pass(70);
    advert('video1').appear();
    expect(take()).toEqual(['openAdvResult', 'rewardAdvResult']);
    expect(advert('inter1').requests).toEqual([]);
  });
});

describe('an advert platform that never tells of a close', () => {
  const list = (arg: string) => ({ templates: { 1: template(arg) }, advSlots: { 4: slot('1'), 5: slot('1') } });

  it.each([
    ['video1', 'shown', 290, 1],
    ['video1', 'shown', 300, 3],
    ['video1', 'begun', 290, 1],
    ['video1', 'begun', 300, 3],
    ['interstitial1', 'shown', 300, 3],
    ['banner1', 'shown', 90_000, 1],
  ])('does not keep others away for ever: %s, %s %i seconds ago', async (arg, state, seconds, requests) => {
    const { open, advert } = adverts(list(arg));
    open('4');
    if (state === 'shown') advert(arg).appear();
    else advert(arg).isOpened = true;
    await pass(seconds);
    for (const position of ['5', '4']) open(position);
    expect(advert(arg).requests).toHaveLength(requests);
  });

  it('may tell of it after all, when the next advert is on its way', async () => {
    const { open, take, advert } = adverts(single());
    open('4');
    advert('video1').appear();
    await pass(300);
    take();
    open('4');
    expect(take()).toEqual(['closeAdvResult']);
    advert('video1').closeAdv();
    expect([take(), open('4')]).toEqual([[], '广告位4已有广告请求中或正在展示']);
  });
});

describe('a request is refused', () => {
  it('without a show list, and reported all the same', () => {
    const { open, statis } = adverts();
    expect(open('4')).toBe('广告位4对应的advSlot不存在');
    expect(statis.reportAdvTotalRequest).toHaveBeenCalledWith(
      expect.objectContaining({ advId: '4', advGroupId: '4', advType: 'video' }),
    );
  });

  it('right after the start', async () => {
    const { open } = adverts(undefined, { i_sdk_adv_all_launch_cd: 10000 });
    await pass(5);
    expect(open('4')).toBe('in all adv launch cd');
    await pass(5);
    expect(open('4')).toContain('不存在');
  });

  it('within the cool-down of the position, which a refusal does not prolong', async () => {
    const { open, ask, advert } = adverts({ ...single(), advSlots: { 4: { ...slot('1'), rcd: 60000 } } });
    const watch = () => {
      const refusal = open('4');
      if (refusal) return refusal;
      advert('video1').appear();
      ask('closeAdv', { advId: '4' });
      return 'shown';
    };
    expect(watch()).toBe('shown');
    await pass(30);
    expect(watch()).toBe('广告位[4]in cd');
    await pass(40);
    expect(watch()).toBe('shown');
  });

  const none = '广告位[4]无有效模板展示';
  it.each([
    ['the type pauses', { i_sdk_adv_type_video_cd: 30000 }, {}, [0, 30, 1], ['shown', none, 'shown']],
    ['the day has had enough', { i_sdk_adv_type_video_daily_limit: 2 }, {}, [0, 9, 9], ['shown', 'shown', none]],
    ['the type waits for its time', { i_sdk_adv_video_launch_cd: 10000 }, {}, [5, 5], [none, 'shown']],
    ['the template pauses', {}, { rcd: 10000 }, [0, 5, 5], ['shown', none, 'shown']],
    ['the condition does not hold', {}, { exp: 'dtid1.sc<1' }, [0, 1], ['shown', '广告位[4]未获取到有效策略']],
  ])('while %s', async (_, config, more, waits, outcomes) => {
    const { open, ask, advert } = adverts(single('video1', more), config);
    const seen: unknown[] = [];
    for (const wait of waits) {
      await pass(wait);
      const refusal = open('4');
      seen.push(refusal ?? 'shown');
      if (refusal) continue;
      advert('video1').appear();
      ask('closeAdv', { advId: '4' });
    }
    expect(seen).toEqual(outcomes);
  });

  it.each([
    ['setting', {}, { i_sdk_adv_type_video_daily_limit: 2 }, none],
    ['condition', { exp: 'datypevideo.sc<2' }, {}, '广告位[4]未获取到有效策略'],
  ])('not too early by a %s, where the platform tells of each show twice', (_, more, config, refused) => {
    const { open, ask, advert } = adverts(single('video1', more), config);
    const refusals = [1, 2, 3].map(() => {
      const refusal = open('4');
      if (refusal) return refusal;
      advert('video1').appear();
      advert('video1').appear();
      ask('closeAdv', { advId: '4' });
      return undefined;
    });
    expect(refusals).toEqual([undefined, undefined, refused]);
  });

  it('no longer than it should be after the clock was set back', async () => {
    const pauses = { i_sdk_adv_all_launch_cd: 9000, i_sdk_adv_video_launch_cd: 9000, i_sdk_adv_type_video_cd: 9000 };
    const { open, ask, advert } = adverts(single(), pauses);
    await pass(9);
    open('4');
    advert('video1').appear();
    ask('closeAdv', { advId: '4' });
    vi.setSystemTime(new Date(2026, 2, 4, 11));
    expect(open('4')).toBeUndefined();
  });

  it('while another advert of the type is open, unless the type is exempt', () => {
    const list = {
      templates: { 1: template('banner1'), 2: template('banner2') },
      advSlots: { 4: slot('1'), 5: slot('2') },
    };
    const { open, advert, serve } = adverts(list);
    open('4');
    advert('banner1').appear();
    expect(open('5')).toBe('广告位[5]无有效模板展示');
    serve(list, { t_sdk_exempt_advType_limit_arrays: ['banner'] });
    expect(open('5')).toBeUndefined();
  });
});

describe('the choice', () => {
  const shares = (schemeWeights: number[]) => {
    const tids = schemeWeights.map((_, index) => String(index + 1));
    const schemes = schemeWeights.map((weight, index) => ({ tids: [tids[index]], tidWeights: [100], weight }));
    const { sdk, open, advert } = adverts({
      templates: Object.fromEntries(tids.map((tid) => [tid, template(`t${tid}`)])),
      advSlots: { 4: { rcd: 0, schemes } },
    });
    const counts = schemeWeights.map(() => 0);
    const random = vi.spyOn(sdk.world, 'random');
    for (let n = 0; n < 100; n++) {
      random.mockReturnValue(n / 100);
      tids.forEach((tid, index) => {
        advert(`t${tid}`).onShow = (data) => {
          counts[index]! += 1;
          sdk.advManager.onAdvObjectLifeCycleFail(advert(`t${tid}`).advKey, { code: 1, msg: '' }, data);
        };
      });
      open('4');
    }
    return counts;
  };

  it.each([
    [
      [50, 100],
      [0, 100],
    ],
    [
      [100, 100],
      [0, 100],
    ],
    [
      [30, 30],
      [50, 50],
    ],
    [
      [80, 80],
      [80, 20],
    ],
    [
      [0, 1, -5],
      [0, 100, 0],
    ],
  ])('between schemes of weights %j falls %j times', (weights, counts) => {
    expect(shares(weights)).toEqual(counts);
  });

  it('prefers an advert that is ready', () => {
    const { sdk, open, ask, advert } = adverts(single('video1', { args: ['video1', 'video2'] }));
    const state = () => ask('getAdvState', { advIds: ['4', '9'] })[0]![1].states;
    vi.spyOn(sdk.world, 'random').mockReturnValue(0);
    expect(state()).toEqual({ 4: 3, 9: 3 });
    advert('video1').preLoadState = 2;
    expect(state()).toEqual({ 4: 2, 9: 3 });
    advert('video2').preLoadState = 1;
    expect(state()).toEqual({ 4: 1, 9: 3 });
    open('4');
    expect([advert('video1'), advert('video2')].map(({ requests }) => requests.length)).toEqual([0, 1]);
  });
});

describe('a show list', () => {
  it('that can not be read leaves the last one in force', () => {
    const { open, serve, advert } = adverts(single());
    for (const text of ['', '{', 'null', '[]', '{"templates":{}}', '{"templates":{},"advSlots":null}']) serve(text);
    expect(open('4')).toBeUndefined();
    serve({ templates: {}, advSlots: {} });
    expect(advert('video1')).toBeUndefined();
  });

  it('loses only what is of no use in it', () => {
    const { sdk, open, serve } = adverts();
    const warn = vi.spyOn(sdk.log, 'warn');
    serve({
      templates: {
        1: null,
        2: { ...template('video1'), rewardType: 1 },
        3: template(),
        4: template('broken'),
        5: template(7),
        6: { ...template('video2'), moduleName: 'Unknown' },
      },
      advSlots: { 1: null, 2: {}, 3: { schemes: [null, { tids: [] }, { tids: ['1', '2', '3', '4', '5', '6'] }] } },
    });
    expect(open('2')).toContain('不存在');
    expect(open('3')).toBeUndefined();
    expect(sdk.advManager.getAdvObjectByAdvKey('Fake_7')).toBeDefined();
    const warnings = warn.mock.calls.map(([text]) => text);
    expect(warnings).toContain('KXAdvManager-initAdv:模板【 2 】缺少必配字段rewardType');
    expect(warnings).toContain('KXAdvManager-initAdv:广告位【 3 】第【 2 】条策略必配字段tids长度不能为0');
    expect(warnings).toContain(
      'KXAdvManager-initAdv:广告位【 3 】第【 3 】条策略第【 1 】个模板权重未配置，写入默认值100',
    );
  });

  it('gives further ids of a position the same adverts; the first to name an id has it', () => {
    const { open, advert } = adverts({
      templates: { 1: template('video1'), 2: template('inter1') },
      advSlots: { 11: slot('2'), 10: { ...slot('1'), subAids: ['11', '12'] } },
    });
    for (const advId of ['11', '12']) expect(open(advId)).toBeUndefined();
    expect(advert('video1').requests.map(({ advId }) => advId)).toEqual(['11', '12']);
  });

  it('keeps the adverts that are still called for, and disposes of the others', async () => {
    const shared = { 1: { ...template('video1'), rcd: 9000 }, 2: { ...template('video1', 'video2'), rcd: 5000 } };
    const list = { templates: shared, advSlots: { 4: slot('1', '2') } };
    const { sdk, serve, advert } = adverts(list);
    const [kept, dropped] = [advert('video1'), advert('video2')];
    expect(sdk.advManager.getRcdByAdvKey('Fake_video1')).toBe(5000);
    expect(kept.initState).toBeUndefined();
    dropped.reLoadAdv();
    serve({ templates: { 1: template('video1', 'video3') }, advSlots: { 4: slot('1') } });
    expect(advert('video1')).toBe(kept);
    expect(dropped.isDispose).toBe(true);
    expect(advert('video3').initState).toBe('ready');
    await pass(20);
    expect(dropped.loads).toBe(0);
  });
});

it.each([
  ['the usual time', {}],
  ['it too where one is served that no timer can wait', { i_sdk_adv_reload_time: 1e12 }],
])('an advert that loads too often waits for %s', async (_, config) => {
  const { advert, statis } = adverts(single('video1', { rcd: 10000 }), config);
  const video = advert('video1');
  video.preLoadAdv();
  await pass(5);
  video.preLoadAdv();
  await pass(14);
  expect([video.loads, video.preLoadState]).toEqual([1, 3]);
  await pass(1);
  expect([video.loads, video.preLoadState]).toEqual([2, 2]);
  expect(statis.reportAdvLoadAdvRequest).toHaveBeenCalledTimes(1);
});

it('a banner is reported with the time that it was seen', async () => {
  const { sdk, open, ask, advert, statis } = adverts(single('custom1'));
  advert('custom1').statisticsType = 'banner';
  open('4');
  advert('custom1').appear();
  sdk.bus.dispatch('/sdk/onGamePause', {});
  await pass(30);
  ask('closeAdv', { advId: '4' });
  expect(vi.mocked(statis.reportAdvClose).mock.calls.map(([item, seconds]) => [item.showAdvType, seconds])).toEqual([
    ['banner', '30'],
  ]);
});

it('the time in the background does not count for a banner', async () => {
  const { sdk, open, ask, advert, statis } = adverts(single('banner1'));
  open('4');
  advert('banner1').appear();
  await pass(30);
  sdk.bus.dispatch('/sdk/onGamePause', {});
  await pass(100);
  sdk.bus.dispatch('/sdk/onGameResume', {});
  await pass(20);
  ask('closeAdv', { advId: '4' });
  expect(vi.mocked(statis.reportAdvClose).mock.calls.map(([, seconds]) => seconds)).toEqual(['30', '20']);
});

it('native adverts hear clicks and closings, which are answered', () => {
  const { sdk, ask } = adverts(single('a', { moduleName: 'Native' }));
  const posted = vi.fn();
  sdk.bus.addListener('/c/postMegadata', 1, ({ data }) => posted(data));
  const answersTo = (cmd: string, advId: string) => ask(cmd, { advId, nativeType: 'x' }).map(([, { msg }]) => msg);
  expect(answersTo('clickNativeAdv', '4')).toEqual(['点击成功']);
  expect(answersTo('closeNativeAdv', '4')).toEqual(['关闭成功']);
  expect(answersTo('clickNativeAdv', '5')).toEqual(['no advSlot']);
  expect(posted.mock.calls.at(-1)).toEqual([['commonEvent', '109', '5', '']]);
  const native = sdk.advManager.getAdvObjectByAdvKey('Native_a') as FakeNative;
  expect(native.heard).toEqual(['/sdk/clickNativeAdv', '/sdk/closeNativeAdv']);
});

it('the first request for a video is told to the channel with its time', async () => {
  const { sdk, ask, advert } = adverts(single());
  const told: unknown[] = [];
  sdk.bus.addListener('/sdk/channelMegadataPost', 1, ({ data }) => told.push(data));
  await pass(100);
  for (let n = 0; n < 2; n++) {
    ask('openAdv', { advId: '4', tag: 'shop' });
    advert('video1').appear();
    ask('closeAdv', { advId: '4' });
  }
  expect(told).toEqual([
    ['81020', 'shop', '100'],
    ['81017', 'shop'],
    ['81017', 'shop'],
  ]);
});

it("the day's count outlasts a restart and ends with the day", () => {
  const { sdk, open, advert } = adverts(single());
  open('4');
  advert('video1').appear();
  const counted = () => {
    sdk.advManager.types.loadRecord();
    return sdk.advManager.types.openedToday('video');
  };
  expect(counted()).toBe(1);
  vi.setSystemTime(new Date(2026, 2, 5, 0, 1));
  expect(counted()).toBe(0);
});

it('the panel shows the pauses and limits of each type', () => {
  const { sdk } = adverts(undefined, { i_sdk_adv_type_video_daily_limit: 3, i_sdk_adv_type_video_cd: 30000 });
  sdk.advManager.types.countOpen('video');
  const items = sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) as { text?: string }[];
  const lines = items.map(({ text }) => text);
  expect(lines).toContain('video: CD30秒 触发时间：12:00:00');
  expect(lines).toContain('video: 日限制3次 今日已触发1次');
  expect(lines).toContain('interstitial: 未配置CD 未触发');
});
