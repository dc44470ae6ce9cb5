import { Component } from './Component';
import type { Finger } from './Finger';
import type { Point } from './geometry';
import type { Node } from './Node';
import type { NodeTouchEvent } from './NodeTouchEvent';
import { touches } from './touches';
import { type Tween, tween } from './tween';

/** A finger that travels less than this along the list taps the item under it. */
const TAP_TRAVEL = 12;
/** How much of the finger's way the content goes beyond its ends. */
const END_GIVE = 0.4;
/** Share of its speed, or of its way back from beyond the end, that the content loses each second (exponential). */
const FRICTION = 3.5;
const SPRING = 12;
/** Below this speed, in units a second, the content stands still. */
const REST = 15;

type Axis = 'x' | 'y';

/**
 * Lets the finger and the wheel move `content`, a child of this node, within the node's area. Content smaller than the
 * area stands at its top left. While disabled, the content stays where the game puts it. Add a `Mask` to cut it off.
 */
export class ScrollView extends Component {
  content!: Node;
  vertical = true;
  horizontal = false;
  private finger?: Finger;
  private isDragging = false;
  private speed: Point = { x: 0, y: 0 };
  /** How far the content was dragged since the last frame. */
  private dragged: Point = { x: 0, y: 0 };
  private travel?: Tween<Node>;
  private rest = { x: 0, y: 0, changes: -1 };

  onLoad() {
    const { events } = this.node;
    events.on('capture:touchstart', this.onTouchStart, this);
    events.on('capture:touchmove', this.onTouchMove, this);
    events.on('capture:touchend', this.onTouchEnd, this);
    events.on('capture:touchcancel', this.onTouchEnd, this);
    events.on('wheel', this.onWheel, this);
  }

  /** Goes to a place of the content: 0 is its left or top, 1 its right or bottom. */
  scrollTo(place: Partial<Point>, seconds = 0) {
    this.halt();
    const { content } = this;
    const end = { x: content.x, y: content.y };
    if (place.x !== undefined) end.x = this.placeOn('x', place.x);
    if (place.y !== undefined) end.y = this.placeOn('y', place.y);
    if (seconds)
      this.travel = tween(content)
        .to(seconds, end, 'quadInOut')
        .call(() => this.halt())
        .start();
    else content.setPosition(end.x, end.y);
  }

  update(seconds: number) {
    if (this.travel || this.isAtRest()) return;
    for (const axis of this.axes) {
      if (this.isDragging) {
        if (seconds) this.speed[axis] = (this.speed[axis] + this.dragged[axis] / seconds) / 2;
        this.dragged[axis] = 0;
      } else this.glide(axis, seconds);
    }
  }

  /** Nothing has moved or changed its size since the content came to rest. */
  private isAtRest() {
    const { content, node, speed, rest } = this;
    const changes = content.contentChanges + node.contentChanges;
    const isSame = rest.x === content.x && rest.y === content.y && rest.changes === changes;
    if (!isSame) this.rest = { x: content.x, y: content.y, changes };
    return isSame && !this.isDragging && !speed.x && !speed.y;
  }

  private glide(axis: Axis, seconds: number) {
    const { content, speed } = this;
    const beyond = this.beyondEnd(axis);
    const drag = beyond ? SPRING : FRICTION;
    const kept = Math.exp(-drag * seconds);
    content[axis] += (speed[axis] * (1 - kept)) / drag;
    speed[axis] *= kept;
    if (Math.abs(speed[axis]) < REST) speed[axis] = 0;
    if (beyond) content[axis] -= Math.abs(beyond) < 0.5 ? beyond : beyond * (1 - kept);
  }

  private get axes(): Axis[] {
    return [...(this.horizontal ? ['x' as const] : []), ...(this.vertical ? ['y' as const] : [])];
  }

  /** Where the content stands when it shows its beginning (0), its end (1) or something between. */
  private placeOn(axis: Axis, part: number) {
    const { node, content } = this;
    if (axis === 'x') {
      const width = content.width * content.scaleX;
      const start = content.anchorX * width - node.anchorX * node.width;
      return start - part * Math.max(0, width - node.width);
    }
    const height = content.height * content.scaleY;
    const start = (1 - node.anchorY) * node.height - (1 - content.anchorY) * height;
    return start + part * Math.max(0, height - node.height);
  }

  private beyondEnd(axis: Axis) {
    const [low, high] = [this.placeOn(axis, 0), this.placeOn(axis, 1)].sort((a, b) => a - b);
    const place = this.content[axis];
    return place - Math.min(high, Math.max(low, place));
  }

  private halt() {
    this.travel?.stop();
    this.travel = undefined;
    this.speed = { x: 0, y: 0 };
  }

  private onTouchStart(event: NodeTouchEvent) {
    if (event.fingers.length > 1) return;
    const wasMoving = Math.hypot(this.speed.x, this.speed.y) > REST * 4;
    this.halt();
    this.finger = event.finger;
    this.isDragging = false;
    // The finger that stops a running list does not tap what happens to pass under it.
    if (wasMoving) this.take(event);
  }

  private onTouchMove(event: NodeTouchEvent) {
    const { finger } = event;
    if (finger !== this.finger) return;
    if (!this.isDragging) {
      if (finger.isKept || !this.isAlong(finger)) return;
      // A quick swipe on a slow phone may come as this one step.
      this.take(event);
    }
    event.stop();
    const [from, to] = [this.node.toLocal(finger.previous), this.node.toLocal(finger)];
    for (const axis of this.axes) {
      const way = (to[axis] - from[axis]) * (this.beyondEnd(axis) ? END_GIVE : 1);
      this.content[axis] += way;
      this.dragged[axis] += way;
    }
  }

  private onTouchEnd(event: NodeTouchEvent) {
    if (event.finger !== this.finger) return;
    if (this.isDragging) event.stop();
    this.finger = undefined;
    this.isDragging = false;
  }

  /** Whether the finger clearly goes a way in which there is something to see. */
  private isAlong(finger: Finger) {
    const way = { x: Math.abs(finger.x - finger.start.x), y: Math.abs(finger.y - finger.start.y) };
    return this.axes.some(
      (axis) =>
        way[axis] >= TAP_TRAVEL &&
        way[axis] >= way[axis === 'x' ? 'y' : 'x'] &&
        this.placeOn(axis, 0) !== this.placeOn(axis, 1),
    );
  }

  private take(event: NodeTouchEvent) {
    event.finger.isKept = true;
    event.stop();
    touches.takeOver(event);
    this.isDragging = true;
  }

  private onWheel(turn: Point) {
    this.travel?.stop();
    this.travel = undefined;
    // A speed that friction uses up after just the way that was turned.
    if (this.vertical) this.speed.y -= turn.y * FRICTION;
    else this.speed.x += (turn.y - turn.x) * FRICTION;
  }
}
