/** Style 3, the living room: buttoned leather, a menu for every evening, coffee that grows on trees. */
import {
  arch,
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  grain,
  heart,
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
  soft,
  stand,
  type Theme,
  text,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { windingStairs } from '../../room/windingStairs';
import { cup, cushion, leg } from './joinery';

const leather = (cloth: string) => mix(cloth, '#B8583C', 0.35);
/** Buttons in a net of folds, on upholstery. */
const tufts = (points: readonly [number, number][], colour: string, size = 13) =>
  points
    .map(
      ([x, y]) =>
        line(
          `M${x} ${y}L${num(x - size)} ${num(y - size)}M${x} ${y}L${num(x + size)} ${num(y - size)}M${x} ${y}L${num(x - size)} ${num(y + size)}M${x} ${y}L${num(x + size)} ${num(y + size)}`,
          deep(colour, 0.9),
          2.6,
          0.5,
        ) +
        fill(oval(x, y, 3.4), deep(colour, 0.9)) +
        fill(oval(x - 0.8, y - 1, 1.3), '#FFFFFF', 0.8),
    )
    .join('');

/** Leather that has listened to poets; its arms roll outwards like moustaches. */
export const chesterfield: Piece = (_, { cloth, wood, pop, linen, pop2, metal }, eye) => {
  const colour = leather(cloth);
  const [w, d] = [232, 74];
  const back = curve([
    [-104, -40, true],
    [-112, -92],
    [-98, -114],
    [-50, -116],
    [0, -128],
    [50, -116],
    [98, -114],
    [112, -92],
    [104, -40, true],
  ]);
  const buttons = [-78, -52, -26, 0, 26, 52, 78].flatMap((x, i): [number, number][] =>
    i % 2
      ? [[x, -80]]
      : [
          [x, -97],
          [x, -64],
        ],
  );
  const roll = (s: -1 | 1) =>
    form(
      poly(
        [
          [s * 99, -74, 6],
          [s * 127, -74, 6],
          [s * 124, -10, 8],
          [s * 98, -10, 8],
        ],
        6,
      ),
      colour,
      7,
    ) +
    form(oval(s * 115, -82, 24, 22), colour, 7) +
    line(`M${s * 115} -82m-8 0a8 8 0 1 1 8 8a15 15 0 0 1 -15 -15`, deep(colour, 0.9), 2.6, 0.6) +
    fill(oval(s * 115, -82, 3.4), metal) +
    [-56, -42, -28].map((y) => fill(oval(s * 111, y, 2.2), pale(metal, 0.3))).join('');
  const seat = (s: -1 | 1) => {
    const [a, b] = [eye.back([s * 49 - 46, -66], d - 26), eye.back([s * 49 + 46, -66], d - 26)];
    return form(
      poly(
        [
          [a[0], a[1], 10],
          [b[0], b[1], 10],
          [s * 49 + 50, -58, 12],
          [s * 49 + 48, -34, 9],
          [s * 49 - 48, -34, 9],
          [s * 49 - 50, -58, 12],
        ],
        10,
      ),
      pale(colour, 0.1),
      9,
      blur(line(`M${s * 49 - 34} -58H${s * 49 + 34}`, '#FFFFFF', 6), 3, 0.6),
    );
  };
  return (
    eye.ground(w + 20, d, 0.4) +
    eye.far(d - 16, form(back, colour, 12, tufts(buttons, colour))) +
    form(box(-w / 2 + 8, -40, w - 16, 28, 9), colour, 6) +
    pair((s) => form(oval(s * 96, -6, 8, 7), wood, 3)) +
    pair(seat) +
    cushion(-66, -90, 50, pop, -8, fill(oval(-1, -3, 13), pale(pop, 0.6)) + line('M-2 -15q-7 12 1 24', pop, 3)) +
    cushion(-26, -84, 42, linen, 9, line('M-24 -10H24M-24 2H24', pop2, 4)) +
    pair(roll) +
    at(52, -66, form(box(-19, -7, 38, 8, 2), pop2, 2) + form(box(-15, -13, 32, 7, 2), linen, 2))
  );
};

/** A wing chair with ears that keep secrets. */
export const wingChair: Piece = (_, { pop, wood, linen, metal, cloth }, eye) => {
  const back = curve([
    [-44, -50, true],
    [-52, -130],
    [-40, -178],
    [0, -190],
    [40, -178],
    [52, -130],
    [44, -50, true],
  ]);
  const wing = (s: -1 | 1): Point[] => [
    [s * 42, -172],
    [s * 62, -164],
    [s * 74, -136],
    [s * 68, -100],
    [s * 54, -92],
    [s * 46, -120],
  ];
  return (
    eye.ground(134, 58, 0.38) +
    eye.far(44, leg(-44, -40, 0, deep(wood, 0.3), 6, -4) + leg(44, -40, 0, deep(wood, 0.3), 6, 4)) +
    pair((s) => leg(s * 50, -34, 0, wood, 7, s * 4)) +
    eye.far(
      34,
      form(
        back,
        pop,
        10,
        tufts(
          [
            [-20, -152],
            [20, -152],
            [0, -130],
            [-20, -108],
            [20, -108],
          ],
          pop,
          15,
        ),
      ),
    ) +
    eye.far(
      12,
      pair((s) => form(curve(wing(s)), pop, 7)),
    ) +
    form(
      poly(
        [
          [-46, -84, 12],
          [46, -84, 12],
          [56, -62, 14],
          [54, -30, 9],
          [-54, -30, 9],
          [-56, -62, 14],
        ],
        12,
      ),
      pale(pop, 0.12),
      10,
      blur(line('M-36 -66H32', '#FFFFFF', 6), 3, 0.6),
    ) +
    cushion(2, -100, 48, linen, -6, fill(heart(-1, -3, 12), cloth)) +
    pair(
      (s) =>
        form(
          poly(
            [
              [s * 48, -96, 10],
              [s * 74, -98, 12],
              [s * 70, -30, 8],
              [s * 50, -30, 8],
            ],
            9,
          ),
          pop,
          7,
        ) + [-76, -62, -48].map((y) => fill(oval(s * 61, y, 2), pale(metal, 0.4))).join(''),
    )
  );
};

/** Two suitcases that have arrived: one for cake, one for the coffee cups. */
export const caseTable: Piece = (_, { wood, cloth, metal, linen, pop }, eye) => {
  const trunk = (x: number, y: number, w: number, h: number, d: number, colour: string) =>
    at(
      x,
      y,
      eye.block(-w / 2, -h, w, h, d, colour, { radius: 7, lid: pale(colour, 0.1) }) +
        pair(
          (s) =>
            fill(box(s * w * 0.29 - 5, -h, 10, h, 1), deep(wood, 0.5)) +
            form(box(s * w * 0.29 - 7, -h * 0.66, 14, 10, 3), metal, 2),
        ) +
        line(`M-11 ${-h * 0.55}q11 9 22 0`, wood, 5) +
        pair((s) => form(box(s * (w / 2 - 6) - 6, -10, 12, 10, 3), metal, 2)),
    );
  const cake =
    form(box(-5, -20, 10, 18, 3), metal, 2) +
    form(oval(0, -22, 30, 8), linen, 3) +
    form('M-20 -42H20V-26Q0 -17 -20 -26Z', '#C98455', 4, fill('M-30 -36H30V-32H-30Z', '#FFF0DA')) +
    form(oval(0, -42, 20, 6), '#FFF0DA', 2) +
    [-12, 0, 12].map((x, i) => form(oval(x, -46 + (i % 2) * 3, 4.4), '#E2504A', 1.6)).join('');
  return (
    eye.ground(136, 40, 0.38) +
    trunk(0, 0, 136, 30, 40, cloth) +
    trunk(3, -32, 118, 24, 36, mix(pop, '#FFFFFF', 0.1)) +
    at(-22, -68, cake) +
    cup(32, -64, linen) +
    stand('croissant', 6, -56, 24)
  );
};

/** A runner from a bazaar whose corners never lie flat, around 0,0 at the size of the room. */
export const bazaarRug = ({ cloth, pop, linen, metal }: Theme) => {
  const field = (inset: number) => {
    const [t, b, y] = [156 - inset * 1.3, 180 - inset * 1.4, 43 - inset * 0.46];
    return poly(
      [
        [-t, -y],
        [t, -y],
        [b, y],
        [-b, y],
      ],
      6,
    );
  };
  const fringe = Array.from({ length: 14 }, (_, i) => {
    const k = i / 13;
    const [x, y] = [158 + k * 22, -40 + k * 80];
    return `M${num(x)} ${num(y)}h12M${num(-x)} ${num(y)}h-12`;
  }).join('');
  const diamond = (x: number, w: number, h: number, colour: string) =>
    fill(
      poly(
        [
          [x, -h, 1],
          [x + w, 0, 1],
          [x, h, 1],
          [x - w, 0, 1],
        ],
        1,
      ),
      colour,
    );
  return (
    at(3, 6, soft(field(0), '#5A2F34', 0.34, 5)) +
    line(fringe, linen, 3) +
    form(field(0), cloth, 4) +
    fill(field(9), linen) +
    fill(field(13), pop) +
    line(field(20), pale(metal, 0.4), 2.4) +
    Array.from({ length: 15 }, (_, i) => diamond(-140 + i * 20, 5, 2.4, linen))
      .map((one, i) => at(0, i % 2 ? -32 : 33, one))
      .join('') +
    [-96, 96].map((x) => diamond(x, 36, 17, cloth) + diamond(x, 24, 11, linen) + diamond(x, 12, 5, metal)).join('') +
    diamond(0, 60, 23, cloth) +
    diamond(0, 46, 17.5, linen) +
    diamond(0, 33, 12, pop) +
    diamond(0, 15, 5.4, metal)
  );
};

/** A coffee tree. It has eleven cherries, enough for one cup in October. */
export const coffeeTree: Piece = (_, { leaf: green, wood, metal, linen, cloth }, eye) => {
  const tiers: [y: number, reach: number, count: number][] = [
    [-118, 58, 9],
    [-148, 54, 9],
    [-178, 47, 8],
    [-206, 38, 7],
    [-230, 26, 6],
  ];
  const crown = tiers.map(([y, reach, count], tier) => {
    const tone = mix(green, tier % 2 ? '#3E8F5E' : '#86C66E', 0.36);
    const leaves = Array.from({ length: count }, (_, i) => {
      const k = (i / (count - 1)) * 2 - 1;
      const turn = k * 118;
      return leaf(
        k * 7,
        y + 8 - Math.abs(k) * 4,
        reach * (0.84 + (i % 2) * 0.2),
        turn,
        mix(tone, '#DDF0B4', (i % 3) * 0.1),
        0.3,
      );
    });
    const cherries = [-0.62, -0.36, 0.3, 0.58]
      .slice(tier % 2, 4 - (tier > 2 ? 2 : 0))
      .map((k, i) => form(oval(k * reach, y + 2 - (i % 2) * 9, 5.6), i % 2 ? '#F0714E' : '#E2403E', 2));
    return leaves.join('') + cherries.join('');
  });
  const pot = curve([
    [-36, -70, true],
    [36, -70, true],
    [40, -36],
    [28, -4, true],
    [-28, -4, true],
    [-40, -36],
  ]);
  return (
    eye.ground(80, 34, 0.36) +
    line('M0 -66Q5 -150 0 -236', wood, 8) +
    crown.join('') +
    pair((s) => form(oval(s * 24, -4, 6, 5), wood, 2)) +
    form(pot, metal, 9, fill(box(-28, -64, 7, 50, 4), '#FFFFFF', 0.55)) +
    form(oval(0, -70, 40, 9), pale(metal, 0.2), 3) +
    fill(oval(0, -69, 33, 6), '#6A3F34') +
    pair((s) => line(`M${s * 39} -52q${s * 14} 2 ${s * 6} 18`, deep(metal, 0.4), 5)) +
    form(box(-17, -48, 34, 22, 4), linen, 2, line('M-10 -37h20', cloth, 4))
  );
};

/** A menu in three boards. Today: soup, sleep, friends. */
export const menuScreen: Piece = (_, { wood, metal, pop, cloth }, eye) => {
  const chalk = '#FFF6E4';
  const board = (x: number, w: number, lean: number, high: number, inside: string) => {
    const outline = (inset: number) =>
      arch(x - w / 2 + inset, -high + inset, w - inset * 2, high - inset * 2 - 8, w / 2 - inset);
    return `<g transform="skewY(${lean}) translate(0 ${num(-Math.tan((lean * Math.PI) / 180) * x)})">${
      pair((s) => form(box(x + s * (w / 2 - 9) - 5, -14, 10, 14, 3), wood, 2)) +
      form(outline(0), wood, 6, grain(x - w / 2, -high, w, high, wood, 5)) +
      form(outline(8), '#3F5550', 4) +
      clip(outline(8), soft(oval(x - 8, -high * 0.5, w * 0.4, 40), '#FFFFFF', 0.14, 8) + at(x, 0, inside))
    }</g>`;
  };
  const mug =
    line('M-20 -160H20Q19 -130 8 -126H-8Q-19 -130 -20 -160ZM19 -154q15 -2 9 12q-4 6 -13 5', chalk, 3.6) +
    line('M-8 -170q-7 -9 0 -17t0 -16M8 -170q-7 -9 0 -17t0 -16', pale(cloth, 0.5), 3);
  return (
    eye.ground(212, 26, 0.4) +
    board(
      -70,
      72,
      5,
      226,
      mug +
        text(0, -96, '热汤', { size: 25, colour: chalk, weight: 900 }) +
        line('M-22 -72H22M-16 -60H16M-20 -48H20', chalk, 2.6, 0.6),
    ) +
    board(
      70,
      72,
      -5,
      226,
      line('M8 -196A24 24 0 1 0 22 -160A20 20 0 0 1 8 -196Z', '#FFD98A', 4) +
        fill(oval(24, -186, 2.6) + oval(-22, -200, 2), '#FFD98A') +
        text(0, -118, '好梦', { size: 25, colour: chalk, weight: 900 }) +
        line('M-22 -94H22M-16 -82H16', chalk, 2.6, 0.6) +
        fill(heart(0, -54, 11), pale(cloth, 0.2)),
    ) +
    board(
      0,
      74,
      0,
      262,
      line('M-24 -206q24 -34 48 0Z', chalk, 3.6) +
        fill(oval(0, -226, 3.6), '#FFD98A') +
        line('M-30 -203H30', chalk, 4) +
        text(0, -172, '今日', { size: 29, colour: '#FFD98A', weight: 900 }) +
        text(0, -136, '不加班', { size: 19, colour: chalk, weight: 900 }) +
        line('M-24 -112H24M-18 -98H18M-24 -84H24', chalk, 2.6, 0.6) +
        line('M-18 -38q18 -32 36 0q-18 14 -36 0M-7 -49l-5 12M5 -50l2 14', pale(pop, 0.5), 3.6),
    ) +
    pair((s) => knob(s * 36, -176, 3.6, metal) + knob(s * 36, -60, 3.6, metal))
  );
};

/** Geranium, basil and chives in cups that have lost their handles to the dishwasher; around their foot's middle. */
export const cupGarden = ({ cloth, pop, linen, leaf: green, wood, metal }: Theme) => {
  const pot = (x: number, y: number, w: number, colour: string) =>
    form(
      `M${x - w} ${y - w * 1.7}H${x + w}Q${x + w} ${y} ${x + w * 0.5} ${y}H${x - w * 0.5}Q${x - w} ${y} ${x - w} ${y - w * 1.7}Z`,
      colour,
      3,
    ) +
    line(`M${x + w - 1} ${y - w * 1.4}q8 0 5 7q-2 3 -6 3`, colour, 3) +
    fill(oval(x, y - w * 1.7, w * 0.9, 2), '#6A3F34');
  return (
    soft(oval(2, 1, 36, 4), '#5A2A24', 0.4, 3) +
    form(box(-38, -5, 76, 6, 3), wood, 2) +
    [-36, -30, -26, -21, -16]
      .map((x, i) =>
        line(
          `M${-26 + (i - 2) * 2} -24Q${x} -42 ${x - 4 + i * 2} ${-54 - (i % 3) * 5}`,
          mix(green, '#9CCB6A', i / 5),
          3,
        ),
      )
      .join('') +
    pot(-26, -5, 10, linen) +
    [
      [-6, -34, -50],
      [8, -34, 50],
      [-4, -42, -20],
      [6, -43, 22],
    ]
      .map(([x, y, turn]) => leaf(x, y, 19, turn, green, 0.6))
      .join('') +
    [
      [-5, -58],
      [7, -60],
      [1, -67],
      [-1, -53],
      [11, -52],
    ]
      .map(([x, y], i) => form(oval(x, y, 6), i % 2 ? '#F0604A' : '#F78A6C', 2))
      .join('') +
    pot(1, -5, 12, cloth) +
    [-34, 0, 34, 70, -70]
      .map((turn, i) => leaf(27, -23 - (i % 2) * 4, 18, turn, mix(green, '#8FCF70', 0.5), 0.62))
      .join('') +
    pot(27, -5, 10, pop) +
    fill(oval(1, -12, 3), metal)
  );
};

/** Iron stairs from a closed-down theatre café, with copper beans in the banister. */
export const ironStairs: Piece = (_, { wood, metal, pop }, eye) => {
  const iron = mix(pop, '#3F4A4E', 0.3);
  // the last step points to the gallery
  const { spot, steps, rail, around } = windingStairs(
    { count: 18, start: -60, turn: 30, rise: 27, reach: 76, flat: 0.34 },
    { riser: mix(iron, '#BFE0CF', 0.3), edge: metal, tread: lin(['#FBE3C2', '#E5B27C'], [0, 0, 1, 0.7]) },
  );
  const banister = (isNear: boolean) => {
    const bars = steps(isNear).map((i) => {
      const [x, y] = spot(i);
      const bean =
        form(oval(x, y - 25, 5.4, 8), metal, 2) +
        line(`M${num(x + 1)} ${num(y - 31)}q-3.6 6 0 12`, deep(metal, 0.8), 1.6);
      return line(`M${num(x)} ${num(y)}v-50`, isNear ? iron : mix(iron, '#E9D9C0', 0.4), 3.6) + (isNear ? bean : '');
    });
    const hand = rail(52, isNear);
    return (
      bars.join('') +
      line(hand, deep(metal, 0.8), isNear ? 10 : 8) +
      line(hand, metal, isNear ? 7.4 : 5.6) +
      at(-1, -1.6, line(hand, pale(metal, 0.7), 2, 0.9))
    );
  };
  const [x, y] = spot(0, 1, 52);
  return (
    eye.ground(160, 32, 0.36) +
    form(oval(0, -4, 84, 24), iron, 5) +
    form(oval(0, -9, 78, 21), pale(wood, 0.35), 4) +
    at(
      0,
      -18,
      around(form(box(-7, -526, 14, 532, 4), iron, 4) + form(oval(0, -532, 10), metal, 4), banister) +
        form(oval(x, y, 9), metal, 4),
    )
  );
};
