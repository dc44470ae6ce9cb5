import { curve } from '../kit';
import type { Hairstyle } from './hair';
import { points } from './points';
import { flow, mass } from './strands';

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
