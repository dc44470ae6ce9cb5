/** What the whole home shares: its light bulbs, its mirrors, and what hangs and stands about. */
import {
  at,
  type Box,
  blur,
  box,
  clip,
  curve,
  deep,
  type Eye,
  fill,
  glow,
  lin,
  line,
  oval,
  type Point,
  pair,
  pale,
  poly,
  sample,
  type Theme,
} from '../../kit';
import { form } from '../../room/form';

/** A piece of this home, drawn round the middle of its foot; y up is negative. */
export type Furniture = (theme: Theme, eye: Eye) => string;

/** The light of a thing that shines by itself. */
export const bulb = (x: number, y: number, r = 4) =>
  glow(x, y, r * 3.4, '#FFD27A', 0.6) +
  fill(oval(x, y, r), '#FFE39A') +
  fill(oval(x - r * 0.12, y - r * 0.15, r * 0.7), '#FFFDEB');

/** A glowing glass tube. */
export const neon = (d: string, colour: string, width = 4) =>
  blur(line(d, colour, width * 2.4), width * 0.9, 0.75) +
  line(d, colour, width) +
  line(d, '#FFFFFF', width * 0.34, 0.9);

/** Two slightly splayed feet, `x` to the left and right of the middle. */
export const feet = (x: number, colour: string, high = 13, width = 9) =>
  pair((side) =>
    form(
      poly(
        [
          [side * x - width / 2, -high],
          [side * x + width / 2, -high],
          [side * (x + 4) + width / 3, 0],
          [side * (x + 4) - width / 3, 0],
        ],
        2,
      ),
      colour,
      3,
    ),
  );

/** The card in every bouquet: nothing but a plum twig. */
export const plumCard = (x: number, y: number, scale = 0.9, turn = 12) =>
  at(
    x,
    y,
    form(box(-11, -14, 22, 28, 3), '#FFFDF6', 2) +
      line('M-5 9Q-2 -2 5 -8M-1 0L-6 -5', '#8A5A4A', 1.8) +
      [
        [5, -8],
        [-6, -5],
        [1, -2],
      ]
        .map(([px, py]) => fill(oval(px, py, 2.5), '#F0708A'))
        .join(''),
    scale,
    turn,
  );

/** Bulbs at even steps along a curve. */
export const bulbs = (path: readonly Point[], count: number, r?: number) =>
  sample(path, count)
    .map(([x, y]) => bulb(x, y, r))
    .join('');

/** Silvery glass that shows the evening's lights; its two slanting gleams make it read as a mirror. */
export function mirrorGlass(d: string, [x, y, w, h]: Box): string {
  const gleam = (from: number, width: number, opacity: number) =>
    fill(
      `M${x + w * from} ${y - 4}h${w * width}L${x + w * (from + width - 0.62)} ${y + h + 4}h${-w * width}Z`,
      '#FFFFFF',
      opacity,
    );
  return (
    fill(d, lin(['#CFE3F6', '#EAF0FB', '#F9DFD8'], [0.1, 0, 0.8, 1])) +
    clip(d, gleam(0.62, 0.2, 0.55) + gleam(0.9, 0.08, 0.45) + line(d, '#8E7FB0', 5, 0.28))
  );
}

/** A court shoe that stands on x, y; `size` is its length. */
export function heel(x: number, y: number, size: number, colour: string): string {
  const shoe = curve([
    [-15.5, -25, true],
    [-10, -22],
    [-3, -13],
    [5, -9],
    [12, -6],
    [17, -1.6],
    [14, 0, true],
    [6, 0, true],
    [0, -4],
    [-6, -13],
    [-10.6, -16, true],
    [-12.4, 0, true],
    [-14.4, 0, true],
    [-16, -15],
  ]);
  return at(
    x,
    y,
    fill(
      curve([
        [-15.5, -25, true],
        [-10, -27],
        [-1, -16],
        [5, -9, true],
        [-4, -13],
        [-11, -22],
      ]),
      deep(colour, 0.8),
    ) +
      form(shoe, colour, 3) +
      line('M3 -6.4Q9 -5 13 -2.6', '#FFFFFF', 1.6, 0.8) +
      fill(oval(5, -8.4, 2.2), '#FFF3C4'),
    size / 33,
  );
}

/** A dress on a hanger, about 44 wide; its hook is at 0,0. */
export function gown(colour: string, long = 100, turn = 0): string {
  const skirt: Point[] = [
    [-8, 12, true],
    [0, 18],
    [8, 12, true],
    [11, 26],
    [7, 38],
    [17, long * 0.76],
    [20, long],
    [7, long + 5],
    [-7, long + 2],
    [-20, long + 3],
    [-17, long * 0.74],
    [-7, 38],
    [-11, 26],
  ];
  const fold = (x: number) =>
    line(`M${x * 0.3} 40Q${x * 0.7} ${long * 0.7} ${x} ${long - 2}`, deep(colour, 0.9), 2, 0.5);
  return at(
    0,
    0,
    line('M0 0q5 2 0 7L-11 14M0 7L11 14', '#D79B35', 2) +
      form(
        curve(skirt),
        colour,
        5,
        fold(-11) + fold(-1) + fold(9) + line(`M-6 42Q-10 ${long * 0.7} -14 ${long - 8}`, pale(colour, 0.7), 2.4, 0.7),
      ),
    1,
    turn,
  );
}
