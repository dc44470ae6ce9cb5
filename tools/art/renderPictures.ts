import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import type { Box } from '../../art/kit/picture';
import type { Drawing, Drawn } from './drawPicture';
import { inWorker } from './workers';

export const CACHE = '.cache/art';

export const pictureFile = (drawing: Drawn) => `${CACHE}/${drawing.key}.png`;
export const isRendered = (drawing: Drawn) => existsSync(`${pictureFile(drawing)}.json`);
/** Where the rendered picture lies in its view, in pixels. */
export const frameOf = (drawing: Drawn): Box => JSON.parse(readFileSync(`${pictureFile(drawing)}.json`, 'utf8'));

/** Waits for all pictures and names every fault among them. */
async function all<T>(pictures: Promise<T>[]): Promise<T[]> {
  const results = await Promise.allSettled(pictures);
  const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason.message] : []));
  if (failures.length > 0) throw new Error(failures.sort().join('\n'));
  return results.map((result) => (result as PromiseFulfilledResult<T>).value);
}

/** Renders all drawings that the cache doesn't hold, on all cores. */
export async function renderPictures(drawings: Drawing[]): Promise<void> {
  mkdirSync(CACHE, { recursive: true });
  const missing = new Map(drawings.filter((drawing) => !isRendered(drawing)).map((drawing) => [drawing.key, drawing]));
  // The longest first, so that no core is left alone with a big one at the end.
  const longestFirst = [...missing.values()].sort((a, b) => b.document.length - a.document.length);
  await all(longestFirst.map((drawing) => inWorker('renderPicture', drawing)));
}

/** Draws and renders pictures of a bundle, on all cores. */
export function makePictures(bundle: string, names: string[]): Promise<Drawn[]> {
  mkdirSync(CACHE, { recursive: true });
  return all(names.map((name) => inWorker('makePicture', { bundle, name })));
}
