import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

/** The attic. */
export class Story4House extends ChapterHouse {
  get def() {
    return room;
  }
}
