import { at, type Box, clip, DENSITY, dots, fill, line, oval, type Picture } from '../kit';
import { headShape } from '../person/face';
import { EYE } from '../person/measures';
import {
  cleanser,
  dryer,
  eyePatches,
  foam,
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

/** How much larger the make-up view shows the head than it is drawn; what lies on the face is made for it. */
export const HEAD_SCALE = 1.68;

/** The sheet mask on the face. 0,0 lies a little above the tip of the nose, like the head's own middle. */
function sheetMask(): string {
  const middle = 186;
  const skin = headShape();
  const holes = [...([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 2, 25, 17)), oval(0, 210, 21, 9)];
  const sheet = `${skin}${holes.join('')}`;
  const creases = 'M-78 96Q-50 88 -30 92M78 96Q50 88 30 92M0 34V58M-62 196L-40 186M62 196L40 186';
  const mask =
    fill(sheet, '#FFFFFF', 0.95, 'fill-rule="evenodd"') +
    clip(
      skin,
      dots(sheet, '#D5F1EA', 15, 1.5, 0.9).replace('<path', '<path fill-rule="evenodd"') +
        line(holes.join(''), '#BFE3DA', 3) +
        line(creases, '#CDE8E2', 2.5, 0.9) +
        line(skin, '#BFE3DA', 6, 0.8),
    ) +
    line('M-10 172Q0 192 10 172', '#CDE8E2', 2.5);
  return at(0, -middle * HEAD_SCALE, mask, HEAD_SCALE);
}

const around = (
  name: string,
  w: number,
  h: number,
  draw: () => string,
  density: number = DENSITY.careTool,
): Picture => {
  const view: Box = [-w / 2, -h / 2, w, h];
  return { name: `s1_tool_${name}`, view, draw, density };
};

/** Named like the nodes that show them; what a tool carries or leaves behind has a picture of its own. */
export const toolPictures: Picture[] = [
  around('hairlotion', 140, 250, hairLotion),
  around('hairlotion1', 60, 70, lotionDrop),
  around('hairshampoo', 140, 250, shampoo),
  ...[1, 2, 3, 4, 5].map((n) => around(`hairbubble${n}`, 310, 270, () => foam(n, 104), DENSITY.softTool)),
  around('shower', 620, 240, shower),
  around('water', 620, 420, water, DENSITY.softTool),
  around('dryer', 300, 370, dryer),
  around('wind', 420, 110, wind, DENSITY.softTool),
  around('blinder', 280, 120, eyePatches),
  around('facial', 130, 210, cleanser),
  ...[1, 2, 3].map((n) => around(`facial${n}`, 200, 170, () => foam(n + 5, 62), DENSITY.softTool)),
  around('cleanhelt0', 150, 70, () => noseStrip(false)),
  around('cleanhelt1', 150, 70, () => noseStrip(true)),
  around('needle', 130, 190, needle),
  around('swab', 170, 190, swab),
  around('facialb', 160, 210, maskPacket),
  around('facialperson', 340, 560, sheetMask, DENSITY.softTool),
  around('foundation', 110, 200, foundation),
  around('cover', 110, 80, foundationPump),
  around('dab', 60, 50, foundationDab),
  around('sponge', 110, 140, sponge),
  around('concealer', 160, 310, concealer),
  around('eyebrowk', 200, 270, browRazor),
  around('task32', 240, 270, browPencil),
  around('task34', 260, 260, shadowBrush),
  around('task35', 240, 270, linerPen),
  around('task36', 260, 130, mascara),
  around('task37', 200, 360, blushBrush),
  around('task39', 240, 260, scissors),
];
