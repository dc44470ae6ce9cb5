import { at, blur, clip, curve, DENSITY, fill, heart, lin, line, oval, type Picture, pair, soft, WHITE } from '../kit';
import { WASHED } from '../person/hair';
import { EYE } from '../person/measures';
import { joints, points } from '../person/points';
import { lock } from '../person/strands';
import {
  cleanser,
  dryer,
  eyePatches,
  foam,
  foamOver,
  foundation,
  foundationDab,
  foundationPump,
  hairLotion,
  lotionDrop,
  maskPacket,
  needle,
  noseStrip,
  shampoo,
  shower,
  sponge,
  swab,
  water,
  waterStreak,
  wind,
} from '../ui/careTools';
import {
  blushBrush,
  browPencil,
  browRazor,
  concealer,
  linerPen,
  mascara,
  scissors,
  shadowBrush,
} from '../ui/makeupTools';
import { tool } from '../ui/pictures';
import { HAIR_FOAM, HEAD_SCALE } from './careLayout';
import { fromTheEdge, inCloseUp } from './closeUp';

/** The sheet mask on the face: a kitten's. It ends under the towel and inside the hair at her temples. */
function sheetMask(): string {
  const sheet = curve(
    points(
      '0,97 30,98 50,106 66,123 76,148 77,174 69,201 50,224 22,236 0,238 -22,236 -50,224 -69,201 -77,174 -76,148 -66,123 -50,106 -30,98',
    ),
  );
  const eyes = pair((side) => oval(side * (EYE.x + 1), EYE.y + 7, 27, 20));
  const holes = eyes + oval(0, 210, 20, 9);
  const whole = `${sheet}${holes}`;
  const evenOdd = 'fill-rule="evenodd"';
  const whiskers = pair((side) =>
    line(`M${side * 46} 190L${side * 66} 186M${side * 46} 197L${side * 65} 199`, '#8E9AC0', 2.4),
  );
  const mask =
    blur(line(sheet, '#B4513F', 7), 2.5, 0.3) +
    fill(whole, lin(['#FFFFFF', '#F7FFFC', '#DDF3F0']), 0.97, evenOdd) +
    clip(
      sheet,
      line(sheet, '#A8DAD2', 7, 0.7) +
        line(holes, '#A8DAD2', 4, 0.9) +
        pair((side) => soft(oval(side * 56, 184, 13, 8), '#FF9DB2', 0.75, 4)) +
        line('M-60 118Q-40 106 -22 108M24 106Q44 108 58 122', WHITE, 5, 0.95),
    ) +
    whiskers +
    fill('M-8 176Q0 172 8 176Q7 184 0 187Q-7 184 -8 176Z', '#FF8FA6') +
    fill(oval(-2.6, 177.5, 2.2, 1.4), WHITE, 0.9) +
    line('M0 187V191M-9 192Q-4 197 0 191Q4 197 9 192', '#8E9AC0', 2.2) +
    fill(heart(0, 116, 8), '#FFB3C4') +
    [
      [-62, 152],
      [60, 138],
      [30, 228],
    ]
      .map(([x, y]) => fill(oval(x, y, 2.6, 3.6), '#A9DFFF', 0.9) + fill(oval(x - 0.8, y - 1.2, 0.9), WHITE))
      .join('');
  return inCloseUp(mask);
}

/** Foam on her hair. Together the five clouds hide all of the hair and the bun, so that nobody sees it change. */
export const FOAMS = [
  '94,176,20 106,196,22 96,220,22 112,238,23 98,262,24 112,288,20 92,302,18',
  '62,62,22 84,72,24 98,96,24 86,118,18 104,124,22 96,150,22 108,160,18',
  '-54,82,15 54,82,15 -28,88,16 28,88,16 0,86,18 -44,46,23 48,44,23 -20,62,20 20,64,21 0,40,26 -34,12,25 38,10,26 4,4,28 -20,-26,26 36,-24,25 10,-44,24',
  '-62,62,22 -86,70,24 -98,98,25 -84,116,18 -106,128,21 -95,152,23 -108,164,18',
  '-95,178,21 -108,198,21 -95,222,23 -112,240,22 -97,264,24 -112,286,20 -90,304,18',
];
export const hairFoam = (balls: string, i: number) => {
  const [left, top] = HAIR_FOAM[i];
  return foamOver(
    joints(balls).map(([x, y, r]) => [(x - left) * HEAD_SCALE, (y - top) * HEAD_SCALE, r * HEAD_SCALE] as const),
    i + 1,
  );
};

/** A long strand of washed hair that hangs from 0,0. It flies in the dryer's wind and falls from the scissors. */
export const looseStrand = (n: number, colour = WASHED) =>
  at(
    0,
    0,
    lock(
      n === 1
        ? ['0,-8 -12,40 -8,92 -20,150', '0,-8 14,44 12,104 -20,150']
        : ['0,-6 -10,34 0,84 -8,128', '0,-6 10,36 14,84 -8,128'],
      colour,
      { count: 5, shine: [0.3, 0.55], gloss: 1, depth: 4, seed: n + 4 },
    ),
    HEAD_SCALE,
  );

const around = tool();

/** Named like the nodes that show them; what a tool carries or leaves behind has a picture of its own. */
export const toolPictures: Picture[] = [
  around('hairlotion', 140, 250, hairLotion),
  around('hairlotion1', 60, 70, lotionDrop),
  around('hairshampoo', 140, 250, shampoo),
  ...FOAMS.map((own, i) => around(`hairbubble${i + 1}`, 340, 360, () => hairFoam(own, i), DENSITY.softTool)),
  ...[1, 2].map((n) => around(`strand${n}`, 120, 540, () => looseStrand(n))),
  around('shower', 620, 240, shower),
  around('water', 620, 420, water, DENSITY.softTool),
  around('streak', 80, 20, waterStreak, DENSITY.softTool),
  around('dryer', 420, 370, () => fromTheEdge(dryer())),
  around('wind', 420, 110, wind, DENSITY.softTool),
  around('blinder', 280, 120, eyePatches),
  around('facial', 130, 210, cleanser),
  ...[1, 2, 3].map((n) => around(`facial${n}`, 200, 170, () => foam(n + 5, 62), DENSITY.softTool)),
  around('cleanhelt', 100, 110, () => at(0, 26, noseStrip(false))),
  around('cleanhelt1', 100, 110, () => at(0, 26, noseStrip(true))),
  around('needle', 130, 190, needle),
  around('swab', 170, 190, swab),
  around('facialb', 160, 210, maskPacket),
  around('facialperson', 340, 560, sheetMask, DENSITY.softTool),
  around('foundation', 110, 200, foundation),
  around('cover', 110, 80, foundationPump),
  around('dab', 60, 50, foundationDab),
  around('sponge', 110, 180, () => at(0, 26, sponge())),
  around('concealer', 160, 310, concealer),
  around('eyebrowk', 200, 270, browRazor),
  around('browPencil', 240, 270, browPencil),
  around('shadowBrush', 260, 260, shadowBrush),
  around('linerPen', 240, 270, linerPen),
  around('mascara', 260, 130, mascara),
  around('blushBrush', 200, 360, blushBrush),
  around('scissors', 240, 260, () => scissors()),
  around('scissorsShut', 240, 260, () => scissors(4)),
];
