import type { Container, RenderGroup, Texture, TextureSource, WebGLRenderer } from 'pixi.js';
import { Page } from './Page';
import { system } from './system';

/** Pages that are unpacked at the same time: each takes up to 16 MB until it is on the GPU. */
const LANES = 4;
/**
 * What pages may take on the GPU. Beyond it the one goes that was not seen for the longest time; what is on the screen
 * always stays. Phones end a game whose page takes about 300 MB in all.
 */
const ROOM = 104 * 2 ** 20;
/** So much they may take while some are only waiting to be shown: then those go, too. */
const MOST = 112 * 2 ** 20;

type Pictured = Container & { texture?: Texture };

/** Milliseconds for which a page waits to be shown after it was made ready. */
const KEPT = 10_000;

/** PixiJS's sign of what is visible and renderable, and of what was added, shown or hidden since the last frame. */
const SHOWN = 7;
const HAS_COME = 4;

/** Milliseconds after which the whole screen is looked through again when something on it comes or goes. */
const LOOKS_AGAIN = 1000;

/** Pages on their way, so that nobody who asks again unpacks them twice. */
const underWay = new Map<Page, Promise<void>>();
const onGpu = new Set<Page>();
/** When the screen was last looked through: what was used then is on it. */
let lookedAt = 0;

const isOnGpu = (page: TextureSource, { uid }: WebGLRenderer) => uid in page._gpuData;

/**
 * Puts pages on the GPU before they are drawn. The browser unpacks them beside the game, which would otherwise stand
 * still for each when it is first drawn. Those that are there already cost nothing.
 */
export async function putOnGpu(pages: readonly TextureSource[], renderer: WebGLRenderer) {
  const waiting: { page: Page; dropped: number }[] = [];
  for (const page of pages) {
    if (!(page instanceof Page)) continue;
    page.keptUntil = performance.now() + KEPT;
    if (!isOnGpu(page, renderer) && !page.isStubborn) waiting.push({ page, dropped: page.dropped });
  }
  const lane = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { page, dropped } = next;
      // Until its turn somebody else may have brought it, or its chapter may have ended.
      if (page.dropped === dropped && !isOnGpu(page, renderer)) await putOnce(page, renderer);
    }
  };
  await Promise.all(Array.from({ length: LANES }, lane));
}

/** The pages of all pictures in a tree, also of hidden ones. */
export function pagesOf(tree: Pictured): Page[] {
  const source = tree.texture?.source;
  return [...(source instanceof Page ? [source] : []), ...tree.children.flatMap((view) => pagesOf(view as Pictured))];
}

/**
 * Tells whether everything that a tree shows is on the GPU, and fetches what is not. So the screen can wait for a view's
 * pages with the picture before, in place of a standstill.
 */
export function isReadyToDraw(tree: Container, renderer: WebGLRenderer) {
  const now = performance.now();
  lookedAt = now;
  const missing = new Set<Page>();
  let before: TextureSource | undefined;
  // Runs through the whole scene.
  const look = (view: Container) => {
    if (view.localDisplayStatus !== SHOWN) return;
    const source = (view as Pictured).texture?.source;
    // Neighbours mostly share a page.
    if (source && source !== before) {
      before = source;
      if (source instanceof Page && source.usedAt !== now) {
        source.usedAt = now;
        source.keptUntil = 0;
        if (!isOnGpu(source, renderer) && !source.isStubborn) missing.add(source);
      }
    }
    const { children } = view;
    for (let i = 0; i < children.length; i++) look(children[i] as Container);
  };
  look(tree);
  if (missing.size) putOnGpu([...missing], renderer).catch(system.reportError);
  return !missing.size;
}

/** Whether the page of a picture was on the screen already when that was last looked through. */
function wasLookedAt(view: Pictured) {
  const source = view.texture?.source;
  return !(source instanceof Page) || source.usedAt === lookedAt;
}

/**
 * Whether pages may be on the screen that weren't there when it was last looked through. Only what has come since the last
 * frame is asked, or has another picture: PixiJS keeps lists of that.
 */
export function showsOthers({ renderGroup: group }: Container) {
  return !group || hasOthersIn(group);
}

function hasOthersIn(group: RenderGroup): boolean {
  for (const busy of group.renderGroupChildren) if (hasOthersIn(busy)) return true;
  const { list, index } = group.childrenRenderablesToUpdate;
  for (let i = 0; i < index; i++) if (!wasLookedAt(list[i])) return true;
  if (!group.structureDidChange) return false;
  // What has gone in the meantime must not count as shown for long.
  if (performance.now() - lookedAt > LOOKS_AGAIN) return true;
  for (const depth in group.childrenToUpdate) {
    const { list, index } = group.childrenToUpdate[depth];
    for (let i = 0; i < index; i++) if (list[i]._updateFlags & HAS_COME && hasOthers(list[i])) return true;
  }
  return false;
}

function hasOthers(view: Container): boolean {
  if (view.localDisplayStatus !== SHOWN) return false;
  if (!wasLookedAt(view)) return true;
  for (const child of view.children) if (hasOthers(child as Container)) return true;
  return false;
}

function putOnce(page: Page, renderer: WebGLRenderer) {
  const running = underWay.get(page) ?? put(page, renderer).finally(() => underWay.delete(page));
  underWay.set(page, running);
  return running;
}

async function put(page: Page, renderer: WebGLRenderer) {
  const { dropped } = page;
  try {
    const unpacked = await page.unpack();
    // Its chapter may have ended in the meantime. What is still shown is asked for again.
    if (!isOnGpu(page, renderer) && page.dropped === dropped) {
      const image = page.resource;
      page.resource = unpacked;
      renderer.texture.initSource(page);
      // For the case that PixiJS itself needs it again.
      page.resource = image;
    }
    unpacked.close();
  } catch (error) {
    // One whose file doesn't come is asked for again.
    page.isStubborn = page.hasCome;
    system.reportError(error);
  }
  onGpu.add(page);
  makeRoom(renderer);
}

const lastUse = ({ usedAt, keptUntil }: Page) => Math.max(usedAt, keptUntil);

/** Lets the pages go that were not needed for the longest time, until the others fit. */
function makeRoom(renderer: WebGLRenderer) {
  for (const page of onGpu) if (!isOnGpu(page, renderer)) onGpu.delete(page);
  const now = performance.now();
  let taken = [...onGpu].reduce((sum, { size }) => sum + size, 0);
  for (const page of [...onGpu].sort((a, b) => lastUse(a) - lastUse(b))) {
    if (taken <= ROOM) return;
    if (page.usedAt >= lookedAt || (page.keptUntil >= now && taken <= MOST)) continue;
    page.unload();
    onGpu.delete(page);
    taken -= page.size;
  }
}
