import { Graphics } from 'pixi.js';
import type { Point } from './geometry';
import { Renderer } from './Renderer';

/** Shows of its node and the children only what has been painted, or with `isInverted` all but that. */
export class PaintedMask extends Renderer {
  #isInverted = false;

  get isInverted() {
    return this.#isInverted;
  }
  set isInverted(isInverted: boolean) {
    this.#isInverted = isInverted;
    this.redraw();
  }

  addCircle({ x, y }: Point, radius: number) {
    this.#paint.circle(x, -y, radius).fill(0xffffff);
  }

  /** With round ends. */
  addLine(from: Point, to: Point, width: number) {
    const stroke = { width, color: 0xffffff, cap: 'round', join: 'round' } as const;
    this.#paint.moveTo(from.x, -from.y).lineTo(to.x, -to.y).stroke(stroke);
  }

  /** All of the node's area. */
  paintAll() {
    const { width, height, anchorX, anchorY } = this.node;
    this.#paint.rect(-anchorX * width, (anchorY - 1) * height, width, height).fill(0xffffff);
  }

  clear() {
    this.#paint.clear();
  }

  get #paint() {
    if (!this.view) this.redraw();
    return this.view as Graphics;
  }

  protected override draw() {
    if (!this.view) this.show(new Graphics());
    this.node.container.setMask({ mask: this.view!, inverse: this.#isInverted });
  }
}
