import { Graphics } from 'pixi.js';
import type { Point } from './geometry';
import { Renderer } from './Renderer';

interface Look {
  kind: 'rect' | 'ellipse' | 'polygon';
  radius: number;
  points: Point[];
}

/** Fills the node's area, or a polygon, with the node's colour: for dims, grounds and simple marks. */
export class Shape extends Renderer {
  #look: Look = { kind: 'rect', radius: 0, points: [] };

  get kind() {
    return this.#look.kind;
  }
  set kind(kind: Look['kind']) {
    this.#change({ kind });
  }
  /** Of a rectangle's corners. */
  get radius() {
    return this.#look.radius;
  }
  set radius(radius: number) {
    this.#change({ radius });
  }
  /** Corners of a polygon, in the node's space. */
  get points() {
    return this.#look.points;
  }
  set points(points: Point[]) {
    this.#change({ points });
  }

  override copyLook(original: this) {
    this.#change(original.#look);
  }

  protected override draw() {
    const view = this.view instanceof Graphics ? this.view : new Graphics();
    view.clear();
    const { kind, radius, points } = this.#look;
    const { width, height, anchorX, anchorY } = this.node;
    const [left, top] = [-anchorX * width, (anchorY - 1) * height];
    if (kind === 'polygon') view.poly(points.flatMap(({ x, y }) => [x, -y]));
    else if (kind === 'ellipse') view.ellipse(left + width / 2, top + height / 2, width / 2, height / 2);
    else view.roundRect(left, top, width, height, radius);
    view.fill(0xffffff);
    this.show(view);
  }

  #change(look: Partial<Look>) {
    Object.assign(this.#look, look);
    this.redraw();
  }
}
