import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The florist of chapter 7. */
export class Story7Dress extends ChapterDress {
  get def() {
    return person;
  }
}
