/** Hair to hide behind, and the paper clip that holds it back. */
import { at, curve, pair, ramp } from '../../kit';
import { points } from '../../person/points';
import { fall, flow, flyaway, lock, locks, mass } from '../../person/strands';
import { cast } from './parts';

const DULL = '#8F7A86';
/** The same, washed. */
export const WET = '#6E5C68';
/** Hair that she can close like a curtain. `open` is held back by a paper clip; without it, one eye is left. */
export const curtainHair = {
  back: (colour = DULL) => fall(ramp(colour).dark, 114, 412, { shine: [0.5, 0.66], gloss: 0.25 }),
  front(open: boolean, colour = DULL) {
    const crown = curve(
      points(
        '-92,170! -106,150 -112,100 -98,52 -66,18 -20,0 26,2 70,20 100,56 112,104 106,150 94,178! 86,130 66,92 34,66! -20,84 -60,116 -84,160',
      ),
    );
    const inside =
      flow(['34,66 66,90 86,128 94,170', '26,2 76,20 108,90 106,150'], colour, {
        count: 8,
        shine: [0.4, 0.58],
        gloss: 0.4,
        seed: 4,
      }) +
      flow(['34,66 -10,80 -56,112 -88,166', '26,2 -50,2 -106,60 -108,150'], colour, {
        count: 10,
        shine: [0.4, 0.58],
        gloss: 0.4,
      });
    const long = pair((s) =>
      locks(
        colour,
        [
          ['86,110 98,180 106,240 102,300', 28],
          ['82,110 86,180 84,240 68,292', 26],
          ['86,104 94,180 94,250 88,322', 32],
        ],
        { side: s, shine: [0.32, 0.46], gloss: 0.4 },
      ),
    );
    const veil = lock(['34,60 2,92 -14,140 -20,190 -44,256', '24,16 -70,30 -104,110 -100,200 -44,256'], colour, {
      count: 10,
      shine: [0.32, 0.48],
      gloss: 0.45,
      depth: 8,
      seed: 6,
    });
    const loose = open
      ? ''
      : lock(['34,54 62,80 78,116 76,164 92,226', '30,20 84,36 112,96 112,176 92,226'], colour, {
          count: 8,
          shine: [0.32, 0.48],
          gloss: 0.45,
          depth: 7,
          seed: 9,
        }) +
        lock(['32,50 50,78 58,112 52,148', '34,42 62,76 68,114 52,148'], colour, { count: 3, gloss: 0.4, depth: 3 }) +
        lock(['32,48 36,80 34,112 22,140', '34,40 46,78 44,114 22,140'], colour, { count: 3, gloss: 0.4, depth: 3 });
    return (
      cast(crown) +
      long +
      mass(crown, colour, inside) +
      loose +
      veil +
      flyaway('60,14 78,-4 94,-4/-70,22 -90,6 -102,8/6,0 4,-16 14,-24/100,70 118,60 128,64', colour)
    );
  },
};
/** It does its best. */
export const paperClip = () =>
  at(
    52,
    66,
    `<path d="M-4 20V-14a8 8 0 0 1 16 0V18a12 12 0 0 1 -24 0V-8" fill="none" stroke="#8D7F9C" stroke-width="6" stroke-linecap="round"/><path d="M-4 20V-14a8 8 0 0 1 16 0V18a12 12 0 0 1 -24 0V-8" fill="none" stroke="#E9E4F2" stroke-width="3" stroke-linecap="round"/>`,
    1,
    62,
  );
