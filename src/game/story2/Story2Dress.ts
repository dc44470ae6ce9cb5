import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The editor of chapter 2. */
export class Story2Dress extends ChapterDress {
  get def() {
    return person;
  }
}
