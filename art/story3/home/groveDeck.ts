/** The bamboo grove's sitting place on the deck. Pieces stand on 0,0. */
import {
  at,
  box,
  brush,
  clay,
  curve,
  deep,
  fill,
  lin,
  line,
  num,
  oval,
  type Point,
  pair,
  puff,
  random,
  soft,
} from '../../kit';
import { afternoon, blade, group } from '../../room/gardenPlants';
import { cane, cloudShape, curl, GOLD, JADE, STRAW } from './grove';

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
export const otherSofa = () =>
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

/** A lounger like a nest, with an egg for a pillow. */
export function lounger(): string {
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
