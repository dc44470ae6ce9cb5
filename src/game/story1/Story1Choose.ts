import { ChapterChoose } from '../chapter/ChapterChoose';
import { story1 } from './def';

/** Chapter 1's scene for choosing anew. */
export class Story1Choose extends ChapterChoose {
  get def() {
    return story1;
  }
}
