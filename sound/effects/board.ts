import { glide, rush } from '../synth/air';
import { celesta, glockenspiel, marimba, woodBlock } from '../synth/bodies';
import { type Effect, hit, run } from './Effect';

/** Five-note scale in the key of the merge board's music: every note fits every chord. */
const scale = 'a4 b4 d5 e5 g5 a5 b5 d6 e6 g6 a6 b6 d7 e7'.split(' ');

/** Two things become one: the better the new one, the higher and the richer it sounds. */
function merge(level: number): Effect {
  const from = level - 1;
  const effect: Effect = {
    prominence: 'action',
    layers: [
      [0, glide({ from: 420 + 30 * level, to: 840 + 60 * level, seconds: 0.07 }), 0.5],
      [0.03, hit(marimba, scale[from]), 0.9],
      [0.1, hit(celesta, scale[from + 2]), 0.7],
      // A glint on top carries the sound on a phone.
      [0.1, hit(glockenspiel, scale[from + 2]), 0.12],
    ],
  };
  if (level >= 4) effect.layers.push([0.17, hit(celesta, scale[from + 4]), 0.5]);
  if (level >= 6) effect.layers.push([0.1, hit(marimba, scale[from - 2]), 0.5]);
  if (level >= 8) effect.layers.push(...run(glockenspiel, 'g6 b6 d7 g7', 0.24, 0.06, 0.12));
  return effect;
}

const levels = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
type Combo = `combo${(typeof levels)[number]}`;

/** The merge board. */
export const boardEffects = {
  ...(Object.fromEntries(levels.map((level) => [`combo${level}`, merge(level)])) as Record<Combo, Effect>),
  drop: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 980, to: 520, seconds: 0.08 }), 0.7],
      [0.06, hit(woodBlock, 'd5'), 0.9],
    ],
  },
  target: {
    prominence: 'action',
    layers: [...run(celesta, 'd6 g6', 0, 0.11, 0.6), [0, rush({ seconds: 0.2, from: 4000, attack: 0.05 }), 0.1]],
  },
} satisfies Record<string, Effect>;
