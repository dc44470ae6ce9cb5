/** The walk-in wardrobe as the foyer of a picture palace: walnut, neon and coral plush, and everything is a show. */

import {
  arch,
  at,
  bloom,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  knob,
  leaf,
  lin,
  line,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  soft,
  stand,
  star,
} from '../../kit';
import { form } from '../../room/form';
import { bulb, bulbs, type Furniture, feet, gown, heel, mirrorGlass, neon, plumCard } from './motifs';

export const [PINK, AQUA, NIGHT] = ['#FF7F9A', '#6FD8F2', '#3D4392'];

/** A merry-go-round for gowns. */
export const wardrobe: Furniture = ({ wood, metal, cloth, trim, pop2 }, eye) => {
  const roof = curve([
    [0, -286, true],
    [26, -262],
    [98, -226, true],
    [98, -216],
    [0, -200],
    [-98, -216],
    [-98, -226, true],
    [-26, -262],
  ]);
  const rays = [-1, -0.6, -0.2, 0.2, 0.6].map((k) =>
    fill(`M0 -290L${k * 104} -216Q${(k + 0.1) * 104} -198 ${(k + 0.2) * 104} -206Z`, trim),
  );
  const valance = `M98 -226Q0 -196 -98 -226L-98 -210${'q14 20 28 7q14 18 28 3q14 16 28 0q14 16 28 0q14 13 28 -3q14 11 28 -7'.replace(/q14 20 28 7/, 'q14 21 28 5')}L98 -226Z`;
  const dress = (x: number, y: number, colour: string, long: number, scale = 1) => at(x, y, gown(colour, long), scale);
  const pole = (x: number, top: number, foot: number) =>
    line(`M${x} ${top}V${foot}`, deep(metal, 0.7), 7) +
    line(`M${x} ${top}V${foot}`, metal, 4.6) +
    line(`M${x} ${top}V${foot}`, '#FFF7DC', 4, 0.8, 'stroke-dasharray="1 10"');
  return (
    eye.ground(188, 50, 0.36) +
    form('M-94 -28V-10Q0 18 94 -10V-28Z', wood, 6) +
    bulbs(
      [
        [-88, -12],
        [0, 1],
        [88, -12],
      ],
      13,
      3.2,
    ) +
    form(oval(0, -28, 94, 17), cloth, 4) +
    fill(oval(0, -29, 82, 13), pale(cloth, 0.45)) +
    pole(-52, -214, -38) +
    pole(52, -214, -38) +
    form(
      box(-13, -214, 26, 184, 5),
      trim,
      5,
      [0, 1, 2, 3, 4, 5, 6].map((i) => line(`M-16 ${-40 - i * 26}L16 ${-58 - i * 26}`, cloth, 7)).join(''),
    ) +
    [-66, -30, 30, 66]
      .map((x, i) => dress(x, -212, ['#8EA2E8', '#FFD08A', '#F6A9B8', '#57C9B0'][i], 138, 0.86))
      .join('') +
    heel(-36, -22, 24, '#F0B84C') +
    heel(34, -22, 24, '#FF8A78') +
    pole(-88, -218, -26) +
    pole(88, -218, -26) +
    dress(-56, -206, '#FF7F70', 142) +
    dress(56, -206, '#FFF3E0', 144) +
    dress(0, -202, pop2, 150) +
    form(roof, cloth, 8, rays.join('')) +
    form(valance, metal, 4) +
    bulbs(
      [
        [-92, -214],
        [0, -195],
        [92, -214],
      ],
      13,
      3.4,
    ) +
    form(star(0, -286, 16), metal, 4)
  );
};

/** A heart that shows whom it beats for. */
export const dressingTable: Furniture = ({ wood, metal, cloth, trim }, eye) => {
  const [frame, glass] = [heart(0, -130, 66), heart(0, -131, 53)];
  const desk = curve([
    [-68, -64, true],
    [68, -64, true],
    [70, -48],
    [64, -14, true],
    [30, -14, true],
    [24, -38],
    [0, -46],
    [-24, -38],
    [-30, -14, true],
    [-64, -14, true],
    [-70, -48],
  ]);
  return (
    eye.ground(128, 34, 0.36) +
    onWall(frame, 7, 8) +
    feet(50, metal, 16) +
    form(frame, wood, 7) +
    mirrorGlass(glass, [-53, -184, 106, 108]) +
    neon(heart(0, -130, 59), PINK, 4.4) +
    stand('crown', 0, -174, 44) +
    form('M-24 -64Q-24 -42 0 -42T24 -64Z', deep(wood, 0.7), 3) +
    form(desk, wood, 7) +
    pair((side) => form(box(side * 47 - 14, -50, 28, 28, 6), pale(cloth, 0.1), 4) + knob(side * 47, -36, 3.8, metal)) +
    form(box(-72, -70, 144, 11, 5), trim, 4) +
    stand('lipstick', -48, -69, 30) +
    stand('lotion-bottle', 50, -69, 32, 0, { tone: '#8FB5F0' }) +
    bulbs(
      [
        [-60, -59],
        [60, -59],
      ],
      9,
      2.4,
    )
  );
};

/** Every shoe takes a turn at the top. */
export const shoeCase: Furniture = ({ wood, metal, trim, cloth }, eye) => {
  const [x, y, r] = [0, -74, 41];
  const tones = ['#FF8A78', '#F0B84C', '#57C9B0', '#F6A9B8', '#8EA2E8', '#FFF0C8', '#D98AE0', '#9FD0F2'];
  const spots = tones.map((_, i): Point => {
    const angle = ((i * 45 + 22) * Math.PI) / 180;
    return [x + Math.cos(angle) * r * 1.18, y + Math.sin(angle) * r];
  });
  const spokes = spots.map(([px, py]) => `M${x} ${y}L${num(px)} ${num(py)}`).join('');
  return (
    eye.ground(140, 42, 0.36) +
    eye.block(-70, -24, 140, 20, 22, wood, { radius: 7, lid: cloth }) +
    glow(x, y, 74, '#FFD9C0', 0.5) +
    line('M-34 -26L0 -74L34 -26', deep(wood, 0.7), 9) +
    line('M-34 -26L0 -74L34 -26', wood, 6) +
    line(spokes, trim, 3) +
    neon(oval(x, y, r * 1.18, r), PINK, 3.4) +
    neon(oval(x, y, r * 0.62, r * 0.52), AQUA, 2.4) +
    form(star(x, y, 13), metal, 4) +
    bulbs(
      [
        [-62, -13],
        [62, -13],
      ],
      12,
      3,
    ) +
    spots
      .map(
        ([px, py], i) =>
          line(`M${num(px)} ${num(py)}v8`, metal, 2) +
          form(`M${num(px - 14)} ${num(py + 9)}h28q-2 11 -14 11t-14 -11Z`, trim, 3) +
          heel(px, py + 11, 25, tones[i]),
      )
      .join('') +
    form(box(-72, -6, 144, 7, 3), metal, 2)
  );
};

/** Put a coin in, take a handbag out. */
export const bagCase: Furniture = ({ metal, trim, pop2 }, eye) => {
  const [body, glass] = [box(-41, -222, 82, 216, [18, 18, 7, 7]), box(-34, -186, 52, 126, 6)];
  const bags: [string, string][] = [
    ['handbag', '#8EA2E8'],
    ['clutch-bag', '#F0B84C'],
    ['purse', '#57C9B0'],
    ['purse', '#FFE0B8'],
    ['handbag', '#FF8A78'],
    ['clutch-bag', '#F6A9B8'],
  ];
  return (
    eye.ground(80, 32, 0.36) +
    onWall(body, 6, 7) +
    feet(26, metal, 10) +
    form(body, '#8796EE', 7) +
    form(box(-34, -215, 68, 23, 8), '#FFF6DC', 3) +
    [-20, 0, 20].map((x) => fill(star(x, -203, 8), x ? pop2 : '#E2504F')).join('') +
    fill(glass, lin(['#FFFDF0', '#DDE5FF', '#A8B4EE'])) +
    clip(
      glass,
      bags
        .map(([name, tone], i) => stand(name, i % 2 ? 5 : -20, -147 + Math.floor(i / 2) * 42, 27, 0, { tone }))
        .join('') +
        [-146, -104, -62].map((y) => fill(`M-34 ${y}h52v4h-52Z`, pop2) + line(`M-34 ${y + 1}h52`, AQUA, 1.5)).join('') +
        fill('M-34 -186h16L-34 -100Z', '#FFFFFF', 0.5),
    ) +
    line(glass, metal, 3) +
    [0, 1, 2, 3].map((i) => form(oval(29, -176 + i * 16, 5), ['#FFE08A', AQUA, '#FFFFFF', '#8FE0B8'][i], 2)).join('') +
    form(box(24, -108, 10, 26, 3), metal, 2) +
    line('M29 -102V-90', '#6A3C54', 2) +
    form(box(-31, -50, 62, 32, 7), NIGHT, 4) +
    stand('handbag', -4, -20, 27, -8, { tone: '#FFD08A' }) +
    form(box(-31, -50, 62, 10, 4), trim, 3) +
    bulbs(
      [
        [-37, -60],
        [-37, -200],
      ],
      9,
      2.2,
    )
  );
};

/** A sweets machine, filled with jewels. */
export const displayCase: Furniture = ({ metal, cloth, trim, wood }, eye) => {
  const foot = curve([
    [-17, -112, true],
    [17, -112, true],
    [19, -70],
    [29, -22],
    [42, -4, true],
    [-42, -4, true],
    [-29, -22],
    [-19, -70],
  ]);
  const globe = oval(0, -172, 43);
  const balls = [
    [-27, -147],
    [-11, -140],
    [7, -139],
    [24, -146],
    [-19, -158],
    [18, -158],
    [0, -152],
  ];
  return (
    eye.ground(84, 34, 0.36) +
    onWall(globe, 7, 8) +
    form(foot, cloth, 7, line('M-8 -106Q-10 -50 -22 -10', '#FFD9CF', 4, 0.7)) +
    form(box(-44, -9, 88, 9, 4), metal, 3) +
    fill(globe, lin(['#FFFFFF', '#E2EEFF', '#B9CBF5'])) +
    clip(
      globe,
      glow(0, -186, 38, '#FFF3BE', 0.9) +
        balls
          .map(
            ([x, y], i) =>
              form(oval(x, y, 9), ['#FF8A78', '#FFD45E', '#8EE0C8', '#C9A4F0', '#FFF3E0', '#8EB8F5', '#FFA9C0'][i], 4) +
              fill(oval(x - 3, y - 3, 2.4), '#FFFFFF', 0.9),
          )
          .join('') +
        stand('gem-stone', -21, -158, 27, -14) +
        stand('ring', 21, -159, 26, 12) +
        stand('crown', 0, -165, 40),
    ) +
    line(globe, '#FFFFFF', 3.4, 0.95) +
    line('M-33 -186Q-29 -203 -14 -208', '#FFFFFF', 5, 0.85) +
    form(box(-26, -131, 52, 13, 6), metal, 4) +
    form('M-25 -208Q0 -238 25 -208Q0 -200 -25 -208Z', cloth, 5) +
    form(star(0, -230, 13), metal, 4) +
    form(box(-14, -96, 28, 32, 6), trim, 4) +
    form(oval(0, -82, 8), metal, 3) +
    line('M-4 -86L4 -78', deep(wood, 0.5), 2.6) +
    form(arch(-11, -48, 22, 20, 10), NIGHT, 3) +
    stand('gem-stone', 0, -28, 15)
  );
};

/** A conjuror's hat: out come flowers. */
export const flowers: Furniture = ({ cloth, leaf: green, metal }, eye) => {
  const hat = curve([
    [-24, -46, true],
    [24, -46, true],
    [19, -24],
    [24, -2, true],
    [-24, -2, true],
    [-19, -24],
  ]);
  const heads: [number, number, number, string][] = [
    [-24, -74, 13, '#8EA2E8'],
    [25, -76, 13, '#FFD08A'],
    [-12, -98, 13, '#FFF7EC'],
    [15, -99, 13, '#FF9CB0'],
    [0, -76, 16, '#FF7566'],
  ];
  return (
    eye.ground(42, 24, 0.4) +
    [-64, -34, 36, 66].map((turn) => leaf(0, -52, 40, turn, green, 0.36)).join('') +
    line('M0 -60L-3 -112M0 -60L34 -100', metal, 2.4) +
    heads.map(([x, y, r, colour]) => bloom(x, y, r, colour)).join('') +
    form(star(-2, -117, 9), '#FFCF52', 3) +
    form(star(36, -101, 7), '#FFCF52', 3) +
    form(hat, NIGHT, 6, line('M-15 -40Q-12 -24 -17 -6', '#9AA4F0', 4, 0.7)) +
    form('M-23 -38Q0 -30 23 -38L20 -27Q0 -19 -20 -27Z', cloth, 3) +
    form('M-37 -52Q-38 -44 0 -41Q38 -44 37 -52Q24 -47 0 -47T-37 -52Z', pale(NIGHT, 0.2), 4) +
    plumCard(21, -15, 0.86)
  );
};

/** A kiss to sit on. */
export const sofa: Furniture = ({ metal, cloth }, eye) => {
  const upper = curve([
    [-86, -52],
    [-56, -82],
    [-22, -104],
    [0, -92],
    [22, -104],
    [56, -82],
    [86, -52],
    [54, -30],
    [0, -28],
    [-54, -30],
  ]);
  const lower = curve([
    [-88, -55],
    [-52, -56],
    [-20, -49],
    [0, -52],
    [20, -49],
    [52, -56],
    [88, -55],
    [70, -26],
    [34, -9],
    [0, -6],
    [-34, -9],
    [-70, -26],
  ]);
  return (
    eye.ground(150, 46, 0.38) +
    feet(44, metal, 16) +
    eye.far(
      24,
      form(
        upper,
        cloth,
        12,
        line('M0 -92Q2 -70 0 -50', deep(cloth, 1), 3, 0.5) +
          blur(line('M-56 -74Q-34 -94 -20 -95', '#FFFFFF', 6), 2, 0.7),
      ),
    ) +
    soft('M-74 -54Q0 -40 74 -54Q40 -60 0 -56T-74 -54Z', '#8E2440', 0.6, 3) +
    form(
      lower,
      pale(cloth, 0.08),
      13,
      [-44, -22, 0, 22, 44]
        .map((x) => line(`M${x} -46Q${x * 1.14} -30 ${x * 0.94} -14`, deep(cloth, 0.9), 2.6, 0.3))
        .join(''),
    ) +
    blur(line('M-50 -46Q-30 -44 -18 -40', '#FFFFFF', 7), 2, 0.8) +
    blur(line('M10 -41Q26 -46 40 -47', '#FFFFFF', 4), 1.6, 0.6)
  );
};

/** The first popcorn is ready when the doors open. */
export const ornament: Furniture = ({ metal, cloth, trim }, eye) => {
  const glass = box(-30, -112, 60, 50, 4);
  const roof = curve([
    [-36, -112, true],
    [-26, -134],
    [0, -146],
    [26, -134],
    [36, -112, true],
  ]);
  const corn = Array.from({ length: 24 }, (_, i) => {
    const [x, y] = [-25 + (i % 8) * 7.2, -66 - Math.floor(i / 8) * 8 - ((i * 5) % 4) + Math.abs((i % 8) - 3.5) * 1.6];
    return form(oval(x, y, 5.4), i % 3 ? '#FFF3CC' : '#FFDf94'.toUpperCase(), 2);
  }).join('');
  const wheel = (x: number, r: number) =>
    form(oval(x, -r, r), metal, 4) +
    fill(oval(x, -r, r * 0.66), '#FFF6DC') +
    line(`M${x - r * 0.7} ${-r}h${r * 1.4}M${x} ${-r * 1.7}v${r * 1.4}`, metal, 2.4) +
    form(oval(x, -r, r * 0.24), cloth, 2);
  return (
    eye.ground(74, 34, 0.36) +
    line('M30 -50L46 -58', metal, 5) +
    glow(0, -88, 50, '#FFE9B0', 0.7) +
    form(
      box(-33, -62, 66, 44, 5),
      cloth,
      5,
      [-24, -8, 8, 24].map((x) => fill(`M${x - 4} -64h8v50h-8Z`, trim, 0.92)).join(''),
    ) +
    fill(glass, lin(['#FFFDF0', '#FFE9C0'])) +
    clip(glass, corn + form('M-9 -112H9L12 -98H-12Z', metal, 3)) +
    fill('M-28 -110h12l-12 30Z', '#FFFFFF', 0.6) +
    line(glass, metal, 3.4) +
    form(roof, cloth, 5, [-22, 0, 22].map((x) => fill(`M${x * 0.3} -150L${x - 5} -108h11Z`, trim)).join('')) +
    form(box(-38, -116, 76, 8, 4), metal, 3) +
    form(star(0, -147, 10), metal, 3) +
    form(box(-36, -66, 72, 7, 3), metal, 3) +
    wheel(-20, 17) +
    wheel(24, 11)
  );
};

/** Three film cans, one on the other. */
export const table: Furniture = ({ metal, cloth, pop2, trim }, eye) => {
  const can = (y: number, w: number, x: number, colour: string) =>
    form(`M${x - w} ${y - 17}V${y}Q${x} ${y + 17} ${x + w} ${y}V${y - 17}Z`, colour, 5) +
    line(`M${x - w} ${y - 9}Q${x} ${y + 8} ${x + w} ${y - 9}`, '#FFFFFF', 2, 0.6) +
    form(oval(x, y - 17, w, 10), pale(colour, 0.3), 3);
  return (
    eye.ground(70, 32, 0.36) +
    can(-8, 36, 0, pop2) +
    can(-27, 34, 3, '#FFD08A') +
    can(-46, 36, -1, cloth) +
    form(oval(-1, -63, 38, 10.5), metal, 3) +
    fill(oval(-1, -63.5, 33, 8), trim)
  );
};

/** Her case from the days on the road. */
export const cosmetics: Furniture = ({ metal, cloth, pop2 }) => {
  const lid = box(-27, -45, 48, 27, 7);
  return (
    soft(oval(2, -3, 33, 6), '#62313F', 0.35, 3) +
    form(lid, cloth, 4) +
    mirrorGlass(box(-22, -41, 38, 19, 4), [-22, -41, 38, 19]) +
    stand('lipstick', -17, -13, 21) +
    line('M-4 -14L-7 -33M5 -14L9 -34', pop2, 2.8) +
    fill(oval(-7.4, -34, 3.4, 5), '#FFD9C4') +
    fill(oval(9.4, -35, 3.4, 5), '#FFB3A2') +
    form(box(-30, -20, 54, 18, 5), cloth, 4) +
    line('M-29 -14H23', '#FFF1DA', 2.4) +
    form(box(-8, -17, 10, 8, 2), metal, 2) +
    form(box(20, -20, 14, 17, 5), '#8FB5F0', 3) +
    form(oval(27, -23, 5), metal, 3)
  );
};

/** A mirror in a wave of light. */
export const mirror: Furniture = ({ trim }) => {
  const wave = (grow: number) =>
    curve(
      Array.from({ length: 96 }, (_, i): Point => {
        const angle = (i / 96) * Math.PI * 2;
        const ripple = 1 + 0.07 * Math.cos(angle * 12);
        const squared = (v: number) => Math.sign(v) * Math.abs(v) ** 0.72;
        return [squared(Math.cos(angle)) * (30 + grow) * ripple, -64 + squared(Math.sin(angle)) * (56 + grow) * ripple];
      }),
    );
  const glass = box(-20, -110, 40, 92, 17);
  return (
    glow(0, -64, 72, '#FF9CB4', 0.45, 100) +
    onWall(wave(0), 6, 8) +
    form(wave(1), '#F0566F', 7) +
    blur(line(wave(-4), '#FFFFFF', 5), 2.2, 0.8) +
    mirrorGlass(glass, [-20, -110, 40, 92]) +
    line(glass, trim, 3)
  );
};

/** A ball to disappear into, with plush all round. */
export const chair: Furniture = ({ metal, cloth, trim, pop2 }, eye) => {
  const [ball, hole] = [oval(0, -76, 41, 42), oval(-3, -74, 33, 34)];
  return (
    eye.ground(66, 34, 0.36) +
    form(
      curve([
        [-5, -40, true],
        [5, -40, true],
        [7, -14],
        [26, -2, true],
        [-26, -2, true],
        [-7, -14],
      ]),
      metal,
      4,
    ) +
    form(ball, trim, 9) +
    form(hole, deep(cloth, 0.25), 7) +
    clip(
      hole,
      [-56, -28, 0, 28, 56].map((turn) => at(-3, -52, line('M0 0V-62', deep(cloth, 1), 2.6, 0.5), 1, turn)).join('') +
        form(oval(-3, -46, 33, 15), pale(cloth, 0.2), 6) +
        at(9, -66, form(box(-12, -11, 24, 22, 6), pop2, 4) + fill(star(0, 0, 6), '#FFF3D0'), 1, 10),
    ) +
    line(hole, metal, 3) +
    line('M-34 -94Q-28 -108 -14 -113', '#FFFFFF', 4, 0.9)
  );
};

/** A cactus dressed for the party. */
export const pot: Furniture = ({ cloth, metal }, eye) => {
  const green = '#4FB894';
  const body = box(-15, -106, 30, 74, 15);
  const ribs = (x: number, top: number, foot: number) =>
    [-6, 0, 6].map((d) => line(`M${x + d} ${top}V${foot}`, deep(green, 0.9), 2, 0.5)).join('');
  const arm = (d: string) =>
    line(d, deep(green, 0.9), 18) + line(d, green, 15) + at(-2.5, -1, line(d, pale(green, 0.5), 3.4, 0.7));
  return (
    eye.ground(48, 26, 0.4) +
    arm('M-8 -58H-28V-80') +
    arm('M8 -50H28V-74') +
    form(body, green, 7, ribs(0, -98, -30)) +
    bloom(0, -107, 13, '#FF8E9E') +
    bloom(-28, -88, 9, '#FFD08A') +
    bloom(28, -83, 9, '#FF8E9E') +
    line('M-34 -74Q-10 -58 15 -82M-15 -52Q4 -38 34 -62', '#FFF1DA', 1.4) +
    [
      [-30, -71],
      [-18, -67],
      [-4, -68],
      [9, -76],
      [-10, -47],
      [4, -45],
      [18, -50],
      [31, -59],
    ]
      .map(([x, y]) => bulb(x, y, 2.4))
      .join('') +
    form(
      curve([
        [-26, -36, true],
        [26, -36, true],
        [19, 0, true],
        [-19, 0, true],
      ]),
      cloth,
      6,
    ) +
    form(star(0, -17, 9), metal, 2) +
    form(box(-29, -40, 58, 9, 4), metal, 3)
  );
};
