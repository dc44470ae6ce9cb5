/** The little dining place under the window, and what hangs around it. */
import {
  at,
  bloom,
  blur,
  box,
  deep,
  dots,
  fill,
  folds,
  heart,
  knob,
  leaf,
  line,
  mix,
  onWall,
  oval,
  pair,
  pale,
  poly,
  soft,
  star,
  type Theme,
} from '../../kit';
import { cloud, PUFF, SKY } from '../../kit/plush';
import { form, type Piece } from '../../room/form';

/** Two light curtains with a valance of clouds, around their middle: 390 wide, 350 high. */
export function curtain({ wood, pop, pop2 }: Theme): string {
  const colour = '#FFEDB8';
  const drape = (side: -1 | 1) => {
    const x = (value: number) => side * value;
    const d = `M${x(190)} -156H${x(88)}C${x(96)} -70 ${x(120)} 0 ${x(150)} 40C${x(138)} 90 ${x(136)} 120 ${x(134)} 166H${x(192)}Z`;
    return (
      onWall(d, 5, 8, 0.2) +
      form(d, colour, 9, folds(d, colour, -200, 21) + dots(d, '#FFFFFF', 40, 4, 0.9)) +
      form(
        poly(
          [
            [x(146), 35],
            [x(193), 26],
            [x(193), 38],
            [x(146), 47],
          ],
          4,
        ),
        pop2,
        3,
      ) +
      knob(x(148), 42, 8, pop)
    );
  };
  const crests = [-150, -90, -30, 30, 90, 150].map((x, i) =>
    form(cloud(x, -132 + (i % 2) * 5, 92, 42), i % 2 ? PUFF : SKY, 7),
  );
  return (
    pair(drape) +
    form(box(-196, -172, 392, 13, 6), wood, 4) +
    pair((side) => knob(side * 196, -166, 11, pop)) +
    crests.join('')
  );
}

/** A round rug, seen flat, around its middle. */
export function rug({ linen, wall, pop, pop2 }: Theme): string {
  const [rx, ry] = [184, 41];
  const d = oval(0, 0, rx, ry);
  const ring = (k: number, colour: string, w: number) => line(oval(0, 0, rx * k, ry * k), colour, w);
  return (
    at(5, 6, blur(fill(d, '#5B3A6E'), 5, 0.35)) +
    Array.from({ length: 40 }, (_, i) => {
      const a = (i / 40) * Math.PI * 2;
      return line(
        `M${Math.cos(a) * rx} ${Math.sin(a) * ry}l${Math.cos(a) * 9} ${Math.sin(a) * 5}`,
        i % 2 ? linen : pop,
        5,
      );
    }).join('') +
    form(
      d,
      linen,
      6,
      ring(0.88, pale(pop, 0.1), 9) +
        ring(0.72, deep(wall, 0.15), 12) +
        ring(0.56, pop2, 3) +
        ring(0.36, pale(pop, 0.2), 11),
    )
  );
}

/** A coat rack like a young tree, with her scarf, hat and bag. */
export const hanger: Piece = (_, { wood, pop, pop2, cloth, wall }) => {
  const peg = (x: number, y: number, side: number) =>
    line(`M${x} ${y}q${side * 22} -2 ${side * 27} -22`, wood, 8) + knob(x + side * 27, y - 24, 6, pop);
  const tail = (x: number, long: number, colour: string, turn: number) =>
    at(
      x,
      -208,
      form(
        box(-11, -4, 23, long, [11, 11, 3, 3]),
        colour,
        5,
        [24, 46, 68, 90].map((y) => line(`M-14 ${y}H16`, '#FFFFFF', 6, 0.85)).join(''),
      ) + [-8, -2, 4, 10].map((dx) => line(`M${dx} ${long - 3}v9`, colour, 3.4)).join(''),
      1,
      turn,
    );
  const bag = box(14, -142, 40, 36, 10);
  return (
    soft(oval(3, 0, 42, 7), '#5B3A6E', 0.45, 4) +
    pair((side) => line(`M0 -26Q${side * 10} -8 ${side * 34} -2`, wood, 9)) +
    form(box(-6, -246, 12, 244, 6), wood, 4) +
    knob(0, -250, 9, pop) +
    peg(0, -190, -1) +
    peg(0, -190, 1) +
    peg(0, -140, 1) +
    tail(-25, 118, deep(pop2, 0.5), 7) +
    tail(-31, 88, pop2, -3) +
    form('M2 -214Q6 -246 30 -246Q52 -246 54 -214Z', cloth, 6) +
    form('M-8 -214Q28 -224 64 -212Q60 -200 28 -202Q-2 -202 -8 -214Z', mix(cloth, wall, 0.3), 5) +
    line('M22 -142Q34 -176 46 -142', pop, 4) +
    form(bag, pop, 6, fill(heart(34, -122, 9), '#FFFFFF'))
  );
};

/** A low round table, to sit at on cushions. */
export const table: Piece = (_, { wood, wood2, pop2, cloth }, eye) => {
  const top = oval(0, -66, 90, 21);
  const cup = (x: number, y: number, colour: string) =>
    form(`M${x - 11} ${y - 17}H${x + 11}L${x + 8} ${y}H${x - 8}Z`, colour, 3) +
    fill(oval(x, y - 17, 10.5, 3.6), '#C98A5A');
  return (
    eye.ground(150, 40) +
    eye.far(
      24,
      pair((side) => line(`M${side * 42} -56L${side * 50} 0`, deep(wood, 0.4), 9)),
    ) +
    pair((side) => line(`M${side * 56} -56L${side * 66} -3`, wood, 10)) +
    at(0, 8, form(top, deep(wood, 0.4), 4)) +
    form(top, wood, 6, line(oval(0, -66, 68, 14), pale(wood, 0.6), 2.4, 0.7)) +
    form(oval(-46, -67, 21, 6), wood2, 3) +
    cup(-46, -66, cloth) +
    form(oval(46, -65, 21, 6), wood2, 3) +
    cup(46, -64, pop2)
  );
};

/** Floor cushions on both sides of the table. */
export function cushion({ pop, wall }: Theme): string {
  const cushion = (x: number, colour: string, face: string) =>
    at(
      x,
      0,
      soft(oval(4, -2, 56, 8), '#5B3A6E', 0.4, 4) +
        form(box(-54, -34, 108, 32, 16), colour, 8) +
        form(oval(0, -33, 51, 14), pale(colour, 0.25), 5) +
        face,
    );
  return (
    cushion(-134, pop, fill(star(0, -33, 9), '#FFFFFF')) +
    cushion(134, mix(wall, '#8FB4EE', 0.6), fill(cloud(0, -28, 30, 11), '#FFFFFF'))
  );
}

/** Tulips and a sprig in a vase like a little watering cloud. */
export function flower({ leaf: green, pop, pop2 }: Theme): string {
  const tulip = (x: number, y: number, colour: string, turn: number) =>
    at(x, y, form('M-11 -4Q-13 -22 -8 -26L-3 -18L0 -28L3 -18L8 -26Q13 -22 11 -4Q0 6 -11 -4Z', colour, 4), 1, turn);
  const stem = (x: number, y: number) => line(`M0 -26Q${x * 0.3} ${y * 0.7} ${x} ${y}`, deep(green, 0.4), 4);
  return (
    stem(-22, -64) +
    stem(2, -74) +
    stem(24, -60) +
    leaf(-4, -28, 40, -44, green) +
    leaf(4, -28, 38, 46, green) +
    tulip(-22, -60, pop, -16) +
    tulip(24, -56, '#FFFFFF', 18) +
    tulip(2, -70, pop2, 2) +
    bloom(-8, -42, 8, '#FFFFFF') +
    form('M-14 -32H14Q24 -16 14 0H-14Q-24 -16 -14 -32Z', '#FFFFFF', 5, fill(heart(0, -14, 6), pop2))
  );
}
