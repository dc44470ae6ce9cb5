/** The floors of the farm and the grove: tiles around their middle. What leaves on one side comes back on the other. */
import { at, clay, clip, curve, deep, fill, lin, line, mix, num, oval, type Point, poly, random } from '../../kit';
import { blade } from '../../room/gardenPlants';
import { TILE } from '../roomLayout';
import { wrapped } from './tile';

const [W, H] = [TILE.width, TILE.height];
const ground = `M${-W / 2 - 3} ${-H / 2 - 3}h${W + 6}v${H + 6}h${-W - 6}Z`;

/** Half ovals in rows, each over the feet of the row behind it: they lie flat like the waves on old plates. */
function waves(columns: number, rows: number, draw: (column: number, row: number, w: number) => string): string {
  const [w, h] = [W / columns, H / rows];
  let drawn = '';
  for (let row = -1; row <= rows + 1; row++)
    for (let column = -1; column <= columns; column++)
      drawn += at(
        -W / 2 + (column + (row % 2 ? 0.5 : 0)) * w + w / 2,
        -H / 2 + (row + 1) * h,
        draw((column + columns) % columns, (row + rows) % rows, w),
      );
  return drawn;
}

// ---- the farm ----

/** Slices of citrus, laid in stone between small cream cobbles. */
export const wheels = () => {
  const cobbles = Array.from({ length: 20 * 12 }, (_, i) => {
    const row = Math.floor(i / 20);
    return {
      x: -W / 2 + ((i % 20) + (row % 2) * 0.5) * 12,
      y: -H / 2 + (row + 0.5) * (H / 12),
      tone: (i * 7 + row * 3) % 3,
    };
  });
  const stones = (tone: number) =>
    cobbles
      .filter((each) => each.tone === tone)
      .map(({ x, y }) => oval(x, y, 5.4, 4.1))
      .join('');
  const wheel = (rind: string, flesh: string) => {
    const [rx, ry, count] = [55, 26, 10];
    const wedge = (i: number) => {
      const [a, b] = [((i + 0.06) / count) * Math.PI * 2, ((i + 0.94) / count) * Math.PI * 2];
      const on = (t: number, k: number, corner = false): Point => [Math.cos(t) * rx * k, Math.sin(t) * ry * k, corner];
      return curve([
        on((a + b) / 2, 0.16, true),
        on(a, 0.66),
        on((a * 2 + b) / 3, 0.76),
        on((a + b * 2) / 3, 0.76),
        on(b, 0.66),
      ]);
    };
    return (
      fill(oval(1, 2, rx + 1, ry + 1), '#B98468', 0.55) +
      clay(oval(0, 0, rx, ry), rind, { depth: 3, dark: 0.4 }) +
      fill(oval(0, 0, rx * 0.87, ry * 0.86), '#FFF3DE') +
      fill(Array.from({ length: count }, (_, i) => wedge(i)).join(''), lin([mix(flesh, '#FFFFFF', 0.3), flesh]))
    );
  };
  return (
    fill(ground, '#E3BC98') +
    clip(
      ground,
      ['#FFF1DE', '#FBE0C4', '#FFF7EA'].map((colour, tone) => fill(stones(tone), colour)).join('') +
        wrapped(-60, -29, 58, wheel('#F2A264', '#FBC793')) +
        wrapped(60, -29, 58, wheel('#F7C65A', '#FFE09A')) +
        wrapped(0, 29, 58, wheel('#F7C65A', '#FFE09A')) +
        wrapped(120, 29, 58, wheel('#F2A264', '#FBC793')),
    )
  );
};

/** Eight-sided tiles with a lemon one in every gap. */
export const octagons = () => {
  const [w, h] = [W / 3, H / 3];
  const tiles = Array.from({ length: 16 }, (_, i) => {
    const [column, row] = [i % 4, Math.floor(i / 4)];
    const [x, y] = [-W / 2 + column * w, -H / 2 + row * h];
    const [a, b, c, d] = [w / 2 - 1.4, h / 2 - 1, w * 0.24, h * 0.24];
    const shape = poly(
      [
        [x - c, y - b],
        [x + c, y - b],
        [x + a, y - d],
        [x + a, y + d],
        [x + c, y + b],
        [x - c, y + b],
        [x - a, y + d],
        [x - a, y - d],
      ],
      2,
    );
    const own = ['#FAD8BA', '#F5C29C', '#FFE9D2'][((column % 3) + (row % 3) * 2) % 3];
    const [gx, gy] = [x + w / 2, y + h / 2];
    return (
      clay(shape, own, { depth: 3, dark: 0.35 }) +
      fill(
        `M${num(gx - w * 0.21)} ${num(gy)}L${num(gx)} ${num(gy - h * 0.21)}L${num(gx + w * 0.21)} ${num(gy)}L${num(gx)} ${num(gy + h * 0.21)}Z`,
        (column + row) % 2 ? '#F9CB3C' : '#F08A3C',
      ) +
      fill(oval(gx - 3, gy - 1.5, 5, 1.6), '#FFF6D0', 0.8)
    );
  });
  return fill(ground, '#D9A070') + clip(ground, tiles.join(''));
};

/** Olive wood in squares, each turned against its neighbours. */
export const parquet = () => {
  const [w, h] = [W / 4, H / 4];
  const tones = ['#DDB07C', '#CE9C66', '#E8C292', '#D5A56F', '#C7935C'];
  const blocks = Array.from({ length: 16 }, (_, i) => {
    const [column, row] = [i % 4, Math.floor(i / 4)];
    const [x, y] = [-W / 2 + column * w, -H / 2 + row * h];
    const across = (column + row) % 2 === 0;
    const boards = Array.from({ length: across ? 3 : 4 }, (_, k) => {
      const own = tones[(column * 2 + row * 3 + k * 2) % 5];
      const [bx, by, bw, bh] = across ? [x, y + (k * h) / 3, w, h / 3] : [x + (k * w) / 4, y, w / 4, h];
      const vein = across
        ? `M${num(bx + 10)} ${num(by + bh * 0.6)}q14 2.4 30 0`
        : `M${num(bx + bw * 0.6)} ${num(by + 6)}q2 8 0 ${num(bh - 12)}`;
      return (
        fill(
          `M${num(bx + 0.7)} ${num(by + 0.6)}h${num(bw - 1.4)}v${num(bh - 1.2)}h${num(1.4 - bw)}Z`,
          lin([mix(own, '#FFF3D6', 0.35), own], [0, 0, 1, 1]),
        ) + line(vein, deep(own, 0.9), 1.3, 0.35)
      );
    });
    return boards.join('');
  });
  return fill(ground, '#9C6E48') + clip(ground, blocks.join(''));
};

/** Honeycomb; every ninth cell is a slice of orange. */
export const combs = () => {
  const [w, h] = [W / 4, H / 4];
  const cells = Array.from({ length: 5 * 6 }, (_, i) => {
    const [column, row] = [i % 5, Math.floor(i / 5)];
    const [x, y] = [-W / 2 + (column + (row % 2) * 0.5) * w, -H / 2 + row * h];
    const [a, b] = [w / 2 - 1.4, (h * 4) / 6 - 1];
    const shape = poly(
      [
        [x, y - b],
        [x + a, y - b / 2],
        [x + a, y + b / 2],
        [x, y + b],
        [x - a, y + b / 2],
        [x - a, y - b / 2],
      ],
      3,
    );
    const slice = column % 4 === 1 && row % 4 === 1;
    const own = slice ? '#F39A48' : ['#FFE9CF', '#F8CBA6', '#FFF3E0', '#FBDABA'][((column % 4) + (row % 4) * 3) % 4];
    const rays = [0, 1, 2, 3].map((k) => {
      const t = (k / 4) * Math.PI + 0.39;
      return `M${num(x - Math.cos(t) * a * 0.6)} ${num(y - Math.sin(t) * b * 0.6)}L${num(x + Math.cos(t) * a * 0.6)} ${num(y + Math.sin(t) * b * 0.6)}`;
    });
    return (
      clay(shape, own, { depth: 2.6, dark: 0.35 }) +
      (slice ? line(oval(x, y, a * 0.66, b * 0.66), '#FFF3D0', 2.4) + line(rays.join(''), '#FFF3D0', 2) : '')
    );
  });
  return fill(ground, '#D08E68') + clip(ground, cells.join(''));
};

// ---- the grove ----

/** Raked gravel, and the few leaves that are allowed to lie. */
export const raked = () => {
  const rows = 10;
  const wave = (y: number, dy: number) => `M${-W} ${num(y + dy)}${'q30 -10 60 0t60 0'.repeat(4)}`;
  const next = random(77);
  const grains = Array.from({ length: 120 }, () => oval((next() - 0.5) * W, (next() - 0.5) * H, 1.3, 0.9)).join('');
  const lines = Array.from({ length: rows + 2 }, (_, i) => -H / 2 + (i - 0.5) * (H / rows));
  const leaves = [
    [46, 20, 70],
    [-70, -30, 160],
    [-14, 44, 20],
  ].map(([x, y, turn]) =>
    at(x, y, fill(blade(1, 2, 13, turn, 0.3), '#B9AE88') + fill(blade(0, 0, 13, turn, 0.3), '#8FC062')),
  );
  return (
    fill(ground, '#F1ECD6') +
    clip(
      ground,
      fill(grains, '#CFC7A6', 0.8) +
        lines.map((y) => line(wave(y, 1.6), '#D3CDB0', 2.6) + line(wave(y, -0.6), '#FFFDF0', 1.6)).join('') +
        leaves.join(''),
    )
  );
};

/** Round stepping stones in deep moss. */
export const steppingStones = () => {
  const next = random(31);
  const moss = ['#6FA650', '#A6D070'].map((colour) =>
    fill(
      Array.from({ length: 170 }, () =>
        blade((next() - 0.5) * (W + 10), (next() - 0.5) * (H + 10), 9, (next() - 0.5) * 90, 0.34),
      ).join(''),
      colour,
    ),
  );
  const stones: [number, number, number, number, string][] = [
    [-86, -36, 40, 15, '#DCE2CE'],
    [-4, -38, 33, 13, '#C6D0BC'],
    [72, -34, 38, 15, '#E9EBDA'],
    [-118, 4, 30, 13, '#C6D0BC'],
    [-46, 2, 37, 16, '#EDEEDD'],
    [34, 4, 35, 15, '#D2DAC5'],
    [-84, 42, 42, 18, '#D2DAC5'],
    [6, 44, 42, 17, '#E4E8D6'],
    [88, 40, 34, 17, '#C6D0BC'],
  ];
  return (
    fill(ground, '#86B85C') +
    clip(
      ground,
      moss.join('') +
        stones
          .map(([x, y, rx, ry, colour], i) =>
            wrapped(
              x,
              y,
              rx + 4,
              fill(oval(2, 4, rx + 1, ry + 1), '#4F7E48', 0.65) +
                clay(
                  curve(
                    Array.from({ length: 8 }, (_, k): Point => {
                      const a = (k / 8) * Math.PI * 2;
                      const r = 1 + 0.06 * Math.sin(k * 2.3 + i);
                      return [Math.cos(a) * rx * r, Math.sin(a) * ry * r];
                    }),
                  ),
                  colour,
                  { depth: 4, dark: 0.45, line: 0.25 },
                ) +
                fill(oval(rx * 0.5, ry * 0.55, rx * 0.3, ry * 0.2), '#9CCB6C', 0.7),
            ),
          )
          .join(''),
    )
  );
};

/** Straw mats with ribbons of green silk along their sides. */
export const mats = () => {
  const [short, h] = [W / 3, H / 2];
  const mat = (x: number, y: number, w: number, along: boolean, tone: string) => {
    const threads = along
      ? Array.from({ length: 9 }, (_, i) => `M${num(x)} ${num(y + 5 + i * 6)}h${num(w)}`)
      : Array.from({ length: 13 }, (_, i) => `M${num(x + 4 + i * 6)} ${num(y)}v${num(h)}`);
    const ribbon = along
      ? [`M${num(x)} ${num(y + 2.6)}h${num(w)}`, `M${num(x)} ${num(y + h - 2.6)}h${num(w)}`]
      : [`M${num(x + 3.4)} ${num(y)}v${num(h)}`, `M${num(x + w - 3.4)} ${num(y)}v${num(h)}`];
    const width = along ? 4 : 5.5;
    const face = `M${num(x + 0.8)} ${num(y + 0.8)}h${num(w - 1.6)}v${num(h - 1.6)}h${num(1.6 - w)}Z`;
    return (
      fill(face, lin([mix(tone, '#FFFBE0', 0.5), tone], [0, 0, 1, 1])) +
      clip(
        face,
        line(threads.join(''), deep(tone, 0.9), 1.2, 0.4) +
          line(ribbon.join(''), '#5BA583', width) +
          line(ribbon.join(''), '#F2CF7A', 1.5, 0.9, 'stroke-dasharray="1 9"'),
      )
    );
  };
  const [left, top] = [-W / 2, -H / 2];
  return (
    fill(ground, '#A08A50') +
    clip(
      ground,
      mat(left, top, short * 2, true, '#E6DC9C') +
        mat(left + short * 2, top, short, false, '#DCD694') +
        mat(left, top + h, short, false, '#E2DA9A') +
        mat(left + short, top + h, short * 2, true, '#EADFA4'),
    )
  );
};

/** The dragon's scales, in pale stone with a few of jade and gold. */
export const scales = () =>
  fill(ground, '#9CC09C') +
  clip(
    ground,
    waves(4, 6, (column, row, w) => {
      const scale = `M${num(-w / 2 + 0.8)} 4C${num(-w / 2 + 0.8)} -34 ${num(w / 2 - 0.8)} -34 ${num(w / 2 - 0.8)} 4Z`;
      const colour =
        (column * 5 + row * 3) % 11 === 4
          ? '#6CBB94'
          : (column * 3 + row * 7) % 13 === 5
            ? '#F0CF7E'
            : ['#E4F1D2', '#CDE6C6', '#F8F5DC', '#D9ECC8'][(column + row * 2) % 4];
      return clay(scale, colour, {
        depth: 3,
        dark: 0.4,
        line: 0.35,
        inside: line(
          `M${num(-w * 0.3)} 4C${num(-w * 0.3)} -20 ${num(w * 0.3)} -20 ${num(w * 0.3)} 4`,
          deep(colour, 0.7),
          1.6,
          0.5,
        ),
      });
    }),
  );
