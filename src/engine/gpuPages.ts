import type { TextureSource } from 'pixi.js';
import { screen } from './screen';

/** Pages that are unpacked at the same time: each takes 16 MB until it is on the GPU. */
const LANES = 4;

/**
 * Puts pages on the GPU before they are drawn. The browser unpacks them beside the game, which would otherwise stand
 * still for each when it is first drawn. Those that are there already cost nothing.
 */
export async function putOnGpu(pages: TextureSource[]) {
  const waiting = pages.filter((page) => page.resource instanceof HTMLImageElement && !isOnGpu(page));
  const lane = async () => {
    for (let page = waiting.pop(); page; page = waiting.pop()) await putOnce(page);
  };
  await Promise.all(Array.from({ length: LANES }, lane));
}

/** Pages on their way, so that nobody who asks again unpacks them twice. */
const underWay = new Map<TextureSource, Promise<void>>();

const isOnGpu = (page: TextureSource) => !!screen.renderer && screen.renderer.uid in page._gpuData;

function putOnce(page: TextureSource) {
  const running = underWay.get(page) ?? put(page).finally(() => underWay.delete(page));
  underWay.set(page, running);
  return running;
}

async function put(page: TextureSource) {
  const image: HTMLImageElement = page.resource;
  // From the browser's own copy of the file: given the image itself, it would unpack it in the game's thread.
  const file = await fetch(image.src);
  const unpacked = await createImageBitmap(await file.blob(), { premultiplyAlpha: 'premultiply' });
  if (!isOnGpu(page)) {
    page.resource = unpacked;
    screen.renderer?.texture.initSource(page);
    // If the texture leaves the GPU one day, it comes back from the image.
    page.resource = image;
  }
  unpacked.close();
}
