import { deep, pale, type Tone } from './colour';
import { at, line } from './paint';
import { num } from './shapes';

/** A cloud with a flat foot: `y` is the foot, `x` its middle. One outline, so it can be modelled as clay. */
export function cloud(x: number, y: number, w: number, h: number): string {
  const crests = [
    [-0.36, 0],
    [-0.4, -0.52],
    [-0.14, -0.86],
    [0.22, -0.72],
    [0.4, -0.46],
    [0.36, 0],
  ].map(([px, py]) => [x + px * w, y + py * h]);
  const arcs = crests.slice(1).map(([px, py], i) => {
    const r = num(Math.hypot(px - crests[i][0], py - crests[i][1]) * 0.56);
    return `A${r} ${r} 0 0 1 ${num(px)} ${num(py)}`;
  });
  return `M${num(crests[0][0])} ${num(y)}${arcs.join('')}Z`;
}

/** White and blue plush: their shade is blue, so that they stay clean in the evening light. */
export const PUFF: Tone = {
  hi: '#FFFFFF',
  light: '#FFFFFF',
  base: '#F3F7FF',
  dark: '#CADCFF',
  deep: '#9DB6F2',
  ink: '#6F86CC',
};
export const SKY: Tone = {
  hi: '#F4F9FF',
  light: '#D8E7FF',
  base: '#B3CDFB',
  dark: '#90B0F0',
  deep: '#6C8ADA',
  ink: '#4A62B4',
};

/** A flat oval with even scallops along its edge: rugs and trays. */
export function scallopedOval(rx: number, ry: number, count: number, bulge = 0.55): string {
  const steps = 720;
  const on = (i: number) => [Math.cos((i / steps) * 2 * Math.PI) * rx, Math.sin((i / steps) * 2 * Math.PI) * ry];
  const along = [0];
  for (let i = 1; i <= steps; i++) {
    const [[ax, ay], [bx, by]] = [on(i - 1), on(i)];
    along.push(along[i - 1] + Math.hypot(ax - bx, (ay - by) * 1.6));
  }
  const p = Array.from({ length: count }, (_, i) =>
    on(along.findIndex((length) => length >= (along[steps] * i) / count)).map(num),
  );
  const arcs = p.map((from, i) => {
    const to = p[(i + 1) % count];
    const r = num(Math.hypot(to[0] - from[0], to[1] - from[1]) * bulge);
    return `A${r} ${r} 0 0 1 ${to}`;
  });
  return `M${p[0]}${arcs.join('')}Z`;
}

/** A sickle moon, open to the upper right. */
export function crescent(x: number, y: number, r: number): string {
  const [from, to] = [
    [x + r * 0.32, y - r * 0.95],
    [x + r * 0.95, y + r * 0.32],
  ].map((point) => point.map(num));
  return `M${from}A${num(r)} ${num(r)} 0 1 0 ${to}A${num(r * 0.86)} ${num(r * 0.86)} 0 0 1 ${from}Z`;
}

/** Wire, tube or dough along a path: round, with its light above and its shade below. */
export const rod = (d: string, colour: string, width: number) =>
  line(d, deep(colour, 1), width) +
  at(-width * 0.05, -width * 0.09, line(d, colour, width * 0.76)) +
  at(-width * 0.12, -width * 0.22, line(d, pale(colour, 0.8), width * 0.2, 0.85));
