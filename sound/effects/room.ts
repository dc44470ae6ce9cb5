import { glide, type Rush, rush } from '../synth/air';
import { glass, marimba, metal, plank } from '../synth/bodies';
import { type Effect, hit, type Layer, strokes } from './Effect';

const broom: Rush = { seconds: 0.42, from: 1500, to: 3000, attack: 0.14, grain: 240, width: 1.1 };
const paintBrush: Rush = { seconds: 0.85, from: 1300, to: 2600, attack: 0.3, hold: 0.15, grain: 130, width: 0.9 };

/** Clearing, building and painting the room. */
export const roomEffects = {
  hammer: {
    prominence: 'action',
    // The hammer comes down every half second.
    layers: [0.5, 1, 1.5, 2].flatMap((at, index): Layer[] => [
      [at, hit(plank, 250 + 14 * index)],
      [at, hit(metal, 1900), 0.12],
    ]),
  },
  clean: { prominence: 'action', layers: strokes([0, 0.3, 0.6, 0.9], broom) },
  brush: {
    prominence: 'action',
    layers: [...strokes([0, 1], paintBrush), [0, rush({ seconds: 0.3, from: 500, to: 800, attack: 0.1 }), 0.3]],
  },
  floor: {
    prominence: 'action',
    layers: [0, 0.17, 0.34, 0.56].map(
      (at, index): Layer => [at, hit(plank, [230, 262, 294, 196][index]), 1 - 0.1 * index],
    ),
  },
  // Somebody walks into a glass door.
  thud: {
    prominence: 'action',
    layers: [
      [0, hit(plank, 82)],
      [0, hit(plank, 123), 0.6],
      [0.004, hit(plank, 205), 0.4],
      [0.02, hit(glass, 640), 0.22],
      [0.1, hit(glass, 605), 0.12],
      [0.17, hit(glass, 655), 0.07],
    ],
  },
  // A slipper that has been worn for eight months, behind the scenes.
  squeak: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 880, to: 1750, seconds: 0.16, warmth: 0.5 })],
      [0.24, glide({ from: 1250, to: 2300, seconds: 0.2, warmth: 0.5 }), 0.8],
    ],
  },
  remove: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 240, to: 620, seconds: 0.18, warmth: 0.2 })],
      [0.14, rush({ seconds: 0.5, from: 1800, to: 700, attack: 0.05, width: 1.5 }), 0.9],
      [0.2, hit(marimba, 'c5'), 0.4],
      [0.28, hit(marimba, 'f5'), 0.35],
    ],
  },
} satisfies Record<string, Effect>;
