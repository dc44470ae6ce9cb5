import * as band from './band';
import type { Tune } from './render';
import { broken, chords, during, from, held, line, raised } from './score';

/** Music for telling a story: a piano by itself at first, then strings join it. In D, three-four time, A B A'. */
const meter = { steps: 6 };

const first = 'D | F#m7 | G | D | Em7 | A7 | Bm7 | A7sus4';
const harmony = chords(
  meter,
  `${first} | D | F#m7 | G | Gm6 | D | A7 | D | D |
  Bm | F#m7 | G | D | Em7 | F#m7 | G | A7 |
  D | F#m7 | G | Gm6 | D | A7 | D | A7`,
);

const tune = 'f#4*2 a4*2 b4*2 | a4*4 c#5*2 | d5*2 b4*2 g4*2 | bb4*4 d5*2 | a4*2 f#4*2 d4*2 | e4*2 g4*2 c#4*2';
const melody = line(
  meter,
  `f#4*2 a4*2 b4*2 | a4*4 e4*2 | d4*2 f#4*2 g4*2 | f#4*6 | g4*2 b4*2 d5*2 | c#5*4 a4*2 | b4*2 a4*2 f#4*2 | e4*6 |
  ${tune} | d4*6 | -*2 f#4*2 a4*2 |
  d5*3 c#5 b4*2 | c#5*4 a4*2 | b4*3 c#5 d5*2 | a4*6 | g4*2 b4*2 e5*2 | c#5*4 e5*2 | d5*3 c#5 b4*2 | a4*4 g4*2 |
  ${tune} | d4*6 | -*6`,
);

const bassLine = line(
  meter,
  `d2*6 | f#2*6 | g2*6 | f#2*6 | e2*6 | a2*6 | b2*6 | a2*6 |
  d2*6 | f#2*6 | g2*6 | g2*6 | a2*6 | a2*6 | d2*6 | d2*4 a2*2 |
  b2*6 | a2*6 | g2*6 | f#2*6 | e2*6 | f#2*6 | g2*6 | a2*6 |
  d2*6 | f#2*6 | g2*6 | g2*6 | a2*6 | a2*6 | d2*6 | a2*6`,
  0.6,
);

// The cello's own thought under the middle part.
const cello = line(meter, 'f#3*6 | e3*4 c#3*2 | d3*6 | f#3*4 a3*2 | b3*6 | a3*6 | b3*4 g3*2 | e3*4 c#4*2', 0.6);

export const story: Tune = {
  tempo: 80,
  swing: 0.5,
  meter,
  bars: 32,
  harmony,
  melody,
  parts: [
    { instrument: band.piano, notes: raised(melody, 12), level: 0.5, pan: 0.1, room: 0.45 },
    { instrument: band.piano, notes: during(meter, 17, 24, melody), level: 0.3, pan: 0.05, room: 0.45 },
    { instrument: band.piano, notes: broken(meter, harmony, 'a3', '- 0 1 2 3 2'), level: 0.3, pan: -0.15, room: 0.45 },
    { instrument: band.piano, notes: bassLine, level: 0.4, pan: -0.2, room: 0.3 },
    { instrument: band.strings, notes: during(meter, 9, 32, held(harmony, 'd4')), level: 0.05, room: 0.9 },
    { instrument: band.strings, notes: from(meter, 17, cello), level: 0.12, pan: -0.3, room: 0.7 },
    { instrument: band.celesta, notes: raised(during(meter, 25, 32, melody), 24), level: 0.1, pan: 0.4, room: 0.9 },
  ],
};
