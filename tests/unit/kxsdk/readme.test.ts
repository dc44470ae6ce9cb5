import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as kxsdk from '../../../lib/kxsdk';
import { KXModuleKxsdkDemo } from '../../../lib/kxsdk/channel/demo';
import type { PanelItem } from '../../../lib/kxsdk/ui/items';
import { answers, testWorld } from './sdk';

const { KXConst } = kxsdk;
const readme = readFileSync('lib/kxsdk/README.md', 'utf8');

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** A started SDK, and the inside of it. */
function start(channel: kxsdk.MakeChannel, config: kxsdk.JsonObject = {}, world = testWorld()) {
  const { received, callback } = answers();
  let sdk!: kxsdk.Sdk;
  const keep = (inside: kxsdk.Sdk) => {
    sdk = inside;
    return channel(inside);
  };
  const KXSDK = kxsdk.install(
    world,
    { channel: keep, config: { ...config, s_sdk_cop_game_id: '0' }, serviceAddress: 'https://service.test' },
    {},
  );
  KXSDK.initSdk(callback);
  const ask = (cmd: string, data: unknown = {}) => {
    received.length = 0;
    KXSDK.sendMsgToSdk(JSON.stringify({ cmd, data }));
    return [...received];
  };
  ask('/c/setVersion');
  return { sdk, received, ask };
}

/** The readme's own platform. */
function onPlatform() {
  const stored = testWorld().storage!;
  const platform = {
    storage: stored,
    share: (done: (isDone: boolean) => void) => done(true),
    showVideo: vi.fn((_unit: string, begun: () => void, ended: (isWatched: boolean) => void) => {
      begun();
      ended(true);
    }),
  };
  let started!: ReturnType<typeof start>;
  const install = (_: unknown, { channel, config }: { channel: kxsdk.MakeChannel; config: kxsdk.JsonObject }) => {
    const world = testWorld({
      storage: undefined,
      fetch: async () => new Response('{"code":"2","message":"unknown"}'),
    });
    started = start(channel, { ...config, s_sdk_age_level_info: '8+' }, world);
  };
  const code = /```js\n(.*?)```/s.exec(readme)![1]!;
  const body = code.replace(/^import (\{.*\}) from '.\/kxsdk';/, 'const $1 = kxsdk;');
  new Function('kxsdk', 'platform', body)({ ...kxsdk, browserWorld: () => ({}), install }, platform);
  return { ...started, platform };
}

const inDemo = () => start((sdk) => new KXModuleKxsdkDemo(sdk));

describe("the readme's platform", () => {
  it('takes the place of the demo', () => {
    const { ask, platform, sdk } = onPlatform();
    const [info] = ask('/c/setVersion');
    expect(info!.data).toMatchObject({ isShareEnabled: true, isPayEnabled: false });
    expect(platform.storage.getItem('mUserId_1')).toBe(info!.data.uuid);
    expect(sdk.channelInfo.channelName).toBe('mine');
    expect(ask('/c/openShare', { userData: 5 })).toEqual([
      { cmd: '/c/shareResult', data: { code: 1, msg: '', userData: 5 } },
    ]);
    expect(ask('/c/openPay', { payId: 1 })).toEqual([]);
  });

  it('pays for a video that was watched, and only for that', () => {
    const { ask, platform } = onPlatform();
    const watch = () => ask('/c/openAdv', { advId: '4' }).map(({ cmd, data }) => `${cmd.slice(3, -6)} ${data.code}`);
    expect(watch()).toEqual(['openAdv 1', 'rewardAdv 1', 'closeAdv 1']);
    platform.showVideo.mockImplementationOnce((_unit, begun, ended) => {
      begun();
      ended(false);
    });
    expect(watch()).toEqual(['openAdv 0']);
    expect(platform.showVideo).toHaveBeenLastCalledWith('unit-7', expect.anything(), expect.anything());
  });
});

/** By command, the fields that it reads, and by answer, the fields that this has. */
interface Command {
  reads: Set<string>;
  answers: Record<string, Set<string>>;
}

const codesIn = (text = '') => [...text.replace(/\(.*?\)/g, '').matchAll(/`([^`]+)`/g)].map(([, code]) => code!);

/** The table under a heading. */
function readTable(heading: string) {
  const commands: Record<string, Command> = {};
  let last: Command | undefined;
  const section = readme.split(`## ${heading}\n`)[1]!.split('\n## ')[0]!;
  for (const line of section.split('\n').filter((row) => /^\| (`\/c|\|)/.test(row))) {
    const [, names, , fields, answer, answerFields] = line.split('|');
    for (const name of codesIn(names)) {
      last = { reads: new Set(codesIn(fields)), answers: {} };
      commands[name] = last;
    }
    const list = answerFields?.includes('see below') ? /has these fields: (.*?)\./s.exec(section)![1] : answerFields;
    for (const name of codesIn(answer)) last!.answers[name] = new Set(codesIn(list));
  }
  return commands;
}

const values: kxsdk.JsonObject = {
  advId: '4',
  advIds: ['4'],
  payId: 1,
  gameIndex: 1,
  type: 'reward',
  style: {},
  userInfo: { uid: 'a', score: 1 },
  info: { rankid: 'r', uids: [], scores: [] },
  channel: 'vivo',
  debugMode: 1,
};

/** Sends a command and watches which fields are read and what is answered. */
async function observe({ sdk, received }: ReturnType<typeof start>, cmd: string, seen: Command) {
  received.length = 0;
  const own = new Set<string | symbol>();
  const data = new Proxy({} as kxsdk.JsonObject, {
    get: (target, name: string) => {
      if (own.has(name)) return target[name];
      seen.reads.add(name);
      return values[name] ?? name;
    },
    // The SDK notes things of its own on a request.
    set: (target, name: string, value) => {
      own.add(name);
      target[name] = value;
      return true;
    },
  });
  sdk.bus.dispatch(cmd, data);
  await vi.advanceTimersByTimeAsync(2100);
  for (const answer of received) {
    // Some commands make the SDK report a row by itself.
    if (answer.cmd === KXConst.CMD_POST_MEGADATA_RESULT && cmd !== KXConst.CMD_POST_MEGADATA) continue;
    seen.answers[answer.cmd] ??= new Set();
    for (const name of Object.keys(answer.data)) seen.answers[answer.cmd]!.add(name);
  }
}

const sorted = ({ reads, answers }: Command) => [
  [...reads].sort(),
  Object.entries(answers)
    .map(([name, fields]) => [name, [...fields].sort()])
    .sort(),
];

describe("the readme's tables", () => {
  it('name every message', () => {
    const names = Object.values(KXConst).filter((name) => typeof name === 'string' && name.startsWith('/c/'));
    const named = new Set(readme.match(/\/c\/\w+/g));
    expect([...named].sort()).toEqual([...new Set(names)].sort());
  });

  it('tell the fields of what the platform serves', async () => {
    for (const [cmd, command] of Object.entries(readTable('Commands that the platform serves'))) {
      const seen: Command = { reads: new Set(), answers: {} };
      for (const choice of [true, false]) {
        const demo = inDemo();
        demo.sdk.log.allowConsole = false;
        demo.ask('/c/setKxsdkdemoDebugMode', { debugMode: 1 });
        demo.sdk.world.confirm = () => choice;
        await observe(demo, cmd, seen);
      }
      expect.soft([cmd, ...sorted(seen)]).toEqual([cmd, ...sorted(command)]);
    }
  });

  it('tell the fields of what the SDK serves', async () => {
    const table = readTable('Commands that the SDK serves on every platform');
    for (const [cmd, command] of Object.entries(table)) {
      const seen: Command = { reads: new Set(), answers: {} };
      const own = onPlatform();
      const { advManager, log } = own.sdk;
      log.allowConsole = false;
      own.platform.showVideo.mockImplementation((unit, _, ended) => {
        const { data } = advManager.getAdvSlotByAdvId('4')!.openingInfo!;
        advManager.onAdvObjectLifeCycleClick(`Video_${unit}`, '', data);
        ended(true);
      });
      await observe(own, cmd, seen);
      expect.soft([cmd, ...sorted(seen)]).toEqual([cmd, ...sorted(command)]);
    }
  });
  it('tell the fields of what comes unasked', () => {
    const { sdk, received } = onPlatform();
    received.length = 0;
    sdk.copManager.triggerCopInfoResult();
    const { answers } = sdk.advManager;
    answers.responseOpenNativeAdvResult({}, '', 1, '');
    answers.pauseSound();
    answers.resumeSound();
    const items = sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) as PanelItem[];
    for (const text of ['清理游戏存档', '跳过新手引导', '打开'])
      items.find((item) => item.type === 'button' && item.text === text)!.onClick!();

    const table = readTable('What the game is told without having asked');
    const fields = Object.fromEntries(Object.entries(table).map(([cmd, { reads }]) => [cmd, [...reads].sort()]));
    expect(Object.fromEntries(received.map(({ cmd, data }) => [cmd, Object.keys(data).sort()]))).toEqual(fields);
  });
});
