/** The third style: a bob for the evening. */
import { clay, curve, fill, oval } from '../../kit';
import { points } from '../../person/points';
import { gloss, ringlets } from '../../person/ringlets';
import { cast, curls, dyed, type EditorHair, type Fall, inLight, shaded, UNDYED } from './parts';

const BOB = curls([
  ['-108,70 -98,16 -56,-12 0,-20 56,-10 96,26 114,84', 40],
  ['-34,0 -76,12 -108,52 -118,108 -108,164 -120,212 -100,250', 40],
  ['-44,-2 10,-12 68,2 108,46 124,114 120,176 130,226 108,276', 42],
  ['-44,14 -74,30 -98,72 -104,122 -94,170', 34],
  ['-46,8 6,0 66,20 104,60 118,112', 38],
  ['-46,18 4,14 64,38 100,86 110,140 102,190 112,236', 40],
  ['-46,28 0,30 50,52 84,90 98,136 92,184', 36],
  ['-42,36 -60,50 -78,78 -90,118', 26],
  ['-48,36 -10,44 34,62 68,92 88,132', 32],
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
      ringlets(BOB, inLight(tone))
    );
  },
  middle: (colour = UNDYED) =>
    ringlets(
      [...curls([['86,160 112,206 110,246 100,282', 32]]), ...curls([['84,170 104,206 98,236 104,256', 27]], -1)],
      shaded(dyed(colour)),
      0.6,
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
