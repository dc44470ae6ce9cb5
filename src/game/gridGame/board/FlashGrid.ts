import { Component, Sprite, stopTweens, tween } from '../../../engine';

/** Where a block is all white. */
const BRIGHTEST = 0.8;

/** Lights up a block. */
export class FlashGrid extends Component {
  private rate = 1;
  private picture?: Sprite;

  /** How far the light has come: at 0 and at 1 the block shows its own colours. It is struck from 1 on, and wakes from 0 on. */
  get Rate() {
    return this.rate;
  }
  set Rate(rate: number) {
    this.rate = rate;
    this.picture ??= this.getComponent(Sprite)!;
    this.picture.flash = Math.min(rate / BRIGHTEST, (1 - rate) / (1 - BRIGHTEST));
  }

  flash(duration: number, from = 1, to = 0.1) {
    stopTweens(this);
    this.Rate = from;
    tween<FlashGrid>(this).to(duration, { Rate: to }, 'quadOut').start();
  }
}
