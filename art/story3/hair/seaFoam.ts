/** The first cut: sea foam, with a clip of shells. */
import { at, brush, clay, clip, curve, oval, type Point, pair, ramp, star } from '../../kit';
import type { Side } from '../../person/measures';
import { points } from '../../person/points';
import { combed, falling, flow, locks, mass, type Spine, stray } from '../../person/strands';
import { type Cut, cast, gleams, under, untinted } from './parts';

/** It covers the ears. */
const FOAM_CAP = curve(
  points(
    '-92,284! -116,244 -121,200 -121,150 -112,88 -84,36 -42,8 0,2 42,8 84,36 112,88 121,150 121,200 116,244 92,284! 86,236 76,184 82,152 80,122 48,78 0,48! -48,78 -80,122 -82,152 -76,184 -86,236',
  ),
);
const FOAM_FRINGE = pair((s) =>
  curve(points('0,48 34,72 66,98 92,152 104,110 60,30').map(([x, y]): Point => [x * s, y])),
);
const hanging = (colour: string, list: readonly Spine[]) =>
  pair((side) => locks(colour, list, { side, count: 8, shine: [0.3, 0.5], gloss: 1, depth: 7, seed: side + 4 }));
const behind = (colour = '#8DB3AB') => falling(ramp(colour).dark, 118, 430, { wave: 10 });
/** Parted like a curtain, over long waves. */
export const waves: Cut = {
  shade: () => cast(FOAM_CAP) + cast(FOAM_FRINGE),
  front(colour = '#8DB3AB') {
    const inside = [-1, 1]
      .map((s) =>
        flow(
          ['0,48 50,82 86,140 92,280', '0,2 84,16 128,110 92,280'],
          colour,
          { count: 11, shine: [0.4, 0.6], gloss: 1, seed: s + 4 },
          s,
        ),
      )
      .join('');
    const curtain = (s: Side) =>
      combed(['0,48 34,68 68,96 100,158', '0,3 60,12 108,74 100,158'], colour, {
        side: s,
        count: 4,
        shine: [0.38, 0.62],
        gloss: 1,
        seed: s + 6,
      });
    return stray(colour, 1.05) + mass(FOAM_CAP, colour, inside) + under(FOAM_CAP, FOAM_FRINGE, colour) + pair(curtain);
  },
  gleam: () =>
    clip(
      FOAM_CAP,
      pair((s) => gleams(['4,44 42,66 74,98 96,150', '4,10 62,24 112,84 112,170'], 0.4, 0.6, 10, s)),
    ) + untinted('0,48 1,34 0,18 0,4'),
  /** On her chest and behind her arms, so that none cuts it. */
  middle: {
    under: (colour = '#8DB3AB') =>
      hanging(colour, [
        ['96,150 114,220 108,280 122,330 102,380', 32],
        ['84,160 100,222 70,274 82,326 46,372 52,420', 32],
      ]),
    over: (colour = '#8DB3AB') => hanging(colour, [['92,140 108,212 90,270 104,320 64,370 70,436', 44]]),
  },
  /** Pearls and little stars, caught in the strands. */
  woven: () =>
    pair((s) =>
      points('98,236 88,292 96,344 112,284')
        .map(([x, y], i) =>
          i === 1
            ? clay(star(x * s, y, 8, 5, 0.55, 0.4), '#FFB7A0', { depth: 2.4 })
            : clay(oval(x * s, y, 4.4), '#FFFDF8', { depth: 1.8 }),
        )
        .join(''),
    ),
  back: {
    under: (colour) => behind(colour).under,
    over: (colour) => behind(colour).over,
  },
  wovenBack: () =>
    points('-84,386 82,390 -52,374')
      .map(([x, y]) => clay(oval(x, y, 4), '#F3F6FA', { depth: 1.6 }))
      .join(''),
};

export const shellClip = () =>
  at(
    -74,
    62,
    [0, 1]
      .map((i) =>
        at(
          i * 21,
          -i * 14,
          clay(
            curve([
              [0, 10, true],
              [-13, -2],
              [-9, -14],
              [0, -16],
              [9, -14],
              [13, -2],
            ] as Point[]),
            i ? '#FFFDF4' : '#FFB7A0',
            {
              depth: 3.4,
              inside:
                brush(
                  [
                    [0, 8],
                    [-6, -12],
                  ],
                  1.6,
                  '#D9806F',
                  0.5,
                ) +
                brush(
                  [
                    [0, 8],
                    [6, -12],
                  ],
                  1.6,
                  '#D9806F',
                  0.5,
                ),
            },
          ),
          1,
          -26,
        ),
      )
      .join('') + clay('M-12 12a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z', '#FFFDF8', { depth: 1.6 }),
    1.25,
  );
