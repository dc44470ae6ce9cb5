/** The measures of every person, without any drawing, so that the running game can load them too.
 *  All parts are drawn on one canvas: x = 0 is the middle, y grows downwards, the crown is at 28, the ground at 1040. */
import type { Joint, Point } from '../kit';
import { joints } from './points';

/** -1 is the viewer's left, 1 the viewer's right. */
export type Side = -1 | 1;

export const GROUND = 1040;

/** The viewer's left arm hangs open, the right one is bent a little and can hold a bag. */
const ARMS: Record<Side, Joint[]> = {
  [-1]: joints('-47,296,13 -66,332,16.5 -82,388,14 -93,434,12.6 -100,486,12.2 -103,532,9'),
  1: joints('47,296,13 66,332,16.5 84,388,14 98,434,12.6 104,486,12.2 102,532,9'),
};
/** The weight rests on the viewer's left leg; the other one is relaxed and steps out. */
const LEGS: Record<Side, Joint[]> = {
  [-1]: joints('-33,545,34 -34,618,32 -30,690,25 -26,752,18.5 -28,818,20.5 -26,885,15 -23,945,10.2 -22,982,10.5'),
  1: joints('33,545,34 38,618,32 41,690,25 40,752,18.5 46,818,20.5 51,885,15 54,945,10.2 56,982,10.5'),
};
export const arm = (side: Side) => ARMS[side];
export const leg = (side: Side) => LEGS[side];

/** Where the limbs turn. */
export const shoulder = (side: Side): Point => [side * 52, 304];
export const elbow = (side: Side): Point => [ARMS[side][3][0], ARMS[side][3][1]];
export const wrist = (side: Side): Point => [ARMS[side][5][0], ARMS[side][5][1]];
export const hip = (side: Side): Point => [side * 33, 540];
export const knee = (side: Side): Point => [LEGS[side][3][0], LEGS[side][3][1]];
export const ankle = (side: Side): Point => [LEGS[side][7][0], LEGS[side][7][1]];
export const NECK: Point = [0, 262];
export const WAIST: Point = [0, 432];

/** Where the closed hand holds a bag. */
export const GRIP: Point = [wrist(1)[0] + 1, wrist(1)[1] + 31];
/** The middle of the eye on the viewer's right; the other one mirrors it. */
export const EYE = { x: 40, y: 154 };
/** Where an earring hangs. */
export const lobe = (side: Side): Point => [side * 90, 181];
