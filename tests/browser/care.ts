import { ResourceManager } from '../../src/common/ResourceManager';
import { bundles, director, events, touches } from '../../src/engine';
import { ChapterGame } from '../../src/game/chapter/ChapterGame';
import type { ChapterMake } from '../../src/game/chapter/ChapterMake';
import { RemouldType } from '../../src/game/chapter/RemouldType';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { canvasScene } from '../../src/scenes/canvas';
import { ground } from '../../src/scenes/chapter/views';
import { DragItem } from '../../src/tools/DragItem';
import { pass, passUntil } from './pages';
import { reach } from './story';

export { draw, enter } from './pages';

/*
 * Runs in the browser, beside the game: lets the tools of a chapter's close-up work, in the chapter's scene or, as long
 * as there is none, in front of the mirror alone.
 */

/** The head of a player who has just paid for a task. */
async function closeUpOf(chapter: number): Promise<ChapterMake> {
  const scene = `story${chapter}`;
  if (ResourceManager.Instance.hasScene(scene)) {
    ResourceManager.Instance.loadScene(scene);
    await passUntil(() => director.scene!.name === scene);
    pass(0.5);
    const game = director.scene!.findComponent(ChapterGame as never) as unknown as ChapterGame;
    game.changeNode(RemouldType.MakeUP);
    events.emit('onShowTaskBtn', false);
    events.emit('onHideIcon', false);
    return game.makeNode;
  }
  bundles.load(scene);
  await passUntil(() => bundles.isLoaded(scene));
  const { closeUp } = await import(`../../src/scenes/story${chapter}/closeUp.ts`);
  const { make }: { make: ChapterMake } = closeUp();
  const wall = ground('makeBG', 'studio_mirror');
  wall.active = true;
  director.run(canvasScene(scene, [wall, make.node], []));
  make.node.opacity = 255;
  pass(0.1);
  make.RefreshPerson();
  return make;
}

let isAtWork = false;

/** Lets a task's tool begin: the player brings it to her head, or has just chosen an option. */
export async function begin(chapter: number, task: number, option: number) {
  reach(chapter, task - 1);
  const make = await closeUpOf(chapter);
  TaskData.Instance.cTaskID = task;
  isAtWork = true;
  const done = () => {
    isAtWork = false;
  };
  make.ShowTool();
  pass(0.5);
  const tool = make.funNode.children.find((node) => node.isLive && node.getComponent(DragItem));
  if (tool) {
    events.once('OnTaskBtnCLick', done);
    const [from, to] = [tool, make.headPosNode].map((node) => node.toWorld());
    touches.start([{ id: 0, ...from }]);
    touches.move([{ id: 0, ...to }]);
    pass(0.1);
    touches.end([{ id: 0, ...to }]);
  } else {
    events.emit('ChangePersonDress', task, option);
    make.ShowTaskAnim(task, done);
  }
}

/** Goes on; false once the tool has done its work. */
export function goOn(seconds: number) {
  pass(seconds);
  return isAtWork;
}
