/** The first style: a tail that swings. */
import { clay, curve, fill, line, oval, pair, ramp } from '../../kit';
import { points } from '../../person/points';
import { flow, type Guides, lock, mass, stray } from '../../person/strands';
import { CROWN, cast, swinging } from './parts';

/** What the swinging tail's colour is. */
export const HONEY = '#EBBB58';

const tail = (guides: Guides, colour: string, seed: number) =>
  lock(guides, colour, { count: 9, shine: [0.2, 0.4], gloss: 0.95, depth: 8, seed });

/** Off on time: a tail that swings behind her, held by a thick cherry ring. */
export const swingingTail = swinging(
  (colour = HONEY) => {
    const shade = ramp(colour).dark;
    return (
      tail(['44,10 86,-26 116,30 110,120 98,200 122,262', '51,30 83,14 92,60 86,130 80,226 122,262'], shade, 4) +
      tail(
        ['40,4 74,-58 129,-34 145,50 136,130 134,200 164,252', '53,28 83,-8 105,38 105,116 99,214 123,268 164,252'],
        colour,
        2,
      )
    );
  },
  (colour = HONEY) =>
    tail(['57,-14 105,-58 145,2 151,84 142,150 154,196', '66,2 102,-24 126,34 128,110 128,176 154,196'], colour, 7) +
    tail(['50,2 92,-34 116,30 118,110 106,176 128,232', '56,14 88,-14 100,44 104,112 92,180 128,232'], colour, 9),
  {
    middle: (colour = HONEY) =>
      mass(
        curve(points('0,100 90,104 98,150 92,190 60,214 0,222 -60,214 -92,190 -98,150 -90,104')),
        ramp(colour).deep,
        '',
      ) +
      // what is too short for the tail curls in the neck
      pair((m) =>
        lock(['54,180 66,214 58,240 78,256', '70,180 82,212 74,234 78,256'], colour, {
          side: m,
          count: 3,
          gloss: 0.6,
          depth: 3,
          seed: m + 3,
        }),
      ),
    front(colour = HONEY) {
      const shape = curve(points(`${CROWN} 85,128 72,92 46,64 30,52! -2,64 -44,84 -72,108 -86,134`));
      const inside =
        flow(['30,52 48,66 74,94 86,130 92,156', '46,6 64,18 94,56 107,106 102,150'], colour, {
          count: 7,
          shine: [0.3, 0.56],
          gloss: 0.95,
          seed: 5,
        }) +
        flow(['30,52 -8,62 -50,88 -80,124 -92,156', '46,6 -30,0 -84,36 -108,100 -102,150'], colour, {
          count: 12,
          shine: [0.34, 0.58],
          gloss: 0.95,
          seed: 3,
        });
      const sweep = lock(['34,48 6,76 -30,98 -62,112 -90,146', '20,18 -32,24 -76,58 -98,100 -90,146'], colour, {
        count: 8,
        shine: [0.34, 0.58],
        gloss: 0.95,
        depth: 6,
        dark: 0.42,
        seed: 6,
      });
      const wisp = (side: -1 | 1) =>
        lock(['83,112 86,150 76,184 82,216', '91,112 98,154 88,190 82,216'], colour, {
          side,
          count: 2,
          gloss: 0.7,
          depth: 3,
          seed: 4,
        });
      const ring = curve(points('28,8 32,-14 50,-24 68,-16 74,4 62,18 42,20'));
      return (
        cast(shape) +
        cast(curve(points('34,48 6,76 -30,98 -62,112 -90,146 -98,100 -40,30'))) +
        pair(wisp) +
        stray(colour) +
        mass(shape, colour, inside) +
        sweep +
        clay(ring, '#EC5F5C', {
          depth: 6,
          inside: [36, 46, 56, 66].map((x) => line(`M${x} -26Q${x - 7} -2 ${x + 2} 22`, '#B83A4E', 3, 0.5)).join(''),
        }) +
        fill(oval(42, -10, 4, 6), '#FFFFFF', 0.6)
      );
    },
  },
);
