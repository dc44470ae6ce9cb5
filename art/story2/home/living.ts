/** The gallery above, in the first style. Every piece is drawn up from the middle of its front foot and fills the box of its place. */
import {
  at,
  bloom,
  box,
  clip,
  curve,
  deep,
  fill,
  grain,
  knit,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  pale,
  poly,
  puff,
  ramp,
  rect,
  soft,
  stripes,
  type Theme,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { newsprint, title } from '../print';
import { poster } from './loft';
import { type Piece, rod } from './studio';

const INK = '#54465E';
const RED = '#F0503A';

/** A felt sofa for two and a manuscript. */
export const sofa: Piece = ({ cloth, wood }, eye, width, height) => {
  const half = width / 2;
  const back = curve(
    points(
      `${-half + 18},-40 ${-half + 14},${-height + 44} ${-half + 44},${-height + 4} 0,${-height + 12} ${half - 44},${-height + 4} ${half - 14},${-height + 44} ${half - 18},-40`,
    ),
  );
  const arm = (side: number) => {
    const x = side * (half - 24);
    const d = box(x - 23, -102, 46, 90, [23, 23, 12, 12]);
    return (
      form(d, cloth, 10, line(`M${x - 14} -80q1 -12 12 -13`, '#FFFFFF', 4, 0.6)) +
      line(box(x - 17, -96, 34, 79, [17, 17, 9, 9]), pale(cloth, 0.65), 2.2, 0.8)
    );
  };
  const seat = (side: number) => {
    const [x, w] = [side < 0 ? -half + 44 : 1, half - 45];
    return form(
      poly(
        [
          [x, -64],
          [x + w, -64],
          [x + w, -32],
          [x, -32],
        ],
        12,
      ),
      pale(cloth, 0.14),
      9,
      soft(rect(x + 12, -62, w - 24, 6), '#FFFFFF', 0.65, 3),
    );
  };
  const top = poly(
    [
      [-half + 44, -58],
      [half - 44, -58],
      [half - 52, -86],
      [-half + 52, -86],
    ],
    8,
  );
  return (
    eye.ground(width - 26, 50, 0.38) +
    pair((side) =>
      form(
        poly(
          [
            [side * (half - 34) - 6, -16],
            [side * (half - 34) + 6, -16],
            [side * (half - 29) + 4, 0],
            [side * (half - 29) - 4, 0],
          ],
          2,
        ),
        wood,
        3,
      ),
    ) +
    form(
      back,
      cloth,
      12,
      line(`M0 ${-height + 14}V-60`, deep(cloth, 1), 4, 0.5) +
        line(`M3 ${-height + 18}V-60`, '#FFFFFF', 2, 0.4) +
        soft(rect(-half, -104, width, 30), deep(cloth, 1), 0.5, 8),
    ) +
    line(`M${-half + 50} ${-height + 12}Q0 ${-height + 20} ${half - 50} ${-height + 12}`, pale(cloth, 0.7), 2.6, 0.9) +
    form(top, deep(cloth, 0.14), 5) +
    form(box(-half + 26, -36, width - 52, 25, 8), deep(cloth, 0.28), 5) +
    seat(-1) +
    seat(1) +
    arm(-1) +
    arm(1)
  );
};

/** One for her back, one for her head, and the first word of every interview. */
export const cushions: Piece = ({ linen, pop, pop2 }, _, width) => {
  const cushion = (x: number, w: number, h: number, turn: number, colour: string, inside: string) => {
    const d = puff(-w / 2, -h / 2, w, h, 5);
    return at(
      x,
      -h / 2 - 1,
      at(4, 6, soft(d, '#7A3F3E', 0.32, 4)) + form(d, colour, 8, inside) + line(d, pale(colour, 0.4), 2, 0.8),
      1,
      turn,
    );
  };
  const area = rect(-60, -50, 120, 100);
  return (
    cushion(width * -0.32, 62, 56, -8, '#FFFBF2', newsprint(area, 20, 0)) +
    cushion(width * 0.35, 58, 52, 9, pop2, stripes(area, '#FFFFFF', 7, 0, 0.35)) +
    at(
      -18,
      -25,
      at(3, 6, soft(oval(0, 0, 25), '#7A3F3E', 0.3, 4)) +
        form(oval(0, 0, 25), pop, 9, line('M0 -25Q-9 0 0 25M0 -25Q9 0 0 25M-25 0H25', deep(pop, 1), 2, 0.45)) +
        knob(0, 0, 4, linen),
    )
  );
};

/** Opens wide and says nothing while she reads. */
export const armchair: Piece = ({ linen, cloth, metal }, eye, width, height) => {
  const half = width / 2;
  const shell = curve(
    points(
      `0,-18 ${-half + 12},-26 ${-half + 1},-76 ${-half + 9},${-height + 50} ${-half + 30},${-height + 8} 0,${-height} ${half - 30},${-height + 8} ${half - 9},${-height + 50} ${half - 1},-76 ${half - 12},-26`,
    ),
  );
  const hollow = curve(
    points(
      `0,-40 ${-half + 34},-52 ${-half + 29},-100 ${-half + 40},${-height + 28} 0,${-height + 16} ${half - 40},${-height + 28} ${half - 29},-100 ${half - 34},-52`,
    ),
  );
  const loops = Array.from({ length: 150 }, (_, i) => {
    const [x, y] = [((i * 37) % 134) - 67, -18 - ((i * 53) % (height - 24))];
    return `M${x} ${y}a3.4 3.4 0 1 1 3.4 3.4`;
  }).join('');
  const fluffy = line(loops, deep(linen, 1), 1.5, 0.42) + at(-1, -1, line(loops, '#FFFFFF', 1.2, 0.7));
  const seat = curve(points(`${-half + 24},-54 0,-66 ${half - 24},-54 ${half - 22},-34 0,-24 ${-half + 22},-34`));
  return (
    eye.ground(width - 26, 44, 0.36) +
    rod('M-38 -24L-45 -1M38 -24L45 -1M-14 -24L-16 0M14 -24L16 0', metal, 4.5) +
    form(shell, linen, 12, fluffy) +
    form(hollow, mix(linen, '#F2D9C4', 0.45), 8, fluffy + soft(oval(0, -54, 46, 20), '#C98F86', 0.45, 8)) +
    form(seat, cloth, 9, knit(seat, cloth)) +
    at(
      -2,
      -76,
      at(3, 5, soft(puff(-24, -20, 48, 40), '#7A4A4E', 0.3, 4)) +
        form(puff(-24, -20, 48, 40, 4), cloth, 7, title(-12, 13, '“', 54, '#FFFBF2')),
      1,
      6,
    )
  );
};

/** A reel of thread that was made for giants. */
export const sideTable: Piece = ({ wood, pop, linen }, eye, width, height) => {
  const half = width / 2 - 3;
  const thread = Array.from({ length: 8 }, (_, i) =>
    line(`M-32 ${-22 - i * 5}Q0 ${-14 - i * 5} 32 ${-25 - i * 5}`, i % 2 ? pale(pop, 0.35) : deep(pop, 0.8), 2.2, 0.7),
  ).join('');
  const disc = (y: number, r: number, ry: number) =>
    form(`M${-r} ${y}v8A${r} ${ry} 0 0 0 ${r} ${y + 8}v-8Z`, deep(wood, 0.25), 3) +
    form(oval(0, y, r, ry), pale(wood, 0.25), 4, grain(-r, y - ry, r * 2, ry * 2, wood, 2));
  return (
    eye.ground(width - 22, 30, 0.34) +
    disc(-16, half - 6, 9) +
    form('M-30 -60V-20Q0 -10 30 -20V-60Z', pop, 7, thread) +
    disc(-height + 14, half, 12) +
    line('M28 -40Q46 -34 42 -14T56 -1', pop, 2.2) +
    at(18, -height + 13, form('M-8 -13H8L6 0H-6Z', linen, 2.5) + line('M8 -10q7 1 1 7', linen, 2.6))
  );
};

/** Marigolds in an ink bottle. The card says who sent them. */
export const flowers: Piece = ({ cloth, pop, pop2, leaf: green }) => {
  const stem = (x: number, y: number, turn: number) =>
    line(`M0 -34Q${x * 0.3} ${y * 0.6} ${x} ${y}`, deep(green, 0.4), 3) + leaf(x * 0.55, y * 0.62, 24, turn, green);
  const ruffled = (x: number, y: number, r: number, colour: string) =>
    at(
      x,
      y,
      [1, 0.76, 0.5]
        .map((k, i) =>
          Array.from({ length: 9 }, (_, p) =>
            fill(
              oval(Math.cos(p * 0.698 + i) * r * k * 0.72, Math.sin(p * 0.698 + i) * r * k * 0.72, r * 0.3),
              [deep(colour, 0.5), colour, pale(colour, 0.35)][i],
            ),
          ).join(''),
        )
        .join('') + fill(oval(0, 0, r * 0.2), pale(colour, 0.5)),
    );
  const bottle = 'M-9 -40V-32Q-25 -30 -25 -16V-6Q-25 0 -18 0H18Q25 0 25 -6V-16Q25 -30 9 -32V-40Z';
  return (
    stem(-24, -68, -50) +
    stem(4, -86, 20) +
    stem(25, -66, 56) +
    leaf(-10, -42, 30, -62, green) +
    leaf(10, -42, 30, 66, mix(green, '#FFFFFF', 0.15)) +
    ruffled(-22, -70, 15, cloth) +
    ruffled(24, -68, 14, '#FFD05E') +
    bloom(-6, -58, 11, '#FFFFFF') +
    ruffled(2, -88, 16, pop) +
    form(
      bottle,
      pop2,
      5,
      fill('M-30 -17H30V20H-30Z', deep(pop2, 0.8), 0.45) + fill(box(-19, -24, 6, 18, 3), '#FFFFFF', 0.6),
    ) +
    form(box(-11, -43, 22, 6, 3), INK, 2) +
    plumCard(14, -22)
  );
};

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

/** Every television in the house shows the fashion week. */
export function fashionWeek({ cloth, pop, pop2 }: Theme, x: number, y: number, w: number, h: number): string {
  const walker = (px: number, k: number, gown: string, hair: string) =>
    at(
      px,
      y + h * 0.8,
      line('M-4 -18L-8 0M4 -18L9 -2', '#C98455', 3.4) +
        fill('M-5 -48Q0 -51 5 -48L7 -34L15 -14Q0 -8 -15 -14L-7 -34Z', gown) +
        line('M-6 -46L-15 -30M6 -46L16 -34', '#C98455', 3) +
        fill(oval(0, -56, 6, 7), '#C98455') +
        fill(curve(points('-8,-52 -9,-62 0,-67 9,-62 8,-52 6,-59 0,-61 -6,-59')), hair),
      (k * h) / 94,
    );
  const lamp = (lx: number, turn: number) => at(lx, y, fill('M-4 0H4L26 80H-26Z', '#FFF6CF', 0.3), 1, turn);
  const heads = Array.from({ length: 9 }, (_, i) =>
    fill(oval(i < 5 ? x + 6 + i * 9 : x + w - 6 - (i - 5) * 9, y + h * 0.72 + (i % 2) * 5, 7), '#5B3A66', 0.75),
  );
  const runway = poly(
    [
      [x + w * 0.34, y + h * 0.5],
      [x + w * 0.66, y + h * 0.5],
      [x + w * 0.92, y + h],
      [x + w * 0.08, y + h],
    ],
    1,
  );
  return (
    fill(rect(x, y, w, h), lin(['#8F6FB8', '#F08E9B', '#FFC98A'])) +
    lamp(x + w * 0.25, -14) +
    lamp(x + w * 0.75, 14) +
    fill(runway, '#FFF3E0', 0.95) +
    heads.join('') +
    walker(x + w * 0.41, 0.8, pop2, INK) +
    walker(x + w * 0.58, 1.06, cloth, '#8A4A3A') +
    fill(rect(x, y + h - 15, w, 15), pop) +
    fill(rect(x, y + h - 15, 38, 15), '#FFFBF2') +
    title(x + 19, y + h - 7.5, '头条', 11, RED) +
    line(
      `M${x + 46} ${y + h - 8}h${num(w * 0.34)}M${num(x + 54 + w * 0.34)} ${y + h - 8}h${num(w * 0.16)}`,
      '#FFFFFF',
      3,
      0.9,
    ) +
    fill(`M${x} ${y}h${num(w * 0.42)}L${num(x + w * 0.2)} ${y + h}H${x}Z`, '#FFFFFF', 0.13)
  );
}

/** Thin, dark and always on. */
export const television: Piece = (theme, _, width, height) => {
  const { wood, metal, cloth } = theme;
  const half = width / 2;
  const screen = box(-half + 9, -height + 13, width - 18, height - 32, 9);
  const foot = (side: number) =>
    form(
      poly(
        [
          [side * 52 - 6, -14],
          [side * 52 + 6, -14],
          [side * 60 + 5, 0],
          [side * 60 - 5, 0],
        ],
        2,
      ),
      wood,
      2.5,
    );
  return (
    pair(foot) +
    form(box(-half, -height + 4, width, height - 14, 15), metal, 6) +
    clip(screen, fashionWeek(theme, -half + 9, -height + 13, width - 18, height - 32)) +
    line(screen, '#3A2A44', 2.5, 0.5) +
    fill(oval(half - 15, -15, 2.4), cloth)
  );
};

/** Doors of ribbed felt, and records below. */
export const tvBench: Piece = ({ wood, cloth, metal, linen }, eye, width) => {
  const half = width / 2;
  const ribs = Array.from({ length: 11 }, (_, i) => `M${-half + 16 + i * 8} -66v38`).join('');
  const records = Array.from({ length: 13 }, (_, i) =>
    fill(
      rect(10 + i * 6.6, -62 + ((i * 5) % 7), 5, 34),
      ['#F26A50', '#FFFBF2', '#2FA3A4', '#FFB52E', '#8F7BB0'][i % 5],
    ),
  ).join('');
  return (
    eye.ground(width - 24, 34, 0.34) +
    pair((side) => rod(`M${side * (half - 22)} -22L${side * (half - 16)} -1`, metal, 5)) +
    eye.block(-half, -76, width, 56, 20, wood, { radius: 9, depth: 5, inside: grain(-half, -76, width, 54, wood, 3) }) +
    form(
      box(-half + 10, -68, 96, 41, 5),
      cloth,
      4,
      line(ribs, deep(cloth, 1), 3, 0.55) + at(3, 0, line(ribs, '#FFFFFF', 1.4, 0.5)),
    ) +
    fill(box(5, -68, half - 15, 41, 5), deep(wood, 1)) +
    clip(box(5, -68, half - 15, 41, 5), records + fill(rect(0, -70, 120, 9), '#5B2F4A', 0.35)) +
    knob(-half + 98, -48, 4, linen)
  );
};

/** A tall plant with striped leaves, on legs of its own. */
export const pot: Piece = ({ leaf: green, pop, metal, linen }, eye, width, height) => {
  const blade = (turn: number, l: number, colour: string) => {
    const d = curve(points(`-6,0! -10,${-l * 0.4} -8,${-l * 0.74} 2,${-l}! 10,${-l * 0.7} 10,${-l * 0.36} 6,0!`));
    const bars = [0.2, 0.34, 0.48, 0.62, 0.76].map((k) => `M-11 ${num(-l * k)}q5 -6 11 0t11 -1`).join('');
    return at(0, -66, form(d, colour, 4, line(bars, deep(colour, 1), 2.6, 0.5) + line(d, '#FFF0B0', 3, 0.9)), 1, turn);
  };
  const tall = height - 70;
  const shell = 'M-32 -72H32L26 -24Q0 -14 -26 -24Z';
  return (
    eye.ground(width - 54, 34, 0.32) +
    rod('M-25 -40L-31 -1M25 -40L31 -1M0 -30V0', metal, 4) +
    blade(-27, tall * 0.68, deep(green, 0.25)) +
    blade(28, tall * 0.72, deep(green, 0.25)) +
    blade(-14, tall * 0.92, green) +
    blade(15, tall * 0.86, mix(green, '#FFFFFF', 0.1)) +
    blade(1, tall, mix(green, '#FFFFFF', 0.16)) +
    form(shell, pop, 7, fill('M-40 -56Q0 -46 40 -56V-45Q0 -35 -40 -45Z', linen)) +
    form(box(-35, -77, 70, 11, 5), pop, 3)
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

/** A friend's portrait for a small frame, around 0,0. */
export const friend = (skin: string, hair: string, dress: string) =>
  fill(oval(0, 38, 28, 22), dress) +
  fill(oval(0, 4, 25, 26), hair) +
  fill(box(-5, 10, 10, 16, 4), deep(skin, 0.4)) +
  fill(oval(0, 3, 14, 16), skin) +
  line('M-6 3h0.1M6 3h0.1', INK, 3.4) +
  line('M-5 10Q0 14 5 10', '#D9415F', 2.4);

/** The billboard has its answer. */
export const nextCover = () =>
  poster(
    clip(box(-38, -25, 76, 48, 4), at(-21, 3, friend('#D3935F', '#5A3A34', '#F0503A'), 0.7)) +
      title(17, -13, '下期封面', 9.5, '#6B3350') +
      title(17, 7, '晚晴', 19, '#D93A2A'),
  );

/** The card that comes with every bouquet: a plum twig, no address. */
export const plumCard = (x: number, y: number, turn = 12) =>
  at(
    x,
    y,
    line('M-6 -14L3 -4', '#C9A08C', 1.5) +
      form(box(-2, -6, 21, 15, 2), '#FFFBF2', 2) +
      line('M2 5Q8 1 14 -2', '#8A5A4E', 1.5) +
      fill(oval(8, 0, 2), '#F28DA6') +
      fill(oval(13, -2.6, 1.8), '#F28DA6'),
    1,
    turn,
  );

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
