import { existsSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { AdsManager } from '../../src/common/AdsManager';
import { ResourceManager } from '../../src/common/ResourceManager';
import { component, director, events, findFrame, node } from '../../src/engine';
import { ChapterChooseUI } from '../../src/game/chapter/ChapterChooseUI';
import { ChapterDress, type Look, type PersonDef } from '../../src/game/chapter/ChapterDress';
import type { Step } from '../../src/game/chapter/ChapterGame';
import { pictureOf, tasksOf } from '../../src/game/chapter/chapterTasks';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { halfTimeGift } from '../../src/game/chapter/recipes';
import { LockData } from '../../src/game/DataMgr/LockData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { LocalStorgeManager } from '../../src/game/LocalStorgeManager';
import type { Story1Game } from '../../src/game/story1/Story1Game';
import { Story1UI } from '../../src/game/UI/Story1UI';
import { embody, type Person } from '../../src/scenes/chapter/figure';
import { newGame } from '../play/newGame';
import { WholeGame } from '../play/WholeGame';
import { tap } from '../press';

let game: WholeGame;
let ui: Story1UI;
let story: Story1Game;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

/** A player who has finished the first tasks comes into the chapter. */
async function enterAfter(count: number) {
  game.store.texts.clear();
  game.store.setItem('data_showOpen', '1');
  game.store.setItem('FinishStoryTask1', JSON.stringify(Array.from({ length: count }, (_, i) => i + 1)));
  newGame();
  ResourceManager.Instance.loadScene('story1');
  await game.arrive();
  ui = director.find('Canvas/UI')!.getComponent(Story1UI)!;
  story = ui.gameCon as Story1Game;
}

const pick = (option: number) => ui.chooseNode!.slots[option - 1].toggle.click();
const stored = () => LocalStorgeManager.Instance.GetDict('Story1DressData')!;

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

test('a task shows in its own view, wherever it was begun', async () => {
  await enterAfter(9);
  story.changeNode(RemouldType.House);
  TaskData.Instance.cTaskID = 11;
  events.emit('onBeginTask', 11);
  events.emit('onTaskTalkEnd', 11);
  expect(story.cmouldType).toBe(RemouldType.MakeUP);
  expect(story.makeNode.funNode.find('hairlotion')!.shownAlpha).toBe(1);
});

test('whoever talks on the right takes her place at the mirror until the talk is over', async () => {
  await enterAfter(9);
  const { figureNode } = story.makeNode;
  const seen = () => {
    game.step(1);
    return figureNode.opacity;
  };
  // People talk in the room: nobody brings her back afterwards.
  events.emit('onTalkOnRight');
  expect(seen()).toBe(255);
  story.ScaleMakeNode(true);
  events.emit('onTalkOnRight');
  expect(seen()).toBe(0);
  story.ScaleMakeNode(false);
  expect(seen()).toBe(255);
});

test.each([1, 2])('each task of chapter %i has a picture', (chapter) => {
  const pictures = tasksOf(chapter).map((task) => pictureOf(chapter, task));
  expect(pictures.filter((picture) => !findFrame(picture))).toEqual([]);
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

test('a chapter offers its own tasks, also after another chapter was chosen anew', async () => {
  await enterAfter(5);
  const own = TaskData.Instance.GetTaskInfo(6);
  TaskData.Instance.ResetTaskJson(2);
  expect(TaskData.Instance.GetTaskInfo(6)).not.toEqual(own);
  ResourceManager.Instance.loadScene('story1');
  await game.arrive();
  expect(TaskData.Instance.GetTaskInfo(6)).toEqual(own);
});

test.each([1, 2])('everything that she wears in chapter %i can be pressed to choose it anew', async (chapter) => {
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

const written = [1, 2, 3, 4, 5, 6].filter((chapter) => existsSync(`src/game/story${chapter}/steps.ts`));

test.each(written)('chapter %i gives its first gift after the task that earns it', async (chapter) => {
  const { steps } = (await import(`../../src/game/story${chapter}/steps.ts`)) as { steps: Record<number, Step<never>> };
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
