import { blur, fade, fill, glow, lin, poly } from '../kit';

const PLUM = '#8A4468';
const rect = (x: number, y: number, w: number, h: number) => `M${x} ${y}h${w}v${h}h${-w}Z`;
const fading = (colour: string, from: number, to: number, way?: [number, number, number, number]) =>
  lin(
    [
      [colour, from],
      [colour, to],
    ],
    way,
  );

/**
 * Light and shade over floor, wall and ceiling, under the furniture: sun from a window at `sunX`, depth in the corners.
 * It breaks up the repeated panels and tiles. Y is 0 at the floor line; the wall is `wall` high, all of it reaches `above`.
 */
export function roomLight(width: number, wall: number, above: number, below: number, sunX: number): string {
  const half = width / 2;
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
      '#FFFBD8',
    );
  const patches = [0, 1, 2, 3].map((row) => {
    const [left, y, wide] = [sunX - 330 - row * 84, 210 + row * 134, 100 + row * 19];
    // Farther from the window it grows weak.
    return fade(0.52 - row * 0.09, pane(left, y, wide) + pane(left + wide * 1.16, y, wide));
  });
  const side = (x: number, w: number, way: [number, number, number, number]) =>
    fill(rect(x, -above, w, above + below), fading(PLUM, 0.3, 0, way));
  return (
    // The ceiling is brightest where the floor throws the sun back to it.
    fill(rect(-half, -above, width, above - wall), fading('#8A5560', 0.34, 0.12)) +
    glow(sunX - 160, -wall - 130, 620, '#FFE6B0', 0.6, 260) +
    fill(rect(-half, -wall - 46, width, 46), fading('#6A3350', 0, 0.3)) +
    glow(sunX, -400, 640, '#FFF1C4', 0.55, 520) +
    fill(rect(-half, below - 700, width, 700), fading('#8A5048', 0, 0.3)) +
    glow(sunX - 420, 440, 560, '#FFE7A6', 0.2, 330) +
    fill(rect(-half, 0, width, 60), fading('#6A3350', 0.34, 0)) +
    side(-half, 620, [0, 0, 1, 0]) +
    side(half - 620, 620, [1, 0, 0, 0]) +
    blur(patches.join(''), 6, 1, [-half, 0, width, below])
  );
}

/** The morning itself, in front of all furniture: broad beams from the window, whose middle is at 0,0, to the floor. */
export function sunbeams(): string {
  const beam = (x: number, w: number, strength: number) =>
    fill(
      poly(
        [
          [x, -90],
          [x + w, -90],
          [x + w * 1.6 - 330, 620],
          [x - 430, 620],
        ],
        2,
      ),
      lin([
        ['#FFF6CC', 0],
        ['#FFF2BE', strength, 0.34],
        ['#FFEBA8', strength * 0.7, 0.7],
        ['#FFE9A0', 0],
      ]),
    );
  return blur(beam(-108, 60, 0.34) + beam(-28, 76, 0.42) + beam(68, 44, 0.3), 11);
}
