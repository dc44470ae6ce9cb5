/** The roofs behind the window, the moon's light on the boards and the blue hour: the same in all three attics. */
import { blur, box, clip, deep, fill, glow, lin, line, oval, pale, poly, random, rect } from '../../kit';
import { cloud } from '../../kit/plush';
import { EXTENT, FLOOR_LINE, GALLERY } from '../roomLayout';

const ROOFS = ['#6A62A8', '#57539A', '#7A6AB0', '#4C4A8E'];

/** Roofs under the moon; in one office the light is still on. */
export function evening(pane: string): string {
  const next = random(23);
  const stars = Array.from({ length: 22 }, () =>
    fill(oval(next() * 300 - 150, -160 + next() * 170, 0.9 + next() * 1.5), '#FFF6D8', 0.5 + next() * 0.5),
  );
  const house = (x: number, y: number, w: number, colour: string, windows: number[]) =>
    fill(
      poly(
        [
          [x, 170],
          [x, y],
          [x + w / 2, y - w * 0.42],
          [x + w, y],
          [x + w, 170],
        ],
        2,
      ),
      lin([colour, deep(colour, 0.6)]),
    ) +
    line(`M${x - 3} ${y + 1}L${x + w / 2} ${y - w * 0.42}L${x + w + 3} ${y + 1}`, pale(colour, 0.25), 4) +
    windows
      .map((i) => {
        const [wx, wy] = [x + w * 0.2 + (i % 2) * w * 0.36, y + 12 + Math.floor(i / 2) * 26];
        return glow(wx + 6, wy + 7, 20, '#FFD57A', 0.7) + fill(box(wx, wy, 12, 15, 2), '#FFE596');
      })
      .join('');
  const office =
    fill(box(62, -38, 48, 220, 3), lin(['#5F60AC', '#47478C'])) +
    Array.from({ length: 15 }, (_, i) => {
      const [x, y] = [69 + (i % 3) * 13, -28 + Math.floor(i / 3) * 17];
      return i === 4
        ? glow(x + 4, y + 5, 24, '#FFE08A', 0.9) + fill(rect(x, y, 9, 10), '#FFF3BD')
        : fill(rect(x, y, 9, 10), '#7B7CC4', 0.8);
    }).join('');
  return clip(
    pane,
    fill(
      rect(-180, -190, 360, 380),
      lin(['#3F4FA8', '#6B6FD0', ['#B79BE0', 1, 0.62], ['#FFC3B4', 1, 0.86], '#FFD9B0']),
    ) +
      stars.join('') +
      glow(0, -72, 120, '#FFF3C4', 0.85) +
      fill(oval(0, -72, 35), '#FFF6D0') +
      fill(oval(-11, -81, 8, 6), '#F3E0A6', 0.8) +
      fill(oval(9, -61, 10, 8), '#F3E0A6', 0.7) +
      fill(oval(13, -88, 5, 4), '#F3E0A6', 0.8) +
      fill(cloud(96, -92, 74, 22), '#C9BEF2', 0.6) +
      fill(cloud(-110, -8, 90, 24), '#E6C6E6', 0.65) +
      office +
      house(-166, 70, 84, ROOFS[0], [0]) +
      house(-12, 78, 80, ROOFS[2], [1]) +
      house(104, 74, 76, ROOFS[0], [0, 1]) +
      house(-96, 96, 96, ROOFS[1], [0, 1]) +
      house(40, 106, 90, ROOFS[3], [0]) +
      fill('M-70 70v-26h12v20Z', ROOFS[1]) +
      fill('M-160 -190H-70L-150 170H-190Z', '#FFFFFF', 0.13) +
      fill('M70 -190H96L10 170H-18Z', '#FFFFFF', 0.1),
  );
}

const shades = (colour: string, from: number, to: number) =>
  lin([
    [colour, from],
    [colour, to],
  ]);

/** The window's light as it lies on boards, its bars between the panes. */
const thrownPanes = (x: number, y: number, w: number, h: number, lean: number) =>
  [0, 1].flatMap((row) =>
    [0, 1, 2].map((column) => {
      const place = (across: number, down: number): [number, number] => [
        x + across * w * (1 + down * 0.22) - down * lean,
        y + down * h,
      ];
      const [left, right, top, foot] = [
        column / 3 + 0.015,
        (column + 1) / 3 - 0.015,
        row / 2 + 0.03,
        (row + 1) / 2 - 0.03,
      ];
      return fill(poly([place(left, top), place(right, top), place(right, foot), place(left, foot)], 5), '#FFF4D6');
    }),
  );

/** Shade where walls meet floors, and the moon's light on the boards. It lies under the furniture. */
export function moonlight(): string {
  const { x } = EXTENT;
  return (
    fill(rect(-x, -FLOOR_LINE, x * 2, 46), shades('#5B3A6E', 0.34, 0)) +
    fill(rect(-x, -GALLERY.back, x * 2, 34), shades('#5B3A6E', 0.34, 0)) +
    // the gallery's lit edge, and its shadow on the wall below
    fill(rect(-x, -GALLERY.edge - 20, x * 2, 20), shades('#FFF3D0', 0, 0.5)) +
    fill(rect(-x, 8 - GALLERY.edge, x * 2, 70), shades('#5B3A6E', 0.46, 0)) +
    blur(thrownPanes(62, -190, 230, 84, 66).join(''), 2.5, 0.34) +
    blur(thrownPanes(-110, 372, 330, 236, 130).join(''), 3, 0.25)
  );
}

/** The blue hour lies over everything but the lit middle of the room. */
export function blueHour(): string {
  const { x, above, below } = EXTENT;
  const blue = '#3D48B0';
  return (
    fill(rect(-x, -above, x * 2, above - 440), shades(blue, 0.34, 0)) +
    fill(
      rect(-x, 250, x * 2, below - 250),
      lin([
        [blue, 0],
        [blue, 0.08, 0.35],
        [blue, 0.34],
      ]),
    ) +
    // somebody has left a lamp on for her
    glow(0, 520, 520, '#FFC978', 0.3, 200) +
    fill(
      rect(-x, -above, 420, above + below),
      lin(
        [
          [blue, 0.22],
          [blue, 0],
        ],
        [0, 0, 1, 0],
      ),
    ) +
    fill(
      rect(x - 420, -above, 420, above + below),
      lin(
        [
          [blue, 0.22],
          [blue, 0],
        ],
        [1, 0, 0, 0],
      ),
    )
  );
}
