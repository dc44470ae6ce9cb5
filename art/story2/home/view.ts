/** The magazine quarter behind the windows, and the light that comes from there: the same in all three lofts. */
import { at, blur, box, clip, deep, fill, glow, lin, line, oval, pale, poly, rect, text } from '../../kit';
import { form } from '../../room/form';
import { thud, title } from '../print';
import { BILLBOARD } from '../roomLayout';
import { friend } from './motifs';

/** What the billboard says, around its middle. */
export const poster = (content: string) =>
  form(box(-43, -30, 86, 58, 6), '#FFFBF2', 4) + fill(box(-38, -25, 76, 48, 4), lin(['#FFD05E', '#FFB52E'])) + content;

/** Noon over the magazine quarter. The billboard has waited for its face for weeks. */
export function city(
  x: number,
  y: number,
  w: number,
  h: number,
  { clear = true, billboard = true }: { clear?: boolean; billboard?: boolean } = {},
): string {
  const house = (hx: number, top: number, hw: number, colour: string, lights = 2) => {
    const rows = Array.from({ length: Math.floor((y + h - top - 8) / 15) }, (_, r) =>
      Array.from({ length: lights }, (_, i) =>
        box(hx + 5 + (i * (hw - 6)) / lights, top + 8 + r * 15, (hw - 10) / lights - 3, 8, 2),
      ).join(''),
    ).join('');
    return fill(box(hx, top, hw, y + h - top + 10, 4), lin([pale(colour, 0.3), colour])) + fill(rows, '#FFFFFF', 0.5);
  };
  const tower = (tx: number, foot: number) => {
    // a pile of magazines, twenty floors high
    const covers = ['#F26A50', '#FFFBF2', '#FFB52E', '#2FA3A4', '#FFFBF2', '#F26A50', '#FFB52E', '#7FC7D9'];
    return covers
      .map((colour, i) => {
        const [fw, fx, fy] = [50 - (i % 3) * 3, tx + ((i * 7) % 5) - 2, foot - 22 * (i + 1)];
        return (
          fill(box(fx, fy, fw, 21, 3), lin([pale(colour, 0.25), colour, deep(colour, 0.3)], [0, 0, 1, 0])) +
          fill(rect(fx + 5, fy + 7, fw - 20, 4), colour === '#FFFBF2' ? '#E7A08A' : '#FFFFFF', 0.8)
        );
      })
      .join('');
  };
  const cloud = (cx: number, cy: number, k: number) =>
    at(cx, cy, fill('M-40 10a16 16 0 0 1 8 -26a26 26 0 0 1 46 -6a18 18 0 0 1 20 32Z', '#FFFFFF', 0.95), k);
  const sky = clear ? ['#8FD8F7', '#D9F3FB', '#FFF4DC'] : ['#B9B6AE', '#D3CCBC', '#D9CFBB'];
  const board = at(
    BILLBOARD.x,
    BILLBOARD.y,
    line('M-26 20V150M26 20V150', '#6B5A78', 5) +
      poster(
        text(0, -12, '下期封面', { size: 17, weight: 900, colour: '#6B3350' }) +
          text(0, 10, '？', { size: 26, weight: 900, colour: '#F0503A' }),
      ) +
      [-34, 0, 34].map((lx) => line(`M${lx} -30v-9`, '#6B5A78', 3) + fill(oval(lx, -41, 5, 3.5), '#6B5A78')).join(''),
  );
  const view =
    fill(rect(x, y, w, h), lin(sky)) +
    cloud(x + w * 0.42, y + h * 0.13, 0.62) +
    cloud(x + w * 0.92, y + h * 0.08, 0.42) +
    house(x - 8, y + h * 0.52, 42, '#BFD9EC') +
    house(x + w * 0.44, y + h * 0.56, 40, '#F6CDB8') +
    house(x + w * 0.86, y + h * 0.5, 44, '#C9E3DE') +
    tower(x + w * 0.14, y + h + 4) +
    house(x + w * 0.56, y + h * 0.68, 56, '#BCD8EA', 3) +
    (clear && billboard ? board : '') +
    [0.02, 0.2, 0.36, 0.62, 0.82, 0.98]
      .map((k, i) => {
        const [tx, r] = [x + w * k, 17 + (i % 3) * 4];
        return (
          fill(oval(tx, y + h - 4, r, r * 0.9), clear ? ['#7CCB8C', '#5FBD85'][i % 2] : '#9AA083') +
          fill(oval(tx - r * 0.3, y + h - 4 - r * 0.4, r * 0.4, r * 0.26), '#FFFFFF', 0.35)
        );
      })
      .join('');
  return view;
}

/** The billboard has its answer. */
export const nextCover = () =>
  poster(
    clip(box(-38, -25, 76, 48, 4), at(-21, 3, friend('#D3935F', '#5A3A34', '#F0503A'), 0.7)) +
      title(17, -13, '下期封面', 9.5, '#6B3350') +
      title(17, 7, '晚晴', 19, '#D93A2A'),
  );

/** Stuck on the glass, so that she never forgets the door again. */
export const doorMark = at(-54, BILLBOARD.y, thud(24), 1, -8);

/** Light that slides over glass. */
export const sheen = (x: number, y: number, w: number, h: number) =>
  fill(
    poly(
      [
        [x + w * 0.08, y],
        [x + w * 0.3, y],
        [x - w * 0.02, y + h * 0.8],
        [x - w * 0.24, y + h * 0.8],
      ],
      1,
    ),
    '#FFFFFF',
    0.28,
  ) +
  fill(
    poly(
      [
        [x + w * 0.74, y],
        [x + w * 0.82, y],
        [x + w * 0.36, y + h],
        [x + w * 0.28, y + h],
      ],
      1,
    ),
    '#FFFFFF',
    0.24,
  );

/**
 * Noon: the panes of both studio windows on the boards. Y is 0 at the home's middle and grows downwards;
 * a window is the x of its middle and its width.
 */
export function light(floorLine: number, windows: [x: number, width: number][]): string {
  const pane = (left: number, width: number, row: number) => {
    const [top, foot] = [floorLine + 150 + row * 104, floorLine + 232 + row * 104];
    const x = (y: number, share: number) =>
      left + (share * width + 46) * (1 + (y - floorLine) / 1760) + (y - floorLine) * 0.46;
    return fill(
      poly(
        [
          [x(top, 0.1), top],
          [x(top, 0.9), top],
          [x(foot, 0.9), foot],
          [x(foot, 0.1), foot],
        ],
        5,
      ),
      '#FFFDF0',
    );
  };
  const light = windows.flatMap(([x, width]) =>
    [x - width / 2, x].flatMap((left) => [0, 1, 2, 3, 4].map((row) => pane(left, width / 2, row))),
  );
  return glow(windows[0][0], floorLine - 120, 330, '#FFF8DE', 0.45, 260) + blur(light.join(''), 4, 0.62);
}

/** A soft dusk at the edges of all that can be seen, and under the walls. */
export function shade(width: number, above: number, below: number, floorLines: number[]): string {
  const [half, dusk] = [width / 2, '#8A4468'];
  const side = (x: number, way: [number, number, number, number]) =>
    fill(
      rect(x, -above, 620, above + below),
      lin(
        [
          [dusk, 0.24],
          [dusk, 0],
        ],
        way,
      ),
    );
  return (
    fill(
      rect(-half, below - 900, width, 900),
      lin([
        ['#B5604A', 0],
        ['#8A5048', 0.24],
      ]),
    ) +
    fill(
      rect(-half, -above, width, 520),
      lin([
        [dusk, 0.2],
        [dusk, 0],
      ]),
    ) +
    floorLines
      .map((y) =>
        fill(
          rect(-half, y, width, 44),
          lin([
            ['#6A3350', 0.26],
            ['#6A3350', 0],
          ]),
        ),
      )
      .join('') +
    side(-half, [0, 0, 1, 0]) +
    side(half - 620, [1, 0, 0, 0])
  );
}
