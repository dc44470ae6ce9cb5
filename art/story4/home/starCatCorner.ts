/** What belongs to the cat under the stars. */
import {
  at,
  blur,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  knob,
  line,
  onWall,
  oval,
  pair,
  soft,
  star,
  type Theme,
} from '../../kit';
import { cloud, crescent, PUFF, rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { COATS, catHead } from './cats';
import { MOON, NIGHT } from './star';

/** A rocket to scratch and sleep in. The nose is a lookout, the ring a place in the sun. */
export const climbing: Piece = (_, { wood, metal, pop, pop2, glow: lamp }) => {
  const body = curve([
    [0, -404],
    [34, -352],
    [48, -270],
    [46, -170],
    [34, -84, true],
    [-34, -84, true],
    [-46, -170],
    [-48, -270],
    [-34, -352],
  ]);
  const nose = curve([
    [0, -452],
    [20, -420],
    [39, -350, true],
    [0, -342],
    [-39, -350, true],
    [-20, -420],
  ]);
  const rope = Array.from({ length: 11 }, (_, i) => {
    const y = -188 + i * 8;
    return line(`M-50 ${y}Q0 ${y + 10} 50 ${y}`, i % 2 ? '#F7E3BC' : '#E3BF86', 8);
  });
  const fin = (side: -1 | 1) =>
    form(
      curve([
        [side * 36, -176, true],
        [side * 76, -122],
        [side * 92, -34, true],
        [side * 62, -52],
        [side * 30, -76, true],
      ]),
      pop2,
      8,
    );
  const hatch = (y: number, r: number) =>
    form(oval(0, y, r + 8), metal, 4) +
    fill(oval(0, y, r), deep(NIGHT, 0.9)) +
    clip(oval(0, y, r), glow(0, y + r * 0.7, r * 1.1, lamp, 0.9) + form(oval(0, y + r * 0.95, r, r * 0.45), pop, 4));
  const shelf = (x: number, y: number, w: number, colour: string) =>
    at(5, 14, blur(fill(oval(x, y, w, 14), '#4A3F8A'), 6, 0.3)) +
    at(0, 8, form(oval(x, y, w, 14), deep(colour, 0.6), 4)) +
    form(oval(x, y, w, 14), colour, 5, soft(oval(x, y, w * 0.66, 7), deep(colour, 0.9), 0.4, 3));
  const flame = [
    [-48, 62, 40],
    [48, 66, 42],
    [0, 92, 52],
  ].map(([x, w, h]) => form(cloud(x, -4, w * 1.25, h), PUFF, 8));
  return (
    soft(oval(0, 0, 98, 12), '#4A2F66', 0.45, 6) +
    glow(0, -62, 70, '#FFC36A', 0.8) +
    form('M-26 -88L-18 -40L-8 -56L0 -26L8 -56L18 -40L26 -88Z', '#FFC24A', 5) +
    pair(fin) +
    rod('M40 -232L80 -238', wood, 10) +
    rod('M-40 -312L-78 -316', wood, 10) +
    form(body, '#EDEEFF', 13, rope.join('') + line('M-60 -92H60', NIGHT, 15)) +
    form(nose, pop2, 10) +
    line('M-39 -350Q0 -340 39 -350', metal, 7) +
    knob(0, -454, 8, metal) +
    hatch(-270, 28) +
    form(star(0, -208, 12, 5, 0.6), metal, 3) +
    shelf(82, -244, 40, '#A9B0FF') +
    shelf(-80, -322, 38, MOON) +
    line('M104 -236V-190', '#FFFFFF', 3) +
    form(heart(104, -178, 11), pop2, 4) +
    line('M-98 -314V-262', '#FFFFFF', 3) +
    form(star(-98, -250, 15), metal, 4) +
    flame.join('')
  );
};

/** The photographs are stars of one constellation, which climbs with the roof. */
export function photos({ wood, metal, pop2 }: Theme): string {
  const places = [
    [-66, 50, 31],
    [-14, 12, 24],
    [22, 60, 27],
    [66, -20, 34],
    [76, 46, 18],
  ];
  const photo = (i: number, inside: string, colour: string) => {
    const [x, y, r] = places[i];
    return at(
      x,
      y,
      onWall(oval(0, 0, r), 4, 6) +
        form(oval(0, 0, r), colour, 4) +
        fill(oval(0, 0, r - 6), '#B9C6FF') +
        clip(oval(0, 0, r - 6), inside),
    );
  };
  const way = `M${[0, 1, 3, 4, 2, 1].map((i) => places[i].slice(0, 2)).join('L')}`;
  return (
    line(way, '#FFFFFF', 3, 0.95) +
    [
      [-42, 32],
      [26, -4],
      [48, 54],
    ]
      .map(([x, y]) => form(star(x, y, 8), metal, 2))
      .join('') +
    photo(0, at(0, 7, catHead(COATS[2]), 0.46), metal) +
    photo(1, fill(oval(0, 0, 30), NIGHT) + fill(crescent(0, 0, 11), MOON), wood) +
    photo(2, at(0, 6, catHead(COATS[0]), 0.38), '#E4E2FF') +
    photo(3, at(0, 8, catHead(COATS[1]), 0.5), metal) +
    photo(4, fill(oval(0, 0, 30), '#FFF3DE') + fill(heart(0, 0, 8), pop2), pop2)
  );
}
