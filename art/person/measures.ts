/** What makes one person's body and face differ from another's, without any drawing, so that the running game can load
 *  it too. All parts are drawn on one canvas: x = 0 is the middle, y grows downwards, the crown is at 28, the ground at
 *  1040. Temples, ears, mouth and the distance of the eyes are everybody's, so hair, jewellery and tools fit all. */
import type { Joint, Point } from '../kit';
import { SKIN, type Skin } from '../kit/palette';
import { joints, points } from './points';

/** -1 is the viewer's left, 1 the viewer's right. */
export type Side = -1 | 1;

export const GROUND = 1040;

/** The joints and outlines of a kind of body. */
export interface Frame {
  /** Six joints from the shoulder over the elbow (the fourth) to the wrist. */
  arms: Record<Side, readonly Joint[]>;
  /** Eight joints from the hip over the knee (the fourth) to the ankle. */
  legs: Record<Side, readonly Joint[]>;
  /** Where the limbs turn, on the viewer's right. */
  shoulder: Point;
  hip: Point;
  waist: Point;
  /** Right halves from top to bottom. */
  torso: readonly Point[];
  neck: readonly Point[];
  /** How much larger hands and feet are than drawn. */
  hand: number;
  foot: number;
}

export const WOMAN: Frame = {
  // The left arm hangs open, the right one is bent a little and can hold a bag.
  arms: {
    [-1]: joints('-47,296,13 -66,332,16.5 -82,388,14 -93,434,12.6 -100,486,12.2 -103,532,9'),
    1: joints('47,296,13 66,332,16.5 84,388,14 98,434,12.6 104,486,12.2 102,532,9'),
  },
  // The weight rests on the left leg; the other one is relaxed and steps out.
  legs: {
    [-1]: joints('-33,545,34 -34,618,32 -30,690,25 -26,752,18.5 -28,818,20.5 -26,885,15 -23,945,10.2 -22,982,10.5'),
    1: joints('33,545,34 38,618,32 41,690,25 40,752,18.5 46,818,20.5 51,885,15 54,945,10.2 56,982,10.5'),
  },
  shoulder: [52, 304],
  hip: [33, 540],
  waist: [0, 432],
  torso: points('0,262 20,264 40,276 60,288 65,312 57,350 51,385 42,430 50,472 64,515 67,555 50,585 0,580'),
  neck: points('0,205 19,207 18,240 21,262 34,275 30,300 0,304'),
  hand: 1.16,
  foot: 1.16,
};

export const MAN: Frame = {
  arms: {
    [-1]: joints('-64,311,18 -85,350,21.5 -98,404,18.5 -107,452,16.4 -113,506,15.8 -115,556,11.4'),
    1: joints('64,311,18 85,350,21.5 99,404,18.5 109,452,16.4 115,506,15.8 116,556,11.4'),
  },
  legs: {
    [-1]: joints('-36,562,34 -39,632,33 -38,700,28 -36,760,22 -39,826,23 -40,890,17.5 -41,948,12.4 -41,984,12.4'),
    1: joints('36,562,34 42,632,33 46,700,28 48,760,22 53,826,23 57,890,17.5 60,948,12.4 62,984,12.4'),
  },
  shoulder: [68, 318],
  hip: [36, 556],
  waist: [0, 452],
  torso: points('0,270 28,272 50,284 76,298 88,324 84,364 76,404 66,452 62,488 68,528 70,566 50,598 0,594'),
  neck: points('0,205 33,208 31,244 33,268 52,284 46,312 0,318'),
  hand: 1.36,
  foot: 1.34,
};

/** Half-widths of the face from the cheeks down to the chin, and the height at which the chin ends. */
export interface FaceForm {
  cheek: number;
  lower: number;
  jaw: number;
  chin: number;
  foot: number;
}

/** Size and opening are shares of the heroine's; `corner` lifts the outer corner, below 0 it sinks. */
export interface EyeForm {
  size: number;
  opening: number;
  corner: number;
}

export interface Measures {
  /** Scales the whole figure; the scene applies it. */
  height: number;
  /** Stretches the body with its clothes, never the head; `broad` applies it. */
  width: number;
  frame: Frame;
  /** By how much the neck is longer, and its own width, which the body's does not change. */
  neck: { longer: number; width: number };
  face: FaceForm;
  eyes: EyeForm;
  skin: Skin;
  /** Fullness of the lips; a man's are thin and hardly shine. */
  lips: number;
  /** A straight bridge and a broad tip. */
  strongNose?: boolean;
}

/** The heroine of chapter 1, against whom everybody is measured. */
export const heroine: Measures = {
  height: 1,
  width: 1,
  frame: WOMAN,
  neck: { longer: 0, width: 1 },
  face: { cheek: 84, lower: 75, jaw: 50, chin: 20, foot: 241 },
  eyes: { size: 1, opening: 1, corner: 0 },
  skin: SKIN.peach,
  lips: 1,
};

// ---- places on the drawing, before it is made broader ----

export const arm = (side: Side, { frame } = heroine) => frame.arms[side];
export const leg = (side: Side, { frame } = heroine) => frame.legs[side];

/** Where the limbs turn. */
export const shoulder = (side: Side, { frame } = heroine): Point => [side * frame.shoulder[0], frame.shoulder[1]];
export const elbow = (side: Side, who = heroine): Point => [arm(side, who)[3][0], arm(side, who)[3][1]];
export const wrist = (side: Side, who = heroine): Point => [arm(side, who)[5][0], arm(side, who)[5][1]];
export const hip = (side: Side, { frame } = heroine): Point => [side * frame.hip[0], frame.hip[1]];
export const knee = (side: Side, who = heroine): Point => [leg(side, who)[3][0], leg(side, who)[3][1]];
export const ankle = (side: Side, who = heroine): Point => [leg(side, who)[7][0], leg(side, who)[7][1]];
export const NECK: Point = [0, 262];

/** Where the closed hand holds a bag. */
export const grip = (who = heroine): Point => [wrist(1, who)[0] + 1, wrist(1, who)[1] + 31];
export const GRIP = grip();
/** The middle of the eye on the viewer's right; the other one mirrors it. */
export const EYE = { x: 40, y: 154 };
/** How far the lashes sink below the eye's corners when it shuts, as a share of their height above them. */
export const LASHES_SINK = 0.65;
/** The height of the corners, below the eye's middle. */
export const eyeCorners = ({ size }: EyeForm) => 5 * size;
/** Where an earring hangs. */
export const lobe = (side: Side): Point => [side * 90, 181];
