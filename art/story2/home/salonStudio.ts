/** Where she cuts and sews in the salon: curved, gilded, and upholstered in tomato velvet. */
import {
  at,
  bloom,
  bow,
  box,
  brush,
  curve,
  deep,
  fill,
  knob,
  leaf,
  line,
  mix,
  num,
  oval,
  pair,
  pale,
  poly,
  scallop,
  soft,
  sym,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { type Piece, rod } from './motifs';
import { cabriole, PLUM, ROSE, rose } from './salon';

/** A corset over an empty crinoline: gold hoops that wait for silk. */
export const mannequin: Piece = ({ cloth, metal, trim, linen }) => {
  const bust = sym(points('0,-268 11,-268 13,-252 30,-244 44,-234 45,-214 38,-192 29,-170 27,-156 32,-140 0,-130'));
  const hoops = [
    [-132, 33],
    [-108, 42],
    [-82, 48],
    [-56, 51],
  ];
  const ribs = [-1, -0.55, 0, 0.55, 1]
    .map((k) => `M${num(k * 28)} -146Q${num(k * 48)} -106 ${num(k * 51)} -56`)
    .join('');
  return (
    soft(oval(6, -6, 46, 13), '#4A2334', 0.36, 5) +
    rod('M0 -130V-22M0 -24Q-26 -24 -36 -4M0 -24Q26 -24 36 -4M0 -24V0', metal, 6) +
    line(ribs, deep(metal, 0.8), 3.4, 0.7) +
    hoops.map(([y, r]) => line(`M${-r} ${y}A${r} ${r * 0.2} 0 0 1 ${r} ${y}`, deep(metal, 0.9), 3, 0.6)).join('') +
    line(ribs, metal, 2.4) +
    hoops
      .map(
        ([y, r]) =>
          line(`M${-r} ${y}A${r} ${r * 0.2} 0 0 0 ${r} ${y}`, metal, 4.2) +
          line(`M${-r} ${y - 1}A${r} ${r * 0.2} 0 0 0 0 ${num(y + r * 0.2 - 1)}`, '#FFFFFF', 1.4, 0.7),
      )
      .join('') +
    form(bust, linen, 9) +
    form(
      curve(
        points(
          '-42,-222! -24,-230 0,-214! 24,-230 42,-222! 38,-192 29,-170 27,-156 33,-138! 0,-126 -33,-138! -27,-156 -29,-170 -38,-192',
        ),
      ),
      cloth,
      9,
      line(
        'M-18 -222Q-10 -176 -14 -136M18 -222Q10 -176 14 -136M-32 -216Q-20 -176 -26 -140M32 -216Q20 -176 26 -140',
        deep(cloth, 1),
        2.4,
        0.5,
      ),
    ) +
    line(
      'M-6 -206L6 -196L-6 -186L6 -176L-6 -166L6 -156L-6 -146M6 -206L-6 -196L6 -186L-6 -176L6 -166L-6 -156L6 -146',
      trim,
      1.8,
      0.95,
    ) +
    bow(0, -138, 0.5, ROSE) +
    Array.from({ length: 9 }, (_, i) =>
      fill(oval(-18 + i * 4.5, -246 + Math.sin((i / 8) * Math.PI) * 13, 2.7), '#FFFDF8'),
    ).join('') +
    form(oval(0, -270, 11, 5.5), metal, 3) +
    knob(0, -278, 6.5, cloth)
  );
};

/** Roses on an oval of silk, with a scalloped hem. */
export const carpet: Piece = ({ cloth, linen, metal, leaf: green }, _, width, height) => {
  const [rx, ry, y] = [width / 2 - 8, height / 2 - 8, -height / 2];
  const around = (count: number, k: number, draw: (x: number, py: number, i: number) => string) =>
    Array.from({ length: count }, (_unused, i) =>
      draw(Math.cos((i / count) * Math.PI * 2) * rx * k, y + Math.sin((i / count) * Math.PI * 2) * ry * k, i),
    ).join('');
  const flat = (x: number, py: number, markup: string) =>
    `<g transform="translate(${num(x)} ${num(py)}) scale(1 .56)">${markup}</g>`;
  return (
    soft(oval(2, y + 6, rx + 4, ry + 3), '#62313F', 0.32, 5) +
    around(34, 1, (x, py) => form(oval(x, py, 21, 11), ROSE, 3)) +
    form(oval(0, y, rx, ry), cloth, 6) +
    line(oval(0, y, rx * 0.92, ry * 0.9), metal, 4) +
    form(oval(0, y, rx * 0.83, ry * 0.8), linen, 5) +
    around(10, 0.66, (x, py, i) =>
      flat(
        x,
        py,
        leaf(-12, 4, 26, -70, green) +
          leaf(12, 4, 26, 70, green) +
          (i % 2 ? bloom(0, 0, 15, '#FFFFFF') : rose(0, 0, 14, cloth)),
      ),
    ) +
    flat(
      0,
      y,
      leaf(-20, 0, 46, -78, green) +
        leaf(20, 0, 46, 78, green) +
        leaf(-12, -8, 40, -30, green) +
        leaf(12, -8, 40, 32, green) +
        rose(-24, 4, 21, ROSE) +
        rose(24, 4, 21, ROSE) +
        rose(0, -4, 27, cloth),
    )
  );
};

/** A cutting table that could also sign a treaty. */
export const table: Piece = ({ trim, metal, cloth }, eye, width) => {
  const [half, top] = [width / 2, -118];
  const board = poly(
    [[-half, top], [half, top], [...eye.back([half - 6, top], 40)], [...eye.back([-half + 6, top], 40)]],
    10,
  );
  const marble = line(
    `M${-half + 20} ${top - 8}q40 -16 70 -8t60 -14M40 ${top - 4}q30 -22 60 -14t40 -12M-30 ${top - 30}q20 10 60 4`,
    '#E79A94',
    2.4,
    0.5,
  );
  const drawer = (x: number, w: number) =>
    form(box(x - w / 2, top + 18, w, 25, 7), pale(trim, 0.3), 3.5) +
    line(box(x - w / 2 + 5, top + 22, w - 10, 17, 4), metal, 1.8) +
    knob(x, top + 31, 4.6, metal);
  const skirt = `M${-half + 16} ${top + 12}H${half - 16}V${top + 48}Q${half - 60} ${top + 50} ${half - 84} ${top + 60}Q0 ${top + 42} ${-half + 84} ${top + 60}Q${-half + 60} ${top + 50} ${-half + 16} ${top + 48}Z`;
  return (
    eye.ground(width - 20, 56, 0.34) +
    eye.far(
      34,
      pair((side) => cabriole(side * (half - 30), top + 46, side, deep(trim, 0.8), metal)),
    ) +
    pair((side) => cabriole(side * (half - 22), top + 46, side, trim, metal)) +
    form(skirt, trim, 6) +
    drawer(-96, 82) +
    drawer(0, 92) +
    drawer(96, 82) +
    form(board, '#FFE3DC', 5, marble) +
    form(box(-half - 2, top, width + 4, 17, 8), '#FBD0C8', 5, line(`M${-half} ${top + 12}H${half}`, metal, 3)) +
    form(
      // on the left: whoever stands before the right end would seem to have red hair
      `M${26 - half} ${top + 3}L${34 - half} ${top - 37}L${98 - half} ${top - 37}L${92 - half} ${top + 3}V-74${scallop(66, 4, 6)}Z`,
      cloth,
      4,
      line(`M${92 - half} -80${scallop(66, 4, 6)}`, metal, 3),
    )
  );
};

/** An old machine, ribbons by the yard, and a telephone on which Milan is always engaged. */
export const workplace: Piece = ({ cloth, metal, pop, pop2, glow: lamp, trim }) => {
  const machine =
    form(box(-44, -11, 104, 13, 5), '#C9855A', 4) +
    form(
      'M-22 -10V-18H22V-44Q22 -50 14 -50Q-6 -46 -16 -52Q-22 -52 -22 -42V-32H-34V-52Q-34 -70 -14 -70Q10 -62 32 -70Q52 -74 54 -52V-10Z',
      PLUM,
      7,
      line('M-24 -62Q10 -52 44 -62M34 -40q8 -10 10 4t-6 14', metal, 2.6),
    ) +
    line('M-28 -32V-12', '#E9DDE6', 3) +
    form(oval(60, -46, 13), metal, 4) +
    form(oval(60, -46, 6), PLUM, 2) +
    form(box(2, -82, 12, 13, 3), cloth, 2);
  const spool = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      form(box(-9, -14, 18, 12, 3), colour, 2.5, line('M-10 -10H10M-10 -6H10', '#FFFFFF', 1.2, 0.5)) +
        form(box(-11, -17, 22, 4, 2), trim, 1.5) +
        form(box(-11, -3, 22, 4, 2), trim, 1.5),
    );
  const light =
    form('M-16 0Q-14 -8 -5 -9V-42H5V-9Q14 -8 16 0Z', metal, 4) +
    `<g>${fill(oval(0, -52, 40, 26), lamp, 0.35)}</g>` +
    form(
      `M-15 -86H15L29 -48${scallop(58, 6, 4)}Z`,
      cloth,
      5,
      line('M-8 -86L-15 -46M8 -86L15 -46M0 -86V-46', deep(cloth, 1), 2, 0.5),
    ) +
    Array.from({ length: 7 }, (_, i) => knob(-27 + i * 9, -40, 2.3, metal)).join('');
  const phone =
    form('M-17 0Q-15 -18 -8 -20H8Q15 -18 17 0Z', trim, 4) +
    form('M-21 -20Q-22 -30 -10 -30H10Q22 -30 21 -20Q14 -18 12 -24H-12Q-14 -18 -21 -20Z', cloth, 3) +
    form(oval(0, -10, 7), metal, 2);
  return (
    at(-70, 0, light) +
    at(16, 0, machine) +
    at(-36, 2, at(0, 0, phone, 0.9)) +
    at(84, 0, spool(0, 0, pop) + spool(-2, -16, pop2))
  );
};

/** A rose that grew into a ball, in an urn. */
export const plant: Piece = ({ leaf: green, trim, metal, cloth, wood }, eye) => {
  const crown = Array.from({ length: 46 }, (_, i) => {
    const [angle, r] = [i * 2.4, 62 * Math.sqrt((i + 0.5) / 46)];
    return leaf(
      Math.cos(angle) * r,
      -194 + Math.sin(angle) * r + 12,
      27,
      angle * 57.3 + 90,
      i % 3 ? green : mix(green, '#FFFFFF', 0.2),
      0.44,
    );
  }).reverse();
  const roses = [
    [-34, -226, 14],
    [14, -238, 15],
    [46, -204, 13],
    [-50, -186, 13],
    [2, -196, 17],
    [34, -166, 14],
    [-22, -158, 14],
    [-4, -140, 11],
  ] as const;
  const urn = curve(points('-34,-66! 34,-66! 32,-48 20,-28 11,-20 12,-12 -12,-12 -11,-20 -20,-28 -32,-48'));
  return (
    eye.ground(66, 44, 0.34) +
    brush(points('0,-60 -3,-100 2,-140'), 9, wood, 1, { w0: 1, w1: 0.7 }) +
    fill(oval(0, -190, 62, 60), deep(green, 0.9)) +
    crown.join('') +
    roses.map(([x, y, r], i) => rose(x, y, r, i % 3 ? cloth : ROSE)).join('') +
    form(box(-27, -14, 54, 14, 4), trim, 4) +
    form(
      urn,
      trim,
      7,
      [-20, -7, 7, 20].map((x) => line(`M${x} -60Q${x * 0.9} -40 ${x * 0.5} -24`, deep(trim, 1), 2.4, 0.5)).join(''),
    ) +
    form(box(-39, -72, 78, 10, 5), trim, 4, line('M-38 -64H38', metal, 2)) +
    bow(0, -47, 0.5, cloth)
  );
};
