import {
  at,
  brush,
  clay,
  clip,
  curve,
  fill,
  glow,
  line,
  oval,
  type Point,
  pair,
  radAt,
  random,
  SKIN,
  type Skin,
  soft,
  sym,
} from '../kit';
import { onSide } from './figure';
import { EYE, heroine, type Measures } from './measures';
import { points } from './points';

/** The outline of a face; crown and temples are everybody's. A long chin takes the jaw down with it. */
export function headShape({ face: { cheek, lower, jaw, chin, foot } } = heroine): string {
  const longer = (foot - 241) / 9;
  return sym([
    ...points('0,28 42,34 74,66 86,116'),
    [cheek, 158],
    [lower, 193],
    [jaw, 222 + longer * 4],
    [chin, 238 + longer * 8],
    [0, foot],
  ]);
}

/** The side away from the light. On a broad jaw it is broader, too. */
function shadedSide({ face: { lower, jaw, chin, foot } }: Measures): Point[] {
  const end = Math.min(241, foot);
  return [
    [90, 90],
    [79, 150],
    [Math.min(75, lower) - 9, 197],
    [Math.min(50, jaw) - 12, end - 13],
    [Math.min(20, chin) - 12, end - 1],
    [0, 262],
    [100, 262],
  ];
}

/** The bare head with ears and nose. */
export function head(who = heroine): string {
  const { skin } = who;
  const shape = headShape(who);
  const skull = radAt([skin.light, [skin.base, 1, 0.55], [skin.dark, 1, 1]], -14, 120, 144, -30, 95);
  const shade =
    glow(-54, 186, 32, skin.blush, 0.26, 24) +
    glow(54, 186, 32, skin.blush, 0.3, 24) +
    soft(curve(shadedSide(who)), skin.deep, 0.42, 7) +
    pair((side) => soft(oval(side * EYE.x, EYE.y - 5, 27, 21), skin.dark, 0.42, 6));
  const chin = soft(oval(0, 222.5, 11, 2.4), skin.deep, 0.35, 2) + glow(-2, 230, 12, skin.light, 0.7, 7);
  return (
    pair((side) => ear(side, skin)) +
    fill(shape, skull) +
    clip(shape, shade) +
    (who.strongNose ? strongNose(skin) : nose(skin)) +
    chin
  );
}

function ear(side: number, skin: Skin): string {
  const shell = soft(curve(onSide('82,152 90,149 92,158 87,170 82,170', side as -1)), skin.deep, 0.5, 1.6);
  const fold = brush(onSide('83,149 91,146 94,156 90,168', side as -1), 2.4, skin.light, 0.8, { w0: 0.3 });
  return clay(curve(onSide('76,146 90,138 99,147 97,166 90,181 80,182', side as -1)), skin, {
    depth: 5,
    dark: 0.45,
    light: 0.5,
    flat: true,
    inside: shell + fold,
  });
}

const nose = (skin: Skin) =>
  soft(curve(points('2,182 12,184 10,190 0,193 -9,190 -6,187')), skin.deep, 0.5, 2) +
  glow(0, 181, 13, skin.blush, 0.28, 11) +
  glow(-1, 178, 9, skin.light, 0.9) +
  pair((side) => brush(onSide('7.5,187 4.5,189.2 1.5,188.4', side), 2.2, skin.ink, 0.6)) +
  soft(oval(-2.6, 176.5, 2.6, 2), '#FFFFFF', 0.85, 0.6);

/** A straight bridge that catches the light, and a broad tip. */
const strongNose = (skin: Skin) =>
  soft(curve(points('6,142 13,150 12,168 19,184 13,191 8,180 6,160')), skin.deep, 0.3, 2.6) +
  soft(curve(points('-13,190 0,196 14,190 9,197 0,199.5 -9,197')), skin.deep, 0.5, 1.9) +
  soft(curve(points('-5,138 0,137 1,156 2,174 -5,176 -6,156')), skin.hi, 0.5, 2.2) +
  glow(-1, 181, 14, skin.blush, 0.2, 10) +
  glow(-3, 180, 9, skin.light, 0.95, 8) +
  pair((side) => brush(onSide('13.5,181 16.4,186.5 13.5,191 9,190.4', side), 2.4, skin.ink, 0.45)) +
  pair((side) => brush(onSide('9.6,191 6,193.4 2.8,192.4', side), 2.6, skin.ink, 0.7)) +
  soft(oval(-4, 177, 3.2, 2.3), '#FFFFFF', 0.8, 0.7);

// ---- what a hard time leaves on a face ----

/** Dark rings under one eye. */
export const eyeRing = (side: -1 | 1, skin: Skin = SKIN.peach) =>
  soft(curve(onSide('17,171 37,178 58,170 51,186 36,190 21,184', side)), '#A06C96', 0.4, 2.8) +
  brush(onSide('18,176 33,186 54,178', side), 2.2, skin.ink, 0.36);

/** Freckles and uneven red patches. */
export function freckles(): string {
  const next = random(11);
  const spot = (i: number) => {
    const side = i % 2 ? 1 : -1;
    return fill(oval(side * (32 + next() * 36), 177 + next() * 19, 0.9 + next() * 0.8), '#C77A58', 0.42);
  };
  return (
    glow(-58, 188, 21, '#E8606A', 0.34, 13) +
    glow(60, 184, 19, '#E8606A', 0.3, 12) +
    glow(2, 90, 24, '#E8606A', 0.18, 12) +
    Array.from({ length: 22 }, (_, i) => spot(i)).join('')
  );
}

/** Pores on the nose. */
export const blackheads = () =>
  points('-6,181 -3,185 1,183 5,185.5 7,181.5 3,179.5 -1,187 -8.5,185 8.8,186 0,179')
    .map(([x, y], i) => fill(oval(x, y, 0.85 + (i % 3) * 0.25), '#5A3A40', 0.85))
    .join('');

/** A dash of the pen she fell asleep on, and noodle sauce. */
export const smudges = () =>
  line('M50 199Q57 194 64 196M54 205Q60 201 68 202', '#5D7FD0', 2, 0.75) +
  soft(curve(points('22,215 31,210 38,212 34,219 26,220')), '#D8722B', 0.8, 0.6) +
  fill(oval(42, 207.5, 1.7), '#D8722B', 0.75) +
  fill(oval(27, 213.4, 2, 1), '#FFFFFF', 0.6);

/** A pimple in its three states: ripe, opened and healing. Drawn around 0,0. */
export function pimple(state: 'ripe' | 'open' | 'healing'): string {
  if (state === 'healing') return glow(0, 0, 6, '#F08A86', 0.55) + fill(oval(0, 0, 1.4), '#E4716F', 0.5);
  const body = glow(0, 0, 9, '#E8505B', 0.6) + clay(oval(0, 0, 3.6), '#F07F7A', { depth: 1.6 });
  if (state === 'open') return body + fill(oval(0.2, 0.2, 1.6), '#B93446');
  return body + fill(oval(-0.2, -0.6, 1.7, 1.5), '#FFF4D8') + fill(oval(-0.9, -1.3, 0.6), '#FFFFFF');
}
/** Where the pimples are that the needle treats. */
export const pimples = (spots: readonly (readonly [x: number, y: number])[]) =>
  spots.map(([x, y]) => at(x, y, pimple('ripe'))).join('');
