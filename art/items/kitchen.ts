/** Fridges, ovens, cakes and fruit. */
import { at, bow, box, fill, leaf, lin, line, oval, pair, WHITE } from '../kit';
import { ball, body, type Drawing, form, glass, P, rod, slab, streak, stud, thing, tub } from './parts';

const handle = (x: number, y: number, h: number, colour = P.silver) => rod(`M${x} ${y}v${h}`, colour, 5);
const shelves = (x: number, w: number, ys: number[]) =>
  ys.map((y) => line(`M${x - w / 2} ${y}h${w}`, WHITE, 2.6)).join('');

export const drop4: Drawing[] = [
  // smiling avocado magnet
  () =>
    body('M0 -46Q16 -46 22 -20Q38 -4 38 14Q36 44 0 44Q-36 44 -38 14Q-38 -4 -22 -20Q-16 -46 0 -46Z', '#3E9B4F') +
    body('M0 -37Q10 -37 15 -15Q29 0 29 14Q27 35 0 35Q-27 35 -29 14Q-29 0 -15 -15Q-10 -37 0 -37Z', '#E9F2A0') +
    ball(0, 17, 14, P.walnut) +
    pair((s) => fill(oval(s * 9, -10, 3.2, 4.4), P.dark) + fill(oval(s * 16, -2, 4, 2.6), P.coral, 0.8)) +
    line('M-5 -3Q0 2 5 -3', P.dark, 3),
  thing('ice', { size: 98 }),
  // clear food box
  () =>
    at(
      0,
      -9,
      glass(
        box(-42, -10, 84, 50, 12),
        ball(-20, 20, 18, P.leaf) +
          ball(14, 22, 20, P.green) +
          ball(0, 28, 14, P.leaf) +
          ball(-6, 10, 9, P.red) +
          ball(24, 10, 8, P.yellow) +
          ball(-32, 32, 9, P.red) +
          ball(28, 32, 9, P.orange),
      ) +
        slab(0, -6, 96, 17, P.green, 6) +
        line('M-36 -17H20', WHITE, 3.5, 0.6) +
        streak(-35, 6, 24, 4),
    ),
  // knee-high mint fridge
  () =>
    pair((s) => slab(s * 24, 43, 10, 9, P.dark, 3)) +
    slab(0, 38, 70, 64, P.mint, 14) +
    slab(0, 32, 58, 52, '#74E0D1', 11) +
    ball(-18, 6, 7, P.gold) +
    fill(oval(-18, 6, 3), P.brass) +
    line('M8 -10H20', WHITE, 4, 0.8),
  // tall red fridge
  () =>
    pair((s) => slab(s * 20, 43, 9, 8, P.dark, 3)) +
    slab(0, 38, 60, 84, P.red, 15) +
    line('M-29 -14H29', '#9E1F3A', 3) +
    handle(-19, -32, 9) +
    handle(-19, -2, 18) +
    slab(6, -24, 22, 6, P.silver, 3) +
    line('M-18 28H18', P.silver, 4) +
    streak(20, -2, 20, 4, 0.5),
  // silver fridge
  () =>
    pair((s) => slab(s * 28, 44, 10, 8, P.dark, 3)) +
    slab(0, 40, 80, 84, '#B5AACF', 6) +
    line('M0 -43V40', '#6F5F95', 3) +
    handle(-6, -20, 34) +
    handle(6, -20, 34) +
    slab(-22, 6, 22, 30, P.dark, 4) +
    fill(box(-30, -21, 16, 6, 2), '#74E0D1') +
    tub(-22, -3, 4, 12, 8, P.sky, 1) +
    line('M-33 30H-12M12 30H33', WHITE, 3, 0.5),
  // wide fridge, both doors open
  () =>
    slab(0, 42, 58, 86, P.cream, 5) +
    fill(box(-24, -37, 48, 73, 3), lin(['#FFF9D9', '#FFE08A'])) +
    shelves(0, 48, [-16, 4, 22]) +
    ball(-14, -22, 6, P.red) +
    slab(0, -17, 9, 15, P.sky, 3) +
    ball(14, -22, 6, P.orange) +
    slab(-12, 3, 16, 9, P.yellow, 2) +
    ball(4, -3, 6, P.leaf) +
    slab(16, 3, 8, 14, P.coral, 2) +
    ball(-13, 16, 6, P.violet) +
    slab(6, 21, 20, 8, P.pink, 2) +
    ball(-10, 30, 6, P.green) +
    ball(4, 30, 6, P.orange) +
    ball(15, 31, 5, P.red) +
    pair(
      (s) =>
        form(
          [
            [s * 28, -43],
            [s * 48, -36],
            [s * 48, 46],
            [s * 28, 42],
          ],
          P.cream,
          3,
        ) +
        line(`M${s * 33} -33L${s * 44} -29V38L${s * 33} 34Z`, P.gold, 2.4) +
        handle(s * 45, -2, 12, P.gold),
    ) +
    slab(0, -40, 62, 6, P.gold, 3),
];

/** An oven's glowing window. */
const hot = (x: number, y: number, w: number, h: number, inside = '') =>
  slab(x, y + h, w, h, P.dark, 4) +
  fill(box(x - w / 2 + 4, y + 4, w - 8, h - 8, 2.5), lin(['#FF9A3D', '#FFD76A'])) +
  inside +
  line(`M${x - w / 2 + 9} ${y + 8}l6 0`, WHITE, 2.4, 0.8);
const buns = (x: number, y: number) => [-13, 0, 13].map((dx) => ball(x + dx, y, 7, P.wood, 6)).join('');
const flame = (x: number, y: number, s: number) =>
  at(
    x,
    y,
    body('M0 -22Q15 -6 11 6Q8 14 0 14Q-8 14 -11 6Q-13 -4 -6 -10Q-4 -4 0 -22Z', P.orange) +
      fill('M0 -6Q8 4 4 11Q0 14 -4 11Q-7 5 0 -6Z', '#FFE27A'),
    s,
  );

export const sdrop8: Drawing[] = [
  thing('egg'),
  thing('butter', { size: 110, y: -16 }),
  // white flour sack
  () =>
    ball(34, 38, 15, P.white, 6) +
    body('M-30 -24Q-40 0 -38 30Q-36 44 0 43Q36 44 38 30Q40 0 30 -24Z', P.white) +
    body('M-32 -44Q-14 -36 0 -40T32 -44L28 -20Q0 -14 -28 -20Z', P.cream) +
    line('M-27 -21Q0 -14 27 -21', P.red, 5) +
    line('M0 34V2', P.brass, 3) +
    [4, 13, 22].map((y) => pair((s) => leaf(0, y + 4, 13, s * 42, P.gold, 0.6))).join('') +
    leaf(0, 4, 13, 0, P.gold, 0.6),
  // ball of dough
  () =>
    ball(0, 20, 40, '#FBE0AE', 22) +
    fill(oval(-14, 8, 12, 5), WHITE, 0.7) +
    at(
      0,
      -14,
      rod('M-46 0H46', P.walnut, 7) + slab(0, 9, 62, 18, P.wood, 8) + line('M-22 -4H12', WHITE, 3, 0.5),
      1,
      -24,
    ),
  // small orange toaster oven
  () =>
    pair((s) => slab(s * 28, 42, 10, 8, P.dark, 3)) +
    slab(0, 37, 86, 52, P.orange, 9) +
    hot(-11, -7, 54, 36) +
    stud(30, -2, 5.5, P.cream) +
    stud(30, 14, 5.5, P.cream) +
    line('M-34 -12H14', P.silver, 4),
  // blue countertop oven
  () =>
    pair((s) => slab(s * 32, 43, 10, 8, P.dark, 3)) +
    slab(0, 38, 90, 72, P.blue, 8) +
    [-22, 0, 22].map((x) => stud(x, -21, 6, P.cream)).join('') +
    rod('M-30 -8H30', P.silver, 5) +
    hot(0, -3, 74, 34) +
    line('M-30 18H30', P.dark, 2, 0.6),
  // black built-in oven
  () =>
    slab(0, 42, 84, 84, '#4B3B63', 5) +
    fill(box(-34, -36, 68, 12, 3), '#2E2342') +
    line('M-10 -30H10', '#74E0D1', 4) +
    stud(-26, -30, 4, P.silver) +
    stud(26, -30, 4, P.silver) +
    rod('M-28 -16H28', P.silver, 5) +
    hot(0, -9, 72, 34) +
    slab(0, 39, 92, 8, P.silver, 3) +
    buns(-13, 27) +
    buns(13, 27),
  // tall steel oven
  () =>
    slab(0, 43, 66, 88, P.silver, 5) +
    [-20, 0, 20].map((x) => stud(x, -37, 4, P.red)).join('') +
    [-27, 8].map((y) => rod(`M-24 ${y}H24`, P.steel, 4.5) + hot(0, y + 4, 56, 26, buns(0, y + 22))).join(''),
  // domed brick oven
  () =>
    slab(18, -18, 16, 24, '#C9603E', 2) +
    slab(18, -40, 20, 6, P.cream, 2) +
    body('M-46 40V8Q-44 -34 0 -34Q44 -34 46 8V40Z', '#E58059', {
      inside:
        line('M-50 24H50M-50 8H50M-50 -8H50M-50 -22H50', '#FFD5B5', 2.4) +
        line('M-30 24V40M30 24V40M-38 8V24M38 8V24M-20 -22V-8M20 -22V-8M0 -34V-22', '#FFD5B5', 2.4),
    }) +
    body('M-25 40V16Q-24 -8 0 -8Q24 -8 25 16V40Z', P.cream) +
    fill('M-19 40V17Q-18 -2 0 -2Q18 -2 19 17V40Z', '#5B2A2A') +
    flame(0, 25, 1.05) +
    slab(0, 43, 96, 8, P.walnut, 3),
  // cream
  () =>
    tub(0, -46, -24, 32, 52, P.cream, 2) +
    slab(0, -21, 62, 7, P.gold, 2) +
    flame(-26, -13, 0.36) +
    flame(26, -13, 0.36) +
    slab(0, 42, 94, 50, P.cream, 5) +
    slab(0, -3, 98, 9, P.dark, 3) +
    slab(0, -9, 20, 9, P.red, 3) +
    [-36, -18, 0, 18, 36].map((x) => stud(x, 3, 3.4)).join('') +
    [-1, 1]
      .flatMap((s) =>
        [10, 26].map(
          (y) =>
            slab(s * 23, y + 14, 42, 14, P.dark, 3) +
            fill(box(s * 23 - 16, y + 4, 32, 7, 2), lin(['#FF9A3D', '#FFD76A'])) +
            line(`M${s * 23 - 16} ${y}h32`, P.gold, 3),
        ),
      )
      .join(''),
];

export const tdrop3: Drawing[] = [
  thing('cookie', { size: 94 }),
  thing('croissant'),
  thing('cupcake'),
  thing('shortcake'),
  thing('birthday-cake'),
];

export const sdrop9: Drawing[] = [
  thing('cherries'),
  thing('strawberry'),
  thing('tangerine'),
  thing('peach'),
  thing('pineapple'),
  thing('watermelon'),
  // wicker basket
  () =>
    rod('M-40 6Q-36 -46 0 -46Q36 -46 40 6', P.wood, 6) +
    at(-2, -24, thing('pineapple', { size: 52 })()) +
    ball(-26, -8, 14, P.red) +
    ball(24, -12, 15, P.orange) +
    ball(4, -4, 13, P.leaf) +
    [
      [-10, -4],
      [-14, 4],
      [36, 0],
      [30, 4],
    ]
      .map(([x, y]) => ball(x, y, 6.5, P.violet))
      .join('') +
    tub(0, 2, 42, 90, 72, P.oak, 8, {
      inside:
        line('M-50 14H50M-50 24H50M-50 34H50', P.walnut, 2.5, 0.45) +
        line('M-30 0V46M-15 0V46M0 0V46M15 0V46M30 0V46', P.walnut, 2, 0.35),
    }) +
    slab(0, 10, 96, 12, P.wood, 5) +
    bow(0, 18, 0.8, P.red),
];
