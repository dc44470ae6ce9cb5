import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { story4 } from './def';
import { steps } from './steps';

/** Runs chapter 4. */
export class Story4Game extends ChapterGame {
  get def() {
    return story4;
  }

  protected playStep(task: number, part: keyof Step<Story4Game>) {
    play<Story4Game>(this, steps[task]?.[part] ?? []);
  }
}
