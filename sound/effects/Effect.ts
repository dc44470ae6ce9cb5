import { type Rush, rush } from '../synth/air';
import { hertz } from '../synth/notes';
import { type Body, strike } from '../synth/struck';
import type { Sound } from '../synth/studio';

/** When (in seconds) a sound starts within an effect, and how strong it is. */
export type Layer = [at: number, sound: Sound, level?: number];

/** How much an effect may stand out; the numbers are loudness in decibels, as heard. */
export const prominence = {
  /** Heard at every touch. */
  touch: -22,
  /** Goes with something that is seen. */
  action: -18.5,
  /** Runs for seconds on end under the music. */
  background: -23,
  /** Says: well done. */
  reward: -16,
};

/** An effect as a recipe: sounds laid over each other. */
export interface Effect {
  prominence: keyof typeof prominence;
  layers: Layer[];
  /** Length in seconds of an effect that repeats without a gap. */
  loop?: number;
  /** Share of the room's echo; a little by default. */
  room?: number;
}

/** One struck note. */
export function hit(body: Body, pitch: string | number): Sound {
  return (studio) => strike(studio, body, hertz(pitch), 2);
}

/** Several struck notes, one after the other at even distances: "g5 b5 d6". */
export function run(body: Body, notes: string, start: number, distance: number, level = 1): Layer[] {
  return notes.split(' ').map((note, index): Layer => [start + index * distance, hit(body, note), level]);
}

/** The call with which the chapters' music begins, in its rhythm: four notes in eight steps. */
export function call(body: Body, notes: string, start: number, step: number, level = 1): Layer[] {
  const steps = [0, 2, 3, 5];
  return notes.split(' ').map((note, index): Layer => [start + steps[index] * step, hit(body, note), level]);
}

/** The same kind of rush at several times, each a little different by its own noise. */
export function strokes(times: number[], recipe: Rush, level = 1): Layer[] {
  return times.map((at): Layer => [at, rush(recipe), level]);
}
