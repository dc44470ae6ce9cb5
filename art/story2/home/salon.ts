/** What the salon repeats in its pieces. */
import { at, brush, curve, deep, knob, line, num, oval, type Point, pale } from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';

export const PLUM = '#6B3350';
export const ROSE = '#F7B9B4';

/** A curved leg that ends in a gilded toe; it stands on x, 0. */
export const cabriole = (x: number, top: number, side: number, colour: string, metal: string) =>
  brush(
    [
      [x - side * 5, top],
      [x + side * 5, top * 0.66],
      [x - side * 2, top * 0.3],
      [x + side * 3, -3],
    ],
    13,
    colour,
    1,
    { w0: 1, w1: 0.5, peak: 0.2 },
  ) +
  brush(
    [
      [x - side * 7, top],
      [x + side * 3, top * 0.66],
      [x - side * 4, top * 0.3],
    ],
    2.6,
    '#FFFFFF',
    0.7,
  ) +
  knob(x + side * 3, -4, 5, metal);

/** A rose seen from the side. */
export const rose = (x: number, y: number, r: number, colour: string) =>
  at(
    x,
    y,
    form(oval(0, 0, r, r * 0.94), deep(colour, 0.25), r * 0.2) +
      form(
        curve(points('-10,-2 -4,-10 6,-9 10,0 4,9 -7,8').map(([px, py]): Point => [(px * r) / 11, (py * r) / 11])),
        colour,
        r * 0.18,
      ) +
      form(oval(r * 0.08, -r * 0.12, r * 0.46, r * 0.42), pale(colour, 0.22), r * 0.14) +
      line(
        `M${num(-r * 0.18)} ${num(-r * 0.1)}q${num(r * 0.2)} ${num(-r * 0.3)} ${num(r * 0.42)} 0`,
        deep(colour, 1),
        r * 0.1,
        0.6,
      ),
  );
