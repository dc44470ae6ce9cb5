import { distance, type NodeTouchEvent, touches } from '../engine';
import { Dragger } from './Dragger';

/** A finger that travels less than this taps what lies on the node. */
const TAP_TRAVEL = 20;

/** Pans a large node with one finger, and reports how two fingers spread. Other listeners see the same touches. */
export class DragFun extends Dragger {
  canDrag = true;
  touchEndCb?: () => void;
  dragCb?: () => void;
  /** Gets the change of the distance between two fingers. */
  twoFingerDragCb?: (change: number) => void;
  /** Between two fingers at their last move; 0 while there are not two. */
  private spread = 0;

  onLoad() {
    this.node.severalFingers = true;
    const { events } = this.node;
    events.on('capture:touchmove', this.takeOver, this);
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchEnd, this);
  }

  private onTouchStart(event: NodeTouchEvent) {
    if (!this.canDrag) return;
    this.spread = 0;
    if (event.fingers.length === 1) this.raise();
  }

  /** A drag may begin on a button that lies on the node. */
  private takeOver(event: NodeTouchEvent) {
    const { finger, target } = event;
    if (!this.canDrag || target === this.node || finger.isKept) return;
    if (distance(finger.start, finger) >= TAP_TRAVEL) touches.takeOver(event);
  }

  private onTouchMove({ finger, fingers }: NodeTouchEvent) {
    if (!this.canDrag) return;
    if (fingers.length === 2) this.followSpread(distance(fingers[0], fingers[1]));
    else if (fingers.length === 1) this.pan(finger.x - finger.previous.x, finger.y - finger.previous.y);
  }

  private onTouchEnd() {
    this.spread = 0;
    if (this.canDrag) this.touchEndCb?.();
  }

  private pan(x: number, y: number) {
    const { movingNode, xMove, yMove } = this;
    if (xMove) movingNode.x = this.limitedX(movingNode.x + x);
    if (yMove) movingNode.y = this.limitedY(movingNode.y + y);
    if (xMove || yMove) this.dragCb?.();
  }

  private followSpread(spread: number) {
    const before = this.spread;
    this.spread = spread;
    if (before) this.twoFingerDragCb?.(spread - before);
  }
}
