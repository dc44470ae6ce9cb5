import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { story2 } from './def';
import { steps } from './steps';

/** Runs chapter 2. */
export class Story2Game extends ChapterGame {
  get def() {
    return story2;
  }

  protected playStep(task: number, part: keyof Step<Story2Game>) {
    play<Story2Game>(this, steps[task]?.[part] ?? []);
  }
}
