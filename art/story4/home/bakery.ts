/** What the bakery is built of. Things stand with the middle of their foot on x, y. */
import {
  at,
  blur,
  curve,
  deep,
  fill,
  line,
  num,
  oval,
  type Point,
  pale,
  scallop,
  star,
  stripes,
  tile,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form } from '../../room/form';

export const CRUST = '#DB9249';
export const CRUMB = '#FFE9BE';
export const JAM = '#D93F4E';
export const ICING = '#FF9C9C';

/** Woven squares of one colour on cream. */
export const gingham = (d: string, colour: string, cell = 18, opacity = 0.9) =>
  tile(
    d,
    cell,
    cell,
    fill(`M0 0H${cell / 2}V${cell}H0Z`, colour, 0.5) + fill(`M0 0H${cell}V${cell / 2}H0Z`, colour, 0.5),
    opacity,
  );

/** A loaf with three cuts. */
export function loaf(x: number, y: number, w: number, colour = CRUST): string {
  const h = w * 0.5;
  const d = curve([
    [-w * 0.46, 0, true],
    [-w * 0.52, -h * 0.45],
    [-w * 0.36, -h * 0.9],
    [0, -h],
    [w * 0.36, -h * 0.9],
    [w * 0.52, -h * 0.45],
    [w * 0.46, 0, true],
  ]);
  const cuts = [-0.24, 0, 0.24].map((k) =>
    line(`M${num(k * w - w * 0.05)} ${num(-h * 0.82)}l${num(w * 0.1)} ${num(h * 0.34)}`, CRUMB, w * 0.055),
  );
  return at(x, y, form(d, colour, w * 0.07, cuts.join('')));
}

export function baguette(x: number, y: number, long: number, turn = 0): string {
  const w = long * 0.2;
  const cuts = [0.2, 0.4, 0.6, 0.8].map((k) =>
    line(
      `M${num(-w * 0.22)} ${num(-long * k + w * 0.2)}L${num(w * 0.24)} ${num(-long * k - w * 0.2)}`,
      CRUMB,
      w * 0.22,
    ),
  );
  return at(
    x,
    y,
    form(
      `M${-w / 2} ${-w * 0.4}V${num(-long + w * 0.6)}Q0 ${num(-long - w * 0.5)} ${w / 2} ${num(-long + w * 0.6)}V${-w * 0.4}Q0 ${w * 0.5} ${-w / 2} ${-w * 0.4}Z`,
      CRUST,
      w * 0.16,
      cuts.join(''),
    ),
    1,
    turn,
  );
}

/** A croissant that opens downwards, around its middle. */
export function croissant(x: number, y: number, w: number, turn = 0, colour = '#E9A04F'): string {
  const p = (px: number, py: number, corner?: boolean): Point => [px * w, py * w, corner];
  const d = curve([
    p(-0.5, 0.24, true),
    p(-0.49, 0.04),
    p(-0.38, -0.12),
    p(-0.2, -0.23),
    p(0, -0.27),
    p(0.2, -0.23),
    p(0.38, -0.12),
    p(0.49, 0.04),
    p(0.5, 0.24, true),
    p(0.36, 0.14),
    p(0.18, 0.1),
    p(0, 0.11),
    p(-0.18, 0.1),
    p(-0.36, 0.14),
  ]);
  const rolls = [-0.36, -0.22, -0.08, 0.08, 0.22, 0.36].map((k) => {
    const [top, foot] = [-0.28 + k * k * 1.1, 0.12 + k * k * 0.3];
    const fold = `M${num(k * 1.12 * w)} ${num(top * w)}Q${num(k * 0.6 * w)} ${num(((top + foot) / 2) * w)} ${num(k * 0.86 * w)} ${num(foot * w)}`;
    return (
      line(fold, deep(colour, 1.1), w * 0.028, 0.85) + at(w * 0.035, 0, line(fold, pale(colour, 0.75), w * 0.022, 0.8))
    );
  });
  return at(x, y, form(d, colour, w * 0.07, rolls.join('')), 1, turn);
}

const knot = (r: number) => {
  const p = (...values: number[]) => values.map((value) => num(value * r)).join(' ');
  const half = (m: number) =>
    `C${p(m * 0.2, 0.2, -m * 0.08, 0, -m * 0.2, -0.34)}C${p(-m * 0.36, -0.98, -m, -0.9, -m * 0.95, -0.24)}C${p(-m * 0.9, 0.4, -m * 0.45, 0.82, 0, 0.82)}`;
  return `M${p(0.46, 0.62)}${half(1)}M${p(-0.46, 0.62)}${half(-1)}`;
};

/** A pretzel around x, y that reaches `r` to all sides. */
export const pretzel = (x: number, y: number, r: number, width = r * 0.28, salt = true) =>
  at(
    x,
    y,
    rod(knot(r), CRUST, width) +
      (salt
        ? [
            [-0.9, -0.3],
            [0.9, -0.34],
            [-0.6, -0.76],
            [0.62, -0.76],
            [0.5, 0.6],
            [-0.1, 0.78],
          ]
            .map(([px, py]) => fill(oval(px * r, py * r, width * 0.13, width * 0.1), '#FFFFFF'))
            .join('')
        : ''),
  );

/** A ring of dough, seen from above, with icing and sugar stars. */
export function donut(x: number, y: number, rx: number, icing = ICING, share = 0.36): string {
  const ry = rx * share;
  const wavy = Array.from({ length: 12 }, (_, i): [number, number] => {
    const a = (i / 12) * Math.PI * 2;
    const k = i % 2 ? 0.98 : 0.84;
    return [Math.cos(a) * rx * k, -ry * 0.16 + Math.sin(a) * ry * k + (Math.sin(a) > 0 ? ry * 0.16 : 0)];
  });
  const sugar = Array.from({ length: 9 }, (_, i) => {
    const a = (i / 9) * Math.PI * 2 + 0.3;
    const k = i % 2 ? 0.7 : 0.56;
    return fill(
      star(Math.cos(a) * rx * k, -ry * 0.1 + Math.sin(a) * ry * k, rx * 0.055),
      ['#FFFFFF', '#FFD35C', '#8FB4FF'][i % 3],
    );
  });
  const hole = oval(0, -ry * 0.16, rx * 0.25, ry * 0.24);
  return at(
    x,
    y,
    form(
      `M${-rx} 0A${rx} ${ry} 0 0 1 ${rx} 0V${ry * 0.5}A${rx} ${ry} 0 0 1 ${-rx} ${ry * 0.5}Z`,
      '#EDB266',
      rx * 0.09,
    ) +
      form(curve(wavy), icing, rx * 0.07, sugar.join('')) +
      fill(hole, deep(icing, 1)) +
      fill(oval(0, -ry * 0.06, rx * 0.2, ry * 0.14), '#C98243'),
  );
}

/** A striped awning: its upper edge is `w` wide at x, y. */
export function awning(x: number, y: number, w: number, h: number, colour: string, count = 8): string {
  const [half, out] = [w / 2, w / 2 + h * 0.16];
  const cloth = `M${-half} 0H${half}L${out} ${h}${scallop(out * 2, count, h * 0.24)}Z`;
  const bands = Array.from({ length: count }, (_, i) => {
    const [a, b] = [i / count, (i + 1) / count];
    return i % 2
      ? ''
      : fill(
          `M${num(-half + a * w)} 0H${num(-half + b * w)}L${num(-out + b * out * 2)} ${h * 1.5}H${num(-out + a * out * 2)}Z`,
          colour,
        );
  });
  return at(
    x,
    y,
    at(3, 9, blur(fill(cloth, '#7A3F5E'), 6, 0.3)) +
      form(cloth, '#FFF8EC', h * 0.1, bands.join('') + line(`M${-out} ${h}H${out}`, deep(colour, 0.6), 2, 0.35)),
  );
}

/** Narrow stripes for linen. */
export const ticking = (d: string, colour: string) => stripes(d, colour, 4, 0, 0.5);

export const thrown = (d: string) => at(4, 8, blur(fill(d, '#7A3F4E'), 5, 0.28));
