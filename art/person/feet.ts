/** Feet stay where they stand while the hips above them move. Plain data, no drawing. */
import { Track } from '../../src/engine/keys';
import type { AnimationData, Key, SkeletonData } from '../../src/engine/skeletonData';
import { ankle, heroine, hip, knee, type Side } from './measures';
import type { Pose } from './motion';

type Place = readonly [x: number, y: number];

const RADIANS = Math.PI / 180;
const turned = ([x, y]: Place, degrees: number): Place => {
  const [cos, sin] = [Math.cos(degrees * RADIANS), Math.sin(degrees * RADIANS)];
  return [x * cos + y * sin, y * cos - x * sin];
};
const from = (a: Place, b: Place): Place => [b[0] - a[0], b[1] - a[1]];
/** How far it is turned from hanging down. */
const slope = ([x, y]: Place) => Math.atan2(x, y) / RADIANS;

/** Where the hips are, and how far a knee is bent. */
interface Stance {
  x: number;
  y: number;
  angle: number;
  bend: number;
}

/** How a thigh reaches from there to the foot. */
function reach(side: Side, { x, y, angle, bend }: Stance, who = heroine) {
  const place = ([px, py]: readonly [number, number, ...unknown[]]): Place => [px * who.width, py];
  const [top, middle, foot] = [place(hip(side, who)), place(knee(side, who)), place(ankle(side, who))];
  const pelvis: Place = [0, who.frame.waist[1] + 48];
  const moved = turned(from(pelvis, top), angle);
  const way = from([pelvis[0] + moved[0] + x, pelvis[1] + moved[1] - y], foot);
  const [thigh, shin] = [from(top, middle), turned(from(middle, foot), bend)];
  const [across, down] = [thigh[0] + shin[0], thigh[1] + shin[1]];
  const length = Math.sqrt(way[0] ** 2 + way[1] ** 2 - across ** 2) / down;
  const turn = slope(way) - slope([across, down * length]) - angle;
  // a little with the shin, for the sake of high boots
  return { angle: turn, scaleY: length, foot: -0.6 * (angle + turn + bend) };
}

const LEGS = [
  [-1, 'L'],
  [1, 'R'],
] as const;

/** A pose with both feet on the ground, wherever it has the hips. What it says of the feet turns the toes. */
export function standing(pose: Pose, who = heroine): Pose {
  const legs: Pose = {};
  for (const [side, end] of LEGS) {
    const [x, y, angle] = ['hips.x', 'hips.y', 'hips.angle'].map((name) => pose[name] ?? 0);
    const leg = reach(side, { x, y, angle, bend: pose[`shin${end}.angle`] ?? 0 }, who);
    legs[`thigh${end}.angle`] = leg.angle;
    legs[`thigh${end}.scaleY`] = leg.scaleY;
    legs[`foot${end}.angle`] = leg.foot + (pose[`foot${end}.angle`] ?? 0);
  }
  return { ...pose, ...legs };
}

/** Hips and legs as they are drawn: what a walk starts from. */
export const LEVEL: Pose = {
  'hips.x': 0,
  'hips.angle': 0,
  'skirt.angle': 0,
  ...Object.fromEntries(LEGS.flatMap(([, end]) => ['thigh', 'shin', 'foot'].map((name) => [`${name}${end}.angle`, 0]))),
};

const STEP = 1 / 15;

/** The same movement with feet that don't slide. A leg that does something by itself keeps that. */
function planted(animation: AnimationData, who = heroine): AnimationData {
  const { bones, duration } = animation;
  const { hips, root } = bones;
  if (!hips) return animation;
  // whoever jumps leaves a smaller shade behind
  const shade = root?.y?.map(([time, y, ...easing]): Key => [time, 1 - Math.max(0, y) / 140, ...easing]);
  const tracks = [hips.x, hips.y, hips.angle].map((keys) => new Track(keys ?? [[0, 0]]));
  const moves = Math.max(...[hips.x, hips.y, hips.angle].map((keys) => keys?.length ?? 0)) > 1;
  const steps = moves ? Math.ceil(duration / STEP) : 0;
  const times = Array.from({ length: steps + 1 }, (_, i) => (steps ? (duration * i) / steps : 0));
  const legs: AnimationData['bones'] = {};
  for (const [side, end] of LEGS) {
    const [thigh = {}, shin = {}, foot = {}] = ['thigh', 'shin', 'foot'].map((name) => bones[name + end]);
    // the shins swing in a jump, and the feet come down where they were
    const leaps = root?.y && (thigh.angle?.length ?? 0) < 2;
    const own = [thigh.scaleY, leaps ? undefined : shin.angle, shin.scaleY, foot.angle];
    if (own.some((keys) => keys && keys.length > 1)) continue;
    const bend = shin.angle?.[0][1] ?? 0;
    const at = times.map((time) => {
      const [x, y, angle] = tracks.map((track) => track.at(time));
      return reach(side, { x, y, angle, bend }, who);
    });
    const toes = (foot.angle?.[0][1] ?? at[0].foot) - at[0].foot;
    const keys = (value: (leg: (typeof at)[number]) => number) =>
      at.map((leg, i): Key => [times[i], Math.round(value(leg) * 1000) / 1000]);
    legs[`thigh${end}`] = { ...thigh, angle: keys((leg) => leg.angle), scaleY: keys((leg) => leg.scaleY) };
    legs[`foot${end}`] = { ...foot, angle: keys((leg) => leg.foot + toes) };
  }
  return { ...animation, bones: { ...bones, ...legs, ...(shade && { ground: { scaleX: shade, scaleY: shade } }) } };
}

/** A walk in which one foot always carries: the longer leg is never shorter than the way to the ground. */
function striding(animation: AnimationData, who = heroine): AnimationData {
  const { bones, duration } = animation;
  const { hips, thighL, thighR, shinL, shinR } = bones;
  const [y, ...scales] = [hips?.y, thighL?.scaleY, thighR?.scaleY, shinL?.scaleY, shinR?.scaleY].map(
    (keys, i) => new Track(keys ?? [[0, i ? 1 : 0]]),
  );
  const steps = Math.ceil((duration / STEP) * 2);
  const times = Array.from({ length: steps + 1 }, (_, i) => (duration * i) / steps);
  const thigh = knee(1, who)[1] - hip(1, who)[1];
  const keys = (own: number, other: number, reaching: boolean) =>
    times.map((time): Key => {
      const longer = Math.max(scales[own].at(time), scales[other].at(time));
      const way = reaching ? 1 + y.at(time) / thigh : 1;
      return [time, Math.round((scales[own].at(time) / longer) * way * 1000) / 1000];
    });
  return {
    ...animation,
    bones: {
      ...bones,
      thighL: { ...thighL, scaleY: keys(0, 1, true) },
      thighR: { ...thighR, scaleY: keys(1, 0, true) },
      shinL: { ...shinL, scaleY: keys(2, 3, false) },
      shinR: { ...shinR, scaleY: keys(3, 2, false) },
    },
  };
}

/** Movements that are put together when somebody is first seen: the game's start has no time for them. */
export function whenSeen(make: () => SkeletonData['animations']) {
  let own: SkeletonData['animations'] | undefined;
  return () => {
    own ??= make();
    return own;
  };
}

/** Each movement is worked out when it is first asked for: all of them together would delay the game's start. */
export function onFeet(animations: SkeletonData['animations'], who = heroine): SkeletonData['animations'] {
  const grounded: SkeletonData['animations'] = {};
  for (const [name, animation] of Object.entries(animations)) {
    let own: AnimationData | undefined;
    const get = () => {
      own ??= /walk/i.test(name) ? striding(animation, who) : planted(animation, who);
      return own;
    };
    Object.defineProperty(grounded, name, { enumerable: true, get });
  }
  return grounded;
}
