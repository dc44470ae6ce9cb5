import * as band from './band';
import type { Tune } from './render';
import { beat, broken, chords, during, from, line, raised, withFills } from './score';

/** Music of the merge board: light-footed and steady, it never asks for attention. In G, form A A' B A''. */
const meter = { steps: 8 };

const harmony = chords(
  meter,
  `G | Em7 | C | D7 | G | Em7 | Am7 D7 | G |
  G | Em7 | C | D7 | G | Em7 | Am7 D7 | G |
  C | G | Am7 | G | C | Bm7 | Am7 | D7 |
  G | Em7 | C | D7 | G | Em7 | Am7 D7 | G D7`,
);

const tune = 'b4*2 d5*2 e5 d5 b4*2 | g4*2 b4*2 d5*3 - | c5*2 e5*2 g5 e5 c5*2 | d5*2 c5 a4 f#4*2 -*2';
const melody = line(
  meter,
  `${tune} | b4*2 d5*2 e5 d5 b4*2 | g4*2 b4*2 e5*3 - | c5 b4 c5 e5 d5 c5 a4 f#4 | g4*3 d4 g4*2 -*2 |
  ${tune} | b4 d5 b4 d5 e5 d5 b4*2 | g4*2 b4*2 e5*2 g5*2 | e5*2 c5*2 d5 c5 a4 f#4 | g4*2 b4 d5 g5*2 -*2 |
  e5*3 d5 c5*2 g4*2 | d5*3 c5 b4*2 g4*2 | c5*3 b4 a4*2 c5*2 | b4*6 -*2 |
  e5*3 f#5 g5*2 e5*2 | d5*3 e5 f#5*2 d5*2 | c5*2 e5*2 g5*2 e5*2 | f#5*2 e5 d5 c5*2 a4*2 |
  ${tune} | b4*2 d5*2 e5 d5 b4*2 | g4*2 b4*2 e5*3 - | c5 b4 c5 e5 d5 c5 a4 f#4 | g4*3 d4 -*4`,
);

const bassTune =
  'g2*3 - d3*2 g2*2 | e3*3 - b2*2 e3*2 | c3*3 - g2*2 c3*2 | d3*3 - a2*2 c3*2 | b2*3 - d3*2 g2*2 | e3*3 - b2*2 e3*2';
const bassLine = line(
  meter,
  `${bassTune} | a2*3 - d3*2 f#2*2 | g2*3 - d3*2 d3*2 |
  ${bassTune} | a2*3 - d3*2 f#2*2 | g2*3 - g2 a2 b2*2 |
  c3*3 - g2*2 c3*2 | b2*3 - d3*2 b2*2 | a2*3 - e3*2 a2*2 | g2*3 - d3*2 b2*2 |
  c3*3 - g2*2 c3*2 | b2*3 - f#3*2 b2*2 | a2*3 - e3*2 a2*2 | d3*2 a2*2 d3 c3 b2 a2 |
  ${bassTune} | a2*3 - d3*2 f#2*2 | g2*3 - d3*2 f#2*2`,
  0.75,
);

// Little bells fill the gaps at the end of a phrase.
const bells = line(meter, '| -*6 b5 d6 || -*4 -*2 a5 c6 || -*6 b5 e6 || -*4 -*2 d5 d6', 0.5);
const lowerVoice = line(
  meter,
  'g4*4 e4*4 | g4*4 d4*4 | e4*4 e4*4 | d4*4 d4*4 | g4*4 c5*4 | f#4*4 a4*4 | e4*4 c5*4 | a4*4 f#4*4',
  0.6,
);

export const board: Tune = {
  tempo: 112,
  swing: 0.5,
  meter,
  bars: 32,
  harmony,
  melody,
  parts: [
    { instrument: band.marimba, notes: melody, level: 0.45, pan: -0.1 },
    { instrument: band.pizzicato, notes: during(meter, 9, 16, melody), level: 0.3, pan: 0.15 },
    { instrument: band.flute, notes: during(meter, 17, 24, melody), level: 0.11, pan: 0.15, room: 0.5 },
    { instrument: band.celesta, notes: raised(during(meter, 25, 32, melody), 12), level: 0.1, pan: 0.2, room: 0.5 },
    { instrument: band.flute, notes: from(meter, 17, lowerVoice), level: 0.07, pan: -0.4, room: 0.5 },
    {
      instrument: band.celesta,
      notes: [...bells, ...from(meter, 9, bells), ...from(meter, 25, bells)],
      level: 0.28,
      pan: 0.5,
      room: 0.6,
    },
    { instrument: band.guitar, notes: broken(meter, harmony, 'd3', '- - 123 - - 2 123 -'), level: 0.2, pan: -0.4 },
    { instrument: band.pizzicato, notes: broken(meter, harmony, 'g3', '0 - - 2 - 1 - 2'), level: 0.35, pan: 0.4 },
    { instrument: band.bass, notes: bassLine, level: 0.37, room: 0.08 },
    { instrument: band.shaker, notes: beat(meter, 'oxoxoxox', 32), level: 0.35, pan: 0.35 },
    {
      instrument: band.tap,
      notes: withFills(meter, beat(meter, '..x...x.', 32), '..x..xox', [8, 16, 24, 32]),
      level: 0.5,
      pan: 0.1,
    },
    { instrument: band.drum, notes: beat(meter, 'x..ox...', 32), level: 0.16, room: 0.1 },
  ],
};
