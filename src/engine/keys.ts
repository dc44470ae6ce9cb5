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

/** Several moving numbers that are asked for together. What each needs for the moment lies beside that of the others. */
export class Tracks {
  /** For each of them: from when to when it goes where it is going, from which value, and how far. */
  readonly #ways: Float64Array;
  readonly #curves: ((progress: number) => number)[] = [];

  constructor(private readonly keys: readonly (readonly Key[])[]) {
    // None has begun.
    this.#ways = new Float64Array(4 * keys.length).fill(Number.NaN);
  }

  /** The value of one of them at a time. */
  at(which: number, time: number) {
    const ways = this.#ways;
    const at = 4 * which;
    if (!(time >= ways[at] && time < ways[at + 1])) this.#find(which, time);
    const length = ways[at + 3];
    if (!length) return ways[at + 2];
    return ways[at + 2] + length * this.#curves[which]((time - ways[at]) / (ways[at + 1] - ways[at]));
  }

  #find(which: number, time: number) {
    const keys = this.keys[which];
    const next = keys.findIndex(([start]) => start > time);
    const before = next < 0 ? keys.at(-1)! : keys[Math.max(0, next - 1)];
    const after = next < 0 ? before : keys[next];
    const isBefore = next === 0;
    const [start, end] = [
      isBefore ? Number.NEGATIVE_INFINITY : before[0],
      next < 0 ? Number.POSITIVE_INFINITY : after[0],
    ];
    this.#ways.set([start, end, before[1], isBefore ? 0 : after[1] - before[1]], 4 * which);
    this.#curves[which] = easings[after[2] ?? 'linear'];
  }
}
