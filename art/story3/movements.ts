/** How she moves: small, close to herself, until a hero takes over. Angles turn counter-clockwise, y grows upwards. */
import type { SkeletonData } from '../../src/engine/skeletonData';
import { LEVEL, onFeet, standing } from '../person/feet';
import { type Act, type Follower, gesture, loop, type Pose, telling } from '../person/motion';
import { bodyAnimations, headAnimations, palm } from '../person/movements';
import { people } from '../person/people';

/** Toes together, both hands before her, the head a little low. */
const STAND: Pose = {
  ...standing(
    {
      'hips.x': -6,
      'hips.angle': -1.8,
      'shinL.angle': -3,
      'shinR.angle': 9,
      'footL.angle': 5,
      'footR.angle': -9,
    },
    people.anan,
  ),
  'chest.angle': 2.6,
  'armL.angle': 6,
  'armR.angle': -6,
  'forearmL.angle': 38,
  'forearmR.angle': -38,
  'bag.angle': 44,
  'head.angle': 4,
  'head.y': -2,
};
const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.09 },
  { bone: 'hairBackOver', after: 'head.angle', share: -0.8, late: 0.22 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.65, late: 0.16 },
  { bone: 'hairMiddleOver', after: 'head.angle', share: -1, late: 0.28 },
  { bone: 'skirt', after: 'hips.x', share: -0.12, late: 0.08 },
  { bone: 'hem', after: 'hips.x', share: -0.26, late: 0.16 },
];

/** Both hands before the chest, like a seal that hopes for applause: `open` 0 together, 1 apart. */
const flippers = (open: number): Pose => ({
  'armL.angle': -open * 16,
  'armR.angle': open * 16,
  'forearmL.angle': 139 + open * 10,
  'forearmR.angle': -139 - open * 10,
  'bag.angle': 142 - open * 12,
});

const crouched = (thighs: number): Pose => ({ 'thighL.scaleY': thighs, 'thighR.scaleY': thighs });
/** One fist to the sky, the other at the hip. */
const HERO: Pose = {
  'ground.scaleX': 1.7,
  'hips.x': 4,
  'hips.y': -7,
  'thighL.scaleY': 1,
  'thighR.scaleY': 1,
  'thighL.angle': -8,
  'thighR.angle': 7,
  'footL.angle': -6,
  'footR.angle': 4,
  'armL.angle': -108,
  'forearmL.angle': -44,
  'armR.angle': 48,
  'forearmR.angle': -78,
  'bag.angle': 26,
  'chest.angle': 3,
  'chest.scaleY': 1.02,
  'head.angle': -6,
  'head.y': 5,
  'hem.scaleX': 1.06,
  'hairBack.scaleX': 1.05,
  'hairBackOver.scaleX': 1.05,
};

/** As deep as a bow can be. */
const DEEP: Pose = {
  'hips.y': -44,
  'thighL.scaleY': 0.91,
  'thighR.scaleY': 0.91,
  'shinL.scaleY': 0.94,
  'shinR.scaleY': 0.94,
  'chest.scaleY': 0.87,
  'head.y': -46,
  'head.angle': 0,
  'armL.angle': -34,
  'armR.angle': 34,
  'forearmL.angle': -14,
  'forearmR.angle': 14,
  'bag.angle': -46,
  'skirt.scaleX': 1.06,
  'hem.scaleX': 1.12,
};

/** Arms close round the seal; the sleeves meet before it. */
const SHIELD: Pose = {
  ...STAND,
  'armL.angle': -3,
  'armR.angle': 3,
  'forearmL.angle': 100,
  'forearmR.angle': -96,
  'bag.angle': 112,
  'bag.x': -123,
  'bag.y': -25,
  'head.angle': 5,
  'head.y': -9,
  'chest.angle': 0,
};

/** An open book before the chest. */
const BOOK: Pose = {
  ...STAND,
  'armL.angle': -4,
  'armR.angle': 4,
  'forearmL.angle': 122,
  'forearmR.angle': -122,
  'bag.angle': 118,
  'head.angle': 2,
  'head.y': -4,
};

const TIPTOE: Parameters<typeof loop>[2] = {
  'hips.x': [5],
  'hips.y': [6, 0.12, 2],
  'hips.angle': [1.2],
  'thighL.scaleY': [0.028],
  'shinL.scaleY': [0.055],
  'thighR.scaleY': [-0.028],
  'shinR.scaleY': [-0.055],
  'thighL.angle': [-1.8],
  'thighR.angle': [-1.8],
  'chest.angle': [-2.2, 0.04],
  'armL.angle': [5, 0.05],
  'armR.angle': [5, 0.05],
  'forearmL.angle': [9, 0.14],
  'forearmR.angle': [9, 0.14],
  'head.angle': [2.6, 0.08],
  'hairBack.angle': [3, 0.24],
  'hairBackOver.angle': [4.5, 0.34],
  'hairMiddle.angle': [3.6, 0.28],
  'hairMiddleOver.angle': [5.4, 0.38],
  'skirt.angle': [2, 0.16],
  'hem.angle': [4, 0.3],
  'bag.angle': [8, 0.3],
};

/** Was that somebody? She ducks, looks round on tiptoe, and breathes out. */
const PEEK: Act = [
  [3.6, { 'head.y': -7, 'head.angle': 4, 'chest.scaleY': 0.988, 'hips.y': -4 }],
  [4.3, { 'head.y': 4, 'head.angle': -10, 'hips.x': -7, 'hips.y': 2, 'chest.angle': -1.6 }, 'backOut'],
  [5.3, { 'head.y': 3, 'head.angle': -9, 'hips.x': -6 }],
  [5.9, { 'head.y': 3, 'head.angle': 5, 'hips.x': 5, 'chest.angle': 1.4 }, 'sineInOut'],
  [6.6, { 'head.y': 1, 'chest.scaleY': 1.012, 'hips.y': 0 }],
];
/** Only the fingers say hello, close to the chest. */
const FINGERS: Act = [
  [10.1, { 'forearmL.angle': -190, 'armL.angle': 2, 'head.angle': 5, 'head.y': -4 }, 'sineOut'],
  [10.32, { 'forearmL.angle': -180 }],
  [10.54, { 'forearmL.angle': -196 }],
  [10.76, { 'forearmL.angle': -180, 'head.angle': 7 }],
  [10.98, { 'forearmL.angle': -194 }],
  [11.3, { 'forearmL.angle': -186, 'head.y': -6, 'armL.angle': 0 }],
  ...palm(9.86, 11.55),
];

const animations: SkeletonData['animations'] = {
  None: loop(1, STAND, {}),
  mirror: bodyAnimations.mirror,
  /** At ease, as far as she ever is. */
  t_4huanz: telling(
    loop(4.8, STAND, {
      'hips.x': [4],
      'hips.y': [-1, 0, 2],
      'thighL.angle': [-0.5],
      'thighR.angle': [-0.5],
      'chest.angle': [1, 0.04],
      'chest.scaleY': [0.006, 0.1, 2],
      'armL.angle': [1.2, 0.12],
      'armR.angle': [1.2, 0.12],
      'forearmL.angle': [4, 0.18],
      'forearmR.angle': [4, 0.2],
      'head.angle': [-3, 0.1],
      'head.y': [1.4, 0.35],
      'hairBack.angle': [1.2, 0.2],
      'hairBackOver.angle': [1.8, 0.3],
      'hairMiddle.angle': [1.6, 0.22],
      'hairMiddleOver.angle': [2.4, 0.32],
      'skirt.angle': [-0.5, 0.12],
      'hem.angle': [-1.2, 0.2],
      'bag.angle': [-4, 0.24],
    }),
    3,
    [PEEK, FINGERS],
    TRAILING,
  ),
  /** Before: hidden behind the seal. She looks out and is gone again. */
  '4q': loop(3.2, SHIELD, {
    'hips.y': [1.4, 0, 2],
    'chest.scaleY': [0.008, 0.1, 2],
    'head.angle': [5, 0.1],
    'head.y': [4, 0.3, 2],
    'forearmL.angle': [2.4, 0.2, 2],
    'forearmR.angle': [-2.4, 0.2, 2],
    'bag.angle': [4, 0.25],
    'hairBack.angle': [-2, 0.2],
    'hairBackOver.angle': [-3, 0.3],
    'thighL.angle': [0.5],
    'thighR.angle': [0.5],
  }),
  /** Aloud, to whoever sits on the lawn: her voice moves all of her. */
  reading: loop(3.6, BOOK, {
    'hips.x': [4],
    'hips.y': [1.6, 0, 2],
    'chest.angle': [1.2, 0.04],
    'chest.scaleY': [0.008, 0.1, 2],
    'head.angle': [6, 0.1],
    'head.y': [2.5, 0.3, 2],
    'forearmL.angle': [2, 0.2, 2],
    'forearmR.angle': [-2, 0.2, 2],
    'bag.angle': [2, 0.2, 2],
    'hairBack.angle': [-2, 0.2],
    'hairBackOver.angle': [-3, 0.3],
    'hairMiddle.angle': [-2, 0.22],
    'hairMiddleOver.angle': [-3, 0.32],
    'hem.angle': [1.4, 0.2],
  }),
  /** On tiptoe, so as not to disturb anybody. */
  t_1walk: loop(
    0.8,
    {
      ...STAND,
      ...LEVEL,
      'footL.angle': 5,
      'footR.angle': -5,
      'thighL.scaleY': 0.98,
      'thighR.scaleY': 0.98,
      'shinL.scaleY': 0.95,
      'shinR.scaleY': 0.95,
      'armL.angle': -8,
      'armR.angle': 8,
      'forearmL.angle': 38,
      'forearmR.angle': -24,
      'bag.angle': 20,
      'thighL.angle': 0.6,
      'thighR.angle': -0.6,
    },
    TIPTOE,
  ),
  /** First only the fingers say hello; then, surprised that nothing happens, the whole arm. */
  t_2hallo: gesture(
    3,
    STAND,
    [
      [0.34, { 'armL.angle': 6, 'forearmL.angle': -158, 'head.angle': 9, 'head.y': -6, 'hips.y': -5 }, 'sineOut'],
      [0.52, { 'forearmL.angle': -146 }],
      [0.7, { 'forearmL.angle': -164 }],
      [0.88, { 'forearmL.angle': -146 }],
      [1.08, { 'forearmL.angle': -160, 'armL.angle': 4, 'head.y': -5, 'hips.y': -4 }],
      [
        1.36,
        {
          'armL.angle': -74,
          'forearmL.angle': -84,
          'hips.y': 5,
          'hips.x': 6,
          'chest.angle': 3,
          'head.angle': -4,
          'head.y': 3,
        },
        'backOut',
      ],
      [1.6, { 'forearmL.angle': -112 }],
      [1.84, { 'forearmL.angle': -78 }],
      [2.08, { 'forearmL.angle': -110, 'armL.angle': -70, 'head.angle': -2 }],
      [2.3, { 'forearmL.angle': -84, 'armL.angle': -64, 'hips.y': 2 }],
      [2.72, { 'armL.angle': 6, 'forearmL.angle': 18, 'hips.y': -2, 'head.y': -4 }],
      ...(
        [
          [0.2, 1],
          [0.23, -1],
          [2.5, -1],
          [2.53, 1],
        ] as const
      ).map(([time, way]) => [time, { 'forearmL.scaleX': way }] as const),
    ],
    TRAILING,
  ),
  /** The new shoe draws a small circle on the ground, and the toes say hello to each other. */
  t_3shoes: gesture(
    2.6,
    STAND,
    [
      [
        0.4,
        {
          'ground.x': -16,
          'ground.scaleX': 0.76,
          'hips.x': -10,
          'thighL.angle': 1.2,
          'thighR.angle': 6,
          'shinR.angle': 7,
          'footR.angle': 14,
          'chest.angle': 3,
          'head.angle': -9,
          'head.y': -7,
          'armL.angle': -10,
          'forearmL.angle': 34,
          'armR.angle': 14,
          'forearmR.angle': -26,
          'bag.angle': 4,
        },
        'backOut',
      ],
      [0.72, { 'shinR.angle': 10, 'thighR.angle': 2, 'footR.angle': -20, 'shinR.scaleY': 0.95 }],
      [1.02, { 'shinR.angle': 10, 'thighR.angle': -1, 'footR.angle': -12, 'shinR.scaleY': 1 }],
      [1.3, { 'shinR.angle': 7, 'thighR.angle': 5, 'footR.angle': 16, 'ground.x': -16, 'ground.scaleX': 0.76 }],
      [
        1.62,
        {
          'footL.angle': 15,
          'footR.angle': -15,
          'thighR.angle': -2,
          'shinR.angle': -1,
          'hips.x': -3,
          'ground.x': 0,
          'ground.scaleX': 1,
        },
      ],
      [1.86, { 'footL.angle': 4, 'footR.angle': -4 }],
      [2.08, { 'footL.angle': 13, 'footR.angle': -13, 'head.y': -6, 'head.angle': -5 }],
    ],
    TRAILING,
  ),
  /** A curtsey: the skirt opens, the knees give way, one look from below. */
  '5_huan': gesture(
    2.5,
    STAND,
    [
      [
        0.4,
        {
          'armL.angle': -16,
          'armR.angle': 16,
          'forearmL.angle': 6,
          'forearmR.angle': -4,
          'bag.angle': -10,
          'hips.y': 4,
          'head.angle': 0,
          'head.y': 2,
        },
      ],
      [
        0.85,
        {
          'hips.y': -24,
          // no wider, or what she carries leaves narrow screens
          'armL.angle': -22,
          'armR.angle': 22,
          'forearmL.angle': -5,
          'forearmR.angle': 5,
          'bag.angle': -26,
          'hem.scaleX': 1.12,
          'skirt.scaleX': 1.06,
          'chest.angle': 2,
          'head.angle': 11,
          'head.y': -8,
        },
        'sineOut',
      ],
      [1.3, { 'hips.y': -23, 'head.angle': 8, 'head.y': -9, 'hem.scaleX': 1.1, 'bag.angle': -21 }],
      [
        1.72,
        {
          'hips.y': 7,
          'hem.scaleX': 0.97,
          'skirt.scaleX': 1,
          'head.angle': -3,
          'head.y': 2,
          'armL.angle': -20,
          'armR.angle': 20,
          'bag.angle': -12,
        },
        'backOut',
      ],
      [2.1, { 'armL.angle': 2, 'armR.angle': -2, 'forearmL.angle': 16, 'forearmR.angle': -10, 'hem.scaleX': 1.01 }],
    ],
    TRAILING,
  ),
  /** A seal applauds. */
  '7_huan': gesture(
    2.6,
    STAND,
    [
      [0.3, { ...flippers(1), 'hips.y': -6, 'head.angle': -4 }],
      [0.5, { ...flippers(0), 'hips.y': 4, 'head.angle': 7, 'hips.x': -8 }],
      [0.7, { ...flippers(1), 'root.y': 12 }],
      [0.9, { ...flippers(0), 'root.y': 0, 'head.angle': -7, 'hips.x': 8 }],
      [1.1, { ...flippers(1), 'root.y': 12 }],
      [1.3, { ...flippers(0), 'root.y': 0, 'head.angle': 7, 'hips.x': -8 }],
      [1.5, { ...flippers(1), 'root.y': 12 }],
      [1.7, { ...flippers(0), 'root.y': 0, 'head.angle': -4, 'hips.x': 4 }],
      [2.02, { ...flippers(0), 'hips.y': -5, 'head.angle': 8, 'head.y': -7 }],
    ],
    TRAILING,
  ),
  /** 吾乃东海龙王！ And then: sorry. */
  '8huan': gesture(
    3,
    STAND,
    [
      [
        0.3,
        {
          'hips.y': -16,
          ...crouched(0.981),
          'armL.angle': 8,
          'forearmL.angle': 60,
          'head.y': -8,
          'head.angle': 6,
          'armR.angle': -6,
        },
      ],
      [0.56, HERO, 'backOut'],
      [0.85, { 'armL.angle': -112, 'head.angle': -8, 'bag.angle': 30 }],
      [1.2, { 'armL.angle': -104, 'head.angle': -5, 'bag.angle': 16 }],
      [1.55, HERO],
      [
        1.86,
        {
          ...flippers(0),
          'ground.scaleX': 1,
          'hips.y': -12,
          ...crouched(0.973),
          'hips.x': -3,
          'thighL.angle': 2,
          'thighR.angle': -2,
          'footL.angle': 11,
          'footR.angle': -11,
          'chest.angle': -1,
          'chest.scaleY': 0.99,
          'head.angle': 10,
          'head.y': -13,
          'hem.scaleX': 0.98,
          'hairBack.scaleX': 1,
          'hairBackOver.scaleX': 1,
        },
        'backOut',
      ],
      [2.1, { 'head.angle': 3 }],
      [2.32, { 'head.angle': 10, 'head.y': -12, 'hips.y': -9, ...crouched(0.979) }],
      [2.5, { ...flippers(0), 'footL.angle': 11, 'footR.angle': -11 }],
    ],
    TRAILING,
  ),
  /** Applause! She bows as deep as she can, to be hidden; then she peeks whether it is true, and one arm goes up by itself. */
  '6end_happy': gesture(
    2.8,
    STAND,
    [
      [0.2, { ...flippers(0), 'hips.y': 4, 'head.y': 3, 'head.angle': 0, 'chest.scaleY': 1.01, 'chest.angle': 0 }],
      [0.62, DEEP, 'sineOut'],
      [1.05, { 'head.y': -46, 'head.angle': 0, 'hips.y': -41, 'hips.x': -6 }],
      [1.3, { 'head.y': -26, 'head.angle': 15, 'hips.x': -14, 'chest.angle': 5 }, 'backOut'],
      [1.64, { ...DEEP, 'hips.x': -14, 'head.y': -26, 'head.angle': 13 }],
      [
        1.9,
        {
          'hips.y': 6,
          'hips.x': 0,
          'thighL.scaleY': 1,
          'thighR.scaleY': 1,
          'shinL.scaleY': 1,
          'shinR.scaleY': 1,
          'chest.scaleY': 1.02,
          'chest.angle': 0,
          'head.y': 5,
          'head.angle': -6,
          // out to the side: long hair would hide the arm of a hand that goes up beside it
          'armL.angle': -82,
          'forearmL.angle': -48,
          'armR.angle': 30,
          'forearmR.angle': -44,
          'bag.angle': 8,
          'skirt.scaleX': 1,
          'hem.scaleX': 0.98,
        },
        'backOut',
      ],
      [2.12, { 'forearmL.angle': -74 }],
      [2.35, { 'armL.angle': -78, 'forearmL.angle': -46, 'head.angle': 5, 'hem.scaleX': 1 }],
      [1.72, { 'forearmL.scaleX': 1 }],
      [1.75, { 'forearmL.scaleX': -1 }],
      [2.52, { 'forearmL.scaleX': -1 }],
      [2.55, { 'forearmL.scaleX': 1 }],
    ],
    TRAILING,
  ),
  /** The opening: the seal waves, and she looks whether anybody waves back … */
  story3hi: gesture(
    1.4,
    SHIELD,
    [
      [0.2, { 'bag.angle': 142, 'bag.y': -4, 'head.angle': 3, 'head.y': -14 }],
      [0.42, { 'bag.angle': 88 }],
      [0.64, { 'bag.angle': 142, 'head.angle': 9, 'head.y': 2 }],
      [0.86, { 'bag.angle': 88 }],
      [1.06, { 'bag.angle': 134, 'bag.y': -8, 'head.y': -16 }, 'backOut'],
    ],
    TRAILING,
  ),
  /** … and hurries off behind it. */
  story3Walk: loop(
    0.56,
    { ...SHIELD, ...LEVEL, 'thighL.scaleY': 0.98, 'thighR.scaleY': 0.98, 'shinL.scaleY': 0.95, 'shinR.scaleY': 0.95 },
    { ...TIPTOE, 'armL.angle': [2], 'armR.angle': [2], 'forearmL.angle': [3], 'forearmR.angle': [3], 'bag.angle': [5] },
  ),
};

export const movements = onFeet(animations, people.anan);

// ---- the eyes ----

const lid = (end: 'L' | 'R', share: number): Pose => ({
  [`lid${end}.scaleY`]: 0.1 + share * 0.9,
  [`lashes${end}.scaleY`]: 1 - share * 1.5,
  [`shadow${end}.scaleY`]: 1 - share * 0.3,
  [`shadow${end}.y`]: share * -7,
});
const shutUntil = (time: number, end: number): [number, number][] => [
  [0, 0],
  [0.02, 0],
  [0.03, 1],
  [time, 1],
  [time + 0.01, 0],
  [end, 0],
];

export const glances: SkeletonData['animations'] = {
  ...headAnimations,
  /** Before the mirror she opens one eye first, to be on the safe side. */
  '2': {
    ...gesture(2, {}, [
      [0.02, { ...lid('L', 0), ...lid('R', 0) }],
      [0.14, { ...lid('L', 1), ...lid('R', 1), 'brows.y': -3 }],
      [0.56, lid('R', 1)],
      [0.74, { ...lid('R', 0), 'brows.y': 1 }, 'sineOut'],
      [1.14, { ...lid('L', 1), 'brows.y': 1 }],
      [1.34, { ...lid('L', 0), ...lid('R', 0), 'brows.y': 8, 'earringL.angle': 14, 'earringR.angle': -14 }, 'backOut'],
      [1.55, { 'earringL.angle': -9, 'earringR.angle': 9 }],
      [1.78, { 'brows.y': 5, 'earringL.angle': 4, 'earringR.angle': -4 }],
    ]),
    slots: { closedL: shutUntil(1.26, 2), closedR: shutUntil(0.7, 2) },
  },
};
