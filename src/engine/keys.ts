import { easings } from './easing';
import type { Key } from './skeletonData';

/** A moving number. It is asked for frame after frame, so its keys lie side by side, and it knows where it was last. */
export class Track {
  readonly #times: Float64Array;
  readonly #values: Float64Array;
  readonly #curves: ((progress: number) => number)[];
  #next = 0;

  constructor(keys: readonly Key[]) {
    this.#times = Float64Array.from(keys, ([time]) => time);
    this.#values = Float64Array.from(keys, ([, value]) => value);
    this.#curves = keys.map(([, , ease]) => easings[ease ?? 'linear']);
  }

  /** Its value at a time. */
  at(time: number) {
    const [times, values] = [this.#times, this.#values];
    let next = this.#next;
    while (next && times[next - 1] > time) next--;
    while (next < times.length && times[next] <= time) next++;
    this.#next = next;
    if (!next) return values[0];
    const before = values[next - 1];
    if (next === times.length) return before;
    const share = (time - times[next - 1]) / (times[next] - times[next - 1]);
    return before + (values[next] - before) * this.#curves[next](share);
  }
}
