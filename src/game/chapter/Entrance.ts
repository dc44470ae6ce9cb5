import type { NodeProps, ParticleEffect } from '../../engine';
import { type Act, hide, move, put, type Stage, show, wait } from './acts';

/**
 * How a chapter's person enters and leaves the dressing room for the first time. She says hello for 1.4 seconds and then
 * walks off to the right; when she has gone, the stage belongs to the things for a moment.
 */
export interface Entrance {
  /** How dark the room lies before her world at first, from 0 to 255. */
  dark?: number;
  /** Where she is at first: a smaller scale brings her towards the arch. `outside` is beyond the left edge. */
  from?: NodeProps | 'outside';
  /** Seconds from her first step until she is out of sight, if she is in a hurry. */
  leavesIn?: number;
  /** By their place: behind her, between her and the viewer, or at an edge of the screen, from which they are counted. */
  things?: Partial<Record<ThingPlace, Record<string, Thing>>>;
  /** What happens, side by side. */
  tracks: readonly (readonly Act<Stage>[])[];
}

/** The nodes that hold the things of each place. */
export const HOLDERS = { behind: 'view/behind', before: 'before', left: 'left', right: 'right' } as const;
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
