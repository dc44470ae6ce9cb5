/** Her desk in the bakery. What stands has its front foot at 0,0. */
import {
  at,
  box,
  clip,
  deep,
  fill,
  glow,
  grain,
  heart,
  lin,
  line,
  onWall,
  oval,
  pair,
  pale,
  poly,
  star,
  type Theme,
  text,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { awning, baguette, CRUMB, CRUST, croissant, donut, gingham, ICING, loaf, pretzel } from './bakery';

/** A market stall to work at: bread below, an awning above. */
export const desk: Piece = (_, theme, eye) => {
  const { wood, wood2, pop2, linen, glow: lamp } = theme;
  const [l, r] = [eye.back([-106, -112], 60), eye.back([106, -112], 60)];
  const top = poly([
    [...l, 12],
    [...r, 12],
    [110, -106, 8],
    [-110, -106, 8],
  ]);
  const glass = box(-92, -86, 98, 66, 8);
  const skirt = `M20 -98H98V-14${'q-8 8 -15.6 0'.repeat(5)}Z`;
  return (
    eye.ground(204, 60) +
    eye.far(
      52,
      pair((side) => rod(`M${side * 100} -110V-268`, wood, 9)) +
        rod('M-100 -186H100', wood, 5) +
        [-78, -46, 52, 80]
          .map(
            (x, i) =>
              rod(`M${x} -184v10`, theme.metal, 2.4) + (i % 2 ? pretzel(x, -160, 14, 5) : baguette(x, -146, 36, 6)),
          )
          .join(''),
    ) +
    form(box(-104, -108, 208, 100, 10), wood, 7, grain(-100, -100, 200, 90, wood, 3)) +
    fill(glass, '#7A4038') +
    clip(
      glass,
      glow(-43, -80, 76, lamp, 1) +
        line('M-100 -52H20', pale(wood, 0.5), 4) +
        loaf(-70, -54, 36) +
        croissant(-28, -62, 34) +
        donut(-66, -32, 17, ICING, 0.5) +
        donut(-28, -32, 17, '#FFE3A0', 0.5),
    ) +
    line(glass, wood2, 4) +
    line('M-84 -34V-78H-62', '#FFFFFF', 3, 0.6) +
    form(skirt, linen, 6, gingham(skirt, pop2, 19)) +
    form(top, pale(wood, 0.35), 4, grain(-100, -164, 200, 54, wood, 3)) +
    form(box(-112, -112, 224, 15, 7), pale(wood, 0.2), 4) +
    eye.far(30, awning(0, -286, 210, 42, pop2, 10))
  );
};

/** Laptop, toaster and a jar full of light. */
export const deskSet = ({ wood2, pop2, metal, glow: lamp }: Theme) => {
  const screen = box(-32, -78, 92, 64, 8);
  const inside = box(-26, -72, 80, 50, 4);
  const jar = box(70, -44, 26, 44, [6, 6, 9, 9]);
  return (
    glow(83, -22, 52, lamp, 0.9) +
    form(screen, wood2, 5) +
    fill(inside, lin(['#FFD9A0', '#FFF3DA'])) +
    clip(inside, croissant(14, -48, 44) + fill(star(-14, -62, 4), pop2) + fill(star(42, -34, 4), pop2)) +
    form(
      'M-38 -14H66L74 0Q74 3 70 3H-42Q-46 3 -46 0Z',
      wood2,
      3,
      line('M-34 -7H62', deep(wood2, 0.9), 4, 0.6, 'stroke-dasharray="6 4"'),
    ) +
    form('M-84 -42q0 -17 6 -19q9 -3 18 0q6 2 6 19Z', CRUMB, 3) +
    line('M-84 -42q0 -17 6 -19q9 -3 18 0q6 2 6 19', CRUST, 4) +
    form(box(-96, -44, 54, 44, [16, 16, 7, 7]), pop2, 6) +
    rod('M-46 -30V-20', metal, 5) +
    fill(heart(-71, -22, 8), '#FFF3DE') +
    form(jar, '#D5E9F5', 3) +
    [
      [77, -32],
      [88, -26],
      [79, -16],
      [89, -10],
    ]
      .map(([x, y]) => glow(x, y, 10, lamp, 1) + fill(oval(x, y, 3.2), '#FFD04E'))
      .join('') +
    form(box(68, -52, 30, 10, 4), metal, 3)
  );
};

/** The chair's back is a pretzel. */
export const chair: Piece = (_, { wood, linen, pop2 }, eye) => {
  const seat = oval(0, -78, 52, 21);
  const leg = (x: number, colour: string) =>
    form(
      poly(
        [
          [x * 0.86 - 6, -74],
          [x * 0.86 + 6, -74],
          [x + 5, 0],
          [x - 4, 0],
        ],
        2,
      ),
      colour,
      3,
    );
  return (
    eye.ground(100, 36) +
    eye.far(
      36,
      pair((side) => leg(side * 40, deep(wood, 0.4))),
    ) +
    at(0, 9, form(seat, CRUST, 4)) +
    form(seat, linen, 7, gingham(seat, pop2, 17)) +
    pair((side) => leg(side * 46, wood)) +
    eye.far(-4, pair((side) => rod(`M${side * 25} -70V-104`, CRUST, 9)) + pretzel(0, -128, 46, 15))
  );
};

/** A cherry pie tells the time; the sign below gives the only answer. */
export function picture({ linen, pop2, wood, metal }: Theme): string {
  const [y, r] = [-34, 50];
  const lattice = [-34, -12, 10, 32];
  const fruit = oval(0, y, r - 9);
  const edge = Array.from({ length: 18 }, (_, i) => {
    const a = (i / 18) * Math.PI * 2;
    return form(oval(Math.cos(a) * (r - 2), y + Math.sin(a) * (r - 2), 10.5), '#E9AC62', 3);
  });
  return (
    onWall(oval(0, y, r + 7), 5, 9) +
    edge.join('') +
    form(fruit, '#D93F4E', 6) +
    clip(
      fruit,
      lattice.map((k) => rod(`M${k - 50} ${y + 60}L${k + 50} ${y - 60}`, '#F0BC74', 8)).join('') +
        lattice.map((k) => rod(`M${k + 50} ${y + 60}L${k - 50} ${y - 60}`, '#F5C985', 8)).join(''),
    ) +
    form(oval(0, y, 24), linen, 4) +
    line(`M0 ${y}V${y - 15}M0 ${y}L11 ${y + 6}`, '#7A4530', 4) +
    fill(oval(0, y, 3.4), pop2) +
    line('M-30 24L-34 44M30 24L34 44', metal, 2.6) +
    onWall(box(-50, 42, 100, 46, 9), 4, 7) +
    form(box(-50, 42, 100, 46, 9), wood, 4) +
    form(box(-43, 48, 86, 34, 6), pop2, 3) +
    text(0, 65, '休息中', { size: 22, weight: 900, colour: '#FFF6E6' })
  );
}
