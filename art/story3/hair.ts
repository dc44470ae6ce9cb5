/**
 * Her hair: the old curtain, and three new ways. The game dyes hair by multiplication, so it is drawn without colour;
 * what no dye may touch lies on layers of its own: the shade on the forehead, the light, and all that is woven in.
 */
import {
  at,
  bloom,
  blur,
  brush,
  C,
  clay,
  clip,
  curve,
  define,
  fill,
  lerp,
  line,
  oval,
  type Point,
  pair,
  ramp,
  sample,
  soft,
  star,
} from '../kit';
import { headShape } from '../person/face';
import type { Hairstyle } from '../person/hair';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import { flow, flyaway, type Guides, lock, mass } from '../person/strands';
import { blade } from '../room/gardenPlants';
import { who } from './face';

/** A hairstyle for the dye: each layer is a picture of its own. */
export interface Cut {
  front(colour?: string): string;
  /** On the face, under the hair. */
  shade(): string;
  /** Light on the front hair. */
  gleam(): string;
  middle(colour?: string): string;
  /** Over `middle`. */
  woven(): string;
  back(colour?: string): string;
  /** Over `back`. */
  wovenBack(): string;
}

const NEUTRAL = '#8E8286';
/** Turns hair of any colour into light and shade for a dye. Its shade leans to plum, so that no dye turns grey. */
export function dyeable(draw: (colour: string) => string): string {
  const weights = (gain: number, floor: number) =>
    [0.3, 0.59, 0.11].map((share) => (share * gain).toFixed(3)).join(' ') + ` 0 ${floor}`;
  const matrix = `${weights(1.5, 0.12)} ${weights(1.68, 0)} ${weights(1.56, 0.09)} 0 0 0 1 0`;
  const filter = define(
    `<filter id="@" filterUnits="userSpaceOnUse" x="-240" y="-100" width="480" height="700" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values="${matrix}"/></filter>`,
  );
  return `<g filter="url(#${filter})">${draw(NEUTRAL)}</g>`;
}

/** The cut in one colour, for figures that never change it. */
export const worn = (cut: Cut): Hairstyle => ({
  front: (colour) => cut.shade() + cut.front(colour) + cut.gleam(),
  middle: (colour) => cut.middle(colour) + cut.woven(),
  back: (colour) => cut.back(colour) + cut.wovenBack(),
});

const cast = (outline: string, opacity = 0.3) => clip(headShape(who), at(2, 9, soft(outline, '#B4513F', opacity, 5)));
/** The shade of a fringe on the hair behind it. */
const under = (hair: string, fringeOutline: string, colour: string) =>
  clip(hair, at(2, 7, soft(fringeOutline, ramp(colour).ink, 0.45, 5)));

/** Light on hair that runs between two guides: broad and soft, with a few fine lines in it. */
const gleams = (guides: Guides, from: number, to: number, count = 7, side = 1) => {
  const [a, b] = guides.map((text) => points(text).map(([x, y]): Point => [x * side, y]));
  const strokes = (width: number, opacity: number, step: number, more: number) =>
    Array.from({ length: Math.ceil(count / step) }, (_, i) => {
      const shift = ((i * 5) % 4) * 0.022;
      const path = lerp(a, b, (i * step + 0.5) / count);
      return brush(path, width, '#FFF8F0', opacity, { t0: from + shift - more, t1: to - shift + more, count: 16 });
    }).join('');
  return blur(strokes(8, 0.3, 1, 0.02), 2.4) + blur(strokes(2, 0.55, 2, 0.05), 0.6);
};

// ---- before ----

const DULL = '#8F7A86';
/** The same, washed. */
export const WET = '#6E5C68';
/** Hair that she can close like a curtain. `open` is held back by a paper clip; without it, one eye is left. */
export const curtainHair = {
  back: (colour = DULL) =>
    mass(
      curve(
        points(
          '0,30 74,44 108,110 118,200 122,300 114,392! 96,372 80,404 52,384 22,408 -8,386 -36,410 -66,384 -92,402 -114,380! -122,300 -118,200 -108,110 -74,44',
        ),
      ),
      ramp(colour).dark,
      pair((s) =>
        flow(
          ['20,160 26,240 24,320 34,396', '104,110 116,200 118,300 106,386'],
          ramp(colour).dark,
          { count: 8, shine: null, seed: s + 5 },
          s,
        ),
      ),
    ),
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
      lock(['76,110 84,180 76,250 82,310 72,372', '98,104 114,180 116,256 108,322 72,372'], colour, {
        side: s,
        count: 7,
        shine: [0.3, 0.46],
        gloss: 0.35,
        depth: 7,
        seed: s + 7,
      }),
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

// ---- A: sea foam ----

const FOAM_CAP = curve(
  points(
    '-92,284! -116,244 -121,200 -121,150 -112,88 -84,36 -42,8 0,2 42,8 84,36 112,88 121,150 121,200 116,244 92,284! 88,230 86,176 80,122 48,78 0,48! -48,78 -80,122 -86,176 -88,230',
  ),
);
const FOAM_FRINGE = pair((s) =>
  curve(points('0,48 34,72 66,98 92,152 104,110 60,30').map(([x, y]): Point => [x * s, y])),
);
/** Parted like a curtain, over long waves. */
export const waves: Cut = {
  shade: () => cast(FOAM_CAP) + cast(FOAM_FRINGE),
  front(colour = '#8DB3AB') {
    const inside = [-1, 1]
      .map((s) =>
        flow(
          ['0,48 50,82 86,140 92,280', '0,2 84,16 128,110 92,280'],
          colour,
          { count: 11, shine: [0.4, 0.6], gloss: 1, seed: s + 4 },
          s,
        ),
      )
      .join('');
    const curtain = (s: Side) =>
      lock(['0,48 34,68 68,96 100,158', '2,12 58,24 104,80 100,158'], colour, {
        side: s,
        count: 8,
        shine: [0.38, 0.62],
        gloss: 1,
        depth: 5,
        seed: s + 6,
      });
    return mass(FOAM_CAP, colour, inside) + under(FOAM_CAP, FOAM_FRINGE, colour) + pair(curtain);
  },
  gleam: () =>
    clip(
      FOAM_CAP,
      pair((s) => gleams(['4,44 42,66 74,98 96,150', '4,10 62,24 112,84 112,170'], 0.4, 0.6, 10, s)),
    ),
  middle: (colour = '#8DB3AB') =>
    pair(
      (s) =>
        lock(['94,180 108,244 96,306 112,360 98,412', '114,180 136,246 122,308 134,360 98,412'], colour, {
          side: s,
          count: 5,
          shine: [0.3, 0.5],
          gloss: 0.9,
          depth: 5,
          seed: s + 9,
        }) +
        lock(['70,180 84,240 66,300 80,356 58,424', '110,180 124,244 106,304 116,360 58,424'], colour, {
          side: s,
          count: 9,
          shine: [0.3, 0.5],
          gloss: 0.9,
          depth: 7,
          seed: s + 4,
        }),
    ),
  /** Pearls and little stars, caught in the strands. */
  woven: () =>
    pair((s) =>
      points('98,236 88,292 96,344 112,284')
        .map(([x, y], i) =>
          i === 1
            ? clay(star(x * s, y, 8, 5, 0.55, 0.4), '#FFB7A0', { depth: 2.4 })
            : clay(oval(x * s, y, 4.4), '#FFFDF8', { depth: 1.8 }),
        )
        .join(''),
    ),
  back: (colour = '#8DB3AB') =>
    mass(
      curve(
        points(
          '0,30 74,44 108,110 116,200 112,300 108,396! 84,420 56,404 28,426 0,408 -28,426 -56,404 -84,420 -108,396! -112,300 -116,200 -108,110 -74,44',
        ),
      ),
      ramp(colour).dark,
      pair((s) =>
        flow(
          ['10,160 22,240 8,320 20,410', '100,110 114,200 100,300 104,400'],
          ramp(colour).dark,
          { count: 9, shine: [0.5, 0.7], gloss: 0.5, seed: s + 5 },
          s,
        ),
      ),
    ),
  wovenBack: () =>
    points('-84,386 82,390 -52,374')
      .map(([x, y]) => clay(oval(x, y, 4), '#F3F6FA', { depth: 1.6 }))
      .join(''),
};

// ---- B: lemon ----

/** Strands crossing from both sides, thinner towards the end. */
function fishtail(path: string, colour: string, width: number): string {
  const middle = points(path);
  return Array.from({ length: 26 }, (_, i) => {
    const share = i / 27;
    const [[x, y], [fx, fy]] = sample(middle, 2, share, Math.min(1, share + 0.05));
    const length = Math.hypot(fx - x, fy - y) || 1;
    const [ux, uy] = [(fx - x) / length, (fy - y) / length];
    const s = i % 2 ? 1 : -1;
    const w = width * (0.72 + Math.sin(Math.min(1, share * 1.5 + 0.25) * Math.PI) * 0.36) * (1 - share * 0.34);
    const p = (across: number, along: number) =>
      `${x - uy * across * w * s + ux * along * w},${y + ux * across * w * s + uy * along * w}`;
    return lock(
      [[p(0.94, -0.7), p(0.8, 0.1), p(-0.28, 0.8)].join(' '), [p(0.94, -0.7), p(0.2, -0.5), p(-0.28, 0.8)].join(' ')],
      colour,
      { count: 3, shine: [0.2, 0.6], gloss: 0.7, depth: 3.4, seed: i + 2 },
    );
  }).join('');
}

const SWEPT_CAP = curve(
  points(
    '-86,188! -102,176 -114,140 -110,88 -88,40 -46,8 6,-2 58,8 96,40 114,92 116,150 104,206 84,226! 92,180 88,134 66,98 14,66 -30,52! -56,82 -76,118 -86,150',
  ),
);
const SWEPT_BANG = curve(points('-20,60 40,90 80,124 96,172 110,130 80,60'));
const PLAIT = '66,214 80,250 80,302 70,356 58,408 50,446';
/** A mermaid's plait over one shoulder. */
export const mermaid: Cut = {
  shade: () => cast(SWEPT_CAP) + cast(SWEPT_BANG),
  front(colour = '#604F47') {
    const sweep =
      flow(['-30,52 16,64 66,96 90,140 92,196', '-22,0 50,-2 110,50 120,130 104,206'], colour, {
        count: 13,
        shine: [0.36, 0.58],
        gloss: 1,
        seed: 5,
      }) +
      flow(['-30,52 -54,78 -74,114 -88,176', '-22,0 -70,12 -114,70 -110,150'], colour, {
        count: 7,
        shine: [0.36, 0.58],
        gloss: 0.95,
      });
    const bang = lock(['-30,50 10,76 48,104 78,130 96,172', '-26,16 40,24 92,70 110,122 96,172'], colour, {
      count: 8,
      shine: [0.34, 0.56],
      gloss: 1,
      depth: 6,
      seed: 8,
    });
    const wisp = lock(['-78,118 -88,150 -82,186 -92,220', '-86,112 -98,150 -94,188 -92,220'], colour, {
      count: 3,
      gloss: 0.8,
      depth: 3,
    });
    return wisp + mass(SWEPT_CAP, colour, sweep) + under(SWEPT_CAP, SWEPT_BANG, colour) + bang;
  },
  gleam: () =>
    clip(
      SWEPT_CAP,
      gleams(['-30,48 12,72 50,100 80,128 94,170', '-24,6 46,6 100,56 112,120 100,180'], 0.32, 0.52, 11) +
        gleams(['-30,52 -54,78 -74,114 -88,176', '-22,0 -70,12 -114,70 -110,150'], 0.34, 0.54, 7),
    ),
  middle(colour = '#604F47') {
    return (
      lock(['-30,210 20,232 52,238 84,272', '40,180 92,190 112,224 84,272'], colour, {
        count: 8,
        shine: [0.4, 0.6],
        depth: 7,
      }) +
      fishtail(PLAIT, colour, 29) +
      lock(['40,452 34,474 46,504', '60,452 68,478 46,504'], colour, { count: 5, gloss: 0.6, depth: 4 })
    );
  },
  /** Lemon blossom and a ribbon. */
  woven: () =>
    clay(curve(points('38,442 62,444 61,456 39,454')), '#FFD23C', { depth: 2.4 }) +
    points('60,262 92,306 56,346 78,388')
      .map(([x, y], i) => {
        const r = 8 - i * 0.4;
        return fill(blade(x, y, r * 2.2, 130), '#79B555') + bloom(x, y, r, '#FFFFFF', '#FFC93C');
      })
      .join(''),
  back: (colour = '#604F47') =>
    mass(
      curve(points('0,40 74,50 102,110 108,190 96,244 40,270 -40,262 -88,236 -106,190 -102,110 -74,50')),
      ramp(colour).dark,
      flow(['-90,170 -50,230 0,244 60,250', '-104,180 -60,256 0,266 70,262'], colour, { count: 7, gloss: 0.7 }),
    ),
  /** A sprig in the nape. */
  wovenBack: () =>
    fill(blade(-82, 226, 30, -60, 0.4) + blade(-80, 232, 26, -120, 0.4), '#79B555') +
    bloom(-84, 226, 9, '#FFFFFF', '#FFC93C'),
};

// ---- C: dragon king ----

const FEATHER_CAP = curve(
  points(
    '-80,172! -104,186 -112,140 -106,84 -80,34 -38,6 4,0 46,8 84,36 108,86 112,140 104,186 80,172! 84,128 62,90 20,60! -24,78 -62,100 -84,134',
  ),
);
const FEATHER_FRINGE = curve(points('20,60 -60,90 -84,130 -40,118 0,100'));
const TUFTS: readonly Guides[] = [
  ['20,56 -12,78 -40,98 -66,138', '14,20 -50,36 -84,86 -66,138'],
  ['22,54 6,76 -10,94 -34,122', '18,20 -26,46 -48,84 -34,122'],
  ['20,56 44,70 66,94 78,134', '18,18 66,30 92,84 78,134'],
];
/** Cut to feathers that weigh nothing. */
export const feathers: Cut = {
  shade: () => cast(FEATHER_CAP) + cast(FEATHER_FRINGE),
  front(colour = '#322D52') {
    const inside =
      flow(['20,60 60,88 84,126 90,176', '14,0 74,18 110,90 108,170'], colour, {
        count: 9,
        shine: [0.38, 0.6],
        gloss: 1,
        seed: 3,
      }) +
      flow(['20,60 -24,76 -64,100 -88,176', '14,0 -60,8 -112,80 -108,170'], colour, {
        count: 10,
        shine: [0.38, 0.6],
        gloss: 1,
      });
    const feather = (s: Side) =>
      [
        ['86,104 90,150 98,184 140,206', '100,90 118,136 122,176 140,206'],
        ['82,124 84,170 92,204 130,234', '98,120 112,168 112,204 130,234'],
        ['78,146 76,190 78,216 104,250', '92,140 98,190 98,222 104,250'],
      ]
        .map(([a, b], i) =>
          lock([a, b], colour, { side: s, count: 5, shine: [0.3, 0.54], gloss: 0.95, depth: 4.5, seed: i + s + 4 }),
        )
        .reverse()
        .join('');
    return (
      pair(feather) +
      mass(FEATHER_CAP, colour, inside) +
      under(FEATHER_CAP, FEATHER_FRINGE, colour) +
      TUFTS.map((guides, i) =>
        lock(guides, colour, { count: 6, shine: [0.4, 0.64], gloss: 1, depth: 5, seed: i + 6 }),
      ).join('')
    );
  },
  gleam: () =>
    TUFTS.map((guides, i) => gleams(guides, 0.36, 0.58, i ? 5 : 7)).join('') +
    clip(
      FEATHER_CAP,
      pair((s) => gleams(['30,20 74,50 92,100 92,160', '16,2 76,18 110,90 108,166'], 0.46, 0.64, 5, s)),
    ),
  /** Two light quills that lie on the shoulders. */
  middle: (colour = '#322D52') =>
    pair((s) =>
      lock(['66,196 74,232 66,262 44,296', '84,196 96,236 84,276 44,296'], colour, {
        side: s,
        count: 5,
        shine: [0.3, 0.54],
        gloss: 0.9,
        depth: 4.5,
        seed: s + 3,
      }),
    ),
  /** A cord with coral and gold, as a dragon king wears it. */
  woven: () =>
    line('M-84 208Q-94 250 -80 296', '#F2B544', 2.6) +
    clay(oval(-86, 236, 5), '#F26A5B', { depth: 2 }) +
    clay(oval(-87, 252, 6.4), C.mint, { depth: 2.4 }) +
    clay(oval(-85, 269, 5), '#F26A5B', { depth: 2 }) +
    clay(curve(points('-83,284 -74,292 -74,326 -80,320 -84,330 -88,319 -94,322 -90,292')), '#F26A5B', { depth: 3 }),
  back: (colour = '#322D52') =>
    mass(
      curve(
        points(
          '0,40 70,44 104,110 114,180 126,228! 104,226 84,244 62,232 0,248 -62,232 -84,244 -104,226 -126,228! -114,180 -104,110 -70,44',
        ),
      ),
      ramp(colour).dark,
      soft(curve(points('-60,200 60,200 50,250 -50,250')), ramp(colour).ink, 0.6, 8),
    ),
  /** Beads on the tips of the feathers. */
  wovenBack: () =>
    pair((s) =>
      points('129,238 103,254')
        .map(([x, y], i) =>
          clay(
            curve(points(`${x * s},${y - 9}! ${x * s + 5},${y + 2} ${x * s},${y + 8} ${x * s - 5},${y + 2}`)),
            i ? '#F2B544' : '#F26A5B',
            {
              depth: 2,
            },
          ),
        )
        .join(''),
    ),
};

// ---- what is worn in it ----

export const shellClip = () =>
  at(
    -74,
    62,
    [0, 1]
      .map((i) =>
        at(
          i * 21,
          -i * 14,
          clay(
            curve([
              [0, 10, true],
              [-13, -2],
              [-9, -14],
              [0, -16],
              [9, -14],
              [13, -2],
            ] as Point[]),
            i ? '#FFFDF4' : '#FFB7A0',
            {
              depth: 3.4,
              inside:
                brush(
                  [
                    [0, 8],
                    [-6, -12],
                  ],
                  1.6,
                  '#D9806F',
                  0.5,
                ) +
                brush(
                  [
                    [0, 8],
                    [6, -12],
                  ],
                  1.6,
                  '#D9806F',
                  0.5,
                ),
            },
          ),
          1,
          -26,
        ),
      )
      .join('') + clay('M-12 12a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z', '#FFFDF8', { depth: 1.6 }),
    1.25,
  );
export const strawBow = () => {
  const loop = (s: Side) =>
    clay(curve(points('2,-5 16,-22 40,-24 46,-2 38,18 14,14 2,5').map(([x, y]) => [x * s, y])), '#F0C878', {
      depth: 6,
      inside: [0, 1, 2, 3, 4]
        .map((i) =>
          brush(
            [
              [s * 4, -2 + i],
              [s * 24, -20 + i * 9],
              [s * 46, -18 + i * 9],
            ],
            2,
            '#C9924A',
            0.5,
          ),
        )
        .join(''),
    });
  return at(
    54,
    24,
    pair((s) => clay(curve(points('0,4 10,16 18,42 6,38 0,46').map(([x, y]) => [x * s, y])), '#E3B45F', { depth: 4 })) +
      pair(loop) +
      clay(curve(points('-9,-9 9,-9 10,9 -10,9')), '#FFD23C', { depth: 4 }),
    1,
    18,
  );
};
/** Coral that remembers being a crown. */
export const coralCrown = () => {
  const twig = (x: number, y: number, h: number, turn: number, k: number) =>
    at(
      x,
      y,
      brush(
        [
          [0, 4],
          [-2, -h * 0.5],
          [2, -h],
        ],
        9 * k,
        '#F26A5B',
        1,
        { w0: 1, w1: 0.6 },
      ) +
        brush(
          [
            [-1, -h * 0.4],
            [-9, -h * 0.62],
            [-12, -h * 0.86],
          ],
          6.4 * k,
          '#F26A5B',
          1,
          { w0: 1, w1: 0.7 },
        ) +
        brush(
          [
            [0, -h * 0.5],
            [9, -h * 0.68],
            [13, -h * 0.98],
          ],
          6.4 * k,
          '#F26A5B',
          1,
          { w0: 1, w1: 0.7 },
        ) +
        brush(
          [
            [-2, 0],
            [-4, -h * 0.5],
            [0, -h * 0.9],
          ],
          2 * k,
          '#FFC0A8',
          0.9,
        ),
      1,
      turn,
    );
  const band = points('-84,52 -50,22 0,10 50,22 84,52');
  return (
    [
      [-70, 40, 32, -38],
      [-40, 20, 44, -20],
      [0, 12, 58, 0],
      [40, 20, 44, 20],
      [70, 40, 32, 38],
    ]
      .map(([x, y, h, t]) => twig(x, y, h, t, 0.95))
      .join('') +
    brush(band, 10, '#F2B544', 1, { w0: 0.7, w1: 0.7 }) +
    brush(
      band.map(([x, y]): Point => [x, y - 2]),
      2.4,
      '#FFF0B8',
      0.9,
      { w0: 0.5, w1: 0.5 },
    ) +
    [
      [-54, 25],
      [-24, 15],
      [24, 15],
      [54, 25],
    ]
      .map(([x, y]) => clay(`M${x - 5} ${y}a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z`, '#FFFDF8', { depth: 2 }))
      .join('') +
    clay('M-9 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z', C.mint, { depth: 3 })
  );
};
