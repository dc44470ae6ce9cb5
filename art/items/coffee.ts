/** Coffee makers and drinks. */
import { at, box, fill, heart, lin, line, oval, pair, ramp, star, WHITE } from '../kit';
import { ball, body, type Drawing, form, glass, P, rod, slab, streak, stud, thing, tub } from './parts';

const COFFEE = '#5B3527';
const bean = (x: number, y: number, turn: number, scale = 1) =>
  at(x, y, ball(0, 0, 15, '#8A4E33', 21) + line('M0 -17Q7 -6 0 2T0 18', COFFEE, 4), scale, turn);
/** A cup of coffee on its foot. */
const cup = (x: number, foot: number, scale = 1, colour = P.white) =>
  at(
    x,
    foot,
    line('M9 -12Q17 -12 14 -6Q12 -3 7 -4', ramp(colour).deep, 3.5) +
      body('M-11 -16H11Q11 0 4 0H-4Q-11 0 -11 -16Z', colour) +
      fill(oval(0, -16, 10.5, 3), COFFEE),
    scale,
  );
const steam = (x: number, y: number, h = 14) => line(`M${x} ${y}q-5 ${-h / 4} 0 ${-h / 2}t0 ${-h / 2}`, '#C9B6DC', 3.6);
const gauge = (x: number, y: number, r: number) =>
  ball(x, y, r, P.gold) + fill(oval(x, y, r * 0.72), WHITE) + line(`M${x} ${y}l${r * 0.4} ${-r * 0.4}`, P.red, r * 0.2);

export const sdrop7: Drawing[] = [
  // three roasted coffee beans
  () => bean(-21, 16, -28, 1.15) + bean(22, 16, 34, 1.15) + bean(0, -17, 8, 1.25),
  // wooden scoop heaped
  () =>
    rod('M8 8L40 -34', P.wood, 11) +
    ball(-12, 16, 33, P.wood, 24) +
    body('M-42 12Q-34 -20 -12 -22Q10 -20 18 12Q4 22 -12 22Q-28 22 -42 12Z', COFFEE) +
    [
      [-20, -8],
      [-8, -2],
      [-24, 6],
      [2, 8],
      [-10, 12],
    ]
      .map(([x, y]) => fill(oval(x, y, 2.4), '#B5795A'))
      .join(''),
  // glass dripper
  () =>
    body('M-44 -38H44L8 14H-8Z', P.white) +
    fill('M-34 -32H34L22 -14H-22Z', COFFEE) +
    line('M-22 -34L-5 10M22 -34L5 10', '#E4CDB8', 2.5) +
    glass('M-40 -24H40L10 20H-10Z', '', '#CDEFF8') +
    slab(0, 24, 50, 8, P.copper, 3) +
    body('M0 26q7 9 0 13q-7 -4 0 -13Z', COFFEE) +
    ball(0, 43, 14, COFFEE, 4),
  // wooden hand grinder
  () =>
    rod('M0 -28V-40H28', P.steel, 5) +
    ball(31, -41, 6, P.red) +
    body('M-26 -2Q-24 -30 0 -30Q24 -30 26 -2Z', P.gold) +
    slab(0, 42, 66, 44, P.wood, 5) +
    slab(0, 4, 74, 9, P.walnut, 3) +
    slab(0, 34, 42, 18, P.oak, 3) +
    stud(0, 25, 4) +
    slab(0, 43, 74, 7, P.walnut, 3),
  // eight-sided aluminium moka pot
  () =>
    steam(-28, -26, 18) +
    rod('M22 -18Q44 -20 36 14', P.dark, 8) +
    tub(0, 4, 42, 48, 68, P.silver, 3, { inside: line('M-9 4L-13 42M9 4L13 42', P.steel, 2.5) }) +
    slab(0, 6, 48, 8, P.steel, 2) +
    form(
      [
        [-30, -24],
        [24, -24],
        [20, -1],
        [-20, -1],
      ],
      P.silver,
      3,
      { inside: line('M-9 -24L-8 0M9 -24L8 0', P.steel, 2.5) },
    ) +
    form(
      [
        [-26, -23],
        [22, -23],
        [10, -34],
        [-12, -34],
      ],
      P.silver,
      3,
    ) +
    ball(0, -38, 6, P.dark),
  // glass French press
  () =>
    rod('M26 -18H40V26H26', P.copper, 7) +
    rod('M0 -28V-42', P.steel, 4) +
    ball(0, -42, 7, P.copper) +
    glass(
      box(-28, -22, 56, 62, 5),
      fill('M-30 -2H30V42H-30Z', lin(['#8A4E33', COFFEE])) + slab(0, 0, 54, 7, P.silver, 2),
    ) +
    slab(0, -18, 62, 11, P.copper, 5) +
    slab(0, 42, 62, 9, P.copper, 3) +
    line('M-14 -18V36M14 -18V36', P.copper, 4) +
    streak(-23, -12, 40, 3.5),
  // black filter machine
  () =>
    slab(22, 42, 34, 84, P.dark, 6) +
    slab(0, -20, 78, 24, P.dark, 7) +
    slab(0, 42, 84, 11, P.dark, 4) +
    slab(-12, -14, 28, 9, P.steel, 2) +
    rod('M6 2Q20 4 6 22', P.red, 5) +
    glass('M-26 -8H2L10 30H-34Z', fill('M-40 4H16V32H-40Z', lin(['#8A4E33', COFFEE]))) +
    slab(-12, -5, 32, 7, P.red, 2) +
    stud(26, 4, 5, P.red) +
    streak(34, -32, 8),
  // red espresso machine
  () =>
    slab(0, 42, 82, 84, P.red, 9) +
    slab(0, -26, 70, 9, '#FF8592', 4) +
    fill(box(-32, -12, 64, 42, 5), lin(['#7A1F3A', '#A42A48'])) +
    slab(0, -6, 24, 9, P.silver, 3) +
    rod('M10 -10H26', P.dark, 5) +
    line('M-3 -5V8M3 -5V8', COFFEE, 2.4) +
    cup(0, 26, 1.1) +
    slab(0, 36, 74, 8, P.silver, 3) +
    stud(-24, -20, 4, P.mint) +
    stud(24, -20, 4, P.yellow),
  // wide steel bar machine
  () =>
    pair((s) => slab(s * 36, 43, 11, 10, P.dark, 3)) +
    cup(-22, -32, 0.7, P.coral) +
    cup(-2, -32, 0.7, P.mint) +
    cup(18, -32, 0.7, P.yellow) +
    slab(0, 38, 96, 70, P.silver, 7) +
    slab(0, -9, 96, 20, P.mint, 6) +
    gauge(0, -19, 9) +
    fill(box(-42, -6, 84, 32, 4), lin(['#6A5A8C', '#8F7FB2'])) +
    pair(
      (s) =>
        slab(s * 22, -1, 20, 8, P.steel, 2) + rod(`M${s * 26} -5L${s * 40} -2`, P.dark, 4.5) + cup(s * 22, 23, 0.95),
    ) +
    slab(0, 34, 90, 9, P.steel, 3),
  // upright copper dome machine
  () =>
    slab(0, 43, 80, 14, P.copper, 5) +
    slab(0, 32, 62, 10, P.gold, 3) +
    body('M-28 24V-8Q-28 -34 0 -34Q28 -34 28 -8V24Z', P.copper) +
    slab(0, -4, 64, 8, P.gold, 3) +
    body(star(0, -38, 11), P.gold) +
    pair((s) => rod(`M${s * 28} 6H${s * 42}V14`, P.gold, 5) + stud(s * 28, 6, 5, P.red) + cup(s * 36, 36, 0.72)) +
    gauge(0, 10, 12) +
    streak(-18, -20, 9, 4),
];

export const tdrop2: Drawing[] = [
  thing('hot-beverage'),
  // wide turquoise cup seen from above
  () =>
    at(
      -3,
      -6,
      ball(2, 14, 46, P.white, 30) +
        rod('M30 -4Q50 -14 46 4Q44 12 32 12', P.mint, 8) +
        ball(-2, 2, 37, P.mint, 33) +
        fill(oval(-2, -1, 30, 26), lin(['#C98552', '#9A5A36'])) +
        body(heart(-2, 0, 18), P.cream) +
        fill(heart(-2, -4, 7), '#D9A070'),
    ),
  thing('cup-with-straw'),
  thing('bubble-tea'),
  thing('tropical-drink'),
];
