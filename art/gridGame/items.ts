/**
 * Special items of the board. Small ones fill 74 x 74 units, tall ones 74 x 151, large ones 151 x 151, all around 0,0.
 * What moves by itself in the game is a drawing of its own, made for the same canvas.
 */

import { ball, body, form, glass, P, rod, slab, sparkle, streak, stud } from '../items/parts';
import {
  at,
  bow,
  box,
  clip,
  fill,
  glow,
  heart,
  inner,
  lin,
  line,
  mirror,
  oval,
  pair,
  poly,
  ramp,
  shadow,
  soft,
  stripes,
  WHITE,
} from '../kit';
import * as things from './things';

/** A thing of 100 units in a cell of 74. */
const inCell = (drawing: string, y = 0, scale = 0.72) => at(0, y, drawing, scale);
const ground = (w: number, y = 33) => soft(oval(0, y, w, 4), '#8B4A66', 0.4, 2);

/** The cushion under an item. It shows which cells the item takes, by its width and height in cells. */
export function pad(columns: number, rows: number): string {
  const [w, h] = [columns * 77 - 2, rows * 77 - 2];
  const d = box(-w / 2, -h / 2, w, h, 18);
  const face = box(-w / 2, -h / 2, w, h - 6, 18);
  return (
    fill(d, '#A283CF') +
    fill(face, lin(['#FBF7FF', '#EBDDFC', '#D8C3F5'], [0.2, 0, 0.8, 1])) +
    clip(face, inner(face, 2, 2.5, 1.5, WHITE, 1)) +
    line(box(-w / 2 + 5.5, -h / 2 + 5.5, w - 11, h - 17, 13), WHITE, 2, 0.9, 'stroke-dasharray="5 5"')
  );
}

// ---- one cell ----

/** An old flower pot, broken by one hit. */
export const pot = () =>
  ground(25) +
  inCell(
    line('M-4 -22Q-10 -40 -24 -42M2 -22Q4 -42 18 -46', '#9C8A52', 5) +
      body('M-24 -42Q-36 -40 -38 -28Q-26 -26 -24 -42Z', '#B7A45E') +
      body('M18 -46Q32 -48 36 -34Q24 -30 18 -46Z', '#B7A45E') +
      form(
        [
          [-30, -6],
          [30, -6],
          [22, 46],
          [-22, 46],
        ],
        P.clay,
        6,
      ) +
      slab(0, 0, 76, 20, P.clay, 6) +
      line('M12 -19L4 -8L14 4L4 18L12 30', ramp(P.clay).ink, 5) +
      line('M4 18L-12 24', ramp(P.clay).ink, 4) +
      streak(-22, 8, 18, 4, 0.4),
  );

const SHEET =
  'M-36 -35L-22 -37L-8 -35L8 -37L24 -35L37 -36L35 -18L37 2L35 20L37 36L20 35L4 37L-14 35L-36 37L-37 18L-35 0L-37 -18Z';
/** The upper layer of old wallpaper hides the block. */
export const wallpaper = () =>
  shadow(SHEET, 2, 1.5, 0.3) +
  fill(SHEET, '#E9D2A6') +
  clip(
    SHEET,
    stripes(SHEET, '#D9B67E', 9, 0, 0.9) +
      [
        [-18, -16],
        [18, -16],
        [0, 2],
        [-18, 20],
      ]
        .map(([x, y]) => fill(heart(x, y, 6.5), '#B98254'))
        .join('') +
      inner(SHEET, -2, -3, 2.5, '#8E5E3B', 0.6),
  ) +
  fill('M37 36L12 36Q20 26 19 16Q28 18 36 10Z', '#B98254') +
  fill('M12 36Q20 26 19 16Q28 18 36 10L30 24Z', '#FFF3D9') +
  at(-24, -27, fill(box(-16, -6, 32, 12, 2), '#8FC7E8', 0.95), 1, -42);
/** The lower layer leaves the block's middle free. */
export const tornPaper = () => {
  const hole = 'M-16 -24L2 -20L18 -25L24 -8L20 6L26 18L8 24L-6 20L-20 25L-25 8L-21 -6Z';
  return (
    fill(SHEET + hole, '#F6E6C8', 1, 'fill-rule="evenodd"') +
    line(hole, WHITE, 4.5) +
    line(hole, '#B98254', 1.6, 0.9) +
    clip(SHEET, inner(SHEET, -2, -3, 2.5, '#8E5E3B', 0.55))
  );
};

export const balloon = () =>
  inCell(
    line('M0 34Q-8 40 0 44T2 50', P.dark, 3.4) +
      body('M0 30Q-38 10 -38 -14Q-37 -48 0 -48Q37 -48 38 -14Q38 10 0 30Z', P.pink) +
      form(
        [
          [0, 26],
          [9, 37],
          [-9, 37],
        ],
        P.coral,
        3,
      ) +
      line('M-24 -16Q-22 -32 -10 -36', WHITE, 8, 0.95) +
      fill(oval(-26, -4, 4), WHITE, 0.9),
  );

const SUDS: [number, number, number][] = [
  [-27, -25, 15],
  [-5, -31, 13],
  [17, -28, 15],
  [31, -10, 12],
  [29, 13, 15],
  [12, 29, 14],
  [-11, 30, 15],
  [-30, 17, 14],
  [-32, -4, 13],
];
/** Suds around the block's edge; they reach a little over the neighbours. */
export const suds = () =>
  at(0, 2.5, fill(SUDS.map(([x, y, r]) => oval(x, y, r + 1.5)).join(''), '#7FA9DA', 0.85)) +
  SUDS.map(
    ([x, y, r]) =>
      fill(oval(x, y, r), lin([WHITE, '#EAF6FF', '#BFE0FA'], [0.2, 0, 0.8, 1])) +
      line(`M${x - r * 0.55} ${y - r * 0.1}Q${x - r * 0.45} ${y - r * 0.55} ${x} ${y - r * 0.6}`, WHITE, 3),
  ).join('') +
  [
    [-12, -12, 6, '#FFC4E3'],
    [13, 7, 7.5, '#C6B8FF'],
    [-10, 12, 4, '#9FE8F5'],
  ]
    .map(
      ([x, y, r, colour]) =>
        fill(oval(+x, +y, +r), `${colour}`, 0.75) +
        line(oval(+x, +y, +r), WHITE, 2) +
        fill(oval(+x - 2, +y - 2, 1.5), WHITE),
    )
    .join('');

export const apple = () => ground(22) + inCell(things.apple());
export const pear = () => ground(20) + inCell(things.pear());

const SHELL_LOWER = 'M-45 12Q-30 26 0 26Q30 26 45 12Q44 46 0 47Q-44 46 -45 12Z';
/** An open shell; its pearl is the drawing `pearl`. */
export const shell = () =>
  ground(28) +
  inCell(
    body(
      'M0 20Q-34 16 -46 -14Q-44 -26 -32 -26Q-28 -40 -14 -38Q0 -50 14 -38Q28 -40 32 -26Q44 -26 46 -14Q34 16 0 20Z',
      '#FF9FC0',
      {
        inside: line('M0 22L-34 -22M0 22L-14 -36M0 22L14 -36M0 22L34 -22', '#D8588C', 4, 0.75),
      },
    ) +
      fill(oval(0, 15, 38, 11), '#8C3E78') +
      body(SHELL_LOWER, '#F57FAA', {
        inside: line('M0 50L-36 20M0 50L-14 24M0 50L14 24M0 50L36 20', '#C2447C', 4, 0.7),
      }),
  );
/** The pearl where it lies in the shell. */
export const pearlInShell = () => at(0, 3, things.pearl(24), 0.72);

const EGG = 'M0 -45Q30 -40 35 8Q34 46 0 46Q-34 46 -35 8Q-30 -40 0 -45Z';
export function egg(stage: 0 | 1): string {
  const crack = 'M-36 2L-22 -8L-12 6L0 -8L12 6L22 -8L36 2';
  const spots = [
    [-14, -16, 6],
    [14, -22, 5],
    [18, 22, 7],
    [-16, 26, 6],
  ]
    .map(([x, y, r]) => fill(oval(x, y, r), '#7CC6EC'))
    .join('');
  const shellOf = line(EGG, '#B88B7C', 4) + body(EGG, '#FFF2DE', { inside: spots });
  const peeping =
    fill('M-27 -9L-12 5L0 -9L12 5L27 -9L25 9L12 19L0 7L-12 19L-25 9Z', '#5A3555') +
    pair((s) => fill(oval(s * 10, 7, 4), WHITE));
  return ground(20) + inCell(shellOf + (stage ? peeping + line(crack, '#8A5A4E', 4) : ''));
}

export const lotion = () =>
  ground(19) +
  inCell(
    rod('M0 -22V-38H-22V-32', P.gold, 8) +
      slab(0, -15, 26, 12, P.gold, 3) +
      body('M-18 -16H18Q32 -12 32 4V34Q32 46 20 46H-20Q-32 46 -32 34V4Q-32 -12 -18 -16Z', P.mint) +
      body(box(-24, 4, 48, 28, 6), P.white) +
      fill('M0 6C5 13 10 17 10 22A10 8 0 0 1 -10 22C-10 17 -5 13 0 6Z', P.coral) +
      streak(-24, -2, 6, 5, 0.9),
  );

export const camera = () =>
  ground(28, 29) +
  inCell(
    slab(-16, -22, 34, 16, P.dark, 5) +
      slab(27, -22, 16, 8, P.coral, 3) +
      slab(0, 40, 94, 64, '#7C5FD0', 13) +
      body(box(-47, -10, 94, 14, 2), P.yellow) +
      ball(0, 9, 27, P.white) +
      ball(0, 9, 20, P.dark) +
      fill(oval(0, 9, 12), lin(['#7FD4FF', '#3A66C8'])) +
      fill(oval(-5, 3, 5, 4), WHITE, 0.95) +
      fill(box(27, -14, 13, 9, 3), WHITE, 0.95),
  );

/** A chrysalis on its twig: closed, glowing, opening. The butterfly is the target's own picture. */
export function chrysalis(stage: 0 | 1 | 2): string {
  const hull = 'M0 -30Q26 -22 24 8Q20 38 0 47Q-20 38 -24 8Q-26 -22 0 -30Z';
  const colour = ['#5FBF55', '#8FCB4C', '#D9D24F'][stage];
  return inCell(
    (stage ? glow(0, 8, 30 + stage * 12, '#FFE36B', 0.95) : '') +
      rod('M-44 -38Q0 -46 44 -36', P.walnut, 8) +
      body('M20 -40Q32 -54 46 -48Q42 -34 20 -40Z', P.leaf) +
      rod('M0 -40V-28', P.dark, 4) +
      (stage === 2
        ? pair((s) => `<g transform="scale(${s} 1)">${body('M6 -12Q28 -34 40 -18Q42 4 8 14Z', P.violet)}</g>`)
        : '') +
      line(hull, ramp(colour).ink, 3.5) +
      body(hull, colour, {
        inside: line('M-28 -10Q0 0 28 -10M-28 8Q0 18 28 8M-24 25Q0 34 24 25', ramp(colour).ink, 4, 0.6),
      }) +
      (stage
        ? fill(
            stage === 1 ? 'M-3 -24L5 -8L-4 4L4 16L-2 4L-9 -8Z' : 'M0 -28L12 -8L6 8L12 26L0 38L-9 24L-4 6L-11 -8Z',
            '#FFF9C9',
          )
        : '') +
      line('M-14 -8Q-13 -16 -7 -19', WHITE, 4.5, 0.85),
  );
}

// ---- two cells high ----

const BOTTLE = 'M-15 -66H15V-42Q33 -32 33 -10V56Q33 70 20 70H-20Q-33 70 -33 56V-10Q-33 -32 -15 -42Z';
/** A soda bottle without its drink; the game lets `sodaDrink` sink in it. The beads on its shoulder show how many cups are left. */
export const soda = (left: 0 | 1 | 2 | 3) =>
  ground(30, 70) +
  line(BOTTLE, '#2D7FB8', 5) +
  glass(BOTTLE, '', '#BFE9FA') +
  slab(0, -58, 38, 15, P.coral, 5) +
  line('M-12 -70V-62M-4 -70V-62M4 -70V-62M12 -70V-62', '#B3244F', 2.4, 0.8) +
  [-14, 0, 14]
    .map(
      (x, i) =>
        fill(oval(x, -30, 6.4), '#2D7FB8') +
        fill(oval(x, -30, 4.8), i < left ? '#FFB13D' : WHITE) +
        (i < left ? fill(oval(x - 1.5, -31.8, 1.5), WHITE) : ''),
    )
    .join('');
export const sodaDrink = () => {
  const d = 'M-28 -20Q-14 -26 0 -20T28 -20V54Q28 65 18 65H-18Q-28 65 -28 54Z';
  return (
    fill(d, lin(['#FFC05A', '#FF8A2B'])) +
    [
      [-14, -4, 4],
      [12, -10, 3],
      [14, 50, 4],
      [-10, 54, 3],
    ]
      .map(([x, y, r]) => fill(oval(x, y, r), WHITE, 0.75))
      .join('') +
    line('M-22 -10V50', WHITE, 4, 0.5)
  );
};

const rosePot = () =>
  ground(26, 71) +
  form(
    [
      [-25, 34],
      [25, 34],
      [18, 72],
      [-18, 72],
    ],
    P.sky,
    6,
  ) +
  slab(0, 42, 60, 16, P.sky, 6) +
  fill(heart(0, 58, 7.5), WHITE, 0.95);
const leaves = (up: number) =>
  rod(`M0 30V${up}`, P.green, 6) +
  body('M0 22Q-30 24 -33 2Q-10 -4 0 22Z', P.leaf) +
  body('M0 10Q30 12 33 -10Q10 -16 0 10Z', P.green);
/** A rose bush: leaves, with a bud, in bloom. */
export const roseBush = (stage: 0 | 1 | 2) =>
  leaves([-24, -36, -30][stage]) +
  (stage === 0 ? body('M0 -16Q-13 -24 0 -42Q13 -24 0 -16Z', P.leaf) : '') +
  (stage === 1
    ? body('M0 -22Q-24 -32 -12 -54Q0 -68 12 -54Q24 -32 0 -22Z', P.red) +
      line('M-8 -54Q0 -42 8 -54', ramp(P.red).ink, 3, 0.8) +
      body('M0 -20Q-18 -22 -17 -38Q-6 -32 0 -26Q6 -32 17 -38Q18 -22 0 -20Z', P.green)
    : '') +
  (stage === 2 ? at(0, -40, things.rose(0.86)) : '') +
  rosePot();

// ---- two by two cells ----

/** A tool chest that gives a prop: shut, unlatched, ajar, open. */
export function toolChest(stage: 1 | 2 | 3 | 4): string {
  const lift = [0, 8, 22, 40][stage - 1];
  const tilt = [0, -3, -8, -13][stage - 1];
  const lid =
    rod('M-24 -40V-53Q-24 -62 -14 -62H14Q24 -62 24 -53V-40', P.dark, 10) +
    body('M-66 -4V-22Q-66 -42 -44 -42H44Q66 -42 66 -22V-4Z', P.coral) +
    line('M-50 -30Q-48 -35 -40 -35H-14', WHITE, 6, 0.85) +
    pair((s) => slab(s * 40, -3, 15, 39, P.gold, 3));
  const inside =
    stage > 1
      ? fill(`M-58 2V${-lift}H58V2Z`, '#6B2F55') +
        glow(0, -lift * 0.4, 62, '#FFE66B', 1, 16 + lift) +
        (stage > 2 ? sparkle(-28, -6 - lift * 0.5, 13) + sparkle(22, -lift * 0.6, 10, WHITE) : '')
      : '';
  return (
    ground(68, 67) +
    inside +
    at(0, -lift * 0.55 + 2, lid, 1, tilt) +
    slab(0, 68, 134, 70, P.red, 10) +
    slab(0, 10, 142, 14, P.coral, 5) +
    pair((s) => slab(s * 40, 68, 15, 58, P.gold, 3) + stud(s * 40, 56, 4)) +
    slab(0, 34, 34, 34, P.gold, 8) +
    fill(heart(0, 18, 9), stage === 1 ? P.dark : WHITE) +
    (stage > 2 ? line('M-20 52L-12 44L-18 36M18 56L26 46', ramp(P.red).ink, 3.5, 0.8) : '')
  );
}

/** The rack without its bottles. */
export const rack = () =>
  ground(68, 68) +
  body(box(-68, -66, 136, 132, 20), '#8FDCD2') +
  fill(box(-57, -55, 114, 110, 13), '#FFF3E6') +
  clip(box(-57, -55, 114, 110, 13), inner(box(-57, -55, 114, 110, 13), 3, 6, 4, '#2F8F86', 0.6)) +
  slab(0, 5, 118, 9, '#6CCBBF', 3) +
  slab(0, 60, 118, 9, '#6CCBBF', 3) +
  line('M-46 -61H40', WHITE, 4, 0.7);
export const cakeStand = () => at(0, -6, things.cake(0), 1.4);
/** As large as the cake has them. */
export const strawberry = () => things.strawberry(0, 0, 0.56 * 1.4);
export const flacon = (filled: number) => at(0, 4, things.perfume(filled, false), 1.3);
export const stopper = () => body(heart(0, 0, 14 * 1.3), P.coral);

// ---- props and tools ----

/** A rocket with two heads that clears its row; turned, it clears a column. */
export const rocket = (upright: boolean) => {
  const tip = poly(
    [
      [13, -27],
      [37, 0],
      [13, 27],
    ],
    7,
  );
  const head = line(tip, ramp(P.orange).deep, 3) + body(tip, P.yellow) + line('M22 -9L29 0', WHITE, 3.6, 0.9);
  const barrel = box(-18, -17, 36, 34, 9);
  const all =
    shadow(barrel + tip, 2, 2, 0.3) +
    head +
    mirror(head) +
    line(barrel, ramp(P.violet).deep, 3) +
    body(barrel, P.violet, { inside: stripes(box(-30, -30, 60, 60, 0), '#FF9DBD', 7, 35) });
  return at(0, 0, all, 0.94, upright ? 90 : 0) + ball(0, 0, 10, P.white) + fill(heart(0, 0.5, 6), P.red);
};

const WEDGES = ['#FF7597', '#FFC02F', '#36C4B4', '#3DB2F5', '#AC8EEA'];
/** A ball of all five colours. */
export function colourBall(): string {
  const wedge = (i: number) => {
    const point = (a: number) => `${(Math.sin(a) * 50).toFixed(1)} ${(-Math.cos(a) * 50).toFixed(1)}`;
    const [from, to] = [(i / 5) * 2 * Math.PI, ((i + 1) / 5) * 2 * Math.PI];
    return `M0 0L${point(from)}L${point((from + to) / 2)}L${point(to)}Z`;
  };
  const d = oval(0, 0, 33);
  return (
    shadow(d, 2, 2, 0.35) +
    fill(oval(0, 0, 35), WHITE) +
    clip(
      d,
      WEDGES.map((colour, i) => fill(wedge(i), colour)).join('') +
        line(WEDGES.map((_, i) => wedge(i)).join(''), WHITE, 3) +
        inner(d, -4, -5, 5, '#6B2F7F', 0.55),
    ) +
    at(0, 0, fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', WHITE)) +
    line('M-22 -11Q-18 -21 -8 -24', WHITE, 5, 0.9)
  );
}

export const hammer = () =>
  at(
    0,
    0,
    slab(0, 48, 15, 72, P.wood, 7) +
      slab(0, 46, 17, 20, P.coral, 6) +
      slab(0, -12, 62, 32, '#8E7BD0', 8) +
      pair((s) => slab(s * 34, -8, 16, 40, P.silver, 5)) +
      line('M-18 -37H14', WHITE, 5, 0.8),
    1,
    32,
  );
/** A bomb in a ribbon: it clears what lies around it. */
export const bowBomb = () =>
  rod('M12 -28Q18 -44 32 -40', P.brass, 6) +
  sparkle(36, -40, 15, P.orange) +
  ball(0, 10, 36, '#6E4A9E') +
  line('M-25 4Q-22 -12 -8 -17', WHITE, 7, 0.85) +
  bow(0, 18, 1.16, P.coral);
export const newBlocks = (blocks: string) =>
  blocks +
  line('M-38 -12A40 40 0 0 1 26 -31M38 12A40 40 0 0 1 -26 31', '#1C9A92', 9) +
  fill('M20 -47L42 -27L16 -18Z', '#1C9A92') +
  fill('M-20 47L-42 27L-16 18Z', '#1C9A92');
