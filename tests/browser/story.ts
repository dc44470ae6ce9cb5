import { ResourceManager } from '../../src/common/ResourceManager';
import { director, events, Sprite, touches } from '../../src/engine';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { tasksOf } from '../../src/game/chapter/chapterTasks';
import { choiceTasks, storeChoices } from '../../src/game/chapter/choices';
import { IconMgr } from '../../src/game/chapter/IconMgr';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { InputPageUI } from '../../src/game/UI/InputPageUI';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { PortraitSprite } from '../../src/game/UI/portraits';
import { DragItem } from '../../src/tools/DragItem';
import { canPress, shownButtons } from '../play/buttons';
import { drag, tap } from '../press';
import { pass, passUntil } from './pages';

export { draw, enter } from './pages';

/*
 * Runs in the browser, beside the game: plays a chapter's tasks with the player's own touches, and stops at the moments
 * that are worth a picture.
 */

/** Pages between two chapters, at most. */
const MOST_PAGES = 8;
const WAYS_ON = ['getBtn', 'yesBtn', 'nextBtn', 'closeBtn'];

const ui = () => director.find('Canvas/UI')!.getComponent(ChapterUI)!;

let film: AsyncGenerator<string> | undefined;

/** What the player likes: one option, or several digits of which each next task takes the next one: a mix. */
const likedFor = (task: number, option: number) => Number(`${option}`[task % `${option}`.length]);

/** Makes the player somebody who has done so many tasks of a chapter, and all before it. */
export function reach(chapter: number, done: number, option = 1) {
  const set = (key: string, value: unknown) => localStorage.setItem(key, JSON.stringify(value));
  set('StoryID', chapter);
  set('ShowOwed', 0);
  set('ChoiceOwed', []);
  GoldData.Instance.SetGoldNum(5000);
  GoldData.Instance.SetDiamondNum(500);
  for (let each = 1; each <= chapter; each++)
    set(`FinishStoryTask${each}`, each < chapter ? tasksOf(each) : tasksOf(each).slice(0, done));
  for (const owner of ['Dress', 'House'] as const) {
    const chosen = choiceTasks(chapter, owner).filter((task) => task <= done);
    storeChoices(chapter, owner, Object.fromEntries(chosen.map((task) => [task, likedFor(task, option)])));
  }
  (TaskData as unknown as { instance?: unknown }).instance = undefined;
}

/**
 * Comes to a chapter of which so many tasks are done, and plays from there to the door of another one, or to where the
 * story ends for now.
 */
export async function begin(chapter: number, done: number, option: number, until = chapter + 1) {
  if (done >= tasksOf(chapter).length) throw new Error(`Chapter ${chapter} has only ${tasksOf(chapter).length} tasks`);
  await comeTo(chapter, done, option);
  film = playUntil(until, option);
}

/** Comes to a chapter of which only the final show is left. */
export const comeToEnd = (chapter: number, option: number) => comeTo(chapter, tasksOf(chapter).length - 1, option);

/** Comes to a chapter of which so many tasks are done. */
export async function comeTo(chapter: number, done: number, option = 1) {
  reach(chapter, done, option);
  ResourceManager.Instance.loadScene(`story${chapter}`);
  await passUntil(() => director.scene!.name === `story${chapter}`);
}

/** Comes to the scene in which a finished chapter's choices are made anew. */
export async function comeBack(chapter: number) {
  reach(chapter + 1, 0);
  ResourceManager.Instance.loadScene(`story${chapter}choose`);
  await passUntil(() => director.scene!.name === `story${chapter}choose`);
  pass(0.1);
}

/** Goes to the merge game and opens the task list there. Tells the portrait that hangs on it. */
export async function faceInMergeGame() {
  pass(1);
  ui().GameBtnClick();
  await passUntil(() => director.scene!.name === 'combieGame');
  const face = PageMgr.Instance.ShowTaskPage(false)!.findComponent(PortraitSprite)!.node.getComponent(Sprite)!;
  // Only what was photographed has no name.
  await passUntil(() => face.frame?.name === '', 5);
  pass(1);
  return localStorage.getItem('PicturePerson1');
}

/** Plays on to the next moment and tells what it shows; nothing after the chapter's last one. */
export async function next() {
  const { value, done } = await film!.next();
  return done ? undefined : value;
}

async function* playUntil(chapter: number, option: number): AsyncGenerator<string> {
  const tasks = TaskData.Instance;
  while (tasks.cStoryID < chapter && tasks.cStoryID <= tasks.MaxLevel) {
    yield* play(option);
    yield* goOn();
  }
}

async function* play(option: number): AsyncGenerator<string> {
  const chapter = TaskData.Instance.cStoryID;
  for (let moment = 1; moment <= 8 && TaskData.Instance.GetTaskID() === 1; moment++) {
    pass(0.65, 0.05);
    yield `entrance-${moment}`;
  }
  for (let waited = 0; !ui().taskBtn.isLive && waited < 40; waited++) {
    pass(0.5);
    yield* talk('opening');
    const nameBox = ui().node.findComponent(InputPageUI);
    if (!nameBox) continue;
    yield 'opening-name';
    nameBox.ConfirmBtnClick();
  }
  for (let task = TaskData.Instance.GetTaskID(); task && TaskData.Instance.cStoryID === chapter; ) {
    yield* playTask(task, option);
    task = TaskData.Instance.GetTaskID();
  }
  for (let part = 1; part <= 14; part++) {
    pass(1);
    yield `show-${part}`;
  }
}

/** After the final show: takes the gift, looks at likes and ranking, and goes through the next chapter's door. */
async function* goOn(): AsyncGenerator<string> {
  const tasks = TaskData.Instance;
  const isThere = () =>
    tasks.cStoryID > tasks.MaxLevel
      ? ui().taskBtn.isLive && !PageMgr.Instance.topPage
      : director.scene!.name === `story${tasks.cStoryID}`;
  for (let page = 1; !isThere(); ) {
    if (page > MOST_PAGES) throw new Error('The way to the next chapter does not end');
    await passUntil(() => isThere() || !!wayOn(), 30);
    const button = wayOn();
    if (!button) continue;
    pass(1);
    yield `passage-${page++}`;
    tap(button);
    pass(0.5);
  }
  pass(0.8);
  yield 'passage-door';
}

/** The button that leads on from the page on top. */
function wayOn() {
  const buttons = shownButtons(director.scene!).filter(({ name }) => WAYS_ON.includes(name));
  return buttons.findLast(canPress);
}

async function* playTask(task: number, option: number): AsyncGenerator<string> {
  const { gameCon } = ui();
  CombieGameData.Instance.setStarCount(20);
  closeBoxes();
  ui().TaskBtnClick();
  pass(0.6);
  PageMgr.Instance.taskPageNode!.active = false;
  events.emit('onTaskPageBeginTask', task);
  pass(0.8);
  yield `${task}-pay`;
  tap(director.scene!.findComponent(IconMgr)!.beginBtn);
  const toolOnTable = () =>
    gameCon.makeNode.funNode.children.find((node) => node.isLive && node.getComponent(DragItem)?.canDrag);
  const isAsked = () => ui().chooseNode || toolOnTable() || gameCon.taskClickNode.isLive || ui().taskBtn.isLive;
  pass(3);
  // The last task is the final show.
  if (TaskData.Instance.cStoryID !== gameCon.def.chapter) return;
  for (let waited = 0; !isAsked() && waited < 10; waited++) {
    yield* talk(`${task}-before`);
    pass(1);
  }
  closeBoxes();
  const [panel, tool] = [ui().chooseNode, toolOnTable()];
  if (panel) {
    pass(0.6);
    panel.slots[likedFor(task, option) - 1].toggle.click();
    pass(0.5);
    if (!panel.confirmBtn.active) panel.slots[0].toggle.click();
    pass(0.5);
    yield `${task}-choose`;
    ui().ChooseConfirmBtnClick();
  } else if (tool) {
    yield `${task}-tool`;
    const [from, to] = [tool, gameCon.makeNode.headPosNode].map((node) => [{ id: 0, ...node.toWorld() }]);
    touches.start(from);
    touches.move(to);
    // The tool works while the finger still holds it.
    pass(0.2);
    touches.end(to);
  } else if (gameCon.taskClickNode.isLive) {
    yield `${task}-tap`;
    tap(gameCon.taskClickNode);
  }
  for (let waited = 0; !ui().taskBtn.isLive; waited++) {
    if (waited > 40) throw new Error(`Task ${task} does not end`);
    pass(1);
    if (waited === 1) yield `${task}-done`;
    yield* talk(`${task}-after`);
    closeBoxes();
  }
  pass(1);
  yield `${task}-end`;
}

/** Takes the rewards that have come up, and gifts once they have opened; closes the letters. */
function closeBoxes() {
  const button = () => {
    const letters = director.find('Canvas/UI/letterPage');
    const names = letters ? ['returnBtn'] : ['closeBtn', 'changeClose', 'getBtn'];
    return [...(letters ?? ui().node).walk()].findLast(
      (node) => names.includes(node.name) && node.isLive && node.scale,
    );
  };
  for (let count = 0; count < 20; count++) {
    const shown = button();
    if (shown) tap(shown);
    else if (!ui().node.find('giftPage')) return;
    pass(1);
  }
}

/** Listens to everything that people say. */
async function* talk(name: string): AsyncGenerator<string> {
  for (let line = 1; PageMgr.Instance.talkPageNode?.isLive; line++) {
    closeBoxes();
    pass(0.8);
    if (!PageMgr.Instance.talkPageNode?.isLive) return;
    yield `${name}-${line}`;
    drag({ x: 0, y: 0 });
    pass(0.3);
  }
}
