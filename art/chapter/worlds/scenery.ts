/** What several worlds are made of. */
import { at, type Box, curve, fill, lin, oval, type Point, random, rect, soft, WHITE } from '../../kit';

/** What a painter fills. The person stands in the middle, so that what tells the place is beside her and above. */
export const WORLD: Box = [-260, -560, 520, 880];
export const [LEFT, TOP, WIDTH, HEIGHT] = WORLD;
export const RIGHT = LEFT + WIDTH;
export const FOOT = TOP + HEIGHT;

const spread = <T>(count: number, draw: (i: number) => T) => Array.from({ length: count }, (_, i) => draw(i));
export const many = (count: number, draw: (i: number) => string) => spread(count, draw).join('');
/** Ground from a smooth edge down. */
export const ground = (edge: readonly Point[], paint: string, opacity = 1) =>
  fill(`${curve(edge, false)}L${RIGHT + 20} ${FOOT}L${LEFT - 20} ${FOOT}Z`, paint, opacity);
export const sky = (...stops: string[]) => fill(rect(...WORLD), lin(stops));

export const cloud = (x: number, y: number, scale: number, light = WHITE, shade = '#CFE6F2', opacity = 0.95) =>
  at(
    x,
    y,
    fill(
      'M-92 22C-112 22 -112 -8 -84 -10C-84 -38 -48 -48 -32 -30C-18 -62 38 -58 42 -22C62 -36 92 -20 84 2C108 4 106 22 90 22Z',
      lin([light, light, shade]),
      opacity,
    ),
    scale,
  );

/** A crown of leaves: dark below, in light above on the left. */
export function crown(x: number, y: number, r: number, [dark, base, light]: readonly string[], seed: number): string {
  const next = random(seed);
  const puffs = (count: number, spreadBy: number, size: number, dx: number, dy: number, colour: string, opacity = 1) =>
    many(count, (i) => {
      const turn = (i / count) * 2 * Math.PI + next();
      const far = r * spreadBy * (0.7 + next() * 0.3);
      return fill(
        oval(
          x + dx * r + Math.cos(turn) * far,
          y + dy * r + Math.sin(turn) * far * 0.72,
          r * size * (0.8 + next() * 0.4),
        ),
        colour,
        opacity,
      );
    });
  return (
    puffs(11, 0.72, 0.4, 0.04, 0.1, dark) +
    fill(oval(x, y, r * 0.8, r * 0.62), base) +
    puffs(10, 0.56, 0.34, -0.06, -0.06, base) +
    puffs(8, 0.42, 0.22, -0.2, -0.24, light, 0.75) +
    // Single leaves, up to the edge and over it.
    many(Math.round(r * 1.7), () => {
      const [turn, far] = [next() * 2 * Math.PI, r * 1.08 * Math.sqrt(next())];
      const [dx, dy] = [Math.cos(turn) * far, Math.sin(turn) * far * 0.8];
      const shade = dy + dx * 0.5 + (next() - 0.5) * r * 0.7;
      const colour = shade < -r * 0.3 ? light : shade < r * 0.25 ? base : dark;
      return at(x + dx, y + dy, fill(oval(0, 0, r * 0.085, r * 0.042), colour), 1, next() * 180);
    })
  );
}

/** Beams of light from a place. */
export const rays = (x: number, y: number, colour: string, opacity: number, ...angles: number[]) =>
  angles.map((angle) => at(x, y, soft('M-8 0H8L66 900H-66Z', colour, opacity, 9), 1, angle)).join('');

/** Lit windows in a grid; some are dark. */
export function windows(
  [x, y, w, h]: Box,
  columns: number,
  rows: number,
  colours: readonly string[],
  seed: number,
  lit = 0.55,
) {
  const next = random(seed);
  const [stepX, stepY] = [w / columns, h / rows];
  return many(columns * rows, (i) => {
    const colour = colours[Math.floor(next() * colours.length)];
    if (next() > lit) return '';
    const [column, row] = [i % columns, Math.floor(i / columns)];
    return fill(
      rect(x + (column + 0.2) * stepX, y + (row + 0.22) * stepY, stepX * 0.6, stepY * 0.56),
      colour,
      0.7 + next() * 0.3,
    );
  });
}
