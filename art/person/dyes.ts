/** Hair dyes. The game multiplies them with pale hair. Pure data. */
import { hex, mix, rgb } from '../kit/colour';

/** In the order of their pictures, `color_1` to `color_7`. */
export const DYES = ['#8F624C', '#8DB3AB', '#322D52', '#604F47', '#E9FF7A', '#7EC9FF', '#ECE2EB'] as const;

/** The light that curls throw back in each dye; curls without a dye throw back `BARE_LIGHT`. */
export const LIGHTS = ['#FFB26E', '#8CFFE0', '#9A8CFF', '#FF5C7C', '#FFB44A', '#D8F4FF', '#FFFFFF'] as const;
export const BARE_LIGHT = '#F0844E';
/** Chapter 2's fresh haircut, before the dye. */
export const HAIRCUT = '#504B34';

/** The numbers of the dyes that a chapter offers, in the order of its options. */
export const DYE_LISTS: Readonly<Record<number, readonly number[]>> = {
  2: [1, 2, 3, 4, 5],
  3: [2, 3, 4, 5, 6, 7],
  7: [1, 2, 3, 5, 6, 7],
};
export const dyesOf = (chapter: number) => DYE_LISTS[chapter].map((number) => DYES[number - 1]);
export const lightsOf = (chapter: number) => DYE_LISTS[chapter].map((number) => LIGHTS[number - 1]);
/**
 * The light reaches only the curls in front: what hangs behind them takes its hue, and stays as dark as its dye. Behind
 * bright curls a very dark dye would look black.
 */
export function behind(colour: string, light: string): string {
  const brightness = (of: string) => rgb(of).reduce((sum, part) => sum + part, 0);
  const lit = mix(colour, light, 0.45);
  const share = Math.max(brightness(colour) / brightness(lit), 0.75);
  return hex(rgb(lit).map((part) => part * share));
}
/** A colour as the game's nodes take it. */
export const tintOf = (colour: string) => Number.parseInt(colour.slice(1), 16);
export const dyeTints = (chapter: number) => dyesOf(chapter).map(tintOf);
