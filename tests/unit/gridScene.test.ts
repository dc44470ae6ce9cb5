import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Device } from '../newRun';
import { openGrid, type Setting } from '../openGrid';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const openScene = (setting?: Setting) => openGrid(device, setting);

/** Rows of statistics that begin so, in the order in which they were sent. */
const rows = (...beginnings: string[]) =>
  device.sent
    .filter(({ cmd }) => cmd === '/c/postMegadata')
    .map(({ data }) => (data as unknown as string[]).slice(0, 3).join(' '))
    .filter((row) => beginnings.some((beginning) => row.startsWith(beginning)));

describe('a start', () => {
  test.each([
    // A second press before the heart has flown
    ['with the last heart, pressed twice', { hearts: 1 }, { hearts: 0, begun: 1, lacks: false }],
    ['without a heart', { hearts: 0 }, { hearts: 0, begun: 0, lacks: true }],
    ['while hearts are unlimited', { hearts: 0, isUnlimited: true }, { hearts: 0, begun: 1, lacks: false }],
  ])('%s', async (_, setting, expected) => {
    const { ui, data, begun, step, tap } = await openScene(setting);
    const button = ui.startBox.btns.find('startBtn')!;
    tap(button);
    tap(button);
    step(2);
    expect({ hearts: data.getHeartCount(), begun: begun(), lacks: ui.lackHeartBox.box.isOpen }).toEqual(expected);
  });

  test('takes the chosen props from the stock, but not before', async () => {
    const { data, GridGameInfo, press, step } = await openScene();
    press('2');
    expect(data.getPropCount(2)).toBe(3);
    press('startBtn');
    step(2);
    expect([1, 2, 3].map((prop) => data.getPropCount(prop))).toEqual([3, 2, 3]);
    expect([1, 2, 3].map((prop) => GridGameInfo.Instance.getPropUsed(prop))).toEqual([false, true, false]);
  });

  test('waits until a new prop has been touched, once', async () => {
    const { ui, begun, press, step } = await openScene({ isPropNew: true });
    press('startBtn');
    step(2);
    expect([begun(), ui.guideTool.mask.active]).toEqual([0, true]);
    press('2');
    expect([ui.startBox.props[1].toggle.isOn, ui.guideTool.mask.active]).toEqual([true, false]);
    ui.showStartBox(5);
    step(2);
    expect(ui.guideTool.mask.active).toBe(false);
  });

  test('by a video brings all props for nothing; after a failed one both buttons work', async () => {
    const { data, GridGameInfo, begun, press, step, videos } = await openScene();
    press('propStartBtn');
    press('startBtn');
    videos[0].failed();
    step(1);
    expect([data.getHeartCount(), begun()]).toEqual([2, 0]);
    press('propStartBtn');
    videos[1].seen();
    step(2);
    expect([data.getHeartCount(), begun(), videos.length]).toEqual([1, 1, 2]);
    expect([1, 2, 3].map((prop) => [data.getPropCount(prop), GridGameInfo.Instance.getPropUsed(prop)])).toEqual(
      Array(3).fill([3, true]),
    );
  });
});

test('a start video that never answers leaves both buttons usable, and still pays when it was seen after all', async () => {
  const { data, begun, press, step, videos } = await openScene();
  press('propStartBtn');
  step(5);
  press('startBtn');
  step(5);
  videos[0].seen();
  step(2);
  expect([begun(), data.getHeartCount(), data.getPropCount(1)]).toEqual([1, 1, 4]);
});

test('a tool is introduced once no page lies over it, wherever it stands, and its help goes with the finger', async () => {
  const { ui, press, screen, step, touches, PageMgr } = await openScene({ level: 10 });
  const tool = ui.gridGame.tools.buttons[1].node;
  // Without its picture it has no size.
  tool.setSize(100, 100);
  press('startBtn');
  step(0.2);
  // The currency bar is out of reach while the heart flies.
  press('goldIcon');
  const page = () => PageMgr.Instance.UINode!.find('ADGoldPage');
  expect(page()).toBeUndefined();
  PageMgr.Instance.ShowADGoldPage();
  step(5);
  const { mask } = ui.guideTool;
  expect(mask.active).toBe(false);
  page()!.destroy();
  step(1);
  const isTold = () => ui.tip.node.y < ui.tip.restY;
  expect([mask.active, isTold()]).toEqual([true, true]);
  screen.fitTo({ width: 375, height: 560 });
  step(0.1);
  expect(isTold()).toBe(true);
  const at = tool.toWorld();
  touches.start([{ id: 0, ...at }]);
  touches.move([{ id: 0, x: at.x, y: at.y + 300 }]);
  touches.end([{ id: 0, x: at.x, y: at.y + 300 }]);
  step(1);
  expect([mask.active, isTold()]).toEqual([false, false]);
});

test('the bar above the board comes down to the edge of a screen that changes meanwhile', async () => {
  const { ui, press, screen, step } = await openScene();
  const { node, margin } = ui.targetBar;
  const hidden = margin.top!;
  press('startBtn');
  while (margin.top === hidden) step(0.05);
  screen.fitTo({ width: 375, height: 560 });
  step(1);
  expect(node.toWorld({ x: 0, y: (1 - node.anchorY) * node.height }).y).toBeCloseTo(screen.size.height / 2);
});

describe('who leaves', () => {
  type Scene = Awaited<ReturnType<typeof openScene>>;
  const giveUp = ({ press, step }: Scene) => {
    press('quitBtn');
    step(1);
    press('confirmBtn');
  };

  test('before the level has begun gets the heart back, and afterwards not', async () => {
    const early = await openScene();
    early.press('startBtn');
    early.step(0.2);
    expect(early.data.getHeartCount()).toBe(1);
    early.leave();
    early.step(2);
    expect([early.data.getHeartCount(), early.begun()]).toEqual([2, 0]);
    const late = await openScene();
    late.press('startBtn');
    late.step(4);
    giveUp(late);
    expect([late.data.getHeartCount(), late.begun()]).toEqual([1, 1]);
  });

  test.each([
    ['while the heart flies', 0.2, {}, [2, 3]],
    ['behind the curtain', 2, {}, [2, 3]],
    ['in the first lessons', 4, { level: 1, isFirstVisit: true }, [2, 3]],
    ['during the level', 4, {}, [2, 3]],
    ['once it is won', 4, {}, [1, 2], ({ ui }: Scene) => ui.showSuccPage()],
    ['once it is lost', 4, {}, [1, 2], ({ ui }: Scene) => ui.showFailBox()],
    ['once it is given up', 4, {}, [1, 2], giveUp],
  ])('by closing the game %s has paid only for a level that ended', async (_, seconds, setting, expected, end?) => {
    const scene = await openScene(setting);
    scene.press('2');
    scene.press('startBtn');
    scene.step(seconds);
    end?.(scene);
    await openScene({ ...setting, isBack: true });
    // Nothing comes back twice.
    const { data } = await openScene({ ...setting, isBack: true });
    expect([data.getHeartCount(), data.getPropCount(2)]).toEqual(expected);
  });

  test('by closing the game just after the video for a start with props has both heart and props', async () => {
    const { press, step, videos } = await openScene();
    press('propStartBtn');
    videos[0].seen();
    step(0.2);
    const { data } = await openScene({ isBack: true });
    expect([data.getHeartCount(), data.getPropCount(1)]).toEqual([2, 4]);
  });

  test.each([
    ['start with props', 'propStartBtn', { hearts: 1 }, { hearts: 1, props: 4 }],
    ['heart', 'videoBtn', { hearts: 0 }, { hearts: 1, props: 3 }],
  ])('during the video for a %s keeps what it pays', async (_, button, setting, expected) => {
    const { data, leave, press, step, videos } = await openScene(setting);
    if (!setting.hearts) press('startBtn');
    step(1);
    press(button);
    leave();
    videos[0].seen();
    step(1);
    expect({ hearts: data.getHeartCount(), props: data.getPropCount(1) }).toEqual(expected);
  });

  test('during a level sees what is missing, and reports the loss', async () => {
    const { ui, touches, GamePersonData, scenes, press, step } = await openScene({ level: 5 });
    press('startBtn');
    step(4);
    ui.gridGame.round.targetRemainDict[7] = 0;
    // Not with a block in another finger, which may win the level.
    const block = { id: 1, ...ui.gridGame.readyBlocks[0].node.toWorld() };
    touches.start([block]);
    press('quitBtn');
    expect(ui.exitBox.box.isOpen).toBe(false);
    touches.end([block]);
    press('quitBtn');
    step(1);
    const shown = ui.exitBox.goal.diamondTarget.children.map(({ name }) => name);
    expect(shown).toEqual(['10']);
    press('confirmBtn');
    expect(rows('levelComplete')).toEqual(['levelComplete 2010 0', 'levelComplete 4005 0']);
    expect([scenes(), GamePersonData.Instance.GetGameLevel()]).toEqual([['story1'], 5]);
  });
});

describe('a lost level', () => {
  const lose = async () => {
    const scene = await openScene({ hearts: 2 });
    scene.press('startBtn');
    scene.step(4);
    scene.ui.showFailBox();
    scene.ui.showFailBox();
    scene.step(4.5);
    expect(rows('levelComplete 4')).toEqual(['levelComplete 4005 0']);
    return scene;
  };

  test('is revived once by a video, for no heart', async () => {
    const { ui, data, press, step, videos } = await lose();
    const onRestart = vi.spyOn(ui.gridGame, 'onRestart');
    press('restartBtn');
    press('restartBtn');
    videos.at(-1)!.seen();
    press('restartBtn');
    step(0.5);
    expect([onRestart.mock.calls.length, data.getHeartCount(), ui.openPage.node.active]).toEqual([1, 1, true]);
    step(3);
    expect([ui.openPage.node.active, ui.startBox.node.active]).toEqual([false, false]);
  });

  test('that is given up begins anew for another heart', async () => {
    const { ui, data, begun, press, step } = await lose();
    press('closeBtn', ui.failBox.node);
    step(2);
    press('startBtn');
    step(2);
    expect([data.getHeartCount(), begun(), ui.currLevel]).toEqual([0, 2, 5]);
  });
});

test('what flies to the targets counts there when it lands, and the last one checks its thing off', async () => {
  const { ui, Label, node, press, step } = await openScene({ level: 2 });
  press('startBtn');
  step(4);
  const icon = ui.targetBar.goal.find(6);
  const count = icon.find('count')!.getComponent(Label)!;
  const land = (missing: number) => () => ui.setTargetCount(6, missing);
  ui.getTarget(ui.gridGame.items.add(node('thing')), 6, land(2));
  step(0.9);
  expect(count.text).toBe('3');
  step(0.4);
  expect(count.text).toBe('2');
  ui.getTarget(ui.gridGame.items.add(node('thing')), 6, land(0));
  step(1.3);
  expect([icon.find('check')!.active, count.node.active]).toEqual([true, false]);
});

test('a first visit is reported step by step, and begins with the lessons', async () => {
  const { ui, begun, press, step } = await openScene({ level: 1, isFirstVisit: true });
  const lessons = vi.spyOn(ui.gridGame, 'firstGuideFunc').mockImplementation(() => {});
  press('startBtn');
  step(2);
  expect([lessons.mock.calls, begun()]).toEqual([[[1]], 0]);
  expect(rows('levelStart 3', 'levelComplete 3').map((row) => row.slice(5, -2))).toEqual([
    'Start 3001',
    'Complete 3001',
    'Start 3002',
    'Complete 3002',
    'Start 3003',
    'Complete 3003',
  ]);
});

test('after the last level the scene leads back to the chapter, where its award is told of', async () => {
  device.texts.set('GameLevel', '310');
  device.texts.set('GridGame_data', JSON.stringify({ wonLevel: 310 }));
  const { ui, director, Label, scenes } = await openScene({ isBack: true });
  expect([scenes(), ui.startBox.node.active]).toEqual([['story1'], false]);
  expect(director.scene!.find('message/txt')!.getComponent(Label)!.text).toBe('上次的奖励送到啦！');
});
