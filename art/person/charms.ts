import {
  at,
  bloom,
  bow,
  brush,
  C,
  clay,
  curve,
  fill,
  glint,
  heart,
  lin,
  line,
  oval,
  pair,
  poly,
  ramp,
  star,
} from '../kit';
import { points } from './points';

/** Small treasures that hang from 0,0 downwards: on earrings, on necklaces, on bags. */
export const charm = {
  heart: (colour = C.coral) =>
    at(0, 7, clay(heart(0, 0, 8), colour, { depth: 2.6 }) + fill(oval(-3, -3.4, 1.8, 1.3), '#FFFFFF', 0.9)),
  star: (colour = C.gold) =>
    at(0, 8, clay(star(0, 0, 9), colour, { depth: 2.6 }) + fill(oval(-2, -3, 1.5), '#FFFFFF', 0.8)),
  pearl: (r = 6) =>
    at(
      0,
      r,
      clay(oval(0, 0, r), '#FFF3EC', { depth: r * 0.42, dark: 0.7 }) +
        fill(oval(-r * 0.32, -r * 0.36, r * 0.26), '#FFFFFF'),
    ),
  moon: (colour = C.gold) =>
    at(
      0,
      9,
      clay(curve(points('4,-9! -5,-6 -9,1 -4,8 4,9! -1,3 -1,-4')), colour, { depth: 2.4 }) +
        clay(star(5, 0, 4), '#FFF3D0', { depth: 1 }),
    ),
  gem(colour = '#C9A8FF') {
    const tone = ramp(colour);
    return (
      clay(
        poly(
          [
            [0, 0],
            [6, 6],
            [6, 14],
            [0, 21],
            [-6, 14],
            [-6, 6],
          ],
          1.6,
        ),
        colour,
        {
          depth: 2.6,
          inside:
            fill('M0 0L-6 6L-2 8ZM-6 14L-2 8L0 21Z', '#FFFFFF', 0.5) +
            fill('M0 0L6 6L2 8ZM6 14L2 8L0 21Z', tone.deep, 0.3),
        },
      ) + fill(oval(-2.4, 8, 1.1, 2.4), '#FFFFFF', 0.95)
    );
  },
  cherry: () =>
    line('M0 0Q-6 5 -6 11M0 0Q6 5 6 13', '#5BAF6A', 1.6) +
    clay(curve(points('0,1 6,-2 12,1 6,4')), '#6CC97A', { depth: 1.4 }) +
    [
      [-6, 14],
      [6, 16],
    ]
      .map(([x, y]) => clay(oval(x, y, 5), '#F0476B', { depth: 2 }) + fill(oval(x - 1.6, y - 1.8, 1.3), '#FFFFFF', 0.9))
      .join(''),
  flower: (colour = '#FFFFFF') => at(0, 9, bloom(0, 0, 9.5, colour)),
  bow: (colour = C.coral) => at(0, 6, bow(0, 0, 0.36, colour)),
  lemon: () =>
    at(
      0,
      9,
      clay(oval(0, 0, 9), C.gold, { depth: 2 }) +
        fill(oval(0, 0, 7), '#FFF6CF') +
        [0, 60, 120, 180, 240, 300]
          .map((a) => at(0, 0, fill('M0 -1.2L2.4 -5.6Q0 -7 -2.4 -5.6Z', '#FFD84D'), 1, a))
          .join(''),
    ),
  butterfly: (colour = C.lavender) =>
    at(
      0,
      8,
      pair(
        (s) =>
          clay(curve(points('0,0! 5,-8 12,-8 11,0 4,2').map(([x, y]) => [x * s, y])), colour, { depth: 2 }) +
          clay(curve(points('0,1! 6,2 9,7 4,10').map(([x, y]) => [x * s, y])), C.rose, { depth: 1.6 }),
      ) + fill(oval(0, 1, 1.2, 5.5), ramp(C.gold).deep),
    ),
  shell: (colour = '#FFC7B8') =>
    at(
      0,
      8,
      clay(curve(points('0,9! -9,2 -8,-5 0,-8 8,-5 9,2')), colour, {
        depth: 2.6,
        inside: line('M0 9L-5.4 -6M0 9L0 -8M0 9L5.4 -6', ramp(colour).deep, 1.2, 0.6),
      }),
    ),
  tassel: (colour = C.coral) =>
    clay(oval(0, 3, 3.4), C.gold, { depth: 1.4 }) +
    [-3.6, -1.2, 1.2, 3.6]
      .map((x) =>
        brush(
          [
            [x * 0.5, 6],
            [x, 14],
            [x * 1.2, 24],
          ],
          2.8,
          colour,
          1,
          { w0: 1, w1: 0.8 },
        ),
      )
      .join('') +
    line('M-2 7H2', C.gold, 2.4),
  key: () =>
    line('M0 8V20M0 16H4M0 20H4.6', '#E2A21C', 2.6) +
    `<path d="${heart(0, 5, 5)}" fill="none" stroke="#F4B93A" stroke-width="2.6"/>`,
  coin: () => at(0, 7, clay(oval(0, 0, 7.4), C.gold, { depth: 2 }) + fill(star(0, 0, 4), '#FFF3D0')),
  hoop: (r = 9) =>
    `<path d="${oval(0, r, r * 0.86, r)}" fill="none" stroke="${lin(['#FFE08A', '#E9A820', '#FFD45E'])}" stroke-width="3"/>` +
    fill(oval(-r * 0.6, r * 0.5, 1.1, 2), '#FFFFFF', 0.9),
  drops: () =>
    [
      [0, 0, 3.6],
      [0, 8, 4.6],
      [0, 18, 6],
    ]
      .map(([x, y, r]) => at(x, y, charm.pearl(r)))
      .join(''),
  chandelier: () =>
    clay(curve(points('0,0 9,8 0,11 -9,8')), C.gold, { depth: 2 }) +
    [
      [-8, 9, 3],
      [0, 12, 4],
      [8, 9, 3],
    ]
      .map(([x, y, r]) => line(`M${x} ${y - 2}V${y + 3}`, '#E2A21C', 1.2) + at(x, y + 2, charm.pearl(r)))
      .join('') +
    fill(oval(0, 6, 2.2), C.coral),
  diamond: () =>
    clay(
      poly(
        [
          [-6, 0],
          [6, 0],
          [9, 5],
          [0, 15],
          [-9, 5],
        ],
        1,
      ),
      '#BDEBFF',
      { depth: 2.4, inside: fill('M-9 5H9L0 15Z', '#7FD0F5', 0.5) + fill('M-6 0L-3 5H3L6 0Z', '#FFFFFF', 0.7) },
    ) + glint(-3, 3, 0.2),
};
