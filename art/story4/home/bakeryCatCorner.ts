/** What belongs to the cat in the bakery. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  knob,
  line,
  num,
  onWall,
  oval,
  pair,
  pale,
  soft,
  type Theme,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { CRUMB, CRUST, croissant, gingham, ICING, pretzel } from './bakery';
import { COATS, catHead } from './cats';

/** A cake stand for cats: a loaf to sleep in, three iced floors and a bun for the one who rules. */
export const climbing: Piece = (_, { wood, linen, pop2, glow: lamp }) => {
  const house = curve([
    [-92, 0, true],
    [-96, -52],
    [-84, -96],
    [-40, -112],
    [0, -106],
    [40, -112],
    [84, -96],
    [96, -52],
    [92, 0, true],
  ]);
  const door = oval(-8, -42, 31);
  const post = (from: number, to: number) =>
    form(box(-14, to, 28, from - to, 8), CRUST, 6) +
    Array.from({ length: Math.floor((from - to - 12) / 9) }, (_, i) =>
      line(`M-13 ${from - 8 - i * 9}Q0 ${from - 3 - i * 9} 13 ${from - 9 - i * 9}`, i % 2 ? '#FBE9C8' : '#F0D5A8', 9),
    ).join('');
  const tier = (y: number, w: number, colour: string, drip: number) => {
    const [rx, ry] = [w / 2, w * 0.1 + 5];
    const side = `M${-rx} ${y}V${y + 17}A${rx} ${ry} 0 0 0 ${rx} ${y + 17}V${y}Z`;
    const count = Math.round(w / 21);
    const icing = Array.from({ length: count }, (_, i) => {
      const a = Math.PI * ((i + 0.5) / count);
      const [x, py] = [Math.cos(a) * rx * 0.95, y + Math.sin(a) * ry];
      return line(`M${num(x)} ${num(py - 3)}v${i % 2 ? drip : drip * 0.45}`, colour, 14);
    });
    return (
      at(4, 22, blur(fill(oval(0, y, rx, ry), '#7A3F4E'), 6, 0.32)) +
      form(side, '#F4C27C', 7) +
      clip(side, icing.join('')) +
      form(oval(0, y, rx, ry), colour, 5) +
      soft(oval(0, y, rx * 0.62, ry * 0.55), deep(colour, 0.8), 0.4, 4)
    );
  };
  const bun = curve([
    [-48, -404, true],
    [-56, -424],
    [-44, -448],
    [0, -438],
    [44, -448],
    [56, -424],
    [48, -404, true],
    [0, -394],
  ]);
  return (
    soft(oval(0, 0, 102, 12), '#4A2F66', 0.42, 6) +
    form(house, CRUST, 14) +
    form(
      curve([
        [-78, -8, true],
        [-82, -52],
        [-72, -84],
        [-38, -97],
        [0, -92],
        [38, -97],
        [72, -84],
        [82, -52],
        [78, -8, true],
      ]),
      CRUMB,
      8,
    ) +
    form(oval(-8, -42, 38), pop2, 5) +
    fill(door, '#7A3434') +
    clip(
      door,
      glow(-8, -20, 40, lamp, 0.95) + form(oval(-8, -14, 34, 15), linen, 5, gingham(oval(-8, -14, 34, 15), pop2, 14)),
    ) +
    fill(heart(52, -46, 10), pop2) +
    post(-100, -206) +
    tier(-196, 188, ICING, 17) +
    post(-196, -300) +
    tier(-292, 144, '#FFF6E2', 15) +
    post(-292, -408) +
    knob(-66, -205, 8, pop2) +
    knob(66, -205, 8, pop2) +
    line('M-88 -180V-148', linen, 3) +
    croissant(-88, -136, 32) +
    line('M66 -276V-238', linen, 3) +
    pretzel(66, -224, 15, 5) +
    form(bun, '#E9A95C', 10) +
    form(oval(0, -432, 42, 12), linen, 5, gingham(oval(0, -432, 42, 12), pop2, 13)) +
    form(box(-18, -408, 36, 12, 5), wood, 3)
  );
};

/** Photographs on a washing line that climbs with the roof. */
export function photos({ wood2, pop, pop2 }: Theme): string {
  const rope = (x: number) => 26 - (x + 92) * 0.46 + Math.sin(((x + 92) / 184) * Math.PI) * 14;
  const hung = (x: number, turn: number, markup: string) =>
    at(x, rope(x), at(0, 0, markup, 1, turn) + form(box(-4, -9, 8, 20, 3), '#E9B069', 2));
  const paper = (w: number, h: number, inside: string, colour = '#FFFDF6') => {
    const photo = box(-w / 2 + 5, 9, w - 10, h - 20, 3);
    return (
      onWall(box(-w / 2, 4, w, h, 4), 3, 6) +
      form(box(-w / 2, 4, w, h, 4), colour, 4) +
      fill(photo, '#FFE0AE') +
      clip(photo, inside)
    );
  };
  const toast = curve([
    [-24, 64, true],
    [-25, 36],
    [-31, 22],
    [-22, 6],
    [0, 8],
    [22, 6],
    [31, 22],
    [25, 36],
    [24, 64, true],
  ]);
  return (
    line(`M-92 ${rope(-92)}Q0 ${num(rope(0) + 10)} 92 ${num(rope(92))}`, '#B5714A', 3) +
    hung(-64, -5, paper(56, 64, at(0, 34, catHead(COATS[1]), 0.46))) +
    hung(
      -8,
      3,
      onWall(toast, 3, 6) +
        form(toast, CRUST, 4) +
        at(0, 7, form(toast, CRUMB, 4), 0.82) +
        at(0, 40, catHead(COATS[0]), 0.36),
    ) +
    hung(
      40,
      -3,
      paper(40, 52, fill('M-30 0H30V70H-30Z', pale(pop2, 0.15)) + fill(heart(0, 26, 10), '#FFFFFF'), wood2),
    ) +
    hung(78, 5, paper(34, 46, fill('M-30 0H30V70H-30Z', pop) + croissant(0, 24, 24))) +
    pair((side) => knob(side * 92, rope(side * 92), 6, pop2))
  );
}
