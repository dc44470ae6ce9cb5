import { ChapterChoose } from '../chapter/ChapterChoose';
import { story3 } from './def';

/** Chapter 3's scene for choosing anew. */
export class Story3Choose extends ChapterChoose {
  get def() {
    return story3;
  }
}
