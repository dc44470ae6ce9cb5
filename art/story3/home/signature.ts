/** The pieces by which one knows the other two homes: the lemon farm (2) and the bamboo grove of the dragon king (3). */
import {
  at,
  box,
  brush,
  chip,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  knob,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  poly,
  puff,
  random,
  soft,
} from '../../kit';
import { afternoon, blade, bush, fruit, group, pot, trunk } from '../../room/gardenPlants';
import { seal } from '../seal';
import { HOME_THEMES } from './themes';

const [B, _C] = [HOME_THEMES[2], HOME_THEMES[3]];
const CLAY = '#E08A58';
const JADE = '#3E9C74';

/** A clay grill like a hedgehog: its spines are skewers. */
export function hedgehogGrill(): string {
  const next = random(5);
  const row = (k: number, count: number, l: number) =>
    Array.from({ length: count }, (_, i) => {
      const a = ((-74 + (i * 176) / (count - 1) + next() * 5) * Math.PI) / 180;
      const [x, y] = [6 + Math.sin(a) * 58 * k, -46 - Math.cos(a) * 48 * k];
      return fill(
        blade(x, y, l * (0.9 + next() * 0.25), (a * 180) / Math.PI - 4, 0.24),
        ['#8F4A35', '#B5603D', '#D9814F', '#F0A772'][(i * 3) % 4],
      );
    }).join('');
  const body = curve([
    [-64, -18],
    [-60, -44],
    [-40, -72],
    [-6, -92],
    [34, -86],
    [58, -54],
    [58, -20],
    [40, -4],
    [-30, -4],
  ]);
  const face = curve([
    [-76, -30],
    [-60, -46],
    [-38, -60],
    [-20, -40],
    [-22, -14],
    [-46, -8],
    [-64, -18],
  ]);
  const skewer = (x: number, turn: number, colours: string[]) =>
    at(
      x,
      -128,
      line('M0 30V-30', '#E9C48E', 3) +
        colours.map((c, i) => clay(oval(0, 14 - i * 12, 7.5, 6.5), c, { depth: 2.4 })).join(''),
      1,
      turn,
    );
  return (
    afternoon(130, 12) +
    [-38, -10, 20, 44].map((x) => clay(oval(x, -4, 13, 8), deep(CLAY, 0.5), { depth: 3 })).join('') +
    row(0.96, 27, 30) +
    clay(body, CLAY, { depth: 10, line: 0.35, inside: soft(oval(22, -20, 40, 12), '#8F4A35', 0.35, 8) }) +
    row(0.8, 23, 25) +
    row(0.6, 17, 22) +
    clay(`M-8 -10V-30C-8 -62 46 -62 46 -30V-10Z`, '#FFE3C0', { depth: 4, line: 0.3 }) +
    fill('M0 -10V-29C0 -53 38 -53 38 -29V-10Z', lin(['#5A2A35', '#8A3A35'])) +
    glow(19, -20, 24, '#FF9A3C', 0.95, 18) +
    fill('M7 -11Q4 -26 13 -34Q13 -24 18 -28Q20 -40 26 -44Q24 -30 31 -26Q35 -18 30 -11Z', '#FF8B2E') +
    fill('M13 -11Q12 -22 18 -24Q20 -32 23 -32Q23 -22 26 -20Q27 -14 24 -11Z', '#FFE26A') +
    skewer(-8, -22, ['#F2604F', '#8FC85A', '#FFC93C', '#F2604F']) +
    skewer(16, 2, ['#FFC93C', '#E9875A', '#8FC85A', '#E9875A']) +
    skewer(40, 24, ['#8FC85A', '#F2604F', '#FFC93C', '#8FC85A']) +
    clay(face, '#F3BE8C', { depth: 7, line: 0.3 }) +
    clay(oval(-76, -32, 7.5, 6.5), '#4A2E3C', { depth: 2.4 }) +
    fill(oval(-78, -34.5, 2.4, 1.8), '#FFFFFF', 0.9) +
    fill(oval(-50, -38, 5, 6), '#4A2E3C') +
    fill(oval(-51.8, -40.4, 2), '#FFFFFF') +
    glow(-42, -24, 10, '#FF7F6A', 0.7) +
    line('M-66 -21q8 7 16 1', '#8F4A35', 2.6) +
    clay(oval(-28, -58, 9, 9), '#F3BE8C', { depth: 3, line: 0.3 }) +
    group([52, -70, fruit(0, 0, 10, '#FFD23C')])
  );
}

/** A round pool like half a lemon. */
export function lemonPool(): string {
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
export const sunflowerRing = () => {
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

/** Two orange leaves under a roof of tiles and a lemon bough. */
export function farmDoor(): string {
  const leaf = (s: -1 | 1) => {
    const x = s < 0 ? -64 : 1;
    const panel = (y: number, h: number) =>
      clay(box(x + 11, y, 41, h, 5), mix(B.spark, '#FFFFFF', 0.12), { depth: 4, line: 0.35 });
    return (
      clay(box(x, -276, 63, 268, [s < 0 ? 30 : 3, s < 0 ? 3 : 30, 3, 3]), B.spark, { depth: 6, line: 0.4 }) +
      panel(-96, 74) +
      panel(-170, 62) +
      clay(box(x + 11, -252, 41, 70, [s < 0 ? 18 : 5, s < 0 ? 5 : 18, 5, 5]), '#FFE09A', { depth: 4, line: 0.4 }) +
      line(`M${x + 31} -250v66M${x + 12} -216h39`, B.spark, 4) +
      knob(s * 11, -118, 5.5, B.metal)
    );
  };
  const tiles = Array.from({ length: 9 }, (_, i) =>
    clay(box(-98 + i * 22, -328, 22, 36, [5, 5, 11, 11]), i % 2 ? '#E58B58' : '#F2A06A', { depth: 5, line: 0.25 }),
  ).join('');
  return (
    at(9, 4, soft(box(-86, -310, 172, 312, 20), '#8A5068', 0.32, 9)) +
    clay(box(-84, -300, 168, 300, [34, 34, 4, 4]), '#FFF3DF', { depth: 6, line: 0.3 }) +
    pair((s) =>
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) => fill(box(s * 74 - 8, -34 - i * 34, 16, 26, 3), i % 2 ? B.partner : B.spark))
        .join(''),
    ) +
    leaf(-1) +
    leaf(1) +
    soft('M-90 -292H90V-276H-90Z', '#6B3A46', 0.4, 4) +
    tiles +
    at(
      0,
      -300,
      bush(190, 34, B.leaf, {
        hanging: true,
        leaf: 17,
        seed: 201,
        shape: (x) => 0.4 + 0.6 * Math.abs(Math.sin(x * 4)),
      }),
    ) +
    group(
      [-62, -274, fruit(0, 0, 11, '#FFD23C')],
      [-20, -286, fruit(0, 0, 10, '#FFDB5A')],
      [30, -276, fruit(0, 0, 11.5, '#FFD23C')],
      [72, -282, fruit(0, 0, 10, '#FFDB5A')],
    ) +
    clay(
      poly(
        [
          [-92, -8],
          [92, -8],
          [100, 8],
          [-100, 8],
        ],
        4,
      ),
      '#E9A377',
      { depth: 4, line: 0.3 },
    )
  );
}

/** A lounger like a nest, with an egg for a pillow. */
export function nest(): string {
  const next = random(14);
  const browns = ['#8A5A38', '#A8733F', '#C9945A', '#E3B674', '#EFCB8C'];
  /** Rows of twigs along arcs; `lift` bends the upper rows to the rim's dip. */
  const weave = (rx: number, ry: number, cy: number, from: number, to: number, rows: number, shrink: number) =>
    Array.from({ length: rows }, (_, row) => {
      const k = 1 - row * shrink;
      return Array.from({ length: 20 }, (_, i) => {
        const a = from + ((to - from) * (i + (row % 2) * 0.5)) / 20;
        const p = (t: number, r: number): Point => [Math.cos(t) * rx * r, cy + Math.sin(t) * ry * r];
        const wobble = (next() - 0.5) * 0.07;
        return brush(
          [p(a - 0.06, k + wobble), p(a + 0.12, k), p(a + 0.3, k - wobble)],
          8,
          browns[(i * 2 + row + Math.floor(next() * 2)) % 5],
          1,
          { w0: 0.5, w1: 0.4 },
        );
      }).join('');
    }).join('');
  const front = curve([
    [-76, -66, true],
    [-40, -52],
    [0, -48],
    [40, -52],
    [76, -66, true],
    [74, -34],
    [46, -6],
    [0, 0],
    [-46, -6],
    [-74, -34],
  ]);
  return (
    afternoon(150, 14) +
    fill(oval(0, -80, 74, 56), '#7A4E38') +
    weave(70, 52, -80, Math.PI * 0.9, Math.PI * 2.1, 3, 0.1) +
    fill(oval(0, -70, 56, 38), '#5F3B34') +
    clay(puff(-58, -80, 116, 44, 5), '#F7F6E2', { depth: 8, line: 0.25 }) +
    clay(puff(-50, -108, 44, 44, 3), JADE, {
      depth: 6,
      line: 0.3,
      inside: line('M-54 -84q7 -7 14 0t14 0t14 0M-54 -95q7 -7 14 0t14 0t14 0', '#BFE6C2', 2.4, 0.8),
    }) +
    clay(oval(22, -86, 21, 26), '#FFF3D6', {
      depth: 7,
      line: 0.25,
      inside: fill(oval(14, -94, 3.4) + oval(30, -80, 4) + oval(18, -76, 2.6) + oval(28, -100, 2.6), '#F2B544', 0.8),
    }) +
    clay(front, '#A8733F', {
      depth: 9,
      line: 0.3,
      inside:
        weave(84, 70, -72, Math.PI * 0.04, Math.PI * 0.94, 8, 0.095) + soft(oval(14, -4, 70, 14), '#5F3B34', 0.4, 7),
    }) +
    brush(
      [
        [-78, -66],
        [-40, -52],
        [0, -48],
        [40, -52],
        [78, -66],
      ],
      10,
      '#E3B674',
      1,
      { w0: 0.6, w1: 0.6 },
    ) +
    line('M-70 -66Q0 -36 70 -66', '#FFE7B4', 2, 0.8, 'stroke-dasharray="12 8"') +
    group(
      [-70, -50, fill(blade(0, 0, 26, -60) + blade(0, 2, 22, -110), '#5FB070')],
      [70, -58, fill(blade(0, 0, 26, 50) + blade(0, 2, 20, 100), '#7CC57A')],
      [
        62,
        -78,
        clay(oval(0, 0, 10, 9), '#F2B544', { depth: 3 }) +
          clay(oval(-7, -9, 7.5), '#F2B544', { depth: 2.4 }) +
          fill('M-13 -9l-8 3l8 2Z', '#E4572E') +
          fill(oval(-9, -11, 1.5), '#4A2E3C') +
          fill(blade(7, -2, 15, 60), '#D9902E'),
      ],
    )
  );
}

/** A pool like a cloud between moss and bamboo. */
export function cloudPool(): string {
  const outline = (k: number): string =>
    curve(
      (
        [
          [-186, -66],
          [-190, -96],
          [-150, -118],
          [-112, -112],
          [-86, -140],
          [-28, -148],
          [18, -128],
          [62, -146],
          [118, -136],
          [134, -108],
          [178, -104],
          [198, -72],
          [176, -42],
          [132, -38],
          [92, -12],
          [30, -8],
          [-10, -20],
          [-62, -6],
          [-118, -18],
          [-136, -42],
        ] as Point[]
      ).map(([x, y]): Point => [x * k, -76 + (y + 76) * k]),
    );
  const water = outline(0.88);
  const lily = (x: number, y: number, r: number) =>
    clay(
      `M${x} ${y}L${x + r} ${y - 4}C${x + r} ${y - r * 0.5} ${x - r} ${y - r * 0.5} ${x - r} ${y}C${x - r} ${y + r * 0.5} ${x + r} ${y + r * 0.5} ${x + r} ${y + 3}Z`,
      '#6FC07A',
      { depth: 3 },
    );
  const koi = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      fill(
        curve([
          [-16, 0],
          [-4, -6],
          [10, -3],
          [20, -8],
          [18, 0],
          [20, 8],
          [10, 3],
          [-4, 6],
        ]),
        '#FF8A4C',
        0.85,
      ) + fill(oval(-2, -2, 5, 3), '#FFF6E4', 0.9),
      1,
      turn,
    );
  return (
    at(4, 6, soft(outline(1.02), '#5A4A60', 0.4, 5)) +
    clay(outline(1), '#CBD5B4', { depth: 8, line: 0.35 }) +
    Array.from({ length: 30 }, (_, i) =>
      fill(oval(Math.cos(i * 0.21) * 176, -76 + Math.sin(i * 0.21) * 62, 9, 5), i % 3 ? '#8FBF6E' : '#B4D27E', 0.55),
    ).join('') +
    fill(water, lin(['#2F9A8C', '#5FC9AE', '#B2EFCB'])) +
    clip(
      water,
      fill('M-230 -170H230V-122Q0 -140 -230 -112Z', '#1F6C6A', 0.3) +
        koi(-70, -60, 14) +
        koi(60, -44, -160) +
        line('M-130 -84q16 -7 32 0t32 0M0 -96q18 -7 36 0t36 0M-30 -34q14 -6 28 0', '#FFFFFF', 3, 0.8),
    ) +
    lily(-116, -52, 20) +
    lily(106, -92, 17) +
    at(-112, -60, [-40, 0, 40].map((t) => fill(blade(0, 0, 19, t, 0.4), t ? '#FF9DB6' : '#FFC7D4')).join(''))
  );
}

/** The dragon king himself carries the guest. */
export const dragonRing = () => {
  const back =
    clay(oval(0, -24, 56, 22), JADE, {
      depth: 8,
      inside: Array.from({ length: 22 }, (_, i) =>
        line(`M${-56 + i * 5.4} -50q4 8 0 16q6 8 0 16q6 8 0 16`, '#8FD6A0', 2, 0.5),
      ).join(''),
    }) + fill(oval(0, -29, 28, 10), '#5FC9AE');
  const fins = [-40, -24, -6, 12, 30]
    .map((x) => fill(blade(x, -16 + Math.abs(x) * -0.1, 15, x * 0.4, 0.5), '#F2B544'))
    .join('');
  const head =
    pair((s) => line(`M${s * 9} -22q${s * 4} -12 ${s * 12} -16M${s * 13} -32l${s * 9} 2`, '#F2B544', 5)) +
    clay(
      curve([
        [-22, -8],
        [-16, -26],
        [0, -31],
        [16, -26],
        [22, -8],
        [15, 8],
        [0, 12],
        [-15, 8],
      ]),
      '#56B58A',
      { depth: 6, line: 0.3 },
    ) +
    clay(oval(0, 2, 16, 9), '#BFE9B8', { depth: 3 }) +
    pair(
      (s) =>
        fill(oval(s * 9, -14, 5, 5.6), '#FFFFFF') +
        fill(oval(s * 8.4, -13, 3), '#4A2E3C') +
        fill(oval(s * 5, 0, 1.7), '#2F7A5A') +
        line(`M${s * 14} 2q${s * 12} -2 ${s * 18} 8`, '#F2B544', 3),
    ) +
    line('M-7 6q7 4 14 0', '#2F7A5A', 2);
  return (
    soft(oval(8, -8, 58, 16), '#1F5C64', 0.4, 5) +
    back +
    at(6, -46, seal(), 0.5) +
    at(6, -78, fill('M-15 0L-13 -15L-6 -7L0 -18L6 -7L13 -15L15 0Z', '#FFC93C')) +
    clip('M-70 -19H70V20H-70Z', back) +
    fins +
    at(-48, -34, head, 0.95)
  );
};

/** A moon gate of jade, with paper lamps. */
export function moonDoor(): string {
  const bamboo = (x: number) =>
    clay(box(x - 8, -300, 16, 298, 6), '#D9B562', {
      depth: 4,
      line: 0.35,
      inside: [0, 1, 2, 3, 4, 5].map((i) => fill(`M${x - 10} ${-46 - i * 46}h20v4h-20Z`, '#9C7A3C', 0.8)).join(''),
    });
  const lamp = (x: number) =>
    line(`M${x} -276v20`, '#9C7A3C', 2.4) +
    glow(x, -232, 44, '#FFE08A', 0.7) +
    clay(oval(x, -232, 18, 22), '#FFF0C4', {
      depth: 5,
      dark: 0.4,
      inside: line(`M${x - 20} -242h40M${x - 20} -232h40M${x - 20} -222h40`, '#F2B544', 1.6, 0.6),
    }) +
    clay(box(x - 8, -212, 16, 5, 2), '#E4572E', { depth: 1.4 }) +
    line(`M${x} -207v13`, '#E4572E', 3);
  const door = `M-64 0V-120C-96 -190 -60 -262 0 -262C60 -262 96 -190 64 -120V0Z`;
  const scales = Array.from(
    { length: 88 },
    (_, i) => `M${-90 + (i % 8) * 24 + (Math.floor(i / 8) % 2) * 12} ${-262 + Math.floor(i / 8) * 26}q12 20 24 0`,
  ).join('');
  return (
    at(9, 4, soft(box(-88, -306, 176, 306, 10), '#5A5068', 0.32, 9)) +
    clay(box(-84, -284, 168, 284, 6), '#F6FBEA', { depth: 5, line: 0.3 }) +
    line(door, '#D9B562', 15) +
    line(door, '#F2D68E', 6) +
    clay(door, JADE, {
      depth: 8,
      line: 0.4,
      inside: line(scales, '#8FD6A0', 3, 0.45) + at(0, 4, line(scales, deep(JADE, 1), 2.4, 0.4)),
    }) +
    line('M0 -262V0', deep(JADE, 1), 4, 0.7) +
    clay(oval(0, -126, 25), '#F2B544', { depth: 5, line: 0.4 }) +
    line('M0 -151V-101', deep('#F2B544', 1), 3, 0.7) +
    pair((s) => line(`M${s * 8} -126a5 5 0 1 0 ${s * 0.1} 0`, '#A9642E', 3)) +
    bamboo(-88) +
    bamboo(88) +
    clay(
      curve([
        [-118, -296],
        [-96, -300],
        [0, -318],
        [96, -300],
        [118, -296],
        [106, -330],
        [60, -340],
        [0, -352],
        [-60, -340],
        [-106, -330],
      ]),
      '#4FA97E',
      {
        depth: 8,
        line: 0.4,
        inside: Array.from({ length: 15 }, (_, i) =>
          line(`M${-112 + i * 16} -296L${(-112 + i * 16) * 0.86} -350`, deep(JADE, 1), 3, 0.35),
        ).join(''),
      },
    ) +
    lamp(-56) +
    lamp(56) +
    clay(
      poly(
        [
          [-92, -8],
          [92, -8],
          [100, 8],
          [-100, 8],
        ],
        4,
      ),
      '#C9D3BE',
      { depth: 4, line: 0.3 },
    )
  );
}

/** A lemon tree that has never been told to stop. */
export const lemonTree = () =>
  afternoon(110, 10) +
  at(
    0,
    -66,
    trunk(
      [
        [0, 6],
        [-4, -40],
        [3, -92],
      ],
      13,
    ),
  ) +
  at(0, -138, bush(126, 132, '#7FA83E', { leaf: 17, seed: 241 })) +
  at(0, -142, bush(118, 30, '#6B963C', { leaf: 16, seed: 242, hanging: true })) +
  group(
    [-38, -176, fruit(0, 0, 12, '#FFD23C')],
    [-12, -222, fruit(0, 0, 11, '#FFDB5A')],
    [26, -182, fruit(0, 0, 13, '#FFCB2E')],
    [40, -152, fruit(0, 0, 11, '#FFD23C')],
    [-22, -148, fruit(0, 0, 12, '#FFDB5A')],
    [18, -244, fruit(0, 0, 10, '#FFD23C')],
  ) +
  pot(82, 74, '#E0875A', line('M-60 -46H60M-60 -34H60', '#FFE3B8', 5), 0.66);

/** Bamboo in a glazed tub, with a paper lamp in it. */
export const bamboo = () => {
  const stems = [
    [-24, -6, 226],
    [-8, -2, 266],
    [10, 3, 246],
    [26, 7, 206],
  ];
  const leaves = stems.flatMap(([x, lean, h], i) =>
    [0.45, 0.6, 0.74, 0.88, 1].flatMap((k, j) => {
      const [px, py] = [x + lean * k * 5, -60 - h * k * 0.82];
      return [-1, 1].map((s) => blade(px, py, 40 - j * 2, s * (62 + ((i * 7 + j * 13) % 34)), 0.15));
    }),
  );
  return (
    afternoon(100, 10) +
    fill(leaves.filter((_, i) => i % 3 === 0).join(''), '#3F8F5C') +
    stems
      .map(([x, lean, h]) => {
        const joints = [0.2, 0.4, 0.6, 0.8]
          .map((k) => `M${num(x + lean * k * 5 - 5)} ${num(-60 - h * k * 0.82)}h10`)
          .join('');
        const path: Point[] = [
          [x, -56],
          [x + lean * 2.5, -60 - h * 0.41],
          [x + lean * 5, -60 - h * 0.82],
        ];
        return (
          brush(path, 10, '#8DBB58', 1, { w0: 1, w1: 0.6 }) +
          brush(
            path.map(([px, py]): Point => [px - 2, py]),
            2.6,
            '#D8EFA0',
            0.9,
            { w0: 1, w1: 0.6 },
          ) +
          line(joints, '#5E8F3E', 3)
        );
      })
      .join('') +
    fill(leaves.filter((_, i) => i % 3 === 1).join(''), '#5FB070') +
    fill(leaves.filter((_, i) => i % 3 === 2).join(''), '#9AD37E') +
    pot(84, 62, JADE, line('M-60 -36q8 -9 16 0t16 0t16 0t16 0t16 0t16 0t16 0', '#BFE6C2', 4), 0.72)
  );
};

/** Striped shade over the farm's garden door; it hangs from 0,0. */
export const awning = () => {
  const stripes = Array.from({ length: 9 }, (_, i) => {
    const [top, bottom] = [-98 + i * 21.8, -116 + i * 25.8];
    const d = `M${num(top)} -18H${num(top + 21.8)}L${num(bottom + 25.8)} 34q-12.9 17 -25.8 0Z`;
    return clay(d, i % 2 ? '#FFF6E2' : B.spark, { depth: 4, line: 0.25, dark: 0.4 });
  });
  return (
    soft('M-104 24H120V62H-96Z', '#8A4A46', 0.35, 8) +
    stripes.join('') +
    clay(box(-102, -26, 204, 11, 5), B.wood, { depth: 3, line: 0.4 })
  );
};

/** A corner of green tiles with a wind bell, over the grove's round window. */
export const eaves = () => {
  const roof = curve([
    [-128, 8],
    [-104, 10],
    [-60, 4],
    [0, 2],
    [60, 4],
    [104, 10],
    [128, 8],
    [112, -20],
    [70, -32],
    [0, -36],
    [-70, -32],
    [-112, -20],
  ]);
  const rows = Array.from({ length: 15 }, (_, i) =>
    line(`M${-112 + i * 16} 12Q${-106 + i * 15} -14 ${-92 + i * 13.2} -36`, deep(JADE, 1), 3, 0.35),
  );
  return (
    soft('M-100 10H108V34H-96Z', '#4A5A56', 0.35, 8) +
    clay(roof, '#4FA97E', { depth: 7, line: 0.4, inside: rows.join('') }) +
    Array.from({ length: 13 }, (_, i) => clay(oval(-96 + i * 16, 7, 7, 5), '#7CC79A', { depth: 2 })).join('') +
    line('M-116 10V26', '#9C7A3C', 2.4) +
    clay(
      curve([
        [-125, 40],
        [-122, 28],
        [-116, 24],
        [-110, 28],
        [-107, 40],
      ]),
      '#F2B544',
      { depth: 3, line: 0.3 },
    ) +
    line('M-116 40V50', '#E4572E', 3)
  );
};
