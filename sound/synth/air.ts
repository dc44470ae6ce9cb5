import { hertz } from './notes';
import type { Sound } from './studio';

/** Rushing air or rubbed bristles: noise in a band that may move. */
export interface Rush {
  seconds: number;
  /** Centre of the band in hertz at the start and at the end. */
  from: number;
  to?: number;
  /** Breadth of the band: 0.2 whistles, 1 is soft, 2 is open. */
  width?: number;
  /** Seconds of rising; the rest of the time falls, unless `hold` keeps it up for a while. */
  attack?: number;
  hold?: number;
  /** Uneven touches a second, as of bristles, sand or crackling foam. */
  grain?: number;
}

/** Samples between two moves of the band. */
const controlStep = 32;

/** Noise through a moving band-pass filter. */
export function rush(recipe: Rush): Sound {
  const { seconds, from, to = from, width = 1, attack = 0.005, hold = 0, grain = 0 } = recipe;
  return ({ rate, random }) => {
    const out = new Float32Array(Math.ceil(seconds * rate));
    const grainLength = grain > 0 ? rate / grain : 0;
    let low = 0;
    let band = 0;
    let g = 0;
    let soft = 0;
    let softened = 0;
    let touch = random();
    let nextTouch = random();
    let touched = 0;
    for (let i = 0; i < out.length; i++) {
      if (i % controlStep === 0) {
        const centre = Math.min(from * (to / from) ** (i / out.length), rate * 0.42);
        g = Math.tan((Math.PI * centre) / rate);
        soft = 1 - Math.exp((-2 * Math.PI * Math.min(centre * 1.4, rate * 0.4)) / rate);
      }
      const high = (random() * 2 - 1 - low - (g + width) * band) / (1 + g * (g + width));
      const passed = g * high + band;
      band = g * high + passed;
      const lowPassed = g * passed + low;
      low = g * passed + lowPassed;

      let level = swell(i / rate, seconds, attack, hold);
      if (grainLength > 0) {
        if (touched >= grainLength) {
          touched -= grainLength;
          touch = nextTouch;
          nextTouch = random() ** 2;
        }
        level *= 0.3 + 0.7 * (touch + (nextTouch - touch) * (touched++ / grainLength));
      }
      // Without this second, gentler filter a broad band hisses.
      softened += (passed * width - softened) * soft;
      out[i] = softened * level;
    }
    return out;
  };
}

/** A pure tone that may glide: drops, bubbles, pops, little hoots. */
export interface Glide {
  from: string | number;
  to?: string | number;
  seconds: number;
  attack?: number;
  hold?: number;
  /** Level of the second harmonic, for more body. */
  warmth?: number;
}

/** A gliding sine. */
export function glide({ from, to = from, seconds, attack = 0.004, hold = 0, warmth = 0 }: Glide): Sound {
  return ({ rate }) => {
    const out = new Float32Array(Math.ceil(seconds * rate));
    const start = hertz(from);
    const ratio = hertz(to) / start;
    let phase = 0;
    for (let i = 0; i < out.length; i++) {
      phase += (2 * Math.PI * start * ratio ** (i / out.length)) / rate;
      out[i] = (Math.sin(phase) + warmth * Math.sin(2 * phase)) * swell(i / rate, seconds, attack, hold);
    }
    return out;
  };
}

/** A steady hum that fits a loop of the given length a whole number of times, so that it has no seam. */
export function hum(hz: number, seconds: number, harmonics: number[]): Sound {
  return ({ rate }) => {
    const out = new Float32Array(Math.round(seconds * rate));
    const turns = Math.round(hz * seconds);
    harmonics.forEach((level, index) => {
      const turn = (2 * Math.PI * turns * (index + 1)) / out.length;
      for (let i = 0; i < out.length; i++) out[i] += level * Math.sin(turn * i + index);
    });
    return out;
  };
}

/** Level over time: a round rise, a plateau, a round fall that ends in silence. */
function swell(time: number, seconds: number, attack: number, hold: number): number {
  if (time < attack) return Math.sin((Math.PI / 2) * (time / attack)) ** 2;
  if (time < attack + hold) return 1;
  const left = (seconds - time) / (seconds - attack - hold);
  return left > 0 ? left * left : 0;
}
