/** The star map's gallery: a table like a planet, and the moon in a street lamp. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  dots,
  fill,
  folds,
  glow,
  knob,
  leaf,
  lin,
  line,
  onWall,
  oval,
  pair,
  pale,
  poly,
  soft,
  star,
  type Theme,
} from '../../kit';
import { crescent, rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { MOON, NIGHT } from './star';

/** One night-blue curtain, drawn aside like that of a theatre; a chain of stars hangs where the other would be. */
export function curtain({ wood, metal, pop2 }: Theme): string {
  const drape = 'M-190 -156H14C0 -104 -72 -30 -140 34C-128 84 -124 122 -120 168H-192Z';
  const lining = 'M14 -156C0 -104 -72 -30 -140 34L-152 24C-96 -24 -28 -100 -14 -156Z';
  const slim = 'M150 -156H192V168H156Q162 20 150 -156Z';
  const stars = (d: string, x: number, y: number) => {
    const places = [
      [0, 0, 8],
      [48, 22, 6],
      [16, 52, 5],
      [96, -8, 7],
      [78, 44, 4],
      [130, 12, 5],
      [4, 176, 8],
      [38, 214, 5],
      [12, 250, 7],
      [50, 262, 5],
    ];
    return clip(d, places.map(([px, py, r]) => fill(star(x + px, y + py, r), MOON)).join(''));
  };
  const chain = [48, 74, 100].map((x, i) => {
    const end = [-74, -34, -6][i];
    return (
      line(`M${x} -156V${end}`, '#FFF6D8', 2) +
      (i % 2 ? form(crescent(x, end + 10, 12), MOON, 3) : form(star(x, end + 10, 12), metal, 3))
    );
  });
  return (
    chain.join('') +
    onWall(drape, 5, 8, 0.2) +
    form(drape, NIGHT, 9, folds(drape, NIGHT, -200, 26)) +
    stars(drape, -168, -118) +
    form(lining, MOON, 4) +
    onWall(slim, 4, 8, 0.2) +
    form(slim, NIGHT, 6, folds(slim, NIGHT, 148, 17)) +
    stars(slim, 168, -126) +
    stars(slim, 172, -40) +
    rod('M-192 30Q-164 48 -132 34', metal, 8) +
    form(star(-132, 36, 14), pop2, 4) +
    line('M-134 50v22M-128 50v18', metal, 4) +
    form(box(-196, -171, 392, 13, 6), wood, 4) +
    pair((side) => form(star(side * 198, -165, 17, 5, 0.6, 0.4), metal, 4))
  );
}

/** A night sky to walk on, with pointed ends. */
export function rug({ metal, linen }: Theme): string {
  const shape = (k: number) =>
    poly([
      [-196 + k * 1.5, 0, 6],
      [-150 + k * 0.6, -36 + k * 0.6, 6],
      [150 - k * 0.6, -36 + k * 0.6, 6],
      [196 - k * 1.5, 0, 6],
      [164 - k * 0.6, 42 - k * 0.6, 6],
      [-164 + k * 0.6, 42 - k * 0.6, 6],
    ]);
  const moons = [-132, -66, 0, 66, 132].map(
    (x, i) =>
      `<g transform="translate(${x} 16) scale(1 .42)">${i === 2 ? fill(oval(0, 0, 26), MOON) : fill(crescent(0, 0, 22), i % 2 ? MOON : linen)}</g>`,
  );
  return (
    at(5, 6, blur(fill(shape(0), '#4A2F66'), 5, 0.35)) +
    form(shape(0), metal, 5) +
    fill(shape(10), '#757DE0') +
    line(shape(18), '#FFFFFF', 2.4, 0.8, 'stroke-dasharray="8 6"') +
    moons.join('')
  );
}

/** A street lamp that has caught the moon; her velvet coat and scarf hang from its hooks. */
export const hanger: Piece = (_, { metal, pop2, glow: lamp }) => {
  const coat = curve([
    [-10, -176, true],
    [-34, -168],
    [-48, -128],
    [-54, -62, true],
    [-28, -56],
    [-2, -62, true],
    [-4, -120],
  ]);
  const scarf = box(10, -150, 17, 80, [8, 8, 2, 2]);
  return (
    soft(oval(3, 0, 42, 7), '#4A2F66', 0.45, 4) +
    form('M-34 0Q-32 -12 -10 -15H10Q32 -12 34 0Z', metal, 4) +
    rod('M0 -12V-214Q0 -250 26 -250Q46 -250 46 -230', metal, 9) +
    glow(46, -200, 66, lamp, 0.95) +
    form('M36 -230H56L50 -222H42Z', '#6A4A78', 2) +
    form(oval(46, -202, 21), MOON, 6) +
    [
      [39, -207, 4],
      [53, -198, 5],
      [45, -191, 3],
    ]
      .map(([x, y, r]) => fill(oval(x, y, r), '#F2CF6C', 0.7))
      .join('') +
    rod('M0 -186Q-18 -184 -22 -198', metal, 6) +
    rod('M0 -156Q18 -154 22 -168', metal, 6) +
    form(coat, NIGHT, 8, line('M-26 -160L-28 -58', deep(NIGHT, 1), 2.4, 0.6)) +
    form('M-14 -178L-34 -170L-38 -146L-24 -152Z', '#E4E2FF', 3) +
    [-128, -108, -88].map((y) => knob(-21, y, 3.4, metal)).join('') +
    form(scarf, pop2, 4, [-132, -112, -92].map((y) => line(`M4 ${y}H34`, '#FFFFFF', 5, 0.85)).join('')) +
    line('M13 -70v9M19 -70v9M25 -70v9', pop2, 3.2)
  );
};

/** A planet that carries its ring as a table top. */
export const table: Piece = (_, { wood, metal, pop2, pop }, eye) => {
  const top = oval(0, -64, 92, 20);
  const mug = (x: number, y: number, colour: string) =>
    form(`M${x - 11} ${y - 17}H${x + 11}L${x + 8} ${y}H${x - 8}Z`, colour, 3) +
    fill(oval(x, y - 17, 10.5, 3.6), '#7E4E3A') +
    fill(star(x, y - 8, 4), MOON);
  const ball = 'M-50 -56Q-46 0 0 0Q46 0 50 -56Z';
  return (
    eye.ground(96, 40) +
    form(
      ball,
      pop,
      9,
      line('M-60 -38Q0 -22 60 -38', '#FFF0B8', 8, 0.9) + line('M-50 -14Q0 0 50 -14', '#F0A83E', 7, 0.6),
    ) +
    at(0, 8, form(top, metal, 4)) +
    form(top, wood, 6, line(oval(0, -64, 70, 13.5), metal, 2.6, 0.9) + line(oval(0, -64, 52, 9), metal, 1.6, 0.6)) +
    form(oval(-48, -65, 21, 6), '#E4E2FF', 3) +
    mug(-48, -64, NIGHT) +
    form(oval(48, -63, 21, 6), '#E4E2FF', 3) +
    mug(48, -62, pop2)
  );
};

/** Two thick stars to sit on. */
export function cushion({ pop2 }: Theme): string {
  const seat = (x: number, colour: string, face: string) => {
    const flat = (y: number, markup: string) => `<g transform="translate(${x} ${y}) scale(1 .38)">${markup}</g>`;
    const shape = star(0, 0, 60, 5, 0.66, 0.5);
    const side = Array.from({ length: 7 }, (_, i) =>
      flat(-16 - i * 2.4, fill(shape, i < 3 ? deep(colour, 1) : deep(colour, 0.55))),
    );
    return (
      soft(oval(x + 4, -4, 56, 9), '#4A2F66', 0.4, 4) +
      side.join('') +
      flat(
        -34,
        fill(shape, lin([pale(colour, 0.55), colour])) +
          line(star(0, 0, 47, 5, 0.66, 0.5), '#FFFFFF', 3.6, 0.85, 'stroke-dasharray="8 7"'),
      ) +
      at(x, -34, face)
    );
  };
  return (
    seat(
      -134,
      '#FFCF55',
      pair((side) => fill(oval(side * 9, -2, 2.6, 3), '#7A4A58')) + line('M-4 3q4 4 8 0', '#7A4A58', 2.4),
    ) + seat(134, '#8A91F2', pair((side) => line(`M${side * 9 - 4} -2q4 4 8 0`, '#3D3A7A', 2.4)) + knob(0, 6, 2, pop2))
  );
}

/** Flowers that open at night, under glass. */
export function flower({ wood, leaf: green, glow: lamp }: Theme): string {
  const dome = 'M-32 -8V-58A32 36 0 0 1 32 -58V-8Z';
  const bell = (x: number, y: number, r: number, turn: number) =>
    at(
      x,
      y,
      glow(0, 0, r * 2.4, lamp, 0.85) +
        form(star(0, 0, r, 5, 0.55, 0.5), '#FFFFFF', 2.4) +
        fill(oval(0, 0, r * 0.28), '#FFC93C'),
      1,
      turn,
    );
  return (
    form(dome, '#C6D6FF', 5, dots(dome, '#FFFFFF', 22, 1.4, 0.6)) +
    clip(
      dome,
      line('M0 -8Q-4 -30 -13 -44M0 -8Q4 -36 4 -66M0 -8Q10 -24 17 -38', deep(green, 0.4), 3.4) +
        leaf(-3, -10, 24, -60, green) +
        leaf(3, -10, 24, 60, green) +
        leaf(0, -12, 20, 20, green) +
        bell(-14, -48, 11, 12) +
        bell(5, -70, 13, -8) +
        bell(18, -40, 10, 20),
    ) +
    line('M-24 -22V-56Q-24 -74 -12 -84', '#FFFFFF', 4.5, 0.9) +
    line(dome, '#FFFFFF', 2.4, 0.8) +
    knob(0, -98, 5.5, '#FFC93C') +
    form(box(-38, -12, 76, 13, 6), wood, 4)
  );
}
