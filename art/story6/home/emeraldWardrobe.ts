/** The walk-in wardrobe in mint and emerald: marble, gold fans, and a peacock that knows what it is worth. */

import {
  arch,
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  glow,
  type Joint,
  knob,
  leaf,
  limb,
  lin,
  line,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  sample,
  soft,
  stand,
} from '../../kit';
import { form } from '../../room/form';
import { type Furniture, gown, heel, mirrorGlass, plumCard } from './motifs';

export const [BLACK, LEAF] = ['#2F5750', '#2FA58A'];

/** An opening whose top climbs in steps; `inset` makes it smaller all round. */
export const stepped = (half: number, top: number, inset = 0, rise = 32) => {
  const right: [number, number][] = [
    [half - inset, 0],
    [half - inset, top + rise * 2 + inset],
    [half * 0.76 - inset, top + rise * 2 + inset],
    [half * 0.76 - inset, top + rise + inset],
    [half * 0.48 - inset, top + rise + inset],
    [half * 0.48 - inset, top + inset],
  ];
  return poly([...right, ...[...right].reverse().map(([x, y]) => [-x, y] as const)], 4);
};

/** Golden rays from one place, as shares of a half circle. */
export const rays = (x: number, y: number, r: number, count: number, colour: string, width = 3) =>
  Array.from({ length: count }, (_, i) => {
    const angle = Math.PI * (1 + (i + 0.5) / count);
    return line(`M${x} ${y}L${num(x + Math.cos(angle) * r)} ${num(y + Math.sin(angle) * r)}`, colour, width);
  }).join('');

/** A lacquered temple for gowns, with a sun over the door. */
export const wardrobe: Furniture = ({ metal, cloth, cloth2, trim, wood2 }, eye) => {
  const opening = arch(-48, -208, 96, 150, 48);
  const column = (side: -1 | 1) => {
    const x = side * 74 - 24;
    const d = box(x, -212, 48, 206, [24, 24, 4, 4]);
    return (
      form(
        d,
        cloth,
        6,
        [8, 16, 24, 32, 40]
          .map(
            (dx) =>
              line(`M${x + dx} -206V-10`, deep(cloth, 0.9), 2.6, 0.5) +
              line(`M${x + dx + 2.4} -206V-10`, '#8FE0C4', 1.4, 0.5),
          )
          .join(''),
      ) +
      form(box(x - 2, -76, 52, 7, 2), metal, 2) +
      form(box(x - 2, -160, 52, 7, 2), metal, 2) +
      form(box(side * 56 - 3, -136, 6, 42, 3), metal, 3)
    );
  };
  const blades = [-76, -57, -38, -19, 0, 19, 38, 57, 76].map((turn, i) =>
    at(
      0,
      -212,
      form(`M0 0L-11 ${i % 2 ? -56 : -66}Q0 ${i % 2 ? -72 : -84} 11 ${i % 2 ? -56 : -66}Z`, i % 2 ? metal : trim, 4),
      1,
      turn,
    ),
  );
  return (
    eye.ground(196, 34, 0.34) +
    blades.join('') +
    form(oval(0, -212, 25), metal, 5) +
    form(box(-62, -212, 124, 206, 6), trim, 7) +
    fill(opening, lin(['#FFF9DC', cloth2, deep(cloth2, 0.6)])) +
    clip(
      opening,
      glow(0, -200, 50, '#FFF3BE', 0.9) +
        line('M-50 -176H50', metal, 4) +
        [
          [-33, '#FFE9C8'],
          [-12, '#F3A6A0'],
          [11, '#F0C04C'],
          [33, '#2BA583'],
        ]
          .map(([x, colour]) => at(+x, -176, gown(`${colour}`, 106)))
          .join('') +
        blur(line(opening, '#2F5F58', 9), 4, 0.4),
    ) +
    line(opening, metal, 3.4) +
    [-50, -28]
      .map((y) => form(box(-50, y, 100, 19, 4), wood2, 3) + pair((side) => knob(side * 24, y + 9.5, 3.6, metal)))
      .join('') +
    column(-1) +
    column(1) +
    form(box(-100, -9, 200, 9, 3), BLACK, 3) +
    form(box(-62, -216, 124, 9, 3), metal, 3) +
    stand('crown', 0, -206, 30)
  );
};

/** A full moon between two pillars. */
export const dressingTable: Furniture = ({ metal, cloth, trim }, eye) => {
  const [ring, glass] = [oval(4, -142, 62), oval(4, -142, 52)];
  const pillar = (x: number, y: number, w: number) =>
    form(
      box(x, y, w, -y - 4, 7),
      cloth,
      5,
      Array.from({ length: 6 }, (_, i) => line(`M${x + (i + 0.6) * (w / 6)} ${y}V-4`, deep(cloth, 0.9), 2.4, 0.5)).join(
        '',
      ),
    ) +
    [0.3, 0.68].map((k) => knob(x + w / 2, y * (1 - k), 3.6, metal)).join('') +
    form(box(x - 2, -8, w + 4, 8, 3), metal, 3);
  return (
    eye.ground(128, 34, 0.36) +
    onWall(ring, 7, 8) +
    form(ring, metal, 6) +
    mirrorGlass(glass, [-48, -194, 104, 104]) +
    line(oval(4, -142, 57), '#FFF6DC', 2, 0.9) +
    pillar(-66, -62, 42) +
    pillar(26, -88, 40) +
    form(box(-70, -69, 98, 11, 4), trim, 4, line('M-60 -62q12 -5 20 1t26 -3', '#A8C4B8', 1.8, 0.6)) +
    form(box(22, -95, 48, 10, 4), trim, 4) +
    form(
      curve([
        [-60, -70, true],
        [-62, -80],
        [-54, -90],
        [-46, -80],
        [-48, -70, true],
      ]),
      LEAF,
      3,
    ) +
    [-40, -20, 0, 20, 40]
      .map((turn) => at(-54, -88, form('M0 0L-3.4 -15Q0 -20 3.4 -15Z', metal, 2), 1, turn))
      .join('') +
    stand('lipstick', -32, -69, 26) +
    stand('crown', -4, -68, 27) +
    line('M46 -94V-122', metal, 4) +
    form('M30 -118Q32 -138 46 -138T62 -118Z', '#FFF3D0', 4) +
    glow(46, -116, 30, '#FFE9A8', 0.7)
  );
};

/** A pyramid whose treasures have heels. */
export const shoeCase: Furniture = ({ metal, trim, cloth }, eye) => {
  const tier = (w: number, y: number, h: number, colour: string) =>
    eye.block(-w / 2, y, w, h, 15, colour, {
      radius: 4,
      lid: trim,
      inside: Array.from({ length: Math.round(w / 9) }, (_, i) =>
        line(`M${-w / 2 + 5 + i * 9} ${y + 8}v${h}`, deep(colour, 0.8), 2.4, 0.5),
      ).join(''),
    }) + form(box(-w / 2 - 2, y, w + 4, 6, 3), metal, 2);
  const shoe = (x: number, y: number, tone: string, size = 31) =>
    soft(oval(x + 2, y, size * 0.42, 3), '#3F5A5A', 0.4, 1.6) + heel(x, y, size, tone);
  return (
    eye.ground(144, 42, 0.36) +
    glow(0, -104, 34, '#FFF3BE', 0.9) +
    tier(48, -84, 30, '#F6D27E') +
    shoe(0, -85, '#F7937F', 34) +
    tier(98, -58, 30, '#3FB592') +
    shoe(-32, -59, '#F0C04C') +
    shoe(32, -59, '#FFD9C4') +
    tier(146, -32, 28, cloth) +
    shoe(-54, -33, '#F6A9B8') +
    shoe(54, -33, '#8EA2E8') +
    form('M-22 -4A22 20 0 0 1 22 -4Z', trim, 3, rays(0, -2, 24, 7, metal, 2.2)) +
    form(box(-76, -6, 152, 7, 3), metal, 3)
  );
};

/** On this tree grow handbags. */
export const bagCase: Furniture = ({ metal, trim, cloth }, eye) => {
  const branch = (d: string) => line(d, deep(metal, 0.7), 6.6) + line(d, metal, 4.4) + line(d, '#FFF3CC', 1.4, 0.8);
  const bag = (name: string, x: number, y: number, tone: string, size = 35) =>
    line(`M${x} ${y - 4}v8`, metal, 2) + stand(name, x, y + size, size, 0, { tone });
  return (
    eye.ground(72, 32, 0.36) +
    form('M-32 -12H32L36 0H-36Z', BLACK, 4) +
    form(box(-26, -22, 52, 11, 4), trim, 3) +
    [-66, -40, -14, 14, 40, 66]
      .map((turn, i) => leaf(0, -198, 33 - Math.abs(turn) * 0.06, turn, i % 2 ? LEAF : cloth, 0.36))
      .join('') +
    branch('M0 -20V-200') +
    branch(
      'M0 -158Q-24 -160 -22 -182M0 -158Q24 -160 22 -182M0 -108Q-26 -110 -22 -130M0 -96Q26 -98 22 -118M0 -56Q-28 -56 -22 -76',
    ) +
    form(oval(0, -200, 7), metal, 3) +
    bag('handbag', -22, -180, '#F6A9A0') +
    bag('clutch-bag', 22, -176, '#F0C04C') +
    bag('purse', 22, -116, '#2BA583') +
    bag('handbag', -22, -126, '#FFE0B8') +
    bag('clutch-bag', -20, -68, '#8FD8C0') +
    bag('handbag', 20, -62, '#F0C04C', 36)
  );
};

/** White callas and two feathers, sent after the première. */
export const flowers: Furniture = ({ metal, cloth, leaf: green }, eye) => {
  const vase = curve([
    [-15, -56, true],
    [15, -56, true],
    [12, -42],
    [19, -20],
    [11, -2, true],
    [-11, -2, true],
    [-19, -20],
    [-12, -42],
  ]);
  const feather = (x: number, turn: number) =>
    at(
      x,
      -54,
      line('M0 0V-60', LEAF, 2.6) +
        form(
          curve([
            [0, -74],
            [11, -60],
            [7, -40],
            [0, -34],
            [-7, -40],
            [-11, -60],
          ]),
          LEAF,
          3,
        ) +
        fill(oval(0, -57, 6.5, 8.5), metal) +
        fill(oval(0, -56, 4, 5.5), '#2C6F8E'),
      1,
      turn,
    );
  const calla = (x: number, turn: number, long: number) =>
    at(
      x,
      -52,
      line(`M0 0V${-long}`, green, 4) +
        at(
          0,
          -long,
          form(
            curve([
              [0, 6, true],
              [-12, -10],
              [-10, -24],
              [4, -34, true],
              [13, -20],
              [10, -6],
            ]),
            '#FFFDF4',
            4,
          ) +
            line('M1 -6L2 -20', '#FFC53D', 3.6) +
            line('M-9 -20Q0 -8 11 -16', '#D9DCC4', 1.8, 0.9),
        ),
      1,
      turn,
    );
  return (
    eye.ground(38, 24, 0.4) +
    feather(-4, -42) +
    feather(4, 42) +
    [-66, 66, -24, 26].map((turn, i) => leaf(0, -50, 42 - (i % 2) * 4, turn, green, 0.4)).join('') +
    calla(0, 0, 36) +
    calla(-5, -24, 26) +
    calla(5, 25, 24) +
    calla(1, -4, 10) +
    form(
      vase,
      cloth,
      6,
      [-8, 0, 8].map((x) => line(`M${x} -54Q${x * 1.5} -24 ${x * 0.6} -2`, '#7FD8BC', 1.8, 0.6)).join(''),
    ) +
    form(box(-18, -60, 36, 7, 3), metal, 2) +
    form(box(-14, -5, 28, 6, 2), metal, 2) +
    plumCard(18, -22, 0.86)
  );
};

/** To lie on, and to be looked at. */
export const sofa: Furniture = ({ metal, cloth, trim }, eye) => {
  const back = curve([
    [-78, -22, true],
    [-88, -62],
    [-86, -94],
    [-70, -108],
    [-52, -98],
    [-44, -78],
    [-14, -66],
    [26, -58],
    [56, -46, true],
    [56, -22, true],
  ]);
  const seat = curve([
    [-74, -48],
    [-30, -52],
    [40, -48],
    [80, -47],
    [87, -36],
    [80, -20, true],
    [-76, -20, true],
    [-80, -36],
  ]);
  return (
    eye.ground(154, 46, 0.38) +
    pair((side) =>
      form(
        curve([
          [side * 58 - 6, -20, true],
          [side * 58 + 6, -20, true],
          [side * 64 + 5, -8],
          [side * 68 + 4, 0, true],
          [side * 68 - 4, 0, true],
          [side * 60, -8],
        ]),
        metal,
        3,
      ),
    ) +
    eye.far(
      20,
      form(
        back,
        cloth,
        9,
        [-66, -48, -28, -6, 18, 40]
          .map((x) => line(`M${x} -22Q${x - 2} -60 ${x - 6} -104`, deep(cloth, 1), 3, 0.4))
          .join(''),
      ) + line('M-86 -94Q-80 -110 -68 -108Q-54 -102 -46 -80Q-20 -66 26 -58L54 -48', metal, 4),
    ) +
    form(seat, pale(cloth, 0.14), 8, line('M-72 -30H84', deep(cloth, 0.8), 2, 0.5)) +
    blur(line('M-50 -45H56', '#C8FFE8', 4), 1.6, 0.7) +
    form(box(-80, -23, 164, 8, 4), metal, 3) +
    form(box(52, -64, 38, 19, 9.5), trim, 5, line('M60 -66V-44M82 -66V-44', metal, 3)) +
    at(-44, -62, form(box(-17, -17, 34, 34, 9), '#F0C04C', 6, rays(0, 14, 34, 7, '#FFF3CC', 2)), 1, 10)
  );
};

/** A fountain of ostrich feathers that shine. */
export const ornament: Furniture = ({ metal, cloth }, eye) => {
  const plume = (reach: number, top: number, colour: string) => {
    const spine: Joint[] = [
      [0, 0, 3],
      [reach * 0.26, -top * 0.72, 8],
      [reach * 0.62, -top, 12],
      [reach * 0.94, -top * 0.78, 12],
      [reach, -top * 0.4, 6],
    ];
    const barbs = [0.28, 0.42, 0.56, 0.7, 0.84].map((k) => {
      const [[x, y]] = sample(spine, 2, k, k);
      return line(
        `M${num(x)} ${num(y)}l${num(Math.sign(reach) * 7)} 9M${num(x)} ${num(y)}l${num(Math.sign(reach) * 9)} -4`,
        deep(colour, 0.5),
        1.3,
        0.35,
      );
    });
    return form(
      limb(spine),
      colour,
      5,
      barbs.join('') +
        line(
          curve(
            spine.map(([x, y]): Point => [x, y]),
            false,
          ),
          '#E2B45A',
          1.8,
          0.7,
        ),
    );
  };
  const upright = form(
    curve([
      [0, 2],
      [-11, -34],
      [-10, -58],
      [0, -71],
      [10, -58],
      [11, -34],
    ]),
    '#FFFCF2',
    5,
    line('M0 0V-64', '#E2B45A', 1.6, 0.5) +
      [18, 30, 42, 54].map((y) => line(`M0 ${-y}l-9 -9M0 ${-y}l9 -9`, '#D9B9A0', 1.4, 0.4)).join(''),
  );
  const feathers: [reach: number, top: number, colour: string][] = [
    [-20, 62, '#D9EFE2'],
    [20, 63, '#D9EFE2'],
    [-46, 44, '#F3E3CC'],
    [46, 45, '#F3E3CC'],
    [-34, 56, '#FFF3E0'],
    [34, 56, '#FFF3E0'],
  ];
  return (
    eye.ground(52, 28, 0.36) +
    glow(0, -118, 64, '#FFEDB4', 0.85) +
    form('M-24 -8Q0 -20 24 -8L26 0H-26Z', cloth, 4) +
    line('M0 -12V-86', deep(metal, 0.7), 8) +
    line('M0 -12V-86', metal, 5.4) +
    [-34, -60].map((y) => form(oval(0, y, 6, 4), metal, 2)).join('') +
    at(0, -86, feathers.map(([reach, top, colour]) => plume(reach, top, colour)).join('') + upright) +
    form('M-14 -92Q0 -84 14 -92L8 -74H-8Z', metal, 3)
  );
};

/** Gold in a hoop, marble on top. */
export const table: Furniture = ({ metal, trim }, eye) => {
  const top = oval(0, -63, 40, 11);
  const hoop = (rx: number) =>
    line(oval(0, -31, rx, 27), deep(metal, 0.7), 7) +
    line(oval(0, -31, rx, 27), metal, 4.6) +
    line(oval(0, -31, rx, 27), '#FFF3CC', 1.4, 0.8);
  return (
    eye.ground(60, 30, 0.36) +
    form(oval(0, -4, 27, 6), BLACK, 3) +
    hoop(27) +
    hoop(11) +
    at(0, 6, form(top, BLACK, 4)) +
    form(top, trim, 3, line('M-30 -66q14 -2 20 3t24 -1M6 -70q8 4 20 3', '#9CBCB0', 1.8, 0.7)) +
    line(top, metal, 2.2)
  );
};

/** Scent and powder. */
export const cosmetics: Furniture = ({ metal, cloth, trim, pop2 }) => {
  const fan = [-56, -28, 0, 28, 56]
    .map((turn) => at(-14, -27, form('M0 0L-4.6 -15Q0 -22 4.6 -15Z', metal, 2), 1, turn))
    .join('');
  return (
    soft(oval(2, -3, 33, 6), '#62313F', 0.35, 3) +
    form(oval(0, -5, 33, 7), trim, 3) +
    line(oval(0, -5, 30, 5.4), metal, 1.8) +
    fan +
    form(
      curve([
        [-19, -26, true],
        [-9, -26, true],
        [0, -14],
        [-4, -5, true],
        [-24, -5, true],
        [-28, -14],
      ]),
      cloth,
      4,
    ) +
    fill('M-22 -16Q-14 -11 -6 -16L-8 -8H-20Z', '#8FE8CC', 0.6) +
    glint(-20, -18, 0.24) +
    form(oval(15, -22, 13), metal, 3) +
    mirrorGlass(oval(15, -22, 9.6), [5, -32, 20, 20]) +
    form(oval(15, -6, 14, 5), metal, 2) +
    form(oval(15, -9, 9, 5.4), pale(pop2, 0.4), 3) +
    form(oval(15, -13, 2.6), metal, 1)
  );
};

/** A sun that looks back. */
export const mirror: Furniture = ({ metal, cloth, trim }) => {
  const beams = Array.from({ length: 24 }, (_, i) => {
    const turn = i * 15;
    const long = 33 + 30 * Math.abs(Math.cos((turn * Math.PI) / 180)) ** 4 - (i % 2) * 6;
    return at(0, -64, form(`M-4.4 -20L0 ${num(-long)}L4.4 -20Z`, i % 2 ? cloth : metal, 2), 1, turn);
  }).join('');
  const glass = oval(0, -64, 19);
  return (
    onWall(oval(0, -64, 28, 52), 6, 8, 0.2) +
    beams +
    form(oval(0, -64, 25), metal, 4) +
    mirrorGlass(glass, [-19, -83, 38, 38]) +
    line(glass, trim, 2.4) +
    form('M-6 -128L0 -136L6 -128L0 -120Z', LEAF, 2) +
    form('M-6 0L0 -8L6 0L0 8Z', LEAF, 2)
  );
};

/** A tulip with room for one. */
export const chair: Furniture = ({ metal, cloth, trim }, eye) => {
  const petal = (x: number, turn: number, colour: string, long: number) =>
    at(
      x,
      -50,
      form(
        curve([
          [-15, 2, true],
          [-23, -long * 0.5],
          [-12, -long * 0.86],
          [0, -long, true],
          [12, -long * 0.86],
          [23, -long * 0.5],
          [15, 2, true],
        ]),
        colour,
        7,
        line(`M0 0V${-long * 0.8}`, deep(colour, 0.9), 2.4, 0.5),
      ),
      1,
      turn,
    );
  return (
    eye.ground(68, 34, 0.36) +
    form(
      curve([
        [-6, -34, true],
        [6, -34, true],
        [8, -12],
        [25, -2, true],
        [-25, -2, true],
        [-8, -12],
      ]),
      metal,
      4,
    ) +
    eye.far(
      14,
      petal(0, 0, cloth, 65) + petal(-14, -17, pale(cloth, 0.12), 59) + petal(14, 17, pale(cloth, 0.06), 59),
    ) +
    form(oval(0, -50, 35, 12), pale(cloth, 0.34), 6) +
    form(
      curve([
        [-40, -62],
        [-33, -54],
        [0, -45],
        [33, -54],
        [40, -62],
        [35, -40],
        [16, -29],
        [-16, -29],
        [-35, -40],
      ]),
      cloth,
      7,
    ) +
    line('M-39 -60Q-31 -52 0 -44Q31 -52 39 -60', metal, 3) +
    at(0, -64, form(box(-14, -11, 28, 22, 8), trim, 4))
  );
};

/** Clipped every Monday. */
export const pot: Furniture = ({ metal, trim, leaf: green }, eye) => {
  const ball = (y: number, r: number) =>
    form(oval(0, y, r), green, 8) +
    Array.from({ length: Math.round(r * 0.9) }, (_, i) => {
      const [angle, far] = [i * 2.4, r * 0.9 * Math.sqrt((i + 0.5) / (r * 0.9))];
      return leaf(
        Math.cos(angle) * far,
        y + Math.sin(angle) * far + 3,
        9,
        (angle * 57) % 360,
        i % 3 ? pale(green, 0.22) : deep(green, 0.2),
        0.5,
      );
    }).join('');
  const bowl = poly(
    [
      [-24, -36],
      [24, -36],
      [18, 0],
      [-18, 0],
    ],
    3,
  );
  const checks = [0, 1, 2]
    .map((row) =>
      [0, 1, 2, 3, 4, 5]
        .map((i) => ((i + row) % 2 ? fill(`M${-24 + i * 8} ${-34 + row * 12}h8v12h-8Z`, BLACK) : ''))
        .join(''),
    )
    .join('');
  return (
    eye.ground(44, 26, 0.4) +
    line('M0 -34V-90', '#9A6A44', 6) +
    ball(-64, 25) +
    ball(-106, 17) +
    [
      [-12, -72],
      [10, -54],
      [14, -76],
      [-6, -50],
      [-6, -110],
      [7, -101],
    ]
      .map(([x, y]) => fill(oval(x, y, 3.6), '#FFF6E0') + fill(oval(x, y, 1.4), '#F0C04C'))
      .join('') +
    form(bowl, trim, 5, checks) +
    form(box(-27, -40, 54, 8, 3), metal, 3) +
    form(box(-20, -4, 40, 5, 2), metal, 2)
  );
};

/** A show case like a peacock: the treasures sit in the eyes of its tail. */
export const displayCase: Furniture = ({ metal, cloth, trim }, eye) => {
  const middle = -116;
  const feather = (turn: number, long: number, tone: string) =>
    at(
      0,
      middle + 12,
      form(
        `M0 0C-15 ${-long * 0.5} -20 ${-long * 0.76} -17 ${-long * 0.86}C-12 ${-long * 1.06} 12 ${-long * 1.06} 17 ${-long * 0.86}C20 ${-long * 0.76} 15 ${-long * 0.5} 0 0Z`,
        tone,
        5,
        line(`M0 -10V${-long * 0.66}`, metal, 2.4),
      ) +
        form(oval(0, -long * 0.83, 13), metal, 3) +
        fill(oval(0, -long * 0.83, 9.6), lin(['#E8FFF6', '#86D9C6'])) +
        glow(0, -long * 0.83, 12, '#FFF6C8', 0.7),
      1,
      turn,
    );
  const plumes: [turn: number, long: number, treasure: string][] = [
    [-49, 68, 'glowing-star'],
    [49, 68, 'glowing-star'],
    [-26, 114, 'ring'],
    [26, 114, 'ring'],
    [-13, 138, 'gem-stone'],
    [13, 138, 'gem-stone'],
    [0, 142, 'crown'],
  ];
  const tail = plumes.map(([turn, long], i) => feather(turn, long, i % 4 > 1 ? '#2FA58A' : cloth));
  const treasures = plumes.map(([turn, long, name]) => {
    const angle = ((turn - 90) * Math.PI) / 180;
    return at(Math.cos(angle) * long * 0.83, middle + 12 + Math.sin(angle) * long * 0.83, stand(name, 0, 8, 17));
  });
  const body = curve([
    [0, -176],
    [9, -172],
    [11, -160],
    [8, -146],
    [16, -124],
    [24, -96],
    [18, -74],
    [0, -66],
    [-18, -74],
    [-24, -96],
    [-16, -124],
    [-8, -146],
    [-11, -160],
    [-9, -172],
  ]);
  const glass = oval(0, -98, 15, 20);
  const peacock =
    tail.join('') +
    treasures.join('') +
    form(body, '#17705C', 7) +
    fill(glass, lin(['#FFF9DC', '#BFEBDD'])) +
    stand('trophy', 0, -80, 28) +
    line(glass, metal, 2.6) +
    pair((side) => fill(oval(side * 4, -163, 1.9, 2.4), '#2B1430')) +
    fill('M-3 -158H3L0 -150Z', metal) +
    [-9, 0, 9].map((x) => line(`M0 -174L${x} -188`, metal, 1.8) + fill(oval(x, -190, 3), '#FFD45E')).join('');
  return (
    eye.ground(84, 32, 0.36) +
    form(
      box(-36, -100, 72, 94, 8),
      trim,
      5,
      [-1, 1].map((m) => line(`M${m * 34} -94Q${m * 4} -53 ${m * 34} -10`, metal, 2.6)).join('') +
        rays(0, -8, 26, 5, metal, 2.6),
    ) +
    // so narrow that its tail leaves the neighbours room
    at(0, -49, peacock, 0.79) +
    form(box(-41, -104, 82, 8, 4), metal, 3) +
    form(box(-41, -9, 82, 9, 4), metal, 3) +
    knob(0, -53, 4, metal)
  );
};
