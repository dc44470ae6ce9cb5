/** The living room: where somebody who never sits down learns to. */
import {
  at,
  blur,
  box,
  brush,
  clay,
  clip,
  curve,
  deep,
  fill,
  folds,
  glow,
  grain,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  pale,
  poly,
  puff,
  soft,
  type Theme,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { cushion } from './joinery';

// ---- the screen ----

/** A red-crowned crane in flight, about 120 wide, its breast at 0,0. */
function crane(x: number, y: number, size: number, turn = 0, lifted = 1): string {
  const wing = (path: Point[], tips: Point[][]) =>
    tips.map((tip) => brush(tip, 8, '#3E3A50', 1, { w0: 0.8, w1: 0.2, peak: 0.4 })).join('') +
    clay(curve(path), '#FFFFFF', { depth: 3, dark: 0.35 });
  const far = wing(
    [
      [-8, -4, true],
      [2, -30 * lifted],
      [24, -54 * lifted],
      [48, -64 * lifted, true],
      [38, -40 * lifted],
      [18, -8],
    ],
    [
      [
        [34, -52 * lifted],
        [50, -64 * lifted],
        [68, -70 * lifted],
      ],
      [
        [32, -42 * lifted],
        [50, -52 * lifted],
        [68, -56 * lifted],
      ],
      [
        [28, -32 * lifted],
        [44, -38 * lifted],
        [60, -40 * lifted],
      ],
    ],
  );
  const near = wing(
    [
      [-14, -2, true],
      [-24, -32 * lifted],
      [-14, -64 * lifted],
      [2, -84 * lifted, true],
      [10, -52 * lifted],
      [14, -4],
    ],
    [
      [
        [-4, -70 * lifted],
        [2, -86 * lifted],
        [16, -102 * lifted],
      ],
      [
        [2, -62 * lifted],
        [12, -78 * lifted],
        [27, -90 * lifted],
      ],
      [
        [6, -52 * lifted],
        [18, -64 * lifted],
        [34, -74 * lifted],
      ],
    ],
  );
  const legs = line('M22 4L70 12M22 6L68 18', '#4A4458', 2.6);
  const neck =
    brush(
      [
        [-12, 0],
        [-36, -6],
        [-60, -12],
      ],
      8,
      '#FFFFFF',
      1,
      { w0: 1, w1: 0.8 },
    ) +
    brush(
      [
        [-30, -2],
        [-46, -6],
        [-60, -10],
      ],
      4,
      '#3E3A50',
      0.9,
      { w0: 0.3 },
    );
  const head =
    fill(oval(-63, -13, 6.4, 5), '#FFFFFF') +
    fill(oval(-63, -16.4, 4.6, 2.8), '#EE5A4A') +
    fill('M-68 -14L-84 -12L-68 -10Z', '#E0A23E') +
    fill(oval(-65, -12.6, 1), '#3E3A50');
  const body = clay(
    curve([
      [-18, -6],
      [0, -12],
      [24, -4],
      [36, 2],
      [22, 9],
      [0, 10],
      [-16, 5],
    ]),
    '#FFFFFF',
    { depth: 3, dark: 0.4 },
  );
  return at(x, y, far + legs + neck + head + body + near, size, turn);
}

/** Four leaves of gold paper: three cranes over a river of mist. */
export const craneScreen: Piece = (_, { wood, cloth, pop }, eye) => {
  const [leafWidth, height, fold] = [66, 262, 15];
  const zig = (i: number) => (i % 2 ? fold : 0);
  const edge = (i: number) => -leafWidth * 2 + i * leafWidth;
  const leafShape = (i: number, inset: number) => {
    const [x1, x2] = [edge(i) + inset, edge(i + 1) - inset];
    return poly(
      [
        [x1, -height - zig(i) * 0.8 + inset, 3],
        [x2, -height - zig(i + 1) * 0.8 + inset, 3],
        [x2, -zig(i + 1) - inset, 2],
        [x1, -zig(i) - inset, 2],
      ],
      3,
    );
  };
  const painting =
    fill(box(-150, -300, 300, 310, 0), lin(['#FFF1C2', '#FCE3A4', '#F8D48C'])) +
    glow(14, -196, 96, '#FFFFFF', 0.7) +
    fill(oval(14, -196, 44), pop, 0.92) +
    fill(
      curve([
        [-160, -90],
        [-96, -140],
        [-50, -104],
        [0, -134],
        [60, -88],
        [110, -112],
        [160, -80],
        [160, 20],
        [-160, 20],
      ]),
      pale(cloth, 0.35),
    ) +
    fill(
      curve([
        [-160, -58],
        [-80, -84],
        [0, -54],
        [70, -76],
        [160, -44],
        [160, 20],
        [-160, 20],
      ]),
      cloth,
    ) +
    [
      [-120, -150, 70],
      [20, -166, 90],
      [-40, -66, 110],
      [70, -40, 80],
    ]
      .map(([x, y, w]) => fill(box(x, y, w, 11, 6) + box(x + 14, y + 9, w * 0.8, 9, 5), '#FFFBEA', 0.92))
      .join('') +
    line('M-128 -18q10 -7 20 0t20 0t20 0M20 -14q10 -7 20 0t20 0t20 0', '#FFFFFF', 2.6, 0.8) +
    [-118, -110, -101]
      .map((x, i) => line(`M${x} 6Q${x + 6} -40 ${x + 14 + i * 4} ${-64 - i * 8}`, deep(cloth, 0.8), 3))
      .join('') +
    crane(-26, -164, 1.06, -4) +
    crane(92, -222, 0.5, 6, 0.9) +
    crane(-72, -74, 0.54, -10, 0.9) +
    crane(66, -104, 0.6, 4);
  const leaves = [0, 1, 2, 3].map((i) => {
    const inner = leafShape(i, 7);
    return (
      form(leafShape(i, 0), wood, 4) +
      clip(
        inner,
        painting +
          fill(
            inner,
            lin(
              i % 2
                ? [
                    ['#8A4A3A', 0.26],
                    ['#8A4A3A', 0.02],
                  ]
                : [
                    ['#FFFFFF', 0.26],
                    ['#FFFFFF', 0],
                  ],
              [0, 0, 1, 0],
            ),
          ),
      ) +
      line(inner, deep(wood, 0.6), 1.6, 0.6)
    );
  });
  return (
    eye.ground(leafWidth * 4, 24, 0.4) +
    leaves.join('') +
    [1, 2, 3]
      .map((i) => knob(edge(i), -height + 50 - zig(i), 3, '#E9B54D') + knob(edge(i), -50 - zig(i), 3, '#E9B54D'))
      .join('')
  );
};

// ---- to sit and lie ----

/** A deep sofa in a wooden cradle. Nobody has ever got up from it at the first try. */
export const sofa: Piece = (_, { wood, linen, cloth, pop, cloth2, pop2 }, eye) => {
  const [w, d, seat] = [256, 76, -62];
  const back = eye.far(
    d - 14,
    form(box(-w / 2 + 4, -120, w - 8, 86, 24), wood, 7) +
      pair((s) =>
        form(
          puff(s * 57 - 57, -126, 114, 78, 7),
          linen,
          13,
          line(`M${s * 57 - 40} -108H${s * 57 + 30}`, '#FFFFFF', 6, 0.6),
        ),
      ),
  );
  const seats = pair((s) => {
    const [a, b] = [eye.back([s * 57 - 55, seat - 8], d - 24), eye.back([s * 57 + 55, seat - 8], d - 24)];
    return form(
      poly(
        [
          [a[0], a[1], 12],
          [b[0], b[1], 12],
          [s * 57 + 57, seat - 4, 14],
          [s * 57 + 55, seat + 30, 10],
          [s * 57 - 55, seat + 30, 10],
          [s * 57 - 57, seat - 4, 14],
        ],
        12,
      ),
      linen,
      11,
      blur(line(`M${s * 57 - 42} ${seat}H${s * 57 + 42}`, '#FFFFFF', 7), 3, 0.8),
    );
  });
  const arm = pair(
    (s) =>
      form(
        poly(
          [
            [s * (w / 2) - 13, -92, 12],
            [s * (w / 2) + 13, -92, 12],
            [s * (w / 2) + 11, 0, 5],
            [s * (w / 2) - 11, 0, 5],
          ],
          10,
        ),
        wood,
        6,
      ) + fill(box(s * (w / 2) - 8, -87, 14, 5, 3), '#FFFFFF', 0.4),
  );
  const throwShape = curve([
    [54, -136],
    [96, -134],
    [104, -96],
    [102, -60],
    [108, -16],
    [100, -12],
    [62, -12],
    [58, -60],
  ]);
  const blanket =
    form(throwShape, pop, 6, folds(throwShape, pop, 54, 13) + line('M50 -30H112M50 -40H112', cloth2, 4)) +
    line(Array.from({ length: 8 }, (_, i) => `M${64 + i * 5.6} -12v9`).join(''), pop, 3);
  return (
    eye.ground(w + 20, d, 0.4) +
    back +
    form(box(-w / 2 + 6, -36, w - 12, 20, 7), wood, 5) +
    pair((s) => form(box(s * 92 - 7, -18, 14, 18, 4), deep(wood, 0.3), 3)) +
    seats +
    cushion(-78, -96, 58, cloth, -8, leaf(0, 16, 38, 0, pale(cloth, 0.65))) +
    cushion(-32, -90, 48, pop2, 10, line('M-30 -8H30M-30 6H30', '#FFF3DC', 4)) +
    blanket +
    arm
  );
};

/** A round chair of bent wood, like two open hands. */
export const shellChair: Piece = (_, { wood, wood2, cloth, linen, pop }, eye) => {
  const shell = curve([
    [-72, -58, true],
    [-84, -112],
    [-62, -158],
    [0, -176],
    [62, -158],
    [84, -112],
    [72, -58, true],
    [40, -40],
    [-40, -40],
  ]);
  const inner = curve([
    [-58, -62],
    [-68, -110],
    [-50, -146],
    [0, -161],
    [50, -146],
    [68, -110],
    [58, -62],
    [0, -48],
  ]);
  const spindles = [-56, -38, -19, 0, 19, 38, 56]
    .map((x) => line(`M${x * 0.7} -56L${x * 1.1} ${-156 + x * x * 0.009}`, wood2, 5))
    .join('');
  const leg = (x: number, y: number, colour: string) =>
    form(
      poly(
        [
          [x * 0.8 - 6, -50],
          [x * 0.8 + 6, -50],
          [x + 4, y],
          [x - 4, y],
        ],
        3,
      ),
      colour,
      3,
    );
  return (
    eye.ground(136, 58, 0.38) +
    eye.far(44, leg(-46, 0, deep(wood, 0.4)) + leg(46, 0, deep(wood, 0.4))) +
    pair((s) => leg(s * 54, 0, wood)) +
    form(shell, wood, 8) +
    fill(inner, deep(wood, 0.9)) +
    clip(
      inner,
      spindles +
        fill(
          inner,
          lin([
            ['#5A2A24', 0.34],
            ['#5A2A24', 0],
          ]),
        ),
    ) +
    form(
      poly(
        [
          [-52, -88, 18],
          [52, -88, 18],
          [70, -60, 16],
          [64, -38, 12],
          [-64, -38, 12],
          [-70, -60, 16],
        ],
        14,
      ),
      cloth,
      10,
      blur(line('M-48 -70H44', '#FFFFFF', 7), 3, 0.6),
    ) +
    at(
      8,
      -98,
      soft(puff(-26, -20, 56, 48, 5), '#4A3A34', 0.34, 4) +
        form(puff(-30, -26, 56, 48, 5), linen, 7, fill(oval(-2, -2, 11), pop)),
      1,
      9,
    ) +
    pair((s) =>
      form(
        curve([
          [s * 66, -54],
          [s * 82, -76],
          [s * 88, -106],
          [s * 78, -110],
          [s * 70, -84],
          [s * 56, -62],
        ]),
        wood,
        4,
      ),
    )
  );
};

/** A slice of a tree with tea for two. */
export const treeTable: Piece = (_, { wood, wood2, cloth, linen, pop }, eye) => {
  const top = curve([
    [-74, -50],
    [-50, -66],
    [-8, -70],
    [44, -67],
    [74, -52],
    [66, -36],
    [24, -28],
    [-30, -29],
    [-66, -37],
  ]);
  const rings = [0.78, 0.56, 0.34, 0.15]
    .map((k) => line(oval(2, -49, 66 * k, 17.5 * k), deep(wood2, 0.8), 2, 0.5))
    .join('');
  const leg = (x: number, y: number) =>
    form(
      poly(
        [
          [x * 0.86 - 6, -40],
          [x * 0.86 + 6, -40],
          [x + 4, y],
          [x - 4, y],
        ],
        3,
      ),
      wood,
      3,
    );
  const pot =
    form(
      curve([
        [-15, -64],
        [15, -64],
        [20, -78],
        [12, -90],
        [-12, -90],
        [-20, -78],
      ]),
      cloth,
      5,
      fill(oval(-9, -80, 3, 6), '#FFFFFF', 0.6),
    ) +
    line('M18 -76Q28 -78 30 -88M-12 -92Q0 -112 12 -92', deep(cloth, 0.4), 4) +
    knob(0, -91, 4, wood);
  const cup = (x: number, y: number) =>
    form(
      `M${x - 9} ${y - 11}H${x + 9}Q${x + 9} ${y} ${x + 4} ${y}H${x - 4}Q${x - 9} ${y} ${x - 9} ${y - 11}Z`,
      linen,
      2.4,
    ) + fill(oval(x, y - 11, 8, 2.4), '#D98A4A');
  return (
    eye.ground(130, 36, 0.36) +
    leg(-44, -8) +
    leg(44, -8) +
    leg(0, 2) +
    at(0, 8, form(top, wood, 4)) +
    form(top, wood2, 5, rings) +
    at(-10, 6, pot) +
    cup(28, -48) +
    cup(-42, -42) +
    form(box(34, -46, 34, 7, 2), pop, 2) +
    form(box(37, -52, 30, 7, 2), linen, 2)
  );
};

/** An oval rug with a ring of leaves, flat on the floor around 0,0, at the size of the room. */
export const leafRug = ({ linen, cloth, pop }: Theme) => {
  const [rx, ry] = [176, 44];
  const leaves = Array.from({ length: 26 }, (_, i) => {
    const a = (i / 26) * Math.PI * 2;
    const [x, y] = [Math.cos(a) * rx * 0.76, Math.sin(a) * ry * 0.74];
    return `<g transform="translate(${num(x)} ${num(y)}) scale(1 .42) rotate(${num((a * 180) / Math.PI + 125)})">${fill('M0 0C11 -7 13 -20 8 -32C-4 -27 -8 -13 0 0Z', i % 2 ? cloth : deep(cloth, 0.35))}</g>`;
  });
  const fringe = Array.from({ length: 84 }, (_, i) => {
    const a = (i / 84) * Math.PI * 2;
    return `M${num(Math.cos(a) * rx)} ${num(Math.sin(a) * ry)}L${num(Math.cos(a) * (rx + 7))} ${num(Math.sin(a) * (ry + 5) + 1)}`;
  }).join('');
  return (
    soft(oval(3, 7, rx + 4, ry + 3), '#5A2F34', 0.32, 5) +
    line(fringe, pale(linen, 0.3), 2.6) +
    form(oval(0, 0, rx, ry), linen, 5) +
    line(oval(0, 0, rx - 9, ry - 4), cloth, 4.6) +
    line(oval(0, 0, rx - 17, ry - 7.4), pop, 1.8, 0.8) +
    leaves.join('') +
    fill(oval(0, 0, 46, 12), pale(cloth, 0.4)) +
    line(oval(0, 0, 36, 9), '#FFFFFF', 2.4, 0.9) +
    fill(oval(0, 0, 15, 4.4), pop)
  );
};

/** A little olive tree that has already dropped one olive. */
export const oliveTree: Piece = (_, { leaf: green, wood, cloth2, cloth }, eye) => {
  const trunk = form(
    curve([
      [-8, -78],
      [-10, -120],
      [-2, -158],
      [-14, -196],
      [-4, -198],
      [4, -168],
      [16, -196],
      [24, -192],
      [11, -152],
      [9, -110],
      [9, -78],
    ]),
    wood,
    4,
  );
  const crown = [
    [-40, -206, 36],
    [38, -212, 38],
    [0, -244, 42],
    [-24, -264, 30],
    [30, -262, 30],
    [0, -206, 34],
  ].map(([x, y, r], i) => {
    const colour = mix(green, i % 2 ? '#B9D69A' : '#5E9C6E', 0.4);
    const leaves = Array.from({ length: 17 }, (_, k) => {
      const a = k * 2.4 + i;
      const reach = r * Math.sqrt((k + 0.5) / 17);
      return leaf(
        x + Math.cos(a) * reach,
        y + Math.sin(a) * reach * 0.9 + 6,
        21,
        (a * 180) / Math.PI + 90,
        mix(colour, k % 3 ? '#DCE9B8' : '#4F8A62', 0.28),
        0.3,
      );
    });
    return fill(oval(x, y, r * 0.86, r * 0.8), deep(colour, 0.5)) + leaves.join('');
  });
  const pot = curve([
    [-40, -84],
    [40, -84],
    [46, -50],
    [30, 0],
    [-30, 0],
    [-46, -50],
  ]);
  const olives = [
    [-30, -196],
    [22, -228],
    [44, -200],
    [-8, -260],
  ]
    .map(([x, y]) => form(oval(x, y, 4.6, 6), '#6A5A86', 1.6))
    .join('');
  return (
    eye.ground(82, 34, 0.36) +
    trunk +
    crown.join('') +
    olives +
    form(pot, cloth2, 8, fill('M-60 -48Q0 -36 60 -48V-30Q0 -18 -60 -30Z', cloth)) +
    form(oval(0, -84, 43, 9), cloth2, 3) +
    fill(oval(0, -84, 35, 6), deep(wood, 0.9)) +
    form(oval(52, -5, 4.6, 4), '#6A5A86', 1.4)
  );
};

/** A pine as old as he feels, in a dish on the window sill; around its foot's middle, at the size of the room. */
export const bonsai = ({ cloth, leaf: green, wood, pop2 }: Theme) => {
  const pad = (x: number, y: number, w: number) =>
    fill(oval(x, y + 3, w, w * 0.42), deep(green, 0.7)) +
    Array.from({ length: 11 }, (_, i) =>
      fill(
        oval(x - w * 0.8 + i * w * 0.16, y - Math.sin((i / 10) * Math.PI) * w * 0.3, w * 0.22, w * 0.2),
        mix(green, i % 2 ? '#BFE08E' : '#4E9468', 0.3),
      ),
    ).join('');
  return (
    soft(oval(3, 1, 26, 4), '#5A2A24', 0.4, 3) +
    form('M-24 -12H24L19 0H-19Z', pop2, 3) +
    form(box(-27, -16, 54, 7, 3), pale(pop2, 0.2), 2) +
    brush(
      [
        [-4, -14],
        [-14, -30],
        [4, -42],
        [2, -58],
      ],
      9,
      wood,
      1,
      { w0: 1, w1: 0.5, peak: 0.2 },
    ) +
    brush(
      [
        [-6, -32],
        [-18, -36],
        [-28, -42],
      ],
      4.5,
      wood,
      1,
      { w0: 1 },
    ) +
    pad(-26, -46, 17) +
    pad(20, -44, 17) +
    pad(2, -64, 21) +
    fill(oval(-9, -17, 4, 2), cloth)
  );
};

// ---- the stairs ----

/** Stairs built of drawers: socks at the bottom, courage at the top. */
export const boxStairs: Piece = (_, { wood, wood2, cloth, metal, cloth2, pop }, eye) => {
  const [steps, w, h] = [8, 31, 61];
  const left = (-steps * w) / 2;
  const column = (i: number) => {
    const [x, top] = [left + i * w, -(i + 1) * h];
    const colour = i % 2 ? wood : mix(wood, wood2, 0.35);
    const drawers = Array.from({ length: i + 1 }, (_, k) => {
      const y = -(k + 1) * h;
      const kind = (i * 3 + k * 5) % 7;
      const face = box(x + 3.5, y + 11, w - 7, h - 15, 4);
      if (kind === 2 && k > 0)
        return (
          fill(face, deep(wood, 1)) +
          clip(
            face,
            [0, 1, 2, 3]
              .map((b) =>
                fill(
                  box(x + 5 + b * 6.5, y + 20 + (b % 2) * 5, 5.4, h, 1.5),
                  [cloth, cloth2, pop, pale(cloth, 0.4)][b],
                ),
              )
              .join(''),
          ) +
          line(face, deep(wood, 0.5), 2)
        );
      if (kind === 5)
        return (
          form(face, cloth2, 3) +
          line(`M${x + w / 2} ${y + 11}v${h - 15}M${x + 4} ${y + h / 2 + 4}h${w - 8}`, wood2, 2.4) +
          line(face, deep(wood, 0.3), 2)
        );
      return (
        form(face, kind === 3 ? cloth : pale(colour, 0.22), 3, grain(x + 4, y + 12, w - 8, h - 16, colour, 2)) +
        line(oval(x + w / 2, y + 37, 4.6), deep(metal, 0.6), 2.2) +
        fill(oval(x + w / 2, y + 32, 2), metal)
      );
    });
    const tread = eye.top(x, top + 2, w + 1, 34);
    return (
      form(
        poly(
          [
            [tread[0][0], tread[0][1]],
            [tread[1][0], tread[1][1]],
            [tread[2][0], tread[2][1]],
            [tread[3][0], tread[3][1]],
          ],
          2,
        ),
        pale(wood2, 0.35),
        3,
      ) +
      form(box(x, top, w + 0.6, -top, 2), colour, 4) +
      form(box(x - 1, top - 1, w + 2, 8, 2), pale(wood2, 0.3), 2.4) +
      drawers.join('')
    );
  };
  const rope =
    line(`M${left + 6} -146L${-left - 32} ${-steps * h - 34}`, deep(wood, 0.4), 7) +
    line(`M${left + 6} -148L${-left - 32} ${-steps * h - 36}`, wood2, 4);
  const posts = [0, 2, 4, 6]
    .map((i) => line(`M${left + i * w + 18} ${-(i + 1) * h}V${num(-150 - (i * w + 12) * 1.5)}`, wood, 6))
    .join('');
  return (
    eye.ground(steps * w, 34, 0.36) +
    eye.far(26, posts + rope) +
    Array.from({ length: steps }, (_, i) => column(steps - 1 - i)).join('')
  );
};
