/** What stands in the salon: curved, gilded, and upholstered in tomato velvet. Drawn like the first style's pieces. */
import {
  arch,
  at,
  bloom,
  bow,
  box,
  brush,
  clip,
  curve,
  deep,
  fill,
  glint,
  heart,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  rect,
  scallop,
  soft,
  sym,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { fashionWeek, friend, plumCard } from './living';
import { type Piece, rod } from './studio';

const PLUM = '#6B3350';
const ROSE = '#F7B9B4';

/** A curved leg that ends in a gilded toe; it stands on x, 0. */
const cabriole = (x: number, top: number, side: number, colour: string, metal: string) =>
  brush(
    [
      [x - side * 5, top],
      [x + side * 5, top * 0.66],
      [x - side * 2, top * 0.3],
      [x + side * 3, -3],
    ],
    13,
    colour,
    1,
    { w0: 1, w1: 0.5, peak: 0.2 },
  ) +
  brush(
    [
      [x - side * 7, top],
      [x + side * 3, top * 0.66],
      [x - side * 4, top * 0.3],
    ],
    2.6,
    '#FFFFFF',
    0.7,
  ) +
  knob(x + side * 3, -4, 5, metal);

/** A rose seen from the side. */
const rose = (x: number, y: number, r: number, colour: string) =>
  at(
    x,
    y,
    form(oval(0, 0, r, r * 0.94), deep(colour, 0.25), r * 0.2) +
      form(
        curve(points('-10,-2 -4,-10 6,-9 10,0 4,9 -7,8').map(([px, py]): Point => [(px * r) / 11, (py * r) / 11])),
        colour,
        r * 0.18,
      ) +
      form(oval(r * 0.08, -r * 0.12, r * 0.46, r * 0.42), pale(colour, 0.22), r * 0.14) +
      line(
        `M${num(-r * 0.18)} ${num(-r * 0.1)}q${num(r * 0.2)} ${num(-r * 0.3)} ${num(r * 0.42)} 0`,
        deep(colour, 1),
        r * 0.1,
        0.6,
      ),
  );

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
      `M${half - 92} ${top + 3}L${half - 98} ${top - 37}L${half - 34} ${top - 37}L${half - 26} ${top + 3}V-74${scallop(66, 4, 6)}Z`,
      cloth,
      4,
      line(`M${half - 26} -80${scallop(66, 4, 6)}`, metal, 3),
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

/** A lady who is mostly hat, in an oval frame. */
export const picture: Piece = ({ metal, cloth, pop, wall }, _, width, height) => {
  const [rx, ry, y] = [width / 2 - 3, height / 2 - 3, -height / 2];
  const pearls = Array.from({ length: 20 }, (_unused, i) =>
    knob(Math.cos(i * 0.314) * rx, y + Math.sin(i * 0.314) * ry, 5, metal),
  ).join('');
  const glass = oval(0, y, rx - 9, ry - 9);
  const lady =
    fill(rect(-60, -140, 120, 160), lin([pale(wall, 0.4), '#F2A79A'])) +
    fill('M-34 0Q-28 -34 0 -34Q28 -34 34 0Z', PLUM) +
    fill(box(-5, -46, 10, 18, 4), '#E0A27C') +
    fill(oval(2, -55, 14, 16), '#F0B68E') +
    fill(curve(points('-4,-47 2,-50 8,-47 2,-42')), cloth) +
    form(curve(points('-44,-62! -20,-78 8,-82 38,-66 46,-52! 20,-64 -10,-62')), cloth, 4) +
    form(curve(points('-16,-72 -12,-92 10,-96 24,-86 24,-68 4,-66')), cloth, 4) +
    line('M-14 -74Q6 -66 24 -72', pop, 4) +
    bloom(22, -76, 9, '#FFFFFF');
  return (
    onWall(oval(0, y, rx, ry), 6, 8, 0.3) +
    pearls +
    form(oval(0, y, rx - 1, ry - 1), metal, 4) +
    clip(glass, lady + fill(`M-60 -140H10L-50 0H-60Z`, '#FFFFFF', 0.2)) +
    line(glass, deep(metal, 0.8), 1.6, 0.6)
  );
};

/** A bottle of perfume with shelves. The stopper comes off on Fridays. */
export const bookcase: Piece = ({ cloth, metal, linen, pop, pop2 }, eye, width, height) => {
  const half = width / 2 - 4;
  const body = curve(
    points(
      `${-half + 8},-8! ${-half},-60 ${-half},-150 ${-half + 10},-196 -34,-214 -20,-222! 20,-222! 34,-214 ${half - 10},-196 ${half},-150 ${half},-60 ${half - 8},-8!`,
    ),
  );
  const inner = curve(
    points(
      `${-half + 16},-20! ${-half + 11},-66 ${-half + 11},-146 ${-half + 20},-184 -30,-200 30,-200 ${half - 20},-184 ${half - 11},-146 ${half - 11},-66 ${half - 16},-20!`,
    ),
  );
  const floors = [-132, -78, -22];
  const colours = [cloth, linen, pop, ROSE, pop2, linen, PLUM];
  const row = (y: number, from: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) =>
      at(
        from + i * 11.4,
        y,
        form(
          box(0, -30 - ((i * 7 + seed) % 10), 10.4, 30 + ((i * 7 + seed) % 10), 2),
          colours[(i + seed) % 7],
          2,
          fill(rect(0, -24, 11, 3), '#FFFFFF', 0.6),
        ),
      ),
    ).join('');
  const flacon = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      form(curve(points('-9,0! -12,-12 -6,-22 6,-22 12,-12 9,0!')), colour, 3) +
        form(box(-4, -28, 8, 7, 2), metal, 1.5) +
        fill(oval(-5, -12, 2, 5), '#FFFFFF', 0.7),
    );
  return (
    eye.ground(width - 10, 40, 0.34) +
    form(box(-half + 4, -12, half * 2 - 8, 12, 5), metal, 4) +
    form(body, cloth, 10, soft(rect(-half + 5, -180, 5, 150), '#FFFFFF', 0.7, 2)) +
    fill(inner, lin([deep('#F2C7B4', 0.9), '#FBE3D4'])) +
    clip(
      inner,
      row(floors[0], -half + 24, 6, 2) +
        flacon(40, floors[0], pop) +
        flacon(-34, floors[1], pop2) +
        flacon(-8, floors[1], ROSE) +
        row(floors[1], 10, 4, 4) +
        row(floors[2], -half + 20, 5, 1) +
        at(
          32,
          floors[2],
          form(`M-18 -24H18V0H-18Z`, linen, 3) + form(box(-21, -30, 42, 9, 3), ROSE, 2) + bow(0, -28, 0.36, cloth),
        ) +
        floors
          .map((y) => fill(rect(-half, y + 6, half * 2, 7), PLUM, 0.18) + form(rect(-half, y, half * 2, 6), linen, 2))
          .join(''),
    ) +
    line(inner, metal, 3.6) +
    form(box(-22, -236, 44, 16, 4), metal, 4) +
    form(
      curve(
        points(
          `0,${-height}! 18,${-height + 12} 34,${-height + 34} 20,-240 0,-236 -20,-240 -34,${-height + 34} -18,${-height + 12}`,
        ),
      ),
      '#FFE9DE',
      7,
      fill(curve(points(`0,${-height + 8} 10,${-height + 30} 0,-242 -10,${-height + 30}`)), ROSE, 0.7),
    ) +
    bow(0, -222, 0.9, pop)
  );
};

/** She painted one rose a day until it looked like her. */
export const artCorner: Piece = ({ metal, cloth, linen, leaf: green, trim, pop, pop2 }) => {
  const frame = box(-54, -198, 96, 116, 10);
  const canvas = box(-43, -187, 74, 94, 4);
  return (
    soft(oval(0, -6, 60, 13), '#4A2334', 0.34, 6) +
    at(-6, 0, rod('M0 -214L10 -8M0 -214L-42 -3M0 -214L38 -3', metal, 6.5)) +
    knob(-6, -222, 7, cloth) +
    onWall(frame, 4, 5, 0.2) +
    form(frame, metal, 7) +
    form(canvas, linen, 3, fill(rect(-60, -200, 100, 120), lin(['#DDF0EC', '#FFF1E6']))) +
    clip(
      canvas,
      line('M-6 -134Q-2 -112 -8 -92', deep(green, 0.3), 4) +
        leaf(-6, -112, 30, -56, green) +
        leaf(-5, -104, 28, 60, green) +
        rose(-6, -148, 24, cloth),
    ) +
    pair((side) => knob(side * 46 - 6, -198, 5, metal)) +
    form(box(-62, -86, 112, 9, 4), metal, 3) +
    at(
      42,
      0,
      form('M-15 -58H15L11 -8H-11Z', trim, 5, line('M-7 -54L-5 -10M0 -54V-10M7 -54L5 -10', deep(trim, 1), 2, 0.5)) +
        form(box(-18, -10, 36, 10, 4), trim, 3) +
        form(box(-22, -66, 44, 10, 4), trim, 3) +
        form(curve(points('-22,-70 -8,-80 14,-78 22,-70 8,-64 -10,-64')), '#E0A877', 3) +
        [
          [-10, -72, cloth],
          [0, -75, pop],
          [10, -73, pop2],
        ]
          .map(([x, y, colour]) => fill(oval(x as number, y as number, 4, 2.8), colour as string))
          .join('') +
        line('M14 -70l12 -24', '#C9855A', 3) +
        fill(oval(27, -97, 3, 5), cloth),
    )
  );
};

/** The staircase on which one is discovered. */
export const stairs: Piece = ({ trim, cloth, metal }, eye, width, height) => {
  const count = 13;
  const full = height - 8;
  const shares = Array.from({ length: count }, (_, i) => 1.2 - (i / (count - 1)) * 0.4);
  const sum = shares.reduce((a, b) => a + b, 0);
  const half = (y: number) => (width / 2 - 12) * (1 + (y / height) * 0.13);
  let y = 0;
  const steps = shares.map((share) => {
    const rise = (share / sum) * full;
    const [foot, front] = [y, rise * 0.62];
    y -= rise;
    const [w, up] = [half(foot), half(y)];
    const tread = poly(
      [
        [-w, foot - front + 2],
        [w, foot - front + 2],
        [up, y + 1],
        [-up, y + 1],
      ],
      3,
    );
    const runner = poly(
      [
        [-w * 0.62, foot - front + 1],
        [w * 0.62, foot - front + 1],
        [up * 0.62, y],
        [-up * 0.62, y],
      ],
      1,
    );
    return (
      fill(tread, lin([deep(trim, 0.8), pale(trim, 0.4)])) +
      fill(runner, lin([deep(cloth, 0.7), cloth])) +
      form(box(-w, foot - front, w * 2, front, 4), trim, 4) +
      form(
        rect(-w * 0.62, foot - front, w * 1.24, front),
        cloth,
        4,
        line(
          `M${num(-w * 0.55)} ${foot - front}v${num(front)}M${num(w * 0.55)} ${foot - front}v${num(front)}`,
          metal,
          3,
        ),
      ) +
      line(`M${num(-w * 0.7)} ${num(foot - 2)}H${num(w * 0.7)}`, metal, 3.4) +
      knob(-w * 0.7, foot - 2, 3, metal) +
      knob(w * 0.7, foot - 2, 3, metal)
    );
  });
  const rail = (side: number) => {
    const place = (k: number): [number, number] => [side * (half(-full * k) + 8), -full * k];
    const curls = Array.from({ length: 10 }, (_, i) => {
      const [px, py] = place(0.04 + i * 0.1);
      return `M${num(px)} ${num(py)}v-44M${num(px)} ${num(py - 22)}q${side * 9} -8 ${side * 5} -15t-7 3`;
    }).join('');
    const [[x1], [x2, top]] = [place(0), place(1)];
    return (
      rod(curls, metal, 3.4) +
      line(`M${num(x1)} -54L${num(x2)} ${num(top - 44)}`, deep(cloth, 0.9), 10) +
      line(`M${num(x1)} -54L${num(x2)} ${num(top - 44)}`, cloth, 7.5) +
      line(`M${num(x1 - 1.5)} -56L${num(x2 - 1.5)} ${num(top - 45)}`, '#FFFFFF', 1.8, 0.6) +
      form(box(x1 - 7, -62, 14, 62, 5), trim, 4) +
      knob(x1, -68, 9, metal)
    );
  };
  const shade = `M${num(-half(0) + 6)} 0L${num(-half(-full) + 6)} ${-full}H${num(half(-full) + 26)}L${num(half(0) + 26)} 6Z`;
  return (
    eye.ground(width - 16, 60, 0.36) + soft(shade, '#6A3350', 0.26, 7) + steps.reverse().join('') + rail(-1) + rail(1)
  );
};

/** A chest with hips. The hat is for good news. */
export const drawers: Piece = ({ trim, metal, cloth, pop, linen }, eye, width) => {
  const half = width / 2 - 2;
  const body = curve(
    points(
      `${-half + 6},-98! ${half - 6},-98! ${half},-72 ${half - 5},-44 ${half - 12},-16! ${-half + 12},-16! ${-half + 5},-44 ${-half},-72`,
    ),
  );
  return (
    eye.ground(width - 16, 28, 0.34) +
    pair((side) => cabriole(side * (half - 12), -24, side, trim, metal)) +
    form(
      body,
      trim,
      7,
      [-71, -44]
        .map(
          (y) =>
            line(`M${-half} ${y}Q0 ${y + 7} ${half} ${y}`, deep(trim, 1), 2.4, 0.7) +
            line(`M${-half} ${y + 3}Q0 ${y + 10} ${half} ${y + 3}`, metal, 2),
        )
        .join(''),
    ) +
    [-84, -57, -30]
      .map((y, i) => pair((side) => knob(side * (17 - i), y + 3, 4, metal)) + fill(heart(0, y + 3, 4.6), cloth))
      .join('') +
    form(box(-half + 2, -106, half * 2 - 4, 10, 5), '#FBD0C8', 3) +
    at(
      -2,
      -106,
      form('M-5 0V-8H5V0Z', metal, 2) +
        form(curve(points('-36,-8! -14,-18 14,-18 36,-8! 14,-1 -14,-1')), cloth, 4) +
        form(curve(points('-17,-14 -14,-32 0,-36 14,-32 17,-14 0,-10')), cloth, 4) +
        line('M-17 -17Q0 -11 17 -17', linen, 4) +
        at(14, -20, line('M0 0Q14 -16 22 -10', pop, 5)),
    )
  );
};

/** Rose, gold, and never once switched on. */
export const treadmill: Piece = ({ trim, metal, cloth, pop2 }, eye, width, height) => {
  const half = width / 2;
  const belt = poly(
    [
      [-half + 4, -10],
      [half - 8, -10],
      [half - 20, -40],
      [-half + 18, -40],
    ],
    8,
  );
  const fur = Array.from(
    { length: 13 },
    (_, i): Point => [-20 + i * 3.6, -134 + Math.sin((i / 12) * Math.PI) * 9 + (i % 2 ? 6 : 0)],
  );
  const coat = curve(
    points('-32,-134! -20,-142 4,-141 20,-133! 32,-106 38,-66 36,-42! 8,-36 -10,-38 -40,-44! -42,-76 -37,-108'),
  );
  return (
    eye.ground(width - 12, 46, 0.34) +
    form(box(-half + 2, -15, width - 8, 14, 7), ROSE, 4, line(`M${-half + 10} -7H${half - 14}`, metal, 3)) +
    form(belt, PLUM, 4, line('M-44 -18H48M-40 -26H43M-36 -33H39', '#FFFFFF', 1.4, 0.2)) +
    pair((side) =>
      rod(`M${side * (half - 16)} -16Q${side * (half - 14)} -80 ${side * (half - 26)} ${-height + 40}`, metal, 6),
    ) +
    form(box(-half + 14, -height + 18, width - 28, 25, 12), ROSE, 5) +
    fill(heart(24, -height + 31, 8), cloth) +
    at(
      -18,
      -16,
      soft(coat, '#5B2F4A', 0.3, 5) +
        form(
          coat,
          pop2,
          8,
          line('M-8 -138Q-4 -90 -10 -40M18 -130Q24 -90 22 -40M-26 -130Q-30 -90 -28 -44', deep(pop2, 1), 3.4, 0.5),
        ) +
        form(curve([...fur, ...[...fur].reverse().map(([x, y], i): Point => [x, y - 16 - (i % 2 ? 4 : 0)])]), trim, 4) +
        [-100, -82, -64].map((y) => knob(2, y, 3.4, metal)).join('') +
        at(
          30,
          -88,
          line('M0 -8V2', '#C9A08C', 1.5) +
            form(box(-9, 1, 19, 13, 2), '#FFFBF2', 2) +
            title(0.5, 7.5, '明天', 7.6, '#F0503A'),
          1,
          8,
        ),
      0.9,
    )
  );
};

/** Gold on gold, like everybody's aunt in Paris. */
export const photoWall: Piece = ({ metal, cloth, pop2, linen, pop }, _, width, height) => {
  const [left, top] = [-width / 2, -height];
  const ground = (colour: string) => fill(rect(-90, -90, 180, 180), colour);
  const framed = (x: number, y: number, outer: string, inner: string, colour: string, art: string, crown = '') =>
    at(
      x,
      y,
      onWall(outer, 5, 7, 0.26) +
        form(outer, colour, 5) +
        fill(inner, linen) +
        clip(inner, art + fill('M-70 -70H0L-50 70H-70Z', '#FFFFFF', 0.16)) +
        line(inner, deep(colour, 0.9), 1.5, 0.6) +
        crown,
    );
  const cat =
    fill(oval(0, 16, 19, 17), PLUM) +
    fill(oval(0, -6, 13, 12), PLUM) +
    fill('M-13 -8L-12 -22L-3 -16ZM13 -8L12 -22L3 -16Z', PLUM) +
    fill(oval(-5, -7, 2.6), pop) +
    fill(oval(5, -7, 2.6), pop);
  const tower = fill('M-4 -34H4L6 -8L18 30H8Q0 12 -8 30H-18L-6 -8Z', PLUM) + line('M-8 -4H8M-12 12H12', PLUM, 4);
  return (
    framed(
      left + 112,
      top + 92,
      box(-50, -62, 100, 124, 14),
      box(-39, -51, 78, 102, 8),
      metal,
      ground('#FFD9CC') +
        at(0, 2, friend('#D3935F', '#5A3A34', cloth)) +
        fill(rect(-46, 32, 92, 22), PLUM) +
        title(0, 41.5, '晚晴专栏', 12),
      bow(0, -64, 0.9, cloth),
    ) +
    framed(
      left + 32,
      top + 54,
      oval(0, 0, 31, 38),
      oval(0, 0, 23, 30),
      metal,
      ground('#D9EEF0') + at(0, 2, cat, 0.82),
    ) +
    framed(
      left + 197,
      top + 56,
      oval(0, 0, 32, 40),
      oval(0, 0, 24, 32),
      metal,
      ground('#FFE9B8') + at(0, -2, friend('#FFD6BE', '#C8552E', pop2), 0.74),
    ) +
    framed(
      left + 34,
      top + 132,
      box(-29, -32, 58, 64, 8),
      box(-21, -24, 42, 48, 4),
      ROSE,
      ground('#BFE6F5') + at(0, -2, tower, 0.66),
    ) +
    framed(
      left + 196,
      top + 136,
      heart(0, 0, 34),
      heart(0, 0, 25),
      cloth,
      ground('#F6D9E6') + at(0, -6, friend('#F0B68E', '#4A3C58', '#B79CED'), 0.62),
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

/** The news looks better in gold. */
export const television: Piece = (theme, _, width, height) => {
  const { metal, cloth } = theme;
  const half = width / 2;
  const [x, y, w, h] = [-half + 17, -height + 23, width - 34, height - 42];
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
    form(box(-30, -12, 60, 12, 5), metal, 3) +
    crest +
    form(box(-half + 6, -height + 12, width - 12, height - 20, 15), metal, 7) +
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

/** Two chairs of bent wire, and a croissant that belongs to nobody. */
export const diningTable: Piece = ({ metal, trim, cloth, pop2 }, eye, width) => {
  const half = width / 2;
  const chair = (side: number) =>
    at(
      side * (half - 24),
      0,
      rod('M-14 -46Q-20 -24 -18 -2M14 -46Q20 -24 18 -2', metal, 3.6) +
        line(heart(0, -88, 27), deep(metal, 0.8), 6) +
        line(heart(0, -88, 27), metal, 4.2) +
        line(heart(0, -86, 13), metal, 3) +
        rod('M-12 -66V-52M12 -66V-52', metal, 3.6) +
        form(oval(0, -50, 23, 9), cloth, 5) +
        line('M-20 -45Q0 -34 20 -45', '#FFFFFF', 2, 0.5),
    );
  const croissant = form(
    curve(points('-17,-2! -12,-12 0,-16 12,-12 17,-2! 8,-5 0,-7 -8,-5')),
    '#E9A75E',
    3,
    line('M-7 -14L-5 -5M0 -16V-7M7 -14L5 -5', '#B9703A', 2, 0.6),
  );
  return (
    eye.ground(width - 30, 46, 0.34) +
    chair(-1) +
    chair(1) +
    rod('M0 -66V-14M0 -16Q-22 -16 -30 -3M0 -16Q22 -16 30 -3', metal, 5) +
    soft(oval(0, -56, 54, 9), '#5B2F4A', 0.28, 5) +
    form(`M${-half + 30} -78v6A${half - 30} 17 0 0 0 ${half - 30} -72v-6Z`, metal, 3) +
    form(
      oval(0, -78, half - 30, 17),
      '#FFF3EC',
      5,
      line('M-50 -80q24 -12 46 -4t50 -6M-20 -68q20 -6 50 2', '#E79A94', 2, 0.5),
    ) +
    at(-22, -76, fill(oval(0, 0, 22, 6.5), '#FFFFFF') + line(oval(0, 0, 22, 6.5), metal, 1.6) + croissant) +
    at(
      28,
      -77,
      form('M-9 -26Q-12 -8 -9 0H9Q12 -8 9 -26Z', trim, 4) +
        form(curve(points('-9,-26! 0,-36 9,-26!')), cloth, 2.5) +
        knob(0, -35, 3, metal) +
        line('M9 -20q9 1 6 11', metal, 3),
    ) +
    at(4, -70, form('M-6 -9H6L4.5 0H-4.5Z', pop2, 2))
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

/** Gold curls under a velvet rail. */
export const railing: Piece = ({ metal, cloth }, _, width, height) => {
  const half = width / 2;
  const curls = Array.from({ length: 5 }, (_unused, i) => {
    const x = -half + (i + 0.5) * (width / 5);
    return `M${num(x)} -7V${-height + 9}M${num(x)} -18q-11 -2 -10 -12t9 -4M${num(x)} -18q11 -2 10 -12t-9 -4M${num(x)} -40q-9 -1 -8 -8M${num(x)} -40q9 -1 8 -8`;
  }).join('');
  return (
    line(curls, deep(metal, 0.9), 3.8) +
    line(curls, metal, 2.6) +
    line(`M${-half} -6H${half}`, metal, 4.5) +
    line(`M${-half} ${-height + 6}H${half}`, deep(cloth, 0.9), 10) +
    line(`M${-half} ${-height + 6}H${half}`, cloth, 7.5) +
    line(`M${-half} ${-height + 4}H${half}`, '#FFFFFF', 1.8, 0.6) +
    form(arch(-half - 1, -height + 2, 9, height - 2, 5), metal, 3)
  );
};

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
