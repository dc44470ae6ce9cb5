import {
  at,
  box,
  cane,
  chip,
  deep,
  fade,
  fill,
  lin,
  line,
  mix,
  num,
  oval,
  pale,
  rect,
  stain,
  type Theme,
} from '../kit';
import { pick, type Style } from './form';

/** Beams to a tile. They run towards us, the boards between them along the wall. */
const BEAMS = 2;

/** One tile of a ceiling as one sees it lying on one's back, the edge at the back wall uppermost, around its middle. */
export function ceilingTile(style: Style, theme: Theme, width: number, height: number): string {
  const { wall, wall2, trim, wood, pop2, metal } = theme;
  const [left, top] = [-width / 2 - 1, -height / 2 - 1];
  const whole = rect(left, top, width + 2, height + 2);
  const ground = pick(style, deep(mix(wall, trim, 0.4), 0.25), pale(trim, 0.5), mix(wall, '#FFFFFF', 0.62), '#FFEFD0');
  const rows = pick(style, 4, 5, 2, 1);
  const boards = Array.from({ length: rows }, (_, i) => {
    const [y, h] = [-height / 2 + (i * height) / rows, height / rows];
    const tone = mix(ground, pick(style, wood, wall, wall, wood), [0.05, 0.16, 0, 0.12, 0.08][i]);
    return (
      fill(rect(left, y, width + 2, h), tone) +
      line(`M${left} ${num(y + 1.5)}h${width + 2}`, deep(tone, 1), 2.6, 0.42) +
      line(`M${left} ${num(y + 4)}h${width + 2}`, '#FFFFFF', 2, style ? 0.7 : 0.25)
    );
  });
  const bay = width / BEAMS;
  const beams = Array.from({ length: BEAMS }, (_, i) => {
    const x = (i + 0.5 - BEAMS / 2) * bay;
    const half = pick(style, 19, 17, 13, 20);
    const colour = pick(style, wood, wood, '#FFFAF7', wood);
    const beam = rect(x - half, top, half * 2, height + 2);
    const light = [pale(colour, 0.5), colour, deep(colour, 0.55)];
    const across = (y: number, h: number) =>
      fill(rect(left, y, width + 2, h), lin([pale(colour, 0.5), colour, deep(colour, 0.4)]));
    const shade = (from: number, to: number) =>
      lin(
        [
          ['#6A3350', from],
          ['#6A3350', to],
        ],
        [0, 0, 1, 0],
      );
    return (
      (style === 2 && i === 0
        ? across(-height / 2, 18) + line(`M${left} ${top + 21}h${width + 2}`, metal, 3, 0.8)
        : '') +
      fill(rect(x - half - 16, top, 16, height + 2), shade(0, 0.2)) +
      fill(rect(x + half, top, 26, height + 2), shade(0.34, 0)) +
      fill(beam, lin(light, [0, 0, 1, 0])) +
      line(`M${x - half + 3} ${top}v${height + 2}`, '#FFFFFF', 3, style ? 0.65 : 0.25) +
      (style === 2
        ? line(`M${x - half - 3} ${top}v${height + 2}M${x + half + 3} ${top}v${height + 2}`, metal, 3, 0.8)
        : line(
            `M${num(x - half * 0.2)} ${top}q5 ${height / 4} 0 ${height / 2}t0 ${height / 2 + 2}M${num(x + half * 0.45)} ${top}v${height + 2}`,
            deep(colour, 0.8),
            2,
            0.35,
          ))
    );
  });
  const own = pick(
    style,
    () => stain(-30, 12, 40, '#7A5A3E'),
    () => '',
    // A rose of plaster in each coffer.
    () =>
      [-bay, 0, bay]
        .map((x) =>
          at(
            x,
            10,
            [0, 60, 120, 180, 240, 300]
              .map((turn) => at(0, 0, chip(oval(0, -17, 9, 12), '#FFFFFF', 1.2), 1, turn))
              .join('') + chip(oval(0, 0, 8), mix(pop2, '#FFFFFF', 0.4), 1),
          ),
        )
        .join(''),
    () => fill(whole, wall2, 0.12),
  )();
  return (
    fill(whole, ground) +
    boards.join('') +
    (style === 3 ? fade(0.4, cane(box(left, top, width + 2, height + 2, 0), '#E9C088')) : '') +
    own +
    beams.join('')
  );
}
