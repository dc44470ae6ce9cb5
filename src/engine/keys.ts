import { easings } from './easing';
import type { Key } from './skeletonData';

/** The value of a moving number at a time. */
export function valueAt(keys: readonly Key[], time: number) {
  let next = 0;
  while (next < keys.length && keys[next][0] <= time) next++;
  if (next === 0) return keys[0][1];
  // By their places, because taking lists apart is slow where it happens in every frame.
  const before = keys[next - 1];
  if (next === keys.length) return before[1];
  const after = keys[next];
  const share = (time - before[0]) / (after[0] - before[0]);
  return before[1] + (after[1] - before[1]) * easings[after[2] ?? 'linear'](share);
}
