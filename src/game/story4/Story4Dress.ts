import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The project assistant of chapter 4. */
export class Story4Dress extends ChapterDress {
  get def() {
    return person;
  }
}
