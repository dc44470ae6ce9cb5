/** The wheel of fortune is a powder compact: eight pans, a puff in the middle, a lipstick as its pointer. */
import { sectors } from '../../tables/wheel';
import {
  at,
  box,
  clay,
  clip,
  curve,
  fill,
  glow,
  inner,
  lin,
  line,
  oval,
  pair,
  rad,
  ramp,
  random,
  soft,
  star,
  WHITE,
} from '../kit';
import { points } from '../person/points';
import { hud } from '../ui/hudIcons';
import { currency } from '../ui/icons';

const GOLD = '#F3BE4E';
const TOOLS = [hud.hammer, hud.bomb];

const polar = (angle: number, r: number) => {
  const a = ((angle - 90) * Math.PI) / 180;
  return [Math.cos(a) * r, Math.sin(a) * r] as const;
};

/** One pan, drawn upright above 0,0: a ring segment with soft corners. */
function pan(r: number, colour: string, seed: number): string {
  const [from, to, half] = [r * 0.31, r * 0.9, 22.5];
  const corner = (a: number, reach: number) => polar(a, reach);
  const inset = (reach: number) => half - (r * 0.019 * 57.3) / reach;
  const list = [
    ...[-1, -0.5, 0, 0.5, 1].map((k) => corner(k * inset(to) * 0.94, to - (Math.abs(k) === 1 ? r * 0.012 : 0))),
    corner(inset(to * 0.9), to * 0.93),
    corner(inset(from * 1.3), from * 1.3),
    corner(inset(from) * 0.7, from * 1.02),
    corner(-inset(from) * 0.7, from * 1.02),
    corner(-inset(from * 1.3), from * 1.3),
    corner(-inset(to * 0.9), to * 0.93),
  ];
  const d = curve(list);
  const next = random(seed + 3);
  const grains = Array.from({ length: 34 }, () => {
    const [x, y] = polar((next() * 2 - 1) * 18, from * 1.2 + next() * (to - from * 1.25));
    return fill(oval(x, y, 0.8 + next() * 1.5), WHITE, 0.35 + next() * 0.5);
  }).join('');
  const ring = [0.5, 0.62, 0.74, 0.86]
    .map((k) => `M${polar(-22, r * k).join(' ')}A${r * k} ${r * k} 0 0 1 ${polar(22, r * k).join(' ')}`)
    .join('');
  return (
    at(0, 2.5, fill(d, '#FFF0B8')) +
    fill(d, rad([ramp(colour).light, colour, ramp(colour).dark], 0.36, 0.25, 0.95)) +
    clip(d, line(ring, ramp(colour).light, 3, 0.45) + grains + inner(d, 2, 5, 5, ramp(colour).ink, 0.5))
  );
}

/** A pan with its prize, upright above the wheel's middle at 0,0; `i` counts clockwise from the top. */
function fullPan(r: number, i: number): string {
  const { prize, powder } = sectors[i];
  const drawPrize = prize.kind === 'tool' ? TOOLS[prize.id - 1] : currency[prize.kind];
  const colour = `#${powder.toString(16).toUpperCase()}`;
  return pan(r, colour, i) + at(0, -r * 0.68, glow(0, 0, r * 0.17, WHITE, 0.75) + drawPrize(), r * 0.0027);
}

/** The turning part. `texts` are written by the game. */
export const wheelPans = (r: number): string =>
  fill(oval(0, 0, r), lin(['#FFE9AE', GOLD, '#D9932C'], [0.2, 0, 0.8, 1])) +
  sectors.map((_, i) => at(0, 0, fullPan(r, i), 1, i * 45)).join('');

/** The pan that has won rises from the wheel. */
export const wonPan = (r: number, i: number) => at(0, r * 0.6, fullPan(r, i));

/** The puff that holds the middle. */
export const puff = (r: number) =>
  soft(oval(0, 7, r), '#8A3F5E', 0.4, 5) +
  clay(curve(Array.from({ length: 26 }, (_, i) => polar((i * 360) / 26, r * (i % 2 ? 1.03 : 0.94)))), '#FFF1F0', {
    depth: r * 0.16,
  }) +
  clay(oval(0, 0, r * 0.66), '#FFB6C8', { depth: r * 0.12 }) +
  pair((s) =>
    clay(
      curve(points('2,0 16,-13 27,-10 27,10 16,12').map(([x, y]) => [x * s * r * 0.016, y * r * 0.016])),
      '#FF6F93',
      { depth: 3 },
    ),
  ) +
  clay(oval(0, 0, r * 0.12), '#FF8FAC', { depth: 2 });

/** The still part: the compact's rim with its little lights. */
export const compactRim = (r: number, lit = true) => {
  const ring = `${oval(0, 0, r)}${oval(0, 0, r * 0.865)}`;
  return (
    soft(oval(0, r * 0.08, r), '#5E2350', 0.42, 14) +
    clay(oval(0, 0, r), '#F58AA8', { depth: r * 0.05, dark: 0.7 }) +
    line(oval(0, 0, r * 0.965), '#FFD3DE', r * 0.012, 0.9) +
    fill(ring, 'none') +
    line(oval(0, 0, r * 0.88), lin(['#FFF0B8', GOLD, '#C9822A']), r * 0.03) +
    Array.from({ length: 24 }, (_, i) => {
      const [x, y] = polar(i * 15 + 7.5, r * 0.928);
      const on = lit && i % 2 === 0;
      return (
        (on ? glow(x, y, r * 0.06, '#FFF3B0', 0.95) : '') + fill(oval(x, y, r * 0.019), on ? '#FFFDF0' : '#FFD7A0')
      );
    }).join('')
  );
};

/** The lid with its mirror stands open behind the wheel. */
export const compactLid = (r: number) => {
  const mirror = oval(0, 0, r * 0.84);
  return (
    soft(oval(0, 12, r), '#5E2350', 0.35, 14) +
    clay(oval(0, 0, r), '#F58AA8', { depth: r * 0.06, dark: 0.7 }) +
    line(oval(0, 0, r * 0.86), lin(['#FFF0B8', GOLD, '#C9822A']), r * 0.035) +
    fill(mirror, lin(['#E9F7FF', '#F6E3FA', '#FFDCE8'], [0.2, 0, 0.8, 1])) +
    clip(
      mirror,
      fill(`M${-r * 0.9} ${r * 0.2}L${r * 0.1} ${-r}L${r * 0.36} ${-r}L${-r * 0.64} ${r * 0.2}Z`, WHITE, 0.55) +
        fill(`M${-r * 0.46} ${r * 0.2}L${r * 0.5} ${-r}L${r * 0.57} ${-r}L${-r * 0.39} ${r * 0.2}Z`, WHITE, 0.45) +
        inner(mirror, 3, 8, 8, '#B56A9C', 0.4),
    )
  );
};

/** The lipstick points down; its tip is at 0,0. */
export const lipstickPointer = () =>
  soft(box(-20, -118, 46, 112, 12), '#5E2350', 0.35, 6) +
  clay(box(-27, -158, 54, 62, 10), '#5A3A6E', { depth: 6 }) +
  clay(box(-23, -104, 46, 34, 5), GOLD, { depth: 5 }) +
  line('M-23 -92H23M-23 -82H23', '#C9822A', 2.4, 0.7) +
  clay(curve(points('-17,-72! 17,-72! 18,-40 15,-24 -2,0 -12,-8 -18,-30')), '#F0476B', { depth: 6 }) +
  clay(curve(points('15,-26 17,-44 4,-34 -8,-12 -2,0')), '#FF86A0', { depth: 2 }) +
  fill(oval(-9, -52, 3, 12), WHITE, 0.75) +
  clay(star(0, -128, 12), GOLD, { depth: 3 });
