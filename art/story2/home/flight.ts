/** The straight stairs to the gallery; only what their thirteen steps are made of differs. */
import { num, poly } from '../../kit';

const STEPS = 13;

/** One step: its front stands on `foot` and is `front` high; its tread leads back to `back`. Heights fall below 0. */
export interface Step {
  foot: number;
  front: number;
  back: number;
  /** Half its width in front and behind. */
  half: number;
  halfBehind: number;
}

/** Steps that lead away from the eye, the lowest first. Of each one's rise, `share` is its front. */
export function flight(width: number, height: number, share = 0.7) {
  const full = height - 8;
  const half = (y: number) => (width / 2 - 12) * (1.08 + (y / height) * 0.34);
  const rises = Array.from({ length: STEPS }, (_, i) => 1.45 - (i / (STEPS - 1)) * 0.8);
  const sum = rises.reduce((a, b) => a + b, 0);
  let y = 0;
  const steps = rises.map((part): Step => {
    const [foot, rise] = [y, (part / sum) * full];
    y -= rise;
    return { foot, front: rise * share, back: y, half: half(foot), halfBehind: half(y) };
  });
  /** What the flight throws on the wall to its right. */
  const shade = `M${num(-half(0) + 6)} 0L${num(-half(-full) + 6)} ${-full}H${num(half(-full) + 26)}L${num(half(0) + 26)} 6Z`;
  return { full, half, steps, shade };
}

/** The upper side of a step. */
export const tread = ({ foot, front, back, half, halfBehind }: Step, round: number) =>
  poly(
    [
      [-half, foot - front + 2],
      [half, foot - front + 2],
      [halfBehind, back + 1],
      [-halfBehind, back + 1],
    ],
    round,
  );
