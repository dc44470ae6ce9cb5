/** Every curve runs from 0 at progress 0 to 1 at progress 1; the back curves overshoot on the way. */
export const easings = {
  linear: (t: number) => t,
  sineIn: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  ...powers('quad', 2),
  ...powers('cubic', 3),
  ...powers('quint', 5),
  circIn: (t: number) => 1 - Math.sqrt(1 - t * t),
  circOut: (t: number) => Math.sqrt(1 - (t - 1) ** 2),
  circInOut: (t: number) =>
    t < 0.5 ? (1 - Math.sqrt(1 - (2 * t) ** 2)) / 2 : (Math.sqrt(1 - (2 * t - 2) ** 2) + 1) / 2,
  backIn: (t: number) => t * t * ((BACK + 1) * t - BACK),
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((BACK + 1) * (t - 1) + BACK),
  backInOut: (t: number) => {
    const s = BACK * 1.525;
    return t < 0.5
      ? ((2 * t) ** 2 * ((s + 1) * 2 * t - s)) / 2
      : ((2 * t - 2) ** 2 * ((s + 1) * (2 * t - 2) + s) + 2) / 2;
  },
};

const BACK = 1.70158;

export type Ease = keyof typeof easings;

/** Starts fast and settles: progress to the power 1/rate. */
export const easeOutRate = (rate: number) => (t: number) => t ** (1 / rate);

function powers<N extends string>(name: N, power: number) {
  return {
    [`${name}In`]: (t: number) => t ** power,
    [`${name}Out`]: (t: number) => 1 - (1 - t) ** power,
    [`${name}InOut`]: (t: number) => (t < 0.5 ? (2 * t) ** power / 2 : 1 - (2 - 2 * t) ** power / 2),
  } as Record<`${N}${'In' | 'Out' | 'InOut'}`, (t: number) => number>;
}
