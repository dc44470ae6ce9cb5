import type { Ease } from './easing';

/** A figure of pictures on bones. Pictures are drawn on one common canvas, so a slot needs no place of its own. */
export interface SkeletonData {
  name: string;
  /** Parents stand before their children. */
  bones: BoneData[];
  /** In drawing order, back to front. */
  slots: SlotData[];
  animations: Record<string, AnimationData>;
  /** The names of its pictures begin so where they are copies of another skeleton's. */
  copies?: string;
}

export interface BoneData {
  name: string;
  parent?: string;
  /** The turning point, in the coordinates of the drawing (y grows downwards). */
  x: number;
  y: number;
  /** Its pictures hang from it, and bend below this height of the drawing: long hair. */
  limpBelow?: number;
}

export interface SlotData {
  name: string;
  bone: string;
  /** Sprite shown until another is set; without it the slot starts empty. */
  picture?: string;
  /** Resting opacity, 0 to 1; 1 if left out. Closed eyelids rest at 0. */
  opacity?: number;
  /**
   * Lets the picture bend: how much each bone moves a place of the drawing, by shares that make 1. Without it the whole
   * picture follows its slot's bone.
   */
  bends?: (x: number, y: number) => Record<string, number>;
}

/** Moves away from the resting pose. Lengths in design units with y up, angles in degrees counter-clockwise. */
export interface AnimationData {
  /** Seconds. */
  duration: number;
  bones: Record<string, Partial<Record<BoneChannel, Key[]>>>;
  /** Opacity 0 to 1 of slots that come and go in a movement, such as the eyelids of a blink. */
  slots?: Record<string, Key[]>;
}

export type BoneChannel = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY';

/** Value reached at a time; the easing shapes the way to it from the key before. */
export type Key = [time: number, value: number, easing?: Ease];
