import { beforeAll, expect, test, vi } from 'vitest';
import { director } from '../../src/engine';
import { tasksOf } from '../../src/game/chapter/chapterTasks';
import { choiceTasks, storeChoices } from '../../src/game/chapter/choices';
import { HandbookPageUI } from '../../src/game/UI/HandbookPageUI';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { WholeGame } from '../play/WholeGame';

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

test.each(CHAPTERS)('chapter %i is compared with whole heads, and by the same part of the home', async (chapter) => {
  const { gameCon } = await game.enterChapter(chapter, tasksOf(chapter).length - 1);
  for (const option of [1, 2, 3]) {
    storeChoices(chapter, 'Dress', Object.fromEntries(choiceTasks(chapter, 'Dress').map((task) => [task, option])));
    gameCon.dressPerson.InitPerson();
    gameCon.dressPerson.RefreshDress();
    PageMgr.Instance.ShowHandBookPage(true);
    const page = director.scene!.findComponent(HandbookPageUI)!;
    const [oldPerson, oldRoom, person, room] = page.previews.map(({ top, frame }) => {
      const { x, y, scale } = frame.children[0];
      return { place: [x, y, scale], top: y + top * scale };
    });
    expect(room.place).toEqual(oldRoom.place);
    const air = [oldPerson, person].map(({ top }) => page.previewSize.height / 2 - top);
    expect(Math.min(...air), `option ${option}: ${air}`).toBeGreaterThan(10);
    expect(Math.max(...air), `option ${option}: ${air}`).toBeLessThan(90);
    page.node.destroy();
  }
});
