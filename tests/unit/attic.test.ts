import { beforeAll, expect, test } from 'vitest';
import { range } from '../../art/room/layout';
import { director, events, Sprite } from '../../src/engine';
import { ChapterGame } from '../../src/game/chapter/ChapterGame';
import { WholeGame } from '../play/WholeGame';

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

/** Chapter 4 with so many of its tasks done. */
async function enterAfter(last: number, home: Record<number, number> = {}) {
  game.store.setItem('StoryID', '4');
  game.store.setItem('FinishStoryTask4', JSON.stringify(range(1, last)));
  game.store.setItem('Story4HouseData', JSON.stringify(home));
  await game.reopen(() => 'story4');
  return director.scene!.findComponent(ChapterGame as never) as unknown as ChapterGame;
}

test('the window goes with the walls, also while these are tried out', async () => {
  const { houseDress } = await enterAfter(14, { 13: 2 });
  const shown = () => houseDress.part('window').getComponent(Sprite)!.picture;
  expect(shown()).toBe('room2_fur3_2_1');
  events.emit('ChangeHouse', 15, 3, true);
  expect(shown()).toBe('room2_fur3_2_3');
});

test('she sleeps elsewhere until her attic is ready', async () => {
  const isAtHome = async (last: number) => {
    const { houseDress } = await enterAfter(last);
    return houseDress.modelNode.node.opacity > 0;
  };
  expect([await isAtHome(12), await isAtHome(24)]).toEqual([false, true]);
});
