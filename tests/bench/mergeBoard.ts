// Measures a frame of the busy merge board beside PixiJS alone, which draws the very same pictures.
import { CloudManager } from '../../src/cloud/CloudManager';
import { ConfigManager } from '../../src/common/ConfigManager';
import { DataManager } from '../../src/common/DataManager';
import { ResourceManager } from '../../src/common/ResourceManager';
import { SDKHelper } from '../../src/common/SDKHelper';
import { bundles, component, director, node, screen, touches, webLoader } from '../../src/engine';
import { CombieConfData } from '../../src/game/combieGame/CombieConfData';
import { CombieGame } from '../../src/game/combieGame/CombieGame';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { board, CELLS, openBoard, putNew } from '../../src/game/combieGame/rules/board';
import { combieGame } from '../../src/scenes/combieGame';
import { besideBare, openStill } from './besideBare';

const FRAME = 1 / 60;
/** Frames between two merges, and between two items that fly in. */
const MERGES = 12;
const FLIGHTS = 20;
const GUIDE_STEPS = 8;

/** Opens the scene on a full board: no cobwebs, and every third item waits for its clock. */
async function openScene() {
  localStorage.clear();
  SDKHelper.host = { send: () => {} };
  ResourceManager.readFile = async (path) => (await fetch(`/${path}`)).text();
  bundles.useLoader(webLoader('/art'));
  for (const name of ['common', 'combieGame']) await new Promise((done) => bundles.load(name, done));
  await ResourceManager.Instance.loadTables();
  await ConfigManager.Instance.initConfigs();
  const [block, reconnectBox] = [node('block'), node('reconnectBox')];
  director.run(node('start', {}, component(CloudManager, { syncCloudTime: false, block, reconnectBox })));
  DataManager.Instance.init();
  const record = CombieGameData.Instance;
  while (record.getGuideProgress() < GUIDE_STEPS) record.addGuideProgress();
  openBoard();
  const ids = CombieConfData.Instance.getDailyMissionArr();
  for (let cell = 0; cell < CELLS; cell++) {
    const item = putNew(cell % 3 ? ids[cell % ids.length] : 'drop1_lv5', cell);
    if (cell % 3 === 0) item.produceCount = 0;
  }
  board()[CELLS - 1] = null;
  director.run(combieGame());
  for (let frame = 0; frame < 120; frame++) director.step(FRAME);
  return director.scene!.findComponent(CombieGame)!;
}

/** An item under the finger, merges and flights all over the board. */
function playOn(game: CombieGame) {
  let frame = 0;
  const start = game.views[1].node.toWorld();
  touches.start([{ id: 0, ...start }]);
  /** What the player does between two frames. */
  const act = () => {
    frame++;
    const turn = frame / 20;
    touches.move([{ id: 0, x: start.x + 200 + 150 * Math.cos(turn), y: start.y - 400 + 150 * Math.sin(turn) }]);
    if (frame % MERGES === 0) game.upgradeEff.play(game.views[(frame * 7) % CELLS].home);
    if (frame % FLIGHTS === 0) game.views[2 + ((frame * 5) % (CELLS - 3))].flyFrom({ x: 0, y: 0 });
  };
  const draw = () => {
    director.step(FRAME);
    screen.draw();
  };
  return { act, draw };
}

await openStill();
const boardResult = await besideBare(playOn(await openScene()));
Object.assign(globalThis, { boardResult });

export type BoardResult = typeof boardResult;
