import {
  brush,
  clay,
  clip,
  curve,
  fill,
  glow,
  line,
  oval,
  pair,
  radAt,
  random,
  SKIN,
  type Skin,
  soft,
  sym,
} from '../kit';
import { onSide } from './figure';
import { EYE } from './measures';
import { points } from './points';

/** `jaw` 0 is soft and small, 1 a young man's. */
export const headShape = (jaw = 0) =>
  sym([
    ...points('0,28 42,34 74,66 86,116'),
    [84 + jaw, 158],
    [75 + jaw * 4, 193],
    [50 + jaw * 10, 222 + jaw * 4],
    [20 + jaw * 9, 238 + jaw * 8],
    [0, 241 + jaw * 9],
  ]);

export interface Head {
  skin?: Skin;
  jaw?: number;
}

/** The bare head with ears and nose. */
export function head({ skin = SKIN.peach, jaw = 0 }: Head = {}): string {
  const shape = headShape(jaw);
  const skull = radAt([skin.light, [skin.base, 1, 0.55], [skin.dark, 1, 1]], -14, 120, 144, -30, 95);
  const shade =
    glow(-54, 186, 32, skin.blush, 0.26, 24) +
    glow(54, 186, 32, skin.blush, 0.3, 24) +
    soft(curve(points('90,90 79,150 66,197 38,228 8,240 0,262 100,262')), skin.deep, 0.42, 7) +
    pair((side) => soft(oval(side * EYE.x, EYE.y - 5, 27, 21), skin.dark, 0.42, 6));
  const chin = soft(oval(0, 222.5, 11, 2.4), skin.deep, 0.35, 2) + glow(-2, 230, 12, skin.light, 0.7, 7);
  return pair((side) => ear(side, skin)) + fill(shape, skull) + clip(shape, shade) + nose(skin) + chin;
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
    return fill(oval(side * (24 + next() * 42), 178 + next() * 21, 0.9 + next() * 0.9), '#B4674A', 0.5);
  };
  return (
    glow(-58, 188, 21, '#E8606A', 0.34, 13) +
    glow(60, 184, 19, '#E8606A', 0.3, 12) +
    glow(2, 90, 24, '#E8606A', 0.18, 12) +
    Array.from({ length: 34 }, (_, i) => spot(i)).join('')
  );
}

/** Pores on the nose. */
export const blackheads = () =>
  points('-6,181 -3,185 1,183 5,185.5 7,181.5 3,179.5 -1,187 -8.5,185 8.8,186 0,179')
    .map(([x, y], i) => fill(oval(x, y, 0.6 + (i % 3) * 0.16), '#6B443F', 0.75))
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
