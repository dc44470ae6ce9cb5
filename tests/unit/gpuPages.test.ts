import { Container, Sprite, Texture, type WebGLRenderer } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchAhead } from '../../src/engine/files';
import { isReadyToDraw, putOnGpu, showsOthers } from '../../src/engine/gpuPages';
import { Page } from '../../src/engine/Page';
import { webLoader } from '../../src/engine/webLoader';

const MB = 2 ** 20;
const KEPT = 30_000;

/** Does with pages what PixiJS does, without a screen. */
const renderer = {
  uid: 1,
  texture: { initSource: (page: Page) => Object.assign(page._gpuData, { 1: { destroy() {} } }) },
} as unknown as WebGLRenderer;
const isOnGpu = (page: Page) => 1 in page._gpuData;

/** A page of 36 MB: two of them fit beside each other, three don't. */
const content = { file: new Blob(), image: { width: 3072, height: 3072 } as HTMLImageElement };
const made: Page[] = [];
function makePage() {
  made.push(new Page(content, false, async () => content));
  return made.at(-1)!;
}
const shown = (...pages: Page[]) =>
  new Container({ children: pages.map((source) => new Sprite(new Texture({ source }))) });

beforeEach(() => {
  // What the test before has shown takes no room in this one.
  for (const page of made) page.unload();
  vi.useFakeTimers();
  vi.stubGlobal('createImageBitmap', async () => ({ width: 3072, height: 3072, close() {} }));
});

test('a view is drawn when all its pages are there; of the others the one goes that was unseen for longest', async () => {
  const pages = [makePage(), makePage(), makePage(), makePage()];
  expect(pages[0].size).toBe(36 * MB);
  for (const page of pages) {
    const view = shown(page);
    expect(isReadyToDraw(view, renderer)).toBe(false);
    await vi.advanceTimersByTimeAsync(1);
    expect(isReadyToDraw(view, renderer)).toBe(true);
    await vi.advanceTimersByTimeAsync(KEPT);
  }
  expect(pages.map(isOnGpu)).toEqual([false, false, true, true]);

  // What is on the screen stays, whatever it takes.
  const all = shown(...pages);
  isReadyToDraw(all, renderer);
  await vi.advanceTimersByTimeAsync(1);
  expect([isReadyToDraw(all, renderer), pages.every(isOnGpu)]).toEqual([true, true]);
});

test('a page that comes with a new picture is noticed, also in a layer that is drawn apart', () => {
  const [seen, next, last] = [makePage(), makePage(), makePage()];
  const layer = new Container({ isRenderGroup: true });
  const stage = new Container({ isRenderGroup: true, children: [shown(seen), layer] });
  isReadyToDraw(stage, renderer);
  layer.addChild(shown(seen));
  expect(showsOthers(stage)).toBe(false);
  layer.addChild(shown(next));
  expect(showsOthers(stage)).toBe(true);
  isReadyToDraw(stage, renderer);
  expect(showsOthers(stage)).toBe(false);
  stage.addChild(shown(last));
  expect(showsOthers(stage)).toBe(true);
});

test('pages made ready wait for their view, and one that cannot be unpacked is left to PixiJS', async () => {
  const [seen, next, broken] = [makePage(), makePage(), makePage()];
  await putOnGpu([next], renderer);
  isReadyToDraw(shown(seen), renderer);
  await vi.advanceTimersByTimeAsync(1);
  expect(isReadyToDraw(shown(next), renderer)).toBe(true);

  vi.stubGlobal('createImageBitmap', () => Promise.reject(new Error('no memory')));
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(isReadyToDraw(shown(broken), renderer)).toBe(false);
  await vi.advanceTimersByTimeAsync(1);
  expect(isReadyToDraw(shown(broken), renderer)).toBe(true);
  expect(errors).toHaveBeenCalledOnce();
});

test('a page that is dropped on its way or before its turn stays off the GPU until it is asked for again', async () => {
  const pages = Array.from({ length: 6 }, makePage);
  const [first, last] = [pages[0], pages[5]];
  const onWay = putOnGpu(pages, renderer);
  for (const page of pages) page.unload();
  await onWay;
  expect(pages.some(isOnGpu)).toBe(false);
  await putOnGpu([first, last], renderer);
  expect([first, last].every(isOnGpu)).toBe(true);
});

/** The page of a bundle that the game fetches from files which the test hands out. */
async function fetchPage() {
  // The beginning of a file is enough to tell the picture's size, but not to unpack it.
  vi.stubGlobal(
    'Image',
    class {
      width = 8;
      height = 8;
      onload = () => {};
      set src(_: string) {
        queueMicrotask(() => this.onload());
      }
    },
  );
  vi.stubGlobal('createImageBitmap', async (file: Blob) => {
    if ((await file.text()) !== 'whole file') throw new Error('cut short');
    return { width: 8, height: 8, close() {} };
  });
  const [page] = await new Promise<Page[]>((resolve, reject) =>
    webLoader('art')('room', (error, content) => (content ? resolve(content.pages as Page[]) : reject(error))),
  );
  return page;
}

test("a page whose file was cut short on its way is fetched again, past the browser's copy", async () => {
  vi.stubGlobal('fetch', async (address: string, { cache }: RequestInit) => {
    if (address.endsWith('.json')) return Response.json({ pages: ['0.webp'], frames: {} });
    return new Response(cache === 'reload' ? 'whole file' : 'whole');
  });
  const page = await fetchPage();
  await putOnGpu([page], renderer);
  expect([isOnGpu(page), page.isStubborn]).toEqual([true, false]);
});

test("a new player's later page keeps its view waiting until its file comes, also after the network was gone", async () => {
  let isOnline = false;
  vi.stubGlobal('fetch', async (address: string) => {
    if (address.endsWith('.json')) return Response.json({ pages: ['0.webp'], frames: {}, later: { 0: [8, 8] } });
    return isOnline ? new Response('whole file') : Promise.reject(new TypeError('Failed to fetch'));
  });
  for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  await fetchAhead([], ['art/room'], Promise.resolve(), true);
  const page = await fetchPage();
  expect([page.hasCome, page.pixelWidth]).toEqual([false, 8]);
  expect(isReadyToDraw(shown(page), renderer)).toBe(false);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(isReadyToDraw(shown(page), renderer)).toBe(false);
  isOnline = true;
  await vi.advanceTimersByTimeAsync(20_000);
  expect(isReadyToDraw(shown(page), renderer)).toBe(true);
});
