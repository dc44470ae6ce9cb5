/** The tools of the florist's care. Each is drawn round the point that the game moves; the numbers of `leaning` say where
 *  its working end lies from there, so that it meets tooth, mole or brow. */

import { HEAD_SCALE } from '../chapter/careLayout';
import { inCloseUp } from '../chapter/closeUp';
import {
  at,
  blur,
  box,
  brush,
  clay,
  clip,
  curve,
  DENSITY,
  dots,
  fill,
  glint,
  glow,
  heart,
  line,
  oval,
  type Picture,
  pair,
  rad,
  soft,
  TONES,
  WHITE,
} from '../kit';
import { dyesOf } from '../person/dyes';
import { headShape } from '../person/face';
import { EYE } from '../person/measures';
import { points } from '../person/points';
import { lock } from '../person/strands';
import { blade, flower } from '../room/flowers';
import * as care from '../ui/careTools';
import { ferrule, handle, leaning } from '../ui/makeupTools';
import { tool } from '../ui/pictures';
import { who } from './face';
import { CAP_EDGE } from './hair';

const { solidPart } = care;

// ---- hair ----

/** A swathe of new hair on a clip. */
const extension = () =>
  lock(['-34,-96 -52,-40 -22,10 -48,66 -18,122', '34,-96 44,-38 62,14 30,70 -18,122'], '#8A5F4A', {
    count: 10,
    shine: [0.26, 0.5],
    gloss: 1,
    depth: 9,
  }) +
  solidPart(
    'M-42 -112H42Q48 -112 48 -104V-92Q48 -84 40 -84H-40Q-48 -84 -48 -92V-104Q-48 -112 -42 -112Z',
    TONES.coral,
    5,
  ) +
  line('M-34 -102H10', WHITE, 4, 0.7) +
  flower('peony', 34, -98, 17, '#FFC3D4');

/** Dye in a bottle with a comb for a mouth; the colour inside has pictures of its own. */
const dyeBottle = () =>
  leaning(
    [-34, -92],
    fill([-16, -8, 0, 8, 16].map((x) => box(x - 2.4, 0, 4.8, 26, 2.2)).join(''), '#FFF6EC') +
      line([-16, -8, 0, 8, 16].map((x) => box(x - 2.4, 0, 4.8, 26, 2.2)).join(''), TONES.cream.ink, 1, 0.7) +
      solidPart('M-24 22H24L17 44H-17Z', TONES.cream, 3) +
      ferrule(42, 12, 40) +
      solidPart(DYE_GLASS, '#FFFDFB', 7) +
      line('M-24 66V130', WHITE, 5, 0.9),
  );
const DYE_GLASS = 'M-20 52H20Q36 56 36 74V140Q36 154 22 154H-22Q-36 154 -36 140V74Q-36 56 -20 52Z';
const dye = (colour: string) =>
  leaning(
    [-34, -92],
    clip(
      DYE_GLASS,
      clay('M-30 82Q-14 74 0 82T30 82V140Q30 148 20 148H-20Q-30 148 -30 140Z', colour, { depth: 6 }) +
        line('M-22 92V126', WHITE, 5, 0.6),
    ) + fill(heart(0, 116, 12), '#FFF6EC', 0.9),
  );

// ---- breath and teeth ----

/** What garlic for breakfast does. It leaves her mouth to the right. */
function badBreath(): string {
  const puffs = [
    [30, -8, 22],
    [62, -26, 30],
    [100, -18, 34],
    [84, 12, 28],
    [54, 10, 22],
    [130, -42, 22],
  ] as const;
  const cloud = puffs.map(([x, y, r]) => oval(x, y, r)).join('');
  const garlic = (x: number, y: number, size: number, turn: number) =>
    at(
      x,
      y,
      clay('M0 -20C3 -8 16 -6 16 7Q15 17 0 17Q-15 17 -16 7C-16 -6 -3 -8 0 -20Z', '#FFF8EE', {
        depth: 4,
        inside: line('M-2 -12Q-9 2 -5 16M2 -12Q9 2 5 16', '#D9B7C6', 1.8),
      }),
      size,
      turn,
    );
  return (
    soft(cloud, '#6E8A3E', 0.4, 6) +
    puffs
      .map(([x, y, r]) => fill(oval(x, y, r), rad(['#E6F0A8', '#C3D676', '#9DB652'], 0.36, 0.3, 0.75), 0.92))
      .join('') +
    line('M20 22q8 8 16 0t16 0t16 0M96 34q8 8 16 0t16 0', '#8AA548', 4, 0.8) +
    garlic(70, -14, 0.95, -14) +
    garlic(110, -8, 0.7, 16)
  );
}
const spray = (isOpen: boolean) =>
  leaning(
    [-16, -34],
    (isOpen
      ? solidPart('M-13 0H13V30H-13Z', TONES.cream, 3) + fill(oval(0, 6, 3.6), TONES.mint.ink)
      : solidPart('M-18 -10Q-18 -20 0 -20Q18 -20 18 -10V32H-18Z', TONES.mint, 5) + line('M-9 -8V22', WHITE, 4, 0.7)) +
      ferrule(28, 10, 38) +
      solidPart(box(-23, 36, 46, 104, 13), '#E6FBF4', 7, fill('M-30 66Q-8 56 8 66T30 66V150H-30Z', '#8FE3C8')) +
      blade(-2, 118, 30, -28, '#4DBE83', 0.5) +
      blade(2, 118, 30, 28, '#6CC79A', 0.5) +
      line('M-14 52V84', WHITE, 5, 0.8),
  );
/** Cool mint; it flies to the upper left. */
const mintMist = () =>
  blur(fill('M0 0L-96 -46Q-112 -76 -84 -96Z', '#BFF7E6', 0.75), 9) +
  [
    [-40, -28, 5],
    [-62, -52, 7],
    [-84, -52, 5],
    [-70, -80, 8],
    [-98, -74, 6],
  ]
    .map(([x, y, r]) => fill(oval(x, y, r), '#E9FFF8', 0.95) + line(oval(x, y, r), '#7FDCC2', 1.6, 0.8))
    .join('') +
  blade(-52, -70, 18, 120, '#4DBE83', 0.55) +
  blade(-90, -36, 15, 40, '#6CC79A', 0.55);

/** The dentist's tool: a drop of filling on a fine tip. */
const filler = () =>
  leaning(
    [-40, -72],
    line('M0 4V40', '#8F86A6', 6) +
      line('M0 4V40', '#F6F3FB', 2.6) +
      clay(oval(0, 2, 6, 7), '#FFFDF6', { depth: 2.4 }) +
      ferrule(36, 10, 15) +
      handle(44, 116, 'sky', 24) +
      line('M-12 78H12M-12 88H12M-12 98H12', TONES.sky.deep, 3, 0.6),
  );
/** Water and light on the tooth. */
const polish = () =>
  glow(0, 0, 40, '#DDF6FF', 0.9) +
  [0, 72, 144, 216, 288]
    .map((turn) => at(0, 0, line('M0 -20V-34', '#8FD8FF', 4.5) + fill(oval(0, -42, 3.4, 4.6), '#8FD8FF'), 1, turn))
    .join('') +
  glint(0, 0, 1.5);

/** A frame that keeps her lips apart; before the braces her teeth are white, but not yet in line. */
function mouthFrame(colour: string): string {
  const hole = curve(points('-46,-2 -34,-20 0,-26 34,-20 46,-2 34,20 0,27 -34,20'));
  const rim = curve(points('-62,-3 -42,-32 0,-38 42,-32 62,-3 42,32 0,39 -42,32'));
  const tooth = (x: number, y: number, w: number, h: number, lean: number) =>
    at(x, y, clay(box(-w / 2, -h / 2, w, h, 4), colour, { depth: 3, dark: 0.4 }), 1, lean);
  const upper = [-34, -20.5, -7, 7, 20.5, 34].map((x, i) =>
    tooth(x, -10, 13, 23 - Math.abs(x) * 0.16, [0, 9, 0, 0, -8, 0][i]),
  );
  const lower = [-28, -16.5, -5.5, 5.5, 16.5, 28].map((x, i) => tooth(x, 13, 10.6, 17, [0, -6, 0, 6, 0, 0][i]));
  return (
    soft(rim, '#7A3F5E', 0.35, 4) +
    fill(hole, '#8E2A48') +
    clip(hole, fill(oval(0, 26, 30, 12), '#E9808C') + lower.join('') + upper.join('')) +
    fill(`${rim}${hole}`, '#CFF3FF', 0.78, 'fill-rule="evenodd"') +
    line(rim, '#6FC4E6', 3) +
    line(hole, '#6FC4E6', 2.4, 0.8) +
    line('M-48 -18Q-34 -30 -10 -32', WHITE, 5, 0.95)
  );
}
const lamp = (isOn: boolean) =>
  leaning(
    [-44, -52],
    (isOn ? glow(0, 0, 46, '#7FC8FF', 0.95) : '') +
      solidPart('M-22 2Q0 -8 22 2L17 26H-17Z', isOn ? '#BFE9FF' : '#E8E2F2', 4) +
      (isOn ? fill(oval(0, 8, 13, 5), WHITE, 0.95) : '') +
      ferrule(24, 10, 32) +
      handle(32, 108, 'lavender', 32) +
      fill(oval(0, 62, 6.5), isOn ? '#6FE2D2' : '#FFF1E4') +
      line(oval(0, 62, 6.5), TONES.lavender.ink, 1.6, 0.6),
  );
/** Cold light on the teeth. */
const blueLight = () =>
  blur(fill('M-56 0A56 32 0 1 0 56 0A56 32 0 1 0 -56 0Z', '#7FC8FF', 0.85), 9) +
  glint(-24, -6, 1.1) +
  glint(22, 4, 0.8) +
  glint(2, -14, 0.7);

const wire = () =>
  brush(points('-40,-9 -20,-5.5 0,-4.5 20,-5.5 40,-9'), 3, '#8F86A6', 1, { w0: 1, w1: 1, count: 16 }) +
  [-34, -20.5, -7, 7, 20.5, 34]
    .map((x, i) =>
      at(
        x,
        -4.6 - Math.abs(x) * 0.1,
        clay(box(-4.6, -4.6, 9.2, 9.2, 2.6), '#E4E0F0', { depth: 2 }) +
          fill(heart(0, 0.4, 3.2), ['#FF7FA6', '#6FC77E', '#FFC53D'][i % 3]),
      ),
    )
    .join('');
/** The braces before they are put on: on a card with a clover leaf of wax. */
const braces = () =>
  solidPart(box(-56, -36, 112, 84, 14), '#FFF6EC', 6) +
  line(box(-50, -30, 100, 72, 10), '#F3C6D2', 2, 1, 'stroke-dasharray="6 5"') +
  at(0, 8, wire(), 1.1) +
  at(0, 28, [-14, 0, 14].map((x) => fill(heart(x, 0, 5), '#FF9FB6')).join(''));

// ---- eyes and skin ----

/** Cucumber from the shop's own window box, cold from the fridge. */
function cucumber(): string {
  const slice = (side: number) =>
    at(
      side * EYE.x * HEAD_SCALE,
      6,
      clay(oval(0, 0, 42, 38), '#5FA84E', { depth: 6 }) +
        fill(oval(-1, -1, 36.5, 32.5), '#E4F5B8') +
        fill(oval(-1, -1, 29, 25), '#CFEB98') +
        Array.from({ length: 9 }, (_, i) =>
          at(-1, -1, fill(oval(0, -16, 3, 6.4), '#F6FCDC') + line(oval(0, -16, 3, 6.4), '#A5CC62', 1.2), 1, i * 40),
        ).join('') +
        fill(oval(-12, -20, 11, 4), WHITE, 0.75, 'transform="rotate(-24 -12 -20)"') +
        fill(oval(27, 19, 4.6, 5.4), '#BFEAFF') +
        fill(oval(25.6, 17.4, 1.5), WHITE),
      1,
      side * 12,
    );
  return at(2, 0, slice(-1) + slice(1));
}
/** Two petals of gel that lie under the eyes. */
const gelPetals = () =>
  pair((side) =>
    at(
      2 + side * EYE.x * HEAD_SCALE,
      24,
      `<g transform="scale(${side} 1)">${clay(
        curve(points('-50,-15 -38,-14 -18,-2 12,-3 38,-20 50,-20 50,-4 30,18 0,26 -30,18 -50,0')),
        '#FFB6CE',
        {
          depth: 6,
          inside:
            brush(points('-34,0 -6,11 24,4 40,-8'), 3, '#E8709A', 0.4) +
            dots('M-60 -40H60V40H-60Z', '#FFF3D0', 15, 2, 0.9),
        },
      )}</g>` + line('M-24 6Q-6 14 14 9', WHITE, 5, 0.8),
    ),
  );

/** A roller of rose quartz; switched on, it hums and glows. */
const roller = (isOn: boolean) =>
  at(
    4,
    -96,
    (isOn ? glow(0, 0, 52, '#FF9DC4', 0.85) : '') +
      line('M-26 0V24Q-26 34 -14 36H14Q26 34 26 24V0', TONES.gold.ink, 8) +
      line('M-26 0V24Q-26 34 -14 36H14Q26 34 26 24V0', TONES.gold.base, 5) +
      solidPart(oval(0, 0, 25, 15), isOn ? '#FFA3C6' : '#F7B9CC', 6) +
      brush(points('-14,-3 -2,-7 12,-3'), 3, WHITE, 0.85) +
      ferrule(34, 12, 22) +
      handle(44, 112, 'coral', 28) +
      fill(oval(0, 70, 6), isOn ? '#6FE2D2' : '#FFF1E4') +
      (isOn
        ? line('M-44 -14q-8 12 0 24M44 -14q8 12 0 24M-54 -18q-11 16 0 32M54 -18q11 16 0 32', '#FF6F92', 3.4, 0.8)
        : ''),
  );

const molePen = () =>
  leaning(
    [-22, -97],
    glow(0, 0, 15, '#FF5A5A', 0.9) +
      fill(oval(0, 0, 3.4), '#FFF0E0') +
      solidPart('M-3 2H3L9 34H-9Z', '#F3EEFA', 3) +
      ferrule(32, 9, 21) +
      handle(38, 118, 'mint', 25) +
      fill(oval(0, 66, 5), '#FF7597') +
      line('M-12 136H12', WHITE, 4, 0.7),
  );

/** Her sheet mask is printed with petals, and tucked under her cap. */
function sheetMask(): string {
  const skin = headShape(who);
  const holes = [...([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 2, 23, 15)), oval(0, 209, 21, 9)].join(
    '',
  );
  const sheet = `${skin}${holes}`;
  const print = points('-54,76 0,66 54,78 -66,190 66,192 -34,108 34,110 0,134 -44,222 44,224')
    .map(([x, y], i) => flower('camellia', x, y, 9, ['#FFD0DC', '#D5F1EA', '#FFE6B8'][i % 3], i * 30))
    .join('');
  const drawing =
    fill(sheet, '#FFFDFA', 0.96, 'fill-rule="evenodd"') +
    clip(skin, line(skin, '#E9C6CF', 6, 0.8) + print) +
    line(holes, '#E9C6CF', 3) +
    line('M-10 172Q0 192 10 172', '#EBCFD6', 2.5);
  return inCloseUp(clip(curve(points(`${CAP_EDGE} -130,280! 130,280!`)), drawing));
}

/** Draws hair by hair: a fine needle on a golden pen. */
const browNeedle = () =>
  leaning(
    [-54, -96],
    line('M0 0V26', '#8F86A6', 4) +
      line('M0 0V26', '#F6F3FB', 1.6) +
      fill(oval(0, 1, 2.6, 4), '#6B4436') +
      solidPart('M-5 22H5L10 44H-10Z', TONES.gold, 3) +
      handle(42, 92, 'lavender', 23) +
      ferrule(78, 7, 24) +
      flower('camellia', 0, 140, 13, '#FF9DBB'),
  );

/** For the task list's icons. */
export const careTools = {
  extension,
  spray: () => spray(true),
  filler,
  lamp: () => lamp(true),
  braces,
  cucumber,
  roller: () => roller(true),
  gelPetals,
  molePen,
  browNeedle,
};

// ---- the list ----

const around = tool(7);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('hairj', 180, 270, extension),

  around('qxj', 220, 340, () => spray(false)),
  around('qxjOn', 220, 340, () => spray(true)),
  around('qxjpart', 260, 240, mintMist, DENSITY.softTool),
  around('kqanim', 330, 170, badBreath, DENSITY.softTool),
  around('by', 260, 330, filler),
  around('bypart', 120, 120, polish),
  around('mb', 300, 300, () => lamp(false)),
  around('mbOn', 300, 300, () => lamp(true)),
  around('mbpart', 190, 130, blueLight, DENSITY.softTool),
  around('mbbg', 150, 100, () => mouthFrame('#F4DCA0')),
  around('gybg', 150, 100, () => mouthFrame('#FFFDF8')),
  around('gy', 140, 120, braces),
  around('gyOn', 110, 50, () => at(2, 8, wire())),

  around('blinder', 260, 120, cucumber),
  around('ytm', 270, 130, gelPetals),
  around('mry', 130, 350, () => roller(false)),
  around('mryOn', 150, 350, () => roller(true)),
  around('dz', 200, 330, molePen),
  around('needle', 200, 340, () => at(-5, -67, care.needle())),
  around('swab', 200, 300, () => at(-5, -63, care.swab())),
  around('facialperson', 340, 560, sheetMask, DENSITY.softTool),
  around('wm', 240, 330, browNeedle),

  around('task71', 220, 300, dyeBottle),
  ...dyesOf(7).map((colour, i) => around(`color${i + 1}`, 220, 300, () => dye(colour))),
];
