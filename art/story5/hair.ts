/** A man's hair: grown over his collar, cut in a hurry, washed, and three good haircuts. All lie close to the skull at
 *  the sides, so that glasses and ears stay free. */
import {
  blur,
  brush,
  clay,
  clip,
  curve,
  dots,
  fill,
  linAt,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  random,
  soft,
} from '../kit';
import { headShape } from '../person/face';
import type { Hairstyle } from '../person/hair';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import { flow, flyaway, lock, locks, mass, type Spine } from '../person/strands';
import { who } from './face';

/** Nearly black, with chestnut where the sun meets it. */
export const ESPRESSO = '#4F3129';
const CHESTNUT = '#74452E';

/** The shadow that hair throws on the forehead. */
const cast = (outline: string) =>
  clip(headShape(who), `<g transform="translate(3 8)">${soft(outline, '#8A4434', 0.42, 4.5)}</g>`);

/** Cropped hair round the ear. It thins out downwards, so the skin shines through. */
function croppedSide(side: Side, colour: string): string {
  const place = (text: string) => points(text).map(([x, y]): Point => [x * side, y]);
  const shape = curve(place('56,50 86,58 97,92 96,124 90,140 86,158 80,170 77,158 78,134 74,110 62,90'));
  const next = random(31);
  const tone = ramp(colour);
  const hairs = Array.from({ length: 60 }, () => {
    const [x, y] = [70 + next() * 26, 66 + next() * 96];
    return brush(
      [
        [side * x, y],
        [side * (x + 1), y + 4],
        [side * (x + 0.4), y + 8],
      ],
      1.3,
      next() > 0.6 ? tone.light : tone.ink,
      0.3,
    );
  });
  const skinned = linAt(
    [
      [mix(colour, who.skin.deep, 0.1), 1, 0],
      [mix(colour, who.skin.deep, 0.22), 1, 0.6],
      [mix(colour, who.skin.deep, 0.5), 0.75, 1],
    ],
    0,
    70,
    0,
    170,
  );
  return blur(fill(shape, skinned), 0.7) + clip(shape, hairs.join(''));
}

/** Parted at the side and swept back. */
export const sweptBack: Hairstyle = {
  front(colour = ESPRESSO) {
    const top = curve(
      points(
        '-80,118! -96,104 -104,72 -88,30 -54,4 -8,-12 40,-8 78,14 98,52 98,92 84,116! 80,94 66,74 47,62! 30,76 0,82 -34,82 -62,92 -74,104',
      ),
    );
    const inside =
      flow(['46,62 20,80 -30,84 -72,104 -84,112', '50,58 30,-14 -40,-22 -100,30 -106,100'], colour, {
        count: 13,
        shine: [0.24, 0.5],
        gloss: 0.75,
        seed: 4,
      }) +
      flow(['48,60 66,72 80,92 84,116', '50,56 66,2 104,40 100,104'], colour, {
        count: 6,
        shine: [0.3, 0.6],
        gloss: 0.6,
        seed: 6,
      }) +
      blur(brush(points('47,64 52,46 52,20 44,2'), 5, ramp(colour).ink, 0.75, { w0: 0.8 }), 1);
    return (
      cast(top) +
      pair((side) => croppedSide(side, colour)) +
      mass(top, colour, inside, { depth: 8 }) +
      locks(
        colour,
        [
          ['48,60 6,64 -42,76 -84,106', 32],
          ['48,56 10,42 -50,44 -98,78', 40],
          ['46,44 12,12 -48,8 -92,42', 38],
        ],
        { count: 8, shine: [0.28, 0.52], gloss: 0.65 },
      )
    );
  },
};

/** Short waves that fall on the forehead as they like. */
export const seaWaves: Hairstyle = {
  front(colour = ESPRESSO) {
    const top = curve(
      points(
        '-82,114! -96,96 -100,62 -86,26 -56,0 -14,-12 34,-12 72,6 94,40 97,78 92,100 82,114! 78,88 50,66 10,62 -30,66 -64,82',
      ),
    );
    return (
      cast(top) +
      pair((side) => croppedSide(side, colour)) +
      mass(top, colour, '', { depth: 8 }) +
      locks(
        colour,
        [
          ['-20,-2 -70,4 -98,38 -94,76 -104,100 -92,118', 33],
          ['-6,-8 56,-8 92,24 92,62 102,86 92,114', 35],
          ['-18,0 -56,16 -80,46 -74,74 -84,96 -70,108', 32],
          ['-12,-4 36,6 72,34 74,64 88,84 80,102', 35],
          ['-20,-2 -50,22 -56,48 -44,70 -54,90 -38,102', 31],
          ['-14,-4 14,12 48,36 48,62 64,80 58,100', 34],
          ['-20,-4 -34,22 -34,46 -18,68 -26,90 -8,102', 32],
          ['-18,-4 -4,18 16,40 14,64 32,82 30,102', 34],
          ['-8,6 -34,-8 -66,0 -84,22 -90,50', 30],
          ['-28,10 -8,-10 34,-14 70,0 76,24 90,44', 34],
          ['-24,12 2,0 32,6 46,26 66,40', 28],
        ],
        { shine: [0.3, 0.52], gloss: 0.8 },
      )
    );
  },
};

/** Cropped sides and a soft fringe that is brushed aside, lightened to the colour of coffee with milk. */
export const softCrop: Hairstyle = {
  front(colour = CHESTNUT) {
    const top = curve(
      points('-78,92! -88,66 -82,30 -60,4 -24,-10 22,-16 62,-6 84,22 90,62 80,96! 66,74 30,66 0,64 -30,68 -58,76'),
    );
    const row = (foot: number, root: number, list: readonly number[], width: number): Spine[] =>
      list.map((x, i) => {
        const end = foot + (i % 2 ? 7 : 0) - Math.abs(x) * 0.06;
        const high = root + Math.abs(x + 14) * 0.16;
        return [
          `${x * 0.8 + 26},${high} ${x + 22},${(high + end) / 2 - 6} ${x + 12},${end - 14} ${x - 4},${end}`,
          width,
        ];
      });
    return (
      cast(top) +
      pair((side) => croppedSide(side, colour)) +
      mass(
        top,
        colour,
        flow(['-84,70 -76,14 -20,-14 50,-18 88,30', '-70,80 -44,30 0,12 50,10 74,50'], colour, {
          count: 9,
          gloss: 0.5,
        }),
        { depth: 8 },
      ) +
      locks(
        colour,
        [
          ['56,0 82,22 88,60 78,98', 30],
          ['-40,6 -74,26 -86,58 -76,94', 28],
          ...row(90, 14, [56, 34, 12, -10, -32, -54, -70], 27),
          ...row(62, -2, [56, 26, -4, -34, -62], 35),
          ['46,-8 8,-20 -38,-12 -66,12 -72,42', 32],
          ['60,-2 30,-14 -6,-8 -32,14 -40,42', 33],
          ['72,10 52,-6 20,-2 0,18 -8,44', 33],
          ['80,30 72,8 48,4 30,22 24,48', 31],
        ],
        { shine: [0.34, 0.6], gloss: 0.7 },
      )
    );
  },
};

/** Half a year without a hairdresser: over the ears, over the collar, flattened by caps. */
export const overgrown: Hairstyle = {
  back: (colour = ESPRESSO) => {
    const shade = ramp(colour).dark;
    const ends = [-100, -76, -50, -24, 0, 26, 52, 78, 102].map(
      (x, i): Spine => [
        `${x * 0.8},150 ${x * 0.94},200 ${x},240 ${x * 1.1 + (i % 2 ? 8 : -8)},${274 + (i % 3) * 7}`,
        36,
      ],
    );
    return (
      mass(
        curve(points('0,30 78,46 104,104 108,180 104,236 60,250 0,252 -60,250 -104,236 -108,180 -104,104 -78,46')),
        shade,
        '',
      ) + locks(shade, ends, { shine: null })
    );
  },
  front(colour = ESPRESSO) {
    const top = curve(
      points(
        '-84,196! -104,206 -112,150 -110,88 -92,36 -52,4 0,-8 54,2 94,34 112,88 113,150 104,206 84,196! 88,150 86,112 58,80 18,60! -14,76 -60,90 -86,126 -88,160',
      ),
    );
    const inside =
      flow(['18,60 -24,78 -78,104 -88,160 -88,214', '14,-8 -70,-8 -114,70 -113,150 -108,214'], colour, {
        count: 10,
        gloss: 0.3,
        seed: 3,
      }) +
      flow(['18,60 56,82 84,118 88,160 86,214', '14,-8 74,-2 114,70 114,150 108,214'], colour, {
        count: 8,
        gloss: 0.3,
        seed: 5,
      });
    return (
      flyaway('-40,0 -54,-16 -70,-18/10,-6 18,-26 36,-32/84,22 102,10 116,16/-96,58 -114,50 -126,58', colour) +
      cast(top) +
      mass(top, colour, inside) +
      locks(
        colour,
        [
          ['-92,60 -112,120 -108,180 -118,236 -106,252', 30],
          ['92,60 113,120 110,178 118,226 110,246', 30],
          ['-74,70 -98,126 -94,176 -102,214 -90,232', 26],
          ['76,70 99,124 95,172 104,208 92,228', 26],
          ['18,24 -30,48 -66,84 -84,126 -78,142', 34],
          ['18,26 54,52 78,88 88,124 82,144', 34],
          ['16,22 -18,50 -44,80 -56,112 -48,126', 28],
          ['18,26 38,56 54,84 62,108 54,122', 24],
          ['16,26 4,56 -12,86 -8,112 -18,128', 17],
        ],
        { shine: [0.34, 0.5], gloss: 0.4 },
      )
    );
  },
};

/** No comb has ever beaten it. */
const COWLICK: Spine[] = [
  ['14,12 6,-14 14,-30 34,-36', 13],
  ['4,12 -8,-10 -10,-24 0,-34', 11],
  ['24,12 26,-8 40,-18 56,-16', 12],
];

/** What the first cut leaves: short and uneven, but the face is free. Washed it falls softly, and it shines. */
export const roughCut = (state: 'dull' | 'wet' | 'clean' = 'dull'): Hairstyle => ({
  front(base = ESPRESSO) {
    const wet = state === 'wet';
    const colour = { dull: mix(base, '#7A6458', 0.22), wet: mix(base, '#20161E', 0.42), clean: base }[state];
    const gloss = { dull: 0.25, wet: 1, clean: 0.8 }[state];
    const edge = {
      dull: '80,104 48,76 0,72 -48,78 -80,106',
      wet: '80,114 48,102 0,98 -48,102 -80,114',
      clean: '78,96 48,70 0,64 -48,72 -80,100',
    }[state];
    const top = curve(points(`-84,140! -96,116 -100,78 -86,34 -52,4 0,-8 52,2 88,34 101,78 97,116 84,140! ${edge}`));
    const inside = pair((side) =>
      flow(
        [
          `${side * 4},20 ${side * 40},60 ${side * 76},90 ${side * 86},138`,
          `${side * 10},-6 ${side * 80},6 ${side * 108},60 ${side * 100},124`,
        ],
        colour,
        { count: 8, gloss, seed: side + 4 },
      ),
    );
    const feet = {
      dull: [124, 106, 126, 102, 120, 106, 126, 112],
      wet: [126, 132, 120, 130, 122, 130, 122, 130],
      clean: [126, 108, 99, 92, 90, 94, 104, 124],
    }[state];
    const ends = [-82, -56, -32, -8, 18, 44, 68, 86].map((x, i): Spine => {
      const bow = state === 'clean' ? -9 : 4;
      return [`${x * 0.4},0 ${x * 0.8 + bow},44 ${x + bow},84 ${x},${feet[i]}`, wet ? 15 : 33];
    });
    return (
      (state === 'dull' ? flyaway('-30,2 -40,-14 -56,-14/30,0 40,-16 54,-20/70,16 88,6 98,10', colour) : '') +
      cast(top) +
      mass(top, colour, inside) +
      (state === 'clean' ? locks(colour, COWLICK, { gloss }) : '') +
      locks(colour, ends, { shine: wet ? [0.2, 0.7] : [0.36, 0.56], gloss })
    );
  },
});

/** Drops in freshly washed hair. */
export const drops = () => {
  const next = random(17);
  return Array.from({ length: 22 }, () => {
    const [x, y, r] = [(next() - 0.5) * 170, 14 + next() * 96, 1.8 + next() * 2.6];
    return (
      fill(oval(x, y, r, r * 1.3), '#CDEBFF', 0.85) + fill(oval(x - r * 0.3, y - r * 0.4, r * 0.35), '#FFFFFF', 0.95)
    );
  }).join('');
};

/** A towelling band that keeps the hair out of his face. The children chose it. */
export function bearBand(colour = '#C98857'): string {
  const ear = (side: Side) =>
    clay(oval(side * 62, -4, 25), colour, { depth: 6 }) + clay(oval(side * 61, 0, 14), '#FFD9B8', { depth: 3 });
  const band = curve(points('-97,84! -92,52 -60,28 0,18 60,28 92,52 97,84! 93,112! 62,78 0,62 -62,78 -93,112!'));
  return (
    cast(band) +
    pair(ear) +
    clay(band, colour, { depth: 9, inside: dots(band, '#E8B586', 9, 1.7, 0.8) }) +
    clay(oval(0, 42, 17, 14), '#FFE9D2', { depth: 3 }) +
    fill(oval(0, 37, 5.4, 4), '#4A2A2C') +
    pair((side) => fill(oval(side * 30, 36, 3.6), '#4A2A2C') + fill(oval(side * 30 - 1, 34.8, 1.2), '#FFFFFF'))
  );
}

/** A full beard that nobody planned. */
export function beard(colour = ESPRESSO): string {
  const outline = curve(
    points(
      '0,196 13,195 27,201 42,204 62,192 76,168 82,146! 89,150 90,186 84,222 66,252 36,274 0,282 -36,274 -66,252 -84,222 -90,186 -89,150 -82,146! -76,168 -62,192 -42,204 -27,201 -13,195',
    ),
  );
  const mouth = curve(points('-18,206 -8,204 0,205 8,204 18,206 12,215 0,219 -12,215'));
  const next = random(5);
  const tone = ramp(colour);
  const strands = pair((side) =>
    flow(
      [
        `${side * 86},150 ${side * 88},200 ${side * 66},246 ${side * 30},280`,
        `${side * 50},196 ${side * 30},222 ${side * -6},238 ${side * -8},282`,
      ],
      colour,
      { count: 12, gloss: 0.4, shine: [0.4, 0.6], seed: side + 4 },
    ),
  );
  const curls = Array.from({ length: 90 }, () => {
    const angle = Math.PI * (0.04 + next() * 0.92);
    const reach = 0.62 + next() * 0.4;
    const [x, y] = [Math.cos(angle) * 82 * reach, 196 + Math.sin(angle) * 82 * reach];
    const lean = x * 0.06;
    return brush(
      [
        [x, y],
        [x + lean + 1.5, y + 5],
        [x + lean - 1, y + 10],
      ],
      1.7,
      next() > 0.6 ? tone.light : tone.ink,
      0.32,
    );
  });
  const moustache = pair((side) =>
    lock(
      [
        `${side * 1},197 ${side * 12},194 ${side * 28},200 ${side * 42},218`,
        `${side * 1},209 ${side * 12},211 ${side * 24},212 ${side * 42},218`,
      ],
      colour,
      { count: 5, gloss: 0.2, depth: 3, seed: side + 8 },
    ),
  );
  return (
    clip(headShape(who), soft(outline, '#6A3A34', 0.35, 5)) +
    mass(outline, colour, strands + curls.join(''), { depth: 8 }) +
    fill(mouth, who.skin.dark) +
    moustache
  );
}
