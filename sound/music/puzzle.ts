import * as band from './band';
import type { Tune } from './render';
import { beat, broken, chords, during, from, held, line } from './score';

/** Music of the grid puzzle: someone tiptoes round a riddle and has all the time in the world. A minor, A B A'. */
const meter = { steps: 8 };

const harmony = chords(
  meter,
  `Am7 | D7 | Am7 | D7 | Fmaj7 | G | C | E7 |
  Fmaj7 | Em7 | Dm7 | C | Fmaj7 | G | Am7 | E7sus4 E7 |
  Am7 | D7 | Am7 | D7 | Fmaj7 | G | Am7 | Am7 E7`,
);

const riddle = 'c5*2 e5*2 f#5 e5 -*2 | d5*2 a4 - c5*3 - | c5*2 e5*2 g5 e5 -*2 | f#5*2 d5 - a4*3 -';
const melody = line(
  meter,
  `${riddle} | a4*2 c5*2 e5 c5 a4*2 | b4*2 d5*2 g5 d5 b4*2 | e5*3 d5 c5*2 g4*2 | b4*2 g#4*2 e4*3 - |
  a4*4 c5*3 d5 | e5*4 b4*4 | d5*3 c5 a4*2 f4*2 | g4*6 -*2 | a4*4 c5*3 e5 | d5*4 g5*4 | e5*3 d5 c5*2 a4*2 | b4*4 g#4*3 - |
  ${riddle} | a4 c5 a4 c5 e5 c5 a4*2 | b4 d5 b4 d5 g5 d5 b4*2 | e5*2 c5*2 d5 b4 c5*2 | a4*3 - e4*2 -*2`,
);

const stroll = 'a2*2 -*2 e3*2 -*2 | d3*2 -*2 a2*2 c3*2';
const bassLine = line(
  meter,
  `${stroll} | ${stroll} | f2*2 -*2 c3*2 -*2 | g2*2 -*2 d3*2 b2*2 | c3*2 -*2 g2*2 -*2 | e3*2 -*2 b2*2 g#2*2 |
  f2*4 c3*4 | e3*4 b2*4 | d3*4 a2*4 | c3*4 g2*4 | f2*4 c3*4 | g2*4 d3*4 | a2*4 e3*4 | e3*4 e2*2 g#2*2 |
  ${stroll} | ${stroll} | f2*2 -*2 c3*2 -*2 | g2*2 -*2 d3*2 b2*2 | a2*2 -*2 e3*2 -*2 | a2*2 -*2 e3*2 g#2*2`,
  0.75,
);

// The answer to the riddle's question, from the other side of the room.
const echoes = line(meter, '-*6 c6 b5 | -*6 a5 f#5 | -*6 c6 b5 | -*6 a5 c6 |||| -*6 g#5 b5', 0.5);

export const puzzle: Tune = {
  tempo: 84,
  swing: 0.58,
  meter,
  bars: 24,
  harmony,
  melody,
  parts: [
    { instrument: band.pizzicato, notes: melody, level: 0.6, pan: -0.1, room: 0.45 },
    { instrument: band.marimba, notes: during(meter, 9, 24, melody), level: 0.2, pan: -0.2 },
    { instrument: band.flute, notes: during(meter, 9, 16, melody), level: 0.07, pan: 0.1, room: 0.6 },
    { instrument: band.celesta, notes: [...echoes, ...from(meter, 17, echoes)], level: 0.3, pan: 0.5, room: 0.8 },
    { instrument: band.marimba, notes: broken(meter, harmony, 'e3', '- 1 2 - - 3 2 -'), level: 0.3, pan: 0.35 },
    {
      instrument: band.guitar,
      notes: during(meter, 9, 16, broken(meter, harmony, 'e3', '0 2 1 2 3 2 1 2')),
      level: 0.2,
      pan: -0.4,
    },
    { instrument: band.strings, notes: during(meter, 9, 16, held(harmony, 'b3')), level: 0.05, room: 0.8 },
    { instrument: band.bass, notes: bassLine, level: 0.32, room: 0.05 },
    { instrument: band.tap, notes: beat(meter, '..x..ox.', 24), level: 0.7, pan: 0.3 },
    { instrument: band.woodBlock, notes: beat(meter, '.....o..', 24), level: 0.35, pan: -0.5, room: 0.6 },
  ],
};
