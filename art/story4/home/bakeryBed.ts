/** The bakery's bed and what belongs to it. What stands has its front foot at 0,0. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  dots,
  fill,
  glow,
  heart,
  knob,
  lin,
  line,
  num,
  onWall,
  oval,
  pair,
  poly,
  puff,
  soft,
  star,
  type Theme,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { croissant, gingham, JAM, loaf, thrown } from './bakery';
import { BED, bedFrame, HEAD, shadeDown } from './motifs';

/** A picnic cloth with a lace edge. */
export function carpet({ linen, pop2 }: Theme): string {
  const [top, foot] = [-46, 46];
  const at2 = (u: number, v: number): [number, number] => {
    const y = top + (foot - top) * (v * 0.9 + v * v * 0.1);
    return [num((u - 0.5) * (392 + v * 62)), num(y)];
  };
  const [columns, rows] = [16, 6];
  const quad = (u: number, v: number, w: number, h: number) =>
    `M${at2(u, v)}L${at2(u + w, v)}L${at2(u + w, v + h)}L${at2(u, v + h)}Z`;
  const bands = [
    ...Array.from({ length: columns / 2 }, (_, i) => fill(quad((i * 2) / columns, 0, 1 / columns, 1), pop2, 0.5)),
    ...Array.from({ length: rows / 2 }, (_, i) => fill(quad(0, (i * 2) / rows, 1, 1 / rows), pop2, 0.5)),
  ];
  const cloth = poly([
    [...at2(0, 0), 8],
    [...at2(1, 0), 8],
    [...at2(1, 1), 8],
    [...at2(0, 1), 8],
  ]);
  const lace = [
    ...Array.from({ length: 21 }, (_, i) => [at2(i / 20, 0), at2(i / 20, 1)]).flat(),
    ...Array.from({ length: 6 }, (_, i) => [at2(0, i / 5), at2(1, i / 5)]).flat(),
  ];
  const dotsAlong = lace.map(([x, y]) => oval(x, y, 13, 7)).join('');
  return (
    at(6, 8, blur(fill(dotsAlong + cloth, '#5B3A6E'), 6, 0.36)) +
    lace.map(([x, y]) => fill(oval(x, y, 13, 7), lin(['#FFFFFF', '#F3DCCB']))).join('') +
    lace.map(([x, y]) => fill(oval(x, y + (y > 0 ? 3 : -2), 3.4, 1.8), '#E7B9A8', 0.8)).join('') +
    form(cloth, linen, 5, bands.join('')) +
    line(cloth, '#FFFFFF', 3, 0.9)
  );
}

/** A thick slice of white bread with a caramel crust; a pat of butter melts on it. */
export const bed: Piece = (_, theme, eye) => {
  const loaf = (w: number, h: number, foot: number) =>
    curve([
      [-w * 0.86, foot, true],
      [-w * 0.88, foot - h * 0.5],
      [-w * 1.02, foot - h * 0.68],
      [-w * 0.94, foot - h * 0.92],
      [-w * 0.55, foot - h * 1.02],
      [0, foot - h],
      [w * 0.55, foot - h * 1.02],
      [w * 0.94, foot - h * 0.92],
      [w * 1.02, foot - h * 0.68],
      [w * 0.88, foot - h * 0.5],
      [w * 0.86, foot, true],
    ]);
  const [crust, crumb] = ['#CF8443', '#FFE9BE'];
  const pores = [
    [-118, -150],
    [-92, -118],
    [-60, -168],
    [-30, -132],
    [96, -132],
    [118, -164],
    [66, -172],
    [-124, -96],
    [124, -104],
    [20, -176],
  ].map(([x, y], i) => fill(oval(x, y, 5 + (i % 3) * 2, 3.4 + (i % 2)), '#F2C98A', 0.8));
  const butter =
    fill(
      curve([
        [4, -156],
        [54, -158],
        [72, -132],
        [62, -100],
        [50, -112],
        [36, -86],
        [22, -110],
        [4, -118],
        [-6, -140],
      ]),
      '#FFD76A',
      0.9,
    ) +
    form(
      poly(
        [
          [8, -156],
          [52, -162],
          [58, -124],
          [14, -118],
        ],
        8,
      ),
      '#FFE07A',
      6,
    ) +
    fill(oval(24, -148, 9, 4), '#FFFFFF', 0.85);
  const face =
    pair(
      (side) => fill(oval(-54 + side * 20, -180, 5, 6.5), '#7A4530') + glow(-54 + side * 34, -169, 11, '#FF8F7E', 0.7),
    ) + line('M-60 -171q6 7 12 0', '#7A4530', 3.4);
  return (
    eye.ground(340, BED.depth) +
    eye.far(
      BED.depth,
      at(
        0,
        HEAD,
        onWall(loaf(172, 216, 0), 10, 4) +
          form(loaf(172, 216, 0), crust, 12) +
          form(loaf(153, 191, -4), crumb, 10, pores.join('') + soft(loaf(130, 150, 0), '#FFF6DC', 0.7, 14)) +
          butter +
          face,
      ),
    ) +
    bedFrame({ ...theme, wood: crust, linen: '#FFF7E6' }, eye) +
    line('M-150 -36H150', '#F4BE78', 4, 0.7)
  );
};

/** Strawberry jam, spread thickly: it runs over the edge of whatever bed lies beneath. */
export const bedding: Piece = (_, { linen, pop2 }, eye) => {
  const { half, depth, top } = BED;
  const p = (x: number, d: number) => eye.back([x, top - 8], d);
  const drops = [
    [150, 128, -12],
    [122, 100, -42],
    [94, 70, -4],
    [64, 42, -40],
    [36, 14, -16],
    [8, -14, -44],
    [-20, -46, -10],
  ];
  const hem = drops.map(([from, to, y]) => `C${from - 2} ${y + 4} ${to + 2} ${y + 4} ${to} -48`).join('');
  const d = `M${p(-50, depth - 14)}L${p(half - 4, depth - 14)}Q${half + 8} ${top - 8} ${half + 6} ${top + 22}L${half + 3} -50Q150 -46 150 -48${hem}L-56 ${top + 8}Z`;
  const seeds = Array.from({ length: 26 }, (_, i) => {
    const [x, y] = [-30 + ((i * 53) % 182), -132 + ((i * 37) % 84)];
    return at(x, y, fill('M0 -3.4Q2.6 0 0 2.8Q-2.6 0 0 -3.4Z', '#FFD58A', 0.9), 1, (i * 40) % 70);
  });
  const berry = (x: number, y: number, r: number, turn: number) =>
    at(
      x,
      y,
      form(heart(0, 0, r), '#F25C5C', r * 0.24, dots(heart(0, 0, r), '#FFE0A0', 9, 1.1, 0.9)) +
        form(star(0, -r * 0.62, r * 0.55, 5, 0.4, 0.3), '#7DB765', 2),
      1,
      turn,
    );
  const fold = poly(
    [[...p(-58, depth - 12)], [...p(-20, depth - 12)], [-22, top - 2], [-24, -36], [-64, -36], [-66, top + 4]],
    12,
  );
  return (
    form(
      d,
      JAM,
      11,
      seeds.join('') +
        shadeDown(JAM, top + 18, 0) +
        blur(line(`M-20 ${top + 2}H150`, '#FFB3A6', 10), 4, 0.8) +
        [84, 28, -32].map((x) => line(`M${x + 8} -52q-4 12 -2 22`, '#FFC0B4', 5, 0.8)).join(''),
    ) +
    berry(62, -108, 17, -10) +
    berry(96, -98, 13, 16) +
    form(fold, linen, 7, gingham(fold, pop2, 20, 0.75))
  );
};

/** A croissant to hug, a checked pillow and a biscuit. */
export const pillow: Piece = (_, { linen, pop2 }, eye) => {
  const square = puff(-150, -178, 104, 84, 8);
  const biscuit = oval(-26, -128, 36);
  return eye.far(
    BED.depth * 0.55,
    thrown(square) +
      form(square, linen, 11, gingham(square, pop2, 26, 0.8)) +
      form(heart(-98, -136, 18), linen, 4) +
      thrown(oval(84, -138, 60, 28)) +
      croissant(84, -138, 142, 4) +
      thrown(biscuit) +
      form(biscuit, '#E9B069', 8) +
      [
        [-40, -142, 6],
        [-18, -148, 5],
        [-8, -126, 6],
        [-46, -118, 5],
        [-24, -106, 6],
      ]
        .map(([x, y, r]) => form(oval(x, y, r, r * 0.85), '#8A5238', 2))
        .join('') +
      pair((side) => fill(oval(-27 + side * 9, -127, 2.6, 3.4), '#7A4530')) +
      line('M-31 -120q4 4 8 0', '#7A4530', 2.4),
  );
};

/** A little oven; tomorrow's rolls rise behind the glass. */
export const bedside: Piece = (_, { wood2, pop2, metal, glow: lamp }, eye) => {
  const [l, r] = [eye.back([-40, -106], 30), eye.back([40, -106], 30)];
  const glass = box(-25, -62, 50, 36, 8);
  return (
    eye.ground(74, 40) +
    pair((side) => form(box(side * 27 - 6, -14, 12, 14, 4), metal, 3)) +
    form(box(-38, -104, 76, 94, 11), pop2, 7) +
    form(box(-31, -70, 62, 52, 10), wood2, 4) +
    fill(glass, '#8A3B34') +
    clip(glass, glow(0, -30, 42, lamp, 1) + loaf(-9, -30, 28) + loaf(13, -28, 24, '#EDB266')) +
    line('M-21 -40V-56H-8', '#FFFFFF', 2.6, 0.7) +
    rod('M-22 -74H22', metal, 5) +
    [-20, 0, 20].map((x) => knob(x, -88, 5, wood2)).join('') +
    form(
      poly([
        [...l, 8],
        [...r, 8],
        [43, -103, 5],
        [-43, -103, 5],
      ]),
      wood2,
      3,
    ) +
    form(box(-44, -106, 88, 9, 4), metal, 3)
  );
};

/** A cupcake with a light inside and a cherry for a switch. */
export const ornament = ({ pop2, glow: lamp }: Theme) => {
  const cup = poly([
    [-30, -44, 5],
    [30, -44, 5],
    [22, 0, 6],
    [-22, 0, 6],
  ]);
  const swirl = (y: number, w: number, h: number) => form(box(-w / 2, y - h, w, h, h / 2), '#FFF3D2', 5);
  return (
    glow(0, -62, 84, lamp, 0.95) +
    form(
      cup,
      pop2,
      5,
      [-20, -10, 0, 10, 20].map((x) => line(`M${x * 1.15} -46L${x * 0.86} 2`, '#FFD9C8', 3.4, 0.75)).join(''),
    ) +
    swirl(-38, 76, 25) +
    swirl(-57, 58, 23) +
    swirl(-74, 38, 20) +
    [
      [-24, -52, '#F2625E'],
      [10, -48, '#8FB4FF'],
      [26, -56, '#FFC23E'],
      [-12, -68, '#FFC23E'],
      [16, -72, '#F2625E'],
    ]
      .map(([x, y, colour]) => fill(star(+x, +y, 4), `${colour}`))
      .join('') +
    line('M1 -98q2 -12 13 -14', '#7DB765', 3.4) +
    knob(0, -95, 9.5, pop2)
  );
};
