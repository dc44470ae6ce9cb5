/**
 * The editor's curls: a ball twice as wide as her face. The game tints them, so their own pictures are pale;
 * ornaments and the light on the curls have a layer that no dye reaches.
 */
import {
  at,
  blur,
  brush,
  clay,
  clip,
  curve,
  fill,
  hex,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  random,
  rgb,
  sample,
  soft,
} from '../kit';
import type { Hairstyle } from '../person/hair';
import { points } from '../person/points';
import { mass, strands } from '../person/strands';
import { newsprint } from './print';

export interface EditorHair extends Required<Hairstyle> {
  /** The light on it, which stays white in every dye. */
  gleam(): string;
  /** What she wears in it. */
  ornament(): string;
}

/** Hair for the dye: pale, but with room for lights above it. */
export const UNDYED = '#D6CDC8';

/** How a dye looks on it. */
export const inDye = (dye: string) => hex(rgb(dye).map((part, i) => (part * rgb(UNDYED)[i]) / 255));

/**
 * One springy lock: it swings from side to side along its path and ends in a hook. `width` at its widest; `turn` -1 or 1
 * says to which side it swings first.
 */
export function ringlet(path: readonly Point[], width: number, colour: string, turn = 1, shine = 1): string {
  const length = path.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - path[i][0], y - path[i][1]), 0);
  const waves = Math.max(0.9, length / (width * 2.5));
  const count = Math.max(12, Math.round(waves * 11));
  const places = sample(path, count);
  const side = (half: -1 | 1) =>
    places.map(([x, y], i): Point => {
      const k = i / (count - 1);
      const [ax, ay] = places[Math.max(0, i - 1)];
      const [bx, by] = places[Math.min(count - 1, i + 1)];
      const run = Math.hypot(bx - ax, by - ay) || 1;
      const [nx, ny] = [-(by - ay) / run, (bx - ax) / run];
      const swing = Math.sin(k * waves * Math.PI * 2) * width * 0.34 * (0.35 + 0.65 * k) * turn;
      const body =
        (width / 2) * Math.min(1, 0.5 + k * 2.4) * Math.sqrt(Math.max(0, 1 - Math.max(0, (k - 0.4) / 0.6) ** 2.2));
      return [x + nx * (swing + half * body), y + ny * (swing + half * body), i === 0 || i === count - 1];
    });
  const [a, b] = [side(-1), side(1)];
  return mass(
    curve([...a, ...b.reverse()]),
    colour,
    strands([a, side(1)], colour, {
      count: 4,
      shine: [0.26, 0.62],
      gloss: 0.85 * shine,
      seed: Math.round(width) + turn,
    }),
    {
      depth: width * 0.2,
      dark: 0.55,
      light: 0.4 * shine,
    },
  );
}

/** Light that stays white on hair of any colour. */
const gleam = (paths: readonly string[], sides: readonly number[] = [1]) =>
  blur(
    paths
      .flatMap((path) =>
        sides.map((side) =>
          brush(
            points(path).map(([x, y]): Point => [x * side, y]),
            8,
            '#FFF6E8',
            1,
          ),
        ),
      )
      .join(''),
    2.6,
    0.34,
  );

/** Locks written as "x,y x,y", each with its width; the ones named first lie below. */
type Fall = readonly [path: string, width: number];
/** The same locks on both sides; they swing in turn, so that the sides don't look like mirrors. */
const falls = (list: readonly Fall[], colour: string, shine = 1, sides: readonly number[] = [-1, 1]) =>
  list
    .map(([path, width], i) =>
      sides
        .map((side) =>
          ringlet(
            points(path).map(([x, y]): Point => [x * side, y + side * 2]),
            width,
            colour,
            i % 2 ? side : -side,
            shine,
          ),
        )
        .join(''),
    )
    .join('');

/** Locks that spring from one point and fall over on all sides. */
function fountain(
  y: number,
  reach: number,
  rise: number,
  count: number,
  width: number,
  colour: string,
  shine = 1,
): string {
  const next = random(count * 13);
  const locks = Array.from({ length: count }, (_, i) => {
    const angle = ((((i + 0.5) / count) * 2 - 1) * 118 * Math.PI) / 180;
    const [ux, uy] = [Math.sin(angle), Math.cos(angle)];
    const far = 0.92 + next() * 0.16;
    const path: Point[] = [
      [ux * 10, y],
      [ux * reach * 0.5 * far, y - uy * rise * 0.82 - 8],
      [ux * reach * 0.94 * far, y - uy * rise * 0.86 + 2],
      [ux * reach * 1.04 * far, y - uy * rise * 0.5 + 26],
    ];
    return { side: Math.abs(ux), markup: ringlet(path, width * (0.9 + next() * 0.2), colour, i % 2 ? 1 : -1, shine) };
  });
  return locks
    .sort((p, q) => q.side - p.side)
    .map(({ markup }) => markup)
    .join('');
}

const cast = (d: string) => soft(d, '#7A3526', 0.4, 5);
const scalp = (colour: string, d: string) => clay(curve(points(d)), ramp(colour).dark, { depth: 8 });

/** The first style: a cloud that the wind has been through. */
export const cloud: EditorHair = {
  back(colour = UNDYED) {
    const shade = mix(colour, ramp(colour).deep, 0.55);
    return (
      fill(oval(0, 150, 116, 112), ramp(colour).deep) +
      falls(
        [
          ['60,90 110,150 126,210 112,262', 36],
          ['40,110 84,190 92,240 80,284', 36],
          ['10,120 40,200 48,250 44,290', 36],
          ['70,60 128,110 144,170 140,226', 36],
        ],
        shade,
        0.4,
      )
    );
  },
  front(colour = UNDYED) {
    return (
      cast(curve(points('-84,110 -64,74 -30,54 30,54 64,74 84,110 84,128 60,92 20,72 -20,72 -60,92 -84,128'))) +
      scalp(colour, '-94,140 -104,92 -84,38 -44,6 0,0 44,6 84,38 104,92 94,140! 84,104 56,70 0,48 -56,70 -84,104') +
      falls(
        [
          ['4,18 66,-12 120,30 140,92 134,150 146,204', 37],
          ['6,22 70,14 108,62 118,120 110,176 120,232', 36],
          ['4,14 44,-26 100,-14 136,40 146,92', 36],
          ['4,24 52,22 88,64 104,112 96,156 104,194', 33],
          ['2,12 24,-22 70,-28 108,4 124,40', 34],
          ['4,28 38,36 66,64 84,98 88,130', 29],
        ],
        colour,
      ) +
      ringlet(points('-8,16 0,-18 34,-30 66,-14'), 30, colour, 1) +
      ringlet(points('10,20 -6,-10 -36,-18 -60,2'), 28, colour, -1)
    );
  },
  middle: (colour = UNDYED) =>
    falls(
      [
        ['88,150 122,206 134,256 122,306', 36],
        ['80,180 100,226 106,266 96,312', 33],
      ],
      colour,
      0.7,
    ),
  gleam: () => gleam(['24,6 58,2 84,20', '74,40 94,62 104,90', '112,54 124,82 128,108', '62,44 80,62 90,84'], [-1, 1]),
  /** The red pencil has found its place. */
  ornament: () =>
    at(72, 6, soft('M-8 -14H8V4H-8Z', '#3A1A26', 0.55, 3) + clip('M-9 -8H9V70H-9Z', redPencil()), 1.05, -142),
};

/** Hair drawn tight to one point, with shining lines. */
function sleek(colour: string, outline: string, from: string[], to: Point): string {
  const tone = ramp(colour);
  const strands = from
    .map((root, i) => {
      const [a, b] = points(root);
      return brush([a, b, to], i % 2 ? 5 : 3, i % 2 ? tone.light : tone.deep, i % 2 ? 0.75 : 0.5, { w0: 0.3, w1: 0.4 });
    })
    .join('');
  return clay(curve(points(outline)), colour, { depth: 8, inside: strands });
}

/** The second: all of it up, held by a scarf of newsprint. */
export const highPuff: EditorHair = {
  back(colour = UNDYED) {
    const shade = mix(colour, ramp(colour).deep, 0.5);
    return fill(oval(0, -38, 74, 46), ramp(colour).deep) + fountain(-16, 112, 92, 13, 38, shade, 0.5);
  },
  front(colour = UNDYED) {
    const roots = [
      '-88,140 -98,78',
      '-82,116 -84,58',
      '-72,92 -64,42',
      '-54,76 -44,32',
      '-32,66 -24,26',
      '-8,62 -6,24',
      '16,62 12,24',
      '38,68 30,28',
      '58,80 50,34',
      '74,96 68,44',
      '83,118 86,60',
      '89,140 99,80',
    ];
    return (
      cast(curve(points('-84,110 -60,76 -20,64 24,64 62,78 86,112 84,124 56,92 20,80 -20,80 -58,92 -84,124'))) +
      sleek(
        colour,
        '-90,154! -102,132 -104,92 -88,46 -54,16 0,6 54,16 88,46 104,92 102,132 90,154! 85,122 72,92 42,68 0,60 -42,68 -72,92 -85,122',
        roots,
        [0, -2],
      ) +
      fountain(-12, 92, 72, 10, 36, colour) +
      fountain(-12, 58, 46, 6, 30, colour) +
      pair((side) =>
        ringlet(
          points('87,118 94,142 88,164 94,186').map(([x, y]): Point => [x * side, y]),
          17,
          colour,
          side,
        ),
      )
    );
  },
  /** What escaped at the nape. */
  middle: (colour = UNDYED) =>
    falls(
      [
        ['62,200 72,228 70,254 76,282', 13],
        ['76,190 90,218 86,242 94,268', 14],
      ],
      colour,
      0.7,
    ),
  gleam: () =>
    gleam([
      '-70,70 -54,44 -34,30',
      '-30,-64 -10,-76 12,-74',
      '-72,-44 -60,-62 -42,-70',
      '30,-60 52,-56 64,-40',
      '40,30 58,42 70,60',
    ]),
  ornament() {
    const band = curve(points('-62,24! -34,4 0,-3 34,4 62,24! 56,38 30,20 0,14 -30,20 -56,38'));
    const loop = (side: number) =>
      curve(points('2,-6 24,-26 44,-22 46,-2 24,6 2,4').map(([x, y]): Point => [x * side - 30, y + 10]));
    const paper = '#FFFBF2';
    return (
      clay(band, paper, { depth: 4, inside: newsprint(band, 17, 4, '#6B5A70', 0.7) }) +
      pair((side) =>
        clay(loop(side), paper, { depth: 4, inside: newsprint(loop(side), 15, side * 24, '#6B5A70', 0.7) }),
      ) +
      clay(oval(-30, 9, 9, 10), '#F26A50', { depth: 3 })
    );
  },
};

/** The third: a bob that leans to one side, for the evening. */
export const sideBob: EditorHair = {
  back(colour = UNDYED) {
    const shade = mix(colour, ramp(colour).deep, 0.6);
    return (
      fill(oval(4, 156, 104, 92), ramp(colour).deep) +
      Array.from({ length: 11 }, (_, i) => {
        const x = -100 + i * 20.5;
        return ringlet(
          [
            [x * 0.9, 110],
            [x * 1.12, 170],
            [x * 1.04, 244 - Math.abs(x) * 0.14],
          ],
          31,
          shade,
          i % 2 ? 1 : -1,
          0.35,
        );
      }).join('')
    );
  },
  front(colour = UNDYED) {
    const fall = (path: string, width: number, turn: number) => ringlet(points(path), width, colour, turn);
    return (
      cast(curve(points('-86,126 -70,84 -44,56 -20,62 20,82 62,104 88,138 90,116 60,74 0,44 -60,64'))) +
      scalp(
        colour,
        '-94,140 -104,92 -84,38 -44,8 0,0 46,6 86,36 106,90 96,142! 86,112 56,84 10,66 -36,50! -60,70 -80,104',
      ) +
      fall('-44,34 -74,44 -100,80 -106,124 -100,168 -108,210', 32, -1) +
      fall('-40,30 -62,52 -84,84 -94,124 -88,160', 30, 1) +
      fall('-34,14 -66,16 -98,50 -114,98 -116,146', 32, -1) +
      fall('-32,30 20,2 76,26 112,80 120,134 112,184 120,222', 34, 1) +
      fall('-32,34 24,18 74,46 104,94 108,140 98,184 104,224', 34, -1) +
      fall('-34,40 16,36 58,62 86,98 96,136 90,172', 32, 1) +
      fall('-36,44 2,50 40,72 68,94 84,124', 29, -1) +
      fall('-34,24 8,-8 60,0 100,42 120,92', 32, -1) +
      fall('-36,26 -28,2 10,-12 54,-8 86,12', 28, 1)
    );
  },
  middle: (colour = UNDYED) =>
    falls([['86,160 112,206 110,246 100,282', 34]], colour, 0.7, [1]) +
    falls([['84,170 104,206 98,236 104,256', 28]], colour, 0.7, [-1]),
  gleam: () =>
    gleam([
      '10,8 44,8 72,26',
      '66,42 88,70 98,98',
      '-60,40 -84,64 -94,92',
      '36,42 60,62 76,88',
      '108,96 114,124 110,148',
    ]),
  ornament() {
    const pins = [0, 1, 2]
      .map(
        (i) =>
          `<g transform="translate(${-66 - i * 8} ${72 + i * 17}) rotate(${-58 - i * 8})">${clay(curve(points('-17,0! -6,-5 10,-5 17,0! 10,5 -6,5')), '#FFC53D', { depth: 2.5 })}${fill(oval(-5, -1.5, 4, 1.3), '#FFFFFF', 0.9)}</g>`,
      )
      .join('');
    return pins;
  },
};

export const DULL = '#76584A';
/** What lies behind the face, with a gap for the neck. */
const sides = (colour: string, list: readonly Fall[]) => {
  const shade = mix(colour, ramp(colour).deep, 0.4);
  return fill(oval(0, 160, 96, 80), ramp(colour).deep) + falls(list, shade, 0.15);
};

/** Three days without a wash, under a hat. */
export const flat: Hairstyle = {
  middle: (colour = DULL) =>
    sides(colour, [
      ['70,120 104,180 116,226 104,268', 32],
      ['64,150 84,210 88,244 78,280', 30],
    ]),
  front(colour = DULL) {
    return (
      cast(curve(points('-84,104 -60,74 -20,62 24,62 62,76 86,106 84,122 56,92 20,80 -20,80 -58,92 -84,122'))) +
      scalp(colour, '-92,136 -96,96 -72,54 -40,34 0,28 40,34 72,54 96,96 92,136! 82,102 54,74 0,58 -54,74 -82,102') +
      falls(
        [
          ['4,46 58,54 90,92 106,134 100,182 112,226', 31],
          ['4,42 50,52 80,84 94,126 90,164 96,198', 28],
          ['4,32 32,48 56,72 74,102 80,136', 22],
        ],
        colour,
        0.25,
      ) +
      ringlet(points('-2,30 -14,52 -30,70 -26,96'), 19, colour, 1, 0.25)
    );
  },
};

/** The same without the hat, which has left its ring; it is also how she sits under the shower. */
export const pressed: Hairstyle = {
  back(colour = DULL) {
    const shade = mix(colour, ramp(colour).deep, 0.45);
    return (
      fill(oval(0, 176, 104, 104), ramp(colour).deep) +
      falls(
        [
          ['50,120 96,210 112,286 98,350', 37],
          ['26,160 58,250 72,310 58,364', 36],
          ['4,170 20,260 28,320 18,366', 36],
        ],
        shade,
        0.25,
      )
    );
  },
  front(colour = DULL) {
    const tone = ramp(colour);
    const ring = points('-93,88 -66,56 -30,38 0,34 30,38 66,56 93,88');
    const crown = curve(points('-92,92 -84,44 -52,14 0,4 52,14 84,44 92,92 62,66 0,52 -62,66'));
    const lines = ['-8,8 -50,24 -78,64', '-4,8 -24,22 -44,50', '4,8 30,24 48,52', '8,8 54,26 80,66'];
    return (
      cast(curve(points('-84,110 -60,80 -20,68 24,68 62,82 86,112 84,128 56,98 20,86 -20,86 -58,98 -84,128'))) +
      scalp(colour, '-92,140 -99,92 -84,40 -50,12 0,3 50,12 84,40 99,92 92,140! 84,108 56,78 0,62 -56,78 -84,108') +
      falls(
        [
          ['40,52 88,70 112,116 118,170 108,214 122,262', 35],
          ['30,56 74,78 98,122 100,172 92,214 102,250', 31],
          ['6,48 44,64 74,92 88,128 86,162', 26],
        ],
        colour,
        0.45,
      ) +
      clay(crown, colour, {
        depth: 9,
        light: 0.3,
        inside: lines.map((path, i) => brush(points(path), 5, i % 2 ? tone.light : tone.deep, 0.5)).join(''),
      }) +
      blur(brush(ring, 8, tone.ink, 0.8, { w0: 0.4, w1: 0.4, count: 20 }), 1.6) +
      ringlet(points('-4,44 -20,62 -34,84 -26,108'), 19, colour, 1, 0.4)
    );
  },
};

/** Water on it: darker curls, drops, and a shine on the crown. */
export function wetness(): string {
  const drops = '-84,70 -52,34 -16,22 24,26 60,40 86,78 -100,120 102,126 -104,172 106,180 -98,214 100,222 44,62 -40,60';
  const hanging = '-112,262 -101,250 104,252 121,264';
  return (
    soft(
      curve(
        points(
          '-88,92 -78,44 -46,20 0,12 46,20 78,44 88,92 104,130 108,190 114,250 100,250 94,180 84,120 54,80 0,62 -54,80 -84,120 -94,180 -100,250 -114,250 -108,190 -104,130',
        ),
      ),
      '#2A1626',
      0.42,
      2.6,
    ) +
    soft(curve(points('-70,44 -40,20 0,13 0,19 -38,28 -64,50')), '#FFFFFF', 0.75, 1.6) +
    soft(curve(points('74,70 92,104 98,134 92,134 84,104 70,78')), '#FFFFFF', 0.5, 1.6) +
    points(drops)
      .map(([x, y], i) => {
        const r = 2.8 + (i % 4) * 0.9;
        return (
          fill(oval(x, y, r, r * 1.3), '#BFEAFF', 0.85) + fill(oval(x - r * 0.3, y - r * 0.45, r * 0.36), '#FFFFFF')
        );
      })
      .join('') +
    points(hanging)
      .map(([x, y]) =>
        clay(curve(points(`${x},${y - 8}! ${x + 4},${y + 1} ${x},${y + 5.4} ${x - 4},${y + 1}`)), '#A9DFFF', {
          depth: 1.8,
        }),
      )
      .join('')
  );
}

const redPencil = () =>
  clay('M-4.6 -62H4.6V50H-4.6Z', '#EF5A45', { depth: 2.4 }) +
  fill('M-4.6 -62H4.6L0 -76Z', '#F3D6AE') +
  fill('M-1.8 -70.5H1.8L0 -76Z', '#B9303A') +
  clay('M-4.6 50H4.6V61H-4.6Z', '#F5B3B0', { depth: 2 });

/** From the wash to the haircut she wears the front page, with the red pencil through it. */
export function turban(): string {
  const paper = '#FFFAEF';
  const wrap = (path: string, turn: number, folds: string[]) => {
    const d = curve(points(path));
    const inside = folds.map((fold) => brush(points(fold), 4.5, '#B98A80', 0.42, { w0: 0.1, peak: 0.4 })).join('');
    return clay(d, paper, { depth: 8, dark: 0.7, inside: newsprint(d, 27, turn, '#8A7C92', 0.5) + inside });
  };
  const pencil = at(4, 34, redPencil(), 1, 62);
  const temple = (side: number) =>
    ringlet(
      points('80,80 94,106 90,130 97,154').map(([x, y]): Point => [x * side, y]),
      17,
      '#76584A',
      side,
      0.6,
    );
  return (
    soft(curve(points('-86,88 -50,72 0,66 50,72 86,88 82,100 48,84 0,78 -48,84 -82,100')), '#7A3526', 0.4, 4) +
    pair(temple) +
    wrap('-92,80 -102,36 -80,-8 -40,-32 6,-38 48,-28 84,-4 102,38 92,80 0,62', -8, [
      '-60,30 -40,-10 6,-30',
      '60,26 48,-6 16,-30',
    ]) +
    wrap('-96,92! -108,62 -92,30 -40,22 20,0 70,-20 88,0! 74,26 36,46 -6,60 -58,72', -17, [
      '-98,74 -40,50 30,22 80,-4',
      '-92,52 -30,36 40,10',
    ]) +
    wrap('96,92! 108,62 92,32 48,26 6,18 -16,30! -12,52 20,62 58,72', 15, ['98,74 56,54 0,42', '94,52 50,40 6,30']) +
    pencil +
    wrap('-20,34 -14,18 6,12 24,20 28,38 18,54 -2,58 -16,50', 30, ['-12,44 0,28 14,20', '-2,52 10,36 22,30'])
  );
}

/** By option. */
export const HAIRSTYLES: readonly EditorHair[] = [cloud, highPuff, sideBob];
