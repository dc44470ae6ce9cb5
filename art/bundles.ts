import { CHAPTERS } from '../tables/chapterNumbers';
import type { PictureBundle } from './kit/picture';

/** Every bundle of the game. Each is loaded only when it is built. */
export const bundles: Record<string, () => Promise<{ bundle: PictureBundle }>> = {
  common: () => import('./common'),
  // Only the publisher's SDK loads this one, where it runs.
  _kxsdk_ui: () => import('./_kxsdk_ui'),
  start: () => import('./start'),
  openPage: () => import('./openPage'),
  cast: () => import('./cast'),
  mergeItems: () => import('./mergeItems'),
  taskThings: () => import('./taskThings'),
  chapter: () => import('./chapter'),
  oldHomes: () => import('./oldHomes'),
  ...Object.fromEntries(CHAPTERS.map((chapter) => [`story${chapter}`, () => import(`./story${chapter}/index.ts`)])),
  guests: () => import('./guests'),
  combieGame: () => import('./combieGame'),
  gridGame: () => import('./gridGame'),
  blockGame: () => import('./blockGame'),
  daily: () => import('./daily'),
  letterDress: () => import('./letterDress'),
};
