import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

/** The voice actress's garden. */
export class Story3House extends ChapterHouse {
  get def() {
    return room;
  }
}
