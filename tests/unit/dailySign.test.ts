import { beforeEach, expect, test, vi } from 'vitest';
import { Device } from '../newRun';
import { openPages } from '../openPages';

const HOUR = 60 * 60 * 1000;

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** Starts the game. Videos are answered by the test. */
async function open(stored: Record<string, string> = {}) {
  const scene = await openPages(device, stored);
  const { DataManager } = await import('../../src/game/DataMgr/DataManager');
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  const { GameData } = await import('../../src/game/GameData');
  const { GridGameData } = await import('../../src/game/gridGame/GridGameData');
  GameData.Instance.Init({});
  DataManager.Instance.init();
  const videos: (() => void)[] = [];
  scene.AdsManager.Instance = { playAd: (_: string, onSeen: () => void) => videos.push(onSeen) } as never;
  const [merge, grid, money] = [CombieGameData.Instance, GridGameData.Instance, scene.GoldData.Instance];
  const balance = () => ({
    energy: merge.getEnergy(),
    diamond: money.GetDiamondNum(),
    gold: money.GetGoldNum(),
    hammer: grid.getToolCount(1),
    bomb: grid.getToolCount(2),
  });
  /** What has come since it was last asked. */
  let before = balance();
  const won = () => {
    const now = balance();
    const change = Object.entries(now).filter(([kind, count]) => count !== before[kind as keyof typeof now]);
    const list = change.map(([kind, count]) => `${count - before[kind as keyof typeof now]} ${kind}`);
    before = now;
    return list.join(', ');
  };
  const isLive = (path: string) => {
    const [page, name] = path.split(' ');
    return !![...(scene.find(page)?.walk() ?? [])].find((each) => each.name === name)?.isLive;
  };
  const openSignIn = () => {
    scene.pages.ShowSignBox();
    scene.step(1);
  };
  const close = () => {
    scene.press('signBox closeBtn');
    scene.step(0.5);
  };
  return { ...scene, close, isLive, openSignIn, videos, won };
}

test('eight days pay what they show, the game left running, and then begin anew', async () => {
  const { close, openSignIn, press, videos, won } = await open();
  const paid: string[] = [];
  for (let day = 1; day <= 10; day++) {
    openSignIn();
    if (day % 2) press('signBox awardBtn');
    else {
      press('signBox videoBtn');
      videos.pop()!();
    }
    paid.push(won());
    close();
    // A missed day loses nothing.
    device.now += (day === 3 ? 48 : 24) * HOUR;
  }
  expect(paid).toEqual([
    '15 energy',
    '40 diamond',
    '50 gold',
    '60 energy',
    '30 diamond',
    '200 gold',
    '3 hammer',
    '6 bomb',
    '15 energy',
    '40 diamond',
  ]);
});

test('a day pays once, whatever the player presses, closes or starts again', async () => {
  device.now = new Date(2024, 4, 20, 23, 50).getTime();
  let game = await open();
  device.now = new Date(2024, 4, 21, 0, 5).getTime();
  game.openSignIn();
  game.press('signBox videoBtn');
  game.press('signBox awardBtn');
  game.videos[0]();
  expect(game.won()).toBe('15 energy');
  expect(['btns', 'closeBtn'].map((name) => game.isLive(`signBox ${name}`))).toEqual([false, true]);

  // The start before was on another day.
  device.now += HOUR;
  game = await open();
  game.openSignIn();
  expect(['btns', 'closeBtn'].map((name) => game.isLive(`signBox ${name}`))).toEqual([false, true]);
});

test('a clock that is set back while the box is open shuts nobody in', async () => {
  const { close, find, openSignIn, press, won } = await open();
  openSignIn();
  press('signBox awardBtn');
  close();
  device.now += 24 * HOUR;
  openSignIn();
  device.now -= 24 * HOUR;
  press('signBox awardBtn');
  close();
  expect([won(), find('signBox')]).toEqual(['15 energy', undefined]);
});

test('setting the clock back and forth gives no further sign-in on either day', async () => {
  const { openSignIn, press, close, isLive, won } = await open({ data_playerdata: JSON.stringify({ signDays: 2.5 }) });
  openSignIn();
  press('signBox awardBtn');
  expect(won()).toBe('50 gold');
  close();
  for (const change of [-24, 24]) {
    device.now += change * HOUR;
    openSignIn();
    expect(isLive('signBox btns')).toBe(false);
    press('signBox closeBtn');
  }
});

test('the eighth day stays taken when the game is started with a clock that is ahead', async () => {
  const signed = JSON.stringify({ signDays: 8, lastSignIn: device.now });
  device.now += 24 * HOUR;
  const { openSignIn, isLive } = await open({ data_playerdata: signed });
  device.now -= 24 * HOUR;
  openSignIn();
  expect(isLive('signBox btns')).toBe(false);
});

test('a video that ends after the box has gone still pays', async () => {
  const { find, openSignIn, press, videos, won } = await open();
  openSignIn();
  press('signBox videoBtn');
  find('signBox')!.destroy();
  videos[0]();
  videos[0]();
  expect(won()).toBe('30 energy');
});

test.each([
  ['a new player', { level: 3 }, {}, { daily: 'ready' }],
  ['the wheel and the lottery', { level: 4 }, { isFirstRotBtn: 1 }, { daily: 'ready', rot: 'ready', lot: 'ready' }],
  [
    'what was used two hours ago',
    { level: 4 },
    { isFirstRotBtn: 1, turnTable_date: 2, signed: 2, Lottery_data: 2 },
    { daily: '12:00', rot: '06:00', lot: 'ready 06:00' },
  ],
])('the daily page tells what can be opened: %s', async (_, merge, used, expected) => {
  const ago = (hours = 0) => device.now - hours * HOUR;
  const { turnTable_date, signed, Lottery_data, ...flags } = used as Record<string, number>;
  const stored = Object.entries(flags).map(([key, value]) => [key, `${value}`]);
  const { pages, step, find, Label } = await open({
    CombieGame_data: JSON.stringify(merge),
    ...Object.fromEntries(stored),
    ...(turnTable_date && { turnTable_date: `${ago(turnTable_date)}` }),
    ...(signed && { data_playerdata: JSON.stringify({ lastSignIn: ago(signed), signDays: 1 }) }),
    ...(Lottery_data && { Lottery_data: JSON.stringify({ lastDate: ago(Lottery_data), items: [], getIds: [] }) }),
  });
  pages.ShowDailyPage();
  step(0.1);
  const told = ['daily', 'rot', 'lot'].flatMap((name) => {
    const button = find('dailyPage')!.children.find((each) => each.name.toLowerCase() === `${name}btn`)!;
    if (!button.active) return [];
    const time = button.find('timer/time')!;
    const parts = [button.find('tip')!.isLive && 'ready', time.isLive && time.getComponent(Label)!.text];
    return [[name, parts.filter(Boolean).join(' ')]];
  });
  expect(Object.fromEntries(told)).toEqual(expected);
});
