import { Component } from './Component';
import type { Node } from './Node';
import { SCREEN_RESIZED, screen } from './screen';

/**
 * Holds the node at a distance from edges of its parent, or of another node. Two opposite edges stretch it. A node
 * directly under the scene's root holds to the screen. It is applied when the node loads, when the visible part of the
 * screen changes, and on `apply`.
 */
export class Stretch extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Whose edges count, if not the parent's. */
  to?: Node;

  onLoad() {
    this.listen(SCREEN_RESIZED, this.refit);
    this.apply();
  }

  apply() {
    const { node, left, right, top, bottom } = this;
    const edge = this.edges();
    const [scaleX, scaleY] = [Math.abs(node.scaleX) || 1, Math.abs(node.scaleY) || 1];
    if (left !== undefined && right !== undefined) node.width = (edge.right - right - edge.left - left) / scaleX;
    if (bottom !== undefined && top !== undefined) node.height = (edge.top - top - edge.bottom - bottom) / scaleY;
    const [width, height] = [node.width * scaleX, node.height * scaleY];
    if (left !== undefined) node.x = edge.left + left + node.anchorX * width;
    else if (right !== undefined) node.x = edge.right - right - (1 - node.anchorX) * width;
    if (bottom !== undefined) node.y = edge.bottom + bottom + node.anchorY * height;
    else if (top !== undefined) node.y = edge.top - top - (1 - node.anchorY) * height;
  }

  /** Parents go first: a node that came from another scene hears of a new size before they do. */
  private refit() {
    let { parent } = this.node;
    while (parent && !parent.getComponent(Stretch)) parent = parent.parent;
    parent?.getComponent(Stretch)?.refit();
    this.apply();
  }

  /** The edges in the parent's space. */
  private edges() {
    const { parent } = this.node;
    const area = this.to ?? parent;
    if (!area?.parent) {
      const { width, height } = screen.size;
      return { left: -width / 2, right: width / 2, bottom: -height / 2, top: height / 2 };
    }
    const left = -area.anchorX * area.width;
    const bottom = -area.anchorY * area.height;
    const corners = [
      { x: left, y: bottom },
      { x: left + area.width, y: bottom + area.height },
    ];
    const [low, high] = area === parent ? corners : corners.map((corner) => parent!.toLocal(area.toWorld(corner)));
    return { left: low.x, right: high.x, bottom: low.y, top: high.y };
  }
}
