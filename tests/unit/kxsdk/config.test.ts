/*
 * Tests how settings get from the built-in defaults and the remote service to their users, and
 * what the developer panel and the console show of them. `served` starts an SDK against a scripted
 * service, and `panel` builds on it to press the panel's items. Time is fake, so retries happen
 * only as far as a test moves the clock.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { builtInConfig } from '../../../lib/kxsdk/config/builtin';
import type { KXStatisManager } from '../../../lib/kxsdk/statis/manager';
import type { KXModuleCheckerManager } from '../../../lib/kxsdk/ui/checker';
import type { PanelItem } from '../../../lib/kxsdk/ui/items';
import { answers, spyPart, testSdk, testWorld } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

describe('the settings', () => {
  it('ship whole and without secrets', () => {
    const config = builtInConfig();
    expect(Object.keys(config)).toHaveLength(411);
    expect(Object.keys(config.t_sdk_cop_simulate_city_data as object)).toHaveLength(359);
    // Comparing key and value together makes a failure name the setting.
    for (const [key, value] of Object.entries(config))
      if (/key$|secret/i.test(key)) expect([key, value]).toEqual([key, '']);
  });

  it('follow only the last remote configuration', () => {
    const { config, log } = testSdk();
    // Serves a new name, overrides some defaults and gives a table setting a number, which `table`
    // turns into an empty table.
    config.updateValueByCop({ s_new: 'a', s_sdk_version: 'nil', i_sdk_debug_mode: 0, t_sdk_common_event_ids: 5 });
    expect([config.get('s_new'), config.get('s_sdk_version'), log.B_INNER_DEBUG]).toEqual(['a', '', false]);
    expect(config.table('t_sdk_common_event_ids')).toEqual({});
    // An update starts again from the defaults, so s_new, which has none, is gone.
    config.updateValueByCop({});
    expect([config.get('s_new'), config.get('s_sdk_version'), log.B_INNER_DEBUG]).toEqual([null, 'unknown', true]);
    // A debug mode set by hand is different and outlives an update.
    config.setDebugMode(1);
    config.updateValueByCop({});
    expect(config.get('i_sdk_debug_mode')).toBe(1);
  });

  it.each([
    [8000, 8],
    ['', 5],
    ['abc', 5],
    [0, 5],
    [-1, 5],
    [1e12, 5],
  ])('hold a usable time-out when %j is served', (served, seconds) => {
    const { config } = testSdk();
    config.updateValueByCop({ i_net_timeout: served });
    expect(config.get('i_net_timeout')).toBe(served);
    // Served milliseconds become seconds, 8000 giving 8. Text that is no number, zero, negative
    // and huge values give 5, while `get` still returns what was served.
    expect(config.seconds('i_net_timeout')).toBe(seconds);
  });
});

/** A started SDK with the remote configuration on, whose service gives the replies one after another. */
async function served(replies: (string | number)[], setup: { config?: object; record?: object; userId?: string } = {}) {
  // Text is a reply with status 200, a number is a bare status, and once the list is used up each
  // further request gets 500.
  const fetch = vi.fn(async (_: string) => {
    const reply = replies.shift();
    return typeof reply === 'string' ? new Response(reply) : new Response('', { status: reply ?? 500 });
  });
  const statis = spyPart<KXStatisManager>();
  const checker = spyPart<KXModuleCheckerManager>();
  const sdk = testSdk({
    world: { fetch },
    parts: { statisManager: () => statis, moduleCheckerManager: () => checker },
    config: { s_sdk_cop_game_id: '1', ...setup.config },
  });
  // The record and the user must be in place before the start, because the address of the request
  // is made from them.
  if (setup.record) sdk.storage.saveRecord('KXCopManager', setup.record);
  sdk.channelInfo._sdkUserId = setup.userId ?? '1_abc_0';
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  sdk.onRequest('{"cmd":"/c/setVersion"}');
  await vi.advanceTimersByTimeAsync(100);
  const addresses = () => fetch.mock.calls.map(([address]) => address);
  return { sdk, statis, checker, received, addresses };
}

describe('the remote configuration', () => {
  it('is laid over the defaults, by the kind of each value', async () => {
    // The prefix sets the kind. Under i_, "12abc" gives 12 but "abc" stays text. Under t_, JSON
    // text is read, while broken text or a raw object gives no table. Under o_, text stays text.
    // The brackets make "__proto__" an own property, which `JSON.stringify` writes out.
    const reply = JSON.stringify({
      i_net_timeout: '8000',
      i_number: '12abc',
      i_text: 'abc',
      s_nil: 'nil',
      t_table: '{"a":1}',
      t_bad: '{"a"',
      t_raw: { a: 1 },
      t_sdk_cop_strategy_setting: '{}',
      o_sdk_adv_show_list: '{"b":2}',
      ['__proto__']: 'harmless',
    });
    const { sdk, received, statis } = await served([reply]);
    expect(statis.reportCopSuccess).toHaveBeenCalledWith(reply);
    expect(sdk.config.getConfig()).toMatchObject({
      ad_h5: '0',
      i_net_timeout: 8000,
      i_number: 12,
      i_text: 'abc',
      s_nil: '',
      t_table: { a: 1 },
      t_bad: '',
      t_raw: '',
      t_sdk_cop_strategy_setting: {},
      o_sdk_adv_show_list: '{"b":2}',
    });
    expect(received.map(({ cmd }) => cmd)).toEqual(['/c/channelInfoResult', '/c/copInfoResult']);
    const [info, cop] = received.map(({ data }) => data);
    expect(info!.copInfo).toBe(cop!.copInfo);
    const copInfo = JSON.parse(String(cop!.copInfo));
    // The game is sent the values as served, where s_nil is still "nil", together with some cop_
    // entries that the SDK adds.
    expect(copInfo).toMatchObject({ s_nil: 'nil', cop_game_id: '1', cop_channel_id: '0', cop_version: '101' });
    expect(cop!.referenceBannerHeight).toBe(200);
  });

  it('is asked for again every 30 seconds until it comes, and the game starts without it', async () => {
    const { received, addresses, statis } = await served([500, 500, '{"a":"1"}']);
    expect(received.map(({ cmd }) => cmd)).toEqual(['/c/channelInfoResult']);
    expect(statis.reportCopFail).toHaveBeenCalledWith('timeout');
    // The clock now stands at 29.1 seconds, so the second request is not yet due. Two minutes more
    // leave time for several, but the third reply succeeds and ends the asking.
    await vi.advanceTimersByTimeAsync(29_000);
    expect(addresses()).toHaveLength(1);
    await vi.advanceTimersByTimeAsync(120_000);
    expect(addresses()).toHaveLength(3);
    expect(received.map(({ cmd }) => cmd)).toEqual(['/c/channelInfoResult', '/c/copInfoResult']);
  });

  it.each(['ok', 'null', '[1]', '"text"'])('counts as empty when the reply is %s', async (reply) => {
    const { sdk, received, addresses } = await served([reply]);
    // A good status with a useless body is an answer and not a failure, so a minute passes without
    // a second request.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(addresses()).toHaveLength(1);
    expect(received.at(-1)!.cmd).toBe('/c/copInfoResult');
    expect(sdk.config.get('ad_h5')).toBe('0');
  });

  it('is not asked for when it is switched off', async () => {
    const { received, addresses, sdk } = await served([], { config: { s_sdk_cop_game_id: '0' } });
    expect(addresses()).toEqual([]);
    expect(received.map(({ cmd }) => cmd)).toEqual(['/c/channelInfoResult']);
    expect(sdk.config.get('ad_h5')).toBe('0');
  });

  // The rows below show that a user ID with a hyphen is left out of the address, that a saved
  // simulation changes the path, that city 0 adds no city parameters, and that a template is
  // encoded, a&b becoming a%26b.
  const query = '?gameid=1&qudao=0&version=101&uid=';
  it.each([
    [{}, '1_abc_0', `getdata/${query}1_abc_0`],
    [{}, '1_a-c_0', `getdata/${query}`],
    [{ simulateCityId: 101 }, 'u', `getdatadebug${query}u&carrierid=0&zoneid=101`],
    [{ simulateCityId: 0, simulateTemplateId: 'a&b' }, 'u', `getdatadebug${query}u&templateId=a%26b`],
  ])('is asked for with %j and the user %s', async (record, userId, address) => {
    const { addresses } = await served(['{}'], { record, userId });
    expect(addresses()).toEqual([`https://service.test/${address}`]);
  });

  it.each([
    ['策略二', '2'],
    ['策略九', '7'],
    ['constructor', '7'],
  ])('under the strategy %s gives %s', async (useCopStrategyName, ad) => {
    // The strategy's value goes over the served 7. An unknown name leaves the 7, and "constructor"
    // must do so too, though plain objects inherit a member of that name.
    const { sdk } = await served(['{"ad_h5":"7"}'], { record: { useCopStrategyName } });
    expect(sdk.config.get('ad_h5')).toBe(ad);
  });
});

describe('the developer panel', () => {
  async function panel() {
    const all = await served(['{"s_other_secret":"abc123","s_a":"b"}']);
    const items = all.sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) as PanelItem[];
    const press = (text: string) => items.find((item) => item.text === text)!.onClick!();
    // Reads the arguments of the newest dialog, with its rows at 1 and its callback at 2. A
    // `press` must have opened one before `pick` is used, which takes the first row that starts
    // with the text.
    const picker = () => vi.mocked(all.checker.showPickerDialog).mock.lastCall!;
    const pick = (text: string) => picker()[2](picker()[1].find((row) => row.text.startsWith(text))!.value);
    return { ...all, items, press, picker, pick };
  }

  it('shows no secret anywhere', async () => {
    const { checker, items, press, picker, pick } = await panel();
    press('远程cop');
    press('显示cConfig');
    // Gathers what the panel gives out: its items, the dialog rows before and after the pick, and
    // at the end the texts written during all these steps.
    const shown = [JSON.stringify(items), JSON.stringify(picker()[1])];
    pick('[s_other_secret]');
    press('查看...');
    shown.push(JSON.stringify(picker()[1]));
    for (const calls of [checker.setItemText, checker.alertPrompt])
      shown.push(JSON.stringify(vi.mocked(calls).mock.calls));
    expect(shown.join('')).not.toContain('abc123');
    expect(checker.setItemText).toHaveBeenCalledWith('labelCop', '远程cop：\n[s_a] = [b]\n[s_other_secret] = [***]\n');
  });

  it('cuts long settings', async () => {
    const { sdk, press, picker } = await panel();
    // The line adds "[s_x] = [" with its end and two quotation marks.
    sdk.config.updateValueByCop({ s_x: 'x'.repeat(50), s_y: 'x'.repeat(51) });
    press('显示cConfig');
    // The added characters are 13, so 50 make a line of 63, which stays whole. With 51 it would
    // have 64, so it is cut, and the cut form has 64 with its dots.
    const lengths = ['[s_x]', '[s_y]'].map((start) => picker()[1].find((row) => row.text.startsWith(start))!.text);
    expect(lengths.map((text) => [text.length, text.endsWith('..')])).toEqual([
      [63, false],
      [64, true],
    ]);
  });

  it('lets a tester be in another city, also after a restart', async () => {
    const { sdk, checker, press, picker, pick } = await panel();
    press('选择城市..');
    expect(
      picker()[1]
        .slice(0, 3)
        .map(({ text }) => text),
    ).toEqual(['_关闭城市模拟', '0_未知城市', '101_北京']);
    expect(picker()[1]).toHaveLength(16);
    pick('加载其他城市');
    expect(picker()[1]).toHaveLength(360);
    pick('501_');
    expect(checker.addDebugInfo).toHaveBeenCalledWith('cop', '已开启COP调试模式，模拟城市：501_宁波');
    // The choice is saved under the key that `served` fills before a start, which is how it lasts
    // beyond a restart.
    expect(sdk.storage.loadRecord('KXCopManager')).toMatchObject({ simulateCityId: 501 });
    pick('0_');
    expect(checker.showMsgTip).toHaveBeenLastCalledWith('cop调试模式已关闭');
  });
});

describe('the console', () => {
  it.each([
    [0, []],
    [1, ['warn', 'error']],
    [2, ['log', 'warn', 'error']],
  ])('in debug mode %d shows %j, of the page and of the engine', (mode, shown) => {
    const written: string[] = [];
    const note = (name: string) => () => void written.push(name);
    const make = () => ({ info: note('info'), log: note('log'), warn: note('warn'), error: note('error') });
    const engine = { on: () => {}, console: make() };
    const { world, config, console: filter } = testSdk({ world: { console: make(), engine } });
    config.setDebugMode(mode);
    filter._hack_console_print_method();
    // The second call must change nothing: if it wrapped the consoles again, a message could be
    // written twice.
    filter._hack_console_print_method();
    written.length = 0;
    for (const target of [world.console, engine.console])
      for (const name of ['log', 'warn', 'error'] as const) target[name]();
    expect(written).toEqual([...shown, ...shown]);
  });

  it('is mirrored to a host that is set, by a socket that may fail and write itself', () => {
    const sent: string[] = [];
    const world = testWorld();
    // `send` writes to the very console that is mirrored and then throws. The mirror must neither
    // send that message again, which would go on without end, nor let the error reach the caller
    // of `warn`.
    const socket = {
      OPEN: 1,
      readyState: 0,
      send: (text: string) => {
        sent.push(text);
        world.console.error('a socket that writes');
        throw new Error('and fails');
      },
      close: vi.fn(),
    };
    world.openSocket = vi.fn(() => socket as unknown as WebSocket);
    world.storage!.setItem('console_lan_id', '10.0.0.2');
    const sdk = testSdk({ world });
    expect(world.openSocket).toHaveBeenCalledExactlyOnceWith('ws://10.0.0.2:3002/websocket/test');
    // Until now the socket was not open, so nothing written earlier is in `sent`.
    socket.readyState = 1;
    const circle: { self?: object } = {};
    // `JSON.stringify` throws on an object that contains itself, so the inner reference has to be
    // replaced, here by "...".
    circle.self = circle;
    world.console.warn('a', circle, { s_key: 'secret' });
    expect(sent).toEqual(['{"type":2,"data":["a",{"self":"..."},{"s_key":"***"}]}']);
    sdk.console._close_console_print_LAN();
    expect(socket.close).toHaveBeenCalledOnce();
    world.console.warn('b');
    expect(sent).toHaveLength(1);
  });
});
