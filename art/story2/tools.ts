/** What cares for the editor, in the colours of her front page. Drawn around 0,0 as a hand holds it over her face. */

import { HEAD_SCALE } from '../chapter/careLayout';
import { fromTheEdge, inCloseUp } from '../chapter/closeUp';
import {
  at,
  box,
  clay,
  clip,
  curve,
  DENSITY,
  dots,
  fill,
  glint,
  glow,
  line,
  oval,
  type Picture,
  pair,
  pale,
  poly,
  ramp,
  soft,
  WHITE,
} from '../kit';
import { dyesOf } from '../person/dyes';
import { EYE } from '../person/measures';
import { points } from '../person/points';
import { ringlets } from '../person/ringlets';
import { solidPart } from '../ui/careTools';
import { tool } from '../ui/pictures';
import { who } from './face';
import { DULL } from './hair';
import { newsprint, title } from './print';

const MARIGOLD = '#FFB52E';
const TOMATO = '#EF5A45';
const TEAL = '#2FA3A4';
const PAPER = '#FFFBF2';
const HONEY = who.skin.base;

const shine = (x: number, y: number, length: number) => line(`M${x} ${y}v${length}`, WHITE, 7, 0.75);

/** Shampoo for curls, in an inkwell with a pump. Foam waits at the nozzle. */
function shampoo(): string {
  const well = poly(
    [
      [-38, -34, 14],
      [38, -34, 14],
      [58, 10, 18],
      [58, 88, 16],
      [-58, 88, 16],
      [-58, 10, 18],
    ],
    14,
  );
  const curl = 'M-22 40C-22 20 6 16 10 34C13 50 -10 54 -10 40C-10 26 22 24 26 46';
  return (
    clay(oval(-58, -84, 11, 9), WHITE, { depth: 3 }) +
    clay(oval(-49, -77, 8, 7), WHITE, { depth: 2.4 }) +
    solidPart('M-54 -92Q-60 -92 -58 -101Q-56 -110 -46 -110H14Q22 -110 22 -102V-88H-38Q-44 -88 -46 -82Z', PAPER, 3) +
    solidPart(box(-7, -90, 14, 26, 3), PAPER, 2) +
    solidPart(box(-26, -68, 52, 36, 8), TOMATO, 5) +
    line('M-14 -60V-40M-2 -60V-40M10 -60V-40', ramp(TOMATO).deep, 3, 0.5) +
    solidPart(well, MARIGOLD, 10, fill('M-70 18Q-30 2 4 16T70 12V100H-70Z', '#F08A3C', 0.5)) +
    clay(box(-40, 8, 80, 64, 12), PAPER, { depth: 3 }) +
    line(curl, TOMATO, 8) +
    shine(-48, 20, 24)
  );
}

/** A dryer whose bowl doesn't blow curls apart. Its wind starts at -112, -24. */
function dryer(): string {
  const barrel = 'M-58 -52L34 -68Q84 -64 84 -26Q84 16 34 18L-58 2Q-66 -24 -58 -52Z';
  const bowl = 'M-60 -42L-96 -76Q-108 -84 -108 -66V16Q-108 36 -96 28L-60 -8Z';
  return (
    solidPart('M14 6H58L70 104Q72 122 54 122H42Q28 122 26 108Z', PAPER, 6) +
    line('M48 122Q50 150 84 148T130 170', '#57477A', 9) +
    solidPart(bowl, MARIGOLD, 7) +
    fill(oval(-106, -25, 8, 44), ramp(MARIGOLD).deep) +
    fill([-56, -40, -25, -10, 6].map((y) => oval(-107, y, 3.4, 4)).join(''), '#7A3A1E', 0.8) +
    solidPart(barrel, TEAL, 11) +
    solidPart(oval(46, -26, 25, 28), TOMATO, 4) +
    line('M36 -42V-10M46 -46V-6M56 -42V-10', ramp(TOMATO).ink, 4, 0.6) +
    solidPart(box(32, 34, 15, 26, 7), TOMATO, 2) +
    line('M-40 -45L14 -55', WHITE, 7, 0.7)
  );
}

/** A ball of ice on a handle, for whoever meets a glass door. The ball lies at -60, -8. */
export function ice(): string {
  const ball = oval(-60, -8, 42);
  const frost = 'M-84 -16l10 8l-4 14M-62 -38l4 14l14 2M-46 12l-10 -8';
  return (
    at(
      -60,
      -8,
      solidPart(box(-11, 36, 22, 100, 11), TEAL, 5) +
        line('M-4 60V104', WHITE, 4, 0.6) +
        solidPart(
          poly([
            [-26, 28, 8],
            [26, 28, 8],
            [15, 56, 8],
            [-15, 56, 8],
          ]),
          MARIGOLD,
          4,
        ),
      1,
      -52,
    ) +
    glow(-60, -8, 62, '#D9F5FF', 0.7) +
    clay(ball, '#A9E2F7', {
      depth: 10,
      light: 1,
      inside:
        soft(oval(-50, 8, 26, 18), '#5FB9E0', 0.5, 7) +
        line(frost, WHITE, 2.6, 0.75) +
        [
          [-74, 10, 4],
          [-48, -18, 5],
          [-40, 6, 3],
          [-66, 20, 3],
        ]
          .map(([x, y, r]) => line(oval(x, y, r), WHITE, 1.8, 0.8))
          .join(''),
    }) +
    fill(oval(-75, -26, 10, 7), WHITE, 0.95) +
    fill(oval(-60, -34, 3.4), WHITE, 0.9) +
    [
      [-92, 34],
      [-70, 44],
    ]
      .map(([x, y]) =>
        clay(curve(points(`${x},${y - 9}! ${x + 5},${y + 2} ${x},${y + 7} ${x - 5},${y + 2}`)), '#A9DFFF', {
          depth: 2,
        }),
      )
      .join('')
  );
}
/** Cold air that sinks from the ice. */
const coldAir = () =>
  [
    [-26, 0, 26, 14],
    [8, -8, 30, 17],
    [36, 4, 22, 12],
  ]
    .map(([x, y, rx, ry]) => soft(oval(x, y, rx, ry), '#E4F8FF', 0.9, 7))
    .join('');

/** Two golden patches for eyes that have seen every deadline. */
function eyePatches(): string {
  const patch = curve(points('-52,-2 -40,-16 -16,-12 12,-13 38,-20 52,-8 46,14 24,28 -10,30 -38,18'));
  return pair((side) =>
    at(
      side * 67,
      24,
      `<g transform="scale(${side} 1)">${clay(patch, '#FFCB4F', { depth: 6, light: 1, inside: dots(patch, '#FFF3C4', 13, 1.8, 0.9) })}</g>` +
        line('M-34 -3Q-6 2 22 -6', WHITE, 5, 0.85),
    ),
  );
}

/** Face wash in a red pencil: it crosses out every blemish. */
function cleanser(): string {
  const tube = box(-34, -66, 68, 116, 8);
  return (
    solidPart('M-34 46H34L12 84Q0 98 -12 84Z', '#F6D9B2', 5) +
    solidPart('M-14 78H14L8 92Q0 100 -8 92Z', TOMATO, 3) +
    solidPart(
      tube,
      TOMATO,
      8,
      fill('M-12 -70H12V60H-12Z', '#FF8A74', 0.8) + line('M-12 -70V60M12 -70V60', '#C93A34', 2, 0.4),
    ) +
    solidPart(box(-36, -76, 72, 18, 4), '#F2C14C', 3) +
    solidPart(box(-34, -98, 68, 26, 10), '#F7B3B0', 4) +
    clay(box(-24, -34, 48, 54, 9), PAPER, { depth: 3 }) +
    line('M-13 -5L-4 5L14 -20', TOMATO, 7) +
    shine(-27, -44, 30)
  );
}

/** The mask, folded like the morning's paper. */
function maskPacket(): string {
  const paper = box(-64, -84, 128, 168, 7);
  const face = curve(points('0,-34 27,-27 33,2 22,30 0,42 -22,30 -33,2 -27,-27'));
  return (
    at(4, 3, clay(paper, '#F1E3D0', { depth: 4 }), 1, 3) +
    clay(paper, PAPER, { depth: 6, line: 0.4, inside: newsprint(box(-64, 54, 128, 40, 0), 30, 0, '#6B5A70', 0.7) }) +
    title(0, -57, '号外', 30, '#57477A') +
    line('M-52 -38H52', TOMATO, 5) +
    clay(box(-44, -28, 88, 78, 8), '#BDE6E2', { depth: 3 }) +
    at(
      0,
      8,
      clay(face, WHITE, { depth: 5 }) + fill(oval(-12, -4, 7, 4.5) + oval(12, -4, 7, 4.5) + oval(0, 22, 9, 4), TEAL),
      0.86,
    )
  );
}

/** The sheet mask on her face is today's front page. */
function sheetMask(): string {
  // it ends under the turban
  const skin = curve(
    points(
      '0,74 52,78 84,100 86,128 86,158 78,193 54,221 22,237 0,240 -22,237 -54,221 -78,193 -86,158 -86,128 -84,100 -52,78',
    ),
  );
  const holes = [oval(-EYE.x, EYE.y + 2, 26, 17), oval(EYE.x, EYE.y + 2, 26, 17), oval(0, 210, 24, 9.5)].join('');
  const print = newsprint(skin + holes, 23, 0, '#8A7C92', 0.42).replace('<path', '<path fill-rule="evenodd"');
  const headline =
    fill(box(-62, 84, 124, 38, 4), PAPER) + title(0, 101, '水润头条', 24, '#57477A') + line('M-50 119H50', TOMATO, 3.2);
  const mask =
    fill(skin + holes, PAPER, 0.97, 'fill-rule="evenodd"') +
    clip(skin, print + headline + line(holes, '#D9C4B4', 3) + line(skin, '#D9C4B4', 6, 0.8)) +
    line('M-10 172Q0 192 10 172', '#D9C4B4', 2.5);
  return inCloseUp(mask);
}

/** A bottle in the colour of her skin. The pump is a picture of its own. */
function foundation(): string {
  const glass = poly([
    [-30, -26, 12],
    [30, -26, 12],
    [44, 4, 14],
    [44, 86, 16],
    [-44, 86, 16],
    [-44, 4, 14],
  ]);
  return (
    solidPart(box(-24, -52, 48, 32, 6), MARIGOLD, 4) +
    solidPart(glass, HONEY, 9, fill('M-60 8Q-20 -4 10 8T60 4V100H-60Z', ramp(HONEY).deep, 0.35)) +
    clay(box(-27, 26, 54, 38, 8), PAPER, { depth: 3 }) +
    line('M-16 38H16M-16 50H6', '#57477A', 4, 0.8) +
    shine(-34, 14, 26)
  );
}
const pump = () =>
  solidPart('M-38 -6Q-44 -6 -42 -14Q-40 -22 -30 -22H14Q22 -22 22 -14V6H-26Q-32 6 -34 0Z', PAPER, 3) +
  solidPart(box(-8, 4, 16, 22, 3), PAPER, 2);
const dab = () =>
  clay(curve(points('-17,-3 -8,-12 8,-11 18,-1 12,11 -6,12')), pale(HONEY, 0.25), { depth: 4 }) +
  fill(oval(-5, -4, 4, 2.5), WHITE, 0.7);

/** Its tip lies at -17, -48. */
const concealer = () =>
  at(
    -17,
    -48,
    solidPart('M0 0Q9 4 8 20Q7 32 0 32Q-7 32 -8 20Q-9 4 0 0Z', pale(HONEY, 0.3), 3) +
      line('M0 30V52', '#B98A6A', 6) +
      solidPart(box(-15, 48, 30, 12, 3), MARIGOLD, 3) +
      solidPart(box(-16, 58, 32, 92, 14), TEAL, 5) +
      line('M-6 74V116', WHITE, 4, 0.7),
    1,
    -19,
  );

/** A tinting brush; each dye is a picture of its own on its bristles. */
const held = (markup: string) => at(-58, -46, markup, 1, -52);
export const dyeBrush = () =>
  held(
    solidPart('M-27 2H27L22 44H-22Z', '#57477A', 4, line('M-16 2V40M-6 2V40M5 2V40M15 2V40', '#8F7FB5', 2.4, 0.7)) +
      solidPart(box(-25, 38, 50, 20, 5), MARIGOLD, 4) +
      solidPart('M-17 56H17L8 160Q0 174 -8 160Z', TOMATO, 6) +
      line('M-6 70L-3 128', WHITE, 5, 0.65),
  );
export const dye = (colour: string) =>
  held(
    clay(
      curve(points('-33,-10 -16,-18 6,-15 30,-16 36,2 30,20! 22,12 16,28 8,34 2,14 -8,18 -14,30 -22,26 -24,12 -33,14')),
      colour,
      {
        depth: 6,
        light: 0.9,
      },
    ) + glint(-14, -4, 0.7),
  );

/** Like her washed hair, for wind and scissors. */
const looseCurl = (turn: -1 | 1) =>
  at(0, 0, ringlets([{ path: points('0,-6 10,48 -6,104 4,158'), width: 27, turn }], ramp(DULL), 0.45), HEAD_SCALE);

const around = tool(2);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('hairshampoo', 150, 250, shampoo),
  around('dryer', 420, 370, () => fromTheEdge(dryer())),
  ...([-1, 1] as const).map((turn, i) => around(`strand${i + 1}`, 150, 540, () => looseCurl(turn))),
  around('ice', 250, 250, ice),
  around('cold', 150, 80, coldAir, DENSITY.light),
  around('blinder', 280, 130, eyePatches),
  around('facial', 130, 230, cleanser),
  around('facialb', 160, 200, maskPacket),
  around('facialperson', 340, 660, sheetMask, DENSITY.softTool),
  around('foundation', 110, 200, foundation),
  around('cover', 110, 80, pump),
  around('dab', 60, 50, dab),
  around('concealer', 190, 300, concealer),
  around('task43', 260, 260, dyeBrush),
  ...dyesOf(2).map((colour, i) => around(`color${i + 1}`, 260, 260, () => dye(colour))),
];
