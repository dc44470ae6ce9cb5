import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AdsManager } from '../../src/common/AdsManager';
import { ResourceManager } from '../../src/common/ResourceManager';
import { bundles, director, events, type Node } from '../../src/engine';
import { layOut } from '../../src/engine/textLayout';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { ChoosefriendUI } from '../../src/game/letterdress/ChoosefriendUI';
import { FirstLetterUI } from '../../src/game/letterdress/FirstLetterUI';
import { LetterPageUI } from '../../src/game/letterdress/LetterPageUI';
import { Story2Game } from '../../src/game/story2/Story2Game';
import { Story2UI } from '../../src/game/story2/Story2UI';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { ROWS } from '../../src/scenes/daily/letterPaper';
import { letters } from '../../tables/letters';
import { newGame } from '../play/newGame';
import { WholeGame } from '../play/WholeGame';
import { tap } from '../press';

let game: WholeGame;
/** Friends whose dress-up has opened. */
const dressed: number[] = [];

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

beforeEach(() => {
  dressed.length = 0;
  game.errors.length = 0;
});

/** A player in the middle of chapter 2. */
async function enter(stored: Record<string, unknown> = {}) {
  game.store.texts.clear();
  const tasks = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
  const progress = { data_showOpen: 1, GameInit: 1, Story1Init: 1, isFirstRotBtn: 1, isShowDiamondTip: 1, StoryID: 2 };
  const all = { ...progress, FinishStoryTask1: tasks(55), FinishStoryTask2: tasks(16), ...stored };
  for (const [key, value] of Object.entries(all)) game.store.setItem(key, JSON.stringify(value));
  newGame();
  ResourceManager.Instance.loadScene('story2');
  await game.arrive();
  await game.stepUntil(() => bundles.isLoaded('daily') && bundles.isLoaded('letterDress'));
  vi.spyOn(PageMgr.Instance, 'ShowChangePage').mockImplementation((friend) => void dressed.push(friend) as undefined);
  return GamePersonData.Instance;
}

const pageOf = (name: string) => director.find(`Canvas/UI/${name}`);
const part = (root: Node, name: string) => [...root.walk()].find((each) => each.name === name)!;

test('every text has a row of its paper for each of its lines', () => {
  const linesOf = (text: string) => layOut([{ text, size: ROWS.size, weight: 700 }], ROWS.width).length;
  const tooLong = letters.filter(
    ({ thanks, request, own }) => linesOf(thanks) > ROWS.count || linesOf(request) > 5 || linesOf(own) > 5,
  );
  expect(tooLong).toEqual([]);
});

test("the latest letter opens; each one's gift is paid once and flies", async () => {
  const profile = await enter({ GetLetterPerson: [1, 2, 5] });
  const diamonds = () => GoldData.Instance.GetDiamondNum();
  const before = diamonds();
  const page = PageMgr.Instance.ShowLetterPage()!.getComponent(LetterPageUI)!;
  game.step(1);
  expect([page.nameLabel.text, page.LockList.children.filter(({ active }) => active).map(({ name }) => name)]).toEqual([
    '景明',
    ['3', '4', '6'],
  ]);
  tap(page.getBtn);
  page.GetBtnClick();
  expect([diamonds(), page.getBtn.active]).toEqual([before + 30, false]);
  page.tabs.scrollTo({ x: 0 });
  tap(part(page.personList, '1'));
  game.step(1);
  tap(page.getBtn);
  expect([diamonds(), profile.GetLetternReward(), page.diamondNode.isValid]).toEqual([before + 60, [5, 1], true]);
  // A locked one keeps its secret.
  tap(part(page.LockList, '3'));
  expect(page.cChoosePerson).toBe(1);
});

test.each([
  // Friends dressed before, the friend, and whether letter and first letter ask for a video.
  { before: [], friend: 1, letter: false, first: false },
  { before: [], friend: 2, letter: true, first: false },
  { before: [4], friend: 1, letter: false, first: true },
  { before: [1], friend: 1, letter: true, first: true },
])('with $before dressed, friend $friend costs a video: $letter, $first', async ({ before, friend, letter, first }) => {
  await enter({ GetLetterPerson: [friend], ChangeLetterPerson: before });
  const answers: ((() => void) | undefined)[] = [];
  const play = vi.spyOn(AdsManager.Instance!, 'playAd').mockImplementation((_, seen) => void answers.push(seen));
  const asks = (press: () => void, mark: Node) => {
    const shown = mark.active;
    answers.length = dressed.length = 0;
    press();
    // Without the video's answer nothing opens.
    expect([answers.length, dressed.length]).toEqual(shown ? [1, 0] : [0, 1]);
    return shown;
  };
  const page = PageMgr.Instance.ShowLetterPage()!.getComponent(LetterPageUI)!;
  expect(asks(() => page.ChangeBtnClick(), page.changebtn.ad)).toBe(letter);
  const own = PageMgr.Instance.ShowFirstLetter(friend)!.getComponent(FirstLetterUI)!;
  expect(asks(() => own.ChangeBtnClick(), own.changeBtn.ad)).toBe(first);
  // The player has closed the letter before the video's answer came.
  if (first) {
    own.CloseBtnClick();
    answers[0]!();
  }
  expect([dressed, pageOf('firstletter'), game.errors]).toEqual([[friend], undefined, []]);
  play.mockRestore();
});

test('one seat of the audience turns a day, and its friend writes', async () => {
  const profile = await enter();
  const page = PageMgr.Instance.ShowChooseFriend()!.getComponent(ChoosefriendUI)!;
  const shown = () => [page.hand, page.rewardNode, page.tip1Label, page.tip3Label].map(({ active }) => active);
  game.step(0.2);
  expect(shown()).toEqual([true, true, true, false]);
  tap(part(page.rewardNode, '3'));
  tap(part(page.rewardNode, '4'));
  game.step(3);
  expect([profile.GetFriendArray(), game.store.getItem('chooseFriendArray')]).toEqual([[3], '[3]']);
  expect(pageOf('firstletter')!.getComponent(FirstLetterUI)!.nameLabel.text).toBe('阿潮');
  expect([shown(), page.timeLabel.text]).toEqual([[true, false, false, true], '23:59']);
  profile.chooseFreindT! -= 86_401_000;
  game.step(21);
  expect(shown()).toEqual([true, true, true, false]);
  // Who still waits for the makeover is pointed at.
  expect(page.hand.x).toBe(part(page.chooseNode, '3').x);
  profile.AddChangeLetterPerson(3);
  events.emit('onFriendDressed', 3);
  expect(page.hand.active).toBe(false);
});

test('a seat turns to its end, and alone', async () => {
  const profile = await enter();
  const page = PageMgr.Instance.ShowChooseFriend()!.getComponent(ChoosefriendUI)!;
  // The page's next look at its clock falls into the turn.
  game.step(19.8);
  page.rewardBtnClick(3);
  page.rewardBtnClick(4);
  game.step(3);
  // A finger that was down before the letter opened.
  page.chooseBtnClick(3);
  const letters = director.find('Canvas/UI')!.children.filter(({ name }) => name === 'firstletter');
  expect([profile.GetFriendArray(), letters.length, page.lockNode.active]).toEqual([[3], 1, false]);
});

test('a dress-up whose video ends while a scene loads opens in that scene', async () => {
  await enter({ ChangeLetterPerson: [1] });
  let seen: (() => void) | undefined;
  const play = vi.spyOn(AdsManager.Instance!, 'playAd').mockImplementation((_, onSeen) => {
    seen = onSeen;
  });
  PageMgr.Instance.ShowFirstLetter(4)!.getComponent(FirstLetterUI)!.ChangeBtnClick();
  ResourceManager.Instance.loadScene('story2');
  seen!();
  expect(dressed).toEqual([]);
  await game.arrive();
  expect(dressed).toEqual([4]);
  play.mockRestore();
});

test('friends who were dressed before anybody was chosen sit with their faces to the player', async () => {
  const profile = await enter({ ChangeLetterPerson: [2, 5] });
  const page = PageMgr.Instance.ShowChooseFriend()!.getComponent(ChoosefriendUI)!;
  game.step(0.2);
  const faces = page.chooseNode.children.filter(({ active }) => active).map(({ name }) => name);
  expect([faces, profile.GetFriendArray(), profile.GetChangePersonReward()]).toEqual([
    ['2', '5'],
    [2, 5],
    [2, 5],
  ]);
});

test('the first letter is pointed at until its gift is taken; the player may also do anything else', async () => {
  await enter();
  const ui = director.find('Canvas/UI')!.getComponent(Story2UI)!;
  const { tipNode } = ui;
  director.scene!.findComponent(Story2Game)!.deliverLetter();
  game.step(2.5);
  expect(tipNode.node.active).toBe(true);
  tap(part(ui.node, 'letterBtn'));
  game.step(1);
  const page = pageOf('letterPage')!.getComponent(LetterPageUI)!;
  expect([tipNode.node.active, Math.abs(tipNode.frame.x - page.getBtn.toWorld().x) < 1]).toEqual([true, true]);
  tap(page.getBtn);
  game.step(0.2);
  expect(tipNode.node.active).toBe(false);
  page.ReturnBtnClick();

  await enter();
  director.scene!.findComponent(Story2Game)!.deliverLetter();
  game.step(2.5);
  tap(director.find('Canvas/UI')!.getComponent(Story2UI)!.taskBtn);
  game.step(1);
  expect(PageMgr.Instance.taskPageNode?.isLive).toBe(true);
});

test('a letter that the player missed by closing the game is there at the next start; later letters open as they come', async () => {
  const profile = await enter({ FinishStoryTask2: Array.from({ length: 17 }, (_, i) => i + 1) });
  expect([profile.GetLetterArray(), pageOf('letterPage')]).toEqual([[1], undefined]);
  const story = director.scene!.findComponent(Story2Game)!;
  vi.spyOn(story, 'def', 'get').mockReturnValue({ ...story.def, letter: { task: 17, writer: 2 } });
  story.deliverLetter();
  game.step(2);
  expect(pageOf('letterPage')!.getComponent(LetterPageUI)!.cChoosePerson).toBe(2);
});
