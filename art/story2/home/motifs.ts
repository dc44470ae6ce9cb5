/** What stands or hangs in more than one of the three lofts. */
import { at, box, curve, deep, type Eye, fill, lin, line, num, oval, poly, rect, type Theme } from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';

export type Piece = (theme: Theme, eye: Eye, width: number, height: number) => string;

export const INK = '#54465E';
export const RED = '#F0503A';

/** Steel that is round, not flat: a dark line with a light on it. */
export const rod = (d: string, colour: string, width: number) =>
  line(d, deep(colour, 0.9), width + 2) +
  line(d, colour, width) +
  at(-width * 0.2, -width * 0.2, line(d, '#FFFFFF', width * 0.24, 0.5));

/** Every television in the house shows the fashion week. */
export function fashionWeek({ cloth, pop, pop2 }: Theme, x: number, y: number, w: number, h: number): string {
  const walker = (px: number, k: number, gown: string, hair: string) =>
    at(
      px,
      y + h * 0.8,
      line('M-4 -18L-8 0M4 -18L9 -2', '#C98455', 3.4) +
        fill('M-5 -48Q0 -51 5 -48L7 -34L15 -14Q0 -8 -15 -14L-7 -34Z', gown) +
        line('M-6 -46L-15 -30M6 -46L16 -34', '#C98455', 3) +
        fill(oval(0, -56, 6, 7), '#C98455') +
        fill(curve(points('-8,-52 -9,-62 0,-67 9,-62 8,-52 6,-59 0,-61 -6,-59')), hair),
      (k * h) / 94,
    );
  const lamp = (lx: number, turn: number) => at(lx, y, fill('M-4 0H4L26 80H-26Z', '#FFF6CF', 0.3), 1, turn);
  const heads = Array.from({ length: 9 }, (_, i) =>
    fill(oval(i < 5 ? x + 6 + i * 9 : x + w - 6 - (i - 5) * 9, y + h * 0.72 + (i % 2) * 5, 7), '#5B3A66', 0.75),
  );
  const runway = poly(
    [
      [x + w * 0.34, y + h * 0.5],
      [x + w * 0.66, y + h * 0.5],
      [x + w * 0.92, y + h],
      [x + w * 0.08, y + h],
    ],
    1,
  );
  return (
    fill(rect(x, y, w, h), lin(['#8F6FB8', '#F08E9B', '#FFC98A'])) +
    lamp(x + w * 0.25, -14) +
    lamp(x + w * 0.75, 14) +
    fill(runway, '#FFF3E0', 0.95) +
    heads.join('') +
    walker(x + w * 0.41, 0.8, pop2, INK) +
    walker(x + w * 0.58, 1.06, cloth, '#8A4A3A') +
    fill(rect(x, y + h - 15, w, 15), pop) +
    fill(rect(x, y + h - 15, 38, 15), '#FFFBF2') +
    title(x + 19, y + h - 7.5, '头条', 11, RED) +
    line(
      `M${x + 46} ${y + h - 8}h${num(w * 0.34)}M${num(x + 54 + w * 0.34)} ${y + h - 8}h${num(w * 0.16)}`,
      '#FFFFFF',
      3,
      0.9,
    ) +
    fill(`M${x} ${y}h${num(w * 0.42)}L${num(x + w * 0.2)} ${y + h}H${x}Z`, '#FFFFFF', 0.13)
  );
}

/** A friend's portrait for a small frame, around 0,0. */
export const friend = (skin: string, hair: string, dress: string) =>
  fill(oval(0, 38, 28, 22), dress) +
  fill(oval(0, 4, 25, 26), hair) +
  fill(box(-5, 10, 10, 16, 4), deep(skin, 0.4)) +
  fill(oval(0, 3, 14, 16), skin) +
  line('M-6 3h0.1M6 3h0.1', INK, 3.4) +
  line('M-5 10Q0 14 5 10', '#D9415F', 2.4);

/** The card that comes with every bouquet: a plum twig, no address. */
export const plumCard = (x: number, y: number, turn = 12) =>
  at(
    x,
    y,
    line('M-6 -14L3 -4', '#C9A08C', 1.5) +
      form(box(-2, -6, 21, 15, 2), '#FFFBF2', 2) +
      line('M2 5Q8 1 14 -2', '#8A5A4E', 1.5) +
      fill(oval(8, 0, 2), '#F28DA6') +
      fill(oval(13, -2.6, 1.8), '#F28DA6'),
    1,
    turn,
  );
