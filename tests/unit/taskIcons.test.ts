import { beforeAll, expect, test } from 'vitest';
import { director, distance, events, screen } from '../../src/engine';
import { tasksOf } from '../../src/game/chapter/chapterTasks';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { placesInSight } from '../../src/game/chapter/iconPlaces';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { hidden } from '../../src/game/UI/freeSpot';
import { CHAPTERS } from '../../tables/chapterNumbers';
import { canPress, figureOn, isWhole, shownButtons, spanOf } from '../play/buttons';
import { WholeGame } from '../play/WholeGame';

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

const DEVICES = [
  { width: 375, height: 667 },
  { width: 390, height: 844 },
  { width: 768, height: 1024 },
];
const cases = CHAPTERS.flatMap((chapter) => DEVICES.map((device) => [chapter, device.width, device] as const));

test.each(cases)(
  'after every task of chapter %i she and each icon are seen whole, and each can be pressed, %i wide',
  async (chapter, _, device) => {
    screen.fitTo(device);
    const hud = await game.enterChapter(chapter, 1);
    const { iconNode } = hud.gameCon.node.findComponent(IconMgr)!;
    const wrong: string[] = [];
    for (const last of tasksOf(chapter).slice(0, -1)) {
      TaskData.Instance.TaskFinishArray = tasksOf(chapter).filter((task) => task <= last);
      for (const icon of iconNode.children) icon.active = false;
      hud.gameCon.showNextView();
      hud.showTaskBtn(true);
      hud.clearBtn.active = true;
      events.emit('onRefreshIcon');
      // The room comes to its resting view.
      for (let frame = 0; frame < 3; frame++) director.step(0.3);
      const buttons = shownButtons(hud.node).map(spanOf);
      const her = hud.gameCon.houseDress.modelNode.node;
      if (her.isSeen) {
        const figure = figureOn(her);
        const covered = buttons.reduce((sum, button) => sum + hidden(button, figure), 0);
        // A foot may stand beside a round button.
        if (!isWhole(figure) || covered > figure.width * figure.height * 0.05) wrong.push(`she after ${last}`);
      }
      const icons = iconNode.children.filter(({ active }) => active);
      if (!icons.length) wrong.push(`none after ${last}`);
      for (const icon of icons) {
        const span = spanOf(icon);
        if (!isWhole(span) || !canPress(icon) || buttons.some((button) => hidden(button, span) > 0))
          wrong.push(`${icon.name} after ${last}`);
        // Only the tail of one may hang over another.
        const near = icons.find((other) => {
          const { x, y } = spanOf(other);
          return other !== icon && Math.max(Math.abs(x - span.x), Math.abs(y - span.y)) < span.width * 0.95;
        });
        if (near) wrong.push(`${icon.name} on ${near.name} after ${last}`);
      }
    }
    expect(wrong).toEqual([]);
  },
);

test('icons come into sight when the room has come back from the last task', async () => {
  screen.fitTo(DEVICES[1]);
  const { gameCon } = await game.enterChapter(5, 22);
  const icons = gameCon.node.findComponent(IconMgr)!;
  game.step(1);
  const areShown = () => icons.iconNode.opacity > 0;
  expect(areShown()).toBe(true);
  icons.houseNode.scale = 1.6;
  events.emit('onRefreshIcon');
  const seen = [0, 0.3, 0.4].map((seconds) => {
    game.step(seconds);
    return areShown();
  });
  expect(seen).toEqual([false, false, true]);
  // Nothing moves now.
  events.emit('onRefreshIcon');
  expect(areShown()).toBe(true);
});

test('icons of things beyond the same edge wait side by side, those of things in sight stay', () => {
  const things = [
    { x: 0, y: 0 },
    { x: -900, y: 40 },
    { x: -800, y: 0 },
  ];
  const [seen, ...waiting] = placesInSight(things, 1, { width: 750, height: 1334 });
  expect(seen).toEqual(things[0]);
  expect(waiting.map(({ x }) => x > -375 && x < -100)).toEqual([true, true]);
  expect(Math.abs(waiting[0].y - waiting[1].y)).toBeGreaterThan(100);
});

test.each([
  [1, 10, 'hairacc'],
  [1, 18, 'glasses'],
  [5, 13, 'glasses1'],
  [6, 13, 'hairacc'],
  [7, 12, 's7_hairacc'],
])('chapter %i, task %i: the finger points at the middle of what is taken off', async (chapter, task, slot) => {
  screen.fitTo(DEVICES[1]);
  const { gameCon } = await game.enterChapter(chapter, task - 1);
  TaskData.Instance.cTaskID = task;
  // As from the payment on.
  events.emit('onShowTaskBtn', false);
  events.emit('onBeginTask', task);
  events.emit('onTaskTalkEnd', task);
  game.step(1);
  const { headSK } = gameCon.makePerson;
  const { width, height, drawnArea } = headSK.getPicture(slot)!;
  const slots = headSK.data!.slots.map(({ name }) => name);
  const figure = headSK.node.container.children.find(({ children }) => children.length >= slots.length)!;
  const picture = figure.children[slots.indexOf(slot)].getBounds();
  const middle = {
    x: picture.x + (picture.width * (drawnArea.x + drawnArea.width / 2)) / width,
    y: picture.y + (picture.height * (drawnArea.y + drawnArea.height / 2)) / height,
  };
  expect(gameCon.taskClickNode.active).toBe(true);
  expect(distance(gameCon.taskClickNode.container.getGlobalPosition(), middle)).toBeLessThan(15);
});
