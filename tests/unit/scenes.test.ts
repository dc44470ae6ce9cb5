import { expect, test, vi } from 'vitest';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { Device, newRun } from '../newRun';

test('a scene change keeps what is needed, runs the callback in the new scene, and then hears touches', async () => {
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const { bundles, director, events, node, touches, ResourceManager } = await newRun(new Device());
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  const resources = ResourceManager.Instance;
  const scene = (name: string) => () => node(name, {}, node('Canvas', { width: 750, height: 1334 }));
  resources.registerScenes({ loading: scene('loading'), loading2: scene('loading2'), story7: scene('story7') });
  for (const name of ['common', 'openPage', 'story3', 'story7', 'gridGame']) resources.loadBundle(name);

  const aside = vi.spyOn(bundles, 'putAside');
  resources.loadScene('story7', undefined, true);
  // The last chapter's pictures stay loaded, but leave the graphics memory.
  expect(aside.mock.lastCall![0]).toContain('story3');
  expect(aside.mock.lastCall![0]).not.toContain('story7');
  expect(bundles.loadBundleArr).toEqual(['common', 'openPage', 'story3', 'story7']);
  const log: string[] = [];
  events.on('touch_screen', () => log.push('touch'));
  const touch = () => touches.start([{ id: 1, x: 9, y: 9 }]);
  resources.loadScene('combieGame', () => {
    log.push(director.scene!.name);
    touch();
  });
  expect([bundles.loadBundleArr, resources.CurrScene]).toEqual([['common', 'story3', 'story7'], 'combieGame']);
  expect(aside.mock.lastCall![0]).toEqual(['story7']);
  resources.runScene('story7');
  resources.excuteLoadSceneCb();
  resources.excuteLoadSceneCb();
  touch();
  expect(log).toEqual(['story7', 'touch']);
});

test('from every chapter there is a way back while a game does not load', async () => {
  const { bundles, node, ResourceManager } = await newRun(new Device());
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  const resources = ResourceManager.Instance;
  resources.registerScenes({ loading: () => node('loading') });
  const ways = CHAPTERS.map((chapter) => {
    for (const name of ['chapter', `story${chapter}`]) resources.loadBundle(name);
    resources.loadScene(`story${chapter}`);
    resources.loadScene('gridGame');
    return resources.wayBack;
  });
  expect(ways).toEqual(CHAPTERS.map((chapter) => `story${chapter}`));
});

test('a scene asked for while another is on its way takes its place', async () => {
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const { bundles, director, node, ResourceManager } = await newRun(new Device());
  const loads: Record<string, () => void> = {};
  bundles.useLoader((name, done) => {
    loads[name] = () => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] });
  });
  const prepared: (() => void)[] = [];
  vi.spyOn(bundles, 'prepare').mockImplementation((_, done = () => {}) => void prepared.push(done));
  (await import('../../src/scenes')).registerScenes();
  const resources = ResourceManager.Instance;
  const scene = (name: string) => () => node(name, {}, node('Canvas'));
  resources.registerScenes({ gridGame: scene('gridGame'), combieGame: scene('combieGame') });
  const shown = () => {
    director.step(0.1);
    return director.scene!.name;
  };
  const arrived: string[] = [];
  const ask = (name: string) => {
    resources.loadScene(name, () => arrived.push(`${name} in ${director.scene!.name}`));
    director.step(0.1);
  };

  resources.loadBundle('common');
  loads.common();
  ask('gridGame');
  // Only a long wait makes the player doubt the game's files.
  const isWayOutSeen = () => [...director.scene!.walk()].some(({ name, isLive }) => name === 'clearBtn' && isLive);
  for (let second = 0; second < 7; second++) director.step(1);
  expect(isWayOutSeen()).toBe(false);
  director.step(1.5);
  expect(isWayOutSeen()).toBe(true);
  loads.gridGame();
  ask('combieGame');
  prepared.shift()!();
  expect(shown()).toBe('loading');
  loads.mergeItems();
  loads.combieGame();
  prepared.shift()!();
  // The scene has just been entered when it is left again: its callback is not for the next one.
  ask('gridGame');
  expect([shown(), arrived]).toEqual(['loading', []]);
  loads.gridGame();
  prepared.shift()!();
  expect([shown(), arrived]).toEqual(['gridGame', ['gridGame in gridGame']]);
});
