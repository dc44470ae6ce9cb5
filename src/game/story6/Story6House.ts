import { AudioManager } from '../../common/AudioManager';
import { type Node, tween } from '../../engine';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { room } from './room';

const WASHSTAND = 37;
const REPAIR = 38;

/** The home of the model, in two storeys. */
export class Story6House extends ChapterHouse {
  get def() {
    return room;
  }

  /** Behind the washstand a pipe leaks until it is repaired; it stays in the wall until this is painted. */
  override ChangeHouse(task: number, option = 0, isAnimated = false) {
    if (task === REPAIR) return this.repair(isAnimated);
    super.ChangeHouse(task, option, isAnimated);
    if (task === WASHSTAND) this.leak.opacity = 255;
  }

  private get leak(): Node {
    return this.part('pipe/part');
  }

  private repair(isAnimated: boolean) {
    const dry = () => {
      this.leak.opacity = 0;
    };
    if (!isAnimated) return dry();
    this.PlayWrench(() => {
      dry();
      AudioManager.Instance.playSound('remove');
      this.smokeOn(this.part('pipe'));
    });
  }

  /** The wrench is swung where it lies, then on the leaking pipe. */
  PlayWrench(onDone?: () => void) {
    const wrench = this.part('gj1');
    const swing = tween(wrench).to(0.25, { angle: -20 }, 'sineInOut').to(0.25, { angle: 20 }, 'sineInOut');
    const { x, y } = this.part('pipe');
    wrench.active = true;
    tween(wrench)
      .repeat(2, swing)
      .to(0.5, { x, y }, 'quadInOut')
      .repeat(2, swing)
      .call(() => {
        wrench.active = false;
        onDone?.();
      })
      .start();
  }
}
