/** The bakery's floor, walls and window, and a shelf of bread that leads up to the gallery. */
import {
  at,
  blur,
  box,
  clip,
  deep,
  fill,
  glow,
  heart,
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pale,
  poly,
  rect,
  soft,
  type Theme,
  tile,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form } from '../../room/form';
import { EXTENT } from '../roomLayout';
import { baguette, CRUST, croissant, donut, gingham, ICING, JAM, loaf, pretzel } from './bakery';
import { RAILS, RISE } from './motifs';
import { underBeam } from './shell';
import { evening } from './view';

/** Caramel parquet in baskets of four. */
export function floor({ floor }: Theme, width: number, height: number): string {
  const [columns, rows] = [6, 3];
  const [w, h] = [width / columns, height / rows];
  const tones = ['#F2BE83', '#D08F56', '#E9AE70', '#C98750'];
  const cells = Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const [x, y] = [column * w - width / 2, row * h - height / 2];
    return [0, 1, 2, 3]
      .map((k) => {
        const colour = mix(floor, tones[(k + column * 3 + row) % 4], 0.5);
        const d =
          (column + row) % 2
            ? box(x + 1, y + (k * h) / 4 + 0.7, w - 2, h / 4 - 1.4, 2)
            : box(x + (k * w) / 4 + 0.8, y + 1, w / 4 - 1.6, h - 2, 2);
        return fill(d, lin([pale(colour, 0.3), colour])) + line(d, deep(colour, 0.9), 1.2, 0.35);
      })
      .join('');
  });
  return fill(rect(-width / 2 - 2, -height / 2 - 1, width + 4, height + 2), deep(floor, 0.9)) + cells.join('');
}

/** Cream paper with ears of wheat over a band of cherry gingham. */
export function gable({ wall, trim, pop2 }: Theme, width: number, height: number): string {
  const [left, foot, band] = [-width / 2 - 1, height / 2, 86];
  const cell = width / 12;
  const ear = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      line('M0 26V-14', '#E3A95C', 2.6) +
        [0, 1, 2, 3]
          .map((i) => fill(oval(-5, 4 - i * 8, 3.4, 5.6), '#EDBB70') + fill(oval(5, 4 - i * 8, 3.4, 5.6), '#F5CE8C'))
          .join('') +
        fill(oval(0, -27, 3.6, 6.4), '#F5CE8C'),
      1,
      turn,
    );
  const ears = Array.from({ length: 6 }, (_, i) => {
    const y = foot - band - 62 - i * 96;
    return ear(-width * (i % 2 ? 0.02 : 0.3), y, -14) + ear(width * (i % 2 ? 0.46 : 0.2), y - 30, 14);
  });
  return (
    fill(
      rect(left, -height / 2, width + 2, height),
      lin([mix(wall, '#B08CC8', 0.42), mix(wall, '#E8B8A8', 0.14), wall]),
    ) +
    ears.join('') +
    fill(rect(left, foot - band, width + 2, band), '#FFF6E6') +
    tile(
      rect(left, foot - band, width + 2, band),
      cell,
      cell,
      fill(rect(0, 0, cell / 2, cell), pop2, 0.5) + fill(rect(0, 0, cell, cell / 2), pop2, 0.5),
      0.85,
    ) +
    fill(rect(left, foot - band - 8, width + 2, 13), lin(['#FFFFFF', trim, deep(trim, 0.6)])) +
    fill(rect(left, foot - 22, width + 2, 22), lin(['#FFFFFF', trim, deep(trim, 0.6)]))
  );
}

/** Glazed tiles with a row of cherries. */
export function front(theme: Theme, width: number, height: number): string {
  const { wall2, pop2, leaf } = theme;
  const [columns, h] = [7, 21];
  const w = width / columns;
  const rows = Math.ceil((height - 40) / h);
  const tiles = Array.from({ length: rows * (columns + 1) }, (_, i) => {
    const row = Math.floor(i / (columns + 1));
    const x = -width / 2 + ((i % (columns + 1)) - (row % 2) / 2) * w;
    const y = -height / 2 + 30 + row * h;
    const colour = mix(wall2, '#F6D3B4', ((i * 5) % 4) * 0.09);
    return (
      fill(box(x + 1, y + 1, w - 2, h - 2, 4), lin(['#FFFFFF', colour, mix(colour, '#E8B79C', 0.35)])) +
      line(`M${num(x + 6)} ${num(y + 5)}h${num(w * 0.4)}`, '#FFFFFF', 2, 0.9)
    );
  });
  const cherries = Array.from({ length: 4 }, (_, i) => {
    const [x, y] = [(i - 1.5) * (width / 4), height / 2 - 50];
    return (
      line(`M${x - 6} ${y}Q${x - 2} ${y - 14} ${x + 6} ${y - 16}Q${x + 8} ${y - 6} ${x + 7} ${y + 1}`, leaf, 2.2) +
      fill(oval(x - 7, y + 3, 5.6), pop2) +
      fill(oval(x + 7, y + 4, 5.6), pop2) +
      fill(oval(x - 9, y + 1, 1.6), '#FFFFFF', 0.9) +
      fill(oval(x + 5, y + 2, 1.6), '#FFFFFF', 0.9)
    );
  });
  return (
    fill(rect(-width / 2 - 1, -height / 2, width + 2, height), '#EFCFB4') +
    tiles.join('') +
    fill(rect(-width / 2 - 1, height / 2 - 70, width + 2, 36), '#FFF8EC') +
    line(`M${-width / 2 - 1} ${height / 2 - 70}h${width + 2}m0 36h${-width - 2}`, pop2, 3) +
    cherries.join('') +
    underBeam(theme, width, height)
  );
}

/** Three arched panes like those of an old bakery, over a sill with bread that cools. The frame follows the wall. */
export function window({ trim, wood }: Theme): string {
  const arch = ([x, r, y]: number[], grow: number) => {
    const k = r + grow;
    return `M${x - k} ${118 + grow}V${y}A${k} ${k} 0 0 1 ${x + k} ${y}V${118 + grow}Z`;
  };
  const places = [
    [-94, 40, -44],
    [94, 40, -44],
    [0, 50, -72],
  ];
  const arches = (grow: number) => places.map((place) => arch(place, grow)).join('');
  const panes = arches(0);
  return (
    onWall(arches(15), 8, 12) +
    places.map((place) => form(arch(place, 17), wood, 8)).join('') +
    fill(`M-130 20H130V132H-130Z`, wood) +
    fill(panes, deep(trim, 1)) +
    evening(panes) +
    clip(
      panes,
      blur(line(panes, '#4A3A7E', 12), 5, 0.45) +
        line('M-140 44H140M-94 44V130M94 44V130M0 44V130', deep(trim, 0.9), 9) +
        line('M-140 44H140M-94 44V130M94 44V130M0 44V130', trim, 6.5),
    ) +
    line(panes, trim, 5) +
    onWall(box(-152, 140, 304, 14, 7), 5, 10) +
    loaf(-112, 130, 44) +
    form(box(-156, 130, 312, 20, 9), trim, 5)
  );
}

/** Pretzels under a rolling pin of a handrail. Its foot is at 0. */
export function rail({ wood, wood2, pop2 }: Theme): string {
  return RAILS.map(([from, to]) => {
    const count = Math.round((to - from) / 78);
    const w = (to - from) / count;
    const posts = Array.from({ length: count + 1 }, (_, i) => form(box(from + i * w - 5, -56, 10, 54, 4), wood2, 3));
    const signs = Array.from({ length: count }, (_, i) => pretzel(num(from + (i + 0.5) * w), -30, 24, 7.5, false));
    return (
      signs.join('') +
      posts.join('') +
      form(box(from, -65, to - from, 16, 8), wood, 5) +
      form(box(from, -6, to - from, 8, 3), wood, 2) +
      [from + 6, ...(to < EXTENT.x ? [to - 6] : [])]
        .map(
          (x) =>
            form(box(x - 9, -64, 18, 66, 5), wood, 4) +
            form(oval(x, -72, 14, 12), '#FFF3DE', 4) +
            knob(x, -84, 6, pop2),
        )
        .join('')
    );
  }).join('');
}

/**
 * A baker's shelf that is also the way up: each column of bread is one step higher. It rises away from the bed, or its
 * handrail would end in the hair of who stands there. Its foot is at 0.
 */
export function stairs({ wood, wood2, pop2, linen, metal }: Theme): string {
  const [count, w, right] = [5, 32, 86];
  const up = RISE / count;
  const goods = [
    (x: number, y: number) => loaf(x, y, 27),
    (x: number, y: number) => [-7, 0, 7].map((dx, i) => baguette(x + dx, y, 33 - i * 3, dx * 1.2)).join(''),
    (x: number, y: number) => croissant(x, y - 9, 29),
    (x: number, y: number) => donut(x, y - 9, 13, ICING, 0.5) + donut(x, y - 18, 13, '#FFE3A0', 0.5),
    (x: number, y: number) =>
      form(box(x - 9, y - 24, 18, 24, 5), JAM, 3) +
      form(box(x - 10, y - 29, 20, 8, 3), linen, 2) +
      fill(heart(x, y - 11, 5), linen),
  ];
  const columns = Array.from({ length: count }, (_, i) => {
    const [x, top] = [right - (i + 1) * w, -(i + 1) * up];
    const cells = Array.from({ length: i + 1 }, (_, k) => {
      const y = -k * up - 7;
      const middle = x + w / 2;
      const kind = (i * 2 + k * 3) % 7;
      const hole = box(x + 3, y - up + 13, w - 6, up - 14, 4);
      if (kind > 4) {
        return (
          form(hole, kind === 5 ? pop2 : linen, 4, kind === 5 ? '' : gingham(hole, pop2, 11)) +
          knob(middle, y - up / 2 + 7, 3.6, metal)
        );
      }
      return (
        fill(hole, lin(['#8A4A34', '#B56F45'])) +
        clip(hole, glow(middle, y - up + 16, 26, '#FFD88A', 0.75) + goods[kind](middle, y))
      );
    });
    const tread = poly([
      [x - 3, top + 1, 2],
      [x + w + 1, top + 1, 2],
      [x + w + 1, top - 13, 2],
      [x + 1, top - 13, 2],
    ]);
    return (
      form(box(x, top, w + 1, -top, 3), wood, 4) +
      cells.join('') +
      form(tread, pale(wood2, 0.3), 2, fill(`M${x} ${top - 11}h${w}v5h${-w}Z`, pop2, 0.75)) +
      form(box(x - 4, top, w + 6, 8, 3), pale(wood, 0.25), 2)
    );
  });
  const rail = Array.from({ length: count }, (_, i) => {
    const [x, top] = [right - (i + 0.5) * w, -(i + 1) * up - 6];
    return rod(`M${x} ${top}v-46`, wood2, 5);
  });
  const [x1, y1, x2, y2] = [right - 4, -up - 46, right - (count - 0.3) * w, -RISE - 56];
  return (
    soft(box(right - count * w - 10, -12, count * w + 16, 22, 8), '#5B3A6E', 0.42, 8) +
    columns.join('') +
    rail.join('') +
    rod(`M${x1 + 8} ${num(y1 + 14)}L${x2 - 4} ${num(y2 - 7)}`, pop2, 6) +
    rod(`M${x1} ${num(y1)}L${x2} ${num(y2)}`, CRUST, 15)
  );
}
