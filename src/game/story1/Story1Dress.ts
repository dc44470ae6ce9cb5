import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The heroine of chapter 1. */
export class Story1Dress extends ChapterDress {
  get def() {
    return person;
  }
}
