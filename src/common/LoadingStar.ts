import { Component, stopTweens, tween } from '../engine';

/** Lets its node blink. */
export class LoadingStar extends Component {
  /** Seconds of one half of a blink. */
  blingTime = 0.5;

  start() {
    const { node, blingTime } = this;
    tween(node)
      .forever(tween(node).to(blingTime, { opacity: 0 }).to(blingTime, { opacity: 255 }))
      .start();
  }

  onDestroy() {
    stopTweens(this.node);
  }
}
