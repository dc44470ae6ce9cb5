/** Newsprint: what the editor reads, wears, sits on and buries her sofa under. */
import { at, box, deep, fill, line, num, poly, random, text, tile } from '../kit';

/** How full the lines of a column are. */
const LINES = [0.62, 0.9, 0.78, 0.94, 0.5, 0.88, 0.72, 0.92];

/** Fills a shape with small columns of news, to lie inside clay. `size` is the width of a column. */
export function newsprint(d: string, size = 26, turn = 0, ink = '#8A7C92', opacity = 0.62): string {
  const column = (x: number, top: number, lines: number[]) =>
    lines.map((full, i) => `M${num(x)} ${num(top + i * size * 0.19)}h${num(size * 0.8 * full)}`).join('');
  const cell =
    fill(box(size * 0.1, size * 0.1, size * 0.8, size * 0.2, size * 0.05), ink) +
    line(
      column(size * 0.1, size * 0.46, LINES.slice(1)) + column(size * 1.1, size * 0.12, LINES),
      ink,
      size * 0.062,
      0.8,
    );
  return tile(d, size * 2, size * 1.75, cell, opacity, turn);
}

/** A loose proof with a headline, a picture and red corrections, around its middle. */
export function proof(x: number, y: number, w: number, turn: number, seed = 1, paper = '#FFFBF2'): string {
  const h = w * 1.32;
  const next = random(seed * 31 + 3);
  const [left, top] = [-w / 2, -h / 2];
  const picture = ['#FFB52E', '#F28D76', '#6FBFBE', '#B9AEC6'][seed % 4];
  const rows = Array.from(
    { length: 5 },
    (_, i) => `M${num(left + w * 0.12)} ${num(top + h * (0.6 + i * 0.075))}h${num(w * (0.5 + next() * 0.26))}`,
  ).join('');
  return at(
    x,
    y,
    at(2, 4, fill(box(left, top, w, h, 3), '#5B2F4A', 0.2)) +
      fill(box(left, top, w, h, 3), paper) +
      line(box(left, top, w, h, 3), deep(paper, 1), 1.4, 0.6) +
      fill(box(left + w * 0.12, top + h * 0.08, w * 0.62, h * 0.09, 1), '#6B5A70', 0.85) +
      fill(box(left + w * 0.12, top + h * 0.24, w * 0.76, h * 0.27, 2), picture, 0.85) +
      line(rows, '#9A8CA0', w * 0.035, 0.8) +
      line(
        `M${num(left + w * 0.5)} ${num(top + h * 0.64)}q${num(w * 0.12)} ${num(-h * 0.08)} ${num(w * 0.3)} 0t${num(-w * 0.18)} ${num(h * 0.1)}`,
        '#F0503A',
        w * 0.045,
      ),
    1,
    turn,
  );
}

/** A pile of papers that stands on x, foot. */
export function pile(x: number, foot: number, w: number, h: number, seed = 1): string {
  const next = random(seed * 17 + 5);
  const count = Math.max(2, Math.round(h / 9));
  const tones = ['#FFFBF2', '#F6EBDA', '#FFF3D9', '#F3E2D2'];
  const sheets = Array.from({ length: count }, (_, i) => {
    const [dx, thick] = [(next() - 0.5) * w * 0.14, h / count + 1.5];
    const y = foot - ((i + 1) * h) / count;
    const colour = next() > 0.84 ? ['#FFB52E', '#F28D76', '#6FBFBE'][i % 3] : tones[i % 4];
    const d = box(x - w / 2 + dx, y, w * (0.92 + next() * 0.1), thick, 2.5);
    return (
      fill(d, colour) +
      line(d, deep(colour, 1), 1.5, 0.75) +
      line(`M${num(x - w / 2 + dx + 4)} ${num(y + thick * 0.6)}h${num(w * 0.7)}`, deep(colour, 1), 1, 0.4)
    );
  });
  return sheets.join('');
}

/** The sound of an editor who meets a glass door, around its middle. */
export function thud(size: number): string {
  const rays = Array.from({ length: 24 }, (_, i): [number, number] => {
    const [turn, r] = [(i * Math.PI) / 12, i % 2 ? size * 0.74 : size * (i % 4 ? 1 : 1.16)];
    return [Math.cos(turn) * r, Math.sin(turn) * r * 0.86];
  });
  const star = poly(rays, 1);
  return (
    line(star, '#FFFBF2', size * 0.2) +
    fill(star, '#F0503A') +
    at(0, 0, fill(star, '#FF7A5C'), 0.82) +
    title(size * 0.06, 0, '咚！', size * 0.68)
  );
}

/** A title on a spine or a cover. */
export const title = (x: number, y: number, words: string, size: number, colour = '#FFFBF2') =>
  text(x, y, words, { size, weight: 900, colour });
