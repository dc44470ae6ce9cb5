/** The house front, the deck and the garden in sea foam: white, blue, rope. Pieces stand on 0,0. */
import {
  at,
  bloom,
  box,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  knob,
  lin,
  line,
  mix,
  num,
  oval,
  pair,
  poly,
  puff,
  soft,
  star,
  stripes,
} from '../../kit';
import { afternoon, blade, bush, fruit, group, pot, trunk, tuft } from '../../room/gardenPlants';
import { seal } from '../seal';
import { HOME_THEMES } from './themes';

const A = HOME_THEMES[1];
const ROPE = '#DDB27A';
const PINK = '#F27BA5';

/** A rope with its twist. */
export const rope = (d: string, width = 7, colour = ROPE) =>
  line(d, deep(colour, 1), width + 2, 0.7) +
  line(d, colour, width) +
  line(d, '#FFEFC9', width * 0.45, 0.9, `stroke-dasharray="${num(width * 0.5)} ${num(width * 0.9)}"`);

/** A scallop shell that opens upwards from its hinge at 0,0. */
function shell(r: number, colour: string, ribs = 7): string {
  const rim = Array.from({ length: ribs }, (_, i) => {
    const a = ((i / (ribs - 1)) * 150 - 75) * (Math.PI / 180);
    return [Math.sin(a) * r * 0.84, -Math.cos(a) * r * 0.84] as const;
  });
  const fan = curve([
    [-r * 0.16, 0, true],
    ...rim.flatMap(([x, y], i) =>
      i
        ? [[(x + rim[i - 1][0]) / 2, (y + rim[i - 1][1]) / 2] as const, [x * 1.14, y * 1.14] as const]
        : [[x * 1.12, y * 1.12] as const],
    ),
    [r * 0.16, 0, true],
  ]);
  return (
    clay(
      curve([
        [-r * 0.34, r * 0.06],
        [0, -r * 0.16],
        [r * 0.34, r * 0.06],
        [0, r * 0.12],
      ]),
      colour,
      { depth: r * 0.07 },
    ) +
    clay(fan, colour, {
      depth: r * 0.1,
      line: 0.35,
      inside: rim
        .map(([x, y]) => line(`M0 0L${num(x * 0.98)} ${num(y * 0.98)}`, deep(colour, 1), r * 0.035, 0.4))
        .join(''),
    })
  );
}

const painted = (i: number) => {
  const [ground, sign] = i % 2 ? [A.spark, '#FFFDF4'] : ['#FFFDF4', A.spark];
  return { ground, sign, spark: i % 3 ? A.partner : '#FFD05A' };
};

/** Five white steps whose risers are painted tiles. */
export function steps(): string {
  const rise = [0, 1, 2, 3, 4].reverse().map((i) => {
    const w = 214 - i * 11;
    const y = -i * 35;
    const tiles = Array.from({ length: 7 }, (_, k) => {
      const { ground, sign, spark } = painted(k + i);
      const [x, size] = [-w / 2 + (k * w) / 7, w / 7];
      const middle = x + size / 2;
      return (
        fill(`M${num(x)} ${y - 23}h${num(size)}v23h${num(-size)}Z`, ground) +
        fill(oval(middle, y - 11, 8.5, 7.4), sign) +
        fill(star(middle, y - 11, 5, 4, 0.4, 0.2), spark)
      );
    }).join('');
    return (
      fill(box(-w / 2, y - 23, w, 24, 2), '#FFFDF4') +
      clip(box(-w / 2, y - 23, w, 24, 2), tiles + fill(`M${-w / 2} ${y - 24}h${w}v8h${-w}Z`, '#6B4468', 0.28)) +
      clay(
        poly([
          [-w / 2 - 4, y - 23, 4],
          [w / 2 + 4, y - 23, 4],
          [w / 2 - 3, y - 37, 3],
          [-w / 2 + 3, y - 37, 3],
        ]),
        '#FFF6EA',
        { depth: 3, line: 0.25, dark: 0.25 },
      )
    );
  });
  return afternoon(220, 12) + rise.join('');
}

/** A ladder of flower pots. */
export function flowerStand(): string {
  const side = (s: -1 | 1) =>
    clay(
      poly(
        [
          [s * 40 - 5, -186],
          [s * 40 + 5, -186],
          [s * 54 + 5, 0],
          [s * 54 - 5, 0],
        ],
        4,
      ),
      A.wood,
      { depth: 3, line: 0.4 },
    );
  const shelf = (y: number, w: number) =>
    clay(box(-w / 2, y, w, 10, 4), mix(A.wood, '#FFFFFF', 0.3), { depth: 3, line: 0.4 });
  const small = (w: number, colour: string, plant: string) => at(0, -w * 0.68, plant) + pot(w, w * 0.74, colour);
  return (
    afternoon(120, 10) +
    pair(side) +
    shelf(-150, 92) +
    shelf(-88, 104) +
    shelf(-26, 116) +
    group(
      [
        -22,
        -150,
        small(32, '#FFFDF6', bush(42, 36, '#7FBF5E', { leaf: 11, seed: 2, flowers: ['#FF9B6A'], count: 9, size: 6 })),
      ],
      [20, -150, small(30, A.spark, tuft(9, 42, '#7CB86A', { spread: 66 }))],
      [-28, -88, small(36, A.partner, tuft(11, 46, '#5FAF7E', { spread: 50, width: 0.1 }))],
      [
        20,
        -88,
        small(
          40,
          '#FFFDF6',
          bush(56, 42, '#6FB45A', { leaf: 12, seed: 6, flowers: [PINK, '#FFFFFF'], count: 14, size: 7 }),
        ),
      ],
      [
        -26,
        -26,
        small(44, A.spark, bush(58, 46, '#86C25C', { leaf: 13, seed: 9, flowers: ['#FFD45E'], count: 12, size: 7 })),
      ],
      [30, -26, small(36, '#F3C9A4', bush(40, 50, '#58A87A', { leaf: 12, seed: 8 }))],
    ) +
    at(40, -84, bush(26, 44, '#6FB45A', { hanging: true, leaf: 11, seed: 4 }))
  );
}

/** An agave, lavender and a geranium. */
export const pots = () =>
  group(
    [
      -30,
      -8,
      at(
        0,
        -44,
        bush(58, 70, '#7FAF7A', {
          leaf: 13,
          seed: 5,
          shape: (x) => 0.75 + 0.25 * Math.cos(x * 9),
          flowers: ['#A98BE8', '#8C7BDC'],
          count: 46,
          size: 4.4,
        }),
      ) + pot(52, 48, '#FFFDF6', fill('M-60 -28H60V-16H-60Z', A.spark)),
    ],
    [32, -6, at(0, -40, tuft(13, 66, '#5FB08C', { spread: 78, width: 0.17 })) + pot(50, 44, A.partner)],
    [
      2,
      2,
      at(0, -28, bush(50, 38, '#79BC58', { leaf: 12, seed: 7, flowers: ['#F2604F'], count: 12, size: 7 })) +
        pot(40, 34, A.spark),
    ],
  );

/** Bougainvillea that pours over the terrace's edge; it hangs from its upper end, 106 above 0,0. */
export const greenery = () =>
  at(
    0,
    -100,
    at(5, 8, soft(oval(0, 44, 40, 46), '#8A5068', 0.3, 8)) +
      bush(92, 102, '#6FB45A', {
        hanging: true,
        leaf: 14,
        seed: 14,
        shape: (x) => 0.35 + 0.65 * Math.abs(Math.cos(x * 2.6 + 0.5)) * (1 - x * x * 0.5),
        flowers: [PINK, '#F9A0BD', '#E8588C'],
        count: 56,
        size: 7.4,
      }) +
      at(0, 10, bush(112, 28, '#7FBF5E', { leaf: 14, seed: 15, flowers: [PINK, '#F9A0BD'], count: 14, size: 7 })),
  );

/** A lamp of glass and a scallop. */
export const wallLamp = () =>
  glow(0, -48, 84, '#FFCB5A', 0.75) +
  at(0, -60, clay(box(-6, 0, 12, 30, 5), A.metal, { depth: 3 })) +
  at(0, -32, shell(40, '#FFF3D6', 7)) +
  glow(0, -56, 26, '#FFFFFF', 0.85) +
  clay(oval(0, -26, 13, 7), A.metal, { depth: 3, line: 0.4 }) +
  at(0, -20, line('M0 0V12', A.metal, 2.4) + clay(oval(0, 15, 4.4), A.spark, { depth: 2 }));

/** The front door: a blue arch under a shell, with a porthole and a seal who may go in first. */
export function door(): string {
  const arch = (w: number, top: number) =>
    `M${-w} 0V${top + w}C${-w} ${top + w * 0.3} ${-w * 0.6} ${top} 0 ${top}C${w * 0.6} ${top} ${w} ${top + w * 0.3} ${w} ${top + w}V0Z`;
  const leaf = arch(62, -292);
  const boards = [-42, -21, 0, 21, 42]
    .map((x) => line(`M${x} 0V-300`, deep(A.spark, 1), 3, 0.45) + line(`M${x + 2.4} 0V-300`, '#FFFFFF', 1.6, 0.35))
    .join('');
  const stones = Array.from({ length: 13 }, (_, i) => {
    const a = ((i / 12) * 180 - 90) * (Math.PI / 180);
    return at(
      Math.sin(a) * 74,
      -230 - Math.cos(a) * 74,
      clay(box(-10, -12, 20, 24, 6), i % 3 ? '#FFF6E8' : '#F6D6BC', { depth: 4, line: 0.25 }),
      1,
      (i / 12) * 180 - 90,
    );
  }).join('');
  const jamb = pair((s) =>
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) =>
        clay(box(s * 74 - 12, -34 - i * 31, 24, 30, 6), (i + s) % 3 ? '#FFF6E8' : '#F6D6BC', { depth: 4, line: 0.25 }),
      )
      .join(''),
  );
  const porthole =
    clay(oval(0, -206, 34), A.metal, { depth: 5, line: 0.4 }) +
    fill(oval(0, -206, 25), lin(['#FFF0B4', '#F9B36B'])) +
    fill('M-20 -214L2 -230L10 -226L-16 -200Z', '#FFFFFF', 0.6) +
    [0, 60, 120, 180, 240, 300]
      .map((a) =>
        fill(
          oval(Math.cos((a * Math.PI) / 180) * 29.5, -206 + Math.sin((a * Math.PI) / 180) * 29.5, 2.3),
          deep(A.metal, 1),
        ),
      )
      .join('');
  const wreath = at(
    0,
    -132,
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
      .map((i) =>
        fill(
          blade(Math.cos(i * 0.524) * 17, Math.sin(i * 0.524) * 17, 17, i * 30 + 130),
          i % 2 ? '#6FB45A' : '#94CB6C',
        ),
      )
      .join('') +
      bloom(-11, 13, 8, A.partner) +
      bloom(4, 18, 8, '#FFFFFF') +
      bloom(16, 8, 7, PINK),
  );
  const mat = at(
    0,
    9,
    clay(
      poly(
        [
          [-62, -8],
          [62, -8],
          [72, 12],
          [-72, 12],
        ],
        6,
      ),
      '#E9C48E',
      { depth: 3, line: 0.4, inside: line('M-60 4H60', A.spark, 4, 0.8) },
    ),
  );
  return (
    at(9, 4, soft(arch(86, -316), '#8A5068', 0.32, 9)) +
    stones +
    jamb +
    fill(arch(64, -296), '#6B4468', 0.7) +
    clay(leaf, A.spark, { depth: 8, line: 0.4, inside: boards }) +
    porthole +
    wreath +
    knob(46, -116, 7, A.metal) +
    clay(box(-62, -24, 124, 16, 4), A.metal, { depth: 3, dark: 0.4 }) +
    at(0, -292, shell(56, '#FFE3D0', 9)) +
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
      '#FFF3E4',
      { depth: 4, line: 0.3 },
    ) +
    mat
  );
}

/** Driftwood with a fisherman's glass float as its light. */
export const gardenLamp = () =>
  afternoon(46, 9) +
  trunk(
    [
      [0, 0],
      [4, -130],
      [-4, -270],
      [4, -376],
    ],
    15,
    '#C79A6C',
  ) +
  rope('M3 -368Q18 -404 46 -384', 5.5) +
  rope('M-5 -190h11M-5 -183h11M-5 -176h11', 5) +
  line('M46 -384V-360', ROPE, 3) +
  glow(46, -332, 110, '#FFD25E', 0.95) +
  clay(oval(46, -332, 27), '#FFDD7A', { depth: 7, dark: 0.4 }) +
  glow(46, -330, 17, '#FFFFFF', 0.95) +
  line('M19 -332Q46 -314 73 -332M46 -359Q26 -332 46 -305M46 -359Q66 -332 46 -305', A.spark, 3, 0.9) +
  clay(oval(46, -359, 7, 5), ROPE, { depth: 2 }) +
  tuft(9, 30, '#7FBF5E', { spread: 74 });

/** White pickets with rounded heads, tied with rope. */
export function fence(): string {
  const picket = (x: number, i: number) =>
    clay(
      `M${x - 10} 0V${-112 - (i % 2) * 10}Q${x - 10} ${-136 - (i % 2) * 4} ${x} ${-136 - (i % 2) * 4}Q${x + 10} ${-136 - (i % 2) * 4} ${x + 10} ${-112 - (i % 2) * 10}V0Z`,
      '#FFFDF6',
      { depth: 4, line: 0.3, dark: 0.4 },
    );
  return (
    afternoon(200, 9) +
    clay(box(-98, -96, 196, 11, 4), '#F6E6D2', { depth: 3 }) +
    clay(box(-98, -40, 196, 11, 4), '#F6E6D2', { depth: 3 }) +
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => picket(-86 + i * 24.6, i)).join('') +
    rope('M-96 -74Q-60 -58 -24 -74T48 -74T98 -74', 6) +
    at(-24, -74, clay(star(0, 0, 14, 5, 0.5, 0.4), A.partner, { depth: 3 })) +
    at(48, -74, shell(14, '#FFD9C8'))
  );
}

/** Roses that climb along the fence. */
export const fenceFlowers = () =>
  at(
    -62,
    -22,
    bush(92, 60, '#6FB45A', { leaf: 14, seed: 31, flowers: ['#FFFFFF', '#FFB3C8', PINK], count: 24, size: 8.4 }),
  ) +
  at(
    52,
    -30,
    bush(104, 54, '#7FBF5E', { leaf: 14, seed: 33, flowers: [PINK, '#FFFFFF', '#FFC24A'], count: 26, size: 8.4 }),
  ) +
  at(
    0,
    -38,
    bush(190, 40, '#6FB45A', {
      hanging: true,
      leaf: 13,
      seed: 34,
      shape: (x) => 0.3 + 0.7 * Math.abs(Math.sin(x * 5)),
      flowers: ['#FFB3C8', '#FFFFFF'],
      count: 22,
      size: 7,
    }),
  );

/** An orange tree, clipped round. */
export const bigPot = () =>
  at(
    0,
    -70,
    trunk(
      [
        [0, 6],
        [3, -30],
        [-1, -74],
      ],
      11,
    ),
  ) +
  at(0, -124, bush(112, 122, '#5FA850', { leaf: 17, seed: 41, shape: (x) => Math.sqrt(Math.max(0, 1 - x * x)) })) +
  at(0, -126, bush(104, 26, '#4F9650', { leaf: 15, seed: 42, hanging: true })) +
  group(
    [-30, -172, fruit(0, 0, 11, '#FF9A3C')],
    [14, -204, fruit(0, 0, 10, '#FFA947')],
    [28, -156, fruit(0, 0, 11.5, '#FF8F35')],
    [-12, -142, fruit(0, 0, 10, '#FF9A3C')],
    [-34, -214, fruit(0, 0, 9, '#FFB052')],
  ) +
  pot(
    78,
    76,
    '#FFFDF6',
    line('M-60 -46q10 -9 20 0t20 0t20 0t20 0t20 0t20 0M-60 -34q10 -9 20 0t20 0t20 0t20 0t20 0t20 0', A.spark, 5),
    0.62,
  );

/** A rope sofa with sail-cloth cushions. */
export function sofa(): string {
  const back = box(-106, -126, 212, 96, [40, 40, 14, 14]);
  const weave = Array.from({ length: 21 }, (_, i) =>
    line(`M${-100 + i * 10} -130V-30`, i % 2 ? '#C99A60' : '#FFE7BC', 4, 0.65),
  ).join('');
  const seat = (x: number) =>
    clay(puff(x, -72, 96, 34, 3), A.cloth, { depth: 7, line: 0.3 }) + line(`M${x + 5} -43H${x + 91}`, A.spark, 3, 0.8);
  const arm = (s: -1 | 1) =>
    clay(box(s * 101 - 15, -88, 30, 76, [15, 15, 9, 9]), ROPE, {
      depth: 6,
      line: 0.4,
      inside: Array.from({ length: 9 }, (_, i) =>
        line(`M${s * 101 - 18} ${-84 + i * 9}l36 4`, i % 2 ? '#C99A60' : '#FFE7BC', 3.4, 0.7),
      ).join(''),
    });
  return (
    afternoon(236, 12) +
    pair((s) => clay(box(s * 88 - 6, -20, 12, 20, 3), A.wood, { depth: 3 })) +
    clay(back, ROPE, { depth: 9, line: 0.4, inside: weave }) +
    pair((s) => clay(puff(s * 47 - 45, -114, 90, 52, 4), A.cloth, { depth: 8, line: 0.3 })) +
    clay(box(-100, -42, 200, 26, 9), ROPE, {
      depth: 5,
      line: 0.4,
      inside: Array.from({ length: 21 }, (_, i) =>
        line(`M${-100 + i * 10} -44V-14`, i % 2 ? '#C99A60' : '#FFE7BC', 4, 0.6),
      ).join(''),
    }) +
    seat(-97) +
    seat(1) +
    pair(arm)
  );
}

/** A pouf of the same rope: the sofa's other half. */
export const pouf = () =>
  afternoon(66, 7) +
  clay(box(-33, -40, 66, 40, 17), ROPE, {
    depth: 6,
    line: 0.4,
    inside: [0, 1, 2, 3, 4]
      .map((i) => line(`M-38 ${-34 + i * 9}Q0 ${-24 + i * 9} 38 ${-34 + i * 9}`, i % 2 ? '#C99A60' : '#FFE7BC', 4, 0.7))
      .join(''),
  }) +
  clay(oval(0, -39, 30, 9), A.spark, { depth: 4, line: 0.3 });

/** Cushions: a fish, stripes and a shell. */
export function cushions(): string {
  const fish =
    clay(
      curve([
        [-40, -4],
        [-18, -26],
        [14, -24],
        [30, -4],
        [48, -22],
        [50, 20],
        [30, 4],
        [14, 24],
        [-18, 26],
      ]),
      A.partner,
      {
        depth: 7,
        line: 0.3,
        inside: line('M-8 -24Q6 0 -8 24M6 -24Q18 0 6 24', '#FFF1DC', 5, 0.9),
      },
    ) +
    fill(oval(-22, -6, 5.4), '#FFFFFF') +
    fill(oval(-22.6, -5.4, 2.8), '#4A2E3C') +
    line('M-36 6q6 4 11 0', '#A8452E', 2.4);
  const square = clay(puff(-27, -27, 54, 54, 4), '#FFFDF6', {
    depth: 7,
    line: 0.3,
    inside: stripes(box(-34, -34, 68, 68, 0), A.spark, 6, 0, 0.95),
  });
  return (
    at(-66, -38, square, 1, -9) +
    at(
      66,
      -36,
      clay(oval(0, 0, 29, 28), '#FFD45E', {
        depth: 7,
        line: 0.3,
        inside: [0, 45, 90, 135].map((a) => at(0, 0, line('M0 -30V30', '#F0A93A', 2.6, 0.6), 1, a)).join(''),
      }) + fill(oval(0, 0, 4), '#E89A2E'),
    ) +
    at(2, -32, fish, 0.95, -5)
  );
}

/** A drum of driftwood with lemonade. */
export function teaTable(): string {
  const glass = (x: number) =>
    fill(`M${x - 7} -78h14l-2 20h-10Z`, '#FFE57A', 0.92) +
    fill(`M${x - 7} -84h14v7h-14Z`, '#FFFFFF', 0.55) +
    line(`M${x + 2} -76L${x + 8} -92`, '#F2604F', 2.4) +
    fill(oval(x + 7, -82, 5.4), '#FFC93C') +
    fill(oval(x + 7, -82, 3.4), '#FFF0A8');
  return (
    afternoon(130, 10) +
    pair((s) =>
      clay(
        poly(
          [
            [s * 34 - 6, -46],
            [s * 34 + 6, -46],
            [s * 46 + 5, 0],
            [s * 46 - 5, 0],
          ],
          3,
        ),
        deep(A.wood, 0.3),
        { depth: 3 },
      ),
    ) +
    clay(box(-66, -56, 132, 17, 8), deep(A.wood, 0.25), { depth: 4, line: 0.4 }) +
    clay(oval(0, -56, 67, 17), A.wood, {
      depth: 4,
      line: 0.4,
      inside: line(`${oval(0, -56, 48, 11)}${oval(-4, -56, 28, 6)}`, deep(A.wood, 0.9), 2, 0.4),
    }) +
    fill(oval(38, -55, 22, 6), '#FFFDF6') +
    fill(oval(32, -59, 7, 5) + oval(42, -58, 7, 5), '#E9A35C') +
    glass(-44) +
    glass(-27)
  );
}

/** Anemones in a big snail shell. */
export const teaFlowers = () =>
  group(
    [-11, -34, line('M0 10L-3 -12', '#5B9A4B', 3) + bloom(-3, -16, 12, '#FFFFFF', '#5A4A78')],
    [12, -36, line('M0 10L4 -12', '#5B9A4B', 3) + bloom(5, -18, 12.5, PINK, '#5A4A78')],
    [0, -46, line('M0 20V-8', '#5B9A4B', 3) + bloom(0, -12, 13, A.partner, '#5A4A78')],
  ) +
  fill(blade(-8, -24, 22, -64) + blade(10, -24, 22, 66), '#6FB45A') +
  clay(
    curve([
      [-19, -28],
      [0, -31],
      [19, -28],
      [22, -12],
      [11, 0],
      [-11, 0],
      [-22, -12],
    ]),
    '#FFE9DA',
    { depth: 4, line: 0.4, inside: line('M-24 -20Q0 -12 24 -20M-24 -10Q0 -2 24 -10', '#F0A98C', 3, 0.7) },
  );

/** A braided rug with a wave. */
export function rug(): string {
  const ring = (k: number, colour: string, depth = 2) =>
    clay(oval(0, -50, 148 * k, 50 * k), colour, { depth, dark: 0.3 });
  const fringe = Array.from({ length: 60 }, (_, i) => {
    const a = (i / 60) * Math.PI * 2;
    return `M${num(Math.cos(a) * 144)} ${num(-50 + Math.sin(a) * 48)}L${num(Math.cos(a) * 154)} ${num(-50 + Math.sin(a) * 54)}`;
  }).join('');
  return (
    at(3, 4, soft(oval(0, -50, 150, 52), '#5E3558', 0.3, 4)) +
    line(fringe, '#FFF1D4', 4) +
    ring(1, '#FFF8E8', 4) +
    ring(0.9, A.spark) +
    ring(0.8, '#FFF8E8') +
    ring(0.62, '#F7DDB8') +
    ring(0.55, '#FFF8E8') +
    line(oval(0, -50, 104, 35), A.partner, 5, 1, 'stroke-dasharray="1 13"')
  );
}

/** A deck chair with a book that somebody will come back to. */
export function lounger(): string {
  const cloth = curve([
    [-44, -128, true],
    [44, -128, true],
    [50, -76],
    [56, -34],
    [62, -20, true],
    [-62, -20, true],
    [-56, -34],
    [-50, -76],
  ]);
  const rail = (s: -1 | 1) =>
    clay(
      poly(
        [
          [s * 50 - 5, -136],
          [s * 50 + 5, -136],
          [s * 72 + 6, 0],
          [s * 72 - 6, 0],
        ],
        4,
      ),
      A.wood,
      { depth: 3.5, line: 0.4 },
    );
  return (
    afternoon(150, 12) +
    pair((s) =>
      clay(
        poly(
          [
            [s * 60 - 4, -70],
            [s * 60 + 4, -70],
            [s * 46 + 4, -4],
            [s * 46 - 4, -4],
          ],
          3,
        ),
        deep(A.wood, 0.5),
        { depth: 3 },
      ),
    ) +
    clay(cloth, '#FFFDF6', {
      depth: 9,
      line: 0.3,
      inside:
        [-54, -18, 18, 54]
          .map((x) => fill(`M${x * 0.72 - 7} -130H${x * 0.72 + 7}L${x + 9} -14H${x - 9}Z`, A.spark))
          .join('') + soft(oval(4, -46, 44, 12), '#6B4468', 0.2, 7),
    }) +
    pair(rail) +
    clay(box(-58, -138, 116, 11, 5), A.wood, { depth: 3, line: 0.4 }) +
    clay(box(-74, -24, 148, 11, 5), A.wood, { depth: 3, line: 0.4 }) +
    clay(puff(-32, -126, 64, 26, 3), A.partner, { depth: 5, line: 0.3 }) +
    at(
      14,
      -50,
      clay(box(-17, -9, 34, 20, 3), '#F2604F', { depth: 3 }) + fill('M-14 -6H0V8H-14ZM2 -6H14V8H2Z', '#FFF8E8'),
      1,
      -10,
    )
  );
}

/** A giant shell as bird bath; a small stone seal keeps it full. */
export function vignette(): string {
  const water = oval(0, -58, 50, 12);
  const drops = [-16, -7, 4, 15]
    .map((x) => fill(oval(x * 1.5, -82 + Math.abs(x) * 1.2, 2.4, 3.6), '#E4F8FF', 0.95))
    .join('');
  return (
    afternoon(130, 12) +
    group(
      [-48, 2, tuft(9, 46, '#7FBF5E', { spread: 52 })],
      [48, 0, bush(48, 34, '#6FB45A', { leaf: 12, seed: 3, flowers: ['#FFFFFF', '#A98BE8'], count: 10, size: 7 })],
    ) +
    clay(
      curve([
        [-17, -44],
        [17, -44],
        [12, -20],
        [25, 0],
        [-25, 0],
        [-12, -20],
      ]),
      '#F3E3CF',
      { depth: 5, line: 0.3 },
    ) +
    clay(
      curve([
        [-64, -62],
        [64, -62],
        [52, -40],
        [24, -30],
        [-24, -30],
        [-52, -40],
      ]),
      '#FFE9DA',
      {
        depth: 7,
        line: 0.35,
        inside: [-44, -26, -9, 9, 26, 44].map((x) => line(`M${x} -64L${x * 0.36} -28`, '#EBA98F', 3, 0.55)).join(''),
      },
    ) +
    clay(oval(0, -62, 64, 16), '#FFF3E8', { depth: 4, line: 0.3 }) +
    fill(oval(0, -61, 54, 12), lin(['#A8E6EC', '#55BAD4'])) +
    clip(water, line('M-30 -58q10 -4 20 0t20 0M-12 -52q10 -3 22 0', '#FFFFFF', 2.2, 0.8)) +
    at(0, -86, seal({ flippers: false }), 0.42) +
    line('M2 -94Q20 -118 32 -66M-2 -94Q-20 -118 -32 -66', '#D9F5FF', 4, 0.9) +
    line('M2 -94Q20 -118 32 -66M-2 -94Q-20 -118 -32 -66', '#FFFFFF', 1.6) +
    drops +
    group(
      [-22, 2, clay(oval(0, -5, 11, 7), '#E6D3C2', { depth: 3 })],
      [18, 4, clay(oval(0, -5, 9, 6), '#C9DBDF', { depth: 3 })],
    )
  );
}

/** An old rowing boat full of flowers. */
export function flowerBed(): string {
  const hull = curve([
    [-98, -54, true],
    [-60, -42],
    [0, -38],
    [60, -42],
    [98, -54, true],
    [84, -16],
    [58, 0],
    [-58, 0],
    [-84, -16],
  ]);
  const boards = line('M-96 -36Q0 -18 96 -36M-88 -18Q0 -2 88 -18', deep('#FFFDF6', 1), 2.4, 0.6);
  return (
    afternoon(196, 13) +
    at(-46, -36, tuft(11, 62, '#6DB16A', { spread: 44, width: 0.1 })) +
    at(-42, -38, bush(92, 52, '#6FB45A', { leaf: 14, seed: 51, flowers: ['#FF9B6A', '#FFD45E'], count: 19, size: 9 })) +
    at(40, -38, bush(100, 66, '#7FBF5E', { leaf: 14, seed: 52, flowers: [PINK, '#FFFFFF'], count: 25, size: 9 })) +
    at(0, -36, bush(74, 40, '#63AA62', { leaf: 13, seed: 53, flowers: ['#A98BE8', '#FFFFFF'], count: 16, size: 8 })) +
    clay(hull, '#FFFDF6', { depth: 8, line: 0.35, inside: fill('M-100 -20Q0 -4 100 -20V10H-100Z', A.spark) + boards }) +
    line('M-98 -54Q-60 -42 0 -38T98 -54', A.partner, 7) +
    at(-66, -26, shell(13, '#FFE3D0')) +
    rope('M92 -48Q112 -30 104 -4', 4.5) +
    at(58, -24, fill(heart(0, 0, 7), '#F2604F'))
  );
}

/** A spiral of white treads round a mast; its rail is a rope. */
export function spiral(): string {
  const [count, rise, r, flat] = [14, 405, 82, 0.4];
  const place = (i: number, k = 1) => {
    const a = ((i * 28 + 60) * Math.PI) / 180;
    return { x: Math.cos(a) * r * k, z: Math.sin(a) * r * k * flat, a };
  };
  const tread = (i: number) => {
    const y = -((i + 1) / count) * rise;
    const [p, q, m] = [place(i - 0.72), place(i + 0.72), place(i, 1.16)];
    const rim = `${num(p.x)} ${num(y + p.z)}Q${num(m.x)} ${num(y + m.z)} ${num(q.x)} ${num(y + q.z)}`;
    const top = `M0 ${num(y)}L${rim}Z`;
    return {
      z: m.z,
      draw:
        at(0, 8, fill(top, '#B9784C', 1, 'stroke="#B9784C" stroke-width="4" stroke-linejoin="round"')) +
        fill(top, lin(['#F9D3A0', '#EDB478']), 1, 'stroke="#F0BE85" stroke-width="5" stroke-linejoin="round"') +
        at(0, 4, line(`M${rim}`, A.spark, 5)),
    };
  };
  const post = (i: number) => {
    const y = -((i + 1) / count) * rise;
    const p = place(i);
    return {
      z: p.z,
      draw:
        line(`M${num(p.x)} ${num(y + p.z)}v-60`, '#FFFFFF', 4.5) +
        line(`M${num(p.x + 1.6)} ${num(y + p.z)}v-60`, '#B9A4B4', 1.5, 0.6),
    };
  };
  const rail = (behind: boolean) => {
    let d = '';
    let on = false;
    for (let i = 0; i < count - 0.4; i += 0.25) {
      const p = place(i);
      if (p.z < 0 === behind) {
        d += `${on ? 'L' : 'M'}${num(p.x)} ${num(-((i + 1) / count) * rise + p.z - 60)}`;
        on = true;
      } else on = false;
    }
    return rope(d, 6);
  };
  const parts = Array.from({ length: count }, (_, i) => [tread(i), post(i)]);
  const half = (behind: boolean) =>
    parts
      .flat()
      .filter(({ z }) => z < 0 === behind)
      .map(({ draw }) => draw)
      .join('') + rail(behind);
  return (
    afternoon(150, 20) +
    clay(oval(0, -2, 84, 24), '#F3E3CF', { depth: 5, line: 0.3 }) +
    half(true) +
    clay(box(-7, -rise - 62, 14, rise + 62, 6), A.spark, { depth: 4, line: 0.35 }) +
    clay(oval(0, -rise - 64, 11), A.metal, { depth: 4 }) +
    half(false)
  );
}
