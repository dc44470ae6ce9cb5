/** What else stands along the salon's gallery. */
import {
  arch,
  at,
  bow,
  box,
  clip,
  curve,
  deep,
  fill,
  heart,
  knob,
  line,
  num,
  onWall,
  oval,
  type Point,
  pair,
  poly,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { friend, type Piece, rod } from './motifs';
import { cabriole, PLUM, ROSE } from './salon';

/** Gold curls under a velvet rail. */
export const railing: Piece = ({ metal, cloth }, _, width, height) => {
  const half = width / 2;
  const curls = Array.from({ length: 5 }, (_unused, i) => {
    const x = -half + (i + 0.5) * (width / 5);
    return `M${num(x)} -7V${-height + 9}M${num(x)} -18q-11 -2 -10 -12t9 -4M${num(x)} -18q11 -2 10 -12t-9 -4M${num(x)} -40q-9 -1 -8 -8M${num(x)} -40q9 -1 8 -8`;
  }).join('');
  return (
    line(curls, deep(metal, 0.9), 3.8) +
    line(curls, metal, 2.6) +
    line(`M${-half} -6H${half}`, metal, 4.5) +
    line(`M${-half} ${-height + 6}H${half}`, deep(cloth, 0.9), 10) +
    line(`M${-half} ${-height + 6}H${half}`, cloth, 7.5) +
    line(`M${-half} ${-height + 4}H${half}`, '#FFFFFF', 1.8, 0.6) +
    form(arch(-half - 1, -height + 2, 9, height - 2, 5), metal, 3)
  );
};

/** A chest with hips. The hat is for good news. */
export const drawers: Piece = ({ trim, metal, cloth, pop, linen }, eye, width) => {
  const half = width / 2 - 2;
  const body = curve(
    points(
      `${-half + 6},-98! ${half - 6},-98! ${half},-72 ${half - 5},-44 ${half - 12},-16! ${-half + 12},-16! ${-half + 5},-44 ${-half},-72`,
    ),
  );
  return (
    eye.ground(width - 16, 28, 0.34) +
    pair((side) => cabriole(side * (half - 12), -24, side, trim, metal)) +
    form(
      body,
      trim,
      7,
      [-71, -44]
        .map(
          (y) =>
            line(`M${-half} ${y}Q0 ${y + 7} ${half} ${y}`, deep(trim, 1), 2.4, 0.7) +
            line(`M${-half} ${y + 3}Q0 ${y + 10} ${half} ${y + 3}`, metal, 2),
        )
        .join(''),
    ) +
    [-84, -57, -30]
      .map((y, i) => pair((side) => knob(side * (17 - i), y + 3, 4, metal)) + fill(heart(0, y + 3, 4.6), cloth))
      .join('') +
    form(box(-half + 2, -106, half * 2 - 4, 10, 5), '#FBD0C8', 3) +
    at(
      -2,
      -106,
      form('M-5 0V-8H5V0Z', metal, 2) +
        form(curve(points('-36,-8! -14,-18 14,-18 36,-8! 14,-1 -14,-1')), cloth, 4) +
        form(curve(points('-17,-14 -14,-32 0,-36 14,-32 17,-14 0,-10')), cloth, 4) +
        line('M-17 -17Q0 -11 17 -17', linen, 4) +
        at(14, -20, line('M0 0Q14 -16 22 -10', pop, 5)),
    )
  );
};

/** Rose, gold, and never once switched on. */
export const treadmill: Piece = ({ trim, metal, cloth, pop2 }, eye, width, height) => {
  const half = width / 2;
  const belt = poly(
    [
      [-half + 4, -10],
      [half - 8, -10],
      [half - 20, -40],
      [-half + 18, -40],
    ],
    8,
  );
  const fur = Array.from(
    { length: 13 },
    (_, i): Point => [-20 + i * 3.6, -134 + Math.sin((i / 12) * Math.PI) * 9 + (i % 2 ? 6 : 0)],
  );
  const coat = curve(
    points('-32,-134! -20,-142 4,-141 20,-133! 32,-106 38,-66 36,-42! 8,-36 -10,-38 -40,-44! -42,-76 -37,-108'),
  );
  return (
    eye.ground(width - 12, 46, 0.34) +
    form(box(-half + 2, -15, width - 8, 14, 7), ROSE, 4, line(`M${-half + 10} -7H${half - 14}`, metal, 3)) +
    form(belt, PLUM, 4, line('M-44 -18H48M-40 -26H43M-36 -33H39', '#FFFFFF', 1.4, 0.2)) +
    pair((side) =>
      rod(`M${side * (half - 16)} -16Q${side * (half - 14)} -80 ${side * (half - 26)} ${-height + 40}`, metal, 6),
    ) +
    form(box(-half + 14, -height + 18, width - 28, 25, 12), ROSE, 5) +
    fill(heart(24, -height + 31, 8), cloth) +
    at(
      -18,
      -16,
      soft(coat, '#5B2F4A', 0.3, 5) +
        form(
          coat,
          pop2,
          8,
          line('M-8 -138Q-4 -90 -10 -40M18 -130Q24 -90 22 -40M-26 -130Q-30 -90 -28 -44', deep(pop2, 1), 3.4, 0.5),
        ) +
        form(curve([...fur, ...[...fur].reverse().map(([x, y], i): Point => [x, y - 16 - (i % 2 ? 4 : 0)])]), trim, 4) +
        [-100, -82, -64].map((y) => knob(2, y, 3.4, metal)).join('') +
        at(
          30,
          -88,
          line('M0 -8V2', '#C9A08C', 1.5) +
            form(box(-9, 1, 19, 13, 2), '#FFFBF2', 2) +
            title(0.5, 7.5, '明天', 7.6, '#F0503A'),
          1,
          8,
        ),
      0.9,
    )
  );
};

/** Two chairs of bent wire, and a croissant that belongs to nobody. */
export const diningTable: Piece = ({ metal, trim, cloth, pop2 }, eye, width) => {
  const half = width / 2;
  const chair = (side: number) =>
    at(
      side * (half - 24),
      0,
      rod('M-14 -46Q-20 -24 -18 -2M14 -46Q20 -24 18 -2', metal, 3.6) +
        line(heart(0, -88, 27), deep(metal, 0.8), 6) +
        line(heart(0, -88, 27), metal, 4.2) +
        line(heart(0, -86, 13), metal, 3) +
        rod('M-12 -66V-52M12 -66V-52', metal, 3.6) +
        form(oval(0, -50, 23, 9), cloth, 5) +
        line('M-20 -45Q0 -34 20 -45', '#FFFFFF', 2, 0.5),
    );
  const croissant = form(
    curve(points('-17,-2! -12,-12 0,-16 12,-12 17,-2! 8,-5 0,-7 -8,-5')),
    '#E9A75E',
    3,
    line('M-7 -14L-5 -5M0 -16V-7M7 -14L5 -5', '#B9703A', 2, 0.6),
  );
  return (
    eye.ground(width - 30, 46, 0.34) +
    chair(-1) +
    chair(1) +
    rod('M0 -66V-14M0 -16Q-22 -16 -30 -3M0 -16Q22 -16 30 -3', metal, 5) +
    soft(oval(0, -56, 54, 9), '#5B2F4A', 0.28, 5) +
    form(`M${-half + 30} -78v6A${half - 30} 17 0 0 0 ${half - 30} -72v-6Z`, metal, 3) +
    form(
      oval(0, -78, half - 30, 17),
      '#FFF3EC',
      5,
      line('M-50 -80q24 -12 46 -4t50 -6M-20 -68q20 -6 50 2', '#E79A94', 2, 0.5),
    ) +
    at(-22, -76, fill(oval(0, 0, 22, 6.5), '#FFFFFF') + line(oval(0, 0, 22, 6.5), metal, 1.6) + croissant) +
    at(
      28,
      -77,
      form('M-9 -26Q-12 -8 -9 0H9Q12 -8 9 -26Z', trim, 4) +
        form(curve(points('-9,-26! 0,-36 9,-26!')), cloth, 2.5) +
        knob(0, -35, 3, metal) +
        line('M9 -20q9 1 6 11', metal, 3),
    ) +
    at(4, -70, form('M-6 -9H6L4.5 0H-4.5Z', pop2, 2))
  );
};

/** Gold on gold, like everybody's aunt in Paris. */
export const photoWall: Piece = ({ metal, cloth, pop2, linen, pop }, _, width, height) => {
  const [left, top] = [-width / 2, -height];
  const ground = (colour: string) => fill(rect(-90, -90, 180, 180), colour);
  const framed = (x: number, y: number, outer: string, inner: string, colour: string, art: string, crown = '') =>
    at(
      x,
      y,
      onWall(outer, 5, 7, 0.26) +
        form(outer, colour, 5) +
        fill(inner, linen) +
        clip(inner, art + fill('M-70 -70H0L-50 70H-70Z', '#FFFFFF', 0.16)) +
        line(inner, deep(colour, 0.9), 1.5, 0.6) +
        crown,
    );
  const cat =
    fill(oval(0, 16, 19, 17), PLUM) +
    fill(oval(0, -6, 13, 12), PLUM) +
    fill('M-13 -8L-12 -22L-3 -16ZM13 -8L12 -22L3 -16Z', PLUM) +
    fill(oval(-5, -7, 2.6), pop) +
    fill(oval(5, -7, 2.6), pop);
  const tower = fill('M-4 -34H4L6 -8L18 30H8Q0 12 -8 30H-18L-6 -8Z', PLUM) + line('M-8 -4H8M-12 12H12', PLUM, 4);
  return (
    framed(
      left + 112,
      top + 92,
      box(-50, -62, 100, 124, 14),
      box(-39, -51, 78, 102, 8),
      metal,
      ground('#FFD9CC') +
        at(0, 2, friend('#D3935F', '#5A3A34', cloth)) +
        fill(rect(-46, 32, 92, 22), PLUM) +
        title(0, 41.5, '晚晴专栏', 12),
      bow(0, -64, 0.9, cloth),
    ) +
    framed(
      left + 32,
      top + 54,
      oval(0, 0, 31, 38),
      oval(0, 0, 23, 30),
      metal,
      ground('#D9EEF0') + at(0, 2, cat, 0.82),
    ) +
    framed(
      left + 197,
      top + 56,
      oval(0, 0, 32, 40),
      oval(0, 0, 24, 32),
      metal,
      ground('#FFE9B8') + at(0, -2, friend('#FFD6BE', '#C8552E', pop2), 0.74),
    ) +
    framed(
      left + 34,
      top + 132,
      box(-29, -32, 58, 64, 8),
      box(-21, -24, 42, 48, 4),
      ROSE,
      ground('#BFE6F5') + at(0, -2, tower, 0.66),
    ) +
    framed(
      left + 196,
      top + 136,
      heart(0, 0, 34),
      heart(0, 0, 25),
      cloth,
      ground('#F6D9E6') + at(0, -6, friend('#F0B68E', '#4A3C58', '#B79CED'), 0.62),
    )
  );
};
