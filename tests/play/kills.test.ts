import { beforeAll, expect, test } from 'vitest';
import { CloudManager } from '../../src/cloud/CloudManager';
import { director, Sprite, touches } from '../../src/engine';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { HandbookPageUI } from '../../src/game/UI/HandbookPageUI';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { DragItem } from '../../src/tools/DragItem';
import { drag, tap } from '../press';
import { shownButtons } from './buttons';
import { WholeGame } from './WholeGame';

const KILLS = 10;

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
  game.errors.length = 0;
});

/** What the player has: gold, diamonds, energy, stars and finished tasks. */
const owned = () => [
  GoldData.Instance.GetGoldNum(),
  GoldData.Instance.GetDiamondNum(),
  CombieGameData.Instance.getEnergy(),
  CombieGameData.Instance.getStarCount(),
  TaskData.Instance.GetFinishTaskArray(1).length,
];

/** Any chapter will do. */
const restart = () => game.reopen(() => 'story1');

/** Opens the game of a player who has finished so many tasks. */
async function openAfter(finished: number) {
  const tasks = Array.from({ length: finished }, (_, i) => i + 1);
  const seen = { data_showOpen: '1', OpeningSeen: '1', GameInit: '1', Story1Init: '1' };
  const stored = { ...seen, FinishStoryTask1: JSON.stringify(tasks) };
  game.store.texts.clear();
  for (const [key, text] of Object.entries(stored)) game.store.setItem(key, text);
  await restart();
}

const isTalking = () => !!PageMgr.Instance.talkPageNode?.isLive;
const isAskedToTap = () => ui().gameCon.taskClickNode.isLive;

/** Does what is asked for at the moment, and takes what is offered. */
function doNext() {
  const { funNode, headPosNode } = ui().gameCon.makeNode;
  const pages = ['giftPage', 'getenergy', 'getBox', 'getTaskReward'].map((page) => PageMgr.Instance.UINode!.find(page));
  const buttons = pages.flatMap((page) => [...(page?.walk() ?? [])]);
  const taken = buttons.find(({ name, isLive }) => isLive && name === 'getBtn');
  const tool = funNode.children.find((node) => node.isLive && node.getComponent(DragItem)?.canDrag);
  if (taken) tap(taken);
  else if (isTalking()) drag({ x: 0, y: 0 });
  else if (isAskedToTap()) tap(ui().gameCon.taskClickNode);
  else if (tool) {
    touches.start([{ id: 0, ...tool.toWorld() }]);
    touches.move([{ id: 0, ...headPosNode.toWorld() }]);
    game.step(0.1);
    touches.end([{ id: 0, ...headPosNode.toWorld() }]);
  }
}

/** Lets time pass; the player plays on, sooner or later. */
function playOn(seconds: number) {
  for (let passed = 0; passed < seconds; passed += 0.1) {
    if (game.random() < 0.15) doNext();
    game.step(0.1);
  }
}

const playUntil = (isThere: () => boolean) =>
  game.stepUntil(() => {
    if (isThere()) return true;
    doNext();
    return false;
  });

function pay(task: number) {
  const icons = director.scene!.findComponent(IconMgr)!;
  icons.clickIcon(task);
  icons.DiamondBtnClick();
}

const ui = () => director.find('Canvas/UI')!.getComponent(ChapterUI)!;

const findGold = () => PageMgr.Instance.ShowGetBox('drop9', 7);

const takeHandbookReward = () => PageMgr.Instance.ShowHandBookPage(true)!.getComponent(HandbookPageUI)!.GetBtnClick(1);

test.each([
  { name: "the half chapter's gift", finished: 22, act: () => pay(23), seconds: 25, gain: [10 + 15, 5, 0, -2, 1] },
  { name: "the chapter's end and its gift", finished: 54, act: () => pay(55), seconds: 40, gain: [30, 15, 12, -3, 1] },
  { name: "the handbook's energy", finished: 5, act: takeHandbookReward, seconds: 3, gain: [0, 0, 10, 0, 0] },
  { name: "the merge board's extra gold", finished: 5, act: findGold, seconds: 3, gain: [7, 0, 0, 0, 0] },
])('$name is paid once, whatever frame the game is closed in', async ({ finished, act, seconds, gain }) => {
  for (let kill = 0; kill < KILLS; kill++) {
    await openAfter(finished);
    const before = owned();
    act();
    const played = game.random() * seconds;
    playOn(played);
    await restart();
    // A final show comes again, and is closed again; the gift lies at its end.
    playOn(game.random() * seconds);
    await restart();
    playOn(seconds);
    await restart();
    const gained = owned().map((amount, i) => amount - before[i]);
    expect(gained, `closed after ${played} s`).toEqual(gain);
  }
  expect(game.errors).toEqual([]);
});

test('a choice during which the game is closed opens again, with the option that was paid for', async () => {
  await openAfter(27);
  GoldData.Instance.SetGoldNum(100);
  const pick = () => ui().chooseNode!.slots[1].toggle.click();
  const shown = () => ui().gameCon.houseDress.piecesOf(28)[0].getComponent(Sprite)!.picture;
  const old = shown();
  pay(28);
  game.step(6);
  pick();
  const before = owned();
  await restart();
  expect([shown(), shownButtons(ui().node).filter(({ name }) => /Btn$/.test(name))]).toEqual([old, []]);
  pick();
  const chosen = shown();
  ui().ChooseConfirmBtnClick();
  game.step(5);
  expect([owned(), ui().taskBtn.isLive]).toEqual([before, true]);
  await restart();
  expect([ui().chooseNode, shown()]).toEqual([undefined, chosen]);
});

test.each([
  { what: 'a dialogue', finished: 0, missed: isTalking },
  { what: 'a tap on old furniture', finished: 7, missed: isAskedToTap },
  { what: 'what people say when old clothes are off', finished: 2, missed: isTalking },
])('$what that the player misses by closing the game comes again, until it is played', async ({ finished, missed }) => {
  await openAfter(finished);
  pay(finished + 1);
  await playUntil(missed);
  expect(TaskData.Instance.CheckTaskFinish(finished + 1)).toBe(true);
  const before = owned();
  await restart();
  await playUntil(missed);
  expect(ui().taskBtn.isLive).toBe(false);
  await playUntil(() => ui().taskBtn.isLive);
  expect(owned()).toEqual(before);
  await restart();
  game.step(5);
  expect([isTalking(), isAskedToTap(), ui().taskBtn.isLive]).toEqual([false, false, true]);
});

test('her mirror turns round also for whoever closes the game just after paying for it', async () => {
  await game.enterChapter(6, 34);
  CombieGameData.Instance.setStarCount(10);
  pay(35);
  await game.reopen(() => 'story6');
  expect(ui().taskBtn.isLive).toBe(false);
  await playUntil(() => ui().taskBtn.isLive);
});

test('a player without a network comes back from the way to a game that has not loaded yet', async () => {
  await openAfter(40);
  game.isOffline = true;
  ui().ClearBtnClick();
  await game.stepUntil(() => director.scene?.name === 'story1', 10);
  game.step(10);
  expect([ui().isValid, CloudManager.Instance.reconnectBox.active]).toEqual([true, false]);
  game.isOffline = false;
  ui().ClearBtnClick();
  await game.arrive();
  expect(director.scene!.name).toBe('gridGame');
});
