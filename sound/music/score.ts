import { keyOf, pitchClass } from '../synth/notes';

/** One note of a part; times are in steps, and a step is half a beat. */
export interface Note {
  at: number;
  length: number;
  key: number;
  /** 0..1 */
  strength: number;
}

/** One chord of the harmony: its notes as places in the octave (c is 0), the root first. */
export interface Chord {
  at: number;
  length: number;
  classes: number[];
}

/** Musical time of a tune. */
export interface Meter {
  /** Steps a bar: 8 in four-four time, 6 in three-four. */
  steps: number;
}

const chordShapes: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 10, 7],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  m6: [0, 3, 7, 9],
  '7sus4': [0, 5, 7, 10],
};

/** Splits a text into bars at "|". */
function barsOf(text: string): string[][] {
  return text.split('|').map((bar) => bar.trim().split(/\s+/).filter(Boolean));
}

/**
 * Reads a written line: "a4*3 c5 d5*2 -*2 | ...". A note lasts one step, or as many as follow its star; "-" rests;
 * "a4+c5" sounds together; an empty bar is silent. Any other bar must be full, so that a slip of the pen cannot shift
 * the rest of the tune.
 */
export function line({ steps }: Meter, text: string, strength = 0.8): Note[] {
  const notes: Note[] = [];
  barsOf(text).forEach((bar, index) => {
    let at = 0;
    for (const token of bar) {
      const [pitches, count = '1'] = token.split('*');
      const length = Number(count);
      if (pitches !== '-') {
        for (const pitch of pitches.split('+')) {
          notes.push({ at: index * steps + at, length, key: keyOf(pitch), strength: strength + accent(at) });
        }
      }
      at += length;
    }
    if (bar.length > 0 && at !== steps) throw new Error(`bar ${index + 1} has ${at} steps: ${bar.join(' ')}`);
  });
  return notes;
}

/** The first beat of a bar leads, notes between the beats step back. */
function accent(at: number): number {
  if (at === 0) return 0.12;
  return at % 2 === 0 ? 0 : -0.12;
}

/** Reads chords: "F | Am7 | Gm7 C7 | ..."; those of one bar share it evenly. */
export function chords({ steps }: Meter, text: string): Chord[] {
  return barsOf(text).flatMap((bar, index) =>
    bar.map((name, place) => {
      const match = /^([A-G][#b]?)(.*)$/.exec(name);
      const shape = match && chordShapes[match[2]];
      if (!shape) throw new Error('not a chord: ' + name);
      const root = pitchClass(match[1]);
      const length = steps / bar.length;
      return { at: index * steps + place * length, length, classes: shape.map((interval) => (root + interval) % 12) };
    }),
  );
}

/** Lays each chord within an octave above `low`, or a little higher, so that every voice moves as little as it can. */
function voicings(harmony: Chord[], low: string): number[][] {
  const floor = keyOf(low);
  let before: number[] = [];
  return harmony.map(({ classes }) => {
    const closed = classes.map((name) => floor + ((((name - floor) % 12) + 12) % 12)).sort((a, b) => a - b);
    const choices = closed.map((_, turn) => [...closed.slice(turn), ...closed.slice(0, turn).map((key) => key + 12)]);
    const nearest = choices.slice(0, 3).sort((a, b) => travel(before, a) - travel(before, b))[0];
    before = nearest;
    return nearest;
  });
}

function travel(from: number[], to: number[]): number {
  if (from.length === 0) return 0;
  return to.reduce((sum, key) => sum + Math.min(...from.map((other) => Math.abs(other - key))), 0);
}

/**
 * Breaks chords into a pattern, one token a step: "0 2 13 2" plays the lowest voice, the third, two together, the
 * third; "-" rests. The pattern starts anew with each bar; a chord of three voices goes on an octave higher.
 */
export function broken(meter: Meter, harmony: Chord[], low: string, pattern: string, strength = 0.5): Note[] {
  const tokens = pattern.split(' ');
  const voiced = voicings(harmony, low);
  return harmony.flatMap((chord, index) => {
    const notes: Note[] = [];
    for (let at = chord.at; at < chord.at + chord.length; at++) {
      const token = tokens[(at % meter.steps) % tokens.length];
      if (token === '-') continue;
      for (const digit of token) {
        const keys = voiced[index];
        const key = keys[Number(digit) % keys.length] + 12 * Math.floor(Number(digit) / keys.length);
        const length = chord.at + chord.length - at;
        notes.push({ at, length, key, strength: strength + accent(at % meter.steps) / 2 });
      }
    }
    return notes;
  });
}

/** Holds each chord for its whole length. */
export function held(harmony: Chord[], low: string, strength = 0.5): Note[] {
  return voicings(harmony, low).flatMap((keys, index) =>
    keys.map((key) => ({ at: harmony[index].at, length: harmony[index].length, key, strength })),
  );
}

/**
 * Repeats a rhythm for a number of bars: "x" is strong, "o" light, "." silent; equal parts of a bar.
 * The player has three strokes, told apart by their keys, so that no two in a row are the same noise.
 */
export function beat({ steps }: Meter, pattern: string, bars: number): Note[] {
  const length = steps / pattern.length;
  return Array.from({ length: bars * pattern.length }, (_, index) => index)
    .filter((index) => pattern[index % pattern.length] !== '.')
    .map((index) => ({
      at: index * length,
      length,
      key: 60 + (index % 3),
      strength: pattern[index % pattern.length] === 'x' ? 0.9 : 0.5,
    }));
}

/** The notes of the bars from `first` up to and including `last`, counted from 1. */
export function during({ steps }: Meter, first: number, last: number, notes: Note[]): Note[] {
  return notes.filter(({ at }) => at >= (first - 1) * steps && at < last * steps);
}

/** Moves notes that begin in bar 1 to a later bar. */
export function from({ steps }: Meter, bar: number, notes: Note[]): Note[] {
  return notes.map((note) => ({ ...note, at: note.at + (bar - 1) * steps }));
}

/** Replaces the given bars of a rhythm by a fill of one bar. */
export function withFills(meter: Meter, rhythm: Note[], fill: string, bars: number[]): Note[] {
  const fills = bars.flatMap((bar) => from(meter, bar, beat(meter, fill, 1)));
  return [...rhythm.filter(({ at }) => !bars.includes(Math.floor(at / meter.steps) + 1)), ...fills];
}

/** Moves notes up by semitones. */
export function raised(notes: Note[], semitones: number): Note[] {
  return notes.map((note) => ({ ...note, key: note.key + semitones }));
}
