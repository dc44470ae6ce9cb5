/**
 * What all her hair is made of. The game dyes hair by multiplication, so it is drawn without colour; what no dye may
 * touch lies on layers of its own: the shade on the forehead, the light, and all that is woven in.
 */
import { at, blur, brush, clip, define, lerp, type Point, ramp, soft } from '../../kit';
import { headShape } from '../../person/face';
import { type Hairstyle, parting } from '../../person/hair';
import { points } from '../../person/points';
import type { Guides } from '../../person/strands';
import { who } from '../face';

/** Hair whose upper strands hang on a bone of their own, so that they swing after the lower ones. */
interface Swinging {
  under(colour?: string): string;
  over(colour?: string): string;
}

/** A hairstyle for the dye: each layer is a picture of its own. */
export interface Cut {
  front(colour?: string): string;
  /** On the face, under the hair. */
  shade(): string;
  /** Light on the front hair. */
  gleam(): string;
  middle: Swinging;
  /** On the upper strands of `middle`. */
  woven(): string;
  back: Swinging;
  /** On the upper strands of `back`. */
  wovenBack(): string;
}

const NEUTRAL = '#8E8286';
/** Turns hair of any colour into light and shade for a dye. Its shade leans to plum, so that no dye turns grey. */
export function dyeable(draw: (colour: string) => string): string {
  const weights = (gain: number, floor: number) =>
    [0.3, 0.59, 0.11].map((share) => (share * gain).toFixed(3)).join(' ') + ` 0 ${floor}`;
  const matrix = `${weights(1.5, 0.12)} ${weights(1.68, 0)} ${weights(1.56, 0.09)} 0 0 0 1 0`;
  const filter = define(
    `<filter id="@" filterUnits="userSpaceOnUse" x="-240" y="-100" width="480" height="700" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values="${matrix}"/></filter>`,
  );
  return `<g filter="url(#${filter})">${draw(NEUTRAL)}</g>`;
}

/** The cut in one colour, for figures that never change it. */
export const worn = (cut: Cut): Hairstyle => ({
  front: (colour) => cut.shade() + cut.front(colour) + cut.gleam(),
  middle: (colour) => cut.middle.under(colour) + cut.middle.over(colour) + cut.woven(),
  back: (colour) => cut.back.under(colour) + cut.back.over(colour) + cut.wovenBack(),
});

export const cast = (outline: string, opacity = 0.3) =>
  clip(headShape(who), at(2, 9, soft(outline, '#B4513F', opacity, 5)));
/** The shade of a fringe on the hair behind it. */
export const under = (hair: string, fringeOutline: string, colour: string) =>
  clip(hair, at(2, 7, soft(fringeOutline, ramp(colour).ink, 0.45, 5)));

/** Light on hair that runs between two guides: broad and soft, with a few fine lines in it. */
export const gleams = (guides: Guides, from: number, to: number, count = 7, side = 1) => {
  const [a, b] = guides.map((text) => points(text).map(([x, y]): Point => [x * side, y]));
  const strokes = (width: number, opacity: number, step: number, more: number) =>
    Array.from({ length: Math.ceil(count / step) }, (_, i) => {
      const shift = ((i * 5) % 4) * 0.022;
      const path = lerp(a, b, (i * step + 0.5) / count);
      return brush(path, width, '#FFF8F0', opacity, { t0: from + shift - more, t1: to - shift + more, count: 16 });
    }).join('');
  return blur(strokes(8, 0.3, 1, 0.02), 2.4) + blur(strokes(2, 0.55, 2, 0.05), 0.6);
};

/** Where the hair parts. It lies on the light's layer: skin takes no dye. */
export const untinted = (path: string) => parting(path, '#A08078');
