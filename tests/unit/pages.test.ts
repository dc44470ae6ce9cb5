import { beforeEach, expect, test, vi } from 'vitest';
import { freeSpot } from '../../src/game/UI/freeSpot';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** A chapter's scene with the currency bar, the task button and the task icons. */
async function openChapter(stored: Record<string, string> = {}) {
  for (const [key, text] of Object.entries(stored)) device.texts.set(key, text);
  const run = await newRun(device);
  const { bundles, director, events, node } = run;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const load = async () => ({
    ...(await import('../../src/common/AdsManager')),
    ...(await import('../../src/game/DataMgr/ConfigManager')),
    ...(await import('../../src/game/combieGame/CombieGameData')),
    ...(await import('../../src/game/DataMgr/GoldData')),
    ...(await import('../../src/game/DataMgr/TaskData')),
    ...(await import('../../src/game/GameData')),
    ...(await import('../../src/game/gridGame/GridGameData')),
    ...(await import('../../src/game/chapter/IconMgr')),
    ...(await import('../../src/game/UI/PageMgr')),
    ...(await import('../../src/game/UI/TaskPageUI')),
    ...(await import('../../src/game/UI/TopInfo')),
  });
  const game = await load();
  await game.ConfigManager.Instance.initConfigs();
  const { canvasScene } = await import('../../src/scenes/canvas');
  const { currencyBar } = await import('../../src/scenes/parts/currencyBar');
  const { iconBar } = await import('../../src/scenes/parts/iconBar');
  const { taskButton } = await import('../../src/scenes/parts/mainButtons');
  (await import('../../src/scenes/templates')).registerTemplates();
  const [gameNode, houseNode] = [node('game'), node('house')];
  const places = Object.fromEntries(Array.from({ length: 55 }, (_, i) => [i + 1, { x: 0, y: 0 }]));
  gameNode.add(iconBar({ places, gameNode, houseNode }));
  director.run(canvasScene('story1', [gameNode, houseNode], [taskButton(() => {}).button, currencyBar()]));
  const log: string[] = [];
  for (const name of ['onBeginTask', 'onTaskTalkEnd'] as const) events.on(name, (task) => log.push(`${name} ${task}`));
  const step = (seconds: number) => {
    for (let frame = 0; frame < seconds * 30; frame++) {
      director.step(1 / 30);
      device.now += 1000 / 30;
    }
  };
  step(0.1);
  const icons = director.scene!.findComponent(game.IconMgr)!;
  // Presses through this run's engine.
  const { tap } = await import('../press');
  return { ...run, ...game, icons, log, step, tap };
}

const finished = (...tasks: number[]) => ({ FinishStoryTask1: JSON.stringify(tasks) });
const upTo = (last: number) => finished(...Array.from({ length: last }, (_, i) => i + 1));

test('the payment box leaves what it is about free, and stays on the screen', async () => {
  const { icons, step } = await openChapter(upTo(6));
  const icon = icons.iconNode.find('7')!;
  for (const y of [-500, -200, 0, 300, 560]) {
    icon.y = y;
    icons.clickIcon(7);
    step(0.5);
    const { diamondBox } = icons;
    const [middle, half] = [diamondBox.toWorld().y, diamondBox.height / 2];
    expect(Math.abs(middle - y)).toBeGreaterThan(half);
    expect(Math.abs(middle) + half).toBeLessThan(667);
  }
});

test('the payment box stands still, as large as ever, while its task is zoomed in on, and alone with its icon', async () => {
  const { icons, step } = await openChapter(upTo(6));
  icons.clickIcon(7);
  icons.houseNode.scale = 1.4;
  icons.houseNode.y = -150;
  step(0.5);
  const { diamondBox } = icons;
  const corner = () => diamondBox.toWorld({ x: diamondBox.width / 2, y: diamondBox.height / 2 });
  const opened = corner();
  expect(opened.x - diamondBox.toWorld().x).toBeCloseTo(diamondBox.width / 2);
  expect(icons.iconNode.children.filter(({ opacity }) => opacity).map(({ name }) => name)).toEqual(['7']);
  icons.iconNode.find('7')!.x += 200;
  step(0.5);
  expect(corner()).toEqual(opened);
  icons.QuitBtnClick();
  expect(icons.iconNode.children.filter(({ opacity }) => !opacity)).toEqual([]);
});

test.each([1334, 1624])('the payment box hides no face on a screen %i high', (height) => {
  const screen = { width: 750, height };
  const box = { width: 360, height: 290 };
  const mirror = { x: 0, y: 80, width: 400, height: 350 };
  const wardrobe = { x: 0, y: 360, width: 170, height: 155 };
  for (const [face, x, y] of [
    [mirror, 0, 400],
    [mirror, -190, 60],
    [mirror, 190, -60],
    [wardrobe, 110, -60],
    [wardrobe, 60, -130],
    [wardrobe, -190, 60],
  ] as const) {
    const spot = freeSpot(screen, box, { x, y }, face);
    const apart = (axis: 'x' | 'y', size: 'width' | 'height') =>
      Math.abs(spot[axis] - face[axis]) >= (box[size] + face[size]) / 2;
    expect([x, y, apart('x', 'width') || apart('y', 'height')]).toEqual([x, y, true]);
  }
});

test('the payment box stands beside an icon high on a wall, not against the currency bar', () => {
  const [icon, face] = [
    { x: -168, y: 186 },
    { x: -100, y: -60, width: 72, height: 65 },
  ];
  const spot = freeSpot({ width: 750, height: 1624 }, { width: 360, height: 290 }, icon, face);
  expect(spot.y).toBeLessThan(icon.y + 136);
});

test('a payment is saved at once, counts once however often it is pressed, and then begins the task', async () => {
  const { CombieGameData, GoldData, TaskData, icons, log, step, tap } = await openChapter(upTo(6));
  const stars = CombieGameData.Instance.getStarCount();
  const gold = GoldData.Instance.GetGoldNum();
  icons.clickIcon(7);
  step(0.5);
  const writes = vi.spyOn(device.store, 'setItem');
  tap(icons.beginBtn);
  icons.DiamondBtnClick();
  icons.ADBtnClick();
  // If the second one fails, the player has lost nothing.
  expect(writes.mock.calls.slice(0, 3).map(([key]) => key)).toEqual([
    'GameInit',
    'FinishStoryTask1',
    'CombieGame_data',
  ]);
  const record = JSON.parse(device.texts.get('CombieGame_data')!);
  expect(record).toMatchObject({ startCount: stars - 1, ex: 3 });
  expect([GoldData.Instance.GetGoldNum(), TaskData.Instance.GetFinishTaskArray(1).at(-1), log]).toEqual([
    gold + 5,
    7,
    [],
  ]);
  // Longer than the lock: another icon is pressed while the awards still fly.
  icons.clickIcon(8);
  icons.QuitBtnClick();
  step(4);
  expect([log, icons.diamondBox.active]).toEqual([['onBeginTask 7', 'onTaskTalkEnd 7'], false]);
  icons.clickIcon(7);
  expect(icons.diamondBox.active).toBe(false);
});

test('the last task of a chapter leads to the next chapter before anything moves', async () => {
  const { TaskData, events, icons } = await openChapter({ ...upTo(54), CombieGame_data: '{"startCount":99}' });
  const hints: boolean[] = [];
  events.on('onShowTaskTip', () => hints.push(TaskData.Instance.CheckHaveFullStar()));
  icons.clickIcon(55);
  icons.DiamondBtnClick();
  expect([device.texts.get('StoryID'), TaskData.Instance.CheckTaskFinish(55)]).toEqual(['2', true]);
  // The arrow over the task button has nothing more to point at.
  expect(hints).toEqual([false]);
});

test('without the stars the player goes to the merge game and pays nothing', async () => {
  const { CombieGameData, ResourceManager, TaskData, icons } = await openChapter(upTo(6));
  const load = vi.spyOn(ResourceManager.Instance, 'loadScene').mockReturnValue();
  CombieGameData.Instance.setStarCount(-CombieGameData.Instance.getStarCount());
  icons.clickIcon(7);
  icons.DiamondBtnClick();
  const scenes = load.mock.calls.map(([name]) => name);
  expect([scenes, TaskData.Instance.CheckTaskFinish(7)]).toEqual([['combieGame'], false]);
  // There the player reads why.
  const { Tools } = await import('../../src/tools/Tools');
  const message = vi.spyOn(Tools, 'showMessage').mockReturnValue();
  load.mock.calls[0][1]!();
  expect(message).toHaveBeenCalledWith(expect.stringContaining('星星不够'));
});

test('a video pays the task that it was asked for, or the next one if that has been paid meanwhile', async () => {
  const { AdsManager, CombieGameData, TaskData, events, icons, step } = await openChapter(upTo(6));
  const rewards: (() => void)[] = [];
  AdsManager.Instance = { playAd: (_: string, seen: () => void) => rewards.push(seen) } as never;
  const stars = CombieGameData.Instance.getStarCount();
  icons.clickIcon(7);
  icons.ADBtnClick();
  icons.clickIcon(8);
  icons.ADBtnClick();
  rewards[0]();
  expect([7, 8].map((task) => TaskData.Instance.CheckTaskFinish(task))).toEqual([true, false]);
  /** The chapter has played the task. */
  const finishStep = () => {
    step(5);
    events.emit('onShowTaskBtn', true);
  };
  const paid = () => [CombieGameData.Instance.getStarCount(), CombieGameData.Instance.getEx()];
  finishStep();
  icons.clickIcon(8);
  icons.DiamondBtnClick();
  finishStep();
  rewards[1]();
  expect(paid()).toEqual([stars - 1, 6]);
  for (const [task, left] of [
    [9, stars - 1],
    [10, stars - 1 - TaskData.Instance.GetTaskInfo(10).price],
  ]) {
    icons.clickIcon(task);
    icons.DiamondBtnClick();
    expect([TaskData.Instance.CheckTaskFinish(task), paid()[0]]).toEqual([true, left]);
    finishStep();
  }
});

test('a video that ends when its box has closed makes the next task free, wherever a price is told', async () => {
  const { AdsManager, CombieGameData, PageMgr, TaskData, TaskPageUI, icons } = await openChapter(upTo(6));
  CombieGameData.Instance.setStarCount(-CombieGameData.Instance.getStarCount());
  let endVideo = () => {};
  AdsManager.Instance = { playAd: (_: string, seen: () => void) => (endVideo = seen) } as never;
  icons.clickIcon(7);
  icons.ADBtnClick();
  icons.QuitBtnClick();
  const [slot] = PageMgr.Instance.ShowTaskPage()!.getComponent(TaskPageUI)!.slots;
  const told = () => [
    slot.price.text,
    slot.tip.active,
    icons.iconNode.find('7/tip')!.active,
    // The hint over the task button.
    TaskData.Instance.CheckHaveFullStar(),
  ];
  expect(told()).toEqual(['1', false, false, false]);
  endVideo();
  expect(told()).toEqual(['0', true, true, true]);
});

test.each([
  ['gold', 7, [5, 0, 0, 0]],
  ['diamonds', 2, [0, 3, 0, 0]],
  ['hearts', 6, [0, 0, 0, 1]],
])('a task pays its second reward in %s', async (_kind, task, gained) => {
  const { CombieGameData, GoldData, GridGameData, icons } = await openChapter(upTo(task - 1));
  const balances = () => [
    GoldData.Instance.GetGoldNum(),
    GoldData.Instance.GetDiamondNum(),
    CombieGameData.Instance.getEnergy(),
    GridGameData.Instance.getHeartCount(),
  ];
  const before = balances();
  icons.clickIcon(task);
  icons.DiamondBtnClick();
  expect(balances().map((balance, i) => balance - before[i])).toEqual(gained);
});

test('the task list offers the unfinished tasks of the window and marks those that can be paid', async () => {
  const { CombieGameData, PageMgr, TaskPageUI } = await openChapter(finished(1, 2, 3, 4, 5, 7, 9));
  CombieGameData.Instance.setStarCount(1 - CombieGameData.Instance.getStarCount());
  const page = PageMgr.Instance.ShowTaskPage()!.getComponent(TaskPageUI)!;
  const shown = () => page.slots.map(({ node, tip }) => node.active && tip.active);
  expect([page.OrderArray, shown()]).toEqual([
    [6, 8],
    [true, true, false, false],
  ]);
  CombieGameData.Instance.setStarCount(-1);
  expect(PageMgr.Instance.ShowTaskPage()).toBe(page.node);
  expect([page.OrderArray, shown()]).toEqual([
    [6, 8],
    [false, false, false, false],
  ]);
});

test('the task list counts what was done since it was last open, and its half-way gift opens after it was reached', async () => {
  const { PageMgr, TaskData, TaskPageUI } = await openChapter(upTo(27));
  const page = PageMgr.Instance.ShowTaskPage()!.getComponent(TaskPageUI)!;
  const state = () => [page.fillLabel.text, page.fillSprite.share, page.halfgift1.active, page.halfgift2.active];
  expect(state()).toEqual(['49%', 0.49, true, false]);
  TaskData.Instance.SetTaskFinish(28);
  PageMgr.Instance.ShowTaskPage();
  expect(state()).toEqual(['50%', 0.5, true, false]);
  PageMgr.Instance.ShowTaskPage();
  expect(state()).toEqual(['50%', 0.5, false, true]);
});

test.each([
  ['credits whole periods and stops at 100', 97, 600, 100, ''],
  ['counts down to the next point', 50, 100, 50, '01:20'],
  ['keeps the rest of a period', 50, 400, 52, '02:20'],
  ['leaves more than 100 alone', 130, 600, 130, ''],
])('energy %s', async (_case, energy, seconds, expected, countdown) => {
  const { CombieGameData, TopInfo, step } = await openChapter();
  const record = CombieGameData.Instance;
  record.setEnergy(energy - record.getEnergy());
  record.setEnergyTime(device.now - seconds * 1000);
  step(0.01);
  expect([record.getEnergy(), TopInfo.Instance!.energyCounter.text]).toEqual([expected, countdown]);
});

test('unlimited energy counts down and ends', async () => {
  const { CombieGameData, TopInfo, step } = await openChapter();
  const record = CombieGameData.Instance;
  record.setInfinityTime(600);
  record.setInfinityDate(device.now - 100_000);
  step(0.01);
  const bar = TopInfo.Instance!;
  expect([bar.getInfinityMode(), bar.energyCount.text, bar.energyCounter.text]).toEqual([true, '', '08:20']);
  device.now += 500_000;
  step(0.01);
  expect([bar.getInfinityMode(), bar.energyCount.text, record.getInfinityTime()]).toEqual([false, '100', 0]);
});

test('awards land one after the other, and what cannot fly arrives at once', async () => {
  const { TopInfo, TopInfoType, node, step } = await openChapter();
  const bar = TopInfo.Instance!;
  const from = bar.goldIcon.toWorld();
  const arrived = vi.fn();
  const children = bar.node.children.length;
  // 400 units take 0.4 s; the third icon leaves 0.2 s after the first.
  bar.getAward(TopInfoType.Gold, { x: from.x + 35 - bar.goldIcon.width / 2, y: from.y - 400 }, 1, 3, true, arrived);
  step(0.5);
  expect(arrived).not.toHaveBeenCalled();
  step(0.2);
  expect([arrived.mock.calls.length, bar.node.children.length]).toEqual([1, children]);
  bar.getAward(TopInfoType.Gold, undefined, 1, 1, true, arrived);
  bar.getCombieAward(node('item'), { x: 0, y: 0 }, undefined, arrived);
  expect(arrived).toHaveBeenCalledTimes(3);
});

test.each([
  ['heart', '3', undefined],
  ['diamond', '6', ['coinChange', '60001', '1', '3', '17', '0']],
] as const)('a reward of the kind "%s" is on the bar before it has landed', async (kind, shown, row) => {
  const { TopInfo } = await openChapter();
  const { giveReward } = await import('../../src/game/UI/giveReward');
  const onArrived = vi.fn();
  giveReward({ kind, amount: 3 }, { reason: 17, from: { x: 0, y: 0 }, onArrived });
  expect([TopInfo.Instance![`${kind}Count`].text, onArrived.mock.calls.length]).toEqual([shown, 0]);
  const rows = device.sent.filter(({ data }) => Array.isArray(data) && data[0] === 'coinChange');
  expect(rows.map(({ data }) => data)).toEqual(row ? [row] : []);
});

test.each([
  [true, [0, 255, 255, 0, 0], 1],
  [false, [0, 0, 0, 0, 0], 0],
])('the button for a banner that the game draws: allowed %s', async (ShowOppoAD, expected, clicks) => {
  const { AdsManager, GameData, component, director, node, step, tap } = await openChapter();
  const { advertButton, nativeBanner } = await import('../../src/scenes/pages/nativeAdverts');
  const { NativebannerPage } = await import('../../src/common/NativebannerPage');
  GameData.Instance.GetCopConfig().ShowOppoAD = ShowOppoAD;
  const page = director.scene!.add(nativeBanner()).getComponent(NativebannerPage)!;
  const ads = component(AdsManager, { nativebanner: page });
  director.scene!.add(node('ads', {}, ads));
  const button = director.scene!.add(advertButton());
  const seen = [button.opacity];
  page.ShowBanner({ title: 'a', desc: 'b', icon: '' });
  seen.push(button.opacity);
  // The game has hidden the banner; its advert can still be looked at.
  page.hide();
  seen.push(button.opacity);
  const click = vi.spyOn(ads, 'ClickNativeAd');
  step(0.1);
  tap(button);
  page.CloseBtnClick();
  seen.push(button.opacity);
  tap(button);
  seen.push(director.scene!.add(advertButton()).opacity);
  expect([seen, click.mock.calls.length]).toEqual([expected, clicks]);
});

test('a page without a template does not open, and does as soon as there is one', async () => {
  const { component, director, Label, node, PageMgr, templates } = await openChapter();
  const { DeskTipBox } = await import('../../src/game/UI/DeskTipBox');
  const pages = PageMgr.Instance;
  expect([pages.ShowADDiamondPage(), pages.ShowDeskBox(true)]).toEqual([undefined, undefined]);
  templates.register('common', 'deskTip', () => {
    const txtlabel = component(Label);
    return node('deskTip', {}, txtlabel, component(DeskTipBox, { txtlabel, box: node('box') }));
  });
  const texts = [true, false].map((isAdded) => pages.ShowDeskBox(isAdded)!.getComponent(DeskTipBox)!.txtlabel.text);
  expect(texts).toEqual(['添加成功', '添加失败']);
  director.scene!.findComponent(DeskTipBox)!.CloseBtnClick();
  expect(director.scene!.findComponent(DeskTipBox)!.txtlabel.text).toBe('添加失败');
});

test('a lock takes every touch for its time, then calls back, with or without the templates', async () => {
  const { PageMgr, TaskData, bundles, icons, step, tap } = await openChapter(upTo(6));
  bundles.release('common');
  icons.clickIcon(7);
  step(0.5);
  const done = vi.fn();
  const isPaid = () => TaskData.Instance.CheckTaskFinish(7);
  PageMgr.Instance.ShowLockNode(1, done);
  tap(icons.beginBtn);
  step(0.9);
  expect([isPaid(), done.mock.calls.length]).toEqual([false, 0]);
  step(0.2);
  tap(icons.beginBtn);
  expect([isPaid(), done.mock.calls.length]).toEqual([true, 1]);
});
