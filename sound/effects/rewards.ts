import { glide, rush } from '../synth/air';
import { celesta, glass, glockenspiel, marimba, metal, pizzicato } from '../synth/bodies';
import { call, type Effect, hit, type Layer, run } from './Effect';

/** Several notes at once. */
function chord(body: Parameters<typeof hit>[0], notes: string, at: number, level: number): Layer[] {
  return run(body, notes, at, 0.012, level);
}

/** Praise, prizes and comfort. Those of the chapters are in F like the chapters' music. */
export const rewardEffects = {
  coin: {
    prominence: 'action',
    layers: [
      [0, hit(metal, 'a6'), 0.5],
      [0, hit(glockenspiel, 'a5'), 0.6],
      [0.075, hit(metal, 'd7'), 0.5],
      [0.075, hit(glockenspiel, 'd6'), 0.7],
    ],
  },
  jem: { prominence: 'action', layers: run(glass, 'd6 g6 a6', 0, 0.07, 0.6) },
  jempay: {
    prominence: 'action',
    layers: [...run(glass, 'a6 g6 d6', 0, 0.06, 0.5), [0.2, hit(marimba, 'g5'), 0.7], [0.2, hit(marimba, 'd5'), 0.5]],
  },
  star: {
    prominence: 'reward',
    layers: [
      [0, rush({ seconds: 0.5, from: 2500, to: 7000, attack: 0.2 }), 0.25],
      ...run(celesta, 'd5 g5 b5 d6', 0, 0.07, 0.55),
      [0.28, hit(celesta, 'g6')],
      [0.28, hit(glockenspiel, 'g5'), 0.5],
      [0.28, hit(marimba, 'd5'), 0.5],
    ],
  },
  success1: {
    prominence: 'reward',
    layers: [
      ...run(marimba, 'f4 a4 c5', 0, 0.08, 0.7),
      ...run(celesta, 'f5 a5 c6', 0, 0.08, 0.5),
      ...chord(celesta, 'd6 f6', 0.32, 0.5),
      ...chord(marimba, 'a4 c5 f5', 0.32, 0.6),
    ],
  },
  success2: {
    prominence: 'reward',
    room: 0.45,
    layers: [
      // The chapter's tune, the short way, with a shower of light behind the last chord.
      ...call(marimba, 'a4 c5 d5 c5', 0, 0.11, 0.7),
      ...call(celesta, 'a5 c6 d6 c6', 0, 0.11, 0.6),
      ...chord(marimba, 'f4 a4 c5', 0, 0.35),
      ...chord(marimba, 'bb3 d4 f4', 0.88, 0.35),
      ...call(celesta, 'd6 f6 g6', 0.88, 0.11, 0.6),
      ...chord(marimba, 'c4 e4 g4 bb4', 1.54, 0.35),
      ...run(celesta, 'g6 e6', 1.54, 0.22, 0.5),
      ...chord(marimba, 'f3 c4 f4 a4 c5', 1.98, 0.42),
      ...chord(celesta, 'a5 c6 f6', 1.98, 0.6),
      ...run(celesta, 'f6 a6 c7 a6 f6 c7 f6 a6', 2.2, 0.1, 0.2),
      [1.6, rush({ seconds: 1.4, from: 2500, to: 6500, attack: 0.5 }), 0.2],
    ],
  },
  success2end: {
    prominence: 'reward',
    room: 0.45,
    layers: [
      ...run(celesta, 'c6 a5 g5', 0, 0.2, 0.55),
      ...chord(marimba, 'bb3 d4 g4', 0, 0.5),
      ...chord(marimba, 'f3 c4 f4 a4', 0.6, 0.7),
      ...chord(celesta, 'f5 a5 c6', 0.6, 0.5),
    ],
  },
  success3: {
    prominence: 'reward',
    layers: [
      [0, rush({ seconds: 0.4, from: 1500, to: 6000, attack: 0.15 }), 0.35],
      ...run(marimba, 'c5 e5 g5 c6', 0, 0.06, 0.7),
      ...run(celesta, 'e6 g6 c7', 0.12, 0.06, 0.35),
    ],
  },
  // A new level is reached on the merge board, so this one is in G.
  levelup: {
    prominence: 'reward',
    room: 0.4,
    layers: [
      ...run(marimba, 'd4 g4 b4', 0, 0.12, 0.6),
      ...run(celesta, 'd5 g5 b5', 0, 0.12, 0.6),
      ...chord(marimba, 'e4 g4 c5', 0.36, 0.45),
      ...run(celesta, 'e6 d6 c6', 0.36, 0.12, 0.5),
      ...chord(marimba, 'g4 b4 d5', 0.78, 0.6),
      ...chord(celesta, 'd5 g5 b5 d6', 0.78, 0.55),
      ...run(glockenspiel, 'g5 b5 d6 g6', 0.95, 0.08, 0.15),
    ],
  },
  finish: {
    prominence: 'reward',
    layers: [...run(marimba, 'c5 f5', 0, 0.13, 0.7), ...run(celesta, 'c6 f6', 0, 0.13, 0.5)],
  },
  fail: {
    prominence: 'action',
    room: 0.4,
    layers: [
      // A sigh, a small shrug, and the last note looks up again.
      ...run(pizzicato, 'e5 d5 c5', 0, 0.2, 0.7),
      ...run(marimba, 'e4 d4 a3', 0, 0.2, 0.6),
      [0.66, glide({ from: 'a4', to: 'g4', seconds: 0.3, attack: 0.03 }), 0.25],
      ...chord(marimba, 'f4 a4', 0.66, 0.5),
      ...chord(marimba, 'g4 c5', 0.98, 0.45),
    ],
  },
} satisfies Record<string, Effect>;
