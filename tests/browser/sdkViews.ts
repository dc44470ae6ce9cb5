// The publisher's SDK over a scene of the game. The test speaks to `checker`, which shows its views.
import { browserWorld } from '../../lib/kxsdk/browserWorld';
import { KXSdkManager } from '../../lib/kxsdk/hub/manager';
import { partsIn } from '../../lib/kxsdk/parts';
import {
  bundles,
  component,
  director,
  Label,
  loadFonts,
  node,
  Sprite,
  Stretch,
  screen,
  webLoader,
} from '../../src/engine';
import { gameEngine } from '../../src/host/kxsdk/gameEngine';

const FULL = { left: 0, right: 0, top: 0, bottom: 0 };

function runScene(name: string) {
  const pictures = ['open1_back', 'open1_mia'].map((picture) => node(picture, {}, component(Sprite, { picture })));
  director.run(node(name, {}, node('Canvas', {}, component(Stretch, FULL), ...pictures)));
}

bundles.useLoader(webLoader('/art'));
await Promise.all([
  ...['openPage', '_kxsdk_ui'].map((name) => new Promise((resolve) => bundles.load(name, resolve))),
  loadFonts('/fonts'),
]);
await screen.open();
runScene('first');

const sdk = new KXSdkManager(browserWorld(gameEngine()), partsIn());
sdk.initKxsdk(() => {});
/** The page's point over the first node with this text. */
function pageOf(text: string) {
  const found = [...director.scene!.walk()].find((made) => made.getComponent(Label)?.text === text);
  return found && screen.toPage(found.toWorld());
}

Object.assign(globalThis, { sdk, checker: sdk.moduleCheckerManager, runScene, pageOf });
document.body.setAttribute('data-ready', '');
