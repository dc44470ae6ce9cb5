/** Style 3, the kitchen: the counter of the café that closed the year he began to study, saved piece by piece. */
import {
  arch,
  at,
  bloom,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  glow,
  grain,
  heart,
  knob,
  leaf,
  lin,
  line,
  mix,
  oval,
  pair,
  pale,
  poly,
  soft,
  stand,
  type Theme,
} from '../../kit';
import { extrude } from '../../room/extrude';
import { form, type Piece } from '../../room/form';
import { cup, slab, TABLE } from './joinery';
import { type Backrest, bowl, jar, seatSix, steam } from './kitchen';

/** A cake counter that cools. The milk lives below, the reasons to come home above. */
export const cakeFridge: Piece = (_, { wood, metal, cloth, linen, pop }, eye) => {
  const [w, h] = [140, 264];
  const body = arch(-w / 2, -h, w, h - 10, 64);
  const glass = arch(-w / 2 + 13, -h + 14, w - 26, 142, 54);
  const shelf = (y: number) => form(box(-58, y, 116, 6, 2), metal, 2);
  const slice = (x: number, y: number, colour: string) =>
    form(
      `M${x - 15} ${y}V${y - 17}L${x + 16} ${y - 12}V${y}Z`,
      colour,
      3,
      fill(`M${x - 20} ${y - 9}H${x + 20}V${y - 6}H${x - 20}Z`, '#FFF3DE'),
    ) + form(oval(x - 7, y - 19, 4), '#E2403E', 1.4);
  const cake = (x: number, y: number) =>
    form(`M${x - 23} ${y - 25}H${x + 23}V${y - 4}Q${x} ${y + 4} ${x - 23} ${y - 4}Z`, '#FFE9D6', 4) +
    form(`M${x - 24} ${y - 25}Q${x} ${y - 36} ${x + 24} ${y - 25}q1 13 -6 9t-9 1t-9 2t-9 -3t-9 3t-6 -12Z`, cloth, 3) +
    [-13, 0, 13].map((dx) => form(oval(x + dx, y - 31, 4.4), '#E2403E', 1.6)).join('');
  return (
    eye.ground(w, 54, 0.38) +
    pair((s) => form(oval(s * 52, -7, 9, 8), metal, 3)) +
    extrude(eye, body, 50, wood, [-h, -10]) +
    eye.far(20, stand('teapot', 0, -h - 3, 42, 0, { tone: pop })) +
    form(body, wood, 8) +
    form(glass, metal, 4) +
    clip(
      arch(-w / 2 + 18, -h + 19, w - 36, 132, 49),
      fill(box(-80, -h, 160, 170, 0), lin(['#FFF6D6', '#FFE3A8'])) +
        glow(0, -h + 26, 70, '#FFFFFF', 0.9) +
        shelf(-196) +
        cake(0, -200) +
        shelf(-154) +
        slice(-30, -154, '#8A4F3C') +
        slice(8, -154, '#F3B65E') +
        stand('doughnut', 38, -153, 26) +
        stand('cupcake', -34, -110, 34) +
        stand('croissant', 2, -108, 36) +
        stand('cupcake', 36, -110, 34) +
        fill('M-60 -100L10 -270H36L-34 -100Z', '#FFFFFF', 0.3),
    ) +
    form(box(-w / 2 + 13, -96, w - 26, 70, 8), pale(wood, 0.12), 5, grain(-54, -92, 108, 60, wood, 4)) +
    form(box(-46, -86, 92, 50, 6), cloth, 4, fill(heart(0, -62, 13), pale(linen, 0.2))) +
    form(box(w / 2 - 23, -200, 9, 52, 5), metal, 3) +
    pair((s) => knob(s * 42, -32, 3.4, metal)) +
    glint(-32, -h + 34, 1)
  );
};

/** It thinks that it is an espresso machine: a copper boiler with an eagle's pride, levers for knobs and a cup rail. */
export const coffeeStove: Piece = (_, { cloth, metal, wood, linen }, eye) => {
  const [w, h, d] = [176, 112, 62];
  const copper = '#E08E5E';
  const dome = curve([
    [-66, -218, true],
    [-70, -300],
    [-52, -356],
    [0, -376],
    [52, -356],
    [70, -300],
    [66, -218, true],
  ]);
  const bands = [-330, -282, -236]
    .map((y, i) => form(box(-74 + (i ? 0 : 8), y, 148 - (i ? 0 : 16), 13, 6), metal, 3))
    .join('');
  const gauge =
    form(oval(0, -304, 22), metal, 4) +
    fill(oval(0, -304, 16), '#FFFDF4') +
    line('M-10 -298A12 12 0 1 1 10 -298', '#E8604F', 2.4) +
    line('M0 -304L8 -312', '#5A3040', 3) +
    fill(oval(0, -304, 2.6), '#5A3040');
  const finial =
    form(box(-6, -398, 12, 26, 5), metal, 3) +
    form(
      curve([
        [0, -400],
        [-12, -412],
        [-34, -428],
        [-20, -404],
        [-10, -394],
        [10, -394],
        [20, -404],
        [34, -428],
        [12, -412],
      ]),
      metal,
      4,
    ) +
    knob(0, -414, 7, metal);
  const group = (x: number) =>
    form(box(x - 16, -222, 32, 22, 7), metal, 4) +
    form(box(x - 12, -202, 24, 11, 4), '#F3F0EC', 3) +
    line(`M${x} -196L${x + 2} -184`, metal, 5) +
    form(
      poly(
        [
          [x - 6, -200],
          [x + 6, -200],
          [x + 8, -172],
          [x - 8, -172],
        ],
        5,
      ),
      wood,
      3,
    ) +
    line(`M${x} -222V-250`, metal, 6) +
    form(oval(x, -258, 7, 12), wood, 3);
  const cups = [-48, -24, 0, 24, 48].map((x) => bowl(x, -134, 22, linen, '#9C5F40')).join('');
  const wand = (s: -1 | 1) =>
    line(`M${s * 72} -226Q${s * 100} -220 ${s * 90} -150`, deep(metal, 0.4), 7) +
    line(`M${s * 72} -227Q${s * 99} -221 ${s * 89} -152`, pale(metal, 0.4), 2.6);
  const oven = box(-72, -84, 144, 62, 14);
  return (
    eye.ground(w, d, 0.38) +
    eye.block(-w / 2, -h, w, h - 10, d, cloth, { radius: 18, lid: '#F3E3D6' }) +
    pair((s) => form(box(s * 70 - 9, -12, 18, 12, 4), metal, 3)) +
    form(oven, metal, 5) +
    fill(box(-64, -76, 128, 46, 9), lin(['#4A2630', '#F08A4A'])) +
    clip(
      box(-64, -76, 128, 46, 9),
      glow(0, -32, 70, '#FFE08A', 0.9, 22) + stand('croissant', -26, -34, 40) + stand('croissant', 22, -34, 40),
    ) +
    form(box(-50, -94, 100, 9, 5), pale(metal, 0.3), 2.6) +
    eye.far(
      30,
      pair(wand) +
        soft(oval(0, -122, 76, 8), '#5A2A24', 0.4, 4) +
        form(box(-78, -226, 156, 92, 16), linen, 8) +
        form(box(-64, -196, 128, 54, 9), deep(copper, 0.9), 4) +
        form(
          dome,
          copper,
          14,
          fill(
            curve([
              [-52, -226],
              [-56, -300],
              [-40, -344],
              [-30, -346],
              [-40, -300],
              [-36, -226],
            ]),
            '#FFFFFF',
            0.5,
          ),
        ) +
        bands +
        gauge +
        finial +
        group(-40) +
        group(40) +
        steam(-84, -150, 0.6) +
        steam(70, -216, 0.5),
    ) +
    eye.far(10, form(box(-80, -118, 160, 10, 5), metal, 3) + cups)
  );
};
/** A bar with a brass foot rail. Behind it a mirror, so that nobody drinks alone. */
export const barCounter: Piece = (_, { wood, wood2, linen, cloth, pop, metal }, eye) => {
  const [w, h, d] = [214, 112, 62];
  const panel = (x: number) =>
    form(
      arch(x - 28, -94, 56, 66, 20),
      pop,
      4,
      Array.from({ length: 5 }, (_, i) => line(`M${x - 24 + i * 12} -96V-26`, deep(pop, 0.7), 2, 0.4)).join(''),
    ) + line(arch(x - 28, -94, 56, 66, 20), metal, 3.4);
  const mirrorShape = arch(-92, -270, 184, 122, 60);
  const glass = arch(-81, -259, 162, 102, 50);
  const bottle = (x: number, y: number, colour: string, high = 40) =>
    form(
      `M${x - 8} ${y}V${y - high * 0.56}Q${x - 7} ${y - high * 0.7} ${x - 3} ${y - high * 0.74}V${y - high}H${x + 3}V${y - high * 0.74}Q${x + 7} ${y - high * 0.7} ${x + 8} ${y - high * 0.56}V${y}Z`,
      colour,
      3,
      fill(box(x - 9, y - 18, 18, 10, 0), '#FFF3DE', 0.9),
    ) + fill(box(x - 3.6, y - high - 3, 7.2, 6, 2), wood);
  const shelf = (y: number, half: number) =>
    form(box(-half, y, half * 2, 9, 3), metal, 3) + fill(box(-half + 4, y + 9, half * 2 - 8, 6, 0), '#5A2A24', 0.2);
  return (
    eye.ground(w, d, 0.34) +
    eye.far(
      d,
      form(mirrorShape, wood, 7, grain(-92, -270, 184, 122, wood, 6)) +
        fill(glass, lin(['#FFF6E6', '#F7D9BE', '#E9BFA2'], [0, 0, 1, 1])) +
        clip(glass, fill('M-60 -150L0 -270H32L-28 -150Z', '#FFFFFF', 0.45)) +
        line(glass, metal, 3.4) +
        shelf(-206, 98) +
        bottle(-66, -206, '#7FB8A2') +
        bottle(-46, -206, cloth, 46) +
        bottle(-26, -206, '#F3C777', 38) +
        [0, 1, 2].map((i) => bowl(6, -220 - i * 9, 34, i % 2 ? pop : linen)).join('') +
        jar(42, -206, 26, 32, '#B8754E', metal) +
        jar(70, -206, 22, 26, '#FFE3B8', metal) +
        shelf(-164, 104) +
        [-88, -64, -40].map((x) => cup(x, -166, x === -64 ? cloth : linen, '#9C5F40', 0.76)).join(''),
    ) +
    eye.block(-w / 2, -h, w, h - 8, d, wood, { radius: 10, lid: linen }) +
    panel(-68) +
    panel(0) +
    panel(68) +
    line('M-104 -16H104', deep(metal, 0.5), 8) +
    line('M-104 -17.4H104', pale(metal, 0.4), 3) +
    form(
      box(-w / 2 - 5, -h - 3, w + 10, 14, 6),
      linen,
      3,
      line('M-90 -109q20 6 40 0M10 -106q26 -5 60 1', mix(wood2, linen, 0.5), 2, 0.5),
    ) +
    eye.far(
      30,
      fill(oval(50, -h - 4, 32, 8), deep(linen, 1)) +
        fill(oval(50, -h - 2, 28, 6), '#E2B08C') +
        line('M36 -118V-148Q36 -166 51 -166Q64 -166 64 -148', deep(metal, 0.5), 9) +
        line('M35 -118V-148Q35 -167 51 -167Q64 -167 64 -148', pale(metal, 0.4), 3),
    ) +
    eye.far(
      22,
      form('M-92 -124L-40 -124L-46 -112H-86Z', wood2, 3) +
        stand('tangerine', -78, -122, 24) +
        stand('lemon', -60, -122, 24) +
        stand('red-apple', -68, -132, 24) +
        form(arch(-28, -h - 28, 40, 28, 18), '#FFFDF6', 2, fill(oval(-8, -h - 7, 14, 7), '#D98A55')) +
        knob(-8, -h - 30, 3.6, metal),
    )
  );
};

/** A milk can. It has forgiven him for what he throws into it. */
export const milkCan: Piece = (_, { metal, wood, linen, cloth }, eye) => {
  const can = curve([
    [-33, 0, true],
    [-36, -30],
    [-34, -54],
    [-19, -72],
    [-19, -84, true],
    [19, -84, true],
    [19, -72],
    [34, -54],
    [36, -30],
    [33, 0, true],
  ]);
  return (
    eye.ground(68, 40, 0.36) +
    pair((s) => line(`M${s * 20} -76q${s * 22} 0 ${s * 15} 22`, deep(metal, 0.4), 6)) +
    form(
      can,
      metal,
      9,
      fill(box(-25, -52, 8, 44, 4), '#FFFFFF', 0.6) +
        fill('M-60 -14H60V-8H-60ZM-60 -58H60V-54H-60Z', deep(metal, 0.8), 0.6),
    ) +
    form(oval(0, -34, 17, 15), linen, 3, fill(heart(0, -33, 8), cloth)) +
    form(oval(0, -85, 27, 8), pale(metal, 0.2), 3) +
    form('M-14 -87Q0 -106 14 -87Z', metal, 3) +
    knob(0, -98, 5, wood)
  );
};

/** Three copper bells, tuned to supper; around the hook. */
export const copperLamps = ({ metal, wood, glow: light, pop }: Theme) => {
  const bell = (x: number, drop: number, size: number, colour: string) =>
    line(`M${x * 0.5} 6Q${x * 0.9} ${drop * 0.4} ${x} ${drop}`, deep(wood, 0.7), 3.4) +
    at(
      x,
      drop,
      glow(0, 58, 78, light, 0.85, 66) +
        form(oval(0, 51, 15, 12), '#FFF9DC', 3) +
        form(
          curve([
            [-7, 0, true],
            [7, 0, true],
            [10, 14],
            [30, 28],
            [39, 50, true],
            [0, 55],
            [-39, 50, true],
            [-30, 28],
            [-10, 14],
          ]),
          colour,
          8,
          fill('M-25 44Q-20 26 -7 20L-10 32Q-17 36 -18 46Z', '#FFFFFF', 0.6),
        ) +
        fill(oval(0, 51, 36, 4.4), '#FFF0B8') +
        form(box(-8, -7, 16, 10, 4), wood, 2),
      size,
    );
  return (
    form(box(-52, 0, 104, 9, 4), wood, 3) +
    bell(-62, 50, 1, metal) +
    bell(62, 40, 0.94, metal) +
    bell(0, 80, 1.06, mix(pop, metal, 0.08))
  );
};

/** A marble top on feet from the iron foundry, laid for six and for whoever rings. */
export const marbleTable: Piece = (_, { wood, linen, cloth, pop, metal }, eye) => {
  const { width: w, depth: d, height: h } = TABLE;
  const iron = mix(pop, '#3F4A4E', 0.5);
  const spot = (x: number, back: number) => eye.back([x, -h], back);
  const foot = (x: number) =>
    form(box(x - 7, -h + 8, 14, h - 28, 5), iron, 4) +
    form(
      curve([
        [x - 7, -30],
        [x + 7, -30],
        [x + 15, -12],
        [x + 36, -6],
        [x + 34, 2],
        [x + 8, -4],
        [x - 8, -4],
        [x - 34, 2],
        [x - 36, -6],
        [x - 15, -12],
      ]),
      iron,
      4,
    ) +
    line(`M${x} -66q-20 -4 -18 -20M${x} -66q20 -4 18 -20`, iron, 5) +
    fill(oval(x, -46, 5), metal);
  const veins = [
    [-100, 0.9],
    [-30, 0.4],
    [50, 0.8],
    [104, 0.35],
  ]
    .map(([x, k]) => {
      const [px, py] = spot(x, d * k);
      return line(`M${px} ${py}q14 9 27 5t24 13t20 5`, '#D9AF9C', 2.4, 0.55);
    })
    .join('');
  const place = (x: number, back: number, colour: string) => {
    const [px, py] = spot(x, back);
    return at(
      px,
      py,
      soft(oval(2, 6, 25, 7), '#5A2A24', 0.3, 3) +
        form(oval(0, 3, 25, 8.4), linen, 2.4) +
        at(0, -5, bowl(0, 0, 30, colour, '#F08A4E')),
    );
  };
  const [potX, potY] = spot(-42, d * 0.56);
  const mokaPot =
    soft(oval(4, 2, 30, 8), '#5A2A24', 0.4, 4) +
    form('M-21 0L-25 -27H25L21 0Z', metal, 5, line('M-9 0L-11 -30M9 0L11 -30', deep(metal, 0.7), 2, 0.6)) +
    form(box(-19, -33, 38, 8, 3), deep(metal, 0.4), 3) +
    form(
      'M-17 -32L-25 -64H23L17 -32Z',
      metal,
      5,
      line('M-8 -32L-11 -66M8 -32L10 -66', deep(metal, 0.7), 2, 0.6) +
        fill('M-19 -58H-14L-10 -38H-14Z', '#FFFFFF', 0.7),
    ) +
    form('M-25 -64L-35 -61L-22 -48Z', metal, 2) +
    form('M-25 -64Q0 -82 23 -64Z', pale(metal, 0.2), 3) +
    knob(0, -76, 5, wood) +
    line('M22 -58H38Q43 -56 39 -28', wood, 7) +
    steam(-26, -58, 0.66);
  return (
    eye.ground(w - 10, d, 0.34) +
    eye.far(12, foot(-92) + foot(92)) +
    slab(eye, w, d, h, '#FFF1E4', veins, 40, 12) +
    line(`M${-w / 2 + 14} ${-h + 13}H${w / 2 - 14}`, metal, 4) +
    place(-84, d * 0.84, cloth) +
    place(78, d * 0.84, pop) +
    at(potX, potY, mokaPot) +
    place(-108, d * 0.28, pop) +
    place(-30, d * 0.14, cloth) +
    place(56, d * 0.14, pop) +
    place(110, d * 0.5, cloth)
  );
};

/** A bunch of dahlias in the coffee pot that lost its lid, around its foot's middle. */
export const dahliaPot = ({ metal, wood, leaf: green, cloth }: Theme) => {
  const dahlia = (x: number, y: number, r: number, colour: string) =>
    form(oval(x, y, r), deep(colour, 0.3), 2) +
    Array.from({ length: 12 }, (_, i) =>
      at(x, y, form(oval(0, -r * 0.72, r * 0.24, r * 0.4), colour, 1.4), 1, i * 30),
    ).join('') +
    Array.from({ length: 8 }, (_, i) =>
      at(x, y, fill(oval(0, -r * 0.4, r * 0.18, r * 0.28), pale(colour, 0.35)), 1, i * 45 + 20),
    ).join('') +
    fill(oval(x, y, r * 0.24), '#FFD36B');
  return (
    soft(oval(4, 1, 25, 6), '#5A2A24', 0.36, 3) +
    line('M0 -40L-26 -76M2 -40L4 -96M4 -40L32 -80', mix(green, wood, 0.2), 4) +
    [
      [-16, -48, -66],
      [18, -48, 68],
      [-34, -64, -80],
      [38, -66, 84],
      [14, -88, 40],
    ]
      .map(([x, y, turn]) => leaf(x, y, 25, turn, green, 0.5))
      .join('') +
    dahlia(4, -100, 19, '#F59A4A') +
    dahlia(-27, -76, 18, cloth) +
    dahlia(31, -80, 17, '#F7C25E') +
    dahlia(5, -66, 16, '#E9607A') +
    bloom(-6, -118, 8, '#FFF3DE') +
    line('M18 -36q17 2 11 21q-4 6 -14 6', wood, 5) +
    form('M-17 0Q-21 -10 -14 -44H14Q21 -10 17 0Z', metal, 6, fill(box(-11, -38, 5, 28, 3), '#FFFFFF', 0.65)) +
    form('M-14 -44L-29 -38L-17 -24Z', metal, 3) +
    form(oval(0, -44, 15, 4), pale(metal, 0.3), 2)
  );
};

const hoop: Backrest = (x, foot, colour) => {
  const arc = (w: number, h: number) =>
    `M${x - w} ${foot}C${x - w - 10} ${foot - h * 1.28} ${x + w + 10} ${foot - h * 1.28} ${x + w} ${foot}`;
  return (
    line(arc(26, 68), deep(colour, 0.7), 8.4) +
    line(arc(26, 68), colour, 6) +
    line(arc(12, 46), deep(colour, 0.7), 6.4) +
    line(arc(12, 46), colour, 4.4) +
    line(`M${x - 24} ${foot - 34}Q${x - 20} ${foot - 62} ${x - 4} ${foot - 66}`, '#FFFFFF', 1.8, 0.6)
  );
};
/** Bentwood chairs: six steps for the joiner, six seats for the café, a century without a creak. */
export const bentwood: Piece = (_, theme, eye) => seatSix(hoop, theme, eye);
