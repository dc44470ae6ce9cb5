import { GUESTS } from '../../../art/story7/roomLayout';
import { assign, type Node, screen, tween } from '../../engine';
import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { HouseDrag } from '../common/HouseDrag';
import { TaskData } from '../DataMgr/TaskData';
import { story7 } from './def';
import { AT_HOME } from './room';
import type { Story7House } from './Story7House';
import { steps } from './steps';

/** How high the task and merge buttons reach, with some street over them. */
const ABOVE_BUTTONS = 250;

/** Runs chapter 7, the last one. */
export class Story7Game extends ChapterGame {
  declare houseDress: Story7House;
  /** The studio's plastic plant, and what her can gives it. */
  plant!: Node;
  water!: Node;

  get def() {
    return story7;
  }

  /** When everything is done, she is glad to see us again. */
  override InitGame() {
    super.InitGame();
    const task = TaskData.Instance.GetTaskID();
    this.plant.active = task === 1;
    if (task) return;
    this.rest();
    this.houseDress.celebrate();
    this.houseDress.welcomeGuests();
    assign(this.houseDress.modelNode.node, AT_HOME);
    this.houseDress.modelNode.PlayAnimByNameOnce('5happy');
  }

  protected override playIntro() {
    super.playIntro();
    const { water } = this;
    tween(this.node)
      .wait(0.5)
      .call(() => {
        water.active = true;
      })
      .wait(0.5)
      .call(() => water.destroy())
      .start();
  }

  /** The plant makes room for what comes now. */
  override endOfOpening() {
    super.endOfOpening();
    const { plant } = this;
    tween(plant)
      .to(0.4, { opacity: 0 })
      .call(() => plant.destroy())
      .start();
  }

  /** Her shop, and the friends before it: they stand above the buttons. */
  override rest() {
    const drag = this.houseNode.getComponent(HouseDrag)!;
    drag.CurrScale = 0.8;
    drag.Position = { x: 0, y: ABOVE_BUTTONS - screen.size.height / 2 - GUESTS.kevin.foot * drag.CurrScale };
  }

  protected playStep(task: number, part: keyof Step<Story7Game>) {
    play<Story7Game>(this, steps[task]?.[part] ?? []);
  }
}
