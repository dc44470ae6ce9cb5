import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

/** The editor's loft. */
export class Story2House extends ChapterHouse {
  get def() {
    return room;
  }
}
