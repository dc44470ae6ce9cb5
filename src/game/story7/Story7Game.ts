import { GUESTS } from '../../../art/story7/roomLayout';
import { assign, screen } from '../../engine';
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

  get def() {
    return story7;
  }

  /** When everything is done, she is glad to see us again. */
  override InitGame() {
    super.InitGame();
    const task = TaskData.Instance.GetTaskID();
    if (task || TaskData.Instance.isShowOwed) return;
    this.rest();
    this.houseDress.celebrate();
    this.houseDress.welcomeGuests();
    assign(this.houseDress.modelNode.node, AT_HOME);
    this.houseDress.modelNode.PlayAnimByNameOnce('5happy');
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
