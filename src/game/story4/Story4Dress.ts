import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

const DOZING = '4q';

/** The project assistant of chapter 4. */
export class Story4Dress extends ChapterDress {
  private isDozing = false;

  get def() {
    return person;
  }

  /** She falls asleep on her feet, and opens her eyes as soon as something happens. */
  override PlayAnim(name: string, isLooping = false, onDone?: () => void) {
    super.PlayAnim(name, isLooping, onDone);
    if (name === DOZING) this.CloseEye();
    else if (this.isDozing) this.OpenEye();
    this.isDozing = name === DOZING;
  }
}
