import { ResourceManager } from './common/ResourceManager';
import { SDKHelper } from './common/SDKHelper';
import {
  audio,
  BrowserStore,
  bundles,
  loadFonts,
  playSoundsFromFirstTouch,
  screen,
  useSystem,
  webLoader,
} from './engine';
import { findHost } from './host';
import { registerScenes } from './scenes';
import { playAdvert } from './scenes/advert';
import { registerTemplates } from './scenes/templates';
import { renderedClips } from './soundClips';

useSystem({ store: new BrowserStore() });
SDKHelper.host = findHost(playAdvert);
bundles.useLoader(webLoader('art'));
audio.getClip = renderedClips();
playSoundsFromFirstTouch();
registerScenes();
registerTemplates();

const startPictures = new Promise((resolve) => bundles.load('start', resolve));
await Promise.all([loadFonts('fonts'), startPictures, ResourceManager.Instance.loadChapterTables(), screen.open()]);
ResourceManager.Instance.runScene('start');
