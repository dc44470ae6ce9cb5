/** The kitchen: the heart of the flat. Pieces stand on 0,0 in the units of chapter 1's furniture. */
import {
  at,
  bloom,
  blur,
  box,
  clip,
  curve,
  deep,
  type Eye,
  fill,
  glow,
  grain,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  oval,
  pair,
  pale,
  poly,
  soft,
  stand,
  type Theme,
} from '../../kit';
import { extrude } from '../../room/extrude';
import { form, type Piece, type XY } from '../../room/form';
import { leg, TABLE } from './joinery';

/** Steam that curls up from x, y. */
export const steam = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    blur(
      line(
        'M-14 0C-30 -24 6 -38 -10 -66S-2 -96 -14 -116M10 -4C-6 -28 28 -42 14 -70S26 -98 16 -124M30 0C18 -20 46 -34 34 -58',
        '#FFFFFF',
        8,
      ),
      4,
      0.75,
      [-50, -140, 110, 150],
    ),
    size,
  );

export const jar = (x: number, foot: number, w: number, h: number, colour: string, lid: string) =>
  form(
    box(x - w / 2, foot - h, w, h, 7),
    colour,
    4,
    fill(box(x - w / 2 + 4, foot - h + 6, 4, h - 14, 2), '#FFFFFF', 0.7),
  ) + form(box(x - w / 2 - 2, foot - h - 7, w + 4, 10, 4), lid, 2);
export const bowl = (x: number, y: number, w: number, colour: string, inside = '#FFF6DC') =>
  form(
    `M${x - w / 2} ${y}Q${x - w / 2 + 3} ${y + w * 0.42} ${x} ${y + w * 0.42}Q${x + w / 2 - 3} ${y + w * 0.42} ${x + w / 2} ${y}Z`,
    colour,
    3,
  ) +
  form(oval(x, y, w / 2, w * 0.15), pale(colour, 0.4), 2) +
  fill(oval(x, y + 1, w * 0.42, w * 0.11), inside);

// ---- the fridge ----

/** Cream enamel in a wooden frame, with the first drawing that a patient gave him. */
export const enamelFridge: Piece = (_, { wood, linen, cloth, pop, metal, pop2 }, eye) => {
  const [w, h] = [136, 262];
  const body = box(-w / 2, -h, w, h - 8, 18);
  const doors = (y: number, height: number) =>
    form(
      box(-w / 2 + 9, y, w - 18, height, 14),
      linen,
      8,
      fill(box(-w / 2 + 16, y + 9, 7, height - 22, 4), '#FFFFFF', 0.8),
    ) + form(box(w / 2 - 28, y + height / 2 - 25, 9, 50, 5), wood, 3);
  const note = (x: number, y: number, turn: number, draw: string) =>
    at(
      x,
      y,
      soft(box(-19, -14, 40, 34, 2), '#5A3040', 0.3, 2) +
        fill(box(-20, -17, 40, 34, 2), '#FFFFFF') +
        draw +
        knob(0, -16, 4, pop),
      1,
      turn,
    );
  const sun = fill(oval(7, -4, 6), '#FFC53D') + line('M-14 11q6 -14 12 0M2 11q5 -10 10 0', pop2, 3);
  const basket = form(
    poly(
      [
        [-44, -h - 28],
        [44, -h - 28],
        [38, -h + 6],
        [-38, -h + 6],
      ],
      8,
    ),
    '#E3B57C',
    5,
    line(`M-46 ${-h - 18}H46M-46 ${-h - 8}H46`, deep('#E3B57C', 0.8), 3, 0.6),
  );
  return (
    eye.ground(w, 54, 0.36) +
    pair((s) => form(box(s * 52 - 8, -12, 16, 12, 4), wood, 3)) +
    extrude(eye, body, 52, wood, [-h, -10]) +
    form(body, wood, 7) +
    doors(-h + 10, 84) +
    doors(-h + 101, 144) +
    note(-17, -h + 136, -6, sun) +
    note(-22, -h + 186, 5, line('M-13 -6h20M-13 0h26M-13 6h16', cloth, 2.6)) +
    eye.far(18, stand('carrot', -22, -h - 22, 44, -20) + stand('leafy-green', 16, -h - 20, 52, 8) + basket) +
    line(`M-12 ${-h + 26}h24`, metal, 4)
  );
};

// ---- the stove ----

/** An iron range under a plaster hood; the soup has been on since five. */
export const soupStove: Piece = (_, { wood, cloth, linen, metal, pop, wall2 }, eye) => {
  const [w, h, d] = [176, 112, 62];
  const iron = mix(cloth, '#5F7A58', 0.35);
  const hood = poly(
    [
      [-56, -418, 2],
      [56, -418, 2],
      [62, -340, 10],
      [92, -278, 8],
      [92, -258, 6],
      [-92, -258, 6],
      [-92, -278, 8],
      [-62, -340, 10],
    ],
    8,
  );
  const ladles =
    line('M-76 -232H76', deep(metal, 0.3), 5) +
    line('M-76 -233H76', metal, 2.6) +
    [-60, -34, 46, 66]
      .map(
        (x, i) =>
          line(`M${x} -231V${-196 + (i % 2) * 8}`, i % 2 ? wood : metal, 5) +
          form(oval(x, -188 + (i % 2) * 8, 10, 8 + (i % 2) * 4), i % 2 ? wood : metal, 2.4),
      )
      .join('');
  const oven = box(-70, -82, 94, 62, 10);
  const pot =
    form(
      'M-46 -166H28Q32 -122 20 -116H-38Q-50 -122 -46 -166Z',
      '#E07F4C',
      7,
      fill(box(-38, -158, 7, 34, 4), '#FFFFFF', 0.6),
    ) +
    line('M-47 -152q-14 2 -8 15M29 -152q14 2 8 15', deep('#E07F4C', 0.5), 6) +
    form(oval(-9, -166, 39, 9), pale('#E07F4C', 0.3), 3) +
    fill(oval(-9, -165, 32, 6), '#FFE3A0') +
    [-26, -10, 6]
      .map((x, i) => fill(oval(x, -165 + (i % 2) * 2, 4, 1.8), ['#E8604F', '#7FB35E', '#FFFFFF'][i]))
      .join('');
  return (
    eye.ground(w, d, 0.36) +
    eye.far(
      d - 10,
      form(hood, wall2, 10, glow(-40, -300, 60, '#FFFFFF', 0.6)) +
        form(box(-95, -280, 190, 24, 7), wood, 5, grain(-90, -276, 180, 18, wood, 3)) +
        ladles,
    ) +
    eye.block(-w / 2, -h, w, h - 10, d, iron, { radius: 12, lid: '#5D5A62' }) +
    pair((s) => form(box(s * 70 - 9, -12, 18, 12, 4), deep(iron, 0.6), 3)) +
    form(oven, deep(iron, 0.4), 5) +
    fill(box(-62, -74, 78, 44, 7), lin(['#5A3034', '#F59A4A'])) +
    clip(box(-62, -74, 78, 44, 7), glow(-22, -32, 40, '#FFE08A', 0.95, 20) + stand('bread', -24, -34, 40)) +
    form(box(-60, -88, 74, 8, 4), metal, 2.6) +
    [42, 66].map((x) => knob(x, -88, 8, linen) + knob(x, -60, 8, linen)).join('') +
    form(box(33, -44, 42, 26, 5), deep(iron, 0.3), 3) +
    eye.far(22, pot + steam(-8, -176, 0.95)) +
    eye.far(
      26,
      form('M44 -142H78Q80 -118 74 -114H48Q42 -118 44 -142Z', pop === '' ? metal : '#F7F0DE', 4) +
        line('M78 -134h18', wood, 6) +
        form(oval(61, -142, 17, 4.6), '#FFFFFF', 2),
    )
  );
};

// ---- the cabinet ----

const tomato = (x: number, y: number, r: number) =>
  form(
    oval(x, y, r, r * 0.88),
    '#F0604A',
    3,
    fill(oval(x - r * 0.35, y - r * 0.3, r * 0.24, r * 0.16), '#FFFFFF', 0.9),
  ) + line(`M${x} ${y - r * 0.8}l-5 -2M${x} ${y - r * 0.8}l5 -2M${x} ${y - r * 0.8}v-5`, '#5BAF5A', 2.6);

/** A work top with a sink, paper doors, and a shelf with everything for six. */
export const cabinet: Piece = (_, { wood, wood2, linen, cloth, pop, metal, cloth2 }, eye) => {
  const [w, h, d] = [214, 112, 62];
  const door = (x: number, width: number) => {
    const face = box(x, -96, width, 74, 5);
    return (
      form(face, cloth2, 4) +
      line(
        `M${x + width / 3} -96V-22M${x + (width * 2) / 3} -96V-22M${x} -71H${x + width}M${x} -46H${x + width}`,
        wood,
        3,
      ) +
      line(face, wood, 5) +
      knob(x + width - 8, -58, 4.6, metal)
    );
  };
  const shelf = (left: number, y: number) =>
    form(box(left, y, 98 - left, 12, 4), wood2, 4) +
    [left + 14, 84].map((x) => form(`M${x - 5} ${y + 10}h10v20q-10 0 -10 -20Z`, wood, 2)).join('');
  const things =
    jar(-80, -204, 24, 32, '#FFE3A6', wood) +
    jar(-52, -204, 22, 26, '#F5B98A', wood) +
    jar(-26, -204, 22, 36, pale(cloth, 0.3), wood) +
    [0, 1, 2, 3].map((i) => bowl(18, -217 - i * 8, 36, i % 2 ? cloth : linen)).join('') +
    stand('teapot', 66, -204, 46, 0, { tone: cloth });
  // beside the lamp
  const upper = stand('potted-plant', 34, -284, 42) + jar(72, -284, 26, 30, '#E9C9A0', pop);
  const tap =
    line('M34 -118V-150Q34 -164 48 -164Q60 -164 60 -150V-144', deep(metal, 0.5), 9) +
    line('M33 -118V-150Q33 -165 48 -165Q60 -165 60 -150', pale(metal, 0.4), 3);
  return (
    eye.ground(w, d, 0.34) +
    eye.far(d, shelf(-98, -204) + things + shelf(12, -284) + upper) +
    eye.block(-w / 2, -h, w, h - 8, d, wood, { radius: 8, lid: linen }) +
    door(-98, 62) +
    door(-31, 62) +
    door(36, 62) +
    form(box(-w / 2 - 4, -h - 3, w + 8, 14, 6), linen, 3) +
    eye.far(34, fill(oval(47, -h - 4, 34, 8), deep(linen, 1)) + fill(oval(47, -h - 2, 30, 6), '#C9D3CE') + tap) +
    eye.far(
      26,
      form(
        poly(
          [
            [-88, -h - 8],
            [-24, -h - 8],
            [-18, -h + 3],
            [-94, -h + 3],
          ],
          4,
        ),
        wood2,
        3,
      ) +
        tomato(-70, -h - 9, 11) +
        tomato(-50, -h - 6, 9) +
        stand('leafy-green', -32, -h - 1, 34),
    )
  );
};

/** A basket with a lid that opens by itself. Almost. */
export const bin: Piece = (_, { wood2, cloth, wood }, eye) => {
  const body = poly(
    [
      [-38, -78],
      [38, -78],
      [31, 0],
      [-31, 0],
    ],
    10,
  );
  const weave = [-66, -52, -38, -24, -10]
    .map((y, i) => line(`M-42 ${y}${'q7 -5 14 0t14 0'.repeat(3)}`, i % 2 ? deep(wood2, 0.7) : pale(wood2, 0.5), 4, 0.7))
    .join('');
  return (
    eye.ground(66, 40, 0.36) +
    form(body, wood2, 7, weave) +
    form(oval(0, -80, 42, 13), cloth, 5) +
    form(oval(0, -85, 32, 8), pale(cloth, 0.3), 3) +
    form(box(-9, -97, 18, 12, 6), wood, 3)
  );
};

/** A paper moon over the table, around the hook at 0,0. */
export const paperLamp = ({ wood, glow: light }: Theme) => {
  const globe = oval(0, 92, 70, 54);
  const ribs = [-40, -27, -13, 0, 13, 27, 40].map((dy) => {
    const half = 70 * Math.sqrt(1 - (dy / 54) ** 2);
    return `M${num(-half)} ${92 + dy}Q0 ${num(92 + dy + 9)} ${num(half)} ${92 + dy}`;
  });
  return (
    glow(0, 100, 170, light, 0.7, 150) +
    line('M0 0V40', deep(wood, 0.6), 4) +
    form(box(-13, 0, 26, 8, 4), wood, 2) +
    form(globe, '#FFF4D2', 10, glow(0, 104, 62, '#FFFFFF', 1, 48) + line(ribs.join(''), '#E9BE7C', 2.2, 0.75)) +
    form(box(-20, 35, 40, 9, 4), wood, 3) +
    form(box(-16, 142, 32, 8, 4), wood, 3)
  );
};

// ---- the table ----

const corner = (x: number): XY => [x, -TABLE.height];

/** A walnut table, laid for six. */
export const diningTable: Piece = (_, { wood, cloth, linen, cloth2, pop, metal }, eye) => {
  const { width: w, depth: d, height: h } = TABLE;
  const top = eye.top(-w / 2, -h, w, d);
  const spot = (x: number, back: number) => eye.back([x, -h], back);
  const leg = (x: number) =>
    form(
      poly(
        [
          [x - 9, -h + 10],
          [x + 9, -h + 10],
          [x + 6, 0],
          [x - 6, 0],
        ],
        4,
      ),
      wood,
      4,
    );
  const runner = poly(
    [[...spot(-46, d + 1)], [...spot(46, d + 1)], [48, -h + 2], [48, -h + 34], [-48, -h + 34], [-48, -h + 2]],
    3,
  );
  const place = (x: number, back: number, colour: string) => {
    const [px, py] = spot(x, back);
    return at(
      px,
      py,
      soft(oval(2, 6, 24, 7), '#5A2A24', 0.35, 3) +
        form(oval(0, 3, 24, 8), cloth2, 2.4) +
        at(0, -5, bowl(0, 0, 30, colour, '#FFD98A')),
    );
  };
  const [potX, potY] = spot(-44, d * 0.56);
  const pot =
    soft(oval(4, 3, 38, 9), '#5A2A24', 0.4, 4) +
    form('M-33 -38H33Q36 -4 24 0H-24Q-36 -4 -33 -38Z', pop, 6, fill(box(-26, -31, 6, 22, 3), '#FFFFFF', 0.6)) +
    form(oval(0, -38, 34, 8), pale(pop, 0.35), 3) +
    fill(oval(0, -37, 28, 5.4), '#FFE6A6') +
    fill(oval(-10, -38, 4, 1.7), '#7FB35E') +
    fill(oval(8, -36, 4, 1.7), '#E8604F') +
    line('M14 -40L34 -72', metal, 4.5) +
    steam(0, -44, 0.82);
  return (
    eye.ground(w - 10, d, 0.34) +
    eye.far(d - 14, leg(-w / 2 + 20) + leg(w / 2 - 20)) +
    leg(-w / 2 + 18) +
    leg(w / 2 - 18) +
    form(
      poly(
        [
          [top[3][0], top[3][1], 16],
          [top[2][0], top[2][1], 16],
          [w / 2 + 5, -h + 2, 16],
          [w / 2 + 3, -h + 14, 9],
          [-w / 2 - 3, -h + 14, 9],
          [-w / 2 - 5, -h + 2, 16],
        ],
        12,
      ),
      wood,
      6,
      grain(-w / 2, -h - d, w, d, wood, 9),
    ) +
    line(`M${-w / 2 + 6} ${-h + 3}H${w / 2 - 6}`, pale(wood, 0.6), 3, 0.8) +
    form(runner, cloth, 4, line(`M-44 ${-h + 28}H44`, cloth2, 4)) +
    place(-88, d * 0.82, linen) +
    place(78, d * 0.82, cloth) +
    at(potX, potY, pot) +
    place(-112, d * 0.24, cloth) +
    place(-28, d * 0.14, linen) +
    place(56, d * 0.14, cloth) +
    place(116, d * 0.5, linen)
  );
};

/** Draws the back of a chair, 66 wide and 67 high, whose seat is at `foot`. */
export type Backrest = (x: number, foot: number, colour: string) => string;

/** Six chairs round the table. Those behind it are pushed in: only their backs look over its edge. */
export const seatSix = (backrest: Backrest, { wood, cloth, wood2 }: Theme, eye: Eye): string => {
  const { width: w, depth: d } = TABLE;
  const [, edge] = corner(0);
  const far = eye.back([0, edge], d - 3)[1];
  const behind = clip(
    `M-400 -600H400V${num(far)}H-400Z`,
    eye.far(d + 16, backrest(-62, -68, wood2) + backrest(62, -68, wood2)),
  );
  const front = (x: number) =>
    soft(oval(x + 4, 17, 42, 8), '#4A2334', 0.34, 5) +
    leg(x - 24, -44, 16, wood2, 4.5, -5) +
    leg(x + 24, -44, 16, wood2, 4.5, 5) +
    form(oval(x, -45, 41, 14), wood2, 4) +
    form(oval(x, -51, 38, 13), cloth, 6, line(oval(x, -51, 26, 8), pale(cloth, 0.7), 2, 0.7)) +
    at(0, 6, backrest(x, -52, wood));
  const end = (s: -1 | 1) => {
    const x = s * (w / 2 + 20);
    const seat = (lift: number) =>
      poly(
        [
          [x - s * 28, -46 - lift, 8],
          [x + s * 22, -40 - lift, 9],
          [x + s * 10, -76 - lift, 8],
          [x - s * 30, -76 - lift, 6],
        ],
        8,
      );
    return (
      soft(oval(x, 2, 36, 8), '#4A2334', 0.32, 5) +
      leg(x + s * 8, -70, -22, deep(wood2, 0.5), 4, s * 3) +
      `<g transform="matrix(${s * 0.3} .5 0 1 ${x + s * 15} -20)">${backrest(0, -50, wood)}</g>` +
      leg(x - s * 22, -48, 4, wood2, 4.5, -s * 3) +
      leg(x + s * 18, -44, 8, wood2, 4.5, s * 4) +
      form(seat(0), wood2, 4) +
      form(seat(6), cloth, 6)
    );
  };
  return behind + end(-1) + end(1) + front(-64) + front(64);
};

const spindles: Backrest = (x, foot, colour) =>
  [-20, -7, 7, 20].map((dx) => line(`M${x + dx * 0.8} ${foot}L${x + dx} ${foot - 48}`, colour, 5)).join('') +
  form(
    curve([
      [x - 33, foot - 50],
      [x - 24, foot - 62],
      [x, foot - 67],
      [x + 24, foot - 62],
      [x + 33, foot - 50],
      [x + 22, foot - 46],
      [x, foot - 51],
      [x - 22, foot - 46],
    ]),
    colour,
    4,
  );
export const chairs: Piece = (_, theme, eye) => seatSix(spindles, theme, eye);

/** A branch of blossom in a jug, around its foot's middle. */
export const blossomJug = ({ linen, cloth, pop2, leaf: green, wood }: Theme) => {
  const twig = 'M2 -34Q-4 -66 -28 -92M0 -50Q16 -76 40 -96M-8 -64Q-2 -92 4 -116M20 -78Q34 -78 48 -72';
  const flowers = [
    [-28, -94, 13],
    [-16, -78, 11],
    [40, -98, 13],
    [24, -82, 11],
    [4, -118, 13],
    [-4, -94, 11],
    [48, -72, 10],
    [12, -62, 10],
    [-34, -76, 9],
  ];
  return (
    soft(oval(4, 1, 24, 6), '#5A2A24', 0.36, 3) +
    line(twig, deep(wood, 0.6), 4) +
    [
      [-20, -70, -50],
      [30, -68, 60],
      [10, -100, 20],
      [-34, -104, -30],
    ]
      .map(([x, y, turn]) => leaf(x, y, 22, turn, green))
      .join('') +
    flowers.map(([x, y, r], i) => bloom(x, y, r, i % 3 ? '#FFD9DC' : '#FFFFFF', '#F5A623')).join('') +
    form(
      curve([
        [-13, -42],
        [13, -42],
        [12, -32],
        [21, -14],
        [13, 0],
        [-13, 0],
        [-21, -14],
        [-12, -32],
      ]),
      linen,
      5,
      fill(`M-30 -16H30V-9H-30Z`, mix(cloth, pop2, 0.3)),
    )
  );
};
