/**
 * What several of the friends' places are made of. Each hangs behind its friend in the photo booth: 750 wide, the
 * floor 250 high.
 */
import { blur, box, fill, lin, line, oval, poly, ramp, random, soft, star } from '../../kit';

export const FLOOR = 250;
export const W = 750;

export const ground = (h: number, colours: string[]) => fill(box(-10, h - FLOOR, W + 20, FLOOR + 10, 0), lin(colours));
export const sky = (h: number, colours: string[]) => fill(box(0, 0, W, h, 0), lin(colours));
/** Boards or tiles whose joints run towards the eye. */
export const joints = (h: number, colour: string, count = 9, opacity = 0.5) =>
  Array.from({ length: count }, (_, i) => {
    const u = (i / (count - 1)) * 2 - 1;
    return line(`M${375 + u * 420} ${h - FLOOR}L${375 + u * 820} ${h + 10}`, colour, 3, opacity);
  }).join('') + [0, 34, 84, 156].map((y) => line(`M-10 ${h - FLOOR + y}H760`, colour, 3, opacity)).join('');
/** Squares that grow towards the eye. */
export const chequers = (h: number, colour: string, opacity = 1) => {
  const rows = [0, 34, 82, 150, 260];
  const cells: string[] = [];
  for (let r = 0; r < 4; r++)
    for (let c = -7; c < 7; c++) {
      if ((r + c) % 2) continue;
      const x = (k: number, y: number) => 375 + k * (62 + y * 0.3);
      const [a, b] = [rows[r], rows[r + 1]];
      cells.push(
        `M${x(c, a)} ${h - FLOOR + a}L${x(c + 1, a)} ${h - FLOOR + a}L${x(c + 1, b)} ${h - FLOOR + b}L${x(c, b)} ${h - FLOOR + b}Z`,
      );
    }
  return fill(cells.join(''), colour, opacity);
};
export const sparks = (seed: number, count: number, top: number, foot: number, colours: readonly string[]) => {
  const next = random(seed);
  return Array.from({ length: count }, (_, i) =>
    fill(
      star(next() * W, top + next() * (foot - top), 5 + next() * 9, 4, 0.28, 0.1),
      colours[i % colours.length],
      0.85,
    ),
  ).join('');
};
/** A cone of light from a lamp. */
export const beam = (x: number, y: number, fx: number, fy: number, width: number, colour: string, opacity = 0.4) =>
  blur(
    fill(
      poly(
        [
          [x - 8, y],
          [x + 8, y],
          [fx + width, fy],
          [fx - width, fy],
        ],
        0,
      ),
      lin([
        [colour, opacity],
        [colour, 0],
      ]),
    ),
    5,
  );
export const crown = (x: number, y: number, r: number, colour: string, seed: number) => {
  const next = random(seed);
  const tone = ramp(colour);
  const balls = Array.from({ length: 11 }, (_, i): [number, number, number] => {
    const a = (i / 11) * Math.PI * 2;
    return [x + Math.cos(a) * r * 0.74, y + Math.sin(a) * r * 0.56, r * (0.34 + next() * 0.14)];
  });
  const all = balls.map(([bx, by, br]) => oval(bx, by, br)).join('') + oval(x, y, r * 0.8, r * 0.62);
  return (
    fill(balls.map(([bx, by, br]) => oval(bx + 2, by + 7, br)).join(''), tone.dark) +
    fill(all, colour) +
    balls
      .map(([bx, by, br]) => soft(oval(bx - br * 0.25, by - br * 0.3, br * 0.55, br * 0.42), tone.light, 0.6, 6))
      .join('')
  );
};
