import * as band from './band';
import type { Tune } from './render';
import { beat, broken, chords, during, from, held, line, raised, withFills } from './score';

/** Music of the chapters: coming home to a room that grows friendlier. In F, form A A' B A''. */
const meter = { steps: 8 };

const harmony = chords(
  meter,
  `F | Am7 | Bb | C | Dm7 | Am7 | Gm7 C7 | F |
  F | Am7 | Bb | C | Dm7 | D7 | Gm7 C7 | F |
  Bb | C | Am7 | Dm7 | Gm7 | Am7 | Bb | C7sus4 C7 |
  F | Am7 | Bb | Bbm6 | F | D7 | Gm7 C7 | F C7`,
);

// A call that leans over the beat and a short answer, three times and each time higher.
const calls = 'a4*2 c5 d5*2 c5*3 | a4*2 g4 e4*5 | f4*2 a4 bb4*2 d5*3';
// The second time the top note climbs on by half steps: f, f sharp, g.
const climb = 'a4*2 c5 d5*2 f5*3 | f#5*2 e5 d5*5';
const melody = line(
  meter,
  `${calls} | c5*2 bb4 g4*5 | a4*2 c5 d5*2 f5*3 | e5*2 d5 c5*5 | d5*2 c5 bb4*2 a4 g4*2 | a4*5 -*3 |
  ${calls} | c5*2 bb4 g4*5 | ${climb} | g5*2 f5 d5*2 c5 bb4 g4 | a4*2 g4 f4*3 -*2 |
  d5*3 f5*3 a5*2 | g5*5 e5 f5 g5 | e5*3 c5*3 e5*2 | f5*5 e5 d5*2 |
  bb4*3 d5*3 f5*2 | e5*5 c5 d5 e5 | d5*3 c5*3 bb4*2 | c5*4 bb4*2 g4*2 |
  a4*2 c5 d5*2 c5*3 | a4 c5 a4 g4 e4*4 | f4 g4 a4 bb4 d5*4 | db5*2 c5 bb4*5 | ${climb} | g5*2 f5 d5*2 bb4 g4 e4 | f4*4 -*4`,
);

// The bass leans with the call, and walks where the harmony turns.
const bassFirst = 'f2*3 c3*2 f2 c3*2 | a2*3 e3*2 a2 e3*2 | bb2*3 f3*2 bb2 f3*2';
const bassLine = line(
  meter,
  `${bassFirst} | c3*3 g2*2 c3 c3*2 | d3*3 a2*2 d3 d3*2 | c3*3 e3*2 c3 a2*2 | bb2*3 - c3*2 e3*2 | f3*3 c3*2 f2 g2*2 |
  ${bassFirst} | c3*3 g2*2 c3 c3*2 | d3*3 a2*2 d3 d3*2 | f#2*3 a2*2 f#2 d3*2 | g2*3 - c3*2 e3*2 | f3*3 c3*2 f2 a2*2 |
  bb2*6 f3*2 | c3*6 b2*2 | a2*6 e3*2 | d3*6 a2*2 | g2*6 d3*2 | a2*6 e3*2 | bb2*4 f3*2 bb2*2 | c3*3 c3 c3*2 e3*2 |
  ${bassFirst} | bb2*3 db3*2 bb2 bb2*2 | a2*3 c3*2 a2 a2*2 | f#2*3 a2*2 f#2 d3*2 | g2*3 - c3*2 e3*2 |
  f3*3 - c3 d3 e3 c3`,
  0.75,
);

// The guitar leaves gaps at first, rolls in waves under the flute, and never rests when the tune comes home.
const pickedChords = [
  ...during(meter, 1, 8, broken(meter, harmony, 'a3', '0 - 2 13 - 2 13 -')),
  ...during(meter, 9, 16, broken(meter, harmony, 'a3', '0 2 13 - 2 13 - 2')),
  ...during(meter, 17, 24, broken(meter, harmony, 'f3', '0 1 2 3 4 3 2 1')),
  ...during(meter, 25, 32, broken(meter, harmony, 'a3', '0 2 13 2 0 13 2 1')),
];

// Little bells answer where the melody holds its breath; in the end a second voice walks below it.
const answers = line(
  meter,
  `| -*4 g5 a5 c6*2 || -*4 e5 g5 c6*2 || -*4 e5 g5 a5*2 || -*4 c6 a5 f5 c5 |
  | -*4 g5 a5 c6*2 || -*4 e5 g5 c6*2 || -*4 a5 c6 d6*2 || -*5 a5 c6 d6`,
  0.5,
);
const lastAnswers = line(meter, '| -*4 g5 a5 c6*2 || -*4 f5 g5 db6*2 || -*4 a5 c6 d6*2', 0.5);
const secondVoice = line(
  meter,
  'f4*5 a4*3 | e4*3 c4*5 | d4*5 f4*3 | f4*3 g4*5 | f4*5 a4*3 | a4*3 f#4*5 | bb4*5 g4*2 c4 | a3*4 -*4',
  0.6,
);

export const home: Tune = {
  tempo: 98,
  swing: 0.55,
  loudness: -20,
  meter,
  bars: 32,
  harmony,
  melody,
  parts: [
    {
      instrument: band.marimba,
      notes: [...during(meter, 1, 16, melody), ...during(meter, 25, 32, melody)],
      level: 0.55,
      pan: -0.1,
    },
    { instrument: band.celesta, notes: raised(during(meter, 1, 8, melody), 12), level: 0.15, pan: 0.2, room: 0.5 },
    { instrument: band.celesta, notes: raised(during(meter, 9, 16, melody), 12), level: 0.2, pan: 0.2, room: 0.5 },
    { instrument: band.celesta, notes: raised(during(meter, 25, 32, melody), 12), level: 0.2, pan: 0.2, room: 0.5 },
    { instrument: band.flute, notes: during(meter, 17, 24, melody), level: 0.13, pan: 0.1, room: 0.5 },
    { instrument: band.flute, notes: during(meter, 25, 32, melody), level: 0.07, pan: 0.1, room: 0.6 },
    {
      instrument: band.celesta,
      notes: [...answers, ...from(meter, 25, lastAnswers)],
      level: 0.24,
      pan: 0.45,
      room: 0.6,
    },
    { instrument: band.pizzicato, notes: from(meter, 25, secondVoice), level: 0.45, pan: -0.4 },
    { instrument: band.guitar, notes: pickedChords, level: 0.34, pan: -0.35 },
    { instrument: band.strings, notes: during(meter, 9, 32, held(harmony, 'a3')), level: 0.06, room: 0.6 },
    { instrument: band.bass, notes: bassLine, level: 0.3, room: 0.05 },
    { instrument: band.brush, notes: beat(meter, '..x...x.', 32), level: 1.1, pan: 0.25 },
    {
      instrument: band.shaker,
      notes: withFills(meter, during(meter, 5, 32, beat(meter, 'oxoxoxox', 32)), 'oxoxxxxx', [8, 16, 24]),
      level: 0.65,
      pan: 0.4,
    },
    { instrument: band.drum, notes: beat(meter, 'x..o.o..', 32), level: 0.22, room: 0.05 },
  ],
};
