import type { Point } from './geometry';
import type { Node } from './Node';

/** A finger on the screen, or the mouse with its button down. Its place is a point of the scene. */
export class Finger implements Point {
  /** Where it was at the event before. */
  previous: Point;
  /** Where it came down. */
  readonly start: Point;
  /**
   * Set by whoever drags something: the release then always ends the touch, wherever it happens, and no scroll
   * view takes the finger away.
   */
  isKept = false;
  /** @internal The touched node and its parents. */
  path: Node[] = [];
  /** @internal Nodes on the way that were already following another finger. */
  readonly busy = new Set<Node>();

  constructor(
    readonly id: number,
    public x: number,
    public y: number,
  ) {
    this.start = { x, y };
    this.previous = this.start;
  }

  /** @internal */
  moveTo({ x, y }: Point) {
    this.previous = { x: this.x, y: this.y };
    this.x = x;
    this.y = y;
  }
}
