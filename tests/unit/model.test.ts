import { beforeAll, expect, test } from 'vitest';
import { range } from '../../art/room/layout';
import { UPPER } from '../../art/story6/roomLayout';
import { director, node } from '../../src/engine';
import { Story6Game } from '../../src/game/story6/Story6Game';
import { homeAndPerson } from '../../src/scenes/story6/views';
import { WholeGame } from '../play/WholeGame';

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

test('the pipe leaks until the wrench has turned, and goes with the old wall', () => {
  const { houseDress: home, houseNode } = homeAndPerson();
  director.run(node('scene', {}, houseNode));
  game.step(0.1);
  const seen = (...names: string[]) => names.map((name) => home.part(name).active && !!home.part(name).opacity);
  expect(seen('pipe/part', 'gj1')).toEqual([false, false]);
  home.ChangeHouse(37, 0, true);
  home.ChangeHouse(38, 0, true);
  game.step(2);
  expect(seen('pipe/part', 'gj1')).toEqual([true, true]);
  game.step(1);
  expect(seen('pipe/part', 'gj1', 'pipe')).toEqual([false, false, true]);
  const ornaments = [1, 2, 3].map((option) => {
    home.ChangeHouse(52, option);
    return seen('pipe', 'room6_fur211', 'room6_fur212');
  });
  expect(ornaments).toEqual([
    [false, true, false],
    [false, false, true],
    [false, false, false],
  ]);
});

/** Chapter 6 with so many of its tasks done. */
async function enterAfter(last: number) {
  game.store.setItem('StoryID', '6');
  game.store.setItem('FinishStoryTask6', JSON.stringify(range(1, last)));
  await game.reopen(() => 'story6');
  return director.scene!.findComponent(Story6Game)!;
}

test('once she has turned the mirror it stays so', async () => {
  const isTurned = async (last: number) => !(await enterAfter(last)).mirrorBack.active;
  expect([await isTurned(34), await isTurned(35)]).toEqual([false, true]);
});

test('she is upstairs while her cinema is made', async () => {
  const isUpstairs = async (last: number) => (await enterAfter(last)).houseDress.modelNode.node.y > UPPER.front;
  expect([await isUpstairs(30), await isUpstairs(57), await isUpstairs(64)]).toEqual([false, true, false]);
});

test('the view rises to what is to do upstairs, and stays with her when she is there too', async () => {
  const middle = async (last: number) => {
    const { houseNode } = await enterAfter(last);
    for (let frame = 0; frame < 20; frame++) director.step(0.1);
    return -houseNode.y / houseNode.scale;
  };
  const below = await middle(19);
  expect(below).toBeLessThan(UPPER.front / 2);
  expect(await middle(37)).toBeGreaterThan(below + 100);
  expect(await middle(57)).toBeGreaterThan(UPPER.front);
});
