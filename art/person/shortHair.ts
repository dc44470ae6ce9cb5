import { curve, ramp } from '../kit';
import type { Hairstyle } from './hair';
import { points } from './points';
import { flow, flyaway, lock, mass } from './strands';

const DARK = '#5A3A44';
/** A young man's short hair, brushed to one side. */
export const quiff: Hairstyle = {
  front(colour = DARK) {
    const outline = curve(
      points(
        '-89,150! -97,126 -104,88 -90,42 -50,8 6,-6 60,4 94,40 104,86 98,126 89,150! 84,118 74,92 44,84 2,74 -40,52! -60,76 -76,102 -82,126',
      ),
    );
    const inside =
      flow(['-40,52 0,72 44,82 74,92 88,130', '-66,14 -10,-10 56,2 96,46 100,120'], colour, {
        count: 10,
        shine: [0.3, 0.55],
      }) +
      flow(['-40,52 -60,76 -78,104 -88,140', '-66,14 -92,44 -102,92 -98,130'], colour, {
        count: 5,
        shine: [0.2, 0.45],
      });
    return mass(outline, colour, inside);
  },
};

/** The same young man two months after his last haircut. */
export const shaggy: Hairstyle = {
  back: (colour = DARK) =>
    mass(
      curve(points('0,40 76,50 104,110 108,170 96,214 70,226 0,220 -70,226 -96,214 -108,170 -104,110 -76,50')),
      ramp(colour).dark,
      '',
    ),
  front(colour = DARK) {
    const outline = curve(
      points(
        '-92,170! -104,128 -106,84 -88,38 -50,8 4,-4 56,4 92,38 108,86 104,130 92,170! 84,120 40,76 0,70 -40,76 -84,120',
      ),
    );
    const tuft = (from: number, to: number, foot: number, lean: number, seed: number) =>
      lock(
        [
          `${from * 0.4},12 ${from},60 ${from + lean * 0.6},${foot - 18} ${(from + to) / 2 + lean},${foot}`,
          `${to * 0.4},12 ${to},56 ${to + lean * 0.6},${foot - 22} ${(from + to) / 2 + lean},${foot}`,
        ],
        colour,
        {
          count: 4,
          shine: [0.4, 0.6],
          gloss: 0.35,
          depth: 4,
          seed,
        },
      );
    return (
      flyaway('-40,4 -52,-14 -66,-18/20,-4 26,-22 40,-28/80,28 98,14 110,16', colour) +
      mass(
        outline,
        colour,
        flow(['-40,76 -70,90 -88,130', '-40,4 -96,50 -102,130'], colour, { count: 6, gloss: 0.3 }) +
          flow(['40,76 70,90 88,130', '40,4 96,50 102,130'], colour, { count: 6, gloss: 0.3 }),
      ) +
      tuft(-88, -50, 134, 6, 2) +
      tuft(54, 90, 138, -4, 3) +
      tuft(-60, -18, 126, 12, 4) +
      tuft(14, 62, 122, 10, 5) +
      tuft(-26, 22, 130, 16, 6)
    );
  },
};
