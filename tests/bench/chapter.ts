// Measures frames of chapter 1 beside PixiJS alone: the finished room, her face and her outfit.
import { director, screen } from '../../src/engine';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { LockData } from '../../src/game/DataMgr/LockData';
import { Story1Game } from '../../src/game/story1/Story1Game';
import { story1 } from '../../src/scenes/story1';
import { besideBare, openStill } from './besideBare';
import { openGame } from './openGame';

const FRAME = 1 / 60;
const FINISHED = 54;

async function openScene() {
  const finished = Array.from({ length: FINISHED }, (_, i) => i + 1);
  await openGame('story1', { data_showOpen: '1', FinishStoryTask1: JSON.stringify(finished) });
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
