import { beforeAll, expect, test } from 'vitest';
import { CHEST } from '../../art/room/layout';
import { director } from '../../src/engine';
import { tasksOf } from '../../src/game/chapter/chapterTasks';
import { choiceTasks, storeChoices } from '../../src/game/chapter/choices';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { HandbookPageUI } from '../../src/game/UI/HandbookPageUI';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { PHOTO } from '../../src/scenes/parts/photoPage';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { WholeGame } from '../play/WholeGame';
import { tap } from '../press';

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

test.each(CHAPTERS)('the last photo of chapter %i shows the whole person as its star', async (chapter) => {
  const all = tasksOf(chapter);
  const hud = await game.enterChapter(chapter, all.length - 1);
  storeChoices(chapter, 'Dress', Object.fromEntries(choiceTasks(chapter, 'Dress').map((task) => [task, 1])));
  GamePersonData.Instance.tempHeartSprite = undefined;
  game.step(1);
  const icons = hud.gameCon.node.findComponent(IconMgr)!;
  icons.clickIcon(all.length);
  game.step(1);
  CombieGameData.Instance.setStarCount(20);
  tap(icons.beginBtn);
  await game.stepUntil(() => !!GamePersonData.Instance.tempHeartSprite);
  const { modelNode } = hud.gameCon.houseDress;
  const [hair, sole] = [modelNode.top, -CHEST].map((y) => modelNode.node.toWorld({ x: 0, y }));
  // The view is lifted for high hair, as far as her shoes allow.
  expect(hair.y - sole.y).toBeLessThan(PHOTO.height - 60);
  // In the finale all her friends stand around her.
  const isAmongFriends = chapter === Math.max(...CHAPTERS);
  expect(hair.y - sole.y).toBeGreaterThan(PHOTO.height * (isAmongFriends ? 0.4 : 0.6));
  expect(sole.y).toBeGreaterThan(-PHOTO.height / 2 + 50);
  expect(Math.abs(sole.x)).toBeLessThan(PHOTO.width / 4);
});
