/**
 * What the merge items are made of. An item is drawn in 100 x 100 units around 0,0 and fills about 88 of them; what
 * stands has its foot at y = 42. Light falls from the upper left, as everywhere.
 */
import {
  at,
  bounds,
  box,
  type Clay,
  type Colour,
  clay,
  clip,
  type EmojiLook,
  emoji,
  fill,
  lin,
  line,
  oval,
  poly,
  ramp,
  star,
  WHITE,
} from '../kit';

export type Drawing = () => string;

/** The set's own colours: full and warm, so that things stand out on the pale cells. */
export const P = {
  red: '#F0475E',
  coral: '#FF7597',
  pink: '#FF9DBD',
  rose: '#FFC4D3',
  orange: '#FF8F3D',
  yellow: '#FFC632',
  lemon: '#FFE070',
  green: '#4FBF69',
  leaf: '#7BCB4E',
  mint: '#36C4B4',
  sky: '#4FB9F5',
  blue: '#4A7DE6',
  violet: '#9A6BE0',
  lilac: '#C3A8F3',
  cream: '#FFF0DC',
  white: '#FFFAF5',
  gold: '#FFBE2E',
  brass: '#E59E3A',
  copper: '#E8835A',
  steel: '#A99DC6',
  silver: '#D3CAE8',
  dark: '#55406E',
  wood: '#DB9250',
  oak: '#F0B873',
  walnut: '#9C5A3C',
  earth: '#7C4A3A',
  clay: '#E07B4F',
  glass: '#BFEAF6',
};

// ---- volumes ----

/** A soft volume of any outline, as deep as suits its size. */
export function body(d: string, colour: Colour, look: Clay = {}): string {
  const [, , w, h] = bounds(d);
  return clay(d, colour, { depth: Math.max(1.4, Math.min(6, Math.min(w, h) * 0.11)), ...look });
}

/** A rounded block with the middle of its foot on x, y. */
export const slab = (x: number, y: number, w: number, h: number, colour: Colour, r = 3, look?: Clay) =>
  body(box(x - w / 2, y - h, w, h, r), colour, look);

export const ball = (x: number, y: number, r: number, colour: Colour, ry = r, look?: Clay) =>
  body(oval(x, y, r, ry), colour, look);

export const form = (points: readonly (readonly [number, number, number?])[], colour: Colour, r = 3, look?: Clay) =>
  body(poly(points, r), colour, look);

/** A tub, bowl or hood: a block that is as wide as told above and below. */
export const tub = (
  x: number,
  top: number,
  foot: number,
  above: number,
  below: number,
  colour: Colour,
  r = 3,
  look?: Clay,
) =>
  form(
    [
      [x - above / 2, top],
      [x + above / 2, top],
      [x + below / 2, foot],
      [x - below / 2, foot],
    ],
    colour,
    r,
    look,
  );

/** A round bar or wire along a path. */
export function rod(d: string, colour: Colour, width = 6): string {
  const tone = ramp(colour);
  return (
    line(d, tone.deep, width) +
    at(-width * 0.06, -width * 0.08, line(d, tone.base, width * 0.78)) +
    at(-width * 0.14, -width * 0.18, line(d, tone.hi, width * 0.24, 0.85))
  );
}

/** A glass vessel with what is in it. */
export const glass = (d: string, inside = '', tint = P.glass) =>
  fill(d, lin([WHITE, tint]), 0.8) + clip(d, inside + line(d, ramp(tint).deep, 5, 0.55) + line(d, WHITE, 2.2, 0.9));

/** The long light on glass and lacquer. */
export const streak = (x: number, y: number, length: number, width = 3.4, opacity = 0.75) =>
  line(`M${x} ${y}v${length}`, WHITE, width, opacity);

// ---- parts that return in many things ----

export const wheel = (x: number, y: number, r: number, tyre = P.dark, hub = P.cream) =>
  ball(x, y, r, tyre) + ball(x, y, r * 0.55, hub) + fill(oval(x, y, r * 0.17), ramp(tyre).deep);

export const sparkle = (x: number, y: number, r: number, colour = '#FFD34D') =>
  fill(star(x, y, r, 4, 0.3, 0.15), lin(['#FFF3B0', colour]));

/** A round knob, too small for shading. */
export const stud = (x: number, y: number, r: number, colour: Colour = P.gold) =>
  fill(oval(x, y, r), ramp(colour).deep) +
  fill(oval(x - r * 0.1, y - r * 0.14, r * 0.82), ramp(colour).base) +
  fill(oval(x - r * 0.3, y - r * 0.36, r * 0.28), WHITE, 0.9);

/** A stock object, as large as the others unless told otherwise. */
export const thing =
  (name: string, { size = 104, x = 0, y = 0, turn = 0, ...look }: EmojiLook & Partial<Record<Place, number>> = {}) =>
  () =>
    at(x, y, emoji(name, size, look), 1, turn);
type Place = 'size' | 'x' | 'y' | 'turn';
