import { type Device, newRun } from './newRun';

/** Any scene with a currency bar, in which all pages can be opened. */
export async function openPages(device: Device, stored: Record<string, string> = {}) {
  for (const [key, text] of Object.entries(stored)) device.texts.set(key, text);
  const run = await newRun(device);
  const { bundles, director, Label } = run;
  bundles.useLoader((name, done) => done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] }));
  bundles.load('common');
  const game = {
    ...(await import('../src/common/AdsManager')),
    ...(await import('../src/game/DataMgr/GoldData')),
    ...(await import('../src/game/DataMgr/TaskData')),
    ...(await import('../src/game/DataMgr/GamePersonData')),
    ...(await import('../src/game/UI/PageMgr')),
    ...(await import('../src/game/DataMgr/ConfigManager')),
  };
  await game.ConfigManager.Instance.initConfigs();
  const { registerTemplates } = await import('../src/scenes/templates');
  const { canvasScene } = await import('../src/scenes/canvas');
  const { currencyBar } = await import('../src/scenes/parts/currencyBar');
  registerTemplates();
  director.run(canvasScene('scene', [], [currencyBar()]));
  const { tap } = await import('./press');
  const find = (path: string) => director.find(`Canvas/UI/${path}`);
  const node = (path: string) => {
    const [page, name] = path.split(' ');
    const found = [...(find(page)?.walk() ?? [])].find((each) => each.name === name);
    if (!found) throw new Error(`There is no ${path}`);
    return found;
  };
  return {
    ...run,
    ...game,
    pages: game.PageMgr.Instance,
    find,
    /** Presses what the page shows under this name. */
    press: (path: string) => tap(node(path)),
    textOf: (path: string) => node(path).getComponent(Label)!.text,
    isShown: (path: string) => node(path).active,
    opacityOf: (path: string) => node(path).opacity,
    step(seconds: number) {
      for (let frame = 0; frame < seconds * 30; frame++) director.step(1 / 30);
    },
  };
}
