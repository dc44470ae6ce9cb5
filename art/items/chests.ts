/** Treasure chests and lucky cats. */
import { at, box, clip, fill, heart, line, oval, pair, ramp, WHITE } from '../kit';
import { currency } from '../ui/icons';
import { ball, body, type Drawing, form, P, rod, slab, sparkle, stud } from './parts';

interface Chest {
  w: number;
  h: number;
  colour: string;
  trim: string;
  front: string;
  more?: string;
}
/** A closed chest; its lid takes two fifths of the height. */
const chest = ({ w, h, colour, trim, front, more = '' }: Chest) => {
  const [x, y] = [w / 2, 42 - h * 0.6];
  const lid = `M${-x} ${y}V${y - h * 0.16}Q${-x} ${y - h * 0.4} ${-x + w * 0.2} ${y - h * 0.4}H${x - w * 0.2}Q${x} ${y - h * 0.4} ${x} ${y - h * 0.16}V${y}Z`;
  const bands = pair(
    (s) =>
      slab(s * w * 0.34, 42, w * 0.13, h * 0.6, trim, 2) +
      clip(lid, slab(s * w * 0.34, y, w * 0.13, h * 0.42, trim, 2)),
  );
  return (
    slab(0, 42, w, h * 0.6, colour, 6) +
    body(lid, colour) +
    bands +
    slab(0, y + 4, w + 5, 8, trim, 3) +
    slab(0, 43, w + 2, 6, trim, 2) +
    more +
    front
  );
};
const clasp = (y: number, colour: string, inside: string) => ball(0, y, 11, colour, 12) + inside;
const planks = (colour: string) => line('M-30 22H30M-30 32H30M-26 -4H26', ramp(colour).deep, 2, 0.45);
const ruby = (x: number, y: number, colour = P.red) =>
  form(
    [
      [x - 5, y - 5],
      [x + 5, y - 5],
      [x + 7, y],
      [x, y + 8],
      [x - 7, y],
    ],
    colour,
    1,
  ) + fill(`M${x - 4} ${y - 4}h8l-4 4Z`, WHITE, 0.7);
const keyhole = fill(oval(0, 15, 3.2) + 'M-2 16H2L3.4 23H-3.4Z', P.dark);

export const box2: Drawing[] = [
  // small wooden chest
  () =>
    chest({ w: 68, h: 62, colour: P.wood, trim: '#6A5680', front: clasp(18, P.silver, keyhole), more: planks(P.wood) }),
  // larger silver chest
  () => chest({ w: 82, h: 74, colour: P.silver, trim: '#8B7CB8', front: clasp(10, P.white, ruby(0, 9, P.blue)) }),
  // large gold chest
  () =>
    chest({ w: 90, h: 84, colour: P.gold, trim: P.orange, front: '' }) +
    fill(box(-40, -13, 80, 8, 4), '#FFFBD8') +
    [-30, -14, 14, 30].map((x) => sparkle(x, -10, 7, '#FFF6B0')).join('') +
    clasp(-2, P.red, fill(heart(0, -2, 6), P.lemon)) +
    pair((s) => ruby(s * 16, 22) + ruby(s * 30, -28) + ruby(s * 30, 22, P.mint)) +
    ruby(0, 26, P.mint) +
    ruby(0, -30),
];

const bolts = (spots: [number, number, number][]) => spots.map(([x, y, s]) => at(x, y, currency.energy(), s)).join('');

export const box3: Drawing[] = [
  // small green chest
  () => chest({ w: 68, h: 62, colour: P.leaf, trim: '#3F9A45', front: bolts([[0, 20, 0.42]]) }),
  // emerald chest
  () =>
    chest({
      w: 82,
      h: 74,
      colour: '#25B07C',
      trim: P.silver,
      front: bolts([
        [-13, 13, 0.46],
        [13, 13, 0.46],
      ]),
    }),
  // dark green
  () =>
    chest({
      w: 90,
      h: 84,
      colour: '#1C8463',
      trim: P.gold,
      front: bolts([
        [-22, 16, 0.42],
        [22, 16, 0.42],
        [0, 8, 0.6],
      ]),
      more: ruby(0, -30, P.sky),
    }) +
    sparkle(-40, -26, 8) +
    sparkle(40, -30, 7),
];

const cat = (colour: string, ear: string, collar: string, held: string) =>
  body('M-28 42Q-38 8 -18 -4H18Q38 8 28 42Z', colour) +
  pair((s) => ball(s * 15, 39, 12, colour, 6)) +
  rod('M22 10Q38 2 33 -22', colour, 15) +
  ball(33, -26, 9, colour) +
  pair(
    (s) =>
      form(
        [
          [s * 8, -30],
          [s * 24, -46],
          [s * 27, -18],
        ],
        colour,
        4,
      ) + fill(`M${s * 14} -31L${s * 22} -39L${s * 23} -25Z`, ear),
  ) +
  ball(0, -17, 28, colour, 22) +
  pair((s) => line(`M${s * 8 - 4.5} -18q4.5 -6 9 0`, P.dark, 3) + fill(oval(s * 18, -9, 4.5, 2.8), P.coral, 0.7)) +
  line('M-4 -9q2 4 4 0q2 4 4 0', P.dark, 2.4) +
  fill(oval(0, -12, 2.6, 2), P.coral) +
  rod('M-19 5Q0 12 19 5', collar, 6) +
  stud(0, 11, 5) +
  held;

export const box4: Drawing[] = [
  // small white lucky cat
  () => at(0, 4, cat(P.white, P.pink, P.red, fill(heart(0, 27, 8), P.red)), 0.86),
  // larger pink lucky cat holding one big coin
  () => at(-2, 0, cat(P.pink, P.red, P.violet, at(-12, 27, currency.gold(), 0.44)), 0.98),
  // golden lucky cat
  () =>
    at(0, -6, cat(P.gold, P.orange, P.red, at(-8, 24, currency.diamond(), 0.38)), 0.92) +
    [
      [-36, 34, 0.26],
      [-20, 38, 0.26],
      [-2, 39, 0.26],
      [16, 38, 0.26],
      [34, 35, 0.26],
      [-28, 41, 0.26],
      [26, 41, 0.26],
    ]
      .map(([x, y, s]) => at(x, y, currency.gold(), s))
      .join('') +
    at(-40, 24, currency.diamond(), 0.24) +
    at(40, 24, currency.diamond(), 0.24),
];
