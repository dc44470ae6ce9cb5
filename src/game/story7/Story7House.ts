import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

/** The flower shop, with her bedroom on top. */
export class Story7House extends ChapterHouse {
  get def() {
    return room;
  }
}
