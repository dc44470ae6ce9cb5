import { Container, Graphics } from 'pixi.js';
import type { Point } from './geometry';
import type { Node } from './Node';
import { Renderer } from './Renderer';

/** How round the corners of a hole are. */
const RADIUS = 18;

/**
 * Covers the node's area in the node's colour and takes every touch there, except in the holes: what lies under them
 * is seen and touched. A hole is where one of the given nodes stands. The cover is there while the first of them is
 * active, so that hiding this node ends it.
 */
export class DimHoles extends Renderer {
  holes: Node[] = [];
  #drawn = '';

  override onLoad() {
    this.node.blocksTouches = true;
    this.node.touchArea = (point) => this.isShown && this.node.contains(point) && !this.isInHole(point);
  }

  update() {
    if (this.describe() !== this.#drawn) this.redraw();
  }

  protected override draw() {
    this.#drawn = this.describe();
    if (!this.isShown) return this.show(undefined);
    const { width, height, anchorX, anchorY } = this.node;
    const cover = new Graphics().rect(-anchorX * width, (anchorY - 1) * height, width, height).fill(0xffffff);
    const openings = new Graphics();
    for (const hole of this.holes) {
      const { left, bottom, right, top } = this.areaOf(hole);
      if (right > left && top > bottom) openings.roundRect(left, -top, right - left, top - bottom, RADIUS);
    }
    cover.setMask({ mask: openings.fill(0xffffff), inverse: true });
    const view = new Container({ children: [cover, openings] });
    this.show(view);
  }

  private get isShown() {
    return this.enabled && !!this.holes[0]?.isLive;
  }

  private isInHole({ x, y }: Point) {
    return this.holes.some((hole) => {
      const { left, bottom, right, top } = this.areaOf(hole);
      return x > left && x < right && y > bottom && y < top;
    });
  }

  /** A hole's edges in this node's space. */
  private areaOf(hole: Node) {
    const [x, y] = [-hole.anchorX * hole.width, -hole.anchorY * hole.height];
    const low = this.node.toLocal(hole.toWorld({ x, y }));
    const high = this.node.toLocal(hole.toWorld({ x: x + hole.width, y: y + hole.height }));
    return { left: low.x, bottom: low.y, right: high.x, top: high.y };
  }

  private describe() {
    if (!this.isShown) return '';
    const places = this.holes.map((hole) => Object.values(this.areaOf(hole)));
    return places.join();
  }
}
