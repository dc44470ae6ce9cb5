/** The model's platinum hair: piled up under a broken clip, hidden under a turban, and in its three new ways. */
import { at, brush, clay, clip, curve, fill, glint, glow, mix, oval, pair, ramp, soft, star } from '../kit';
import { type Hairstyle, underTowel } from '../person/hair';
import { points } from '../person/points';
import { fall, flow, flyaway, lock, locks, mass, stray } from '../person/strands';

export const PLATINUM = '#F9E6C0';
const DULL = '#DABF8E';

/** The shadow of the hair on the forehead. */
const cast = (outline: string) =>
  clip(
    curve(points('0,28 42,34 74,66 86,116 80,160 60,200 -60,200 -80,160 -86,116 -74,66 -42,34')),
    at(3, 9, soft(outline, '#B4513F', 0.3, 4.5)),
  );
const parting = (path: string, colour: string) =>
  soft(brushPath(path, 4.4), ramp(colour).deep, 0.75, 1) +
  brush(points(path), 1.5, mix('#F8B59B', colour, 0.35), 0.8, { w0: 0.8, peak: 0.2, t1: 0.85 });
const brushPath = (path: string, width: number) => {
  const line = points(path);
  return curve([
    ...line.map(([x, y]) => [x - width / 2, y] as const),
    ...line.map(([x, y]) => [x + width / 2, y] as const).reverse(),
  ]);
};

/** Poured down to the waist, without a single wave. It lies on her chest and behind her arms, so that none cuts it. */
export const sleek: Hairstyle = {
  back: (colour = PLATINUM) =>
    fall(mix(colour, ramp(colour).dark, 0.5), 116, 462) + soft(oval(0, 262, 58, 50), ramp(colour).ink, 0.5, 12),
  middle: (colour = PLATINUM) =>
    pair((side) =>
      locks(
        colour,
        [
          ['92,120 108,196 100,258 80,322 70,392', 30],
          ['78,130 82,204 66,264 44,326 30,384', 26],
          ['86,116 95,196 84,262 62,330 50,424', 40],
        ],
        { side, count: 7, shine: [0.36, 0.52], gloss: 1 },
      ),
    ),
  front(colour = PLATINUM) {
    const shape = curve(
      points(
        '-85,160! -90,200 -97,262! -110,206 -111,160 -107,112 -96,70 -75,32 -40,6 0,0 40,6 75,32 96,70 107,112 111,160 110,206 97,262! 90,200 85,160! 86,132 70,92 34,62 -22,48! -50,70 -72,100 -85,134',
      ),
    );
    return (
      cast(shape) +
      stray(colour) +
      mass(
        shape,
        colour,
        flow(['-22,48 26,62 66,92 86,134 92,250', '-14,2 44,6 92,46 108,110 104,250'], colour, {
          count: 13,
          shine: [0.34, 0.56],
          gloss: 1,
          seed: 5,
        }) +
          flow(['-22,48 -50,70 -74,100 -86,134 -92,250', '-14,2 -56,8 -92,50 -107,110 -104,250'], colour, {
            count: 10,
            shine: [0.34, 0.56],
            gloss: 1,
            seed: 8,
          }) +
          parting('-22,49 -21,34 -18,18 -13,4', colour),
      ) +
      locks(
        colour,
        [
          ['-18,40 40,58 80,100 93,160 88,222', 20],
          ['-24,42 -60,72 -84,112 -93,160 -87,216', 18],
        ],
        { count: 4, shine: [0.3, 0.5], gloss: 0.9, depth: 4 },
      )
    );
  },
};

/** Deep waves from the great days of film, parted far to the side. */
export const hollywood: Hairstyle = {
  back: (colour = PLATINUM) =>
    fall(mix(colour, ramp(colour).dark, 0.85), 126, 372, { wave: 12 }) +
    soft(oval(0, 262, 60, 56), ramp(colour).ink, 0.5, 12),
  middle: (colour = PLATINUM) =>
    pair((side) =>
      locks(
        colour,
        [
          ['86,110 106,170 100,222 124,268 100,326', 40],
          ['76,120 88,172 64,214 78,258 52,306 66,350', 38],
          ['82,96 102,160 78,212 106,262 72,312 88,368', 54],
        ],
        { side, count: 9, shine: [0.24, 0.42], gloss: 1, depth: 8, seed: side + 7 },
      ),
    ),
  front(colour = PLATINUM) {
    const shape = curve(
      points(
        '-82,180! -98,196 -110,214! -112,166 -106,112 -96,68 -74,32 -42,6 0,-4 44,2 82,28 104,68 114,112 112,150 124,186 112,216! 92,200 88,172! 94,140 84,112 58,96 22,88 -14,72 -42,46! -62,72 -78,104 -85,138',
      ),
    );
    return (
      cast(shape) +
      stray(colour) +
      mass(
        shape,
        colour,
        flow(['-42,46 -12,72 30,90 66,100 90,134 90,184', '-34,2 24,-2 82,28 110,82 110,142 118,196'], colour, {
          count: 13,
          shine: [0.24, 0.44],
          gloss: 1,
          seed: 4,
        }) +
          flow(['-42,46 -62,72 -78,104 -88,138 -88,186', '-34,2 -66,14 -94,56 -109,112 -108,206'], colour, {
            count: 7,
            shine: [0.34, 0.56],
            gloss: 0.95,
            seed: 9,
          }) +
          at(84, 88, soft(oval(0, 0, 30, 9), ramp(colour).deep, 0.4, 6), 1, 52) +
          at(34, 74, soft(oval(0, 0, 34, 6), '#FFFDF0', 0.55, 4), 1, 20) +
          parting('-42,47 -41,34 -38,18 -34,5', colour),
      )
    );
  },
};

/** Cropped short; only the fringe has kept its long sweep. */
export const pixie: Hairstyle = {
  front(colour = PLATINUM) {
    const shape = curve(
      points(
        '-88,162! -92,140 -97,108 -94,66 -74,28 -42,4 -4,-6 40,-2 76,20 97,58 100,104 94,140 88,166! 83,138 80,112 62,84 20,64 -24,54 -56,66 -74,92 -82,126',
      ),
    );
    const tuft = (a: string, b: string, seed: number) =>
      lock([a, b], colour, { count: 5, shine: [0.35, 0.6], gloss: 0.95, depth: 4, dark: 0.4, seed });
    return (
      cast(curve(points('-80,60 -20,40 60,56 92,96 80,112 40,96 -20,80 -76,84'))) +
      mass(
        shape,
        colour,
        flow(['-64,58 -20,54 36,66 80,108 86,156', '-58,16 0,-6 66,12 98,70 94,146'], colour, {
          count: 11,
          shine: [0.26, 0.5],
          gloss: 0.95,
          seed: 5,
        }) +
          flow(['-64,58 -74,84 -82,120 -88,156', '-58,16 -84,44 -96,96 -90,152'], colour, {
            count: 5,
            shine: [0.3, 0.6],
            gloss: 0.8,
            seed: 3,
          }),
      ) +
      tuft('-62,34 -34,62 8,84 44,92', '-44,6 4,26 36,60 44,92', 2) +
      tuft('-50,22 -8,56 34,82 74,106', '-24,2 30,22 64,62 74,106', 5) +
      tuft('-30,10 22,42 62,78 90,126', '4,-4 56,18 88,62 90,126', 7) +
      tuft('-66,40 -66,64 -74,92 -86,112', '-58,14 -84,44 -94,80 -86,112', 4) +
      pair((side) =>
        lock(['86,84 78,122 79,146 83,166', '86,84 97,118 93,150 83,166'], colour, {
          side,
          count: 3,
          gloss: 0.6,
          depth: 3,
          seed: 4,
        }),
      )
    );
  },
};

/** What the scissors have left in the nape. */
export const nape = (colour = PLATINUM) =>
  mass(
    curve(points('-56,120 0,110 56,120 56,170 42,206 28,230 22,242 0,246 -22,242 -28,230 -42,206 -56,170')),
    ramp(colour).dark,
    pair((side) =>
      flow(['6,150 10,200 8,240', '60,150 60,196 32,236'], ramp(colour).dark, { count: 6, shine: null, seed: 4 }, side),
    ),
  );

export const WET = '#E6CD9B';
/** Washed and combed straight back, as for a shooting in the rain. */
export const slicked = {
  front(colour = WET) {
    const shape = curve(
      points(
        '-84,190! -97,206 -104,236! -108,172 -103,112 -94,68 -72,32 -38,9 0,4 38,9 72,32 94,68 103,112 108,172 104,236! 97,206 84,190! 87,146 80,108 60,74 30,56 0,51 -30,56 -60,74 -80,108 -87,146',
      ),
    );
    const half = (side: number) =>
      flow(
        ['0,52 0,36 1,18 0,5', '86,132 100,104 78,50 26,7'],
        colour,
        { count: 12, shine: [0.3, 0.7], gloss: 1, seed: side + 5 },
        side,
      ) +
      flow(
        ['86,130 90,160 88,190 92,216', '98,90 106,140 106,180 102,228'],
        colour,
        { count: 4, shine: [0.2, 0.5], gloss: 1, seed: side + 2 },
        side,
      );
    const strand = (side: -1 | 1) =>
      lock(['84,150 86,200 80,244 90,300', '102,150 111,200 106,250 90,300'], colour, {
        side,
        count: 5,
        shine: [0.25, 0.5],
        gloss: 1,
        depth: 5,
        seed: side + 4,
      });
    return cast(shape) + pair(strand) + mass(shape, colour, half(-1) + half(1));
  },
  back: (colour = WET) => fall(ramp(colour).dark, 104, 430, { shine: [0.4, 0.56], gloss: 0.9 }),
};

/** Eight months under one clip, of which half the teeth are gone. */
export const piled: Hairstyle = {
  back(colour = DULL) {
    return pair((side) =>
      lock(['64,110 84,180 72,232 88,282 74,318', '96,100 112,170 106,226 112,280 74,318'], ramp(colour).dark, {
        side,
        count: 5,
        shine: [0.4, 0.6],
        gloss: 0.3,
        seed: side + 4,
      }),
    );
  },
  front(colour = DULL) {
    const shape = curve(
      points(
        '-90,156! -100,140 -105,108 -97,68 -75,32 -40,8 0,2 40,8 75,32 97,68 105,108 100,140 90,156! 84,126 70,94 40,66 8,56! -24,62 -54,82 -74,106 -84,130',
      ),
    );
    const loop = (a: string, b: string, seed: number) =>
      lock([a, b], colour, { count: 6, shine: [0.3, 0.6], gloss: 0.45, seed });
    return (
      cast(shape) +
      flyaway(
        '-40,-16 -58,-34 -64,-50/2,-34 8,-54 22,-62/40,-22 62,-36 80,-34/-82,38 -104,28 -114,14/92,48 112,38 124,42/-102,90 -120,86 -130,74',
        colour,
      ) +
      clay(oval(4, 2, 34, 24), ramp(colour).dark, { depth: 6 }) +
      loop('-44,20 -66,-10 -44,-42 -6,-44 18,-20', '-20,18 -14,8 4,-2 8,-12 18,-20', 2) +
      loop('-6,4 18,-44 58,-36 62,-2 30,22', '-12,14 0,-8 22,-14 28,2 30,22', 5) +
      mass(
        shape,
        colour,
        flow(['8,56 42,68 70,94 84,126 90,154', '2,2 50,8 92,46 107,104 102,150'], colour, {
          count: 9,
          shine: [0.4, 0.58],
          gloss: 0.4,
          seed: 5,
        }) +
          flow(['8,56 -24,64 -54,84 -78,112 -90,154', '2,2 -54,8 -92,48 -106,104 -102,150'], colour, {
            count: 9,
            shine: [0.4, 0.58],
            gloss: 0.4,
            seed: 7,
          }),
      ) +
      lock(['-20,58 -44,80 -62,112 -70,160 -62,196', '-36,40 -62,68 -82,106 -84,156 -62,196'], colour, {
        count: 4,
        gloss: 0.35,
        depth: 4,
        seed: 7,
      }) +
      lock(['66,80 80,112 76,150 86,196 80,222', '80,84 97,114 92,152 98,192 80,222'], colour, {
        count: 3,
        gloss: 0.35,
        depth: 3,
        seed: 6,
      })
    );
  },
};

/** The broken claw clip; a peg helps out. */
export const clawClip = () => {
  const colour = '#8E4F3C';
  const tooth = (x: number, long: number) =>
    clay(curve(points(`${x - 3.5},-2! ${x + 3.5},-2! ${x + 2},${long} ${x - 1},${long + 3}`)), colour, { depth: 2 });
  return at(
    6,
    0,
    [-24, -14, 6, 26].map((x, i) => tooth(x, [19, 22, 21, 17][i])).join('') +
      [-4, 16].map((x) => tooth(x, 4)).join('') +
      clay(curve(points('-32,-4! -26,-13 0,-18 26,-13 32,-4! 26,2 0,-3 -26,2')), colour, {
        depth: 4,
        inside: soft(oval(-10, -10, 9, 3), '#E8A06A', 0.8, 1.4),
      }) +
      at(25, -7, clay('M-4 -15H4V15H-4Z', '#EBC48A', { depth: 2 }) + fill('M-4 -2H4V1H-4Z', '#9AA3B0'), 1, 24),
    1,
    -9,
  );
};

/** The turban's coral lining: without it pale silk would look like pale hair. */
const LINING = '#EE8F86';
/** Champagne silk, wound as only a model winds it. */
export function turban(colour = '#F3D9D2'): string {
  const tone = ramp(colour);
  const dome = curve(
    points('-93,108 -103,72 -94,26 -62,-14 -16,-34 34,-32 76,-6 99,34 103,74 93,108 60,92 24,78 0,72 -24,78 -60,92'),
  );
  const fold = (path: string, width = 6) => brush(points(path), width, tone.deep, 0.5, { w0: 0.1, peak: 0.45 });
  const shine = (path: string, width = 6) => soft(curve(points(path)), '#FFFBEA', 0.75, width / 2);
  const band = (side: -1 | 1) =>
    clay(
      curve(
        points('4,38! 34,34 70,50 96,84 95,110 82,116 66,96 36,78 6,74!').map(([x, y, c]) => [x * side, y, c] as const),
      ),
      LINING,
      {
        depth: 7,
        inside:
          brush(
            points('8,50 42,50 74,72 92,104').map(([x, y]) => [x * side, y] as const),
            4.5,
            ramp(LINING).deep,
            0.5,
            { w0: 0.1 },
          ) +
          brush(
            points('8,62 38,64 66,84 84,110').map(([x, y]) => [x * side, y] as const),
            4,
            ramp(LINING).deep,
            0.45,
            { w0: 0.1 },
          ),
      },
    );
  const knot = clay(curve(points('-17,30 0,24 17,30 21,54 15,80 0,86 -15,80 -21,54')), colour, {
    depth: 6,
    inside: fold('-8,28 -12,54 -6,84', 4) + fold('7,28 10,54 6,84', 4),
  });
  return (
    underTowel(PLATINUM) +
    cast(dome) +
    clay(dome, colour, {
      depth: 13,
      inside:
        fold('-6,36 -46,-2 -84,30', 7) +
        fold('-4,40 -56,22 -94,66', 7) +
        fold('6,36 44,-6 82,22', 7) +
        fold('4,40 56,20 96,62', 7) +
        fold('0,36 -12,-2 -30,-26', 6) +
        fold('2,36 14,0 28,-26', 6) +
        shine('64,-8 76,4 88,26 80,22 66,6') +
        shine('10,-24 26,-22 34,-8 22,-10') +
        shine('-70,16 -52,-4 -34,-14 -40,0 -58,18') +
        shine('-88,62 -76,42 -64,34 -70,48 -82,70'),
    }) +
    pair(band) +
    knot +
    glow(0, 54, 17, '#FFF3C0', 0.7) +
    clay(star(0, 54, 11), '#EDB84C', { depth: 3 }) +
    clay(oval(0, 54, 4), '#7FD3BC', { depth: 1.4 }) +
    glint(-1.5, 52, 0.16)
  );
}
