import * as band from './band';
import type { Tune } from './render';
import { beat, broken, chords, during, from, held, line, raised, withFills } from './score';

/** Music of the merge board: light-footed and steady, it never asks for attention. In G, form A A' B A''. */
const meter = { steps: 8 };

const harmony = chords(
  meter,
  `G | Em7 | Am7 | D7 | Bm7 | Em7 | Am7 D7 | G |
  G | Em7 | Am7 | D7 | Bm7 | E7 | Am7 D7 | G |
  Em7 | Bm7 | C | G | Em7 | Bm7 | Am7 | D7sus4 D7 |
  G | Em7 | Am7 | D7 | Bm7 | E7 | Am7 D7 | G D7`,
);

// Somebody hops over the stones of a path, stops to look, and hops on.
const hops = 'd5*2 b4 d5*2 e5 d5*2 | b4*2 g4 b4*2 -*3 | c5*2 a4 c5*2 d5 c5*2 | a4*2 f#4 a4*2 -*3 | d5*2 b4 d5*2 f#5*3';
const melody = line(
  meter,
  `${hops} | g5*2 e5 b4*2 -*3 | c5 d5 e5 c5 d5*2 a4*2 | b4*3 -*5 |
  ${hops} | e5*2 g#5 b5*2 -*3 | a5*2 g5 e5 d5*2 f#4 a4 | g4*3 -*5 |
  g5*4 f#5*2 e5*2 | f#5*3 d5*5 | e5*4 d5*2 c5*2 | d5*3 b4*5 |
  g4*2 b4*2 e5*2 g5*2 | f#5*3 e5 d5*4 | c5*2 e5*2 a5*2 g5*2 | g5*4 f#5*2 -*2 |
  ${hops} | e5*2 g#5 b5*2 -*3 | a5*2 g5 e5 d5*2 f#4 a4 | g4*3 -*5`,
);

const bassSteps =
  'g2*2 - g2 d3*2 -*2 | e3*2 - e3 b2*2 -*2 | a2*2 - a2 e3*2 -*2 | d3*2 - d3 a2*2 c3*2 | b2*2 - b2 f#3*2 -*2';
const bassLine = line(
  meter,
  `${bassSteps} | e3*2 - e3 b2*2 g2*2 | a2*2 - a2 d3*2 f#2*2 | g2*2 - g2 b2*2 d3*2 |
  ${bassSteps} | e3*2 - e3 b2*2 g#2*2 | a2*2 - a2 d3*2 f#2*2 | g2*2 - g2 d3 e3 f#3 d3 |
  e3*4 b2*4 | b2*4 f#3*4 | c3*4 g2*4 | g2*4 d3*4 | e3*4 b2*4 | b2*4 f#3*4 | a2*4 e3*4 | d3*3 d3 a2*2 f#2*2 |
  ${bassSteps} | e3*2 - e3 b2*2 g#2*2 | a2*2 - a2 d3*2 f#2*2 | g2*2 - g2 d3*2 f#2*2`,
  0.75,
);

// Little bells look round where the tune stops; in the end a second voice hops along below it.
const bells = line(meter, '| -*5 e6 d6 b5 || -*5 d6 c6 a5 || -*5 b5 d6 e6 || -*3 d5 g5 b5 d6*2', 0.5);
const lookRound = [
  ...bells,
  ...from(meter, 9, during(meter, 1, 4, bells)),
  ...from(meter, 25, during(meter, 1, 4, bells)),
];
const lowerVoice = line(
  meter,
  `b4*2 g4 b4*2 c5 b4*2 | g4*2 e4 g4*2 -*3 | a4*2 e4 a4*2 b4 a4*2 | f#4*2 d4 f#4*2 -*3 |
  b4*2 f#4 b4*2 d5*3 | b4*2 e5 g#5*2 -*3 | e5*2 c5 c5 a4*2 d4 f#4 | d4*3 -*5`,
  0.6,
);

export const board: Tune = {
  tempo: 112,
  swing: 0.54,
  meter,
  bars: 32,
  harmony,
  melody,
  parts: [
    // Marimba and bells belong to the things that are merged, so strings lead here.
    { instrument: band.pizzicato, notes: melody, level: 0.65, pan: -0.05 },
    { instrument: band.guitar, notes: melody, level: 0.25, pan: 0.15 },
    { instrument: band.flute, notes: during(meter, 17, 24, melody), level: 0.1, pan: 0.1, room: 0.5 },
    { instrument: band.flute, notes: raised(during(meter, 25, 32, melody), 12), level: 0.06, pan: 0.2, room: 0.5 },
    { instrument: band.guitar, notes: from(meter, 25, lowerVoice), level: 0.3, pan: -0.35 },
    { instrument: band.celesta, notes: lookRound, level: 0.16, pan: 0.5, room: 0.6 },
    { instrument: band.guitar, notes: broken(meter, harmony, 'b3', '- - 123 - - - 123 -'), level: 0.32, pan: -0.4 },
    {
      instrument: band.marimba,
      notes: during(meter, 9, 32, broken(meter, harmony, 'd4', '0 - - 2 - 1 - -')),
      level: 0.28,
      pan: 0.4,
    },
    { instrument: band.strings, notes: during(meter, 17, 24, held(harmony, 'b3')), level: 0.05, room: 0.6 },
    { instrument: band.bass, notes: bassLine, level: 0.3, room: 0.05 },
    { instrument: band.shaker, notes: beat(meter, 'oxoxoxox', 32), level: 0.55, pan: 0.35 },
    {
      instrument: band.tap,
      notes: withFills(meter, beat(meter, '..x...x.', 32), '..x..xox', [8, 16, 24, 32]),
      level: 0.6,
      pan: 0.1,
    },
    { instrument: band.drum, notes: beat(meter, 'x..ox...', 32), level: 0.16, room: 0.05 },
  ],
};
