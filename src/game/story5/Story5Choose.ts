import { ChapterChoose } from '../chapter/ChapterChoose';
import { story5 } from './def';

/** Chapter 5's scene for choosing anew. */
export class Story5Choose extends ChapterChoose {
  get def() {
    return story5;
  }
}
