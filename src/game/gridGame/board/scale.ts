/** In semitones. */
const SCALE = [0, 2, 4, 5, 7, 9, 11, 12, 14];

/** The speed that lifts a sound by so many steps of a scale, for what comes in a row. It stays at the top. */
export const stepUp = (steps: number) => 2 ** (SCALE[Math.min(steps, SCALE.length - 1)] / 12);
