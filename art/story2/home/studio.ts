/** The studio below, in the first style. Every piece is drawn up from the middle of its front foot and fills the box of its place. */
import {
  at,
  box,
  brush,
  clip,
  curve,
  deep,
  type Eye,
  fill,
  glint,
  glow,
  grain,
  knob,
  leaf,
  lin,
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
  sym,
  type Theme,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { newsprint, pile, proof, title } from '../print';

export type Piece = (theme: Theme, eye: Eye, width: number, height: number) => string;

const INK = '#54465E';
const RED = '#F0503A';

/** Steel that is round, not flat: a dark line with a light on it. */
export const rod = (d: string, colour: string, width: number) =>
  line(d, deep(colour, 0.9), width + 2) +
  line(d, colour, width) +
  at(-width * 0.2, -width * 0.2, line(d, '#FFFFFF', width * 0.24, 0.5));

/** A tailor's dummy in a skirt folded from the first edition. */
export const mannequin: Piece = ({ linen, wood, metal, cloth, pop }) => {
  const bust = sym(points('0,-268 11,-268 13,-252 30,-244 44,-234 45,-214 38,-192 29,-170 27,-156 33,-138 0,-134'));
  const pleats = 9;
  const edge = (i: number, foot: number) => -48 + (96 * i) / pleats + (foot ? Math.sin(i * 2.1) * 1.5 : 0);
  const pleat = (i: number) => {
    const [a, b] = [edge(i, 0), edge(i + 1, 0)];
    const d = `M${num(a * 0.6)} -158L${num(b * 0.6)} -158L${num(b * 1.14 + 1)} ${-78 + (i % 2) * 4}L${num(a * 1.14)} ${-78 + ((i + 1) % 2) * 4}Z`;
    return form(d, i % 2 ? '#FFFBF2' : '#F1E5D6', 4, newsprint(d, 17, (i - 4) * 3, '#8A7C92', i % 2 ? 0.7 : 0.5));
  };
  const sash = 'M-31 -164Q0 -156 31 -164L32 -149Q0 -141 -32 -149Z';
  const tape = points('-20,-250 -24,-226 -22,-196 -27,-176').map(([x, y]) => [x, y] as const);
  return (
    soft(oval(6, -6, 46, 13), '#4A2334', 0.36, 5) +
    rod('M0 -84V-24M0 -26L-38 -3M0 -26L38 -3M0 -26L4 2', metal, 6) +
    pair((side) => knob(side * 38, -3, 4.5, wood)) +
    form(
      bust,
      linen,
      10,
      soft(oval(-18, -214, 13, 9), '#E2B79A', 0.3, 4) +
        soft(oval(20, -212, 13, 9), '#E2B79A', 0.5, 4) +
        line('M0 -250V-140', deep(linen, 1), 2, 0.7) +
        line('M-36 -180Q-12 -172 -8 -140M36 -180Q12 -172 8 -140', deep(linen, 1), 1.6, 0.5),
    ) +
    form(oval(0, -270, 11, 5.5), wood, 3) +
    knob(0, -278, 6.5, cloth) +
    Array.from({ length: pleats }, (_, i) => pleat(i)).join('') +
    form(sash, cloth, 4) +
    form(curve(points('24,-158 40,-170 52,-160 44,-148 28,-150')), cloth, 4) +
    form(curve(points('26,-152 42,-138 40,-120 30,-124 24,-146')), deep(cloth, 0.15), 3) +
    knob(27, -153, 5, pop) +
    brush(tape, 7, deep('#FFD868', 0.3), 1, { w0: 1, w1: 1 }) +
    brush(tape, 5, '#FFE08A', 1, { w0: 1, w1: 1 }) +
    [-240, -230, -219, -208, -197, -187].map((y) => line(`M-25 ${y}h4`, INK, 1.2, 0.7)).join('') +
    [
      [12, -226],
      [20, -200],
      [8, -188],
    ]
      .map(([x, y]) => line(`M${x} ${y}l6 -4`, '#B9A9BC', 1.6) + fill(oval(x + 7, y - 5, 2.4), RED))
      .join('')
  );
};

/** A felt rug with a measuring tape for its edge. */
export const carpet: Piece = ({ linen, cloth, pop }, _, width, height) => {
  const shape = (inset: number, dy = 0) => {
    const [w, h] = [width / 2 - inset * 1.15, height - inset * 2];
    return poly(
      [
        [-w * 0.9, -height + inset + dy],
        [w * 0.9, -height + inset + dy],
        [w, -height + inset + h + dy],
        [-w, -height + inset + h + dy],
      ],
      34 - inset * 0.5,
    );
  };
  const ticks = Array.from({ length: 33 }, (_, i) => {
    const k = i / 16 - 1;
    const long = i % 4 ? 6 : 11;
    return `M${num(k * width * 0.405)} ${num(-height + 4)}v${long}M${num(k * width * 0.452)} -4v${-long}`;
  }).join('');
  const stitches = shape(34);
  const scissors = at(
    -8,
    -height * 0.5,
    `<g transform="scale(1 .62)">${line('M-62 -26L58 22M-62 26L58 -22', INK, 9) + line('M-40 -17L56 20M-40 17L56 -20', '#FFFFFF', 2.4, 0.35) + line(oval(-84, -34, 25, 17), pop, 10) + line(oval(-84, 34, 25, 17), pop, 10) + fill(oval(0, 0, 6), cloth)}</g>`,
  );
  return (
    soft(shape(0, 5), '#62313F', 0.3, 5) +
    form(shape(0), cloth, 6) +
    line(ticks, INK, 2.6, 0.75) +
    form(shape(20), linen, 5, fill(shape(20), lin([linen, mix(linen, '#FFE3B4', 0.55)]))) +
    line(stitches, cloth, 3, 0.9, 'stroke-dasharray="10 8"') +
    scissors
  );
};

/** A table for whole bolts of cloth, on trestles, with paper rolls on the shelf below. */
export const table: Piece = ({ wood, metal, cloth, linen, pop, pop2 }, eye, width) => {
  const [half, top] = [width / 2, -118];
  const board = poly(
    [[-half, top], [half, top], [...eye.back([half - 6, top], 40)], [...eye.back([-half + 6, top], 40)]],
    6,
  );
  const trestle = (x: number) =>
    rod(`M${x - 16} ${top + 12}L${x - 24} 0M${x + 16} ${top + 12}L${x + 24} 0M${x - 21} -40H${x + 21}`, metal, 6);
  const rolls = [
    [-84, linen],
    [-56, cloth],
    [-28, '#FFFBF2'],
    [2, pop2],
    [30, linen],
    [58, pop],
    [86, '#FFFBF2'],
  ] as const;
  const mat = poly(
    [
      ...[
        [26, top - 7],
        [half - 18, top - 7],
        [half - 24, top - 33],
        [32, top - 33],
      ].map(([x, y]): [number, number] => [x, y]),
    ],
    4,
  );
  const runner = `M-${half - 14} ${top + 2}L-${half - 20} ${top - 36}L-${half - 68} ${top - 37}L-${half - 64} ${top + 2}L-${half - 64} -66L-${half - 39} -58L-${half - 14} -66Z`;
  return (
    eye.ground(width - 20, 56, 0.36) +
    eye.far(34, trestle(-half + 36) + trestle(half - 36)) +
    form(box(-half + 26, -46, width - 52, 10, 4), deep(wood, 0.12), 4) +
    rolls
      .map(
        ([x, colour]) =>
          form(oval(x, -59, 13), colour, 4) +
          fill(oval(x, -59, 5), deep(colour, 1)) +
          fill(oval(x - 0.5, -59.5, 3), '#6B4A5E', 0.6),
      )
      .join('') +
    trestle(-half + 36) +
    trestle(half - 36) +
    fill(
      rect(-half + 10, top + 16, width - 20, 18),
      lin([
        ['#5B2F4A', 0.35],
        ['#5B2F4A', 0],
      ]),
    ) +
    form(board, pale(wood, 0.3), 5, grain(-half, top - 38, width, 36, wood, 4)) +
    fill(mat, mix(pop2, '#FFFFFF', 0.25)) +
    line(
      `M34 ${top - 16}H${half - 20}M36 ${top - 25}H${half - 22}M60 ${top - 8}l2 -24M86 ${top - 8}l1 -24M112 ${top - 8}l0 -24`,
      '#FFFFFF',
      1.4,
      0.7,
    ) +
    form(box(-half - 2, top, width + 4, 18, 6), wood, 5, grain(-half, top, width, 16, wood, 2)) +
    form(runner, cloth, 4, line(`M-${half - 17} -72L-${half - 39} -64L-${half - 61} -72`, '#FFFBF2', 2.4, 0.9))
  );
};

/** Sewing machine, lamp and tomorrow's proofs, to stand on the table. */
export const workplace: Piece = ({ cloth, metal, linen, pop, pop2, glow: lamp }) => {
  const arm = 'M-22 0V-16H20V-46Q20 -50 14 -50H-12Q-18 -50 -18 -42V-30H-32V-50Q-32 -72 -10 -72H36Q52 -72 52 -54V0Z';
  const machine =
    form(box(-42, -9, 100, 11, 4), INK, 3) +
    form(arm, cloth, 7, fill('M-40 -60H60V-55H-40Z', '#FFFBF2', 0.85)) +
    line('M-25 -30V-14', '#D8CFDD', 3) +
    line('M-25 -14V-9', '#8A7C92', 1.6) +
    form(oval(56, -52, 8, 13), INK, 3) +
    form(box(4, -86, 11, 15, 3), pop, 2) +
    line('M9 -84Q-22 -92 -25 -44', pop, 1.4) +
    knob(38, -32, 5, '#FFFBF2') +
    form(
      'M-64 0Q-48 -8 -20 -8L20 -8L16 -2Q-30 2 -38 16Q-52 22 -70 14Z',
      pop2,
      3,
      line('M-60 4Q-44 -2 -20 -4', '#FFFFFF', 1.6, 0.6),
    );
  const light =
    form(oval(0, -2, 16, 5), metal, 2) +
    rod('M0 -4L-12 -48L14 -84', metal, 4) +
    knob(-12, -48, 4, cloth) +
    glow(30, -62, 34, lamp, 0.75, 26) +
    form('M6 -96L32 -84Q42 -74 36 -62L4 -76Q0 -88 6 -96Z', cloth, 4) +
    fill(oval(21, -69, 15, 4.5), '#FFFBE0', 0.95);
  return (
    at(-72, 0, light) +
    at(20, 0, machine) +
    at(-34, 0, pile(0, 2, 34, 15, 4) + line('M-12 -16L14 -19', RED, 4) + line('M14 -19l5 -1', '#FFE3C2', 3)) +
    at(
      86,
      0,
      form('M-9 -22H9L7 0H-7Z', linen, 3) +
        line('M-4 -22l-3 -16M1 -22l1 -20M5 -22l5 -14', INK, 2.6) +
        fill(oval(-7, -39, 2.6), RED) +
        fill(oval(2, -43, 2.6), pop2) +
        fill(oval(10, -37, 2.6), cloth),
    )
  );
};

/** A fig with leaves like elephants' ears, in a pot wrapped in the weekend edition. */
export const plant: Piece = ({ leaf: green, wood, cloth }, eye) => {
  const big = (x: number, y: number, l: number, turn: number, colour: string) => {
    const w = l * 0.36;
    const d = `M0 0C${num(w * 0.5)} ${num(-l * 0.12)} ${num(w * 0.7)} ${num(-l * 0.36)} ${num(w * 0.62)} ${num(-l * 0.46)}C${num(w * 1.3)} ${num(-l * 0.7)} ${num(w * 0.8)} ${num(-l)} 0 ${num(-l)}C${num(-w * 0.8)} ${num(-l)} ${num(-w * 1.3)} ${num(-l * 0.7)} ${num(-w * 0.62)} ${num(-l * 0.46)}C${num(-w * 0.7)} ${num(-l * 0.36)} ${num(-w * 0.5)} ${num(-l * 0.12)} 0 0Z`;
    const veins = [0.34, 0.54, 0.74]
      .map(
        (k) =>
          `M0 ${num(-l * k)}L${num(w * 0.75)} ${num(-l * (k + 0.14))}M0 ${num(-l * k)}L${num(-w * 0.75)} ${num(-l * (k + 0.14))}`,
      )
      .join('');
    return at(
      x,
      y,
      form(
        d,
        colour,
        5,
        line(veins, pale(colour, 0.6), 1.8, 0.6) + line(`M0 -4V${num(-l * 0.94)}`, pale(colour, 0.7), 2.4, 0.75),
      ),
      1,
      turn,
    );
  };
  const dark = mix(green, '#1F7F78', 0.35);
  const trunk = points('0,-66 -3,-110 4,-160 0,-214');
  const pot = poly(
    [
      [-42, -74],
      [42, -74],
      [33, 0],
      [-33, 0],
    ],
    9,
  );
  return (
    eye.ground(78, 50, 0.34) +
    brush(trunk, 9, wood, 1, { w0: 1, w1: 0.5 }) +
    brush(points('1,-120 18,-140 30,-160'), 6, wood, 1, { w0: 1, w1: 0.4 }) +
    big(-4, -196, 66, -8, dark) +
    big(-4, -150, 74, -64, dark) +
    big(20, -144, 70, 72, dark) +
    big(2, -182, 74, -38, green) +
    big(8, -178, 76, 40, mix(green, '#FFFFFF', 0.12)) +
    big(-2, -110, 66, -84, green) +
    big(6, -108, 62, 88, dark) +
    big(-2, -126, 64, -44, mix(green, '#FFFFFF', 0.16)) +
    big(10, -122, 62, 40, green) +
    form(pot, '#FFFBF2', 8, newsprint(pot, 22, -4)) +
    form(
      poly(
        [
          [-46, -82],
          [-20, -76],
          [0, -84],
          [22, -76],
          [46, -82],
          [43, -62],
          [-43, -62],
        ],
        4,
      ),
      '#FFF6E4',
      3,
      newsprint(rect(-50, -90, 100, 40), 18, 3, '#8A7C92', 0.5),
    ) +
    form('M-38 -44Q0 -36 38 -44L37 -33Q0 -25 -37 -33Z', cloth, 3) +
    form(oval(0, -36, 8, 7), cloth, 2.5)
  );
};

/** The very first cover, framed. */
export const picture: Piece = ({ metal, cloth, pop, pop2 }, _, width, height) => {
  const [x, y, w, h] = [-width / 2, -height, width, height];
  const [px, py, pw, ph] = [x + 7, y + 7, w - 14, h - 14];
  const curls = [
    [-20, -66],
    [-25, -52],
    [-21, -38],
    [20, -66],
    [25, -52],
    [21, -38],
    [-11, -77],
    [0, -81],
    [11, -77],
  ]
    .map(([cx, cy]) => fill(oval(cx, cy, 11), INK))
    .join('');
  const cover =
    fill(rect(px, py, pw, ph), lin([pale(cloth, 0.2), cloth])) +
    fill(oval(0, -52, 33), '#FFFBF2', 0.55) +
    fill('M-34 -4Q-30 -28 0 -28Q30 -28 34 -4Z', pop) +
    fill(box(-6, -40, 12, 18, 5), '#C98455') +
    curls +
    fill(oval(0, -54, 17, 20), '#D3935F') +
    fill(oval(-8, -57, 8, 7), pop2) +
    fill(oval(8, -57, 8, 7), pop2) +
    line('M-2 -58h4', pop2, 2.5) +
    fill('M-13 -61l5 -2l-6 7Z', '#FFFFFF', 0.8) +
    fill('M3 -61l5 -2l-6 7Z', '#FFFFFF', 0.8) +
    fill(curve(points('-6,-42 -2,-44 0,-43 2,-44 6,-42 0,-38')), '#D93A48') +
    title(0, py + 13, '晚晴', 18, '#FFFBF2') +
    fill(rect(px + 5, -24, 14, 2.5), '#FFFBF2') +
    fill(rect(px + 5, -19, 10, 2.5), '#FFFBF2', 0.8);
  return (
    onWall(box(x, y, w, h, 4), 6, 8, 0.3) +
    form(box(x, y, w, h, 4), metal, 4) +
    clip(rect(px, py, pw, ph), cover + fill(`M${px} ${py}h${pw * 0.55}L${px} ${py + ph * 0.7}Z`, '#FFFFFF', 0.16))
  );
};

const book = (x: number, foot: number, h: number, w: number, colour: string, turn = 0) =>
  at(x, foot, form(box(0, -h, w, h, 2), colour, 2.5, fill(`M0 ${-h + 6}h${w}v3.5h${-w}Z`, '#FFFFFF', 0.65)), 1, turn);

/** A pencil twice as tall as a child, with shelves in it. */
export const bookcase: Piece = ({ cloth, wood, linen, pop, pop2, metal, leaf: green }, eye, width, height) => {
  const [half, shoulder, base] = [width / 2 - 4, -height + 84, -26];
  const side = 13;
  const body = `M${-half} ${base}V${shoulder}L${half} ${shoulder}V${base}Z`;
  const tip = `M${-half} ${shoulder + 6}Q${-half + 11} ${shoulder - 7} ${-half + 23} ${shoulder}Q0 ${shoulder - 12} ${half - 23} ${shoulder}Q${half - 11} ${shoulder - 7} ${half} ${shoulder + 6}L9 ${-height + 8}Q0 ${-height} -9 ${-height + 8}Z`;
  const lead = `M-21 ${-height + 29}Q-10 ${-height + 34} 0 ${-height + 28}Q11 ${-height + 34} 21 ${-height + 29}L9 ${-height + 8}Q0 ${-height} -9 ${-height + 8}Z`;
  const inner = rect(-half + side, shoulder + 16, (half - side) * 2, base - shoulder - 24);
  const floor = [shoulder + 72, shoulder + 124, base - 10];
  const [l, r] = [-half + side + 3, half - side];
  const colours = [pop, '#FFFBF2', pop2, cloth, '#8F7BB0', '#FFFBF2', pop];
  const row = (foot: number, from: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) =>
      book(from + i * 12, foot, 30 + ((i * 7 + seed * 5) % 11), 11, colours[(i + seed) % colours.length]),
    ).join('');
  return (
    eye.ground(width - 10, 40, 0.34) +
    form(
      box(-half - 2, base - 2, half * 2 + 4, 28, 9),
      pop,
      6,
      line(`M${-half} ${base + 16}H${half}`, '#FFFFFF', 2, 0.4),
    ) +
    form(
      box(-half - 3, base - 10, half * 2 + 6, 13, 3),
      '#E9DDE6',
      4,
      line(`M${-half} ${base - 4}H${half}`, metal, 2, 0.5),
    ) +
    form(
      body,
      cloth,
      8,
      fill(rect(-half, shoulder, side - 4, 300), '#FFFFFF', 0.28) +
        fill(rect(half - side + 3, shoulder, side, 300), deep(cloth, 1), 0.4),
    ) +
    form(tip, pale(wood, 0.35), 7, grain(-half, shoulder - 70, half * 2, 70, wood, 4)) +
    form(lead, INK, 5) +
    glint(-5, -height + 18, 0.4, -70) +
    fill(inner, lin([deep(wood, 0.85), mix(wood, linen, 0.25)])) +
    clip(
      inner,
      row(floor[0], l, 5, 0) +
        book(l + 64, floor[0], 38, 10, pop2, 12) +
        at(
          r - 18,
          floor[0],
          form('M-12 -20H12L9 0H-9Z', linen, 3) +
            leaf(-3, -18, 26, -30, green) +
            leaf(3, -18, 28, 24, green) +
            leaf(0, -18, 30, -2, green),
        ) +
        pile(l + 22, floor[1], 42, 18, 3) +
        at(
          l + 22,
          floor[1] - 18,
          form(oval(0, -12, 12), pop, 4) + fill(oval(0, -12, 7), '#FFFBF2') + line('M0 -12V-17M0 -12L4 -10', INK, 1.6),
        ) +
        row(floor[1], l + 52, 4, 3) +
        row(floor[2], l, 3, 5) +
        at(
          l + 66,
          floor[2],
          form(box(-26, -32, 52, 32, 4), linen, 4) +
            form(box(-9, -24, 18, 9, 2), cloth, 2) +
            line('M-20 -9H20', deep(linen, 1), 1.6, 0.6),
        ) +
        floor
          .map(
            (y) =>
              fill(rect(-half, y + 6, half * 2, 9), '#5B2F4A', 0.22) +
              form(rect(-half + side - 2, y, (half - side + 2) * 2, 7), linen, 2),
          )
          .join('') +
        fill(rect(-half, shoulder + 16, half * 2, 12), '#5B2F4A', 0.25),
    )
  );
};

/** An easel with a dress that exists only as a drawing so far, and a trolley of paints. */
export const artCorner: Piece = ({ wood, linen, cloth, pop, pop2, metal }) => {
  const sheet = box(-50, -196, 88, 112, 3);
  const gown = curve(
    points('-8,-172! -2,-168 6,-172! 10,-158 5,-146 16,-128 24,-104! -2,-98 -28,-104! -18,-128 -9,-146 -13,-158'),
  );
  const sketch =
    fill(oval(-2, -181, 5.5, 6.5), '#D3935F') +
    fill(oval(-2, -187, 9, 6), INK) +
    fill(gown, cloth) +
    line('M-6 -142Q-14 -122 -18 -106M2 -142Q4 -122 6 -102M6 -144Q14 -124 18 -108', '#FFFFFF', 1.8, 0.7) +
    line('M-12 -166Q-26 -156 -22 -142M9 -166Q24 -160 26 -176', '#D3935F', 3.4) +
    line('M22 -122q8 -7 13 1M-42 -186h14M-42 -180h9', RED, 2, 0.9);
  const tube = (x: number, y: number, colour: string, turn: number) =>
    at(
      x,
      y,
      form('M-4 0L-3 -15H3L4 0Z', '#F6F0F4', 2) + fill('M-4 -3H4V-8H-4Z', colour) + fill(rect(-2, -18, 4, 4), colour),
      1,
      turn,
    );
  const jar = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      line('M-3 -12l-4 -18M1 -12l1 -21M4 -12l6 -15', wood, 2.6) +
        fill(oval(-7, -31, 2.8, 4.4), pop) +
        fill(oval(2, -35, 2.8, 4.4), pop2) +
        fill(oval(10, -28, 2.8, 4.4), cloth) +
        form('M-9 -16H9L8 0H-8Z', colour, 3),
    );
  return (
    soft(oval(0, -6, 60, 13), '#4A2334', 0.34, 6) +
    at(-6, 0, rod('M0 -222L8 -8', deep(wood, 0.4), 6)) +
    at(
      -6,
      0,
      line('M0 -226L-42 -2M0 -226L38 0', deep(wood, 0.8), 10) +
        line('M0 -226L-42 -2M0 -226L38 0', wood, 7.5) +
        line('M-2 -222L-43 -4', '#FFFFFF', 1.8, 0.5),
    ) +
    onWall(sheet, 4, 5, 0.22) +
    form(sheet, '#FFFBF2', 4, at(-2, 0, sketch)) +
    form(box(-58, -88, 104, 10, 4), wood, 3) +
    form(box(-14, -206, 16, 13, 4), metal, 3) +
    at(
      40,
      0,
      pair((side) => rod(`M${side * 22} -62V-8`, metal, 4) + knob(side * 22, -5, 5, INK)) +
        jar(-12, -62, linen) +
        tube(8, -61, pop2, 10) +
        tube(17, -61, pop, -8) +
        form(box(-27, -64, 54, 15, 5), cloth, 4) +
        at(-10, -26, form(oval(0, -7, 13, 7), pop2, 3)) +
        tube(14, -26, cloth, 80) +
        form(box(-27, -30, 54, 14, 5), cloth, 4),
    )
  );
};

const SPINES = [
  ['#F26A50', '明天跑步'],
  ['#FFFBF2', '头版'],
  ['#2FA3A4', '三百次改造'],
  ['#FFB52E', '红铅笔'],
  ['#FFFBF2', '截稿之前'],
  ['#8F7BB0', '帽子史'],
  ['#F26A50', '不修图'],
  ['#FFE3A8', '卷发手册'],
  ['#2FA3A4', '裁剪'],
  ['#FFFBF2', '下期预告'],
  ['#FFB52E', '封面'],
  ['#F28D76', '独家'],
  ['#8F7BB0', '晚安'],
] as const;

/** Thirteen great books to climb; the first volume is about running. */
export const stairs: Piece = ({ metal, cloth }, eye, width, height) => {
  const count = SPINES.length;
  const shares = SPINES.map((_, i) => 1.2 - (i / (count - 1)) * 0.4);
  const sum = shares.reduce((a, b) => a + b, 0);
  const full = height - 8;
  const half = (y: number) => (width / 2 - 12) * (1 + (y / height) * 0.13);
  let y = 0;
  const steps = SPINES.map(([colour, words], i) => {
    const rise = (shares[i] / sum) * full;
    const [foot, spine] = [y, rise * 0.7];
    y -= rise;
    const [w, up] = [half(foot), half(y)];
    const shift = [0, 3, -3, 2, -1][i % 5] * 0.8;
    const lid = poly(
      [
        [-w + shift, foot - spine + 2],
        [w + shift, foot - spine + 2],
        [up + shift - 1, y + 1],
        [-up + shift + 1, y + 1],
      ],
      2,
    );
    const light = colour === '#FFFBF2' || colour === '#FFE3A8';
    const back = box(-w + shift, foot - spine, w * 2, spine, [5, 5, 4, 4]);
    const bands = [-1, 1]
      .map((s) => fill(rect(s * (w - 15) + shift - 2, foot - spine, 4, spine), light ? '#F26A50' : '#FFFBF2', 0.8))
      .join('');
    return {
      y: foot,
      markup:
        fill(lid, lin([deep(colour, 0.75), pale(colour, 0.12)])) +
        line(`M${num(-w + shift + 3)} ${num(foot - spine - 1)}H${num(w + shift - 3)}`, '#FFFFFF', 2, 0.7) +
        form(back, colour, 4, bands) +
        title(shift, foot - spine / 2, words, spine * 0.62, light ? '#6B4A6E' : '#FFFDF6'),
    };
  });
  const rail = (side: number) => {
    const [x1, x2, top] = [side * (half(0) + 9), side * (half(-full) + 9), -full];
    const posts = [0.02, 0.27, 0.52, 0.77, 0.98].map((k) => {
      const px = x1 + (x2 - x1) * k;
      return `M${num(px)} ${num(top * k - 2)}V${num(top * k - 54 + k * 8)}`;
    });
    return (
      rod(posts.join(''), metal, 4) +
      line(`M${num(x1)} -56L${num(x2)} ${num(top - 44)}`, deep(cloth, 0.9), 9) +
      line(`M${num(x1)} -56L${num(x2)} ${num(top - 44)}`, cloth, 6.5) +
      line(`M${num(x1 - 1)} -57L${num(x2 - 1)} ${num(top - 45)}`, '#FFFFFF', 1.8, 0.7) +
      knob(x1, -58, 7.5, cloth)
    );
  };
  const shade = `M${num(-half(0) + 6)} 0L${num(-half(-full) + 6)} ${-full}H${num(half(-full) + 26)}L${num(half(0) + 26)} 6Z`;
  return (
    eye.ground(width - 16, 60, 0.36) +
    soft(shade, '#6A3350', 0.26, 7) +
    steps
      .map(({ markup }) => markup)
      .reverse()
      .join('') +
    rail(-1) +
    rail(1)
  );
};

/** Proofs on the floor, for whoever needs some. */
export const loose = (list: [x: number, y: number, w: number, turn: number][]) =>
  list.map(([x, y, w, turn], i) => proof(x, y, w, turn, i + 1)).join('');
