import * as band from './band';
import type { Tune } from './render';
import { beat, broken, chords, during, from, held, line, raised, withFills } from './score';

/** Music of the chapters: coming home to a room that grows friendlier. In F, form A A' B A''. */
const meter = { steps: 8 };

const first = 'F | Am7 | Bb | C | Dm7 | Am7 | Gm7 C7 |';
const harmony = chords(
  meter,
  `${first} F | ${first} F |
  Bb | C | Am7 | Dm7 | Gm7 | Am7 | Bb | C7sus4 C7 |
  F | Am7 | Bb | C | Dm7 | Bb Bbm6 | F C7 | F C7`,
);

const tune = `a4*3 c5 d5*2 c5*2 | a4*3 g4 e4*4 | f4*3 a4 bb4*2 c5 bb4 | g4*3 f4 g4*4 |
  a4*3 c5 d5*2 f5*2 | e5*3 d5 c5*4`;

const melody = line(
  meter,
  `${tune} | bb4 a4 bb4 d5 c5*2 g4*2 | a4*6 -*2 |
  ${tune} | bb4 a4 bb4 d5 c5*2 e4*2 | f4*6 f4 a4 |
  d5*3 e5 f5*2 d5*2 | e5*3 f5 g5*2 e5*2 | c5*3 d5 e5*2 c5*2 | d5*3 c5 a4*4 |
  bb4*3 c5 d5*2 f5*2 | e5*3 d5 c5*4 | d5*2 c5*2 bb4*2 f4*2 | g4*4 c5*2 bb4*2 |
  a4*3 c5 d5*2 c5*2 | a4 c5 a4 g4 e4*4 | f4*3 a4 bb4*2 c5 bb4 | g4*3 f4 g4*2 c5*2 |
  a4*3 c5 d5*2 f5*2 | f5*3 d5 db5*4 | c5*2 a4*2 g4*2 e4*2 | f4*4 -*4`,
);

const bassFirst = 'f2*3 c3 f3*2 c3*2 | a2*3 e3 a2*2 e3*2 | bb2*3 f3 bb2*2 a2*2 | c3*3 g2 c3*2 c3*2 | d3*3 a2 d3*2 c3*2';
const bassLine = line(
  meter,
  `${bassFirst} | a2*3 e3 a2*2 a2*2 | g2*3 d3 c3*2 g2*2 | f2*3 c3 f2*2 e2*2 |
  ${bassFirst} | a2*3 e3 a2*2 a2*2 | g2*3 d3 c3*2 e3*2 | f3*3 c3 f2*2 a2*2 |
  bb2*4 f3*2 bb2*2 | c3*4 g2*2 b2*2 | a2*4 e3*2 c3*2 | d3*4 a2*2 f2*2 |
  g2*4 d3*2 g2*2 | a2*4 e3*2 a2*2 | bb2*4 f3*2 bb2*2 | c3*4 c3*2 g2*2 |
  ${bassFirst} | bb2*3 f3 bb2*3 f3 | c3*3 f2 c3*2 c3*2 | f2*3 c3 c3*2 e2*2`,
  0.75,
);

// The guitar picks back and forth, and in wider waves while the flute sings.
const pickedChords = [
  ...during(meter, 1, 16, broken(meter, harmony, 'f3', '0 2 1 2 3 2 1 2')),
  ...during(meter, 17, 24, broken(meter, harmony, 'f3', '0 1 2 3 4 3 2 1')),
  ...during(meter, 25, 32, broken(meter, harmony, 'f3', '0 2 1 2 3 2 1 2')),
];

// A second voice: it answers where the melody rests, and walks below it when the tune comes back.
const answers = line(meter, `| -*4 g5 a5 c6*2 || -*4 e5 g5 c6*2 || -*4 g5 e5 g5*2 || -*2 c6 a5 f5*2 c5*2`, 0.5);
const secondVoice = line(
  meter,
  `f4*4 a4*4 | e4*4 c4*4 | d4*4 f4*4 | e4*4 e4*4 | f4*4 a4*4 | bb4*4 bb4*4 | a4*2 f4*2 e4*2 c4*2 | c4*8`,
  0.6,
);

export const home: Tune = {
  tempo: 94,
  swing: 0.54,
  meter,
  bars: 32,
  harmony,
  melody,
  parts: [
    {
      instrument: band.marimba,
      notes: [...during(meter, 1, 16, melody), ...during(meter, 25, 32, melody)],
      level: 0.5,
      pan: -0.1,
    },
    { instrument: band.celesta, notes: raised(during(meter, 9, 32, melody), 12), level: 0.19, pan: 0.2, room: 0.6 },
    { instrument: band.flute, notes: during(meter, 17, 32, melody), level: 0.12, pan: 0.1, room: 0.6 },
    { instrument: band.celesta, notes: [...answers, ...from(meter, 9, answers)], level: 0.28, pan: 0.45, room: 0.7 },
    { instrument: band.flute, notes: from(meter, 25, secondVoice), level: 0.06, pan: -0.4, room: 0.6 },
    { instrument: band.guitar, notes: pickedChords, level: 0.3, pan: -0.35 },
    { instrument: band.strings, notes: during(meter, 9, 32, held(harmony, 'g3')), level: 0.06, room: 0.8 },
    { instrument: band.bass, notes: bassLine, level: 0.4, room: 0.08 },
    { instrument: band.brush, notes: beat(meter, '..x...x.', 32), level: 0.6, pan: 0.25 },
    {
      instrument: band.tap,
      notes: withFills(meter, beat(meter, 'o.oo.ooo', 32), 'o.o.o.oooxo.oxox', [8, 16, 24]),
      level: 0.32,
      pan: 0.3,
    },
    { instrument: band.drum, notes: beat(meter, 'x....o..', 32), level: 0.2, room: 0.1 },
  ],
};
