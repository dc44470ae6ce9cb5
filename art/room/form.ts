import { type Clay, type Colour, clay, type Eye, eye, type Theme, VANISH, WALL } from '../kit';

/** 0 is the worn state before the makeover; 1 to 3 are the options, each with a silhouette of its own. */
export type Style = 0 | 1 | 2 | 3;
/** A piece of furniture, drawn around its front foot at 0,0 for the place that the eye sees it from. */
export type Piece = (style: Style, theme: Theme, eye: Eye) => string;
export type XY = [x: number, y: number];

/** Clay with the thin rich outline that furniture has. */
export const form = (d: string, colour: Colour, depth = 7, inside = '', more: Clay = {}) =>
  clay(d, colour, { depth, inside, line: 0.5, ...more });

/** The first, second or third of several things for the styles 1 to 3, the worn one first. */
export const pick = <T>(style: Style, ...choices: [T, T, T, T]) => choices[style];

/** The eye for a piece at `x` from the room's middle, `foot` below or above the floor line of the back wall (y up). */
export const eyeAt = (x: number, foot: number) => eye(VANISH[0] + x, WALL - foot);
