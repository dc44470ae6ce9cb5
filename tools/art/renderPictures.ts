import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import type { Box } from '../../art/kit/picture';
import { fontFiles } from '../fonts/fontFiles';
import type { Drawing } from './drawBundle';
import { inWorker } from './workers';

export const CACHE = '.cache/art';

export const pictureFile = (drawing: Drawing) => `${CACHE}/${drawing.key}.png`;
const isRendered = (drawing: Drawing) => existsSync(`${pictureFile(drawing)}.json`);
/** Where the rendered picture lies in its view, in pixels. */
export const frameOf = (drawing: Drawing): Box => JSON.parse(readFileSync(`${pictureFile(drawing)}.json`, 'utf8'));

async function render(drawing: Drawing): Promise<void> {
  const { name, document, slice } = drawing;
  const fonts = document.includes('<text') ? await fontFiles() : [];
  const job = { file: pictureFile(drawing), document, trimmed: !slice, fonts };
  const isSeen = await inWorker('renderPicture', job).catch((error: Error) => {
    throw new Error(`Picture "${name}" can't be rendered: ${error.message}`);
  });
  if (!isSeen) throw new Error(`Picture "${name}" is empty: nothing of it lies in its view`);
}

/** Renders all drawings that the cache doesn't hold, on all cores, and returns how many there were. */
export async function renderPictures(drawings: Drawing[]): Promise<number> {
  mkdirSync(CACHE, { recursive: true });
  const missing = new Map(drawings.filter((drawing) => !isRendered(drawing)).map((drawing) => [drawing.key, drawing]));
  // The longest first, so that no core is left alone with a big one at the end.
  const longestFirst = [...missing.values()].sort((a, b) => b.document.length - a.document.length);
  const results = await Promise.allSettled(longestFirst.map(render));
  const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason.message] : []));
  if (failures.length > 0) throw new Error(failures.sort().join('\n'));
  return missing.size;
}
