import { system } from '../engine';
import type { PlayAdvert } from './AdvertPage';
import { BrowserHost } from './BrowserHost';
import { type Host, tell } from './Host';
import { type HostSettings, readHostSettings } from './hostSettings';
import { NativeHost } from './NativeHost';
import { listenToBackKey } from './page';

export { BrowserHost } from './BrowserHost';
export type { Host } from './Host';
export type { HostSettings } from './hostSettings';

/** Where the SDK's demo channel keeps its copy of the progress. */
const SDK_COPY = 'cloudStorage_key';

/** Finds out who hosts the game on this page: the native app around it, or the page itself. */
export async function findHost(playAdvert: PlayAdvert): Promise<Host> {
  const native = NativeHost.find();
  if (native) return native;
  const settings = readHostSettings(location.search);
  listenToBackKey(() => tell('lifeCycle', { lifeCycle: 'onBackPressed' }));
  return (settings.usesSdk && (await findSdk(playAdvert, settings))) || ownHost(playAdvert, settings);
}

function ownHost(playAdvert: PlayAdvert, settings: HostSettings) {
  // A copy that is only kept on some visits would bring back old progress on the next of them.
  settings.hasCloud &&= import.meta.env.DEV;
  system.store.removeItem(SDK_COPY);
  return new BrowserHost(playAdvert, settings);
}

/** The SDK is no part of the game's own code: it comes only when it is asked for. */
async function findSdk(playAdvert: PlayAdvert, settings: HostSettings) {
  try {
    const { KxsdkHost } = await import('./kxsdk/KxsdkHost');
    return new KxsdkHost(playAdvert, settings);
  } catch (error) {
    console.error('The SDK cannot be had:', error);
    return undefined;
  }
}
