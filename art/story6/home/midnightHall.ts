/** Windows, stairs and carpet of the walk-in wardrobe as the foyer of a picture palace. */

import {
  arch,
  at,
  blur,
  box,
  clip,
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
  scallop,
  soft,
  star,
  text,
} from '../../kit';
import { form } from '../../room/form';
import { windingStairs } from '../../room/windingStairs';
import { skyline } from './building';
import { AQUA, NIGHT } from './midnightWardrobe';
import { bulbs, type Furniture, neon } from './motifs';

/** A moon of a window over a plush window seat. She stands before its left half. */
export const frenchWindow: Furniture = ({ wood, cloth, metal, pop2 }) => {
  const [ring, glass] = [oval(0, -198, 88), oval(0, -198, 74)];
  return (
    onWall(ring, 6, 8) +
    form(ring, wood, 8) +
    clip(
      glass,
      at(0, -164, skyline(172, 160, 11)) +
        fill('M-74 -290h52L-90 -130Z', '#FFFFFF', 0.12) +
        blur(line(glass, '#241A4E', 12), 4, 0.6) +
        line('M0 -280V-110M-80 -198H80', deep(wood, 0.7), 7) +
        line('M0 -280V-110M-80 -198H80', wood, 4.6),
    ) +
    neon(oval(0, -198, 77), AQUA, 3.4) +
    form(star(0, -284, 13), metal, 4) +
    onWall(box(-84, -84, 168, 84), 6, 4) +
    form(box(-84, -66, 168, 66, 6), wood, 6) +
    [-76, 4].map((x) => form(box(x, -46, 72, 36, 6), pale(wood, 0.22), 4) + knob(x + 36, -28, 4, metal)).join('') +
    at(14, -96, form(box(-20, -18, 40, 36, 10), pop2, 6) + fill(star(0, 0, 9), '#FFF3D0'), 1, -10) +
    at(55, -94, form(box(-17, -16, 34, 32, 10), '#FFE3B0', 6), 1, 12) +
    form(
      box(-88, -82, 176, 24, 11),
      cloth,
      7,
      [-44, 0, 44].map((x) => line(`M${x} -80V-60`, deep(cloth, 0.9), 2.4, 0.5)).join(''),
    )
  );
};

/** The sign over the picture palace's door; the plush below it is tied up with stars. */
export const curtain: Furniture = ({ cloth, metal, trim }) => {
  const drape = (side: -1 | 1) => {
    const outline: Point[] = [
      [side * 108, -290, true],
      [side * 46, -290, true],
      [side * 62, -226],
      [side * 92, -176],
      [side * 84, -120],
      [side * 76, 0, true],
      [side * 117, 0, true],
      [side * 112, -120],
      [side * 108, -176],
    ];
    const folds = [56, 70, 84, 97]
      .map((x, i) => {
        const d = `M${side * x} -290Q${side * (x + 10)} -220 ${side * (95 + i * 3)} -176Q${side * (84 + i * 8)} -100 ${side * (82 + i * 9)} 0`;
        return line(d, deep(cloth, 1), 4, 0.42) + at(side * 4, 0, line(d, pale(cloth, 0.5), 2, 0.5));
      })
      .join('');
    return form(curve(outline), cloth, 8, folds) + form(star(side * 100, -176, 14), metal, 4);
  };
  const frill = `M-106 -290H106V-266${scallop(212, 8, 10)}Z`;
  const sign = box(-116, -328, 232, 50, 12);
  return (
    at(5, 4, blur(fill('M-108 -300H108L116 0H78L94 -176L46 -280H-46L-94 -176L-78 0H-116Z', '#4A3F7E'), 6, 0.3)) +
    drape(-1) +
    drape(1) +
    form(frill, cloth, 5) +
    line('M-106 -266' + 'q13.25 20 26.5 0'.repeat(8), metal, 3) +
    form(sign, NIGHT, 6) +
    fill(box(-102, -317, 204, 28, 5), lin(['#FFFDF0', '#FFE9B8'])) +
    pair((side) => text(side * 46, -303, side < 0 ? '今夜' : '主演', { size: 22, weight: 900, colour: '#D9485A' })) +
    form(star(0, -303, 11), metal, 3) +
    bulbs(
      [
        [-109, -303],
        [-108, -322],
        [0, -323],
        [108, -322],
        [109, -303],
      ],
      19,
      2.8,
    ) +
    line('M-108 -281H108', trim, 2.4, 0.8)
  );
};

/** The way to the screen: plush steps wind round a column of light and out through the top of a lit niche. */
export const stairs: Furniture = ({ wood, metal, cloth, trim }) => {
  const [frame, hall] = [arch(-101, -352, 202, 352, 88), arch(-88, -340, 176, 340, 76)];
  const { spot, bars, rail, around } = windingStairs(
    { count: 17, start: -62, turn: 32, rise: 23, reach: 76, flat: 0.34 },
    { riser: cloth, edge: metal, tread: lin(['#FFFFFF', '#FFE3CF'], [0, 0, 1, 0.6]), runner: pale(cloth, 0.2) },
  );
  const banister = (isNear: boolean) => {
    const hand = rail(44, isNear);
    return (
      line(bars(42, isNear), isNear ? trim : deep(trim, 0.6), 3) +
      line(hand, deep(metal, 0.8), 7.4) +
      line(hand, metal, 5) +
      line(hand, '#FFF3CC', 1.6, 0.8)
    );
  };
  const sign = box(-74, -356, 148, 38, 10);
  const [x, y] = spot(0, 1, 46);
  return (
    onWall(frame, 5, 6) +
    form(frame, wood, 8) +
    fill(
      hall,
      lin([
        ['#FFC9B8', 1, 0],
        ['#A77BD0', 1, 0.34],
        ['#4B3F94', 1, 1],
      ]),
    ) +
    clip(
      hall,
      glow(0, -340, 130, '#FFF3C8', 1) +
        glow(0, -20, 110, '#FF9DB4', 0.6, 60) +
        blur(line(hall, '#241A4E', 14), 6, 0.5) +
        soft(oval(0, 0, 84, 26), '#1F1748', 0.6, 6) +
        at(
          0,
          -20,
          around(form(box(-8, -360, 16, 372, 4), trim, 4) + neon('M0 -350V0', AQUA, 4), banister) +
            form(oval(x, y, 8), metal, 4),
        ),
    ) +
    pair((side) =>
      bulbs(
        [-8, -72, -136, -200, -262, -308].map((up, i): Point => [side * (i < 5 ? 94.5 : 80), up]),
        14,
        3,
      ),
    ) +
    form(box(-106, -10, 212, 13, 4), wood, 4) +
    form(sign, NIGHT, 6) +
    fill(box(-66, -349, 132, 24, 5), lin(['#FFFDF0', '#FFE9B8'])) +
    text(-10, -337, '放映厅', { size: 20, weight: 900, colour: '#D9485A' }) +
    line('M46 -330V-344M39 -338L46 -345L53 -338', '#D9485A', 4)
  );
};

/** A ticket for the best seat; the carpet itself. */
export const carpet: Furniture = ({ cloth, metal }) => {
  const edge = (k: number) => {
    const [top, foot] = [-204 + k, -8 - k * 0.8];
    const [a, b] = [122 - k, 158 - k];
    const notch = (side: -1 | 1, way: 1 | -1) => {
      const m = side * (a + b) * 0.5;
      const list = [
        [m - side * 2, -126],
        [m - side * 18, -110],
        [m + side * 2, -92],
      ];
      return (way > 0 ? list : list.reverse()).map(([px, py], i) => [px, py, i === 1 ? 14 : 3] as const);
    };
    return poly([[-a, top], [a, top], ...notch(1, 1), [b, foot], [-b, foot], ...notch(-1, -1)], 9);
  };
  const flat = (y: number, markup: string, scale = 1) => at(0, y, `<g transform="scale(1 .56)">${markup}</g>`, scale);
  return (
    at(4, 5, soft(edge(0), '#62313F', 0.34, 5)) +
    form(edge(0), metal, 5) +
    form(edge(7), cloth, 5) +
    form(
      edge(20),
      '#4C5BC8',
      5,
      [-150, -110, -70, -30, 10, 50, 90, 130]
        .map((x) => fill(`M${x * 0.8} -206h16L${x + 22} 0h-20Z`, '#FFFFFF', 0.12))
        .join(''),
    ) +
    flat(-154, form(star(0, 0, 27), metal, 4)) +
    pair((side) => at(side * 52, -154, `<g transform="scale(1 .56)">${fill(star(0, 0, 13), '#FFE9B0')}</g>`)) +
    flat(-50, text(0, 0, '入场券', { size: 54, weight: 900, colour: '#FFF6DC' })) +
    line('M-98 -92H98', '#FFF1DA', 3, 0.9, 'stroke-dasharray="2 9"')
  );
};
