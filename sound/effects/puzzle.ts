import { glide, rush } from '../synth/air';
import { celesta, clay, glass, glockenspiel, marimba, metal, pizzicato, plank, woodBlock } from '../synth/bodies';
import { type Effect, hit, type Layer, run } from './Effect';

/** Splinters that jump away after a blow. */
function splinters(body: Parameters<typeof hit>[0], notes: string, level: number): Layer[] {
  return run(body, notes, 0.04, 0.045, level);
}

/** What an endless source gives away: it squashes, hops and lets something go. */
function gives(first: Layer, notes: string): Effect {
  return {
    prominence: 'action',
    layers: [first, [0.05, glide({ from: 300, to: 640, seconds: 0.12 }), 0.6], ...run(marimba, notes, 0.14, 0.08, 0.6)],
  };
}

/** The grid puzzle: blocks, the things on its board by their number, and the tools. */
export const puzzleEffects = {
  blocktap: {
    prominence: 'touch',
    layers: [
      [0, hit(woodBlock, 'e5'), 0.7],
      [0, glide({ from: 'e5', to: 'a5', seconds: 0.07 }), 0.5],
    ],
  },
  blockput: {
    prominence: 'action',
    layers: [
      [0, hit(plank, 294), 0.8],
      [0, hit(marimba, 'a3'), 0.7],
    ],
  },
  block11: {
    prominence: 'action',
    layers: [[0, hit(clay, 520)], ...splinters(clay, 'e6 b5 g6 d6', 0.35)],
  },
  // A shell of ice cracks.
  block12: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.12, from: 4200, attack: 0.002, grain: 500 }), 0.7],
      [0, hit(clay, 880), 0.6],
      ...splinters(glass, 'e7 c7 g7', 0.2),
    ],
  },
  // A balloon bursts, without a fright.
  block13: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 900, to: 260, seconds: 0.08, attack: 0.002 })],
      [0, rush({ seconds: 0.11, from: 1700, to: 900, attack: 0.002, width: 1.5 }), 0.9],
    ],
  },
  // A bubble or a cover opens; on the merge board, too.
  block14: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 420, to: 1250, seconds: 0.08 })],
      [0.05, rush({ seconds: 0.14, from: 4500, attack: 0.004, grain: 260 }), 0.3],
      [0.08, hit(celesta, 'd6'), 0.3],
    ],
  },
  // A bite into an apple.
  block16: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.13, from: 2400, to: 1500, attack: 0.004, grain: 320 })],
      [0.1, rush({ seconds: 0.1, from: 1900, to: 1300, attack: 0.004, grain: 320 }), 0.5],
      ...run(celesta, 'g5 c6', 0.16, 0.08, 0.4),
    ],
  },
  block18: {
    prominence: 'action',
    layers: [
      [0, hit(plank, 220)],
      [0.06, hit(plank, 330), 0.5],
      [0.1, hit(metal, 1400), 0.08],
    ],
  },
  block19: gives([0, hit(plank, 262), 0.7], 'e5 a5'),
  // A piece drops into its place.
  block20: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 700, to: 330, seconds: 0.22, attack: 0.03 }), 0.5],
      [0.3, hit(woodBlock, 'a4'), 0.8],
      [0.34, hit(marimba, 'e5'), 0.6],
    ],
  },
  // A gauge fills.
  block21: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 240, to: 520, seconds: 0.45, attack: 0.06, hold: 0.2, warmth: 0.2 }), 0.5],
      ...run(marimba, 'c5 d5 e5 g5', 0.05, 0.11, 0.6),
    ],
  },
  // Soda: the cap, the fizz, the glass.
  block22: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 380, to: 900, seconds: 0.06 })],
      [0.05, rush({ seconds: 0.9, from: 5200, to: 6800, attack: 0.1, hold: 0.2, grain: 420 }), 0.45],
      ...[300, 350, 410, 480, 560].map((hz, index): Layer => {
        return [0.3 + index * 0.09, glide({ from: hz, to: hz * 1.7, seconds: 0.08 }), 0.45];
      }),
    ],
  },
  block23: gives([0, hit(clay, 420), 0.5], 'c5 g5'),
  block24: gives([0, hit(woodBlock, 'd5'), 0.7], 'd5 a5'),
  block25: gives([0, hit(clay, 600), 0.5], 'g5 c6'),
  block26: gives([0, hit(glass, 'a5'), 0.5], 'e5 b5'),
  block27: gives([0, hit(pizzicato, 'a4'), 0.8], 'a4 e5'),
  block28: gives([0, hit(plank, 330), 0.6], 'c5 e5'),

  // The hammer strikes and four trails fly off.
  tool1: {
    prominence: 'reward',
    layers: [
      [0, hit(plank, 175)],
      [0, glide({ from: 190, to: 90, seconds: 0.2 }), 0.8],
      [0, hit(metal, 1500), 0.15],
      [0.2, rush({ seconds: 0.5, from: 1200, to: 5000, attack: 0.1 }), 0.6],
      ...run(celesta, 'a5 c6 e6 a6', 0.2, 0.06, 0.3),
    ],
  },
  // A round, soft burst.
  tool2: {
    prominence: 'reward',
    layers: [
      [0, glide({ from: 260, to: 75, seconds: 0.35, warmth: 0.4 })],
      [0, rush({ seconds: 0.55, from: 1600, to: 350, attack: 0.004, width: 1.8 }), 0.9],
      ...run(glockenspiel, 'e6 c7 a6 g7', 0.15, 0.07, 0.12),
    ],
  },
  tool3: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 300, to: 700, seconds: 0.12 }), 0.6],
      ...run(marimba, 'e5 a5', 0.08, 0.08, 0.7),
      [0.2, hit(celesta, 'e6'), 0.3],
    ],
  },
  // Three blocks leave, three new ones come.
  tool4: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.22, from: 3500, to: 1200, attack: 0.05 }), 0.6],
      [0.3, rush({ seconds: 0.25, from: 1200, to: 4200, attack: 0.12 }), 0.6],
      ...run(marimba, 'c5 e5 a5', 0.4, 0.07, 0.7),
    ],
  },
  change1tap: {
    prominence: 'action',
    layers: [0, 0.13, 0.26].flatMap((at, index): Layer[] => [
      [at, glide({ from: 300 + 60 * index, to: 620 + 110 * index, seconds: 0.09 }), 0.7],
      [at + 0.04, hit(celesta, ['c6', 'e6', 'g6'][index]), 0.4],
    ]),
  },
  // A row is swept to both sides.
  qtool: {
    prominence: 'reward',
    layers: [
      [0, glide({ from: 240, to: 560, seconds: 0.2 }), 0.8],
      [0.18, hit(marimba, 'a4')],
      [0.18, rush({ seconds: 0.7, from: 1200, to: 5000, attack: 0.12, width: 0.8 }), 0.8],
      ...run(celesta, 'a5 c6 e6 g6 a6', 0.2, 0.07, 0.35),
    ],
  },
  // The colour bomb flies to the middle and winds itself up ...
  qtool3tap: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.8, from: 700, to: 3600, attack: 0.5, grain: 22 }), 0.6],
      [0, glide({ from: 220, to: 660, seconds: 0.8, attack: 0.4, warmth: 0.2 }), 0.35],
      ...run(marimba, 'a4 c5 d5 e5 g5 a5', 0.1, 0.11, 0.35),
    ],
  },
  // ... then strews its light for two seconds.
  qtool3tap2: {
    prominence: 'action',
    room: 0.4,
    layers: [
      ...run(celesta, 'a5 e6 c6 g6 d6 a6 e6 c6 g6 a5 d6 e6 c7 g6 a6 e6 d6 a6', 0, 0.11, 0.4),
      ...run(marimba, 'a4 e5 c5 g5 d5 a5 e5 c5 g5', 0, 0.22, 0.4),
      [0, rush({ seconds: 2.2, from: 3500, to: 6000, attack: 0.4, hold: 0.8, grain: 18 }), 0.15],
    ],
  },
} satisfies Record<string, Effect>;
