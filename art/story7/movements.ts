/** How the florist moves: slowly and solemnly, like somebody who brings a wreath, until she laughs. Angles turn
 *  counter-clockwise, y grows upwards; the viewer's right hand holds things. */
import { Track } from '../../src/engine/keys';
import type { AnimationData, Key, SkeletonData } from '../../src/engine/skeletonData';
import { LEVEL, onFeet, standing } from '../person/feet';
import { type Act, type Follower, gesture, loop, type Pose, telling } from '../person/motion';
import { headAnimations } from '../person/movements';
import { people } from '../person/people';

/** Hands before her like at a ceremony, the head bowed a little. */
const STAND: Pose = {
  ...standing({ 'hips.x': 8, 'hips.angle': 2, 'shinL.angle': -7, 'skirt.angle': -0.8 }, people.nanzhi),
  'chest.angle': -3.6,
  'armL.angle': 4,
  'armR.angle': 4,
  'forearmL.angle': 7,
  'forearmR.angle': 2,
  'bag.angle': -4.4,
  'head.angle': -3,
  'hairMiddle.angle': 1,
};
const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.1 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.75, late: 0.14 },
  { bone: 'skirt', after: 'hips.x', share: -0.1, late: 0.1 },
  // lace that peeps out from under a skirt must not leave it
  { bone: 'hem', after: 'hips.x', share: -0.04, late: 0.14 },
];
const CARRYING = ['hips', 'chest', 'armR', 'forearmR'];
/** Lets what the hand holds hang straight down, and a little late. */
function hanging({ duration, bones }: AnimationData): AnimationData {
  const arm = CARRYING.map((bone) => new Track(bones[bone]?.angle ?? [[0, 0]]));
  const steps = Math.ceil(duration * 12);
  const angle = Array.from({ length: steps + 1 }, (_, i): Key => {
    const time = (duration * i) / steps;
    const before = (time - 0.07 + duration) % duration;
    return [time, -Math.round(arm.reduce((sum, track) => sum + track.at(before), 0) * 100) / 100];
  });
  return { duration, bones: { ...bones, bag: { ...bones.bag, angle } } };
}

/** One shake of a laugh: the shoulders go up, the chin comes down. */
const laugh = (from: number, times: number, each = 0.17): [number, Pose][] =>
  Array.from({ length: times * 2 }, (_, i): [number, Pose] => {
    const up = i % 2 === 0;
    return [
      from + i * each * 0.5,
      { 'chest.y': up ? 5 : 0, 'head.y': up ? -3 : 2, 'hips.y': up ? 1.5 : -1.5, 'hairMiddle.angle': up ? 3 : -2 },
    ];
  });

/** A bow as if to say: my sympathy for your birthday. Seen from the front, head and chest sink. */
const BOW: Pose = {
  'chest.scaleY': 0.95,
  'hips.y': -5,
  'head.y': -15,
  'head.angle': 0,
  'armL.angle': 8,
  'forearmL.angle': 16,
  'armR.angle': -3,
  'forearmR.angle': -8,
};

const GLOOMY: Pose = {
  ...STAND,
  'chest.angle': 3,
  'chest.scaleY': 0.975,
  'head.angle': -9,
  'head.y': -9,
  'armL.angle': 5,
  'forearmL.angle': 4,
  'armR.angle': 15,
  'forearmR.angle': 5,
  'bag.angle': -23,
};

const swell: Pose = { 'root.scaleY': 0.965, 'root.scaleX': 1.02 };

/** At ease she sways like a stem in a draught. */
const SWAYING = loop(5, STAND, {
  'hips.x': [5],
  'hips.y': [-1, 0, 2],
  'thighL.angle': [-0.65],
  'thighR.angle': [-0.65],
  'chest.angle': [1.7, 0.07],
  'chest.scaleY': [0.007, 0.1, 2],
  'armL.angle': [1.8, 0.14],
  'armR.angle': [1.8, 0.14],
  'forearmL.angle': [2.6, 0.22],
  'forearmR.angle': [2, 0.22],
  'head.angle': [3.4, 0.13],
  'hairBack.angle': [1.4, 0.24],
  'hairMiddle.angle': [2.2, 0.27],
  'skirt.angle': [-0.6, 0.14],
  'hem.angle': [-0.4, 0.24],
});
/** For twenty years a hand went up before every smile. It still starts, and finds that there is nothing to hide. */
const HIDES_NO_MORE: Act = [
  [
    4.4,
    { 'armL.angle': 1, 'forearmL.angle': -168, 'head.angle': -5, 'head.y': -7, 'chest.y': 0, 'hairMiddle.angle': 1 },
  ],
  [5.1, { 'forearmL.angle': -172, 'head.y': -6, 'head.angle': -4 }],
  [5.6, { 'armL.angle': -6, 'forearmL.angle': -136, 'head.angle': 6, 'head.y': 2, 'chest.y': 0 }],
  [5.72, { 'chest.y': 3 }],
  [5.84, { 'chest.y': 0 }],
  [5.96, { 'chest.y': 3 }],
  [6.1, { 'armL.angle': -8, 'forearmL.angle': -128, 'chest.y': 0, 'head.angle': 7, 'hairMiddle.angle': 0 }],
  ...turnedPalm(4.15, 6.35),
];
/** Flowers first, people second: she lifts them a little and bows to them. */
const GREETS_THE_FLOWERS: Act = [
  [10.6, { 'armR.angle': 10, 'forearmR.angle': 26, 'head.angle': -10, 'hips.x': 4 }],
  [11.2, { 'head.angle': -12, 'head.y': -8, 'chest.scaleY': 0.985 }],
  [11.9, { 'armR.angle': 10, 'forearmR.angle': 24, 'head.angle': -9, 'head.y': 0, 'chest.scaleY': 1 }],
];

const animations: SkeletonData['animations'] = {
  None: loop(1, STAND, {}),
  t_4huan: hanging(telling(SWAYING, 3, [HIDES_NO_MORE, GREETS_THE_FLOWERS], TRAILING)),
  /** Before the mirror she holds still for every brush. */
  mirror: loop(
    4,
    {},
    {
      'chest.scaleY': [0.005],
      'armL.angle': [0.8, 0.1],
      'armR.angle': [-0.8, 0.1],
      'hairBack.angle': [0.5, 0.15],
      'hairMiddle.angle': [0.8, 0.2],
    },
  ),
  /** She drifts in tiny steps, and hardly anything but the hem tells that she walks. */
  t_1walk: loop(
    0.76,
    {
      ...STAND,
      ...LEVEL,
      'chest.angle': 0,
      'thighL.scaleY': 0.98,
      'thighR.scaleY': 0.98,
      'shinL.scaleY': 0.95,
      'shinR.scaleY': 0.95,
      'armR.angle': 6,
      'bag.angle': -8,
    },
    {
      'hips.x': [4],
      'hips.y': [2.6, 0.12, 2],
      'hips.angle': [1],
      'thighL.scaleY': [0.022],
      'shinL.scaleY': [0.055],
      'thighR.scaleY': [-0.022],
      'shinR.scaleY': [-0.055],
      'thighL.angle': [-1.4],
      'thighR.angle': [-1.4],
      'chest.angle': [-1.6, 0.05],
      'armL.angle': [5, 0.06],
      'armR.angle': [4, 0.06],
      'forearmL.angle': [5, 0.16],
      'forearmR.angle': [3, 0.16],
      'head.angle': [1.4, 0.1],
      'hairBack.angle': [2, 0.24],
      'hairMiddle.angle': [3, 0.28],
      'skirt.angle': [2, 0.16],
      'hem.angle': [0.9, 0.3],
      'bag.angle': [7, 0.3],
    },
  ),
  /** A deep bow first, then a wave so small that one could miss it. */
  t_2hallo: hanging(
    gesture(
      3,
      STAND,
      [
        [0.55, BOW],
        [0.95, { ...BOW, 'head.y': -17 }],
        [
          1.35,
          {
            'chest.scaleY': 1.01,
            'hips.y': 1,
            'head.y': 2,
            'head.angle': 6,
            'armL.angle': -26,
            'forearmL.angle': -118,
          },
        ],
        [1.6, { 'forearmL.angle': -104 }],
        [1.82, { 'forearmL.angle': -122 }],
        [2.04, { 'forearmL.angle': -104 }],
        [2.26, { 'forearmL.angle': -118, 'head.angle': 7 }],
        [2.72, { 'armL.angle': 4, 'forearmL.angle': 10, 'head.y': 0, 'head.angle': -1 }],
        ...turnedPalm(1.12, 2.42),
      ],
      TRAILING,
    ),
  ),
  /** She tries to keep it in, and then she laughs with her whole body. */
  '5happy': hanging(
    gesture(
      2.8,
      STAND,
      [
        [
          0.3,
          {
            'chest.scaleY': 0.975,
            'head.y': -7,
            'head.angle': -7,
            'armL.angle': 8,
            'forearmL.angle': 14,
            'hips.y': -3,
          },
        ],
        ...laugh(0.36, 2, 0.14),
        [
          0.86,
          {
            'chest.scaleY': 1.015,
            'chest.angle': -4,
            'head.angle': 10,
            'armL.angle': -34,
            'forearmL.angle': 58,
            'armR.angle': 24,
            'forearmR.angle': -20,
            'hips.x': 10,
            'thighL.angle': -2,
            'thighR.angle': -2,
          },
        ],
        ...laugh(0.92, 4),
        [1.72, { 'chest.angle': 5, 'head.angle': -11, 'hips.x': -8, 'thighL.angle': 1.6, 'thighR.angle': 1.6 }],
        ...laugh(1.76, 3),
        [2.42, { 'chest.y': 0, 'head.y': 0, 'hips.y': 0, 'armL.angle': -4, 'forearmL.angle': 14 }],
      ],
      TRAILING,
    ),
  ),
  /** She opens like a flower: small and closed, then both arms unfold to the sides. */
  '6huan': hanging(
    gesture(
      2.9,
      STAND,
      [
        [0.45, { ...swell, ...BOW, 'root.scaleY': 0.955, 'hips.x': 0, 'chest.angle': 0 }],
        [
          1.15,
          {
            'root.scaleX': 0.99,
            'root.scaleY': 1.022,
            'chest.scaleY': 1.01,
            'hips.y': 2,
            'head.y': 4,
            'head.angle': 7,
            'armL.angle': -62,
            'forearmL.angle': -66,
            'armR.angle': 60,
            'forearmR.angle': 52,
            'skirt.scaleX': 1.05,
            'hem.scaleX': 1.01,
          },
        ],
        [1.6, { 'head.angle': -5, 'armL.angle': -54, 'forearmL.angle': -80, 'armR.angle': 66, 'chest.angle': 3 }],
        [2.05, { 'head.angle': 5, 'armL.angle': -68, 'forearmL.angle': -60, 'armR.angle': 54, 'chest.angle': -2 }],
        [
          2.55,
          { 'root.scaleX': 1, 'root.scaleY': 1, 'armL.angle': -8, 'armR.angle': 8, 'skirt.scaleX': 1, 'hem.scaleX': 1 },
        ],
        ...turnedPalm(0.8, 2.3),
      ],
      TRAILING,
    ),
  ),
  /** Flowers for you: the hand with the basket comes up and forward, and she looks from it to us. */
  '7huan': hanging(
    gesture(
      2.8,
      STAND,
      [
        [0.3, { 'armR.angle': -5, 'hips.y': -4, 'chest.angle': 2, 'head.angle': -5 }],
        [
          0.8,
          {
            'armR.angle': 3,
            'forearmR.angle': 126,
            'hips.y': 0,
            'hips.x': 11,
            'thighL.angle': -2.2,
            'thighR.angle': -2.2,
            'chest.angle': -5,
            'head.angle': -13,
            'armL.angle': -14,
            'forearmL.angle': 18,
          },
        ],
        [1.3, { 'head.angle': -12 }],
        [1.6, { 'head.angle': 6, 'chest.angle': -3 }],
        [2.05, { 'head.angle': 8, 'armR.angle': 1, 'forearmR.angle': 120 }],
        [2.5, { 'armR.angle': 0, 'forearmR.angle': 0, 'chest.angle': 2, 'armL.angle': 0 }],
      ],
      TRAILING,
    ),
  ),
  /** The day we meet her: she sinks with every sigh and goes on watering what is not alive. */
  '4q': loop(
    4.6,
    { ...GLOOMY, 'armR.angle': 22, 'forearmR.angle': 10, 'bag.angle': -52 },
    {
      'hips.x': [4],
      'thighL.angle': [-0.55],
      'thighR.angle': [-0.55],
      'chest.scaleY': [0.02],
      'chest.angle': [2, 0.06],
      'head.y': [6, 0.06],
      'head.angle': [4, 0.1],
      'armL.angle': [2, 0.12],
      'armR.angle': [9, 0.02],
      'forearmR.angle': [9, 0.06],
      'bag.angle': [-30, 0.08],
      'hairMiddle.angle': [3, 0.2],
      'hem.angle': [0.4, 0.2],
    },
  ),
  /** The end of the story: she throws up both arms like a shower of petals and laughs aloud. */
  '8end': hanging(
    gesture(
      3.2,
      STAND,
      [
        [
          0.28,
          {
            'root.scaleY': 0.95,
            'root.scaleX': 1.03,
            'armL.angle': 12,
            'armR.angle': -9,
            'head.angle': 0,
            'head.y': -8,
          },
        ],
        [
          0.62,
          {
            'root.scaleY': 1.03,
            'root.scaleX': 0.985,
            'root.y': 40,
            // elbows bent, or hands and flowers leave a phone's screen
            'armL.angle': -100,
            'forearmL.angle': -66,
            'armR.angle': 96,
            'forearmR.angle': 62,
            'head.y': 5,
            'head.angle': 6,
            'skirt.scaleX': 1.05,
            'hem.scaleX': 1.01,
            'shinL.angle': -11,
            'shinR.angle': 12,
          },
        ],
        [
          0.92,
          {
            'root.y': 0,
            'root.scaleY': 0.965,
            'root.scaleX': 1.02,
            'shinL.angle': -7,
            'shinR.angle': 0,
            'hem.scaleX': 1,
          },
        ],
        [1.1, { 'root.scaleY': 1, 'root.scaleX': 1, 'skirt.scaleX': 1, 'hem.scaleX': 1 }],
        ...laugh(1.16, 4),
        [1.5, { 'armL.angle': -86, 'armR.angle': 84, 'head.angle': -8, 'chest.angle': 4, 'hips.x': -8 }],
        [2.0, { 'armL.angle': -100, 'armR.angle': 96, 'head.angle': 9, 'chest.angle': -3, 'hips.x': 9 }],
        ...laugh(2.02, 3),
        [
          2.8,
          {
            'armL.angle': 0,
            'forearmL.angle': 8,
            'armR.angle': 2,
            'forearmR.angle': 0,
            'chest.y': 0,
            'head.y': 0,
            'hips.y': 0,
          },
        ],
        ...turnedPalm(0.42, 2.5),
      ],
      TRAILING,
    ),
  ),
  /** The opening: a bow that nobody asked for, and water for the studio's plastic plant. */
  story7hi: gesture(
    1.4,
    GLOOMY,
    [
      [0.4, { 'head.y': -17, 'chest.scaleY': 0.95, 'bag.angle': -18 }],
      [0.75, { 'armR.angle': 38, 'forearmR.angle': 22, 'bag.angle': -96, 'head.angle': -14, 'chest.angle': 0 }],
      [1.1, { 'bag.angle': -88, 'head.y': -10 }],
    ],
    TRAILING,
  ),
};
/** Past us, slumped. */
const slumped = {
  ...animations.t_1walk,
  bones: { ...animations.t_1walk.bones, head: { ...animations.t_1walk.bones.head, y: [[0, -9] as Key] } },
};
export const bodyMovements = onFeet({ ...animations, story7Walk: slumped }, people.nanzhi);

/** The raised free hand turns its palm to the viewer: at once, as a slow turn would look like paper. */
function turnedPalm(from: number, to: number): (readonly [number, Pose])[] {
  return [
    [from, { 'forearmL.scaleX': 1 }],
    [from + 0.03, { 'forearmL.scaleX': -1 }],
    [to, { 'forearmL.scaleX': -1 }],
    [to + 0.03, { 'forearmL.scaleX': 1 }],
  ];
}

/** The lids have names of their own in this chapter. */
export const headMovements: SkeletonData['animations'] = Object.fromEntries(
  Object.entries(headAnimations).map(([name, { slots, ...rest }]) => [
    name,
    slots ? { ...rest, slots: { s7_eyemaskl: slots.closedL, s7_eyemaskr: slots.closedR } } : rest,
  ]),
);
