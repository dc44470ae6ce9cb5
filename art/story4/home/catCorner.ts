/** What belongs to the cat in the clouds. */
import {
  at,
  blur,
  box,
  brush,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  line,
  mix,
  onWall,
  oval,
  type Point,
  pale,
  soft,
  star,
  type Theme,
  type Tone,
} from '../../kit';
import { cloud, PUFF, SKY } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { COATS, type Coat, catHead } from './cats';

/** A tree whose crown are clouds: the top one lies a leap below the gallery's rail. */
export const climbing: Piece = (_, { wood, pop, pop2, glow: lamp }) => {
  const trunk = curve([
    [-22, -24],
    [-15, -90],
    [-20, -190],
    [-6, -300],
    [-10, -400],
    [10, -400],
    [14, -300],
    [6, -190],
    [16, -90],
    [24, -24],
  ]);
  const branch = (points: Point[], width: number) =>
    brush(points, width, deep(wood, 0.35), 1, { w0: 1, w1: 0.6 }) +
    brush(
      points.map(([x, y]): Point => [x - 1, y - 2]),
      width * 0.66,
      wood,
      1,
      { w0: 1, w1: 0.6 },
    );
  const rope = (from: number, to: number) =>
    Array.from({ length: Math.round((from - to) / 8) }, (_, i) => {
      const y = from - i * 8;
      return line(`M-17 ${y}Q0 ${y + 7} 17 ${y - 3}`, i % 2 ? '#F7E3BC' : '#E9C98F', 7);
    }).join('');
  const nest = (x: number, y: number, w: number, colour: Tone) => {
    const d = cloud(x, y, w, w * 0.46);
    return (
      at(6, 13, blur(fill(d, '#5B4A8A'), 7, 0.26)) +
      form(d, colour, 10, soft(oval(x, y - w * 0.3, w * 0.25, w * 0.055), colour.deep, 0.55, 4)) +
      fill(oval(x - w * 0.2, y - w * 0.3, w * 0.05, w * 0.028), '#FFFFFF', 0.9)
    );
  };
  const house = cloud(-12, -4, 204, 118);
  const door = curve([
    [-42, -10, true],
    [-46, -44],
    [-18, -70],
    [10, -44],
    [6, -10, true],
  ]);
  return (
    soft(oval(0, 0, 98, 12), '#4A2F66', 0.45, 6) +
    branch(
      [
        [0, -170],
        [34, -200],
        [62, -212],
      ],
      22,
    ) +
    branch(
      [
        [0, -250],
        [-34, -280],
        [-56, -292],
      ],
      20,
    ) +
    branch(
      [
        [2, -330],
        [30, -350],
        [48, -362],
      ],
      18,
    ) +
    form(trunk, wood, 9, line('M-6 -20Q0 -120 -4 -220M6 -240Q2 -320 4 -390', deep(wood, 0.8), 2.6, 0.4)) +
    rope(-118, -176) +
    rope(-226, -262) +
    nest(62, -196, 118, SKY) +
    nest(-56, -278, 116, PUFF) +
    nest(50, -346, 106, SKY) +
    nest(-2, -396, 124, PUFF) +
    line('M-84 -276V-222', '#FFFFFF', 3) +
    form('M-88 -224A20 20 0 1 0 -64 -198A21 21 0 0 1 -88 -224Z', pop, 5) +
    line('M94 -194V-150', '#FFFFFF', 3) +
    form(star(94, -138, 16), pop2, 5) +
    at(6, 4, blur(fill(house, '#5B4A8A'), 6, 0.3)) +
    form(house, PUFF, 14) +
    fill(door, deep(pop2, 0.6)) +
    clip(door, glow(-18, -26, 44, lamp, 0.95) + form(oval(-18, -8, 38, 15), pop, 5)) +
    line(door, wood, 5) +
    fill(heart(44, -44, 10), pop2)
  );
};

/** Photographs that climb with the roof, from the smallest to the one in her arms. */
export function photos({ wood, wood2, pop, pop2, wall }: Theme): string {
  const photo = (x: number, y: number, w: number, h: number, colour: string, picture: string, turn = 0) => {
    const inside = box(-w / 2 + 7, -h / 2 + 7, w - 14, h - 14, 4);
    return at(
      x,
      y,
      onWall(box(-w / 2, -h / 2, w, h, 7), 4, 6) +
        form(box(-w / 2, -h / 2, w, h, 7), colour, 5) +
        fill(inside, mix(wall, '#8FB4EE', 0.45)) +
        clip(inside, picture),
      1,
      turn,
    );
  };
  const face = (coat: Coat, y = 12) => at(0, y, catHead(coat), 0.48);
  const sky = fill(oval(8, -8, 9), '#FFF3BD') + fill(cloud(-6, 20, 56, 24), '#FFFFFF');
  const paw =
    fill(oval(0, 6, 10, 8), pop2) +
    [-11, -4, 4, 11].map((x, i) => fill(oval(x, i % 3 ? -8 : -3, 3.8, 4.6), pop2)).join('');
  return (
    photo(-58, 40, 62, 66, wood2, face(COATS[0]), -3) +
    photo(10, 12, 58, 54, wood, sky, 2) +
    photo(12, 64, 52, 40, pop, fill(heart(0, 0, 12), '#FFFFFF'), -2) +
    photo(66, -22, 54, 62, wood2, face(COATS[1], 10), 3) +
    photo(68, 44, 46, 50, pale(pop2, 0.2), fill(box(-40, -40, 80, 80, 0), '#FFF6E8') + paw, -2)
  );
}
