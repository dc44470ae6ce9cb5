/** What several pieces of the fairy tale are made of. */

import { body, slab } from '../../items/parts';
import { box, fill, line, pair, ramp } from '../../kit';
import { bush, turned } from '../../room/pottedPlants';
import { bark, dotted, gingham, TALE } from './motifs';

const { oak, berry, moss, cream } = TALE;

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
