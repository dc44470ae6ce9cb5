/**
 * What all hair of the editor is made of: curls, a ball twice as wide as her face. The game tints them, so their own
 * pictures are pale; ornaments and the light on the curls have a layer that no dye reaches.
 */
import { clay, curve, hex, mix, ramp, random, rgb, soft, type Tone } from '../../kit';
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

/** How a dye looks on it. */
export const inDye = (dye: string) => hex(rgb(dye).map((part, i) => (part * rgb(UNDYED)[i]) / 255));

/** Locks written as "x,y x,y", each with its width; the ones named first lie below. */
export type Fall = readonly [path: string, width: number];
/** The locks of one side; they swing in turn. */
export const curls = (list: readonly Fall[], side = 1) =>
  list.map(([path, width], i) => ringlet(path, width, side, i % 2 ? 1 : -1));
export const bothSides = (list: readonly Fall[]) => [...curls(list, -1), ...curls(list)];

/** Locks that spring from one point and fall over on all sides, those in the middle above the others. */
export function fountain(y: number, reach: number, rise: number, count: number, width: number): Ringlet[] {
  const next = random(count * 13);
  return Array.from({ length: count }, (_, i): Ringlet => {
    const angle = ((((i + 0.5) / count) * 2 - 1) * 118 * Math.PI) / 180;
    // None rises straight up: it would fall back on itself.
    const [ux, uy] = [Math.sign(angle) * (0.34 + 0.66 * Math.abs(Math.sin(angle))), Math.cos(angle)];
    const far = 0.92 + next() * 0.16;
    return {
      path: [
        [ux * 10, y],
        [ux * reach * 0.5 * far, y - uy * rise * 0.82 - 8],
        [ux * reach * 0.94 * far, y - uy * rise * 0.86 + 2],
        [ux * reach * 1.04 * far, y - uy * rise * 0.5 + 26],
      ],
      width: width * (0.9 + next() * 0.2),
      turn: i % 2 ? 1 : -1,
    };
  }).sort((p, q) => Math.abs(q.path[2][0]) - Math.abs(p.path[2][0]));
}

export const cast = (d: string) => soft(d, '#7A3526', 0.4, 5);
export const scalp = (colour: string, d: string) => clay(curve(points(d)), ramp(colour).dark, { depth: 8 });
