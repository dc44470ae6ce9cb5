import { beforeAll, expect, test, vi } from 'vitest';
import { CHEST } from '../../art/room/layout';
import { GUEST_SIZE, GUESTS, PARTY } from '../../art/story7/roomLayout';
import { assign, director, events, node, screen } from '../../src/engine';
import { cameraFor } from '../../src/game/chapter/ChapterDef';
import { tasksOf, viewOf } from '../../src/game/chapter/chapterTasks';
import { choiceTasks } from '../../src/game/chapter/choices';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { drawnAreas, TALK_BOX, union } from '../../src/game/chapter/talkSight';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { AMONG_FRIENDS } from '../../src/game/story7/room';
import { hidden } from '../../src/game/UI/freeSpot';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { canPress, figureOn, isWhole, shownButtons, spanOf } from '../play/buttons';
import { WholeGame } from '../play/WholeGame';

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

test.each(CHAPTERS)(
  'talks at the home of chapter %i show what they are about, and her face beside it',
  async (chapter) => {
    const { gameCon } = await game.enterChapter(chapter, tasksOf(chapter).length - 1);
    gameCon.changeNode(RemouldType.House);
    const hidden: string[] = [];
    for (const task of tasksOf(chapter)) {
      const [line] = TaskData.Instance.GetTalkArray(task) ?? [];
      if (!line?.about || viewOf(chapter, task) !== RemouldType.House) continue;
      TaskData.Instance.cTaskID = task;
      gameCon.ScaleNode(true);
      game.step(1);
      const topic = gameCon.houseDress.topic(line.about);
      const box = TALK_BOX - screen.size.height / 2;
      if (topic) {
        const { left, right, foot, top } = topic.piece;
        const seen = gameCon.houseDress.node.toWorld({ x: (left + right) / 2, y: (foot + top) / 2 });
        if (seen.y < box || Math.abs(seen.x) > screen.size.width / 2) hidden.push(`${task}: what they talk about`);
      }
      const face = gameCon.shownFace;
      // What has been thrown out is no more to be seen, but she is.
      const isBeside = (!topic || topic.watcher) && line.nameBox === 1 && !line.hidePerson;
      if (isBeside && (face!.y < box || face!.x < -150)) hidden.push(`${task}: her face`);
      gameCon.ScaleNode(false);
      game.step(1);
    }
    expect(hidden).toEqual([]);
  },
);

test('who has watched the shop window stays away from it once a pot stands in that place', async () => {
  const { gameCon } = await game.enterChapter(7, tasksOf(7).length - 1);
  gameCon.changeNode(RemouldType.House);
  const watcher = (task: number) => {
    TaskData.Instance.cTaskID = task;
    return gameCon.houseDress.topic(38)!.watcher;
  };
  expect(watcher(38)).toBeDefined();
  expect(watcher(94)).toBeUndefined();
});

test('whoever has just come down from the gallery watches the billboard from her own place', async () => {
  const { gameCon } = await game.enterChapter(2, 56);
  gameCon.changeNode(RemouldType.House);
  const { houseDress } = gameCon;
  TaskData.Instance.cTaskID = 56;
  const own = houseDress.place.x;
  houseDress.stepAside(56);
  game.step(1);
  houseDress.stepBack();
  expect(houseDress.topic(16)!.watcher?.x).toBe(own);
});

test('the last picture of the story shows the faces of all ten', () => {
  const faceAt = (x: number, chest: number, size: number) => ({
    x,
    y: chest + 180 * size,
    width: 190 * size,
    height: 170 * size,
  });
  const guests = Object.values(GUESTS).map(({ x, foot }) => faceAt(PARTY + x, foot + CHEST * GUEST_SIZE, GUEST_SIZE));
  const faces = [...guests, faceAt(AMONG_FRIENDS.x, AMONG_FRIENDS.y, AMONG_FRIENDS.scale)];
  const covered = faces.filter((face) => faces.some((other) => other !== face && hidden(other, face)));
  expect(covered).toEqual([]);
});

test.each(CHAPTERS)('once something is thrown out of the home of chapter %i, all of her is seen there', async (n) => {
  const { gameCon } = await game.enterChapter(n, 5);
  gameCon.changeNode(RemouldType.House);
  const { houseDress, def } = gameCon;
  const her = houseDress.modelNode.node;
  const cut: number[] = [];
  for (const { task } of def.plan.sights.filter(({ person }) => person)) {
    if (choiceTasks(n, 'House').includes(task)) continue;
    houseDress.stepAside(task);
    gameCon.lookAround(task);
    game.step(2);
    if (!isWhole(figureOn(her))) cut.push(task);
  }
  expect(cut).toEqual([]);
});

test.each(CHAPTERS)('when the next task waits elsewhere, all of her is seen at the home of chapter %i', async (n) => {
  const { gameCon } = await game.enterChapter(n, tasksOf(n).length - 1);
  const isAtHome = (task: number) => viewOf(n, task) === RemouldType.House;
  const last = tasksOf(n).filter((task) => isAtHome(task) && tasksOf(n).includes(task + 1) && !isAtHome(task + 1));
  expect(last.length).toBeGreaterThan(1);
  const cut: number[] = [];
  for (const task of last) {
    gameCon.OnBeginTask(task);
    gameCon.OnTaskTalkEnd(task);
    game.step(1);
    gameCon.ShowHousePerson();
    game.step(1);
    if (!isWhole(figureOn(gameCon.houseDress.modelNode.node))) cut.push(task);
  }
  expect(cut).toEqual([]);
});

test.each([
  { width: 1000, height: 1334 },
  { width: 750, height: 1800 },
])('neither a task nor its clearing away shows the sky around the house of chapter 6: %o', async (size) => {
  const { gameCon } = await game.enterChapter(6, 5);
  gameCon.changeNode(RemouldType.House);
  vi.spyOn(screen, 'size', 'get').mockReturnValue(size);
  const { left, right, above } = gameCon.def.plan.walls!;
  const seen: string[] = [];
  for (const { task } of gameCon.def.plan.sights)
    for (const look of ['MoveHouse', 'lookAround'] as const) {
      gameCon[look](task);
      game.step(2);
      const [foot, top] = [
        { x: -left!, y: 0 },
        { x: right!, y: above! },
      ].map((at) => gameCon.houseNode.toWorld(at));
      if (foot.x > 1 - size.width / 2 || top.x < size.width / 2 - 1 || top.y < size.height / 2 - 1)
        seen.push(`${task} ${look}`);
    }
  vi.restoreAllMocks();
  expect(seen).toEqual([]);
});

/** What is seen between two tasks. */
async function restAfter(chapter: number, done: number) {
  const hud = await game.enterChapter(chapter, done);
  game.step(1);
  const icons = hud.gameCon.node.findComponent(IconMgr)!.iconNode.children.filter(({ active }) => active);
  return { hud, icons, face: hud.gameCon.shownFace! };
}

test.each([
  [1, 30],
  [2, 28],
  [6, 50],
  [7, 46],
])('between two tasks no button, icon or edge hides her face: chapter %i after task %i', async (chapter, done) => {
  const { hud, icons, face } = await restAfter(chapter, done);
  // The way to the puzzle comes when the merge game has opened it.
  hud.clearBtn.active = true;
  game.step(0.1);
  const over = [...shownButtons(hud.node), ...icons].filter((button) => hidden(spanOf(button), face) > 0);
  expect(over.map(({ name }) => name)).toEqual([]);
  expect(Math.abs(face.x) + face.width).toBeLessThan(screen.size.width / 2);
});

test.each([
  [2, 46],
  [5, 5],
  [6, 3],
])('between two tasks the bubble at the puzzle covers nobody: chapter %i after task %i', async (chapter, done) => {
  const { hud } = await restAfter(chapter, done);
  hud.clearBtn.active = true;
  game.step(0.1);
  const her = figureOn(hud.gameCon.houseDress.modelNode.node);
  expect([isWhole(her), hidden(spanOf(hud.clearTip), her)]).toEqual([true, 0]);
});

test('the cat is in the picture whenever people at home mention it, and goes back to its carpet', async () => {
  const { gameCon } = await game.enterChapter(4, tasksOf(4).length - 1);
  const cat = gameCon.houseDress.part('cat');
  const { x, y } = cat;
  const mentions = tasksOf(4).filter((task) => {
    const lines = TaskData.Instance.GetTalkArray(task) ?? [];
    return task >= 44 && viewOf(4, task) === RemouldType.House && lines.some(({ txtStr }) => txtStr.includes('猫'));
  });
  const seen = mentions.map((task) => {
    TaskData.Instance.cTaskID = task;
    gameCon.ScaleNode(true);
    game.step(1);
    const at = cat.toWorld();
    return at.y > TALK_BOX - screen.size.height / 2 && Math.abs(at.x) < screen.size.width / 2;
  });
  expect(seen).toEqual([true, true, true, true]);
  gameCon.ScaleNode(false);
  game.step(1);
  expect([cat.x, cat.y, cat.opacity]).toEqual([x, y, 255]);
});

test('wide curls end beside the buttons, and come near again for a task', async () => {
  const { hud } = await restAfter(2, 13);
  const widthOfHair = () => {
    const { left, right } = union(drawnAreas(hud.gameCon.makeNode.backHair, director.scene!));
    return right - left;
  };
  const atRest = widthOfHair();
  expect(atRest).toBeLessThan(screen.size.width - 120);
  events.emit('onShowTaskBtn', false);
  game.step(1);
  expect(widthOfHair()).toBeGreaterThan(atRest * 1.1);
});

test('a tall phone shows her widest curls whole while they are dyed, and the tools follow them', async () => {
  screen.fitTo({ width: 390, height: 844 });
  const { hud } = await restAfter(2, 42);
  const { headSK, funNode, figureNode } = hud.gameCon.makeNode;
  hud.gameCon.makeNode.personNode.ChangeDress(42, 1);
  events.emit('onShowTaskBtn', false);
  game.step(1);
  const { drawnArea, origin } = headSK.getPicture('hairf1')!;
  const [left, right] = [0, drawnArea.width].map((x) => headSK.node.toWorld({ x: drawnArea.x + x - origin.x, y: 0 }).x);
  const edge = screen.size.width / 2;
  const [tools, her] = [funNode, figureNode].map((each) => each.toWorld({ x: 100, y: 0 }).x - each.toWorld().x);
  screen.fitTo({ width: 375, height: 667 });
  expect(right - left).toBeGreaterThan(edge * 1.8);
  expect([left > -edge, right < edge]).toEqual([true, true]);
  expect(tools).toBeCloseTo(her);
});

test.each([
  { width: 375, height: 667 },
  { width: 390, height: 844 },
])('the icon of her loosened hair touches it, however far she leans back: %o', async (device) => {
  screen.fitTo(device);
  const { hud, icons } = await restAfter(2, 13);
  const tip = icons[0].toWorld();
  const { personNode } = hud.gameCon.makeNode;
  const top = personNode.node.toWorld({ x: 0, y: personNode.top });
  screen.fitTo({ width: 375, height: 667 });
  expect([tip.y < top.y, tip.y > top.y - 150]).toEqual([true, true]);
});

test('four make-up tasks at once leave eyes and mouth free, and each can be pressed', async () => {
  const { icons, face } = await restAfter(4, 35);
  const chin = face.y - face.height * 0.3;
  expect(icons.map((icon) => [spanOf(icon).y + spanOf(icon).height / 2 < chin, canPress(icon)])).toEqual(
    Array(4).fill([true, true]),
  );
});

test.each([
  [1, 50],
  [2, 60],
  [3, 72],
  [4, 56],
  // Jewellery is seen from nearer.
  [1, 54],
  [2, 61],
  [3, 74],
  [4, 57],
])('a tall phone shows all of a new bag while she is glad: chapter %i, task %i', async (chapter, task) => {
  const { hud } = await restAfter(chapter, task - 1);
  const { def, dressNode, dressPerson } = hud.gameCon;
  hud.gameCon.OnTaskTalkEnd(task);
  game.step(1);
  assign(dressNode, cameraFor(def.closeUps[task], { width: 750, height: 1623 }));
  const { bodySK } = dressPerson;
  const bag = bodySK.node.add(node('bag'));
  bodySK.followers.bag = bag;
  let farthest = 0;
  for (let time = 0; time < 15; time += 0.1) {
    if (time % 3 < 0.1) dressPerson.ChangeDress(task, 1);
    game.step(0.1);
    const { drawnArea, origin } = bodySK.getPicture('bag_1')!;
    const corner = { x: drawnArea.x + drawnArea.width - origin.x, y: origin.y - drawnArea.y };
    farthest = Math.max(farthest, bag.toWorld(corner).x);
  }
  expect(farthest).toBeGreaterThan(0);
  expect(farthest).toBeLessThan(375);
});

/** From the middle of the chest to the fingertips of an arm that is stretched out. */
const ARM = 350;

test.each(CHAPTERS)('whoever is glad at the home of chapter %i keeps both hands on the screen', async (chapter) => {
  const { gameCon } = await game.enterChapter(chapter, tasksOf(chapter).length - 1);
  gameCon.changeNode(RemouldType.House);
  const { houseDress, def } = gameCon;
  const edge = screen.size.width / 2;
  const cut: number[] = [];
  let seen = 0;
  for (const { task } of def.plan.sights.filter(({ person }) => person)) {
    houseDress.stepAside(task);
    if (choiceTasks(chapter, 'House').includes(task)) gameCon.admire(task);
    else gameCon.lookAround(task);
    game.step(2);
    const [left, middle, right] = [-ARM, 0, ARM].map((x) => houseDress.modelNode.node.toWorld({ x, y: 0 }).x);
    // Where there is no place for her, all of her is beside the picture.
    if (Math.abs(middle) > edge) continue;
    seen++;
    if (left < -edge || right > edge) cut.push(task);
  }
  expect(seen).toBeGreaterThan(10);
  expect(cut).toEqual([]);
});
