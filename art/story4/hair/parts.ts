/** What her hairstyles share. */
import { clip, curve, flip, soft } from '../../kit';
import type { Hairstyle } from '../../person/hair';
import { points } from '../../person/points';
import { headOutline } from '../face';

export const cast = (outline: string) =>
  clip(headOutline, `<g transform="translate(3 9)">${soft(outline, '#A8503A', 0.36, 4.5)}</g>`);
/** From the left ear over the crown to the right ear. */
export const CROWN = '-92,156! -102,138 -106,106 -97,68 -75,32 -40,8 0,2 40,8 75,32 97,68 106,106 102,138 92,156!';

export const both = (path: string, side: number) => curve(flip(points(path), side));

type Part = (colour?: string) => string;
/** Hair whose upper strands hang on a bone of their own, so that they swing after the lower ones. */
export interface Swinging extends Hairstyle {
  under: Part;
  over: Part;
}
export const swinging = (under: Part, over: Part, rest: Hairstyle): Swinging => ({
  ...rest,
  under,
  over,
  back: (colour) => under(colour) + over(colour),
});
