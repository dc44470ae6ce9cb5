import { glide, rush } from '../synth/air';
import { celesta, glass, marimba, woodBlock } from '../synth/bodies';
import { call, type Effect, hit, run } from './Effect';

/**
 * Buttons, boxes, choices and things that fly to their counter. What is heard in every scene keeps to notes that the
 * keys of all the music share: C, D, E, G and A.
 */
export const interfaceEffects = {
  button: {
    prominence: 'touch',
    room: 0.1,
    layers: [
      [0, hit(woodBlock, 'a5'), 0.8],
      [0, glide({ from: 'a5', to: 'e5', seconds: 0.06, attack: 0.002 }), 0.5],
    ],
  },
  /** A peg of the wheel slips past its pointer. */
  tick: {
    prominence: 'touch',
    room: 0.05,
    layers: [
      [0, hit(woodBlock, 'd6'), 0.7],
      [0, hit(marimba, 'd5'), 0.3],
    ],
  },
  pop: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 260, to: 720, seconds: 0.13, warmth: 0.15 })],
      [0.07, hit(marimba, 'c5'), 0.5],
      [0.13, hit(marimba, 'g5'), 0.5],
    ],
  },
  pop2: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 260, to: 660, seconds: 0.12 })],
      [0.13, glide({ from: 350, to: 880, seconds: 0.12 })],
      ...run(marimba, 'c5 e5 g5 c6', 0.08, 0.09, 0.5),
    ],
  },
  /** A sheet of paper, in two folds. */
  unfold: {
    prominence: 'touch',
    layers: [
      [0, rush({ seconds: 0.22, from: 1800, to: 4200, attack: 0.07, grain: 240 })],
      [0.2, rush({ seconds: 0.3, from: 2600, to: 1500, attack: 0.05, grain: 180 }), 0.8],
    ],
  },
  change: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.45, from: 1200, to: 5200, attack: 0.2 }), 0.5],
      ...run(celesta, 'f5 a5 c6 f6', 0.1, 0.065, 0.6),
    ],
  },
  change1: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.3, from: 900, to: 3600, attack: 0.12 }), 0.5],
      ...run(celesta, 'c5 f5 a5', 0.06, 0.075, 0.6),
    ],
  },
  change2: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.3, from: 1100, to: 4200, attack: 0.12 }), 0.5],
      ...run(celesta, 'd5 g5 bb5', 0.06, 0.075, 0.6),
    ],
  },
  shutter: {
    prominence: 'action',
    room: 0.1,
    layers: [
      // The shutter opens and closes, then the light loads again.
      [0, hit(woodBlock, 'e5'), 0.8],
      [0.07, hit(woodBlock, 'a5'), 0.7],
      [0.02, rush({ seconds: 0.2, from: 5200, to: 2600, attack: 0.01 }), 0.4],
      [0.12, hit(celesta, 'e6'), 0.3],
    ],
  },
  fly: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.6, from: 500, to: 3400, attack: 0.3, width: 0.8 }), 0.7],
      ...run(celesta, 'd5 g5 a5 d6', 0.12, 0.08, 0.3),
    ],
  },
  gift: {
    prominence: 'reward',
    layers: [
      // The ribbon, the lid, and what was inside.
      [0, rush({ seconds: 0.35, from: 2200, to: 4200, attack: 0.1, grain: 90 }), 0.7],
      [0.3, glide({ from: 240, to: 680, seconds: 0.14 }), 0.8],
      ...run(celesta, 'f5 a5 c6 d6 f6 a6', 0.38, 0.075, 0.55),
      [0.84, hit(marimba, 'f4'), 0.6],
      [0.84, hit(marimba, 'c5'), 0.5],
    ],
  },
  spin: {
    prominence: 'action',
    layers: [
      // Capsules tumble in a drum that turns for three seconds and slows down towards the end.
      ...tumble(3, 30),
      [0, rush({ seconds: 3, from: 700, to: 450, attack: 0.4, hold: 1.6, grain: 14 }), 0.35],
    ],
  },
  spinstop: {
    prominence: 'reward',
    layers: [
      [0, glide({ from: 620, to: 240, seconds: 0.16 })],
      [0.42, hit(woodBlock, 'd5'), 0.7],
      [0.56, hit(woodBlock, 'f5'), 0.35],
      ...run(celesta, 'c6 f6 a6', 0.5, 0.08, 0.45),
    ],
  },
  logo: {
    prominence: 'reward',
    room: 0.5,
    layers: [...call(celesta, 'a5 c6 d6 c6', 0, 0.095, 0.6), [0.76, hit(marimba, 'f4')], [0.76, hit(glass, 'f6'), 0.2]],
  },
} satisfies Record<string, Effect>;

/** Knocks that start dense and come apart, as a drum runs out. */
function tumble(seconds: number, count: number): Effect['layers'] {
  const pitches = ['d5', 'a5', 'f5', 'c5', 'g5'];
  return Array.from({ length: count }, (_, index) => [
    seconds * 0.96 * (index / count) ** 1.35,
    hit(index % 3 === 0 ? woodBlock : marimba, pitches[(index * 2) % pitches.length]),
    0.35 + 0.25 * Math.abs(Math.sin(index * 1.7)),
  ]);
}
