/** Floors and gable walls of the bakery and of the star map; their tiles join like those of the clouds. */
import {
  at,
  box,
  deep,
  fill,
  lin,
  line,
  mix,
  num,
  oval,
  pale,
  poly,
  random,
  rect,
  star,
  type Theme,
  tile,
} from '../../kit';
import { crescent } from '../../kit/plush';

/** Caramel parquet in baskets of four. */
export function basketTile({ floor }: Theme, width: number, height: number): string {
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

/** Walnut boards with brass stars let in. */
export function starTile({ floor, metal }: Theme, width: number, height: number): string {
  const next = random(41);
  const boards = Array.from({ length: 4 }, (_, row) => {
    const [y, h] = [(row / 4 - 0.5) * height, height / 4];
    const split = [0.2, 0.7, 0.45, 0.95][row] * width;
    return [0, 1]
      .map((k) => {
        const [from, long] = [split + k * width * 0.5, width * 0.5];
        const colour = mix(floor, ['#D9A682', '#A06A4C', '#C48B68', '#AE7556'][(row + k * 2) % 4], 0.5);
        const bend = next() * 6 - 3;
        return [0, -width]
          .map((shift) => {
            const x = from + shift - width / 2;
            return (
              fill(box(x + 1, y + 0.8, long - 2, h - 1.6, 3), lin([pale(colour, 0.2), colour])) +
              line(`M${num(x + 5)} ${num(y + 2.4)}h${num(long - 10)}`, '#FFFFFF', 1.6, 0.4) +
              line(`M${num(x + 24)} ${num(y + h * 0.62)}q50 ${num(bend)} 110 0`, deep(colour, 0.9), 1.8, 0.35)
            );
          })
          .join('');
      })
      .join('');
  });
  const inlay = (x: number, y: number, r: number) =>
    `<g transform="translate(${num(x)} ${num(y)}) scale(1 .5)">${fill(star(0, 0, r), metal, 0.95)}</g>`;
  return (
    fill(rect(-width / 2 - 2, -height / 2 - 1, width + 4, height + 2), deep(floor, 1)) +
    boards.join('') +
    inlay(-width * 0.32, -height * 0.12, 15) +
    inlay(width * 0.2, height * 0.36, 11)
  );
}

/** Cream paper with ears of wheat over a band of cherry gingham. */
export function wheatPanel({ wall, trim, pop2 }: Theme, width: number, height: number): string {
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

/** A star map: constellations in brass on evening blue. */
export function starPanel({ wall, trim, metal }: Theme, width: number, height: number): string {
  const [left, foot] = [-width / 2 - 1, height / 2];
  const places = [
    [-0.38, 70, 7],
    [-0.16, 116, 10],
    [0.1, 92, 6],
    [0.32, 140, 9],
    [0.2, 196, 6],
    [-0.3, 236, 8],
    [-0.06, 290, 6],
    [0.24, 316, 10],
    [0.4, 262, 5],
    [-0.4, 380, 7],
    [-0.1, 424, 10],
    [0.22, 404, 6],
  ].map(([x, up, r]) => [x * width, foot - up, r] as const);
  const way = (list: number[]) => `M${list.map((i) => `${num(places[i][0])} ${num(places[i][1])}`).join('L')}`;
  const ring = (y: number, r: number) => line(oval(0, y, r), metal, 1.8, 0.35, 'stroke-dasharray="3 9"');
  return (
    fill(
      rect(left, -height / 2, width + 2, height),
      lin([mix(wall, '#5560C8', 0.6), mix(wall, '#5560C8', 0.22), wall]),
    ) +
    ring(foot - 250, 118) +
    ring(foot - 250, 76) +
    [way([0, 1, 2, 3, 4]), way([5, 6, 7, 8]), way([9, 10, 11])].map((d) => line(d, '#FFFFFF', 2.2, 0.65)).join('') +
    places.map(([x, y, r]) => fill(star(x, y, r), r > 8 ? metal : '#FFFFFF')).join('') +
    fill(
      poly(
        [
          [left, foot - 24],
          [-left, foot - 24],
          [-left, foot],
          [left, foot],
        ],
        0,
      ),
      lin(['#FFFFFF', trim, deep(trim, 0.6)]),
    )
  );
}

/** The beam on top of the gallery's front, the lamplight under it and the skirting: the same for all. */
const underBeam = ({ wood, trim, glow: lamp }: Theme, width: number, height: number) => {
  const [left, top, foot] = [-width / 2 - 1, -height / 2, height / 2];
  return (
    fill(
      rect(left, top + 30, width + 2, 76),
      lin([
        [lamp, 0.85],
        [lamp, 0.25],
        [lamp, 0],
      ]),
    ) +
    fill(rect(left, foot - 22, width + 2, 22), lin(['#FFFFFF', trim, deep(trim, 0.6)])) +
    fill(rect(left, top, width + 2, 32), lin([pale(wood, 0.6), wood, deep(wood, 0.55)])) +
    line(`M${left} ${top + 2}h${width + 2}`, '#FFFFFF', 3, 0.75)
  );
};

/** Glazed tiles with a row of cherries. */
export function tiledFront(theme: Theme, width: number, height: number): string {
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

/** Panels with a brass edge; in each the moon is a little older. */
export function phaseFront(theme: Theme, width: number, height: number): string {
  const { wall, wall2, metal } = theme;
  const panels = [0, 1, 2, 3].map((i) => {
    const [w, x] = [width / 4, -width / 2 + (i * width) / 4];
    const [left, top, h] = [x + 7, -height / 2 + 42, height - 74];
    const [mx, my] = [x + w / 2, top + h / 2];
    const moon = [
      crescent(mx, my, 12),
      oval(mx, my, 12),
      `M${mx} ${my - 12}A12 12 0 0 0 ${mx} ${my + 12}Z`,
      star(mx, my, 9),
    ][i];
    return (
      fill(box(left, top, w - 14, h, 12), lin([mix(wall, wall2, 0.35), mix(wall, '#8E93E8', 0.22)])) +
      line(box(left, top, w - 14, h, 12), metal, 2.4, 0.9) +
      line(box(left + 5, top + 5, w - 24, h - 10, 9), '#FFFFFF', 1.4, 0.6) +
      fill(moon, i === 3 ? '#FFFFFF' : '#FFE68E')
    );
  });
  return (
    fill(rect(-width / 2 - 1, -height / 2, width + 2, height), lin([wall2, mix(wall2, '#8E93E8', 0.2)])) +
    panels.join('') +
    underBeam(theme, width, height)
  );
}
