/** The bamboo grove's garden: what grows and stands before the house. Pieces stand on 0,0. */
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
  line,
  num,
  oval,
  type Point,
  pair,
  random,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { CORAL, cane, GOLD, JADE, MOSS, mossStone, PAPER, paperLamp, peony, STONE, STRAW } from './grove';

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

/** Bamboo in a glazed tub, with a paper lamp in it. */
export const bigPot = () => {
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

/** A large and a small moon on a stout cane that bows under them. */
export const gardenLamp = () => {
  const stem: Point[] = [
    [-14, 0],
    [-24, -130],
    [-22, -270],
    [-2, -372],
    [44, -392],
  ];
  const joints = [
    [-17, -50, 15],
    [-22, -108, 14],
    [-24, -166, 14],
    [-24, -224, 13],
    [-20, -282, 12],
    [-7, -340, 11],
  ];
  const leaves = [
    [-26, -168, 66],
    [-24, -172, 104],
    [-8, -346, -64],
    [0, -366, -30],
    [12, -378, 2],
    [28, -388, 34],
  ];
  return (
    afternoon(64, 12) +
    line('M-24 -226q-26 -14 -42 -4v16', '#B98A42', 7) +
    brush(stem, 29, '#A97E38', 1, { w0: 1, w1: 0.4, peak: 0.1 }) +
    brush(
      stem.map(([x, y]): Point => [x - 2, y]),
      23,
      STRAW,
      1,
      { w0: 1, w1: 0.36, peak: 0.1 },
    ) +
    brush(
      stem.map(([x, y]): Point => [x - 6.4, y]),
      5,
      '#FFF2C8',
      0.9,
      { w0: 1, w1: 0.3 },
    ) +
    joints.map(([x, y, half]) => line(`M${x - half} ${y}q${half} 4 ${half * 2} 0`, '#A9793C', 5)).join('') +
    fill(leaves.map(([x, y, turn]) => blade(x, y, 62, turn, 0.2)).join(''), '#6DB56C') +
    line('M44 -392V-370', '#9C7A3C', 4) +
    paperLamp(44, -324, 78, 88) +
    paperLamp(-66, -176, 54, 60) +
    group([-32, 5, mossStone(50, 32, STONE, 2)], [8, 7, mossStone(40, 24, '#E4E8D4', 5)])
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
