/** The star map's floor, walls and window, and a spiral that leads up to the gallery. */
import {
  at,
  blur,
  box,
  clip,
  deep,
  fill,
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pale,
  poly,
  random,
  rect,
  soft,
  star,
  type Theme,
} from '../../kit';
import { crescent, rod } from '../../kit/plush';
import { form } from '../../room/form';
import { windingStairs } from '../../room/windingStairs';
import { EXTENT } from '../roomLayout';
import { RAILS, RISE } from './motifs';
import { underBeam } from './shell';
import { MOON } from './star';
import { evening } from './view';

/** Walnut boards with brass stars let in. */
export function floor({ floor, metal }: Theme, width: number, height: number): string {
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

/** A star map: constellations in brass on evening blue. */
export function gable({ wall, trim, metal }: Theme, width: number, height: number): string {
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

/** Panels with a brass edge; in each the moon is a little older. */
export function front(theme: Theme, width: number, height: number): string {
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

/** A round window: its bars are the rays of a sun that has just set. The ring follows the wall. */
export function window({ trim, wood, metal, pop2 }: Theme): string {
  const pane = oval(0, 0, 122);
  const rays = [-150, -122, -58, -30].map((angle) => {
    const a = (angle * Math.PI) / 180;
    return `M${num(Math.cos(a) * 46)} ${num(122 + Math.sin(a) * 46)}L${num(Math.cos(a) * 260)} ${num(122 + Math.sin(a) * 260)}`;
  });
  const bars = `${rays.join('')}M-46 122A46 46 0 0 1 46 122`;
  const studs = Array.from({ length: 12 }, (_, i) => {
    const a = (i / 12) * Math.PI * 2;
    return form(star(Math.cos(a) * 135, Math.sin(a) * 135, i % 3 ? 6 : 9), i % 3 ? pale(metal, 0.3) : pop2, 2);
  });
  return (
    onWall(oval(0, 0, 149), 8, 12) +
    form(oval(0, 0, 149), wood, 6) +
    form(oval(0, 0, 143), trim, 7) +
    studs.join('') +
    fill(pane, deep(trim, 1)) +
    evening(pane) +
    clip(pane, blur(line(pane, '#4A3A7E', 12), 5, 0.45) + line(bars, deep(trim, 0.9), 11) + line(bars, trim, 8)) +
    line(pane, metal, 5)
  );
}

/** Orbits and sickles between brass posts. Its foot is at 0. */
export function rail({ wood, metal }: Theme): string {
  return RAILS.map(([from, to]) => {
    const count = Math.round((to - from) / 62);
    const w = (to - from) / count;
    const posts = Array.from({ length: count + 1 }, (_, i) => rod(`M${num(from + i * w)} -4V-54`, metal, 6));
    const signs = Array.from({ length: count }, (_, i) => {
      const x = num(from + (i + 0.5) * w);
      return (
        rod(oval(x, -30, 19), metal, 4.6) +
        (i % 2 ? fill(crescent(x - 1, -30, 11), MOON) : fill(star(x, -30, 11), '#FFFFFF'))
      );
    });
    return (
      signs.join('') +
      posts.join('') +
      form(box(from, -63, to - from, 13, 6), wood, 4) +
      form(box(from, -6, to - from, 8, 3), wood, 2) +
      [from + 5, ...(to < EXTENT.x ? [to - 5] : [])]
        .map((x) => form(box(x - 8, -64, 16, 66, 5), wood, 4) + knob(x, -72, 11, MOON))
        .join('')
    );
  }).join('');
}

/** Night-blue steps wind round a brass pole up to the gallery; a star shows the way. */
export function stairs({ wood, metal, cloth }: Theme): string {
  const { spot, bars, rail, around } = windingStairs(
    { count: 13, start: -72, turn: 39, rise: RISE / 13, reach: 76, flat: 0.36 },
    { riser: cloth, edge: metal, tread: lin(['#FFE3B4', '#E0A56C'], [0, 0, 1, 0.7]), runner: pale(cloth, 0.14) },
  );
  const banister = (isNear: boolean) =>
    rod(bars(48, isNear), metal, 3.6) + rod(rail(50, isNear), metal, isNear ? 7 : 5.6);
  const [x, y] = spot(0, 1, 52);
  return (
    soft(oval(4, 2, 92, 26), '#3A2340', 0.45, 7) +
    form(oval(0, -4, 86, 27), wood, 5) +
    form(oval(0, -10, 79, 23), pale(wood, 0.25), 4) +
    at(
      0,
      -16,
      around(
        form(box(-7, -RISE - 46, 14, RISE + 52, 6), metal, 4) + form(star(0, -RISE - 56, 19, 5, 0.6, 0.4), MOON, 5),
        banister,
      ) + form(oval(x, y, 8), MOON, 4),
    )
  );
}
