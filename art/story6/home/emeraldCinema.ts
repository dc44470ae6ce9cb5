/** The cinema as an emerald revue theatre: fans, champagne and golden horns. */
import {
  arch,
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  knob,
  lin,
  linAt,
  line,
  num,
  oval,
  pair,
  pale,
  poly,
  stand,
  star,
  text,
} from '../../kit';
import { form } from '../../room/form';
import { strider } from './cinema';
import { rays, stepped } from './emeraldWardrobe';
import { bulb, bulbs, type Furniture, feet } from './motifs';

const [BLACK, LEAF] = ['#1E4A44', '#3FB592'];

/** Before green velvet only pale stone shows. */
const MARBLE = '#EFE6D6';

/** The screen rises in steps towards a golden sun. */
export const screen: Furniture = ({ metal, trim }) => {
  const half = (k: number): [number, number][] => [
    [176 - k, -6 - k * 0.8],
    [176 - k, -156 + k],
    [148 - k, -156 + k],
    [148 - k, -182 + k],
    [104 - k, -182 + k],
    [104 - k, -206 + k],
  ];
  const outline = (k: number) =>
    poly(
      [
        ...half(k),
        ...half(k)
          .reverse()
          .map(([x, y]) => [-x, y] as const),
      ],
      4,
    );
  const picture = outline(17);
  const audience = [-146, -124, -98, -76, 82, 104, 128, 150].map(
    (x, i) => fill(oval(x, -26 - (i % 2) * 6, 8.6), '#0F3A3E') + fill(oval(x, -8 - (i % 2) * 5, 14, 14), '#0F3A3E'),
  );
  return (
    glow(0, -104, 250, '#FFE3A0', 0.4, 170) +
    form(outline(0), trim, 7) +
    line(outline(6), metal, 4) +
    line(outline(12), '#2FA58A', 3) +
    fill(picture, lin(['#0F5A5C', '#2FA08A', '#BFE8B0'])) +
    clip(
      picture,
      Array.from({ length: 13 }, (_, i) =>
        at(
          4,
          -52,
          fill(
            'M0 0L-9 -220H9Z',
            linAt(
              [
                ['#FFF1B8', 0.65],
                ['#FFE9A0', 0.15],
              ],
              0,
              0,
              0,
              -200,
            ),
          ),
          1,
          -84 + i * 14,
        ),
      ).join('') +
        fill(oval(4, -96, 56), '#FFDE82') +
        line(oval(4, -96, 64), '#FFEDB4', 2.4, 0.8) +
        fill('M-180 -52H180V0H-180Z', lin(['#1F7A72', '#0F4A50'])) +
        fill('M-18 -52H26L66 -10H-58Z', lin(['#FFF6DC', '#F2C766'])) +
        pair((side) => [0, 1, 2, 3].map((i) => bulb(4 + side * (27 + i * 11), -49 + i * 11, 2 + i * 0.4)).join('')) +
        audience.join('') +
        at(8, -26, strider('#123F48'), 0.98) +
        fill('M-176 -200H-100L-150 -10H-176Z', '#FFFFFF', 0.12),
    ) +
    [-62, -31, 0, 31, 62]
      .map((turn, i) => at(0, -194, form('M0 0L-6 -18Q0 -26 6 -18Z', i % 2 ? LEAF : metal, 3), 1, turn))
      .join('') +
    form('M-13 -192A13 13 0 0 1 13 -192Z', metal, 3) +
    bulbs(
      [
        [-162, -26],
        [-162, -142],
      ],
      6,
      2.8,
    ) +
    bulbs(
      [
        [162, -26],
        [162, -142],
      ],
      6,
      2.8,
    )
  );
};

/** Three chandeliers, because two would have been reasonable. */
export const spotlight: Furniture = ({ metal }) => {
  const ring = (x: number, y: number, w: number, drop: number) => {
    const count = Math.round(w / 4);
    const crystals = Array.from({ length: count }, (_, i) => {
      const k = (i + 0.5) / count - 0.5;
      const foot = y + drop + 3.6 * Math.cos(k * Math.PI);
      return (
        line(`M${num(x + k * w)} ${y + 2}V${num(foot)}`, i % 2 ? '#FFF9E4' : '#BFF0E0', 2.6) +
        fill(oval(x + k * w, foot, 1.7), '#FFFFFF')
      );
    });
    return (
      crystals.join('') +
      form(
        `M${x - w / 2 - 2} ${y - 3}Q${x} ${y + 5} ${x + w / 2 + 2} ${y - 3}V${y + 2}Q${x} ${y + 10} ${x - w / 2 - 2} ${y + 2}Z`,
        metal,
        2,
      )
    );
  };
  const lustre = (x: number, k: number) =>
    glow(x, -26, 76 * k, '#FFEFB8', 0.75, 52) +
    line(`M${x} -54V-40`, metal, 3) +
    at(
      x,
      -52,
      ring(0, 28, 40, 18) +
        ring(0, 16, 62, 14) +
        ring(0, 6, 36, 9) +
        bulbs(
          [
            [-24, 12],
            [24, 12],
          ],
          5,
          2.6,
        ),
      k,
    );
  return form(box(-214, -56, 428, 6, 3), metal, 2) + lustre(-144, 0.95) + lustre(144, 0.95) + lustre(0, 1.12);
};

/** A bar with round shoulders. */
export const bench: Furniture = ({ metal, trim }, eye) => {
  const body = box(-100, -56, 200, 50, 24);
  return (
    eye.ground(200, 30, 0.4) +
    form(
      body,
      MARBLE,
      8,
      Array.from(
        { length: 24 },
        (_, i) =>
          line(`M${-96 + i * 8.4} -56V-6`, deep(MARBLE, 0.9), 2.8, 0.55) +
          line(`M${-93.4 + i * 8.4} -56V-6`, '#FFFFFF', 1.4, 0.8),
      ).join(''),
    ) +
    line('M-92 -16H92', metal, 4) +
    form(box(-94, -7, 188, 7, 3), metal, 3) +
    form(box(-106, -66, 212, 12, 6), trim, 4, line('M-80 -60q22 -5 36 1t50 -2t54 2', '#9CBCB0', 1.8, 0.7)) +
    line('M-100 -55H100', metal, 2.6) +
    form('M-66 -80H-38L-43 -65H-61Z', metal, 3) +
    stand('bottle-with-popping-cork', -52, -72, 28, 8) +
    [52, 66, 80]
      .map((x) => line(`M${x} -66V-74`, '#FFF9E4', 2) + form(`M${x - 5} -86H${x + 5}L${x} -74Z`, '#FFE9A8', 2))
      .join('')
  );
};

/** Golden flowers that sing. */
export const speaker: Furniture = ({ metal, cloth }, eye) => {
  const horn = (x: number, y: number, r: number, turn: number) =>
    at(
      x,
      y,
      [-72, -36, 0, 36, 72, 108, 144, 180, 216, 252]
        .map((angle) =>
          at(0, 0, form(`M0 0L${-r * 0.34} ${-r * 0.8}Q0 ${-r * 1.2} ${r * 0.34} ${-r * 0.8}Z`, metal, 2), 1, angle),
        )
        .join('') +
        fill(oval(0, 0, r * 0.68), lin(['#B87A2C', '#F7D98A'])) +
        fill(oval(0, 0, r * 0.36), BLACK),
      1,
      turn,
    );
  const stem = (d: string) => line(d, deep(metal, 0.7), 7) + line(d, metal, 4.6);
  return (
    eye.ground(44, 26, 0.42) +
    stem('M0 -50Q-2 -90 -4 -140M0 -50Q4 -74 9 -96') +
    form(
      curve([
        [-11, -58, true],
        [11, -58, true],
        [14, -40],
        [24, -4, true],
        [-24, -4, true],
        [-14, -40],
      ]),
      cloth,
      6,
      [-8, 0, 8].map((x) => line(`M${x * 0.8} -56L${x * 1.8} -4`, '#8FE0C4', 1.8, 0.5)).join(''),
    ) +
    form(box(-26, -6, 52, 7, 3), metal, 2) +
    horn(-4, -142, 23, 10) +
    horn(6, -96, 20, 0) +
    horn(-3, -56, 16, 18)
  );
};

/** Wicker like a peacock's wheel, on runners. */
export const rockingChair: Furniture = ({ wood, metal, cloth, trim }, eye) => {
  const cane = pale(wood, 0.25);
  const beam = (d: string, w: number) =>
    line(d, deep(wood, 0.8), w + 2.6) + line(d, cane, w) + line(d, '#FFF0CC', w * 0.28, 0.8);
  const blade = (turn: number) =>
    at(
      0,
      -54,
      form(
        'M-4 0L-12 -76Q0 -100 12 -76L4 0Z',
        cane,
        4,
        line('M-3 -10L-7 -74M3 -10L7 -74M0 -10V-84', deep(wood, 0.5), 1.8, 0.7),
      ) +
        form(oval(0, -76, 7, 8), metal, 2) +
        fill(oval(0, -76, 4.4, 5.4), cloth),
      1,
      turn,
    );
  return (
    eye.ground(100, 44, 0.4) +
    beam('M-56 -12Q-30 2 0 2T56 -12', 6) +
    beam('M-26 -42L-33 -4M26 -42L33 -4', 6) +
    eye.far(16, [-58, 58, -39, 39, -19.5, 19.5, 0].map(blade).join('')) +
    form(
      `M-35 -48Q0 -34 35 -48L30 -26Q0 -16 -30 -26Z`,
      cane,
      4,
      [-20, -10, 0, 10, 20]
        .map((x) => line(`M${x - 8} -46L${x + 6} -18M${x + 8} -46L${x - 6} -18`, deep(wood, 0.5), 1.6, 0.6))
        .join(''),
    ) +
    form(oval(0, -50, 37, 12), cloth, 6) +
    beam('M-36 -50Q-46 -72 -32 -78M36 -50Q46 -72 32 -78', 5) +
    at(2, -66, form(box(-15, -14, 30, 28, 9), trim, 5) + fill(star(0, 0, 7), metal), 1, -8)
  );
};

/** The première's own poster, in a frame that climbs. */
export const poster: Furniture = ({ metal, cloth, trim }) => {
  const [frame, sheet] = [stepped(48, -144, 0, 13), stepped(48, -144, 9, 13)];
  return at(
    0,
    -2,
    glow(0, -72, 92, '#FFDFA0', 0.4, 100) +
      form(frame, metal, 5) +
      line(stepped(48, -144, 5, 13), trim, 2.4) +
      fill(sheet, lin(['#FFF6DC', '#F7DFA0'])) +
      clip(
        sheet,
        rays(0, -44, 120, 11, '#F0C25A', 4) +
          fill(oval(2, -78, 28), cloth) +
          at(4, -42, strider('#FFFDF0'), 0.5) +
          at(2.6, -42, strider(BLACK), 0.5) +
          fill('M-48 -42H48V0H-48Z', cloth) +
          text(0, -26, '首映', { size: 22, weight: 900, colour: '#FFE9A8' }),
      ) +
      form(oval(0, -143, 6), cloth, 2),
  );
};

/** Black and white, wasp-waisted. */
export const sideTable: Furniture = ({ metal, trim }, eye) => {
  const body = curve([
    [-28, -60, true],
    [28, -60, true],
    [12, -32],
    [28, -4, true],
    [-28, -4, true],
    [-12, -32],
  ]);
  return (
    eye.ground(60, 28, 0.4) +
    form(
      body,
      trim,
      6,
      [-24, -12, 0, 12, 24]
        .map((x) => line(`M${x * 1.1} -62Q${x * 0.42} -32 ${x * 1.1} 0`, BLACK, 5.4 - Math.abs(x) * 0.05))
        .join(''),
    ) +
    form(box(-12, -36, 24, 7, 3), metal, 2) +
    form(box(-31, -6, 62, 7, 3), metal, 2) +
    at(0, 4, form(oval(0, -62, 34, 9), metal, 3)) +
    form(oval(0, -63, 34, 9), trim, 3)
  );
};

/** A case that opens, and there is music. */
export const recordPlayer: Furniture = ({ metal, cloth, trim, pop2 }) =>
  form(
    poly(
      [
        [-31, -21],
        [-34, -62],
        [32, -62],
        [31, -21],
      ],
      7,
    ),
    cloth,
    5,
  ) +
  fill(
    poly(
      [
        [-26, -24],
        [-28, -57],
        [26, -57],
        [26, -24],
      ],
      5,
    ),
    lin(['#FFF6DC', '#E9D7A8']),
  ) +
  rays(-1, -24, 31, 9, metal, 2) +
  form(box(-35, -24, 70, 24, 6), cloth, 5) +
  line('M-34 -8H34', metal, 2.4) +
  pair((side) => form(box(side * 28 - 5, -6, 10, 7, 2), metal, 2)) +
  form(
    poly(
      [
        [-28, -26],
        [28, -26],
        [33, -17],
        [-33, -17],
      ],
      3,
    ),
    trim,
    2,
  ) +
  form(oval(-5, -22, 23, 6.4), '#35294E', 2) +
  line(oval(-5, -22, 16, 4.2), '#8A7AAE', 1, 0.7) +
  fill(oval(-5, -22, 7, 2), pop2) +
  line('M25 -25L21 -32L4 -23', metal, 2.8) +
  knob(25, -24, 3.4, metal) +
  stand('musical-note', -22, -56, 17, -12) +
  stand('musical-note', 24, -62, 13, 12);

/** A golden cage for everything that sparkles. */
export const fridge: Furniture = ({ metal, cloth, trim }, eye) => {
  const cage = arch(-40, -158, 80, 132, 46);
  const bars = [-27, -13.5, 0, 13.5, 27].map((x) => `M${x} -30V-112Q${x} -146 0 -158`).join('');
  const shelf = (y: number) => form(box(-40, y, 80, 5, 2), trim, 2);
  const glass = (x: number, y: number) =>
    line(`M${x} ${y}v-8M${x - 4} ${y}h8`, '#FFFFFF', 1.8) +
    form(`M${x - 5} ${y - 21}H${x + 5}L${x} ${y - 8}Z`, '#FFE08A', 1);
  return (
    eye.ground(84, 34, 0.42) +
    glow(0, -92, 90, '#FFF0B8', 0.45, 104) +
    fill(cage, lin(['#FFFBE0', '#D6F3E4', '#8FD0BC'])) +
    clip(
      cage,
      shelf(-76) +
        shelf(-116) +
        stand('bottle-with-popping-cork', -14, -115, 28) +
        stand('cherries', 13, -115, 23) +
        stand('bottle-with-popping-cork', -24, -75, 31) +
        [-2, 11, 24].map((x) => glass(x, -76)).join('') +
        stand('shortcake', -22, -31, 27) +
        stand('cup-with-straw', 4, -31, 30) +
        stand('soft-ice-cream', 25, -31, 27) +
        fill('M-40 -150h24L-36 -30h-8Z', '#FFFFFF', 0.35),
    ) +
    line(bars, deep(metal, 0.6), 2.8, 0.75) +
    at(-0.5, 0, line(bars, '#F9D987', 1.5)) +
    line(cage, deep(metal, 0.6), 6.4) +
    line(cage, metal, 4.2) +
    form(box(-43, -80, 86, 5, 2), metal, 2) +
    form(
      box(-45, -32, 90, 26, 7),
      cloth,
      5,
      [-30, -15, 0, 15, 30].map((x) => line(`M${x} -30V-8`, '#8FE0C4', 1.8, 0.5)).join(''),
    ) +
    form(box(-47, -35, 94, 7, 3), metal, 3) +
    feet(32, metal, 8) +
    form(oval(0, -160, 6), metal, 3) +
    line(oval(0, -172, 8), metal, 3.4)
  );
};

/** Two shells in the front row. */
export const sofa: Furniture = ({ metal, cloth }, eye) => {
  const lobes = [-72, -54, -36, -18, 0, 18, 36, 54, 72];
  const blade = (turn: number, i: number) => {
    const long = 82 - Math.abs(turn) * 0.14;
    return at(
      0,
      -12,
      form(
        `M-4 0L-14 ${-long * 0.84}Q0 ${-long * 1.14} 14 ${-long * 0.84}L4 0Z`,
        i % 2 ? cloth : pale(cloth, 0.16),
        6,
      ) + line(`M-14 ${-long * 0.84}Q0 ${-long * 1.14} 14 ${-long * 0.84}`, metal, 2.6),
      1,
      turn,
    );
  };
  return (
    eye.ground(146, 46, 0.42) +
    at(20, -84, stand('popcorn', 0, 0, 30, 8)) +
    lobes
      .map((turn, i) => ({ turn, i }))
      .sort((a, b) => Math.abs(b.turn) - Math.abs(a.turn))
      .map(({ turn, i }) => blade(turn, i))
      .join('') +
    pair(
      (side) =>
        form(box(side * 65 - 11, -50, 22, 44, [11, 11, 5, 5]), cloth, 6) + form(oval(side * 65, -39, 6), metal, 2),
    ) +
    form('M-34 -8A34 28 0 0 1 34 -8Z', metal, 5, rays(0, -6, 36, 9, '#FFF0C4', 1.8)) +
    form(box(-74, -13, 148, 10, 4), BLACK, 3) +
    line('M-70 -12H70', metal, 2) +
    pair((side) => form(box(side * 56 - 5, -6, 10, 7, 2), metal, 2))
  );
};

/** The champagne has a chair of its own. */
export const teaTable: Furniture = ({ metal }, eye) =>
  eye.ground(36, 20, 0.42) +
  line('M-10 -24L-17 -1M10 -24L17 -1M0 -24V-3', deep(metal, 0.6), 5.4) +
  line('M-10 -24L-17 -1M10 -24L17 -1M0 -24V-3', metal, 3.4) +
  stand('bottle-with-popping-cork', 1, -34, 34, 10) +
  [-13, -3, 8].map((x, i) => form(box(x - 5, -43 + (i % 2) * 3, 10, 9, 2), '#E4F8FF', 2)).join('') +
  form(
    curve([
      [-23, -38, true],
      [23, -38, true],
      [17, -18],
      [0, -13],
      [-17, -18],
    ]),
    metal,
    5,
    [-12, -4, 4, 12].map((x) => line(`M${x * 1.4} -42L${x * 0.7} -14`, '#FFF3C8', 1.8, 0.5)).join(''),
  ) +
  form(box(-26, -41, 52, 6, 3), metal, 2) +
  pair((side) => line(`M${side * 23} -34q${side * 7} 3 ${side * 1} 9`, metal, 2.6));

/** A projector in evening dress: its reels are suns of gold, and its lens wears a collar. */
export const projector: Furniture = ({ metal, cloth, trim }) => {
  const reel = (x: number, y: number, r: number) =>
    form(oval(x, y, r), metal, 4) +
    fill(oval(x, y, r * 0.82), BLACK) +
    Array.from({ length: 8 }, (_, i) =>
      at(x, y, fill(`M0 0L${num(-r * 0.13)} ${num(-r * 0.86)}H${num(r * 0.13)}Z`, '#FFD978'), 1, i * 45),
    ).join('') +
    form(oval(x, y, r * 0.3), trim, 2);
  return (
    line('M4 -166V-60', metal, 4) +
    fill(
      'M-58 -44L-128 -70V14L-58 -18Z',
      linAt(
        [
          ['#FFF6D0', 0.6],
          ['#FFF6D0', 0],
        ],
        -58,
        0,
        -134,
        0,
      ),
    ) +
    line('M-14 -52L-25 -86M18 -52L31 -92', metal, 6) +
    line('M-46 -84Q-46 -62 -28 -46M55 -88Q52 -62 38 -44', '#4A3340', 3.4) +
    reel(-25, -86, 22) +
    reel(31, -92, 25) +
    at(0, -8, form(stepped(38, -56, 0, 9), cloth, 6, rays(0, -6, 30, 7, metal, 2.4)) + line('M-34 -6H34', metal, 3)) +
    form('M-36 -40L-56 -47V-15L-36 -22Z', trim, 4) +
    form(box(-40, -42, 7, 22, 3), metal, 2) +
    form(oval(-57, -31, 6, 17), metal, 3) +
    fill(oval(-58, -31, 4, 13), '#FFFDE6') +
    glow(-60, -31, 27, '#FFF3BE', 0.9)
  );
};
