/** Hairstyles in three layers: `back` behind the body, `middle` over the shoulders but behind the head, `front` on the head.
 *  Earrings are worn over the hair, so that every one shows with every style. */
import {
  blur,
  bow,
  brush,
  C,
  clay,
  clip,
  curve,
  fill,
  flip,
  HAIR,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  SKIN,
  sample,
  soft,
} from '../kit';
import { headShape } from './face';
import type { Side } from './measures';
import { points } from './points';
import { fall, flow, flyaway, lock, locks, mass, stray } from './strands';

/** Hair that has not seen a brush for days; still warm, never grey. */
const DULL = '#96755F';

export interface Hairstyle {
  front(colour?: string): string;
  middle?(colour?: string): string;
  back?(colour?: string): string;
}

/** The shadow that hair throws on the forehead: the cheapest depth there is. */
const cast = (outline: string, skinShade = '#B4513F') =>
  clip(headShape(), `<g transform="translate(3 9)">${soft(outline, skinShade, 0.34, 4.5)}</g>`);

/** Where the hair parts: a soft furrow in which a little skin shows. */
export const parting = (path: string, colour: string) => {
  const line = points(path);
  return (
    blur(brush(line, 4.6, ramp(colour).deep, 0.85, { w0: 0.7, peak: 0.2 }), 0.9) +
    brush(line, 1.5, mix(SKIN.peach.dark, colour, 0.35), 0.75, { w0: 0.8, peak: 0.2, t1: 0.8 })
  );
};

/** The outer contour of hair that lies close to the head, from ear to ear. */
const DOME = '-90,152! -101,142 -106,110 -98,70 -76,33 -40,9 0,3 40,9 76,33 98,70 106,110 101,142 90,152!';
/** The same for loose hair, which falls over the ears. */
const LOOSE =
  '-82,192! -95,206 -106,236! -112,170 -108,112 -98,70 -76,33 -40,9 0,3 40,9 76,33 98,70 108,112 112,170 106,236! 95,206 82,192!';

/** A thick plait hanging along a path. */
function plait(path: string, colour: string, side: number, width = 25): string {
  const middle = flip(points(path), side);
  return Array.from({ length: 8 }, (_, i) => {
    const [x, y] = sample(middle, 2, i / 8.2, 1)[0];
    const w = width - i * 1.5;
    const lean = i % 2 ? 1 : -1;
    const at = (dx: number, dy: number) => `${x + lean * w * dx},${y + w * dy}`;
    return lock(
      [
        [at(-0.9, -0.5), at(-0.2, -0.95), at(0.86, -0.25), at(0.25, 1.15)].join(' '),
        [at(-0.9, -0.5), at(-0.95, 0.2), at(-0.4, 0.85), at(0.25, 1.15)].join(' '),
      ],
      colour,
      { count: 4, shine: [0.2, 0.6], gloss: 0.8, depth: 5, seed: i + 2 },
    );
  }).join('');
}

/** Its long locks lie on her chest and behind her arms, so that no arm cuts them. */
export const waves: Hairstyle = {
  back: (colour = HAIR.caramel) =>
    fall(mix(colour, ramp(colour).dark, 0.8), 116, 408, { wave: 9 }) +
    soft(oval(0, 250, 56, 48), ramp(colour).ink, 0.4, 12),
  middle: (colour = HAIR.caramel) =>
    pair((side) =>
      locks(
        colour,
        [
          ['86,110 102,180 101,240 114,290 94,340', 32],
          ['80,120 96,186 70,244 78,300 42,346 46,392', 34],
          ['84,100 98,176 84,240 96,290 62,342 66,408', 42],
        ],
        { side, count: 8, shine: [0.34, 0.54], gloss: 0.9, depth: 7, seed: side + 6 },
      ),
    ),
  front(colour = HAIR.caramel) {
    const shape = curve(points(`${LOOSE} 82,134 62,92 18,68 -26,52! -48,70 -70,98 -81,134`));
    const inside =
      flow(['-26,52 18,66 62,90 86,128 90,156', '-18,2 44,6 92,44 108,100 102,152'], colour, {
        count: 11,
        shine: [0.36, 0.6],
        gloss: 0.95,
        seed: 5,
      }) +
      flow(['-26,52 -48,70 -70,98 -84,128 -90,156', '-18,2 -58,8 -92,50 -107,104 -102,152'], colour, {
        count: 8,
        shine: [0.36, 0.6],
        gloss: 0.95,
      }) +
      parting('-26,53 -24,36 -20,18 -13,5', colour);
    const wisp = (side: -1 | 1) =>
      lock(['84,122 88,152 80,186 88,222', '90,124 97,156 91,190 88,222'], colour, {
        side,
        count: 2,
        gloss: 0.6,
        depth: 3,
        seed: 4,
      });
    return cast(shape) + pair(wisp) + stray(colour) + mass(shape, colour, inside);
  },
};

export const plaits: Hairstyle = {
  middle(colour = HAIR.chestnut) {
    const tail = (side: -1 | 1) =>
      lock(['78,392 72,416 84,446', '94,392 104,416 84,446'], colour, { side, count: 4, gloss: 0.5, depth: 4 }) +
      plait('70,196 84,236 90,280 92,326 88,366 86,398', colour, side) +
      bow(side * 86, 398, 0.62, C.coral);
    return (
      mass(
        curve(points('0,110 88,110 96,170 88,208 66,220 0,196 -66,220 -88,208 -96,170 -88,110')),
        ramp(colour).deep,
        '',
      ) + pair(tail)
    );
  },
  front(colour = HAIR.chestnut) {
    const shape = curve(points(`${DOME} 84,124 66,88 34,58 0,48! -34,58 -66,88 -84,124`));
    const half = (side: number) =>
      flow(
        ['0,48 34,56 66,86 86,124 92,154', '0,2 46,8 90,46 108,104 102,152'],
        colour,
        { count: 9, shine: [0.34, 0.6], gloss: 0.9, seed: side + 5 },
        side,
      );
    const curtain = (side: -1 | 1) =>
      lock(['1,46 18,72 46,92 72,116 88,148 92,178', '0,22 36,40 74,70 96,104 101,142 92,178'], colour, {
        side,
        count: 7,
        shine: [0.3, 0.52],
        gloss: 0.95,
        depth: 5,
        dark: 0.38,
        seed: side + 7,
      });
    const shadow = pair((side) =>
      cast(curve(flip(points('1,46 18,72 46,92 72,116 88,148 92,178 101,142 96,104 60,40'), side))),
    );
    return (
      shadow +
      stray(colour) +
      mass(shape, colour, half(-1) + half(1)) +
      pair(curtain) +
      parting('0,47 1,34 0,20 1,4', colour)
    );
  },
};

/** Tufts of a full fringe: left and right edge, lower end. Those on top come last. */
const FRINGE = [
  [-86, -50, 103],
  [50, 86, 103],
  [-58, -24, 97],
  [24, 60, 98],
  [-30, 6, 95],
  [0, 32, 97],
];

export const bob: Hairstyle = {
  back(colour = HAIR.rose) {
    const shape = curve(
      points('0,40 70,44 98,110 112,166 114,210 92,244 50,256 0,252 -50,256 -92,244 -114,210 -112,166 -98,110 -70,44'),
    );
    const shade = mix(colour, ramp(colour).dark, 0.5);
    // the ends turn in, each lock a little higher than its neighbour
    const ends = (side: Side) =>
      locks(
        shade,
        [
          ['30,110 48,190 50,240 14,268', 40],
          ['60,110 84,180 88,236 48,274', 44],
          ['80,90 92,160 102,220 74,268', 40],
          ['90,100 102,160 114,206 96,252', 24],
        ],
        { side, count: 7, shine: [0.44, 0.64], gloss: 0.9 },
      );
    return mass(shape, shade, '') + pair(ends) + soft(oval(0, 226, 52, 40), ramp(colour).ink, 0.7, 9);
  },
  front(colour = HAIR.rose) {
    const shape = curve(points(`${LOOSE} 86,118 78,84 40,66 0,62 -40,66 -78,84 -86,118`));
    const crown = pair((side) =>
      flow(
        ['2,6 30,22 62,60 84,112 90,150', '6,2 50,8 92,46 108,104 100,150'],
        colour,
        { count: 7, shine: [0.4, 0.64], gloss: 0.9, seed: side + 3 },
        side,
      ),
    );
    const fringe = FRINGE.map(([from, to, foot], i) => {
      const guide = (x: number, drop: number) =>
        `${x * 0.1},5 ${x * 0.72},34 ${x * 1.01},74 ${x + (from + to) * 0.02},${foot - drop}`;
      const [left, right] = [points(guide(from, 4)), points(guide(to, 0))];
      const tip: Point = [(from + to) / 2 + (from + to) * 0.03, foot + 5];
      return mass(
        curve([...left, tip, ...right.reverse()]),
        colour,
        flow([guide(from, 4), guide(to, 0)], colour, { count: 5, shine: [0.42, 0.66], gloss: 0.85, seed: i + 2 }),
        { depth: 3, dark: 0.3, light: 0.2 },
      );
    }).join('');
    const cheek = (side: -1 | 1) =>
      lock(['78,96 80,132 78,168 70,206', '92,100 96,134 92,172 70,206'], colour, {
        side,
        count: 4,
        shine: [0.25, 0.5],
        gloss: 0.8,
        depth: 4,
        seed: 8,
      });
    return (
      cast(curve(points('-84,60 0,30 84,60 84,112 40,102 0,101 -40,102 -84,112'))) +
      pair(cheek) +
      stray(colour) +
      mass(shape, colour, crown) +
      fringe
    );
  },
};

/** Yesterday's bun and a fringe that she cut herself at night. `grown` 0 to 3: how far the lotion has made up for it. */
export const messy = (grown: 0 | 1 | 2 | 3): Hairstyle => ({
  back(colour = DULL) {
    const shade = ramp(colour).dark;
    return pair(
      (side) =>
        lock(['40,100 62,180 52,236 70,290 52,338', '98,90 118,160 122,226 116,284 52,338'], shade, {
          side,
          count: 8,
          shine: [0.4, 0.6],
          gloss: 0.25,
          seed: side + 4,
        }) +
        lock(['84,150 100,214 96,262 120,312', '104,150 126,210 118,266 120,312'], shade, {
          side,
          count: 3,
          shine: null,
          depth: 4,
          seed: side + 2,
        }),
    );
  },
  front(colour = DULL) {
    const bun =
      flyaway('-30,-14 -50,-28 -56,-40/4,-30 10,-42 24,-42/46,-12 64,-22 78,-20/40,-26 56,-34 64,-42', colour) +
      lock(['-36,14 -56,-6 -42,-32 -8,-34 14,-16', '-18,18 -6,12 8,2 6,-8 14,-16'], colour, {
        count: 6,
        shine: [0.3, 0.6],
        gloss: 0.4,
        seed: 2,
      }) +
      lock(['0,-6 22,-36 52,-26 54,2 28,20', '-12,12 2,-6 20,-12 26,2 28,20'], colour, {
        count: 5,
        shine: [0.3, 0.6],
        gloss: 0.4,
        seed: 5,
      });
    const shape = curve(points(`${DOME} 84,126 70,96 44,70 12,54! -22,62 -52,82 -74,106 -84,130`));
    const inside =
      flow(['12,54 44,68 70,94 84,126 90,156', '4,2 52,8 92,46 108,104 102,152'], colour, {
        count: 9,
        shine: [0.4, 0.58],
        gloss: 0.35,
        seed: 5,
      }) +
      flow(['12,54 -22,62 -52,82 -78,112 -90,156', '4,2 -54,8 -92,48 -107,104 -102,152'], colour, {
        count: 9,
        shine: [0.4, 0.58],
        gloss: 0.35,
      });
    const loose =
      lock(['-18,58 -44,76 -66,102 -76,140', '-34,40 -62,62 -84,98 -76,140'], colour, {
        count: 4,
        gloss: 0.3,
        depth: 4,
        seed: 7,
      }) +
      lock(['72,84 82,116 78,148 86,182', '82,86 95,118 90,152 86,182'], colour, {
        count: 3,
        gloss: 0.3,
        depth: 3,
        seed: 6,
      });
    const frizz = flyaway(
      '-80,38 -100,28 -110,12/-100,84 -118,78 -126,64/88,46 106,34 120,36/102,96 118,92 128,98/-34,12 -46,0 -60,-2/70,28 84,14 96,12',
      colour,
    );
    return cast(shape) + bun + frizz + mass(shape, colour, inside) + loose + cutFringe(colour, grown);
  },
});

/** Crooked stubs that grow into a soft fringe. */
function cutFringe(colour: string, grown: 0 | 1 | 2 | 3): string {
  const roots = points('-30,42 -17,37 -4,33 9,31 22,33 35,38 47,45 58,55');
  const uneven = [7, 1, 9, 3, 12, 0, 6, 2];
  return roots
    .map(([x, y], i) => {
      const long = [26, 35, 47, 60][grown] + uneven[i] * (1.1 - grown * 0.2) + Math.abs(x - 12) * 0.1 * grown;
      const lean = (x - 12) * (0.1 + grown * 0.12);
      const blunt = [7.5, 6, 3, 0.8][grown];
      const end = (dx: number) => `${x + lean + dx},${y + long + (dx > 0 ? (i % 2 ? -2.5 : 2.5) : 0)}`;
      const guide = (dx: number, tip: number) =>
        `${x * 0.8 + dx * 0.7 + 2},${y - 16} ${x + lean * 0.4 + dx},${y + long * 0.45} ${end(tip)}`;
      const [left, right] = [guide(-9, -blunt), guide(9, blunt)];
      const [a, b] = [points(left), points(right)].map((guidePoints) =>
        guidePoints.map(([px, py], k): Point => (k === 2 ? [px, py, true] : [px, py])),
      );
      return mass(
        curve([...a, ...b.reverse()]),
        colour,
        flow([left, right], colour, { count: 4, shine: [0.4, 0.7], gloss: 0.3, seed: i + 2 }),
        { depth: 3, dark: 0.35, light: 0.3 },
      );
    })
    .join('');
}

/** Washed hair in its own colour; while it is wet, the game shows it darker. */
export const WASHED = '#8A6450';

export const wet = {
  back: (colour = WASHED) => fall(colour, 104, 412, { shine: [0.4, 0.56], gloss: 0.9 }),
  front(colour = WASHED) {
    const shape = curve(points(`${LOOSE} 84,126 68,92 38,62 0,50! -38,62 -68,92 -84,126`));
    const half = (side: number) =>
      flow(
        ['0,50 38,60 68,90 86,126 90,156', '0,2 46,8 90,46 108,104 102,152'],
        colour,
        { count: 9, shine: [0.3, 0.62], gloss: 1, seed: side + 5 },
        side,
      );
    return cast(shape) + mass(shape, colour, half(-1) + half(1) + parting('0,50 1,34 0,18 0,4', colour));
  },
  /** Long strands that cling to the cheeks. */
  strands(colour = WASHED) {
    return pair(
      (side) =>
        lock(['84,84 82,140 76,196 86,254', '84,84 104,146 100,204 86,254'], colour, {
          side,
          count: 5,
          shine: [0.3, 0.55],
          gloss: 1,
          depth: 5,
          seed: side + 4,
        }) +
        lock(['98,112 98,180 94,236 102,284', '98,112 112,184 108,240 102,284'], colour, {
          side,
          count: 3,
          shine: [0.3, 0.55],
          gloss: 1,
          depth: 4,
          seed: side + 8,
        }),
    );
  },
};

const drop = (x: number, y: number) =>
  clay(
    curve([
      [x, y - 6, true],
      [x + 3.4, y + 1],
      [x, y + 4.6],
      [x - 3.4, y + 1],
    ]),
    '#A9DFFF',
    { depth: 1.6 },
  );

/** Drops and gleams on wet hair. */
export const wetness = () =>
  points('-72,60 -40,28 -8,40 30,24 62,50 88,92 -92,104 -60,86 46,76 12,18 80,124 -84,132')
    .map(([x, y], i) => {
      const r = 2.6 + (i % 4) * 0.8;
      return (
        fill(oval(x, y, r, r * 1.3), '#BFEAFF', 0.75) + fill(oval(x - r * 0.3, y - r * 0.45, r * 0.36), '#FFFFFF', 0.95)
      );
    })
    .join('') +
  soft(curve(points('-70,40 -40,18 0,12 0,17 -38,25 -66,46')), '#FFFFFF', 0.55, 1.4) +
  drop(-86, 262) +
  drop(102, 294) +
  drop(87, 264);

/** The washed hair that shows under a towel: combed back over the temples, with a strand before each ear. */
export const underTowel = (colour = '#6E5447') =>
  pair(
    (side) =>
      lock(['4,78 48,97 74,116 88,196', '4,60 74,64 100,112 88,196'], colour, {
        side,
        count: 6,
        shine: [0.5, 0.75],
        gloss: 0.8,
        depth: 4,
        seed: side + 4,
      }) +
      lock(['84,110 90,158 84,196 76,238', '94,108 102,160 96,206 76,238'], colour, {
        side,
        count: 2,
        shine: [0.3, 0.5],
        depth: 3,
        seed: side + 6,
      }),
  );

/** A towel wound round the washed hair, so flat that it ends below the currencies before the mirror. */
export function towel(colour = C.rose): string {
  const band = curve(
    points('-92,104 -98,70 -84,44 -40,46 0,62 40,46 84,44 98,70 92,104 70,96 36,86 0,92 -36,86 -70,96'),
  );
  const top = curve(points('-90,80 -92,42 -64,14 -14,0 34,1 74,18 94,48 92,82 0,76'));
  const knot = curve(points('-12,8 4,-12 34,-18 53,-5 47,12 22,20 -2,19'));
  const fold = (path: string, width = 5) => brush(points(path), width, ramp(colour).deep, 0.45, { w0: 0.1, peak: 0.4 });
  return (
    cast(band) +
    clay(top, colour, {
      depth: 12,
      inside:
        fold('-70,60 -60,30 -20,9', 7) +
        fold('70,58 62,31 30,12', 7) +
        fold('-30,60 -20,36 8,12', 6) +
        fold('30,60 28,38 18,18', 5),
    }) +
    clay(knot, colour, { depth: 7, inside: fold('0,10 18,-3 43,-8') + fold('6,13 26,6 45,3', 4) }) +
    clay(band, mix(colour, '#FFFFFF', 0.28), {
      depth: 8,
      inside: fold('-90,84 -50,66 -6,78') + fold('90,84 50,66 6,78') + fold('-84,64 -46,56 -10,68', 4),
    }) +
    [-62, -30, 30, 62].map((x) => fill(oval(x, 72 + (Math.abs(x) === 30 ? 0 : 4), 3.4), '#FFFFFF', 0.85)).join('')
  );
}
