import { AudioManager } from './common/AudioManager';
import { downloads } from './common/downloads';
import { ResourceManager } from './common/ResourceManager';
import { SDKHelper } from './common/SDKHelper';
import {
  audio,
  BrowserStore,
  bundles,
  director,
  events,
  loadFonts,
  playSoundsFromFirstTouch,
  SCREEN_FILLED,
  SCREEN_LOST,
  screen,
  useSystem,
  webLoader,
} from './engine';
import { findHost } from './host';
import { offerRestart, showNotice } from './host/page';
import { registerScenes } from './scenes';
import { playAdvert } from './scenes/advert';
import { registerTemplates } from './scenes/templates';
import { renderedClips } from './soundClips';

/** Plugs the game into the page and runs its first scene as soon as that can be seen. */
export async function launch() {
  useSystem({ store: new BrowserStore() });
  SDKHelper.host = await findHost(playAdvert);
  bundles.useLoader(webLoader('art'));
  audio.getClip = renderedClips();
  playSoundsFromFirstTouch();
  AudioManager.Instance.soundButtons();
  registerScenes();
  registerTemplates();

  const resources = ResourceManager.Instance;
  const needed = [resources.loadTables(), new Promise<void>((resolve) => resources.loadNeededBundle('start', resolve))];
  // Texts can be read without the game's own letters, too.
  downloads.need((done) => loadFonts('fonts').then(() => done(), done));

  events.on(SCREEN_LOST, offerRestart);
  try {
    await screen.open();
  } catch (error) {
    console.error(error);
    return showNotice('这个浏览器无法显示游戏画面，请更新浏览器，或换一个浏览器再试。');
  }
  const isOffline = () => downloads.areFailing || !navigator.onLine;
  const tellWaiting = () => showNotice(isOffline() ? '您的网络已经断开，正在重新连接…' : '加载中...');
  const watch = setInterval(tellWaiting, 5000);
  await Promise.all(needed);
  clearInterval(watch);
  tellWaiting();
  // A phone takes seconds for the first picture: only that takes the notice's place.
  events.once(SCREEN_FILLED, () => showNotice());
  resources.runScene('start');
  // The scene stands still for as long as pictures that it shows haven't come.
  let waited = 0;
  setInterval(() => {
    const wasTold = waited > 1;
    waited = screen.isWaiting ? waited + 1 : 0;
    // A loading bar tells the same, and stays with its veil until the next scene can be seen.
    const bar = director.scene?.find('veil/progress');
    if (waited > 1 && (isOffline() || !bar?.isLive || !bar.isSeen)) tellWaiting();
    else if (wasTold) showNotice();
  }, 1000);
}
