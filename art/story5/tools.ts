/** What cares for him, as a barber would have it on his table. Drawn around 0,0 as a hand holds it. */

import { HEAD_SCALE } from '../chapter/careLayout';
import { fromTheEdge, inCloseUp } from '../chapter/closeUp';
import { hairFoam } from '../chapter/tools';
import {
  at,
  bloom,
  box,
  clay,
  clip,
  curve,
  DENSITY,
  fill,
  glow,
  leaf,
  line,
  oval,
  type Picture,
  pair,
  poly,
  ramp,
  soft,
  TONES,
  WHITE,
} from '../kit';
import { headShape } from '../person/face';
import { EYE } from '../person/measures';
import { points } from '../person/points';
import { lock } from '../person/strands';
import { solidPart } from '../ui/careTools';
import { tool } from '../ui/pictures';
import { who } from './face';
import { ESPRESSO } from './hair';

const SAGE = '#8FA66B';
const NAVY = '#3F6C9C';
const COPPER = '#D9774F';
const STEEL = '#E8ECF3';

/** Long barber's scissors with their points down; they lie at 0,100. `open` in degrees. */
export function barberScissors(open = 17): string {
  const blade = (side: -1 | 1) =>
    at(
      0,
      0,
      `<g transform="scale(${side} 1)">${
        solidPart('M-8 -12L-5 88Q-2 104 3 92L9 -8Z', STEEL, 3) + line('M-1 0L1 82', WHITE, 3, 0.95)
      }</g>`,
      1,
      side * open,
    );
  const grip = (side: -1 | 1) => {
    const ring = oval(side * 27, -72, 21, 25);
    const arm = `M${side * -2} -6Q${side * 6} -30 ${side * 14} -50`;
    return at(
      0,
      0,
      line(arm, ramp(COPPER).deep, 17) +
        line(arm, COPPER, 12) +
        line(ring, ramp(COPPER).deep, 16) +
        line(ring, COPPER, 11) +
        at(-2, -2, line(ring, '#FFD9C2', 3, 0.85)) +
        (side > 0 ? line('M34 -98Q44 -112 58 -110', COPPER, 8) : ''),
      1,
      side * (open - 9),
    );
  };
  return (
    blade(-1) +
    blade(1) +
    pair(grip) +
    clay(oval(0, -4, 8.5), TONES.gold, { depth: 2 }) +
    line('M-3 -7L3 -1', '#9A4E0C', 2)
  );
}

/** A trimmer for beards; its comb lies at -14,-58. */
export const beardTrimmer = () =>
  at(
    8,
    30,
    solidPart('M-27 -88H27L24 -62H-24Z', STEEL, 3) +
      fill([-22, -14, -6, 2, 10, 18].map((x) => box(x, -98, 5, 15, 2)).join(''), '#8F9BB0') +
      solidPart('M-25 -66H25L30 -18Q34 30 24 92Q20 104 0 104Q-20 104 -24 92Q-34 30 -30 -18Z', NAVY, 9) +
      solidPart('M-17 -46H17Q21 -10 17 22Q0 32 -17 22Q-21 -10 -17 -46Z', '#FFF3E0', 4) +
      clay(oval(0, -22, 9), COPPER, { depth: 2.6 }) +
      fill(oval(0, 6, 3.4), '#7BD389') +
      line('M-15 46H15M-15 58H15M-14 70H14', ramp(NAVY).deep, 4, 0.8) +
      line('M-21 -50Q-26 0 -22 40', WHITE, 5, 0.55),
    1,
    -14,
  );

/** Shampoo in an apothecary's bottle. */
const barberShampoo = () =>
  solidPart('M-6 -112H34Q48 -112 48 -98V-92H36V-96H10V-74H-6Z', TONES.cream, 3) +
  solidPart(box(-22, -82, 44, 24, 6), COPPER, 4) +
  solidPart('M-16 -62H16V-44Q50 -36 50 -4V80Q50 98 32 98H-32Q-50 98 -50 80V-4Q-50 -36 -16 -44Z', SAGE, 10) +
  clay(box(-40, -4, 80, 72, 9), '#FFF6EA', { depth: 3 }) +
  leaf(-3, 50, 42, -34, '#6E8A4C') +
  leaf(3, 50, 42, 34, '#8FB05E') +
  leaf(0, 50, 50, 0, '#7E9C56') +
  line('M-24 57H24', COPPER, 4) +
  line('M-38 -14Q-34 -28 -20 -32', WHITE, 7, 0.75);

/** A dryer with a flat nozzle that blows to the left. Its wind starts at -112, -24. */
const barberDryer = () =>
  solidPart('M18 2H62L54 106Q52 124 38 124Q20 124 20 108Z', NAVY, 7) +
  line('M38 122Q40 152 76 150T124 172', '#2F4E74', 9) +
  solidPart('M-60 -62Q-10 -76 40 -74Q88 -70 88 -28Q88 14 42 18Q-10 22 -60 8Q-70 -26 -60 -62Z', COPPER, 12) +
  // open in front: one looks into the dark
  solidPart('M-108 -50Q-112 -56 -104 -56L-58 -60V8L-104 6Q-112 6 -108 0Z', '#4A4458', 4) +
  fill(oval(-106, -25, 6, 25), '#2B2436') +
  line('M-106 -46V-4', '#FFB36B', 3, 0.9) +
  clay(oval(52, -28, 25, 27), '#FFF3E0', { depth: 4 }) +
  [0, 1, 2].map((i) => line(oval(52, -28, 7 + i * 6, 8 + i * 6), COPPER, 2.4, 0.8)).join('') +
  solidPart(box(34, 34, 15, 28, 7), TONES.gold, 2) +
  line('M-48 -50Q0 -62 30 -62', WHITE, 7, 0.6);

/** Face wash as a pump foam. */
const faceFoam = () =>
  solidPart(
    'M-40 -96Q-46 -96 -44 -104Q-42 -110 -34 -110H14Q24 -110 24 -100V-78H-10V-92H-30Q-36 -92 -40 -96Z',
    '#FFF6EA',
    3,
  ) +
  solidPart(box(-26, -80, 52, 24, 7), NAVY, 4) +
  solidPart(
    'M-38 -58H38Q42 -58 42 -52V76Q42 90 28 90H-28Q-42 90 -42 76V-52Q-42 -58 -38 -58Z',
    '#D5EAF2',
    8,
    fill('M-60 4Q-30 -8 0 6T60 4V110H-60Z', '#8CC6DD'),
  ) +
  [
    [-18, 30, 15],
    [8, 22, 19],
    [20, 44, 12],
    [-6, 50, 13],
  ]
    .map(([x, y, r]) => clay(oval(x, y, r), '#FFFFFF', { depth: 3 }))
    .join('') +
  line('M-31 -44V-12', WHITE, 7, 0.8);

/** A tuft of his hair, rooted at 0,0: it flutters in the dryer's wind and falls from the scissors. */
const tuft = (n: number) =>
  at(
    0,
    0,
    lock(
      n === 1
        ? ['1,-10 -11,16 -10,46 -13,78', '1,-10 13,18 9,52 -13,78']
        : ['0,-8 -11,14 -3,42 -4,68', '0,-8 12,14 12,42 -4,68'],
      ESPRESSO,
      { count: 5, shine: [0.3, 0.55], gloss: 0.8, depth: 4, seed: n + 4 },
    ),
    HEAD_SCALE,
  );

/** Foam that hides his short hair, in the order in which the shampoo visits it. */
const FOAMS = [
  '92,112,19 100,90,21 86,66,23 74,90,18 66,112,15',
  '70,38,24 48,12,24 84,56,18 44,46,22 58,76,18 40,104,16',
  '0,-8,26 -24,4,24 24,2,24 0,26,26 -10,56,22 16,58,22 0,84,20 14,104,16 -14,104,16 34,80,20 -34,80,20',
  '-70,38,24 -48,12,24 -84,56,18 -44,46,22 -58,76,18 -40,104,16',
  '-92,112,19 -100,90,21 -86,66,23 -74,90,18 -66,112,15',
];

/** Two cool gel pads with little moons, as far apart as the eyes and right under the closed lashes. */
function moonPatches(): string {
  const patch = curve(points('-48,-14! -26,-3 6,0 48,-13! 47,8 26,25 -12,27 -42,12'));
  return pair((side) =>
    at(
      side * 67,
      37,
      `<g transform="scale(${side} 1)">${clay(patch, '#8FB8E0', { depth: 6 })}</g>` +
        fill('M4 3A9 9 0 1 0 10 18A11 11 0 0 1 4 3Z', '#FFF3C4') +
        line('M-32 2Q-20 7 -10 8', WHITE, 4, 0.8),
    ),
  );
}

/** The packet of a mask that turns its wearer into a bear. */
const bearPacket = () =>
  solidPart('M-66 -90L66 -90L62 -83L66 -76V80L62 86L66 92H-66L-62 86L-66 80V-76L-62 -83Z', '#F6D9A8', 7) +
  line('M-58 -74H58M-58 78H58', WHITE, 3, 0.85, 'stroke-dasharray="7 7"') +
  pair((side) => clay(oval(side * 28, -34, 15), '#B9764A', { depth: 3 }) + fill(oval(side * 28, -32, 8), '#F2C7A2')) +
  clay(oval(0, 0, 42, 38), '#C98857', { depth: 6 }) +
  clay(oval(0, 14, 19, 14), '#FFE9D2', { depth: 2 }) +
  fill(oval(0, 8, 6, 4.4), '#4A2A2C') +
  pair((side) => fill(oval(side * 16, -6, 3.6), '#4A2A2C')) +
  line('M0 12V18M-6 21Q0 25 6 21', '#4A2A2C', 2.4) +
  bloom(40, 58, 9, '#FFFFFF');

/** A small trimmer for brows; its edge lies at -26,-42. */
const browTrimmer = () =>
  at(
    -26,
    -42,
    solidPart('M-8 -6Q-8 -13 0 -13H8V48H-8Z', STEEL, 2.4) +
      fill([-3, 6, 15, 24, 33].map((y) => box(-12, y, 6, 4, 1.5)).join(''), '#8F9BB0') +
      solidPart(
        poly([
          [-12, 42, 5],
          [12, 42, 5],
          [15, 150, 14],
          [-15, 150, 14],
        ]),
        SAGE,
        5,
      ) +
      clay(oval(0, 72, 6), COPPER, { depth: 2 }) +
      line('M-6 92V126', WHITE, 4, 0.6),
    1,
    -30,
  );

/** Tinted cream in his skin's colour; the pump is a picture of its own. */
const tintedCream = () =>
  solidPart(box(-23, -54, 46, 32, 6), '#4A4458', 4) +
  solidPart(box(-38, -28, 76, 116, 12), '#DFA678', 8, fill('M-60 -40H60V2H-60Z', '#FFF3E0')) +
  line('M-24 -12H24', COPPER, 4) +
  soft(box(-30, 10, 12, 62, 6), WHITE, 0.5, 2);
/** A dab of it. */
const creamDab = () =>
  clay(
    curve([
      [-17, -3],
      [-8, -12],
      [8, -11],
      [18, -1],
      [12, 11],
      [-6, 12],
    ]),
    '#EDBE94',
    { depth: 4 },
  ) + fill(oval(-5, -4, 4, 2.5), WHITE, 0.7);

/** A sheet mask that turns him into a bear; it ends under his fringe. */
function bearMask(): string {
  const skin = headShape(who);
  const holes = ([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 1, 24, 15)).join('') + oval(0, 211, 25, 9);
  const sheet = 'M-110 112Q-60 88 0 88Q60 88 110 112V300H-110Z';
  const ear = (side: number) =>
    soft(oval(side * 60 + 3, 96, 27), '#5A2C30', 0.3, 4) +
    clay(oval(side * 60, 90, 26), '#D39A64', { depth: 6 }) +
    clay(oval(side * 59, 93, 15), '#F8D5B0', { depth: 3 });
  const print =
    soft(oval(0, 197, 46, 37), '#FFEBD6', 0.95, 2) +
    clay(oval(0, 180, 17, 11), '#5A3430', { depth: 3 }) +
    fill(oval(-5, 176, 4, 2.4), '#FFFFFF', 0.7) +
    pair((side) => soft(oval(side * 60, 186, 12, 8), '#F08A78', 0.6, 3)) +
    line('M-14 106Q0 100 14 106M-9 116Q0 112 9 116', '#A9693F', 3.4, 0.7);
  const mask =
    fill(`${sheet}${holes}`, '#DBA570', 0.97, 'fill-rule="evenodd"') +
    print +
    glow(-44, 124, 40, '#FFE3BE', 0.5, 20) +
    line(holes, '#FFF3E0', 4) +
    clip(sheet, line(skin, '#A9693F', 5, 0.45)) +
    line('M-110 112Q-60 88 0 88Q60 88 110 112', '#F3CFA2', 5);
  return inCloseUp(pair(ear) + clip(skin, mask));
}

const around = tool(5);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('cuthair', 190, 260, () => barberScissors()),
  around('cuthairShut', 190, 260, () => barberScissors(3)),
  around('hairshampoo', 140, 250, barberShampoo),
  ...FOAMS.map((balls, i) => around(`hairbubble${i + 1}`, 340, 660, () => hairFoam(balls, i), DENSITY.softTool)),
  ...[1, 2].map((n) => around(`strand${n}`, 70, 290, () => tuft(n))),
  around('dryer', 420, 370, () => fromTheEdge(barberDryer())),
  around('blinder', 280, 170, moonPatches),
  around('shaver', 140, 300, beardTrimmer),
  around('facial', 130, 240, faceFoam),
  around('facialb', 160, 210, bearPacket),
  around('facialperson', 340, 600, bearMask, DENSITY.softTool),
  around('foundation', 110, 200, tintedCream),
  around('dab', 60, 50, creamDab),
  around('eyebrowk', 200, 290, browTrimmer),
];
