/** The home in which she has hidden for eight months: everything faces the wall. */

import {
  arch,
  at,
  box,
  clip,
  crack,
  curve,
  deep,
  dust,
  fill,
  glow,
  grain,
  knob,
  lin,
  line,
  mix,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  patch,
  poly,
  puff,
  rect,
  soft,
  stain,
  stand,
  type Theme,
  text,
  web,
} from '../../kit';
import { form } from '../../room/form';
import { type Furniture, mirrorGlass } from './motifs';
import { lowerFloor } from './walls';

/** Curtains shut, bulbs dead: dusk lies on floor and walls, so that the things before them stand out. */
export const dusk = (width: number, height: number, strength = 0.25) =>
  fill(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height + 4), '#4A2C80', strength);
export const ROBE = '#E9B9BE';
/** A note in her own hand. */
export const note = (x: number, y: number, words: string, turn = -6, colour = '#FFE27A') =>
  at(
    x,
    y,
    soft(rect(-17, -13, 37, 33), '#4A2434', 0.3, 2) +
      form(rect(-18, -16, 36, 33), colour, 2) +
      text(0, 1, words, { size: words.length > 2 ? 10.5 : 14, weight: 700, colour: '#7A3F5E' }),
    1,
    turn,
  );

/** The sofa keeps her shape. */
export const sofa: Furniture = ({ wood, cloth }, eye) => {
  const back = curve([
    [-88, -20, true],
    [-94, -84],
    [-78, -112],
    [-40, -118],
    [0, -104],
    [44, -112],
    [82, -106],
    [94, -78],
    [88, -20, true],
  ]);
  const seat = poly(
    [
      [-76, -60, 16],
      [76, -60, 16],
      [88, -42, 12],
      [84, -20],
      [-84, -20],
      [-88, -42, 12],
    ],
    10,
  );
  const blanket: Point[] = [
    [-20, -62, true],
    [24, -70],
    [66, -64],
    [86, -44],
    [82, -4, true],
    [66, -10],
    [54, -2],
    [40, -10],
    [24, -4],
    [12, -24],
    [-8, -36],
  ];
  return (
    eye.ground(190, 48, 0.4) +
    pair((side) => form(rect(side * 78 - 6, -18, 12, 18), wood, 3)) +
    eye.far(
      26,
      form(back, cloth, 11) +
        patch(-52, -84, 30, '#D9A08A', -10) +
        line('M-20 -100Q-26 -74 -18 -56M22 -102Q28 -76 20 -56', deep(cloth, 1), 3, 0.5),
    ) +
    form(seat, pale(cloth, 0.15), 8, soft(oval(-28, -46, 34, 10), '#5A3A5E', 0.4, 4)) +
    pair((side) => form(box(side * 90 - 15, -80, 30, 70, [15, 15, 8, 8]), cloth, 8)) +
    form(curve(blanket), ROBE, 7, line('M10 -60Q34 -40 44 -8M36 -64Q58 -42 66 -10', deep(ROBE, 1), 3, 0.5)) +
    at(
      -58,
      -68,
      form(puff(-24, -18, 48, 34, 5), '#FFF3E2', 6) +
        line('M-12 -6q5 5 10 0M4 -6q5 5 10 0', '#8A6A8E', 2) +
        line('M-2 4q4 -4 8 0', '#8A6A8E', 2),
      1,
      -14,
    ) +
    stand('popcorn', 2, -52, 38, -16) +
    [
      [20, -50],
      [30, -44],
      [-16, -46],
      [14, -40],
      [38, -26],
      [-30, -8],
      [-44, -2],
      [8, -2],
    ]
      .map(([x, y]) => form(oval(x, y, 4, 3.4), '#FFF0C4', 1.5))
      .join('') +
    stand('mobile-phone', 60, -60, 26, 24)
  );
};

/** One bulb of six still keeps her company. */
export const lamp: Furniture = ({ metal, linen }) => {
  const arm = (x: number, turn: number, lit = false) =>
    at(
      0,
      -56,
      line(`M0 0Q${x * 0.5} 26 ${x} 2`, deep(metal, 0.6), 6) +
        line(`M0 0Q${x * 0.5} 26 ${x} 2`, metal, 3.6) +
        form(box(x - 4, -14, 8, 16, 2), linen, 2) +
        (lit
          ? glow(x, -22, 42, '#FFD98A', 0.85) + fill(oval(x, -21, 4.4, 6.6), '#FFF8D8')
          : fill(oval(x, -20, 3.8, 5.8), '#8E7B86')),
      1,
      turn,
    );
  return (
    line('M0 -166V-66', metal, 3.4) +
    line('M6 -150q8 4 0 10t0 10', metal, 2) +
    arm(-38, 0) +
    arm(36, 26) +
    arm(-20, -6) +
    arm(22, 4, true) +
    form(oval(0, -58, 13, 11), metal, 4) +
    form(oval(0, -42, 7, 8), '#BFD3DC', 3) +
    web(-36, -62, 34, 8) +
    dust(0, -68, 30, 8)
  );
};

/** The red carpet has kept the fold over which one could stumble; a sign takes care of the rest. */
export const carpet: Furniture = () => {
  const red = '#B9525E';
  const shape = poly(
    [
      [-118, -112, 6],
      [124, -108, 6],
      [148, -6, 10],
      [40, -2, 4],
      [18, -8, 4],
      [-4, 0, 4],
      [-146, -6, 10],
    ],
    6,
  );
  return (
    soft(shape, '#4A2434', 0.35, 5) +
    form(
      shape,
      red,
      5,
      line('M-112 -100L-134 -12M116 -98L138 -12', '#E2AE6A', 5, 0.8) + stain(-70, -44, 34) + stain(84, -70, 24),
    ) +
    soft('M-130 -50Q-40 -40 30 -56T138 -50L138 -38Q40 -42 -20 -34T-132 -36Z', '#4A1E34', 0.5, 3) +
    form('M-130 -58Q-60 -84 0 -66T138 -62Q60 -40 0 -46T-132 -44Z', pale(red, 0.14), 6) +
    at(
      88,
      -26,
      soft(oval(4, 0, 26, 6), '#4A2434', 0.4, 3) +
        form('M-9 -52H9L21 0H-21Z', '#FFCB45', 4) +
        fill(oval(-1, -35, 4), '#5A3A44') +
        line('M-1 -30L-5 -20L4 -14L12 -17M-5 -20L-10 -10L-14 -4M-3 -28L8 -30M-3 -28L-11 -32', '#5A3A44', 3),
    )
  );
};

/** Nothing to wear: five bathrobes. */
export const rack: Furniture = ({ metal }, eye) => {
  const robe = (x: number, turn: number, colour: string, long: number) => {
    const sleeve = (side: number) =>
      form(`M${side * 12} 8L${side * 22} 12L${side * 31} 68L${side * 17} 71Z`, deep(colour, 0.25), 3) +
      form(`M${side * 32} 64L${side * 34} 74L${side * 16} 78L${side * 16} 68Z`, pale(colour, 0.5), 2);
    return at(
      x,
      -184,
      line('M0 -8q6 4 0 9L-14 8M0 1L14 8', '#8A6A5E', 2.4) +
        sleeve(-1) +
        sleeve(1) +
        form(
          `M-13 4L-4 2L0 10L4 2L13 4L18 ${long}H-18Z`,
          colour,
          5,
          line(`M0 44Q-3 70 2 ${long}`, deep(colour, 1), 2.4, 0.6),
        ) +
        line('M-9 3L1 44L9 3', pale(colour, 0.6), 5) +
        line('M-15 50H15M2 50L7 74M-2 50L-5 70', deep(colour, 0.9), 4),
      1,
      turn,
    );
  };
  return (
    eye.ground(140, 34, 0.36) +
    at(
      0,
      0,
      line('M-62 -4V-194H62V-4', deep(metal, 0.7), 9) +
        line('M-62 -4V-194H62V-4', pale(metal, 0.25), 5.4) +
        line('M-76 -3H-48M48 -3H76', metal, 7) +
        robe(-42, 3, '#E6C3C4', 122) +
        robe(-20, -2, '#F2DDD2', 116) +
        robe(40, -4, '#D8C4DE', 124) +
        robe(20, 2, '#F0D6C2', 114) +
        robe(0, 0, ROBE, 120),
      1,
      3.5,
    ) +
    stand('thong-sandal', -30, 2, 30, 12, { dusty: 0.5 }) +
    stand('thong-sandal', 6, 4, 30, -30, { dusty: 0.5 })
  );
};

/** The back of a mirror: all that she wants to see of it. */
export const mirrorBack = (d: string, wood: string, [x, y, w, h]: readonly [number, number, number, number]) =>
  at(8, 2, mirrorGlass(d, [x, y, w, h]) + line(d, '#FFFFFF', 2.4)) +
  form(d, wood, 6, grain(x, y, w, h, wood, 7)) +
  line(d, deep(wood, 0.9), 4, 0.5) +
  clip(
    d,
    line(`M${x} ${y + h * 0.3}h${w}M${x} ${y + h * 0.72}h${w}`, deep(wood, 0.6), 9, 0.7) +
      line(`M${x} ${y + h * 0.3 - 3}h${w}M${x} ${y + h * 0.72 - 3}h${w}`, pale(wood, 0.4), 2.4, 0.6),
  );

export const mirror: Furniture = ({ wood, wood2, metal }, eye) => {
  const d = arch(-38, -222, 76, 204, 38);
  return (
    eye.ground(92, 36, 0.38) +
    onWall(d, 6, 6) +
    at(
      0,
      0,
      mirrorBack(d, wood2, [-38, -222, 76, 204]) +
        pair((side) => knob(side * 26, -182, 3.4, metal) + knob(side * 26, -40, 3.4, metal)) +
        line('M-26 -182Q0 -168 26 -182', metal, 2) +
        note(2, -118, '没人', -7) +
        form(box(-44, -20, 88, 12, 4), wood, 4),
      1,
      -2,
    ) +
    pair((side) => form(rect(side * 36 - 5, -10, 10, 10), wood, 2)) +
    web(-34, -206, 42)
  );
};

/** Shoe boxes that came by post, and were never opened. */
const shoeBox = (x: number, y: number, w: number, colour: string, turn = 0) =>
  at(
    x,
    y,
    form(rect(-w / 2, -20, w, 20), colour, 3) +
      form(rect(-w / 2 - 2, -24, w + 4, 8), pale(colour, 0.25), 2) +
      fill(rect(-6, -24, 12, 24), '#E9D3A8', 0.9) +
      fill(rect(w * 0.2, -13, w * 0.18, 8), '#FFF8EA', 0.9),
    1,
    turn,
  );

export const wardrobe: Furniture = ({ wood, wood2, metal, cloth2 }, eye) => {
  const body = box(-88, -236, 176, 230, 8);
  const door = poly(
    [
      [-84, -226],
      [-4, -226],
      [-4, -14],
      [-84, -14],
    ],
    5,
  );
  const panel = (x: number) =>
    line(box(x, -214, 60, 80, 6), deep(wood, 0.8), 3, 0.6) + line(box(x, -122, 60, 96, 6), deep(wood, 0.8), 3, 0.6);
  return (
    eye.ground(210, 40, 0.4) +
    pair((side) => form(rect(side * 76 - 8, -10, 16, 10), deep(wood, 0.5), 2)) +
    form(body, wood, 9, grain(-88, -236, 176, 230, wood, 9)) +
    fill(rect(2, -226, 80, 212), lin(['#6A4658', '#4A2F48'])) +
    clip(
      rect(2, -226, 80, 212),
      [12, 26, 40, 54, 68]
        .map((x, i) =>
          form(
            curve([
              [x - 9, -214],
              [x + 9, -214],
              [x + 13, -150],
              [x + 11, -70],
              [x - 12, -74],
              [x - 12, -150],
            ]),
            ['#D8A88E', '#6FA392', '#C9808A', '#D9C3A0', '#8E86B4'][i],
            4,
          ),
        )
        .join('') +
        [0, 1, 2]
          .map((i) => shoeBox(42 + (i % 2) * 5, -14 - i * 22, 62, ['#C98A8E', '#D9B98A', '#9AA9B8'][i]))
          .join(''),
    ) +
    form(door, wood2, 6, panel(-74)) +
    knob(-14, -120, 5, metal) +
    at(84, -226, form('M0 0H34L26 206L-2 212Z', wood2, 5, line('M8 14H27L22 96H6Z', deep(wood, 0.8), 3, 0.5)), 1, 5) +
    form(
      curve([
        [70, -66],
        [88, -70],
        [104, -40],
        [108, -4],
        [88, -8],
        [78, -30],
      ]),
      '#C9808A',
      4,
    ) +
    form(box(-96, -246, 192, 14, 4), wood2, 4) +
    [
      [-54, -246, 70, '#D9B98A', 0],
      [24, -246, 74, '#B7A0C4', 0],
      [-42, -270, 66, '#C98A8E', 2],
      [30, -270, 62, '#8FB0A6', -3],
      [-16, -293, 64, '#E2C9A4', -5],
    ]
      .map(([x, y, w, colour, turn]) =>
        shoeBox(x as number, y as number, w as number, colour as string, turn as number),
      )
      .join('') +
    [0, 1, 2, 3]
      .map((i) =>
        shoeBox(-104 + (i % 2) * 5, -2 - i * 23, 58, ['#9AA9B8', '#D9B98A', '#C98A8E', cloth2][i], i === 3 ? -4 : 0),
      )
      .join('') +
    note(-42, -170, '下次', 5, '#FFC4CE') +
    web(-88, -236, 40)
  );
};

/** A blanket keeps the city out; somebody has cut a small hole to look through. */
export const window: Furniture = ({ trim, metal }) => {
  const outer = arch(-84, -288, 168, 288, 70);
  const blanket: Point[] = [
    [-84, -270, true],
    [-30, -262],
    [30, -268],
    [86, -262, true],
    [82, -150],
    [88, -40, true],
    [50, -50],
    [10, -40],
    [-40, -52],
    [-88, -42, true],
    [-80, -160],
  ];
  const violet = '#9D84A8';
  return (
    onWall(outer, 6, 8) +
    form(outer, trim, 7) +
    fill(arch(-72, -276, 144, 270, 60), lin(['#3A3474', '#8A5C9C'])) +
    line('M0 -276V0M-72 -66H72', trim, 7) +
    form(
      curve(blanket),
      violet,
      10,
      [-50, -18, 16, 52].map((x) => line(`M${x} -262Q${x + 8} -150 ${x - 4} -44`, deep(violet, 1), 4, 0.45)).join('') +
        patch(-40, -112, 34, '#C59A9E', 8),
    ) +
    fill(oval(-26, -166, 15, 13), '#3A3474') +
    fill(oval(-21, -170, 5), '#FFF1C9') +
    line(oval(-26, -166, 15, 13), deep(violet, 1), 2.4, 0.8) +
    [-78, -28, 30, 80].map((x) => knob(x, -262, 4, metal)).join('') +
    form(box(-90, -7, 180, 8, 3), trim, 3)
  );
};

/** The stairs creak, and on every second step something waits to be carried up. */
export const stairs: Furniture = ({ wood, wood2, trim, wall }) => {
  const alcove = arch(-100, -366, 200, 366, 84);
  const hall = arch(-88, -354, 176, 354, 74);
  const half = (i: number) => 86 - i * 3.4;
  const flight = Array.from({ length: 12 }, (_, n) => {
    const i = 11 - n;
    const [w, y] = [half(i), -i * 21.5];
    const broken = i === 3;
    return (
      fill(rect(-w, y - 15, w * 2, 15), lin([deep(wood, 0.4), deep(wood, 1)])) +
      (broken
        ? form(`M${-w} ${y - 22}H-14L-6 ${y - 14}L-20 ${y - 9}H${-w}Z`, wood2, 3) +
          form(`M${w} ${y - 22}H16L8 ${y - 6}L22 ${y - 12}H${w}Z`, wood2, 3)
        : form(rect(-w, y - 22, w * 2, 9), mix(wood2, wood, (i % 3) * 0.3), 3))
    );
  }).join('');
  return (
    onWall(alcove, 5, 6) +
    form(alcove, trim, 7) +
    fill(hall, lin([deep(wall, 0.6), '#7A5F74'])) +
    clip(hall, flight + web(-86, -350, 90) + dust(0, -250, 110, 16)) +
    pair(
      (side) =>
        line(`M${side * 91} -50L${side * 52} -290`, deep(wood, 0.7), 8) +
        line(`M${side * 91} -50L${side * 52} -290`, wood2, 5) +
        form(box(side * 91 - 7, -62, 14, 62, 4), wood, 5),
    ) +
    shoeBox(-46, -21, 60, '#C98A8E', -2) +
    shoeBox(-42, -45, 54, '#D9B98A', 3) +
    stand('package', 50, -64, 46, 0, { dusty: 0.25 }) +
    stand('teddy-bear', -20, -152, 40, -6, { dusty: 0.3 })
  );
};

// ---- its floors and walls ----

/** The same boards as later, unwaxed for years. */
export const floor = (theme: Theme, width: number, depth: number) =>
  lowerFloor(0, theme, width, depth) +
  clip(
    rect(-width / 2, -depth / 2, width, depth),
    stain(-330, 60, 70) +
      stain(330, 90, 90) +
      crack(420, -70, 0.8) +
      crack(-450, 50, 0.7, 60) +
      dust(60, 100, 420, 60) +
      dust(-300, -90, 260, 40),
  ) +
  dusk(width, depth);

export function wall({ wall: colour, wall2, trim }: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2, -height / 2];
  const stripe = Array.from({ length: 5 }, (_, i) =>
    fill(rect(left + ((i + 0.25) * width) / 5, top, width / 10, height - 70), pale(colour, 0.3), 0.7),
  ).join('');
  return (
    fill(rect(left - 1, top, width + 2, height), lin([deep(colour, 0.25), colour])) +
    stripe +
    fill(rect(left - 1, top + height - 74, width + 2, 74), lin([wall2, deep(wall2, 0.4)])) +
    form(rect(left - 3, top + height - 78, width + 6, 9), trim, 2) +
    fill(rect(left - 1, top + height - 14, width + 2, 14), trim) +
    dusk(width - 2, height)
  );
}

/** What is left on the wall when all is carried out: damp, and the pale shapes of what has hung and stood there. */
export const marks = () => {
  const stain = (x: number, y: number, w: number, h: number) => {
    const edge = curve([
      [x - w, y - 4, true],
      [x - w * 0.8, y + h * 0.5],
      [x - w * 0.3, y + h * 0.7],
      [x - w * 0.1, y + h],
      [x + w * 0.3, y + h * 0.6],
      [x + w * 0.8, y + h * 0.55],
      [x + w, y - 4, true],
    ]);
    return fill(edge, '#8A6A86', 0.22) + line(edge, '#7A5674', 4, 0.28);
  };
  const ghost = (d: string) => fill(d, '#FFF1E4', 0.3) + line(d, '#6F5878', 3, 0.35);
  const hook = (x: number, y: number) => fill(oval(x, y, 4), '#5E4A6A') + crack(x, y, 0.3);
  return (
    stain(-340, -828, 130, 96) +
    stain(-120, -828, 70, 50) +
    stain(250, -828, 150, 120) +
    stain(500, -828, 80, 60) +
    ghost(oval(33, -632, 54, 66)) +
    hook(33, -690) +
    ghost(rect(398, -610, 96, 214)) +
    ghost(rect(190, -470, 220, 74)) +
    hook(-200, -640) +
    hook(-160, -640) +
    note(-180, -585, '谢谢', 5) +
    crack(-300, -560, 1) +
    crack(300, -600, 0.8)
  );
};

/** Where the paper has let go of the wall. */
export const peel = ({ wall: colour }: Theme) => {
  const bare = curve([
    [-34, -52],
    [6, -64],
    [36, -40],
    [30, 6],
    [12, 34],
    [-10, 22],
    [-30, -10],
  ]);
  return (
    fill(bare, lin(['#D8BFBE', '#C2A4AC'])) +
    line(bare, deep(colour, 1), 2.4, 0.5) +
    crack(-6, -48, 0.5) +
    form(
      curve([
        [-12, 20],
        [12, 34],
        [26, 30],
        [20, 58],
        [2, 66],
        [-8, 48],
      ]),
      pale(colour, 0.1),
      4,
    )
  );
};
