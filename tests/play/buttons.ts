import { Button, director, type Node, type Point, type Size, screen } from '../../src/engine';
import { nodeAt } from '../../src/engine/hitTest';

/** Buttons that are switched on, under any node. */
export function shownButtons(node: Node): Node[] {
  if (!node.active || !node.opacity) return [];
  const own = node.getComponent(Button)?.interactable ? [node] : [];
  return [...own, ...node.children.flatMap(shownButtons)];
}

/** A node's area in the scene. */
export function spanOf(node: Node) {
  const [low, high] = [0, 1].map((end) =>
    node.toWorld({ x: (end - node.anchorX) * node.width, y: (end - node.anchorY) * node.height }),
  );
  return { x: (low.x + high.x) / 2, y: (low.y + high.y) / 2, width: high.x - low.x, height: high.y - low.y };
}

/** The area of somebody who stands with her chest on a node, without the outermost hair. */
export function figureOn(chest: Node) {
  const [foot, hair] = [chest.toWorld({ x: -60, y: -690 }), chest.toWorld({ x: 60, y: 350 })];
  return { x: (foot.x + hair.x) / 2, y: (foot.y + hair.y) / 2, width: hair.x - foot.x, height: hair.y - foot.y };
}

/** Whether the screen's edge leaves all of an area. */
export function isWhole(area: Point & Size) {
  const { width, height } = screen.size;
  return Math.abs(area.x) + area.width / 2 <= width / 2 && Math.abs(area.y) + area.height / 2 <= height / 2;
}

/** Whether a finger on the middle of the node reaches it. */
export function canPress(node: Node) {
  const middle = spanOf(node);
  const { width, height } = screen.size;
  if (Math.abs(middle.x) > width / 2 || Math.abs(middle.y) > height / 2) return false;
  for (let hit = nodeAt(director.scene!, middle) ?? null; hit; hit = hit.parent) if (hit === node) return true;
  return false;
}
