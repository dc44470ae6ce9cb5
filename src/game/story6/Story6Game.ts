import { DOWNSTAIRS, UPSTAIRS } from '../../../art/story6/roomLayout';
import { AudioManager } from '../../common/AudioManager';
import { type Node, tween } from '../../engine';
import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { TaskData } from '../DataMgr/TaskData';
import { story6 } from './def';
import { steps } from './steps';

/** After this task she can look at herself. */
const CLEAR_SKIN = 35;
/** So much of her the glass gives back. */
const PALE = 165;
/** Between its new floor and walls and the outfit. */
const CINEMA = { first: 53, last: 64 };

/** Runs chapter 6. */
export class Story6Game extends ChapterGame {
  /** The back of the mirror before which she is cared for. */
  mirrorBack!: Node;
  /** What the mirror shows once it is turned. */
  reflection!: Node;

  get def() {
    return story6;
  }

  override onLoad() {
    super.onLoad();
    this.mirrorBack.active = !TaskData.Instance.isPlayed(CLEAR_SKIN);
  }

  override InitGame() {
    this.stand(TaskData.Instance.GetTaskID());
    super.InitGame();
  }

  override OnBeginTask(task: number) {
    this.stand(task);
    super.OnBeginTask(task);
  }

  /** She is where her home is being made, and sees it. */
  private stand(task: number) {
    const isUpstairs = task >= CINEMA.first && task <= CINEMA.last;
    this.houseDress.moveTo(isUpstairs ? UPSTAIRS : DOWNSTAIRS);
  }

  protected playStep(task: number, part: keyof Step<Story6Game>) {
    play<Story6Game>(this, steps[task]?.[part] ?? []);
  }

  reflect(isShown: boolean) {
    tween(this.reflection)
      .to(0.5, { opacity: isShown ? PALE : 0 })
      .start();
  }

  turnMirror(onDone: () => void) {
    tween(this.mirrorBack)
      .wait(0.5)
      .to(0.7, { scaleX: 0 }, 'quadIn')
      .call(() => {
        AudioManager.Instance.playSound('success2');
        this.PlayPart(2, this.makeNode.headPosNode);
      })
      .wait(1.1)
      .call(onDone)
      .start();
  }
}
