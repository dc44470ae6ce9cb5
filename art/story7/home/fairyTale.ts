/** What the fairy tale (style 3) repeats in its pieces. */

import { body, slab, tub } from '../../items/parts';
import { at, box, clip, deep, fill, heart, line, oval, pair, ramp, stripes } from '../../kit';
import { bush, turned } from '../../room/pottedPlants';
import { HOME_THEMES } from './themes';

export const TALE = {
  oak: HOME_THEMES[3].wood,
  ash: HOME_THEMES[3].wood2,
  berry: HOME_THEMES[3].pop,
  moss: HOME_THEMES[3].pop2,
  brass: HOME_THEMES[3].metal,
  cream: '#FFF3E2',
  apricot: '#F2A03C',
};

const { oak, berry, moss, cream } = TALE;

export const MOSSES = [TALE.moss, '#A9CF72', '#6FA645'];

/** Red cloth with white squares, inside any outline. */
export const gingham = (d: string, colour = TALE.berry, size = 5) =>
  stripes(d, colour, size, 0, 0.42) + stripes(d, colour, size, 90, 0.42);

/** Bark on a piece of wood that is `w` wide. */
export const bark = (w: number, h: number, colour = TALE.oak) =>
  Array.from({ length: Math.max(3, Math.round(w / 14)) }, (_, i, all = Math.max(3, Math.round(w / 14))) => {
    const x = -w / 2 + ((i + 0.5) * w) / all;
    return line(`M${x} ${-h + 3}Q${x + (i % 2 ? 4 : -4)} ${-h / 2} ${x} -3`, deep(colour, 0.9), 2, 0.5);
  }).join('');

/** The sawn end of a log. */
export const rings = (x: number, y: number, r: number, ry = r) =>
  body(oval(x, y, r, ry), TALE.ash) +
  line(oval(x, y, r * 0.66, ry * 0.66) + oval(x, y, r * 0.32, ry * 0.32), deep(TALE.ash, 0.9), 1.6, 0.7);

/** A toadstool's dots over a thing that stands on 0,0. */
export const dotted = (w: number, h: number, r = 3, colour = '#FFF6EA') =>
  [
    [-0.34, -0.74],
    [0, -0.6],
    [0.34, -0.76],
    [-0.22, -0.36],
    [0.22, -0.34],
    [0, -0.12],
    [-0.4, -0.1],
    [0.4, -0.1],
  ]
    .map(([x, y]) => fill(oval(w * x, h * y, r), colour, 0.95))
    .join('');

/** A strawberry that hangs from x, y. */
export const strawberry = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    body(
      `M0 ${r * 2.1}C${-r * 0.9} ${r * 1.6} ${-r * 1.3} ${r * 0.2} 0 ${r * 0.15}C${r * 1.3} ${r * 0.2} ${r * 0.9} ${r * 1.6} 0 ${r * 2.1}Z`,
      '#EE4560',
    ) +
      [
        [-0.4, 0.7],
        [0.35, 0.65],
        [0, 1.15],
        [-0.25, 1.5],
        [0.3, 1.4],
      ]
        .map(([dx, dy]) => fill(oval(dx * r, dy * r, r * 0.09, r * 0.15), '#FFE59A'))
        .join('') +
      fill(
        `M0 ${-r * 0.1}L${r * 0.85} ${r * 0.45}L${r * 0.28} ${r * 0.38}L0 ${r * 0.72}L${-r * 0.28} ${r * 0.38}L${-r * 0.85} ${r * 0.45}Z`,
        '#6FA645',
      ),
  );

/** A preserving jar with what is in it; the mouth is at -h. */
export const glassJar = (w: number, h: number, inside = '') => {
  const d = box(-w / 2, -h, w, h, Math.min(9, w * 0.2));
  return (
    fill(d, '#EAF8F8', 0.75) +
    clip(d, inside) +
    line(d, '#A9CDD2', 2.2, 0.85) +
    line(`M${-w * 0.34} ${-h * 0.82}V${-h * 0.3}`, '#FFFFFF', Math.max(2, w * 0.07), 0.85)
  );
};

export const loveDot = (x: number, y: number, r: number, colour = TALE.berry) =>
  fill(heart(x, y, r), colour) + fill(oval(x - r * 0.4, y - r * 0.4, r * 0.2, r * 0.14), '#FFFFFF', 0.8);

/** A cushion of moss on the edge of a thing. */
export const mossy = (x: number, y: number, w: number, seed = 3) =>
  bush(
    [
      [x - w * 0.28, y, w * 0.26, 5],
      [x + w * 0.24, y + 1, w * 0.3, 5],
      [x, y - 2, w * 0.26, 5],
    ],
    moss,
    seed,
  );

/** A frill of cloth over a mouth that is `w` wide at y. */
export const frill = (y: number, w: number, h: number, colour = cream) => {
  const count = Math.max(4, Math.round(w / 8));
  const d = `M${-w / 2} ${y}H${w / 2}V${y + h}${`q${-w / count / 2} ${h * 0.6} ${-w / count} 0`.repeat(count)}Z`;
  return body(d, colour, { inside: gingham(d) });
};

export const log = (w: number, h: number) => slab(0, 0, w, h, oak, 6, { inside: bark(w, h) });

/** A milk churn. */
export const churn = (w: number, h: number, colour: string) =>
  pair((side) =>
    line(
      `M${side * w * 0.32} ${-h * 0.86}q${side * w * 0.3} ${h * 0.04} ${side * w * 0.14} ${h * 0.24}`,
      ramp(colour).deep,
      3.6,
    ),
  ) +
  turned(
    w,
    h,
    [
      [0.86, 0],
      [0.94, 0.1],
      [0.94, 0.58],
      [0.56, 0.76],
      [0.56, 0.9],
      [0.76, 1],
    ],
    colour,
    fill(box(-w, -h * 0.2, w * 2, 3, 0), '#FFFFFF', 0.6) + fill(box(-w, -h * 0.55, w * 2, 3, 0), '#FFFFFF', 0.6),
  );

/** A pot made from a toadstool that stands on its head. */
export const toadPot = (w: number, h: number, colour = berry) => {
  const d = `M${-w / 2} ${-h}H${w / 2}Q${w * 0.5} ${-h * 0.1} 0 0Q${-w * 0.5} ${-h * 0.1} ${-w / 2} ${-h}Z`;
  return body(d, colour, { inside: dotted(w, h, Math.min(w, h) * 0.1) }) + slab(0, -h + 3, w + 4, 6, cream, 3);
};

export const toadstool = (r: number, colour: string) =>
  tub(0, -r * 1.2, 0, r * 0.7, r * 0.95, '#FFF3E2') +
  body(
    `M${-r} ${-r * 1.05}Q${-r} ${-r * 2.1} 0 ${-r * 2.1}Q${r} ${-r * 2.1} ${r} ${-r * 1.05}Q0 ${-r * 0.7} ${-r} ${-r * 1.05}Z`,
    colour,
  ) +
  [
    [-0.45, -1.4, 0.17],
    [0.1, -1.75, 0.2],
    [0.5, -1.3, 0.15],
  ]
    .map(([x, y, s]) => fill(oval(x * r, y * r, s * r), '#FFFFFF', 0.95))
    .join('');
