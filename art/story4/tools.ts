/** What cares for her before the mirror. Everything that exists only in this chapter looks a little like a cat. */

import { HEAD_SCALE } from '../chapter/careLayout';
import { inCloseUp } from '../chapter/closeUp';
import { hairFoam } from '../chapter/tools';
import {
  at,
  box,
  brush,
  clay,
  clip,
  curve,
  DENSITY,
  fill,
  glow,
  heart,
  line,
  oval,
  type Picture,
  pair,
  soft,
  star,
} from '../kit';
import { cloud, PUFF } from '../kit/plush';
import { onSide } from '../person/figure';
import { EYE } from '../person/measures';
import { points } from '../person/points';
import { lock } from '../person/strands';
import * as care from '../ui/careTools';
import { tool } from '../ui/pictures';
import { headOutline } from './face';

const MILK = '#FFF8EC';
const SKY = '#9DBEF8';
const CHERRY = '#F0646A';
const INK = '#4A4A86';

/** Two closed eyes, a nose and a mouth: the sleeping cat on everything of hers. */
const sleepingCat = (x: number, y: number, size: number, whiskers = true) =>
  at(
    x,
    y,
    pair((side) => line(`M${side * 17 - 7} -4q7 7 14 0`, INK, 3)) +
      fill('M-4.5 4H4.5L0 9.5Z', CHERRY) +
      line('M0 9q-4 6 -9 2M0 9q4 6 9 2', INK, 2.2) +
      (whiskers
        ? pair((side) => line(`M${side * 25} 5l${side * 13} -2M${side * 25} 11l${side * 12} 3`, INK, 1.8, 0.7))
        : ''),
    size,
  );

/** Shampoo for people who fall asleep under the shower. Its cloud is the pump. */
function shampoo(): string {
  return (
    care.solidPart(box(-8, -84, 16, 30, 4), '#FFD063', 3) +
    clay(cloud(0, -76, 96, 42), PUFF, { depth: 6, line: 0.3 }) +
    care.solidPart(box(-25, -64, 50, 22, 8), '#FFD063', 4) +
    care.solidPart(curve(points('-30,-46! 30,-46! 50,-14 52,70 40,92 0,96 -40,92 -52,70 -50,-14')), SKY, 10) +
    clay(oval(0, 32, 36, 32), MILK, { depth: 4 }) +
    sleepingCat(0, 30, 0.82, false) +
    line('M-36 -14V16', '#FFFFFF', 7, 0.75) +
    at(34, -18, fill(star(0, 0, 8), '#FFF3BD'))
  );
}

/** New length on a clip. It hangs beside 0,0, so that it comes to the temple and not before the eye. */
export function hairpiece(): string {
  const strand = lock(['-32,-120 -50,-40 -24,40 -44,120 6,176', '34,-120 40,-40 54,40 30,110 6,176'], '#7D543F', {
    count: 9,
    shine: [0.26, 0.5],
    gloss: 0.95,
    depth: 9,
  });
  const teeth = Array.from({ length: 7 }, (_, i) => line(`M${-27 + i * 9} -116v16`, '#C98B2E', 3)).join('');
  const ears = pair((side) => clay(curve(onSide('12,-132 30,-156! 38,-128', side)), '#FFD063', { depth: 4 }));
  return at(
    -52,
    0,
    strand +
      teeth +
      ears +
      clay(box(-42, -138, 84, 24, 11), '#FFD063', { depth: 6, line: 0.4 }) +
      sleepingCat(0, -129, 0.6, false),
  );
}

/** A spatula with bleaching cream. Its tip lies at 0,0. */
export const spatula = () =>
  at(
    0,
    0,
    care.solidPart(curve(points('-9,6 -7,-4 0,-8 7,-4 9,6 6,34! -6,34!')), MILK, 3) +
      clay(curve(points('-8,8 -11,-3 -3,-11 5,-8 10,0 6,12 -2,16')), '#FFFFFF', { depth: 3 }) +
      care.solidPart(box(-8, 30, 16, 96, 8), SKY, 4) +
      line('M-3 44V92', '#FFFFFF', 3.5, 0.7) +
      care.solidPart(oval(0, 126, 13, 12), '#FFD063', 4) +
      pair((side) => clay(curve(onSide('3,118 10,108! 14,120', side)), '#FFD063', { depth: 2 })),
    1,
    -26,
  );

/** The cream on her lip, drawn round its own middle. The scene wipes it in from left to right. */
const creamMoustache = () => {
  const half = (side: -1 | 1) =>
    clay(curve(onSide('0,-9 14,-16 32,-11 46,2! 33,11 17,13 4,9 0,6', side)), '#FFFFFF', { depth: 5, dark: 0.35 }) +
    fill(oval(side * 17 - 4, -6, 8, 3), '#FFFFFF', 0.95);
  return soft(oval(3, 5, 42, 12), '#B4608A', 0.35, 4) + pair(half);
};

/** Two cool moons to lie under the eyes. The table of places holds them a little above, so they are drawn lower. */
function moonPatches(): string {
  const moon = curve(points('-50,-12! -30,6 0,12 30,6 50,-12! 46,16 24,33 0,37 -24,33 -46,16'));
  return at(
    -6,
    36,
    pair((side) =>
      at(
        side * EYE.x * HEAD_SCALE,
        0,
        clay(moon, '#A9C8FF', { depth: 6, line: 0.35 }) +
          line('M-34 8Q-8 20 20 15', '#FFFFFF', 5, 0.8) +
          [-24, 0, 24].map((x) => fill(star(x, 25 - Math.abs(x) * 0.18, 4.4), '#FFF3BD')).join(''),
      ),
    ),
  );
}

/** A sheet mask with the face of a cat. */
function catMask(): string {
  const holes = [...([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 10, 26, 18)), oval(0, 209, 20, 9)];
  const sheet = `${headOutline}${holes.join('')}`;
  const stripes = [0, -1, 1]
    .map((i) =>
      brush(
        [
          [i * 19, 92],
          [i * 17, 107],
          [i * 14, 124 - Math.abs(i) * 6],
        ],
        9,
        SKY,
        0.9,
        { w0: 0.8 },
      ),
    )
    .join('');
  const cheeks = pair(
    (side) =>
      brush(onSide('78,150 66,154 58,160', side), 7, SKY, 0.8) +
      glow(side * 56, 190, 15, '#FF9DA8', 0.6) +
      line(`M${side * 40} 196l${side * 32} -5M${side * 40} 203l${side * 30} 4`, INK, 2, 0.65),
  );
  // tucked in under the towel
  const tucked = 'M-200 116L-94 109Q-70 97 -36 90Q0 92 36 90Q70 97 94 109L200 116V300H-200Z';
  const mask =
    fill(sheet, '#FFFFFF', 0.96, 'fill-rule="evenodd"') +
    clip(headOutline, stripes + cheeks + line(holes.join(''), '#C3D5F4', 3) + line(headOutline, '#C3D5F4', 7, 0.9)) +
    clay(curve(points('-9,176! 0,174 9,176! 5,184 0,187 -5,184')), CHERRY, { depth: 2 }) +
    line('M-12 170Q0 160 12 170', '#C3D5F4', 2.4);
  return inCloseUp(clip(tucked, mask));
}

const maskPacket = () =>
  care.solidPart('M-66 -90L66 -90L62 -83L66 -76V80L62 86L66 92H-66L-62 86L-66 80V-76L-62 -83Z', SKY, 7) +
  line('M-58 -72H58M-58 76H58', '#FFFFFF', 3, 0.75, 'stroke-dasharray="7 7"') +
  pair((side) => clay(curve(onSide('16,-34 42,-58! 48,-14', side)), MILK, { depth: 4 })) +
  clay(oval(0, -2, 48, 40), MILK, { depth: 6 }) +
  sleepingCat(0, -4, 1.05) +
  at(38, 56, fill(heart(0, 0, 9), CHERRY)) +
  at(-40, 56, fill(star(0, 0, 10), '#FFF3BD'));

/** Foam beside her face ends where her hair does, at her chin; only the one long strand looks out under it. */
const SIDE_FOAM = {
  1: '94,172,20 108,186,20 94,204,22 106,220,21 88,228,16',
  5: '-95,174,21 -109,190,20 -95,206,22 -107,222,20 -89,228,16',
};

const around = tool(4);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('hairshampoo', 140, 260, shampoo),
  ...Object.entries(SIDE_FOAM).map(([n, balls]) =>
    around(`hairbubble${n}`, 340, 360, () => hairFoam(balls, Number(n) - 1), DENSITY.softTool),
  ),
  around('hairj', 260, 380, hairpiece),
  around('razorn', 180, 310, spatula),
  around('razornperson', 110, 50, creamMoustache),
  around('blinder', 290, 170, moonPatches),
  around('facialb', 160, 210, maskPacket),
  around('facialperson', 340, 640, catMask, DENSITY.softTool),
];
