import { glide, hum, type Rush, rush } from '../synth/air';
import { celesta, marimba, metal, woodBlock } from '../synth/bodies';
import { type Effect, hit, type Layer, run, strokes } from './Effect';

/** Small bubbles that rise and burst: start, lowest pitch. */
function bubbles(starts: [at: number, hz: number][], level = 1): Layer[] {
  return starts.map(([at, hz]): Layer => [at, glide({ from: hz, to: hz * 1.9, seconds: 0.05 + 18 / hz }), level]);
}

/** A rush that fills a loop evenly: two halves that swell and fade in turn. */
function steady(loop: number, recipe: Omit<Rush, 'seconds'>, level: number): Layer[] {
  const part = (at: number): Layer => [at, rush({ ...recipe, seconds: loop, attack: loop / 2 }), level];
  return [part(0), part(loop / 4), part(loop / 2), part((loop * 3) / 4)];
}

const bristles: Rush = { seconds: 0.24, from: 2600, to: 3600, attack: 0.09, grain: 160, width: 0.9 };
const powder: Rush = { seconds: 0.42, from: 3800, to: 2600, attack: 0.16, grain: 60, width: 1.2 };
const razor: Rush = { seconds: 0.34, from: 2100, to: 3900, attack: 0.1, grain: 420, width: 0.7 };
const cream: Rush = { seconds: 0.9, from: 900, to: 1500, attack: 0.4, grain: 40, width: 0.8 };
const water: Rush = { seconds: 1, from: 1500, to: 2700, attack: 0.35, hold: 0.25, grain: 300, width: 1.6 };

/**
 * Washing, shaving, make-up. The repeating ones move like the hand that holds the tool and rest at the seam, so that
 * one round of them also stands alone.
 */
export const careEffects = {
  bubble: {
    prominence: 'action',
    layers: [
      ...bubbles([
        [0, 420],
        [0.08, 610],
        [0.13, 520],
        [0.21, 820],
        [0.27, 700],
        [0.36, 1050],
      ]),
      [0, rush({ seconds: 0.5, from: 3000, to: 5200, attack: 0.12, grain: 220 }), 0.35],
    ],
  },
  wash: {
    prominence: 'background',
    loop: 2.1,
    layers: [
      ...strokes([0, 0.55, 1.08], water),
      ...bubbles(
        [
          [0.3, 480],
          [0.72, 700],
          [1.05, 560],
          [1.4, 860],
          [1.7, 620],
        ],
        0.14,
      ),
    ],
  },
  dry: {
    prominence: 'background',
    loop: 2,
    layers: [
      ...steady(2, { from: 1100, width: 1.7 }, 1),
      ...steady(2, { from: 3200, width: 1 }, 0.3),
      [0, hum(196, 2, [1, 0.5, 0.3, 0.1]), 0.05],
    ],
  },
  shave: {
    prominence: 'background',
    loop: 1.5,
    layers: [
      [0, hum(118, 1.5, [0.5, 0.8, 0.5, 0.6, 0.3, 0.25, 0.2, 0.1]), 0.08],
      ...steady(1.5, { from: 2800, width: 0.8, grain: 118 }, 0.35),
      ...strokes([0.1, 0.85], { seconds: 0.6, from: 1800, to: 3200, attack: 0.25, grain: 300 }, 0.5),
    ],
  },
  shaving: { prominence: 'background', loop: 2, room: 0.15, layers: strokes([0.02, 0.5, 1, 1.5], razor) },
  mascara: {
    prominence: 'background',
    loop: 2,
    room: 0.15,
    layers: strokes([0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75], bristles),
  },
  eyeshadow: { prominence: 'background', loop: 0.5, room: 0.1, layers: strokes([0.02], powder) },
  lipstick: { prominence: 'background', loop: 2, room: 0.15, layers: strokes([0.02, 1.02], cream) },
  /** A pencil draws one line after the other. */
  pencil: {
    prominence: 'touch',
    layers: strokes([0, 0.3, 0.6, 0.9, 1.2, 1.5], {
      seconds: 0.27,
      from: 2400,
      to: 3300,
      attack: 0.1,
      grain: 90,
      width: 0.7,
    }),
  },
  blusher: { prominence: 'touch', layers: strokes([0, 0.3, 0.6], powder) },
  concealer: {
    prominence: 'action',
    layers: [
      [0, glide({ from: 330, to: 210, seconds: 0.09 }), 0.8],
      [0.06, rush({ seconds: 0.2, from: 1400, to: 2300, attack: 0.05, grain: 90 }), 0.5],
      [0.16, glide({ from: 420, to: 760, seconds: 0.07 }), 0.5],
    ],
  },
  eye: { prominence: 'action', layers: run(celesta, 'a6 c7', 0, 0.07, 0.5) },
  pin: {
    prominence: 'action',
    layers: [
      [0, hit(woodBlock, 'e6'), 0.5],
      [0.05, glide({ from: 480, to: 1150, seconds: 0.07 }), 0.9],
    ],
  },
  pour: {
    prominence: 'action',
    layers: [
      ...bubbles([
        [0, 300],
        [0.13, 345],
        [0.26, 390],
        [0.39, 450],
        [0.52, 520],
      ]),
      [0, rush({ seconds: 0.8, from: 800, to: 1700, attack: 0.15, hold: 0.3 }), 0.2],
    ],
  },
  spray: {
    prominence: 'action',
    layers: [
      [0, rush({ seconds: 0.42, from: 5200, to: 4200, attack: 0.03, hold: 0.15, width: 1.4 })],
      [0.52, rush({ seconds: 0.5, from: 5200, to: 3800, attack: 0.03, hold: 0.18, width: 1.4 })],
    ],
  },
  cut: {
    prominence: 'action',
    layers: [0, 0.2, 0.4].flatMap((at): Layer[] => [
      [at, rush({ seconds: 0.09, from: 2800, to: 6200, attack: 0.05, grain: 300 }), 0.8],
      [at + 0.075, hit(metal, 'e7'), 0.22],
      [at + 0.075, hit(woodBlock, 'c6'), 0.3],
    ]),
  },
  put1: { prominence: 'touch', layers: run(marimba, 'g4 g5', 0, 0.01) },
} satisfies Record<string, Effect>;
