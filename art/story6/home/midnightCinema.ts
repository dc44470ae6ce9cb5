/** The cinema as a drive-in under a paper moon: cars for seats, sweets on the counter, neon everywhere. */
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
  knob,
  lin,
  linAt,
  line,
  num,
  oval,
  pair,
  poly,
  soft,
  stand,
  star,
} from '../../kit';
import { form } from '../../room/form';
import { strider } from './cinema';
import { bulb, type Furniture, neon } from './motifs';

const [PINK, AQUA, NIGHT] = ['#FF7F9A', '#6FD8F2', '#2F3478'];

/** The screen in a bow of neon; plush curtains have just been drawn aside. */
export const screen: Furniture = ({ wood, metal, cloth }) => {
  const [outer, picture] = [arch(-176, -212, 352, 208, 92), arch(-152, -189, 304, 172, 74)];
  const drape = (side: -1 | 1) => {
    const d = curve([
      [side * 158, -200, true],
      [side * 70, -200, true],
      [side * 96, -150],
      [side * 128, -104],
      [side * 118, -60],
      [side * 122, -14, true],
      [side * 158, -14, true],
    ]);
    const folds = [84, 100, 116, 132, 146]
      .map((x, i) =>
        line(
          `M${side * x} -196Q${side * (x + 6)} -140 ${side * (134 + i * 4)} -104Q${side * (126 + i * 5)} -60 ${side * (126 + i * 6)} -14`,
          deep(cloth, 1),
          3.6,
          0.45,
        ),
      )
      .join('');
    return form(d, cloth, 6, folds) + form(star(side * 138, -104, 11), metal, 3);
  };
  const towers = [-120, -96, -70, -48, 44, 66, 92, 118].map((x, i) => {
    const tall = [34, 52, 40, 24, 30, 56, 38, 46][i];
    return (
      fill(`M${x} -52V${-52 - tall}h22V-52Z`, '#4A4FA8') +
      [0, 1, 2].map((k) => fill(`M${x + 5 + (k % 2) * 8} ${-46 - tall + k * 9}h4v4h-4Z`, '#FFE3A0')).join('')
    );
  });
  return (
    glow(0, -104, 250, '#FF9CB4', 0.45, 170) +
    form(outer, wood, 8) +
    neon(arch(-168, -204, 336, 194, 86), PINK, 4) +
    neon(arch(-159, -196, 318, 182, 80), AQUA, 2.6) +
    fill(picture, lin(['#2A2F7C', '#6A57B8', '#F29AA8'])) +
    clip(
      picture,
      fill(oval(4, -112, 58), '#FFF3CE') +
        fill(oval(-16, -132, 8), '#F1DBAC') +
        fill(oval(28, -90, 11), '#F1DBAC') +
        glow(4, -112, 110, '#FFE9B0', 0.5) +
        [
          [-80, -150],
          [84, -158],
          [-58, -168],
          [104, -128],
          [-104, -122],
        ]
          .map(([x, y]) => fill(star(x, y, 5), '#FFF1C0'))
          .join('') +
        towers.join('') +
        fill('M-160 -52H160V0H-160Z', lin(['#3A3F92', '#262A68'])) +
        fill('M-20 -52H28L74 -10H-66Z', lin(['#FFD9C4', '#FF8A86'])) +
        pair((side) => [0, 1, 2, 3].map((i) => bulb(4 + side * (28 + i * 12), -49 + i * 11, 2 + i * 0.4)).join('')) +
        at(8, -26, strider('#232662'), 0.97) +
        drape(-1) +
        drape(1),
    ) +
    line(picture, metal, 3.4) +
    form(box(-178, -10, 356, 9, 4), metal, 3) +
    form(star(0, -209, 17), metal, 5)
  );
};

/** Mirror balls on a string of stars. */
export const spotlight: Furniture = ({ metal, cloth, pop2 }) => {
  const ball = (x: number, r: number) => {
    const d = oval(x, -24, r);
    const rows = [-0.66, -0.33, 0, 0.33, 0.66].map((k) => {
      const w = r * Math.sqrt(1 - k * k);
      return `M${num(x - w)} ${num(-24 + k * r)}Q${x} ${num(-24 + k * r + 4)} ${num(x + w)} ${num(-24 + k * r)}`;
    });
    const columns = [-0.75, -0.4, 0, 0.4, 0.75].map(
      (k) => `M${x} ${-24 - r}Q${num(x + k * r * 2)} -24 ${x} ${-24 + r}`,
    );
    const shine = [
      [-0.5, -0.3, '#FFFFFF'],
      [0.1, -0.55, '#FFE3A0'],
      [0.35, 0.1, '#FFB3C4'],
      [-0.3, 0.3, '#A8E8F8'],
      [-0.08, -0.1, '#FFFFFF'],
      [0.5, -0.2, '#FFFFFF'],
    ] as const;
    return (
      line(`M${x} -54V${-24 - r}`, metal, 2.4) +
      [-46, -18, 14, 42]
        .map((turn, i) =>
          at(
            x,
            -24,
            fill(
              'M-3 0L-16 120H16L3 0Z',
              linAt(
                [
                  [[PINK, '#FFF1C4', AQUA, '#FFE3A0'][i], 0.4],
                  [AQUA, 0],
                ],
                0,
                10,
                0,
                118,
              ),
            ),
            1,
            turn,
          ),
        )
        .join('') +
      glow(x, -24, r * 2, '#FFFFFF', 0.55) +
      form(d, '#C9CDF2', 6) +
      clip(
        d,
        line(rows.join('') + columns.join(''), '#7F86C8', 1.3, 0.8) +
          shine
            .map(([dx, dy, colour]) =>
              fill(box(x + dx * r - r * 0.13, -24 + dy * r - r * 0.11, r * 0.28, r * 0.24, 1), colour),
            )
            .join(''),
      ) +
      form(box(x - 5, -27 - r, 10, 6, 2), metal, 2)
    );
  };
  const swag = (x: number, w: number) => `M${x} -51Q${x + w / 2} -22 ${x + w} -51`;
  const string = swag(-212, 74) + swag(-138, 138) + swag(0, 138) + swag(138, 74);
  const tags = [
    [-175, -36],
    [-104, -41],
    [-69, -36],
    [-34, -41],
    [34, -41],
    [69, -36],
    [104, -41],
    [175, -36],
  ];
  return (
    line(string, metal, 2.4) +
    ball(-138, 17) +
    ball(138, 17) +
    ball(0, 22) +
    tags
      .map(
        ([x, y], i) =>
          glow(x, y + 5, 18, '#FFE3A0', 0.6) + form(star(x, y + 5, 10), ['#FFD45E', cloth, pop2][i % 3], 3),
      )
      .join('')
  );
};

/** The counter where nobody can decide. */
export const bench: Furniture = ({ wood, metal, cloth, trim }, eye) => {
  const glass = box(-98, -66, 196, 30, 7);
  const sweets = ['lollipop', 'doughnut', 'candy', 'cupcake', 'chocolate-bar', 'cookie', 'lollipop', 'shortcake'];
  return (
    eye.ground(204, 30, 0.4) +
    eye.block(-104, -40, 208, 36, 30, cloth, {
      radius: 8,
      lid: trim,
      inside: Array.from({ length: 9 }, (_, i) => fill(`M${-92 + i * 22} -42h11v40h-11Z`, trim, 0.92)).join(''),
    }) +
    fill(glass, lin(['#FFFFFF', '#FFF1D8', '#FFD9C8'])) +
    clip(
      glass,
      sweets.map((name, i) => stand(name, -84 + i * 24, -38, 23)).join('') +
        [-80, -10, 50].map((x) => fill(`M${x} -68h14l-16 34h-14Z`, '#FFFFFF', 0.45)).join(''),
    ) +
    line(glass, metal, 3) +
    neon('M-98 -37H98', PINK, 3) +
    form(box(-106, -8, 212, 8, 4), wood, 3)
  );
};

/** Three planets of sound. */
export const speaker: Furniture = ({ wood, metal, cloth, pop2 }, eye) => {
  const planet = (y: number, r: number, colour: string, light: string) =>
    form(oval(0, y, r), colour, 6) +
    neon(oval(-1, y, r * 0.68), light, 2.6) +
    fill(oval(-1, y, r * 0.56), lin([NIGHT, '#5A5FB4'])) +
    form(oval(-1, y, r * 0.25), metal, 2) +
    glint(-r * 0.5, y - r * 0.66, r / 56);
  return (
    eye.ground(44, 26, 0.42) +
    line('M0 -160V-8', deep(metal, 0.5), 7) +
    line('M0 -160V-8', metal, 4) +
    form('M-22 -3Q-18 -14 0 -15Q18 -14 22 -3Q0 4 -22 -3Z', wood, 3) +
    planet(-42, 26, pop2, PINK) +
    planet(-94, 22, cloth, AQUA) +
    planet(-137, 18, '#FFE6C0', PINK) +
    form(star(0, -160, 8), metal, 2)
  );
};

/** Every star once had her picture taken on a paper moon. This one rocks. */
export const rockingChair: Furniture = ({ metal, cloth, pop2 }, eye) => {
  const moon = curve([
    [30, -150, true],
    [-14, -138],
    [-48, -104],
    [-56, -62],
    [-40, -22],
    [0, -1],
    [36, -10],
    [62, -46, true],
    [36, -38],
    [8, -48],
    [-10, -74],
    [-6, -112],
  ]);
  return (
    eye.ground(96, 40, 0.4) +
    glow(0, -76, 92, '#FFE9A8', 0.45) +
    eye.far(5, form(moon, '#E0A23C', 6)) +
    form(
      moon,
      '#FFDD7E',
      10,
      fill(oval(-34, -84, 6), '#F5C55A', 0.6) +
        fill(oval(-12, -18, 8), '#F5C55A', 0.6) +
        fill(oval(-36, -46, 4), '#F5C55A', 0.6),
    ) +
    line('M-32 -72q5 5 11 1', '#9A5A3C', 3) +
    line('M-24 -52q6 5 11 0', '#9A5A3C', 2.6) +
    soft(oval(-31, -58, 7, 5), '#FF8A7A', 0.6, 2) +
    line('M30 -150V-116M30 -104V-88', metal, 1.8) +
    form(star(30, -110, 9), '#FFF3CE', 3) +
    form(star(30, -84, 7), '#FFF3CE', 3) +
    form(
      curve([
        [-4, -58],
        [22, -56],
        [50, -50],
        [54, -40],
        [30, -32],
        [4, -40],
        [-8, -50],
      ]),
      cloth,
      6,
    ) +
    at(2, -68, form(box(-13, -13, 26, 26, 8), pop2, 5) + fill(star(0, 0, 7), '#FFF3D0'), 1, -22)
  );
};

/** Three frames of the film, cut out for good. */
export const poster: Furniture = ({ metal }) => {
  const strip = box(-44, -140, 88, 138, 5);
  const shot = (y: number, colours: string[], dark: string) => {
    const d = box(-29, y, 58, 40, 4);
    return (
      fill(d, lin(colours)) +
      clip(
        d,
        fill(oval(2, y + 18, 14), '#FFF6D4', 0.9) +
          fill(`M-30 ${y + 34}h60v8h-60Z`, dark) +
          at(2, y + 36, strider(dark), 0.225),
      ) +
      line(d, '#FFFFFF', 1.4, 0.6)
    );
  };
  return (
    glow(0, -72, 96, '#FF9CB4', 0.45, 106) +
    at(
      0,
      0,
      form(strip, '#3A2C62', 5) +
        pair((side) =>
          Array.from({ length: 9 }, (_, i) => fill(box(side * 36.5 - 4, -134 + i * 14.8, 8, 8.5, 2), '#FFE9C0')).join(
            '',
          ),
        ) +
        shot(-135, ['#FF8A7A', '#FFD08A'], '#7A2C5C') +
        shot(-91, ['#5A6BD8', '#B9A4F0'], '#262A68') +
        shot(-47, ['#2FA58A', '#C8F0C8'], '#174E52') +
        form(oval(0, -140, 6), metal, 2),
      1,
      4,
    )
  );
};

/** An atom of a table. */
export const sideTable: Furniture = ({ wood, metal, cloth, trim, pop2 }, eye) => {
  const leg = (d: string) => line(d, deep(wood, 0.7), 7) + line(d, wood, 4.6);
  return (
    eye.ground(60, 28, 0.4) +
    leg('M8 -56L2 -12') +
    leg('M-16 -58L-27 -5') +
    leg('M16 -58L27 -5') +
    [
      [-27, -5, cloth],
      [27, -5, pop2],
      [2, -11, metal],
    ]
      .map(([x, y, colour]) => form(oval(+x, +y, 5.4), `${colour}`, 3))
      .join('') +
    form(oval(0, -32, 24, 6), metal, 2) +
    form(oval(0, -34, 24, 5), trim, 2) +
    at(0, 4, form(oval(0, -62, 34, 10), deep(cloth, 0.3), 3)) +
    form(oval(0, -63, 34, 9.5), cloth, 4) +
    line(oval(0, -63, 28, 7), '#FFE3C8', 1.8, 0.8)
  );
};

/** A jukebox of neon and plush: put in a wish, get a song. */
export const recordPlayer: Furniture = ({ wood, metal, cloth, pop2, trim }) => {
  const [outer, tube, window] = [
    arch(-43, -128, 86, 128, 40),
    arch(-35, -119, 70, 112, 33),
    arch(-21, -103, 42, 40, 20),
  ];
  return at(
    0,
    0,
    glow(0, -66, 96, '#FF8E9C', 0.45, 100) +
      form(outer, wood, 7) +
      fill(tube, lin(['#4A3A8E', '#7A3F86'])) +
      neon('M-33 -14V-84A33 34 0 0 1 33 -84V-14', '#FF7F8E', 7) +
      neon('M-24 -50V-84A24 25 0 0 1 24 -84V-50', AQUA, 4) +
      fill(window, lin(['#FFF3C8', '#FFC08A'])) +
      clip(
        window,
        [-9, 0, 9].map((x) => form(oval(x, -72, 9, 13), '#4A2A5E', 2) + fill(oval(x, -72, 3, 4.4), cloth)).join(''),
      ) +
      form(box(-26, -60, 52, 15, 4), trim, 3) +
      [-19, -9, 1, 11].map((x, i) => form(box(x, -56, 8, 7, 2), [cloth, metal, pop2, '#57C9B0'][i], 1)).join('') +
      form(
        box(-24, -41, 48, 34, 8),
        metal,
        4,
        [-16, -8, 0, 8, 16].map((x) => line(`M${x} -38V-10`, '#8A4A3C', 3.4, 0.7)).join(''),
      ) +
      form(star(0, -24, 10), cloth, 3) +
      form(box(-46, -8, 92, 9, 4), metal, 3) +
      form(oval(0, -127, 8), metal, 3),
    0.78,
  );
};

/** The largest cup in town keeps all the others cold. */
export const fridge: Furniture = ({ metal, cloth, trim, pop2 }, eye) => {
  const cup = curve([
    [-44, -122, true],
    [44, -122, true],
    [34, -2, true],
    [-34, -2, true],
  ]);
  const door = poly(
    [
      [-31, -106],
      [31, -106],
      [25, -18],
      [-25, -18],
    ],
    12,
  );
  const tube = 'M8 -140L18 -172L36 -180';
  return (
    eye.ground(74, 34, 0.42) +
    glow(0, -84, 86, '#D8F3FF', 0.3, 100) +
    line(tube, deep(cloth, 0.6), 11) +
    line(tube, '#FFF6E8', 8.4) +
    line(tube, cloth, 8.4, 1, 'stroke-dasharray="5 9" style="stroke-linecap:butt"') +
    form('M-42 -126Q-38 -158 0 -158T42 -126Z', '#DDF3FB', 6) +
    line('M-28 -136Q-22 -148 -8 -151', '#FFFFFF', 4, 0.9) +
    form(
      cup,
      cloth,
      8,
      [-36, -18, 0, 18, 36].map((x) => fill(`M${x - 4.5} -124h9L${num(x * 0.78 + 3.6)} 0h-7.2Z`, trim, 0.95)).join(''),
    ) +
    form(box(-48, -129, 96, 13, 6), trim, 4) +
    form(door, pop2, 5) +
    at(
      0,
      -3,
      clip(
        poly(
          [
            [-26, -98],
            [26, -98],
            [21, -18],
            [-21, -18],
          ],
          9,
        ),
        fill('M-40 -110h80v110h-80Z', lin(['#FFFFFF', '#D4F1F7', '#A8DDEB'])) +
          [-72, -44].map((y) => fill(`M-30 ${y}h60v3.4h-60Z`, '#8FC4DC')).join('') +
          [-15, 1, 16]
            .map((x, i) => stand(['cup-with-straw', 'bottle-with-popping-cork', 'soft-ice-cream'][i], x, -71, 23))
            .join('') +
          [-14, 1, 15].map((x, i) => stand(['cherries', 'shortcake', 'cup-with-straw'][i], x, -43, 21)).join('') +
          [-11, 8].map((x, i) => stand(['cookie', 'chocolate-bar'][i], x, -19, 19)).join('') +
          fill('M-26 -100h15L-24 -30Z', '#FFFFFF', 0.5),
      ),
    ) +
    line('M29 -72L27 -48', metal, 5) +
    form(box(-37, -6, 74, 7, 3), metal, 2)
  );
};

/** A drive-in needs cars. Seen from behind, for the film is in front. */
export const sofa: Furniture = ({ metal, cloth, trim }, eye) => {
  const boot = curve([
    [-70, -20],
    [-74, -46],
    [-70, -66, true],
    [-58, -62],
    [-44, -56],
    [0, -58],
    [44, -56],
    [58, -62],
    [70, -66, true],
    [74, -46],
    [70, -20],
    [56, -14, true],
    [-56, -14, true],
  ]);
  const lamp = (side: -1 | 1) =>
    glow(side * 60, -43, 20, '#FF4A62', 0.7) +
    form(box(side * 60 - 7, -56, 14, 25, 7), metal, 2) +
    fill(box(side * 60 - 4.6, -53, 9.2, 19, 4.6), lin(['#FF7A84', '#C91F48'])) +
    fill(box(side * 60 - 3, -51, 3, 6, 1.5), '#FFE3E0');
  const wheel = (side: -1 | 1) => form(box(side * 48 - 12, -22, 24, 22, 7), '#4A3A66', 4);
  return (
    eye.ground(142, 46, 0.42) +
    pair(wheel) +
    line('M-54 -64Q-50 -96 -34 -98H34Q50 -96 54 -64', metal, 4) +
    fill('M-50 -66Q-46 -92 -34 -95H34Q46 -92 50 -66Z', '#CFEFFF', 0.42) +
    pair((side) =>
      form(
        box(side * 25 - 22, -88, 44, 40, [15, 15, 5, 5]),
        '#FFEBD2',
        6,
        [-9, 2, 13].map((x) => line(`M${side * 25 + x - 2} -84V-50`, '#D9A98A', 2, 0.6)).join(''),
      ),
    ) +
    at(25, -72, stand('popcorn', 0, 0, 29, 8)) +
    form(boot, cloth, 9, line('M-40 -50Q0 -54 40 -50L36 -26H-36Z', deep(cloth, 0.9), 2.4, 0.45)) +
    blur(line('M-40 -53Q0 -56 30 -54', '#FFFFFF', 4), 1.5, 0.8) +
    pair(lamp) +
    form(star(0, -44, 8), metal, 2) +
    form(box(-18, -34, 36, 13, 3), trim, 2) +
    [-9, 0, 9].map((x) => fill(star(x, -27.5, 4), cloth)).join('') +
    form(box(-72, -19, 144, 10, 5), '#E8ECFB', 4) +
    pair((side) => form(oval(side * 40, -14, 6), '#F8FAFF', 2))
  );
};

/** A stool from the snack bar, with the snack. */
export const teaTable: Furniture = ({ metal, cloth, trim }, eye) =>
  eye.ground(40, 20, 0.42) +
  form('M-4 -24H4V-4H-4Z', metal, 2) +
  form(oval(0, -4, 17, 5), metal, 3) +
  form('M-28 -32Q-28 -20 0 -20T28 -32Z', cloth, 4) +
  form(oval(0, -32, 29, 8), trim, 3) +
  neon('M-28 -28Q-22 -19 0 -19T28 -28', AQUA, 2) +
  stand('hamburger', -10, -28, 27) +
  stand('cup-with-straw', 15, -28, 27);

/** Visitors from afar bring the film themselves. */
export const projector: Furniture = ({ metal, cloth, trim, pop2 }) =>
  line('M0 -166V-84', metal, 3, 1, 'stroke-dasharray="1 7"') +
  fill(
    'M-36 -34L-132 -62V14L-38 -18Z',
    linAt(
      [
        ['#FFF6D0', 0.65],
        ['#FFF6D0', 0],
      ],
      -36,
      0,
      -140,
      0,
    ),
  ) +
  glow(0, -40, 66, AQUA, 0.35) +
  form('M-25 -52Q-24 -86 0 -86T25 -52Z', '#C8F1FB', 5) +
  stand('alien', 0, -52, 27) +
  line('M-16 -66Q-12 -78 -2 -80', '#FFFFFF', 3.6, 0.9) +
  form('M-20 -26Q0 -2 20 -26Z', pop2, 4) +
  form(
    curve([
      [-54, -40],
      [-28, -54],
      [0, -57],
      [28, -54],
      [54, -40],
      [28, -26],
      [0, -22],
      [-28, -26],
    ]),
    trim,
    6,
  ) +
  line('M-46 -38Q0 -20 46 -38', cloth, 6) +
  [-34, -17, 0, 17, 34].map((x) => bulb(x, -30.5 + (x * x) / 260, 2.8)).join('') +
  form(oval(-43, -32, 8, 10), metal, 3) +
  fill(oval(-45, -32, 5, 7.6), '#FFFDE6') +
  glow(-46, -32, 24, '#FFF3BE', 0.9) +
  knob(0, -88, 4, metal);
