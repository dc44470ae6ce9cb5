// Measures a frame of the busy merge board beside PixiJS alone, which draws the very same pictures.
import { director, touches } from '../../src/engine';
import { CombieConfData } from '../../src/game/combieGame/CombieConfData';
import { CombieGame } from '../../src/game/combieGame/CombieGame';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { board, CELLS, openBoard, putNew } from '../../src/game/combieGame/rules/board';
import { combieGame } from '../../src/scenes/combieGame';
import { besideBare, openStill } from './besideBare';
import { openGame } from './openGame';

const FRAME = 1 / 60;
/** Frames between two merges, and between two items that fly in. */
const MERGES = 12;
const FLIGHTS = 20;
const GUIDE_STEPS = 8;

/** Opens the scene on a full board: no cobwebs, and every third item waits for its clock. */
async function openScene() {
  await openGame('combieGame');
  const record = CombieGameData.Instance;
  // Which begins the guide anew.
  openBoard();
  while (record.getGuideProgress() < GUIDE_STEPS) record.addGuideProgress();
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
  return act;
}

await openStill();
const boardResult = await besideBare(playOn(await openScene()));
Object.assign(globalThis, { boardResult });

export type BoardResult = typeof boardResult;
