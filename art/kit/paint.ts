/** Light, colour and cloth on shapes. A paint is a colour or the result of `lin`, `rad` and their sisters. */
import { deep, pale, ramp } from './colour';
import type { Box } from './picture';
import { bounds, num, type Point, type Taper, taper } from './shapes';
import { define } from './svg';

/** A colour, or a colour with its opacity and its place from 0 to 1. */
export type Stop = string | readonly [colour: string, opacity?: number, offset?: number];

const stopList = (stops: readonly Stop[]) =>
  stops
    .map((stop, i) => {
      const [colour, opacity = 1, offset = i / (stops.length - 1)] = typeof stop === 'string' ? [stop] : stop;
      return `<stop offset="${num(offset)}" stop-color="${colour}" stop-opacity="${num(opacity)}"/>`;
    })
    .join('');
const paint = (markup: string) => `url(#${define(markup)})`;

// ---- paints ----

/** A gradient over the painted shape's own box; `way` goes from x, y to x, y in shares. */
export const lin = (
  stops: readonly Stop[],
  [x1, y1, x2, y2]: readonly [number, number, number, number] = [0, 0, 0, 1],
) => paint(`<linearGradient id="@" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopList(stops)}</linearGradient>`);

/** A gradient between two places of the drawing. `repeat` mirrors it again and again. */
export const linAt = (stops: readonly Stop[], x1: number, y1: number, x2: number, y2: number, repeat = false) =>
  paint(
    `<linearGradient id="@" gradientUnits="userSpaceOnUse" x1="${num(x1)}" y1="${num(y1)}" x2="${num(x2)}" y2="${num(y2)}"${repeat ? ' spreadMethod="reflect"' : ''}>${stopList(stops)}</linearGradient>`,
  );

/** A round gradient over the painted shape's own box, in shares. */
export const rad = (stops: readonly Stop[], x = 0.5, y = 0.5, r = 0.5) =>
  paint(`<radialGradient id="@" cx="${x}" cy="${y}" r="${r}">${stopList(stops)}</radialGradient>`);

/** A round gradient at a place of the drawing; fx, fy is where its light sits. */
export const radAt = (stops: readonly Stop[], x: number, y: number, r: number, fx = x, fy = y) =>
  paint(
    `<radialGradient id="@" gradientUnits="userSpaceOnUse" cx="${num(x)}" cy="${num(y)}" r="${num(r)}" fx="${num(fx)}" fy="${num(fy)}">${stopList(stops)}</radialGradient>`,
  );

// ---- marks ----

const seen = (opacity: number) => (opacity < 1 ? ` opacity="${num(opacity)}"` : '');

export const fill = (d: string, colour: string, opacity = 1, more = '') =>
  `<path d="${d}" fill="${colour}"${seen(opacity)}${more && ` ${more}`}/>`;

/** An even stroke with round ends. */
export const line = (d: string, colour: string, width = 3, opacity = 1, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${num(width)}" stroke-linecap="round" stroke-linejoin="round"${seen(opacity)}${more && ` ${more}`}/>`;

/** A stroke that swells and thins, through points. */
export const brush = (points: readonly Point[], width: number, colour: string, opacity = 1, shape?: Taper) =>
  fill(taper(points, width, shape), colour, opacity);

/** A light that fades outwards. */
export const glow = (x: number, y: number, r: number, colour: string, opacity = 0.6, ry = r) =>
  `<ellipse cx="${num(x)}" cy="${num(y)}" rx="${num(r)}" ry="${num(ry)}" fill="${rad([
    [colour, opacity],
    [colour, opacity * 0.5, 0.45],
    [colour, 0],
  ])}"/>`;

// ---- groups ----

/** Moves, scales and turns (degrees clockwise) a drawing. */
export const at = (x: number, y: number, markup: string, scale = 1, turn = 0) =>
  `<g transform="translate(${num(x)} ${num(y)})${turn ? ` rotate(${num(turn)})` : ''}${scale !== 1 ? ` scale(${+scale.toFixed(4)})` : ''}">${markup}</g>`;
export const mirror = (markup: string) => `<g transform="scale(-1 1)">${markup}</g>`;
export const fade = (opacity: number, markup: string) => `<g opacity="${num(opacity)}">${markup}</g>`;
/** The same for the left (-1) and the right (1) side. */
export const pair = (draw: (side: -1 | 1) => string) => draw(-1) + draw(1);

export const clip = (d: string, markup: string) =>
  markup && `<g clip-path="url(#${define(`<clipPath id="@"><path d="${d}"/></clipPath>`)})">${markup}</g>`;

/** The box of all paths in some markup; none where a transform makes that uncertain. */
function area(markup: string): Box | undefined {
  if (/transform=|<(?!\/?(?:path|g)\b)/.test(markup)) return undefined;
  const boxes = [...markup.matchAll(/ d="([^"]+)"/g)].map(([, d]) => bounds(d));
  if (boxes.length === 0) return undefined;
  const stroke = Math.max(0, ...[...markup.matchAll(/stroke-width="([\d.]+)"/g)].map(([, width]) => +width / 2));
  const left = Math.min(...boxes.map((b) => b[0])) - stroke;
  const top = Math.min(...boxes.map((b) => b[1])) - stroke;
  const right = Math.max(...boxes.map((b) => b[0] + b[2])) + stroke;
  const bottom = Math.max(...boxes.map((b) => b[1] + b[3])) + stroke;
  return [left, top, right - left, bottom - top];
}

/** Blurs a drawing. `size` is the blur's radius; `box` is needed only for thin drawings that hold transforms. */
export function blur(markup: string, size = 8, opacity = 1, box = area(markup)): string {
  const room = size * 3;
  const region = box
    ? `filterUnits="userSpaceOnUse" x="${num(box[0] - room)}" y="${num(box[1] - room)}" width="${num(box[2] + room * 2)}" height="${num(box[3] + room * 2)}"`
    : 'x="-60%" y="-60%" width="220%" height="220%"';
  const filter = define(
    `<filter id="@" ${region} color-interpolation-filters="sRGB"><feGaussianBlur stdDeviation="${num(size)}"/></filter>`,
  );
  return `<g filter="url(#${filter})"${seen(opacity)}>${markup}</g>`;
}

/** A blurred patch of colour: shade in cloth, a stain, a blush. */
export const soft = (d: string, colour: string, opacity: number, size: number) => blur(fill(d, colour), size, opacity);

/** The shadow that a shape throws down. Its colour is a dark relative of what it falls on, never black. */
export const shadow = (d: string, dy = 6, size = 6, opacity = 0.25, colour = '#6B2F55') =>
  at(0, dy, soft(d, colour, opacity, size));

/** A shadow inside a shape: all that lies outside the shifted outline, blurred. The caller clips it to the shape. */
export function inner(d: string, dx: number, dy: number, size: number, colour: string, opacity: number): string {
  const [x, y, w, h] = bounds(d);
  const room = size * 3 + Math.abs(dx) + Math.abs(dy) + 4;
  const around: Box = [x - room, y - room, w + room * 2, h + room * 2];
  const [left, top, right, bottom] = [around[0], around[1], x + w + room, y + h + room].map(num);
  const frame = `M${left} ${top}L${right} ${top}L${right} ${bottom}L${left} ${bottom}Z`;
  return at(dx, dy, blur(fill(frame + d, colour, 1, 'fill-rule="evenodd"'), size, opacity, around));
}

// ---- cloth and weave, to lie inside a shape ----

/** Fills a shape with repeated cells; the cell draws in 0,0 to w,h. */
export const tile = (d: string, w: number, h: number, cell: string, opacity = 1, turn = 0) =>
  fill(
    d,
    paint(
      `<pattern id="@" width="${num(w)}" height="${num(h)}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${cell}</pattern>`,
    ),
    opacity,
  );

export const dots = (d: string, colour: string, gap = 26, r = 4, opacity = 0.8) =>
  tile(
    d,
    gap,
    gap,
    [0.25, 0.75].map((k) => `<circle cx="${gap * k}" cy="${gap * k}" r="${r}" fill="${colour}"/>`).join(''),
    opacity,
  );

/** Stripes of `width`, as wide apart, turned by degrees. */
export const stripes = (d: string, colour: string, width = 10, turn = 0, opacity = 1) =>
  tile(d, width * 2, width * 2, fill(`M0 0H${width}V${width * 2}H0Z`, colour), opacity, turn);

/** Woven cane. */
export const cane = (d: string, colour: string) =>
  tile(
    d,
    14,
    14,
    line('M0 0L14 14M14 0L0 14', deep(colour, 0.9), 2.2) + line('M0 7H14M7 0V14', pale(colour), 1.6),
    0.75,
  );
export const knit = (d: string, colour: string) => tile(d, 12, 12, line('M1 2L6 8L11 2', deep(colour, 0.8), 2), 0.35);

/** Hanging folds: light and dark repeat every `step` from x on. */
export const folds = (d: string, colour: string, x: number, step: number) =>
  fill(
    d,
    linAt(
      [
        [pale(colour, 0.6), 0.75, 0],
        [colour, 0, 0.4],
        [deep(colour, 0.9), 0.6, 1],
      ],
      x,
      0,
      x + step,
      0,
      true,
    ),
  );

/** A few long lines of wood. */
export const grain = (x: number, y: number, w: number, h: number, colour: string, count = 4) =>
  Array.from({ length: count }, (_, i) => {
    const from = x + (w * ((i * 37) % 30)) / 100;
    const wave = `q${num(w * 0.2)} ${i % 2 ? 4 : -4} ${num(w * 0.45)} 0`;
    return line(`M${num(from)} ${num(y + (h * (i + 0.5)) / count)}${wave}`, deep(colour, 0.7), 2, 0.3);
  }).join('');

/** One crease in cloth, in the cloth's own shade. */
export const crease = (points: readonly Point[], colour: string, width = 4, opacity = 0.45) =>
  brush(points, width, ramp(colour).deep, opacity, { w0: 0.1, peak: 0.35 });

/** A drawing multiplied with a colour, as the game tints its pictures. */
export function tinted(markup: string, colour: string): string {
  const [r, g, b] = [1, 3, 5].map((from) => Number.parseInt(colour.slice(from, from + 2), 16) / 255);
  const filter = define(
    `<filter id="@" color-interpolation-filters="sRGB"><feColorMatrix values="${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0"/></filter>`,
  );
  return markup && `<g filter="url(#${filter})">${markup}</g>`;
}
