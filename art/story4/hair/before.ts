/** Her hair before the three styles: cut before a meeting, washed, under a towel with ears, and extended. */
import { at, brush, clay, curve, fill, glow, line, mix, oval, type Point, pair, ramp, soft } from '../../kit';
import type { Hairstyle } from '../../person/hair';
import { points } from '../../person/points';
import { fall, flow, flyaway, lock, mass } from '../../person/strands';
import { both, CROWN, cast } from './parts';

/** Chin-length, and no two ends alike. Behind, where she could not see, one strand kept its old length. */
export const jagged: Hairstyle = {
  back: (colour = '#855C46') =>
    lock(['-94,180 -103,234 -96,276 -112,318', '-80,180 -88,234 -84,280 -112,318'], ramp(colour).dark, {
      count: 4,
      gloss: 0.3,
      shine: [0.5, 0.7],
      depth: 4,
    }),
  middle: (colour = '#855C46') =>
    mass(
      curve(
        points(
          '0,40 74,46 104,110 114,180 108,226! 84,214 66,234! 40,218 10,230! -18,214 -48,236! -70,216 -104,230! -114,176 -104,110 -74,46',
        ),
      ),
      ramp(colour).dark,
      '',
    ),
  front(colour = '#94694F') {
    const shape = curve(points(`${CROWN} 84,120 66,86 30,66 -6,62 -42,70 -70,92 -85,124`));
    const side = (m: -1 | 1, ends: readonly string[]) =>
      ends
        .map((end, i) => {
          const [a, b] = [74 + i * 11, 88 + i * 11];
          return lock([`${a - 6},84 ${a + 2},140 ${end}`, `${b - 4},78 ${b + 8},140 ${end}`], colour, {
            side: m,
            count: 3,
            shine: [0.3, 0.5],
            gloss: 0.3,
            depth: 4,
            seed: i + 3,
          });
        })
        .join('');
    // The one in the middle is where the phone rang.
    const fringe = [
      [-78, -44, 118],
      [-50, -20, 104],
      [-24, 4, 82],
      [0, 30, 108],
      [26, 54, 92],
      [48, 80, 120],
    ].map(([from, to, foot], i) => {
      const guide = (x: number, y: number) => `${x * 0.4},14 ${x * 0.86},44 ${x},${y}`;
      const [left, right] = [guide(from, foot + (i % 2 ? 5 : -4)), guide(to, foot + (i % 2 ? -4 : 4))];
      const blunt = (path: string) => points(path).map(([x, y], k): Point => [x, y, k === 2]);
      return mass(
        curve([...blunt(left), ...blunt(right).reverse()]),
        colour,
        flow([left, right], colour, { count: 4, shine: [0.4, 0.62], gloss: 0.3, seed: i + 2 }),
        { depth: 3.5, dark: 0.45, light: 0.3 },
      );
    });
    return (
      cast(curve(points('-84,70 0,34 84,70 82,120 40,104 14,100 -12,82 -40,106 -80,116'))) +
      side(-1, ['74,214', '96,196', '112,222']) +
      side(1, ['70,190', '98,220', '108,200']) +
      flyaway('-30,6 -36,-4 -48,-7/34,7 46,-2 58,0/-98,92 -110,90 -116,96', colour, 3) +
      mass(
        shape,
        colour,
        pair((m) =>
          flow(
            ['0,62 40,70 70,92 86,126 90,156', '0,2 46,8 90,46 108,104 102,152'],
            colour,
            { count: 8, shine: [0.4, 0.6], gloss: 0.3, seed: m + 4 },
            m,
          ),
        ),
      ) +
      fringe.join('')
    );
  },
};

/** A towel with cat's ears; the cat on it is already asleep. */
export function catTowel(colour = '#A9C8FA', trim = '#F0646A'): string {
  const tone = ramp(colour);
  const band = curve(
    points('-94,108 -101,74 -88,48 -44,46 0,54 44,46 88,48 101,74 94,108 70,98 36,88 0,92 -36,88 -70,98'),
  );
  const top = curve(points('-92,84 -96,34 -66,-4 -24,-20 24,-20 66,-4 96,34 92,84 0,76'));
  const fold = (path: string, width = 5) => brush(points(path), width, tone.deep, 0.45, { w0: 0.1, peak: 0.4 });
  const ear = (side: -1 | 1) =>
    clay(both('38,-6 62,-42 84,-58! 100,-26 98,30 70,24', side), colour, { depth: 9 }) +
    clay(both('60,-10 72,-32 82,-42! 91,-20 88,8 74,8', side), '#FFC2C8', { depth: 5 });
  const loops = Array.from({ length: 46 }, (_, i) => {
    const [x, y] = [((i * 37) % 170) - 85, ((i * 53) % 84) - 12];
    return fill(oval(x, y, 1.7), '#FFFFFF', 0.5);
  }).join('');
  const sleeping =
    pair((side) => line(`M${side * 34 - 9} 66q9 8 18 0`, '#4A4A86', 3.6)) +
    fill('M-5 70H5L0 76Z', trim) +
    line('M0 76q-5 6 -10 2M0 76q5 6 10 2', '#4A4A86', 2.6) +
    pair(
      (side) =>
        line(`M${side * 56} 70l${side * 16} -2M${side * 56} 77l${side * 15} 3`, '#FFFFFF', 2.4, 0.9) +
        glow(side * 50, 80, 9, '#FF8F96', 0.6),
    );
  return (
    cast(band) +
    pair(ear) +
    clay(top, colour, {
      depth: 13,
      inside: loops + fold('-64,50 -54,14 -20,-8', 7) + fold('64,50 54,14 20,-8', 7) + fold('0,44 4,14 -2,-12', 5),
    }) +
    clay(band, mix(colour, '#FFFFFF', 0.5), { depth: 9 }) +
    sleeping
  );
}
/** The damp strands that look out under it. */
export const damp = (colour = '#7A5A48') =>
  pair((side) =>
    lock(['82,96 88,140 80,180 74,222', '92,96 102,146 94,190 74,222'], colour, {
      side,
      count: 3,
      shine: [0.3, 0.55],
      gloss: 0.8,
      depth: 4,
      seed: side + 5,
    }),
  );

/** Washed: the same bad cut, but dark, shining and pointed. */
export const wetHair = {
  back: (colour = '#4F372E') =>
    mass(
      curve(
        points(
          '0,40 72,46 100,110 106,180 100,238! 88,212 74,246! 58,214 36,240! 14,218 -10,244! -30,216 -56,242! -74,214 -98,240! -106,180 -100,110 -72,46',
        ),
      ),
      colour,
      pair((m) =>
        flow(
          ['8,110 14,170 12,236', '96,100 104,170 98,240'],
          colour,
          { count: 9, shine: [0.5, 0.72], gloss: 0.8, seed: m + 3 },
          m,
        ),
      ),
    ),
  front(colour = '#5E4236') {
    const shape = curve(points(`${CROWN} 86,126 74,94 46,66 8,54! -30,62 -62,86 -84,124`));
    const crown = flow(['8,54 42,62 74,94 88,128 92,156', '4,2 50,8 92,46 108,104 102,152'], colour, {
      count: 10,
      shine: [0.3, 0.6],
      gloss: 1,
      seed: 5,
    });
    const crown2 = flow(['8,54 -30,62 -64,88 -86,126 -92,156', '4,2 -46,8 -90,46 -107,104 -102,152'], colour, {
      count: 10,
      shine: [0.3, 0.6],
      gloss: 1,
      seed: 4,
    });
    const clump = (a: string, b: string, side: 1 | -1, seed: number) =>
      lock([a, b], colour, { side, count: 4, shine: [0.28, 0.56], gloss: 1, depth: 4, seed });
    return (
      cast(curve(points('-84,74 0,34 84,74 84,118 40,96 10,84 -40,98 -82,116'))) +
      clump('78,90 80,150 74,190 84,236', '92,92 100,150 92,200 84,236', -1, 4) +
      clump('90,96 96,150 92,180 102,216', '100,104 110,150 110,184 102,216', -1, 6) +
      clump('78,90 82,140 78,176 74,214', '92,92 100,150 94,184 74,214', 1, 3) +
      clump('90,96 98,160 94,200 106,240', '100,104 110,160 112,206 106,240', 1, 5) +
      mass(shape, colour, crown + crown2) +
      clump('10,50 -14,74 -34,98 -44,122', '-12,42 -38,62 -54,90 -44,122', 1, 2) +
      clump('-20,48 -48,74 -66,100 -74,134', '-40,46 -70,70 -84,100 -74,134', 1, 8) +
      clump('8,50 20,72 32,92 34,110', '28,46 46,66 50,88 34,110', 1, 7) +
      clump('34,52 54,76 70,100 72,128', '54,50 78,74 86,100 72,128', 1, 9)
    );
  },
  /** Drops and gleams; the scene lays them over head and hair. */
  drops: () =>
    points('-70,66 -44,34 -12,30 26,26 60,48 90,92 -94,112 -58,92 52,84 10,60 96,150 -98,160')
      .map(([x, y], i) => {
        const r = 3 + (i % 4) * 0.9;
        return (
          fill(oval(x, y, r, r * 1.35), '#BFEAFF', 0.85) +
          fill(oval(x - r * 0.3, y - r * 0.45, r * 0.36), '#FFFFFF', 0.95)
        );
      })
      .join('') +
    soft(curve(points('-66,44 -36,20 4,14 4,20 -34,28 -62,52')), '#FFFFFF', 0.6, 1.4) +
    [
      [-84, 246],
      [75, 224],
      [106, 250],
      [-44, 131],
    ]
      .map(([x, y]) =>
        clay(
          curve([
            [x, y - 8, true],
            [x + 4.2, y + 1],
            [x, y + 6],
            [x - 4.2, y + 1],
          ]),
          '#A9DFFF',
          { depth: 2 },
        ),
      )
      .join(''),
};

/** New length, clipped in strand by strand: not a style yet, but something to play with. */
export const extended: Hairstyle = {
  back: (colour = '#9A6A4A') => fall(mix(colour, ramp(colour).dark, 0.55), 114, 436),
  front(colour = '#9A6A4A') {
    const shape = curve(points(`${CROWN} 85,128 70,92 38,62 0,50! -38,62 -70,92 -85,128`));
    const half = (m: -1 | 1) =>
      flow(
        ['0,50 38,60 70,92 87,128 92,156', '0,2 46,8 90,46 108,104 102,152'],
        colour,
        { count: 9, shine: [0.34, 0.58], gloss: 0.8, seed: m + 5 },
        m,
      );
    const fall = (m: -1 | 1) =>
      lock(['80,88 82,150 80,214 90,272 86,318', '96,90 112,160 114,226 112,280 86,318'], colour, {
        side: m,
        count: 7,
        shine: [0.36, 0.56],
        gloss: 0.85,
        depth: 6,
        seed: m + 6,
      }) +
      lock(['2,50 26,74 54,96 76,122 86,158', '0,24 42,42 82,74 100,110 86,158'], colour, {
        side: m,
        count: 6,
        shine: [0.34, 0.56],
        gloss: 0.85,
        depth: 5,
        seed: m + 8,
      });
    // two hair clips with ears hold what is new
    const catClip = (m: -1 | 1) =>
      at(
        m * 88,
        112,
        clay(curve(points('-13,-4! -12,-13! -4,-8 4,-8 12,-13! 13,-4! 12,6 0,10 -12,6')), '#FFD36B', {
          depth: 3,
        }) + line('M-6 -1q2.4 2.6 4.8 0M2 -1q2.4 2.6 4.8 0', '#5A3A5E', 1.7),
        1,
        m * 20,
      );
    return cast(shape) + mass(shape, colour, half(-1) + half(1)) + pair(fall) + pair(catClip);
  },
};
