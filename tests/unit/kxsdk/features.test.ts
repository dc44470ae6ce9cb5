import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { KXModuleCdk } from '../../../lib/kxsdk/features/cdk';
import { KXModuleClipboard } from '../../../lib/kxsdk/features/clipboard';
import { KXModuleDefault } from '../../../lib/kxsdk/features/time';
import { KXModuleUserData } from '../../../lib/kxsdk/features/userData';
import type { KXStatisManager } from '../../../lib/kxsdk/statis/manager';
import { answers, spyPart, testSdk } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** The feature modules without a channel. The service gives the reply, or fails without one. */
function started(reply?: string) {
  const fetch = vi.fn(async (_: string) => new Response(reply, { status: reply === undefined ? 500 : 200 }));
  const statis = spyPart<KXStatisManager>();
  const sdk = testSdk({
    world: { fetch },
    parts: {
      statisManager: () => statis,
      modules: (hub) => [
        new KXModuleCdk(hub),
        new KXModuleUserData(hub),
        new KXModuleClipboard(hub),
        new KXModuleDefault(hub),
      ],
    },
  });
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  sdk.onRequest('{"cmd":"/c/setVersion"}');
  const ask = async (cmd: string, data: object) => {
    sdk.onRequest(JSON.stringify({ cmd, data }));
    await vi.advanceTimersByTimeAsync(10);
    return received.slice(1);
  };
  return { sdk, ask, fetch, statis };
}

describe('a gift code', () => {
  const goods = [{ goodsid: '0', count: 5 }];
  const accepted = { code: 1, data: goods, message: '兑换成功' };
  const failed = { code: 0, message: '请求超时' };

  it.each([
    ['{"code":"0","message":"[{"goodsid":"0","count":5}]"}', accepted, '1'],
    ['{"message":"[{"goodsid":"0","count":5}]","code":"0"}', accepted, '1'],
    [JSON.stringify({ message: JSON.stringify(goods), code: '0' }), accepted, '1'],
    [JSON.stringify({ code: 1, message: goods }), accepted, '1'],
    ['{"code":"2","message":"已使用"}', { code: 0, data: [], message: '已使用' }, '2'],
    ['<html>', failed, 0],
    [undefined, failed, 0],
  ])('with the reply %s is answered', async (reply, data, reported) => {
    const { ask, statis } = started(reply);
    expect(await ask('/c/useCdkey', {})).toEqual([{ cmd: '/c/useCdkey', data }]);
    expect(statis.reportOpenCdk).toHaveBeenCalledExactlyOnceWith(reported);
  });

  it.each([
    ['a b&c=', 'a%20b%26c%3D'],
    // A field that is full cuts the last sign in two.
    ['a\ud83d', 'a%EF%BF%BD'],
  ])('reaches the service as it was typed: %j', async (cdkStr, sent) => {
    const { ask, fetch } = started('{}');
    await ask('/c/useCdkey', { userId: 'u', cdkStr, channelId: 7 });
    expect(fetch.mock.calls[0]![0]).toBe(
      `https://service.test/commoncdk/usecdk?userId=u&cdkStr=${sent}&appId=0&channelId=7`,
    );
  });
});

describe('the clock', () => {
  const now = Date.UTC(2026, 0, 1);
  it.each([
    [String(now - 300_000), false, now - 300_000],
    [String(now + 300_001), true, now + 300_001],
    ['soon', true, 0],
    [undefined, true, 0],
  ])('is checked against the reply %s', async (reply, bChange, serverTime) => {
    vi.setSystemTime(now);
    const { ask } = started(reply);
    const data = { bChange, serverTime, timeDeferenceLimit: 300_000 };
    expect(await ask('/c/checkTimeChange', {})).toEqual([{ cmd: '/c/checkTimeChangeResult', data }]);
  });
});

it('The clipboard can’t be used without a channel', async () => {
  const { ask, sdk } = started();
  expect(sdk.channelInfo.isSupportClipboardData).toBe(false);
  await ask('/c/setClipboardData', { clipboardData: 'a', userData: 1 });
  expect(await ask('/c/getClipboardData', {})).toEqual([
    { cmd: '/c/setClipboardDataResult', data: { code: 0, msg: '保存失败', clipboardData: 'a', userData: 1 } },
    { cmd: '/c/getClipboardDataResult', data: { code: 0, msg: '获取失败', clipboardData: null } },
  ]);
});

it('The player’s data are left to channels', async () => {
  const { ask, fetch } = started('{"code":0}');
  expect([...(await ask('/c/saveUserData', {})), ...(await ask('/c/getUserData', {}))]).toEqual([]);
  expect(fetch).not.toHaveBeenCalled();
});
