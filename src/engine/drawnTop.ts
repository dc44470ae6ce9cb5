import { type Bounds, type BoundsData, type Container, Matrix, Mesh, Sprite } from 'pixi.js';
import type { Node } from './Node';

/** How high in a node's space that reaches which can be seen of it. The empty edges of pictures don't count. */
export const drawnTop = ({ container }: Node) => Math.max(...container.children.map((child) => topOf(child, IN_PLACE)));

const IN_PLACE = new Matrix();

function topOf(view: Container, parent: Matrix): number {
  if (!view.visible || !view.renderable || !view.alpha) return Number.NEGATIVE_INFINITY;
  view.updateLocalTransform();
  const place = parent.clone().append(view.localTransform);
  const own = view instanceof Sprite ? view.visualBounds : view instanceof Mesh ? view.bounds : undefined;
  const tops = view.children.map((child) => topOf(child, place));
  return Math.max(...tops, own ? topOfArea(own, place) : Number.NEGATIVE_INFINITY);
}

function topOfArea({ minX, maxX, minY, maxY }: Bounds | BoundsData, { b, d, ty }: Matrix) {
  return -(Math.min(b * minX, b * maxX) + Math.min(d * minY, d * maxY) + ty);
}
