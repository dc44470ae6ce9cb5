/** What all three styles draw, each in its own colours. */

import { body, rod, slab } from '../../items/parts';
import { at, box, clay, fill, glow, line, mix, ramp, text } from '../../kit';
import { ground } from '../../room/pottedPlants';

/** The card that is in every bouquet of hers, for once with her own name. */
export const nameCard = (x: number, y: number, turn: number, ink: string) =>
  at(
    x,
    y,
    slab(0, 14, 31, 28, '#FFFDF8', 3) +
      text(0, -7, '致', { size: 9.5, colour: '#8A5A4A' }) +
      text(0, 4, '南枝', { size: 11, colour: ink, weight: 900 }),
    1,
    turn,
  );

export const wateringCan = (colour: string) =>
  line('M13 -14Q28 -24 15 -30', ramp(colour).deep, 4) +
  rod('M-10 -6L-27 -27', colour, 4) +
  at(-28, -28, body('M-6 -3H6L4 3H-4Z', colour), 1, -44) +
  body('M-12 -24H12L14 0H-14Z', colour, { inside: fill(box(-16, -15, 32, 4, 0), '#FFFFFF', 0.7) }) +
  line('M-9 -24Q0 -38 9 -24', ramp(colour).deep, 3);

/** A rosette of thick leaves. */
export const rosette = (x: number, y: number, r: number, colour: string) =>
  [
    [9, 1, 0],
    [7, 0.72, 20],
    [5, 0.46, 8],
  ]
    .map(([count, share, turn], ring) =>
      Array.from({ length: count }, (_, i) =>
        at(
          x,
          y,
          body(
            `M0 0C${r * 0.34 * share} ${-r * 0.4 * share} ${r * 0.3 * share} ${-r * 0.85 * share} 0 ${-r * share}C${-r * 0.3 * share} ${-r * 0.85 * share} ${-r * 0.34 * share} ${-r * 0.4 * share} 0 0Z`,
            mix(colour, '#FFFFFF', ring * 0.16),
            { light: 0.4 },
          ),
          1,
          (i / count) * 360 + turn,
        ),
      ).join(''),
    )
    .join('');

export const bricks = (x: number, y: number, w: number, h: number, size = 11) => {
  let joints = '';
  for (let row = 0; row * size < h; row++) {
    joints += `M${x} ${y + row * size}h${w}`;
    for (let i = 0; i * size * 2.2 < w; i++)
      joints += `M${x + (i + (row % 2) / 2) * size * 2.2} ${y + row * size}v${size}`;
  }
  return line(joints, '#FFF1E2', 1.6, 0.75);
};

/** A quilt over the whole bed, with a scalloped hem. */
export const QUILT = `M-106 -88Q0 -96 106 -88Q114 -44 112 -10${'q-9.3 10 -18.7 0'.repeat(12)}Q-114 -44 -106 -88Z`;

/** Its upper edge, turned over the pillows' side. */
export const foldedEdge = (colour: string, seam: string) =>
  clay('M-108 -92Q0 -100 108 -92L110 -72Q0 -80 -110 -72Z', colour, { depth: 4 }) +
  line('M-104 -77Q0 -85 104 -77', seam, 2, 0.9, 'stroke-dasharray="1 6"');

/** A round carpet as it lies on the floor; it is drawn from above. */
export const lyingRound = (draw: string) =>
  at(0, -46, `<g transform="scale(1 .37)">${glow(6, 12, 132, '#4A2334', 0.3)}${draw}</g>`);

export interface Flight {
  step(i: number, up: number, side: number): string;
  post: string;
}

/** Steps that wind round a post; each shows its broad side in turn. */
export function winding(high: number, { step, post }: Flight): string {
  const count = 15;
  const rise = (high - 10) / count;
  const steps = Array.from({ length: count }, (_, i) => ({ i, turn: (i * 36 * Math.PI) / 180 - 1.2 }));
  const draw = (front: boolean) =>
    steps
      .filter(({ turn }) => Math.cos(turn) >= 0 === front)
      .map(({ i, turn }) => step(i, (i + 1) * rise, Math.sin(turn)))
      .join('');
  return ground(124, 0.4) + draw(false) + post + draw(true);
}
