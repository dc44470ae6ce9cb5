import { box, C, clay, curve, fill, mix, oval } from '../kit';
import { points } from './points';

/** A lipstick in its case, tip up; 0,0 is the middle. */
export const lipstick = (colour: string) =>
  clay(curve(points('-10,-14 -10,-36 4,-52 10,-44 10,-14')), colour, { depth: 5 }) +
  fill(oval(-5, -30, 1.8, 8), '#FFFFFF', 0.7) +
  clay(box(-13, -18, 26, 20, 3), C.gold, { depth: 5 }) +
  clay(box(-16, 0, 32, 50, 6), mix(C.plum, colour, 0.35), { depth: 7, inside: fill('M-20 8H20V12H-20Z', C.gold) });
