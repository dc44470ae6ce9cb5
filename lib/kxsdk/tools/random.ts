import type { Sdk } from '../sdk';
import { format, textOf } from './text';

/** Everything that the SDK draws by lot. */
export class KXRandom {
  constructor(private readonly sdk: Pick<Sdk, 'world' | 'log'>) {}

  /** A whole number from 1 to `from`, or from `from` to `to`; both ends can come. */
  random(from: number, to?: number) {
    const [low, high] = to === undefined ? [1, from] : [from, to];
    return low + Math.floor(this.sdk.world.random() * (high - low + 1));
  }

  /**
   * Draws a place in a list of weights, or null. Where the weights add up to more than `cap` (0: no cap), the last ones
   * get less than their share.
   */
  calcWheelTargetByArray(weights: readonly number[], cap: number) {
    const sum = weights.reduce((total, weight) => total + weight, 0);
    const drawn = this.sdk.world.random() * (cap === 0 ? sum : Math.min(sum, cap));
    let reached = 0;
    const index = weights.findIndex((weight) => {
      reached += weight;
      return reached > drawn;
    });
    return index < 0 ? null : index;
  }

  /** Draws an entry by the whole number in its `field`, or null. */
  calcWheelTarget<Entry extends object>(list: readonly Entry[], field: keyof Entry & string) {
    const weights = list.map((entry) => Number.parseInt(textOf(entry[field]), 10));
    if (weights.some(Number.isNaN)) {
      this.sdk.log.warn(format('Tools.calcWheelTarget weight field not found! key=[%s]', field));
      return null;
    }
    const index = this.calcWheelTargetByArray(weights, 0);
    return index === null ? null : list[index]!;
  }

  /** 22 letters and digits, made of as many random bits as a UUID has. */
  createRandomUserId() {
    const digits = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
    return Array.from({ length: 22 }, () => digits[this.random(0, digits.length - 1)]).join('');
  }
}
