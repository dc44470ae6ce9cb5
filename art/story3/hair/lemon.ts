/** The second cut: a mermaid's plait with a bow of straw. */
import { at, bloom, brush, clay, clip, curve, fill, pair, ramp, sample } from '../../kit';
import type { Side } from '../../person/measures';
import { points } from '../../person/points';
import { combed, flow, type Lock, lock, mass, stray } from '../../person/strands';
import { blade } from '../../room/gardenPlants';
import { type Cut, cast, gleams, under, untinted } from './parts';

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
    const swept = { shine: [0.34, 0.56], gloss: 1, dark: 0.62, light: 0.5 } satisfies Lock;
    const sides =
      combed(['-27,50 -54,78 -74,114 -88,180', '-24,2 -74,10 -116,72 -108,172'], colour, { ...swept, count: 4 }) +
      combed(['-26,50 22,64 70,98 92,150 84,222', '-22,-2 54,-6 116,52 124,136 98,214'], colour, {
        ...swept,
        count: 7,
        seed: 5,
      });
    const bang = combed(['-28,50 10,76 48,104 78,130 96,172', '-26,20 36,32 84,76 106,124 96,172'], colour, {
      ...swept,
      count: 3,
      seed: 8,
    });
    const wisp = lock(['-78,118 -88,150 -82,186 -92,220', '-86,112 -98,150 -94,188 -92,220'], colour, {
      count: 3,
      gloss: 0.8,
      depth: 3,
    });
    return wisp + stray(colour, 1.05) + mass(SWEPT_CAP, colour, sides) + under(SWEPT_CAP, SWEPT_BANG, colour) + bang;
  },
  gleam: () =>
    clip(
      SWEPT_CAP,
      gleams(['-30,48 12,72 50,100 80,128 94,170', '-24,6 46,6 100,56 112,120 100,180'], 0.32, 0.52, 11) +
        gleams(['-30,52 -54,78 -74,114 -88,176', '-22,0 -70,12 -114,70 -110,150'], 0.34, 0.54, 7),
    ) + untinted('-28,51 -28,34 -25,16 -22,2'),
  middle: {
    under: (colour = '#604F47') =>
      lock(['-30,210 20,232 52,238 84,272', '40,180 92,190 112,224 84,272'], colour, {
        count: 8,
        shine: [0.4, 0.6],
        depth: 7,
      }),
    over: (colour = '#604F47') =>
      fishtail(PLAIT, colour, 29) +
      lock(['40,452 34,474 46,504', '60,452 68,478 46,504'], colour, { count: 5, gloss: 0.6, depth: 4 }),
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
  back: {
    under: (colour = '#604F47') =>
      mass(
        curve(points('0,40 74,50 102,110 108,190 96,244 40,270 -40,262 -88,236 -106,190 -102,110 -74,50')),
        ramp(colour).dark,
        flow(['-90,170 -50,230 0,244 60,250', '-104,180 -60,256 0,266 70,262'], colour, { count: 7, gloss: 0.7 }),
      ),
    over: (colour = '#604F47') =>
      lock(['-84,120 -84,190 -56,226 40,248', '-98,120 -112,206 -72,254 40,248'], colour, { gloss: 0.7 }),
  },
  /** A sprig in the nape. */
  wovenBack: () =>
    fill(blade(-82, 226, 30, -60, 0.4) + blade(-80, 232, 26, -120, 0.4), '#79B555') +
    bloom(-84, 226, 9, '#FFFFFF', '#FFC93C'),
};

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
