/** The citrus farm's pool, and everything along its water. Pieces stand on 0,0. */
import {
  at,
  box,
  chip,
  clay,
  clip,
  curve,
  fill,
  glow,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  puff,
  soft,
} from '../../kit';
import { afternoon, blade, bush, fruit, group, pot, tuft } from '../../room/gardenPlants';
import { seal } from '../seal';
import { CREAM, citrus, LEMON, OLIVE, ORANGE, TERRA } from './farm';

/** Five round orange bushes, shoulder to shoulder. */
export const hedge = () =>
  fill('M-122 0V-24H122V0Z', '#5F8A3C') +
  [-101, 101, -52, 52, 0]
    .map((x, i) =>
      at(
        x,
        -29,
        bush(62, 36, i % 2 ? '#8FB84A' : '#7FA83E', { leaf: 12, seed: 501 + i }) +
          bush(62, 30, '#6B963C', { leaf: 12, seed: 511 + i, hanging: true }),
      ),
    )
    .join('') +
  (
    [
      [-112, -40, 7],
      [-92, -26, 8],
      [-60, -44, 8],
      [-38, -24, 7],
      [-8, -42, 8],
      [14, -26, 8],
      [44, -42, 7],
      [64, -26, 8],
      [94, -44, 8],
      [112, -24, 7],
    ] as const
  )
    .map(([x, y, r], i) => fruit(x, y, r, i % 3 ? '#FF9A3C' : '#FFCB2E'))
    .join('');

/** A jar has tipped over; nobody minds. */
export const rocks = () => {
  const stone = (x: number, y: number, w: number, h: number, colour: string) =>
    clay(box(x - w / 2, y - h, w, h, h * 0.36), colour, { depth: 5, line: 0.35 });
  return (
    at(66, -4, bush(56, 60, '#8FB84A', { leaf: 12, seed: 521, flowers: ['#FFFFFF', '#FFB23C'], count: 14, size: 7 })) +
    stone(-44, 0, 64, 30, '#E9A377') +
    stone(24, 0, 70, 32, '#F2BC92') +
    stone(-22, -28, 62, 28, '#F5C8A0') +
    stone(38, -30, 50, 26, '#E9A377') +
    at(
      20,
      -82,
      clay(
        curve([
          [-34, -19],
          [-24, -13],
          [-6, -26],
          [26, -26],
          [46, -8],
          [46, 8],
          [26, 26],
          [-6, 26],
          [-24, 13],
          [-34, 19],
        ]),
        TERRA,
        {
          depth: 8,
          line: 0.4,
          inside: line('M4 -30Q-6 0 4 30M16 -30Q8 0 16 30', CREAM, 4) + line('M32 -28Q24 0 32 28', ORANGE, 5),
        },
      ) +
        clay(oval(-34, 0, 7, 19), mix(TERRA, '#FFE0B8', 0.3), { depth: 2.4, line: 0.4 }) +
        fill(oval(-33, 0, 4, 14), '#7E4038'),
      1,
      -14,
    ) +
    fill('M-12 -86Q-38 -82 -40 -58L-46 -2H-22L-22 -56Q-22 -66 -10 -66Z', lin(['#DDF8FA', '#7CCFE2'])) +
    line('M-18 -80Q-34 -74 -34 -50L-38 -4M-14 -72Q-27 -66 -28 -50L-29 -4', '#FFFFFF', 2.6, 0.9) +
    fill(oval(-34, 1, 26, 6), '#FFFFFF', 0.85) +
    at(-72, 0, tuft(9, 38, '#8FB84A', { spread: 56, width: 0.11 }))
  );
};

/** Irises, towels and the duck's new hat. */
export const waterside = () =>
  afternoon(96, 7) +
  at(-28, 0, tuft(13, 66, '#86AF4A', { spread: 34, width: 0.1 })) +
  (
    [
      [-44, -74],
      [-24, -88],
      [-8, -70],
    ] as const
  )
    .map(
      ([x, y]) =>
        line(`M${-26 + (x + 26) * 0.3} -4L${x} ${y}`, '#6F9E40', 3) +
        fill(blade(x, y, 17, 0, 0.44) + blade(x, y, 17, -120, 0.44) + blade(x, y, 17, 120, 0.44), '#FFB23C') +
        fill(blade(x, y, 11, -60, 0.4) + blade(x, y, 11, 60, 0.4), '#FF8A4A') +
        fill(oval(x, y, 3), '#FFF3C0'),
    )
    .join('') +
  clay(box(8, -13, 48, 14, 6), CREAM, { depth: 3, line: 0.35 }) +
  clay(box(10, -26, 44, 14, 6), ORANGE, { depth: 3, line: 0.35 }) +
  clay(box(12, -38, 40, 13, 6), LEMON, { depth: 3, line: 0.35 }) +
  at(
    32,
    -36,
    clay(
      curve([
        [-16, -10],
        [-4, -8],
        [4, -15],
        [16, -14],
        [14, -2],
        [0, 1],
        [-12, -1],
      ]),
      '#FFD24A',
      { depth: 3 },
    ) +
      clay(oval(8, -20, 9), '#FFD24A', { depth: 2.6 }) +
      fill('M16 -21l9 3l-8 3Z', '#F2703C') +
      fill(oval(10, -22, 1.8), '#4A2E3C') +
      clay('M-5 -26Q8 -22 21 -26Q8 -19 -5 -26Z', '#E9B870', { depth: 1.4, line: 0.3 }) +
      clay('M1 -26Q8 -38 15 -26Z', '#E9B870', { depth: 2, line: 0.3 }),
  );

/** Half slices, one beside the other, along the water. */
export const poolTiles = () =>
  clay('M-51 -32H51V0H-51Z', CREAM, { depth: 2, dark: 0.25 }) +
  [-34, 0, 34].map((x, i) => citrus(x, -27, 15.5, i % 2 ? LEMON : ORANGE, { half: true, ry: 21, cells: 5 })).join('') +
  fill('M-51 -32H51V-27H-51Z', TERRA) +
  line('M-51 -1H51', '#DCB08A', 2);

/** A round pool like half a lemon. */
export function pool(): string {
  const [x, y, w, h] = [0, -74, 196, 70];
  const water = oval(x, y + 2, w * 0.86, h * 0.82);
  const cells = Array.from({ length: 9 }, (_, i) => {
    const [a, b] = [((i + 0.07) / 9) * Math.PI * 2, ((i + 0.93) / 9) * Math.PI * 2];
    const on = (t: number, r: number, corner = false): Point => [
      x + Math.cos(t) * w * r,
      y + 2 + Math.sin(t) * h * r * 0.95,
      corner,
    ];
    return curve([
      on((a + b) / 2, 0.09, true),
      on(a, 0.66),
      on((a * 2 + b) / 3, 0.79),
      on((a + b * 2) / 3, 0.79),
      on(b, 0.66),
    ]);
  }).join('');
  return (
    at(5, 6, soft(oval(x, y, w, h), '#7A4A66', 0.4, 5)) +
    clay(oval(x, y, w, h), '#FFCF3F', { depth: 7, line: 0.35 }) +
    fill(oval(x, y + 1, w * 0.93, h * 0.9), '#FFF8DC') +
    fill(water, '#D5F3E4') +
    fill(cells, lin(['#3FB2C4', '#74D8D2', '#B4F2DF'])) +
    clip(
      water,
      fill('M-230 -160H230V-124Q0 -146 -230 -116Z', '#26789A', 0.26) +
        line(
          'M-120 -84q16 -7 32 0t32 0M20 -56q18 -7 36 0t36 0M-60 -42q14 -6 28 0M70 -98q14 -6 28 0',
          '#FFFFFF',
          3,
          0.85,
        ) +
        glow(-80, -80, 90, '#FFF6CF', 0.6, 26),
    ) +
    clay(
      curve([
        [190, -84],
        [208, -92],
        [216, -80],
        [206, -66],
        [190, -66],
      ]),
      '#8A9F4A',
      { depth: 4 },
    ) +
    fill(blade(206, -88, 54, 24, 0.3), '#7FB04A')
  );
}

/** A sunflower to swim in. */
export const swimRing = () => {
  const petals = Array.from({ length: 16 }, (_, i) => {
    const a = ((i + 0.5) / 16) * Math.PI * 2;
    return {
      y: Math.sin(a),
      draw: `<g transform="translate(${num(Math.cos(a) * 30)} ${num(-25 + Math.sin(a) * 11)}) scale(1 .5)">${chip(blade(0, 0, 38, (a * 180) / Math.PI + 90, 0.42), i % 2 ? '#FFC42E' : '#FFDB62')}</g>`,
    };
  }).sort((p, q) => p.y - q.y);
  const ring = petals.map(({ draw }) => draw);
  const inner = clay(oval(0, -27, 38, 14), '#A8643C', { depth: 5 }) + fill(oval(0, -29, 25, 9), '#55BFC8');
  return (
    soft(oval(8, -8, 58, 16), '#1F6C94', 0.4, 5) +
    ring.join('') +
    inner +
    at(0, -46, seal(), 0.5) +
    at(
      0,
      -78,
      clay(
        curve([
          [-22, 4],
          [0, -3],
          [22, 4],
          [0, 10],
        ]),
        '#F3C988',
        { depth: 2 },
      ) +
        clay(
          curve([
            [-11, 3],
            [-9, -11],
            [9, -11],
            [11, 3],
          ]),
          '#F3C988',
          { depth: 3, inside: fill('M-14 -3H14V2H-14Z', '#F0704F') },
        ),
    ) +
    clip('M-70 -19H70V20H-70Z', ring.join('') + clay(oval(0, -27, 38, 14), '#A8643C', { depth: 5 }))
  );
};

/** A hammock under vines: lunch was long. */
export function cabana(): string {
  const cloth = curve([
    [-92, -152, true],
    [-52, -108],
    [0, -92],
    [52, -108],
    [92, -152, true],
    [64, -74],
    [0, -44],
    [-64, -74],
  ]);
  const beam = (x: number, y: number, w: number, h: number, turn = 0) =>
    at(x, y, clay(box(-w / 2, -h / 2, w, h, 4), OLIVE, { depth: 3.6, line: 0.4 }), 1, turn);
  return (
    afternoon(210, 14) +
    pair((s) => beam(s * 74, -130, 11, 228)) +
    beam(0, -238, 190, 10) +
    line('M-96 -176L-90 -150M96 -176L90 -150', '#E9C48E', 5) +
    clay(cloth, CREAM, {
      depth: 9,
      line: 0.3,
      inside:
        [-66, -38, -10, 18, 46]
          .map((x, i) =>
            fill(
              `M${x} -170Q${x + 4} -90 ${x * 0.8 + 2} -30H${x * 0.8 + 15}Q${x + 18} -90 ${x + 15} -170Z`,
              i % 2 ? LEMON : ORANGE,
            ),
          )
          .join('') + soft(oval(4, -96, 62, 10), '#8A4A46', 0.3, 6),
    }) +
    line('M-92 -152Q-52 -104 0 -90T92 -152', '#FFFDF2', 4) +
    line(
      Array.from({ length: 15 }, (_, i) => {
        const t = (i - 7) / 8;
        return `M${num(t * 66)} ${num(-44 - t * t * 34)}v13`;
      }).join(''),
      '#FFFDF2',
      3,
    ) +
    clay(puff(-74, -150, 46, 36, 3), ORANGE, { depth: 6, line: 0.3 }) +
    at(
      34,
      -112,
      clay(box(-17, -9, 34, 19, 3), '#7FA83E', { depth: 3 }) + fill('M-14 -6H-1V7H-14ZM1 -6H14V7H1Z', '#FFF8E8'),
      1,
      -18,
    ) +
    pair((s) => beam(s * 100, -134, 14, 268)) +
    beam(0, -266, 226, 13) +
    [-84, -42, 0, 42, 84].map((x) => beam(x, -272, 11, 34)).join('') +
    at(0, -276, bush(216, 24, '#7FA83E', { leaf: 16, seed: 541 })) +
    at(
      0,
      -272,
      bush(222, 44, '#8FB84A', {
        hanging: true,
        leaf: 15,
        seed: 542,
        shape: (x) => 0.3 + 0.7 * Math.abs(Math.sin(x * 5.2 + 0.6)),
      }),
    ) +
    group(
      [-70, -238, fruit(0, 0, 9, LEMON)],
      [-28, -246, fruit(0, 0, 9, '#FF9A3C')],
      [30, -240, fruit(0, 0, 9.5, LEMON)],
      [76, -242, fruit(0, 0, 9, '#FF9A3C')],
      [
        -84,
        -4,
        at(0, -18, bush(38, 26, '#8FB84A', { leaf: 10, seed: 543, flowers: ['#FF7A4A'], count: 7, size: 7 })) +
          pot(32, 24, TERRA),
      ],
    )
  );
}

/** Balusters like jars, a lemon on every post. */
export const railing = () => {
  const jar = (x: number) =>
    clay(
      curve([
        [x - 4, -42],
        [x + 4, -42],
        [x + 5, -34],
        [x + 10, -20],
        [x + 5, -9],
        [x - 5, -9],
        [x - 10, -20],
        [x - 5, -34],
      ]),
      '#FFF6E6',
      { depth: 3, line: 0.35 },
    );
  return (
    [-46, -23, 0, 23, 46].map(jar).join('') +
    clay(box(-67, -10, 134, 10, 2), '#FBE3C6', { depth: 2.6, line: 0.3 }) +
    clay(box(-67, -49, 134, 10, 3), '#FFFAF0', { depth: 2.6, line: 0.3 }) +
    pair(
      (s) =>
        clay(box(s * 65.5 - 7, -50, 14, 50, 2), '#FBE3C6', { depth: 3, line: 0.35 }) + fruit(s * 65.5, -56, 7, LEMON),
    )
  );
};
