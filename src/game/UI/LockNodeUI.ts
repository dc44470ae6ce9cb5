import { Component, tween } from '../../engine';

/** Ends its own node, which blocks all touches, after a time. */
export class LockNodeUI extends Component {
  ShowPage(seconds = 1.5, callback?: () => void) {
    tween(this.node)
      .wait(seconds)
      .call(() => {
        this.node.destroy();
        callback?.();
      })
      .start();
  }
}
