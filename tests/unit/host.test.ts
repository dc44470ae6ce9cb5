import { beforeEach, describe, expect, test, vi } from 'vitest';
import { readMessage } from '../../src/common/hostMessage';
import type { HostSettings } from '../../src/host';
import { receive } from '../../src/host/Host';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  vi.unstubAllGlobals();
});

/** The launch scene's services with a host of the page's own. */
async function start({ platform = 'Wechat', ...settings }: HostSettings & { platform?: string } = {}) {
  const run = await newRun(device, { syncCloudTime: true });
  const { component, director, events, node } = run;
  const { SDKHelper } = await import('../../src/common/SDKHelper');
  const { BrowserHost } = await import('../../src/host');
  const { playAdvert } = await import('../../src/scenes/advert');
  const { PlatformTool, PlatForms } = await import('../../src/common/PlatformTool');
  const { AdsManager } = await import('../../src/common/AdsManager');
  const { PageMgr } = await import('../../src/game/UI/PageMgr');
  const { SDKFun } = await import('../../src/SDKFun');
  const { Tools } = await import('../../src/tools/Tools');
  const message = vi.spyOn(Tools, 'showMessage').mockReturnValue();
  const askToLeave = vi.spyOn(PageMgr.Instance, 'ShowExitPage').mockReturnValue();
  const host = new BrowserHost(playAdvert, settings);
  SDKHelper.host = {
    send(text) {
      device.sent.push(JSON.parse(text));
      host.send(text);
    },
  };
  const begun = vi.fn();
  events.on('onLoadScene', begun);
  const service = (name: string, made: ReturnType<typeof component>) => director.scene!.add(node(name, {}, made));
  service('platform', component(PlatformTool, { platform: PlatForms[platform as keyof typeof PlatForms] }));
  service('host', component(SDKFun));
  service('adverts', component(AdsManager));
  run.cloud.onClick_reconnectBtn();
  const ads = AdsManager.Instance!;
  /** Lets the game run as it does on a phone. */
  const wait = (seconds: number) => {
    for (let frame = 0; frame < seconds * 30; frame++) director.step(1 / 30);
  };
  return { ...run, ads, askToLeave, begun, message, wait };
}

const hear = (cmd: string, data?: unknown) => receive(JSON.stringify({ cmd, data }));

describe('messages', () => {
  const progress = JSON.stringify({ CombieGame_data: '{"name":"a\\"b\\\\"}', LockStrArray: '["1_2"]' });
  const cloud = '/c/getUserCloudStorageResult';

  test.each([
    ['plain members', { cmd: '/c/x', data: { code: 1 } }, { code: 1 }],
    ['members written as a text', { cmd: '/c/x', data: '{"code":1}' }, { code: 1 }],
    ['a record in a text', { cmd: '/c/x', data: { copInfo: '{"StarTest":"1"}' } }, { copInfo: { StarTest: '1' } }],
    [
      'a record in a text with texts of its own',
      { cmd: '/c/x', data: { copInfo: '{"list":"{\\"a\\":\\"1\\"}"}', hint: 'a\n"b"' } },
      { copInfo: { list: '{"a":"1"}' }, hint: 'a\n"b"' },
    ],
    ['no members', { cmd: '/c/x' }, {}],
    ['a cloud copy', { cmd: cloud, data: { code: 1, data: progress } }, { code: 1, data: progress }],
    [
      'a cloud copy two texts deep',
      { cmd: cloud, data: JSON.stringify({ code: 1, data: progress }) },
      { code: 1, data: progress },
    ],
  ])('are read with %s', (_, message, data) => {
    expect(readMessage(JSON.stringify(message))?.data).toEqual(data);
  });

  test('a cloud copy that the host has cut open is still read', () => {
    const text = `{"cmd":"${cloud}","data":"{"code":1,"data":"{"GoldNum":"5"}"}"}`;
    expect(readMessage(text)?.data).toEqual({ code: 1, data: { GoldNum: '5' } });
  });
});

describe('start', () => {
  test('the host answers after all services have loaded, and the game begins', async () => {
    const { begun, cloud, wait } = await start();
    expect(begun).not.toHaveBeenCalled();
    wait(0.1);
    const { GameData } = await import('../../src/game/GameData');
    expect(begun).toHaveBeenCalledTimes(1);
    expect(cloud.IsSyncingTime).toBe(false);
    expect(GameData.Instance.GetCopConfig().RewardPoint.length).toBeGreaterThanOrEqual(42);
    expect(GameData.Instance.GetCopConfig().UserID).toMatch(/^\d{8}$/);
  });

  test('a silent host is asked again from the reconnect box', async () => {
    const { cloud, wait } = await start({ treatments: { checkTimeChange: ['silent', 'ok'] } });
    wait(4);
    expect([cloud.reconnectBox.active, cloud.block.active]).toEqual([true, true]);
    cloud.onClick_reconnectBtn();
    wait(0.1);
    expect([cloud.reconnectBox.active, cloud.block.active]).toEqual([false, false]);
  });

  test('progress comes back from the cloud with all its records, once', async () => {
    const { wait } = await start({ hasCloud: true });
    const progress = { PersonName: '小"x"\\', CombieGame_data: '{"name":"a\\"b"}', LockStrArray: '["1_2"]' };
    for (const [key, text] of Object.entries(progress)) device.store.setItem(key, text);
    wait(6);
    for (const key of Object.keys(progress)) device.store.removeItem(key);
    const { begun, wait: waitAgain } = await start({ hasCloud: true });
    waitAgain(0.2);
    expect(begun).toHaveBeenCalledTimes(1);
    expect(Object.fromEntries(device.texts)).toMatchObject(progress);
    hear('/c/getUserCloudStorageResult', { code: 1, data: '{"PersonName":"other"}' });
    expect([device.texts.get('PersonName'), begun.mock.calls.length]).toEqual([progress.PersonName, 1]);
  });

  test('a host with cloud storage but no copy yet leaves the local progress', async () => {
    device.store.setItem('GoldNum', '7');
    const { begun, wait } = await start({ hasCloud: true });
    wait(0.2);
    expect([begun.mock.calls.length, device.texts.get('GoldNum')]).toEqual([1, '7']);
  });
});

test('a game that ends leaves the progress as it is, here and in the cloud', async () => {
  device.store.setItem('GoldNum', '7');
  const { wait } = await start({ hasCloud: true });
  wait(0.2);
  device.sent = [];
  hear('/c/exitGame', { code: 1 });
  // The page may live on for a while.
  wait(6);
  expect([device.sent, device.texts.get('GoldNum')]).toEqual([[], '7']);
});

test('1,000 broken messages neither throw nor change the progress', async () => {
  const progress = { StoryID: '3', GoldNum: '42', FinishStoryTask3: '[1,2]', CombieGame_data: '{"startCount":7}' };
  for (const [key, text] of Object.entries(progress)) device.store.setItem(key, text);
  const { askToLeave, cloud, useSystem, wait } = await start({
    hasCloud: true,
    treatments: { getUserCloudStorage: ['silent'] },
  });
  const errors: unknown[] = [];
  useSystem({ reportError: (error) => errors.push(error) });
  let seed = 1;
  const draw = (count: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % count;
  };
  const pick = <T>(list: T[]) => list[draw(list.length)];
  const names = `copInfoResult channelInfoResult getUserCloudStorageResult checkTimeChangeResult rewardAdvResult
    openNativeAdvResult installShortcutResult getShortcutStateResult useCdkey lifeCycle closeNativeAdvResult toString
    constructor __proto__`.split(/\s+/);
  const members = `code data copInfo uuid copChannelId isSupportUserCloudStorage serverTime nativeData state
    lifeCycle type ADTest rewardad_point`.split(/\s+/);
  const wrong = [null, true, -1, 1e308, 1, '1', 'x', '{"', '"}', '\\', [], [[1]], 'onBackPressed', '9'.repeat(400)];
  const value = (depth: number): unknown =>
    depth && draw(2) ? Object.fromEntries([1, 2, 3].map(() => [pick(members), value(depth - 1)])) : pick(wrong);
  for (let i = 0; i < 1000; i++) {
    const cmd = `/c/${pick(names)}`;
    const data = value(2) as Record<string, unknown>;
    // A record is a copy that a host has unpacked, and would rightly be restored.
    if (cmd === '/c/getUserCloudStorageResult' && data && typeof data === 'object') data.data = pick(wrong);
    const text = JSON.stringify(draw(20) ? { cmd, data } : value(1)) ?? '';
    const whole = draw(4) > 0;
    receive(whole ? text : text.slice(0, draw(text.length + 1)));
    if (i % 50 === 0) wait(0.1);
  }
  for (const noText of [undefined, null, 5, { cmd: '/c/exitGame', data: { code: 1 } }]) receive(noText as never);
  expect(errors).toEqual([]);
  expect(cloud.getDate().getTime()).toBeGreaterThan(0);
  expect(Object.fromEntries(device.texts)).toMatchObject(progress);
  // It still listens.
  askToLeave.mockClear();
  hear('/c/lifeCycle', { lifeCycle: 'onBackPressed' });
  expect(askToLeave).toHaveBeenCalled();
});

describe('videos', () => {
  const outcome = (ads: { playAd(...args: unknown[]): void }) => {
    const heard: string[] = [];
    const note = (word: string) => () => void heard.push(word);
    ads.playAd('50083', note('seen'), note('failed'), note('not ready'));
    return heard;
  };
  const rows = () => device.sent.filter(({ cmd }) => cmd === '/c/postMegadata').map(({ data }) => Object.values(data));

  test('on the page pay after a few seconds, once, and nothing else can be touched meanwhile', async () => {
    const { ads, director, wait } = await start();
    wait(0.1);
    const heard = outcome(ads);
    wait(3);
    expect([heard, director.find('advert')?.blocksTouches]).toEqual([[], true]);
    wait(3);
    hear('/c/rewardAdvResult', { code: 1 });
    wait(1);
    expect([heard, director.find('advert')]).toEqual([['seen'], undefined]);
    expect(rows()).toEqual([['videoPointEvent', '50083', '2', '0']]);
  });

  test('pay in the moment in which they end: the game may be closed in the next', async () => {
    const { ads, director, wait } = await start();
    wait(0.1);
    const heard = outcome(ads);
    while (director.find('advert')) director.step(1 / 30);
    expect([heard, director.find('lockNode')?.isLive]).toEqual([['seen'], true]);
  });

  test('pay as soon as their gift opens, once, and the game waits to show it until it can be seen', async () => {
    const { ads, Button, director, node, tween } = await start();
    const heard: string[] = [];
    const icon = node('icon');
    ads.playAd('50083', () => {
      heard.push('seen');
      director.scene!.add(icon);
      tween(icon).to(0.2, { x: 100 }).start();
    });
    const stepUntil = (isDone: () => boolean) => {
      while (!isDone()) director.step(1 / 30);
    };
    stepUntil(() => !!director.find('advert/openGift')?.isLive);
    const topmost = () => director.scene!.children.at(-1)!.name;
    expect([heard, topmost()]).toEqual([['seen'], 'advert']);
    director.scene!.add(node('loading'));
    for (let frame = 0; frame < 15; frame++) director.step(1 / 30);
    expect([icon.x, topmost()]).toEqual([0, 'advert']);
    director.find('advert/closeBtn')!.getComponent(Button)!.click();
    stepUntil(() => icon.x === 100);
    expect(heard).toEqual(['seen']);
  });

  test('that are closed early or refused pay nothing', async () => {
    const { ads, Button, director, message, wait } = await start({ treatments: { openAdv: ['ok', 'refuse'] } });
    wait(0.1);
    const closed = outcome(ads);
    wait(1);
    director.find('advert/closeBtn')!.getComponent(Button)!.click();
    wait(1);
    const refused = outcome(ads);
    wait(1);
    expect([closed, refused]).toEqual([['failed'], ['failed']]);
    expect(message.mock.calls).toEqual([['播放视频失败'], ['播放视频失败']]);
  });

  test('pay what they were asked for, in whatever order and however often the host answers', async () => {
    const { ads } = await start({ treatments: { openAdv: ['silent'] } });
    const heard: string[] = [];
    for (const placement of ['1', '2', '3', '4'])
      ads.playAd(
        placement,
        () => heard.push(placement),
        () => heard.push(`no ${placement}`),
      );
    hear('/c/rewardAdvResult', { code: 1, type: '2' });
    hear('/c/rewardAdvResult', { code: 1, type: '2' });
    hear('/c/rewardAdvResult', { code: 0, type: '1' });
    hear('/c/rewardAdvResult', { code: 1, type: 'video' });
    hear('/c/rewardAdvResult', { code: 1 });
    hear('/c/rewardAdvResult', { code: 1 });
    expect(heard).toEqual(['2', 'no 1', '4', '3']);
  });

  test('may ask for the next video in their reward', async () => {
    const { ads, wait } = await start();
    wait(0.1);
    let count = 0;
    const again = () => void (++count < 3 && ads.playAd('50001', again));
    again();
    wait(20);
    expect(count).toBe(3);
  });

  test('come from wherever the platform has them', async () => {
    for (const platform of ['Dev', 'QQ', 'MobileBrowser']) {
      const { ads } = await start({ platform });
      expect([platform, outcome(ads)]).toEqual([platform, ['seen']]);
    }
    for (const platform of ['Byte', 'Oppo', 'Vivo', 'Huawei', 'Ks']) {
      const { ads, wait } = await start({ platform });
      wait(0.1);
      expect([platform, outcome(ads)]).toEqual([platform, ['not ready']]);
    }
    // This library answers twice.
    const showVideoAd = vi.fn((onSeen: () => void) => [onSeen(), onSeen()]);
    vi.stubGlobal('GameSdk', { BI: { init() {}, showVideoAd } });
    expect(outcome((await start({ platform: 'Oppo' })).ads)).toEqual(['seen']);
    let close: (result?: { isEnded: boolean }) => void = () => {};
    vi.stubGlobal('ks', {
      createRewardedVideoAd: () => ({ show() {}, onClose: (heard: typeof close) => (close = heard) }),
    });
    const { ads, wait } = await start({ platform: 'Ks' });
    wait(0.1);
    const [left, seen] = [false, true].map((isEnded) => {
      const heard = outcome(ads);
      close({ isEnded });
      return heard;
    });
    expect([left, seen]).toEqual([['failed'], ['seen']]);
  });

  test('are granted at once when the host serves the test mode', async () => {
    const { ads, wait } = await start({ config: { ADTest: '0' } });
    wait(0.1);
    expect(outcome(ads)).toEqual(['seen']);
    expect(rows().map(([, , kind]) => kind)).toEqual(['2', '1']);
  });
});

test('a gift code pays once, however it is written', async () => {
  const { wait } = await start();
  wait(0.1);
  const { GameData } = await import('../../src/game/GameData');
  const { KXInterface } = await import('../../src/common/KXInterface');
  const answers: unknown[] = [];
  for (const code of [' welcome ', 'WELCOME', 'constructor']) {
    GameData.Instance.SetcdkConfirmCB((answer) => answers.push(answer));
    KXInterface.CheckCDKey(code);
    // Whoever closes the game before the answer can use the code again.
    if (!answers.length) expect(device.texts.get('host_usedCodes')).toBeUndefined();
    wait(0.1);
  }
  expect(answers).toEqual([
    {
      code: 1,
      data: [
        { goodsid: 1001, count: 200 },
        { goodsid: 1002, count: 20 },
      ],
    },
    { code: 0 },
    { code: 0 },
  ]);
});
