/** Style 2, the living room. The joiner read 船 where the doctor had written 床, and never looked back. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  knob,
  leaf,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  pale,
  poly,
  soft,
  star,
  type Theme,
  taper,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { cup, cushion, leg } from './joinery';

const ROPE = '#EFD9B0';
/** A rope with its twist. */
export const rope = (d: string, width = 6, colour = ROPE) =>
  line(d, deep(colour, 1), width) +
  line(d, colour, width * 0.7) +
  line(d, deep(colour, 0.9), width * 0.62, 0.7, `stroke-dasharray="1 ${num(width * 1.25)}"`);

/** A life ring seen from the front. */
export const buoy = (x: number, y: number, r: number, colour: string) =>
  at(
    x,
    y,
    soft(oval(2, 4, r), '#1E3A5A', 0.34, 3) +
      line(oval(0, 0, r * 0.72), deep('#FFFFFF', 0.8), r * 0.58) +
      line(oval(0, 0, r * 0.72), '#FFFDF6', r * 0.5) +
      line(
        oval(0, 0, r * 0.72),
        colour,
        r * 0.5,
        1,
        `stroke-dasharray="${num(r * 0.56)} ${num(r * 0.571)}" style="stroke-linecap:butt"`,
      ) +
      line(
        `M${num(-r * 0.6)} ${num(-r * 0.62)}Q0 ${num(-r * 1.2)} ${num(r * 0.6)} ${num(-r * 0.62)}`,
        '#FFFFFF',
        r * 0.08,
        0.7,
      ),
  );

/** A dinghy that has come ashore for good. Room for two rowers and a cat. */
export const dinghySofa: Piece = (_, { wood, wood2, cloth, linen, pop, metal, pop2 }, eye) => {
  const d = 70;
  const hull = curve([
    [-128, -92, true],
    [-92, -64],
    [-40, -47],
    [30, -45],
    [92, -58],
    [124, -78, true],
    [112, -36],
    [92, -8, true],
    [0, -3],
    [-88, -8, true],
    [-112, -44],
  ]);
  const gunwale = taper(
    [
      [-130, -94],
      [-92, -66],
      [-40, -49],
      [30, -47],
      [92, -60],
      [127, -80],
    ],
    13,
    { w0: 0.8, w1: 0.8 },
  );
  const rearHull = curve([
    [-122, -104, true],
    [-60, -112],
    [0, -118],
    [60, -112],
    [118, -96, true],
    [104, -30, true],
    [-108, -30, true],
  ]);
  const backs = [-70, 0, 70].map((x) =>
    form(
      box(x - 36, -122 + Math.abs(x) * 0.08, 72, 74, 16),
      linen,
      9,
      [-27, -9, 9, 27].map((dx) => fill(box(x + dx - 4, -140, 8, 100, 0), cloth)).join(''),
    ),
  );
  const [a, b] = [eye.back([-98, -66], d - 20), eye.back([98, -66], d - 20)];
  const seat = form(
    poly(
      [
        [a[0], a[1], 12],
        [b[0], b[1], 12],
        [104, -56, 12],
        [98, -30, 8],
        [-98, -30, 8],
        [-106, -56, 12],
      ],
      10,
    ),
    cloth,
    9,
    blur(line('M-84 -62H80', '#FFFFFF', 6), 3, 0.5),
  );
  return (
    eye.ground(222, d, 0.4) +
    eye.far(d - 12, form(rearHull, wood, 6)) +
    eye.far(d - 20, backs.join('')) +
    seat +
    cushion(-64, -88, 48, pop, -10, fill(star(-1, -3, 14), '#FFF1D6')) +
    cushion(-24, -82, 40, linen, 8, line('M-1 -14V9M-8 -8H6M-11 0Q-10 9 -1 9T9 0', cloth, 3.4)) +
    cushion(74, -88, 46, pop2, 9, line('M-20 -10q6 -6 11 0t11 0t11 0M-20 3q6 -6 11 0t11 0t11 0', '#FFFFFF', 3.4)) +
    form(
      hull,
      '#FFFDF6',
      8,
      fill('M-140 -30Q0 -14 140 -28V10H-140Z', cloth) +
        line('M-140 -60Q0 -16 140 -54M-140 -32Q0 -14 140 -30', deep('#DCE8EE', 0.9), 2.4, 0.7),
    ) +
    form(gunwale, wood2, 4) +
    rope('M-112 -68Q-82 -34 -52 -42T2 -38T54 -38T112 -62', 5) +
    [-52, 2, 54].map((x, i) => knob(x, [-43, -39, -40][i], 4, metal)).join('') +
    pair((s) => form(box(s * 66 - 20, -9, 40, 11, 4), wood, 3))
  );
};

/** A deckchair with a season ticket for this carpet. */
export const deckchair: Piece = (_, { wood, wood2, cloth, linen, pop, metal }, eye) => {
  const sling = curve([
    [-42, -182, true],
    [42, -182, true],
    [46, -122],
    [52, -74],
    [56, -48, true],
    [0, -40],
    [-56, -48, true],
    [-52, -74],
    [-46, -122],
  ]);
  const rail = (s: -1 | 1) =>
    form(
      poly(
        [
          [s * 50 - 6, -192, 5],
          [s * 50 + 6, -192, 5],
          [s * 66 + 6, -4, 4],
          [s * 66 - 6, -4, 4],
        ],
        4,
      ),
      wood,
      4,
    );
  const arm = (s: -1 | 1) =>
    leg(s * 70, -88, 0, wood2, 6) +
    form(
      poly(
        [
          [s * 54, -114, 5],
          [s * 70, -114, 5],
          [s * 82, -84, 7],
          [s * 62, -82, 6],
        ],
        5,
      ),
      wood2,
      4,
    );
  return (
    eye.ground(146, 58, 0.38) +
    eye.far(
      40,
      pair((s) => leg(s * 58, -80, 0, deep(wood, 0.3), 5, s * 4)),
    ) +
    pair(rail) +
    form(box(-56, -194, 112, 12, 5), wood, 4) +
    form(
      sling,
      linen,
      8,
      [-44, -22, 0, 22, 44]
        .map((x) => fill(`M${x * 0.84 - 5} -190H${x * 0.84 + 5}L${x * 1.12 + 7} -30H${x * 1.12 - 7}Z`, cloth))
        .join('') + blur(line('M-60 -84Q0 -66 60 -84', '#2A3A64', 22), 7, 0.26),
    ) +
    form(box(-60, -53, 120, 12, 5), wood2, 4) +
    at(0, -158, cushion(0, 0, 48, pop, 0, line('M-9 -3H9M0 -12V6', '#FFFDF6', 5))) +
    pair(arm) +
    pair((s) => knob(s * 64, -47, 4, metal))
  );
};

/** The wheel that steers the evening: always towards the biscuits. */
export const wheelTable: Piece = (_, { wood, wood2, metal, linen }, eye) => {
  const [cy, rx, ry] = [-58, 64, 20];
  const oak = mix(wood, '#8A4E30', 0.55);
  const grips = Array.from({ length: 10 }, (_, i) => {
    const a = ((i + 0.35) / 10) * Math.PI * 2;
    const p = (k: number): Point => [Math.cos(a) * rx * k, cy + Math.sin(a) * ry * k];
    return {
      y: Math.sin(a),
      draw: form(taper([p(0.98), p(1.14), p(1.28)], 11, { w0: 0.55, w1: 0.7, peak: 0.6 }), oak, 2.6),
    };
  });
  const spokes = Array.from({ length: 10 }, (_, i) => {
    const a = ((i + 0.35) / 10) * Math.PI * 2;
    return line(`M0 ${cy}L${num(Math.cos(a) * rx)} ${num(cy + Math.sin(a) * ry)}`, oak, 6);
  });
  const barrel = curve([
    [-32, -48, true],
    [32, -48, true],
    [40, -24],
    [31, 2, true],
    [-31, 2, true],
    [-40, -24],
  ]);
  return (
    eye.ground(110, 38, 0.38) +
    form(
      barrel,
      wood2,
      7,
      [-24, -8, 8, 24].map((x) => line(`M${x} -50Q${x * 1.26} -24 ${x} 4`, deep(wood2, 0.9), 2, 0.5)).join(''),
    ) +
    line('M-36 -38Q0 -32 36 -38M-36 -8Q0 -2 36 -8', metal, 6) +
    grips
      .filter(({ y }) => y < 0)
      .map(({ draw }) => draw)
      .join('') +
    soft(oval(2, cy + 10, rx, ry), '#3A2A44', 0.4, 4) +
    form(oval(0, cy + 5, rx, ry), deep(oak, 0.4), 4) +
    form(oval(0, cy, rx, ry), oak, 4) +
    fill(oval(0, cy, rx - 13, ry - 4.4), '#BFE3EA') +
    spokes.join('') +
    form(oval(0, cy, 14, 4.4), metal, 2) +
    fill(oval(0, cy, rx - 13, ry - 4.4), '#E6F7F8', 0.42) +
    line(`M-40 ${cy - 3}Q-26 ${cy - 12} -4 ${cy - 12}`, '#FFFFFF', 3, 0.9) +
    grips
      .filter(({ y }) => y >= 0)
      .map(({ draw }) => draw)
      .join('') +
    at(
      -16,
      cy - 2,
      soft(oval(3, 2, 24, 5), '#3A2A44', 0.35, 3) +
        form(box(-24, -25, 42, 24, 12), '#D9F1F0', 3) +
        form(box(17, -17, 12, 8, 2), '#D9F1F0', 2) +
        fill(box(28, -17, 6, 8, 2), wood) +
        fill('M-17 -5H12L8 -2H-13Z', wood) +
        fill('M-3 -21V-7H7Q6 -17 -3 -21ZM-5 -18V-7H-13Z', '#FFFFFF') +
        line('M-17 -19q5 -4 12 -3', '#FFFFFF', 2, 0.9) +
        fill(box(-20, -2, 7, 4, 1) + box(8, -2, 7, 4, 1), wood),
    ) +
    cup(34, cy + 5, linen, '#C98455', 0.9)
  );
};

/** A whale of a rug, around 0,0 at the size of the room. He is called 小鱼. */
export const whaleRug = ({ cloth, linen, pop }: Theme) => {
  const body = curve([
    [-176, 6],
    [-168, -24],
    [-120, -42],
    [-50, -44],
    [30, -32],
    [96, -12],
    [128, -18],
    [140, -38],
    [172, -46],
    [184, -36],
    [166, -22],
    [188, -10],
    [180, 2],
    [150, 2],
    [120, 14],
    [60, 34],
    [-40, 45],
    [-130, 38],
    [-166, 24],
  ]);
  const belly = curve([
    [-180, 8],
    [-120, 17],
    [-40, 20],
    [40, 24],
    [70, 40],
    [-40, 60],
    [-180, 60],
  ]);
  return (
    at(3, 6, soft(body, '#2A3A64', 0.34, 5)) +
    form(
      body,
      cloth,
      6,
      fill(belly, linen) +
        [24, 31, 38]
          .map((y, i) =>
            line(`M${-168 + i * 8} ${y - 5}Q-60 ${y + 2} ${20 - i * 18} ${y + 2}`, pale(cloth, 0.35), 2.2, 0.7),
          )
          .join('') +
        [-96, -70, -40, -6, 26, 60]
          .map((x, i) => fill(oval(x, -22 + (i % 2) * 8 + i * 2, 7, 3), pale(cloth, 0.3), 0.9))
          .join(''),
    ) +
    line(body, pale(cloth, 0.55), 2.4, 1, 'stroke-dasharray="7 6"') +
    form(
      curve([
        [-60, 16],
        [-20, 20],
        [6, 38],
        [-28, 36],
      ]),
      deep(cloth, 0.25),
      3,
    ) +
    fill(oval(-134, -2, 7, 4.4), '#FFFFFF') +
    fill(oval(-135, -2, 4, 3), '#24324E') +
    line('M-168 9Q-146 16 -124 10', '#24324E', 2.6, 0.8) +
    fill(oval(-122, 6, 9, 4), pop, 0.5)
  );
};

/** A palm with a rope basket and a permanent holiday. */
export const palm: Piece = (_, { leaf: green, wood, cloth }, eye) => {
  const frond = (x: number, y: number, length: number, turn: number, tone: string) => {
    const a = (turn * Math.PI) / 180;
    const end: Point = [
      x + Math.sin(a) * length,
      y - Math.cos(a) * length * 0.8 + Math.abs(Math.sin(a)) * length * 0.36,
    ];
    const middle: Point = [x + Math.sin(a) * length * 0.5, y - Math.cos(a) * length * 0.6 - 12];
    const at1 = (k: number): Point => [
      (1 - k) ** 2 * x + 2 * k * (1 - k) * middle[0] + k * k * end[0],
      (1 - k) ** 2 * y + 2 * k * (1 - k) * middle[1] + k * k * end[1],
    ];
    const blades = Array.from({ length: 9 }, (_, i) => {
      const k = 0.2 + i * 0.095;
      const [px, py] = at1(k);
      const [qx, qy] = at1(k + 0.05);
      const along = (Math.atan2(qy - py, qx - px) * 180) / Math.PI + 90;
      const size = 34 * Math.sin(Math.PI * (0.22 + k * 0.62));
      return leaf(px, py, size, along - 56, tone, 0.2) + leaf(px, py, size, along + 56, deep(tone, 0.2), 0.2);
    });
    return (
      line(
        `M${num(x)} ${num(y)}Q${num(middle[0])} ${num(middle[1])} ${num(end[0])} ${num(end[1])}`,
        deep(green, 0.5),
        3.6,
      ) + blades.join('')
    );
  };
  const trunk = curve([
    [-9, -60, true],
    [-6, -120],
    [4, -176],
    [15, -176],
    [9, -120],
    [11, -60, true],
  ]);
  const basket = curve([
    [-38, -66, true],
    [38, -66, true],
    [44, -34],
    [32, 0, true],
    [-32, 0, true],
    [-44, -34],
  ]);
  return (
    eye.ground(82, 34, 0.36) +
    frond(9, -176, 76, -18, deep(green, 0.35)) +
    frond(9, -176, 76, 34, deep(green, 0.35)) +
    form(
      trunk,
      wood,
      5,
      Array.from({ length: 9 }, (_, i) => line(`M-14 ${-70 - i * 12}q14 7 32 0`, deep(wood, 0.8), 3, 0.6)).join(''),
    ) +
    frond(9, -176, 74, -86, green) +
    frond(9, -176, 72, 84, green) +
    frond(9, -178, 72, -50, mix(green, '#A6D87E', 0.35)) +
    frond(9, -178, 66, 58, mix(green, '#A6D87E', 0.35)) +
    frond(9, -178, 74, 8, mix(green, '#A6D87E', 0.5)) +
    form(
      basket,
      ROPE,
      8,
      fill('M-60 -30H60V-12H-60Z', cloth) +
        [-58, -49, -40, -31, -22, -13, -4].map((y) => line(`M-48 ${y}q48 8 96 0`, deep(ROPE, 1), 2, 0.6)).join(''),
    ) +
    form(oval(0, -66, 40, 9), ROPE, 3) +
    fill(oval(0, -65, 32, 6), '#7A5240') +
    pair((s) => rope(`M${s * 38} -56q${s * 16} 4 ${s * 5} 20`, 5))
  );
};

/** Three sails between the sofa and the draught. */
export const sailScreen: Piece = (_, { wood, cloth, linen, pop, metal, pop2 }, eye) => {
  const mast = (x: number, high: number) =>
    form(box(x - 4.5, -high, 9, high, 4), wood, 3) +
    knob(x, -high, 6, metal) +
    form(box(x - 17, -9, 34, 9, 4), wood, 3);
  const sail = (x: number, high: number, w: number, colour: string, inside: string) => {
    const shape = curve([
      [x + 5, -high + 14, true],
      [x + w * 0.55, -high * 0.62],
      [x + w * 0.92, -high * 0.28],
      [x + w, -34, true],
      [x + w * 0.5, -24],
      [x + 5, -28, true],
    ]);
    return (
      form(
        shape,
        colour,
        8,
        inside +
          line(
            `M${x} ${-high * 0.66}q${w * 0.4} 10 ${w} 4M${x} ${-high * 0.36}q${w * 0.5} 12 ${w + 10} 2`,
            deep(colour, 0.8),
            2,
            0.5,
          ),
      ) + form(box(x - 4, -30, w + 10, 8, 4), wood, 3)
    );
  };
  return (
    eye.ground(206, 24, 0.4) +
    eye.far(14, mast(34, 222) + sail(34, 218, 66, pop2, fill(star(56, -76, 14), '#FFFDF6'))) +
    mast(-102, 226) +
    sail(
      -102,
      222,
      66,
      linen,
      [-180, -148, -116, -84, -52].map((y) => fill(`M-120 ${y}H0V${y + 14}H-120Z`, cloth)).join(''),
    ) +
    mast(-34, 258) +
    sail(
      -34,
      252,
      84,
      '#FFFDF6',
      fill(oval(-2, -92, 19), pop) + line('M-2 -104V-82M-11 -89Q-10 -80 -2 -80T7 -89M-7 -99H3', '#FFFDF6', 3.4),
    ) +
    form('M-34 -262L-66 -251L-34 -241Z', pop, 3) +
    rope('M-102 -216Q-70 -200 -34 -238', 3.4)
  );
};

/** A paper boat of zinc, with a crew of succulents; around its foot's middle. */
export const boatPlanter = ({ cloth, linen, pop, leaf: green, wood, pop2 }: Theme) => {
  const rosette = (x: number, y: number, r: number, colour: string) =>
    Array.from({ length: 9 }, (_, i) =>
      at(x, y, form(oval(0, -r * 0.6, r * 0.3, r * 0.5), i % 2 ? colour : pale(colour, 0.2), 1.4), 1, i * 40),
    ).join('') + fill(oval(x, y, r * 0.3), pale(colour, 0.6));
  return (
    soft(oval(2, 1, 32, 4), '#2A3A64', 0.4, 3) +
    line('M4 -18V-66', wood, 4) +
    form('M7 -66L30 -26H7Z', linen, 3, fill('M0 -44H40V-37H0Z', pop)) +
    form('M1 -60L-14 -28H1Z', pale(pop2, 0.3), 2) +
    rosette(-23, -24, 12, mix(green, '#9AD9B4', 0.5)) +
    rosette(22, -22, 10, '#F29AA0') +
    rosette(-4, -22, 10, green) +
    form('M-44 -24Q0 -12 44 -24L31 0H-29Z', cloth, 4, fill('M-60 -8H60V4H-60Z', '#FFFDF6')) +
    line('M-42 -23Q0 -12 42 -23', pale(cloth, 0.5), 2.4)
  );
};

/** A companionway: boards, brass, and a cupboard behind every porthole. */
export const companionway: Piece = (_, { wood, cloth, metal, linen, pop, pop2, glow: light }, eye) => {
  const [steps, w, h] = [10, 25, 49];
  const left = (-steps * w) / 2;
  const slope = (x: number) => (-(x - left) / w) * h;
  const side = poly(
    [
      [left + 8, 0, 3],
      [-left + 4, slope(-left) + 38, 4],
      [-left + 4, 0, 4],
    ],
    4,
  );
  const treads = Array.from({ length: steps }, (_, i) => {
    const [x, y] = [left + i * w, -(i + 1) * h];
    const top = eye.top(x - 4, y, w + 8, 36);
    return (
      form(
        poly(
          top.map(([px, py]): [number, number] => [px, py]),
          2,
        ),
        pale(wood, 0.62),
        2,
      ) + form(box(x - 5, y - 2, w + 10, 9, 3), wood, 3)
    );
  });
  const planks = Array.from(
    { length: 13 },
    (_, i) =>
      line(`M${left - 10} ${-i * 40}H${-left + 10}`, deep('#DCE8EE', 0.9), 2.2, 0.6) +
      line(`M${left - 10} ${-i * 40 + 3}H${-left + 10}`, '#FFFFFF', 2),
  ).join('');
  const hatch = (x: number, y: number, r: number, inside: string) =>
    form(oval(x, y, r), metal, 4) +
    fill(oval(x, y, r - 7), pale(light, 0.2)) +
    clip(oval(x, y, r - 7), at(x, y, inside)) +
    line(oval(x, y, r - 7), deep(metal, 0.9), 1.8, 0.7) +
    glint(x - r * 0.34, y - r * 0.38, r / 34);
  const railLine = (dx: number, lift: number) =>
    `M${left + 2 + dx} ${-lift - 24}L${-left - 10 + dx} ${num(slope(-left - 12) - lift - 12)}`;
  const posts = [0, 3, 6, 9].map((i) => {
    const x = left + i * w + 9;
    return (
      line(`M${x} ${num(slope(x) - 16)}V${num(slope(x) - 92)}`, deep('#FFFFFF', 0.9), 8) +
      line(`M${x - 0.8} ${num(slope(x) - 16)}V${num(slope(x) - 92)}`, '#FFFFFF', 5)
    );
  });
  const books = [-12, -5, 2, 9]
    .map((x, i) => fill(box(x - 3, -6 - (i % 2) * 4, 6, 30, 1), [cloth, pop, pop2, linen][i]))
    .join('');
  return (
    eye.ground(steps * w, 34, 0.36) +
    [...treads].reverse().join('') +
    form(side, '#FFFDF6', 8, planks + fill(`M${left - 10} -18H${-left + 10}V4H${left - 10}Z`, cloth)) +
    form(
      poly(
        [
          [left - 2, 0, 4],
          [left - 2, -16, 4],
          [-left + 5, slope(-left) + 16, 4],
          [-left + 5, slope(-left) + 48, 4],
          [left + 16, 0, 4],
        ],
        4,
      ),
      cloth,
      4,
    ) +
    hatch(2, -58, 30, books) +
    hatch(
      62,
      -92,
      36,
      fill(box(-30, 10, 60, 30, 0), wood) + fill(oval(-8, 4, 9), pop) + fill('M4 -10H18V10H4Z', pop2),
    ) +
    hatch(80, -186, 30, fill(box(-30, 12, 60, 30, 0), wood) + fill('M-13 12V-6H-3V12ZM2 12V-12H12V12Z', cloth)) +
    hatch(98, -284, 19, '') +
    posts.join('') +
    line(railLine(0, 70), deep(metal, 0.6), 9) +
    line(railLine(0, 70), metal, 6.6) +
    line(railLine(-1, 72), pale(metal, 0.7), 2, 0.9) +
    knob(left + 2, -94, 7, metal) +
    rope(railLine(0, 34), 4.4)
  );
};
