import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { NodeTouchEvent } from '../../src/engine';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  vi.unstubAllGlobals();
});

describe('sounds', () => {
  /** Clips arrive when the test says so. */
  async function start() {
    const run = await newRun(device);
    const { AudioManager } = await import('../../src/common/AudioManager');
    const waiting: (() => void)[] = [];
    const playing: string[] = [];
    run.audio.getClip = (name, done) => void waiting.push(() => done(name === 'fail' ? undefined : { duration: 1 }));
    const { playEffect, playMusic } = run.audio;
    vi.spyOn(run.audio, 'playEffect').mockImplementation((...args) => {
      playing.push('effect');
      return playEffect.apply(run.audio, args);
    });
    vi.spyOn(run.audio, 'playMusic').mockImplementation((...args) => {
      playing.push('music');
      return playMusic.apply(run.audio, args);
    });
    const arrive = () => {
      for (const clip of waiting.splice(0)) clip();
      return playing.splice(0).length;
    };
    return { ...run, sounds: AudioManager.Instance, arrive };
  }

  test('play five times at once at most, also while their clips are on the way', async () => {
    const { arrive, director, sounds } = await start();
    for (let i = 0; i < 7; i++) sounds.playSound('button');
    sounds.playSound('fail');
    expect(arrive()).toBe(5);
    sounds.playSound('button');
    expect(arrive()).toBe(0);
    director.step(1.1);
    sounds.playSound('button');
    expect(arrive()).toBe(1);
  });

  test('that repeat go on alone, and never begin after they were stopped', async () => {
    const { arrive, sounds } = await start();
    sounds.playSound('wash', true);
    sounds.stopSound('wash');
    expect(arrive()).toBe(0);
    sounds.playSound('wash', true);
    expect(arrive()).toBe(1);
    sounds.playSound('wash');
    expect(arrive()).toBe(0);
    sounds.stopSound('wash');
    sounds.playSound('wash');
    expect(arrive()).toBe(1);
  });

  test('of the music keep their volume over a switch, and the last piece asked for wins', async () => {
    const { arrive, audio, sounds } = await start();
    sounds.playBg('bgm_main', 0.5);
    sounds.playBg('bgm_game', 0.22);
    expect(arrive()).toBe(1);
    sounds.setBgSwitch(false);
    expect([audio.musicVolume, device.texts.get('data_audioMgr')]).toEqual([0, '{"bgSwitch":0,"soundSwitch":1}']);
    sounds.setBgSwitch(true);
    expect(audio.musicVolume).toBe(0.22);
  });
});

describe('tools', () => {
  const tools = async () => {
    const run = await newRun(device);
    return { ...run, ...(await import('../../src/tools/Tools')) };
  };

  test('draws by weight end, and give no index twice', async () => {
    const { Tools } = await tools();
    for (device.random of [0.01, 0.45, 0.999999]) {
      expect(Tools.randomArrFromProperty([0, 5, 0, 1], 3).sort()).toEqual([1, 3]);
      expect(Tools.randomFromProperty(Array(10).fill(0.1))).toBe(Math.floor(device.random * 10));
    }
  });

  test('times, numbers and colours', async () => {
    const { DateFormat, Tools } = await tools();
    expect([
      Tools.toDateFormat(3723, DateFormat.HMS),
      Tools.toDateFormat(3700, DateFormat.MS),
      Tools.toDateFormat(90000, DateFormat.HMS),
      Tools.toDateFormat(5, DateFormat.HM),
      Tools.numberToCountUnit(1000),
      Tools.numberToCountUnit(2_500_000),
    ]).toEqual(['01:02:03', '01:40', '25:00:00', '00:00', '1000.00', '2.50M']);
    const rainbow = [0xff0000, 0xff00ff, 0x0000ff, 0x00ffff, 0x00ff00, 0xffff00, 0xff0000];
    expect(rainbow.map((_, i) => Tools.colorCal(i / 6))).toEqual(rainbow);
  });

  test('messages make room for new ones, also when their scene has gone', async () => {
    const { director, node, ResourceManager, Tools } = await tools();
    vi.spyOn(ResourceManager.Instance, 'loadPrefab').mockImplementation((_, done) => done(() => node('message')));
    const shown = () => director.scene!.children.filter(({ name }) => name === 'message').length;
    const show = () => {
      for (let i = 0; i < 7; i++) Tools.showMessage('hello');
      return shown();
    };
    expect(show()).toBe(5);
    director.run(node('next'));
    expect(show()).toBe(5);
    for (let i = 0; i < 16; i++) director.step(0.1);
    expect([shown(), show()]).toEqual([0, 5]);
  });

  test('pieces that are moved in the middle of a jump come down where they stood', async () => {
    const { director, node } = await tools();
    const { CommonFun } = await import('../../src/tools/CommonFun');
    const sofa = director.scene!.add(node('sofa', { y: 10, scaleX: -1 }));
    for (let i = 0; i < 3; i++) {
      CommonFun.Instance.JumpNode(sofa);
      director.step(0.3);
    }
    expect(sofa.y).toBeGreaterThan(10);
    CommonFun.Instance.StopTweenByNode(sofa);
    expect([sofa.y, sofa.scaleX]).toEqual([10, -1]);
  });

  test('a right is asked for step by step, and a platform that says nothing says no', async () => {
    const { director, Tools } = await tools();
    expect(await Tools.getWxAuth('scope', '?')).toBe(false);
    const scope = 'scope.WxFriendInteraction';
    vi.stubGlobal('wx', {
      getSetting: ({ success }: { success(answer: object): void }) => success({ authSetting: {} }),
      authorize: ({ fail }: { fail(): void }) => fail(),
      showModal: ({ success }: { success(answer: object): void }) => success({ confirm: true }),
      openSetting: ({ success }: { success(answer: object): void }) => success({ authSetting: { [scope]: true } }),
    });
    expect(await Tools.getWxAuth(scope, '?')).toBe(true);
    vi.stubGlobal('wx', { getSetting() {} });
    const answer = Tools.getWxAuth(scope, '?');
    director.step(100);
    for (let i = 0; i < 5; i++) await Promise.resolve();
    expect(await answer).toBe(false);
  });
});

describe('mini-game platforms', () => {
  async function on(platform: 'Wechat' | 'Oppo' | 'Byte') {
    const run = await newRun(device);
    const { PlatForms, PlatformTool } = await import('../../src/common/PlatformTool');
    run.director.scene!.add(run.node('platform', {}, run.component(PlatformTool, { platform: PlatForms[platform] })));
    return run;
  }

  test.each([
    ['Wechat', 'wx', ['a', 'b']],
    ['Oppo', 'qg', ['usr_a', 'usr_b']],
    ['Byte', 'tt', []],
  ] as const)('deliver parts of the package on their own: %s', async (platform, global, expected) => {
    const { ResourceManager } = await on(platform);
    const asked: string[] = [];
    const answers: (() => void)[] = [];
    const loadSubpackage = ({ name, success }: { name: string; success(): void }) => {
      asked.push(name);
      answers.push(success);
    };
    vi.stubGlobal(global, { loadSubpackage });
    const resources = ResourceManager.Instance;
    resources.subPackages.push('a', 'b');
    const loaded = vi.spyOn(resources, 'loadBundle').mockReturnValue();
    const done = vi.fn();
    resources.loadSubPacs(done);
    answers[0]?.();
    expect([asked, done.mock.calls.length]).toEqual([expected, 0]);
    answers[1]?.();
    expect([loaded.mock.calls.length, done.mock.calls.length]).toEqual([expected.length, expected.length / 2]);
  });

  test('give back the photos that they keep', async () => {
    const { ResourceManager } = await on('Wechat');
    const { LoadTex } = await import('../../src/common/LoadTex');
    const readFile = ({ filePath, success }: { filePath: string; success(answer: object): void }) =>
      success({ data: `${filePath} in base64` });
    vi.stubGlobal('wx', { getFileSystemManager: () => ({ readFile }) });
    const load = vi.spyOn(ResourceManager.Instance, 'loadSpriteUrl').mockReturnValue();
    device.texts.set('photo', 'file');
    for (const key of ['photo', 'none']) LoadTex.GetTexByKey(key, () => {});
    expect(load.mock.calls.map(([address]) => address)).toEqual(['data:image/png;base64,file in base64']);
  });
});

test('a label follows the language with its text and its font', async () => {
  const { component, director, Label, node } = await newRun(device);
  const { I18nLanguage, i18nMgr } = await import('../../src/i18n/i18nMgr');
  const { i18nLabel } = await import('../../src/i18n/i18nLabel');
  const label = component(Label);
  const translated = component(i18nLabel);
  translated.init('hello', ['a', 'b']);
  director.scene!.add(node('languages', {}, component(i18nMgr, { englishFont: 900 })));
  director.scene!.add(node('text', {}, label, translated));
  director.step(0.1);
  i18nMgr.init({ hello: { English: '#0, #1, #0' } });
  expect([label.text, label.weight]).toEqual(['hello', 700]);
  i18nMgr.setLanguage(I18nLanguage.English);
  expect([label.text, label.weight]).toEqual(['a, b, a', 900]);
});

test('a guide step ends by its own touch, one that was given up never ends later, and the finger follows what it taps', async () => {
  const run = await newRun(device);
  const { component, director, node } = run;
  const { GuideTool } = await import('../../src/tools/GuideTool');
  const names = ['mask', 'mask2', 'block_trans', 'block_gray', 'finger', 'closeBtn'] as const;
  const parts = Object.fromEntries(names.map((name) => [name, node(name)])) as Record<
    (typeof names)[number],
    InstanceType<typeof run.Node>
  >;
  const guide = component(GuideTool, parts);
  const target = node('target', { x: 100, width: 50, height: 40 });
  director.scene!.add(node('guide', { x: 20 }, guide, ...Object.values(parts)));
  director.scene!.add(target);
  const ended: string[] = [];
  const touch = () => target.events.emit('capture:touchstart', {} as NodeTouchEvent);
  guide.setGuiding(true);
  guide.guideNode(target, true, () => ended.push('given up'), undefined, [1.2]);
  expect([parts.mask.x, parts.mask.width, parts.block_trans.active]).toEqual([80, 60, false]);
  guide.guideAchieve();
  expect(parts.block_trans.active).toBe(true);
  guide.guideNode(target, true, () => ended.push('done'));
  touch();
  touch();
  expect([ended, parts.mask.active]).toEqual([['done'], false]);
  guide.fingerGuideClick(target);
  target.x += 200;
  director.step(0.1);
  expect(parts.finger.x).toBe(280);
});

test('a tween to and fro always starts from where the node stood', async () => {
  const { component, director, node } = await newRun(device);
  const { EasingType, RepeatType, Tweener, TweenType, VariationType } = await import('../../src/tools/Tweener');
  const moving = component(Tweener, {
    tweenType: TweenType.XMove,
    variationType: VariationType.By,
    repeatType: RepeatType.Yoyo,
    easing: EasingType.cubicOut,
    endVal: 40,
    duaring: 1,
    repeatCount: -1,
  });
  const arrow = director.scene!.add(node('arrow', { x: 100 }, moving));
  const places = Array.from({ length: 8 }, () => {
    director.step(0.5);
    return arrow.x;
  });
  // Out fast at first, back slowly at first.
  expect(places).toEqual([135, 140, 135, 100, 135, 140, 135, 100]);
});

test('rows of statistics have the form that the host knows, and most wait for the first opening to end', async () => {
  await newRun(device);
  const { BIManager, MoneyType, PointType } = await import('../../src/common/BIManager');
  const { GamePersonData } = await import('../../src/game/DataMgr/GamePersonData');
  const statistics = BIManager.Instance;
  const sendAll = () => {
    device.sent = [];
    statistics.BILeveldata(PointType.levelStart, '1001', true);
    statistics.BILeveldata(PointType.levelComplete, '4005', false, true);
    statistics.BICommonEvent(31001);
    statistics.BICoinData(MoneyType.Gold, ['0', '120', '26', '0']);
    statistics.BICoinData(MoneyType.Diamond, ['1', '5', '24', '0']);
    statistics.BIVideoEvent('50078');
    return device.sent.map(({ data }) => Object.values(data).join());
  };
  const rows = [
    'levelStart,1001,0,1',
    'levelComplete,4005,0,0,0,0,0,0,0,0',
    'commonEvent,31001,0,0,0',
    'coinChange,60004,0,120,26,0',
    'coinChange,60001,1,5,24,0',
    'videoPointEvent,50078,1,0',
  ];
  expect(sendAll()).toEqual(rows);
  GamePersonData.Instance.isInitEnd = false;
  expect(sendAll()).toEqual([rows[0], rows[5]]);
});
