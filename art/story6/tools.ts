/** Her care tools come from backstage: champagne for the hair, a wind machine, brushes in midnight enamel. Each is drawn
 *  around 0,0 as large as a hand holds it over a face. */

import { fromTheEdge, inCloseUp } from '../chapter/closeUp';
import { FOAMS, hairFoam, looseStrand } from '../chapter/tools';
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
  glint,
  glow,
  lin,
  line,
  num,
  oval,
  type Picture,
  random,
  soft,
  star,
} from '../kit';
import { headShape } from '../person/face';
import { EYE } from '../person/measures';
import { points } from '../person/points';
import { foam, solidPart } from '../ui/careTools';
import { bristles, leaning } from '../ui/makeupTools';
import { tool } from '../ui/pictures';
import { who } from './face';
import { WET } from './hair';

const GOLD = '#F0B445';
const BOTTLE = '#1F9C78';
const ENAMEL = '#454FA6';
const CORAL = '#FF7F70';
const PEARL = '#FFF6E6';

const gleam = (x: number, y: number, length: number, width = 7) =>
  line(`M${x} ${y}v${length}`, '#FFFFFF', width, 0.75) +
  line(`M${x} ${y + length + width * 2}v${width * 0.5}`, '#FFFFFF', width, 0.75);
const medal = (x: number, y: number, r: number, colour = GOLD) =>
  clay(oval(x, y, r), PEARL, { depth: r * 0.2 }) + clay(star(x, y, r * 0.72), colour, { depth: r * 0.16 });
/** Champagne bubbles: small, gold and on their way up. */
function pearls(x: number, y: number, w: number, h: number, count: number, seed: number) {
  const next = random(seed);
  return Array.from({ length: count }, () => {
    const [px, py, r] = [x + next() * w, y + next() * h, 2 + next() * 4];
    return (
      fill(oval(px, py, r), '#FFE6A0', 0.85) +
      line(oval(px, py, r), '#EDB34A', 1.2, 0.8) +
      fill(oval(px - r * 0.3, py - r * 0.35, r * 0.3), '#FFFFFF')
    );
  }).join('');
}

/** Uncorked. What foams out of it is shampoo. */
const champagne = () =>
  solidPart(
    'M-17 -62V-40Q-17 -24 -36 -8Q-46 2 -46 20V92Q-46 110 -28 110H28Q46 110 46 92V20Q46 2 36 -8Q17 -24 17 -40V-62Z',
    BOTTLE,
    10,
    fill('M-60 40Q-20 30 8 42T60 40V120H-60Z', '#137257', 0.4),
  ) +
  solidPart(
    'M-20 -70H20V-34Q20 -22 28 -14Q0 -2 -28 -14Q-20 -22 -20 -34Z',
    GOLD,
    5,
    dots('M-30 -74H30V0H-30Z', '#FFE8A8', 13, 1.8, 0.8),
  ) +
  solidPart(box(-23, -78, 46, 13, 6), GOLD, 3) +
  solidPart('M-47 24Q0 36 47 24V82Q0 94 -47 82Z', PEARL, 4, line('M-47 32Q0 44 47 32M-47 74Q0 86 47 74', GOLD, 3)) +
  medal(0, 59, 17) +
  gleam(-33, 4, 12, 6) +
  at(2, -92, foam(3, 22) + pearls(-34, -26, 64, 34, 9, 4));

const bubblyFoam = (balls: string, i: number) => hairFoam(balls, i) + pearls(-60, -70, 120, 150, 12, i + 21);

/** The hotel's gilded hand shower. Its spray starts at -226, 34. */
function shower(): string {
  const handle = 'M-168 -10C-110 -42 -50 -40 20 -18L260 44';
  return (
    line(handle, '#B97822', 40) +
    line(handle, GOLD, 33) +
    at(-2, -8, line(handle, '#FFF0B8', 7, 0.95)) +
    [-70, -10, 60]
      .map((x, i) => at(x, [-33, -26, -7][i], solidPart(box(-7, -22, 14, 44, 6), PEARL, 3), 1, [4, 12, 14][i]))
      .join('') +
    at(
      -196,
      12,
      solidPart('M-56 6Q-54 -34 -20 -44H20Q54 -34 56 6Z', GOLD, 7) +
        solidPart(oval(0, 8, 60, 17), PEARL, 4) +
        fill([-40, -20, 0, 20, 40].map((x) => oval(x, 9, 4, 2.6)).join(''), '#B97822') +
        clay(star(0, -20, 12), PEARL, { depth: 2 }),
      1,
      56,
    )
  );
}

/** The wind of all covers. It blows to the left, from -112, -24. */
function windMachine(): string {
  const cage = oval(-78, -24, 32, 82);
  const blades = [0, 72, 144, 216, 288]
    .map((turn) => at(0, 0, clay('M0 0C8 -14 26 -40 8 -62C-14 -60 -16 -26 0 0Z', CORAL, { depth: 3 }), 1, turn + 18))
    .join('');
  return (
    solidPart('M8 20H52L66 112Q68 132 50 132H38Q22 132 20 114Z', PEARL, 6) +
    solidPart(box(30, 44, 16, 26, 8), '#5FDCB4', 2) +
    line('M46 130Q50 156 84 152T132 172', ENAMEL, 9) +
    solidPart('M-64 -76Q10 -84 46 -58Q78 -34 60 6Q44 34 -64 30Z', ENAMEL, 11) +
    medal(14, -24, 20) +
    line('M-46 -66Q4 -72 34 -54', '#AEB8FF', 7, 0.8) +
    fill(cage, '#2A2F70') +
    clip(cage, `<g transform="translate(-78 -24) scale(0.4 1)">${blades}</g>`) +
    line([0.34, 0.68].map((k) => oval(-78, -24, 32 * k, 82 * k)).join(''), '#FFE6A0', 2.4, 0.95) +
    line('M-78 -106V58M-110 -24H-46M-100 -82L-56 34M-100 34L-56 -82', '#FFE6A0', 2.2, 0.9) +
    line(cage, '#C98A2C', 10) +
    line(cage, GOLD, 6.5) +
    clay(oval(-78, -24, 8, 13), GOLD, { depth: 3 })
  );
}

/** A quilted pad that has seen many first nights. */
export const cottonPad = () =>
  at(
    0,
    -10,
    solidPart(oval(0, 0, 56, 52), '#FFFDF8', 9, line(oval(0, 0, 44, 40), '#E3D3DC', 3, 1, 'stroke-dasharray="3 7"')) +
      line('M-26 -14Q0 -24 26 -14M-32 4Q0 -6 32 4M-24 22Q0 13 24 22', '#E9DCE4', 3),
    1.3,
  );
/** What it has taken off: eight months of mascara and one red mouth. */
export const wipedOff = () =>
  at(
    0,
    -10,
    soft(curve(points('-34,-16 -8,-26 22,-22 34,-6 12,0 -20,2')), '#5E4A6E', 0.85, 3) +
      soft(curve(points('-24,12 4,6 30,12 20,24 -8,26')), '#C7405E', 0.8, 3) +
      brush(points('-28,-10 0,-18 28,-12'), 7, '#3F3050', 0.55) +
      brush(points('-14,18 6,13 22,17'), 6, '#A82748', 0.5),
    1.3,
  );

/** Whipped soap, with a swirl on its nozzle. */
const mousse = () =>
  solidPart(
    'M-34 -34Q-34 -46 -20 -46H20Q34 -46 34 -34V80Q34 92 22 92H-22Q-34 92 -34 80Z',
    CORAL,
    9,
    fill('M-50 46Q-14 34 8 46T50 44V100H-50Z', '#FFFFFF', 0.28),
  ) +
  solidPart(box(-26, -62, 52, 22, 8), GOLD, 4) +
  solidPart('M-9 -84H9L12 -60H-12Z', PEARL, 3) +
  solidPart(
    'M-24 -74C-30 -92 -10 -94 -8 -98C-6 -106 6 -110 10 -102C12 -96 30 -92 24 -74Q0 -66 -24 -74Z',
    '#FFFFFF',
    4,
  ) +
  medal(0, 14, 22) +
  gleam(-23, -28, 22, 6);

/** A mask in gold foil. */
function foilPacket(): string {
  const packet = 'M-66 -90L66 -90L62 -83L66 -76V80L62 86L66 92H-66L-62 86L-66 80V-76L-62 -83Z';
  return (
    solidPart(packet, GOLD, 8, fill('M-80 -100H-20L-66 100H-100ZM10 -100H34L-16 100H-40Z', '#FFF3C4', 0.5)) +
    line('M-58 -73H58M-58 77H58', '#FFFFFF', 3, 0.8, 'stroke-dasharray="7 7"') +
    at(
      0,
      2,
      clay(headShapeSmall(), PEARL, { depth: 5 }) +
        fill(oval(-15, 2, 9, 5) + oval(15, 2, 9, 5) + oval(0, 24, 8, 3.4), '#C98A2C') +
        clay(star(0, -26, 8), GOLD, { depth: 2 }),
    )
  );
}
const headShapeSmall = () => curve(points('0,-46 30,-36 36,-4 24,28 0,46 -24,28 -36,-4 -30,-36'));

/** The golden mask on her face. */
function goldMask(): string {
  const skin = headShape(who);
  const holes = [...([-1, 1] as const).map((side) => oval(side * EYE.x, EYE.y + 2, 26, 16)), oval(0, 209, 21, 9)];
  const sheet = `${skin}${holes.join('')}`;
  const foil = lin(['#FFF4C9', ['#F8D27C', 1, 0.4], ['#FFE9AE', 1, 0.55], '#E7A94A'], [0.1, 0, 0.9, 1]);
  const mask =
    fill(sheet, foil, 0.96, 'fill-rule="evenodd"') +
    clip(
      skin,
      points('-50,70 4,58 52,84 -70,120 72,128 -60,196 58,198 -4,176 -30,232 26,236 -20,96 30,112')
        .map(([x, y], i) => fill(star(x, y, i % 3 ? 3.4 : 5), '#FFFFFF', 0.85))
        .join('') +
        line(holes.join(''), '#C98A2C', 3, 0.8) +
        line('M-78 96Q-50 88 -30 92M78 96Q50 88 30 92M0 34V58M-58 196L-38 186M58 196L38 186', '#D99A3C', 2.5, 0.7) +
        soft(curve(points('-58,52 -20,38 -24,50 -56,72 -70,108 -74,90')), '#FFFFFF', 0.8, 3) +
        line(skin, '#D99A3C', 5, 0.7),
    ) +
    line('M-10 172Q0 192 10 172', '#D99A3C', 2.5);
  return inCloseUp(mask);
}

/** Cut glass. Its cap is a picture of its own. */
const foundation = () =>
  solidPart(box(-20, -50, 40, 28, 5), GOLD, 4) +
  solidPart(
    'M-26 -26H26L44 -4V62L28 88H-28L-44 62V-4Z',
    '#F9D9BC',
    7,
    fill('M-60 4Q-20 -8 10 4T60 0V100H-60Z', '#F2BA93', 0.8),
  ) +
  line('M-26 -26L-14 -2V66L-28 88M26 -26L14 -2V66L28 88M-44 -4H44M-44 62H44', '#FFFFFF', 2.6, 0.7) +
  glint(-24, 16, 1) +
  clay(star(0, 32, 12), GOLD, { depth: 2.6 });
const cap = () =>
  solidPart('M-38 -6Q-44 -6 -42 -14Q-40 -22 -30 -22H14Q22 -22 22 -14V6H-26Q-32 6 -34 0Z', GOLD, 3) +
  solidPart(box(-8, 4, 16, 22, 3), PEARL, 2);

/** A powder puff on a ribbon. */
const puff = () =>
  solidPart(oval(0, 14, 44, 42), '#FFD9CF', 11, dots(oval(0, 14, 46), '#FFFFFF', 15, 2, 0.7)) +
  solidPart('M-30 -4Q0 -20 30 -4L27 10Q0 -4 -27 10Z', CORAL, 3) +
  clay(star(0, 0, 9), GOLD, { depth: 2 });

// ---- what she is painted with ----

/** Midnight enamel with a golden ring and a star at the end. */
const grip = (from: number, length: number, width = 20, colour = ENAMEL) =>
  solidPart(
    `M${-width * 0.42} ${from}H${width * 0.42}L${width * 0.5} ${from + length * 0.4}L${width * 0.3} ${from + length}Q0 ${from + length + 8} ${-width * 0.3} ${from + length}L${-width * 0.5} ${from + length * 0.4}Z`,
    colour,
    4,
  ) +
  line(`M${-width * 0.2} ${from + 12}v${length * 0.4}`, '#FFFFFF', 3.4, 0.6) +
  solidPart(box(-width * 0.5, from - 6, width, 12, 3), GOLD, 2.4) +
  clay(star(0, from + length * 0.68, width * 0.3), GOLD, { depth: 1.4 });
const hairs = (w: number, h: number, colour: string) =>
  [-0.3, -0.15, 0, 0.15, 0.3]
    .map((k) =>
      line(
        `M${num(w * k)} ${num(h * 0.3)}Q${num(w * k * 1.4)} ${num(h * 0.6)} ${num(w * k * 0.8)} ${num(h * 0.95)}`,
        colour,
        2,
        0.4,
      ),
    )
    .join('');

const browPencil = () =>
  leaning(
    [-46, -106],
    solidPart('M0 0Q2 -1 4 4L11 32H-11L-4 4Q-2 -1 0 0Z', '#F0C597', 3) +
      fill('M0 0Q2 -1 4 4L6.5 13H-6.5L-4 4Q-2 -1 0 0Z', '#8A5E38') +
      grip(34, 124, 24, '#A7663A'),
  );
const shadowBrush = () =>
  leaning(
    [-55, -66],
    solidPart(bristles(30, 44), '#F2E2CF', 4, hairs(30, 44, '#B58B74') + fill(oval(0, 5, 22, 15), '#7C8FF2', 0.9)) +
      glow(0, 6, 12, '#FFFFFF', 0.6) +
      grip(46, 118, 21),
  );
const linerPen = () => leaning([-52, -82], fill('M0 0Q6 10 5 26H-5Q-6 10 0 0Z', '#2E2350') + grip(30, 130, 21, BOTTLE));
function lashWand(): string {
  const rows = Array.from({ length: 9 }, (_, i) =>
    line(`M${-9 + Math.abs(i - 4) * 0.8} ${5 + i * 6}L${9 - Math.abs(i - 4) * 0.8} ${2 + i * 6}`, '#2E2350', 4),
  );
  return leaning([-58, -20], line('M0 4V78', '#8F86A6', 5) + rows.join('') + grip(78, 92, 28));
}
const blushBrush = () =>
  leaning(
    [-14, -56],
    solidPart(bristles(82, 80), '#FFF1E4', 9, hairs(82, 80, '#DDA58F') + fill(oval(0, 5, 54, 27), '#FF8A78', 0.85)) +
      grip(84, 104, 40, CORAL),
  );
const lipstick = (colour: string) =>
  leaning(
    [-30, -28],
    solidPart('M-13 44V16Q-13 4 2 -1Q13 -4 13 8V44Z', colour, 5) +
      line('M-7 16V36', '#FFFFFF', 4, 0.65) +
      solidPart(box(-16, 40, 32, 22, 3), GOLD, 4) +
      solidPart(box(-20, 60, 40, 54, 7), ENAMEL, 6) +
      clay(star(0, 86, 10), GOLD, { depth: 2 }),
  );
const concealer = () =>
  leaning(
    [-17, -48],
    solidPart('M0 0Q10 4 9 20Q8 34 0 34Q-8 34 -9 20Q-10 4 0 0Z', '#F3B78F', 3) +
      line('M0 32V54', '#E3AE9C', 6) +
      grip(58, 96, 34, BOTTLE),
  );
/** They have cut ribbons, too. */
function scissors(open = 14): string {
  const half = (side: -1 | 1) => {
    const ring = oval(side * 29, 60, 21, 28);
    const arm = `M0 6Q${side * 4} 26 ${side * 18} 38`;
    return {
      blade: at(
        0,
        0,
        `<g transform="scale(${side} 1)">${solidPart('M-8 10L-4 -90Q-2 -100 3 -88L11 6Z', '#EAF0FA', 3)}${line('M0 -76L3 0', '#FFFFFF', 3, 0.9)}</g>`,
        1,
        side * open,
      ),
      grip:
        line(arm, '#B97822', 17) +
        line(arm, GOLD, 12) +
        line(ring, '#B97822', 15) +
        line(ring, GOLD, 10) +
        at(-2, -2, line(ring, '#FFF0B8', 3, 0.9)),
    };
  };
  const [left, right] = [half(-1), half(1)];
  return at(0, 0, left.blade + right.blade + left.grip + right.grip + medal(0, 8, 11, CORAL), 1, -35);
}

/** The lip colours of the three looks. */
export const LIPS = ['#DB7468', '#CF1F3E', '#FF6F58'] as const;

const around = tool(6);

/** Named like the nodes that show them; what is missing here is everybody's. */
export const toolPictures: Picture[] = [
  around('hairshampoo', 150, 260, champagne),
  ...FOAMS.map((balls, i) => around(`hairbubble${i + 1}`, 340, 360, () => bubblyFoam(balls, i), DENSITY.softTool)),
  ...[1, 2].map((n) => around(`strand${n}`, 120, 540, () => looseStrand(n, WET))),
  around('shower', 640, 250, shower),
  around('dryer', 420, 370, () => fromTheEdge(windMachine())),
  around('biore', 160, 170, cottonPad),
  around('biore2', 160, 170, wipedOff),
  around('facial', 120, 230, mousse),
  around('facialb', 160, 210, foilPacket),
  around('facialperson', 340, 600, goldMask, DENSITY.softTool),
  around('foundation', 110, 200, foundation),
  around('cover', 110, 80, cap),
  around('sponge', 110, 140, puff),
  around('concealer', 160, 330, concealer),
  around('task42', 240, 300, browPencil),
  around('task44', 270, 290, shadowBrush),
  around('task45', 240, 280, linerPen),
  around('task46', 280, 130, lashWand),
  around('task47', 220, 380, blushBrush),
  ...LIPS.map((colour, i) => ({ ...around('', 150, 210, () => lipstick(colour)), name: `s6_lip_${i + 1}` })),
  around('task49', 250, 270, () => scissors()),
  around('task49Shut', 250, 270, () => scissors(4)),
];
