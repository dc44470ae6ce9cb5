/** Rails and planters: the task's choice goes to several equal sprites, so these parts stand side by side without a seam. */

import { ball, body, rod, slab } from '../../items/parts';
import { at, box, deep, fill, glow, heart, line, mix, oval, pair, ramp } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import type { Style } from '../../room/form';
import { bush, ground, iron, vessel } from '../../room/pottedPlants';
import { toadstool } from './fairyTale';
import { HOME_THEMES } from './themes';

const step = (w: number) => w / Math.max(1, Math.round(w / 32));
const each = (w: number, draw: (x: number) => string) =>
  Array.from({ length: Math.round(w / step(w)) }, (_, i) => draw(-w / 2 + (i + 0.5) * step(w))).join('');

/** One panel: leaves in white iron, lattice with porcelain, or branches with hearts. */
export function railPanel(style: Style, w: number, h: number): string {
  const { wood, wood2, pop, pop2 } = HOME_THEMES[style];
  const bar = (y: number, width: number, colour: string) =>
    fill(box(-w / 2, y - width / 2, w, width, 0), ramp(colour).deep) +
    fill(box(-w / 2, y - width / 2, w, width * 0.72, 0), colour);
  if (style === 2)
    return (
      each(w, (x) => {
        const [l, r, t, f] = [x - step(w) / 2, x + step(w) / 2, -h + 8, -8];
        return (
          line(`M${l} ${t}L${r} ${f}M${r} ${t}L${l} ${f}M${l} ${t}V${f}`, ramp(wood).deep, 4) +
          line(`M${l} ${t}L${r} ${f}M${r} ${t}L${l} ${f}M${l} ${t}V${f}`, wood2, 2.6) +
          fill(oval(x, (t + f) / 2, 7.4), '#FFFDF8') +
          flower('cosmos', x, (t + f) / 2, 6.4, pop)
        );
      }) +
      bar(-6, 5, wood) +
      bar(-h + 5, 8, wood)
    );
  if (style === 3)
    return (
      each(
        w,
        (x) =>
          rod(`M${x - step(w) / 2} 0Q${x - step(w) / 2 + 3} ${-h / 2} ${x - step(w) / 2} ${-h + 6}`, wood, 5) +
          fill(heart(x, -h * 0.47, 8.5), pop) +
          fill(oval(x - 3, -h * 0.53, 2, 1.5), '#FFFFFF', 0.8) +
          blade(x, -h * 0.6, 9, 40, pop2, 0.6),
      ) +
      bar(-8, 5, wood) +
      bar(-h + 5, 8, wood2)
    );
  return (
    each(w, (x) => {
      const left = x - step(w) / 2;
      return (
        iron(`M${left} 0V${-h + 6}`, 3.4) +
        blade(x, -h * 0.18, h * 0.52, 0, '#8FD694', 0.55) +
        line(`M${x - 10} ${-h * 0.2}q0 ${-h * 0.42} 10 ${-h * 0.55}q10 ${h * 0.13} 10 ${h * 0.55}`, '#FFFDF4', 2.6)
      );
    }) +
    bar(-h * 0.12, 4, '#FFFDF4') +
    bar(-h + 5, 6.5, '#FFFDF4')
  );
}

/** Where a rail ends. */
export const railPost = (style: Style, h: number) =>
  [
    '',
    iron(`M0 0V${-h - 4}`, 7) + ball(0, -h - 9, 6.5, '#F2C14E'),
    slab(0, 0, 11, h + 4, HOME_THEMES[2].wood, 2) +
      ball(0, -h - 9, 7, '#FFFDF8') +
      flower('cosmos', 0, -h - 9, 5, HOME_THEMES[2].pop),
    slab(0, 0, 12, h, HOME_THEMES[3].wood, 4) + at(0, -h + 3, toadstool(10, HOME_THEMES[3].pop)),
  ][style];

/** The rail round the planks on the pavement carries their edge. */
export const deckPanel = (style: Style, w: number, h: number) => {
  const colour = mix(HOME_THEMES[style].wood, '#FFFFFF', 0.1);
  return (
    glow(0, 24, w * 0.62, '#5A3040', 0.3, 11) +
    fill(box(-w / 2, 0, w, 22, 0), deep(colour, 0.5)) +
    fill(box(-w / 2, 0, w, 15, 0), colour) +
    railPanel(style, w, h)
  );
};

/** A little pot that lives on the banister. */
export const banisterPot = (style: Style) =>
  at(0, -12, bunch('daisy', { w: 30, h: 24, r: 6, count: 5, leaves: 5, seed: style })) +
  [
    vessel.clayPot,
    vessel.clayPot,
    (w: number, h: number) =>
      body(box(-w / 2, -h, w, h, 5), '#FFFDF8') + flower('cosmos', 0, -h / 2, 5, HOME_THEMES[2].pop),
    (w: number, h: number) =>
      body(box(-w / 2, -h, w, h, 6), HOME_THEMES[3].pop) +
      pair((side) => fill(oval(side * 4, -h / 2 - side * 2, 2), '#FFFFFF')),
  ][style](19, 15);

/** A little tree in a tub, with something at its feet: lemons, oranges of the New Year, or cherries. */
export function planter(style: Style): string {
  const [fruit, under, leaf] = (
    [
      [],
      ['#FFD93F', 'marigold', '#57B36A'],
      ['#FF9F2E', 'hyacinth', '#4FA06A'],
      ['#E8476A', 'poppy', '#7FB54E'],
    ] as const
  )[style] as ['#FFD93F', 'marigold', string];
  const tub = [
    vessel.trough,
    vessel.trough,
    (w: number, h: number) =>
      body(box(-w / 2, -h, w, h, 8), '#FFFDF8', { inside: fill(box(-w, -h + 5, w * 2, 4, 0), HOME_THEMES[2].pop) }) +
      flower('cosmos', 0, -h / 2 + 2, 8, HOME_THEMES[2].pop),
    (w: number, h: number) =>
      body(box(-w / 2, -h, w, h, 8), HOME_THEMES[3].wood, {
        inside: line(`M${-w / 4} ${-h}V0M0 ${-h}V0M${w / 4} ${-h}V0`, deep(HOME_THEMES[3].wood, 0.9), 2.4, 0.6),
      }) + fill(heart(0, -h / 2, 8), HOME_THEMES[3].pop),
  ][style];
  const hanging = [
    [-16, -66],
    [-5, -82],
    [5, -60],
    [16, -76],
    [-8, -52],
    [19, -56],
  ]
    .map(([x, y]) => ball(x, y, 5.4, fruit, style === 1 ? 6.4 : 5.4))
    .join('');
  return (
    ground(56) +
    rod('M0 -26V-52', '#A9734A', 5) +
    bush([[0, -70, 29, 26]], leaf, 3) +
    hanging +
    at(0, -24, bunch(under, { w: 56, h: 22, r: under === 'marigold' ? 6.5 : 5, count: 7, leaves: 7 })) +
    tub(48, 28)
  );
}
