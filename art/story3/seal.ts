/** The plush seal goes first, everywhere. */
import { at, clay, curve, fill, glow, line, oval, type Point, pair, soft } from '../kit';

const FUR = '#DDE6EE';
const right = (points: readonly Point[], s: number) => points.map(([x, y, c]): Point => [x * s, y, c]);

/** Around its middle, about 120 wide and 130 high. `worn` seals have been hugged for years. */
export function seal({ worn = false, flippers = true } = {}): string {
  const fur = worn ? '#CDD3DA' : FUR;
  const body = curve([
    [0, -62],
    [34, -54],
    [52, -22],
    [56, 14],
    [48, 48],
    [22, 62],
    [0, 64],
    [-22, 62],
    [-48, 48],
    [-56, 14],
    [-52, -22],
    [-34, -54],
  ]);
  const tail = pair((s) =>
    clay(
      curve(
        right(
          [
            [4, 54],
            [26, 56],
            [44, 70],
            [30, 78],
            [8, 70],
          ],
          s,
        ),
      ),
      fur,
      { depth: 5 },
    ),
  );
  const flipper = (s: -1 | 1) =>
    clay(
      curve(
        right(
          [
            [42, 0],
            [62, 12],
            [74, 34],
            [62, 40],
            [44, 28],
          ],
          s,
        ),
      ),
      fur,
      { depth: 5 },
    );
  const face =
    clay(oval(0, -16, 19, 13), '#FFFDF8', { depth: 4, dark: 0.3 }) +
    pair(
      (s) =>
        fill(oval(s * 25, -26, 7, 8.4), '#3E2E48') +
        fill(oval(s * 25 - 2.4, -29, 2.8), '#FFFFFF') +
        fill(oval(s * 25 + 2.4, -22.5, 1.5), '#FFFFFF', 0.8) +
        glow(s * 38, -12, 11, '#FF8FA0', 0.6) +
        line(`M${s * 12} -17q${s * 14} -4 ${s * 24} -2M${s * 12} -12q${s * 13} 2 ${s * 22} 6`, '#8A7A94', 1.5, 0.7),
    ) +
    clay(
      curve([
        [-8, -25],
        [0, -27],
        [8, -25],
        [4, -17],
        [0, -15],
        [-4, -17],
      ]),
      '#4A3A54',
      { depth: 2.4 },
    ) +
    line('M0 -15V-10M0 -10q-6 6 -11 0M0 -10q6 6 11 0', '#5A4864', 2);
  const belly = soft(oval(-2, 30, 30, 28), '#FFFFFF', 0.75, 6);
  const wear = worn
    ? at(27, 30, line('M-9 -6L9 6M-7 3l5 -8M-1 6l5 -9', '#9C6A7C', 2, 0.9)) +
      soft(oval(-28, 42, 12, 7), '#B99A86', 0.5, 3)
    : '';
  const spots = fill(oval(-14, -50, 4, 3) + oval(2, -54, 3.4, 2.6) + oval(16, -49, 4, 3), '#AEBCCB', 0.8);
  return tail + clay(body, fur, { depth: 12, inside: belly + spots + wear }) + (flippers ? pair(flipper) : '') + face;
}

/** From this book she reads to the children. The seal listens, so far aside that her necklace stays free. */
export const picturebook = () => {
  const cover = (side: number) => {
    const half = curve(
      right(
        [
          [0, -34, true],
          [30, -42],
          [68, -36, true],
          [68, 38, true],
          [30, 32],
          [0, 42, true],
        ],
        side,
      ),
    );
    return clay(half, '#F2705E', { depth: 7, inside: line(`M${side * 8} -40V44`, '#B8433C', 4, 0.6) });
  };
  const wave = (y: number) => line(`M14 ${y}q6 -7 12 0t12 0t12 0`, '#FFF3DE', 3.6);
  return (
    at(-46, -44, seal({ flippers: false }), 0.5, -12) +
    clay(
      curve([
        [-64, -40, true],
        [-30, -46],
        [0, -38, true],
        [30, -46],
        [64, -40, true],
        [64, 20, true],
        [-64, 20, true],
      ]),
      '#FFFBEF',
      { depth: 3 },
    ) +
    pair(cover) +
    clay(oval(-36, -2, 18, 18), '#FFE08A', { depth: 3 }) +
    wave(-8) +
    wave(4) +
    wave(16)
  );
};
