/** The second style: two rolls, fresh from the oven. */
import { brush, clay, curve, dots, flip, glow, mix, oval, type Point, pair, ramp, soft } from '../../kit';
import { points } from '../../person/points';
import { flow, lock, mass, stray } from '../../person/strands';
import { CROWN, cast, swinging } from './parts';

/** Gingham, as on a bag of fresh rolls. */
const ribbons = (text: string, tint: string) =>
  pair((m) => {
    const shape = curve(flip(points(text), m));
    return clay(shape, tint, { depth: 5, inside: dots(shape, '#FFF3DE', 13, 3.4, 0.95) });
  });

/** Weekend: two rolls, fresh from the oven. */
export const breadRolls = swinging(
  () => ribbons('66,20! 96,40 116,92 108,150 126,206! 114,204 104,214! 90,156 98,96 78,50', '#C93A40'),
  () => ribbons('60,24! 108,30 138,74 136,124 154,168! 141,169 134,180! 118,128 118,84 92,50', '#E2504A'),
  {
    middle: (colour = '#7A4630') =>
      mass(
        curve(points('0,100 88,104 97,150 90,186 56,206 0,212 -56,206 -90,186 -97,150 -88,104')),
        ramp(colour).deep,
        '',
      ),
    front(colour = '#7A4630') {
      const shape = curve(points(`${CROWN} 84,126 70,92 40,64 0,52! -40,64 -70,92 -84,126`));
      const half = (m: -1 | 1) =>
        flow(
          ['0,52 36,60 68,90 86,126 92,156', '0,2 46,8 90,46 108,104 102,152'],
          colour,
          { count: 9, shine: [0.34, 0.58], gloss: 0.9, seed: m + 5 },
          m,
        );
      const roll = (m: -1 | 1) => {
        const [x, y, r] = [m * 66, 10, 41];
        const turns = Array.from({ length: 26 }, (_, i): Point => {
          const [a, reach] = [i * 0.5 * m - 0.8, r * (0.94 - i * 0.033)];
          return [x + Math.cos(a) * reach, y + Math.sin(a) * reach * 0.94];
        });
        const ridge = (dx: number, width: number, tint: string, opacity: number) =>
          brush(
            turns.map(([px, py]): Point => [px + dx, py + dx]),
            width,
            tint,
            opacity,
            { w0: 0.5, w1: 0.3, count: 60 },
          );
        return (
          soft(oval(x - m * 8, y + 30, 34, 12), ramp(colour).ink, 0.5, 5) +
          mass(
            oval(x, y, r, r * 0.95),
            colour,
            ridge(2, 7, ramp(colour).ink, 0.55) +
              ridge(-2, 4.4, mix(colour, '#FFC98A', 0.55), 0.85) +
              glow(x - 12, y - 18, 20, '#FFD9A0', 0.6),
            { depth: 10 },
          ) +
          clay(oval(x - m * 26, y + 30, 8, 7), '#E2504A', { depth: 3 })
        );
      };
      // Soft as the inside of a roll; the outer tufts lie under the inner ones.
      const fringe = [
        [-80, -40, 112, -5],
        [40, 80, 112, 5],
        [-54, -10, 110, -3],
        [10, 54, 110, 3],
        [-28, 28, 107, 0],
      ].map(([from, to, foot, lean], i) => {
        const guide = (x: number) => `${x * 0.5},38 ${x * 0.92},66 ${x + lean},${foot - 9}`;
        const [left, right] = [guide(from), guide(to)];
        const tip: Point = [(from + to) / 2 + lean * 1.4, foot + 1];
        return mass(
          curve([...points(left), tip, ...points(right).reverse()]),
          colour,
          flow([left, right], colour, { count: 7, shine: [0.4, 0.7], gloss: 0.9, seed: i + 2 }),
          { depth: 4, dark: 0.35, light: 0.25 },
        );
      });
      const strand = (m: -1 | 1) =>
        lock(['80,92 84,140 72,186 84,236', '92,92 101,146 88,196 84,236'], colour, {
          side: m,
          count: 3,
          shine: [0.25, 0.5],
          gloss: 0.8,
          depth: 4,
          seed: 8,
        });
      return (
        cast(shape) +
        cast(curve(points('-62,40 62,40 58,104 0,106 -58,104'))) +
        pair(strand) +
        stray(colour) +
        mass(shape, colour, half(-1) + half(1)) +
        fringe.join('') +
        pair(roll)
      );
    },
  },
);
