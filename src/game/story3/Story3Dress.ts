import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

const BAG = 72;
const READING = 'reading';

/** The voice actress of chapter 3. */
export class Story3Dress extends ChapterDress {
  /** Her two answers to a new bag come in turn. */
  bagAnimNum = 0;

  get def() {
    return person;
  }

  /** For reading she puts her bag away and takes the book; she doesn't stop before its end. */
  override PlayAnim(name: string, isLooping = false, onDone?: () => void) {
    if (name === READING) {
      this.put({ body: { bag_1: '', blower: 's3_book' } }, 0);
      this.idle = READING;
    }
    super.PlayAnim(name, isLooping, onDone);
  }

  override ChangeDress(task: number, option = 0, playAnim = true) {
    super.ChangeDress(task, option, playAnim);
    if (task !== BAG || !playAnim) return;
    this.PlayAnimByNameOnce(this.bagAnimNum ? '7_huan' : 't_2hallo');
    this.bagAnimNum = 1 - this.bagAnimNum;
  }
}
