/** The bamboo grove of the dragon king, below: house front, deck and garden. Pieces stand on 0,0. */
import {
  at,
  bloom,
  box,
  brush,
  clay,
  curve,
  deep,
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
  random,
  soft,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';

export const JADE = '#3E9C74';
export const STRAW = '#DDB967';
export const GOLD = '#F2B544';
export const CORAL = '#F0705A';
export const MOSS = '#8FBF62';
export const STONE = '#C9D0BC';
const PAPER = '#FFF3CF';

/** A bamboo cane that grows from x, y. */
export function cane(x: number, y: number, l: number, { w = 12, turn = 0, colour = STRAW } = {}): string {
  const count = Math.max(1, Math.round(l / (w * 4.2)));
  const joints = Array.from({ length: count }, (_, i) => -(l * (i + 0.5)) / count);
  return at(
    x,
    y,
    clay(box(-w / 2, -l, w, l, w * 0.3), colour, { depth: w * 0.3, line: 0.35 }) +
      fill(joints.map((j) => box(-w * 0.58, j, w * 1.16, w * 0.3, w * 0.15)).join(''), deep(colour, 1)) +
      fill(joints.map((j) => box(-w * 0.5, j - w * 0.16, w * 0.7, w * 0.18, w * 0.09)).join(''), '#FFF2C8', 0.8),
    1,
    turn,
  );
}

/** A paper lamp round x, y. */
export const paperLamp = (x: number, y: number, w: number, h: number, tassel = true) => {
  const ribs = Array.from({ length: 5 }, (_, i) => {
    const k = (i + 1) / 3 - 1;
    const half = (w / 2) * Math.sqrt(1 - k * k * 0.9);
    return `M${num(-half)} ${num((k * h) / 2)}q${num(half)} ${num(h * 0.07)} ${num(half * 2)} 0`;
  }).join('');
  return at(
    x,
    y,
    glow(0, 0, Math.max(w, h) * 1.35, '#FFD56A', 0.8) +
      clay(oval(0, 0, w / 2, h / 2), PAPER, { depth: w * 0.12, dark: 0.45, inside: line(ribs, '#EBA73E', 1.8, 0.6) }) +
      glow(0, h * 0.08, w * 0.36, '#FFFFFF', 0.9) +
      clay(box(-w * 0.22, -h / 2 - 3, w * 0.44, 6, 2), CORAL, { depth: 1.5 }) +
      clay(box(-w * 0.22, h / 2 - 3, w * 0.44, 6, 2), CORAL, { depth: 1.5 }) +
      (tassel ? line(`M0 ${h / 2 + 4}v${num(h * 0.3)}`, CORAL, Math.max(3, w * 0.09)) : ''),
  );
};

/** A river stone with moss on its back. */
export function mossStone(w: number, h: number, colour = STONE, seed = 1, moss = true): string {
  const next = random(seed * 17 + 3);
  const body = curve([
    [-w / 2, -h * 0.16],
    [-w * 0.44, -h * (0.55 + next() * 0.15)],
    [-w * 0.16, -h * (0.9 + next() * 0.1)],
    [w * 0.2, -h * (0.88 + next() * 0.1)],
    [w * 0.45, -h * (0.5 + next() * 0.15)],
    [w / 2, -h * 0.14],
    [w * 0.34, 0],
    [-w * 0.34, 0],
  ]);
  const pads = [-0.32, -0.14, 0.06, 0.25]
    .map((k, i) => oval(w * k, -h * (0.92 - Math.abs(k) * 0.5), w * 0.16, h * (0.15 + (i % 2) * 0.06)))
    .join('');
  return clay(body, colour, {
    depth: Math.min(w, h) * 0.13,
    line: 0.3,
    inside: moss
      ? at(2, 3, fill(pads, '#5E8E4C', 0.55)) + fill(pads, MOSS) + at(-2, -3, fill(pads, '#C3DD7E', 0.5))
      : '',
  });
}

/** A peony: many petals round a golden heart. */
export function peony(x: number, y: number, r: number, colour = '#FF8F8A'): string {
  const ring = (count: number, far: number, size: number, turn = 0) =>
    Array.from({ length: count }, (_, i) => {
      const a = ((i + turn) / count) * Math.PI * 2;
      return oval(Math.cos(a) * r * far, Math.sin(a) * r * far, r * size);
    }).join('');
  return at(
    x,
    y,
    at(1, 2.5, fill(ring(7, 0.62, 0.4), deep(colour, 1), 0.8)) +
      fill(ring(7, 0.62, 0.39), colour) +
      fill(ring(6, 0.4, 0.34, 0.5), mix(colour, '#FFFFFF', 0.3)) +
      fill(ring(5, 0.2, 0.26), mix(colour, '#FFFFFF', 0.55)) +
      fill(oval(0, 0, r * 0.17), '#FFC93C'),
  );
}

/** A cloud with a flat foot, as old painters curl it. */
export const cloudShape = (w: number, h: number) =>
  curve([
    [-w / 2, -h * 0.2],
    [-w * 0.49, -h * 0.5],
    [-w * 0.36, -h * 0.62],
    [-w * 0.3, -h * 0.58, true],
    [-w * 0.27, -h * 0.86],
    [-w * 0.08, -h * 0.96],
    [0.02 * w, -h * 0.8, true],
    [w * 0.12, -h],
    [w * 0.29, -h * 0.88],
    [w * 0.31, -h * 0.62, true],
    [w * 0.43, -h * 0.64],
    [w / 2, -h * 0.4],
    [w * 0.48, -h * 0.12],
    [w * 0.4, 0],
    [-w * 0.4, 0],
  ]);
/** The curl inside such a cloud. */
const curl = (x: number, y: number, r: number, colour: string, s = 1) =>
  line(
    `M${x} ${y}c${r * s} ${-r * 1.4} ${r * 2.4 * s} ${r * 0.4} ${r * 1.1 * s} ${r * 0.8}c${-r * 0.8 * s} 0 ${-r * 0.7 * s} ${-r} 0 ${-r * 0.8}`,
    colour,
    r * 0.26,
    0.85,
  );

/** Wet boulders that somebody strong laid into a stair. */
export function steps(): string {
  const rows = [0, 1, 2, 3, 4].reverse().map((i) => {
    const [w, y] = [214 - i * 15, -i * 35];
    const cuts = [[0.58, 0.42], [0.36, 0.64], [0.66, 0.34], [0.44, 0.56], [1]][i];
    let left = -w / 2 + (i % 2 ? 5 : -3);
    return cuts
      .map((share, k) => {
        const own = w * share;
        const x = left + own / 2;
        left += own;
        const tone = mix(STONE, ['#FFFFEE', '#DCEBC8', '#F8EED2'][(i + k) % 3], 0.8);
        return (
          clay(box(x - own / 2 + 1, y - 26, own - 2, 28, [8, 8, 12, 12]), mix(tone, '#7F9C86', 0.5), {
            depth: 5,
            line: 0.3,
          }) +
          clay(
            curve([
              [x - own / 2 - 2, y - 27],
              [x - own * 0.4, y - 39],
              [x, y - 41],
              [x + own * 0.4, y - 38],
              [x + own / 2 + 2, y - 28],
              [x + own * 0.3, y - 20],
              [x - own * 0.3, y - 21],
            ]),
            tone,
            { depth: 4, line: 0.25, dark: 0.35 },
          )
        );
      })
      .join('');
  });
  const moss = [
    [-98, -4, 40],
    [94, -38, 34],
    [-84, -72, 32],
    [80, -108, 30],
    [-70, -142, 26],
    [104, -2, 30],
  ]
    .map(([x, y, w], i) => at(x, y, bush(w, w * 0.6, i % 2 ? '#7DB558' : MOSS, { leaf: 8, seed: 300 + i })))
    .join('');
  return (
    afternoon(220, 12) +
    rows.join('') +
    moss +
    at(-92, -6, tuft(9, 38, '#5FA86A', { spread: 60, width: 0.1 })) +
    group([90, -66, paperLamp(0, -14, 22, 24, false)], [30, -24, mossStone(18, 10, '#EAF0DC', 3, false)])
  );
}

/** A moon of bamboo with small trees on its shelves. */
export function flowerStand(): string {
  const ring = oval(0, -108, 54, 76);
  const board = (y: number, w: number) => clay(box(-w / 2, y, w, 9, 4), '#B98A4E', { depth: 3, line: 0.4 });
  const bonsai = (k: number, seed: number) =>
    at(
      0,
      0,
      brush(
        [
          [0, -14],
          [-6, -26],
          [5, -36],
          [0, -48],
        ],
        8,
        '#8A6242',
        1,
        { w0: 1, w1: 0.5 },
      ) +
        group(
          [-11, -32, bush(30, 15, '#4F9E66', { leaf: 7, seed })],
          [12, -38, bush(28, 14, '#6DB56C', { leaf: 7, seed: seed + 1 })],
          [0, -48, bush(30, 17, '#7FC06E', { leaf: 7, seed: seed + 2 })],
        ) +
        clay(box(-18, -15, 36, 15, [3, 3, 7, 7]), CORAL, { depth: 3, line: 0.35 }),
      k,
    );
  return (
    afternoon(116, 10) +
    pair((s) => cane(s * 36, 0, 52, { w: 9, turn: -s * 12 })) +
    fill(ring, '#EAF6DC', 0.55) +
    line(ring, deep(STRAW, 1), 15) +
    line(ring, STRAW, 11.5) +
    line(ring, '#FBE6A8', 3.4, 0.9) +
    line(ring, '#A9793C', 12, 0.8, 'stroke-dasharray="3 38"') +
    board(-132, 98) +
    board(-72, 92) +
    group(
      [0, -132, bonsai(0.9, 310)],
      [
        -22,
        -72,
        at(
          0,
          -16,
          peony(-5, -18, 11) +
            peony(9, -12, 9, '#FFC7B8') +
            fill(blade(0, 0, 20, -60) + blade(0, 0, 20, 60), '#5FA86A'),
        ) + pot(30, 20, JADE),
      ],
      [22, -72, at(0, -18, tuft(9, 32, '#6DB56C', { spread: 72 })) + pot(28, 22, PAPER)],
    ) +
    at(-30, -4, bush(40, 26, MOSS, { leaf: 9, seed: 315 }))
  );
}

/** A turtle that carries ferns, and its two companions. */
export const pots = () =>
  group(
    [
      -32,
      -20,
      at(
        0,
        -46,
        [-14, 0, 14]
          .map(
            (x, i) =>
              line(`M${x * 0.5} 4Q${x * 0.6} -20 ${x} ${-36 - i * 6}`, '#6F9E48', 3) +
              peony(x, -40 - i * 6, 12, i % 2 ? '#FFD0B8' : '#FF8F8A'),
          )
          .join('') + fill(blade(-2, 0, 34, -58) + blade(2, 0, 34, 60), '#5FA86A'),
      ) + pot(42, 48, JADE, line('M-40 -30q6 -8 12 0t12 0t12 0t12 0t12 0t12 0', '#BFE6C2', 3)),
    ],
    [32, -18, at(0, -30, bush(54, 44, '#5CAB70', { leaf: 12, seed: 321 })) + pot(44, 34, GOLD)],
    [
      0,
      2,
      pair((s) => clay(oval(s * 26, -5, 9, 7), '#8CC57A', { depth: 3 })) +
        clay(oval(-38, -20, 12, 11), '#9BD088', { depth: 4, line: 0.3 }) +
        fill(oval(-43, -22, 2.2, 2.8) + oval(-34, -22, 2.2, 2.8), '#4A2E3C') +
        line('M-42 -15q4 3 8 0', '#4F7E48', 1.8) +
        at(0, -30, tuft(15, 42, '#69B766', { spread: 82, width: 0.14 })) +
        clay('M-33 -6C-33 -44 33 -44 33 -6Z', '#B98A4E', {
          depth: 6,
          line: 0.35,
          inside: line(
            'M-16 -34L-10 -18L10 -18L16 -34M-10 -18L-16 -4M10 -18L16 -4M-30 -18H-10M10 -18H32',
            '#F3D79A',
            2.6,
            0.8,
          ),
        }),
    ],
  );

/** Wisteria that hangs from the terrace; its upper end is 106 above 0,0. */
export const greenery = () => {
  const next = random(44);
  const cluster = (x: number, y: number, l: number) =>
    at(
      x,
      y,
      ['#8E78D8', '#B39CF0', '#DCCBFF']
        .map((colour, layer) =>
          fill(
            Array.from({ length: Math.round(l / 2.6) }, () => {
              const t = next();
              const w = (1 - t) ** 0.7 * 14;
              return oval((next() * 2 - 1) * w - layer * 1.2, t * l - layer, 4.4 - layer * 0.8 - t * 1.4);
            }).join(''),
            colour,
          ),
        )
        .join(''),
    );
  return at(
    0,
    -104,
    at(6, 10, soft(oval(0, 34, 40, 40), '#5A5068', 0.28, 8)) +
      brush(
        [
          [-54, -2],
          [-20, 8],
          [16, -2],
          [54, 6],
        ],
        7,
        '#8A6242',
        1,
        { w0: 1, w1: 0.5 },
      ) +
      at(0, 2, bush(104, 26, '#6DB56C', { hanging: true, leaf: 13, seed: 331 })) +
      cluster(-36, 12, 62) +
      cluster(34, 12, 72) +
      cluster(-2, 14, 94) +
      cluster(-19, 10, 48) +
      cluster(17, 10, 52) +
      at(0, 12, bush(110, 24, '#86C670', { leaf: 12, seed: 332 })),
  );
};

/** A lamp on a hook of cane. */
export const wallLamp = () =>
  clay(box(-22, -92, 8, 40, 4), STRAW, { depth: 2.4, line: 0.35 }) +
  line('M-18 -86Q4 -98 8 -76', deep(STRAW, 0.8), 5) +
  line('M8 -78V-66', '#9C7A3C', 2) +
  paperLamp(6, -42, 38, 46);

/** Three moons on a bowing cane. */
export const gardenLamp = () => {
  const stem: Point[] = [
    [-4, 0],
    [-10, -140],
    [-8, -300],
    [12, -404],
    [46, -408],
  ];
  const twig = (y: number) => line(`M-9 ${y}q-12 -12 -25 -7v14`, '#B98A42', 4);
  const leaves = [
    [-11, -206, 64],
    [-10, -210, 100],
    [-8, -300, 70],
    [6, -390, -50],
    [14, -408, -20],
    [30, -412, 24],
  ];
  return (
    afternoon(46, 9) +
    twig(-300) +
    twig(-196) +
    brush(stem, 13, '#A97E38', 1, { w0: 1, w1: 0.45, peak: 0.1 }) +
    brush(
      stem.map(([x, y]): Point => [x - 1.6, y]),
      9,
      STRAW,
      1,
      { w0: 1, w1: 0.4, peak: 0.1 },
    ) +
    brush(
      stem.map(([x, y]): Point => [x - 3.4, y]),
      2.6,
      '#FFF2C8',
      0.9,
      { w0: 1, w1: 0.4 },
    ) +
    line('M-13 -56h14M-16 -108h14M-17 -160h14M-17 -212h14M-16 -264h14M-14 -318h14M-4 -370l13 -3', '#A9793C', 3.4) +
    fill(leaves.map(([x, y, turn]) => blade(x, y, 40, turn, 0.16)).join(''), '#6DB56C') +
    line('M46 -408V-396', '#9C7A3C', 2) +
    paperLamp(46, -368, 44, 50) +
    paperLamp(-34, -272, 30, 34) +
    paperLamp(-34, -170, 25, 29) +
    group([-12, 4, mossStone(36, 22, STONE, 2)], [14, 5, mossStone(26, 15, '#E4E8D4', 5)])
  );
};

/** Canes in a wave, like a dragon's back over the water. */
export const fence = () => {
  const height = (i: number) => 104 + Math.sin(i * 0.9 + 0.4) * 26;
  return (
    afternoon(200, 9) +
    Array.from({ length: 14 }, (_, i) => {
      const x = -91 + i * 14;
      return (
        cane(x, 0, height(i), { w: 13, colour: i % 2 ? STRAW : '#B9C772' }) +
        fill(oval(x, -height(i) + 1, 6, 2.6), '#A9793C')
      );
    }).join('') +
    [-78, -28].map((y) => clay(box(-99, y, 198, 9, 4), '#C89A50', { depth: 2.4, line: 0.4 })).join('') +
    line(
      Array.from(
        { length: 7 },
        (_, i) =>
          `M${-88 + i * 28} -80l12 13M${-76 + i * 28} -80l-12 13M${-88 + i * 28} -30l12 13M${-76 + i * 28} -30l-12 13`,
      ).join(''),
      CORAL,
      2.6,
    )
  );
};

/** Peonies as large as plates. */
export const fenceFlowers = () =>
  group(
    [-56, -26, bush(88, 52, '#5CAB70', { leaf: 17, seed: 341 })],
    [50, -28, bush(96, 48, '#6DB56C', { leaf: 17, seed: 342 })],
  ) +
  (
    [
      [-78, -54, 17, '#FF8F8A'],
      [-44, -72, 20, '#FFF3EA'],
      [-34, -36, 15, '#FFC0A8'],
      [12, -62, 17, '#FF8F8A'],
      [46, -74, 19, '#FFC0A8'],
      [80, -50, 17, '#FFF3EA'],
      [42, -38, 16, '#FF7F86'],
      [2, -32, 12, '#FFF3EA'],
      [-72, -26, 12, '#FFC0A8'],
    ] as const
  )
    .map(([x, y, r, colour]) => peony(x, y, r, colour))
    .join('') +
  fill(
    [
      [-92, -40, -70],
      [24, -46, 20],
      [92, -36, 76],
      [-16, -54, -12],
    ]
      .map(([x, y, t]) => blade(x, y, 24, t, 0.4))
      .join(''),
    '#8CCB74',
  );

/** A daybed of cane; its back is a cloud at sunset. */
export function sofa(): string {
  const back = cloudShape(214, 100);
  return (
    afternoon(236, 12) +
    pair((s) => cane(s * 92, 0, 34, { w: 11 })) +
    at(
      0,
      -34,
      clay(back, '#E2F2DA', {
        depth: 10,
        line: 0.3,
        inside:
          curl(-42, -62, 16, '#6FB48E') +
          curl(58, -66, 17, '#6FB48E', -1) +
          curl(-92, -48, 11, '#6FB48E') +
          curl(96, -46, 10, '#6FB48E', -1),
      }),
    ) +
    clay(box(-108, -44, 216, 16, 7), STRAW, {
      depth: 4,
      line: 0.4,
      inside: line('M-70 -46v20M-24 -46v20M22 -46v20M68 -46v20', '#A9793C', 3, 0.7),
    }) +
    clay(box(-108, -26, 216, 11, 5), '#CBA354', {
      depth: 3,
      line: 0.4,
      inside: line('M-50 -28v16M0 -28v16M50 -28v16', '#A9793C', 3, 0.6),
    }) +
    clay(puff(-100, -70, 200, 30, 3), JADE, {
      depth: 7,
      line: 0.3,
      inside: line('M-100 -52q10 -9 20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0', '#A9DDB8', 3, 0.8),
    }) +
    pair(
      (s) =>
        clay(box(s * 104 - 14, -86, 28, 17, 8), STRAW, { depth: 4, line: 0.4 }) + cane(s * 104, -40, 34, { w: 10 }),
    )
  );
}

/** A garden drum of glazed clay. */
export const drum = () =>
  afternoon(62, 7) +
  clay(
    curve([
      [-23, -44],
      [23, -44],
      [32, -24],
      [24, -2],
      [-24, -2],
      [-32, -24],
    ]),
    JADE,
    {
      depth: 6,
      line: 0.4,
      inside:
        fill(
          [-24, -16, -8, 0, 8, 16, 24].map((x) => oval(x * 1.1, -37, 2.3) + oval(x * 1.1, -8, 2.3)).join(''),
          '#F6E3A0',
        ) + curl(-12, -20, 11, '#D6F0D0'),
    },
  ) +
  clay(oval(0, -44, 23, 7), '#7CC79A', { depth: 3, line: 0.3 });

/** Cushions: the pearl that dragons chase, a cloud and a lotus. */
export const cushions = () =>
  at(
    -62,
    -8,
    clay(cloudShape(74, 52), '#FFFDF2', {
      depth: 6,
      line: 0.3,
      inside: curl(-18, -16, 12, GOLD) + curl(16, -24, 9, GOLD, -1),
    }),
    1,
    -6,
  ) +
  at(
    66,
    -34,
    [-66, 66, -34, 34, 0]
      .map((turn, i) =>
        at(
          0,
          24,
          clay(blade(0, 0, 56, turn, 0.42), i === 4 ? '#FFC9C0' : i > 1 ? '#FFAFA8' : '#FF9690', {
            depth: 4,
            line: 0.3,
          }),
        ),
      )
      .join(''),
  ) +
  clay(oval(4, -34, 31), GOLD, {
    depth: 8,
    line: 0.3,
    inside:
      line('M-18 -36c10 -18 30 -14 30 2c0 14 -20 16 -22 4c0 -8 10 -10 12 -4', '#FFF1C0', 4.4) +
      fill(oval(-8, -50, 6, 4), '#FFFFFF', 0.8),
  });

/** A stump with tea for two. */
export const teaTable = () => {
  const cup = (x: number) =>
    clay(`M${x - 8} -67H${x + 8}L${x + 5} -55H${x - 5}Z`, '#F7FBEA', { depth: 2, line: 0.3 }) +
    fill(oval(x, -67, 6.6, 2.4), '#B98A3E');
  return (
    afternoon(130, 10) +
    clay(
      curve([
        [-54, -52, true],
        [-46, -22],
        [-60, -2],
        [-30, -6],
        [-8, 2],
        [14, -5],
        [38, 1],
        [62, -4],
        [46, -22],
        [54, -52, true],
      ]),
      '#A9774A',
      {
        depth: 8,
        line: 0.4,
        inside: line(
          'M-34 -40Q-30 -20 -38 -6M-12 -38Q-12 -18 -8 -4M14 -38Q18 -20 16 -8M36 -42Q34 -20 42 -6',
          '#7E5436',
          3,
          0.5,
        ),
      },
    ) +
    clay(oval(0, -54, 62, 16), '#EBCB92', {
      depth: 4,
      line: 0.4,
      inside: line(`${oval(-4, -54, 44, 10)}${oval(-6, -54, 26, 6)}${oval(-8, -54, 10, 2.4)}`, '#B98A4E', 2, 0.6),
    }) +
    cup(-42) +
    cup(46) +
    clay(oval(-20, -68, 13, 11), JADE, { depth: 4, line: 0.35 }) +
    line('M-8 -68q9 -2 9 -10', JADE, 4.4) +
    line('M-32 -74q-11 4 -2 13', deep(JADE, 0.5), 3.4) +
    clay(oval(-20, -78, 6, 3), GOLD, { depth: 1.5 })
  );
};

/** One lotus, one leaf, one twig: nothing more is needed. */
export const teaFlowers = () =>
  line('M-3 -22Q-12 -40 -20 -54M0 -22Q2 -44 8 -58', '#6F9E48', 3) +
  clay(oval(-22, -54, 15, 8), '#6DB56C', { depth: 3 }) +
  line('M-22 -54l-10 -3M-22 -54l10 -3M-22 -54v6', '#C3DD7E', 1.4) +
  at(
    10,
    -50,
    [-70, 70, -38, 38, 0]
      .map((turn, i) => clay(blade(0, 0, 25, turn, 0.4), i === 4 ? '#FFD9D0' : '#FF9C98', { depth: 2 }))
      .join('') + fill(oval(0, -4, 4, 3), '#FFC93C'),
  ) +
  clay(
    curve([
      [-7, -31],
      [7, -31],
      [7, -24],
      [19, -11],
      [12, 0],
      [-12, 0],
      [-19, -11],
      [-7, -24],
    ]),
    JADE,
    { depth: 4, line: 0.35, inside: fill(oval(-6, -14, 5, 4), '#C8F0D0', 0.7) },
  );

/** A lotus leaf that has come ashore. */
export function rug(): string {
  const [rx, ry] = [146, 49];
  const on = (a: number, k: number): [number, number] => [Math.cos(a) * rx * k, -50 + Math.sin(a) * ry * k];
  const notch = 0.9;
  const edge = (k: number) =>
    curve([
      [8, -47, true],
      ...Array.from({ length: 25 }, (_, i): Point => {
        const a = notch + 0.13 + (i / 24) * (Math.PI * 2 - 0.26);
        return [...on(a, k * (i % 2 ? 1 : 0.955)), i === 0 || i === 24];
      }),
    ]);
  const veins = Array.from({ length: 12 }, (_, i) => {
    const a = notch + 0.36 + (i / 11) * (Math.PI * 2 - 0.72);
    const [[x, y], [u, v], [p, q]] = [on(a, 0.88), on(a - 0.07, 0.62), on(a + 0.07, 0.62)];
    return `M8 -47L${num(x)} ${num(y)}M${num(u)} ${num(v)}L${num((x + u) / 2)} ${num((y + v) / 2)}M${num(p)} ${num(q)}`;
  }).join('');
  return (
    at(3, 5, soft(edge(1), '#4E3558', 0.35, 4)) +
    clay(edge(1), '#4FA97E', { depth: 5, line: 0.35 }) +
    fill(edge(0.9), lin(['#8FD49A', '#6CC08A'])) +
    line(veins, '#D9F5C4', 3.4, 0.9) +
    at(-64, -36, fill(oval(0, 0, 9, 5) + oval(16, 6, 5, 3), '#FFFFFF', 0.8))
  );
}

/** A stone lantern; a very small dragon guards it in its sleep. */
export function vignette(): string {
  const body: Point[] = [
    [56, -8],
    [26, -2],
    [-12, -4],
    [-36, -12],
  ];
  return (
    afternoon(130, 12) +
    at(-46, 0, tuft(11, 48, '#5FA86A', { spread: 44, width: 0.1 })) +
    at(44, -4, bush(44, 30, MOSS, { leaf: 9, seed: 351 })) +
    clay('M-34 -10H34L28 -22H-28Z', '#AFBFA8', { depth: 4, line: 0.35 }) +
    clay(box(-12, -50, 24, 30, 4), '#AFBFA8', { depth: 4, line: 0.35 }) +
    clay('M-32 -50H32L26 -60H-26Z', '#C3CEB8', { depth: 3, line: 0.35 }) +
    glow(0, -74, 56, '#FFD56A', 0.85) +
    clay(box(-22, -88, 44, 28, 4), '#C3CEB8', { depth: 4, line: 0.35 }) +
    clay(oval(0, -74, 12, 11), '#FFE48A', { depth: 3, dark: 0.3 }) +
    clay(
      curve([
        [-50, -84],
        [-28, -96],
        [0, -112],
        [28, -96],
        [50, -84],
        [44, -80],
        [0, -86],
        [-44, -80],
      ]),
      '#93AB94',
      { depth: 6, line: 0.35, inside: fill(oval(-18, -98, 18, 6) + oval(8, -106, 14, 5), MOSS, 0.95) },
    ) +
    clay(oval(0, -114, 7, 8), '#AFBFA8', { depth: 3, line: 0.35 }) +
    brush(body, 25, deep(JADE, 0.7), 1, { w0: 0.12, w1: 0.9, peak: 0.7 }) +
    at(-1, -2, brush(body, 20, '#56B58A', 1, { w0: 0.12, w1: 0.9, peak: 0.7 })) +
    fill([44, 30, 16, 2, -12].map((x, i) => blade(x, -10 - i * 1.6, 13, -20, 0.5)).join(''), GOLD) +
    line('M-44 -26l-9 -11M-34 -27l2 -13', GOLD, 4) +
    clay(oval(-40, -14, 18, 14), '#62C095', { depth: 5, line: 0.3 }) +
    clay(oval(-48, -8, 12, 7), '#C9EFC0', { depth: 3 }) +
    line('M-47 -17q4 4 8 0M-34 -18q4 4 8 0', '#2F5E4A', 2.4) +
    line('M-60 -8q-8 0 -10 6M-36 -4q6 2 6 8', GOLD, 2.2) +
    fill(oval(-58, -28, 3) + oval(-66, -38, 4.4), '#FFFFFF', 0.85)
  );
}

/** A sea serpent of box trees dives through the moss. */
export function flowerBed(): string {
  const hoop = (x: number, w: number, h: number, seed: number) => {
    const next = random(seed);
    const layers = ['', '', '', ''];
    for (let i = 0; i < 190; i++) {
      const a = Math.PI * next();
      const across = (next() - 0.5) * 24;
      const r = [w / 2 + across, h + across];
      const lit = 1.4 - across * 0.07 + Math.cos(a) * -0.8 + next() * 1.2;
      layers[Math.max(0, Math.min(3, Math.floor(lit)))] += blade(
        x + Math.cos(a) * r[0],
        -24 - Math.sin(a) * r[1],
        12,
        next() * 360,
        0.42,
      );
    }
    return (
      line(`M${x - w / 2} -24A${w / 2} ${h} 0 0 1 ${x + w / 2} -24`, '#3F8A56', 23) +
      layers.map((d, i) => fill(d, ['#2F7A58', '#4FA560', '#7CC468', '#B9E07C'][i])).join('') +
      fill(
        [-0.5, -0.2, 0.1, 0.4]
          .map((k) => blade(x + Math.sin(k) * w * 0.56, -24 - Math.cos(k) * (h + 8), 14, k * 60, 0.5))
          .join(''),
        GOLD,
      )
    );
  };
  return (
    afternoon(196, 13) +
    hoop(62, 50, 40, 5) +
    hoop(4, 62, 60, 6) +
    brush(
      [
        [-34, -20],
        [-50, -54],
        [-48, -88],
      ],
      26,
      '#3F8A56',
      1,
      { w0: 1, w1: 0.9 },
    ) +
    at(-48, -42, bush(36, 46, '#5CAF62', { leaf: 10, seed: 363 })) +
    at(-56, -74, bush(56, 36, '#6DBB66', { leaf: 10, seed: 364, shape: (x) => Math.sqrt(Math.max(0, 1 - x * x)) })) +
    at(-56, -78, bush(54, 14, '#56A55E', { hanging: true, leaf: 10, seed: 365 })) +
    line('M-44 -104l6 -15M-58 -106l-4 -15M-41 -112l9 -2M-60 -114l-9 -3', '#B98A4E', 4) +
    fill(oval(-66, -90, 6, 6.6) + oval(-48, -90, 6, 6.6), '#FFFFFF') +
    fill(oval(-67, -89, 3.4) + oval(-49, -89, 3.4), '#4A2E3C') +
    line('M-74 -77q14 8 26 -1', '#2F6A4A', 2.6) +
    clay(
      curve([
        [-98, -14],
        [-70, -30],
        [-30, -24],
        [10, -32],
        [52, -24],
        [90, -28],
        [98, -10],
        [60, 0],
        [-64, 0],
      ]),
      MOSS,
      { depth: 7, line: 0.3, inside: fill(oval(-60, -22, 24, 5) + oval(20, -24, 26, 5), '#C9E586', 0.7) },
    ) +
    group(
      [-84, 4, mossStone(42, 22, STONE, 7, false)],
      [-46, 6, mossStone(36, 18, '#E4E8D4', 8, false)],
      [-10, 6, mossStone(42, 20, STONE, 9, false)],
      [32, 6, mossStone(38, 19, '#E4E8D4', 4, false)],
      [74, 4, mossStone(46, 23, STONE, 2, false)],
    ) +
    [
      [-28, -22, '#FFFFFF'],
      [36, -26, '#FF9C98'],
      [82, -24, '#FFFFFF'],
      [-80, -22, '#FF9C98'],
      [58, -20, '#FFD45E'],
    ]
      .map(([x, y, c]) => bloom(x as number, y as number, 8, c as string))
      .join('')
  );
}

/** Stone discs wind round a thick cane, and the dragon king lends his back as the rail. */
export function spiral(): string {
  const [count, rise, r, flat] = [13, 405, 74, 0.4];
  const place = (i: number, k = 1) => {
    const a = ((i * 29 + 150) * Math.PI) / 180;
    return { x: Math.cos(a) * r * k, z: Math.sin(a) * r * k * flat };
  };
  const height = (i: number) => -((i + 1) / count) * rise;
  const tread = (i: number) => {
    const { x, z } = place(i, 0.6);
    const y = height(i);
    return {
      z,
      draw:
        line(`M0 ${num(y + 8)}L${num(x)} ${num(y + z + 6)}`, deep(STRAW, 0.8), 8) +
        clay(oval(x, y + z + 6, 36, 14), deep(STONE, 0.7), { depth: 3, line: 0.3 }) +
        clay(oval(x, y + z, 36, 14), i % 3 ? '#E1E7D2' : '#F0F3E2', {
          depth: 4,
          line: 0.3,
          inside: fill(oval(x - 12, y + z + 5, 22, 5), MOSS, 0.75),
        }),
    };
  };
  /** One scale after the other, from the tail at the top down to the head. */
  const dragon = (behind: boolean) => {
    let drawn = '';
    for (let i = count - 0.4; i > 0.2; i -= 0.075) {
      const { x, z } = place(i, 1.06);
      if (z < 0 !== behind) continue;
      const size = 4 + 7.5 * Math.min(1, (count - 0.4 - i) / 4);
      const [y, body] = [height(i) + z - 52, behind ? '#46A078' : '#58BC8E'];
      if (Math.round(i / 0.075) % 5 === 0) drawn += fill(blade(x, y - size * 0.6, size * 1.5, x * 0.4, 0.5), GOLD);
      drawn +=
        fill(oval(x + 0.8, y + 1, size + 1.2), '#2C7F60') +
        fill(oval(x, y, size), body) +
        // no light where the body turns and the next scale lies behind
        (Math.abs(z) < 7
          ? ''
          : fill(oval(x - size * 0.3, y - size * 0.45, size * 0.42, size * 0.26), '#B5EBC2', 0.75) +
            fill(oval(x, y + size * 0.62, size * 0.62, size * 0.3), '#E2F3B8', 0.95));
    }
    return drawn;
  };
  const treads = Array.from({ length: count }, (_, i) => tread(i));
  const half = (behind: boolean) =>
    treads
      .filter(({ z }) => z < 0 === behind)
      .map(({ draw }) => draw)
      .join('') + dragon(behind);
  const first = place(0.2, 1.06);
  const head = at(
    first.x - 2,
    height(0.2) + first.z - 56,
    pair((s) => line(`M${s * 9} -20q${s * 4} -14 ${s * 13} -17M${s * 14} -32l${s * 10} 3`, GOLD, 5)) +
      clay(
        curve([
          [-24, -6],
          [-17, -24],
          [0, -29],
          [17, -24],
          [24, -6],
          [16, 11],
          [0, 16],
          [-16, 11],
        ]),
        '#5CBF92',
        { depth: 6, line: 0.3 },
      ) +
      clay(oval(0, 5, 17, 10), '#D3F0BE', { depth: 3 }) +
      pair(
        (s) =>
          fill(oval(s * 9.5, -11, 5.6, 6.2), '#FFFFFF') +
          fill(oval(s * 9, -10, 3.4), '#4A2E3C') +
          fill(oval(s * 8, -11.4, 1.2), '#FFFFFF') +
          fill(oval(s * 5, 2, 1.8), '#2F7A5A') +
          glow(s * 18, 0, 7, '#FF8F7A', 0.7) +
          line(`M${s * 14} 6q${s * 14} -1 ${s * 20} 10`, GOLD, 3),
      ) +
      line('M-8 9q8 5 16 0', '#2F7A5A', 2.4),
  );
  return (
    afternoon(150, 20) +
    clay(oval(0, -2, 80, 23), STONE, { depth: 5, line: 0.3, inside: fill(oval(-30, 6, 50, 10), MOSS, 0.7) }) +
    half(true) +
    cane(0, 0, rise + 50, { w: 20, colour: '#A9C868' }) +
    half(false) +
    head
  );
}
