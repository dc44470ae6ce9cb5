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
  soft,
  type Tone,
} from '../kit';
import type { Hairstyle } from '../person/hair';
import { points } from '../person/points';
import { gloss, type Ringlet, ringlet, ringlets } from '../person/ringlets';
import { newsprint } from './print';

export interface EditorHair extends Required<Hairstyle> {
  /** The light on it, pale as well: each dye has its own. */
  gleam(colour?: string): string;
  /** What she wears in it. */
  ornament(): string;
}

/** Hair for the dye: pale, but with room for lights above it. */
export const UNDYED = '#ECDCD3';

const UNDYED_TONE: Tone = {
  hi: '#FFFFFF',
  light: '#FFF6EC',
  base: UNDYED,
  dark: '#C6B0AA',
  deep: '#987E84',
  ink: '#5C4656',
};
/** The steps of hair in a colour: like the game's own dyes, a colour is multiplied with the pale hair. */
function dyed(colour: string): Tone {
  const own = rgb(colour).map((part, i) => part / rgb(UNDYED)[i]);
  const step = (pale: string) => hex(rgb(pale).map((part, i) => Math.min(255, part * own[i])));
  return Object.fromEntries(Object.entries(UNDYED_TONE).map(([name, pale]) => [name, step(pale)])) as unknown as Tone;
}
/** The same in the shade of the head. */
const shaded = ({ hi: _, light, base, dark, deep, ink }: Tone): Tone => ({
  hi: light,
  light: base,
  base: dark,
  dark: deep,
  deep: mix(deep, ink, 0.6),
  ink,
});

/** How a dye looks on it. */
export const inDye = (dye: string) => hex(rgb(dye).map((part, i) => (part * rgb(UNDYED)[i]) / 255));

/** Locks written as "x,y x,y", each with its width; the ones named first lie below. */
type Fall = readonly [path: string, width: number];
/** The locks of one side; they swing in turn. */
const curls = (list: readonly Fall[], side = 1) =>
  list.map(([path, width], i) => ringlet(path, width, side, i % 2 ? 1 : -1));
const bothSides = (list: readonly Fall[]) => [...curls(list, -1), ...curls(list)];

/** Locks that spring from one point and fall over on all sides, those in the middle above the others. */
function fountain(y: number, reach: number, rise: number, count: number, width: number): Ringlet[] {
  const next = random(count * 13);
  return Array.from({ length: count }, (_, i): Ringlet => {
    const angle = ((((i + 0.5) / count) * 2 - 1) * 118 * Math.PI) / 180;
    // None rises straight up: it would fall back on itself.
    const [ux, uy] = [Math.sign(angle) * (0.34 + 0.66 * Math.abs(Math.sin(angle))), Math.cos(angle)];
    const far = 0.92 + next() * 0.16;
    return {
      path: [
        [ux * 10, y],
        [ux * reach * 0.5 * far, y - uy * rise * 0.82 - 8],
        [ux * reach * 0.94 * far, y - uy * rise * 0.86 + 2],
        [ux * reach * 1.04 * far, y - uy * rise * 0.5 + 26],
      ],
      width: width * (0.9 + next() * 0.2),
      turn: i % 2 ? 1 : -1,
    };
  }).sort((p, q) => Math.abs(q.path[2][0]) - Math.abs(p.path[2][0]));
}

const cast = (d: string) => soft(d, '#7A3526', 0.4, 5);
const scalp = (colour: string, d: string) => clay(curve(points(d)), ramp(colour).dark, { depth: 8 });

/** Parted on one side. Named from below to above; the last ones frame her face. */
const CLOUD = curls([
  ['-84,16 -48,-24 0,-34 52,-22 96,10', 36],
  ['-20,14 -62,-22 -118,-4 -146,48 -150,112 -142,172 -149,226 -138,276', 34],
  ['-18,10 40,-40 108,-18 146,40 150,108 142,170 147,226 138,280', 34],
  ['-20,16 -50,-12 -96,2 -124,46 -132,96 -126,142', 32],
  ['-18,8 28,-36 88,-28 128,14 142,66 138,116', 32],
  ['-20,20 -58,6 -98,44 -118,98 -110,160 -122,222 -110,284', 33],
  ['-16,12 40,-14 94,22 122,78 126,138 116,196 126,244 114,296', 33],
  ['-18,8 10,-26 58,-34 102,-8 122,32', 30],
  ['-16,12 26,-10 70,10 102,52 112,102', 30],
  ['-20,24 -48,22 -78,50 -98,96 -92,146 -102,196', 28],
  ['-14,18 30,10 68,36 94,78 102,124 94,172 102,214', 29],
  ['-14,22 20,20 54,40 80,74 88,112', 25],
  ['-20,34 -46,48 -72,74 -86,112', 25],
  ['-20,34 14,42 48,60 74,90 84,124', 25],
]);

/** The first style: a cloud that the wind has been through. */
export const cloud: EditorHair = {
  back(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      fill(oval(0, 140, 116, 88), tone.ink) +
      ringlets(
        bothSides([
          ['70,60 132,110 148,174 144,236', 34],
          ['60,90 114,150 128,214 116,276', 34],
          ['40,110 84,190 94,244 84,298', 34],
          ['10,120 40,200 50,254 44,300', 34],
        ]),
        shaded(tone),
        0.5,
      )
    );
  },
  front(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      cast(curve(points('-84,110 -64,74 -30,54 30,54 64,74 84,110 84,128 60,92 20,72 -20,72 -60,92 -84,128'))) +
      fill(
        curve(
          points(
            '-96,206! -136,146 -134,54 -88,-2 0,-20 100,-14 142,44 144,146 98,206! 93,140 84,104 56,70 0,48 -56,70 -84,104 -93,140',
          ),
        ),
        tone.deep,
      ) +
      ringlets(CLOUD, tone)
    );
  },
  middle: (colour = UNDYED) =>
    ringlets(
      bothSides([
        ['92,150 126,206 138,258 126,312', 32],
        ['82,180 102,226 108,268 98,318', 32],
      ]),
      dyed(colour),
      0.7,
    ),
  gleam: (colour) => gloss(CLOUD, colour),
  /** The red pencil has found its place. */
  ornament: () =>
    at(72, 6, soft('M-8 -14H8V4H-8Z', '#3A1A26', 0.55, 3) + clip('M-9 -8H9V70H-9Z', redPencil()), 1.05, -142),
};

/** Locks that are held by the scarf and tumble over it on all sides, down to her brow. */
const PUFF = [
  ...curls([['-96,54 -84,0 -44,-26 0,-30 44,-26 84,0 96,54', 40]]),
  ...fountain(34, 112, 66, 13, 34),
  ...fountain(38, 82, 50, 9, 32),
  ...curls([
    ['20,30 54,2 34,-26 -8,-28 -36,-6', 30],
    ['-6,34 -40,14 -20,-12 18,-8 32,14', 28],
    ['-20,38 -2,14 26,14 44,36', 26],
  ]),
];
/** Drawn up from her temples, under the scarf. */
const TEMPLES = bothSides([
  ['89,156 101,124 96,92 78,58', 21],
  ['84,122 86,98 74,78 58,52', 20],
  ['66,92 60,78 48,66 36,48', 17],
  ['38,74 34,66 22,58 14,46', 14],
]);
/** What escapes before her ears, and at the nape. */
const WISPS = bothSides([['87,118 95,148 88,182 97,216 90,250', 18]]);
const NAPE = bothSides([
  ['62,200 72,228 70,254 76,282', 14],
  ['76,190 90,218 86,242 94,268', 15],
]);

/** Its scarf goes round her head and is tied above one brow. */
const SCARF = curve(
  points('-103,104! -84,66 -48,44 0,36 48,44 84,66 103,104! 95,116 74,86 42,66 0,58 -42,66 -74,86 -95,116'),
);
const KNOT: Point = [-44, 50];
const loop = (side: number) =>
  curve(points('2,-6 24,-26 44,-22 46,-2 24,6 2,4').map(([x, y]): Point => [x * side + KNOT[0], y + KNOT[1]]));

/** The second: all of it up, held by a scarf of newsprint. */
export const highPuff: EditorHair = {
  back(colour = UNDYED) {
    const tone = dyed(colour);
    return fill(oval(0, 40, 90, 50), tone.ink) + ringlets(fountain(34, 108, 62, 14, 34), tone, 0.6);
  },
  front(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      cast(curve(points('-84,110 -60,76 -20,64 24,64 62,78 86,112 84,124 56,92 20,80 -20,80 -58,92 -84,124'))) +
      fill(
        curve(
          points(
            '-90,154! -98,132 -100,92 -90,30 -54,-14 0,-22 54,-14 90,30 100,92 98,132 90,154! 85,122 72,92 42,72 0,64 -42,72 -72,92 -85,122',
          ),
        ),
        tone.dark,
      ) +
      ringlets([...TEMPLES, ...PUFF, ...WISPS], tone)
    );
  },
  middle: (colour = UNDYED) => ringlets(NAPE, dyed(colour), 0.7),
  gleam: (colour) => gloss([...TEMPLES, ...PUFF, ...WISPS], colour),
  ornament() {
    const paper = '#FFFBF2';
    return (
      clay(SCARF, paper, { depth: 4, inside: newsprint(SCARF, 17, 4, '#6B5A70', 0.7) }) +
      pair((side) =>
        clay(loop(side), paper, { depth: 4, inside: newsprint(loop(side), 15, side * 24, '#6B5A70', 0.7) }),
      ) +
      clay(oval(KNOT[0], KNOT[1], 9, 10), '#F26A50', { depth: 3 })
    );
  },
};

const BOB = curls([
  ['-96,30 -66,-8 -20,-22 30,-20 82,6', 34],
  ['-44,30 -78,44 -104,82 -112,130 -106,170 -116,210 -104,246', 31],
  ['-40,14 -72,14 -104,46 -118,96 -120,144', 31],
  ['-36,24 20,-14 80,8 116,60 126,120 118,176 127,226 112,276', 33],
  ['-40,30 -62,52 -86,86 -96,126 -90,170', 28],
  ['-36,20 0,-16 58,-14 100,22 120,70 122,108', 31],
  ['-34,32 22,10 76,38 108,90 114,140 104,188 112,228', 31],
  ['-34,24 10,-6 56,4 94,38 112,84', 29],
  ['-34,38 16,30 60,58 88,96 98,138 92,176', 29],
  ['-36,44 4,44 44,66 74,94 88,128', 27],
]);
const BOB_BELOW = curls(
  Array.from({ length: 11 }, (_, i): Fall => {
    const x = -100 + i * 20.5;
    return [`${x * 0.9},110 ${x * 1.12},170 ${x * 1.04},${200 + Math.abs(x) * 0.34}`, 30];
  }),
);

/** The third: a bob that leans to one side, for the evening. */
export const sideBob: EditorHair = {
  back(colour = UNDYED) {
    const tone = dyed(colour);
    return fill(oval(4, 132, 100, 80), tone.ink) + ringlets(BOB_BELOW, shaded(tone), 0.6);
  },
  front(colour = UNDYED) {
    const tone = dyed(colour);
    return (
      cast(curve(points('-86,126 -70,84 -44,56 -20,62 20,82 62,104 88,138 90,116 60,74 0,44 -60,64'))) +
      fill(
        curve(
          points(
            '-94,140 -112,92 -96,32 -56,-8 0,-22 60,-12 102,30 116,90 96,142! 86,112 56,84 10,66 -36,50! -60,70 -80,104',
          ),
        ),
        tone.deep,
      ) +
      ringlets(BOB, tone)
    );
  },
  middle: (colour = UNDYED) =>
    ringlets(
      [...curls([['86,160 112,206 110,246 100,282', 32]]), ...curls([['84,170 104,206 98,236 104,256', 27]], -1)],
      dyed(colour),
      0.7,
    ),
  gleam: (colour) => gloss(BOB, colour),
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
  return fill(oval(0, 148, 90, 72), ramp(colour).deep) + ringlets(bothSides(list), ramp(shade), 0.15);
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
      ringlets(
        bothSides([
          ['4,46 58,54 90,92 106,134 100,182 112,226', 31],
          ['4,42 50,52 80,84 94,126 90,164 96,198', 28],
          ['4,32 32,48 56,72 74,102 80,136', 22],
        ]),
        ramp(colour),
        0.25,
      ) +
      ringlets(curls([['-2,30 -14,52 -30,70 -26,96', 19]]), ramp(colour), 0.25)
    );
  },
};

/** The same without the hat, which has left its ring; it is also how she sits under the shower. */
export const pressed: Hairstyle = {
  back(colour = DULL) {
    const shade = mix(colour, ramp(colour).deep, 0.45);
    return (
      fill(oval(0, 176, 104, 104), ramp(colour).deep) +
      ringlets(
        bothSides([
          ['50,120 96,210 112,286 98,350', 37],
          ['26,160 58,250 72,310 58,364', 36],
          ['4,170 20,260 28,320 18,366', 36],
        ]),
        ramp(shade),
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
      ringlets(
        bothSides([
          ['40,52 88,70 112,116 118,170 108,214 122,262', 35],
          ['30,56 74,78 98,122 100,172 92,214 102,250', 31],
          ['6,48 44,64 74,92 88,128 86,162', 26],
        ]),
        ramp(colour),
        0.45,
      ) +
      clay(crown, colour, {
        depth: 9,
        light: 0.3,
        inside: lines.map((path, i) => brush(points(path), 5, i % 2 ? tone.light : tone.deep, 0.5)).join(''),
      }) +
      blur(brush(ring, 8, tone.ink, 0.8, { w0: 0.4, w1: 0.4, count: 20 }), 1.6) +
      ringlets(curls([['-4,44 -20,62 -34,84 -26,108', 19]]), ramp(colour), 0.4)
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
  const temples = ringlets(bothSides([['80,80 94,106 90,130 97,154', 17]]), ramp(DULL), 0.6);
  return (
    soft(curve(points('-86,88 -50,72 0,66 50,72 86,88 82,100 48,84 0,78 -48,84 -82,100')), '#7A3526', 0.4, 4) +
    temples +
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
