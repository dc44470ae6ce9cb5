import { type Node, type Point, touches } from '../src/engine';

const at = ({ x, y }: Point) => [{ id: 0, x, y }];

/** Taps the middle of a node, as a finger would: whatever lies above it gets the touch. */
export function tap(node: Node) {
  const { anchorX, anchorY, width, height } = node;
  const middle = node.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height });
  touches.start(at(middle));
  touches.end(at(middle));
}

/** Moves a finger through the points, from the first touch to the release. */
export function drag(...points: Point[]) {
  touches.start(at(points[0]));
  for (const point of points.slice(1)) touches.move(at(point));
  touches.end(at(points.at(-1)!));
}
