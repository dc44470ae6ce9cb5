import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The model of chapter 6. */
export class Story6Dress extends ChapterDress {
  get def() {
    return person;
  }
}
