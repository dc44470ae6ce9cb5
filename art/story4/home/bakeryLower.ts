/** The bakery's furniture below the gallery. Every piece stands with its front foot at 0,0. */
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
  num,
  oval,
  pair,
  pale,
  poly,
  puff,
  soft,
  star,
  type Theme,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { BED, shadeDown } from './bedCorner';
import { awning, baguette, CRUMB, CRUST, croissant, donut, gingham, ICING, JAM, loaf, pretzel } from './bread';

const thrown = (d: string) => at(4, 8, blur(fill(d, '#7A3F4E'), 5, 0.28));

/** Strawberry jam, spread thickly: it runs over the edge of whatever bed lies beneath. */
export const jamCover: Piece = (_, { linen, pop2 }, eye) => {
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
export const bakedPillows: Piece = (_, { linen, pop2 }, eye) => {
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
export const ovenTable: Piece = (_, { wood2, pop2, metal, glow: lamp }, eye) => {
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
export const cupcakeLamp = ({ pop2, glow: lamp }: Theme) => {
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

/** A market stall to work at: bread below, an awning above. */
export const stallDesk: Piece = (_, theme, eye) => {
  const { wood, wood2, pop2, linen, glow: lamp } = theme;
  const [l, r] = [eye.back([-106, -112], 60), eye.back([106, -112], 60)];
  const top = poly([
    [...l, 12],
    [...r, 12],
    [110, -106, 8],
    [-110, -106, 8],
  ]);
  const glass = box(-92, -86, 98, 66, 8);
  const skirt = `M20 -98H98V-14${'q-8 8 -15.6 0'.repeat(5)}Z`;
  return (
    eye.ground(204, 60) +
    eye.far(
      52,
      pair((side) => rod(`M${side * 100} -110V-268`, wood, 9)) +
        rod('M-100 -186H100', wood, 5) +
        [-78, -46, 52, 80]
          .map(
            (x, i) =>
              rod(`M${x} -184v10`, theme.metal, 2.4) + (i % 2 ? pretzel(x, -160, 14, 5) : baguette(x, -146, 36, 6)),
          )
          .join(''),
    ) +
    form(box(-104, -108, 208, 100, 10), wood, 7, grain(-100, -100, 200, 90, wood, 3)) +
    fill(glass, '#7A4038') +
    clip(
      glass,
      glow(-43, -80, 76, lamp, 1) +
        line('M-100 -52H20', pale(wood, 0.5), 4) +
        loaf(-70, -54, 36) +
        croissant(-28, -62, 34) +
        donut(-66, -32, 17, ICING, 0.5) +
        donut(-28, -32, 17, '#FFE3A0', 0.5),
    ) +
    line(glass, wood2, 4) +
    line('M-84 -34V-78H-62', '#FFFFFF', 3, 0.6) +
    form(skirt, linen, 6, gingham(skirt, pop2, 19)) +
    form(top, pale(wood, 0.35), 4, grain(-100, -164, 200, 54, wood, 3)) +
    form(box(-112, -112, 224, 15, 7), pale(wood, 0.2), 4) +
    eye.far(30, awning(0, -286, 210, 42, pop2, 10))
  );
};

/** Laptop, toaster and a jar full of light. */
export const bakerySet = ({ wood2, pop2, metal, glow: lamp }: Theme) => {
  const screen = box(-32, -78, 92, 64, 8);
  const inside = box(-26, -72, 80, 50, 4);
  const jar = box(70, -44, 26, 44, [6, 6, 9, 9]);
  return (
    glow(83, -22, 52, lamp, 0.9) +
    form(screen, wood2, 5) +
    fill(inside, lin(['#FFD9A0', '#FFF3DA'])) +
    clip(inside, croissant(14, -48, 44) + fill(star(-14, -62, 4), pop2) + fill(star(42, -34, 4), pop2)) +
    form(
      'M-38 -14H66L74 0Q74 3 70 3H-42Q-46 3 -46 0Z',
      wood2,
      3,
      line('M-34 -7H62', deep(wood2, 0.9), 4, 0.6, 'stroke-dasharray="6 4"'),
    ) +
    form('M-84 -42q0 -17 6 -19q9 -3 18 0q6 2 6 19Z', CRUMB, 3) +
    line('M-84 -42q0 -17 6 -19q9 -3 18 0q6 2 6 19', CRUST, 4) +
    form(box(-96, -44, 54, 44, [16, 16, 7, 7]), pop2, 6) +
    rod('M-46 -30V-20', metal, 5) +
    fill(heart(-71, -22, 8), '#FFF3DE') +
    form(jar, '#D5E9F5', 3) +
    [
      [77, -32],
      [88, -26],
      [79, -16],
      [89, -10],
    ]
      .map(([x, y]) => glow(x, y, 10, lamp, 1) + fill(oval(x, y, 3.2), '#FFD04E'))
      .join('') +
    form(box(68, -52, 30, 10, 4), metal, 3)
  );
};

/** The chair's back is a pretzel. */
export const pretzelChair: Piece = (_, { wood, linen, pop2 }, eye) => {
  const seat = oval(0, -78, 52, 21);
  const leg = (x: number, colour: string) =>
    form(
      poly(
        [
          [x * 0.86 - 6, -74],
          [x * 0.86 + 6, -74],
          [x + 5, 0],
          [x - 4, 0],
        ],
        2,
      ),
      colour,
      3,
    );
  return (
    eye.ground(100, 36) +
    eye.far(
      36,
      pair((side) => leg(side * 40, deep(wood, 0.4))),
    ) +
    at(0, 9, form(seat, CRUST, 4)) +
    form(seat, linen, 7, gingham(seat, pop2, 17)) +
    pair((side) => leg(side * 46, wood)) +
    eye.far(-4, pair((side) => rod(`M${side * 25} -70V-104`, CRUST, 9)) + pretzel(0, -128, 46, 15))
  );
};

/** A cake stand for cats: a loaf to sleep in, three iced floors and a bun for the one who rules. */
export const cakeTower: Piece = (_, { wood, linen, pop2, glow: lamp }) => {
  const house = curve([
    [-92, 0, true],
    [-96, -52],
    [-84, -96],
    [-40, -112],
    [0, -106],
    [40, -112],
    [84, -96],
    [96, -52],
    [92, 0, true],
  ]);
  const door = oval(-8, -42, 31);
  const post = (from: number, to: number) =>
    form(box(-14, to, 28, from - to, 8), CRUST, 6) +
    Array.from({ length: Math.floor((from - to - 12) / 9) }, (_, i) =>
      line(`M-13 ${from - 8 - i * 9}Q0 ${from - 3 - i * 9} 13 ${from - 9 - i * 9}`, i % 2 ? '#FBE9C8' : '#F0D5A8', 9),
    ).join('');
  const tier = (y: number, w: number, colour: string, drip: number) => {
    const [rx, ry] = [w / 2, w * 0.1 + 5];
    const side = `M${-rx} ${y}V${y + 17}A${rx} ${ry} 0 0 0 ${rx} ${y + 17}V${y}Z`;
    const count = Math.round(w / 21);
    const icing = Array.from({ length: count }, (_, i) => {
      const a = Math.PI * ((i + 0.5) / count);
      const [x, py] = [Math.cos(a) * rx * 0.95, y + Math.sin(a) * ry];
      return line(`M${num(x)} ${num(py - 3)}v${i % 2 ? drip : drip * 0.45}`, colour, 14);
    });
    return (
      at(4, 22, blur(fill(oval(0, y, rx, ry), '#7A3F4E'), 6, 0.32)) +
      form(side, '#F4C27C', 7) +
      clip(side, icing.join('')) +
      form(oval(0, y, rx, ry), colour, 5) +
      soft(oval(0, y, rx * 0.62, ry * 0.55), deep(colour, 0.8), 0.4, 4)
    );
  };
  const bun = curve([
    [-48, -404, true],
    [-56, -424],
    [-44, -448],
    [0, -438],
    [44, -448],
    [56, -424],
    [48, -404, true],
    [0, -394],
  ]);
  return (
    soft(oval(0, 0, 102, 12), '#4A2F66', 0.42, 6) +
    form(house, CRUST, 14) +
    form(
      curve([
        [-78, -8, true],
        [-82, -52],
        [-72, -84],
        [-38, -97],
        [0, -92],
        [38, -97],
        [72, -84],
        [82, -52],
        [78, -8, true],
      ]),
      CRUMB,
      8,
    ) +
    form(oval(-8, -42, 38), pop2, 5) +
    fill(door, '#7A3434') +
    clip(
      door,
      glow(-8, -20, 40, lamp, 0.95) + form(oval(-8, -14, 34, 15), linen, 5, gingham(oval(-8, -14, 34, 15), pop2, 14)),
    ) +
    fill(heart(52, -46, 10), pop2) +
    post(-100, -206) +
    tier(-196, 188, ICING, 17) +
    post(-196, -300) +
    tier(-292, 144, '#FFF6E2', 15) +
    post(-292, -408) +
    knob(-66, -205, 8, pop2) +
    knob(66, -205, 8, pop2) +
    line('M-88 -180V-148', linen, 3) +
    croissant(-88, -136, 32) +
    line('M66 -276V-238', linen, 3) +
    pretzel(66, -224, 15, 5) +
    form(bun, '#E9A95C', 10) +
    form(oval(0, -432, 42, 12), linen, 5, gingham(oval(0, -432, 42, 12), pop2, 13)) +
    form(box(-18, -408, 36, 12, 5), wood, 3)
  );
};

/** A picnic cloth with a lace edge. */
export function picnicCarpet({ linen, pop2 }: Theme): string {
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

/** A baker's shelf that is also the way up: each column of bread is one step higher. Its foot is at 0. */
export function shelfStairs({ wood, wood2, pop2, linen, metal }: Theme, rise: number): string {
  const [count, w, left] = [5, 32, -86];
  const up = rise / count;
  const goods = [
    (x: number, y: number) => loaf(x, y, 27),
    (x: number, y: number) => [-7, 0, 7].map((dx, i) => baguette(x + dx, y, 33 - i * 3, dx * 1.2)).join(''),
    (x: number, y: number) => croissant(x, y - 9, 29),
    (x: number, y: number) => donut(x, y - 9, 13, ICING, 0.5) + donut(x, y - 18, 13, '#FFE3A0', 0.5),
    (x: number, y: number) =>
      form(box(x - 9, y - 24, 18, 24, 5), JAM, 3) +
      form(box(x - 10, y - 29, 20, 8, 3), linen, 2) +
      fill(heart(x, y - 11, 5), linen),
  ];
  const columns = Array.from({ length: count }, (_, i) => {
    const [x, top] = [left + i * w, -(i + 1) * up];
    const cells = Array.from({ length: i + 1 }, (_, k) => {
      const y = -k * up - 7;
      const middle = x + w / 2;
      const kind = (i * 2 + k * 3) % 7;
      const hole = box(x + 3, y - up + 13, w - 6, up - 14, 4);
      if (kind > 4) {
        return (
          form(hole, kind === 5 ? pop2 : linen, 4, kind === 5 ? '' : gingham(hole, pop2, 11)) +
          knob(middle, y - up / 2 + 7, 3.6, metal)
        );
      }
      return (
        fill(hole, lin(['#8A4A34', '#B56F45'])) +
        clip(hole, glow(middle, y - up + 16, 26, '#FFD88A', 0.75) + goods[kind](middle, y))
      );
    });
    const tread = poly([
      [x - 3, top + 1, 2],
      [x + w + 1, top + 1, 2],
      [x + w + 1, top - 13, 2],
      [x + 1, top - 13, 2],
    ]);
    return (
      form(box(x, top, w + 1, -top, 3), wood, 4) +
      cells.join('') +
      form(tread, pale(wood2, 0.3), 2, fill(`M${x} ${top - 11}h${w}v5h${-w}Z`, pop2, 0.75)) +
      form(box(x - 4, top, w + 6, 8, 3), pale(wood, 0.25), 2)
    );
  });
  const rail = Array.from({ length: count }, (_, i) => {
    const [x, top] = [left + (i + 0.5) * w, -(i + 1) * up - 6];
    return rod(`M${x} ${top}v-46`, wood2, 5);
  });
  const [x1, y1, x2, y2] = [left + 4, -up - 46, left + (count - 0.3) * w, -rise - 56];
  return (
    soft(box(left - 6, -12, count * w + 16, 22, 8), '#5B3A6E', 0.42, 8) +
    columns.join('') +
    rail.join('') +
    rod(`M${x1 - 8} ${num(y1 + 14)}L${x2 + 4} ${num(y2 - 7)}`, pop2, 6) +
    rod(`M${x1} ${num(y1)}L${x2} ${num(y2)}`, CRUST, 15)
  );
}
