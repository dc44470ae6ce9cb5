import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

const HAIRCUT = 45;

/** The doctor of chapter 5. Until his haircut he does everything half asleep. */
export class Story5Dress extends ChapterDress {
  private isWeary = true;

  get def() {
    return person;
  }

  override start() {
    super.start();
    this.PlayAnim(this.idle, true);
  }

  override InitPerson() {
    super.InitPerson();
    this.turn(true);
  }

  override ChangeDress(task: number, option = 0, playAnim = true) {
    if (task === HAIRCUT) this.turn(false);
    super.ChangeDress(task, option, playAnim);
  }

  override PlayAnim(name: string, isLooping = false, onDone?: () => void) {
    const weary = `weary_${name}`;
    const isWeary = this.isWeary && weary in (this.bodySK.data?.animations ?? {});
    super.PlayAnim(isWeary ? weary : name, isLooping, onDone);
  }

  /** The night shift is over, or the final show looks back at it. */
  private turn(isWeary: boolean) {
    if (this.isWeary === isWeary) return;
    this.isWeary = isWeary;
    if (!this.isStop) this.PlayAnim(this.idle, true);
  }
}
