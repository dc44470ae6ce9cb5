/*
 * Tests the statistics from a report or a game command to the request that carries it, with a fake
 * clock and a `fetch` that records what it is sent. `started` builds the SDK; `running` also sends
 * off the row of the game's start, so that a test sees its own rows alone. Most tests then report
 * something, call `send` to push the queue out, and compare the rows. The groups cover the columns
 * of rows, the queue with its failures and limits, the commands of the game, and the developer
 * panel.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { partsIn } from '../../../lib/kxsdk/parts';
import { KXModuleMegadata } from '../../../lib/kxsdk/statis/gameCommands';
import { KXStatisManager } from '../../../lib/kxsdk/statis/manager';
import type { AdvertReport } from '../../../lib/kxsdk/statis/rows';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import type { KXModuleCheckerManager } from '../../../lib/kxsdk/ui/checker';
import type { PanelItem } from '../../../lib/kxsdk/ui/items';
import { answers, spyPart, testSdk, testWorld } from './sdk';

// Month 0 is January. The date is built from local time, so that rows show the text of `NOW` in
// whatever time zone the tests run.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 0, 2, 3, 4, 5) }));
afterEach(() => vi.useRealTimers());

type Row = { typeid: string; updata: string[] };
const NOW = '2026-01-02 03:04:05';

/** A started SDK with statistics switched on, and the requests that reach the service. */
function started(config: JsonObject = {}) {
  const sent: { url: string; body: string; rows: Row[] }[] = [];
  /** What the service answers next; success when there is nothing. */
  const statuses: number[] = [];
  const fetch = async (url: string, { body }: RequestInit) => {
    // The body is the JSON of a batch behind `updata=`. Taking the prefix off gives the rows,
    // while `body` keeps the text as it was sent.
    sent.push({ url, body: String(body), rows: JSON.parse(String(body).replace('updata=', '')) });
    // A status is used up by one request. A test that wants several failures in a row has to push
    // as many.
    return new Response('ok', { status: statuses.shift() ?? 200 });
  };
  const checker = spyPart<KXModuleCheckerManager>();
  const sdk = testSdk({
    world: { fetch },
    config: { i_sdk_megadata_mode: 1, ...config },
    parts: {
      statisManager: (hub) => new KXStatisManager(hub),
      modules: (hub) => [new KXModuleMegadata(hub)],
      moduleCheckerManager: () => checker,
    },
  });
  // Filled in before the start, as rows carry these values: the user in the second column, the
  // channel name in payments, and the channel id after the versions in rows from the game.
  Object.assign(sdk.channelInfo, { uuid: 'user', copChannelId: '7', channelName: 'web' });
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  const statis = sdk.statisManager;
  const send = async () => {
    // Emptied in place, because `fetch` and the tests hold the same array. What `send` returns is
    // therefore just what this upload brought.
    sent.length = 0;
    statis.tryUploadToServer();
    // Moves the clock by nothing, but lets the promises of the request and its answer settle.
    await vi.advanceTimersByTimeAsync(0);
    return sent.flatMap(({ rows }) => rows);
  };
  const ask = (cmd: string, data: unknown) => sdk.onRequest(JSON.stringify({ cmd, data }));
  return { sdk, statis, checker, received, sent, statuses, send, ask };
}

/** The same, after the row of the game's start has gone. */
async function running(config?: JsonObject) {
  // Without this first upload the row of the game's start would stand in front of whatever a test
  // reports.
  const all = started(config);
  await all.send();
  return all;
}

describe('a statistics row', () => {
  const advert: AdvertReport = {
    advId: '3',
    advGroupId: 'g',
    advType: 'video',
    showAdvType: 'inter',
    tag: 'tag',
    statisChannelName: 'channel',
    statisSdkAdvId: 'sdkId',
    statisNativeAdTitle: '一二三四五六七八',
  };
  const common = [NOW, 'user', ''];

  // The cases also fix how values are changed on the way. A price of 1800 is written as 18.00, a
  // title of eight characters is cut to six, a missing tag or a null becomes an empty column, and
  // the point event reads `123abc` as 123 and raises -4 to 0. A total request files the advert
  // under `advType`, a failure under `showAdvType`.
  it.each<[string, (statis: KXStatisManager) => void, Row]>([
    [
      'payment',
      (statis) => statis.reportPaySuccess('模拟', 1800),
      { typeid: '61-2', updata: [...common, 'web', '模拟', '18.00', 'success', '101', 'unknown'] },
    ],
    [
      'advert request',
      (statis) => statis.reportAdvTotalRequest({ ...advert }),
      {
        typeid: '61-3',
        updata: [...common, '', 'video', 'totalAdvRequest', '', '101', 'unknown', 'g', '3', 'tag', '', '', ''],
      },
    ],
    [
      'failed advert',
      (statis) => statis.reportAdvFail({ ...advert, tag: undefined }, 'no advert'),
      {
        typeid: '61-3',
        updata: [
          ...[...common, 'channel', 'inter', 'failed', 'no advert', '101', 'unknown', 'g', '3', ''],
          ...['一二三四五六', 'sdkId', ''],
        ],
      },
    ],
    [
      'failed configuration request',
      (statis) => statis.reportCopFail('timeout'),
      { typeid: '61-4', updata: [...common, 'coprequest', 'filed', '101', 'unknown', 'timeout', ''] },
    ],
    [
      'point event',
      (statis) => statis.reportPointEvent('123abc', -4),
      { typeid: '61-7', updata: ['cdefghijklmnopqrstuv', '0', '123', '0'] },
    ],
    [
      'jump to another game',
      (statis) => statis.reportJumpGame([1, null, 'c', 'd'], '2_icon'),
      { typeid: 'jumpabtest', updata: ['1', '', 'c', 'd', '2_icon'] },
    ],
  ])('tells of a %s', async (_, report, row) => {
    const { sdk, statis, send } = await running();
    // Just the point event expects this id. It takes the part between the underscores, which has
    // 22 letters, and keeps the last 20 of them, from c to v.
    sdk.channelInfo._sdkUserId = '1_abcdefghijklmnopqrstuv_0';
    report(statis);
    expect(await send()).toEqual([row]);
  });

  it('is dropped when its type, its category or its game is closed, or statistics are off', async () => {
    const { sdk, statis, send } = await running();
    // Three rows are refused for what they are while statistics are on: the type, the category of
    // the event, and a jump to game 9, where the table above has game 2 accepted. The two after
    // them are refused because statistics are off.
    statis.reportUserEvent(['a']);
    statis.reportPointEvent(70_000, 1);
    statis.reportJumpGame([1, 2, 3, 4], '9_icon');
    sdk.config.updateValueByCop({ i_sdk_megadata_mode: 0 });
    statis.reportCopSuccess('');
    statis.reportOnlineTime(10);
    expect(await send()).toEqual([]);
    sdk.config.updateValueByCop({ i_sdk_megadata_mode: 1, s_sdk_megadata_point_event_open_category_ids: '65' });
    // The new list of categories is announced by this event before the next report.
    sdk.bus.dispatch('/sdk/onCopChanged', {});
    statis.reportPointEvent(70_000, 1);
    // 70,000 is capped at 65,535, and passes now that category 65 is open.
    expect((await send()).map(({ updata }) => updata[2])).toEqual(['65535']);
  });

  it('tells of the game’s start when the channel knows all, or after ten seconds', async () => {
    // A flag released after 2 seconds lets the row go at about 2.02 seconds. One that would be
    // held for a minute is overruled, and the row goes at about 10.02 seconds.
    for (const [released, sentAt] of [
      [2000, 2020],
      [60_000, 10_020],
    ] as const) {
      // A long upload span keeps the regular uploads out of the time that is measured.
      const { sdk, statis, sent } = started({ i_sdk_megadata_upload_span: 100_000 });
      await vi.advanceTimersByTimeAsync(0);
      sent.length = 0;
      // The flag has to be set before the start is announced, or there would be nothing to wait
      // for.
      statis.addPreparationFlag('login');
      sdk.bus.dispatch('/sdk/onGameStart', {});
      setTimeout(() => statis.removePreparationFlag('login'), released);
      // Stops 40 ms before the expected moment, where nothing may have been sent, and then goes on
      // to 20 ms after it. For the first case these are 1980 and 2040 ms.
      await vi.advanceTimersByTimeAsync(sentAt - 40);
      expect(sent).toEqual([]);
      await vi.advanceTimersByTimeAsync(60);
      expect(sent.flatMap(({ rows }) => rows.map(({ updata }) => updata[11]))).toEqual(['gameStart']);
    }
  });
});

describe('the queue', () => {
  it('leaves in batches, one at a time, each with its first semicolon as a comma', async () => {
    const { statis, sent } = await running();
    sent.length = 0;
    for (let n = 0; n < 250; n++) statis.reportCopFail(`${n};;`);
    await vi.advanceTimersByTimeAsync(0);
    // All 250 rows are waiting, yet a single request has gone, with the first hundred. The others
    // follow as time passes.
    expect(sent.map(({ rows }) => rows.length)).toEqual([100]);
    expect(sent[0]!.url).toBe('https://service.test/megadatav7/batchuploaddata');
    // The replacement is made once in the whole batch, not once in each row: the second row keeps
    // both of its semicolons.
    expect(sent[0]!.rows.slice(0, 2).map(({ updata }) => updata[7])).toEqual(['0,;', '1;;']);
    await vi.advanceTimersByTimeAsync(15_000);
    expect(sent.map(({ rows }) => rows.length)).toEqual([100, 100, 50]);
  });

  it('keeps its order when the service fails', async () => {
    const { statis, statuses, send } = await running();
    statuses.push(500);
    for (const name of ['A', 'B']) statis.reportCopFail(name);
    // This upload fails. A and B have to go back in front of the queue, so that C, reported later,
    // still comes last.
    await send();
    statis.reportCopFail('C');
    expect((await send()).map(({ updata }) => updata[7])).toEqual(['A', 'B', 'C']);
  });

  it('asks a service that fails only at the regular times, however much is reported, and then sends all', async () => {
    const { statis, statuses, sent } = await running();
    sent.length = 0;
    // As many failures as requests are allowed during the reports, so none of those can succeed
    // early.
    statuses.push(500, 500, 500);
    // A thousand reports over ten seconds. If a full batch could start a request after a failure,
    // there would be far more than three.
    for (let n = 0; n < 1000; n++) {
      statis.reportCopFail(`${n}`);
      await vi.advanceTimersByTimeAsync(10);
    }
    expect(sent.length).toBeLessThanOrEqual(3);
    await vi.advanceTimersByTimeAsync(60_000);
    // Counted as a set, because the rows of failed requests are in `sent` again each time they are
    // retried.
    expect(new Set(sent.flatMap(({ rows }) => rows.map(({ updata }) => updata[7]))).size).toBe(1000);
  });

  it('keeps its newest 2000 rows, also of what an earlier start has kept', async () => {
    const { sdk, statis, statuses, send } = await running();
    // More failures than the test can use up, so that no row leaves and the limit alone decides
    // what is kept.
    statuses.push(...Array.from({ length: 3000 }, () => 500));
    for (let n = 0; n < 2100; n++) statis.reportCopFail(`${n}`);
    await send();
    const saved = () => sdk.storage.loadRecord('KXStatisManager').cacheItems as Row[];
    const ends = () => [saved().length, saved()[0]!.updata[7], saved().at(-1)!.updata[7]];
    // Of 2100 rows the first hundred, 0 to 99, have been pushed out.
    expect(ends()).toEqual([2000, '100', '2099']);

    const older = Array.from({ length: 100 }, () => ({ typeid: '61-4', updata: [] }));
    // The record now holds 2100 rows, with the hundred older ones in front. `init` has to drop
    // those and not the newest.
    sdk.storage.saveRecord('KXStatisManager', { cacheItems: [...older, ...saved()] });
    statis.init();
    expect(ends()).toEqual([2000, '100', '2099']);
  });

  it('loses and repeats nothing when the game is open several times', async () => {
    let isDown = true;
    const arrived: string[] = [];
    const fetch = async (_: string, { body }: RequestInit) => {
      if (isDown) return new Response('', { status: 500 });
      // Picks out the numbered rows, so that the rows of each game's start don't disturb the
      // comparison.
      arrived.push(...(String(body).match(/row \d/g) ?? []));
      return new Response('ok');
    };
    const { storage } = testWorld();
    const open = () => {
      const sdk = testSdk({ world: { storage, fetch }, parts: partsIn(), config: { i_sdk_megadata_mode: 1 } });
      sdk.initKxsdk(() => {});
      return sdk.statisManager;
    };
    // Both games share one storage and stay open, so each must save its row without overwriting
    // that of the other.
    for (const [index, statis] of [open(), open()].entries()) statis.reportCopFail(`row ${index}`);
    await vi.advanceTimersByTimeAsync(7000);
    isDown = false;
    // A third game opens while the first two still run. All three could send the saved rows, but
    // each row may arrive once.
    open();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(arrived).toEqual(['row 0', 'row 1']);
  });

  it('is passed by rows that have no time', async () => {
    const { sdk, sent } = await running();
    const heard = vi.fn();
    sdk.bus.addListener('/sdk/channelMegadataPost', 0, ({ data }) => heard(data));
    sent.length = 0;
    for (const seconds of [5, 0.5, 86_401]) {
      // Moves the clock without firing timers, so the pause measures the time while nothing else
      // happens.
      vi.setSystemTime(Date.now() + seconds * 1000);
      sdk.bus.dispatch('/sdk/onGamePause', {});
    }
    await vi.advanceTimersByTimeAsync(0);
    // No upload is asked for, and still the row is out at once. Of the three spans just the 5
    // seconds count: half a second is too short, and 86,401 seconds are more than a day. The row
    // tells when the span ended, when it began and how long it was.
    expect(sent.flatMap(({ rows }) => rows)).toEqual([
      { typeid: '61-6', updata: ['2026-01-02 03:04:10', 'user', '', NOW, '5', '101', 'unknown'] },
    ]);
    expect(heard.mock.calls).toEqual([[['81011', 5]]]);
  });
});

describe('the game’s rows', () => {
  const head = [NOW, 'user', ''];
  const versions = ['101', 'unknown', '7'];

  // Values that a command leaves out become empty columns, and numbers become text. What exceeds
  // the first form of a row goes behind the version columns: of 1 to 5 in the second case, 4 and 5
  // stand after the channel id.
  it.each([
    [['commonEvent', '10001'], '61-7', [...head, '10001', '', '', ...versions]],
    [['commonEvent', 1, 2, 3, 4, 5], '61-7', [...head, '1', '2', '3', ...versions, '4', '5']],
    [['levelStart', '101', '0', '1'], '61-8', [...head, '101', '0', ...versions, '1']],
    [['videoPointEvent', 'v', '1', '0'], '61-12', [...head, 'v', '1', ...versions, '0']],
    [['coinChange', 'c', '1', '5', 'why', '0'], '61-5', [...head, 'c', '1', '5', 'why', ...versions, '0']],
    [['buyAction', 'a', 'b', 'c'], '61-11', [...head, 'a', 'b', 'c', ...versions]],
    [['itemBuy', 'a', 'b', 'c', 'd'], '61-10', [...head, 'a', 'b', 'c', ...versions, 'd']],
  ])('%j are filed as %s', async (row, typeid, updata) => {
    const { ask, send } = await running({ s_sdk_megadata_close_table_type_ids: '' });
    ask('/c/postMegadata', row);
    expect(await send()).toEqual([{ typeid, updata }]);
  });

  it.each([
    [['pause'], { code: 1, message: '上报成功' }],
    [[], { code: 0, message: '数据异常' }],
    [{ a: 1 }, { code: 0, message: '数据异常' }],
  ])('%j only get an answer', async (row, answer) => {
    const { ask, send, received } = await running();
    ask('/c/setVersion', {});
    for (const cmd of ['/c/postMegadata', '/c/megadataServer']) ask(cmd, row);
    // The first message, which answers `/c/setVersion`, is skipped. The two commands name their
    // answers differently: the second one gets its own name back, without `Result`.
    expect(received.slice(1)).toEqual([
      { cmd: '/c/postMegadataResult', data: answer },
      { cmd: '/c/megadataServer', data: answer },
    ]);
    expect(await send()).toEqual([]);
  });

  it('tell how long a level was played, without the time in the background', async () => {
    const { sdk, ask, send } = await running();
    // Sent twice below. The level is already over the second time, so that row reports a time of
    // 0.
    const end = ['levelComplete', '101', '1', '0', '0', '0', '0', '0', '0', '1'];
    const wait = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
    ask('/c/postMegadata', ['levelStart', '101', '0', '0']);
    wait(20.9);
    sdk.bus.dispatch('/sdk/onGamePause', {});
    wait(500);
    sdk.bus.dispatch('/sdk/onGameResume', {});
    wait(15.6);
    ask('/c/postMegadata', end);
    ask('/c/postMegadata', end);
    ask('/c/postMegadata', ['levelStart', '102', '0', '0']);
    wait(10_001);
    ask('/c/postMegadata', ['levelComplete', '102']);
    const ends = (await send()).filter(({ typeid }) => typeid === '61-9').map(({ updata }) => updata.slice(3));
    const zeros = ['0', '0', '0', '0', '0'];
    // The pause closes the first stretch with 20 of 20.9 seconds, as parts of a second are cut
    // off. The 500 seconds in the background count nowhere, and the 15.6 after them give 15. A
    // stretch of 10,001 seconds is reported as 0. Level 102 also shows that values missing from
    // the command are filed as empty columns.
    expect(ends).toEqual([
      ['101', '2', 'pause', ...zeros, '20', ...versions, '0'],
      ['101', '1', '0', ...zeros, '15', ...versions, '1'],
      ['101', '1', '0', ...zeros, '0', ...versions, '1'],
      ['102', '', '', '', '', '', '', '', '0', ...versions],
    ]);
  });

  it('of the earlier form are taken only for a service that knows it', async () => {
    const { sdk, ask, send, statis } = await running({ s_sdk_megadata_close_table_type_ids: '' });
    ask('/c/megadataServer', ['pointEvent', 3001, 2]);
    expect(await send()).toEqual([]);
    // The address is changed while the SDK runs, and the command that was refused just before is
    // now accepted.
    sdk.config.updateValueByCop({ s_sdk_megadata_url: 'https://megadatav6.example.com/' });
    ask('/c/megadataServer', ['pointEvent', 3001, 2]);
    ask('/c/megadataServer', ['gameLevelStart', '7']);
    statis.reportOpenCdk('1');
    // A point event has four columns, so this cut leaves two of them; the other rows give three.
    const rows = (await send()).map(({ typeid, updata }) => [typeid, ...updata.slice(2, 5)]);
    expect(rows).toEqual([
      ['61-7', '3001', '2'],
      ['61-5', '', 'gameLevelStart', '7'],
      ['61-5', '', 'commonEvent', 'openCdk_1'],
    ]);
  });
});

describe('the developer panel', () => {
  function panel(all: ReturnType<typeof started>) {
    const items = all.sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) as PanelItem[];
    // Of the last picker shown, argument 1 holds the rows and argument 2 the function that is
    // called with the chosen value.
    const picker = () => vi.mocked(all.checker.showPickerDialog).mock.lastCall!;
    const press = (text: string) => items.find((item) => item.text === text)!.onClick!();
    /** The lines that the button under this label shows. */
    const lines = (text: string) => {
      const place = items.findIndex((item) => item.text === text);
      // The button comes two places after its label in the list of items. Inserting an item
      // between them would break this.
      items[place + 2]!.onClick!();
      return picker()[1].map((row) => row.text);
    };
    return { picker, press, lines };
  }

  it('counts what was reported, also when it is not sent', async () => {
    const all = await running({ i_sdk_megadata_mode: 0 });
    const { ask, statis } = all;
    // Reported out of order on purpose: the panel sorts events by number, 5 before 12, but levels
    // as text, with 10 before 9.
    for (const [event, parameter] of [
      [12, 0],
      [5, 2],
      [5, 1],
    ])
      statis.reportPointEvent(event, parameter);
    for (const value of ['1', '2', '1']) ask('/c/postMegadata', ['commonEvent', '10001', value]);
    for (const level of ['9', '10']) ask('/c/postMegadata', ['levelStart', level]);
    for (const amount of ['30', '40']) ask('/c/postMegadata', ['coinChange', 'gold', '1', amount, 'gift']);
    vi.setSystemTime(Date.now() + 30_000);
    ask('/c/postMegadata', ['levelComplete', '9', '1']);
    const { lines } = panel(all);
    expect(lines('打点统计记录:')).toEqual(['5-1: 1', '5-2: 1', '12-0: 1']);
    expect(lines('自定义统计记录:')).toEqual(['10001-1: 2', '10001-2: 1']);
    expect(lines('关卡开始统计记录:')).toEqual(['10: 1', '9: 1']);
    expect(lines('关卡结束统计记录:')).toEqual(['9-1: 1   时长：30']);
    // The two changes of 30 and 40 share one line, which counts them and adds up their amounts to
    // 70.
    expect(lines('货币统计记录:')).toEqual(['gold-1-gift  次数：2   货币数量：70']);
  });

  it('sends the rows of a test user elsewhere', async () => {
    const all = await running();
    const { checker, statis, sent, send } = all;
    const { press, picker } = panel(all);
    const choose = (userId: string, mode: number) => {
      // Stands for the id typed into the panel, which is read when the mode is chosen.
      vi.mocked(checker.getItemText).mockReturnValue(userId);
      press('切换数据上传模式..');
      picker()[2](mode);
    };
    choose('', 1);
    expect(checker.alertPrompt).toHaveBeenCalledWith('提示', '请设置测试用户id', '好的');
    // Without a user id the choice is refused with a prompt, and the mode stays at 0.
    expect(statis.getPostMegadataMode()).toBe(0);

    choose('u1', 1);
    expect(checker.addDebugInfo).toHaveBeenCalledWith(
      'postMegadataTestModeInfo',
      '数据上传已开启测试模式\n测试用户id:u1',
    );
    expect(checker.setItemText).toHaveBeenLastCalledWith('labelPostDataMode', '当前数据上传模式:测试模式');
    statis.reportCopFail('');
    const [row] = await send();
    expect(sent[0]!.url).toBe('https://service.test/megadatav7/batchtestmodedataupload');
    // In test mode the address, the type of the row and its user all change: `61-4` becomes `1-4`,
    // and `u1` takes the place of the player.
    expect([row!.typeid, row!.updata[1]]).toEqual(['1-4', 'u1']);

    choose('u1', 0);
    statis.reportCopFail('');
    expect((await send())[0]!.updata[1]).toBe('user');
  });
});
