import { beforeAll, expect, test, vi } from 'vitest';
import { AdsManager } from '../../src/common/AdsManager';
import { LocalStorgeManager } from '../../src/common/LocalStorgeManager';
import { ResourceManager, soonWanted } from '../../src/common/ResourceManager';
import {
  bundles,
  component,
  director,
  events,
  findFrame,
  instantiate,
  type Node,
  node,
  ScrollView,
  Skeleton,
  touches,
} from '../../src/engine';
import { ChapterChooseUI } from '../../src/game/chapter/ChapterChooseUI';
import { ChapterDress, type Look, type PersonDef } from '../../src/game/chapter/ChapterDress';
import type { Step } from '../../src/game/chapter/ChapterGame';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { choicesIn, pictureOf, tasksOf, viewOf } from '../../src/game/chapter/chapterTasks';
import { choiceTasks } from '../../src/game/chapter/choices';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { halfTimeGift } from '../../src/game/chapter/recipes';
import { said } from '../../src/game/chapter/said';
import { drawnAreas } from '../../src/game/chapter/talkSight';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { LockData } from '../../src/game/DataMgr/LockData';
import { TalkScale, TaskData } from '../../src/game/DataMgr/TaskData';
import { TurnTable } from '../../src/game/daily/TurnTable';
import type { Story1Game } from '../../src/game/story1/Story1Game';
import { Story1UI } from '../../src/game/story1/Story1UI';
import { GiftPageUI } from '../../src/game/UI/GiftPageUI';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { TopInfo } from '../../src/game/UI/TopInfo';
import { embody, type Person } from '../../src/scenes/chapter/figure';
import { homeAndPerson } from '../../src/scenes/story7/views';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { subject } from '../../tables/talk';
import { canPress, shownButtons } from '../play/buttons';
import { newGame } from '../play/newGame';
import { WholeGame } from '../play/WholeGame';
import { drag, tap } from '../press';

let game: WholeGame;
let ui: Story1UI;
let story: Story1Game;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
  // The chapter loads them while it is played.
  await game.stepUntil(() => soonWanted.every(bundles.isLoaded));
});

/** A player who has finished the first tasks comes into the chapter. */
async function enterAfter(count: number, stored: Record<string, string> = {}) {
  game.store.texts.clear();
  game.store.setItem('data_showOpen', '1');
  game.store.setItem('FinishStoryTask1', JSON.stringify(Array.from({ length: count }, (_, i) => i + 1)));
  for (const [key, text] of Object.entries(stored)) game.store.setItem(key, text);
  newGame();
  ResourceManager.Instance.loadScene('story1');
  await game.arrive();
  ui = director.find('Canvas/UI')!.getComponent(Story1UI)!;
  story = ui.gameCon as Story1Game;
}

const pick = (option: number) => ui.chooseNode!.slots[option - 1].toggle.click();
const stored = () => LocalStorgeManager.Instance.GetDict('Story1DressData')!;

test("the home's record holds the choices of the home alone", async () => {
  await enterAfter(50);
  const tasks = Object.keys(LocalStorgeManager.Instance.GetDict('Story1HouseData')!).map(Number);
  expect(tasks).toEqual(choiceTasks(1, 'House'));
});

test('whatever a task puts on her has a slot, and a picture for some option', async () => {
  await enterAfter(0);
  const { def, bodySK, headSK } = story.dressPerson;
  const wrong: string[] = [];
  const check = (skeleton: typeof bodySK, look: Look = {}) => {
    for (const [slot, picture] of Object.entries(look)) {
      if (!skeleton.data!.slots.some(({ name }) => name === slot)) wrong.push(`slot ${slot}`);
      const names = [1, 2, 3].map((option) => `${picture}`.replace('#', `${option}`));
      if (typeof picture === 'string' && picture && !names.some((name) => findFrame(name))) wrong.push(picture);
    }
  };
  for (const { body, head } of [def.before, ...Object.values(def.changes)]) {
    check(bodySK, body);
    check(headSK, head);
  }
  expect(wrong).toEqual([]);
});

test('her lips smile while she cheers, painted ones laugh, and both keep their colour', async () => {
  await enterAfter(0);
  const { dressPerson } = story;
  const mouth = () => dressPerson.headSK.getPicture('mouth')!.name;
  dressPerson.PlayRandomAnim();
  expect(mouth()).toBe('s1_mouth_q_cheer');
  dressPerson.ChangeDress(38, 3, false);
  dressPerson.PlayRandomAnim();
  expect(mouth()).toBe('s1_mouth3_cheer');
  dressPerson.PlayAnim(dressPerson.idle, true);
  expect(mouth()).toBe('s1_mouth3');
});

test('behind her new glasses her eyes stay open when she is revealed', async () => {
  await enterAfter(0);
  const { dressPerson } = story;
  const shown = () => {
    dressPerson.CloseEye();
    const { movement } = dressPerson.headSK;
    dressPerson.OpenEye();
    return [movement, dressPerson.headSK.movement];
  };
  expect(shown()).toEqual(['shut', '2']);
  dressPerson.ChangeDress(54, 2, false);
  expect(shown()).toEqual(['2', 'wide']);
});

test('what she takes off flies away and leaves nothing behind', async () => {
  await enterAfter(1);
  const { dressPerson } = story;
  const figure = dressPerson.bodySK.node.parent!;
  const count = figure.children.length;
  dressPerson.CastOff(2, story.clickPosNodes.find('2')!.toWorld());
  expect(dressPerson.bodySK.getPicture('bagq')).toBeUndefined();
  const [worn] = figure.find('castOff')!.children;
  expect(worn.getComponent(Skeleton)!.getPicture('bagq')?.name).toBe('s1_bagq');
  expect(worn.getComponent(Skeleton)!.getPicture('suit1')).toBeUndefined();
  game.step(3);
  expect(figure.children).toHaveLength(count);
});

test('a choice that was cancelled is not stored with the next one', async () => {
  await enterAfter(38);
  ui.ModelBtnClick();
  story.MakeChooseClick('38');
  const before = stored()['38'];
  // As a pick of the third option does.
  events.emit('ChangePersonDress', 38, 3);
  expect(story.makePerson.headSK.getPicture('mouth')!.name).toBe('s1_mouth3');
  ui.DressCloseBtnClick();
  expect(story.makePerson.headSK.getPicture('mouth')!.name).toBe(`s1_mouth${before}`);
  story.MakeChooseClick('32');
  pick(2);
  ui.ChooseConfirmBtnClick();
  expect([stored()['32'], stored()['38']]).toEqual([2, before]);
});

test('furniture that was never confirmed comes back when trying another is cancelled', async () => {
  await enterAfter(27);
  ui.HouseBtnClick();
  story.HouseBtnClick('27');
  pick(3);
  ui.HouseClosebtnClick();
  const picture = story.houseDress.piecesOf(27)[0].components.map((each) => (each as { picture?: string }).picture);
  expect(picture).toContain('room1_fur5_1');
});

test('a finished choice is made anew from the list under the home; the others are not offered', async () => {
  await enterAfter(27);
  ui.HouseBtnClick();
  game.step(0.5);
  const list = story.houseChoose.findComponent(ScrollView)!;
  const offered = list.content.children.filter(({ isLive }) => isLive);
  expect(offered.map(({ name }) => Number(name)).every((task) => task <= 27)).toBe(true);
  list.scrollTo({ y: 1 });
  tap(offered.at(-1)!);
  expect([TaskData.Instance.cTaskID, story.houseChoose.active]).toEqual([27, false]);
});

test('a task shows in its own view, wherever it was begun', async () => {
  await enterAfter(9);
  story.changeNode(RemouldType.House);
  TaskData.Instance.cTaskID = 11;
  events.emit('onBeginTask', 11);
  events.emit('onTaskTalkEnd', 11);
  expect(story.cmouldType).toBe(RemouldType.MakeUP);
  expect(story.makeNode.funNode.find('hairlotion')!.shownAlpha).toBe(1);
});

test('nobody is in the picture twice while people talk, and at the mirror anybody takes her place', async () => {
  await enterAfter(9);
  const figures = [story.dressPerson, story.houseDress.modelNode, story.makePerson].map(
    ({ node }) => node.find('figure')!,
  );
  const seenWith = (picture: string) => {
    events.emit('onTalkOnRight', picture);
    game.step(1);
    return figures.map(({ opacity }) => opacity);
  };
  expect(seenWith('story1_emo2')).toEqual([0, 0, 0]);
  // Her portrait may be taken in this moment.
  const copy = instantiate(story.dressPerson.node);
  copy.getComponent(story.dressPerson.constructor as new () => ChapterDress)!.poseForPortrait(false);
  expect(copy.find('figure')!.opacity).toBe(255);
  expect(seenWith('npc3_emo1')).toEqual([255, 255, 0]);
  expect(seenWith('')).toEqual([255, 255, 255]);
});

test('who has spoken is back with the buttons, and stays away while people talk on', async () => {
  await enterAfter(2);
  const figure = story.dressPerson.node.find('figure')!;
  const say = (onEnd: () => void) =>
    PageMgr.Instance.ShowTalkPage(said(subject('青禾', 1)(2, '……')), TalkScale.DressUp, onEnd);
  events.emit('onShowTaskBtn', false);
  say(() => say(() => events.emit('onShowTaskBtn', true)));
  game.step(0.5);
  const seen: number[] = [];
  while (!ui.taskBtn.active) {
    drag({ x: 0, y: 0 });
    game.step(0.01);
    seen.push(figure.opacity);
  }
  expect(seen.pop()).toBe(255);
  expect(new Set(seen)).toEqual(new Set([0]));
});

test.each(CHAPTERS)('each task of chapter %i has a picture', (chapter) => {
  const pictures = tasksOf(chapter).map((task) => pictureOf(chapter, task));
  expect(pictures.filter((picture) => !findFrame(picture))).toEqual([]);
});

test('the task list shows nothing of one home for another: only broom and paint roller are the same in all', () => {
  const pictures = CHAPTERS.flatMap((chapter) =>
    tasksOf(chapter).flatMap((task) => (viewOf(chapter, task) === RemouldType.House ? pictureOf(chapter, task) : [])),
  );
  const repeated = pictures.filter((picture, i) => pictures.indexOf(picture) < i);
  expect([...new Set(repeated)]).toEqual(['ui_clean', 'ui_cfloor']);
});

test('nothing that people take off looks in the task list like what they are given', () => {
  const clothes = CHAPTERS.flatMap((chapter) => {
    const given = choicesIn(chapter, RemouldType.DressUP);
    const tasks = tasksOf(chapter).filter((task) => viewOf(chapter, task) === RemouldType.DressUP);
    return tasks.map((task) => ({ picture: pictureOf(chapter, task), isNew: given.includes(task) }));
  });
  const isNew = (picture: string) => clothes.some((each) => each.isNew && each.picture === picture);
  expect(clothes.filter((each) => !each.isNew && isNew(each.picture))).toEqual([]);
});

test('a video opens its option for good, also when it ends late; a failed one can be tried again', async () => {
  await enterAfter(38);
  const asked: { seen?(): void }[] = [];
  AdsManager.Instance!.playAd = (_, seen) => void asked.push({ seen });
  ui.ModelBtnClick();
  story.MakeChooseClick('38');
  pick(3);
  pick(3);
  expect([asked.length, ui.chooseID]).toEqual([2, 0]);
  ui.DressCloseBtnClick();
  const worn = story.makePerson.headSK.getPicture('mouth')!.name;
  asked[1].seen!();
  expect(LockData.Instance.GetLockArray('1_38')).toEqual([0]);
  expect(story.makePerson.headSK.getPicture('mouth')!.name).toBe(worn);
  story.MakeChooseClick('38');
  pick(3);
  expect(ui.chooseID).toBe(3);
});

test('a video that ends late leaves what the player has picked since', async () => {
  await enterAfter(38);
  const asked: { seen?(): void }[] = [];
  AdsManager.Instance!.playAd = (_, seen) => void asked.push({ seen });
  ui.ModelBtnClick();
  story.MakeChooseClick('38');
  pick(3);
  pick(1);
  asked[0].seen!();
  expect(ui.chooseID).toBe(1);
  pick(3);
  expect(ui.chooseID).toBe(3);
});

/** Opens a task's box and asks for its video, which ends when the result is called. */
function askForVideo(task: number) {
  let end = () => {};
  AdsManager.Instance!.playAd = (_, seen) => {
    end = seen!;
  };
  ui.icons.clickIcon(task);
  ui.icons.ADBtnClick();
  return end;
}

test('a final show during which the game was closed comes again, with its gift, once', async () => {
  await enterAfter(54);
  const gold = () => GoldData.Instance.GetGoldNum();
  game.step(1);
  ui.icons.clickIcon(55);
  game.step(1);
  CombieGameData.Instance.setStarCount(9);
  tap(ui.icons.beginBtn);
  game.step(4);
  const closed = Object.fromEntries(game.store.texts);
  await enterAfter(55, closed);
  const before = gold();
  expect(TaskData.Instance.GetSceneName()).toBe('story1');
  expect(shownButtons(ui.node)).toEqual([]);
  game.step(2);
  expect([gold(), !!ui.node.find('giftPage')]).toEqual([before, false]);
  game.step(22);
  // Whoever goes now finds show and gift once more, too.
  await enterAfter(55, Object.fromEntries(game.store.texts));
  expect([gold(), TaskData.Instance.isShowOwed]).toEqual([before, true]);
  game.step(24);
  tap(ui.node.find('giftPage')!.findComponent(GiftPageUI)!.getBtn);
  expect(gold()).toBe(before + 30);
  expect(TaskData.Instance.GetSceneName()).toBe('story2');
  await enterAfter(55, Object.fromEntries(game.store.texts));
  game.step(24);
  expect([gold(), PageMgr.Instance.topPage?.name]).toEqual([before + 30, 'heartPage']);
});

test.each(CHAPTERS)('the likes and the ranking of chapter %i wait for who closes the game there, once', async (n) => {
  const reopen = () => game.reopen(() => TaskData.Instance.GetSceneName());
  const balances = () => [GoldData.Instance.GetGoldNum(), GoldData.Instance.GetDiamondNum()];
  await game.enterChapter(n, tasksOf(n).length);
  // The gift is taken already.
  game.store.setItem('ShowOwed', `${n}`);
  const before = balances();
  // The first time the game is closed again before the player has climbed.
  for (const secondsAtRanking of [1, 3.5]) {
    await reopen();
    expect(director.scene!.name).toBe(`story${n}`);
    await game.stepUntil(() => !!PageMgr.Instance.topPage, 20);
    expect([PageMgr.Instance.topPage!.name, !!GamePersonData.Instance.tempHeartSprite]).toEqual(['heartPage', true]);
    game.step(1.5);
    tap(PageMgr.Instance.topPage!.find('yesBtn')!);
    game.step(secondsAtRanking);
  }
  await reopen();
  const next = `story${Math.min(n + 1, CHAPTERS.length)}`;
  expect([director.scene!.name, TaskData.Instance.isShowOwed, balances()]).toEqual([next, false, before]);
});

test('a tip leads to the merge game and is gone when the scene before is seen for the last time', async () => {
  await enterAfter(1, { GameInit: '1', CombieGame_data: '{"startCount":0}' });
  const isShown = () => ui.tipNode.node.active && ui.tipNode.finger.active;
  expect(isShown()).toBe(true);
  const seen: boolean[] = [];
  vi.spyOn(ResourceManager.Instance, 'runScene').mockImplementationOnce(() => void seen.push(isShown()));
  tap(ui.gameBtn);
  expect(seen).toEqual([false]);
});

test('a second finger on the task button opens no list while a task is paid', async () => {
  await enterAfter(40);
  game.step(1);
  ui.icons.clickIcon(41);
  game.step(1);
  const finger = { id: 1, ...ui.taskBtn.toWorld() };
  touches.start([finger]);
  tap(ui.icons.beginBtn);
  game.step(0.1);
  touches.end([finger]);
  expect([TaskData.Instance.CheckTaskFinish(41), !!PageMgr.Instance.taskPageNode?.isLive]).toEqual([true, false]);
});

test('two fingers on the task list and the home open one of both', async () => {
  await enterAfter(40);
  const fingers = [ui.taskBtn, ui.houseBtn].map((button, id) => ({ id, ...button.toWorld() }));
  touches.start(fingers);
  touches.end(fingers);
  expect([!!PageMgr.Instance.taskPageNode?.isLive, ui.returnBtn.active]).toEqual([true, false]);
});

test.each([
  { end: 'its chapter', further: 0, free: 1 },
  { end: "the story's last task", further: CHAPTERS.length - 1, free: 0 },
])(
  'a video that ends after $end pays no other task, and makes the next one free if there is one',
  async ({ further, free }) => {
    await enterAfter(54);
    const endVideo = askForVideo(55);
    ui.icons.DiamondBtnClick();
    // As the final show does at its end.
    TaskData.Instance.cStoryID += further;
    TaskData.Instance.RefreshTaskData();
    const energy = CombieGameData.Instance.getEnergy();
    game.step(10);
    endVideo();
    expect(TaskData.Instance.GetFinishTaskArray(2)).toEqual([]);
    expect([CombieGameData.Instance.getEnergy(), CombieGameData.Instance.getFreeTasks()]).toEqual([energy, free]);
  },
);

test('a video that ends while a choice is made anew leaves that choice alone', async () => {
  await enterAfter(40);
  const endVideo = askForVideo(41);
  ui.icons.QuitBtnClick();
  ui.ModelBtnClick();
  story.MakeChooseClick('38');
  pick(2);
  const panel = ui.chooseNode;
  endVideo();
  game.step(5);
  expect(ui.chooseNode === panel).toBe(true);
  expect([GamePersonData.Instance.isInTask, TaskData.Instance.CheckTaskFinish(41)]).toEqual([false, false]);
  // Back at the tasks, the player gets what the video was worth.
  ui.DressCloseBtnClick();
  game.step(1);
  ui.ReturnBtnClick();
  const stars = CombieGameData.Instance.getStarCount();
  ui.icons.clickIcon(41);
  ui.icons.DiamondBtnClick();
  expect([CombieGameData.Instance.getStarCount(), TaskData.Instance.CheckTaskFinish(41)]).toEqual([stars, true]);
});

test('a chapter offers its own tasks, also after another chapter was chosen anew', async () => {
  await enterAfter(5);
  const own = TaskData.Instance.GetTaskInfo(6);
  TaskData.Instance.ResetTaskJson(2);
  expect(TaskData.Instance.GetTaskInfo(6)).not.toEqual(own);
  ResourceManager.Instance.loadScene('story1');
  await game.arrive();
  expect(TaskData.Instance.GetTaskInfo(6)).toEqual(own);
});

test.each(CHAPTERS)('everything that she wears in chapter %i can be pressed to choose it anew', async (chapter) => {
  await enterAfter(5);
  game.store.setItem(`FinishStoryTask${chapter}`, JSON.stringify(tasksOf(chapter)));
  TaskData.Instance.ResetTaskJson(chapter);
  ResourceManager.Instance.loadScene(`story${chapter}choose`);
  await game.arrive();
  const scene = director.find('Canvas/UI')!.getComponent(ChapterChooseUI)!;
  // As on a host that offers them all.
  for (const button of scene.topUI.find('row')!.children) button.active = true;
  scene.ModelBtnClick();
  game.step(1);
  const { children } = scene.gameCon.dressChoose;
  const opened = children.map((button) => {
    TaskData.Instance.cTaskID = 0;
    tap(button);
    const task = `${TaskData.Instance.cTaskID}`;
    if (scene.chooseNode) scene.DressCloseBtnClick();
    game.step(1);
    return task;
  });
  expect(opened).toEqual(children.map(({ name }) => name));
});

test.each(CHAPTERS)('chapter %i: every task has its step, and one gives the first gift', async (chapter) => {
  const { steps } = (await import(`../../src/game/story${chapter}/steps.ts`)) as { steps: Record<number, Step<never>> };
  expect(Object.keys(steps).map(Number)).toEqual(tasksOf(chapter));
  const giving = Object.keys(steps).filter((task) => steps[Number(task)].perform?.includes(halfTimeGift));
  expect(giving).toEqual([`${TaskData.Instance.HalfGiftTask[chapter]}`]);
});

test.each([
  [2, 42, 43, 'hairb'],
  [3, 48, 49, 'hairb'],
  [7, 70, 71, 's7_hair_b'],
])('chapter %i: another haircut keeps the dye', async (chapter, haircut, dye, slot) => {
  const { person: def } = (await import(`../../src/game/story${chapter}/person.ts`)) as { person: PersonDef };
  const { person } = (await import(`../../src/scenes/story${chapter}/person.ts`)) as { person: Person };
  class Dress extends ChapterDress {
    def = def;
  }
  const place = node('her');
  const her = embody(place, component(Dress), person);
  director.run(node('scene', {}, place));
  const colour = () => her.bodySK.getColour(slot);
  her.ChangeDress(haircut, 1);
  const undyed = colour();
  her.ChangeDress(dye, 2);
  const dyed = colour();
  her.ChangeDress(haircut, 3);
  expect(dyed).not.toBe(undyed);
  expect(colour()).toBe(dyed);
});

test('what several merge levels have opened is shown one after the other', async () => {
  await enterAfter(12);
  const record = CombieGameData.Instance;
  record.setEx(100_000);
  while (record.getLevel() < 6) record.upgrade();
  ui.UpGrade();
  const open = () =>
    ['turntable', 'dailyMissionBox', 'diamondTip'].filter((page) => director.find(`Canvas/UI/${page}`));
  expect(open()).toEqual(['turntable']);
  game.step(1);
  director.scene!.findComponent(TurnTable)!.onClick_close();
  game.step(1);
  expect(open()).toEqual(['dailyMissionBox', 'diamondTip']);
});

test('flowers stand on crates until their counter is there', () => {
  const { houseDress: home, houseNode } = homeAndPerson();
  director.run(node('scene', {}, houseNode));
  game.step(0.1);
  const seen = () => home.part('crates').opacity > 0;
  const steps = [39, 40, 41, 39].map((task) => {
    home.ChangeHouse(task, 2);
    return seen();
  });
  expect(steps).toEqual([true, true, false, false]);
});

test('after the last chapter the player stays in a home that can be dragged, with a farewell for the task list', async () => {
  game.store.texts.clear();
  game.store.setItem('data_showOpen', '1');
  game.store.setItem('StoryID', '8');
  for (let chapter = 1; chapter <= 7; chapter++)
    game.store.setItem(`FinishStoryTask${chapter}`, JSON.stringify(tasksOf(chapter)));
  newGame();
  ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
  await game.arrive();
  expect(director.scene!.name).toBe('story7');
  const hud = director.find('Canvas/UI')!.getComponent(ChapterUI)!;
  const { houseNode, cmouldType } = hud.gameCon;
  expect(cmouldType).toBe(RemouldType.House);
  game.step(1);
  const { x, y, scale } = houseNode;
  // Her friends are still in the picture after something has been chosen anew.
  hud.gameCon.drawBack();
  game.step(1);
  expect(houseNode).toMatchObject({ x, y, scale });
  expect(hud.gameCon.houseDress.part('guests').children.filter(({ isLive }) => !isLive)).toEqual([]);
  drag({ x: 100, y: 0 }, { x: 40, y: 0 }, { x: -60, y: 0 });
  expect(houseNode.x).not.toBe(x);
  tap(hud.taskBtn);
  game.step(1);
  expect(PageMgr.Instance.topPage?.name).toBe('lastpersontipPage');
  // The handbook leads to what can be chosen anew.
  expect([hud.houseBtn.active, hud.modelBtn.active]).toEqual([false, false]);
});

test.each(CHAPTERS)(
  'the entrance of chapter %i runs to its end, and leaves the dressing room as it is used',
  async (chapter) => {
    await enterAfter(0);
    game.store.setItem('StoryID', String(chapter));
    newGame();
    ResourceManager.Instance.loadScene(`story${chapter}`);
    await game.arrive();
    game.errors.length = 0;
    const { gameCon } = director.find('Canvas/UI')!.getComponent(ChapterUI)!;
    game.step(6.5);
    expect(game.errors).toEqual([]);
    expect(PageMgr.Instance.talkPageNode?.isLive).toBe(true);
    // It has only made room for those who talk.
    gameCon.ScaleDressNode(false);
    game.step(0.5);
    expect([gameCon.firstPerson.isLive, gameCon.dark.opacity, gameCon.dressNode.x, gameCon.dressNode.y]).toEqual([
      false,
      0,
      0,
      0,
    ]);
  },
);

test("a chapter's opening plays until it has been seen, then she stands there and her first task can begin", async () => {
  await enterAfter(0);
  game.store.setItem('StoryID', '7');
  const enter = async () => {
    newGame();
    ResourceManager.Instance.loadScene('story7');
    await game.arrive();
    game.step(1);
    return director.find('Canvas/UI')!.getComponent(ChapterUI)!;
  };
  const first = await enter();
  expect([first.taskBtn.isLive, first.lockNode.active]).toEqual([false, true]);
  for (let i = 0; i < 40 && !first.taskBtn.isLive; i++) {
    game.step(1);
    if (PageMgr.Instance.talkPageNode?.isLive) drag({ x: 0, y: 0 });
  }
  const { gameCon, lockNode, taskBtn } = await enter();
  expect([lockNode.active, gameCon.firstPerson.opacity, gameCon.dressPerson.node.opacity]).toEqual([false, 0, 255]);
  const icon = gameCon.node.findComponent(IconMgr)!.iconNode.find('1')!;
  expect([taskBtn, icon].map(canPress)).toEqual([true, true]);
});

test.each([
  [5, 6],
  [31, 32],
])('after %i tasks nothing can be pressed while broom or brush are at work', async (done, task) => {
  await enterAfter(done);
  const shop = TopInfo.Instance!.diamondIcon;
  const isOpen = () => canPress(shop);
  TaskData.Instance.cTaskID = task;
  events.emit('onBeginTask', task);
  game.step(1);
  expect(isOpen()).toBe(true);
  events.emit('OnTaskBtnCLick');
  for (let waited = 0; waited < 4; waited += 0.2) {
    expect(isOpen(), `after ${waited} s`).toBe(false);
    game.step(0.2);
  }
});

test('when the last rubbish has gone, the home is seen for a second before people lead on', async () => {
  await enterAfter(9);
  TaskData.Instance.cTaskID = 9;
  events.emit('OnTaskBtnCLick');
  const talksAfter = (seconds: number) => {
    game.step(seconds);
    return !!PageMgr.Instance.talkPageNode?.isLive;
  };
  expect([talksAfter(3.8), talksAfter(0.4)]).toEqual([false, true]);
});

test('old furniture goes with a tap on any part of it, but not with one beside it', async () => {
  await enterAfter(7);
  TaskData.Instance.cTaskID = 8;
  events.emit('onBeginTask', 8);
  events.emit('onTaskTalkEnd', 8);
  const target = story.taskClickNode;
  await game.stepUntil(() => target.isLive);
  const [{ left, top }] = drawnAreas(story.houseDress.piecesOf(8)[0], director.scene!);
  expect(target.contains(target.toLocal({ x: left + 60, y: top - 60 }))).toBe(false);
  drag({ x: left - 20, y: top + 20 });
  expect(target.active).toBe(true);
  drag({ x: left + 60, y: top - 60 });
  expect(target.active).toBe(false);
});

/** A double tap on a node, whatever has come up there after the first one. */
function tapTwice(thing: Node) {
  const place = thing.toWorld();
  for (let i = 0; i < 2; i++) {
    drag(place);
    game.step(0.1);
  }
  game.step(1);
}

test('a double tap opens a choice, closes it and changes the view, and does not take it back', async () => {
  await enterAfter(0);
  game.store.setItem('FinishStoryTask3', JSON.stringify(tasksOf(3)));
  ResourceManager.Instance.loadScene('story3choose');
  await game.arrive();
  const scene = director.find('Canvas/UI')!.findComponent(ChapterChooseUI)!;
  const listed = shownButtons(scene.gameCon.houseChoose);
  // Two lines of the list, clear of the buttons at the screen's foot.
  expect(listed.slice(0, 12).every(canPress)).toBe(true);
  const things = listed.filter(canPress);
  for (const thing of things) {
    tapTwice(thing);
    expect(!!scene.chooseNode, thing.name).toBe(true);
    game.step(1);
    tapTwice(scene.chooseNode!.closeBtn);
    expect(!!scene.chooseNode, thing.name).toBe(false);
  }
  tapTwice(scene.modelBtn);
  expect(scene.gameCon.cmouldType).toBe(RemouldType.DressUP);
});

test.each([
  [0.25, 3],
  [0.3, 2],
  [0.4, 2],
  [0.5, 1],
])('whoever taps through a dialogue every %f s and goes on for %i taps presses no button', async (pause, more) => {
  await enterAfter(20);
  const place = ui.houseBtn.toWorld();
  events.emit('onShowTaskBtn', false);
  const lines = TaskData.Instance.GetTalkArray(1)!;
  PageMgr.Instance.ShowTalkPage(lines, TalkScale.House, () => events.emit('onShowTaskBtn', true));
  for (let tooMany = 0; tooMany < more; game.step(pause)) {
    if (ui.houseBtn.isLive || ui.returnBtn.active) tooMany++;
    touches.start([{ id: 0, ...place }]);
    touches.end([{ id: 0, ...place }]);
  }
  expect(ui.returnBtn.active).toBe(false);
  game.step(0.5);
  tap(ui.houseBtn);
  expect(ui.returnBtn.active).toBe(true);
});

test('a double tap that opens the payment box does not pay', async () => {
  await enterAfter(40);
  game.step(1);
  ui.icons.clickIcon(41);
  game.step(0.2);
  tap(ui.icons.beginBtn);
  expect(TaskData.Instance.CheckTaskFinish(41)).toBe(false);
  game.step(0.5);
  tap(ui.icons.beginBtn);
  expect(TaskData.Instance.CheckTaskFinish(41)).toBe(true);
});

test('on the last evening the friends come in what the player has chosen for them', async () => {
  game.store.texts.clear();
  game.store.setItem('data_showOpen', '1');
  game.store.setItem('StoryID', `${CHAPTERS.length + 1}`);
  for (const chapter of CHAPTERS) game.store.setItem(`FinishStoryTask${chapter}`, JSON.stringify(tasksOf(chapter)));
  game.store.setItem('Story2DressData', JSON.stringify({ 57: 3 }));
  newGame();
  ResourceManager.Instance.loadScene('story7');
  await game.arrive();
  await game.stepUntil(() => bundles.isLoaded('guests'));
  const worn = (guest: string) =>
    director.find(`Canvas/Game/house/house/guests/${guest}`)!.findComponent(ChapterDress)!.bodySK.getPicture('suit1');
  expect(worn('wanqing')?.name).toBe('guest_s2_suit3_z');
});
