import { blur, fill, glow, lin, poly } from '../kit';

/**
 * Light and shade over wall and floor, under the furniture: sun from a window at `sunX`, depth in the corners.
 * It breaks up the repeated panels and tiles. Y is 0 at the floor line.
 */
export function roomLight(width: number, above: number, below: number, sunX: number): string {
  const rect = (x: number, y: number, w: number, h: number) => `M${x} ${y}h${w}v${h}h${-w}Z`;
  const [half, plum] = [width / 2, '#8A4468'];
  const pane = (x: number, y: number, w: number) =>
    fill(
      poly(
        [
          [x, y],
          [x + w, y],
          [x + w * 0.55, y + 106],
          [x - w * 0.6, y + 106],
        ],
        6,
      ),
      '#FFFDE6',
    );
  const patches = [0, 1, 2, 3].map((row) => {
    const [left, y, wide] = [sunX - 330 - row * 84, 210 + row * 134, 100 + row * 19];
    return pane(left, y, wide) + pane(left + wide * 1.16, y, wide);
  });
  const side = (x: number, w: number, way: [number, number, number, number]) =>
    fill(
      rect(x, -above, w, above + below),
      lin(
        [
          [plum, 0.26],
          [plum, 0],
        ],
        way,
      ),
    );
  return (
    glow(sunX, -400, 620, '#FFF8DE', 0.4, 560) +
    fill(
      rect(-half, -above, width, 560),
      lin([
        [plum, 0.1],
        [plum, 0],
      ]),
    ) +
    fill(
      rect(-half, below - 700, width, 700),
      lin([
        [plum, 0],
        ['#8A5048', 0.24],
      ]),
    ) +
    fill(
      rect(-half, 0, width, 60),
      lin([
        ['#6A3350', 0.34],
        ['#6A3350', 0],
      ]),
    ) +
    side(-half, 520, [0, 0, 1, 0]) +
    side(half - 520, 520, [1, 0, 0, 0]) +
    blur(patches.join(''), 6, 0.56)
  );
}
