import { GUESTS, PARTY } from '../../../art/story7/roomLayout';
import { assign, clamp, screen } from '../../engine';
import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { RemouldType } from '../chapter/RemouldType';
import { HouseDrag } from '../common/HouseDrag';
import { TaskData } from '../DataMgr/TaskData';
import { story7 } from './def';
import { AMONG_FRIENDS } from './room';
import type { Story7House } from './Story7House';
import { steps } from './steps';

/** How high the task and merge buttons reach, with some street over them. */
const ABOVE_BUTTONS = 250;
/** Her friends and the shop are seen together. */
const FAR = 0.8;

/** Runs chapter 7, the last one. */
export class Story7Game extends ChapterGame {
  declare houseDress: Story7House;

  get def() {
    return story7;
  }

  /** When everything is done, she is glad to see us again. */
  override InitGame() {
    super.InitGame();
    if (!this.isOver) return;
    this.houseDress.celebrate();
    this.houseDress.welcomeGuests();
    assign(this.houseDress.modelNode.node, AMONG_FRIENDS);
    this.houseDress.modelNode.PlayAnimByNameOnce('5happy');
  }

  private get isOver() {
    return !TaskData.Instance.GetTaskID() && !TaskData.Instance.isShowOwed;
  }

  /** In the end: her shop, and the friends before it, who stand above the buttons. */
  protected override get rest() {
    if (!this.isOver) return super.rest;
    const reach = this.houseNode.getComponent(HouseDrag)!.reachAt(FAR);
    const y = ABOVE_BUTTONS - screen.size.height / 2 - GUESTS.kevin.foot * FAR;
    return { x: -PARTY * FAR, y: clamp(y, -reach, reach), scale: FAR };
  }

  override ShowHouse() {
    const isOpen = this.cmouldType === RemouldType.House;
    super.ShowHouse();
    if (!isOpen && this.isOver) assign(this.houseNode, this.rest);
  }

  protected playStep(task: number, part: keyof Step<Story7Game>) {
    play<Story7Game>(this, steps[task]?.[part] ?? []);
  }
}
