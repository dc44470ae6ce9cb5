/** Sofa and television on the salon's gallery. */
import {
  at,
  bloom,
  bow,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  heart,
  knob,
  leaf,
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  pale,
  poly,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { fashionWeek, type Piece, plumCard } from './motifs';
import { cabriole, ROSE, rose } from './salon';

/** The salon's sofa: a pair of lips that has never told a secret. */
export const sofa: Piece = ({ cloth, metal }, eye, width) => {
  const k = width / 268;
  const upper = curve(
    points(
      '-132,-78! -112,-104 -78,-140 -44,-160 -18,-158 0,-144 18,-158 44,-160 78,-140 112,-104 132,-78! 96,-62 40,-52 0,-56 -40,-52 -96,-62',
    ),
  );
  const lower = curve(
    points(
      '-133,-80! -104,-72 -62,-63 -24,-61 0,-65 24,-61 62,-63 104,-72 133,-80! 122,-46 88,-20 44,-8 0,-5 -44,-8 -88,-20 -122,-46',
    ),
  );
  const seat = curve(
    points('-112,-74! -70,-78 -28,-80 0,-75 28,-80 70,-78 112,-74! 66,-58 24,-56 0,-60 -24,-56 -66,-58'),
  );
  const tucks = [-98, -66, -34, 34, 66, 98]
    .map(
      (x) =>
        line(
          `M${x * 0.9} ${-72 - (100 - Math.abs(x)) * 0.06}Q${num(x * 0.82)} -112 ${num(x * 0.66)} -150`,
          deep(cloth, 1),
          5,
          0.3,
        ) + line(`M${x * 0.9 + 4} -76Q${num(x * 0.82 + 4)} -112 ${num(x * 0.66 + 4)} -150`, '#FFFFFF', 2, 0.2),
    )
    .join('');
  const creases = [-78, -46, -16, 16, 46, 78]
    .map((x) =>
      line(
        `M${x} ${-56 + Math.abs(x) * 0.05}Q${num(x * 0.97)} -34 ${num(x * 0.8)} ${-16 - Math.abs(x) * 0.12}`,
        deep(cloth, 1),
        4.5,
        0.28,
      ),
    )
    .join('');
  return `<g transform="scale(${num(k)} 1)">${
    eye.ground(210, 50, 0.4) +
    pair((side) =>
      form(
        poly(
          [
            [side * 62 - 7, -16],
            [side * 62 + 7, -16],
            [side * 68 + 4, 0],
            [side * 68 - 4, 0],
          ],
          2,
        ),
        metal,
        3,
      ),
    ) +
    form(
      upper,
      deep(cloth, 0.08),
      14,
      tucks +
        soft(oval(-46, -142, 32, 7), '#FFFFFF', 0.6, 4) +
        soft(oval(40, -143, 22, 5), '#FFFFFF', 0.4, 4) +
        soft(rect(-130, -88, 260, 30), deep(cloth, 1), 0.55, 8),
    ) +
    form(seat, deep(cloth, 0.75), 6) +
    form(
      lower,
      cloth,
      16,
      creases + soft(oval(-40, -50, 52, 7), '#FFFFFF', 0.75, 4) + soft(oval(48, -48, 20, 4), '#FFFFFF', 0.5, 3),
    ) +
    glint(-64, -134, 0.8, -34) +
    glint(-62, -46, 0.7, 6)
  }</g>`;
};

/** A heart, a bolster and a button that somebody loved too much. */
export const cushions: Piece = ({ pop, trim, pop2, metal }, _, width) => {
  const round = oval(0, -29, 31, 29);
  const pleats = Array.from(
    { length: 16 },
    (_, i) => `M0 -29L${num(Math.cos(i * 0.393) * 34)} ${num(-29 + Math.sin(i * 0.393) * 32)}`,
  ).join('');
  return (
    at(
      width * -0.31,
      0,
      at(4, 6, soft(heart(0, -30, 33), '#7A2A3E', 0.34, 4)) +
        form(heart(0, -30, 33), ROSE, 9) +
        line(heart(0, -30, 27), '#FFFFFF', 2, 0.8, 'stroke-dasharray="5 4"'),
      1,
      -8,
    ) +
    at(
      width * 0.33,
      0,
      at(4, 6, soft(round, '#7A2A3E', 0.34, 4)) +
        form(round, pop, 8, line(pleats, deep(pop, 1), 2.4, 0.45)) +
        knob(0, -29, 5.5, trim),
      1,
      6,
    ) +
    at(
      4,
      0,
      at(3, 6, soft(box(-40, -36, 80, 32, 16), '#7A2A3E', 0.34, 4)) +
        form(box(-40, -36, 80, 32, 16), trim, 7, [-24, -8, 8, 24].map((x) => line(`M${x} -40V0`, pop2, 5)).join('')) +
        pair(
          (side) =>
            form(`M${side * 40} -24l${side * 14} -7v22l${side * -14} -7Z`, metal, 2) + knob(side * 40, -20, 5, metal),
        ),
    )
  );
};

/** A peony to sit in. */
export const armchair: Piece = ({ cloth, metal, trim }, eye, _, height) => {
  const petal = (x: number, y: number, w: number, h: number, turn: number, colour: string) =>
    at(
      x,
      y,
      form(
        curve([
          [0, 0, true],
          [w * 0.5, -h * 0.36],
          [w * 0.44, -h * 0.86],
          [w * 0.1, -h],
          [-w * 0.12, -h * 0.96],
          [-w * 0.46, -h * 0.84],
          [-w * 0.5, -h * 0.34],
        ]),
        colour,
        8,
        [-0.24, 0, 0.24]
          .map((k) =>
            line(
              `M${num(w * k * 0.4)} -8Q${num(w * k * 1.3)} ${num(-h * 0.5)} ${num(w * k)} ${num(-h * 0.9)}`,
              deep(colour, 1),
              3,
              0.3,
            ),
          )
          .join(''),
      ),
      1,
      turn,
    );
  return (
    eye.ground(96, 44, 0.36) +
    pair((side) => cabriole(side * 34, -26, side, metal, metal)) +
    petal(0, -40, 86, height - 42, 0, pale(ROSE, 0.3)) +
    petal(-10, -38, 58, height - 68, -24, ROSE) +
    petal(10, -38, 58, height - 68, 24, ROSE) +
    petal(0, -40, 60, height - 76, 0, mix(ROSE, cloth, 0.24)) +
    petal(-18, -30, 46, 64, -48, mix(ROSE, cloth, 0.12)) +
    petal(18, -30, 46, 64, 48, mix(ROSE, cloth, 0.12)) +
    form(
      curve(points('-50,-50 0,-64 50,-50 52,-32 0,-18 -52,-32')),
      cloth,
      10,
      soft(oval(-12, -52, 26, 4), '#FFFFFF', 0.6, 3),
    ) +
    line('M-46 -33Q0 -18 46 -33', trim, 3, 0.9)
  );
};

/** Two hat boxes. The hats have moved out. */
export const sideTable: Piece = ({ cloth, trim, pop, metal }, eye, width) => {
  const half = width / 2 - 4;
  const drum = (y: number, r: number, h: number, colour: string, bands: string) => {
    const side = `M${-r} ${y - h}V${y - 7}Q0 ${y + 6} ${r} ${y - 7}V${y - h}Z`;
    return (
      form(side, colour, 6, bands) +
      form(
        `M${-r - 3} ${y - h - 2}V${y - h + 9}Q0 ${y - h + 21} ${r + 3} ${y - h + 9}V${y - h - 2}Z`,
        pale(colour, 0.25),
        3,
      ) +
      form(oval(0, y - h - 2, r + 3, 10), pale(colour, 0.4), 3)
    );
  };
  const stripes = Array.from({ length: 6 }, (_, i) => fill(rect(-half + 4 + i * 15, -44, 7, 50), trim, 0.9)).join('');
  return (
    eye.ground(width - 22, 30, 0.34) +
    drum(0, half - 2, 32, cloth, stripes) +
    drum(-32, half - 10, 24, pop, '') +
    line(`M0 -68V-36M${-half + 8} -44Q0 -34 ${half - 8} -44`, trim, 5) +
    bow(18, -62, 0.6, cloth) +
    knob(-18, -62, 3, metal)
  );
};

/** Roses in the other shoe. */
export const flowers: Piece = ({ cloth, pop, pop2, leaf: green, metal }) => {
  const shoe = curve(
    points('-34,-2! -36,-12 -20,-18 -6,-26 8,-46! 30,-48! 34,-34 31,-20 32,0! 27,0! 24,-18 12,-12 0,-2 -14,0'),
  );
  return (
    leaf(6, -44, 36, -62, green) +
    leaf(22, -46, 36, 66, green) +
    leaf(14, -50, 46, -16, mix(green, '#FFFFFF', 0.15)) +
    line('M16 -44L-2 -70M20 -46L20 -86M24 -46L36 -68', deep(green, 0.4), 3) +
    rose(-4, -70, 14, ROSE) +
    rose(37, -68, 13, pop) +
    rose(18, -86, 16, cloth) +
    bloom(14, -62, 10, '#FFFFFF') +
    form(shoe, pop2, 6, fill(oval(-20, -13, 7, 2.6), '#FFFFFF', 0.7)) +
    bow(-20, -16, 0.36, metal) +
    plumCard(24, -34)
  );
};

/** The news looks better in gold. */
export const television: Piece = (theme, _, width, height) => {
  const { metal, cloth } = theme;
  const half = width / 2;
  const [x, y, w, h] = [-half + 17, -height + 23, width - 34, height - 42];
  const body = box(-half + 6, -height + 12, width - 12, height - 20, 15);
  const corners = pair((side) =>
    [y - 4, y + h + 4]
      .map((cy) => form(oval(side * (half - 13), cy, 12, 10), metal, 3.5) + knob(side * (half - 13), cy, 4, cloth))
      .join(''),
  );
  const crest =
    form(
      curve(points(`-40,${-height + 17}! -24,${-height + 6} 0,${-height} 24,${-height + 6} 40,${-height + 17}!`)),
      metal,
      3.5,
    ) + fill(heart(0, -height + 11, 6), cloth);
  return (
    onWall(body, 6, 8, 0.3) +
    crest +
    form(body, metal, 7) +
    clip(box(x, y, w, h, 8), fashionWeek(theme, x, y, w, h)) +
    line(box(x, y, w, h, 8), deep(metal, 1), 3, 0.6) +
    corners
  );
};

/** Tomato lacquer, with hearts for handles. */
export const tvBench: Piece = ({ cloth, metal, trim }, eye, width) => {
  const half = width / 2;
  const body = curve(
    points(
      `${-half + 4},-72! ${half - 4},-72! ${half - 2},-50 ${half - 14},-22! 40,-26 0,-18 -40,-26 ${-half + 14},-22! ${-half + 2},-50`,
    ),
  );
  const door = (x: number) =>
    line(
      curve(
        points(`${x - 26},-62 ${x},-66 ${x + 26},-62 ${x + 28},-46 ${x + 22},-33 ${x},-31 ${x - 22},-33 ${x - 28},-46`),
      ),
      metal,
      2.6,
    );
  return (
    eye.ground(width - 24, 34, 0.34) +
    pair((side) => cabriole(side * (half - 20), -28, side, cloth, metal)) +
    form(body, cloth, 8, soft(rect(-half + 16, -68, width - 50, 5), '#FFFFFF', 0.6, 2)) +
    [-66, 0, 66].map((x) => door(x) + fill(heart(x, -48, 7), metal)).join('') +
    form(box(-half, -82, width, 12, 6), trim, 4, line(`M${-half} -73H${half}`, metal, 2.4)) +
    form(
      poly(
        [
          [-half + 4, -80],
          [half - 4, -80],
          [half - 14, -90],
          [-half + 14, -90],
        ],
        4,
      ),
      pale(trim, 0.5),
      2,
    )
  );
};

/** A palm that has been to the opera. */
export const pot: Piece = ({ leaf: green, cloth, metal, trim }, eye, width, height) => {
  const frond = (turn: number, l: number, colour: string) => {
    const blades = Array.from({ length: 11 }, (_, i) => {
      const k = 0.26 + i * 0.07;
      const reach = 30 * Math.sin(k * Math.PI) + 7;
      return [-1, 1].map((side) => at(0, -l * k, leaf(0, 0, reach, side * (58 - i * 3), colour, 0.3))).join('');
    }).join('');
    return at(0, -70, line(`M0 0V${-l}`, deep(colour, 0.7), 3.4) + blades + leaf(0, -l + 4, 17, 0, colour), 1, turn);
  };
  const tall = height - 92;
  return (
    eye.ground(width - 54, 34, 0.32) +
    frond(-34, tall * 0.76, deep(green, 0.3)) +
    frond(35, tall * 0.78, deep(green, 0.3)) +
    frond(-17, tall * 0.94, green) +
    frond(18, tall * 0.9, mix(green, '#FFFFFF', 0.1)) +
    frond(0, tall, mix(green, '#FFFFFF', 0.18)) +
    pair((side) => cabriole(side * 20, -22, side, metal, metal)) +
    form(
      curve(points('-30,-72! 30,-72! 33,-50 20,-20 0,-15 -20,-20 -33,-50')),
      cloth,
      7,
      fill('M-40 -52Q0 -42 40 -52V-44Q0 -34 -40 -44Z', trim),
    ) +
    form(box(-34, -78, 68, 10, 5), metal, 3)
  );
};
