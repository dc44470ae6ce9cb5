import type { Body, Partial } from './struck';

/** Partials of a string: plucked at a part of its length, high ones weaker by `tilt` and gone sooner. */
function string(count: number, pluckedAt: number, tilt: number, seconds: number, stiffness = 0): Partial[] {
  return Array.from({ length: count }, (_, index): Partial => {
    const n = index + 1;
    const level = Math.abs(Math.sin(Math.PI * n * pluckedAt)) / n ** tilt;
    return [n * Math.sqrt(1 + stiffness * n * n), level, seconds / (1 + 0.35 * index)];
  });
}

/** Rosewood bars and soft mallets. */
export const marimba: Body = {
  attack: 0.003,
  knock: 0.35,
  partials: [
    [1, 1, 1.1],
    [4, 0.22, 0.28],
    [9.9, 0.06, 0.08],
  ],
};

/** Tuned wooden tongues, shorter and drier than the marimba. */
export const woodBlock: Body = {
  attack: 0.001,
  tracking: 0.3,
  partials: [
    [1, 1, 0.09],
    [1.52, 0.35, 0.05],
    [2.71, 0.3, 0.035],
    [5.1, 0.1, 0.015],
  ],
};

/** Steel plates over wooden boxes: the sweetest of the bells. */
export const celesta: Body = {
  attack: 0.002,
  knock: 0.12,
  partials: [
    [1, 1, 1.6],
    [2.0, 0.12, 0.9],
    [4.02, 0.2, 0.5],
    [9.1, 0.05, 0.12],
  ],
};

/** Small bright steel bars. */
export const glockenspiel: Body = {
  attack: 0.001,
  tracking: 0.35,
  partials: [
    [1, 1, 1.3],
    [2.76, 0.28, 0.6],
    [5.4, 0.14, 0.25],
    [8.93, 0.05, 0.1],
  ],
};

/** Wine glasses touched with a spoon. */
export const glass: Body = {
  attack: 0.001,
  tracking: 0.3,
  partials: [
    [1, 1, 0.9],
    [1.006, 0.5, 1.1],
    [2.32, 0.4, 0.5],
    [4.25, 0.2, 0.3],
    [6.63, 0.08, 0.12],
  ],
};

/** Thin coins and small cymbals. */
export const metal: Body = {
  attack: 0.001,
  tracking: 0.2,
  partials: [
    [1, 1, 0.5],
    [1.48, 0.6, 0.4],
    [2.09, 0.5, 0.3],
    [2.87, 0.35, 0.2],
    [4.16, 0.2, 0.12],
  ],
};

/** A plank, a box, a cupboard door. */
export const plank: Body = {
  attack: 0.001,
  tracking: 0.3,
  partials: [
    [1, 1, 0.13],
    [1.83, 0.6, 0.09],
    [2.64, 0.5, 0.06],
    [4.4, 0.3, 0.035],
    [7.2, 0.15, 0.02],
  ],
};

/** Fired clay and thick ice: short, with odd partials. */
export const clay: Body = {
  attack: 0.001,
  tracking: 0.3,
  partials: [
    [1, 0.9, 0.12],
    [1.71, 0.8, 0.1],
    [2.93, 0.7, 0.08],
    [4.37, 0.4, 0.05],
    [6.9, 0.3, 0.03],
  ],
};

/** Nylon strings under fingertips. */
export const guitar: Body = { attack: 0.003, knock: 0.25, damper: 0.12, partials: string(12, 0.22, 1.5, 1.9) };

/** Bowed instruments, plucked. */
export const pizzicato: Body = { attack: 0.002, knock: 0.3, partials: string(9, 0.3, 1.35, 0.42) };

/** A round double bass, with enough harmonics to be heard on a phone. */
export const bass: Body = { attack: 0.006, damper: 0.08, tracking: 0.15, partials: string(7, 0.3, 1.1, 1.1) };

/** A felt-covered piano with the lid closed. */
export const piano: Body = {
  attack: 0.004,
  damper: 0.25,
  tracking: 0.4,
  twin: 1.6,
  partials: string(10, 0.12, 1.75, 3.6, 0.0003),
};
