import { easings } from './easing';
import type { Key } from './skeletonData';

/** The value of a moving number at a time. */
export function valueAt(keys: readonly Key[], time: number) {
  let next = 0;
  while (next < keys.length && keys[next][0] <= time) next++;
  if (next === 0) return keys[0][1];
  const [startTime, start] = keys[next - 1];
  if (next === keys.length) return start;
  const [endTime, end, easing = 'linear'] = keys[next];
  return start + (end - start) * easings[easing]((time - startTime) / (endTime - startTime));
}
