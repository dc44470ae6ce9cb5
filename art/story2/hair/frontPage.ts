/** The first style: a cloud that the wind has been through. */
import { at, clip, curve, fill, oval, soft } from '../../kit';
import { points } from '../../person/points';
import { gloss, ringlets } from '../../person/ringlets';
import { redPencil } from './before';
import { bothSides, cast, curls, dyed, type EditorHair, shaded, UNDYED } from './parts';

/** Parted on one side. Named from below to above; the last ones frame her face. */
const CLOUD = curls([
  ['-84,16 -48,-24 0,-34 52,-22 96,10', 36],
  ['-20,14 -62,-22 -118,-4 -146,48 -150,112 -142,172 -149,226 -138,276', 34],
  ['-18,10 40,-40 108,-18 146,40 150,108 142,170 147,226 138,280', 34],
  ['-20,16 -50,-12 -96,2 -124,46 -132,96 -126,142', 32],
  ['-18,8 28,-36 88,-28 128,14 142,66 138,116', 32],
  ['-20,20 -58,6 -98,44 -118,98 -110,160 -122,222 -110,284', 33],
  ['-16,12 40,-14 94,22 122,78 126,138 116,196 126,244 114,296', 33],
  ['-18,8 10,-26 58,-34 102,-8 122,32', 30],
  ['-16,12 26,-10 70,10 102,52 112,102', 30],
  ['-20,24 -48,22 -78,50 -98,96 -92,146 -102,196', 28],
  ['-14,18 30,10 68,36 94,78 102,124 94,172 102,214', 29],
  ['-14,22 20,20 54,40 80,74 88,112', 25],
  ['-20,34 -46,48 -72,74 -86,112', 25],
  ['-20,34 14,42 48,60 74,90 84,124', 25],
]);

/** The first style: a cloud that the wind has been through. */
export const cloud: EditorHair = {
  back(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      fill(oval(0, 140, 116, 88), tone.ink) +
      ringlets(
        bothSides([
          ['70,60 132,110 148,174 144,236', 34],
          ['60,90 114,150 128,214 116,276', 34],
          ['40,110 84,190 94,244 84,298', 34],
          ['10,120 40,200 50,254 44,300', 34],
        ]),
        shaded(tone),
        0.5,
      )
    );
  },
  front(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      cast(curve(points('-84,110 -64,74 -30,54 30,54 64,74 84,110 84,128 60,92 20,72 -20,72 -60,92 -84,128'))) +
      fill(
        curve(
          points(
            '-96,206! -136,146 -134,54 -88,-2 0,-20 100,-14 142,44 144,146 98,206! 93,140 84,104 56,70 0,48 -56,70 -84,104 -93,140',
          ),
        ),
        tone.deep,
      ) +
      ringlets(CLOUD, tone)
    );
  },
  middle: (colour = UNDYED) =>
    ringlets(
      bothSides([
        ['92,150 126,206 138,258 126,312', 32],
        ['82,180 102,226 108,268 98,318', 32],
      ]),
      dyed(colour),
      0.7,
    ),
  gleam: (colour) => gloss(CLOUD, colour),
  /** The red pencil has found its place. */
  ornament: () =>
    at(72, 6, soft('M-8 -14H8V4H-8Z', '#3A1A26', 0.55, 3) + clip('M-9 -8H9V70H-9Z', redPencil()), 1.05, -142),
};
