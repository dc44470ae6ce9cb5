import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { KXBase64 } from '../../../lib/kxsdk/tools/base64';
import { isOneDay, timeInDay } from '../../../lib/kxsdk/tools/calendar';
import { mask } from '../../../lib/kxsdk/tools/mask';
import { scaleInRange } from '../../../lib/kxsdk/tools/numbers';
import { recordVideoTimeLimit } from '../../../lib/kxsdk/tools/recording';
import { format, formatDate, substrFromByte } from '../../../lib/kxsdk/tools/text';
import { KXTimer } from '../../../lib/kxsdk/tools/timer';
import { testSdk, testWorld } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

describe('texts', () => {
  it.each([
    ['%s?gameid=%d&uid=%s', ['a', '7', undefined], 'a?gameid=7&uid='],
    ['%.2f %d', [18, 3.9], '18.00 3'],
    ['%s %s', [{ a: 1 }, null], '{"a":1} null'],
    ['100%, %x %s', ['%d'], '100%, %x %d'],
  ])('%s', (pattern, values, text) => expect(format(pattern, ...values)).toBe(text));

  it('show local dates', () => {
    const date = new Date(2026, 0, 2, 3, 4, 5);
    expect(formatDate(date, 'yyyy-MM-dd HH:mm:ss')).toBe('2026-01-02 03:04:05');
    expect(formatDate(date, '触发时间：HH:mm')).toBe('触发时间：03:04');
  });

  it.each([
    ['中a', 2, ''],
    ['中a', 3, '中'],
    ['a中文', 6, 'a中'],
    ['😀', 3, ''],
    ['ab', 9, 'ab'],
  ])('%s in %d bytes', (text, bytes, cutStr) => {
    expect(substrFromByte(text, bytes)).toEqual({ cutStr, remainStr: text.slice(cutStr.length) });
  });
});

describe('Base64', () => {
  it.each(['', 'a', 'ab', 'abc', '心愿焕新屋', 'é\u0000ÿ', '😀'])('gives %j back', (text) => {
    expect(KXBase64.decode(KXBase64.encode(text))).toBe(text);
    expect(KXBase64.decodeForUrl(KXBase64.encodeForUrl(text)) ?? '').toBe(text);
  });

  it('is the usual one for usual texts', () => {
    expect(KXBase64.encode('心愿')).toBe(Buffer.from('心愿').toString('base64'));
  });

  it('changes only the first sign of each kind for addresses', () => {
    expect(KXBase64.encode('>>>>>>???')).toBe('Pj4+Pj4+Pz8/');
    expect(KXBase64.encodeForUrl('>>>>>>???')).toBe('Pj4-Pj4+Pz8*');
    expect(KXBase64.encodeForUrl('')).toBeNull();
  });
});

describe('what log lines show', () => {
  const secret = 'abc123';
  const settings = {
    s_sdk_vivo_app_secret: secret,
    s_sdk_x_private_key: `-----\n${secret}"\\`,
    s_sdk_x_clientSecret: secret,
  };
  const nested = JSON.stringify({ copInfo: JSON.stringify(settings) });
  it.each([
    ['an object', settings],
    ['a list in an object', { list: [settings] }],
    ['a JSON text', JSON.stringify(settings)],
    ['a JSON text in a JSON text', nested],
    ['half a JSON text', nested.slice(0, -9)],
    ['a JSON text in a sentence', `KXStorageManager.getStorage(a) => [${nested}]`],
    ['a table of secrets', { keys: 1, s_x_serverkey: { deep: secret } }],
  ])('of %s is no secret', (_, value) => {
    const shown = JSON.stringify(mask(value));
    expect(shown).not.toContain(secret);
    expect(shown).toContain('***');
  });

  it('is everything else as it was', () => {
    const circle: Record<string, unknown> = { text: '{"a": 1}', s_x_key: '', list: [1, null] };
    circle.self = circle;
    expect(mask(circle)).toEqual({ text: '{"a": 1}', s_x_key: '', list: [1, null], self: '...' });
  });
});

describe('a timer', () => {
  it.each([
    { repeatCount: 0, calls: 1 },
    { repeatCount: 1, calls: 1 },
    { repeatCount: 3, calls: 3 },
    { repeatCount: -1, calls: 10 },
  ])('of $repeatCount calls back $calls times in ten seconds', ({ repeatCount, calls }) => {
    const callback = vi.fn(() => {
      throw new Error('a fault that stops nothing');
    });
    const timer = new KXTimer(testSdk(), 1, repeatCount, callback).start().start();
    vi.advanceTimersByTime(10_000);
    expect(callback).toHaveBeenCalledTimes(calls);
    expect(timer.usedTime).toBe(calls);
    expect(timer.isRunning()).toBe(repeatCount < 0);
  });
});

describe('a lot', () => {
  it.each([
    { weights: [30, 50, 40], draw: 0.29, index: 0 },
    { weights: [30, 50, 40], draw: 0.3, index: 1 },
    { weights: [30, 50, 40], draw: 0.8, index: 2 },
    { weights: [0, 0], draw: 0, index: null },
    { weights: [100, 50], draw: 0.999, index: 0 },
  ])('over $weights at $draw draws $index', ({ weights, draw, index }) => {
    const { random } = testSdk({ world: { random: () => draw } });
    expect(random.calcWheelTargetByArray(weights, 100)).toBe(index);
  });

  it('can draw both ends, and entries by their weight', () => {
    const low = testSdk({ world: { random: () => 0 } }).random;
    const high = testSdk({ world: { random: () => 0.9999 } }).random;
    expect([low.random(5), high.random(5), low.random(200, 2000), high.random(200, 2000)]).toEqual([1, 5, 200, 2000]);
    const list = [{ weight: '0' }, { weight: '2 of 3' }, { weight: 1 }];
    expect(low.calcWheelTarget(list, 'weight')).toBe(list[1]);
    expect(high.calcWheelTarget(list, 'weight')).toBe(list[2]);
    expect(high.calcWheelTarget([{ weight: 'none' }], 'weight')).toBeNull();
  });

  it('makes user ids that the services accept', () => {
    const { random } = testSdk();
    const ids = Array.from({ length: 50 }, () => random.createRandomUserId());
    for (const id of ids) expect(id).toMatch(/^\w{22}$/);
    expect(new Set(ids).size).toBe(50);
  });
});

it.each([
  ['2', 10, '录屏时间少于15秒'],
  [7, 301, '录屏时间大于300秒'],
  ['1', 300, ''],
  [undefined, 3, ''],
])('a recording of kind %s and %d seconds: "%s"', (kind, seconds, msg) => {
  expect(recordVideoTimeLimit(testSdk().config, kind, seconds)).toEqual({ isConform: !msg, msg });
});

it('tells days by the local midnight', () => {
  const at = (day: number, hour: number) => new Date(2026, 2, day, hour).getTime() / 1000;
  expect(isOneDay(at(1, 0), at(1, 23))).toBe(true);
  expect(isOneDay(at(1, 23), at(2, 0))).toBe(false);
  expect(timeInDay(at(1, 1) + 0.5)).toBe(3600.5);
});

it('scales into a range, also backwards', () => {
  const rows = [3, 13, 30].map((count) => scaleInRange(count, 8.5, 17.5, 430, 826));
  expect(rows).toEqual([430, 628, 826]);
  expect(scaleInRange(1, 10, 0, 0, 100)).toBe(90);
});

describe('the store', () => {
  it('keeps values for this run while no channel does', () => {
    const world = testWorld();
    const { warn } = world.console;
    const { storage } = testSdk({ world });
    storage.setStorage('a', '1');
    expect(warn).toHaveBeenCalledWith('KXStorageManager.setStorage 未找到实现！');
    expect(storage.getStorage('a')).toBe('1');
    storage.setStorage('a', null);
    expect(storage.getStorage('a')).toBeNull();
  });

  it('asks the channel first, and keeps a record for each class and game', () => {
    const { storage, bus } = testSdk({ config: { s_sdk_megadata_game_id: '7' } });
    const kept = new Map([['KXOther_record_7', 'no record']]);
    bus.addListener('/sdk/getStorge', -1, (event) => event.setReturnValue(kept.get(event.data.key)));
    bus.addListener('/sdk/setStorge', -1, ({ data }) => void kept.set(data.key, String(data.data)));
    storage.saveRecord('KXThing', { a: [1] });
    expect(kept.get('KXThing_record_7')).toBe('{"a":[1]}');
    expect(storage.loadRecord('KXThing')).toEqual({ a: [1] });
    expect(storage.loadRecord('KXOther')).toEqual({});
  });
});

describe('a request', () => {
  const never = new Promise<never>(() => {});
  const half = () => new Response(new ReadableStream({ start: (stream) => stream.error(new Error('cut off')) }));
  it.each([
    { name: 'an answer', fetch: async () => new Response('text'), outcome: 'success text' },
    { name: 'no content', fetch: async () => new Response(null, { status: 204 }), outcome: 'fail 204' },
    { name: 'an error', fetch: async () => new Response('sorry', { status: 500 }), outcome: 'fail 500' },
    { name: 'half an answer', fetch: async () => half(), outcome: 'fail on error :Error: cut off' },
    { name: 'no network', fetch: () => Promise.reject(new Error('down')), outcome: 'fail on error :Error: down' },
    {
      name: 'a page that forbids it',
      fetch: () => {
        throw new Error('forbidden');
      },
      outcome: 'fail on error :Error: forbidden',
    },
    { name: 'silence', fetch: () => never, outcome: 'fail timeout' },
    {
      name: 'an answer that comes too late',
      fetch: () => new Promise<Response>((done) => setTimeout(() => done(new Response('late')), 6000)),
      outcome: 'fail timeout',
    },
  ])('to $name ends once: $outcome', async ({ fetch, outcome }) => {
    const { http } = testSdk({ world: { fetch } });
    const outcomes: string[] = [];
    const note = (kind: string) => (text: string) => {
      outcomes.push(`${kind} ${text}`);
      throw new Error('a fault of the caller');
    };
    http.httpGet({ url: 'https://service.test/', success: note('success'), fail: note('fail') });
    expect(outcomes).toEqual([]);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(outcomes).toEqual([outcome]);
  });

  it.each(['', '/getdata/', 'getdata?a=https://x'])(
    'to "%s" fails before it reaches the game’s own page',
    async (url) => {
      const world = testWorld({ fetch: vi.fn() });
      const fail = vi.fn();
      testSdk({ world }).http.httpGet({ url, fail });
      await vi.advanceTimersByTimeAsync(0);
      expect(fail).toHaveBeenCalledOnce();
      expect(world.fetch).not.toHaveBeenCalled();
    },
  );

  it('posts a text byte for byte, and not as a form', async () => {
    const fetch = vi.fn(async (_: string, __: RequestInit) => new Response(''));
    testSdk({ world: { fetch } }).http.httpPost({ url: 'https://service.test/', postData: 'updata={"a":"b&c=d"}' });
    await vi.advanceTimersByTimeAsync(0);
    const [address, init] = fetch.mock.calls[0]!;
    const request = new Request(address, { ...init, signal: null });
    expect(request.headers.get('Content-Type')).toMatch('text/plain');
    expect(await request.text()).toBe('updata={"a":"b&c=d"}');
  });

  it('that must be enciphered is never sent plainly', async () => {
    const fetch = vi.fn(async (_: string, __: RequestInit) => new Response(''));
    const options = { url: 'https://service.test/', postString: 'rows', fail: vi.fn() };
    testSdk({ world: { fetch } }).http.httpPostEncryption(options);
    await vi.advanceTimersByTimeAsync(0);
    expect(options.fail).toHaveBeenCalledOnce();
    expect(fetch).not.toHaveBeenCalled();
    testSdk({ world: { fetch, encipher: (text) => `~${text}` } }).http.httpPostEncryption(options);
    await vi.advanceTimersByTimeAsync(0);
    expect(fetch.mock.calls[0]![1].body).toBe('~rows');
  });
});
