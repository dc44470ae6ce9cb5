/** What the dragon king's bamboo grove repeats in its pieces: canes, paper lamps, mossy stones, peonies and clouds. */
import { at, box, clay, curve, deep, fill, glow, line, mix, num, oval, random } from '../../kit';

export const JADE = '#3E9C74';
export const STRAW = '#DDB967';
export const GOLD = '#F2B544';
export const CORAL = '#F0705A';
export const MOSS = '#8FBF62';
export const STONE = '#C9D0BC';
export const PAPER = '#FFF3CF';

/** A bamboo cane that grows from x, y. */
export function cane(x: number, y: number, l: number, { w = 12, turn = 0, colour = STRAW } = {}): string {
  const count = Math.max(1, Math.round(l / (w * 4.2)));
  const joints = Array.from({ length: count }, (_, i) => -(l * (i + 0.5)) / count);
  return at(
    x,
    y,
    clay(box(-w / 2, -l, w, l, w * 0.3), colour, { depth: w * 0.3, line: 0.35 }) +
      fill(joints.map((j) => box(-w * 0.58, j, w * 1.16, w * 0.3, w * 0.15)).join(''), deep(colour, 1)) +
      fill(joints.map((j) => box(-w * 0.5, j - w * 0.16, w * 0.7, w * 0.18, w * 0.09)).join(''), '#FFF2C8', 0.8),
    1,
    turn,
  );
}

/** A paper lamp round x, y. */
export const paperLamp = (x: number, y: number, w: number, h: number, tassel = true) => {
  const ribs = Array.from({ length: 5 }, (_, i) => {
    const k = (i + 1) / 3 - 1;
    const half = (w / 2) * Math.sqrt(1 - k * k * 0.9);
    return `M${num(-half)} ${num((k * h) / 2)}q${num(half)} ${num(h * 0.07)} ${num(half * 2)} 0`;
  }).join('');
  return at(
    x,
    y,
    glow(0, 0, Math.max(w, h) * 1.35, '#FFD56A', 0.8) +
      clay(oval(0, 0, w / 2, h / 2), PAPER, { depth: w * 0.12, dark: 0.45, inside: line(ribs, '#EBA73E', 1.8, 0.6) }) +
      glow(0, h * 0.08, w * 0.36, '#FFFFFF', 0.9) +
      clay(box(-w * 0.22, -h / 2 - 3, w * 0.44, 6, 2), CORAL, { depth: 1.5 }) +
      clay(box(-w * 0.22, h / 2 - 3, w * 0.44, 6, 2), CORAL, { depth: 1.5 }) +
      (tassel ? line(`M0 ${h / 2 + 4}v${num(h * 0.3)}`, CORAL, Math.max(3, w * 0.09)) : ''),
  );
};

/** A river stone with moss on its back. */
export function mossStone(w: number, h: number, colour = STONE, seed = 1, moss = true): string {
  const next = random(seed * 17 + 3);
  const body = curve([
    [-w / 2, -h * 0.16],
    [-w * 0.44, -h * (0.55 + next() * 0.15)],
    [-w * 0.16, -h * (0.9 + next() * 0.1)],
    [w * 0.2, -h * (0.88 + next() * 0.1)],
    [w * 0.45, -h * (0.5 + next() * 0.15)],
    [w / 2, -h * 0.14],
    [w * 0.34, 0],
    [-w * 0.34, 0],
  ]);
  const pads = [-0.32, -0.14, 0.06, 0.25]
    .map((k, i) => oval(w * k, -h * (0.92 - Math.abs(k) * 0.5), w * 0.16, h * (0.15 + (i % 2) * 0.06)))
    .join('');
  return clay(body, colour, {
    depth: Math.min(w, h) * 0.13,
    line: 0.3,
    inside: moss
      ? at(2, 3, fill(pads, '#5E8E4C', 0.55)) + fill(pads, MOSS) + at(-2, -3, fill(pads, '#C3DD7E', 0.5))
      : '',
  });
}

/** A peony: many petals round a golden heart. */
export function peony(x: number, y: number, r: number, colour = '#FF8F8A'): string {
  const ring = (count: number, far: number, size: number, turn = 0) =>
    Array.from({ length: count }, (_, i) => {
      const a = ((i + turn) / count) * Math.PI * 2;
      return oval(Math.cos(a) * r * far, Math.sin(a) * r * far, r * size);
    }).join('');
  return at(
    x,
    y,
    at(1, 2.5, fill(ring(7, 0.62, 0.4), deep(colour, 1), 0.8)) +
      fill(ring(7, 0.62, 0.39), colour) +
      fill(ring(6, 0.4, 0.34, 0.5), mix(colour, '#FFFFFF', 0.3)) +
      fill(ring(5, 0.2, 0.26), mix(colour, '#FFFFFF', 0.55)) +
      fill(oval(0, 0, r * 0.17), '#FFC93C'),
  );
}

/** A cloud with a flat foot, as old painters curl it. */
export const cloudShape = (w: number, h: number) =>
  curve([
    [-w / 2, -h * 0.2],
    [-w * 0.49, -h * 0.5],
    [-w * 0.36, -h * 0.62],
    [-w * 0.3, -h * 0.58, true],
    [-w * 0.27, -h * 0.86],
    [-w * 0.08, -h * 0.96],
    [0.02 * w, -h * 0.8, true],
    [w * 0.12, -h],
    [w * 0.29, -h * 0.88],
    [w * 0.31, -h * 0.62, true],
    [w * 0.43, -h * 0.64],
    [w / 2, -h * 0.4],
    [w * 0.48, -h * 0.12],
    [w * 0.4, 0],
    [-w * 0.4, 0],
  ]);

/** The curl inside such a cloud. */
export const curl = (x: number, y: number, r: number, colour: string, s = 1) =>
  line(
    `M${x} ${y}c${r * s} ${-r * 1.4} ${r * 2.4 * s} ${r * 0.4} ${r * 1.1 * s} ${r * 0.8}c${-r * 0.8 * s} 0 ${-r * 0.7 * s} ${-r} 0 ${-r * 0.8}`,
    colour,
    r * 0.26,
    0.85,
  );
