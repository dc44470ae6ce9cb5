import { boardEffects } from './effects/board';
import { careEffects } from './effects/care';
import type { Effect } from './effects/Effect';
import { interfaceEffects } from './effects/interface';
import { puzzleEffects } from './effects/puzzle';
import { renderEffect } from './effects/render';
import { rewardEffects } from './effects/rewards';
import { roomEffects } from './effects/room';
import { tunes as music } from './music';
import { renderTune, type Tune } from './music/render';

/** A finished sound: one channel for an effect, two for music. */
export interface RenderedClip {
  sampleRate: number;
  channels: Float32Array[];
}

const sounds = {
  ...interfaceEffects,
  ...rewardEffects,
  ...boardEffects,
  ...careEffects,
  ...roomEffects,
  ...puzzleEffects,
};
const effects: Record<string, Effect> = sounds;

/** The game knows what it can play from these types alone: the recipes stay with the worker that renders them. */
export type SoundName = keyof typeof sounds;
export type TuneName = keyof typeof music;

const tunes: Record<string, Tune> = music;

/** The names of all clips. */
export const clipNames: readonly string[] = [...Object.keys(tunes), ...Object.keys(effects)].sort();

/** Whether there is a clip of that name. */
export function hasClip(name: string): boolean {
  return clipNames.includes(name);
}

/** Whether the clip can repeat without a gap. */
export function isLoop(name: string): boolean {
  return Object.hasOwn(tunes, name) || effects[name]?.loop !== undefined;
}

/** Renders a clip: a few milliseconds for an effect, a second or so for a tune. The same every time. */
export function renderClip(name: string): RenderedClip {
  if (Object.hasOwn(tunes, name)) return renderTune(name, tunes[name]);
  if (Object.hasOwn(effects, name)) return renderEffect(name, effects[name]);
  throw new Error('no such clip: ' + name);
}
