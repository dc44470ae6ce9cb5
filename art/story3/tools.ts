/** What cares for her, named like the nodes that show it. The sea has sent its own things. */

import { PAD_HEIGHT } from '../chapter/careLayout';
import { inCloseUp } from '../chapter/closeUp';
import { looseStrand } from '../chapter/tools';
import {
  at,
  box,
  brush,
  clay,
  clip,
  curve,
  DENSITY,
  dots,
  fill,
  glow,
  line,
  oval,
  type Picture,
  pair,
  soft,
  TONES,
  WHITE,
} from '../kit';
import { dyesOf } from '../person/dyes';
import { headShape } from '../person/face';
import { EYE } from '../person/measures';
import { points } from '../person/points';
import { solidPart } from '../ui/careTools';
import { tool } from '../ui/pictures';
import { who } from './face';
import { WET } from './hair';
import { seal } from './seal';

const shine = (x: number, y: number, length: number) =>
  line(`M${x} ${y}v${length}`, WHITE, 6, 0.75) + line(`M${x} ${y + length + 13}v3`, WHITE, 6, 0.75);

/** A seal that is a bottle; the pump balances on its nose. */
const shampoo = () =>
  solidPart(
    'M-42 -104Q-48 -104 -46 -111Q-44 -118 -34 -118H10Q18 -118 18 -110V-98H-30Q-36 -98 -38 -92Z',
    TONES.cream,
    3,
  ) +
  solidPart(box(-7, -100, 14, 26, 3), TONES.cream, 2) +
  solidPart(box(-20, -80, 40, 20, 7), TONES.coral, 4) +
  at(0, 14, seal(), 1.18);

/** A cotton pad with remover, round as a moon. */
export const pad = () =>
  clay(oval(0, 0, 52, 50), '#FFFDFB', {
    depth: 9,
    line: 0.35,
    inside: dots('M-60 -60H60V60H-60Z', '#E9DCE6', 14, 1.6, 0.8) + line(oval(0, 0, 43, 41), '#CFE9F4', 3, 0.9),
  }) + clay(curve(points('-18,-6 -9,-14 0,-8 9,-14 18,-6 10,6 0,14 -10,6')), '#BFE6F2', { depth: 2.4 });
/** What the pad takes from her face: all that the video said. */
export const padColours = () =>
  clip(
    oval(0, 0, 50, 48),
    soft(curve(points('-46,-14 -20,-36 12,-30 6,-10 -24,2')), '#5FA8DC', 0.85, 3) +
      soft(curve(points('0,4 34,-20 46,4 22,22')), '#FF5E86', 0.8, 3) +
      soft(curve(points('-34,18 -8,8 12,24 -10,38')), '#4A3A5C', 0.8, 2.6) +
      points('-20,-20 2,-26 24,0 -4,22 34,8 -28,6')
        .map(([x, y], i) => fill(oval(x, y, 2), ['#FFE07A', '#FFFFFF'][i % 2]))
        .join(''),
  );

/** A starfish that washes faces. */
function starfish(): string {
  const shape = curve(
    Array.from({ length: 10 }, (_, i) => {
      const [angle, r] = [Math.PI * (i / 5 - 0.5), i % 2 ? 30 : 70];
      return [Math.cos(angle) * r, Math.sin(angle) * r] as const;
    }),
  );
  const face = pair((s) => fill(oval(s * 12, -4, 4, 5), '#5A3A4C') + glow(s * 21, 6, 8, '#FF5E70', 0.7));
  return (
    solidPart(
      shape,
      '#FF9C7E',
      9,
      points('0,-44 0,-28 40,-12 26,-8 -40,-12 -26,-8 24,34 15,22 -24,34 -15,22')
        .map(([x, y]) => fill(oval(x, y, 4), '#FFE0CC', 0.9))
        .join(''),
    ) +
    face +
    line('M-6 7Q0 13 6 7', '#5A3A4C', 3)
  );
}

/** A fine needle; its point lies at -38, -110. */
const needle = () =>
  at(
    -38,
    -110,
    line('M0 5V72', '#8F86A6', 7) +
      line('M0 5V72', '#F6F3FB', 3) +
      line(oval(0, 6, 5, 7), '#8F86A6', 4) +
      solidPart(box(-10, 66, 20, 106, 10), '#7EC4DC', 4) +
      line('M-10 86H10M-10 96H10M-10 106H10', '#3F88A6', 3, 0.6) +
      at(0, 178, clay(oval(0, 0, 13), '#FFFDF8', { depth: 4, line: 0.4 })),
    1,
    -20,
  );
/** A cotton swab; its head lies at -28, -68. */
const swab = () =>
  at(
    -28,
    -68,
    line('M0 12V140', '#E3AE9C', 9) +
      line('M0 12V140', '#FFF6EC', 6) +
      solidPart('M0 -14Q12 -12 10 8Q9 22 0 23Q-9 22 -10 8Q-12 -12 0 -14Z', '#FFFDFB', 4) +
      solidPart(oval(0, 142, 9, 15), '#FFFDFB', 4),
    1,
    -32,
  );

/** The company that a face needs: whiskers, a nose, two spots. */
const sealFace = () =>
  clay(oval(0, 190, 25, 14), '#FFFFFF', { depth: 4, dark: 0.3 }) +
  clay(curve(points('-9,180 0,177 9,180 5,188 0,191 -5,188')), '#4A3A54', { depth: 2.6 }) +
  pair((s) =>
    line(`M${s * 26} 186q${s * 16} -5 ${s * 32} -5M${s * 27} 192q${s * 16} 0 ${s * 30} 4`, '#7FA9BE', 2.2, 0.9),
  );

/** Everything below the edge of the cap. */
const UNDER_CAP = 'M-110 118Q-70 100 -44 92Q0 82 44 92Q70 100 110 118V260H-110Z';

/** The sheet mask on her face. */
function sheetMask(): string {
  const skin = headShape(who);
  const holes = [...([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 1, 28, 19)), oval(0, 213, 20, 7.5)];
  const sheet = `${skin}${holes.join('')}`;
  const fur =
    soft(curve(points('-84,60 84,60 84,112 40,114 0,100 -40,114 -84,112')), '#8FBBD0', 0.75, 6) +
    pair((s) => glow(s * 60, 192, 17, '#FF9DB0', 0.6));
  return inCloseUp(
    clip(
      UNDER_CAP,
      fill(sheet, '#EAF6FB', 0.97, 'fill-rule="evenodd"') +
        clip(skin, fur + line(holes.join(''), '#9CC7DA', 3.4) + line(skin, '#9CC7DA', 7, 0.8)),
    ) + sealFace(),
  );
}
const maskPacket = () => {
  const packet = 'M-66 -90L66 -90L62 -83L66 -76V80L62 86L66 92H-66L-62 86L-66 80V-76L-62 -83Z';
  return (
    solidPart(packet, '#7EC4DC', 7, fill('M-80 40Q-30 16 10 42T80 30V100H-80Z', '#D8F1F8')) +
    line('M-58 -72H58M-58 76H58', WHITE, 3, 0.75, 'stroke-dasharray="7 7"') +
    at(0, 6, seal({ flippers: false }), 0.8)
  );
};

/** A shell full of foundation; the pump is a picture of its own. */
const foundation = () =>
  solidPart(box(-24, -52, 48, 32, 6), TONES.gold, 4) +
  solidPart(
    curve(points('-22,-26! 22,-26! 46,0 52,34 40,66 20,82 0,86 -20,82 -40,66 -52,34 -46,0')),
    '#FFE0D2',
    8,
    line('M-14 -30Q-34 20 -30 78M0 -30V90M14 -30Q34 20 30 78', '#E9A796', 4, 0.6) +
      fill('M-60 50Q-20 40 10 52T60 48V100H-60Z', '#F8C4B8', 0.5),
  ) +
  shine(-34, 8, 18);

/** A broad brush for the dye. The colours lie on its hairs. */
const dyeBrush = () =>
  at(
    -40,
    -72,
    solidPart(
      'M-26 0Q0 -8 26 0L22 44H-22Z',
      '#FFF3E6',
      4,
      line('M-15 2V42M-5 0V42M5 0V42M15 2V42', '#E3BFA6', 2, 0.7),
    ) +
      solidPart(box(-24, 40, 48, 20, 6), TONES.gold, 4) +
      solidPart('M-17 58H17L9 96V158Q9 168 0 168Q-9 168 -9 158V96Z', TONES.coral, 5) +
      line('M-3 100V140', WHITE, 3.5, 0.7),
    1,
    -28,
  );
const dyeOnBrush = (colour: string) =>
  at(
    -40,
    -72,
    clay(curve(points('-29,2 -20,-12 -4,-9 8,-15 24,-9 29,4 25,27 15,21 6,31 -6,22 -16,30 -25,20')), colour, {
      depth: 5,
    }) + brush(points('-18,-2 -4,-3 10,-6'), 3.4, '#FFFFFF', 0.75),
    1,
    -28,
  );

const around = tool(3);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('hairshampoo', 200, 260, shampoo),
  ...[1, 2].map((n) => around(`strand${n}`, 120, 540, () => looseStrand(n, WET))),
  around('biore', 120, 330, () => at(0, -PAD_HEIGHT, pad())),
  around('biore2', 120, 330, () => at(0, -PAD_HEIGHT, padColours())),
  around('facial', 170, 170, starfish),
  around('needle', 180, 280, needle),
  around('swab', 200, 200, swab),
  around('facialb', 160, 210, maskPacket),
  around('facialperson', 340, 560, sheetMask, DENSITY.softTool),
  around('foundation', 120, 200, foundation),
  around('task49', 240, 280, dyeBrush),
  // the panel's six dyes; the first of the list is the colour after the cut
  ...dyesOf(3).map((colour, i) => around(`color${i + 1}`, 160, 240, () => dyeOnBrush(colour))),
];
