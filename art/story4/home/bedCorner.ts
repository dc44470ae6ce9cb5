/** Bed, bedside table and desk below the gallery: cloud, toast and starlight. Every piece stands with its front foot at 0,0. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  dots,
  type Eye,
  fill,
  glow,
  grain,
  knit,
  knob,
  lin,
  line,
  mix,
  onWall,
  oval,
  pair,
  pale,
  poly,
  puff,
  soft,
  star,
  type Theme,
} from '../../kit';
import { cloud, PUFF, SKY } from '../../kit/plush';
import { actor } from '../../person/actor';
import { team } from '../../person/team';
import { form, type Piece } from '../../room/form';

/** All beds stand with their long side to the room and share one mattress. */
export const BED = { half: 154, depth: 104, top: -92 };

export const shadeDown = (colour: string, from: number, to: number) =>
  fill(
    `M-220 ${from}H220V${to}H-220Z`,
    lin([
      [deep(colour, 1), 0],
      [deep(colour, 1), 0.55],
    ]),
  );

/** Base and mattress. */
export function bedFrame({ wood, linen }: Theme, eye: Eye): string {
  const { half, depth, top } = BED;
  const [b1, b2] = [eye.back([-half + 4, top], depth - 6), eye.back([half - 4, top], depth - 6)];
  const mattress = poly(
    [
      [...b1, 14],
      [...b2, 14],
      [half - 2, top + 8],
      [half - 4, -42],
      [-half + 4, -42],
      [-half + 2, top + 8],
    ],
    16,
  );
  const front = box(-half - 4, -58, half * 2 + 8, 44, 12);
  return (
    pair((side) => form(box(side * (half - 24) - 9, -26, 18, 26, 6), deep(wood, 0.2), 4)) +
    form(
      mattress,
      linen,
      8,
      fill(
        `M-200 ${top + 10}H200V-30H-200Z`,
        lin([
          ['#9DB6F2', 0.1],
          ['#8FA3E2', 0.5],
        ]),
      ) + blur(line(`M${-half + 12} ${top + 8}H${half - 12}`, '#FFFFFF', 8), 3, 0.9),
    ) +
    form(front, wood, 7, grain(-half, -56, half * 2, 40, wood, 3))
  );
}

export const cloudBed: Piece = (_, theme, eye) => {
  const { wall, pop, wood } = theme;
  const back = cloud(0, -6, 372, 222);
  const inner = cloud(0, -22, 318, 180);
  const tufts = [
    [-84, -84],
    [-28, -112],
    [34, -108],
    [88, -78],
    [0, -62],
  ].map(([x, y]) => soft(oval(x + 2, y + 4, 11, 8), deep(wall, 1), 0.5, 3) + knob(x, y, 5, pop));
  return (
    eye.ground(340, BED.depth) +
    eye.far(BED.depth, onWall(back, 10, 4) + form(back, wood, 8) + form(inner, SKY, 15, tufts.join(''))) +
    bedFrame(theme, eye)
  );
};

/** A thick slice of white bread with a caramel crust; a pat of butter melts on it. */
export const toastBed: Piece = (_, theme, eye) => {
  const loaf = (w: number, h: number, foot: number) =>
    curve([
      [-w * 0.86, foot, true],
      [-w * 0.88, foot - h * 0.5],
      [-w * 1.02, foot - h * 0.68],
      [-w * 0.94, foot - h * 0.92],
      [-w * 0.55, foot - h * 1.02],
      [0, foot - h],
      [w * 0.55, foot - h * 1.02],
      [w * 0.94, foot - h * 0.92],
      [w * 1.02, foot - h * 0.68],
      [w * 0.88, foot - h * 0.5],
      [w * 0.86, foot, true],
    ]);
  const [crust, crumb] = ['#CF8443', '#FFE9BE'];
  const pores = [
    [-118, -150],
    [-92, -118],
    [-60, -168],
    [-30, -132],
    [96, -132],
    [118, -164],
    [66, -172],
    [-124, -96],
    [124, -104],
    [20, -176],
  ].map(([x, y], i) => fill(oval(x, y, 5 + (i % 3) * 2, 3.4 + (i % 2)), '#F2C98A', 0.8));
  const butter =
    fill(
      curve([
        [4, -156],
        [54, -158],
        [72, -132],
        [62, -100],
        [50, -112],
        [36, -86],
        [22, -110],
        [4, -118],
        [-6, -140],
      ]),
      '#FFD76A',
      0.9,
    ) +
    form(
      poly(
        [
          [8, -156],
          [52, -162],
          [58, -124],
          [14, -118],
        ],
        8,
      ),
      '#FFE07A',
      6,
    ) +
    fill(oval(24, -148, 9, 4), '#FFFFFF', 0.85);
  const face =
    pair(
      (side) => fill(oval(-54 + side * 20, -180, 5, 6.5), '#7A4530') + glow(-54 + side * 34, -169, 11, '#FF8F7E', 0.7),
    ) + line('M-60 -171q6 7 12 0', '#7A4530', 3.4);
  return (
    eye.ground(340, BED.depth) +
    eye.far(
      BED.depth,
      onWall(loaf(172, 216, 0), 10, 4) +
        form(loaf(172, 216, 0), crust, 12) +
        form(loaf(153, 191, -4), crumb, 10, pores.join('') + soft(loaf(130, 150, 0), '#FFF6DC', 0.7, 14)) +
        butter +
        face,
    ) +
    bedFrame({ ...theme, wood: crust, linen: '#FFF7E6' }, eye) +
    line('M-150 -36H150', '#F4BE78', 4, 0.7)
  );
};

/** The knitted cover: it lies on the right two thirds and hangs over the front. */
export const woolCover: Piece = (_, theme, eye) => {
  const { pop, pop2, linen } = theme;
  const { half, depth, top } = BED;
  const p = (x: number, d: number) => eye.back([x, top - 7], d);
  const hem = [148, 120, 92, 64, 36, 8, -20].map((x, i) => `Q${x + 14} ${i % 2 ? -27 : -21} ${x} -25`).join('');
  const d = `M${p(-46, depth - 16)}L${p(half - 4, depth - 16)}Q${half + 7} ${top - 8} ${half + 5} ${top + 22}L${half + 2} -34${hem}L-48 -34L-50 ${top + 10}Z`;
  const seams = [0, 44, 88, 132].map(
    (x) =>
      line(`M${p(x, depth)}L${x} ${top + 8}V-20`, deep(pop, 0.9), 3, 0.3) +
      line(`M${x + 4} ${top + 10}V-22`, '#FFFFFF', 2, 0.4),
  );
  const moons = [22, 110].map((x) => fill(cloud(x, -48, 42, 19), '#FFFFFF', 0.92));
  const fold = poly(
    [[...p(-50, depth - 12)], [...p(-14, depth - 12)], [-14, top - 2], [-16, -38], [-56, -38], [-58, top + 4]],
    12,
  );
  const tassels = Array.from({ length: 12 }, (_, i) => line(`M${-8 + i * 15} -26v13`, i % 4 ? pop : pop2, 4.4));
  return (
    tassels.join('') +
    form(
      d,
      pop,
      10,
      knit(d, pop) +
        seams.join('') +
        shadeDown(pop, top + 8, -14) +
        moons.join('') +
        blur(line(`M-40 ${top + 4}H160`, '#FFFFFF', 9), 4, 0.55),
    ) +
    form(
      fold,
      linen,
      7,
      [-46, -38].map((x) => line(`M${x + 6} ${top - 40}L${x} ${top + 4}V-36`, pop2, 2.6, 0.7)).join(''),
    )
  );
};

export const cloudPillows: Piece = (_, { linen, pop, pop2, cloth }, eye) => {
  const thrown = (d: string) => at(4, 8, blur(fill(d, '#5B4A8A'), 5, 0.28));
  const large = puff(-152, -176, 118, 80, 8);
  const star5 = star(-26, -128, 43, 5, 0.62, 0.5);
  const puffCloud = cloud(78, -112, 132, 74);
  return eye.far(
    BED.depth * 0.55,
    thrown(puffCloud) +
      form(
        puffCloud,
        PUFF,
        10,
        fill(oval(64, -146, 4, 5), cloth) + fill(oval(90, -146, 4, 5), cloth) + line('M71 -138q6 7 12 0', cloth, 3),
      ) +
      thrown(large) +
      form(large, linen, 11, line('M-54 -180v96', pop2, 4, 0.7) + line('M-62 -180v96', pop2, 2, 0.6)) +
      thrown(star5) +
      form(star5, pop, 9, line(star(-26, -128, 34, 5, 0.62, 0.5), '#FFFFFF', 2.6, 0.8, 'stroke-dasharray="6 6"')),
  );
};

/** Mia only wanted to try the bed. The rest of her is under the cover. */
export const sleepingMia = () =>
  soft(oval(-98, -112, 50, 12), '#5B4A8A', 0.4, 6) +
  clip(
    'M-260 -300H-44V20H-260Z',
    at(-54, -130, at(0, -236, actor(team.mia, { eyes: 'closed', mouth: 'smile' })), 0.34, -80),
  );

/** A round table with a drawer, as high as the mattress. */
export const bedside: Piece = (_, { wood, wood2, pop2 }, eye) =>
  eye.ground(70, 40) +
  pair((side) =>
    form(
      poly(
        [
          [side * 22 - 6, -46],
          [side * 22 + 6, -46],
          [side * 32 + 4, 0],
          [side * 32 - 4, 0],
        ],
        3,
      ),
      wood,
      4,
    ),
  ) +
  form(box(-36, -96, 72, 56, [10, 10, 20, 20]), wood2, 7, line('M-30 -68H30', deep(wood2, 0.9), 2.5, 0.5)) +
  knob(0, -55, 5, pop2) +
  knob(0, -81, 5, pop2) +
  at(0, 7, form(oval(0, -108, 43, 15), deep(wood, 0.4), 3)) +
  form(oval(0, -108, 43, 15), wood, 5);

/** The moon on a stand. */
export const moonLamp = ({ wood, pop2, glow: lamp }: Theme) => {
  const crescent = 'M12 -112A38 38 0 1 0 34 -50A33 33 0 0 1 12 -112Z';
  return (
    glow(4, -74, 84, lamp, 0.95) +
    form('M-24 0Q-22 -12 0 -13Q22 -12 24 0Z', pop2, 4) +
    line('M0 -12V-36', wood, 6) +
    form(crescent, '#FFE58F', 8) +
    fill(oval(-16, -82, 5, 12), '#FFFFFF', 0.85) +
    line('M20 -98V-82', pop2, 2) +
    form(star(20, -74, 10), '#FFF6CF', 3)
  );
};

export const oakDesk: Piece = (_, theme, eye) => {
  const { wood, wood2, pop, pop2 } = theme;
  const leg = (x: number) =>
    form(
      poly(
        [
          [x - 7, -104],
          [x + 7, -104],
          [x * 1.04 + 4, 0],
          [x * 1.04 - 4, 0],
        ],
        3,
      ),
      wood,
      4,
    );
  const [l, r] = [eye.back([-104, -112], 62), eye.back([104, -112], 62)];
  const top = poly(
    [
      [...l, 16],
      [...r, 16],
      [107, -110, 10],
      [-107, -110, 10],
    ],
    10,
  );
  const drawer = (y: number, colour: string) => form(box(24, y, 66, 34, 8), colour, 5) + knob(57, y + 17, 5, pop2);
  return (
    eye.ground(200, 60) +
    eye.far(
      54,
      pair((side) => leg(side * 88)),
    ) +
    form(box(18, -104, 78, 92, 10), wood, 6) +
    drawer(-96, wood2) +
    drawer(-56, pop) +
    leg(-94) +
    leg(94) +
    form(top, wood, 5, grain(-100, -166, 200, 54, wood, 4)) +
    form(box(-109, -116, 218, 16, 7), pale(wood, 0.2), 4)
  );
};

/** A walnut desk under an open dome; the telescope has found the moon. Screen and lamp have room before it. */
export const observatoryDesk: Piece = (_, _theme, eye) => {
  const [walnut, brass, night] = ['#9A6446', '#FFC93C', '#4C55B8'];
  const dome = 'M-104 -112V-154A104 106 0 0 1 104 -154V-112Z';
  const slit = 'M-62 -112V-160A66 96 0 0 1 -30 -254A104 106 0 0 1 26 -256A70 100 0 0 0 16 -160V-112Z';
  const ribs = [-84, 48, 82].map((x) => line(`M${x} -112Q${x * 1.02} -206 ${x * 0.34} -262`, '#8F96DE', 4, 0.6));
  const stars = [
    [-40, -206, 5],
    [4, -236, 6],
    [-14, -188, 4],
    [-44, -168, 3.4],
    [-2, -150, 5],
  ].map(([x, y, r]) => fill(star(x, y, r), '#FFF0B0'));
  const tube = at(
    -32,
    -218,
    form(box(-40, -12, 58, 24, 8), brass, 6) +
      form(box(14, -17, 40, 34, 9), mix(brass, '#FFFFFF', 0.3), 6) +
      form(oval(55, 0, 7, 18), '#BFE3FF', 3) +
      form(box(-56, -7, 20, 14, 5), walnut, 3) +
      form(box(-20, -15, 9, 30, 3), '#E2504A', 3),
    1,
    -128,
  );
  const leg = (x: number) => {
    const d = poly(
      [
        [x - 9, -100],
        [x + 9, -100],
        [x * 1.06 + 4, 0],
        [x * 1.06 - 4, 0],
      ],
      3,
    );
    return form(d, walnut, 4, fill(box(x - 20, -14, 50, 16, 0), brass));
  };
  const [l, r] = [eye.back([-110, -112], 60), eye.back([110, -112], 60)];
  const top = poly(
    [
      [...l, 14],
      [...r, 14],
      [113, -104, 8],
      [-113, -104, 8],
    ],
    8,
  );
  return (
    eye.ground(210, 60) +
    eye.far(
      50,
      pair((side) => leg(side * 92)),
    ) +
    form(top, walnut, 5, grain(-110, -160, 220, 56, walnut, 4)) +
    eye.far(
      34,
      onWall(dome, 8, 6) +
        form(dome, '#C3C9F8', 14, ribs.join('')) +
        form(slit, night, 5, stars.join('')) +
        line(slit, brass, 5) +
        tube +
        form(box(-110, -124, 220, 15, 7), brass, 4),
    ) +
    form(box(-115, -112, 230, 30, 9), walnut, 6, [-60, 0, 60].map((x) => fill(star(x, -97, 8), brass)).join('')) +
    leg(-98) +
    leg(98)
  );
};

/** Screen, lamp and a cup, for the desk's top. */
export const deskSet = ({ wood, wood2, pop, pop2, cloth, glow: lamp }: Theme) => {
  const screen = box(-52, -92, 104, 70, 10);
  const inside = box(-45, -85, 90, 56, 6);
  return (
    glow(70, -48, 74, lamp, 0.85) +
    form('M-16 0L-10 -24H10L16 0Z', wood, 3) +
    form(screen, wood2, 6) +
    fill(inside, lin(['#8FB4EE', '#D9E8FA'])) +
    clip(
      inside,
      fill(cloud(-14, -40, 56, 26), '#FFFFFF') +
        fill(cloud(34, -58, 34, 16), '#FFFFFF', 0.8) +
        fill(oval(22, -70, 8), '#FFE58F'),
    ) +
    form('M58 0Q60 -9 76 -9Q92 -9 94 0Z', pop2, 3) +
    line('M76 -8L86 -44L66 -70', pop2, 5) +
    form(
      poly(
        [
          [48, -56],
          [58, -88],
          [84, -76],
          [74, -46],
        ],
        8,
      ),
      pop2,
      5,
    ) +
    fill(oval(59, -50, 13, 5), '#FFF3BD') +
    form('M-88 -28H-60V-8Q-60 0 -74 0Q-88 0 -88 -8Z', cloth, 4, fill(cloud(-74, -8, 18, 10), '#FFFFFF')) +
    line('M-88 -20q-10 2 -6 10q2 4 7 3', cloth, 4) +
    line('M-78 -36q-5 -8 0 -14t0 -13', '#FFFFFF', 3, 0.7) +
    line('M-20 2H30', pop, 5)
  );
};

/** A chair that shows its back: a little cloud on two posts. */
export const cloudChair: Piece = (_, { wood, wood2, pop }, eye) => {
  const leg = (x: number, y: number, colour: string) =>
    form(
      poly(
        [
          [x * 0.84 - 6, -74 + y],
          [x * 0.84 + 6, -74 + y],
          [x + 5, y],
          [x - 4, y],
        ],
        2,
      ),
      colour,
      3,
    );
  const seat = oval(0, -78, 52, 21);
  return (
    eye.ground(100, 36) +
    eye.far(
      36,
      pair((side) => leg(side * 40, 0, deep(wood, 0.4))),
    ) +
    at(0, 9, form(seat, deep(wood, 0.2), 4)) +
    form(seat, pop, 7, dots(seat, '#FFFFFF', 20, 2.6)) +
    pair((side) => leg(side * 46, 0, wood)) +
    eye.far(
      -4,
      pair((side) => line(`M${side * 30} -74V-116`, wood, 8)) +
        form(cloud(0, -104, 122, 62), SKY, 9) +
        line('M-20 -122h34', wood2, 4, 0.8),
    )
  );
};
