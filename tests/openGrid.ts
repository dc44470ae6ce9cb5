import { vi } from 'vitest';
import type { Node } from '../src/engine';
import { type Device, newRun } from './newRun';

export interface Setting {
  level?: number;
  hearts?: number;
  isUnlimited?: boolean;
  isFirstVisit?: boolean;
  /** Level 5 explains a prop. */
  isPropNew?: boolean;
  /** The game was closed, and goes on with what is stored. */
  isBack?: boolean;
}

/** The block puzzle's scene with its start box open. Videos wait until the test ends them. */
export async function openGrid(
  device: Device,
  { level = 5, hearts = 2, isUnlimited = false, isFirstVisit = false, isPropNew = false, isBack = false }: Setting = {},
) {
  const period = isUnlimited ? { infinityTime: 600, lastInfinityDate: device.now } : {};
  if (!isBack) {
    device.texts.set('GridGame_data', JSON.stringify({ heartCount: hearts, gridUnlock: 1, ...period }));
    device.texts.set('GameLevel', String(level));
  }
  const run = await newRun(device);
  const { director, node } = run;
  run.bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  run.bundles.load('common');
  const game = {
    ...(await import('../src/common/AdsManager')),
    ...(await import('../src/game/DataMgr/ConfigManager')),
    ...(await import('../src/game/DataMgr/DataManager')),
    ...(await import('../src/game/gridGame/GridGameData')),
    ...(await import('../src/game/gridGame/GridGameInfo')),
    ...(await import('../src/game/gridGame/GridUI')),
    ...(await import('../src/game/DataMgr/GamePersonData')),
    ...(await import('../src/game/UI/PageMgr')),
  };
  await game.ConfigManager.Instance.initConfigs();
  game.DataManager.Instance.init();
  if (!isFirstVisit) game.DataManager.Instance.setGuide('first_grid');
  if (!isPropNew) game.DataManager.Instance.setGuide('qtool2');
  const { registerTemplates } = await import('../src/scenes/templates');
  registerTemplates();
  const videos: { seen: () => void; failed: () => void }[] = [];
  const playAd = (_: string, seen = () => {}, failed = () => {}) => videos.push({ seen, failed });
  game.AdsManager.Instance = { playAd } as never;
  const load = vi.spyOn(run.ResourceManager.Instance, 'loadScene').mockImplementation((name, onArrived) => {
    director.run(node(name));
    onArrived?.();
  });
  const { gridGame } = await import('../src/scenes/gridGame');
  const scene = gridGame();
  const ui = scene.findComponent(game.GridUI)!;
  director.run(scene);
  const step = (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05) {
      director.step(0.05);
      device.now += 50;
    }
  };
  const initLevel = vi.spyOn(ui.gridGame, 'initLevel');
  const { tap } = await import('./press');
  /** Presses what is to be seen under a name; whatever lies above it gets the touch. */
  const press = (name: string, part: Node = director.scene!) => {
    for (const each of part.walk()) if (each.name === name && each.isLive && each.shownAlpha) return tap(each);
    throw new Error(`There is no "${name}"`);
  };
  step(1.2);
  return {
    ...run,
    ...game,
    ui,
    data: game.GridGameData.Instance,
    videos,
    /** The scenes to which the player was led. */
    scenes: () => load.mock.calls.map(([name]) => name),
    press,
    tap,
    step,
    /** Levels that have begun. */
    begun: () => initLevel.mock.calls.length,
    leave: () => director.run(node('elsewhere')),
  };
}
