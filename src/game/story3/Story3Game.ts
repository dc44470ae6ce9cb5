import { play } from '../chapter/acts';
import { ChapterGame, type Step } from '../chapter/ChapterGame';
import { story3 } from './def';
import type { Story3House } from './Story3House';
import { steps } from './steps';

/** Runs chapter 3. */
export class Story3Game extends ChapterGame {
  declare houseDress: Story3House;

  get def() {
    return story3;
  }

  protected playStep(task: number, part: keyof Step<Story3Game>) {
    play<Story3Game>(this, steps[task]?.[part] ?? []);
  }
}
