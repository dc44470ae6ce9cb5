/**
 * The loft in the second style, a salon in Paris: stone-rose panels, herringbone, arched windows and much tomato
 * velvet.
 */
import {
  arch,
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  pale,
  rect,
  scallop,
  type Theme,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { rose } from './salon';
import { city, doorMark, sheen } from './view';

/** Parquet whose planks meet like arrows, which all point into the room. */
export function floor({ floor }: Theme, width: number, height: number): string {
  const [columns, rows] = [6, 8];
  const [wide, tall] = [width / columns, height / rows];
  const tones = ['#FAD9AE', '#E0A676', '#F0C294', '#E8B383'];
  const plank = (column: number, row: number) => {
    const [x, y, drop] = [-width / 2 + column * wide, -height / 2 + row * tall, wide * 0.55];
    const [a, b] = column % 2 ? [-drop, 0] : [0, -drop];
    const colour = mix(floor, tones[(column * 3 + ((row + rows) % rows) * 5 + (row % 2)) % 4], 0.55);
    const d = `M${num(x)} ${num(y + a)}L${num(x + wide)} ${num(y + b)}v${num(tall)}L${num(x)} ${num(y + tall + a)}Z`;
    return fill(d, colour) + line(d, deep(colour, 1), 1.5, 0.4);
  };
  return Array.from({ length: columns }, (_, column) =>
    Array.from({ length: rows + 3 }, (__, row) => plank(column, row)).join(''),
  ).join('');
}

/** A moulded frame on the wall. */
const moulding = (x: number, y: number, w: number, h: number, colour: string) => {
  const [outer, inner] = [box(x, y, w, h, 5), box(x + 7, y + 7, w - 14, h - 14, 3)];
  return (
    fill(outer, pale(colour, 0.3), 0.75) +
    at(2, 2.5, line(outer, deep(colour, 1), 3, 0.4)) +
    line(outer, '#FFFDF8', 3.4, 0.95) +
    fill(inner, colour, 0.8) +
    line(inner, deep(colour, 1), 1.6, 0.45)
  );
};

const plinth = (left: number, foot: number, w: number, trim: string, metal: string) =>
  fill(rect(left, foot - 26, w, 27), lin([pale(trim, 0.6), trim, deep(trim, 0.6)])) +
  line(`M${left} ${foot - 25}h${w}`, '#FFFFFF', 2.4, 0.95) +
  line(`M${left} ${foot - 19}h${w}`, metal, 2, 0.9);

export function studioWall({ wall, trim, metal }: Theme, width: number, height: number): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  return (
    fill(rect(left, top - 1, w, height + 2), lin([deep(wall, 0.35), [wall, 1, 0.35], pale(wall, 0.2)])) +
    pair((side) => moulding(side * (width / 4) - 66, top + 26, 132, height - 70, wall)) +
    fill(
      rect(left, top, w, 88),
      lin([
        ['#7A3A4E', 0.3],
        ['#7A3A4E', 0],
      ]),
    ) +
    plinth(left, foot, w, trim, metal)
  );
}

/** Striped silk with a bunch of roses on a ribbon, for a tall moulded frame around x. */
function silk(x: number, top: number, tall: number, { wall, cloth, leaf: green }: Theme): string {
  const colour = mix(wall, cloth, 0.2);
  const stripes = [-42, -14, 14, 42].map((dx) => fill(rect(dx - 7, 0, 14, tall), '#FFF3EA', 0.5)).join('');
  const middle = tall * 0.44;
  const sprig = (side: number) =>
    [0, 1, 2].map((i) => leaf(side * 6, middle + i * 9, 30 - i * 3, side * (62 + i * 34), mix(green, wall, 0.55)));
  const blooms = (
    [
      [-15, 4, 13],
      [15, 2, 13],
      [0, 20, 12],
      [0, -8, 15],
    ] as const
  ).map(([dx, dy, r]) => rose(dx, middle + dy, r, mix(cloth, wall, dx ? 0.72 : 0.6)));
  return at(
    x,
    top,
    fill(rect(-56, 0, 112, tall), colour) +
      stripes +
      line(`M-16 0L0 ${num(middle - 20)}L16 0`, mix(cloth, wall, 0.66), 4) +
      pair((side) => sprig(side).join('')) +
      blooms.join(''),
  );
}

export function livingWall(theme: Theme, width: number, height: number): string {
  const { wall, cloth, trim, metal } = theme;
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const coral = mix(wall, cloth, 0.36);
  const bough = (x: number) =>
    at(
      x,
      top + 74,
      [-1, 1]
        .map((side) =>
          [0, 1, 2].map((i) => leaf(side * (8 + i * 13), i * 2, 19, side * (74 + i * 8), '#FFF8EF')).join(''),
        )
        .join('') + knob(0, 0, 5, metal),
    );
  return (
    fill(rect(left, top - 1, w, height + 2), lin([pale(wall, 0.4), wall])) +
    pair((side) => {
      const x = side * (width / 4);
      return moulding(x - 66, top + 54, 132, height - 208, wall) + silk(x, top + 64, height - 228, theme) + bough(x);
    }) +
    fill(rect(left, foot - 143, w, 143), lin([deep(coral, 0.2), coral])) +
    pair((side) => moulding(side * (width / 4) - 66, foot - 128, 132, 86, coral)) +
    line(`M${left} ${foot - 143}h${w}`, '#FFFDF8', 6) +
    line(`M${left} ${foot - 139}h${w}`, deep(wall, 1), 1.6, 0.5) +
    plinth(left, foot, w, trim, metal)
  );
}

/** Stucco under the ceiling, with a frieze of scallops. */
export function roof({ wall, trim, metal }: Theme, width: number, height: number): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const lace = `M${-left} ${foot - 30}${scallop(w, 7, 12)}V${foot - 46}H${-left}Z`;
  return (
    fill(rect(left, top - 1, w, height + 2), lin([mix(wall, '#E7A58E', 0.3), pale(wall, 0.55)])) +
    pair((side) => moulding(side * (width / 4) - 70, foot - 300, 140, 220, pale(wall, 0.4))) +
    at(0, 5, fill(lace, '#7A3A4E', 0.14)) +
    fill(lace, pale(trim, 0.5)) +
    line(`M${-left} ${foot - 30}${scallop(w, 7, 12)}`, deep(trim, 1), 2, 0.5) +
    fill(rect(left, foot - 64, w, 22), lin([pale(trim, 0.7), trim, deep(trim, 0.5)])) +
    line(`M${left} ${foot - 62}h${w}`, '#FFFFFF', 3) +
    line(`M${left} ${foot - 42}h${w}`, metal, 3)
  );
}

export function beam({ trim, wood, metal }: Theme, width: number, height: number): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const teeth = Array.from({ length: 14 }, (_, i) =>
    form(box(-width / 2 + (i + 0.18) * (width / 14), foot - 15, (width / 14) * 0.64, 12, 2), trim, 2.5),
  ).join('');
  return (
    fill(rect(left, top, w, 13), lin([pale(wood, 0.5), wood])) +
    fill(rect(left, top + 12, w, height - 12), lin([pale(trim, 0.7), trim, deep(trim, 0.9)])) +
    line(`M${left} ${top + 15}h${w}`, metal, 3) +
    teeth
  );
}

/** A carved scroll that carries the gallery. */
export const bracket = ({ trim, metal }: Theme) =>
  form(curve(points('-17,-20! 17,-20! 17,-12 8,-2 2,10 -2,21 -13,21 -17,12')), trim, 5) +
  line('M10 -13Q-2 -10 -6 4T-9 15', deep(trim, 1), 2.4, 0.6) +
  knob(4, -12, 4, metal);

/** Doors under a round arch, between velvet that touches the floor. */
export function frenchWindow({ trim, metal, cloth }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 34, -height + 14, width - 68, height - 18];
  const [outer, glass] = [arch(x - 9, y - 9, w + 18, h + 12), arch(x + 3, y + 3, w - 6, h - 6)];
  const spring = y + w / 2;
  const bars = `M0 ${y}V0M${x} ${num(spring + 62)}h${w}M${x} ${num(spring + 122)}h${w}`;
  const drape = (side: number) => {
    const [edge, inner] = [side * (width / 2 + 2), side * (width / 2 - 58)];
    const d = `M${edge} ${-height + 4}L${num(inner - side * 26)} ${-height + 4}Q${num(inner + side * 2)} ${num(-height * 0.7)} ${num(inner + side * 32)} ${num(-height * 0.42)}Q${num(inner + side * 8)} ${num(-height * 0.2)} ${num(inner + side * 14)} -1L${edge} -1Z`;
    const folds = [0.18, 0.38, 0.58, 0.78]
      .map((k) => {
        const fx = edge + (inner - edge) * k;
        return (
          line(
            `M${num(fx - side * k * 14)} ${-height + 6}Q${num(fx)} ${num(-height * 0.6)} ${num(fx + side * k * 22)} ${num(-height * 0.42)}T${num(fx + side * 3)} -3`,
            deep(cloth, 1),
            5,
            0.5,
          ) +
          line(
            `M${num(fx - side * k * 14 + 4)} ${-height + 6}Q${num(fx + 4)} ${num(-height * 0.6)} ${num(fx + side * k * 22 + 4)} ${num(-height * 0.42)}T${num(fx + side * 3 + 4)} -3`,
            '#FFFFFF',
            1.6,
            0.3,
          )
        );
      })
      .join('');
    return (
      form(d, cloth, 8, folds) +
      line(
        `M${edge} ${num(-height * 0.45)}Q${num((edge + inner) / 2)} ${num(-height * 0.38)} ${num(inner + side * 30)} ${num(-height * 0.42)}`,
        metal,
        6,
      ) +
      form(`M${num(edge - side * 12 - 5)} ${num(-height * 0.43)}h10l4 30h-18Z`, metal, 2.5)
    );
  };
  const valance = `M${width / 2 + 6} ${-height + 22}${scallop(width + 12, 5, 11)}V${-height - 2}H${width / 2 + 6}Z`;
  return (
    onWall(outer, 6, 8, 0.2) +
    form(outer, trim, 6) +
    clip(
      glass,
      city(x, y, w, h) +
        sheen(x, y, w, h) +
        doorMark +
        line(bars, deep(trim, 1), 9) +
        line(bars, trim, 6.5) +
        line(bars, '#FFFFFF', 1.8, 0.8),
    ) +
    line(glass, metal, 2.6) +
    pair((side) => knob(side * 9, -height * 0.36, 5, metal)) +
    pair(drape) +
    form(valance, cloth, 6, line(`M${width / 2 + 6} ${-height + 17}${scallop(width + 12, 5, 11)}`, metal, 4))
  );
}

/** A small arch with geraniums in a gilded balcony. */
export function window({ trim, metal, leaf: green, cloth }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 24, -height + 6, width - 48, height - 30];
  const [outer, glass] = [arch(x - 8, y - 8, w + 16, h + 12), arch(x + 2, y + 2, w - 4, h - 2)];
  const bars = `M0 ${y}v${h}M${x} ${num(y + w / 2)}h${w}M${x} ${num(y + w / 2 + 52)}h${w}`;
  const half = width / 2 - 4;
  const flowers = Array.from({ length: 9 }, (_, i) => {
    const fx = -half + 14 + (i * (half * 2 - 28)) / 8;
    const fy = -44 - (i % 2) * 10;
    return (
      leaf(fx, -22, 26, (i - 4) * 9, green) +
      [0, 1, 2, 3, 4]
        .map((p) =>
          fill(
            oval(fx + Math.cos(p * 1.26) * 5.6, fy + Math.sin(p * 1.26) * 5, 5.4),
            p % 2 ? cloth : mix(cloth, '#FFFFFF', 0.22),
          ),
        )
        .join('')
    );
  }).join('');
  const scrolls = Array.from(
    { length: 7 },
    (_, i) => `M${num(-half + 12 + i * ((half * 2 - 24) / 7))} -8q8 -16 14 0t8 0`,
  ).join('');
  return (
    onWall(outer, 6, 9, 0.22) +
    form(outer, trim, 6) +
    clip(
      glass,
      city(x, y - h * 0.1, w * 1.3, h * 1.1, { billboard: false }) +
        sheen(x, y, w, h) +
        line(bars, trim, 6.5) +
        line(bars, '#FFFFFF', 1.8, 0.8),
    ) +
    line(glass, metal, 2.4) +
    flowers +
    line(`M${-half} -26H${half}M${-half} -3H${half}`, metal, 5) +
    line(`M${-half} -26V-3M${half} -26V-3`, metal, 5) +
    line(scrolls, metal, 2.8)
  );
}

/** The upper window: a lunette over the sofa, around its middle. */
export function upperWindow({ trim, metal }: Theme): string {
  const [x, y, w, h] = [-132, -76, 264, 150];
  const [outer, glass] = [arch(x - 10, y - 10, w + 20, h + 18, 142), arch(x, y, w, h, 132)];
  const rays = `M0 ${y + h}V${y}M0 ${y + h}L${x + 34} ${y + 34}M0 ${y + h}L${-x - 34} ${y + 34}M-48 ${y + h}a48 48 0 0 1 96 0`;
  return (
    onWall(outer, 6, 9, 0.22) +
    form(outer, trim, 7) +
    clip(
      glass,
      fill(rect(x, y, w, h), lin(['#8AD4F5', '#DFF4F8'])) +
        glow(56, -16, 70, '#FFF6C8', 1) +
        fill(oval(56, -16, 17), '#FFF0A8') +
        at(-56, 10, fill('M-40 10a16 16 0 0 1 8 -26a26 26 0 0 1 46 -6a18 18 0 0 1 20 32Z', '#FFFFFF', 0.95), 0.9) +
        sheen(x, y, w, h) +
        line(rays, trim, 6.5) +
        line(rays, '#FFFFFF', 1.8, 0.8),
    ) +
    line(glass, metal, 2.6)
  );
}

/** A gilded clock with a bow, around its middle. */
export function clock({ metal, linen, cloth }: Theme): string {
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(0, 0, line('M0 -34v6', i % 3 ? deep(linen, 1) : cloth, i % 3 ? 2.6 : 5), 1, i * 30),
  ).join('');
  const rim = Array.from({ length: 16 }, (_, i) => at(0, 0, form(oval(0, -50, 9, 8), metal, 2.5), 1, i * 22.5)).join(
    '',
  );
  return (
    onWall(oval(0, 0, 56), 6, 9, 0.26) +
    rim +
    form(oval(0, 0, 49), metal, 5) +
    form(oval(0, 0, 40), linen, 4) +
    marks +
    line('M0 0L-3 -20', '#6B3350', 5) +
    line('M0 4L-15 -27', '#6B3350', 3.4) +
    knob(0, 0, 4.4, cloth) +
    pair((side) =>
      form(curve(points('2,-58 16,-74 34,-70 32,-54 16,-52').map(([px, py]) => [px * side, py])), cloth, 4),
    ) +
    knob(0, -59, 6, cloth)
  );
}

/** A chandelier of pearls, on a long chain; around its middle. */
export const lamp = ({ metal, glow: lamp, cloth }: Theme) =>
  line('M0 -190V-34', metal, 3.4, 1, 'stroke-dasharray="7 3"') +
  glow(0, -6, 104, lamp, 0.7, 70) +
  line('M-58 -8Q-50 22 0 22Q50 22 58 -8M-30 -6Q-24 18 0 20Q24 18 30 -6', metal, 5) +
  knob(0, -30, 8, metal) +
  line('M0 -30V22', metal, 5) +
  [-58, -30, 0, 30, 58]
    .map(
      (x) =>
        form(box(x - 8, -18, 16, 7, 3), metal, 2) +
        fill(box(x - 3.4, -34, 6.8, 17, 2), '#FFFBF2') +
        fill(curve(points('0,-49! 5,-40 0,-34 -5,-40').map(([px, py]) => [px + x, py])), '#FFD05E'),
    )
    .join('') +
  [-44, -22, 0, 22, 44]
    .map(
      (x) =>
        fill(oval(x, 27 - Math.abs(x) * 0.16, 4.4), '#FFFDF8') +
        fill(oval(x - 1.2, 25.6 - Math.abs(x) * 0.16, 1.3), '#FFFFFF'),
    )
    .join('') +
  knob(0, 38, 6, cloth);
