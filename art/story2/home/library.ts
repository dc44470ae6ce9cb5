/**
 * The studio's other side in the first style: books, pictures, paints and the stairs. Drawn like the pieces of the
 * studio.
 */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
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
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { pile, title } from '../print';
import { flight } from './flight';
import { INK, type Piece, RED, rod } from './motifs';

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
  const { full, half, steps, shade } = flight(width, height);
  const books = SPINES.map(([colour, words], i) => {
    const { foot, front: spine, back: y, half: w, halfBehind: up } = steps[i];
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
    const cover = box(-w + shift, foot - spine, w * 2, spine, [5, 5, 4, 4]);
    const bands = [-1, 1]
      .map((s) => fill(rect(s * (w - 15) + shift - 2, foot - spine, 4, spine), light ? '#F26A50' : '#FFFBF2', 0.8))
      .join('');
    return (
      fill(lid, lin([deep(colour, 0.75), pale(colour, 0.12)])) +
      line(`M${num(-w + shift + 3)} ${num(foot - spine - 1)}H${num(w + shift - 3)}`, '#FFFFFF', 2, 0.7) +
      form(cover, colour, 4, bands) +
      title(shift, foot - spine / 2, words, spine * 0.62, light ? '#6B4A6E' : '#FFFDF6')
    );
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
  return (
    eye.ground(width - 16, 60, 0.36) + soft(shade, '#6A3350', 0.26, 7) + books.reverse().join('') + rail(-1) + rail(1)
  );
};
