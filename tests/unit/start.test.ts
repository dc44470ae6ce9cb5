import { beforeEach, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

/** Opens the game from its launch scene. The named bundles fail as often as told; chapter 1 only notes what it hears. */
async function launch(failures: Record<string, number> = {}) {
  const run = await newRun(device);
  const { bundles, component, director, events, node, Component, ResourceManager } = run;
  run.cloud.node.destroy();
  const { SDKHelper } = await import('../../src/common/SDKHelper');
  const { BrowserHost } = await import('../../src/host');
  SDKHelper.host = new BrowserHost(() => {});
  bundles.useLoader((name, done) => {
    if (failures[name]-- > 0) done(new Error('offline'));
    else done(undefined, { manifest: { name, pages: [], sprites: {} }, pages: [] });
  });
  (await import('../../src/scenes')).registerScenes();
  (await import('../../src/scenes/templates')).registerTemplates();
  const log: string[] = [];
  class Chapter extends Component {
    start() {
      log.push(`intro seen: ${device.texts.get('data_showOpen') ?? 'no'}`);
    }
  }
  ResourceManager.Instance.registerScenes({ story1: () => node('story1', {}, node('Canvas', {}, component(Chapter))) });
  events.on('openShowEnd', () => log.push('intro over'));
  ResourceManager.Instance.runScene('start');
  const find = (name: string) => [...director.scene!.walk()].find((each) => each.name === name && each.isLive);
  const see = async (name: string) => {
    const isThere = () => {
      director.step(0.1);
      return !!find(name);
    };
    await expect.poll(isThere, { interval: 2, message: name }).toBe(true);
    return find(name)!;
  };
  const { tap } = await import('../press');
  return { ...run, log, find, see, tap };
}

test.each(['skipBtn', 'openPage'])(
  'the intro turns by itself, sooner by its button, and its last page waits for a tap on %s',
  async (last) => {
    const { director, find, Label, log, see, tap } = await launch();
    tap(await see('beginBtn'));
    const skip = await see('skipBtn');
    const page = () => ['1', '2', '3', '4', '5', '6', '7'].filter((name) => find(name));
    const wait = (seconds: number) => {
      for (let frame = 0; frame < seconds * 20; frame++) director.step(0.05);
    };
    wait(3.9);
    expect([log, page()]).toEqual([['intro seen: no'], ['1']]);
    const skipText = () => find('skipBtn')!.find('label')!.getComponent(Label)!.text;
    wait(0.2);
    expect(page()).toEqual(['1', '2']);
    // While a page turns, the button does nothing.
    tap(skip);
    wait(0.4);
    expect(page()).toEqual(['2']);
    expect(skipText()).toBe('跳过');
    for (let press = 0; press < 5; press++) {
      tap(skip);
      wait(0.4);
    }
    wait(10);
    expect([log, page()]).toEqual([['intro seen: no'], ['7']]);
    expect(skipText()).toBe('出发');
    const end = find(last)!;
    tap(end);
    tap(end);
    expect([log, page()]).toEqual([['intro seen: no', 'intro over'], []]);
  },
);

test('an intro that cannot be loaded does not keep the chapter from beginning, now or later', async () => {
  const { director, log, see, tap } = await launch({ openPage: 9 });
  tap(await see('beginBtn'));
  await see('story1');
  director.step(0.1);
  expect(log).toEqual(['intro seen: no', 'intro over']);
  expect(device.texts.get('data_showOpen')).toBe('1');
});

test("the chapter's music is made ready while the player looks at the begin button", async () => {
  const { audio, director, see } = await launch();
  const asked: string[] = [];
  audio.getClip = (name) => void asked.push(name);
  await see('beginBtn');
  director.step(0.2);
  expect(asked).toEqual(['bgm_main']);
});

test('what the game cannot do without is asked for until it comes', async () => {
  device.texts.set('data_showOpen', '1');
  const { director, find, log, see, tap } = await launch({ common: 2, story1: 3 });
  tap(await see('reconnectBtn'));
  tap(await see('beginBtn'));
  // The press is seen before the chapter is built.
  director.step(0.1);
  expect([find('beginBtn'), find('progress')?.isLive, find('story1')]).toEqual([undefined, true, undefined]);
  await see('story1');
  // A slow phone needs seconds for its first picture: until then the bar goes on telling why.
  expect(director.find('veil/progress')?.isLive).toBe(true);
  director.step(0.1);
  expect(log).toEqual(['intro seen: 1']);
});

test('the content tables are asked for until they come, too', async () => {
  const { director, ResourceManager } = await launch();
  vi.spyOn(ResourceManager, 'readFile').mockRejectedValueOnce(new Error('offline'));
  const resources = new ResourceManager();
  const isLoaded = vi.fn();
  resources.loadTables().then(isLoaded);
  const loadOn = () => {
    director.step(0.5);
    return isLoaded.mock.calls.length;
  };
  await expect.poll(loadOn).toBe(1);
  const handedOver = vi.fn();
  for (const name of ['Json/SaveKey', 'Json/LockData.json', 'Json/Story1', 'config/GameJsonCfg'])
    resources.loadJson(name, handedOver);
  expect(handedOver).toHaveBeenCalledTimes(4);
});

test('a login page that the browser keeps in the place of a list is asked for anew, past its copy', async () => {
  vi.resetModules();
  const { fetchBundle } = await import('../../src/engine/files');
  const { ResourceManager } = await import('../../src/common/ResourceManager');
  const kept = new Response('<html>');
  vi.stubGlobal('fetch', async (address: string, { cache }: RequestInit) =>
    cache === 'reload' ? new Response(address.endsWith('tables.json') ? '{"a":1}' : '{"pages":[]}') : kept.clone(),
  );
  expect((await fetchBundle('art/start')).manifest.pages).toEqual([]);
  const resources = new ResourceManager();
  await resources.loadTables();
  expect(resources.getTable('a')).toBe(1);
  vi.unstubAllGlobals();
});

test('letters in whose place the browser keeps a login page are asked for past its copy, and then had', async () => {
  vi.resetModules();
  const { loadFonts } = await import('../../src/engine/fonts');
  const renewed = new Set<string>();
  vi.stubGlobal('fetch', async (address: string, { cache }: RequestInit) => {
    if (cache === 'reload') renewed.add(`url(${address})`);
    return new Response('letters');
  });
  class FontFace {
    constructor(
      _: string,
      readonly source: string,
    ) {}
    load = async () => (renewed.has(this.source) ? this : Promise.reject(new Error('no font')));
  }
  vi.stubGlobal('FontFace', FontFace);
  vi.stubGlobal('document', { fonts: new Set() });
  await expect(loadFonts('fonts')).rejects.toThrow();
  await expect.poll(() => renewed.size).toBe(2);
  await loadFonts('fonts');
  expect(document.fonts.size).toBe(2);
  vi.unstubAllGlobals();
});

test('a file counts as failed when the connection has fallen silent, but not while others still come', async () => {
  vi.useFakeTimers();
  const { fetchFile } = await import('../../src/engine/files');
  const late = new ReadableStream({
    async start(stream) {
      for (let part = 0; part < 3; part++) {
        await new Promise((resolve) => setTimeout(resolve, 10_000));
        stream.enqueue(new Uint8Array(1));
      }
      stream.close();
    },
  });
  vi.stubGlobal('fetch', (address: string, { signal }: { signal: AbortSignal }) =>
    address === 'slow'
      ? Promise.resolve(new Response(late))
      : new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  );
  const slow = fetchFile('slow');
  const failed = vi.fn();
  fetchFile('dead').catch(failed);
  await vi.advanceTimersByTimeAsync(40_000);
  expect([(await slow).size, failed.mock.calls.length]).toEqual([3, 0]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(failed).toHaveBeenCalled();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test("a friend's message shows only gifts that the game itself hands out", async () => {
  const calls = {
    getLaunchOptionsSync: () => ({}),
    login: () => {},
    onShow: (listener: (entry: object) => void) => {
      comeBack = listener;
    },
  };
  let comeBack = (_entry: object) => {};
  vi.stubGlobal('wx', calls);
  device.texts.set('data_showOpen', '1');
  const { see } = await launch();
  await see('beginBtn');
  const { PageMgr } = await import('../../src/game/UI/PageMgr');
  const { CombieGameData } = await import('../../src/game/combieGame/CombieGameData');
  vi.spyOn(CombieGameData.Instance, 'getLevel').mockReturnValue(5);
  const shown = vi.spyOn(PageMgr.Instance, 'ShowShareBox').mockResolvedValue();
  const query = (gift: object) => ({ share_open_id: 'friend', selfShareId: '2', shareItem: JSON.stringify([gift]) });
  const gift = { count: 20, id: '-', type: 2 };
  comeBack({ query: query({ ...gift, count: 999_999 }) });
  comeBack({ query: { ...query(gift), shareItem: '[{' } });
  expect(shown).not.toHaveBeenCalled();
  comeBack({ query: query(gift) });
  expect(shown).toHaveBeenCalledWith({ shareFriendId: 'friend', selfShareId: '2', shareItem: [gift] });
  vi.unstubAllGlobals();
});
