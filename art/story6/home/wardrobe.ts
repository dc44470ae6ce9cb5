/** The walk-in wardrobe below, in champagne, mirrors and gold: backstage, with a place for every treasure. */

import {
  arch,
  at,
  bloom,
  blur,
  bow,
  box,
  clip,
  curve,
  deep,
  fill,
  folds,
  glint,
  glow,
  knob,
  leaf,
  lin,
  line,
  mix,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  scallop,
  soft,
  stand,
  star,
} from '../../kit';
import { form } from '../../room/form';
import { bulb, bulbs, type Furniture, gown, heel, mirrorGlass, plumCard } from './motifs';

/** The evening light inside a case: bright at the top, rosy shade below. */
const inside = (d: string, colour: string, lit = '#FFF6D8') =>
  fill(d, lin([lit, pale(colour, 0.35), deep(colour, 0.45)])) + clip(d, blur(line(d, '#7A3F5E', 9), 4, 0.4));

/** A shelf's edge with the shadow under it. */
const shelf = (x: number, y: number, w: number, colour: string) =>
  fill(
    `M${x} ${y + 4}h${w}v9h${-w}Z`,
    lin([
      ['#7A3F5E', 0.35],
      ['#7A3F5E', 0],
    ]),
  ) + form(box(x, y, w, 6, 2), colour, 2);

/** Gowns in all her colours on a rail, hat boxes and folded cashmere beside them. */
export const wardrobe: Furniture = ({ wood, wood2, metal, cloth, cloth2, pop }, eye) => {
  const body = box(-98, -270, 196, 266, [40, 40, 6, 6]);
  const [left, right] = [box(-87, -258, 112, 190, [30, 5, 4, 4]), box(33, -258, 54, 190, [5, 30, 4, 4])];
  const gowns: [number, string, number][] = [
    [-70, '#FFD9A0', 118],
    [-49, '#2BA583', 126],
    [-28, '#FF8A78', 108],
    [-7, '#FFF3E0', 124],
    [11, '#F0B84C', 112],
  ];
  const drawer = (x: number, w: number) =>
    form(box(x, -61, w, 25, 6), wood2, 4) +
    form(box(x, -33, w, 25, 6), wood2, 4) +
    [-48, -20].map((y) => knob(x + w / 2, y, 4, metal)).join('');
  const hatBox = (y: number, w: number, colour: string) =>
    form(box(60 - w / 2, y - 24, w, 24, 4), colour, 4) +
    form(box(57 - w / 2, y - 29, w + 6, 9, 4), pale(colour, 0.4), 3) +
    bow(60, y - 27, 0.34, pop);
  const folded = [cloth, '#FFFBF2', '#9ED9C4'].map((colour, i) => form(box(40, -136 - i * 10, 42, 11, 5), colour, 3));
  return (
    eye.ground(196, 34, 0.34) +
    form(body, wood, 9, line('M-92 -60H92', deep(wood, 0.8), 2, 0.5)) +
    inside(left, cloth2) +
    inside(right, cloth2) +
    clip(
      left,
      line('M-90 -226H30', deep(metal, 0.5), 6) +
        line('M-90 -227H30', pale(metal, 0.5), 2.5) +
        gowns.map(([x, colour, long]) => at(x, -227, gown(colour, long))).join('') +
        heel(-66, -68, 24, '#F0B84C') +
        heel(-34, -68, 24, '#FF8A78') +
        heel(-2, -68, 24, '#2BA583'),
    ) +
    clip(
      right,
      shelf(33, -196, 54, wood2) +
        shelf(33, -126, 54, wood2) +
        hatBox(-196, 38, '#FFB7A6') +
        folded.join('') +
        hatBox(-68, 42, '#FFE9C4') +
        hatBox(-95, 34, '#8FD3BC'),
    ) +
    drawer(-88, 84) +
    drawer(4, 84) +
    bulbs(
      [
        [-92, -70],
        [-93, -232],
        [-66, -264],
        [0, -265],
        [66, -264],
        [93, -232],
        [92, -70],
      ],
      19,
      3.4,
    ) +
    form(star(0, -272, 17), metal, 5) +
    glint(-5, -278, 0.35)
  );
};

/** A dressing table like a tiny stage: velvet curtain, footlights, and a mirror where the star appears. */
export const dressingTable: Furniture = ({ wood2, metal, cloth, trim }, eye) => {
  const velvet = '#E8675E';
  const frame = arch(-64, -212, 128, 148, 56);
  const opening = arch(-51, -199, 102, 133, 46);
  const drape = (side: -1 | 1) => {
    const hang: Point[] = [
      [side * 56, -204, true],
      [side * 8, -206, true],
      [side * 20, -176],
      [side * 36, -140],
      [side * 42, -120],
      [side * 33, -66, true],
      [side * 56, -66, true],
    ];
    const fold = (x: number, end: number) =>
      line(
        `M${side * x} -204Q${side * (x + 14)} -150 ${side * 47} -122Q${side * (end + 4)} -96 ${side * end} -66`,
        deep(velvet, 1),
        3,
        0.5,
      );
    return (
      form(
        curve(hang),
        velvet,
        6,
        fold(16, 37) +
          fold(28, 43) +
          fold(42, 49) +
          line(`M${side * 22} -204Q${side * 34} -150 ${side * 44} -124`, '#FFB3A2', 2.4, 0.6),
      ) + form(box(side * 46 - 11, -125, 22, 8, 4), metal, 3)
    );
  };
  const pelmet = `M-56 -206Q0 -222 56 -206L56 -183${scallop(112, 5, 9)}Z`;
  const apron = curve([
    [-66, -64, true],
    [66, -64, true],
    [69, -52],
    [60, -12, true],
    [-60, -12, true],
    [-69, -52],
  ]);
  const footlight = (x: number) =>
    bulb(x, -67, 3.6) + form(`M${x - 8} -56Q${x - 8} -67 ${x} -67Q${x + 8} -67 ${x + 8} -56Z`, metal, 3);
  return (
    eye.ground(124, 34, 0.36) +
    onWall(frame, 7, 8) +
    pair((side) =>
      form(
        poly(
          [
            [side * 54 - 6, -16],
            [side * 54 + 6, -16],
            [side * 56 + 4, 0],
            [side * 56 - 4, 0],
          ],
          2,
        ),
        metal,
        3,
      ),
    ) +
    form(frame, trim, 8) +
    mirrorGlass(opening, [-51, -199, 102, 133]) +
    clip(
      opening,
      fill(
        'M-10 -204L10 -204L40 -66L-40 -66Z',
        lin([
          ['#FFF6C8', 0.85],
          ['#FFF6C8', 0.1],
        ]),
      ) +
        soft(oval(0, -72, 34, 6), '#FFE9A0', 0.9, 2) +
        stand('lipstick', -17, -67, 30) +
        stand('lotion-bottle', 17, -67, 30, 0, { tone: '#8FD3BC' }) +
        stand('crown', 0, -66, 24) +
        drape(-1) +
        drape(1) +
        form(pelmet, velvet, 5, folds(pelmet, velvet, -56, 11)) +
        line('M-56 -180q11 9 22.4 0t22.4 0t22.4 0t22.4 0t22.4 0', metal, 3),
    ) +
    bulbs(
      [
        [-58, -74],
        [-58, -160],
        [-41, -196],
        [0, -206],
        [41, -196],
        [58, -160],
        [58, -74],
      ],
      17,
      3.5,
    ) +
    form(star(0, -214, 15), metal, 4) +
    form(apron, wood2, 7) +
    [-33, 0, 33]
      .map((x) => form(box(x - 15, -47, 30, 27, 6), pale(cloth, 0.45), 3.5) + knob(x, -34, 3.6, metal))
      .join('') +
    form(box(-71, -67, 142, 11, 5), trim, 4) +
    [-54, -32, -11, 11, 32, 54].map(footlight).join('')
  );
};

/** Shoes behind glass, and the one that fits only her under a dome. */
export const shoeCase: Furniture = ({ wood, wood2, metal, trim, cloth2 }, eye) => {
  const shoes = ['#FF8A78', '#F0B84C', '#2BA583', '#F6A9B8', '#8EA2E8', '#FFD08A'];
  const bay = (x: number, y: number, first: number) => {
    const d = box(x, y, 62, 32, 5);
    return (
      inside(d, cloth2) +
      clip(d, [0, 1].map((i) => heel(x + 17 + i * 29, y + 31, 27, shoes[first + i])).join('')) +
      fill(`M${x + 4} ${y + 3}h16l-14 26h-2Z`, '#FFFFFF', 0.35)
    );
  };
  const dome = arch(-20, -118, 40, 38, 20);
  return (
    eye.ground(144, 40, 0.36) +
    pair((side) =>
      form(
        poly(
          [
            [side * 58 - 5, -12],
            [side * 58 + 5, -12],
            [side * 60 + 3, 0],
            [side * 60 - 3, 0],
          ],
          2,
        ),
        metal,
        3,
      ),
    ) +
    eye.block(-70, -82, 140, 74, 38, wood, { radius: 9, lid: wood2 }) +
    bay(-65, -77, 0) +
    bay(3, -77, 2) +
    bay(-65, -42, 4) +
    bay(3, -42, 1) +
    form(box(-25, -87, 50, 7, 3), metal, 3) +
    fill(dome, '#E4F3FF', 0.55) +
    glow(0, -96, 20, '#FFF4C4', 0.9) +
    heel(0, -86, 27, '#9FD0F2') +
    line(dome, '#FFFFFF', 2.4, 0.9) +
    glint(-9, -106, 0.4) +
    knob(0, -120, 3.6, metal) +
    line('M-58 -85q5 -3 14 -3', trim, 2.5, 0.9)
  );
};

/** A golden show case: crown, cup and jewels, each in its own light. */
export const displayCase: Furniture = ({ metal, wood2, cloth2, trim }, eye) => {
  const body = arch(-42, -240, 84, 200, 40);
  const glass = arch(-34, -231, 68, 186, 33);
  const ledge = (y: number) => form(box(-34, y, 68, 5, 2), '#E3F1FB', 2) + glow(0, y - 14, 27, '#FFF3BE', 0.85, 18);
  return (
    eye.ground(84, 32, 0.36) +
    onWall(body, 7, 8) +
    form(body, metal, 6) +
    inside(glass, cloth2) +
    clip(
      glass,
      ledge(-178) +
        ledge(-124) +
        glow(0, -64, 28, '#FFF3BE', 0.85, 22) +
        stand('crown', 0, -177, 42) +
        stand('trophy', 0, -123, 44) +
        stand('gem-stone', -14, -48, 30) +
        stand('ring', 16, -48, 28) +
        fill('M-34 -236h20L-30 -40h-12Z', '#FFFFFF', 0.4) +
        fill('M8 -236h9L-4 -40h-8Z', '#FFFFFF', 0.28),
    ) +
    bulbs(
      [
        [-38, -60],
        [-38, -190],
        [-28, -224],
        [0, -236],
        [28, -224],
        [38, -190],
        [38, -60],
      ],
      15,
      2.6,
    ) +
    form(box(-44, -46, 88, 40, 7), wood2, 5, line('M0 -44V-8', deep(wood2, 0.7), 2, 0.6)) +
    pair((side) => knob(side * 9, -26, 3.4, metal)) +
    form(box(-46, -9, 92, 9, 4), metal, 3) +
    form(oval(0, -244, 9), metal, 3) +
    line('M-36 -42H20', trim, 2.4, 0.9)
  );
};

/** A tower of niches, each made for one bag. */
export const bagCase: Furniture = ({ wood, wood2, metal, cloth2 }, eye) => {
  const body = box(-40, -222, 80, 218, [12, 12, 5, 5]);
  const bags: [string, string][] = [
    ['handbag', '#FF8A78'],
    ['clutch-bag', '#F0B84C'],
    ['purse', '#2BA583'],
    ['handbag', '#FFE0B8'],
  ];
  return (
    eye.ground(80, 32, 0.36) +
    onWall(body, 6, 7) +
    form(body, wood, 6) +
    bags
      .map(([name, tone], i) => {
        const y = -214 + i * 52;
        const niche = arch(-32, y, 64, 47, 18);
        return (
          inside(niche, cloth2) +
          clip(niche, glow(0, y + 10, 26, '#FFF3BE', 0.9, 20) + stand(name, 0, y + 47, 39, 0, { tone })) +
          bulb(0, y + 5, 2.4)
        );
      })
      .join('') +
    line('M-36 -214V-12', pale(wood2, 0.6), 2, 0.8) +
    form(box(-43, -226, 86, 9, 4), metal, 3)
  );
};

/** Lilies and roses after a first night, with a card that shows a plum twig. */
export const flowers: Furniture = ({ metal, leaf: green }, eye) => {
  const vase = curve([
    [-13, -60, true],
    [13, -60, true],
    [10, -48],
    [21, -26],
    [15, -3],
    [0, 0],
    [-15, -3],
    [-21, -26],
    [-10, -48],
  ]);
  const heads: [number, number, number, string][] = [
    [-25, -76, 13, '#FFD5C8'],
    [25, -78, 13, '#FFF7EC'],
    [-13, -101, 14, '#FFF7EC'],
    [14, -103, 13, '#FF9C8C'],
    [0, -80, 16, '#FF8272'],
  ];
  return (
    eye.ground(38, 24, 0.4) +
    [-62, -38, -12, 14, 40, 64].map((turn, i) => leaf(0, -56, 46 + (i % 3) * 7, turn, green, 0.36)).join('') +
    heads.map(([x, y, r, colour]) => bloom(x, y, r, colour)).join('') +
    form(vase, metal, 6) +
    glint(-8, -30, 0.5, -70) +
    plumCard(19, -25)
  );
};

/** A love seat like an open shell. */
export const sofa: Furniture = ({ metal, cloth, pop }, eye) => {
  const seat = -44;
  const lobes = [-62, -34, 0, 34, 62].map((x, i) => {
    const top = [-74, -95, -103, -95, -74][i];
    const width = 23;
    return curve([
      [x * 0.55 - 10, -30],
      [x - width, top + 30],
      [x - width * 0.7, top + 6],
      [x, top],
      [x + width * 0.7, top + 6],
      [x + width, top + 30],
      [x * 0.55 + 10, -30],
    ]);
  });
  const cushion = poly(
    [
      [-62, seat - 7, 18],
      [62, seat - 7, 18],
      [74, seat + 8, 14],
      [70, seat + 24, 10],
      [-70, seat + 24, 10],
      [-74, seat + 8, 14],
    ],
    10,
  );
  const arm = (side: -1 | 1) =>
    form(
      curve([
        [side * 60, -16],
        [side * 58, -48],
        [side * 66, -63],
        [side * 80, -62],
        [side * 86, -48],
        [side * 78, -16],
      ]),
      cloth,
      7,
      line(`M${side * 73 - 5} -55q4 -4 9 -2`, '#FFFFFF', 3, 0.7),
    );
  return (
    eye.ground(156, 44, 0.38) +
    pair((side) =>
      form(
        poly(
          [
            [side * 56 - 4, -16],
            [side * 56 + 4, -16],
            [side * 60 + 2, 0],
            [side * 60 - 3, 0],
          ],
          2,
        ),
        metal,
        2,
      ),
    ) +
    eye.far(28, [0, 4, 1, 3, 2].map((i) => form(lobes[i], cloth, 9)).join('')) +
    form(box(-70, -32, 140, 20, 9), deep(cloth, 0.25), 4) +
    form(cushion, pale(cloth, 0.22), 8, blur(line(`M-52 ${seat - 1}H48`, '#FFFFFF', 5), 2, 0.6)) +
    pair(arm) +
    at(-30, -62, form(oval(0, 0, 18), pop, 6) + fill(star(0, 0, 8), '#FFF6DA', 0.9), 1, -8) +
    line('M-66 -14H66', metal, 3)
  );
};

/** A film lamp that has seen many premieres. */
export const ornament: Furniture = ({ metal, trim, wood }, eye) => {
  const head = box(-26, -26, 46, 52, 14);
  const flap = (path: string) => form(path, deep(metal, 0.4), 3);
  return (
    eye.ground(62, 30, 0.36) +
    line('M0 -96L-34 -2M0 -96L34 -2M0 -96V-4', deep(wood, 0.5), 8) +
    line('M0 -96L-34 -2M0 -96L34 -2M0 -96V-4', wood, 5) +
    line('M-20 -40H20', metal, 4) +
    at(
      0,
      -116,
      glow(-42, 8, 46, '#FFF0B4', 0.75) +
        flap('M-24 -22L-46 -34L-46 -16L-26 -10Z') +
        flap('M-24 22L-46 38L-46 18L-26 10Z') +
        form(head, trim, 7) +
        [-12, -2, 8].map((x) => line(`M${x} -18V18`, deep(trim, 0.8), 2.5, 0.6)).join('') +
        form(oval(-25, 0, 11, 23), metal, 4) +
        fill(oval(-26, 0, 7.5, 18), '#FFFBE0') +
        knob(10, 0, 6, metal),
      1,
      -14,
    ) +
    knob(0, -94, 6, metal)
  );
};

/** A round mirrored table on a golden waist. */
export const table: Furniture = ({ metal, trim }, eye) => {
  const waist = curve([
    [-22, 0, true],
    [-17, -12],
    [-5, -32],
    [-15, -60, true],
    [15, -60, true],
    [5, -32],
    [17, -12],
    [22, 0, true],
  ]);
  const top = oval(0, -63, 40, 12);
  return (
    eye.ground(60, 30, 0.36) +
    form(waist, metal, 5) +
    at(0, 6, form(top, metal, 4)) +
    mirrorGlass(top, [-40, -75, 80, 24]) +
    line(top, trim, 2.4)
  );
};

export const cosmetics: Furniture = ({ metal, pop2 }) =>
  soft(oval(2, -3, 33, 6), '#62313F', 0.35, 3) +
  form(oval(0, -5, 33, 7), metal, 3) +
  fill(oval(0, -6.5, 28, 4.6), '#E8F1FA') +
  [-5, 0, 5]
    .map(
      (lean, i) =>
        line(`M${-20 + lean} -20L${-20 + lean * 2.2} -42`, ['#8A5A4A', pop2, '#2BA583'][i], 3) +
        fill(oval(-20 + lean * 2.3, -44, 3.6, 5.4), '#FFD9C4'),
    )
    .join('') +
  form(box(-28, -26, 16, 20, 4), '#FFFBF2', 3) +
  stand('lipstick', -3, -4, 26) +
  form(
    curve([
      [7, -5, true],
      [6, -18],
      [14, -25],
      [23, -18],
      [22, -5, true],
    ]),
    '#FFB3A2',
    4,
  ) +
  form(box(11, -32, 7, 8, 2), metal, 2) +
  glint(11, -17, 0.3);

/** An oval mirror in a wreath of bulbs. */
export const mirror: Furniture = ({ metal, trim, cloth }) => {
  const ring = oval(0, -62, 33, 52);
  const glass = oval(0, -62, 24, 42);
  return (
    onWall(ring, 6, 8) +
    form(ring, trim, 6) +
    line(ring, metal, 3) +
    mirrorGlass(glass, [-24, -104, 48, 84]) +
    line(glass, metal, 2.6) +
    bulbs(
      [
        [0, -109],
        [21, -95],
        [28.5, -62],
        [21, -29],
        [0, -15],
        [-21, -29],
        [-28.5, -62],
        [-21, -95],
        [0, -109],
      ],
      15,
      3,
    ) +
    bow(0, -117, 0.62, cloth)
  );
};

/** A director's chair with a star on its back. */
export const chair: Furniture = ({ wood, metal, cloth }, eye) => {
  const beam = (path: string, width = 6) => line(path, deep(wood, 0.6), width + 2.4) + line(path, wood, width);
  const rest = box(-36, -118, 72, 32, 5);
  return (
    eye.ground(72, 34, 0.36) +
    eye.far(22, beam('M-30 -54L30 0M30 -54L-30 0', 5)) +
    pair((side) => beam(`M${side * 35} -122V-58`)) +
    form(rest, cloth, 5, line('M-34 -112H34M-34 -92H34', '#FFFFFF', 2, 0.7)) +
    form(star(0, -102, 12), metal, 3) +
    form(
      poly(
        [
          [-32, -64],
          [32, -64],
          [37, -50],
          [-37, -50],
        ],
        4,
      ),
      pale(cloth, 0.15),
      5,
    ) +
    beam('M-34 -50L32 -2M34 -50L-32 -2') +
    pair((side) => form(box(side * 36 - 7, -80, 14, 8, 4), wood, 3) + beam(`M${side * 36} -74V-52`)) +
    beam('M-38 -2H-24M38 -2H24', 5)
  );
};

/** A parlour palm in a fluted pot. */
export const pot: Furniture = ({ metal, trim, leaf: green }, eye) => {
  const bowl = curve([
    [-24, -38, true],
    [24, -38, true],
    [20, -10],
    [14, 0, true],
    [-14, 0, true],
    [-20, -10],
  ]);
  const frond = (turn: number, long: number, colour: string) =>
    at(
      0,
      -36,
      line(`M0 0Q2 ${-long * 0.6} 0 ${-long}`, deep(colour, 0.5), 2.6) +
        Array.from({ length: 7 }, (_, i) => {
          const y = -long * (0.28 + i * 0.11);
          const size = 25 - Math.abs(i - 2) * 2.6;
          return leaf(0, y, size, -62 + i * 4, colour, 0.2) + leaf(0, y, size, 62 - i * 4, colour, 0.2);
        }).join(''),
      1,
      turn,
    );
  return (
    eye.ground(44, 26, 0.4) +
    frond(-44, 62, deep(green, 0.35)) +
    frond(42, 64, deep(green, 0.35)) +
    frond(-20, 74, green) +
    frond(20, 76, green) +
    frond(0, 80, mix(green, '#9FE0B0', 0.35)) +
    form(
      bowl,
      trim,
      6,
      [-12, -4, 4, 12].map((x) => line(`M${x * 1.3} -34L${x * 0.8} -2`, deep(trim, 0.8), 2, 0.55)).join(''),
    ) +
    form(box(-27, -42, 54, 9, 4), metal, 3)
  );
};
