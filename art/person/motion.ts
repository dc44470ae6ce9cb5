/** Writes animations down as data: steady waves for loops, poses at moments for gestures. */

import type { Ease } from '../../src/engine/easing';
import { Track } from '../../src/engine/keys';
import type { AnimationData, BoneChannel, Key } from '../../src/engine/skeletonData';

/** "bone.channel" and how far it moves away from the resting pose. */
export type Pose = Record<string, number>;

const REST: Record<BoneChannel, number> = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 };
const STEPS = 16;

function byBone(tracks: Record<string, Key[]>): AnimationData['bones'] {
  const bones: AnimationData['bones'] = {};
  for (const [name, keys] of Object.entries(tracks)) {
    const [bone, channel] = name.split('.') as [string, BoneChannel];
    bones[bone] ??= {};
    bones[bone][channel] = keys;
  }
  return bones;
}

/** How one channel swings in a loop: how far, how late (share of the loop) and how often. */
type Swing = readonly [size: number, late?: number, times?: number];

/** A loop without a seam: every channel swings evenly round its place in `stand`. */
export function loop(duration: number, stand: Pose, swings: Record<string, Swing>): AnimationData {
  const tracks: Record<string, Key[]> = {};
  for (const name of new Set([...Object.keys(stand), ...Object.keys(swings)])) {
    const middle = stand[name] ?? REST[name.split('.')[1] as BoneChannel];
    const [size, late = 0, times = 1] = swings[name] ?? [0];
    const value = (share: number) => middle + size * Math.sin(2 * Math.PI * (share * times - late));
    tracks[name] = size
      ? Array.from(
          { length: STEPS * times + 1 },
          (_, i): Key => [(duration * i) / STEPS / times, value(i / STEPS / times)],
        )
      : [[0, middle]];
  }
  return { duration, bones: byBone(tracks) };
}

/** What hangs on a moving part and comes after it: hair, skirt, bag. */
export interface Follower {
  bone: string;
  after: string;
  /** How much of the other's move it takes over; below 0 it is left behind. */
  share: number;
  late: number;
}

/** A gesture: poses at moments in seconds. It starts and ends in `stand`; a channel keeps still until a pose names it. */
export function gesture(
  duration: number,
  stand: Pose,
  moments: readonly (readonly [time: number, pose: Pose, easing?: Ease])[],
  followers: readonly Follower[] = [],
): AnimationData {
  const tracks: Record<string, Key[]> = {};
  const home = (name: string) => stand[name] ?? REST[name.split('.')[1] as BoneChannel];
  const names = new Set([...Object.keys(stand), ...moments.flatMap(([, pose]) => Object.keys(pose))]);
  for (const name of names) {
    const keys = moments
      .filter(([, pose]) => name in pose)
      .map(([time, pose, easing = 'sineInOut']): Key => [time, pose[name], easing]);
    tracks[name] = keys.length ? [[0, home(name)], ...keys, [duration, home(name), 'sineInOut']] : [[0, home(name)]];
  }
  for (const { bone, after, share, late } of followers) {
    const leader = tracks[after];
    if (!leader) continue;
    const start = home(`${bone}.angle`);
    const keys = leader
      .filter(([time]) => time > 0 && time + late < duration - 0.05)
      .map(([time, value]): Key => [time + late, start + (value - leader[0][1]) * share, 'sineInOut']);
    tracks[`${bone}.angle`] = [[0, start], ...keys, [duration, start, 'sineInOut']];
  }
  return { duration, bones: byBone(tracks) };
}

/** Poses at moments in seconds, as distances from where she stands. */
export type Act = readonly (readonly [time: number, pose: Pose, easing?: Ease])[];

/** How long an act takes to begin and to fade. */
const [BEGINS, FADES] = [0.45, 0.7];

/** At rest for longer: the breath goes on and on, and now and then a small act moves over it. */
export function telling(
  breath: AnimationData,
  breaths: number,
  acts: readonly Act[],
  followers: readonly Follower[] = [],
): AnimationData {
  const duration = breath.duration * breaths;
  const moments = acts.flatMap((act): Act => {
    const names = act.flatMap(([, pose]) => Object.keys(pose));
    const still: Pose = Object.fromEntries(names.map((name) => [name, REST[name.split('.')[1] as BoneChannel]]));
    return [[act[0][0] - BEGINS, still], ...act, [act[act.length - 1][0] + FADES, still]];
  });
  const told = gesture(duration, {}, moments, followers).bones;
  const bones: AnimationData['bones'] = {};
  for (const name of new Set([...Object.keys(breath.bones), ...Object.keys(told)])) {
    const [calm, moved] = [breath.bones[name] ?? {}, told[name] ?? {}];
    bones[name] = { ...calm, ...moved };
    for (const channel of Object.keys(calm) as BoneChannel[]) {
      const keys = calm[channel]!;
      if (keys.length < 2 && !moved[channel]) continue;
      const [under, over] = [new Track(keys), new Track(moved[channel] ?? [[0, REST[channel]]])];
      const steps = Math.round(duration * 10);
      bones[name][channel] = Array.from({ length: steps + 1 }, (_, i): Key => {
        const time = (duration * i) / steps;
        const value = under.at(time % breath.duration) + over.at(time) - REST[channel];
        return [time, Math.round(value * 1000) / 1000];
      });
    }
  }
  return { duration, bones };
}
