import { ChapterChoose } from '../chapter/ChapterChoose';
import { story7 } from './def';

/** Chapter 7's scene for choosing anew. */
export class Story7Choose extends ChapterChoose {
  get def() {
    return story7;
  }
}
