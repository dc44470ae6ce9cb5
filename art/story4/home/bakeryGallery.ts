/** The bakery's gallery: breakfast on a macaron. */
import {
  at,
  bloom,
  blur,
  box,
  curve,
  deep,
  fill,
  folds,
  heart,
  leaf,
  line,
  num,
  onWall,
  oval,
  pair,
  pale,
  scallop,
  soft,
  star,
  type Theme,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { awning, croissant, donut, gingham, ICING, ticking } from './bakery';

/** Short linen curtains with a checked hem, under an awning. */
export function curtain({ linen, pop2, wood }: Theme): string {
  const panel = (side: -1 | 1) => {
    const [from, to] = side < 0 ? [-188, -104] : [104, 188];
    const cloth = `M${from} -140H${to}V66${scallop(84, 5, 6)}Z`;
    const hem = `M${from - 2} 34H${to + 2}V66${scallop(88, 5, 6)}Z`;
    return (
      onWall(cloth, 5, 8, 0.22) +
      form(cloth, linen, 8, folds(cloth, linen, from, 17) + ticking(cloth, '#F6C9B4')) +
      form(hem, linen, 4, gingham(hem, pop2, 15) + folds(hem, linen, from, 17))
    );
  };
  return pair(panel) + form(box(-196, -176, 392, 14, 6), wood, 4) + awning(0, -168, 376, 40, pop2, 14);
}

/** A butter biscuit, as large as a rug. */
export function rug({ pop2 }: Theme): string {
  const shape = (w: number, h: number) => {
    const [columns, rows] = [16, 5];
    const points: [number, number][] = [
      ...Array.from({ length: columns }, (_, i): [number, number] => [-w + (i * 2 * w) / columns, -h]),
      ...Array.from({ length: rows }, (_, i): [number, number] => [w, -h + (i * 2 * h) / rows]),
      ...Array.from({ length: columns }, (_, i): [number, number] => [w - (i * 2 * w) / columns, h]),
      ...Array.from({ length: rows }, (_, i): [number, number] => [-w, h - (i * 2 * h) / rows]),
    ];
    const lean = points.map(([x, y]) => [num(x * (1 + y * 0.0016)), num(y)] as const);
    const arcs = lean.map(([x, y], i) => {
      const [nx, ny] = lean[(i + 1) % lean.length];
      const r = num(Math.hypot(nx - x, ny - y) * 0.56);
      return `A${r} ${r} 0 0 1 ${nx} ${ny}`;
    });
    return `M${lean[0]}${arcs.join('')}Z`;
  };
  const holes = Array.from({ length: 21 }, (_, i) => {
    const [x, y] = [-150 + (i % 7) * 50, -22 + Math.floor(i / 7) * 22];
    return fill(oval(x * (1 + y * 0.0016), y, 4.6, 2.4), '#C98243', 0.8);
  });
  return (
    at(5, 7, blur(fill(shape(184, 36), '#5B3A6E'), 5, 0.36)) +
    form(shape(184, 36), '#EDB266', 6) +
    fill(shape(166, 28), '#FBD596') +
    line(shape(166, 28), pop2, 2.4, 0.7) +
    holes.join('')
  );
}

/** A whisk as tall as she is: apron, cap and bag hang on it. */
export const hanger: Piece = (_, { wood, linen, pop2, pop, metal }) => {
  const wire = (w: number) =>
    `M${-w * 0.2} -152C${-w * 1.5} -196 ${-w} -250 0 -252C${w} -250 ${w * 1.5} -196 ${w * 0.2} -152`;
  const apron = curve([
    [-42, -132, true],
    [-14, -132, true],
    [-12, -108],
    [-2, -98, true],
    [-4, -46, true],
    [-32, -42],
    [-60, -46, true],
    [-58, -98, true],
    [-46, -108],
  ]);
  return (
    soft(oval(3, 0, 42, 7), '#5B3A6E', 0.45, 4) +
    form(oval(0, -5, 36, 10), deep(wood, 0.3), 4) +
    form(oval(0, -9, 33, 8), wood, 3) +
    rod(wire(30), '#D5DAF0', 4) +
    rod(wire(17), '#D5DAF0', 4) +
    rod('M0 -152V-250', '#D5DAF0', 4) +
    form(box(-8, -160, 16, 152, 7), wood, 4) +
    form(box(-11, -166, 22, 18, 6), pop2, 3) +
    rod('M0 -140Q-18 -138 -26 -154', metal, 6) +
    rod('M0 -140Q18 -138 26 -154', metal, 6) +
    line('M-40 -130Q-26 -176 -16 -130', linen, 4) +
    form(apron, pop2, 6, line('M-60 -54Q-32 -50 0 -54', linen, 5)) +
    form(box(-46, -92, 32, 26, 6), linen, 3, gingham(box(-46, -92, 32, 26, 6), pop2, 10)) +
    fill(heart(-28, -118, 6), linen) +
    line('M17 -104Q26 -168 37 -104', pop, 4) +
    form(box(9, -108, 38, 32, 9), pop, 5) +
    croissant(28, -93, 25) +
    form('M-30 -226Q-34 -252 -10 -250Q-2 -264 14 -252Q34 -254 30 -226Q0 -216 -30 -226Z', '#FFFFFF', 6) +
    form(box(-27, -230, 54, 14, 5), linen, 3)
  );
};

/** Breakfast on a macaron. */
export const table: Piece = (_, { linen, pop2, wood, cloth2 }, eye) => {
  const shell = (y: number, h: number) => `M-88 ${y}A88 20 0 0 1 88 ${y}V${y + h}A88 20 0 0 1 -88 ${y + h}Z`;
  const frill = Array.from({ length: 17 }, (_, i) => {
    const a = Math.PI * (i / 16);
    return form(oval(Math.cos(a) * 86, -46 + Math.sin(a) * 20, 9, 6), pale(ICING, 0.2), 2);
  });
  const cup = (x: number, y: number, colour: string) =>
    form(`M${x - 11} ${y - 17}H${x + 11}L${x + 8} ${y}H${x - 8}Z`, colour, 3) +
    fill(oval(x, y - 17, 10.5, 3.6), '#C98A5A');
  return (
    eye.ground(150, 40) +
    pair((side) => form(box(side * 48 - 8, -22, 16, 22, 6), wood, 4)) +
    form(shell(-36, 9), '#F58B8B', 6) +
    form(shell(-43, 6), '#FFF6E2', 4) +
    frill.join('') +
    form(shell(-64, 14), ICING, 8) +
    fill(oval(-34, -74, 26, 4), '#FFFFFF', 0.55) +
    form(oval(-46, -65, 22, 6), linen, 3) +
    cup(-46, -64, cloth2) +
    form(oval(46, -63, 24, 7), linen, 3) +
    croissant(46, -70, 34) +
    fill(star(-46, -71, 3.4), pop2)
  );
};

/** Two iced rings to sit on. */
export const cushion = () =>
  [-134, 134]
    .map((x, i) => soft(oval(x + 4, -3, 56, 9), '#5B3A6E', 0.4, 4) + donut(x, -26, 55, i ? '#FFE3A0' : '#F2625E', 0.32))
    .join('');

/** Wheat and poppies in a milk jug. */
export function flower({ pop2, leaf: green, wood2 }: Theme): string {
  const wheat = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      [0, 1, 2, 3]
        .map((i) => pair((side) => at(side * 4, -i * 8, form(oval(0, 0, 3.6, 6.4), '#F2C065', 1.6), 1, side * 22)))
        .join('') + form(oval(0, -33, 3.6, 7), '#F2C065', 1.6),
      1,
      turn,
    );
  const poppy = (x: number, y: number, r: number) =>
    form(oval(x - r * 0.4, y, r * 0.8, r * 0.74), pop2, 3) +
    form(oval(x + r * 0.4, y + 1, r * 0.8, r * 0.74), pop2, 3) +
    form(oval(x, y + r * 0.34, r * 0.78, r * 0.56), pale(pop2, 0.18), 3) +
    fill(oval(x, y, r * 0.3, r * 0.26), '#4A3458') +
    fill(oval(x, y, r * 0.12), '#FFD35C');
  const jug = curve([
    [-17, -36, true],
    [-13, -28],
    [-21, -14],
    [-17, 0, true],
    [17, 0, true],
    [21, -14],
    [13, -28],
    [19, -38, true],
  ]);
  return (
    line(
      'M0 -30Q-8 -50 -20 -60M0 -30Q0 -50 4 -70M0 -30Q14 -44 26 -58M0 -30Q-4 -44 -8 -52M0 -30Q8 -40 14 -48',
      deep(green, 0.3),
      3,
    ) +
    leaf(-4, -32, 26, -64, green) +
    leaf(6, -32, 26, 66, green) +
    wheat(-22, -58, -24) +
    wheat(4, -66, 3) +
    wheat(27, -56, 28) +
    poppy(-11, -54, 14) +
    poppy(15, -48, 12) +
    bloom(-24, -40, 7, '#FFFFFF') +
    rod('M17 -28Q34 -26 19 -8', wood2, 5) +
    form(jug, wood2, 5, gingham('M-30 -14H30V-4H-30Z', pop2, 8))
  );
}
