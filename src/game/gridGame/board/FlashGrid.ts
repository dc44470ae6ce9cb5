import { Component, Sprite, stopTweens, tween } from '../../../engine';

/** Lights up a block. */
export class FlashGrid extends Component {
  private rate = 1;

  /** How much of the block's own colours is to be seen: 1 shows it as it is, 0 all white. */
  get Rate() {
    return this.rate;
  }
  set Rate(rate: number) {
    this.rate = rate;
    this.getComponent(Sprite)!.flash = 1 - rate;
  }

  flash(duration: number, from = 1, to = 0.1) {
    stopTweens(this);
    this.Rate = from;
    tween<FlashGrid>(this).to(duration, { Rate: to }, 'quadOut').start();
  }
}
