import type { Finger } from './Finger';
import type { Node } from './Node';

export type TouchEventName = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

/** What a listener of a touch event gets. */
export class NodeTouchEvent {
  /** The node whose listeners are being called. */
  node: Node;
  /** No further node hears this event. */
  isStopped = false;
  /** Not even the other listeners of this node hear it. */
  isStoppedAtOnce = false;

  constructor(
    readonly name: TouchEventName,
    /** The finger that did something. */
    readonly finger: Finger,
    /** The node that was touched. */
    readonly target: Node,
    private readonly down: ReadonlyMap<number, Finger>,
  ) {
    this.node = target;
  }

  /** All fingers that are now down on this node or its children, in the order in which they came down. */
  get fingers() {
    return [...this.down.values()].filter((finger) => finger.path.includes(this.node));
  }

  stop() {
    this.isStopped = true;
  }

  stopAtOnce() {
    this.isStopped = true;
    this.isStoppedAtOnce = true;
  }
}
