/** What the levels collect, in 100 x 100 units around 0,0. Each has an outline of its own and reads at 40 pixels. */

import { ball, body, glass, P, rod, slab, streak } from '../items/parts';
import { at, bow, clip, fill, heart, lin, line, oval, pair, rad, ramp, WHITE } from '../kit';

/** A dark rim keeps pale things readable on pale ground. */
const rim = (d: string, colour: string, width = 5) => line(d, ramp(colour).deep, width);

export const lipstick = () =>
  at(
    0,
    0,
    slab(0, 46, 40, 42, P.dark, 6) +
      slab(0, 10, 34, 17, P.gold, 3) +
      body('M-13 -6V-30Q-12 -36 -4 -40L8 -46Q14 -47 14 -38V-6Z', P.red) +
      fill('M-6 -36L8 -43Q11 -43 11 -38L-7 -29Z', '#FFB0BA', 0.9) +
      streak(-12, 14, 22, 4, 0.35),
    1,
    14,
  );

const LENS = 'M-44 -10Q-44 -22 -30 -22H-14Q-6 -22 -6 -12Q-6 16 -25 16Q-44 16 -44 -10Z';
export const sunglasses = () =>
  pair((s) => `<g transform="scale(${s} 1)">${rod('M-40 -15L-48 -22', P.violet, 8)}</g>`) +
  rod('M-10 -12Q0 -20 10 -12', P.violet, 8) +
  pair(
    (s) =>
      `<g transform="scale(${s} 1)">${
        line(LENS, '#8D57DA', 10) +
        fill(LENS, lin(['#4B2F6B', '#7B4AA0'])) +
        clip(LENS, fill(s < 0 ? 'M-50 8L-22 -30H-12L-40 20Z' : 'M-10 8L-38 -30H-46L-18 20Z', WHITE, 0.35))
      }</g>`,
  );

export const handMirror = () =>
  at(
    0,
    0,
    slab(0, 48, 15, 38, P.coral, 7) +
      ball(0, -14, 34, P.coral) +
      fill(oval(0, -14, 24), lin([WHITE, '#8CD5F5'], [0, 0, 1, 1])) +
      line('M-13 -14L1 -29M-7 -5L9 -21', WHITE, 5, 0.95) +
      fill(heart(0, 32, 6), WHITE, 0.95),
    1,
    24,
  );

export const heel = () =>
  body(
    'M-42 28Q-48 14 -32 8Q-10 0 4 -20Q12 -34 30 -40Q40 -42 42 -30Q42 -8 36 4L33 40Q32 44 28 44Q25 44 25 40L24 14Q10 18 0 30Q-6 38 -18 38H-34Q-40 36 -42 28Z',
    P.blue,
  ) +
  fill('M-30 12Q-10 4 6 -16Q14 -26 30 -32Q26 -14 12 -4Q-6 8 -30 12Z', '#21408F', 0.8) +
  bow(-26, 10, 0.62, P.yellow);

export const ribbonBow = () => bow(0, -4, 1.55, P.violet);

/** Shared by the rack and by the panel of targets. */
export const nailPolish = (colour = P.coral) =>
  slab(0, -6, 20, 40, P.dark, 6) +
  streak(-4, -38, 22, 4, 0.45) +
  body('M-14 -8H14Q30 0 30 20Q30 46 12 46H-12Q-30 46 -30 20Q-30 0 -14 -8Z', colour) +
  line('M-19 10Q-17 4 -12 3', WHITE, 6, 0.95) +
  fill(heart(3, 25, 8), WHITE, 0.9);

const SPECKS = [
  [-7, -6],
  [6, -7],
  [0, 3],
  [-9, 5],
  [9, 4],
];
export const strawberry = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    body('M0 24Q-20 12 -21 -5Q-20 -18 -8 -17Q0 -20 8 -17Q20 -18 21 -5Q20 12 0 24Z', P.red) +
      SPECKS.map(([px, py]) => fill(oval(px, py, 1.6, 2.4), '#FFE39A')).join('') +
      body('M-15 -18Q-8 -22 -3 -19L0 -28L3 -19Q8 -22 15 -18Q8 -9 4 -12L0 -7L-4 -12Q-8 -9 -15 -18Z', P.green),
    scale,
  );

export const sodaCup = (full = 1) => {
  const cup = 'M-26 -22H26L20 44Q19 47 15 47H-15Q-19 47 -20 44Z';
  const top = 44 - 58 * full;
  return (
    rod('M4 -10L14 -46H28', P.coral, 7) +
    rim(cup, P.orange) +
    glass(cup, full ? fill(`M-30 ${top}Q-14 ${top - 7} 0 ${top}T30 ${top}V50H-30Z`, lin(['#FFB347', P.orange])) : '') +
    (full
      ? fill(oval(-8, 8, 4), WHITE, 0.7) + fill(oval(7, 24, 3), WHITE, 0.7) + fill(oval(6, -3, 3), WHITE, 0.7)
      : '') +
    slab(0, -18, 62, 10, P.white, 5) +
    streak(-16, -6, 30, 4, 0.7)
  );
};

export const rose = (scale = 1) =>
  at(
    0,
    0,
    body('M-2 8Q-40 6 -38 30Q-14 34 -2 8Z', P.green) +
      body('M2 8Q40 6 38 30Q14 34 2 8Z', P.green) +
      body('M0 28Q-40 24 -38 -10Q-34 -22 -22 -24Q-12 -42 4 -40Q24 -42 28 -22Q40 -18 38 -4Q36 26 0 28Z', P.red) +
      line(
        'M-36 -10Q-22 8 0 8Q24 8 37 -8M-21 -22Q-22 -6 -2 -6Q20 -6 27 -20M-8 -24Q-8 -14 4 -15Q14 -17 11 -26Q6 -34 -4 -30',
        ramp(P.red).ink,
        4.5,
        0.75,
      ) +
      line('M-30 -4Q-18 12 0 13M-16 -14Q-10 -2 0 -2', '#FFB3BE', 3, 0.8),
    scale,
  );

export const pearl = (r = 30) =>
  fill(oval(0, 0, r + 2.5), '#B48FC4') +
  fill(oval(0, 0, r), rad([WHITE, '#FFF4FA', '#F3D5EC', '#C9A6DC'], 0.36, 0.32, 0.72)) +
  fill(oval(-r * 0.34, -r * 0.4, r * 0.24, r * 0.16), WHITE) +
  line(`M${-r * 0.3} ${r * 0.66}Q${r * 0.4} ${r * 0.74} ${r * 0.66} ${r * 0.2}`, '#BFE6FF', r * 0.13, 0.85);

export const chick = () =>
  pair((s) => rod(`M${s * 10} 36V46M${s * 10} 46h${s * 7}`, P.orange, 5)) +
  ball(0, 2, 37, P.yellow, 38) +
  pair((s) => body(`M${s * 28} -2Q${s * 50} 2 ${s * 42} 22Q${s * 32} 22 ${s * 26} 12Z`, P.brass)) +
  rod('M0 -34Q-6 -44 -12 -43M0 -34Q4 -45 10 -45', P.brass, 5) +
  pair((s) => fill(oval(s * 14, -8, 5.4, 6.6), P.dark) + fill(oval(s * 14 - 2, -10.5, 2), WHITE)) +
  pair((s) => fill(oval(s * 23, 3, 5.5, 3.6), P.coral, 0.75)) +
  body('M-9 1Q0 -7 9 1Q4 12 0 12Q-4 12 -9 1Z', P.orange);

export const lotionDrop = () =>
  line('M0 -46C13 -20 34 -6 34 16A34 32 0 0 1 -34 16C-34 -6 -13 -20 0 -46Z', '#D1609C', 5) +
  body('M0 -46C13 -20 34 -6 34 16A34 32 0 0 1 -34 16C-34 -6 -13 -20 0 -46Z', P.pink) +
  line('M-21 18Q-19 33 -5 37', WHITE, 7, 0.9) +
  fill(heart(6, 14, 12), WHITE, 0.95);

export const photo = () =>
  at(
    0,
    0,
    line('M-32 -42H32V42H-32Z', '#8C6FA8', 5) +
      fill('M-33 -43H33V43H-33Z', lin([WHITE, '#F6EDF8'])) +
      fill('M-26 -36H26V18H-26Z', lin(['#7FD4FF', '#D9F4FF'])) +
      fill(oval(14, -24, 7), P.yellow) +
      fill('M-26 18V2L-10 -14L6 4L14 -4L26 8V18Z', P.green) +
      fill(heart(0, 31, 7), P.coral),
    1,
    -11,
  );

export const butterfly = () =>
  pair(
    (s) =>
      `<g transform="scale(${s} 1)">${
        body('M4 4Q14 2 34 10Q40 26 28 38Q14 42 4 14Z', P.orange) +
        body('M4 2Q6 -34 32 -42Q50 -40 47 -16Q42 8 4 8Z', P.violet) +
        fill(oval(31, -22, 8.5, 9.5), '#FFE27A') +
        fill(oval(22, 24, 5.5), WHITE, 0.9)
      }</g>`,
  ) +
  pair((s) => line(`M0 -24Q${s * 4} -40 ${s * 13} -43`, P.dark, 3.6)) +
  slab(0, 32, 11, 56, P.dark, 6);

export const perfume = (filled: number, stopper: boolean) => {
  const flacon = 'M-14 -30H14V-20Q44 -14 44 14Q44 46 26 46H-26Q-44 46 -44 14Q-44 -14 -14 -20Z';
  const bar = (i: number) => `M-46 ${30 - i * 20}H46V${48 - i * 20}H-46Z`;
  return (
    rim(flacon, P.lilac, 5) +
    glass(
      flacon,
      [0, 1, 2]
        .filter((i) => i < filled)
        .map((i) => fill(bar(i), lin([['#A87BEF', '#CF94F2', '#FFB0CE'][i], [P.violet, '#B468E0', P.pink][i]])))
        .join(''),
      '#E8DCFA',
    ) +
    line('M-33 27H33M-36 7H36', WHITE, 3, 0.85, 'stroke-dasharray="7 6"') +
    line('M-33 6Q-31 -6 -20 -9', WHITE, 6, 0.9) +
    line('M35 12Q36 34 24 38', WHITE, 4, 0.55) +
    slab(0, -25, 36, 9, P.gold, 3) +
    (stopper ? body(heart(0, -40, 14), P.coral) : '')
  );
};

export const cake = (strawberries: number) =>
  slab(0, 47, 94, 9, P.silver, 4) +
  slab(0, 40, 76, 36, '#F6B56F', 8) +
  line('M-36 26H36', P.coral, 6) +
  body(
    'M-39 14V-4Q-38 -12 0 -12Q38 -12 39 -4V14Q33 24 27 13Q20 30 12 14Q4 22 -3 14Q-10 30 -18 14Q-26 22 -30 14Q-36 20 -39 14Z',
    P.white,
  ) +
  fill(oval(0, -4, 34, 6), '#FFE0E6') +
  [-27, -9, 9, 27]
    .slice(0, strawberries)
    .map((x, i) => strawberry(x, i % 2 ? -15 : -18, 0.56))
    .join('');

export const apple = () =>
  rod('M2 -24Q2 -38 10 -44', P.walnut, 6) +
  body('M6 -32Q16 -48 36 -42Q30 -24 6 -28Z', P.leaf) +
  body(
    'M0 -24Q-14 -34 -28 -26Q-46 -12 -38 16Q-28 46 -10 45Q0 41 10 45Q28 46 38 16Q46 -12 28 -26Q14 -34 0 -24Z',
    P.red,
  ) +
  line('M-28 4Q-29 -12 -18 -17', WHITE, 7, 0.85);

export const pear = () =>
  rod('M2 -34Q2 -42 8 -47', P.walnut, 6) +
  body('M4 -38Q16 -50 32 -42Q24 -30 4 -34Z', P.green) +
  body(
    'M0 -38Q-16 -38 -17 -20Q-18 -8 -28 2Q-42 22 -28 38Q-16 48 0 46Q16 48 28 38Q42 22 28 2Q18 -8 17 -20Q16 -38 0 -38Z',
    '#D8DC3E',
  ) +
  line('M-25 22Q-26 10 -17 3', WHITE, 7, 0.85);
