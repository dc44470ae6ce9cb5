/** What every sound needs to know while it is rendered. */
export interface Studio {
  /** Samples a second. */
  rate: number;
  /** Seeded source of numbers in 0..1, so that a clip is the same each time. */
  random: () => number;
}

/** Makes one short mono sound. */
export type Sound = (studio: Studio) => Float32Array;

/** A studio whose random numbers depend on the clip's name only. */
export function createStudio(rate: number, name: string): Studio {
  let state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return {
    rate,
    random: () => {
      state = (state + 0x6d2b79f5) | 0;
      let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
      mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
      return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
    },
  };
}
