import { beforeAll, expect, test, vi } from 'vitest';
import { isLoop } from '../../sound';
import { AudioManager } from '../../src/common/AudioManager';
import { bundles, director, events, findFrame, node, Particles, Sprite, touches } from '../../src/engine';
import type { ChapterMake } from '../../src/game/chapter/ChapterMake';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { closeUp as closeUp1 } from '../../src/scenes/story1/closeUp';
import { closeUp as closeUp2 } from '../../src/scenes/story2/closeUp';
import { closeUp as closeUp3 } from '../../src/scenes/story3/closeUp';
import { closeUp as closeUp4 } from '../../src/scenes/story4/closeUp';
import { closeUp as closeUp5 } from '../../src/scenes/story5/closeUp';
import { closeUp as closeUp6 } from '../../src/scenes/story6/closeUp';
import { closeUp as closeUp7 } from '../../src/scenes/story7/closeUp';
import { DragItem } from '../../src/tools/DragItem';
import { WholeGame } from '../play/WholeGame';
import { drag } from '../press';

let game: WholeGame;

beforeAll(async () => {
  game = new WholeGame(1);
  await game.start();
});

const chapters: [chapter: number, closeUp: () => { make: ChapterMake }][] = [
  [1, closeUp1],
  [2, closeUp2],
  [3, closeUp3],
  [4, closeUp4],
  [5, closeUp5],
  [6, closeUp6],
  [7, closeUp7],
];

test.each(chapters)(
  'chapter %i: every tool has its pictures and does its work to the end',
  async (chapter, closeUp) => {
    for (const name of ['chapter', `story${chapter}`]) await new Promise((loaded) => bundles.load(name, loaded));
    const { make } = closeUp();
    director.run(node('scene', {}, make.node));
    make.node.opacity = 255;
    game.step(0.1);

    const pictures = [...make.node.walk()].flatMap((each) => [
      each.getComponent(Sprite)?.picture ?? '',
      ...(each.getComponent(Particles)?.effect?.pictures ?? []),
    ]);
    expect(pictures.filter((name) => name && !findFrame(name))).toEqual([]);

    const playSound = vi.spyOn(AudioManager.Instance, 'playSound').mockClear();
    const ended: number[] = [];
    const { tools, makeUpTools } = make;
    for (const task of Object.keys(tools).map(Number)) {
      TaskData.Instance.cTaskID = task;
      make.ShowTool();
      events.once('OnTaskBtnCLick', () => ended.push(task));
      make.tempCb!();
      game.step(12);
    }
    for (const task of Object.keys(makeUpTools).map(Number)) {
      events.emit('ChangePersonDress', task, 3);
      make.ShowTaskAnim(task, () => ended.push(task));
      game.step(12);
    }
    expect(ended).toEqual([...Object.keys(tools), ...Object.keys(makeUpTools)].map(Number));
    const goingOn = playSound.mock.calls.flatMap(([name, isGoingOn]) => (isGoingOn ? name : []));
    expect(goingOn.filter((name) => !isLoop(name))).toEqual([]);
  },
);

test('a tool whose finger the phone has taken away lies in its place again', () => {
  const { make } = closeUp2();
  director.run(node('scene', {}, make.node));
  make.node.opacity = 255;
  TaskData.Instance.cTaskID = 14;
  make.ShowTool();
  game.step(0.5);
  const tool = make.funNode.find('hairshampoo')!;
  const place = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];
  const [rest, finger] = [place(tool), { id: 1, ...tool.toWorld({ x: 0, y: 0 }) }];
  touches.start([finger]);
  touches.move([{ ...finger, x: finger.x + 60 }]);
  expect(place(tool)).not.toEqual(rest);
  touches.cancel([1]);
  expect(place(tool)).toEqual(rest);
});

test('a tool works that a quick finger has brought to her head and let go within one frame', () => {
  const { make } = closeUp2();
  director.run(node('scene', {}, make.node));
  make.node.opacity = 255;
  TaskData.Instance.cTaskID = 14;
  make.ShowTool();
  game.step(0.5);
  const tool = make.funNode.find('hairshampoo')!;
  drag(tool.toWorld(), make.headPosNode.toWorld());
  expect(tool.getComponent(DragItem)!.canDrag).toBe(false);
});
