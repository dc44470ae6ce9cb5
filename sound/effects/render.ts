import { ceiling, master } from '../synth/master';
import { reverb } from '../synth/reverb';
import { fadeOut } from '../synth/struck';
import { createStudio } from '../synth/studio';
import { type Effect, prominence } from './Effect';

const rate = 44100;
const room = { seconds: 0.7, softness: 0.5 };
/** The loudest stretch of this many seconds decides how loud an effect seems. */
const window = 0.12;
/** What is weaker than this is silence and is cut off. */
const silence = ceiling / 1500;

/** Renders an effect to one channel. */
export function renderEffect(name: string, effect: Effect): { sampleRate: number; channels: Float32Array[] } {
  const studio = createStudio(rate, name);
  const loops = effect.loop !== undefined;
  const sounds = effect.layers.map(([at, sound, level = 1]) => ({
    start: Math.round(at * rate),
    level,
    samples: sound(studio),
  }));
  const end = Math.max(...sounds.map((sound) => sound.start + sound.samples.length));
  const mix = new Float32Array(Math.round(effect.loop ? effect.loop * rate : end + room.seconds * rate));
  for (const { start, level, samples } of sounds) {
    // Only in a loop does a sound reach past the end; it goes on at the beginning.
    for (let i = 0; i < samples.length; i++) mix[(start + i) % mix.length] += samples[i] * level;
  }

  const wet = reverb(mix, rate, room, 0, loops);
  const share = effect.room ?? 0.25;
  for (let i = 0; i < mix.length; i++) mix[i] += wet[i] * share;
  master([mix], rate, prominence[effect.prominence], loops, window);
  return { sampleRate: rate, channels: [loops ? mix : trim(mix)] };
}

function trim(samples: Float32Array): Float32Array {
  let end = samples.length;
  while (end > 0 && Math.abs(samples[end - 1]) < silence) end--;
  const trimmed = samples.slice(0, end);
  fadeOut(trimmed, Math.round(0.03 * rate));
  return trimmed;
}
