/** Windows, stairs and carpet of the walk-in wardrobe in mint and emerald. */

import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  folds,
  glow,
  lin,
  line,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  soft,
  star,
} from '../../kit';
import { form } from '../../room/form';
import { skyline } from './building';
import { LEAF, rays, stepped } from './emeraldWardrobe';
import type { Furniture } from './motifs';

/** Doors under a rising sun. */
export const frenchWindow: Furniture = ({ trim, metal, cloth }) => {
  const [outer, pane] = [stepped(88, -294), stepped(88, -294, 12)];
  return (
    onWall(outer, 6, 8) +
    form(outer, cloth, 7) +
    line(stepped(88, -294, 5), metal, 2.6) +
    clip(
      pane,
      at(0, -110, skyline(200, 200, 17)) +
        fill('M-74 -290h46L-90 -60Z', '#FFFFFF', 0.1) +
        blur(line(pane, '#241A4E', 12), 4, 0.6) +
        fill('M-80 -62h160v70h-160Z', trim) +
        rays(0, -176, 130, 9, deep(metal, 0.5), 5) +
        rays(0, -176, 130, 9, metal, 3.2) +
        form('M-30 -176A30 30 0 0 1 30 -176Z', metal, 4) +
        line('M-80 -176H80M0 -176V-62M-40 -176V-62M40 -176V-62', deep(trim, 0.9), 7) +
        line('M-80 -176H80M0 -176V-62M-40 -176V-62M40 -176V-62', trim, 5),
    ) +
    pair((side) => {
      const x = side < 0 ? -70 : 7;
      return (
        form(box(x, -54, 63, 44, 4), cloth, 4, rays(x + 31.5, -8, 66, 7, metal, 1.8)) +
        line(`M${side * 8} -112v22`, metal, 5)
      );
    }) +
    form(box(-92, -7, 184, 8, 3), metal, 3)
  );
};

/** Straight falls of velvet with a golden hem, under a fan. */
export const curtain: Furniture = ({ cloth, metal, trim }) => {
  const fall = (side: -1 | 1) => {
    const x = side < 0 ? -117 : 75;
    const d = `M${x} -304h42V-2${'q-3.5 5 -7 0'.repeat(6)}Z`;
    return (
      form(d, cloth, 6, folds(d, cloth, x, 7)) +
      form(box(x, -40, 42, 9, 2), metal, 2) +
      line(`M${x + 2} -18h38`, metal, 2.4) +
      [7, 21, 35].map((dx) => fill(`M${x + dx} -62l5 10l-5 10l-5 -10Z`, metal)).join('') +
      line(`M${side * 80} -300V-8`, metal, 2.6)
    );
  };
  const pelmet = poly(
    [
      [-118, -288],
      [-118, -312],
      [-72, -312],
      [-72, -322],
      [72, -322],
      [72, -312],
      [118, -312],
      [118, -288],
      [84, -288],
      [76, -276],
      [-76, -276],
      [-84, -288],
    ],
    3,
  );
  const blades = [-66, -44, -22, 0, 22, 44, 66].map((turn, i) =>
    at(0, -278, form('M0 0L-8 -38Q0 -50 8 -38Z', i % 2 ? LEAF : trim, 3) + line('M0 -6V-34', metal, 1.6), 1, turn),
  );
  return (
    at(5, 4, blur(fill('M-116 -304H116V0H80V-270H-80V0H-116Z', '#4A5F5E'), 6, 0.3)) +
    fall(-1) +
    fall(1) +
    form(pelmet, trim, 5, line('M-114 -294H-80L-72 -282H72L80 -294H114', cloth, 4)) +
    line('M-112 -307H-70L-68 -317H68L70 -307H112', metal, 2.4) +
    blades.join('') +
    form('M-15 -276A15 15 0 0 1 15 -276Z', metal, 3)
  );
};

/** Marble stairs that open like a fan. */
export const stairs: Furniture = ({ trim, metal, cloth, wall }) => {
  const [gate, hall] = [stepped(101, -366), stepped(101, -366, 13)];
  const [steps, rise, riser] = [11, 22, 13];
  const half = (i: number) => 44 + 54 * (1 - i / steps) ** 1.6;
  /** The curved edge of a step, from left to right or back. */
  const edge = (i: number, y: number, back = false) => {
    const [w, bend] = [half(i), 17 - i];
    return `${back ? 'L' : 'M'}${num(back ? w : -w)} ${num(y)}Q0 ${num(y + bend * 2)} ${num(back ? -w : w)} ${num(y)}`;
  };
  const flight = Array.from({ length: steps }, (_, n) => {
    const i = steps - 1 - n;
    const [foot, w] = [-i * rise, half(i)];
    const front = `${edge(i, foot - riser)}${edge(i, foot, true)}Z`;
    const top = `${edge(i + 1, foot - rise)}${edge(i, foot - riser, true)}Z`;
    const runner = `M${num(-w * 0.46)} ${foot - 30}H${num(w * 0.46)}V${foot + 40}H${num(-w * 0.46)}Z`;
    const trimming = line(`M${num(-w * 0.46)} ${foot - 30}v70M${num(w * 0.46)} ${foot - 30}v70`, metal, 3.4);
    return (
      fill(front, lin(['#E9F3EA', '#A9CDBD'])) +
      clip(front, fill(runner, lin([cloth, deep(cloth, 0.7)])) + trimming) +
      fill(top, '#FFFFFF') +
      clip(top, fill(runner, '#48B593') + trimming) +
      line(edge(i, foot - riser), metal, 2.2)
    );
  }).join('');
  const rail = (side: -1 | 1) => {
    const foot = (i: number): Point => [side * (half(i) - 1), -i * rise - 12];
    const all = Array.from({ length: steps }, (_, i) => i);
    const d = curve(
      all.map((i): Point => [foot(i)[0], foot(i)[1] - 50 + i * 1.8]),
      false,
    );
    const posts = all
      .slice(1)
      .reverse()
      .map((i) => line(`M${num(foot(i)[0])} ${foot(i)[1]}v${-48 + i * 1.8}`, i % 2 ? metal : cloth, 3.6 - i * 0.1));
    const [x, y] = foot(0);
    return (
      posts.join('') +
      line(d, deep(metal, 0.7), 9) +
      line(d, metal, 6.2) +
      line(d, '#FFF3CC', 2, 0.9) +
      form(box(x - 9, y - 52, 18, 68, 3), cloth, 4, line(`M${x} ${y - 44}v54`, metal, 3)) +
      form(box(x - 11, y - 57, 22, 8, 2), metal, 2) +
      glow(x, y - 68, 30, '#FFE9A8', 0.7) +
      form(oval(x, y - 68, 12), '#FFF6D8', 5)
    );
  };
  return (
    onWall(gate, 5, 6) +
    form(gate, trim, 7) +
    line(stepped(101, -366, 6), metal, 3) +
    fill(hall, lin(['#FFFBE6', '#EAF3D8', wall])) +
    clip(
      hall,
      rays(0, -236, 160, 13, '#F2D48A', 6) +
        glow(0, -256, 80, '#FFFFFF', 1) +
        form('M-44 -238A44 44 0 0 1 44 -238Z', '#F6D27E', 4) +
        blur(line(hall, '#3F7A6A', 13), 5, 0.35),
    ) +
    soft('M-98 -8Q0 40 98 -8V4Q0 48 -98 4Z', '#3F5A5A', 0.35, 4) +
    flight +
    pair(rail) +
    form(star(0, -352, 12), metal, 4)
  );
};

/** A round of peacock feathers, with room for one in the middle. */
export const carpet: Furniture = ({ cloth, metal, linen }) => {
  const feather = (turn: number, i: number) =>
    at(
      0,
      0,
      form(
        'M0 -40C-24 -80 -33 -112 -30 -132A30 30 0 0 1 30 -132C33 -112 24 -80 0 -40Z',
        i % 2 ? pale(cloth, 0.3) : cloth,
        5,
      ) +
        fill(oval(0, -129, 19, 22), metal) +
        fill(oval(0, -129, 14.5, 17.5), '#C4F0E0') +
        fill(oval(0, -126, 8.5, 10.5), '#2C7F9E') +
        line('M0 -58V-100', metal, 3, 0.9),
      1,
      turn,
    );
  const round = [0, 2, 4, 6, 8, 10, 12, 1, 3, 5, 7, 9, 11, 13].map((i) => feather((i * 360) / 14, i)).join('');
  const middle = Array.from({ length: 14 }, (_, i) =>
    at(0, 0, line('M0 -24V-60', metal, 3), 1, (i * 360) / 14 + 13),
  ).join('');
  return (
    soft(oval(4, -100, 166, 100), '#3F4A4A', 0.34, 6) +
    at(
      0,
      -108,
      `<g transform="scale(1 .61)">${round}${form(oval(0, 0, 72), metal, 5)}${form(oval(0, 0, 65), linen, 5, middle)}${form(star(0, 0, 26, 8, 0.5), metal, 4)}</g>`,
    )
  );
};
