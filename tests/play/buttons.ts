import { Button, director, type Node, screen } from '../../src/engine';
import { nodeAt } from '../../src/engine/hitTest';

/** Buttons that are switched on, under any node. */
export function shownButtons(node: Node): Node[] {
  if (!node.active || !node.opacity) return [];
  const own = node.getComponent(Button)?.interactable ? [node] : [];
  return [...own, ...node.children.flatMap(shownButtons)];
}

const middleOf = (node: Node) =>
  node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });

/** Whether a finger on the middle of the node reaches it. */
export function canPress(node: Node) {
  const middle = middleOf(node);
  const { width, height } = screen.size;
  if (Math.abs(middle.x) > width / 2 || Math.abs(middle.y) > height / 2) return false;
  for (let hit = nodeAt(director.scene!, middle) ?? null; hit; hit = hit.parent) if (hit === node) return true;
  return false;
}
