/** What the sea-foam home repeats in its pieces: rope, shells and painted tiles. */
import { clay, curve, deep, line, num } from '../../kit';
import { HOME_THEMES } from './themes';

export const SEA = HOME_THEMES[1];
export const ROPE = '#DDB27A';
export const PINK = '#F27BA5';

/** A rope with its twist. */
export const rope = (d: string, width = 7, colour = ROPE) =>
  line(d, deep(colour, 1), width + 2, 0.7) +
  line(d, colour, width) +
  line(d, '#FFEFC9', width * 0.45, 0.9, `stroke-dasharray="${num(width * 0.5)} ${num(width * 0.9)}"`);

/** A scallop shell that opens upwards from its hinge at 0,0. */
export function shell(r: number, colour: string, ribs = 7): string {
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

export const painted = (i: number) => {
  const [ground, sign] = i % 2 ? [SEA.spark, '#FFFDF4'] : ['#FFFDF4', SEA.spark];
  return { ground, sign, spark: i % 3 ? SEA.partner : '#FFD05A' };
};
