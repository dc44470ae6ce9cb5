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
  story1: () => import('./story1'),
  story2: () => import('./story2'),
  story3: () => import('./story3'),
  story4: () => import('./story4'),
  story5: () => import('./story5'),
  story6: () => import('./story6'),
  story7: () => import('./story7'),
  guests: () => import('./guests'),
  combieGame: () => import('./combieGame'),
  gridGame: () => import('./gridGame'),
  blockGame: () => import('./blockGame'),
  daily: () => import('./daily'),
  letterDress: () => import('./letterDress'),
};
