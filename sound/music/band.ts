import { glide, rush } from '../synth/air';
import * as bodies from '../synth/bodies';
import { type Body, strike } from '../synth/struck';
import type { Studio } from '../synth/studio';
import { sing, type Voice } from '../synth/sung';

/** Plays one note of the given pitch and length in seconds. */
export type Instrument = (studio: Studio, hz: number, seconds: number) => Float32Array;

const struck =
  (body: Body): Instrument =>
  (studio, hz, seconds) =>
    strike(studio, body, hz, seconds);

const sung =
  (voice: Voice): Instrument =>
  (studio, hz, seconds) =>
    sing(studio, voice, hz, seconds);

export const marimba = struck(bodies.marimba);
export const celesta = struck(bodies.celesta);
export const glockenspiel = struck(bodies.glockenspiel);
export const guitar = struck(bodies.guitar);
export const pizzicato = struck(bodies.pizzicato);
export const bass = struck(bodies.bass);
export const piano = struck(bodies.piano);
export const woodBlock = struck(bodies.woodBlock);

const fluteTone = sung({
  harmonics: [1, 0.3, 0.14, 0.05, 0.02],
  attack: 0.05,
  release: 0.16,
  detune: 0,
  vibrato: 11,
});

/** A wooden flute, played softly: breath comes before the tone and stays in it. */
export const flute: Instrument = (studio, hz, seconds) => {
  const tone = fluteTone(studio, hz, seconds);
  const breath = rush({ seconds: tone.length / studio.rate, from: 2.2 * hz, attack: 0.025, width: 1.4 })(studio);
  for (let i = 0; i < tone.length; i++) tone[i] += 0.07 * breath[i];
  return tone;
};

/** A small group of muted strings that fills the room behind the others. */
export const strings = sung({
  harmonics: [1, 0.55, 0.35, 0.2, 0.12, 0.08, 0.05],
  attack: 0.45,
  release: 0.6,
  detune: 7,
  vibrato: 6,
});

/** A wire brush drawn over a drum skin. */
export const brush: Instrument = (studio) =>
  rush({ seconds: 0.26, from: 3200, to: 4600, attack: 0.07, grain: 150 })(studio);

/** The tip of the brush. */
export const tap: Instrument = (studio) => rush({ seconds: 0.07, from: 5200, attack: 0.002 })(studio);

/** A shaker filled with rice. */
export const shaker: Instrument = (studio) => rush({ seconds: 0.09, from: 6800, attack: 0.025, grain: 400 })(studio);

/** A big drum touched with a felt mallet. */
export const drum: Instrument = (studio) => glide({ from: 125, to: 62, seconds: 0.24, warmth: 0.3 })(studio);
