/** The first style: a cloud that the wind has been through. */
import { at, clip, curve, fill, oval, soft } from '../../kit';
import { points } from '../../person/points';
import { gloss, ringlets } from '../../person/ringlets';
import { redPencil } from './before';
import { bothSides, cast, curls, dyed, type EditorHair, inLight, shaded, UNDYED } from './parts';

/** Parted on one side. Named from below to above; the last ones frame her face. */
const CLOUD = [
  ...curls([['-100,40 -64,0 -24,-10 20,-12 70,0 104,40', 56]]),
  ...bothSides([
    ['-8,-14 46,-24 100,2 134,64 137,130 148,198 136,272', 48],
    ['-8,-12 46,-18 100,12 132,74 124,142 142,206 120,284', 44],
    ['-6,-8 36,-16 86,-6 120,36 134,90 130,132', 38],
    ['-4,0 46,-4 92,32 112,92 104,152 118,208 98,268', 38],
  ]),
  ...curls(
    [
      ['10,-8 40,-18 76,2 104,44 114,92', 32],
      ['16,14 44,20 72,54 92,102 88,150 98,194 88,232', 32],
      ['4,32 34,34 62,56 84,88 92,120', 34],
    ],
    -1,
  ),
  ...curls([
    ['-26,-8 18,-26 66,-14 104,28 118,84', 40],
    ['-26,8 20,-2 66,22 94,72 98,136 108,184 92,232', 46],
    ['-30,34 4,26 46,42 76,76 90,120', 36],
  ]),
];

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
        inLight(tone).deep,
      ) +
      ringlets(CLOUD, inLight(tone))
    );
  },
  middle: (colour = UNDYED) =>
    ringlets(
      bothSides([
        ['92,150 126,206 138,258 126,312', 32],
        ['82,180 102,226 108,268 98,318', 32],
      ]),
      shaded(dyed(colour)),
      0.6,
    ),
  gleam: (colour) => gloss(CLOUD, colour),
  /** The red pencil has found its place. */
  ornament: () =>
    at(72, 6, soft('M-8 -14H8V4H-8Z', '#3A1A26', 0.55, 3) + clip('M-9 -8H9V70H-9Z', redPencil()), 1.05, -142),
};
