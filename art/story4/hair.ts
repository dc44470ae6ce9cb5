/** Her hair: cut before a meeting, hidden under a towel with ears, and the three styles. */
import {
  at,
  brush,
  clay,
  clip,
  curve,
  dots,
  fill,
  flip,
  glow,
  line,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  soft,
} from '../kit';
import type { Hairstyle } from '../person/hair';
import { points } from '../person/points';
import { flow, flyaway, lock, mass } from '../person/strands';
import { headOutline } from './face';

const cast = (outline: string) =>
  clip(headOutline, `<g transform="translate(3 9)">${soft(outline, '#A8503A', 0.36, 4.5)}</g>`);
/** From the left ear over the crown to the right ear. */
const CROWN = '-92,156! -102,138 -106,106 -97,68 -75,32 -40,8 0,2 40,8 75,32 97,68 106,106 102,138 92,156!';
/** What the swinging tail's colour is. */
export const HONEY = '#EBBB58';
const both = (path: string, side: number) => curve(flip(points(path), side));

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
  back(colour = '#9A6A4A') {
    return mass(
      curve(
        points(
          '0,40 74,46 104,110 114,190 116,280 112,360 100,418 66,432 20,426 -24,434 -70,428 -102,414 -112,356 -116,280 -114,190 -104,110 -74,46',
        ),
      ),
      mix(colour, ramp(colour).dark, 0.55),
      pair((m) =>
        flow(
          ['8,120 16,220 14,330 18,430', '98,100 112,200 112,320 98,416'],
          colour,
          { count: 10, shine: [0.42, 0.6], gloss: 0.7, seed: m + 3 },
          m,
        ),
      ),
    );
  },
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

/** Off on time: a tail that swings behind her, held by a thick cherry ring. */
export const swingingTail: Hairstyle = {
  back(colour = HONEY) {
    const shade = ramp(colour).dark;
    const tail = (a: string, b: string, seed: number, tint = colour) =>
      lock([a, b], tint, { count: 9, shine: [0.2, 0.4], gloss: 0.95, depth: 8, seed });
    return (
      tail('44,10 86,-26 116,30 110,120 98,200 122,262', '51,30 83,14 92,60 86,130 80,226 122,262', 4, shade) +
      tail(
        '40,4 74,-58 129,-34 145,50 136,130 134,200 164,252',
        '53,28 83,-8 105,38 105,116 99,214 123,268 164,252',
        2,
      ) +
      tail('57,-14 105,-58 145,2 151,84 142,150 154,196', '66,2 102,-24 126,34 128,110 128,176 154,196', 7)
    );
  },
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
      mass(shape, colour, inside) +
      sweep +
      clay(ring, '#EC5F5C', {
        depth: 6,
        inside: [36, 46, 56, 66].map((x) => line(`M${x} -26Q${x - 7} -2 ${x + 2} 22`, '#B83A4E', 3, 0.5)).join(''),
      }) +
      fill(oval(42, -10, 4, 6), '#FFFFFF', 0.6)
    );
  },
};

/** Weekend: two rolls, fresh from the oven. */
const breadRolls: Hairstyle = {
  /** Two gingham ribbons, as on a bag of fresh rolls. */
  back: () =>
    pair((m) => {
      const ribbon = (text: string, tint: string) => {
        const shape = curve(flip(points(text), m));
        return clay(shape, tint, {
          depth: 5,
          inside: dots(shape, '#FFF3DE', 13, 3.4, 0.95),
        });
      };
      return (
        ribbon('66,20! 96,40 116,92 108,150 126,206! 114,204 104,214! 90,156 98,96 78,50', '#C93A40') +
        ribbon('60,24! 108,30 138,74 136,124 154,168! 141,169 134,180! 118,128 118,84 92,50', '#E2504A')
      );
    }),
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
      mass(shape, colour, half(-1) + half(1)) +
      fringe.join('') +
      pair(roll)
    );
  },
};

/** Moonlight: blue-black layers; every end flicks up. */
const flicked: Hairstyle = {
  back(colour = '#2A2E55') {
    return mass(
      curve(
        points(
          '0,40 74,46 104,110 112,190 116,250 128,286! 96,292 60,282 0,288 -60,282 -96,292 -128,286! -116,250 -112,190 -104,110 -74,46',
        ),
      ),
      ramp(colour).dark,
      '',
    );
  },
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
    const curtain = (path: [string, string], seed: number) =>
      lock(path, colour, { count: 7, shine: [0.3, 0.54], gloss: 1, depth: 6, dark: 0.42, seed });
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
      mass(shape, colour, inside) +
      curtain(['-20,44 14,74 52,96 78,118 108,146', '-10,14 46,26 84,64 102,106 108,146'], 3) +
      curtain(['-18,44 -44,72 -64,96 -80,120 -106,138', '-22,16 -60,32 -88,70 -100,104 -106,138'], 6)
    );
  },
};

export const HAIRSTYLES: readonly Hairstyle[] = [swingingTail, breadRolls, flicked];
