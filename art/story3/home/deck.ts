/** The sitting place on the deck in sea foam. Pieces stand on 0,0. */
import { at, bloom, box, clay, curve, deep, fill, line, num, oval, pair, poly, puff, soft, stripes } from '../../kit';
import { afternoon, blade, group } from '../../room/gardenPlants';
import { PINK, ROPE, SEA } from './sea';

/** A rope sofa with sail-cloth cushions. */
export function sofa(): string {
  const back = box(-106, -126, 212, 96, [40, 40, 14, 14]);
  const weave = Array.from({ length: 21 }, (_, i) =>
    line(`M${-100 + i * 10} -130V-30`, i % 2 ? '#C99A60' : '#FFE7BC', 4, 0.65),
  ).join('');
  const seat = (x: number) =>
    clay(puff(x, -72, 96, 34, 3), SEA.cloth, { depth: 7, line: 0.3 }) +
    line(`M${x + 5} -43H${x + 91}`, SEA.spark, 3, 0.8);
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
    pair((s) => clay(box(s * 88 - 6, -20, 12, 20, 3), SEA.wood, { depth: 3 })) +
    clay(back, ROPE, { depth: 9, line: 0.4, inside: weave }) +
    pair((s) => clay(puff(s * 47 - 45, -114, 90, 52, 4), SEA.cloth, { depth: 8, line: 0.3 })) +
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
export const otherSofa = () =>
  afternoon(66, 7) +
  clay(box(-33, -40, 66, 40, 17), ROPE, {
    depth: 6,
    line: 0.4,
    inside: [0, 1, 2, 3, 4]
      .map((i) => line(`M-38 ${-34 + i * 9}Q0 ${-24 + i * 9} 38 ${-34 + i * 9}`, i % 2 ? '#C99A60' : '#FFE7BC', 4, 0.7))
      .join(''),
  }) +
  clay(oval(0, -39, 30, 9), SEA.spark, { depth: 4, line: 0.3 });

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
      SEA.partner,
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
    inside: stripes(box(-34, -34, 68, 68, 0), SEA.spark, 6, 0, 0.95),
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
        deep(SEA.wood, 0.3),
        { depth: 3 },
      ),
    ) +
    clay(box(-66, -56, 132, 17, 8), deep(SEA.wood, 0.25), { depth: 4, line: 0.4 }) +
    clay(oval(0, -56, 67, 17), SEA.wood, {
      depth: 4,
      line: 0.4,
      inside: line(`${oval(0, -56, 48, 11)}${oval(-4, -56, 28, 6)}`, deep(SEA.wood, 0.9), 2, 0.4),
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
    [0, -46, line('M0 20V-8', '#5B9A4B', 3) + bloom(0, -12, 13, SEA.partner, '#5A4A78')],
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
    ring(0.9, SEA.spark) +
    ring(0.8, '#FFF8E8') +
    ring(0.62, '#F7DDB8') +
    ring(0.55, '#FFF8E8') +
    line(oval(0, -50, 104, 35), SEA.partner, 5, 1, 'stroke-dasharray="1 13"')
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
      SEA.wood,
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
        deep(SEA.wood, 0.5),
        { depth: 3 },
      ),
    ) +
    clay(cloth, '#FFFDF6', {
      depth: 9,
      line: 0.3,
      inside:
        [-54, -18, 18, 54]
          .map((x) => fill(`M${x * 0.72 - 7} -130H${x * 0.72 + 7}L${x + 9} -14H${x - 9}Z`, SEA.spark))
          .join('') + soft(oval(4, -46, 44, 12), '#6B4468', 0.2, 7),
    }) +
    pair(rail) +
    clay(box(-58, -138, 116, 11, 5), SEA.wood, { depth: 3, line: 0.4 }) +
    clay(box(-74, -24, 148, 11, 5), SEA.wood, { depth: 3, line: 0.4 }) +
    clay(puff(-32, -126, 64, 26, 3), SEA.partner, { depth: 5, line: 0.3 }) +
    at(
      14,
      -50,
      clay(box(-17, -9, 34, 20, 3), '#F2604F', { depth: 3 }) + fill('M-14 -6H0V8H-14ZM2 -6H14V8H2Z', '#FFF8E8'),
      1,
      -10,
    )
  );
}
