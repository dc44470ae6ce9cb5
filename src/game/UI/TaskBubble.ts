import { Component, type Node, type Point, tween } from '../../engine';

/** From the tip that touches its thing to the bubble's middle. */
const MIDDLE = 76;
/** Half a side of the bubble, and half its diagonal: the corners are round. */
const HALF = { side: 54, diagonal: 66 };
/** From the bubble's middle to the tail's tip. */
export const TAIL = 74;
/** So much farther it points to a thing that is not just below. */
const FAR = { way: 40, more: 20 };

/** The bubble of a task's icon: floats over the task's thing, or waits elsewhere and points there. */
export class TaskBubble extends Component {
  /** Turns around the bubble's middle; at rest it points down. */
  tail!: Node;
  private height = 0;
  /** From the thing to where the bubble waits for it. */
  private way: Point = { x: 0, y: 0 };

  /** From when it is first shown: most task icons of a chapter never are in one visit. */
  start() {
    const bob = tween<TaskBubble>(this).to(0.7, { lift: 8 }, 'sineInOut').to(0.7, { lift: 0 }, 'sineInOut');
    tween<TaskBubble>(this).forever(bob).start();
  }

  get lift() {
    return this.height;
  }
  set lift(lift: number) {
    this.node.y += lift - this.height;
    this.height = lift;
  }

  /** Where the task's thing is, among the icons. */
  get thing(): Point {
    const { node, way, height } = this;
    return { x: node.x - way.x, y: node.y - way.y - height };
  }

  /** Moves to a place; its own is that of the thing. */
  waitAt(place: Point) {
    const { thing, height, tail } = this;
    this.way = { x: place.x - thing.x, y: place.y - thing.y };
    this.node.setPosition(place.x, place.y + height);
    const [right, up] = [-this.way.x, -this.way.y - MIDDLE];
    const length = Math.hypot(right, up) || 1;
    const edge = Math.min((HALF.side * length) / Math.max(Math.abs(right), Math.abs(up), 1), HALF.diagonal);
    const isFar = Math.hypot(this.way.x, this.way.y) > FAR.way;
    tail.angle = (Math.atan2(up, right) * 180) / Math.PI + 90;
    tail.scaleY = (TAIL + edge - HALF.side + (isFar ? FAR.more : 0)) / TAIL;
  }
}
