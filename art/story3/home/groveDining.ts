/** The bamboo grove's dining place: tea and dumplings on the roof. Pieces stand on 0,0. */
import {
  at,
  box,
  brush,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  line,
  num,
  oval,
  type Point,
  pair,
  soft,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { CORAL, cane, GOLD, JADE, MOSS, mossStone, peony, STONE, STRAW } from './grove';

/** A carp of paper that swims in the wind, with a light in its belly. */
export const terraceLamp = () => {
  const fish = (x: number, y: number, k: number, colour: string) =>
    at(
      x,
      y,
      glow(-32, 0, 50, '#FFD56A', 0.75) +
        clay(
          curve([
            [0, -15],
            [-30, -19],
            [-58, -9],
            [-84, -20, true],
            [-76, 0],
            [-84, 20, true],
            [-58, 9],
            [-30, 18],
            [0, 15],
          ]),
          colour,
          {
            depth: 6,
            line: 0.3,
            inside:
              fill('M-4 -30H-13V30H-4Z', '#FFF6DC') +
              line(
                'M-24 -18q9 6 0 12q9 6 0 12q9 6 0 12M-38 -18q9 6 0 12q9 6 0 12q9 6 0 12M-52 -12q8 6 0 12q8 6 0 12',
                '#FFF6DC',
                3,
                0.85,
              ),
          },
        ) +
        fill(oval(-14, -6, 6), '#FFFFFF') +
        fill(oval(-13, -6, 3.4), '#4A2E3C') +
        clay(oval(1, 0, 5, 15), GOLD, { depth: 2, line: 0.3 }),
      k,
    );
  return (
    afternoon(50, 8) +
    cane(24, 0, 240, { w: 10 }) +
    clay(oval(24, -244, 10), GOLD, { depth: 3, line: 0.3 }) +
    fish(18, -208, 0.82, JADE) +
    fish(18, -164, 0.68, CORAL) +
    fish(18, -128, 0.52, GOLD) +
    group([20, 4, mossStone(44, 20, STONE, 3)])
  );
};

/** Peonies in a great jar, and a fern that wants to be a fountain. */
export const flowers = () => {
  const blooms: [number, number, number, string][] = [
    [-30, -86, 17, '#FFC0A8'],
    [2, -112, 20, '#FF8F8A'],
    [30, -88, 17, '#FFF3EA'],
    [2, -76, 16, '#FF7F86'],
  ];
  return (
    group([38, -2, at(0, -34, tuft(19, 64, '#5CAF6C', { spread: 104, width: 0.13 })) + pot(48, 38, GOLD)]) +
    at(
      -22,
      2,
      at(2, -58, bush(84, 62, '#5CAB70', { leaf: 17, seed: 372 })) +
        blooms.map(([x, y, r, colour]) => peony(x, y, r, colour)).join('') +
        clay(
          curve([
            [-18, -66],
            [18, -66],
            [20, -58],
            [34, -38],
            [22, -2],
            [-22, -2],
            [-34, -38],
            [-20, -58],
          ]),
          '#FFF6EA',
          {
            depth: 7,
            line: 0.35,
            inside:
              line('M-40 -30q10 -10 20 0t20 0t20 0t20 0', '#3FA58C', 3.6) +
              line('M-40 -20q10 -10 20 0t20 0t20 0t20 0', '#3FA58C', 2.4, 0.7),
          },
        ),
    )
  );
};

/** Baskets of steam; the smallest bun has a face. */
export const grill = () => {
  const basket = (y: number, w: number) =>
    clay(box(-w / 2, y - 24, w, 24, 6), '#E9C98A', {
      depth: 5,
      line: 0.4,
      inside:
        Array.from({ length: 12 }, (_, i) => line(`M${-w / 2 + i * 9} ${y - 26}l9 28`, '#C59A54', 2, 0.45)).join('') +
        fill(`M${-w / 2} ${y - 6}h${w}v6h${-w}Z`, '#B98A4E', 0.8),
    });
  const bun = (x: number, face = false) =>
    clay(oval(x, -124, 15, 12), '#FFF8EA', { depth: 4, line: 0.2 }) +
    (face
      ? fill(oval(x - 5, -125, 1.8, 2.2) + oval(x + 5, -125, 1.8, 2.2), '#5A3A3C') +
        line(`M${x - 3} -120q3 3 6 0`, '#5A3A3C', 1.6) +
        glow(x - 9, -121, 4, '#FF8F8A', 0.8) +
        glow(x + 9, -121, 4, '#FF8F8A', 0.8)
      : line(`M${x} -134q-4 5 -8 6M${x} -134q4 5 8 6M${x} -134v7`, '#E3C4A8', 1.8));
  return (
    afternoon(120, 9) +
    pair((s) =>
      clay(
        curve([
          [s * 26, -44],
          [s * 44, -40],
          [s * 46, -14],
          [s * 52, 0],
          [s * 36, 0],
          [s * 34, -14],
        ]),
        '#8E6A3A',
        { depth: 4, line: 0.35 },
      ),
    ) +
    clay(
      curve([
        [-56, -64, true],
        [56, -64, true],
        [52, -34],
        [30, -18],
        [-30, -18],
        [-52, -34],
      ]),
      '#C28A3A',
      {
        depth: 9,
        line: 0.4,
        inside:
          line('M-50 -46h10v8h-6v-4M-26 -46h10v8h-6v-4M-2 -46h10v8h-6v-4M22 -46h10v8h-6v-4', '#F6D88A', 2.6) +
          glow(0, -22, 34, '#FF9A45', 0.7, 9),
      },
    ) +
    pair(
      (s) =>
        line(`M${s * 50} -60q${s * 18} -4 ${s * 14} -22`, '#C28A3A', 7) +
        line(`M${s * 50} -61q${s * 16} -4 ${s * 12} -20`, '#F1C672', 2.4),
    ) +
    clay(oval(0, -64, 57, 9), '#E3AE55', { depth: 3, line: 0.35 }) +
    basket(-64, 94) +
    basket(-88, 90) +
    fill(oval(0, -112, 44, 9), '#C59A54') +
    bun(-25) +
    bun(25) +
    bun(0, true) +
    clip('M-60 -118H60V-80H-60Z', basket(-88, 90)) +
    ['M-22 -140q-9 -12 1 -20t-2 -18', 'M18 -140q9 -10 0 -20t3 -18']
      .map((d) => soft(`${d}l3 0q-6 8 2 19t-4 20Z`, '#FFFFFF', 0.75, 3))
      .join('')
  );
};

/** An umbrella of oiled paper with the waves of the eastern sea. */
export function parasol(): string {
  const [w, top, hem] = [152, -336, -266];
  const rim = (i: number): [number, number] => {
    const a = Math.PI * (1 - i / 18);
    return [Math.cos(a) * w, hem + Math.sin(a) * 32];
  };
  const ribs = Array.from({ length: 19 }, (_, i) => `M0 ${top}L${num(rim(i)[0])} ${num(rim(i)[1])}`).join('');
  const arc = (k: number) =>
    curve(
      Array.from({ length: 19 }, (_, i): Point => {
        const [x, y] = rim(i);
        return [x * k, top + (y - top) * k];
      }),
      false,
    );
  const edge = Array.from({ length: 19 }, (_, i): Point => [...rim(i), i % 18 === 0]);
  const canopy = `M0 ${top}${curve(edge, false, 'L')}Z`;
  return (
    soft(oval(30, 4, 150, 24), '#5E3558', 0.26, 9) +
    group([0, 4, mossStone(66, 26, STONE, 16)]) +
    cane(0, -10, 318, { w: 11 }) +
    fill(`M${-w} ${hem}Q0 ${hem + 64} ${w} ${hem}Q0 ${hem + 6} ${-w} ${hem}Z`, '#2F6E5A', 0.5) +
    clay(canopy, '#F7F3D8', {
      depth: 10,
      line: 0.35,
      inside:
        line(arc(0.94), JADE, 20) +
        line(arc(0.94), '#A9DDB8', 3.4, 0.9, 'stroke-dasharray="10 7"') +
        line(arc(0.66), GOLD, 5) +
        line(arc(0.3), JADE, 20) +
        line(ribs, '#B9985C', 1.8, 0.6) +
        pair(
          (s) =>
            peony(s * 62, -277, 13, '#FF8F8A') +
            fill(blade(s * 74, -271, 20, s * 100) + blade(s * 50, -281, 18, -s * 70), '#5FB070'),
        ),
    }) +
    line(arc(1), CORAL, 5) +
    clay(box(-6, top - 14, 12, 22, 5), CORAL, { depth: 3, line: 0.3 }) +
    pair((s) => line(`M${s * 146} -264v16`, GOLD, 2.4) + clay(oval(s * 146, -244, 5, 6), CORAL, { depth: 2 }))
  );
}

/** Two chairs like full moons. */
export const chairs = () =>
  pair((s) => {
    const ring = oval(s * 112, -92, 34, 40);
    return (
      at(s * 100, 0, afternoon(80, 9)) +
      cane(s * 92, 0, 46, { w: 8, turn: s * -8 }) +
      cane(s * 126, 0, 52, { w: 8, turn: s * 6 }) +
      clay(ring, '#F3E2B0', {
        depth: 5,
        inside: line(
          Array.from(
            { length: 9 },
            (_, i) => `M${s * 112 - 40} ${-132 + i * 10}l80 0M${s * 112 - 36 + i * 9} -136v90`,
          ).join(''),
          '#CFA65C',
          2.2,
          0.6,
        ),
      }) +
      line(ring, deep(STRAW, 0.8), 11) +
      line(ring, STRAW, 8) +
      line(ring, '#FBE6A8', 2.4, 0.9) +
      clay(oval(s * 98, -48, 36, 12), STRAW, { depth: 4, line: 0.4 }) +
      clay(oval(s * 97, -56, 33, 12), s < 0 ? JADE : CORAL, {
        depth: 5,
        line: 0.3,
        inside: line(oval(s * 97, -57, 20, 6), '#FFF3D0', 2.2, 0.7),
      }) +
      cane(s * 76, 0, 38, { w: 8, turn: s * -4 }) +
      cane(s * 116, 2, 38, { w: 8, turn: s * 4 })
    );
  });

/** A slab that has seen a thousand years of dumplings. */
export const table = () => {
  const bowl = (x: number, colour: string, food: string) =>
    fill(oval(x, -86, 15, 5.4), food) +
    clay(`M${x - 16} -87Q${x} -78 ${x + 16} -87Q${x + 13} -70 ${x} -70T${x - 16} -87Z`, colour, {
      depth: 3,
      line: 0.3,
    });
  return (
    afternoon(130, 12) +
    pair((s) =>
      clay(
        curve([
          [s * 28, -64],
          [s * 62, -64],
          [s * 54, -34],
          [s * 62, 0],
          [s * 30, 0],
          [s * 36, -34],
        ]),
        '#B4C2AC',
        { depth: 6, line: 0.35, inside: fill(oval(s * 46, -4, 20, 8), MOSS, 0.8) },
      ),
    ) +
    clay(
      curve([
        [-88, -72],
        [-84, -84],
        [-40, -92],
        [30, -92],
        [82, -85],
        [88, -72],
        [76, -58],
        [20, -54],
        [-40, -55],
        [-78, -59],
      ]),
      '#C9D3BE',
      { depth: 7, line: 0.35 },
    ) +
    fill(oval(0, -77, 80, 13.5), '#E9EEDC') +
    fill(oval(-14, -79, 58, 7), '#FFFFFF', 0.45) +
    bowl(-50, CORAL, '#FFF3D6') +
    bowl(50, JADE, '#FFD9A0') +
    line('M-28 -72l22 -7M-27 -69l22 -7', '#A9643C', 2.4)
  );
};

/** A pine that learnt bowing from the wind. */
export const tableFlowers = () =>
  brush(
    [
      [0, -16],
      [-12, -28],
      [6, -42],
      [-2, -56],
    ],
    11,
    '#8A6242',
    1,
    { w0: 1, w1: 0.5 },
  ) +
  brush(
    [
      [-6, -30],
      [18, -38],
      [30, -36],
    ],
    6,
    '#8A6242',
    1,
    { w0: 1, w1: 0.4 },
  ) +
  group(
    [-16, -38, bush(36, 17, '#4F9E66', { leaf: 8, seed: 381 })],
    [28, -34, bush(34, 17, '#5CAF6C', { leaf: 8, seed: 382 })],
    [-2, -54, bush(46, 24, '#74BE6C', { leaf: 8, seed: 383 })],
  ) +
  clay(box(-27, -18, 54, 18, [4, 4, 9, 9]), CORAL, { depth: 4, line: 0.35, inside: line('M-30 -9H30', GOLD, 3) }) +
  fill(oval(0, -18, 22, 4), MOSS);
