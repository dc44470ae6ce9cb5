import { Component, clamp, type Node } from '../engine';

/** What the components have in common that make a node follow the finger. */
export abstract class Dragger extends Component {
  /** The node that moves, if it is not the own one. */
  target?: Node;
  /** Drawn above its siblings from the first touch on. */
  topSibling = false;
  xMove = true;
  yMove = true;
  xLimit = false;
  /** Least and greatest x. */
  xLimitVal: [number, number] = [0, 0];
  yLimit = false;
  yLimitVal: [number, number] = [0, 0];

  protected get movingNode() {
    return this.target ?? this.node;
  }

  protected raise() {
    if (this.topSibling) this.movingNode.toTop();
  }

  protected limitedX(x: number) {
    return this.xLimit ? clamp(x, ...this.xLimitVal) : x;
  }

  protected limitedY(y: number) {
    return this.yLimit ? clamp(y, ...this.yLimitVal) : y;
  }
}
