import { Button, director, type Node, screen } from '../../src/engine';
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

/** Whether a finger on the middle of the node reaches it. */
export function canPress(node: Node) {
  const middle = spanOf(node);
  const { width, height } = screen.size;
  if (Math.abs(middle.x) > width / 2 || Math.abs(middle.y) > height / 2) return false;
  for (let hit = nodeAt(director.scene!, middle) ?? null; hit; hit = hit.parent) if (hit === node) return true;
  return false;
}
