/**
 * What all hair of the editor is made of: curls, a ball twice as wide as her face. The game tints them, so their own
 * pictures are pale; ornaments and the light on the curls have a layer that no dye reaches.
 */
import { clay, curve, hex, mix, radAt, ramp, random, rgb, soft, type Tone } from '../../kit';
import type { Hairstyle } from '../../person/hair';
import { points } from '../../person/points';
import { type Ringlet, ringlet } from '../../person/ringlets';

export interface EditorHair extends Required<Hairstyle> {
  /** The light on it, pale as well: each dye has its own. */
  gleam(colour?: string): string;
  /** What she wears in it. */
  ornament(): string;
}

/** Hair for the dye: pale, but with room for lights above it. */
export const UNDYED = '#ECDCD3';

const UNDYED_TONE: Tone = {
  hi: '#FFFFFF',
  light: '#FFF6EC',
  base: UNDYED,
  dark: '#C6B0AA',
  deep: '#987E84',
  ink: '#5C4656',
};
/** The steps of hair in a colour: like the game's own dyes, a colour is multiplied with the pale hair. */
export function dyed(colour: string): Tone {
  const own = rgb(colour).map((part, i) => part / rgb(UNDYED)[i]);
  const step = (pale: string) => hex(rgb(pale).map((part, i) => Math.min(255, part * own[i])));
  return Object.fromEntries(Object.entries(UNDYED_TONE).map(([name, pale]) => [name, step(pale)])) as unknown as Tone;
}
/** The same in the shade of the head. */
export const shaded = ({ hi: _, light, base, dark, deep, ink }: Tone): Tone => ({
  hi: light,
  light: base,
  base: dark,
  dark: deep,
  deep: mix(deep, ink, 0.6),
  ink,
});

/** Steps of hair as the light falls on a whole head of it: bright above, calm and dark towards the neck. */
export function inLight({ hi, light, base, dark, deep, ink }: Tone, x = -34, y = -10, r = 350): Tone {
  const falling = (...colours: string[]) => radAt(colours, x, y, r);
  return {
    hi: radAt([hi, [hi, 0.75, 0.3], [light, 0, 0.66]], x, y, r),
    light: falling(light, light, base, mix(base, dark, 0.5), dark),
    base: falling(mix(base, light, 0.4), base, mix(base, dark, 0.55), dark, mix(dark, deep, 0.5)),
    dark,
    deep: falling(mix(deep, dark, 0.4), deep, mix(deep, ink, 0.3), mix(deep, ink, 0.5)),
    ink: mix(deep, ink, 0.6),
  };
}

/** How a dye looks on it. */
export const inDye = (dye: string) => hex(rgb(dye).map((part, i) => (part * rgb(UNDYED)[i]) / 255));

/** Locks written as "x,y x,y", each with its width; the ones named first lie below. */
export type Fall = readonly [path: string, width: number];
/** The locks of one side; they swing in turn. */
export const curls = (list: readonly Fall[], side = 1) =>
  list.map(([path, width], i) => ringlet(path, width, side, i % 2 ? 1 : -1));
export const bothSides = (list: readonly Fall[]) => [...curls(list, -1), ...curls(list)];

/** Locks that spring up from one point and fall over on all sides, those in the middle above the others. */
export function fountain(y: number, reach: number, rise: number, count: number, width: number): Ringlet[] {
  const next = random(count * 13);
  return Array.from({ length: count }, (_, i): Ringlet => {
    const out = ((i + 0.5) / count) * 2 - 1;
    const side = Math.sign(out);
    const far = Math.abs(out) * (0.94 + next() * 0.12);
    const top = y - rise * (1.12 - far * 0.55) * (0.94 + next() * 0.12);
    const x = side * reach * (0.2 + 0.8 * far);
    return {
      path: [
        [side * far * 44, y],
        [x * 0.5, top + 16],
        [x * 0.8, top],
        [x * 1.02, top + 12],
        [x * 1.08 + side * 4, top + 38],
        [x * 0.86, top + 62],
      ],
      width: width * (0.9 + next() * 0.2),
      turn: i % 2 ? 1 : -1,
    };
  }).sort((p, q) => Math.abs(q.path[2][0]) - Math.abs(p.path[2][0]));
}

export const cast = (d: string) => soft(d, '#7A3526', 0.4, 5);
export const scalp = (colour: string, d: string) => clay(curve(points(d)), ramp(colour).dark, { depth: 8 });
