import { ChapterChoose } from '../chapter/ChapterChoose';
import { story2 } from './def';

/** Chapter 2's scene for choosing anew. */
export class Story2Choose extends ChapterChoose {
  get def() {
    return story2;
  }
}
