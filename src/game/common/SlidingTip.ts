import { Component, type Label, stopTweens, tween } from '../../engine';

/** A line of help that slides in from above. */
export class SlidingTip extends Component {
  txt!: Label;
  /** Where it stands out of sight. */
  restY = 0;
  /** The board's upper edge, on which it comes to stand unless it is told another place. */
  boxTop = 0;

  setTipBox(isShown: boolean, text = '', y = this.boxTop + this.node.height / 2 - 5) {
    if (text) this.txt.text = text;
    stopTweens(this.node);
    tween(this.node)
      .to(0.3, { y: isShown ? y : this.restY }, 'quadInOut')
      .start();
  }
}
