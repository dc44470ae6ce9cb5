// Measures frames of chapter 1 beside PixiJS alone: the finished room, her face and her outfit.

import { CloudManager } from '../../src/cloud/CloudManager';
import { ConfigManager } from '../../src/common/ConfigManager';
import { DataManager } from '../../src/common/DataManager';
import { ResourceManager } from '../../src/common/ResourceManager';
import { SDKHelper } from '../../src/common/SDKHelper';
import { bundles, component, director, node, screen, system, webLoader } from '../../src/engine';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { LockData } from '../../src/game/DataMgr/LockData';
import { Story1Game } from '../../src/game/story1/Story1Game';
import { story1 } from '../../src/scenes/story1';
import { besideBare, openStill } from './besideBare';

const FRAME = 1 / 60;
const FINISHED = 54;

async function openScene() {
  const finished = Array.from({ length: FINISHED }, (_, i) => i + 1);
  system.store.setItem('data_showOpen', '1');
  system.store.setItem('FinishStoryTask1', JSON.stringify(finished));
  SDKHelper.host = { send: () => {} };
  ResourceManager.readFile = async (path) => (await fetch(`/${path}`)).text();
  bundles.useLoader(webLoader('/art'));
  for (const name of ['common', 'chapter', 'story1']) await new Promise((done) => bundles.load(name, done));
  await ResourceManager.Instance.loadTables();
  await ConfigManager.Instance.initConfigs();
  const [block, reconnectBox] = [node('block'), node('reconnectBox')];
  director.run(node('start', {}, component(CloudManager, { syncCloudTime: false, block, reconnectBox })));
  DataManager.Instance.init();
  LockData.Instance.Init();
  director.run(story1());
  return director.scene!.findComponent(Story1Game)!;
}

await openStill();
const game = await openScene();
const draw = () => {
  director.step(FRAME);
  screen.draw();
};
const chapterResult: Record<string, { ours: number; bare: number }> = {};
for (const [name, view] of Object.entries({
  room: RemouldType.House,
  'close-up': RemouldType.MakeUP,
  outfit: RemouldType.DressUP,
})) {
  game.changeNode(view);
  chapterResult[name] = await besideBare({ act() {}, draw });
}
Object.assign(globalThis, { chapterResult });

export type ChapterResult = typeof chapterResult;
