/** The fairy tale's terrace. */

import { body, rod, slab } from '../../items/parts';
import { at, clay, clip, curve, fill, glow, lin, line, oval, ramp } from '../../kit';
import { blade } from '../../room/flowers';
import { arranged, bush, ground } from '../../room/pottedPlants';
import { bark, mossy, rings, TALE, toadPot, toadstool } from './fairyTale';

const { oak, berry, moss, brass } = TALE;

/** A washstand in a watering can for giants: turn the rose, and it rains. */
export function giantCan(): string {
  const can = 'M-34 -104H44L50 -8Q50 0 42 0H-32Q-40 0 -40 -8Z';
  const window = 'M-20 -12V-56Q-20 -76 4 -76Q28 -76 28 -56V-12Z';
  return (
    ground(120, 0.4) +
    line('M44 -88Q82 -84 70 -44Q64 -22 48 -20', ramp(berry).deep, 12) +
    line('M44 -89Q80 -85 69 -45Q63 -24 48 -21', berry, 8) +
    line('M-22 -104Q-18 -138 8 -138Q34 -138 34 -104', ramp(berry).deep, 9) +
    line('M-22 -105Q-18 -137 8 -137Q34 -137 34 -105', berry, 6) +
    rod('M-34 -30L-60 -118', berry, 15) +
    // the rose, and a rain of drops into the basin
    at(
      -66,
      -134,
      body('M-8 12L-25 -8H25L8 12Z', brass) +
        fill(oval(0, -8, 25, 6), ramp(brass).light) +
        [-14, -5, 5, 14].map((x) => fill(oval(x, -8, 1.7), ramp(brass).deep)).join(''),
      1,
      -28,
    ) +
    clay(can, berry, {
      depth: 8,
      inside: [
        [-26, -90],
        [36, -92],
        [42, -46],
        [-28, -46],
        [38, -14],
        [-29, -10],
        [2, -94],
      ]
        .map(([x, y]) => fill(oval(x, y, 6.5), '#FFF6EA', 0.95))
        .join(''),
    }) +
    slab(5, -98, 88, 11, '#FFF1E2', 5) +
    fill(window, '#6B2F3E') +
    clip(
      window,
      fill(window, lin(['#FFD79A', '#F2A870'])) +
        fill(oval(4, -66, 13, 15), '#CDEFFF') +
        line(oval(4, -66, 13, 15), brass, 4) +
        fill('M-2 -74L6 -78L-4 -58L-8 -62Z', '#FFFFFF', 0.8),
    ) +
    line(window, '#FFF1E2', 4.5) +
    rod('M4 -36V-45Q4 -50 11 -49', brass, 4) +
    line('M12 -46V-34', '#CDEFFF', 3) +
    body('M-26 -34H34Q32 -14 18 -13H-10Q-24 -14 -26 -34Z', '#FFFBF2') +
    fill(oval(4, -34, 27, 4.5), '#A9DDE8') +
    at(52, 1, toadstool(11, berry)) +
    at(-46, 1, toadstool(8, '#F2A03C')) +
    bush(
      [
        [-36, -2, 15, 7],
        [30, -1, 18, 6],
      ],
      moss,
      5,
    )
  );
}

/** Steps for somebody who hops. */
export const stumpSteps = () =>
  ground(92) +
  [
    [-30, 50, 36],
    [0, 33, 36],
    [30, 16, 36],
  ]
    .map(([x, h, w]) => at(x, 0, slab(0, 0, w, h, oak, 5, { inside: bark(w, h) }) + rings(0, -h, w / 2 + 1, 6.5)))
    .join('') +
  at(-37, -50, arranged('pansy', { w: 26, h: 17, r: 6, count: 4, leaves: 4 }, 9, toadPot(18, 11), 8)) +
  at(37, -16, arranged('poppy', { w: 26, h: 24, r: 6.6, count: 4, leaves: 5 }, 10, toadPot(18, 12), 8)) +
  at(-12, 2, toadstool(7, berry)) +
  mossy(14, 1, 26);

/** A strawberry for bare feet. */
export const berryMat = () => {
  const fruit = curve([
    [-46, -20],
    [-34, -34],
    [-4, -36],
    [32, -28],
    [64, -17],
    [34, -6],
    [-6, -1],
    [-36, -6],
  ]);
  return (
    glow(2, -16, 74, '#4A2334', 0.26, 20) +
    clay(fruit, berry, {
      depth: 3,
      inside: [
        [-26, -26],
        [-26, -12],
        [-6, -30],
        [-6, -18],
        [-6, -7],
        [16, -26],
        [16, -12],
        [36, -18],
        [50, -17],
      ]
        .map(([x, y]) => fill(oval(x, y, 3, 1.5), '#FFE59A'))
        .join(''),
    }) +
    [[-160], [-125], [-90], [-50], [-20]]
      .map(([turn]) => at(-40, -19, `<g transform="scale(1 .5)">${blade(0, 0, 30, turn, moss, 0.6)}</g>`))
      .join('') +
    [[60], [100], [140]]
      .map(([turn]) => at(-44, -19, `<g transform="scale(1 .5)">${blade(0, 0, 18, turn, '#A9CF72', 0.6)}</g>`))
      .join('') +
    line('M-44 -19Q-56 -22 -64 -17', '#6FA645', 4)
  );
};
