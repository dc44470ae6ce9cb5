/** Sofa and television on the gallery, in the first style. Drawn like the pieces of the studio. */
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
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  pale,
  poly,
  puff,
  rect,
  soft,
  stripes,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { newsprint, title } from '../print';
import { fashionWeek, INK, type Piece, plumCard, rod } from './motifs';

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

/** On the wall: thin, dark and always on. */
export const television: Piece = (theme, _, width, height) => {
  const { metal, cloth } = theme;
  const half = width / 2;
  const screen = box(-half + 9, -height + 13, width - 18, height - 32, 9);
  const body = box(-half, -height + 4, width, height - 14, 15);
  return (
    onWall(body, 6, 8, 0.3) +
    form(body, metal, 6) +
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
