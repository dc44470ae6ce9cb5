import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { story5 } from './def';
import { steps } from './steps';

/** Runs chapter 5. */
export class Story5Game extends ChapterGame {
  get def() {
    return story5;
  }

  protected playStep(task: number, part: keyof Step<Story5Game>) {
    play<Story5Game>(this, steps[task]?.[part] ?? []);
  }
}
