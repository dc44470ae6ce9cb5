import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Label, type Node, stopTweens, tween } from '../../engine';

interface DayState {
  isGot: boolean;
  /** Can be had now. */
  isNext: boolean;
  /** Was taken today. */
  isToday: boolean;
}

/** A day of the sign-in: the shutters rattle when something waits behind them, and fly open when it is taken. */
export class DayWindow extends Component {
  check!: Node;
  /** Shines behind the window. */
  tip!: Node;
  /** All that moves. */
  frame!: Node;
  // How the window looks: shut, just opened, and lived in since.
  closed!: Node;
  today!: Node;
  lit!: Node;
  amount!: Label;
  /** Of its prize. */
  picture = '';
  private wasGot?: boolean;

  show({ isGot, isNext, isToday }: DayState) {
    this.check.active = isGot;
    this.tip.active = isNext;
    this.closed.active = !isGot;
    this.today.active = isToday;
    this.lit.active = isGot && !isToday;
    stopTweens(this.frame);
    this.frame.angle = 0;
    if (isNext) this.rattle();
    if (isGot && this.wasGot === false) this.flyOpen();
    this.wasGot = isGot;
  }

  /** What it has paid in the end. */
  tell(amount: number) {
    this.amount.text = this.amount.text.replace(/\d+/, `${amount}`);
  }

  private rattle() {
    const { frame } = this;
    const shake = tween(frame).wait(1.1);
    for (const angle of [3, -3, 2.4, -2, 1, 0]) shake.to(0.06, { angle });
    tween(frame).forever(shake).start();
  }

  private flyOpen() {
    const { check, frame, node, today } = this;
    today.scaleX = 0.55;
    tween(today).to(0.45, { scaleX: 1 }, 'backOut').start();
    frame.scale = 0.9;
    tween(frame).to(0.14, { scale: 1.16 }, 'quadOut').to(0.3, { scale: 1 }, 'backOut').start();
    check.scale = 0;
    tween(check).wait(0.5).to(0.3, { scale: 1 }, 'backOut').start();
    const burst = ResourceManager.Instance.getPrefab('part6')?.();
    if (burst) node.add(burst);
  }
}
