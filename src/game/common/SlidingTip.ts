import { Component, type Label, stopTweens, tween } from '../../engine';

/** A line of help that slides in from above. */
export class SlidingTip extends Component {
  txt!: Label;
  /** Where it stands out of sight. */
  restY = 0;
  /** The board's upper edge, on which it comes to stand unless it is told another place. */
  boxTop = 0;
  private isShown = false;
  /** How far above that edge it stands. */
  private rise = 0;

  setTipBox(isShown: boolean, text = '', y = this.boxTop + this.node.height / 2 - 5) {
    if (text) this.txt.text = text;
    this.isShown = isShown;
    this.rise = y - this.boxTop;
    stopTweens(this.node);
    // Nobody has seen where it was.
    if (!this.node.opacity) this.node.y = this.place;
    tween(this.node).to(0.3, { y: this.place }, 'quadInOut').start();
  }

  /** The board has another place, on a screen of this height. */
  adapt(boxTop: number, height: number) {
    this.boxTop = boxTop;
    this.restY = height / 2 + this.node.height;
    stopTweens(this.node);
    this.node.y = this.place;
  }

  private get place() {
    return this.isShown ? this.boxTop + this.rise : this.restY;
  }
}
