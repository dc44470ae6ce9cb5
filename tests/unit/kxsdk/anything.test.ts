/*
 * Feeds random but repeatable input to a whole SDK and checks that it still answers afterwards.
 * One seeded generator makes the messages, the configurations, the replies of the service and the
 * `random` of the test world, so a failing run can be repeated as long as the order of draws stays
 * the same. Timers are fake and move only when a test advances them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { builtInConfig } from '../../../lib/kxsdk/config/builtin';
import { KXConst } from '../../../lib/kxsdk/const';
import { KXSdkManager } from '../../../lib/kxsdk/hub/manager';
import { KXLog } from '../../../lib/kxsdk/log';
import { partsIn } from '../../../lib/kxsdk/parts';
import { testWorld } from './sdk';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** Numbers from 0 to 1 that are the same in each run. */
function numbers(seed: number) {
  let state = seed;
  return () => {
    // `Math.imul` keeps the low 32 bits and `>>> 0` makes the sum unsigned, so the result is at
    // least 0 and below 1. Seed 1 gives the state 1015568748, or about 0.236.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

const texts = ['', '0', '1', 'nil', '*', 'constructor', '__proto__', '{"a":[1]}', '{"a"', '中', '1||0&&0', '(1.x>2)'];
const names = ['userData', 'advId', 'index', 'key', 'data', 'code', 'exp', 'toString', '1', '__proto__'];

/** The whole SDK, silent, with a service that answers anything at all. */
function setUp(seed: number) {
  const random = numbers(seed);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const anything = (depth = 0): unknown => {
    // Deeper than 3, only the first four kinds are drawn. They have no children, so the nesting
    // ends.
    const kind = Math.floor(random() * (depth > 3 ? 4 : 6));
    if (kind === 0) return pick([null, true, false]);
    if (kind === 1) return pick([0, 1, -1, 1e308, 0.5, 101]);
    if (kind < 4) return pick(texts);
    const children = Array.from({ length: Math.floor(random() * 4) }, () => anything(depth + 1));
    // Names may repeat, and then the last child wins. `fromEntries` makes "__proto__" an ordinary
    // own property, so it is still there in the JSON.
    return kind === 4 ? children : Object.fromEntries(children.map((child) => [pick(names), child]));
  };
  const settings = [...Object.keys(builtInConfig()), 'o_sdk_adv_show_list'];
  const configuration = () =>
    Object.fromEntries(
      Array.from({ length: 20 }, () => {
        const value = anything();
        // About half of the values go in as JSON text, the others raw.
        return [pick(settings), random() < 0.5 ? value : JSON.stringify(value)];
      }),
    );
  const none = () => {};
  const world = testWorld({
    random,
    console: { info: none, log: none, warn: none, error: none },
    fetch: async () => new Response(JSON.stringify(anything())),
  });
  const sdk = new KXSdkManager(world, partsIn(), new KXLog(world), builtInConfig('https://service.test'));
  const answer = vi.fn((text: string) => JSON.parse(text));
  sdk.initKxsdk(answer);
  sdk.onRequest('{"cmd":"/c/setVersion"}');
  return { sdk, pick, anything, configuration, answer };
}

const commands = Object.values(KXConst).filter((value) => typeof value === 'string' && value.startsWith('/'));

it('lets no message of the game throw', async () => {
  const { sdk, pick, anything, answer } = setUp(1);
  for (let n = 0; n < 100_000; n++) {
    const text = JSON.stringify({ cmd: pick(commands), data: anything() });
    // Each fiftieth message loses 1 to 9 characters at its end and so is broken JSON: message 50
    // loses 6.
    sdk.onRequest(n % 50 ? text : text.slice(0, -1 - (n % 9)));
    if (n % 5000 === 0) await vi.advanceTimersByTimeAsync(1000);
  }
  // Earlier answers are forgotten, so the one counted below shows that the SDK still works after
  // all the messages.
  answer.mockClear();
  sdk.onRequest('{"cmd":"/c/getBaseChannelInfo"}');
  expect(answer).toHaveBeenCalledOnce();
});

it('lets no remote configuration throw', async () => {
  const { sdk, configuration, answer } = setUp(2);
  const { bus, config } = sdk;
  for (let n = 0; n < 2000; n++) {
    config.updateValueByCop(configuration());
    bus.dispatch(KXConst.CMD_SDK_ON_COP_CHANGED, {});
    sdk.onRequest('{"cmd":"/c/openAdv","data":{"advId":"1"}}');
    bus.dispatchWithReturn(KXConst.CMD_SDK_COLLECTION_MODULE_CHECKER_CONFIG, {});
    if (n % 100 === 0) await vi.advanceTimersByTimeAsync(1000);
  }
  answer.mockClear();
  sdk.onRequest('{"cmd":"/c/setVersion"}');
  await vi.advanceTimersByTimeAsync(3100);
  expect(answer.mock.calls.map(([text]) => JSON.parse(text).cmd)).toContain('/c/channelInfoResult');
});
