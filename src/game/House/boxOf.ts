import type { Node } from '../../engine';

/** The upright box around a node, in the scene. */
export function boxOf(node: Node) {
  const { anchorX, anchorY, width, height } = node;
  const corners = [0, 1].flatMap((right) =>
    [0, 1].map((top) => node.toWorld({ x: (right - anchorX) * width, y: (top - anchorY) * height })),
  );
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
