/*
 * Runs complete SDKs against a local server that is started anew before each test. `openPage`
 * builds a page over a given storage, so two pages that share a storage act as one game before and
 * after a restart. The tests steer the server through `server.state.treatments` and
 * `server.state.config`, report rows or send commands, and then poll `server.state.rows`, the
 * storage or the messages received. Timers and requests run in real time here, so results are
 * polled for rather than read at once.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { builtInConfig } from '../../../lib/kxsdk/config/builtin';
import { KXModuleCdk } from '../../../lib/kxsdk/features/cdk';
import type { KXSdkManager } from '../../../lib/kxsdk/hub/manager';
import { partsIn } from '../../../lib/kxsdk/parts';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import type { World } from '../../../lib/kxsdk/world';
import { newState, startSdkServer, type Treatment } from '../../sdkServer';
import { answers, testSdk, testWorld } from './sdk';

// The whole SDK in the demo channel against a real server.

/** Soon gives up waiting, where a service may be silent. */
const impatient = { i_net_timeout: 150 };

/**
 * Not a constant, because the restart test puts a second server here, and the cleanup must close
 * the one that is running at the end.
 */
let server: Awaited<ReturnType<typeof startSdkServer>>;
let pages: { leave(): void }[] = [];

beforeEach(async () => {
  server = await startSdkServer();
});
afterEach(async () => {
  // Pages are left before the server closes, so that none of their timers or open requests
  // outlives the test.
  for (const page of pages) page.leave();
  pages = [];
  await server.close();
});

/** Opens the game's page. Leaving it ends its timers and requests. */
function openPage(storage: World['storage'], config: JsonObject = {}, modules = partsIn().modules) {
  const timers = new Set<unknown>();
  const left = new AbortController();
  const world = testWorld({
    storage,
    setInterval: (run, milliseconds) => {
      const timer = setInterval(run, milliseconds);
      timers.add(timer);
      return timer;
    },
    // The SDK's own signal is joined with that of the page, not replaced by it: a request ends
    // when either one is aborted.
    fetch: (address, init) => fetch(address, { ...init, signal: AbortSignal.any([init.signal!, left.signal]) }),
  });
  // `config` is spread after these values, so a test can still overrule them, as the restart test
  // does with mode 0.
  const inHurry = { i_sdk_megadata_mode: 1, i_sdk_megadata_upload_span: 10 };
  const sdk = testSdk({
    world,
    parts: { ...partsIn(), modules },
    config: { ...builtInConfig(server.address), s_sdk_cop_game_id: '0', ...inHurry, ...config },
  });
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  sdk.onRequest('{"cmd":"/c/setVersion"}');
  const leave = () => {
    for (const timer of timers) clearInterval(timer as NodeJS.Timeout);
    left.abort();
  };
  pages.push({ leave });
  return { sdk, received, leave };
}

const report = ({ statisManager }: KXSdkManager, names: readonly string[]) => {
  for (const name of names) statisManager.reportCopFail(name);
};
/**
 * Column 7 of a `61-4` row holds the name given to `reportCopFail`. The filter leaves out rows
 * that the SDK reports by itself.
 */
const arrived = () => server.state.rows.filter(({ typeid }) => typeid === '61-4').map(({ updata }) => updata[7]);
const numbered = (from: number, count: number) => Array.from({ length: count }, (_, n) => `row ${from + n}`);

it('Every accepted row reaches a service that fails in every way', async () => {
  const treatments: Treatment[] = ['error', 'silent', 'hangUp', 'half', 40, 'error', 'half', 'ok'];
  server.state.treatments.statistics = treatments;
  const { sdk } = openPage(testWorld().storage, impatient);
  const names = numbered(0, 330);
  // Ten groups of 33 rows with pauses of 5 ms between them, so that new rows can come in while a
  // request is under way.
  for (let n = 0; n < names.length; n += 33) {
    report(sdk, names.slice(n, n + 33));
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  // Sets are compared, since a row may arrive twice when a request fails after the server has read
  // it.
  await expect.poll(() => new Set(arrived())).toEqual(new Set(names));
  // The server uses up this very array. With just the last entry left, each of the seven failures
  // before it has really happened.
  expect(treatments).toEqual(['ok']);
});

it('Rows survive a restart of the service, and of the game', async () => {
  const { storage } = testWorld();
  // The second server needs the same port, because the first page's address is reused, and the
  // same state, where the rows are collected.
  const { state, port } = server;
  await server.close();
  const first = openPage(storage);
  report(first.sdk, numbered(0, 150));
  // Those in the middle of a request are saved when it has failed.
  await expect.poll(() => storage!.getItem('KXStatisManager_record_1')).toMatch(/row 0".*row 149"/);
  // If the first page stayed open, it could deliver the rows itself, and the second page would
  // prove nothing.
  first.leave();

  server = await startSdkServer(state, port);
  // Statistics are off now, but these rows were accepted.
  openPage(storage, { i_sdk_megadata_mode: 0 });
  // Unlike the first test this one compares lists, so order counts and a repeated row fails.
  await expect.poll(arrived).toEqual(numbered(0, 150));
});

it('Rows are found again after a remote configuration that names another game', async () => {
  const { storage } = testWorld();
  const { state } = server;
  state.config = { s_sdk_megadata_game_id: '2' };
  state.treatments.statistics = ['error'];
  const first = openPage(storage, { s_sdk_cop_game_id: '1' });
  // The row must be reported after the remote value has replaced the local one; otherwise the
  // change of game would not be tested.
  await expect.poll(() => first.sdk.config.get('s_sdk_megadata_game_id')).toBe('2');
  report(first.sdk, ['row']);
  await expect.poll(() => storage!.getItem('KXStatisManager_record_1')).toContain('"row"');
  first.leave();

  state.treatments.statistics = ['ok'];
  // This page starts with game id 0 instead of 1, and still has to find the record that was saved
  // before.
  openPage(storage);
  await expect.poll(arrived).toContain('row');
});

it('The game starts and plays on whatever the services do', async () => {
  for (const treatment of ['error', 'silent', 'hangUp', 'half', 'garbage'] as const) {
    // Fresh lists and an empty storage for each pass, so that nothing left from the treatment
    // before can help the page to start.
    const { config, time } = { config: [treatment], time: [treatment] };
    server.state.treatments = { config, time };
    const { sdk, received } = openPage(testWorld().storage, { ...impatient, s_sdk_cop_game_id: '1' });
    sdk.onRequest('{"cmd":"/c/checkTimeChange"}');
    const heard = () => received.map(({ cmd }) => cmd);
    await expect.poll(heard).toEqual(expect.arrayContaining(['/c/channelInfoResult', '/c/checkTimeChangeResult']));
  }
});

it('A gift code is redeemed once', async () => {
  // The page has no storage at all, and the gift code module is the sole module.
  const { sdk, received } = openPage(undefined, {}, (hub) => [new KXModuleCdk(hub)]);
  for (const message of ['兑换成功', '兑换码无效']) {
    sdk.onRequest('{"cmd":"/c/useCdkey","data":{"cdkStr":"GIFT"}}');
    await expect.poll(() => received.at(-1)!.data).toMatchObject({ message });
  }
  const goods = received.filter(({ cmd }) => cmd === '/c/useCdkey').map(({ data }) => data.data);
  // The expected goods come from a fresh state, not from that of the server, which the first
  // redemption may have changed. The second answer brings an empty list.
  expect(goods).toEqual([newState().gifts.GIFT, []]);
});
