import { Component, type Ease, type Node, Sprite, tween, type Values } from '../../engine';

/** A thing of a final show's set. It waits until the set comes alive. */
export class ShowProp extends Component {
  /** How it stands in the end. */
  to: Values<Node> = {};
  after = 0;
  seconds = 0.5;
  ease: Ease = 'linear';
  /** The picture that it is from then on. */
  becomes?: string;
  /** Then it swings so far and back. */
  sways?: { by: Values<Node>; seconds: number };

  wake() {
    this.node.active = true;
    tween(this.node)
      .wait(this.after)
      .to(this.seconds, this.to, this.ease)
      .call(() => this.arrive())
      .start();
  }

  private arrive() {
    const { node, becomes, sways } = this;
    if (becomes) {
      node.getComponent(Sprite)!.picture = becomes;
      node.colour = 0xffffff;
    }
    if (!sways) return;
    const { by, seconds } = sways;
    const back = Object.fromEntries(Object.entries(by).map(([key, value]) => [key, -value]));
    tween(node)
      .forever(tween(node).by(seconds, by, 'sineInOut').by(seconds, back, 'sineInOut'))
      .start();
  }
}
