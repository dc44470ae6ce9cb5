/** The third style: a bob for the evening. */
import { clay, curve, fill, oval } from '../../kit';
import { points } from '../../person/points';
import { gloss, ringlets } from '../../person/ringlets';
import { cast, curls, dyed, type EditorHair, type Fall, shaded, UNDYED } from './parts';

const BOB = curls([
  ['-96,30 -66,-8 -20,-22 30,-20 82,6', 34],
  ['-44,30 -78,44 -104,82 -112,130 -106,170 -116,210 -104,246', 31],
  ['-40,14 -72,14 -104,46 -118,96 -120,144', 31],
  ['-36,24 20,-14 80,8 116,60 126,120 118,176 127,226 112,276', 33],
  ['-40,30 -62,52 -86,86 -96,126 -90,170', 28],
  ['-36,20 0,-16 58,-14 100,22 120,70 122,108', 31],
  ['-34,32 22,10 76,38 108,90 114,140 104,188 112,228', 31],
  ['-34,24 10,-6 56,4 94,38 112,84', 29],
  ['-34,38 16,30 60,58 88,96 98,138 92,176', 29],
  ['-36,44 4,44 44,66 74,94 88,128', 27],
]);
const BOB_BELOW = curls(
  Array.from({ length: 11 }, (_, i): Fall => {
    const x = -100 + i * 20.5;
    return [`${x * 0.9},110 ${x * 1.12},170 ${x * 1.04},${200 + Math.abs(x) * 0.34}`, 30];
  }),
);

/** The third: a bob that leans to one side, for the evening. */
export const sideBob: EditorHair = {
  back(colour = UNDYED) {
    const tone = dyed(colour);
    return fill(oval(4, 132, 100, 80), tone.ink) + ringlets(BOB_BELOW, shaded(tone), 0.6);
  },
  front(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      cast(curve(points('-86,126 -70,84 -44,56 -20,62 20,82 62,104 88,138 90,116 60,74 0,44 -60,64'))) +
      fill(
        curve(
          points(
            '-94,140 -112,92 -96,32 -56,-8 0,-22 60,-12 102,30 116,90 96,142! 86,112 56,84 10,66 -36,50! -60,70 -80,104',
          ),
        ),
        tone.deep,
      ) +
      ringlets(BOB, tone)
    );
  },
  middle: (colour = UNDYED) =>
    ringlets(
      [...curls([['86,160 112,206 110,246 100,282', 32]]), ...curls([['84,170 104,206 98,236 104,256', 27]], -1)],
      dyed(colour),
      0.7,
    ),
  gleam: (colour) => gloss(BOB, colour),
  ornament() {
    const pins = [0, 1, 2]
      .map(
        (i) =>
          `<g transform="translate(${-66 - i * 8} ${72 + i * 17}) rotate(${-58 - i * 8})">${clay(curve(points('-17,0! -6,-5 10,-5 17,0! 10,5 -6,5')), '#FFC53D', { depth: 2.5 })}${fill(oval(-5, -1.5, 4, 1.3), '#FFFFFF', 0.9)}</g>`,
      )
      .join('');
    return pins;
  },
};
