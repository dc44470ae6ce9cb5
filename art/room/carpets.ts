import {
  at,
  bloom,
  blur,
  clip,
  deep,
  dust,
  fill,
  leaf,
  line,
  mix,
  num,
  oval,
  patch,
  poly,
  stain,
  type Theme,
  tile,
} from '../kit';
import { form, pick, type Style, type XY } from './form';

/** An oval with a scalloped edge. The scallops are even along the edge, so that foreshortening makes no spikes. */
function scalloped(rx: number, ry: number, count: number, drop: number): string {
  const steps = 1440;
  const at = (step: number): XY => {
    const angle = (step / steps) * Math.PI * 2;
    return [Math.cos(angle) * (rx - drop), Math.sin(angle) * (ry - drop * 0.7)];
  };
  const along = [0];
  for (let i = 1; i <= steps; i++) {
    const [a, b] = [at(i - 1), at(i)];
    along.push(along[i - 1] + Math.hypot(a[0] - b[0], a[1] - b[1]));
  }
  const points = Array.from({ length: count }, (_, i) =>
    at(along.findIndex((length) => length >= (along[steps] * i) / count)),
  );
  const r = num((along[steps] / count) * 0.56);
  return `M${points[0].map(num)}${points.map((_, i) => `A${r} ${num(r * 0.8)} 0 0 1 ${points[(i + 1) % count].map(num)}`).join('')}Z`;
}

/** A carpet, 500 wide, around its middle. `tilt` is how much its depth is foreshortened: 0.35 on the floor, 0.8 seen from above. */
export function carpet(style: Style, theme: Theme, tilt = 0.35): string {
  const { cloth, cloth2, pop, pop2, leaf: green } = theme;
  const [rx, ry] = [250, 250 * tilt];
  const flat = (x: number, y: number, markup: string) =>
    `<g transform="translate(${num(x)} ${num(y)}) scale(1 ${num(Math.min(1, tilt * 1.35))})">${markup}</g>`;
  const around = (count: number, k: number, draw: (i: number) => string) =>
    Array.from({ length: count }, (_, i) => {
      const angle = (i / count) * Math.PI * 2;
      return flat(Math.cos(angle) * rx * k, Math.sin(angle) * ry * k, draw(i));
    }).join('');
  const ring = (k: number, colour: string, width: number) => line(oval(0, 0, rx * k, ry * k), colour, width);
  const lean = 40 * (1 - tilt);
  const side = (m: number, y: number) => m * (rx - 22 + ((y + ry) / ry / 2) * lean);
  const d = pick(
    style,
    poly(
      [
        [side(-1, -ry), -ry],
        [side(1, -ry), -ry],
        [side(1, ry), ry],
        [side(-1, ry), ry],
      ],
      12,
    ),
    oval(0, 0, rx, ry),
    scalloped(rx, ry, 30, 14),
    poly(
      [
        [side(-1, -ry), -ry],
        [side(1, -ry), -ry],
        [side(1, ry), ry],
        [side(-1, ry), ry],
      ],
      12,
    ),
  );
  const colour = pick(style, cloth2, '#FFFBF0', cloth, '#FFF0D6');
  let art = '';
  if (style === 1)
    art =
      ring(0.87, cloth, 13) +
      ring(0.75, pop, 5) +
      around(12, 0.5, (i) => leaf(0, 0, 56, i * 30 + 90, i % 2 ? cloth : green)) +
      flat(0, 0, bloom(0, 0, 28, pop));
  if (style === 2)
    art =
      fill(oval(0, 0, rx * 0.83, ry * 0.83), '#FFF6F4') +
      ring(0.75, pop, 5) +
      around(12, 0.62, (i) => bloom(0, 0, 24, i % 2 ? pop2 : pop)) +
      flat(0, 0, bloom(0, 0, 44, pop2));
  if (style === 3 || style === 0) {
    const bands = [-1, 1].map(
      (m) => line(`M-320 ${num(m * ry * 0.78)}H320`, pop2, 15) + line(`M-320 ${num(m * ry * 0.56)}H320`, pop, 6),
    );
    const h = ry * 0.4;
    const diamonds = [-3, -2, -1, 0, 1, 2, 3].map(
      (i) =>
        form(
          poly(
            [
              [i * 68, -h],
              [i * 68 + 32, 0],
              [i * 68, h],
              [i * 68 - 32, 0],
            ],
            3,
          ),
          [cloth, pop2, pop][(i + 9) % 3],
          2,
        ) +
        fill(
          poly(
            [
              [i * 68, -h * 0.4],
              [i * 68 + 13, 0],
              [i * 68, h * 0.4],
              [i * 68 - 13, 0],
            ],
            2,
          ),
          '#FFF3DC',
        ),
    );
    art = bands.join('') + diamonds.join('');
  }
  const fringe =
    style === 0 || style === 3
      ? [-1, 1]
          .map((m) =>
            Array.from({ length: Math.round(ry / 4.6) }, (_, i) => {
              const y = -ry + 6 + i * 9;
              return style || i % 3
                ? line(`M${num(side(m, y))} ${num(y)}l${m * 18} 3`, i % 2 ? '#FFF0D4' : mix(pop2, '#FFF0D4', 0.45), 5)
                : '';
            }).join(''),
          )
          .join('')
      : '';
  const weave = tile(d, 9, 6, line('M1 3h4', deep(colour, 0.8), 2), 0.22);
  const worn = () =>
    stain(-100, 16, 56, '#5A3E36') +
    stain(130, -24, 44) +
    patch(70, 24, 50, pop2, 8) +
    clip(d, fill(oval(-170, -40, 26, 12), '#66554F')) +
    dust(-40, -40, 260, 34);
  return at(5, 8, blur(fill(d, '#6A3350'), 6, 0.38)) + fringe + form(d, colour, 7, art + weave) + (style ? '' : worn());
}
