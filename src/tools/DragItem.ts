import type { Node, NodeTouchEvent, Point } from '../engine';
import { Dragger } from './Dragger';

type Callback = (node: Node) => void;

/** Where a drag began, in the space of the moving node's parent. */
interface Press {
  finger: number;
  node: Point;
  touch: Point;
}

/** Lets the player pick up a small node. What a release means is up to its owner. */
export class DragItem extends Dragger {
  canDrag = false;
  /** Added to the place under the finger, also at a limit. */
  offset: Point = { x: 0, y: 0 };
  private press?: Press;
  private touchCb?: Callback;
  private dragCb?: Callback;
  private touchEndCb?: Callback;

  onLoad() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
  }

  setTouchCb(callback: Callback) {
    this.touchCb = callback;
  }

  setDragCb(callback: Callback) {
    this.dragCb = callback;
  }

  setTouchEndCb(callback: Callback) {
    this.touchEndCb = callback;
  }

  private onTouchStart(event: NodeTouchEvent) {
    if (!this.canDrag) return;
    event.stopAtOnce();
    this.press = this.pressOf(event);
    this.raise();
    this.touchCb?.(this.node);
  }

  private onTouchMove(event: NodeTouchEvent) {
    if (!this.canDrag) return;
    event.stopAtOnce();
    // Dragging may have been switched on while the finger was already down.
    if (this.press?.finger !== event.finger.id) this.press = this.pressOf(event);
    const { node, touch } = this.press;
    const { movingNode, offset, xMove, yMove } = this;
    const now = this.placeOf(event);
    if (xMove) movingNode.x = this.limitedX(node.x + now.x - touch.x) + offset.x;
    if (yMove) movingNode.y = this.limitedY(node.y + now.y - touch.y) + offset.y;
    if (xMove || yMove) this.dragCb?.(this.node);
  }

  private onTouchEnd() {
    this.press = undefined;
    if (this.canDrag) this.touchEndCb?.(this.node);
  }

  private pressOf(event: NodeTouchEvent): Press {
    event.finger.isKept = true;
    const { x, y } = this.movingNode;
    return { finger: event.finger.id, node: { x, y }, touch: this.placeOf(event) };
  }

  private placeOf({ finger }: NodeTouchEvent): Point {
    return this.movingNode.parent?.toLocal(finger) ?? finger;
  }
}
