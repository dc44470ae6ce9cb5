/** Sofa and television on the colour lab's gallery. */
import {
  at,
  bloom,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  knob,
  leaf,
  line,
  mix,
  onWall,
  oval,
  pair,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { CORAL, drips, GREEN, MARIGOLD, NIGHT, SNOW, SWATCHES, TEAL, VIOLET } from './lab';
import { fashionWeek, type Piece, plumCard, rod } from './motifs';

/** Three pebbles that the paint has polished. */
export const sofa: Piece = ({ cloth, linen, metal }, eye, width, height) => {
  const half = width / 2;
  const pebble = (list: string, colour: string) => form(curve(points(list)), colour, 13);
  return (
    eye.ground(width - 40, 50, 0.36) +
    pair((side) => rod(`M${side * (half - 44)} -18L${side * (half - 36)} -1`, metal, 6)) +
    pebble(
      `${-half + 8},-62 ${-half + 12},-112 ${-half + 46},${-height + 12} -54,${-height + 2} -6,${-height + 24} 6,-96 0,-50 -70,-34`,
      mix(cloth, '#FFFFFF', 0.06),
    ) +
    pebble(
      `${half - 8},-58 ${half - 12},-98 ${half - 44},${-height + 34} 52,${-height + 26} 4,${-height + 44} -22,-92 0,-50 70,-34`,
      mix(cloth, '#9FE0DC', 0.42),
    ) +
    soft(oval(0, -70, half - 34, 12), deep(cloth, 1), 0.5, 7) +
    pebble(
      `${-half + 2},-44 ${-half + 18},-66 -60,-72 0,-68 60,-72 ${half - 18},-66 ${half - 2},-44 ${half - 22},-18 60,-11 -60,-11 ${-half + 22},-18`,
      cloth,
    ) +
    soft(oval(-30, -61, 70, 4), '#FFFFFF', 0.6, 3) +
    line(`M${-half + 16} -32Q0 -14 ${half - 16} -32`, linen, 3, 0.9)
  );
};

/** Three drops that fell softly. */
export const cushions: Piece = ({ linen }, _, width) => {
  const drop = (x: number, colour: string, turn: number, inside = '') => {
    const d = curve(points('0,-66! 10,-48 29,-28 22,-4 0,2 -22,-4 -29,-28 -10,-48'));
    return at(
      x,
      0,
      at(4, 6, soft(d, '#35587A', 0.32, 4)) +
        form(d, colour, 9, inside) +
        fill(oval(-11, -26, 4.4, 8), '#FFFFFF', 0.75),
      1,
      turn,
    );
  };
  const ball = oval(2, -26, 27);
  return (
    drop(width * -0.32, MARIGOLD, -9) +
    drop(width * 0.35, VIOLET, 10) +
    at(4, 6, soft(ball, '#35587A', 0.3, 4)) +
    form(ball, linen, 9, fill(rect(-30, -36, 64, 9), CORAL) + fill(rect(-30, -24, 64, 9), TEAL))
  );
};

/** A lid for her thoughts. */
export const armchair: Piece = ({ linen, metal, cloth }, eye, _, height) => {
  const [y, r] = [-height + 64, 63];
  const hollow = oval(-3, y + 5, 48, 49);
  return (
    eye.ground(80, 40, 0.34) +
    form('M-9 -40H9L34 -5Q0 4 -34 -5Z', metal, 4) +
    form(oval(0, y, r, r), linen, 12) +
    form(hollow, deep(CORAL, 0.35), 8) +
    clip(
      hollow,
      form(oval(-3, y - 4, 47, 44), CORAL, 8, soft(oval(-14, y - 28, 20, 9), '#FFFFFF', 0.4, 6)) +
        form(box(-52, y + 22, 98, 40, 17), MARIGOLD, 9) +
        at(-6, y + 10, form(oval(0, 0, 19, 17), cloth, 6) + line('M-12 -4Q0 4 12 -4', SNOW, 3)),
    ) +
    line(hollow, SNOW, 4) +
    glint(-46, y - 34, 0.9, -48)
  );
};

/** A tin of "headline yellow", size XXL. */
export const sideTable: Piece = ({ linen, metal }, eye, width, height) => {
  const half = width / 2 - 5;
  const top = -height + 13;
  const body = `M${-half} ${top}V-9Q0 9 ${half} -9V${top}Z`;
  const run = at(-half, top, fill(drips(half * 2, [24, 12, 8, 7, 14, 30]), MARIGOLD));
  return (
    eye.ground(width - 22, 30, 0.34) +
    line(`M${-half} ${top + 12}Q${-half - 10} -4 0 -2`, metal, 3) +
    form(body, linen, 7, title(0, -31, '头条黄', 16, NIGHT) + run) +
    form(oval(0, top, half + 2, 12), metal, 4) +
    form(oval(0, top - 1, half - 4, 9), MARIGOLD, 3) +
    fill(oval(-14, top - 4, 11, 2.4), '#FFFFFF', 0.6)
  );
};

/** Tulips in test tubes. All results positive. */
export const flowers: Piece = ({ leaf: green, wood }) => {
  const tulip = (x: number, h: number, colour: string, turn: number) =>
    at(
      x,
      -10,
      line(`M0 0V${-h}`, deep(green, 0.3), 3) +
        leaf(0, -24, 28, turn > 0 ? 24 : -24, green) +
        at(
          0,
          -h,
          form(
            curve(points('-11,-4! -13,-18 -8,-25! -4,-18 0,-27! 4,-18 8,-25! 13,-18 11,-4! 0,3')),
            colour,
            4,
            line('M0 0V-20', deep(colour, 1), 2, 0.4),
          ),
        ),
      1,
      turn,
    );
  const tube = (x: number) =>
    fill(box(x - 7, -44, 14, 40, 7), '#E9FBFA', 0.72) +
    fill(`M${x - 7} -26H${x + 7}V-11A7 7 0 0 1 ${x - 7} -11Z`, '#7FD3D6', 0.7) +
    line(box(x - 7, -44, 14, 40, 7), '#8FC4CC', 2) +
    fill(box(x - 4, -38, 2.6, 24, 1.3), '#FFFFFF', 0.9);
  return (
    tulip(-22, 54, CORAL, -7) +
    tulip(0, 66, MARIGOLD, 1) +
    tulip(22, 52, VIOLET, 8) +
    [-22, 0, 22].map(tube).join('') +
    form(box(-35, -30, 70, 8, 4), wood, 2.5) +
    form(box(-35, -8, 70, 9, 4), wood, 3) +
    plumCard(17, -19)
  );
};

/** A bubble with good reception. */
export const television: Piece = (theme, _, width, height) => {
  const { cloth, linen } = theme;
  const half = width / 2;
  const [x, y, w, h] = [-half + 14, -height + 14, width - 28, height - 40];
  const body = box(-half, -height + 2, width, height - 18, 46);
  return (
    onWall(body, 6, 8, 0.3) +
    form(body, cloth, 9) +
    line(box(x - 4, y - 4, w + 8, h + 8, [37, 37, 17, 17]), linen, 4) +
    clip(
      box(x, y, w, h, [33, 33, 14, 14]),
      fashionWeek(theme, x, y, w, h) + fill(oval(x + 34, y + 16, 22, 8), '#FFFFFF', 0.4),
    ) +
    [CORAL, MARIGOLD, GREEN].map((colour, i) => knob(-12 + i * 12, -21, 3.6, colour)).join('')
  );
};

/** A capsule of records, sorted by how they feel. */
export const tvBench: Piece = ({ linen, metal, cloth }, eye, width) => {
  const half = width / 2;
  return (
    eye.ground(width - 30, 34, 0.32) +
    pair((side) => rod(`M${side * (half - 46)} -22L${side * (half - 38)} -1`, metal, 5)) +
    form(box(-half, -84, width, 66, 33), cloth, 8) +
    fill(box(-half + 9, -75, width - 18, 48, 24), linen) +
    [-68, -34, 0, 34, 68]
      .map(
        (x, i) =>
          form(oval(x, -51, 15.5), SWATCHES[i], 4) +
          fill(oval(x, -51, 5.4), SNOW) +
          line(`M${x - 9} -56q4 -6 9 -6`, '#FFFFFF', 2, 0.7),
      )
      .join('') +
    line(box(-half + 4, -80, width - 8, 58, 29), '#FFFFFF', 2.4, 0.5)
  );
};

/** Tulips of glass for a plant of felt: nobody has ever watered it. */
export const pot: Piece = ({ leaf: green, linen, metal, cloth }, eye, width, height) => {
  const paddle = (x: number, y: number, w: number, h: number, turn: number, colour: string) => {
    const d = oval(0, -h / 2, w / 2, h / 2);
    const spots = Array.from({ length: 9 }, (_, i) =>
      fill(oval(((i * 13) % 25) - 12, -h * (0.16 + ((i * 7) % 10) * 0.075), 2), '#FFFFFF', 0.85),
    ).join('');
    return at(x, y, form(d, colour, 7, spots), 1, turn);
  };
  const tall = height - 84;
  const flower = (x: number, y: number) => bloom(x, y, 11, CORAL, MARIGOLD);
  return (
    eye.ground(width - 54, 34, 0.32) +
    rod('M-22 -36L-31 -1M22 -36L31 -1M0 -26V0', metal, 4.5) +
    paddle(0, -66, 46, tall * 0.62, 0, green) +
    paddle(-14, -72 - tall * 0.34, 32, tall * 0.4, -42, mix(green, '#FFFFFF', 0.14)) +
    paddle(15, -72 - tall * 0.42, 30, tall * 0.36, 46, mix(green, TEAL, 0.25)) +
    paddle(2, -58 - tall * 0.6, 38, tall * 0.42, 6, mix(green, '#FFFFFF', 0.1)) +
    flower(6, -62 - tall) +
    flower(-41, -96 - tall * 0.58) +
    form(
      curve(points('-34,-72! 34,-72! 32,-40 18,-20 0,-15 -18,-20 -32,-40')),
      linen,
      7,
      fill(rect(-40, -58, 80, 9), CORAL) + fill(rect(-40, -46, 80, 9), MARIGOLD) + fill(rect(-40, -34, 80, 9), cloth),
    ) +
    form(box(-37, -78, 74, 11, 5.5), linen, 3)
  );
};
