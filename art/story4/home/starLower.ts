/** The star map's furniture below the gallery: walnut, brass and night blue. Every piece stands with its front foot at 0,0. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  dots,
  fill,
  glow,
  grain,
  heart,
  knob,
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
  puff,
  soft,
  star,
  type Theme,
} from '../../kit';
import { cloud, crescent, PUFF, rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { BED, bedFrame, shadeDown } from './bedCorner';

/** Night blue and the white of moonlight, which all pieces of the star map share. */
export const NIGHT = '#5159C4';
export const MOON = '#FFE68E';

const thrown = (d: string) => at(4, 8, blur(fill(d, '#4A3F8A'), 5, 0.3));
/** The half of an orbit that lies before its planet, or the one behind. */
const half = (rx: number, ry: number, front: boolean) => `M${-rx} 0A${rx} ${ry} 0 0 ${front ? 0 : 1} ${rx} 0`;

/** A planet rises behind the mattress; its ring is as wide as the bed. */
export const saturnBed: Piece = (_, theme, eye) => {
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
      onWall(ball, 10, 4) +
        ring(false) +
        form(ball, '#FFCF55', 15, bands.join('')) +
        glow(-38, y - 52, 40, '#FFFFFF', 0.75, 26) +
        ring(true) +
        form(board, wood, 8, grain(-150, -118, 300, 60, wood, 3)) +
        pair((side) => form(star(side * 158, -126, 19, 5, 0.6, 0.4), metal, 5)),
    ) +
    bedFrame(theme, eye) +
    [-92, 0, 92].map((dx) => fill(star(dx, -36, 9), metal)).join('')
  );
};

/** A quilt of night sky with a jagged hem; its constellation is a cat. */
export const starQuilt: Piece = (_, { metal, linen }, eye) => {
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
export const planetPillows: Piece = (_, { linen, metal, pop2 }, eye) => {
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
export const globeTable: Piece = (_, { wood, metal }, eye) => {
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
export const orrery = ({ wood, metal, pop2, glow: lamp }: Theme) => {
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

/** A round screen like a ship's window, a rocket full of pencils and her cocoa. */
export const moonScreen = ({ wood, metal, pop2 }: Theme) => {
  const screen = oval(-6, -62, 36);
  const pencil = (x: number, colour: string, turn: number) =>
    at(x, -54, form('M-3 0V-26L0 -34L3 -26V0Z', colour, 2), 1, turn);
  const body = 'M60 -8Q54 -36 62 -56H86Q94 -36 88 -8Z';
  return (
    glow(-6, -62, 70, '#BFD0FF', 0.7) +
    form('M-28 0Q-26 -12 -6 -13Q14 -12 16 0Z', metal, 3) +
    line('M-6 -14V-26', deep(metal, 0.6), 10) +
    form(oval(-6, -62, 45), metal, 6) +
    fill(screen, lin(['#3F4FA8', '#7C83E0', '#D9B6EA'])) +
    clip(
      screen,
      fill(oval(-2, -70, 15), '#FFF3BD') +
        fill(cloud(-22, -44, 46, 20), '#FFFFFF', 0.95) +
        fill(cloud(20, -36, 44, 22), '#E6E4FF', 0.95) +
        fill(star(-26, -76, 4), '#FFFFFF') +
        fill(star(18, -86, 3), '#FFFFFF'),
    ) +
    line('M-31 -76Q-24 -90 -10 -92', '#FFFFFF', 4, 0.7) +
    pencil(66, pop2, -9) +
    pencil(74, '#FFD063', 2) +
    pencil(82, '#7FA8EA', 11) +
    pair((side) => form(`M${74 + side * 11} -26L${74 + side * 26} 0H${74 + side * 10}Z`, pop2, 3)) +
    form(body, '#F4F3FF', 5) +
    form(oval(74, -34, 7.5), '#9FD0FF', 2) +
    line(oval(74, -34, 7.5), metal, 2.6) +
    form('M-92 -27H-64V-8Q-64 0 -78 0Q-92 0 -92 -8Z', NIGHT, 4, fill(star(-78, -13, 7), MOON)) +
    line('M-92 -20q-10 2 -6 10q2 4 7 3', NIGHT, 4) +
    form(oval(-78, -27, 14, 4.4), '#8A5540', 2) +
    fill(oval(-82, -28, 5, 2.4), '#FFFFFF') +
    fill(oval(-74, -27, 4, 2), '#FFFFFF') +
    line('M-70 2H-40', wood, 3, 0.4)
  );
};

/** An egg chair from behind: half a moon that turns on a brass star. */
export const moonChair: Piece = (_, { metal, pop }, eye) => {
  const shell = curve([
    [-48, -146],
    [0, -140],
    [48, -146],
    [56, -112],
    [44, -70],
    [0, -50],
    [-44, -70],
    [-56, -112],
  ]);
  const rim = oval(0, -146, 49, 16);
  return (
    eye.ground(96, 36) +
    [-42, -18, 18, 42].map((x, i) => rod(`M0 -18L${x} ${i % 3 ? -1 : -8}`, metal, 7)).join('') +
    [-42, -18, 18, 42].map((x, i) => knob(x, i % 3 ? -2 : -9, 4.6, '#6A4A78')).join('') +
    rod('M0 -52V-18', metal, 10) +
    form(
      shell,
      '#DADBFF',
      11,
      fill(star(0, -98, 23, 5, 0.6, 0.4), metal) +
        line(star(0, -98, 29, 5, 0.6, 0.4), '#FFFFFF', 2.4, 0.9, 'stroke-dasharray="5 6"'),
    ) +
    form(rim, '#DADBFF', 4) +
    fill(oval(0, -145, 42, 11.5), deep(NIGHT, 0.5)) +
    clip(oval(0, -145, 42, 11.5), form(oval(2, -134, 38, 15), pop, 5))
  );
};

/** A rocket to scratch and sleep in. The nose is a lookout, the ring a place in the sun. */
export const catRocket: Piece = (_, { wood, metal, pop, pop2, glow: lamp }) => {
  const body = curve([
    [0, -404],
    [34, -352],
    [48, -270],
    [46, -170],
    [34, -84, true],
    [-34, -84, true],
    [-46, -170],
    [-48, -270],
    [-34, -352],
  ]);
  const nose = curve([
    [0, -452],
    [20, -420],
    [39, -350, true],
    [0, -342],
    [-39, -350, true],
    [-20, -420],
  ]);
  const rope = Array.from({ length: 11 }, (_, i) => {
    const y = -188 + i * 8;
    return line(`M-50 ${y}Q0 ${y + 10} 50 ${y}`, i % 2 ? '#F7E3BC' : '#E3BF86', 8);
  });
  const fin = (side: -1 | 1) =>
    form(
      curve([
        [side * 36, -176, true],
        [side * 76, -122],
        [side * 92, -34, true],
        [side * 62, -52],
        [side * 30, -76, true],
      ]),
      pop2,
      8,
    );
  const hatch = (y: number, r: number) =>
    form(oval(0, y, r + 8), metal, 4) +
    fill(oval(0, y, r), deep(NIGHT, 0.9)) +
    clip(oval(0, y, r), glow(0, y + r * 0.7, r * 1.1, lamp, 0.9) + form(oval(0, y + r * 0.95, r, r * 0.45), pop, 4));
  const shelf = (x: number, y: number, w: number, colour: string) =>
    at(5, 14, blur(fill(oval(x, y, w, 14), '#4A3F8A'), 6, 0.3)) +
    at(0, 8, form(oval(x, y, w, 14), deep(colour, 0.6), 4)) +
    form(oval(x, y, w, 14), colour, 5, soft(oval(x, y, w * 0.66, 7), deep(colour, 0.9), 0.4, 3));
  const flame = [
    [-48, 62, 40],
    [48, 66, 42],
    [0, 92, 52],
  ].map(([x, w, h]) => form(cloud(x, -4, w * 1.25, h), PUFF, 8));
  return (
    soft(oval(0, 0, 98, 12), '#4A2F66', 0.45, 6) +
    glow(0, -62, 70, '#FFC36A', 0.8) +
    form('M-26 -88L-18 -40L-8 -56L0 -26L8 -56L18 -40L26 -88Z', '#FFC24A', 5) +
    pair(fin) +
    rod('M40 -232L80 -238', wood, 10) +
    rod('M-40 -312L-78 -316', wood, 10) +
    form(body, '#EDEEFF', 13, rope.join('') + line('M-60 -92H60', NIGHT, 15)) +
    form(nose, pop2, 10) +
    line('M-39 -350Q0 -340 39 -350', metal, 7) +
    knob(0, -454, 8, metal) +
    hatch(-270, 28) +
    form(star(0, -208, 12, 5, 0.6), metal, 3) +
    shelf(82, -244, 40, '#A9B0FF') +
    shelf(-80, -322, 38, MOON) +
    line('M104 -236V-190', '#FFFFFF', 3) +
    form(heart(104, -178, 11), pop2, 4) +
    line('M-98 -314V-262', '#FFFFFF', 3) +
    form(star(-98, -250, 15), metal, 4) +
    flame.join('')
  );
};

/** A twelve-pointed sun in night blue with the planets' orbits woven in. */
export function sunCarpet({ metal, pop2, linen }: Theme): string {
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

/** How many steps, and how far one turns from the next. */
const SPIRAL = { steps: 11, turn: 45, flat: 0.36, radius: 76 };
/** A walnut spiral around a brass pole; it turns once and a half before it reaches the gallery. */
export function spiralStairs({ wood, metal }: Theme, rise: number): string {
  const { steps, turn: each, flat, radius } = SPIRAL;
  const up = rise / steps;
  const angle = (turn: number) => ((turn + 60) * Math.PI) / 180;
  const on = (turn: number, height: number, k = 1) =>
    [Math.cos(angle(turn)) * radius * k, Math.sin(angle(turn)) * radius * k * flat - height].map(num);
  const isFront = (turn: number) => Math.sin(angle(turn)) > 0;
  const honey = mix(wood, '#FFC88F', 0.45);
  const tread = (i: number) => {
    const [from, height] = [i * each, (i + 1) * up];
    const rim = [-4, 8, 20, 32, 44, 54].map((a) => on(from + a, height));
    const top = `M0 ${num(-height)}L${rim.join('L')}Z`;
    const [x, y] = on(from + 25, height, 0.96);
    const front = isFront(from + 25);
    return {
      front,
      markup:
        [12, 9, 6, 3]
          .map((down) =>
            at(0, down, fill(top, deep(wood, down > 6 ? 1 : 0.5)) + line(top, deep(wood, down > 6 ? 1 : 0.5), 2)),
          )
          .join('') +
        form(top, front ? pale(honey, 0.25) : honey, 3) +
        line(`M${rim.join('L')}`, metal, 2.6) +
        rod(`M${x} ${y}v-50`, metal, 4.4),
    };
  };
  const treads = Array.from({ length: steps }, (_, i) => tread(i));
  const rail = (front: boolean) => {
    const height = (turn: number) => (turn / each + 0.45) * up + 50;
    const runs = Array.from({ length: steps * 9 - 3 }, (_, i) => 10 + i * 5)
      .filter((turn) => isFront(turn) === front)
      .map((turn) => `M${on(turn, height(turn), 0.96)}L${on(turn + 5.4, height(turn + 5.4), 0.96)}`);
    return rod(runs.join(''), metal, front ? 8 : 6.4);
  };
  const side = (front: boolean) =>
    treads
      .filter((one) => one.front === front)
      .map(({ markup }) => markup)
      .join('') + rail(front);
  return (
    soft(oval(4, 0, 76, 20), '#3A2340', 0.45, 7) +
    form(oval(0, 2, 40, 13), metal, 4) +
    side(false) +
    form(box(-7, -rise - 62, 14, rise + 64, 6), metal, 4) +
    form(star(0, -rise - 72, 19, 5, 0.6, 0.4), MOON, 5) +
    side(true)
  );
}
