import { Biquad } from './Biquad';

/** Highest sample that a clip may have: 1 dB below full scale. */
export const ceiling = 0.891;
/** Above this level peaks are rounded off instead of cut. */
const knee = 0.6;

/** Weights a sound as the ear does: less bass, more presence. */
function asHeard(samples: Float32Array, rate: number): Float32Array {
  const heard = samples.slice();
  Biquad.highPass(rate, 80).run(heard, false);
  Biquad.highShelf(rate, 1500, 4).run(heard, false);
  return heard;
}

/**
 * Loudness in decibels below full scale, as heard: of the loudest stretch of `window` seconds, or of the whole clip
 * when no window is given.
 */
export function loudness(channels: Float32Array[], rate: number, window?: number): number {
  const length = channels[0].length;
  const span = Math.min(length, window ? Math.round(window * rate) : length);
  const energy = new Float64Array(length);
  for (const channel of channels) {
    const heard = asHeard(channel, rate);
    for (let i = 0; i < length; i++) energy[i] += heard[i] * heard[i];
  }
  let sum = 0;
  let loudest = 0;
  for (let i = 0; i < length; i++) {
    sum += energy[i] - (i >= span ? energy[i - span] : 0);
    loudest = Math.max(loudest, sum);
  }
  const full = window ? window * rate : length;
  return 10 * Math.log10(loudest / (full * channels.length) + 1e-12);
}

/** Brings a clip to a loudness; peaks that would clip are rounded off. */
export function master(
  channels: Float32Array[],
  rate: number,
  decibels: number,
  loops: boolean,
  window?: number,
): void {
  for (const channel of channels) Biquad.highPass(rate, 45).run(channel, loops);
  const gain = 10 ** ((decibels - loudness(channels, rate, window)) / 20);
  for (const channel of channels) {
    for (let i = 0; i < channel.length; i++) channel[i] = soften(channel[i] * gain);
  }
}

function soften(x: number): number {
  const size = Math.abs(x);
  if (size <= knee) return x;
  const room = ceiling - knee;
  return Math.sign(x) * (knee + room * Math.tanh((size - knee) / room));
}
