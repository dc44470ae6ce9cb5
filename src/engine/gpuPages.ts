import type { Container, Texture, TextureSource, WebGLRenderer } from 'pixi.js';
import { Page } from './Page';
import { system } from './system';

/** Pages that are unpacked at the same time: each takes up to 16 MB until it is on the GPU. */
const LANES = 4;
/**
 * What pages may take on the GPU. Beyond it the one goes that was not seen for the longest time; what is on the screen
 * always stays. Phones end a game whose page takes about 300 MB in all.
 */
const ROOM = 96 * 2 ** 20;

type Pictured = Container & { texture?: Texture };

/** Pages on their way, so that nobody who asks again unpacks them twice. */
const underWay = new Map<Page, Promise<void>>();
const onGpu = new Set<Page>();
/** When the screen was last looked through. What has been used since is on it or about to be. */
let lookedAt = 0;

const isOnGpu = (page: TextureSource, { uid }: WebGLRenderer) => uid in page._gpuData;

/**
 * Puts pages on the GPU before they are drawn. The browser unpacks them beside the game, which would otherwise stand
 * still for each when it is first drawn. Those that are there already cost nothing.
 */
export async function putOnGpu(pages: readonly TextureSource[], renderer: WebGLRenderer) {
  const waiting: Page[] = [];
  for (const page of pages) {
    if (!(page instanceof Page)) continue;
    page.usedAt = performance.now();
    if (!isOnGpu(page, renderer) && !page.isStubborn) waiting.push(page);
  }
  const lane = async () => {
    for (let page = waiting.shift(); page; page = waiting.shift()) await putOnce(page, renderer);
  };
  await Promise.all(Array.from({ length: LANES }, lane));
}

/**
 * Tells whether everything that a tree shows is on the GPU, and fetches what is not. So the screen can wait for a view's
 * pages with the picture before, in place of a standstill.
 */
export function isReadyToDraw(tree: Container, renderer: WebGLRenderer) {
  const now = performance.now();
  lookedAt = now;
  const missing = new Set<Page>();
  const look = (view: Container) => {
    if (!view.visible || !view.renderable) return;
    const source = (view as Pictured).texture?.source;
    if (source instanceof Page && source.usedAt !== now) {
      source.usedAt = now;
      if (!isOnGpu(source, renderer) && !source.isStubborn) missing.add(source);
    }
    for (const child of view.children) look(child as Container);
  };
  look(tree);
  if (missing.size) putOnGpu([...missing], renderer).catch(system.reportError);
  return !missing.size;
}

function putOnce(page: Page, renderer: WebGLRenderer) {
  const running = underWay.get(page) ?? put(page, renderer).finally(() => underWay.delete(page));
  underWay.set(page, running);
  return running;
}

async function put(page: Page, renderer: WebGLRenderer) {
  try {
    const unpacked = await createImageBitmap(page.file, { premultiplyAlpha: 'premultiply' });
    if (!isOnGpu(page, renderer)) {
      const image = page.resource;
      page.resource = unpacked;
      renderer.texture.initSource(page);
      // For the case that PixiJS itself needs it again.
      page.resource = image;
    }
    unpacked.close();
  } catch (error) {
    page.isStubborn = true;
    system.reportError(error);
  }
  onGpu.add(page);
  makeRoom(renderer);
}

function makeRoom(renderer: WebGLRenderer) {
  const pages = [...onGpu].filter((page) => isOnGpu(page, renderer)).sort((a, b) => b.usedAt - a.usedAt);
  onGpu.clear();
  let taken = 0;
  for (const page of pages) {
    taken += page.size;
    if (taken > ROOM && page.usedAt < lookedAt) page.unload();
    else onGpu.add(page);
  }
}
