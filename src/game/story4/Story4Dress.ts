import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

const DOZING = '4q';
/** Her first new piece of clothing. */
const TOP = 53;

/** The project assistant of chapter 4. */
export class Story4Dress extends ChapterDress {
  private isDozing = false;
  /** Until she wears something new, her arms hang as they do in the office. */
  private isAtWork = true;

  get def() {
    return person;
  }

  override InitPerson() {
    super.InitPerson();
    this.isAtWork = true;
  }

  override RefreshDress() {
    super.RefreshDress();
    if (!this.isStop && !this.isDozing) this.PlayAnim(this.idle, true);
  }

  override ChangeDress(task: number, option = 0, playAnim = true) {
    if (task === TOP) this.isAtWork = false;
    super.ChangeDress(task, option, playAnim);
  }

  /** She falls asleep on her feet, and opens her eyes as soon as something happens. */
  override PlayAnim(name: string, isLooping = false, onDone?: () => void) {
    const atWork = `office_${name}`;
    const isKnown = atWork in (this.bodySK.data?.animations ?? {});
    super.PlayAnim(this.isAtWork && isKnown ? atWork : name, isLooping, onDone);
    if (name === DOZING) this.CloseEye();
    else if (this.isDozing) this.OpenEye();
    this.isDozing = name === DOZING;
  }
}
