import type { Point } from './geometry';
import type { Node } from './Node';

const TOUCHES = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
const HEARD = ['wheel', ...TOUCHES, ...TOUCHES.map((name) => `capture:${name}` as const)] as const;

/** The node drawn topmost at the point among those that take touches. */
export function nodeAt(scene: Node, point: Point): Node | undefined {
  return search(scene, point, true);
}

/** Whether the scene's point lies on the part of the node that can be touched, whatever may lie above it. */
export function isOver(node: Node, point: Point) {
  if (!covers(node, node.toLocal(point))) return false;
  for (let parent = node.parent; parent; parent = parent.parent)
    if (parent.clips && !parent.contains(parent.toLocal(point))) return false;
  return true;
}

function search(node: Node, point: Point, isParentShown: boolean): Node | undefined {
  if (!node.active || !node.scaleX || !node.scaleY) return undefined;
  const local = node.fromParent(point);
  const isShown = isParentShown && node.opacity > 0;
  if (!node.clips || node.contains(local)) {
    for (let i = node.children.length - 1; i >= 0; i--) {
      const hit = search(node.children[i], local, isShown);
      if (hit) return hit;
    }
  }
  const takes = node.blocksTouches || (isShown && HEARD.some((name) => node.events.has(name)));
  return takes && covers(node, local) ? node : undefined;
}

const covers = (node: Node, local: Point) => (node.touchArea ? node.touchArea(local) : node.contains(local));
