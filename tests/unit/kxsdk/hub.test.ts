import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { install } from '../../../lib/kxsdk';
import type { KXSdkManager } from '../../../lib/kxsdk/hub/manager';
import { KXModuleBase } from '../../../lib/kxsdk/hub/modules';
import { KXWaitTool } from '../../../lib/kxsdk/tools/waits';
import type { PanelItem } from '../../../lib/kxsdk/ui/items';
import type { Engine } from '../../../lib/kxsdk/world';
import { answers, testSdk, testWorld } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const ask = (cmd: unknown, data?: unknown) => JSON.stringify({ cmd, data });

function started(setup?: Parameters<typeof testSdk>[0]) {
  const sdk = testSdk(setup);
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  return { sdk, received, names: () => received.map(({ cmd }) => cmd) };
}

describe('answers', () => {
  it('wait for the channel information, except forced ones', () => {
    const { sdk, names } = started();
    sdk.response('/c/first', { n: 1 });
    sdk.response('/c/second', { n: 2 });
    sdk.onRequest(ask('/c/getBaseChannelInfo'));
    sdk.onRequest(ask('/c/setVersion'));
    sdk.onRequest(ask('/c/setVersion'));
    const info = '/c/channelInfoResult';
    expect(names()).toEqual(['/c/getBaseChannelInfoResult', info, '/c/first', '/c/second', info]);
  });

  it('all go out once, also when the game fails at one of them', () => {
    const sdk = testSdk();
    const received: string[] = [];
    sdk.initKxsdk((text) => {
      received.push(JSON.parse(text).cmd);
      throw new Error('a fault of the game');
    });
    sdk.response('/c/first', {});
    sdk.response('/c/second', {});
    sdk.onRequest(ask('/c/setVersion'));
    sdk.onRequest(ask('/c/setVersion'));
    expect(received).toEqual(['/c/channelInfoResult', '/c/first', '/c/second', '/c/channelInfoResult']);
  });

  it.each([
    { ready: 500, sent: 500 },
    { ready: 60_000, sent: 3000 },
  ])('wait for what is being prepared, but not for ever: $sent ms', ({ ready, sent }) => {
    const { sdk, names } = started();
    sdk.channelInfo.addPreparationFlag('cop');
    setTimeout(() => sdk.channelInfo.removePreparationFlag('cop'), ready);
    sdk.onRequest(ask('/c/setVersion'));
    vi.advanceTimersByTime(sent - 20);
    expect(names()).toEqual([]);
    vi.advanceTimersByTime(60);
    expect(names()).toEqual(['/c/channelInfoResult']);
  });
});

describe('a request', () => {
  it.each([
    ['null', '请仔细阅读文档,消息必须为json字符串类型'],
    ['{"cmd":', '请仔细阅读文档,消息必须为json字符串类型'],
    ['5', 'cmd为空,请检查是否按照文档规范配置消息'],
    ['{"cmd":{"type":"/c/x"}}', 'cmd为空,请检查是否按照文档规范配置消息'],
    ['{"cmd":"/c/Setversion"}', '未检测到[/c/Setversion]监听器'],
  ])('of %s is refused with a reason', (text, reason) => {
    const world = testWorld();
    const { warn, error } = world.console;
    testSdk({ world }).onRequest(text);
    expect([...vi.mocked(warn).mock.calls, ...vi.mocked(error).mock.calls].flat()).toContain(reason);
  });

  it('and its answer are remembered, the last hundred of them and without secrets', () => {
    const { sdk } = started();
    sdk.onRequest(ask('/c/x', { s_app_key: 'abc' }));
    expect(sdk.getSdkCommunicationLog()).toEqual(['{"cmd":"/c/x","data":{"s_app_key":"***"}}']);
    for (let n = 0; n < 100; n++) sdk.onRequest(String(n));
    expect(sdk.getSdkCommunicationLog()).toEqual(Array.from({ length: 100 }, (_, n) => String(n)));
  });
});

describe('the SDK hears of the game’s', () => {
  const changes = (sdk: KXSdkManager) => {
    const heard: string[] = [];
    sdk.bus.addListener('/sdk/onGamePause', -1, () => void heard.push('pause'));
    sdk.bus.addListener('/sdk/onGameResume', -1, () => void heard.push('resume'));
    return heard;
  };

  it('pauses from the engine each time', () => {
    const told: Partial<Record<'show' | 'hide', () => void>> = {};
    const engine: Engine = { on: (event, run) => Object.assign(told, { [event]: run }) };
    const heard = changes(started({ world: { engine } }).sdk);
    told.hide!();
    told.hide!();
    told.show!();
    expect(heard).toEqual(['pause', 'pause', 'resume']);
  });

  it('pauses from the page once for each change', () => {
    let tell = (_: boolean) => {};
    const watchPage = (told: typeof tell) => {
      tell = told;
    };
    const world = { secondEngine: {}, watchPage };
    const heard = changes(started({ world }).sdk);
    for (const isHidden of [false, true, true, false, false]) tell(isHidden);
    expect(heard).toEqual(['pause', 'resume']);
  });
});

describe('modules', () => {
  const make = (log: string[], subs: Record<string, string[]>, faulty = '') => {
    class Module extends KXModuleBase {
      constructor(
        sdk: KXModuleBase['sdk'],
        readonly className: string,
      ) {
        super(sdk);
      }
      override init() {
        super.init();
        log.push(this.className);
        if (this.className === faulty) throw new Error('fault');
      }
      override loadSubModules() {
        return (subs[this.className] ?? []).map((name) => new Module(this.sdk, name));
      }
      override loadModuleCheckerConfig(): PanelItem[] {
        return [{ type: 'label', text: this.className }];
      }
    }
    return (sdk: KXModuleBase['sdk']) => ['one', 'two'].map((name) => new Module(sdk, name));
  };

  it('start in their order, each followed by its own, whichever of them fails', () => {
    const log: string[] = [];
    const { sdk } = started({ parts: { modules: make(log, { one: ['a', 'b'], a: ['never'] }, 'one') } });
    expect(log).toEqual(['one', 'a', 'b', 'two']);
    expect(sdk.loader.getObjectByModuleName('b')?.className).toBe('b');
    expect(sdk.loader.getObjectByModuleName('constructor')).toBeNull();
    const items = sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) as PanelItem[];
    expect(items.slice(-4).map(({ text }) => text)).toEqual(['one', 'a', 'b', 'two']);
  });

  it('wait for named conditions', () => {
    const waits = new KXWaitTool();
    for (const name of ['cop', 'login', 'cop']) waits.addCondition(name);
    waits.removeCondition('never added');
    expect(waits.getConditionMap()).toEqual(['cop', 'login']);
    waits.removeCondition('cop');
    expect(waits.ok()).toBe(false);
    waits.removeCondition('login');
    expect(waits.ok()).toBe(true);
  });
});

describe('the channel information', () => {
  it('is what the channel says and the settings let through', () => {
    const { sdk, received } = started({
      config: { s_game_name: 'Game', s_sdk_licence_info: 'one/ntwo', i_sdk_adv_reference_banner_height: 90 },
    });
    Object.assign(sdk.channelInfo, {
      appName: 'App',
      isSupportJumpList: true,
      isSupportRecordShare: true,
      jumpInfo: [{ index: '1', url: 'u' }, { index: '2' }],
    });
    sdk.onRequest(ask('/c/getBaseChannelInfo'));
    expect(received[0]!.data).toEqual({
      gameName: 'Game',
      gameLanguage: '',
      channelName: 'default',
      appName: 'App',
      isShowLicenceInfo: true,
      licenceInfo: 'one\ntwo',
      isShowAgeLevelInfo: false,
      isStartGameByTouch: true,
    });
    sdk.onRequest(ask('/c/setVersion'));
    const info = received[1]!.data;
    expect(Object.keys(info)).toHaveLength(48);
    expect(info).toMatchObject({
      appName: 'app',
      referenceBannerHeight: 90,
      isSupportVibrate: false,
      isSupportOpenUrl: false,
      isSupportJumpList: true,
      isSupportRecordShare: true,
      jumpInfo: [{ index: '1', url: 'u', rewards: [], bReceived: false, appName: '' }],
    });
  });

  it('keeps closed what a setting has closed once', () => {
    const { sdk } = started();
    sdk.channelInfo.isSupportJumpList = true;
    sdk.config.updateValueByCop({ i_sdk_jumplist_mode: 0 });
    expect(sdk.channelInfo.toResponseData().isSupportJumpList).toBe(false);
    sdk.config.updateValueByCop({ i_sdk_jumplist_mode: 1 });
    expect(sdk.channelInfo.toResponseData().isSupportJumpList).toBe(false);
  });
});

describe('the page’s KXSDK', () => {
  const deployment = { config: { s_sdk_cop_game_id: '0' } };

  it('starts nothing by itself, then answers, and lets the game start after a second', () => {
    const page: { KXSDK?: unknown } = {};
    const KXSDK = install(testWorld(), deployment, page);
    expect(page).toMatchObject({ KXSDK, KXSdkMiddleware: {}, KXLog: { console: {} } });
    expect(vi.getTimerCount()).toBe(0);

    const order: string[] = [];
    KXSDK.init(() => order.push('init'));
    KXSDK.initSdk(() => order.push('initSdk'));
    expect(KXSDK.sendMsgToSdk(ask('/c/setVersion'))).toBe('{"ret":true}');
    expect(order).toEqual(['init', 'initSdk']);
    vi.advanceTimersByTime(999);
    expect(KXSDK.isAllowStartGame()).toBe(false);
    vi.advanceTimersByTime(1);
    expect(KXSDK.isAllowStartGame()).toBe(true);
  });

  it('tells a host engine once that it has started, and every answer', () => {
    const send = vi.fn();
    const KXSDK = install(testWorld({ hostEngine: { send } }), deployment, {});
    KXSDK.InitSdk(7);
    KXSDK.SendMsgToSdk(ask('/c/getBaseChannelInfo'));
    vi.advanceTimersByTime(5000);
    const told = send.mock.calls.map(([object, method, text]) => {
      const { callbackId, type, res } = JSON.parse(text);
      return [object, method, callbackId, type, Object.keys(JSON.parse(res))];
    });
    expect(told).toEqual([
      ['KXSdkHandler', 'InitCallback', 7, 'response', ['response']],
      ['KXSdkHandler', 'InitCallback', 7, 'init', ['bSuccess']],
    ]);
  });

  it('refuses what it can’t call', () => {
    const world = testWorld();
    const { error } = world.console;
    install(world, deployment, {}).initSdk('no function' as never);
    expect(error).toHaveBeenCalledWith('initSdk error: callback must be a Function');
    expect(vi.getTimerCount()).toBe(0);
  });
});
