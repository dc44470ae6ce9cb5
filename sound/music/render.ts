import { Biquad } from '../synth/Biquad';
import { master } from '../synth/master';
import { keyToHz } from '../synth/notes';
import { reverb } from '../synth/reverb';
import { createStudio, type Studio } from '../synth/studio';
import type { Instrument } from './band';
import type { Chord, Meter, Note } from './score';

/** One player: what, how loud, from where (-1 left, 1 right), and how far back in the room. */
export interface Part {
  instrument: Instrument;
  notes: Note[];
  level: number;
  pan?: number;
  room?: number;
}

/** A tune that begins again where it ends. */
export interface Tune {
  /** Beats a minute. */
  tempo: number;
  /** Share of a beat that its first half takes: 0.5 is even, 0.6 swings. */
  swing: number;
  meter: Meter;
  bars: number;
  /** Decibels as heard; only for a tune that the game plays louder than the others. */
  loudness?: number;
  harmony: Chord[];
  /** The part that one hums. */
  melody: Note[];
  parts: Part[];
}

/** Music has little above 12 kHz; the lower rate saves a third of the time and the memory. */
const rate = 32000;
const hall = { seconds: 1.9, softness: 0.55 };
/** Music lies under everything else; the game sets its volume on top. */
const loudness = -17;
/** Players are never quite together: seconds and share of strength. */
const looseness = { time: 0.007, strength: 0.14 };

/** Renders a tune to two channels; what still rings at the end sounds on over the beginning. */
export function renderTune(name: string, tune: Tune): { sampleRate: number; channels: Float32Array[] } {
  const studio = createStudio(rate, name);
  const length = Math.round(secondsAt(tune, tune.bars * tune.meter.steps) * rate);
  const left = new Float32Array(length);
  const right = new Float32Array(length);
  const echo = new Float32Array(length);

  const dry = new Float32Array(length);
  for (const part of tune.parts) {
    dry.fill(0);
    play(studio, tune, part, dry);
    const angle = ((part.pan ?? 0) + 1) * (Math.PI / 4);
    const toLeft = Math.cos(angle) * part.level;
    const toRight = Math.sin(angle) * part.level;
    const toEcho = (part.room ?? 0.3) * part.level;
    for (let i = 0; i < length; i++) {
      const sample = dry[i];
      // Most players are silent most of the time.
      if (sample === 0) continue;
      left[i] += sample * toLeft;
      right[i] += sample * toRight;
      echo[i] += sample * toEcho;
    }
  }

  // Low notes in the echo only blur the bass.
  Biquad.highPass(rate, 250).run(echo, true);
  const channels = [left, right];
  channels.forEach((channel, side) => {
    const wet = reverb(echo, rate, hall, side * 0.0007, true);
    for (let i = 0; i < length; i++) channel[i] += wet[i];
  });
  master(channels, rate, tune.loudness ?? loudness, true);
  return { sampleRate: rate, channels };
}

/** Adds all notes of a part; equal notes are made once. */
function play(studio: Studio, tune: Tune, part: Part, dry: Float32Array): void {
  const made = new Map<string, Float32Array>();
  for (const note of part.notes) {
    const start = secondsAt(tune, note.at);
    // On the beat and off it a swinging note differs by a few hundredths of a second, which nobody hears at its end.
    const kind = note.key + ' ' + note.length;
    let samples = made.get(kind);
    if (!samples) {
      samples = part.instrument(studio, keyToHz(note.key), secondsAt(tune, note.at + note.length) - start);
      made.set(kind, samples);
    }
    const strength = note.strength * (1 + (studio.random() - 0.5) * looseness.strength);
    const late = (studio.random() - 0.5) * looseness.time;
    let at = (Math.round((start + late) * rate) + dry.length) % dry.length;
    for (let i = 0; i < samples.length; i++) {
      dry[at] += samples[i] * strength;
      if (++at === dry.length) at = 0;
    }
  }
}

/** Time of a step; the swing stretches the first half of each beat. */
function secondsAt({ tempo, swing }: Tune, step: number): number {
  const beat = Math.floor(step / 2);
  const half = step / 2 - beat;
  const swung = half < 0.5 ? half * 2 * swing : swing + (half - 0.5) * 2 * (1 - swing);
  return ((beat + swung) * 60) / tempo;
}
