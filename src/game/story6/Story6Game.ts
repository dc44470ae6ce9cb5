import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { story6 } from './def';
import { steps } from './steps';

/** Runs chapter 6. */
export class Story6Game extends ChapterGame {
  get def() {
    return story6;
  }

  protected playStep(task: number, part: keyof Step<Story6Game>) {
    play<Story6Game>(this, steps[task]?.[part] ?? []);
  }
}
