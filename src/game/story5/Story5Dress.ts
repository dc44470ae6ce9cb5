import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

const HAIRCUT = 45;

/** The doctor of chapter 5. Until his haircut he does everything half asleep. */
export class Story5Dress extends ChapterDress {
  get def() {
    return person;
  }

  PlayAnim(name: string, isLooping = false, onDone?: () => void) {
    const weary = `weary_${name}`;
    const isWeary = !this.dressData[HAIRCUT] && weary in (this.bodySK.data?.animations ?? {});
    super.PlayAnim(isWeary ? weary : name, isLooping, onDone);
  }
}
