/** How a model moves: from the hips, on the beat, and with a pause in which a camera could flash. */
import type { SkeletonData } from '../../src/engine/skeletonData';
import { onFeet, standing } from '../person/feet';
import { type Act, type Follower, gesture, loop, type Pose, telling } from '../person/motion';
import { bodyAnimations, palm } from '../person/movements';
import { people } from '../person/people';

/** The closed hand rests on the hip. */
const HAND_ON_HIP: Pose = { 'armR.angle': 31, 'forearmR.angle': -92 };

/** One hip high, one leg long, one hand on the hip: she has never stood in another way. */
const STAND: Pose = {
  ...standing({ 'hips.x': -14, 'hips.angle': -3.4, 'shinR.angle': 10, 'footR.angle': 6 }, people.ruohan),
  'skirt.angle': 3.4,
  'chest.angle': 4,
  'armL.angle': -4,
  'forearmL.angle': 4,
  'head.angle': -4.4,
  'hairBack.angle': 1.4,
  'hairMiddle.angle': 2,
  ...HAND_ON_HIP,
};

/** Long hair and long skirts arrive last. */
const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.1 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.75, late: 0.13 },
  { bone: 'hem', after: 'hips.x', share: -0.16, late: 0.16 },
];

/** The back of her hand sends the hair over her shoulder. */
const OVER_THE_SHOULDER: Act = [
  [3.3, { 'armL.angle': -34, 'forearmL.angle': -134, 'head.angle': 6, 'head.y': -2 }, 'sineOut'],
  [3.65, { 'armL.angle': -52, 'forearmL.angle': -92, 'head.angle': -7, 'head.y': 4, 'chest.angle': 2 }, 'quadOut'],
  [4.1, { 'armL.angle': -44, 'forearmL.angle': -50, 'head.angle': -6, 'head.y': 3 }],
  [4.7, { 'armL.angle': -8, 'forearmL.angle': -6, 'head.angle': -2, 'head.y': 1, 'chest.angle': 0 }],
];
/** The other hip has its good side, too. She holds it as long as a camera needs. */
const OTHER_SIDE: Act = [
  [
    9.2,
    { 'hips.x': 21, 'hips.angle': 5, 'skirt.angle': -5, 'chest.angle': -8.5, 'head.angle': 9, 'armL.angle': -7 },
    'sineInOut',
  ],
  [10.3, { 'hips.x': 22, 'head.angle': 10, 'head.y': 3 }],
  [11.8, { 'hips.x': 21, 'hips.angle': 5, 'skirt.angle': -5, 'chest.angle': -8, 'head.angle': 7, 'head.y': 0 }],
];

/** The weight on one leg (-1 is the viewer's left), the other one long. */
const weightOn = (side: number, far = 15): Pose => ({
  'hips.x': side * far,
  'hips.angle': side * 3.6,
  'thighL.angle': side * -3.6 - side * far * 0.13 + (side > 0 ? -3 : 0),
  'thighR.angle': side * -3.6 - side * far * 0.13 + (side < 0 ? 3 : 0),
  'skirt.angle': side * -3.6,
  'chest.angle': side * -6.4,
});

/** What a curtsy changes, as it is without one. */
const STANDING_TALL: Pose = {
  'root.angle': 0,
  'hips.y': 0,
  'shinL.angle': 0,
  'footL.angle': 0,
  'thighL.scaleY': 1,
  'thighR.scaleY': 1,
  'shinL.scaleY': 1,
  'shinR.scaleY': 1,
  'skirt.scaleX': 1,
  'skirt.scaleY': 1,
};

/** Deep, with both arms wide: as one thanks a full house. */
const CURTSY: Pose = {
  'root.angle': 0,
  'hips.x': 0,
  'hips.angle': 0,
  'hips.y': -124,
  'thighL.angle': -8,
  'thighR.angle': 8,
  'shinL.angle': 12,
  'shinR.angle': -12,
  'footL.angle': -4,
  'footR.angle': 4,
  'thighL.scaleY': 0.8,
  'thighR.scaleY': 0.8,
  'shinL.scaleY': 0.88,
  'shinR.scaleY': 0.88,
  'skirt.angle': 0,
  'skirt.scaleX': 1.2,
  'skirt.scaleY': 0.78,
  'chest.angle': 0,
  'armL.angle': -62,
  'forearmL.angle': -16,
  'armR.angle': 62,
  'forearmR.angle': 16,
  'head.angle': 12,
  'head.y': -18,
};

/** The catwalk: each foot lands before the other, the hips swing, the face stays where it is. */
const catwalk = (limp = 0) =>
  loop(
    limp ? 1.3 : 1.06,
    {
      'thighL.scaleY': 0.965,
      'thighR.scaleY': 0.965,
      'shinL.scaleY': 0.93,
      'shinR.scaleY': 0.93,
      'thighL.angle': 2.4,
      'thighR.angle': -2.4,
      'armL.angle': -7,
      'armR.angle': 9,
      'forearmR.angle': -6,
      'hips.y': -limp * 2,
      // in slippers she walks off to the side, and turns that way
      'root.scaleX': limp ? 0.86 : 1,
      'root.angle': limp ? -2.5 : 0,
    },
    {
      'hips.x': [11],
      'hips.y': [4.4 + limp * 2, 0.12, 2],
      'hips.angle': [3.4 + limp],
      'thighL.scaleY': [0.036],
      'shinL.scaleY': [0.072],
      'thighR.scaleY': [-0.036],
      'shinR.scaleY': [-0.072],
      'thighL.angle': [-5.6],
      'thighR.angle': [-5.6],
      'chest.angle': [-6 - limp * 1.5, 0.03],
      'armL.angle': [8, 0.06],
      'armR.angle': [8, 0.06],
      'forearmL.angle': [9, 0.15],
      'forearmR.angle': [9, 0.15],
      'head.angle': [2.8 + limp, 0.04],
      'hairBack.angle': [3.4, 0.24],
      'hairMiddle.angle': [5, 0.28],
      'skirt.angle': [-2.6, 0.06],
      // It covers a foot that is lifted behind a slit, and opens before the one that comes.
      'hem.angle': [4, 0.05],
    },
  );

const animations: SkeletonData['animations'] = {
  None: loop(1, STAND, {}),
  mirror: bodyAnimations.mirror,
  /** At ease: nothing moves that need not, and everything that does is seen. */
  t_4huanz: telling(
    loop(5, STAND, {
      'hips.x': [3],
      'thighL.angle': [-0.4],
      'thighR.angle': [-0.4],
      'chest.angle': [0.9, 0.06],
      'chest.scaleY': [0.006, 0.1, 2],
      'armL.angle': [1.8, 0.14],
      'forearmL.angle': [2.6, 0.2],
      'armR.angle': [0.8, 0.1],
      'forearmR.angle': [-0.8, 0.1],
      'head.angle': [2.2, 0.12],
      'hairBack.angle': [-1, 0.22],
      'hairMiddle.angle': [-1.6, 0.24],
      'skirt.angle': [0.4, 0.12],
      'hem.angle': [1, 0.22],
    }),
    3,
    [OVER_THE_SHOULDER, OTHER_SIDE],
    TRAILING,
  ),
  /** At home, at last: both arms hang, and she breathes out. */
  '3huxi': loop(
    4.6,
    {
      'hips.x': -5,
      'thighL.angle': 0.65,
      'thighR.angle': 2.4,
      'chest.angle': -1,
      'armL.angle': -2,
      'armR.angle': 3,
      'head.angle': 3.4,
    },
    {
      'chest.scaleY': [0.011, 0, 1],
      'chest.scaleX': [0.006, 0, 1],
      'armL.angle': [-1.6, 0.04],
      'armR.angle': [1.6, 0.04],
      'forearmL.angle': [1.6, 0.12],
      'forearmR.angle': [-1.6, 0.12],
      'head.y': [1.6, 0.04],
      'head.angle': [1.4, 0.3],
      'hairBack.angle': [0.8, 0.2],
      'hairMiddle.angle': [1.2, 0.22],
      'hem.angle': [0.7, 0.2],
    },
  ),
  t_1walk: catwalk(),
  /** The old slippers slip, and one squeaks. */
  story6Walk: catwalk(1.6),
  /** Two fingers to the brow, and off with them: more greeting than that she gives nobody. */
  t_2hallo: gesture(
    2.3,
    STAND,
    [
      [0.14, { 'armL.angle': 3, 'hips.y': -3, 'head.angle': -6 }],
      [
        0.42,
        { 'armL.angle': -88, 'forearmL.angle': -128, 'hips.y': 0, 'head.angle': 5, 'chest.angle': 1.6 },
        'backOut',
      ],
      [0.86, { 'armL.angle': -86, 'forearmL.angle': -126, 'head.angle': 6 }],
      [1.02, { 'armL.angle': -78, 'forearmL.angle': -66, 'head.angle': -3, 'chest.angle': 5 }, 'backOut'],
      [1.5, { 'armL.angle': -76, 'forearmL.angle': -70, 'head.angle': -3.4, 'chest.angle': 4.6 }],
      [1.98, { 'armL.angle': 0, 'forearmL.angle': 7 }],
      ...palm(0.3, 1.72),
    ],
    TRAILING,
  ),
  /** Leans on one hip and lets the long leg speak. */
  t_3shoes: gesture(
    2.5,
    STAND,
    [
      [
        0.42,
        {
          'hips.x': -17,
          'hips.angle': -4.5,
          // No further than the skirt's sides
          'thighL.angle': 8,
          'shinL.angle': -2,
          'thighR.angle': 9,
          'shinR.angle': 9,
          'footR.angle': 9,
          'skirt.angle': 4.4,
          'hem.angle': 4,
          'chest.angle': 9,
          'armL.angle': -24,
          'forearmL.angle': 10,
          'head.angle': -14,
          'head.y': -3,
        },
        'backOut',
      ],
      [0.82, { 'footR.angle': -16 }],
      [1.12, { 'footR.angle': 12 }],
      [1.42, { 'footR.angle': -12, 'head.angle': -12 }],
      [1.72, { 'footR.angle': 8, 'head.angle': 2, 'head.y': -3, 'thighR.angle': 8.5, 'shinR.angle': 8, 'hips.x': -16 }],
    ],
    TRAILING.slice(0, 2),
  ),
  /** Three pictures for three flashes. */
  '7_huan': gesture(
    3,
    STAND,
    [
      [0.14, { 'hips.y': -4 }],
      [0.36, { ...weightOn(-1), 'hips.y': 0, 'armL.angle': -128, 'forearmL.angle': -122, 'head.angle': 9 }, 'backOut'],
      [0.94, { ...weightOn(-1, 16), 'armL.angle': -129, 'forearmL.angle': -121, 'head.angle': 10 }],
      [
        1.18,
        {
          ...weightOn(1),
          'armL.angle': -30,
          'forearmL.angle': 92,
          'armR.angle': 10,
          'forearmR.angle': -4,
          'head.angle': -8,
        },
        'backOut',
      ],
      [1.76, { ...weightOn(1, 16), 'armR.angle': 11, 'head.angle': -9, 'armL.angle': -31, 'forearmL.angle': 93 }],
      [
        2,
        {
          ...weightOn(-1, 8),
          'armL.angle': -31,
          'forearmL.angle': 93,
          ...HAND_ON_HIP,
          'head.angle': 4,
          'head.y': 4,
        },
        'backOut',
      ],
      [2.56, { 'armL.angle': -30, 'forearmL.angle': 92, 'head.y': 4, 'head.angle': 5 }],
      ...palm(0.26, 1.06),
    ],
    TRAILING,
  ),
  /** Swings the skirt to and fro, to hear what it says. */
  '8huan': gesture(
    2.6,
    STAND,
    [
      ...[-1, 1, -1, 1].map((side, i): readonly [number, Pose] => [
        0.36 + i * 0.42,
        {
          'hips.x': side * 15,
          'hips.angle': side * 4.4,
          'thighL.angle': side * -6.4,
          'thighR.angle': side * -6.4,
          'skirt.angle': side * -1,
          'hem.angle': side * -6.5,
          'skirt.scaleX': 1.05,
          'chest.angle': side * -8,
          'head.angle': side * 7,
          'armL.angle': -24 + side * 9,
          'forearmL.angle': 6,
          'armR.angle': 24 + side * 9,
          'forearmR.angle': -8,
        },
      ]),
      [2.1, { 'hem.angle': 4, 'skirt.scaleX': 1, 'head.angle': -7 }],
    ],
    TRAILING.slice(0, 2),
  ),
  /** A stumble on purpose: the toe catches, and nobody breathes. It becomes the deepest curtsy of the season. */
  '6fall': gesture(
    3.7,
    STAND,
    [
      [
        0.16,
        {
          'root.angle': -15,
          'hips.x': 30,
          'hips.y': -26,
          'hips.angle': -8,
          'thighL.angle': 16,
          'thighR.angle': 24,
          'shinR.angle': -30,
          'footR.angle': -22,
          'skirt.angle': 10,
          'chest.angle': -12,
          'head.angle': 14,
          'armL.angle': -70,
          'forearmL.angle': -50,
          'armR.angle': 118,
          'forearmR.angle': 20,
        },
        'quadOut',
      ],
      [
        0.42,
        {
          'root.angle': 8,
          'hips.x': -14,
          'thighR.angle': -8,
          'shinR.angle': 0,
          'chest.angle': 12,
          'head.angle': -12,
          'armL.angle': -122,
          'forearmL.angle': -10,
          'armR.angle': 64,
          'forearmR.angle': 50,
        },
      ],
      [
        0.66,
        {
          'root.angle': -3,
          'hips.x': 4,
          'hips.y': -6,
          'hips.angle': 0,
          'thighL.angle': -4,
          'thighR.angle': 6,
          'footR.angle': 0,
          'skirt.angle': 0,
          'chest.angle': 0,
          'head.angle': 0,
          'armL.angle': -84,
          'forearmL.angle': -12,
          'armR.angle': 84,
          'forearmR.angle': 12,
        },
        'backOut',
      ],
      [
        1.3,
        {
          ...STANDING_TALL,
          'root.angle': -2,
          'hips.y': -6,
          'armL.angle': -82,
          'armR.angle': 82,
          'head.angle': 0,
          'head.y': 0,
        },
      ],
      [2.2, CURTSY],
      [2.8, { ...CURTSY, 'armL.angle': -54, 'armR.angle': 54, 'head.angle': 12 }],
      [
        3.4,
        {
          ...STANDING_TALL,
          ...HAND_ON_HIP,
          'hips.x': -9,
          'armL.angle': -12,
          'forearmL.angle': 4,
          'head.angle': -8,
          'head.y': 4,
        },
        'quadOut',
      ],
    ],
    TRAILING.slice(0, 2),
  ),
  /** The end of the runway: one arm to the stars, then all of them may take their picture. */
  '6end_happy': gesture(
    3,
    STAND,
    [
      [0.24, { 'hips.y': -8, 'head.angle': 4, 'head.y': -4, 'armL.angle': 8 }],
      [
        0.62,
        {
          ...weightOn(-1, 16),
          'hips.y': 0,
          ...HAND_ON_HIP,
          // clear of hair that hides whatever goes straight up
          'armL.angle': -106,
          'forearmL.angle': -42,
          'head.angle': -9,
          'head.y': 4,
        },
        'backOut',
      ],
      [1.6, { ...weightOn(-1, 17), 'armL.angle': -102, 'forearmL.angle': -40, 'head.angle': -8, 'head.y': 3 }],
      [2.1, { ...weightOn(1, 12), 'armL.angle': -94, 'forearmL.angle': -62, 'head.angle': 8 }],
      [2.46, { 'armL.angle': -70, 'forearmL.angle': -70, 'head.angle': 6 }],
      ...palm(0.4, 2.66),
    ],
    TRAILING,
  ),
  /** The lights go on too early: she looks aside and holds herself, then raises her chin. */
  '4q': gesture(
    3,
    STAND,
    [
      [
        0.5,
        {
          'hips.x': -3,
          'hips.angle': 0,
          'thighL.angle': 0.4,
          'thighR.angle': 0.4,
          'shinR.angle': 0,
          'footR.angle': 0,
          'skirt.angle': 0,
          'chest.angle': 2,
          'chest.scaleY': 0.985,
          'armL.angle': -12,
          'forearmL.angle': 62,
          'armR.angle': 12,
          'forearmR.angle': -62,
          'head.angle': 12,
          'head.y': -8,
        },
      ],
      [1.2, { 'head.angle': 14, 'head.y': -9, 'chest.scaleY': 0.98 }],
      [
        1.6,
        {
          'head.angle': 12,
          'chest.scaleY': 1,
          'forearmL.angle': 62,
          'armL.angle': -12,
          'armR.angle': 12,
          'forearmR.angle': -62,
        },
      ],
      [2.2, { 'head.angle': -7, 'head.y': 5, ...HAND_ON_HIP, 'hips.x': -10, 'chest.angle': 5 }, 'backOut'],
    ],
    TRAILING.slice(0, 2),
  ),
};

export const modelMovements = onFeet({ ...animations, story6hi: animations.t_2hallo }, people.ruohan);
