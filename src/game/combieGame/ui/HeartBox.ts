import { Component, type Label, type Node, stopTweens, tween } from '../../../engine';

const HIDDEN = 110;

/** Comes out of the screen's edge to take hearts for the grid puzzle. */
export class HeartBox extends Component {
  icon!: Node;
  txt!: Label;
  /** The player's level in the puzzle. */
  level!: Label;

  /** Waits for the hearts that fly here, then tells how many they are. */
  showHeartBox(delay: number, amount: number) {
    const { icon, txt } = this;
    const sign = txt.node;
    stopTweens(icon);
    stopTweens(sign);
    sign.scale = 0;
    tween(icon)
      .to(0.2, { x: 0 }, 'quadInOut')
      .wait(delay)
      .call(() => {
        txt.text = `+${amount}`;
        tween(sign).to(0.2, { scale: 1.2 }).to(0.1, { scale: 1 }).start();
      })
      .wait(0.8)
      .to(0.2, { x: HIDDEN }, 'quadInOut')
      .call(() => {
        sign.scale = 0;
      })
      .start();
  }
}
