/** Small things that many pictures share, and wear and tear. All are drawn at x, y. */
import { chip, clay } from './clay';
import { deep, pale } from './colour';
import { at, blur, fill, line, pair, soft, stripes } from './paint';
import { box, curve, flip, num, oval, type Point } from './shapes';

/** A leaf of length l that grows up from its foot. */
export const leaf = (x: number, y: number, l: number, turn: number, colour: string, width = 0.34) => {
  const w = num(l * width);
  const shape = `M0 0C${w} ${num(-l * 0.25)} ${w} ${num(-l * 0.75)} 0 ${num(-l)}C${-w} ${num(-l * 0.75)} ${-w} ${num(-l * 0.25)} 0 0Z`;
  return at(
    x,
    y,
    chip(shape, colour) + line(`M0 ${num(-l * 0.1)}V${num(-l * 0.82)}`, pale(colour, 0.6), 2, 0.6),
    1,
    turn,
  );
};

/** A flower of five petals. */
export const bloom = (x: number, y: number, r: number, colour: string, middle = '#FFC53D') =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288]
      .map((angle) => at(0, 0, chip(oval(0, -r * 0.58, r * 0.46, r * 0.5), colour, 1), 1, angle))
      .join('') + chip(oval(0, 0, r * 0.3), middle, 1),
  );

/** A ribbon bow, about 60 wide at scale 1. */
export function bow(x: number, y: number, scale: number, colour: string): string {
  const tail: Point[] = [
    [2, 2],
    [12, 10],
    [17, 27],
    [8, 25],
    [3, 30],
    [-2, 10],
  ];
  const loop: Point[] = [
    [2, -4],
    [14, -14],
    [27, -13],
    [29, 0],
    [26, 12],
    [13, 11],
    [2, 4],
  ];
  const creases = 'M4 0Q12 -3 19 -4M4 2Q11 4 16 6';
  const side = (s: -1 | 1) =>
    clay(curve(flip(loop, s)), colour, {
      depth: 5,
      inside: `<g transform="scale(${s} 1)">${line(creases, deep(colour, 1), 2.2, 0.55)}</g>`,
    });
  return at(
    x,
    y,
    pair((s) => clay(curve(flip(tail, s)), deep(colour, 0.3), { depth: 3 })) +
      pair(side) +
      clay(box(-7, -7.5, 14, 15, 6), colour, { depth: 3 }),
    scale,
  );
}

/** A round knob or button with its shadow. */
export const knob = (x: number, y: number, r: number, colour: string) =>
  soft(oval(x + 2, y + 4, r), '#6A3350', 0.35, 2) +
  chip(oval(x, y, r), colour) +
  fill(oval(x - r * 0.3, y - r * 0.35, r * 0.28), '#FFFFFF', 0.9);

/** The crisp light on shiny things. */
export const glint = (x: number, y: number, scale = 1, turn = -35) =>
  at(x, y, fill(oval(0, 0, 9, 4.5), '#FFFFFF', 0.95) + fill(oval(15, 0, 3), '#FFFFFF', 0.9), scale, turn);

// ---- wear and tear ----

export const crack = (x: number, y: number, scale = 1, turn = 0, colour = '#55433F') =>
  at(
    x,
    y,
    line('M0 0L14 16L8 30L26 48L22 66L34 84', colour, 3.4, 0.7) +
      line('M8 30L-10 42L-14 56M26 48L44 52L50 64', colour, 2.2, 0.6) +
      line('M2 2L16 17L10 30L28 48', '#F3E8D8', 1.4, 0.55),
    scale,
    turn,
  );

/** A cobweb in a corner, `size` wide, spreading right and down; `thick` widens its threads. */
export const web = (x: number, y: number, size: number, turn = 0, thick = 1) =>
  at(
    x,
    y,
    line('M0 0L100 4M0 0L88 44M0 0L50 84M0 0L4 100', '#FFFFFF', 1.6 * thick, 0.75) +
      [0.3, 0.52, 0.75, 0.95]
        .map((k) => at(0, 0, line('M100 4Q82 20 88 44Q62 54 50 84Q28 80 4 100', '#FFFFFF', (1.4 * thick) / k, 0.7), k))
        .join(''),
    size / 100,
    turn,
  );

export const dust = (x: number, y: number, w: number, h = w * 0.22) =>
  soft(oval(x, y, w / 2, h / 2), '#EFE6D6', 0.36, Math.min(w, h) * 0.24);

export function stain(x: number, y: number, r: number, colour = '#6B4A2E'): string {
  const outline: Point[] = [
    [-1, 0.1],
    [-0.6, -0.35],
    [-0.1, -0.3],
    [0.4, -0.5],
    [1, -0.1],
    [0.6, 0.3],
    [0, 0.25],
    [-0.5, 0.45],
  ];
  return (
    soft(curve(outline.map(([px, py]): Point => [x + px * r, y + py * r])), colour, 0.2, r * 0.07) +
    soft(oval(x + r * 0.1, y - r * 0.05, r * 0.5, r * 0.22), colour, 0.18, r * 0.1)
  );
}

/** A patch sewn on with big stitches. */
export const patch = (x: number, y: number, w: number, colour: string, turn = 0) =>
  at(
    x,
    y,
    clay(box(-w / 2, -w * 0.42, w, w * 0.84, w * 0.1), colour, {
      depth: 4,
      line: 0.4,
      inside: stripes(box(-w, -w, w * 2, w * 2, 0), '#FFFFFF', 7, 0, 0.35),
    }) +
      line(
        box(-w * 0.42, -w * 0.34, w * 0.84, w * 0.68, w * 0.06),
        '#F6EBDA',
        w * 0.05,
        1,
        `stroke-dasharray="${num(w * 0.11)} ${num(w * 0.1)}"`,
      ),
    1,
    turn,
  );

/** Stuffing that bursts out of a tear. */
export const fluff = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    fill(
      curve([
        [-34, 4],
        [-12, -12],
        [14, -10],
        [36, 2],
        [12, 12],
        [-14, 12],
      ]),
      '#4F3D45',
      0.75,
    ) +
      [
        [-16, 0, 11],
        [14, 1, 12],
        [-2, -6, 13],
        [4, 6, 10],
        [-8, 7, 8],
      ]
        .map(([px, py, r]) => chip(oval(px, py, r, r * 0.85), '#FBF3E4', 1))
        .join('') +
      line('M-8 -6q5 -5 9 0M8 2q4 -4 8 0', '#C9B79F', 2, 0.8),
    scale,
  );

/** The shadow on the wall behind a hanging or leaning thing. */
export const onWall = (d: string, x = 14, y = 12, opacity = 0.24) => at(x, y, blur(fill(d, '#7A3F5E'), 8, opacity));
