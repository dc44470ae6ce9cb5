/**
 * Where she cuts and sews, in the first style. Every piece is drawn up from the middle of its front foot and fills the
 * box of its place.
 */
import {
  at,
  box,
  brush,
  curve,
  deep,
  fill,
  glow,
  grain,
  knob,
  lin,
  line,
  mix,
  num,
  oval,
  pair,
  pale,
  poly,
  rect,
  soft,
  sym,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { newsprint, pile } from '../print';
import { INK, type Piece, RED, rod } from './motifs';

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
