import { Component } from './Component';
import { colliders, overlap } from './colliders';
import type { Point } from './geometry';

/**
 * A box that meets those of other groups. When two begin to touch, the listeners of both nodes hear 'contact' with
 * the other collider. Boxes that are inactive, disabled or transparent meet nothing.
 */
export class BoxCollider extends Component {
  /** Boxes of one group pass through each other. */
  group = '';
  /** The box's middle, in the node's space. */
  x = 0;
  y = 0;
  /** Without a size of its own the box covers the node's area. */
  width = 0;
  height = 0;

  onLoad() {
    colliders.add(this);
  }

  onDestroy() {
    colliders.remove(this);
  }

  get canMeet() {
    return this.enabled && this.node.isLive && this.node.isSeen;
  }

  /** Whether the boxes touch at this moment, also before the frame finds out. */
  isTouching(other: BoxCollider) {
    return this.canMeet && other.canMeet && overlap(this.corners, other.corners);
  }

  /** The corners in the scene, one after the other around the box. */
  get corners(): Point[] {
    const { node } = this;
    const hasSize = this.width > 0 && this.height > 0;
    const [width, height] = hasSize ? [this.width, this.height] : [node.width, node.height];
    const left = hasSize ? this.x - width / 2 : -node.anchorX * width;
    const bottom = hasSize ? this.y - height / 2 : -node.anchorY * height;
    const right = left + width;
    const top = bottom + height;
    return [
      { x: left, y: bottom },
      { x: right, y: bottom },
      { x: right, y: top },
      { x: left, y: top },
    ].map((corner) => node.toWorld(corner));
  }
}
