/** The citrus farm's sitting place on the deck. Pieces stand on 0,0. */
import { at, bloom, box, clay, clip, curve, deep, fill, line, mix, num, oval, pair, poly, puff, soft } from '../../kit';
import { afternoon, blade } from '../../room/gardenPlants';
import { CREAM, citrus, gingham, IRON, LEAF, LEMON, OLIVE, ORANGE, sunflower } from './farm';

/** A bench behind which the sun rises every day at any hour. */
export function sofa(): string {
  const rays = Array.from({ length: 11 }, (_, i) => {
    const turn = -80 + i * 16;
    return at(
      0,
      -44,
      clay(box(-7.5, -92, 15, 66, [7, 7, 2, 2]), i % 2 ? mix(OLIVE, '#FFE0B0', 0.3) : LEMON, { depth: 3.4, line: 0.4 }),
      1,
      turn,
    );
  }).join('');
  const arch = 'M-104 -44A104 90 0 0 1 104 -44';
  return (
    afternoon(236, 12) +
    rays +
    line(arch, deep(OLIVE, 1), 14) +
    line(arch, OLIVE, 11) +
    line('M-104 -46A104 90 0 0 1 40 -128', '#E9C48E', 3, 0.8) +
    clay('M-36 -42A36 36 0 0 1 36 -42Z', ORANGE, { depth: 6, line: 0.35 }) +
    pair((s) => clay(box(s * 94 - 7, -30, 14, 30, 3), deep(OLIVE, 0.4), { depth: 3, line: 0.4 })) +
    clay(box(-108, -44, 216, 19, 6), OLIVE, {
      depth: 5,
      line: 0.4,
      inside: line('M-90 -35q40 5 80 0M20 -36q30 5 70 0', deep(OLIVE, 1), 2, 0.5),
    }) +
    clay(puff(-99, -66, 198, 27, 3), CREAM, {
      depth: 6,
      line: 0.3,
      inside: gingham(box(-110, -80, 220, 60, 0), ORANGE, 9),
    }) +
    pair(
      (s) =>
        clay(box(s * 104 - 11, -84, 22, 14, 7), mix(OLIVE, '#FFE0B0', 0.3), { depth: 4, line: 0.4 }) +
        clay(box(s * 104 - 5, -72, 10, 44, 3), OLIVE, { depth: 3, line: 0.4 }),
    )
  );
}

/** An orange to put one's feet on. */
export const otherSofa = () =>
  afternoon(62, 7) +
  clay(oval(0, -23, 32, 23), ORANGE, {
    depth: 7,
    line: 0.35,
    inside: line('M0 -46Q-26 -24 0 0M0 -46Q26 -24 0 0M0 -46V0', '#C9602A', 2.4, 0.5),
  }) +
  clay(oval(0, -45, 5, 3), '#7A8F3A', { depth: 1.5 }) +
  fill(blade(1, -45, 22, 62, 0.4), LEAF);

/** Cushions: half an orange, a hen, a check. */
export const cushions = () =>
  at(-64, -56, citrus(0, 0, 44, ORANGE, { half: true, ry: 42, cells: 6 }), 1, -8) +
  at(
    66,
    -34,
    clay(puff(-27, -27, 54, 54, 4), CREAM, {
      depth: 7,
      line: 0.3,
      inside: gingham(box(-40, -40, 80, 80, 0), LEMON, 9),
    }),
    1,
    9,
  ) +
  at(
    4,
    -6,
    clay(
      curve([
        [-36, -42],
        [-22, -56],
        [-8, -44],
        [10, -36],
        [34, -52, true],
        [40, -28],
        [26, -4],
        [-14, -2],
        [-32, -18],
      ]),
      '#FFF8EA',
      { depth: 7, line: 0.3, inside: line('M-4 -24q12 14 28 2M2 -18q8 8 16 2', '#E9B48C', 3, 0.8) },
    ) +
      clay(oval(-26, -58, 5) + oval(-19, -60, 5), '#F0604A', { depth: 2 }) +
      fill('M-36 -44L-48 -39L-35 -35Z', LEMON) +
      clay(oval(-33, -31, 4, 6), '#F0604A', { depth: 1.5 }) +
      fill(oval(-26, -45, 2.6), '#4A2E3C'),
  );

/** A barrel's upper half, with pie. */
export const teaTable = () => {
  const tub = curve([
    [-50, -54, true],
    [50, -54, true],
    [58, -28],
    [50, 0, true],
    [-50, 0, true],
    [-58, -28],
  ]);
  return (
    afternoon(130, 10) +
    clay(tub, OLIVE, {
      depth: 8,
      line: 0.4,
      inside:
        [-34, -17, 0, 17, 34].map((x) => line(`M${x} -56Q${x * 1.16} -28 ${x} 2`, deep(OLIVE, 1), 2.2, 0.5)).join('') +
        line('M-62 -42Q0 -32 62 -42M-62 -14Q0 -4 62 -14', IRON, 6),
    }) +
    clay(oval(0, -56, 64, 17), '#E3B67E', {
      depth: 4,
      line: 0.4,
      inside: line('M-70 -62H70M-70 -54H70M-70 -46H70', deep(OLIVE, 0.8), 1.8, 0.5),
    }) +
    clay(oval(18, -60, 29, 9), '#F7E3C0', { depth: 3, line: 0.3 }) +
    clay(oval(18, -64, 24, 8), '#E9A04A', { depth: 3, line: 0.3 }) +
    line('M2 -66l30 5M6 -61l26 -7M14 -71l8 14M26 -70l-10 13', '#FFE0A0', 3) +
    clay('M-46 -86H-26L-29 -58H-43Z', '#FFE06A', { depth: 3, dark: 0.3 }) +
    fill('M-46 -88H-26V-81H-46Z', '#FFFFFF', 0.6) +
    line('M-26 -80q11 3 -2 15', '#FFF3C0', 3.6) +
    citrus(-28, -88, 9, LEMON)
  );
};

/** A jam jar of what grew at the wayside. */
export const teaFlowers = () =>
  line('M-4 -24L-16 -50M0 -24V-60M4 -24L16 -46', '#6F9E40', 2.8) +
  fill(blade(-6, -28, 22, -66) + blade(6, -28, 22, 68), LEAF) +
  bloom(-17, -52, 11, '#FFFFFF', LEMON) +
  sunflower(1, -62, 15) +
  bloom(18, -48, 10, '#FF8A5A', '#FFE27A') +
  clay(box(-15, -32, 30, 32, [7, 7, 5, 5]), '#DDF0E2', {
    depth: 4,
    line: 0.35,
    inside: fill('M-20 -20H20V4H-20Z', '#A9DCD2', 0.8) + line('M-5 -34V0M5 -34V0', '#6F9E40', 2, 0.6),
  }) +
  fill(box(-17, -36, 34, 7, 3), ORANGE) +
  fill('M-10 -26h4v18h-4Z', '#FFFFFF', 0.8);

/** A picnic cloth, with fringes that the goat has only tasted. */
export function rug(): string {
  const cloth = poly(
    [
      [-112, -98],
      [112, -98],
      [146, -4],
      [-146, -4],
    ],
    5,
  );
  const rows = [-98, -82, -64, -45, -25, -4];
  const half = (y: number) => 112 + ((y + 98) / 94) * 34;
  const columns = 9;
  const cells = rows.slice(1).flatMap((y1, r) => {
    const y0 = rows[r];
    return Array.from({ length: columns }, (_, c) => {
      const at = (k: number, y: number) => `${num((k / columns) * 2 * half(y) - half(y))} ${y}`;
      const both = r % 2 === 0 && c % 2 === 0;
      const one = r % 2 === 0 || c % 2 === 0;
      return one
        ? fill(
            `M${at(c, y0)}L${at(c + 1, y0)}L${at(c + 1, y1)}L${at(c, y1)}Z`,
            both ? ORANGE : '#FFC48C',
            both ? 0.95 : 0.9,
          )
        : '';
    });
  });
  const fringe = (y: number, l: number) =>
    Array.from({ length: 37 }, (_, i) => `M${num((i / 36) * 2 * half(y) - half(y))} ${y}v${l}`).join('');
  return (
    at(3, 5, soft(cloth, '#5E3558', 0.3, 4)) +
    line(fringe(-4, 8) + fringe(-98, -5), '#FFF6E2', 4) +
    clay(cloth, '#FFF8EA', { depth: 3, dark: 0.3, inside: cells.join('') }) +
    line('M-96 -62q50 8 90 -2M40 -30q40 8 80 -2', '#C9602A', 2.4, 0.2)
  );
}

/** Half an orange on its back rocks whoever lies in it. */
export function lounger(): string {
  const rind = 'M-73 -88C-76 12 76 12 73 -88Z';
  return (
    afternoon(150, 12) +
    clay('M-70 -14Q0 22 70 -14L66 -20Q0 10 -66 -20Z', OLIVE, { depth: 3, line: 0.4 }) +
    pair((s) => clay(box(s * 40 - 6, -40, 12, 36, 3), OLIVE, { depth: 3, line: 0.4 })) +
    at(0, -74, citrus(0, 0, 70, ORANGE, { ry: 58, cells: 10 })) +
    clip(
      'M-90 -70H90V10H-90Z',
      clay(rind, ORANGE, {
        depth: 10,
        line: 0.35,
        inside: fill(
          [-50, -30, -8, 16, 38, 54].map((x, i) => oval(x, -44 + ((i * 11) % 22), 2)).join(''),
          '#C9602A',
          0.4,
        ),
      }),
    ) +
    fill(oval(0, -70, 67, 13), '#FFF3D0') +
    clay(puff(-54, -84, 108, 24, 4), CREAM, {
      depth: 6,
      line: 0.25,
      inside: gingham(box(-60, -100, 120, 50, 0), LEMON, 8),
    }) +
    clay(puff(-42, -112, 46, 36, 3), LEMON, { depth: 6, line: 0.3 }) +
    at(
      34,
      -84,
      clay('M-22 0Q0 -8 22 0Q0 7 -22 0Z', '#F3C988', { depth: 2, line: 0.3 }) +
        clay('M-11 -1C-11 -20 11 -20 11 -1Z', '#F3C988', {
          depth: 3,
          line: 0.3,
          inside: fill('M-14 -6H14V0H-14Z', '#F0604A'),
        }),
    ) +
    fill(blade(58, -114, 30, 40, 0.42), LEAF)
  );
}
