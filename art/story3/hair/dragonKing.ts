/** The third cut: feathers under a crown of coral. */
import { at, box, brush, C, clay, clip, curve, line, oval, type Point, pair, ramp, soft } from '../../kit';
import type { Side } from '../../person/measures';
import { points } from '../../person/points';
import { flow, type Guides, lock, locks, mass, stray } from '../../person/strands';
import { type Cut, cast, gleams, under, untinted } from './parts';

const FEATHER_CAP = curve(
  points(
    '-80,172! -104,186 -112,140 -106,84 -80,34 -38,6 4,0 46,8 84,36 108,86 112,140 104,186 80,172! 84,128 62,90 20,60! -24,78 -62,100 -84,134',
  ),
);
const FEATHER_FRINGE = curve(points('20,60 -60,84 -90,124 -46,98 0,84'));
/** They part above the brows and end beside them: both can be seen. */
const TUFTS: readonly Guides[] = [
  ['20,56 -16,70 -52,86 -88,130', '14,5 -56,18 -100,74 -88,130'],
  ['22,54 4,66 -14,76 -42,98', '18,16 -24,36 -52,68 -42,98'],
  ['20,56 46,66 70,86 88,130', '16,5 72,16 102,74 88,130'],
  ['18,54 30,64 42,74 58,94', '20,18 48,34 66,62 58,94'],
];
const quills = (guides: Guides, colour: string) =>
  pair((side) => lock(guides, colour, { side, count: 5, shine: [0.3, 0.54], gloss: 0.9, depth: 4.5, seed: side + 3 }));
/** Cut to feathers that weigh nothing. */
export const feathers: Cut = {
  shade: () => cast(FEATHER_CAP) + cast(FEATHER_FRINGE),
  front(colour = '#322D52') {
    const inside =
      flow(['20,60 60,88 84,126 90,176', '14,0 74,18 110,90 108,170'], colour, {
        count: 9,
        shine: [0.38, 0.6],
        gloss: 1,
        seed: 3,
      }) +
      flow(['20,60 -24,76 -64,100 -88,176', '14,0 -60,8 -112,80 -108,170'], colour, {
        count: 10,
        shine: [0.38, 0.6],
        gloss: 1,
      });
    const feather = (s: Side) =>
      [
        ['86,104 90,150 98,184 140,206', '100,90 118,136 122,176 140,206'],
        ['82,124 84,170 92,204 130,234', '98,120 112,168 112,204 130,234'],
        ['78,146 76,190 78,216 104,250', '92,140 98,190 98,222 104,250'],
      ]
        .map(([a, b], i) =>
          lock([a, b], colour, { side: s, count: 5, shine: [0.3, 0.54], gloss: 0.95, depth: 4.5, seed: i + s + 4 }),
        )
        .reverse()
        .join('');
    return (
      pair(feather) +
      stray(colour, 1.05) +
      mass(FEATHER_CAP, colour, inside) +
      under(FEATHER_CAP, FEATHER_FRINGE, colour) +
      TUFTS.map((guides, i) =>
        lock(guides, colour, { count: 6, shine: [0.4, 0.64], gloss: 1, depth: 5, seed: i + 6 }),
      ).join('')
    );
  },
  gleam: () =>
    TUFTS.map((guides, i) => gleams(guides, 0.36, 0.58, i ? 5 : 7)).join('') +
    clip(
      FEATHER_CAP,
      pair((s) => gleams(['30,20 74,50 92,100 92,160', '16,2 76,18 110,90 108,166'], 0.46, 0.64, 5, s)),
    ) +
    untinted('20,57 19,40 16,20 15,5'),
  /** Light quills that lie on the shoulders. */
  middle: {
    under: (colour = '#322D52') => quills(['72,190 90,226 92,252 78,282', '86,186 108,226 108,256 78,282'], colour),
    over: (colour = '#322D52') => quills(['66,196 74,232 66,262 44,296', '84,196 96,236 84,276 44,296'], colour),
  },
  /** A cord with coral and gold, as a dragon king wears it. */
  woven: () =>
    line('M-84 208Q-94 250 -80 296', '#F2B544', 2.6) +
    clay(oval(-86, 236, 5), '#F26A5B', { depth: 2 }) +
    clay(oval(-87, 252, 6.4), C.mint, { depth: 2.4 }) +
    clay(oval(-85, 269, 5), '#F26A5B', { depth: 2 }) +
    clay(curve(points('-83,284 -74,292 -74,326 -80,320 -84,330 -88,319 -94,322 -90,292')), '#F26A5B', { depth: 3 }),
  back: {
    under: (colour = '#322D52') =>
      mass(
        curve(
          points(
            '0,40 70,44 104,110 114,180 126,228! 104,226 84,244 62,232 0,248 -62,232 -84,244 -104,226 -126,228! -114,180 -104,110 -70,44',
          ),
        ),
        ramp(colour).dark,
        soft(curve(points('-60,200 60,200 50,250 -50,250')), ramp(colour).ink, 0.6, 8),
      ),
    over: (colour = '#322D52') =>
      pair((side) =>
        locks(
          ramp(colour).dark,
          [
            ['36,130 48,180 44,220 56,262', 30],
            ['66,130 80,180 78,220 92,258', 32],
          ],
          { side, shine: [0.5, 0.68], gloss: 0.6, seed: side + 5 },
        ),
      ),
  },
  /** Thread, wound round one strand: on both sides it would look like earrings. */
  wovenBack: () =>
    at(
      -50,
      236,
      [-5, 0, 5].map((y) => clay(box(-6.5, y - 2.5, 13, 5, 2.5), y ? '#F2B544' : '#F26A5B', { depth: 1.4 })).join(''),
      1,
      14,
    ),
};

/** Coral that remembers being a crown. */
export const coralCrown = () => {
  const twig = (x: number, y: number, h: number, turn: number, k: number) =>
    at(
      x,
      y,
      brush(
        [
          [0, 4],
          [-2, -h * 0.5],
          [2, -h],
        ],
        9 * k,
        '#F26A5B',
        1,
        { w0: 1, w1: 0.6 },
      ) +
        brush(
          [
            [-1, -h * 0.4],
            [-9, -h * 0.62],
            [-12, -h * 0.86],
          ],
          6.4 * k,
          '#F26A5B',
          1,
          { w0: 1, w1: 0.7 },
        ) +
        brush(
          [
            [0, -h * 0.5],
            [9, -h * 0.68],
            [13, -h * 0.98],
          ],
          6.4 * k,
          '#F26A5B',
          1,
          { w0: 1, w1: 0.7 },
        ) +
        brush(
          [
            [-2, 0],
            [-4, -h * 0.5],
            [0, -h * 0.9],
          ],
          2 * k,
          '#FFC0A8',
          0.9,
        ),
      1,
      turn,
    );
  const band = points('-84,52 -50,22 0,10 50,22 84,52');
  return (
    [
      [-70, 40, 32, -38],
      [-40, 20, 44, -20],
      [0, 12, 58, 0],
      [40, 20, 44, 20],
      [70, 40, 32, 38],
    ]
      .map(([x, y, h, t]) => twig(x, y, h, t, 0.95))
      .join('') +
    brush(band, 10, '#F2B544', 1, { w0: 0.7, w1: 0.7 }) +
    brush(
      band.map(([x, y]): Point => [x, y - 2]),
      2.4,
      '#FFF0B8',
      0.9,
      { w0: 0.5, w1: 0.5 },
    ) +
    [
      [-54, 25],
      [-24, 15],
      [24, 15],
      [54, 25],
    ]
      .map(([x, y]) => clay(`M${x - 5} ${y}a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z`, '#FFFDF8', { depth: 2 }))
      .join('') +
    clay('M-9 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z', C.mint, { depth: 3 })
  );
};
