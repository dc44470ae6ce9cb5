import { deep, type Eye, fill, linAt, pale } from '../kit';

/** The top and side of a body with any rounded front: its outline, pushed `depth` back. Draw the front over it. */
export function extrude(
  eye: Eye,
  front: string,
  depth: number,
  colour: string,
  [top, foot]: readonly [number, number],
): string {
  const paint = linAt(
    [
      [pale(colour, 0.32), 1, 0],
      [pale(colour, 0.18), 1, 0.1],
      [deep(colour, 0.6), 1, 0.2],
      [deep(colour, 0.95), 1, 1],
    ],
    0,
    top,
    0,
    foot,
  );
  const steps = Math.ceil(depth / 3);
  return Array.from({ length: steps }, (_, i) => eye.far(depth * (1 - i / steps), fill(front, paint))).join('');
}
