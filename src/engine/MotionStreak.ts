import { findFrame } from './bundles';
import type { Point } from './geometry';
import { ShapedView } from './pictureViews';
import { Renderer } from './Renderer';

/** The tail of a thing that flies: a picture that is stretched along the way the node has come. */
export class MotionStreak extends Renderer {
  picture = '';
  /** Width at the node; the end is pointed. */
  width = 30;
  /** Seconds after which the tail has caught up. */
  life = 0.3;

  /** Where the node was, in its parent's space; the latest first. */
  #way: (Point & { age: number })[] = [];

  /** Forgets the way up to here, as when the node is put somewhere else. */
  reset() {
    this.#way = [];
  }

  override update(seconds: number) {
    for (const point of this.#way) point.age += seconds;
    this.#way = this.#way.filter((point) => point.age < this.life);
    this.#way.unshift({ x: this.node.x, y: this.node.y, age: 0 });
    this.redraw();
  }

  protected override draw() {
    const frame = findFrame(this.picture);
    if (!frame || this.#way.length < 2) return this.show(undefined);
    const view = this.view instanceof ShapedView ? this.view : new ShapedView();
    view.texture = frame.drawnTexture;
    view.setShape(this.#ribbon());
    this.show(view);
  }

  #ribbon() {
    const points = this.#way.map((point) => this.node.fromParent(point));
    const shape = { positions: [] as number[], uvs: [] as number[], indices: [] as number[] };
    points.forEach((point, i) => {
      const [ahead, behind] = [points[Math.max(i - 1, 0)], points[Math.min(i + 1, points.length - 1)]];
      const length = Math.hypot(ahead.x - behind.x, ahead.y - behind.y) || 1;
      const rest = 1 - this.#way[i].age / this.life;
      const half = (this.width / 2) * rest;
      const [x, y] = [((ahead.y - behind.y) / length) * half, (-(ahead.x - behind.x) / length) * half];
      shape.positions.push(point.x + x, -(point.y + y), point.x - x, -(point.y - y));
      shape.uvs.push(rest, 0, rest, 1);
      const at = i * 2;
      if (i) shape.indices.push(at - 2, at - 1, at, at - 1, at + 1, at);
    });
    return shape;
  }
}
