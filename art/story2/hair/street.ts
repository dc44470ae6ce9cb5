/** The second style: everything up, held by a scarf of newsprint. */
import { clay, curve, fill, oval, type Point, pair } from '../../kit';
import { points } from '../../person/points';
import { gloss, ringlets } from '../../person/ringlets';
import { newsprint } from '../print';
import { bothSides, cast, curls, dyed, type EditorHair, fountain, inLight, shaded, UNDYED } from './parts';

/** Locks that are held by the scarf and tumble over it on all sides, down to her brow. */
const PUFF = [
  ...curls([['-92,44 -70,-2 -30,-20 24,-22 70,-4 92,44', 56]]),
  ...fountain(36, 112, 88, 12, 36),
  ...fountain(38, 96, 62, 10, 34),
  ...curls([
    ['-26,40 -40,-4 -16,-42 24,-44 50,-22 46,4', 40],
    ['26,40 26,0 0,-24 -36,-18 -52,8 -44,26', 36],
  ]),
  ...fountain(42, 74, 36, 8, 30),
  ...curls([
    ['-14,44 -12,14 10,-6 36,2 42,26', 32],
    ['10,44 0,22 -18,14 -34,24 -36,38', 26],
  ]),
];
/** Drawn up from her temples, under the scarf. */
const TEMPLES = bothSides([
  ['89,156 101,124 96,92 78,58', 21],
  ['84,122 86,98 74,78 58,52', 20],
  ['66,92 60,78 48,66 36,48', 17],
  ['38,74 34,66 22,58 14,46', 14],
]);
/** What escapes before her ears, and at the nape. */
const WISPS = bothSides([['87,118 95,148 88,182 97,216 90,250', 18]]);
const NAPE = bothSides([
  ['62,200 72,228 70,254 76,282', 14],
  ['76,190 90,218 86,242 94,268', 15],
]);

/** Its scarf goes round her head and is tied above one brow. */
const SCARF = curve(
  points('-103,104! -84,66 -48,44 0,36 48,44 84,66 103,104! 95,116 74,86 42,66 0,58 -42,66 -74,86 -95,116'),
);
const KNOT: Point = [-44, 50];
const loop = (side: number) =>
  curve(points('2,-6 24,-26 44,-22 46,-2 24,6 2,4').map(([x, y]): Point => [x * side + KNOT[0], y + KNOT[1]]));

/** The second: all of it up, held by a scarf of newsprint. */
export const highPuff: EditorHair = {
  back(colour = UNDYED) {
    const tone = dyed(colour);
    return fill(oval(0, 40, 90, 50), tone.ink) + ringlets(fountain(34, 118, 84, 14, 36), shaded(tone), 0.6);
  },
  front(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      cast(curve(points('-84,110 -60,76 -20,64 24,64 62,78 86,112 84,124 56,92 20,80 -20,80 -58,92 -84,124'))) +
      fill(
        curve(
          points(
            '-90,154! -98,132 -100,92 -90,30 -54,-14 0,-22 54,-14 90,30 100,92 98,132 90,154! 85,122 72,92 42,72 0,64 -42,72 -72,92 -85,122',
          ),
        ),
        tone.dark,
      ) +
      ringlets([...TEMPLES, ...PUFF, ...WISPS], inLight(tone, -30, -40, 300))
    );
  },
  middle: (colour = UNDYED) => ringlets(NAPE, shaded(dyed(colour)), 0.6),
  gleam: (colour) => gloss([...TEMPLES, ...PUFF, ...WISPS], colour),
  ornament() {
    const paper = '#FFFBF2';
    return (
      clay(SCARF, paper, { depth: 4, inside: newsprint(SCARF, 17, 4, '#6B5A70', 0.7) }) +
      pair((side) =>
        clay(loop(side), paper, { depth: 4, inside: newsprint(loop(side), 15, side * 24, '#6B5A70', 0.7) }),
      ) +
      clay(oval(KNOT[0], KNOT[1], 9, 10), '#F26A50', { depth: 3 })
    );
  },
};
