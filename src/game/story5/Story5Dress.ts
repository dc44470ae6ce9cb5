import { SpineTool } from '../../tools/SpineTool';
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
    if (this.isStop) return;
    if (!this.isNodding) super.start();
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
    const isKnown = ({ data }: { data?: { animations: object } }) => weary in (data?.animations ?? {});
    super.PlayAnim(this.isWeary && isKnown(this.bodySK) ? weary : name, isLooping, onDone);
    if (this.isNodding) SpineTool.playAnim(this.headSK, isKnown(this.headSK) ? weary : 'None', isLooping);
  }

  /** His eyes fall shut with his movements. Before the mirror he keeps awake and blinks like everybody. */
  private get isNodding() {
    return this.isWeary && this.idle === person.idle;
  }

  /** The night shift is over, or the final show looks back at it. */
  private turn(isWeary: boolean) {
    if (this.isWeary === isWeary) return;
    const wasNodding = this.isNodding;
    this.isWeary = isWeary;
    if (this.isStop) return;
    if (wasNodding) super.start();
    this.PlayAnim(this.idle, true);
  }
}
