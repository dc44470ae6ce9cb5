/** The bathroom in which she has hidden for eight months: the bathtub is the best room of her home. */

import {
  at,
  box,
  clip,
  crack,
  curve,
  deep,
  fill,
  glow,
  knob,
  lin,
  line,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  puff,
  random,
  rect,
  soft,
  stain,
  stand,
  type Theme,
} from '../../kit';
import { form } from '../../room/form';
import { dusk, mirrorBack, note, ROBE } from './before';
import type { Furniture } from './motifs';

export const bathMirror: Furniture = ({ wood2, metal }) => {
  const d = oval(0, -68, 48, 60);
  return (
    onWall(d, 7, 9) +
    line('M-30 -118L0 -140L30 -118', metal, 2.6) +
    knob(0, -140, 4, metal) +
    at(0, 0, mirrorBack(d, wood2, [-48, -128, 96, 120]), 1) +
    note(0, -64, '休息中', 4)
  );
};

export const washstand: Furniture = ({ linen, metal }, eye) => {
  const white = pale(linen, 0.35);
  const bowl = curve([
    [-56, -98, true],
    [56, -98, true],
    [50, -76],
    [26, -62],
    [-26, -62],
    [-50, -76],
  ]);
  return (
    eye.ground(70, 30, 0.36) +
    form(
      curve([
        [-17, -66, true],
        [17, -66, true],
        [12, -30],
        [22, 0, true],
        [-22, 0, true],
        [-12, -30],
      ]),
      white,
      7,
    ) +
    form(bowl, white, 8, soft(oval(10, -80, 16, 6), '#B89A6A', 0.4, 3)) +
    form(oval(0, -99, 58, 11), pale(white, 0.4), 5) +
    fill(oval(0, -98, 46, 7), '#C9C2CC') +
    line('M0 -104V-124Q0 -134 12 -132', deep(metal, 0.4), 9) +
    line('M0 -104V-124Q0 -134 12 -132', pale(metal, 0.35), 5.5) +
    crack(30, -96, 0.34) +
    stand('lotion-bottle', -42, -100, 34, -4, { dusty: 0.3 }) +
    stand('toothbrush', -18, -102, 26, 12, { dusty: 0.2 }) +
    stand('soap', 40, -101, 24, 0, { dusty: 0.3 }) +
    stand('nail-polish', 26, -102, 22, 8, { dusty: 0.3 })
  );
};

/** The pipe behind the washstand, mended with everything that was at hand. */
export const pipe: Furniture = ({ metal }) => {
  const tube = (d: string) =>
    line(d, deep(metal, 0.9), 15) + line(d, pale(metal, 0.25), 11) + at(-2.5, -2, line(d, pale(metal, 0.75), 3, 0.8));
  const joint = (x: number, y: number) => form(box(x - 11, y - 6, 22, 12, 4), '#C79A5E', 4);
  return (
    tube('M-22 -150V-84Q-22 -72 -10 -72H8Q22 -72 22 -58V0') +
    joint(-22, -112) +
    joint(22, -28) +
    form(box(-12, -84, 25, 24, 6), '#F2A6B0', 4, line('M-12 -76H14M-12 -68H14', '#D87A8C', 2.4, 0.7)) +
    form(oval(-22, -134, 13, 5), '#B9525E', 3) +
    line('M-34 -134H-10', '#8E3A4A', 4)
  );
};

/** What comes out as soon as the washstand is gone. */
export const leak = () => {
  const spray = [-70, -48, -24, 0, 24, 50].map((turn, i) =>
    at(
      0,
      0,
      line(`M0 -8Q${i % 2 ? 6 : -6} -30 ${i % 2 ? 14 : -10} ${-52 - (i % 3) * 8}`, '#8FD8F6', 6, 0.8) +
        line('M0 -12V-38', '#FFFFFF', 2, 0.8),
      1,
      turn,
    ),
  );
  const drop = (x: number, y: number, r: number) =>
    form(
      curve([
        [x, y - r * 1.9, true],
        [x + r, y],
        [x, y + r],
        [x - r, y],
      ]),
      '#7FD0F4',
      2,
    ) + fill(oval(x - r * 0.3, y - r * 0.1, r * 0.28), '#FFFFFF');
  return (
    spray.join('') +
    drop(-46, -18, 6) +
    drop(52, -8, 7) +
    drop(-20, 26, 7) +
    drop(26, 44, 6) +
    drop(4, 66, 5) +
    form(oval(8, 84, 46, 8), '#9CDDF5', 3)
  );
};

/** Reading corner, with a cushion. */
export const toilet: Furniture = ({ linen }, eye) => {
  const white = pale(linen, 0.45);
  return (
    eye.ground(70, 34, 0.4) +
    eye.far(22, form(box(-34, -112, 68, 54, 8), white, 7) + form(box(-38, -118, 76, 11, 5), pale(white, 0.3), 3)) +
    form(
      curve([
        [-22, -42, true],
        [22, -42, true],
        [17, -18],
        [24, 0, true],
        [-24, 0, true],
        [-17, -18],
      ]),
      white,
      7,
    ) +
    form(
      curve([
        [-38, -54],
        [0, -60],
        [38, -54],
        [34, -36],
        [14, -26],
        [-14, -26],
        [-34, -36],
      ]),
      white,
      7,
    ) +
    form(oval(0, -56, 40, 12), ROBE, 6, line(oval(0, -56, 28, 7), '#FFFFFF', 2.4, 0.6)) +
    stand('open-book', 2, -54, 36, -8) +
    stand('potted-plant', -16, -114, 36, 0, { dusty: 0.5 }) +
    stand('roll-of-paper', 19, -114, 26) +
    [0, 1, 2, 3]
      .map((i) => form(box(38 + (i % 2) * 3, -8 - i * 7, 34, 7, 1), ['#C98A8E', '#8FB0A6', '#E2C07A', '#A79AC4'][i], 2))
      .join('')
  );
};

const rubberDuck = () =>
  form(
    curve([
      [-15, -12],
      [-2, -14],
      [8, -12],
      [17, -19],
      [15, -4],
      [6, 1],
      [-10, 1],
      [-17, -4],
    ]),
    '#FFD045',
    4,
  ) +
  form(oval(-9, -19, 9.5), '#FFD045', 4) +
  form(
    curve([
      [-17, -20],
      [-25, -17],
      [-17, -14],
    ]),
    '#FF8A4C',
    1.6,
  ) +
  fill(oval(-12, -21, 1.8, 2.3), '#4A2434') +
  line('M2 -8q6 4 10 -2', deep('#FFD045', 1), 2, 0.7);

/** Her real bed. It has fairy lights, snacks and a good connection. */
export const tub: Furniture = ({ linen, metal }, eye) => {
  const white = pale(linen, 0.4);
  const body = curve([
    [-108, -86, true],
    [108, -86, true],
    [104, -58],
    [82, -22],
    [46, -12],
    [-46, -12],
    [-82, -22],
    [-104, -58],
  ]);
  const quilt: Point[] = [
    [-44, -92, true],
    [-10, -112],
    [34, -118],
    [76, -108],
    [104, -90, true],
    [98, -66],
    [88, -44],
    [70, -52],
    [54, -40],
    [36, -50],
    [18, -38],
    [0, -52],
    [-20, -46],
    [-36, -66],
  ];
  const lights: Point[] = [
    [-112, -84],
    [-84, -72],
    [-56, -82],
    [-30, -70],
    [0, -80],
  ];
  return (
    eye.ground(206, 52, 0.42) +
    pair((side) =>
      form(
        curve([
          [side * 64, -20],
          [side * 84, -26],
          [side * 88, -10],
          [side * 78, 0],
          [side * 66, -2],
          [side * 70, -12],
        ]),
        metal,
        4,
      ),
    ) +
    form(oval(0, -88, 112, 17), pale(white, 0.3), 5) +
    fill(oval(0, -87, 99, 11), '#A999AE') +
    at(
      -68,
      -100,
      form(puff(-28, -22, 58, 42, 6), '#FFF6E8', 7) + form(puff(-18, -34, 52, 36, 6), '#F6CBB8', 6),
      1,
      -12,
    ) +
    form(body, white, 11, stain(-60, -40, 26)) +
    form(
      curve(quilt),
      '#B79AD0',
      9,
      [0, 26, 54, 80].map((x) => line(`M${x - 10} -108Q${x + 6} -80 ${x} -44`, deep('#B79AD0', 1), 3, 0.45)).join('') +
        [
          [14, -88],
          [44, -74],
          [74, -88],
          [60, -100],
          [28, -62],
        ]
          .map(([x, y]) => fill(oval(x, y, 4.4), '#FFE9B8', 0.85))
          .join(''),
    ) +
    line('M-112 -84Q-98 -66 -84 -72T-56 -82T-30 -70T0 -80', '#7A5A6E', 1.8) +
    lights.map(([x, y]) => glow(x, y + 4, 15, '#FFD98A', 0.7) + fill(oval(x, y + 4, 3.4, 4.4), '#FFF3C8')).join('') +
    form(
      poly(
        [
          [-34, -112],
          [22, -116],
          [26, -106],
          [-32, -102],
        ],
        3,
      ),
      '#C79A6E',
      3,
    ) +
    stand('laptop', -6, -106, 46, -3) +
    stand('popcorn', -34, -102, 32, -6) +
    at(94, -90, rubberDuck()) +
    stand('thong-sandal', -100, 6, 30, 20, { dusty: 0.4 })
  );
};

/** Forty hotel shampoos, and supplies for the winter. */
export const bathCase: Furniture = ({ wood, wood2, metal }, eye) => {
  const inside = rect(-39, -214, 78, 146);
  const ledge = (y: number) => form(rect(-39, y, 78, 6), wood2, 2);
  const row = (y: number, names: readonly string[], size: number) =>
    names
      .map((name, i) => stand(name, -27 + (i * 54) / (names.length - 1), y, size, ((i * 37) % 13) - 6, { dusty: 0.25 }))
      .join('');
  return (
    eye.ground(96, 32, 0.4) +
    form(box(-47, -224, 94, 218, 7), wood, 8) +
    fill(inside, lin(['#8E6A7E', '#5A3E56'])) +
    clip(
      inside,
      ledge(-168) +
        ledge(-120) +
        row(-167, ['lotion-bottle', 'lotion-bottle', 'lotion-bottle', 'lotion-bottle'], 30) +
        row(-119, ['cup-with-straw', 'chocolate-bar', 'cookie'], 30) +
        row(-68, ['roll-of-paper', 'roll-of-paper', 'roll-of-paper'], 30) +
        stand('roll-of-paper', -12, -92, 28) +
        stand('roll-of-paper', 14, -92, 28),
    ) +
    form(box(-40, -62, 80, 50, 5), wood2, 4, line(box(-30, -54, 60, 34, 4), deep(wood, 0.7), 2.6, 0.6)) +
    knob(0, -37, 4, metal) +
    at(
      44,
      -218,
      form('M0 0H26L20 140L-2 146Z', wood2, 4, line('M6 12H20L16 126H4Z', deep(wood, 0.8), 2.4, 0.5)),
      1,
      7,
    ) +
    stand('sponge', -22, -222, 28) +
    stand('basket', 16, -222, 38, 0, { dusty: 0.3 })
  );
};

const tiles = (
  left: number,
  top: number,
  width: number,
  height: number,
  w: number,
  h: number,
  colours: readonly string[],
  seed: number,
) => {
  const next = random(seed);
  let drawn = '';
  for (let y = 0; y < height - 1; y += h)
    for (let x = 0; x < width - 1; x += w) {
      const lost = next() > 0.95;
      const colour = colours[Math.floor(next() * colours.length)];
      drawn += lost
        ? fill(rect(left + x + 1, top + y + 1, w - 2, h - 2), '#B9A49C')
        : form(box(left + x + 1, top + y + 1, w - 2, h - 2, 3), colour, 2.4);
    }
  return drawn;
};

export const bathFloor = (_: Theme, width: number, depth: number) =>
  fill(rect(-width / 2 - 2, -depth / 2 - 2, width + 4, depth + 4), '#8E7F92') +
  tiles(-width / 2, -depth / 2, width, depth, width / 24, depth / 5, ['#B9AFC4', '#C9BFD0', '#A99EB8'], 9) +
  dusk(width, depth) +
  soft(oval(-40, 10, 90, 16), '#E6F3F8', 0.5, 4);

export const bathWall = (_: Theme, width: number, height: number) => {
  const [left, top] = [-width / 2, -height / 2];
  return (
    fill(rect(left - 1, top, width + 2, height), lin(['#D9B4BE', '#EBD0CC'])) +
    fill(rect(left - 1, top + 196, width + 2, height - 196), '#9C8CA0') +
    tiles(left, top + 200, width, height - 200, width / 5, (height - 200) / 6, ['#C6DAD9', '#B9CFD1', '#D2E0DC'], 5) +
    form(rect(left - 3, top + 190, width + 6, 12), '#B98E9C', 3) +
    dusk(width - 2, height)
  );
};

/** A plumber's wrench. Its jaws hold 0,0, round which it turns. */
export const wrench = () => {
  const steel = '#9DB4CE';
  return at(
    0,
    0,
    form('M-8 20H8L11 104Q0 116 -11 104Z', '#E8604F', 5, line('M-2 34V96', '#FFB9A6', 3, 0.8)) +
      form(box(-9, 8, 18, 22, 4), steel, 4) +
      form(
        curve([
          [-20, -16, true],
          [-11, -20, true],
          [-9, -5],
          [0, 2],
          [9, -5],
          [11, -20, true],
          [20, -16, true],
          [22, 2],
          [11, 14],
          [-11, 14],
          [-22, 2],
        ]),
        steel,
        5,
      ) +
      knob(0, 19, 4.4, '#F2BE55'),
    1,
    -38,
  );
};
