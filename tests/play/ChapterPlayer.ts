import { ResourceManager } from '../../src/common/ResourceManager';
import { director, type Node, touches } from '../../src/engine';
import type { ChapterGame } from '../../src/game/chapter/ChapterGame';
import { ChapterUI } from '../../src/game/chapter/ChapterUI';
import { tasksOf } from '../../src/game/chapter/chapterTasks';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { PageMgr } from '../../src/game/UI/PageMgr';
import { DragItem } from '../../src/tools/DragItem';
import { Tools } from '../../src/tools/Tools';
import { drag, tap } from '../press';
import { canPress, shownButtons } from './buttons';
import type { WholeGame } from './WholeGame';

/** How eagerly buttons are pressed: what leads on comes first, but the player has whims. */
const APPEAL: [name: RegExp, weight: number][] = [
  [/^(confirmBtn|beginBtn|taskBtn)$/, 6],
  [/^closeBtn$/, 1.5],
  [/^\d+$/, 1],
  [/^(houseBtn|modelBtn|returnBtn)$/, 0.6],
  [/./, 0.08],
];

const DEAREST_TASK = 10;

/** Plays a scene beside the chapters, and tells what was wrong there. */
export type Visit = (scene: string) => Promise<string | undefined>;

/** Plays a chapter with touches alone: what lies under something else cannot be pressed. */
export class ChapterPlayer {
  /** What was done last. */
  readonly log: string[] = [];
  /** Buttons that the player looks out for, each as "page/button", and presses once as soon as they can be pressed. */
  readonly wishes = new Set<string>();

  constructor(
    private readonly game: WholeGame,
    private readonly chapter: number,
    private readonly visit?: Visit,
  ) {}

  /** A player who has finished the chapters before it enters the chapter. */
  async begin() {
    const { store } = this.game;
    store.texts.clear();
    store.setItem('data_showOpen', '1');
    store.setItem('StoryID', `${this.chapter}`);
    for (let earlier = 1; earlier < this.chapter; earlier++)
      store.setItem(`FinishStoryTask${earlier}`, JSON.stringify(tasksOf(earlier)));
    await this.reload();
  }

  /** The door of the next chapter; after the last one the player stays, once everything is said. */
  get isDone() {
    const { cStoryID, MaxLevel } = TaskData.Instance;
    if (cStoryID !== this.chapter + 1) return false;
    if (cStoryID <= MaxLevel) return director.scene?.name === `story${cStoryID}`;
    const ui = director.scene?.find('Canvas/UI')?.getComponent(ChapterUI);
    return !!ui?.taskBtn.isLive && !PageMgr.Instance.topPage;
  }

  /** Does one thing, and tells what was wrong in a scene that was visited. */
  async act(): Promise<string | undefined> {
    const { game } = this;
    // Between paying for a task and its end the game has most to remember.
    if (game.random() < (TaskData.Instance.stepOwed() ? 0.04 : 0.004)) await this.reload();
    else this.doSomething();
    game.step(0.2 + game.random() * 1.5);
    const { CurrScene } = ResourceManager.Instance;
    if (director.scene!.name !== CurrScene) await game.arrive();
    if (CurrScene === TaskData.Instance.GetSceneName() || CurrScene === `story${this.chapter}`) return undefined;
    // Other scenes have players of their own.
    const problem = await this.visit?.(CurrScene);
    ResourceManager.Instance.loadScene(TaskData.Instance.GetSceneName());
    await game.arrive();
    return problem;
  }

  private async reload() {
    this.log.push('reload');
    await this.game.reopen(() => TaskData.Instance.GetSceneName());
  }

  private doSomething() {
    const scene = director.scene!;
    if (scene.find('advert')) return this.watch();
    const ui = scene.find('Canvas/UI')?.getComponent(ChapterUI);
    if (!ui || ui.node.find('lockNode')) return;
    if (PageMgr.Instance.talkPageNode?.isLive) return drag({ x: 0, y: 0 });
    const { makeNode, taskClickNode } = ui.gameCon;
    if (this.visit && !ui.chooseNode && this.lacksStars && canPress(ui.gameBtn)) return this.press(ui.gameBtn);
    // The merge game has a bot of its own.
    if (!this.visit && CombieGameData.Instance.getStarCount() < DEAREST_TASK)
      CombieGameData.Instance.setStarCount(DEAREST_TASK);
    const tool = makeNode.funNode.children.find((node) => node.isLive && node.getComponent(DragItem)?.canDrag);
    if (tool && canPress(tool)) return this.use(tool, ui.gameCon);
    if (taskClickNode.isLive && canPress(taskClickNode)) return this.press(taskClickNode);
    const wished = this.wishes.size && shownButtons(scene).find((node) => this.wishFor(node) && canPress(node));
    if (wished) {
      this.wishes.delete(this.wishFor(wished)!);
      return this.press(wished);
    }
    for (const buttons = shownButtons(scene); buttons.length; ) {
      const weights = buttons.map(({ name }) => APPEAL.find(([pattern]) => pattern.test(name))![1]);
      const [button] = buttons.splice(Tools.randomFromProperty(weights), 1);
      if (canPress(button)) return this.press(button);
    }
  }

  private wishFor(button: Node) {
    return [...this.wishes].find((wish) => {
      const [page, name] = wish.split('/');
      let around = button.name === name ? button.parent : null;
      while (around && around.name !== page) around = around.parent;
      return !!around;
    });
  }

  /** The next task costs more than the player has. */
  get lacksStars() {
    const tasks = TaskData.Instance;
    const task = tasks.GetTaskID();
    return task > 0 && CombieGameData.Instance.getStarCount() < tasks.GetTaskInfo(task).price;
  }

  /** Brings the tool to her face, or lets it go on the way. */
  private use(tool: Node, { makeNode }: ChapterGame) {
    this.log.push(tool.name);
    const from = tool.toWorld();
    const face = makeNode.headPosNode.toWorld();
    const end = this.game.random() < 0.7 ? face : { x: from.x + 60, y: from.y + 30 };
    touches.start([{ id: 0, ...from }]);
    touches.move([{ id: 0, ...end }]);
    this.game.step(0.1);
    touches.end([{ id: 0, ...end }]);
  }

  /** Sees an advert to its end, or closes it before. */
  private watch() {
    if (this.game.random() < 0.5) return this.game.step(6);
    const close = shownButtons(director.scene!).find((node) => node.name === 'closeBtn' && canPress(node));
    if (close) this.press(close);
  }

  private press(node: Node) {
    this.log.push(node.name);
    tap(node);
  }
}
