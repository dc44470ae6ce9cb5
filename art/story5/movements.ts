/** How a man moves who works at night, and how he moves once somebody has looked after him. Both sets have the same
 *  names; the first one's begin with "weary_". */
import type { SkeletonData } from '../../src/engine/skeletonData';
import { LEVEL, onFeet, standing } from '../person/feet';
import { type Act, type Follower, gesture, loop, type Pose, telling } from '../person/motion';
import { bodyAnimations, palm } from '../person/movements';
import { people } from '../person/people';

/** Shoulders down, chin on the chest, the weight wherever it happens to be. */
const WEARY: Pose = {
  ...standing({ 'hips.x': -7, 'hips.y': -2, 'shinR.angle': 5 }, people.jingming),
  'chest.angle': -2.6,
  'chest.scaleY': 0.968,
  'armL.angle': 5,
  'armL.y': -5,
  'forearmL.angle': 3,
  'armR.angle': 0,
  'armR.y': -5,
  'forearmR.angle': -4,
  'head.angle': 8,
  'head.y': -12,
};
/** Open shoulders, elbows off the body, chin up. */
const RESTED: Pose = {
  ...standing({ 'hips.x': -9, 'hips.angle': -2, 'shinR.angle': 5, 'footR.angle': 5 }, people.jingming),
  'chest.angle': 3.6,
  'chest.scaleY': 1.006,
  'armL.angle': -6,
  'forearmL.angle': 9,
  'armR.angle': 6,
  'forearmR.angle': -9,
  'head.angle': 2,
  'head.y': 1,
};
/** Half awake, he rubs the neck on which he has just slept. */
const STIFF_NECK: Act = [
  [5.5, { 'armL.angle': -128, 'forearmL.angle': -112, 'head.angle': -5, 'head.y': 2 }, 'sineInOut'],
  [5.85, { 'armL.angle': -135, 'forearmL.angle': -104, 'head.angle': -9 }],
  [6.2, { 'armL.angle': -127, 'forearmL.angle': -113, 'head.angle': -5 }],
  [6.55, { 'armL.angle': -135, 'forearmL.angle': -104, 'head.angle': -9 }],
  [6.9, { 'armL.angle': -127, 'forearmL.angle': -112, 'head.angle': -4, 'head.y': 1 }],
];
/** The watch says that he has time. He can hardly believe it, and lets his shoulders drop. */
const NO_HURRY: Act = [
  [3.2, { 'armR.angle': 12, 'forearmR.angle': 142, 'head.angle': -9, 'head.y': -3, 'chest.angle': -2 }, 'sineOut'],
  [4.1, { 'armR.angle': 11, 'forearmR.angle': 146, 'head.angle': -10 }],
  [4.6, { 'armR.angle': 3, 'forearmR.angle': 4, 'head.angle': 3, 'head.y': 4, 'chest.scaleY': 1.016 }],
  [5.4, { 'armR.angle': -2, 'forearmR.angle': 0, 'head.angle': 2, 'head.y': -2, 'chest.scaleY': 0.992 }],
];
/** Somebody who reaches to his knee has waved. He bends down to wave back. */
const SMALL_PATIENT: Act = [
  [9.5, { 'hips.x': -6, 'hips.y': -7, 'chest.angle': -6, 'head.angle': -6, 'head.y': -5, 'armR.angle': 4 }, 'sineOut'],
  [9.9, { 'armL.angle': -34, 'forearmL.angle': -112, 'hips.y': -8 }, 'backOut'],
  [10.15, { 'forearmL.angle': -134 }],
  [10.4, { 'forearmL.angle': -106 }],
  [10.65, { 'forearmL.angle': -134, 'head.angle': -8 }],
  [10.9, { 'forearmL.angle': -108, 'armL.angle': -32, 'hips.y': -7 }],
  [11.2, { 'chest.angle': -4, 'head.angle': -2, 'head.y': 0, 'hips.x': -3, 'forearmL.angle': -100, 'armR.angle': 2 }],
  ...palm(9.72, 11.36),
];

const HAIR: Follower[] = [{ bone: 'hairBack', after: 'head.angle', share: -0.4, late: 0.1 }];

const weary: SkeletonData['animations'] = {
  /** He falls asleep where he stands, and wakes up because he does. */
  '5_huxi': telling(
    gesture(
      6.4,
      WEARY,
      [
        [1.4, { 'chest.scaleY': 0.98, 'head.angle': 8, 'head.y': -15, 'hips.x': -6 }],
        [
          3.4,
          {
            'chest.scaleY': 0.955,
            'head.angle': 15,
            'head.y': -25,
            'chest.angle': -5,
            'hips.x': -12,
            'armL.angle': 6,
            'armR.angle': 5,
          },
        ],
        [3.9, { 'head.angle': 16, 'head.y': -27, 'chest.angle': -5.6 }],
        [
          4.15,
          {
            'chest.scaleY': 1.004,
            'head.angle': -5,
            'head.y': -1,
            'chest.angle': 1,
            'hips.x': 3,
            'armL.angle': -6,
            'armR.angle': 8,
          },
          'backOut',
        ],
        [4.9, { 'head.angle': -4, 'head.y': -3, 'chest.scaleY': 1, 'hips.x': 2, 'armL.angle': 0, 'armR.angle': 2 }],
      ],
      HAIR,
    ),
    2,
    [STIFF_NECK],
  ),
  /** Half a greeting; then the arm forgets what it was doing. */
  '2_hello': gesture(
    3.4,
    WEARY,
    [
      [0.8, { 'armL.angle': -62, 'forearmL.angle': -88, 'head.angle': 2, 'head.y': -5, 'chest.angle': 1 }],
      [1.15, { 'forearmL.angle': -108 }],
      [1.5, { 'forearmL.angle': -84 }],
      [2.3, { 'armL.angle': -26, 'forearmL.angle': -58, 'head.angle': 14, 'head.y': -23, 'chest.angle': -4 }],
      [2.5, { 'armL.angle': -38, 'forearmL.angle': -84, 'head.angle': -3, 'head.y': -3, 'chest.angle': 1 }, 'backOut'],
      [2.75, { 'forearmL.angle': -104 }],
      ...palm(0.5, 3),
    ],
    HAIR,
  ),
  /** A yawn that begins in the heels. */
  '3_huanz': gesture(
    3.6,
    WEARY,
    [
      [0.5, { 'hips.y': -7, 'chest.scaleY': 0.97, 'head.y': -18 }],
      [
        1.6,
        {
          'hips.y': 3,
          'chest.scaleY': 1.022,
          'chest.angle': 3,
          'head.angle': -12,
          'head.y': 0,
          'armL.angle': -128,
          'forearmL.angle': -34,
          'armR.angle': 118,
          'forearmR.angle': 58,
        },
      ],
      [
        2.1,
        {
          'chest.scaleY': 1.026,
          'chest.angle': 5,
          'head.angle': -14,
          'armL.angle': -134,
          'armR.angle': 124,
          'forearmR.angle': 64,
        },
      ],
      [
        2.7,
        {
          'hips.y': -6,
          'chest.scaleY': 0.97,
          'chest.angle': -4,
          'head.angle': 11,
          'head.y': -21,
          'armL.angle': 7,
          'forearmL.angle': -6,
          'armR.angle': -4,
          'forearmR.angle': 6,
        },
        'sineIn',
      ],
      [2.95, { 'armL.angle': -4, 'armR.angle': 6 }],
    ],
    HAIR,
  ),
  /** The hand rubs a stiff neck. */
  '4_pose': gesture(
    3.2,
    WEARY,
    [
      [0.7, { 'armL.angle': -128, 'forearmL.angle': -112, 'head.angle': -7, 'head.y': -12, 'chest.angle': 2 }],
      [1.1, { 'armL.angle': -134, 'forearmL.angle': -104, 'head.angle': -10 }],
      [1.5, { 'armL.angle': -126, 'forearmL.angle': -114, 'head.angle': -6 }],
      [1.9, { 'armL.angle': -134, 'forearmL.angle': -104, 'head.angle': -10 }],
      [2.3, { 'armL.angle': -126, 'forearmL.angle': -112, 'head.angle': -5, 'head.y': -12, 'chest.angle': 1 }],
    ],
    HAIR,
  ),
  /** He shuffles: the feet hardly leave the ground, the head comes last. */
  '1_walk': loop(
    1.5,
    {
      ...WEARY,
      ...LEVEL,
      'head.angle': 9,
      'head.y': -21,
      'shinL.scaleY': 0.975,
      'shinR.scaleY': 0.975,
      'armL.angle': 1,
      'armR.angle': -1,
    },
    {
      'hips.x': [10],
      'hips.y': [2, 0.12, 2],
      'hips.angle': [1],
      'shinL.scaleY': [0.025],
      'shinR.scaleY': [-0.025],
      'thighL.angle': [-1.6],
      'thighR.angle': [-1.6],
      'chest.angle': [-3.4, 0.08],
      'armL.angle': [3.5, 0.2],
      'armR.angle': [3.5, 0.2],
      'forearmL.angle': [4, 0.32],
      'forearmR.angle': [4, 0.32],
      'head.angle': [6, 0.26],
      'hairBack.angle': [2.5, 0.4],
    },
  ),
};

const rested: SkeletonData['animations'] = {
  None: loop(1, RESTED, {}),
  /** Deep, even breaths, and time for others. */
  '5_huxi': telling(
    loop(4.2, RESTED, {
      'hips.x': [4],
      'hips.y': [-1, 0, 2],
      'thighL.angle': [-0.5],
      'thighR.angle': [-0.5],
      'chest.angle': [1, 0.04],
      'chest.scaleY': [0.009, 0.1, 2],
      'armL.angle': [1.6, 0.12],
      'armR.angle': [1.6, 0.12],
      'forearmL.angle': [2.4, 0.18],
      'forearmR.angle': [2.4, 0.18],
      'head.angle': [-2.4, 0.1],
      'head.y': [1, 0.14, 2],
    }),
    3,
    [NO_HURRY, SMALL_PATIENT],
  ),
  '1_walk': loop(
    0.86,
    {
      'thighL.scaleY': 0.965,
      'thighR.scaleY': 0.965,
      'shinL.scaleY': 0.93,
      'shinR.scaleY': 0.93,
      'armL.angle': -10,
      'armR.angle': 10,
      'forearmL.angle': 12,
      'forearmR.angle': -12,
      'head.y': 2,
    },
    {
      'hips.x': [5],
      'hips.y': [6, 0.12, 2],
      'hips.angle': [1],
      'thighL.scaleY': [0.035],
      'shinL.scaleY': [0.07],
      'thighR.scaleY': [-0.035],
      'shinR.scaleY': [-0.07],
      'thighL.angle': [-1.8],
      'thighR.angle': [-1.8],
      'chest.angle': [-2.2, 0.04],
      'armL.angle': [12, 0.05],
      'armR.angle': [12, 0.05],
      'forearmL.angle': [12, 0.12],
      'forearmR.angle': [12, 0.12],
      'head.angle': [1.6, 0.08],
    },
  ),
  /** A quick, warm wave, with a nod. */
  '2_hello': gesture(2.1, RESTED, [
    [0.12, { 'armL.angle': 5, 'hips.y': -6, 'head.angle': 0 }],
    [
      0.4,
      {
        'armL.angle': -70,
        'forearmL.angle': -94,
        'hips.y': 5,
        'hips.x': 5,
        'chest.angle': 3,
        'head.angle': 8,
        'head.y': 4,
        'armR.angle': 12,
      },
      'backOut',
    ],
    [0.58, { 'forearmL.angle': -124, 'hips.y': 0 }],
    [0.76, { 'forearmL.angle': -88 }],
    [0.94, { 'forearmL.angle': -124, 'head.y': -5 }],
    [1.12, { 'forearmL.angle': -88, 'head.y': 3 }],
    [1.3, { 'forearmL.angle': -118, 'head.angle': 6, 'armL.angle': -66, 'armR.angle': 10 }],
    [1.75, { 'armL.angle': 0, 'forearmL.angle': 8, 'hips.y': -2, 'chest.angle': 0 }],
    ...palm(0.24, 1.52),
  ]),
  /** The dance that he keeps for the children's ward. */
  '3_huanz': gesture(2.7, RESTED, [
    [0.28, step(-1)],
    [0.5, { 'root.y': 10 }],
    [0.72, step(1)],
    [0.94, { 'root.y': 10 }],
    [1.16, step(-1)],
    [1.38, { 'root.y': 16 }],
    [
      1.66,
      {
        'root.y': 0,
        'hips.x': 0,
        'hips.y': -7,
        'hips.angle': 0,
        'thighL.angle': 0,
        'thighR.angle': 0,
        'chest.angle': 0,
        'armL.angle': -76,
        'forearmL.angle': -84,
        'armR.angle': 76,
        'forearmR.angle': 84,
        'head.angle': -6,
      },
      'backOut',
    ],
    [2.1, { 'hips.y': 0, 'armL.angle': -72, 'armR.angle': 72, 'head.angle': 5 }],
    // elbows first: straight arms would leave a phone's screen
    [2.36, { 'armL.angle': -30, 'forearmL.angle': -78, 'armR.angle': 30, 'forearmR.angle': 78 }],
  ]),
  /** One hand on the hip; the other one waves, long enough for a photo. */
  '4_pose': gesture(3, RESTED, [
    [
      0.4,
      {
        'armR.angle': 27,
        'forearmR.angle': -66,
        'armL.angle': -44,
        'forearmL.angle': -114,
        'head.angle': 7,
        'head.y': 4,
        'chest.angle': 2.4,
        'chest.scaleY': 1.018,
        'hips.x': -8,
      },
      'backOut',
    ],
    [0.65, { 'forearmL.angle': -140 }],
    [0.9, { 'forearmL.angle': -112, 'head.angle': 4 }],
    [1.15, { 'forearmL.angle': -140 }],
    [1.4, { 'forearmL.angle': -122, 'head.angle': 6 }],
    [2.1, { 'armR.angle': 26, 'forearmR.angle': -64, 'armL.angle': -42, 'forearmL.angle': -126, 'hips.x': -8 }],
    [2.55, { 'armL.angle': 0, 'forearmL.angle': 8, 'head.y': 3, 'chest.scaleY': 1.012 }],
    ...palm(0.24, 2.34),
  ]),
};

/** One beat of the dance: one fist up, the other one back. */
function step(side: number): Pose {
  const up = side < 0;
  return {
    'root.y': 0,
    'hips.x': side * 16,
    'hips.y': -7,
    'hips.angle': side * 2,
    'thighL.angle': side * -4,
    'thighR.angle': side * -4,
    'chest.angle': side * -5,
    'head.angle': side * 8,
    'armL.angle': up ? -58 : -26,
    'forearmL.angle': up ? -96 : 30,
    'armR.angle': up ? 26 : 58,
    'forearmR.angle': up ? -30 : 96,
  };
}

export const manAnimations = (): SkeletonData['animations'] => ({
  ...onFeet(rested, people.jingming),
  /** Before the mirror he keeps his head still. */
  mirror: bodyAnimations.mirror,
  ...Object.fromEntries(
    Object.entries(onFeet(weary, people.jingming)).map(([name, animation]) => [`weary_${name}`, animation]),
  ),
});

/** The first greeting on stage has little time. */
export const sleepyGreeting = gesture(
  1.9,
  WEARY,
  [
    [0.42, { 'armL.angle': -56, 'forearmL.angle': -92, 'head.angle': -3, 'head.y': 0, 'chest.angle': 1 }, 'backOut'],
    [0.66, { 'forearmL.angle': -116 }],
    [0.9, { 'forearmL.angle': -86, 'head.angle': 3 }],
    [1.4, { 'armL.angle': -8, 'forearmL.angle': -20, 'head.angle': 14, 'head.y': -18, 'chest.angle': -4 }, 'sineIn'],
    ...palm(0.28, 1.2),
  ],
  HAIR,
);

/** He has fallen asleep on his way, standing; then he sees what time it is. */
export const dozing = gesture(
  1.7,
  { ...WEARY, 'head.angle': 10, 'head.y': -18 },
  [
    [0.45, { 'head.angle': 17, 'head.y': -30, 'chest.scaleY': 0.95, 'chest.angle': -5, 'armR.angle': 4 }],
    [0.8, { 'head.angle': 14, 'head.y': -25, 'chest.scaleY': 0.97 }],
    [1.16, { 'head.angle': 18, 'head.y': -31, 'chest.scaleY': 0.95, 'armL.angle': 5, 'armR.angle': 3 }],
    [
      1.38,
      { 'head.angle': -6, 'head.y': 5, 'chest.scaleY': 1.02, 'chest.angle': 1, 'armL.angle': -30, 'armR.angle': 30 },
      'backOut',
    ],
  ],
  HAIR,
);
