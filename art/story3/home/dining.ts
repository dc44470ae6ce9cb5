/** The dining place on the roof in sea foam. Pieces stand on 0,0. */
import { at, box, clay, curve, fill, folds, glow, lin, line, num, oval, pair, poly, soft } from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { PINK, rope, SEA } from './sea';

/** A ship's lantern on each side of a mast; the gull came with it. */
export const terraceLamp = () => {
  const lantern = (x: number) =>
    at(
      x,
      -176,
      glow(0, 26, 62, '#FFD972', 0.9) +
        line('M0 -14V-4', SEA.metal, 4) +
        clay('M-20 4Q-16 -12 0 -12Q16 -12 20 4Z', SEA.spark, { depth: 4, line: 0.35 }) +
        fill(box(-17, 4, 34, 42, 5), lin(['#FFF8D8', '#FFD76A', '#FFB44E'])) +
        glow(0, 26, 17, '#FFFFFF', 1) +
        line('M-17 5V45M0 5V45M17 5V45', SEA.metal, 3) +
        clay(box(-22, 43, 44, 10, 4), SEA.spark, { depth: 3, line: 0.35 }),
    );
  const stripes = [-24, -74, -124, -174].map((y) => `M-14 ${y}L14 ${y - 14}V${y - 34}L-14 ${y - 20}Z`).join('');
  const gull = at(
    0,
    -234,
    line('M-3 4V12M5 4V12', '#FF9B3D', 2.6) +
      clay('M-25 -2Q-14 -12 -5 -14C-6 -28 16 -30 15 -15C18 -2 8 6 -4 6Q-16 6 -25 -2Z', '#FFFFFF', {
        depth: 4,
        line: 0.25,
      }) +
      clay('M-24 -2Q-10 -10 4 -6Q-2 4 -14 3Z', '#B9C9D8', { depth: 2.4 }) +
      fill('M14 -20L25 -15L14 -12Z', '#FF9B3D') +
      fill(oval(9, -19, 2), '#54465E'),
  );
  return (
    afternoon(74, 10) +
    clay(oval(0, -3, 37, 13), '#F3E3CF', { depth: 5, line: 0.3 }) +
    clay(box(-19, -22, 38, 20, 7), '#FFFDF6', { depth: 5, line: 0.3 }) +
    clay(box(-10, -222, 20, 204, 6), '#FFFDF6', { depth: 6, line: 0.35, inside: fill(stripes, SEA.partner) }) +
    clay(box(-50, -204, 100, 13, 6), SEA.wood, { depth: 4, line: 0.35 }) +
    rope('M-9 -192h18M-9 -200h18', 5) +
    gull +
    lantern(-37) +
    lantern(37)
  );
};

/** Agave and lavender in white tubs. */
export const flowers = () =>
  group(
    [
      -32,
      0,
      at(0, -48, tuft(15, 82, '#63B39A', { spread: 74, width: 0.15 })) +
        pot(58, 54, '#FFFDF6', line('M-60 -30H60', SEA.spark, 7)),
    ],
    [
      34,
      2,
      at(
        0,
        -46,
        bush(74, 72, '#86AF7C', {
          leaf: 12,
          seed: 71,
          shape: (x) => 0.72 + 0.28 * Math.cos(x * 11),
          flowers: ['#A98BE8', '#8C7BDC'],
          count: 60,
          size: 4.6,
        }),
      ) + pot(56, 52, SEA.partner),
    ],
    [
      2,
      8,
      at(0, -20, bush(44, 34, '#79BC58', { leaf: 11, seed: 72, flowers: [PINK], count: 10, size: 7 })) +
        pot(36, 26, SEA.spark),
    ],
  );

/** A round grill like a buoy, with the day's catch. */
export const grill = () =>
  afternoon(110, 9) +
  pair((s) =>
    clay(
      poly(
        [
          [s * 18 - 4, -50],
          [s * 18 + 4, -50],
          [s * 38 + 4, 0],
          [s * 38 - 4, 0],
        ],
        3,
      ),
      SEA.wood,
      { depth: 3 },
    ),
  ) +
  clay(box(-30, -24, 60, 7, 3), SEA.wood, { depth: 2 }) +
  clay(
    curve([
      [-54, -88, true],
      [54, -88, true],
      [44, -56],
      [18, -40],
      [-18, -40],
      [-44, -56],
    ]),
    '#F2704F',
    { depth: 8, line: 0.35, inside: fill('M-60 -74H60V-60H-60Z', '#FFFDF6') },
  ) +
  fill(oval(0, -88, 55, 13), '#4F3A4C') +
  glow(0, -86, 44, '#FF9A45', 0.95, 11) +
  line([-36, -24, -12, 0, 12, 24, 36].map((x) => `M${x} -97L${x * 1.08} -79`).join(''), '#D8CDD2', 2.4) +
  group(
    [
      -16,
      -92,
      clay(
        curve([
          [-24, 0],
          [-8, -9],
          [10, -7],
          [19, 0],
          [29, -8],
          [29, 8],
          [19, 1],
          [10, 8],
          [-8, 9],
        ]),
        '#A9C7D8',
        { depth: 3 },
      ) +
        fill(oval(-16, -2, 2), '#4A2E3C') +
        line('M-4 -6V6M4 -6V6', '#7B6B7C', 2, 0.7),
    ],
    [
      28,
      -88,
      line('M-18 3L20 -3', '#C98B52', 2.4) +
        clay(oval(-9, 1, 6), '#F2604F', { depth: 2 }) +
        clay(oval(2, -1, 6), '#8FC85A', { depth: 2 }) +
        clay(oval(12, -2, 6), '#FFC93C', { depth: 2 }),
    ],
  ) +
  ['M-16 -104q-10 -14 2 -24t-2 -22', 'M14 -104q10 -12 0 -22t4 -20']
    .map((d) => soft(d + 'l3 0q-6 8 2 20t-4 24Z', '#FFFFFF', 0.7, 3))
    .join('') +
  line('M54 -86h14', SEA.wood, 6);

/** A wide parasol with a scalloped edge. */
export function parasol(): string {
  const [w, top, hem] = [154, -352, -248];
  const ribs = 8;
  const rim = (i: number): [number, number] => {
    const a = Math.PI * (1 - i / ribs);
    return [Math.cos(a) * w, hem + Math.sin(a) * 20];
  };
  const gores = Array.from({ length: ribs }, (_, i) => {
    const [[x, y], [u, v]] = [rim(i), rim(i + 1)];
    const d = `M0 ${top}Q${num(x * 0.62)} ${top + 14} ${num(x)} ${num(y)}Q${num((x + u) / 2)} ${num((y + v) / 2 - 9)} ${num(u)} ${num(v)}Q${num(u * 0.62)} ${top + 14} 0 ${top}Z`;
    return clay(d, i % 2 ? SEA.spark : '#FFFDF6', { depth: 6, dark: 0.3 + i * 0.05, line: 0.2 });
  });
  const tassels = Array.from({ length: ribs + 1 }, (_, i) => {
    const [x, y] = rim(i);
    return line(`M${num(x)} ${num(y)}v9`, SEA.partner, 4) + fill(oval(x, y, 4), SEA.partner);
  }).join('');
  return (
    soft(oval(30, 4, 150, 24), '#5E3558', 0.26, 9) +
    clay(oval(0, -2, 28, 9), '#F3E3CF', { depth: 3, line: 0.3 }) +
    clay(box(-5, -330, 10, 328, 4), SEA.wood, { depth: 3, line: 0.35 }) +
    fill(`M${-w} ${hem}Q0 ${hem + 44} ${w} ${hem}Q0 ${hem - 40} ${-w} ${hem}Z`, '#3C7E9E', 0.55) +
    gores.join('') +
    tassels +
    clay(oval(0, top - 4, 9, 9), SEA.partner, { depth: 3 })
  );
}

/** Two wicker chairs that look at each other. */
export const chairs = () =>
  pair((s) => {
    const back = curve([
      [s * 128, -20],
      [s * 142, -84],
      [s * 136, -126],
      [s * 112, -132],
      [s * 100, -104],
      [s * 100, -44],
    ]);
    const weave = Array.from({ length: 12 }, (_, i) =>
      line(`M${s * 90} ${-130 + i * 10}H${s * 150}`, i % 2 ? '#C99A60' : '#FFE7BC', 3, 0.7),
    ).join('');
    return (
      at(s * 96, 0, afternoon(88, 9)) +
      [-2, -26]
        .map((dy, i) =>
          line(
            `M${s * (62 + i * 12)} ${-44 + dy * 0.3}L${s * (58 + i * 12)} ${dy * 0.4}M${s * (124 - i * 4)} ${-44 + dy * 0.3}L${s * (130 - i * 4)} ${dy * 0.4}`,
            SEA.wood,
            7,
          ),
        )
        .join('') +
      clay(back, '#E3B97E', { depth: 6, line: 0.4, inside: weave }) +
      clay(
        poly(
          [
            [s * 50, -50],
            [s * 122, -52],
            [s * 128, -34],
            [s * 54, -32],
          ],
          7,
        ),
        '#E3B97E',
        { depth: 4, line: 0.4 },
      ) +
      clay(
        poly(
          [
            [s * 52, -64],
            [s * 118, -66],
            [s * 124, -48],
            [s * 54, -46],
          ],
          8,
        ),
        s < 0 ? SEA.spark : SEA.partner,
        { depth: 5, line: 0.3 },
      )
    );
  });

/** A round table, laid for two. */
export function table(): string {
  const plate = (x: number) =>
    fill(oval(x, -84, 24, 7.5), '#E3C8BC') +
    fill(oval(x, -86, 24, 7.5), '#FFFFFF') +
    line(oval(x, -86, 18, 5.2), SEA.spark, 2) +
    fill(oval(x - 3, -89, 8, 5) + oval(x + 6, -88, 7, 4), '#F9A23C') +
    fill(blade(x - 2, -90, 12, 40), '#6FB45A');
  const cloth = `M-87 -84Q0 -62 87 -84L80 -52${'q-8 12 -16 0'.repeat(10)}Z`;
  return (
    afternoon(120, 12) +
    clay(
      curve([
        [-12, -60],
        [12, -60],
        [9, -18],
        [34, -2],
        [-34, -2],
        [-9, -18],
      ]),
      SEA.wood,
      { depth: 4, line: 0.4 },
    ) +
    clay(cloth, '#FFFDF6', {
      depth: 5,
      line: 0.25,
      inside: folds(cloth, '#F4DCCB', -80, 18) + line('M-90 -66Q0 -42 90 -66', SEA.spark, 5),
    }) +
    clay(oval(0, -85, 87, 21), '#FFFDF6', { depth: 4, dark: 0.25, line: 0.25 }) +
    plate(-46) +
    plate(46) +
    fill('M-12 -97h10l-2 17h-6Z', '#FFD9C4', 0.9) +
    fill('M12 -94h10l-2 17h-6Z', '#FFD9C4', 0.9)
  );
}

/** A pitcher full of summer. */
export const tableFlowers = () =>
  at(
    0,
    -34,
    bush(70, 46, '#79BC58', {
      leaf: 13,
      seed: 91,
      flowers: [PINK, '#FFFFFF', '#FF9B6A', '#FFD45E'],
      count: 17,
      size: 9,
    }),
  ) +
  clay(
    curve([
      [-15, -40],
      [15, -40],
      [18, -18],
      [12, 0],
      [-12, 0],
      [-18, -18],
    ]),
    SEA.spark,
    { depth: 4, line: 0.35, inside: fill('M-22 -26H22V-16H-22Z', '#FFFDF6') },
  ) +
  line('M16 -34Q32 -28 17 -12', SEA.spark, 5);
