/** What the grounds of all final shows are made of. They cover every screen; she stands at `FEET`. */

import { CHAPTERS, type ChapterNumber } from '../../tables/chapterNumbers';
import { worlds } from '../chapter/worlds';
import { at, type Box, blur, clip, fill, glow, lin, line, rect, soft } from '../kit';

export const GROUND: Box = [-500, -900, 1000, 1800];
export const FEET = 585;
/** Where floor and back meet. */
export const HORIZON = 430;

/** Her world, as large as the screen and a little out of focus: the camera looks at her. */
export const world = (chapter: ChapterNumber, softness = 2.2) =>
  blur(at(0, 249, worlds[CHAPTERS.indexOf(chapter)](), 2.06), softness, 1, GROUND);

export const all = (paint: string, opacity = 1) => fill(rect(...GROUND), paint, opacity);

/** Haze in which every outfit stands out. */
export const haze = (colour: string, opacity = 0.75, y = -30) => glow(0, y, 330, colour, opacity, 620);

/** A wooden stage from the horizon on, with boards that run to her. */
export const boards = (light: string, dark: string, y = HORIZON) =>
  fill(rect(-500, y, 1000, 900 - y), lin([dark, light, light])) +
  clip(
    rect(-500, y, 1000, 900 - y),
    Array.from({ length: 19 }, (_, i) => line(`M${(i - 9) * 62} ${y}L${(i - 9) * 150} 900`, dark, 3, 0.7)).join(''),
  ) +
  line(`M-500 ${y}H500`, '#FFFFFF', 4, 0.4);

/** Light on the floor. */
export const lit = (light: string) => glow(0, FEET, 330, light, 0.85, 74);

/** Under her shoes, around its middle. It comes and goes with her. */
export const shadow = (colour: string) => soft('M-120 0a120 17 0 1 0 240 0a120 17 0 1 0 -240 0Z', colour, 0.32, 9);
