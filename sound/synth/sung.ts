import type { Studio } from './studio';

/** An instrument that holds its note: a flute, a string section. */
export interface Voice {
  /** Levels of the harmonics from the fundamental up. */
  harmonics: number[];
  attack: number;
  release: number;
  /** Cents between the players of a section; 0 is a single player. */
  detune: number;
  /** Depth of the vibrato in cents; it sets in gently. */
  vibrato: number;
}

const tableSize = 2048;
const vibratoHz = 4.8;
/** Samples between two moves of the vibrato. */
const controlStep = 32;

/** One period of the tone, without the harmonics that the sample rate cannot carry. */
function waveTable(harmonics: number[], hz: number, rate: number): Float32Array {
  const table = new Float32Array(tableSize + 1);
  harmonics.forEach((level, index) => {
    const harmonic = index + 1;
    if (harmonic * hz > rate * 0.45) return;
    for (let i = 0; i <= tableSize; i++) table[i] += level * Math.sin((2 * Math.PI * harmonic * i) / tableSize);
  });
  return table;
}

/** Holds one note for the given seconds, then lets it go. */
export function sing({ rate, random }: Studio, voice: Voice, hz: number, seconds: number): Float32Array {
  const table = waveTable(voice.harmonics, hz, rate);
  const out = new Float32Array(Math.ceil((seconds + voice.release) * rate));
  const players = voice.detune > 0 ? [-1, 0.1, 1] : [0];
  const attack = voice.attack * rate;
  const release = voice.release * rate;

  for (const player of players) {
    const pace = (hz * 2 ** ((player * voice.detune) / 1200) * tableSize) / rate;
    let position = random() * tableSize;
    let step = pace;
    for (let i = 0; i < out.length; i++) {
      if (i % controlStep === 0) {
        const settled = Math.min(1, i / rate / 0.6);
        const bend = voice.vibrato * settled * Math.sin((2 * Math.PI * vibratoHz * i) / rate);
        step = pace * 2 ** (bend / 1200);
      }
      const whole = position | 0;
      out[i] += table[whole] + (table[whole + 1] - table[whole]) * (position - whole);
      position += step;
      if (position >= tableSize) position -= tableSize;
    }
  }

  for (let i = 0; i < out.length; i++) {
    const rise = Math.min(1, i / attack);
    const fall = Math.min(1, (out.length - 1 - i) / release);
    out[i] *= (rise * rise * (3 - 2 * rise) * fall * fall * (3 - 2 * fall)) / players.length;
  }
  return out;
}
