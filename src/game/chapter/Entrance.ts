import type { Ease, NodeProps, ParticleEffect } from '../../engine';
import { type Act, hide, move, put, type Stage, show, wait } from './acts';

/**
 * How a chapter's person enters and leaves the dressing room for the first time. She says hello for 1.4 seconds and then
 * goes; when she has gone, the stage belongs to the things for a moment.
 */
export interface Entrance {
  /** How dark the room lies before her world at first, from 0 to 255. */
  dark?: number;
  /** Where she is at first: a smaller scale brings her towards the arch. `outside` is beyond the left edge. */
  from?: NodeProps | 'outside';
  /** Her way out, if she doesn't simply walk off to the right. It takes 4 seconds at most. */
  leaves?: readonly Leg[];
  /**
   * By their place: in her world, behind her, between her and the viewer, or at an edge of the screen, from which they are
   * counted.
   */
  things?: Partial<Record<ThingPlace, Record<string, Thing>>>;
  /** What happens, side by side. */
  tracks: readonly (readonly Act<Stage>[])[];
}

/** A piece of her way. */
export interface Leg {
  /** Where it ends: 0 is the middle, 1 lies beyond the right edge and -1 beyond the left one. */
  to: number;
  seconds: number;
  ease?: Ease;
  /** What she does meanwhile, if she doesn't walk. */
  moves?: string;
}

/** The nodes that hold the things of each place. */
export const HOLDERS = {
  far: 'view/dressBG/far',
  behind: 'view/behind',
  before: 'before',
  left: 'left',
  right: 'right',
} as const;
export type ThingPlace = keyof typeof HOLDERS;

/** A picture or an effect. It waits until a track shows it, unless it is `active`. */
export interface Thing extends NodeProps {
  picture?: string;
  effect?: ParticleEffect;
}

/** Her world is paler while clothes are chosen before it. */
export const WORLD_BEHIND_CLOTHES = 150;

// What tracks move

export const thing = (place: ThingPlace, name: string) => `${HOLDERS[place]}/${name}`;
export const CAMERA = '';
export const HER = 'way';
export const DARK = 'view/dressBG/dark';

/** Lets something be there for a while. */
export const appear = (path: string, from: number, seconds: number): Act<Stage>[] => [
  wait(from),
  show(path),
  wait(seconds),
  hide(path),
];

/** The camera starts near a place and draws back. */
export const drawBackFrom = (x: number, y: number, scale: number, seconds: number): Act<Stage>[] => [
  put(CAMERA, { x: -x * scale, y: -y * scale, scale }),
  move(CAMERA, seconds, { x: 0, y: 0, scale: 1 }, 'sineInOut'),
];
