/** The third style: blue-black layers. */
import { curve, pair, ramp } from '../../kit';
import { parting } from '../../person/hair';
import { points } from '../../person/points';
import { combed, flow, type Guides, lock, locks, mass, stray } from '../../person/strands';
import { CROWN, cast, swinging } from './parts';

/** Moonlight: blue-black layers; every end flicks up. */
export const flicked = swinging(
  (colour = '#2A2E55') =>
    mass(
      curve(
        points(
          '0,40 74,46 104,110 112,190 116,250 128,286! 96,292 60,282 0,288 -60,282 -96,292 -128,286! -116,250 -112,190 -104,110 -74,46',
        ),
      ),
      ramp(colour).dark,
      '',
    ),
  (colour = '#2A2E55') =>
    pair((side) =>
      locks(
        ramp(colour).dark,
        [
          ['16,110 24,190 18,250 34,304', 40],
          ['48,110 62,190 56,254 84,308', 42],
          ['78,110 94,190 92,252 130,300', 38],
        ],
        { side, shine: [0.5, 0.68], gloss: 0.6, seed: side + 5 },
      ),
    ),
  {
    middle(colour = '#2A2E55') {
      const flick = (m: -1 | 1, a: string, b: string, seed: number) =>
        lock([a, b], colour, { side: m, count: 6, shine: [0.34, 0.6], gloss: 1, depth: 6, seed });
      return pair(
        (m) =>
          flick(m, '60,150 70,220 76,282 116,316 148,296', '92,150 104,220 108,268 124,290 148,296', m + 4) +
          flick(m, '78,130 90,190 96,244 130,274 160,250', '100,130 114,190 118,228 136,248 160,250', m + 7),
      );
    },
    front(colour = '#2A2E55') {
      const shape = curve(points(`${CROWN} 84,130 74,92 40,60 -18,46! -52,66 -76,98 -86,130`));
      const inside =
        flow(['-18,46 32,56 72,90 86,130 92,156', '-12,2 44,6 92,46 108,104 102,152'], colour, {
          count: 11,
          shine: [0.34, 0.58],
          gloss: 1,
          seed: 5,
        }) +
        flow(['-18,46 -54,66 -78,98 -88,130 -92,156', '-12,2 -56,8 -92,48 -107,104 -102,152'], colour, {
          count: 8,
          shine: [0.34, 0.58],
          gloss: 1,
        });
      const curtain = (guides: Guides, seed: number) =>
        combed(guides, colour, { count: 4, shine: [0.3, 0.54], gloss: 1, dark: 0.5, seed });
      const cheek = (m: -1 | 1) =>
        lock(['82,100 84,150 80,190 100,222 124,206', '96,100 106,150 104,182 112,200 124,206'], colour, {
          side: m,
          count: 5,
          shine: [0.3, 0.56],
          gloss: 1,
          depth: 5,
          seed: m + 9,
        });
      return (
        cast(shape) +
        cast(curve(points('-18,44 24,78 62,104 96,142 100,80 20,16'))) +
        pair(cheek) +
        stray(colour) +
        mass(shape, colour, inside) +
        curtain(['-20,44 14,74 52,96 78,118 108,146', '-12,3 46,8 90,50 106,100 108,146'], 3) +
        curtain(['-18,44 -44,72 -64,96 -80,120 -106,138', '-14,3 -58,10 -92,52 -105,100 -106,138'], 6) +
        parting('-19,45 -18,32 -15,16 -12,3', colour)
      );
    },
  },
);
