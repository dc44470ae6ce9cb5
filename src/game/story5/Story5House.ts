import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

/** The doctor's flat. */
export class Story5House extends ChapterHouse {
  get def() {
    return room;
  }
}
