/**
 * How she moves: quick and correct in the office, like a cat as soon as nobody counts the hours. Plain data, no
 * drawing.
 */

import { Track } from '../../src/engine/keys';
import type { AnimationData, BoneData, Key, SkeletonData } from '../../src/engine/skeletonData';
import { onFeet, standing } from '../person/feet';
import { GRIP } from '../person/measures';
import { type Act, type Follower, gesture, loop, type Pose, telling } from '../person/motion';
import { palm } from '../person/movements';
import { people } from '../person/people';

type Place = readonly [x: number, y: number, ...rest: unknown[]];

// ---- what hangs and what stands ----

/** Each is asked for hundreds of times. */
const tracks = new Map<readonly Key[], Track>();

function valueAt(keys: readonly Key[], time: number) {
  const track = tracks.get(keys) ?? new Track(keys);
  tracks.set(keys, track);
  return track.at(time);
}

/** Where a point that moves with a bone lies at a time, without the moves of the bones from `below` upwards. */
function carried(bones: readonly BoneData[], { bones: moves }: AnimationData, on: string, time: number, below = '') {
  return (point: Place): Place => {
    let [x, y] = point;
    for (let name: string | undefined = on; name && name !== below; ) {
      const bone: BoneData = bones.find((one) => one.name === name)!;
      const value = (channel: 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY', rest = 0) => {
        const keys = moves[bone.name]?.[channel];
        return keys ? valueAt(keys, time) : rest;
      };
      const turn = (-value('angle') * Math.PI) / 180;
      const [dx, dy] = [(x - bone.x) * value('scaleX', 1), (y - bone.y) * value('scaleY', 1)];
      x = bone.x + value('x') + dx * Math.cos(turn) - dy * Math.sin(turn);
      y = bone.y - value('y') + dx * Math.sin(turn) + dy * Math.cos(turn);
      name = bone.parent;
    }
    return [x, y];
  };
}

const STEP = 1 / 20;
const LATE = 0.13;
const round = (value: number) => Math.round(value * 100) / 100;
const near = (angle: number) => angle - 360 * Math.round(angle / 360);

/** The bag hangs down from every hand and swings after it; the suitcase stands on its wheels and leans to the hand. */
function weighted(bones: readonly BoneData[], animation: AnimationData): AnimationData {
  const { duration } = animation;
  const times = Array.from({ length: Math.ceil(duration / STEP) + 1 }, (_, i) => Math.min(duration, i * STEP));
  const turned = (time: number) => {
    const place = carried(bones, animation, 'forearmR', (time + duration) % duration);
    const [[ax, ay], [bx, by]] = [place([0, 0]), place([0, 100])];
    return (Math.atan2(bx - ax, by - ay) * 180) / Math.PI;
  };
  const track = (value: (time: number) => number) => times.map((time): Key => [round(time), round(value(time))]);
  const swing = (time: number) => near(turned(time) - turned(time - LATE));
  let last = 0;
  const bag = track((time) => {
    // on from the last angle, so that nothing jumps where a half turn is passed
    last += near(-turned(time) - last);
    return last + 0.5 * swing(time);
  });
  const charm = track((time) => 0.6 * swing(time - LATE));
  const suitcase = track((time) => {
    const [x] = carried(bones, animation, 'forearmR', time % duration, 'root')(GRIP);
    return (Math.atan2(GRIP[0] - x, 490) * 180) / Math.PI;
  });
  return {
    ...animation,
    bones: { ...animation.bones, bag: { angle: bag }, charm: { angle: charm }, case: { angle: suitcase } },
  };
}

// ---- the movements ----

/** At ease: the weight on the other leg than most people's, the head a little aside as if she listened. */
const STAND: Pose = {
  ...standing({ 'hips.x': 9, 'hips.angle': 2.4, 'shinL.angle': -8 }, people.zhixia),
  'chest.angle': -4.6,
  'armL.angle': -1,
  'armR.angle': 6,
  'forearmL.angle': 3,
  'head.angle': -3,
  'hairBack.angle': 2,
  'hairOver.angle': 2,
  'hairMiddle.angle': 1,
};
/** Off work: one hand at the hip, in the other the cat may look round. */
const AT_EASE: Pose = {
  ...STAND,
  'armL.angle': -37,
  'forearmL.angle': 86,
  'armR.angle': -3,
  'forearmR.angle': 12,
};

/** Hair and skirt come after the body, the skirt only a little, as shorts hang on the same bone; a tail of hair swings widely. */
const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -1.1, late: 0.12 },
  { bone: 'hairOver', after: 'head.angle', share: -1.35, late: 0.24 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.7, late: 0.2 },
  { bone: 'skirt', after: 'hips.x', share: -0.03, late: 0.08 },
  { bone: 'hem', after: 'hips.x', share: -0.05, late: 0.14 },
];

const resting = (stand: Pose) =>
  loop(4.8, stand, {
    'hips.x': [-5],
    'hips.y': [-1.2, 0, 2],
    'thighL.angle': [0.65],
    'thighR.angle': [0.65],
    'chest.angle': [-1.1, 0.04],
    'chest.scaleY': [0.006, 0.1, 2],
    'armL.angle': [-1.8, 0.12],
    'armR.angle': [-1.2, 0.12],
    'forearmL.angle': [-2.4, 0.18],
    'forearmR.angle': [-1.4, 0.18],
    'head.angle': [2.6, 0.1],
    'hairBack.angle': [-3.2, 0.22],
    'hairOver.angle': [-4.4, 0.3],
    'hairMiddle.angle': [-1.4, 0.22],
    'skirt.angle': [0.2, 0.12],
    'hem.angle': [0.4, 0.2],
  });

/** Eight hours over a keyboard: the head rolls from shoulder to shoulder until something cracks. */
const NECK_ROLL: Act = [
  [3.5, { 'head.angle': -9, 'head.y': -3, 'chest.angle': 1, 'armR.angle': 3 }],
  [4.2, { 'head.angle': -2, 'head.y': -7 }],
  [4.9, { 'head.angle': 12, 'head.y': -2, 'chest.angle': -1.4, 'armR.angle': -2 }],
  [5.3, { 'head.angle': 14, 'head.y': 0 }, 'backOut'],
  [5.8, { 'head.angle': 2, 'head.y': 3, 'chest.scaleY': 1.012, 'armR.angle': 0 }],
];
/** She lifts what she carries to her face: is it still there? */
const LOOK_AT_BAG: Act = [
  [9.6, { 'armR.angle': -2, 'forearmR.angle': 146, 'head.angle': -9, 'head.y': -4, 'hips.x': -6 }, 'sineOut'],
  [10.2, { 'forearmR.angle': 150, 'head.angle': -12 }],
  [10.5, { 'forearmR.angle': 140, 'head.angle': -7 }],
  [10.8, { 'forearmR.angle': 150, 'head.angle': -12 }],
  [11.3, { 'armR.angle': -2, 'forearmR.angle': 140, 'head.angle': -8, 'hips.x': -5 }],
];

/** The same at home, with her face to the moon. */
const gazing = (idle: AnimationData): AnimationData => ({
  ...idle,
  bones: {
    ...idle.bones,
    head: {
      ...idle.bones.head,
      angle: idle.bones.head.angle!.map(([time, angle, ...ease]): Key => [time, angle - 5, ...ease]),
    },
  },
});

const mirror = loop(
  3.6,
  {},
  {
    'chest.scaleY': [0.005],
    'armL.angle': [0.8, 0.1],
    'armR.angle': [-0.8, 0.1],
    'hairBack.angle': [1, 0.15],
    'hairOver.angle': [1.5, 0.22],
    'hairMiddle.angle': [0.6, 0.2],
  },
);

/** Short quick steps; what hangs on her head bounces. */
const steps = (duration: number, more: Pose = {}) =>
  loop(
    duration,
    {
      'thighL.scaleY': 0.965,
      'thighR.scaleY': 0.965,
      'shinL.scaleY': 0.93,
      'shinR.scaleY': 0.93,
      'armL.angle': -9,
      'armR.angle': 7,
      'forearmL.angle': -8,
      ...more,
    },
    {
      'hips.x': [5],
      'hips.y': [6, 0.12, 2],
      'hips.angle': [2],
      'thighL.scaleY': [0.035],
      'shinL.scaleY': [0.07],
      'thighR.scaleY': [-0.035],
      'shinR.scaleY': [-0.07],
      'thighL.angle': [-2.6],
      'thighR.angle': [-2.6],
      'chest.angle': [-3, 0.04],
      'armL.angle': [11, 0.05],
      'armR.angle': [more['armR.angle'] ? 1 : 8, 0.05],
      'forearmL.angle': [9, 0.14],
      'forearmR.angle': [more['armR.angle'] ? 1 : 6, 0.14],
      'head.angle': [2, 0.08],
      'hairBack.angle': [6, 0.24],
      'hairOver.angle': [8, 0.36],
      'hairMiddle.angle': [3, 0.28],
      'skirt.angle': [0.9, 0.16],
      'hem.angle': [1.2, 0.3],
    },
  );

/** "Received!": two fingers to the brow, and off they go. */
const SALUTE: Pose = { 'armL.angle': -84, 'forearmL.angle': -122 };
const received = gesture(
  2.5,
  AT_EASE,
  [
    [0.14, { 'armL.angle': 5, 'hips.y': -5, 'head.angle': -1 }],
    [0.42, { ...SALUTE, 'hips.y': 3, 'chest.angle': -1.5, 'head.angle': 5, 'root.scaleY': 1.012 }, 'backOut'],
    [0.8, { ...SALUTE, 'hips.y': 0 }],
    [0.98, { 'armL.angle': -74, 'forearmL.angle': -72, 'head.angle': 8 }, 'sineOut'],
    [1.26, { ...SALUTE, 'head.angle': 4 }],
    [1.44, { ...SALUTE, 'root.scaleY': 1 }],
    [1.62, { 'armL.angle': -70, 'forearmL.angle': -66, 'head.angle': 8 }, 'sineOut'],
    [2.16, { 'armL.angle': 2, 'forearmL.angle': 5, 'hips.y': -2 }],
    ...palm(0.28, 1.92),
  ],
  TRAILING,
);

/** Both hands become paws, which beckon in turn. */
function paws(side: number): Pose {
  return {
    'root.y': 0,
    'hips.x': side * 16,
    'hips.y': -6,
    'hips.angle': side * 2.4,
    'thighL.angle': side * -4.4,
    'thighR.angle': side * -4.4,
    'chest.angle': side * -5,
    'head.angle': side * 11,
    'armL.angle': side < 0 ? -36 : -28,
    'forearmL.angle': side < 0 ? -152 : -118,
    'armR.angle': side < 0 ? 28 : 36,
    'forearmR.angle': side < 0 ? 112 : 146,
  };
}
const beckoning = gesture(
  2.7,
  AT_EASE,
  [
    [0.34, paws(-1), 'backOut'],
    [0.56, { 'root.y': 10 }],
    [0.8, paws(1)],
    [1.02, { 'root.y': 10 }],
    [1.26, paws(-1)],
    [1.48, { 'root.y': 10 }],
    [1.72, paws(1)],
    [1.94, { 'forearmR.angle': 118 }],
    [
      2.34,
      {
        'hips.y': 0,
        'armL.angle': -8,
        'armR.angle': 8,
        'forearmL.angle': 6,
        'forearmR.angle': 2,
        'chest.angle': 0,
        'head.angle': -6,
      },
    ],
    ...palm(0.16, 2.12),
  ],
  TRAILING,
);

/** Clear of her ponytail, and of buns and curls. */
const HIGH: Pose = { 'armL.angle': -112, 'forearmL.angle': -34, 'armR.angle': 102, 'forearmR.angle': 44 };
/** The working day is over: she stretches like a cat, up to the fingertips, first to one side, then to the other. */
const stretch = gesture(
  2.8,
  AT_EASE,
  [
    [
      0.24,
      { 'root.scaleY': 0.955, 'root.scaleX': 1.03, 'armL.angle': -14, 'armR.angle': 14, 'head.angle': 0, 'head.y': -3 },
    ],
    [
      0.74,
      {
        ...HIGH,
        'root.scaleY': 1.045,
        'root.scaleX': 0.98,
        'root.y': 5,
        'chest.angle': 0,
        'head.angle': 0,
        'head.y': 3,
      },
      'backOut',
    ],
    [
      1.14,
      {
        'chest.angle': -9,
        'hips.x': 15,
        'thighL.angle': -2,
        'thighR.angle': -2,
        'head.angle': -8,
        'armR.angle': 96,
        'forearmR.angle': 50,
      },
    ],
    [
      1.62,
      {
        'chest.angle': 9,
        'hips.x': -15,
        'thighL.angle': 2,
        'thighR.angle': 2,
        'head.angle': 9,
        'armL.angle': -108,
        'forearmL.angle': -40,
        'armR.angle': 108,
        'forearmR.angle': 36,
      },
    ],
    [1.86, { 'root.scaleY': 1.04, 'root.y': 5, 'head.y': 3 }],
    // elbows first: straight arms would leave a phone's screen
    [1.96, { 'armL.angle': -56, 'forearmL.angle': -70, 'armR.angle': 56, 'forearmR.angle': 66 }],
    [
      2.24,
      {
        'root.scaleY': 0.975,
        'root.scaleX': 1.015,
        'root.y': 0,
        'hips.x': 0,
        'thighL.angle': 0,
        'thighR.angle': 0,
        'chest.angle': 1,
        'armL.angle': 4,
        'armR.angle': -3,
        'forearmL.angle': 4,
        'forearmR.angle': 0,
        'head.angle': -7,
        'head.y': -3,
      },
    ],
    [2.5, { 'root.scaleY': 1.008, 'root.scaleX': 0.998 }],
    ...palm(0.46, 2.02),
  ],
  TRAILING,
);

/** The toe taps three times: an old habit of waiting rooms. Then the heel turns, because the shoe deserves it. */
const tapping = gesture(
  2.5,
  AT_EASE,
  [
    [
      0.4,
      {
        'hips.x': -12,
        'thighL.angle': 1.6,
        'thighR.angle': 7,
        'shinR.angle': 3,
        'footR.angle': 16,
        'chest.angle': 4,
        'head.angle': -9,
        'head.y': -4,
        'ground.x': -14,
        'ground.scaleX': 0.8,
        'armL.angle': -24,
        'forearmL.angle': 20,
        'armR.angle': 18,
        'forearmR.angle': -6,
      },
      'backOut',
    ],
    ...[0.62, 0.92, 1.22].flatMap((time): [number, Pose][] => [
      [time, { 'footR.angle': 2 }],
      [time + 0.15, { 'footR.angle': 18 }],
    ]),
    [1.62, { 'shinR.angle': 16, 'footR.angle': 6, 'thighR.angle': 5, 'head.angle': -11 }],
    [
      1.9,
      {
        'shinR.angle': 13,
        'footR.angle': 18,
        'armL.angle': -22,
        'armR.angle': 16,
        'head.y': -4,
        'hips.x': -11,
        'ground.x': -14,
        'ground.scaleX': 0.8,
      },
    ],
  ],
  TRAILING,
);

/** Still at work, on her feet: the head sinks, sinks, and starts up again. The hand never lets go of the phone. */
const dozing = gesture(
  4.6,
  { ...STAND, 'chest.angle': 0.4, 'head.angle': -2, 'armL.angle': -20, 'forearmL.angle': -106 },
  [
    [1.5, { 'head.angle': -9, 'head.y': -6, 'chest.angle': -1.4, 'hips.y': -3 }],
    [1.9, { 'head.angle': -7, 'head.y': -4 }],
    [3, { 'head.angle': -15, 'head.y': -11, 'chest.angle': -2.6, 'hips.y': -6, 'armL.angle': -12 }],
    [
      3.16,
      { 'head.angle': 5, 'head.y': 4, 'chest.angle': 1, 'hips.y': 2, 'armL.angle': -18, 'forearmL.angle': -112 },
      'backOut',
    ],
    [3.6, { 'head.angle': 1, 'head.y': 0, 'hips.y': 0 }],
  ],
  TRAILING,
);

/** She waves; the phone buzzes; she waves with the phone. */
const buzzed = gesture(
  1.4,
  { ...STAND, 'armL.angle': -54, 'forearmL.angle': -100 },
  [
    [0.22, { 'forearmL.angle': -124, 'head.angle': 5 }],
    [0.44, { 'forearmL.angle': -88 }],
    [0.66, { 'forearmL.angle': -118, 'hips.y': 2 }],
    ...[0.74, 0.82, 0.9, 0.98].map((time, i): [number, Pose] => [time, { 'forearmL.angle': i % 2 ? -116 : -104 }]),
    [1.16, { 'head.angle': 10, 'hips.y': 0 }],
  ],
  TRAILING,
);

/** Her movements, for the bones that carry her. */
export const movementsOn = (bones: readonly BoneData[]): SkeletonData['animations'] => {
  const all = {
    None: loop(1, AT_EASE, {}),
    t_4huanz: telling(resting(AT_EASE), 3, [NECK_ROLL, LOOK_AT_BAG], TRAILING),
    // as long as nobody has told her that the day is over
    office_t_4huanz: telling(resting(STAND), 2, [NECK_ROLL], TRAILING),
    office_gazing: gazing(resting(STAND)),
    mirror,
    gazing: gazing(resting(AT_EASE)),
    t_1walk: steps(0.78),
    t_2hello: received,
    t_3shoes: tapping,
    '5_huan': beckoning,
    '6end_happy': stretch,
    '4q': dozing,
    story4hi: buzzed,
    // the suitcase runs first
    story4Walk: steps(0.62, { 'armR.angle': 9, 'chest.angle': -4, 'head.angle': -2 }),
  };
  return Object.fromEntries(
    Object.entries(onFeet(all, people.zhixia)).map(([name, animation]) => [name, weighted(bones, animation)]),
  );
};
