import { beforeAll, expect, test, vi } from 'vitest';
import { range } from '../../art/room/layout';
import { director } from '../../src/engine';
import type { ChapterGame } from '../../src/game/chapter/ChapterGame';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { WholeGame } from '../play/WholeGame';

const FLOWERS = 28;
const HAIRCUT = 45;

let game: WholeGame;
let ui: ChapterUI;
let story: ChapterGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

/** Chapter 5 with so many of its tasks done. */
async function enterAfter(last: number) {
  game.store.setItem('StoryID', '5');
  game.store.setItem('FinishStoryTask5', JSON.stringify(range(1, last)));
  await game.reopen(() => 'story5');
  ui = director.find('Canvas/UI')!.getComponent(ChapterUI)!;
  story = ui.gameCon;
}

test('he does everything half asleep until he has chosen a haircut', async () => {
  await enterAfter(HAIRCUT - 1);
  const { dressPerson } = story;
  const movement = vi.spyOn(dressPerson.bodySK, 'play');
  dressPerson.PlayRandomAnim();
  expect(movement.mock.lastCall![0]).toBe('weary_2_hello');
  TaskData.Instance.cTaskID = HAIRCUT;
  ui.ShowChoose(HAIRCUT, false);
  ui.chooseNode!.slots[0].toggle.click();
  expect(movement.mock.lastCall![0]).toBe('5_huxi');
});

test('a small piece is chosen from near; then the whole home is there again', async () => {
  await enterAfter(FLOWERS);
  story.changeNode(1);
  const { houseNode } = story;
  const whole = houseNode.scale;
  story.HouseBtnClick(`${FLOWERS}`);
  game.step(1);
  expect(houseNode.scale).toBeGreaterThan(whole * 1.5);
  ui.HouseClosebtnClick();
  game.step(1);
  expect(houseNode.scale).toBeCloseTo(whole);
});
