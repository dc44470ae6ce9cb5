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
  /** It only darkens, and takes no touches. */
  isShade = false;
  // One for each hole. Private to the language, so that a copy of the node makes its own.
  #openings: Opening[] = [];

  override onLoad() {
    if (this.isShade) return;
    this.node.blocksTouches = true;
    this.node.touchArea = (point) => this.isShown && this.node.contains(point) && !this.isInHole(point);
  }

  update() {
    if (this.isShown !== !!this.view) this.redraw();
    else this.follow();
  }

  protected override draw() {
    if (!this.isShown) return this.show(undefined);
    const { width, height, anchorX, anchorY } = this.node;
    const cover = new Graphics().rect(-anchorX * width, (anchorY - 1) * height, width, height).fill(0xffffff);
    this.#openings = this.holes.map(() => new Opening());
    const openings = new Container({ children: this.#openings });
    cover.setMask({ mask: openings, inverse: true });
    this.show(new Container({ children: [cover, openings] }));
    this.follow();
  }

  /** The openings go with their holes; nothing is drawn anew for that. */
  private follow() {
    if (!this.isShown) return;
    this.#openings.forEach((opening, i) => {
      const { left, bottom, right, top } = this.areaOf(this.holes[i]);
      opening.position.set(left, -top);
      opening.resize(right - left, top - bottom);
    });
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
}

/** So far a drawn opening is stretched: nobody sees it in its corners. */
const STRETCH = 0.3;

class Opening extends Graphics {
  #drawn = { width: 0, height: 0 };

  /** Holes that breathe are stretched; it is drawn anew only for another size. */
  resize(width: number, height: number) {
    const { width: w, height: h } = this.#drawn;
    const isNear = w > 0 && h > 0 && Math.abs(width / w - 1) < STRETCH && Math.abs(height / h - 1) < STRETCH;
    if (isNear) return void this.scale.set(width / w, height / h);
    if (width === w && height === h) return;
    this.#drawn = { width, height };
    this.scale.set(1);
    this.clear();
    if (width > 0 && height > 0) this.roundRect(0, 0, width, height, RADIUS).fill(0xffffff);
  }
}
