/** The star map's bed and what belongs to it: walnut, brass and night blue. What stands has its front foot at 0,0. */
import {
  at,
  blur,
  box,
  dots,
  fill,
  glow,
  grain,
  knob,
  line,
  num,
  onWall,
  oval,
  type Point,
  pair,
  poly,
  puff,
  star,
  type Theme,
} from '../../kit';
import { crescent, rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { BED, bedFrame, HEAD, shadeDown } from './motifs';
import { half, MOON, NIGHT, thrown } from './star';

/** A twelve-pointed sun in night blue with the planets' orbits woven in. */
export function carpet({ metal, pop2, linen }: Theme): string {
  const flat = (markup: string) => `<g transform="scale(1 .3)">${markup}</g>`;
  const outline = (r: number, waist: number) => {
    const points = Array.from({ length: 24 }, (_, i): [number, number, number] => {
      const a = (i / 24) * Math.PI * 2;
      const k = i % 2 ? r * waist : r;
      return [num(Math.cos(a) * k), num(Math.sin(a) * k * 0.3), i % 2 ? 3 : 7];
    });
    return poly(points);
  };
  const orbit = (r: number) => line(oval(0, 0, r), '#C3C8FF', 3.4, 0.8);
  const planet = (r: number, turn: number, size: number, colour: string) => {
    const a = (turn * Math.PI) / 180;
    return fill(oval(Math.cos(a) * r, Math.sin(a) * r, size), colour);
  };
  return (
    at(6, 9, blur(fill(outline(238, 0.8), '#4A2F66'), 7, 0.36)) +
    form(outline(238, 0.8), metal, 6) +
    fill(outline(219, 0.8), NIGHT) +
    line(outline(219, 0.8), '#FFFFFF', 2.4, 0.6) +
    flat(
      orbit(150) +
        orbit(100) +
        fill(star(0, 0, 66, 12, 0.7, 0.2), MOON) +
        fill(oval(0, 0, 40), metal) +
        planet(100, 150, 17, pop2) +
        planet(100, -30, 12, linen) +
        planet(150, 30, 20, '#8FB4FF') +
        planet(150, 200, 13, MOON),
    )
  );
}

/** A planet rises behind the mattress; its ring is as wide as the bed. */
export const bed: Piece = (_, theme, eye) => {
  const { wood, metal } = theme;
  const [x, y, r] = [0, -112, 104];
  const ball = oval(x, y, r);
  const bands = [
    [-66, 15, '#FFF0B8'],
    [-34, 10, '#F6B64A'],
    [34, 12, '#FFF0B8'],
  ].map(([dy, w, colour]) =>
    line(`M${-r - 10} ${y + +dy}Q0 ${y + +dy + 22} ${r + 10} ${y + +dy}`, `${colour}`, +w, 0.75),
  );
  const ring = (front: boolean) =>
    at(0, y - 8, rod(half(172, 36, front), '#C9CBFF', 21) + line(half(172, 36, front), NIGHT, 3, 0.75), 1, -7);
  const board = box(-160, -122, 320, 120, [34, 34, 4, 4]);
  return (
    eye.ground(340, BED.depth) +
    eye.far(
      BED.depth,
      at(
        0,
        HEAD,
        onWall(ball, 10, 4) +
          ring(false) +
          form(ball, '#FFCF55', 15, bands.join('')) +
          glow(-38, y - 52, 40, '#FFFFFF', 0.75, 26) +
          ring(true) +
          form(board, wood, 8, grain(-150, -118, 300, 60, wood, 3)) +
          pair((side) => form(star(side * 158, -126, 19, 5, 0.6, 0.4), metal, 5)),
      ),
    ) +
    bedFrame(theme, eye) +
    [-92, 0, 92].map((dx) => fill(star(dx, -36, 9), metal)).join('')
  );
};

/** A quilt of night sky with a jagged hem; its constellation is a cat. */
export const bedding: Piece = (_, { metal, linen }, eye) => {
  const { half: side, depth, top } = BED;
  const p = (x: number, d: number) => eye.back([x, top - 8], d);
  const points = Array.from({ length: 6 }, (_, i) => {
    const x = side + 2 - i * 36;
    return `L${x - 18} -8L${x - 36} -34`;
  });
  const d = `M${p(-58, depth - 12)}L${p(side - 4, depth - 12)}Q${side + 7} ${top - 8} ${side + 5} ${top + 22}L${side + 2} -34${points.join('')}L-62 ${top + 8}Z`;
  const cat: Point[] = [
    [14, -62],
    [10, -98],
    [30, -86],
    [60, -86],
    [80, -98],
    [78, -62],
    [46, -46],
  ];
  const stars = cat.map(([x, y], i) => fill(star(x, y, i % 2 ? 7 : 5.4), i % 2 ? metal : '#FFFFFF'));
  const loose = [
    [-34, -64, 5],
    [-26, -104, 4],
    [112, -60, 6],
    [128, -96, 4],
    [-10, -44, 3.6],
    [106, -112, 4],
  ].map(([x, y, r]) => fill(star(x, y, r), '#FFF3C4'));
  const fold = poly(
    [[...p(-64, depth - 10)], [...p(-28, depth - 10)], [-30, top - 2], [-32, -36], [-70, -36], [-72, top + 4]],
    12,
  );
  return (
    form(
      d,
      NIGHT,
      9,
      dots(d, '#8E95EC', 34, 1.8, 0.8) +
        shadeDown(NIGHT, top + 14, -4) +
        line(`M${cat.map(([x, y]) => `${x} ${y}`).join('L')}Z`, '#FFFFFF', 2.4, 0.75) +
        stars.join('') +
        loose.join('') +
        blur(line(`M-40 ${top + 4}H160`, '#B9BEFF', 9), 4, 0.6),
    ) +
    Array.from({ length: 6 }, (_, i) => knob(side - 16 - i * 36, -8, 5, metal)).join('') +
    form(fold, linen, 7, line(`M-38 ${top - 40}L-46 ${top + 4}V-30`, metal, 3, 0.8))
  );
};

/** A pillow of moonlight, a sickle and a planet with its ring. */
export const pillow: Piece = (_, { linen, metal, pop2 }, eye) => {
  const large = puff(-152, -176, 112, 80, 8);
  const moon = crescent(-20, -138, 40);
  const [x, y, r] = [88, -152, 36];
  const ring = (front: boolean) => at(x, y, rod(half(58, 13, front), metal, 9), 1, -16);
  return eye.far(
    BED.depth * 0.55,
    thrown(large) +
      form(
        large,
        '#D3D5FF',
        11,
        [
          [-124, -150, 8],
          [-88, -138, 11],
          [-116, -116, 6],
          [-68, -158, 6],
        ]
          .map(([px, py, size]) => fill(star(px, py, size), linen))
          .join(''),
      ) +
      thrown(oval(x, y, r)) +
      ring(false) +
      form(
        oval(x, y, r),
        pop2,
        9,
        line(`M40 ${y - 16}Q${x} ${y - 2} 140 ${y - 18}M40 ${y + 16}Q${x} ${y + 30} 140 ${y + 16}`, '#FFB7A0', 6, 0.8),
      ) +
      ring(true) +
      thrown(moon) +
      form(moon, MOON, 8) +
      line('M-46 -138q5 5 10 0', '#9A6446', 3),
  );
};

/** A celestial globe that carries a table top. */
export const bedside: Piece = (_, { wood, metal }, eye) => {
  const [y, r] = [-58, 35];
  const ball = oval(0, y, r);
  return (
    eye.ground(70, 40) +
    pair((side) => rod(`M${side * 16} -26Q${side * 30} -18 ${side * 34} -3`, metal, 7)) +
    rod('M0 -24V-1', metal, 7) +
    form(
      ball,
      NIGHT,
      8,
      line(`M-40 ${y}Q0 ${y + 16} 40 ${y}M-40 ${y - 20}Q0 ${y - 6} 40 ${y - 20}`, '#9DA4F4', 1.8, 0.8) +
        line('M-18 -70L-4 -52L12 -62L22 -44', '#FFFFFF', 1.8, 0.8) +
        [
          [-18, -70],
          [-4, -52],
          [12, -62],
          [22, -44],
        ]
          .map(([px, py]) => fill(star(px, py, 5), MOON))
          .join(''),
    ) +
    rod(`M${-r - 4} ${y - 6}A${r + 4} ${r + 4} 0 0 0 ${r + 4} ${y - 6}`, metal, 6) +
    at(0, 7, form(oval(0, -108, 43, 14), metal, 3)) +
    form(oval(0, -108, 43, 14), wood, 4, line(oval(0, -108, 31, 9), metal, 2, 0.8))
  );
};

/** Sun and planets on brass arms; the sun is the lamp. */
export const ornament = ({ wood, metal, pop2, glow: lamp }: Theme) => {
  const planet = (x: number, y: number, r: number, colour: string) =>
    rod(`M${x} ${y + r}v8`, metal, 3) + knob(x, y, r, colour);
  return (
    glow(0, -78, 78, lamp, 0.95) +
    form('M-25 0Q-25 -14 0 -15Q25 -14 25 0Z', wood, 4) +
    rod('M0 -14V-60', metal, 6) +
    at(0, -62, rod(half(40, 11, false), metal, 4) + rod(half(24, 6, false), metal, 3), 1, -8) +
    planet(17, -86, 5, '#8FB4FF') +
    form(oval(0, -80, 18), '#FFDF70', 6) +
    fill(oval(-6, -87, 5, 4), '#FFFFFF', 0.95) +
    at(0, -62, rod(half(40, 11, true), metal, 4) + rod(half(24, 6, true), metal, 3), 1, -8) +
    planet(-36, -72, 9, '#7E8BF0') +
    planet(34, -76, 8, pop2) +
    planet(-10, -62, 5, '#FFFFFF')
  );
};
