import { ChapterChoose } from '../chapter/ChapterChoose';
import { story4 } from './def';

/** Chapter 4's scene for choosing anew. */
export class Story4Choose extends ChapterChoose {
  get def() {
    return story4;
  }
}
