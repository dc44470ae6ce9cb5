/** What else stands along the gallery, in the first style. Drawn like the pieces of the studio. */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  grain,
  knob,
  leaf,
  line,
  num,
  onWall,
  oval,
  pair,
  pale,
  poly,
  ramp,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { friend, INK, type Piece, RED, rod } from './motifs';

/** One length of the gallery's railing. */
export const railing: Piece = ({ metal, cloth }, _, width, height) => {
  const half = width / 2;
  const rods = Array.from({ length: 6 }, (_, i) => `M${num(-half + (i + 0.5) * (width / 6))} -6V${-height + 8}`).join(
    '',
  );
  return (
    line(rods, deep(metal, 0.6), 4) +
    line(rods, metal, 2.6) +
    line(`M${-half} -7H${half}`, metal, 4.5) +
    rod(`M${-half + 2} 0V${-height + 6}`, metal, 5.5) +
    line(`M${-half} ${-height + 5}H${half}`, deep(cloth, 0.9), 8.5) +
    line(`M${-half} ${-height + 5}H${half}`, cloth, 6.5) +
    line(`M${-half} ${-height + 3}H${half}`, '#FFFFFF', 1.8, 0.7)
  );
};

/** A printer's chest: seven flat drawers, one with a ribbon that wants out. */
export const drawers: Piece = ({ wood, cloth, metal, pop, pop2 }, eye, width) => {
  const half = width / 2 - 2;
  const rows = 6;
  const row = (i: number) => {
    const y = -98 + i * 14.4;
    const colour = i === 2 ? cloth : i === 4 ? pale(cloth, 0.55) : pale(wood, 0.35);
    return (
      form(box(-half + 6, y, (half - 6) * 2, 12.4, 2.5), colour, 2.5) +
      form(box(-9, y + 2.6, 18, 7, 1.5), '#FFFBF2', 1) +
      line(`M-5 ${y + 6.2}h9`, INK, 1.4, 0.6)
    );
  };
  return (
    eye.ground(width - 10, 28, 0.34) +
    pair((side) => rod(`M${side * (half - 8)} -12V-1`, metal, 5)) +
    eye.block(-half, -104, half * 2, 94, 18, wood, { radius: 5, depth: 5 }) +
    Array.from({ length: rows }, (_, i) => row(i)).join('') +
    line('M20 -62Q34 -56 27 -44T34 -26', pop, 4.5) +
    line('M21 -62Q33 -57 26 -45', '#FFFFFF', 1.4, 0.5) +
    at(
      -12,
      -113,
      form(box(-17, -20, 34, 21, 5), INK, 3.5) +
        form(box(-9, -25, 14, 7, 2), INK, 2) +
        form(oval(0, -9, 8.5), '#D8CFDD', 2.5) +
        fill(oval(0, -9, 5.5), '#3E6E9A') +
        fill(oval(-2, -11, 1.8), '#FFFFFF') +
        fill(oval(12, -15, 2), RED),
    ) +
    at(
      24,
      -113,
      form('M-8 -13H8V0H-8Z', pop2, 2.5) +
        line('M-8 -9H8M-8 -5H8', '#FFFFFF', 1.2, 0.5) +
        form(box(-10, -16, 20, 4, 2), wood, 1) +
        form(box(-10, -2, 20, 4, 2), wood, 1),
    )
  );
};

/** She starts running tomorrow. Until then it holds her coat. */
export const treadmill: Piece = ({ linen, metal, cloth, pop2 }, eye, width, height) => {
  const half = width / 2;
  const coat = curve(
    points(`-30,-142! -18,-150 4,-149 20,-141! 30,-112 33,-72 30,-50! 10,-44 -8,-46 -34,-52! -36,-84 -34,-116`),
  );
  const belt = poly(
    [
      [-half + 4, -10],
      [half - 8, -10],
      [half - 20, -40],
      [-half + 18, -40],
    ],
    8,
  );
  return (
    eye.ground(width - 12, 46, 0.34) +
    form(box(-half + 2, -15, width - 8, 14, 7), linen, 4, line(`M${-half + 10} -7H${half - 14}`, cloth, 3)) +
    form(belt, INK, 4, line('M-44 -18H48M-40 -26H43M-36 -33H39', '#FFFFFF', 1.4, 0.16)) +
    pair((side) => rod(`M${side * (half - 16)} -16L${side * (half - 25)} ${-height + 40}`, metal, 6)) +
    form(box(-half + 14, -height + 18, width - 28, 25, 10), linen, 5) +
    at(
      22,
      0,
      form(box(-15, -height + 21, 32, 18, 4), pop2, 3, line(`M-10 ${-height + 31}l5 -5l5 7l5 -10l6 6`, '#FFFFFF', 1.8)),
    ) +
    knob(-half + 25, -height + 30, 4, '#F26A50') +
    at(
      -20,
      -14,
      soft(curve(points('-26,-138 24,-138 38,-60 32,-44 -28,-46')), '#5B2F4A', 0.3, 5) +
        form(
          coat,
          cloth,
          8,
          line('M-6 -146Q-2 -100 -6 -46M16 -138Q20 -100 16 -48M-24 -138Q-26 -100 -22 -50', ramp(cloth).deep, 3.4, 0.5),
        ) +
        form(curve(points('-24,-148! -6,-154 14,-148! 6,-132 -4,-126 -16,-132')), pale(cloth, 0.35), 4) +
        [-108, -90, -72].map((y) => knob(2, y, 3, '#F26A50')).join('') +
        form(box(-26, -88, 17, 5, 2), deep(cloth, 0.35), 2) +
        at(
          30,
          -94,
          line('M0 -8V2', '#C9A08C', 1.5) +
            form(box(-9, 1, 19, 13, 2), '#FFFBF2', 2) +
            title(0.5, 7.5, '明天', 7.6, RED),
          1,
          8,
        ),
      0.88,
    )
  );
};

/** A round table for breakfast and late editions. */
export const diningTable: Piece = ({ wood, metal, linen, cloth, pop, pop2 }, eye, width) => {
  const half = width / 2;
  const chair = (side: number) =>
    at(
      side * (half - 24),
      0,
      rod('M-15 -46L-19 -2M15 -46L19 -2', metal, 4) +
        form(box(-21, -112, 42, 32, [15, 15, 8, 8]), side < 0 ? cloth : pop2, 6) +
        rod('M-14 -82V-50M14 -82V-50', metal, 4) +
        form(oval(0, -49, 24, 9), side < 0 ? cloth : pop2, 5),
    );
  const cup = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      fill(oval(0, 0, 10, 3.4), '#FFFFFF') +
        line(oval(0, 0, 10, 3.4), '#D9C3C6', 1) +
        form('M-6 -9H6L4.5 0H-4.5Z', colour, 2) +
        line('M6 -7q5 1 0 5', colour, 2),
    );
  return (
    eye.ground(width - 30, 46, 0.34) +
    chair(-1) +
    chair(1) +
    form('M-7 -66H7L9 -12H-9Z', metal, 4) +
    form('M-34 -4Q0 -20 34 -4Q0 6 -34 -4Z', metal, 4) +
    soft(oval(0, -56, 54, 9), '#5B2F4A', 0.3, 5) +
    form(`M${-half + 28} -78v7A${half - 28} 18 0 0 0 ${half - 28} -71v-7Z`, deep(wood, 0.3), 3) +
    form(oval(0, -78, half - 28, 18), pale(wood, 0.42), 5, grain(-60, -92, 120, 30, wood, 3)) +
    at(
      -2,
      -82,
      form('M-19 -16H19Q17 0 7 0H-7Q-17 0 -19 -16Z', linen, 4) +
        [
          [-10, -18],
          [1, -21],
          [11, -18],
        ]
          .map(([x, y]) => form(oval(x, y, 7.4, 6.6), '#FFD84E', 2.5))
          .join('') +
        leaf(12, -22, 12, 40, '#5DB880') +
        form('M-20 -16H20L18 -10H-18Z', linen, 2),
    ) +
    cup(-40, -76, pop) +
    cup(40, -74, cloth)
  );
};

/** Photographs on a wire, and her column with room for one more. */
export const photoWall: Piece = ({ metal, cloth, pop, pop2, linen }, _, width, height) => {
  const frame = (x: number, y: number, w: number, h: number, colour: string, art: string, turn = 0) =>
    at(
      x,
      y,
      onWall(box(-w / 2, -h / 2, w, h, 4), 5, 7, 0.26) +
        form(box(-w / 2, -h / 2, w, h, 4), colour, 4) +
        fill(box(-w / 2 + 6, -h / 2 + 6, w - 12, h - 12, 2), '#FFFBF2') +
        clip(
          box(-w / 2 + 6, -h / 2 + 6, w - 12, h - 12, 2),
          art + fill(`M${-w / 2} ${-h / 2}h${w * 0.6}L${-w / 2} ${h * 0.3}Z`, '#FFFFFF', 0.16),
        ),
      1,
      turn,
    );
  const ground = (colour: string) => fill(rect(-90, -90, 180, 180), colour);
  const [left, top] = [-width / 2, -height];
  const lips =
    fill(curve(points('-26,0! -12,-11 0,-6 12,-11 26,0! 12,12 0,14 -12,12')), '#F0503A') +
    line('M-24 0Q0 6 24 0', '#A82A3A', 2.4) +
    fill(oval(-9, -5, 6, 2), '#FFFFFF', 0.7);
  const shoe = fill('M-24 8Q-10 -4 0 2L18 -18L24 -12V14H20L17 -2Q4 14 -10 14H-24Z', pop2);
  const cat =
    fill(oval(0, 14, 20, 18), INK) +
    fill(oval(0, -8, 13, 12), INK) +
    fill('M-13 -10L-12 -24L-3 -18ZM13 -10L12 -24L3 -18Z', INK) +
    fill(oval(-5, -9, 2.6), cloth) +
    fill(oval(5, -9, 2.6), cloth);
  return (
    frame(
      left + 60,
      top + 62,
      104,
      118,
      metal,
      ground(pale(cloth, 0.35)) +
        at(0, 4, friend('#D3935F', '#5A3A34', pop)) +
        fill(rect(-46, -53, 92, 15), pop) +
        title(0, -45, '晚晴专栏', 11),
    ) +
    frame(left + 150, top + 34, 64, 62, cloth, ground('#FFE1D6') + at(0, 0, lips, 0.82)) +
    frame(left + 203, top + 66, 52, 76, linen, ground('#D3EEEA') + at(0, 8, cat, 0.9)) +
    frame(left + 147, top + 98, 56, 54, pop, ground('#FFF0CE') + at(0, 0, shoe, 0.78)) +
    frame(
      left + 38,
      top + 152,
      58,
      48,
      pop2,
      ground('#FFE9B8') + at(0, -4, friend('#FFD6BE', '#C8552E', '#5DB880'), 0.66),
    ) +
    frame(
      left + 103,
      top + 153,
      52,
      50,
      linen,
      ground('#F6D9E6') + at(0, -4, friend('#F0B68E', '#4A3C58', '#B79CED'), 0.66),
    ) +
    frame(
      left + 182,
      top + 150,
      84,
      54,
      metal,
      ground('#BFE6F5') + fill(oval(18, -6, 9), '#FFE08A') + fill('M-50 14L-20 -8L4 12L22 0L50 16V40H-50Z', pop2),
    )
  );
};
