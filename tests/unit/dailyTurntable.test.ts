import { beforeEach, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

const HOUR = 60 * 60 * 1000;

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** The turntable over an empty scene. Videos are answered by the test. */
async function open() {
  const { bundles, director, events, node } = await newRun(device);
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  const { AdsManager } = await import('../../src/common/AdsManager');
  const { GoldData } = await import('../../src/game/DataMgr/GoldData');
  const { GridGameData } = await import('../../src/game/gridGame/GridGameData');
  const { TurnTable } = await import('../../src/game/daily/TurnTable');
  const { turntable } = await import('../../src/scenes/daily/turntable');
  const video: (() => void)[] = [];
  const ads = new AdsManager();
  ads.playAd = (_, ...answers) => void video.splice(0, 3, ...(answers as (() => void)[]));
  const scene = node('scene', {}, node('ads', {}, ads));
  director.run(scene);
  const step = (seconds: number) => {
    for (let i = 0; i < Math.round(seconds * 50); i++) {
      director.step(0.02);
      device.now += 20;
    }
  };
  const openPage = () => {
    const page = scene.add(turntable()).findComponent(TurnTable)!;
    step(1);
    return page;
  };
  const [money, grid] = [GoldData.Instance, GridGameData.Instance];
  const has = () => [money.GetGoldNum(), money.GetDiamondNum(), grid.getToolCount(1), grid.getToolCount(2)];
  return { page: openPage(), openPage, step, events, video, has };
}

test.each([
  [1, -2160, [0, 0, 1, 0]],
  [4, -2025, [0, 0, 0, 2]],
  [7, -1890, [0, 15, 0, 0]],
  [8, -1845, [15, 0, 0, 0]],
])('sector %i pays at once and ends under the pointer after 3 seconds', async (sector, angle, prize) => {
  device.random = (sector - 0.5) / 8;
  const { page, step, events, has } = await open();
  const tools: number[] = [];
  events.on('onGotGridTool', (tool) => tools.push(tool));
  const before = has();
  page.onClick_free();
  page.onClick_free();
  expect(has().map((count, i) => count - before[i])).toEqual(prize);
  step(2.9);
  expect(page.circle.angle).not.toBe(angle);
  step(0.14);
  expect(page.circle.angle).toBeCloseTo(angle, 6);
  // The prize is shown before it flies, and the next spin is offered.
  expect([tools, page.freeBtn.active]).toEqual([[], false]);
  step(3);
  expect(tools).toEqual([1, 2].filter((tool) => prize[tool + 1]));
  expect([page.freeBtn.active, page.videoIcon.active, page.timeLabel.text]).toEqual([true, true, '07:59']);
});

test('a cool-down has one more spin for a video, which a failed video gives back', async () => {
  const { page, openPage, step, video, has } = await open();
  page.onClick_free();
  step(6);
  const seen = () => [page.freeBtn.active, page.videoIcon.active];
  const before = has();
  for (const failure of [1, 2]) {
    page.onClick_free();
    step(0.1);
    expect(seen()[0]).toBe(false);
    video[failure]();
    step(0.1);
    expect([seen(), has()]).toEqual([[true, true], before]);
  }
  page.onClick_free();
  page.node.destroy();
  // Paid, although nobody can see the wheel any more.
  video[0]();
  expect(has()).not.toEqual(before);
  const next = openPage();
  expect([next.freeBtn.active, next.timeRemain.active]).toEqual([false, true]);
  device.now += 8 * HOUR;
  step(0.1);
  expect([next.freeBtn.active, next.videoIcon.active, next.timeRemain.active]).toEqual([true, false, false]);
});

test('a video that never answers keeps no free spin away, and its late answer pays its own prize', async () => {
  const { page, step, video, has } = await open();
  page.onClick_free();
  step(6);
  page.onClick_free();
  device.now += 8 * HOUR;
  step(0.1);
  expect([page.freeBtn.active, page.videoIcon.active]).toEqual([true, false]);
  const before = has();
  page.onClick_free();
  step(1);
  video[0]();
  step(6);
  expect(has()[2] - before[2]).toBe(2);
  expect([page.circle.angle, page.freeBtn.active, page.videoIcon.active]).toEqual([-2160, true, true]);
});

test.each([
  ['seen', 0],
  ['failed', 1],
])('a video that was %s so late that the next free spin is over leaves the next one alone', async (_, answer) => {
  const { page, openPage, step, video } = await open();
  page.onClick_free();
  step(6);
  page.onClick_free();
  const late = video[answer];
  page.node.destroy();
  device.now += 8 * HOUR;
  const next = openPage();
  next.onClick_free();
  step(6);
  if (answer) {
    next.onClick_free();
    video[0]();
    step(6);
  }
  const isOffered = next.freeBtn.active;
  late();
  step(6);
  expect([isOffered, next.freeBtn.active]).toEqual([!answer, !answer]);
});

test('a clock that is ahead while the video plays brings no second one', async () => {
  const { page, step, video, has } = await open();
  page.onClick_free();
  step(6);
  const before = has();
  page.onClick_free();
  for (const hours of [8, -8]) {
    device.now += hours * HOUR;
    step(0.1);
  }
  video[0]();
  step(6);
  expect(has()).not.toEqual(before);
  expect(page.freeBtn.active).toBe(false);
});
