import { ChapterChoose } from '../chapter/ChapterChoose';
import { story6 } from './def';

/** Chapter 6's scene for choosing anew. */
export class Story6Choose extends ChapterChoose {
  get def() {
    return story6;
  }
}
