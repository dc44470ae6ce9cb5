/** The home in which she has hidden for eight months: everything faces the wall, and the bathtub is the best room. */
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
  random,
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
const dusk = (width: number, height: number, strength = 0.25) =>
  fill(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height + 4), '#4A2C80', strength);
const ROBE = '#E9B9BE';
/** A note in her own hand. */
const note = (x: number, y: number, words: string, turn = -6, colour = '#FFE27A') =>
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
const mirrorBack = (d: string, wood: string, [x, y, w, h]: readonly [number, number, number, number]) =>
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

// ---- the bathroom ----

export const bathMirror: Furniture = ({ wood2, metal }) => {
  const d = oval(0, -68, 48, 60);
  return (
    onWall(d, 7, 9) +
    line('M-30 -118L0 -140L30 -118', metal, 2.6) +
    knob(0, -140, 4, metal) +
    at(0, 0, mirrorBack(d, wood2, [-48, -128, 96, 120]), 1) +
    note(0, -64, '休息中', 4)
  );
};

export const washstand: Furniture = ({ linen, metal }, eye) => {
  const white = pale(linen, 0.35);
  const bowl = curve([
    [-56, -98, true],
    [56, -98, true],
    [50, -76],
    [26, -62],
    [-26, -62],
    [-50, -76],
  ]);
  return (
    eye.ground(70, 30, 0.36) +
    form(
      curve([
        [-17, -66, true],
        [17, -66, true],
        [12, -30],
        [22, 0, true],
        [-22, 0, true],
        [-12, -30],
      ]),
      white,
      7,
    ) +
    form(bowl, white, 8, soft(oval(10, -80, 16, 6), '#B89A6A', 0.4, 3)) +
    form(oval(0, -99, 58, 11), pale(white, 0.4), 5) +
    fill(oval(0, -98, 46, 7), '#C9C2CC') +
    line('M0 -104V-124Q0 -134 12 -132', deep(metal, 0.4), 9) +
    line('M0 -104V-124Q0 -134 12 -132', pale(metal, 0.35), 5.5) +
    crack(30, -96, 0.34) +
    stand('lotion-bottle', -42, -100, 34, -4, { dusty: 0.3 }) +
    stand('toothbrush', -18, -102, 26, 12, { dusty: 0.2 }) +
    stand('soap', 40, -101, 24, 0, { dusty: 0.3 }) +
    stand('nail-polish', 26, -102, 22, 8, { dusty: 0.3 })
  );
};

/** The pipe behind the washstand, mended with everything that was at hand. */
export const pipe: Furniture = ({ metal }) => {
  const tube = (d: string) =>
    line(d, deep(metal, 0.9), 15) + line(d, pale(metal, 0.25), 11) + at(-2.5, -2, line(d, pale(metal, 0.75), 3, 0.8));
  const joint = (x: number, y: number) => form(box(x - 11, y - 6, 22, 12, 4), '#C79A5E', 4);
  return (
    tube('M-22 -150V-84Q-22 -72 -10 -72H8Q22 -72 22 -58V0') +
    joint(-22, -112) +
    joint(22, -28) +
    form(box(-12, -84, 25, 24, 6), '#F2A6B0', 4, line('M-12 -76H14M-12 -68H14', '#D87A8C', 2.4, 0.7)) +
    form(oval(-22, -134, 13, 5), '#B9525E', 3) +
    line('M-34 -134H-10', '#8E3A4A', 4)
  );
};

/** What comes out as soon as the washstand is gone. */
export const leak = () => {
  const spray = [-70, -48, -24, 0, 24, 50].map((turn, i) =>
    at(
      0,
      0,
      line(`M0 -8Q${i % 2 ? 6 : -6} -30 ${i % 2 ? 14 : -10} ${-52 - (i % 3) * 8}`, '#8FD8F6', 6, 0.8) +
        line('M0 -12V-38', '#FFFFFF', 2, 0.8),
      1,
      turn,
    ),
  );
  const drop = (x: number, y: number, r: number) =>
    form(
      curve([
        [x, y - r * 1.9, true],
        [x + r, y],
        [x, y + r],
        [x - r, y],
      ]),
      '#7FD0F4',
      2,
    ) + fill(oval(x - r * 0.3, y - r * 0.1, r * 0.28), '#FFFFFF');
  return (
    spray.join('') +
    drop(-46, -18, 6) +
    drop(52, -8, 7) +
    drop(-20, 26, 7) +
    drop(26, 44, 6) +
    drop(4, 66, 5) +
    form(oval(8, 84, 46, 8), '#9CDDF5', 3)
  );
};

/** Reading corner, with a cushion. */
export const toilet: Furniture = ({ linen }, eye) => {
  const white = pale(linen, 0.45);
  return (
    eye.ground(70, 34, 0.4) +
    eye.far(22, form(box(-34, -112, 68, 54, 8), white, 7) + form(box(-38, -118, 76, 11, 5), pale(white, 0.3), 3)) +
    form(
      curve([
        [-22, -42, true],
        [22, -42, true],
        [17, -18],
        [24, 0, true],
        [-24, 0, true],
        [-17, -18],
      ]),
      white,
      7,
    ) +
    form(
      curve([
        [-38, -54],
        [0, -60],
        [38, -54],
        [34, -36],
        [14, -26],
        [-14, -26],
        [-34, -36],
      ]),
      white,
      7,
    ) +
    form(oval(0, -56, 40, 12), ROBE, 6, line(oval(0, -56, 28, 7), '#FFFFFF', 2.4, 0.6)) +
    stand('open-book', 2, -54, 36, -8) +
    stand('potted-plant', -16, -114, 36, 0, { dusty: 0.5 }) +
    stand('roll-of-paper', 19, -114, 26) +
    [0, 1, 2, 3]
      .map((i) => form(box(38 + (i % 2) * 3, -8 - i * 7, 34, 7, 1), ['#C98A8E', '#8FB0A6', '#E2C07A', '#A79AC4'][i], 2))
      .join('')
  );
};

const rubberDuck = () =>
  form(
    curve([
      [-15, -12],
      [-2, -14],
      [8, -12],
      [17, -19],
      [15, -4],
      [6, 1],
      [-10, 1],
      [-17, -4],
    ]),
    '#FFD045',
    4,
  ) +
  form(oval(-9, -19, 9.5), '#FFD045', 4) +
  form(
    curve([
      [-17, -20],
      [-25, -17],
      [-17, -14],
    ]),
    '#FF8A4C',
    1.6,
  ) +
  fill(oval(-12, -21, 1.8, 2.3), '#4A2434') +
  line('M2 -8q6 4 10 -2', deep('#FFD045', 1), 2, 0.7);

/** Her real bed. It has fairy lights, snacks and a good connection. */
export const tub: Furniture = ({ linen, metal }, eye) => {
  const white = pale(linen, 0.4);
  const body = curve([
    [-108, -86, true],
    [108, -86, true],
    [104, -58],
    [82, -22],
    [46, -12],
    [-46, -12],
    [-82, -22],
    [-104, -58],
  ]);
  const quilt: Point[] = [
    [-44, -92, true],
    [-10, -112],
    [34, -118],
    [76, -108],
    [104, -90, true],
    [98, -66],
    [88, -44],
    [70, -52],
    [54, -40],
    [36, -50],
    [18, -38],
    [0, -52],
    [-20, -46],
    [-36, -66],
  ];
  const lights: Point[] = [
    [-112, -84],
    [-84, -72],
    [-56, -82],
    [-30, -70],
    [0, -80],
  ];
  return (
    eye.ground(206, 52, 0.42) +
    pair((side) =>
      form(
        curve([
          [side * 64, -20],
          [side * 84, -26],
          [side * 88, -10],
          [side * 78, 0],
          [side * 66, -2],
          [side * 70, -12],
        ]),
        metal,
        4,
      ),
    ) +
    form(oval(0, -88, 112, 17), pale(white, 0.3), 5) +
    fill(oval(0, -87, 99, 11), '#A999AE') +
    at(
      -68,
      -100,
      form(puff(-28, -22, 58, 42, 6), '#FFF6E8', 7) + form(puff(-18, -34, 52, 36, 6), '#F6CBB8', 6),
      1,
      -12,
    ) +
    form(body, white, 11, stain(-60, -40, 26)) +
    form(
      curve(quilt),
      '#B79AD0',
      9,
      [0, 26, 54, 80].map((x) => line(`M${x - 10} -108Q${x + 6} -80 ${x} -44`, deep('#B79AD0', 1), 3, 0.45)).join('') +
        [
          [14, -88],
          [44, -74],
          [74, -88],
          [60, -100],
          [28, -62],
        ]
          .map(([x, y]) => fill(oval(x, y, 4.4), '#FFE9B8', 0.85))
          .join(''),
    ) +
    line('M-112 -84Q-98 -66 -84 -72T-56 -82T-30 -70T0 -80', '#7A5A6E', 1.8) +
    lights.map(([x, y]) => glow(x, y + 4, 15, '#FFD98A', 0.7) + fill(oval(x, y + 4, 3.4, 4.4), '#FFF3C8')).join('') +
    form(
      poly(
        [
          [-34, -112],
          [22, -116],
          [26, -106],
          [-32, -102],
        ],
        3,
      ),
      '#C79A6E',
      3,
    ) +
    stand('laptop', -6, -106, 46, -3) +
    stand('popcorn', -34, -102, 32, -6) +
    at(94, -90, rubberDuck()) +
    stand('thong-sandal', -100, 6, 30, 20, { dusty: 0.4 })
  );
};

/** Forty hotel shampoos, and supplies for the winter. */
export const bathCase: Furniture = ({ wood, wood2, metal }, eye) => {
  const inside = rect(-39, -214, 78, 146);
  const ledge = (y: number) => form(rect(-39, y, 78, 6), wood2, 2);
  const row = (y: number, names: readonly string[], size: number) =>
    names
      .map((name, i) => stand(name, -27 + (i * 54) / (names.length - 1), y, size, ((i * 37) % 13) - 6, { dusty: 0.25 }))
      .join('');
  return (
    eye.ground(96, 32, 0.4) +
    form(box(-47, -224, 94, 218, 7), wood, 8) +
    fill(inside, lin(['#8E6A7E', '#5A3E56'])) +
    clip(
      inside,
      ledge(-168) +
        ledge(-120) +
        row(-167, ['lotion-bottle', 'lotion-bottle', 'lotion-bottle', 'lotion-bottle'], 30) +
        row(-119, ['cup-with-straw', 'chocolate-bar', 'cookie'], 30) +
        row(-68, ['roll-of-paper', 'roll-of-paper', 'roll-of-paper'], 30) +
        stand('roll-of-paper', -12, -92, 28) +
        stand('roll-of-paper', 14, -92, 28),
    ) +
    form(box(-40, -62, 80, 50, 5), wood2, 4, line(box(-30, -54, 60, 34, 4), deep(wood, 0.7), 2.6, 0.6)) +
    knob(0, -37, 4, metal) +
    at(
      44,
      -218,
      form('M0 0H26L20 140L-2 146Z', wood2, 4, line('M6 12H20L16 126H4Z', deep(wood, 0.8), 2.4, 0.5)),
      1,
      7,
    ) +
    stand('sponge', -22, -222, 28) +
    stand('basket', 16, -222, 38, 0, { dusty: 0.3 })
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

const tiles = (
  left: number,
  top: number,
  width: number,
  height: number,
  w: number,
  h: number,
  colours: readonly string[],
  seed: number,
) => {
  const next = random(seed);
  let drawn = '';
  for (let y = 0; y < height - 1; y += h)
    for (let x = 0; x < width - 1; x += w) {
      const lost = next() > 0.95;
      const colour = colours[Math.floor(next() * colours.length)];
      drawn += lost
        ? fill(rect(left + x + 1, top + y + 1, w - 2, h - 2), '#B9A49C')
        : form(box(left + x + 1, top + y + 1, w - 2, h - 2, 3), colour, 2.4);
    }
  return drawn;
};

export const bathFloor = (_: Theme, width: number, depth: number) =>
  fill(rect(-width / 2 - 2, -depth / 2 - 2, width + 4, depth + 4), '#8E7F92') +
  tiles(-width / 2, -depth / 2, width, depth, width / 24, depth / 5, ['#B9AFC4', '#C9BFD0', '#A99EB8'], 9) +
  dusk(width, depth) +
  soft(oval(-40, 10, 90, 16), '#E6F3F8', 0.5, 4);

export const bathWall = (_: Theme, width: number, height: number) => {
  const [left, top] = [-width / 2, -height / 2];
  return (
    fill(rect(left - 1, top, width + 2, height), lin(['#D9B4BE', '#EBD0CC'])) +
    fill(rect(left - 1, top + 196, width + 2, height - 196), '#9C8CA0') +
    tiles(left, top + 200, width, height - 200, width / 5, (height - 200) / 6, ['#C6DAD9', '#B9CFD1', '#D2E0DC'], 5) +
    form(rect(left - 3, top + 190, width + 6, 12), '#B98E9C', 3) +
    dusk(width - 2, height)
  );
};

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

/** A plumber's wrench. Its jaws hold 0,0, round which it turns. */
export const wrench = () => {
  const steel = '#9DB4CE';
  return at(
    0,
    0,
    form('M-8 20H8L11 104Q0 116 -11 104Z', '#E8604F', 5, line('M-2 34V96', '#FFB9A6', 3, 0.8)) +
      form(box(-9, 8, 18, 22, 4), steel, 4) +
      form(
        curve([
          [-20, -16, true],
          [-11, -20, true],
          [-9, -5],
          [0, 2],
          [9, -5],
          [11, -20, true],
          [20, -16, true],
          [22, 2],
          [11, 14],
          [-11, 14],
          [-22, 2],
        ]),
        steel,
        5,
      ) +
      knob(0, 19, 4.4, '#F2BE55'),
    1,
    -38,
  );
};
