/** What the citrus farm repeats in its pieces: orange, lemon and olive wood, fruit crates and checked cloth. */
import { at, box, clay, curve, deep, fill, lin, mix, num, oval, type Point, pair, stripes } from '../../kit';
import { blade } from '../../room/gardenPlants';

export const ORANGE = '#F08A3C';
export const LEMON = '#F9CB3C';
export const OLIVE = '#B98A58';
export const CREAM = '#FFF3DF';
export const TERRA = '#E08A5C';
export const IRON = '#6E4A52';
export const LEAF = '#7FA83E';

/** A sunflower round x, y. */
export function sunflower(x: number, y: number, r: number, colour = '#FFC62E'): string {
  const ring = (count: number, l: number, turn: number, tone: string) =>
    fill(
      Array.from({ length: count }, (_, i) => {
        const a = ((i + turn) / count) * Math.PI * 2;
        return blade(Math.cos(a) * r * 0.34, Math.sin(a) * r * 0.34, r * l, (a * 180) / Math.PI + 90, 0.3);
      }).join(''),
      tone,
    );
  return at(
    x,
    y,
    at(1.5, 2.5, ring(12, 0.7, 0, deep(colour, 1))) +
      ring(12, 0.7, 0, mix(colour, '#F58A2A', 0.35)) +
      ring(12, 0.6, 0.5, mix(colour, '#FFF6C0', 0.3)) +
      clay(oval(0, 0, r * 0.42), '#9A5A34', { depth: r * 0.1 }) +
      fill(oval(-r * 0.06, -r * 0.06, r * 0.22), '#C47E45', 0.8),
  );
}

/** A slice of citrus round x, y; half a slice hangs below its cut. */
export function citrus(
  x: number,
  y: number,
  r: number,
  colour = ORANGE,
  { ry = r, cells = 9, half = false } = {},
): string {
  const step = (half ? Math.PI : Math.PI * 2) / cells;
  const flesh = Array.from({ length: cells }, (_, i) => {
    const [a, b] = [step * (i + 0.08), step * (i + 0.92)];
    const on = (t: number, k: number, corner = false): Point => [Math.cos(t) * r * k, Math.sin(t) * ry * k, corner];
    return curve([
      on((a + b) / 2, 0.1, true),
      on(a, 0.68),
      on((a * 2 + b) / 3, 0.79),
      on((a + b * 2) / 3, 0.79),
      on(b, 0.68),
    ]);
  }).join('');
  const whole = half ? `M${num(-r)} 0H${num(r)}A${num(r)} ${num(ry)} 0 0 1 ${num(-r)} 0Z` : oval(0, 0, r, ry);
  const white = half
    ? `M${num(-r * 0.9)} 0H${num(r * 0.9)}A${num(r * 0.9)} ${num(ry * 0.9)} 0 0 1 ${num(-r * 0.9)} 0Z`
    : oval(0, 0, r * 0.89, ry * 0.89);
  return at(
    x,
    y,
    clay(whole, colour, { depth: r * 0.13, line: 0.3 }) +
      fill(white, '#FFF8DC') +
      fill(flesh, lin([mix(colour, '#FFF0A0', 0.35), mix(colour, '#FFC93C', 0.15)])),
  );
}

/** A fruit crate, w wide and h high. */
export function crate(w: number, h: number, colour = '#D9AC74', sign = ''): string {
  const count = Math.max(2, Math.round(h / 16));
  return (
    fill(box(-w / 2, -h, w, h, 3), '#7E5440') +
    Array.from({ length: count }, (_, i) => {
      const y = -h + (i * h) / count;
      return clay(box(-w / 2, y + 1, w, h / count - 3, 3), mix(colour, i % 2 ? '#FFE3B8' : '#C48B54', 0.2), {
        depth: 3,
        line: 0.35,
      });
    }).join('') +
    pair((s) => clay(box(s * (w / 2 - 5) - 4.5, -h - 2, 9, h + 2, 2), deep(colour, 0.4), { depth: 2.4, line: 0.35 })) +
    sign
  );
}

/** Checked cloth over a shape. */
export const gingham = (d: string, colour: string, width = 9, turn = 0) =>
  stripes(d, colour, width, turn, 0.55) + stripes(d, colour, width, turn + 90, 0.55);
