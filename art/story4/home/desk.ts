/** Her desk under the clouds. What stands has its front foot at 0,0. */
import {
  at,
  box,
  clip,
  deep,
  dots,
  fill,
  glow,
  grain,
  heart,
  knob,
  lin,
  line,
  onWall,
  oval,
  pair,
  pale,
  poly,
  star,
  type Theme,
} from '../../kit';
import { cloud, SKY } from '../../kit/plush';
import { form, type Piece } from '../../room/form';

export const desk: Piece = (_, theme, eye) => {
  const { wood, wood2, pop, pop2 } = theme;
  const leg = (x: number) =>
    form(
      poly(
        [
          [x - 7, -104],
          [x + 7, -104],
          [x * 1.04 + 4, 0],
          [x * 1.04 - 4, 0],
        ],
        3,
      ),
      wood,
      4,
    );
  const [l, r] = [eye.back([-104, -112], 62), eye.back([104, -112], 62)];
  const top = poly(
    [
      [...l, 16],
      [...r, 16],
      [107, -110, 10],
      [-107, -110, 10],
    ],
    10,
  );
  const drawer = (y: number, colour: string) => form(box(24, y, 66, 34, 8), colour, 5) + knob(57, y + 17, 5, pop2);
  return (
    eye.ground(200, 60) +
    eye.far(
      54,
      pair((side) => leg(side * 88)),
    ) +
    form(box(18, -104, 78, 92, 10), wood, 6) +
    drawer(-96, wood2) +
    drawer(-56, pop) +
    leg(-94) +
    leg(94) +
    form(top, wood, 5, grain(-100, -166, 200, 54, wood, 4)) +
    form(box(-109, -116, 218, 16, 7), pale(wood, 0.2), 4)
  );
};

/** Screen, lamp and a cup, for the desk's top. */
export const deskSet = ({ wood, wood2, pop, pop2, cloth, glow: lamp }: Theme) => {
  const screen = box(-52, -92, 104, 70, 10);
  const inside = box(-45, -85, 90, 56, 6);
  return (
    glow(70, -48, 74, lamp, 0.85) +
    form('M-16 0L-10 -24H10L16 0Z', wood, 3) +
    form(screen, wood2, 6) +
    fill(inside, lin(['#8FB4EE', '#D9E8FA'])) +
    clip(
      inside,
      fill(cloud(-14, -40, 56, 26), '#FFFFFF') +
        fill(cloud(34, -58, 34, 16), '#FFFFFF', 0.8) +
        fill(oval(22, -70, 8), '#FFE58F'),
    ) +
    form('M58 0Q60 -9 76 -9Q92 -9 94 0Z', pop2, 3) +
    line('M76 -8L86 -44L66 -70', pop2, 5) +
    form(
      poly(
        [
          [48, -56],
          [58, -88],
          [84, -76],
          [74, -46],
        ],
        8,
      ),
      pop2,
      5,
    ) +
    fill(oval(59, -50, 13, 5), '#FFF3BD') +
    form('M-88 -28H-60V-8Q-60 0 -74 0Q-88 0 -88 -8Z', cloth, 4, fill(cloud(-74, -8, 18, 10), '#FFFFFF')) +
    line('M-88 -20q-10 2 -6 10q2 4 7 3', cloth, 4) +
    line('M-78 -36q-5 -8 0 -14t0 -13', '#FFFFFF', 3, 0.7) +
    line('M-20 2H30', pop, 5)
  );
};

/** A chair that shows its back: a little cloud on two posts. */
export const chair: Piece = (_, { wood, wood2, pop }, eye) => {
  const leg = (x: number, y: number, colour: string) =>
    form(
      poly(
        [
          [x * 0.84 - 6, -74 + y],
          [x * 0.84 + 6, -74 + y],
          [x + 5, y],
          [x - 4, y],
        ],
        2,
      ),
      colour,
      3,
    );
  const seat = oval(0, -78, 52, 21);
  return (
    eye.ground(100, 36) +
    eye.far(
      36,
      pair((side) => leg(side * 40, 0, deep(wood, 0.4))),
    ) +
    at(0, 9, form(seat, deep(wood, 0.2), 4)) +
    form(seat, pop, 7, dots(seat, '#FFFFFF', 20, 2.6)) +
    pair((side) => leg(side * 46, 0, wood)) +
    eye.far(
      -4,
      pair((side) => line(`M${side * 30} -74V-116`, wood, 8)) +
        form(cloud(0, -104, 122, 62), SKY, 9) +
        line('M-20 -122h34', wood2, 4, 0.8),
    )
  );
};

/** A framed sky over the desk, and her plan for the year: one word, ticked off. */
export function picture({ wood, wood2, pop, pop2, cloth }: Theme): string {
  const frame = (x: number, y: number, w: number, h: number, colour: string, inside: string) =>
    at(x, y, onWall(box(-w / 2, -h / 2, w, h, 8), 5, 8) + form(box(-w / 2, -h / 2, w, h, 8), colour, 6) + inside);
  return (
    frame(
      -12,
      -26,
      104,
      118,
      wood,
      form(
        box(-42, -49, 84, 98, 5),
        '#5F6FD0',
        3,
        fill(oval(10, -16, 19), '#FFF3BD') +
          fill(cloud(-8, 32, 76, 34), '#FFFFFF', 0.95) +
          fill(star(-24, -28, 6), '#FFF3BD') +
          fill(star(-30, 0, 4), '#FFF3BD'),
      ),
    ) +
    frame(
      48,
      52,
      62,
      62,
      wood2,
      form(box(-23, -23, 46, 46, 4), pale(pop, 0.5), 2, line('M-12 2l8 9l17 -20', pop2, 6)),
    ) +
    frame(-32, 62, 62, 48, pop, form(box(-23, -16, 46, 32, 4), cloth, 2, fill(heart(0, 0, 9), '#FFFFFF')))
  );
}
