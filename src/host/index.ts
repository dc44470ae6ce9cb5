import type { PlayAdvert } from './AdvertPage';
import { BrowserHost } from './BrowserHost';
import type { Host } from './Host';
import { readHostSettings } from './hostSettings';
import { NativeHost } from './NativeHost';
import { listenToBackKey } from './page';

export { BrowserHost } from './BrowserHost';
export type { Host } from './Host';
export type { HostSettings } from './hostSettings';

/** Finds out who hosts the game on this page: the native app around it, or the page itself. */
export function findHost(playAdvert: PlayAdvert): Host {
  const native = NativeHost.find();
  if (native) return native;
  const settings = readHostSettings(location.search);
  // A copy that is only kept on some visits would bring back old progress on the next of them.
  settings.hasCloud &&= import.meta.env.DEV;
  const host = new BrowserHost(playAdvert, settings);
  listenToBackKey(() => host.tell('lifeCycle', { lifeCycle: 'onBackPressed' }));
  return host;
}
