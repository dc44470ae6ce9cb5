// Measures frames of a chapter beside PixiJS alone: the finished room, the face and the outfit.
import { ResourceManager } from '../../src/common/ResourceManager';
import { director } from '../../src/engine';
import { ChapterGame } from '../../src/game/chapter/ChapterGame';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { LockData } from '../../src/game/DataMgr/LockData';
import { registerScenes } from '../../src/scenes';
import { besideBare, openStill } from './besideBare';
import { openGame } from './openGame';
import { chapter, reached } from './reached';

const FRAME = 1 / 60;

async function openScene() {
  const tables = await (await fetch('/tables.json')).json();
  const scene = `story${chapter}`;
  await openGame(scene, reached(Object.keys(tables[`Json/Story${chapter}`]).length - 1));
  LockData.Instance.Init();
  registerScenes();
  ResourceManager.Instance.runScene(scene);
  // In its first frame the scene turns to the view of the next task.
  director.step(FRAME);
  return director.scene!.findComponent(ChapterGame)!;
}

await openStill();
const game = await openScene();
const chapterResult: Record<string, Awaited<ReturnType<typeof besideBare>>> = {};
for (const [name, view] of Object.entries({
  room: RemouldType.House,
  'close-up': RemouldType.MakeUP,
  outfit: RemouldType.DressUP,
})) {
  game.changeNode(view);
  chapterResult[name] = await besideBare();
}
Object.assign(globalThis, { chapterResult });

export type ChapterResult = typeof chapterResult;
