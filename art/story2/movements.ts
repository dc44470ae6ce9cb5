/** How the editor moves: as if somebody were taking her picture, except before the makeover. */
import type { SkeletonData } from '../../src/engine/skeletonData';
import { onFeet, standing } from '../person/feet';
import { type Act, type Follower, gesture, loop, type Pose, telling } from '../person/motion';
import { bodyAnimations, palm } from '../person/movements';
import { people } from '../person/people';

/** One hand on her hip, the weight on one leg. */
const STAND = standing(
  {
    'hips.x': -13,
    'hips.angle': -3.2,
    'shinR.angle': 9,
    'skirt.angle': 1,
    'chest.angle': 5.4,
    'armL.angle': -29,
    'forearmL.angle': 62,
    'armR.angle': 5,
    'forearmR.angle': 3,
    'bag.angle': -10.2,
    'head.angle': 2,
    'hairMiddle.angle': -1.5,
  },
  people.wanqing,
);
/** Arms that hang. */
const PLAIN: Pose = { 'armL.angle': -2, 'forearmL.angle': 2, 'armR.angle': 2, 'forearmR.angle': 3, 'bag.angle': -4 };

const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.09 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.7, late: 0.12 },
  { bone: 'skirt', after: 'hips.x', share: -0.1, late: 0.08 },
  { bone: 'hem', after: 'hips.x', share: -0.05, late: 0.14 },
];

const HIP: Pose = { 'armL.angle': -29, 'forearmL.angle': 62 };

/** Both arms frame face and hair like the edges of a cover, outside the widest curls. The bag hangs down from its hand. */
const COVER: Pose = {
  'armL.angle': -84,
  'forearmL.angle': -66,
  'armR.angle': 84,
  'forearmR.angle': 62,
  'bag.angle': -146,
};

/** Poses for the camera: each is reached at once and held. */
const SHOTS: Pose[] = [
  {
    'hips.x': -18,
    'hips.angle': 3,
    'chest.angle': -6,
    'head.angle': 9,
    ...HIP,
    'armR.angle': 30,
    'forearmR.angle': -16,
    'bag.angle': -14,
  },
  {
    'hips.x': 18,
    'hips.angle': -3,
    'thighL.angle': 4,
    'chest.angle': 6,
    'head.angle': -9,
    'armL.angle': -112,
    'forearmL.angle': -92,
    'armR.angle': 12,
    'forearmR.angle': 12,
    'bag.angle': -30,
  },
  {
    'hips.x': -12,
    'hips.angle': 2,
    'thighL.angle': 0,
    'chest.angle': -5,
    'head.angle': 7,
    ...HIP,
    'armR.angle': 30,
    'forearmR.angle': 104,
    'bag.angle': -130,
  },
];

const held = (slot: string, duration: number): SkeletonData['animations'][string]['slots'] => ({
  [slot]: [
    [0, 1],
    [duration, 1],
  ],
});

/** The catwalk: one foot before the other, hips first. */
const walk = (stand: Pose) =>
  loop(
    0.96,
    {
      'thighL.scaleY': 0.965,
      'thighR.scaleY': 0.965,
      'shinL.scaleY': 0.93,
      'shinR.scaleY': 0.93,
      'thighL.angle': 1.6,
      'thighR.angle': -1.6,
      'armR.angle': 7,
      'bag.angle': -7,
      ...stand,
    },
    {
      'hips.x': [11],
      'hips.y': [5, 0.12, 2],
      'hips.angle': [3],
      'thighL.scaleY': [0.035],
      'shinL.scaleY': [0.07],
      'thighR.scaleY': [-0.035],
      'shinR.scaleY': [-0.07],
      'thighL.angle': [-4],
      'thighR.angle': [-4],
      'chest.angle': [-4.6, 0.04],
      'armL.angle': [4, 0.05],
      'armR.angle': [9, 0.05],
      'forearmR.angle': [6, 0.14],
      'head.angle': [2.6, 0.08],
      'hairBack.angle': [3, 0.24],
      'hairMiddle.angle': [4.4, 0.28],
      'skirt.angle': [2.6, 0.16],
      'hem.angle': [1.2, 0.3],
      'bag.angle': [9, 0.3],
    },
  );

/** The proof before her nose; she sees nothing else. */
const READING: Pose = {
  'armL.angle': -14,
  'forearmL.angle': 132,
  'head.angle': -7,
  'head.y': -7,
  'chest.angle': 1,
};
const reading = walk(READING);

/** Weight on one leg, and breathing. */
const BREATH = loop(4.6, STAND, {
  'hips.x': [4],
  'hips.y': [-1.2, 0, 2],
  'thighL.angle': [-0.5],
  'thighR.angle': [-0.5],
  'chest.angle': [1.3, 0.04],
  'chest.scaleY': [0.006, 0.1, 2],
  'armL.angle': [1.4, 0.12],
  'forearmL.angle': [-1.6, 0.12],
  'armR.angle': [1.4, 0.12],
  'forearmR.angle': [1.8, 0.18],
  'head.angle': [-2.8, 0.1],
  'hairBack.angle': [1, 0.2],
  'hairMiddle.angle': [1.6, 0.22],
  'skirt.angle': [-0.5, 0.12],
  'hem.angle': [-0.4, 0.2],
  'bag.angle': [-2.6, 0.24],
});

/** She pushes up her curls from below, and offers the better side of her face. */
const FLUFF: Act = [
  [5.4, { 'armL.angle': -27, 'forearmL.angle': -196, 'head.angle': 3, 'chest.angle': -2 }, 'backOut'],
  [5.7, { 'armL.angle': -32, 'forearmL.angle': -204, 'hairMiddle.angle': -4, 'hairBack.angle': -2 }],
  [6, { 'armL.angle': -26, 'forearmL.angle': -194, 'hairMiddle.angle': 2, 'hairBack.angle': 1 }],
  [6.3, { 'armL.angle': -33, 'forearmL.angle': -205, 'hairMiddle.angle': -3, 'head.angle': 6 }],
  [6.9, { 'armL.angle': -27, 'forearmL.angle': -196, 'hairMiddle.angle': 0, 'hairBack.angle': 0, 'head.angle': -8 }],
  [7.7, { 'armL.angle': -8, 'forearmL.angle': -60, 'head.angle': -8, 'chest.angle': 1 }],
  [8.6, { 'armL.angle': 0, 'forearmL.angle': 0, 'head.angle': -6, 'chest.angle': 1 }],
];

const animations: SkeletonData['animations'] = {
  mirror: bodyAnimations.mirror,
  None: loop(1, STAND, {}),
  t_4huanz: telling(BREATH, 3, [FLUFF], TRAILING),
  /** Before the makeover she holds on to her hat. The bag pulls her down; she hitches it up and sighs. */
  '4q': gesture(
    4.8,
    {
      ...PLAIN,
      'hips.x': 7,
      'chest.angle': -4,
      'head.angle': -7,
      'head.y': -5,
      'armL.angle': -98,
      'forearmL.angle': -118,
      'armR.y': -5,
      'armR.angle': 5,
      'bag.angle': -4,
    },
    [
      [0.9, { 'chest.scaleY': 1.018, 'head.y': -2 }],
      [1.7, { 'chest.scaleY': 0.985, 'head.y': -8, 'head.angle': -9 }],
      [2.3, { 'chest.angle': -5.5, 'armR.y': -8, 'hips.x': 9 }],
      [
        2.6,
        { 'chest.angle': 0, 'armR.y': 5, 'armR.angle': 9, 'bag.angle': -16, 'hips.x': 2, 'head.angle': -3 },
        'backOut',
      ],
      [2.95, { 'bag.angle': 3, 'hips.y': -4 }],
      [3.3, { 'bag.angle': -8, 'hips.y': 0 }],
      [3.9, { 'chest.angle': -3, 'armL.angle': -95, 'forearmL.angle': -122 }],
    ],
    TRAILING,
  ),
  t_1walk: walk(HIP),
  /** A wave from the hip, as from a moving car. */
  t_2hallo: gesture(
    2.6,
    STAND,
    [
      [0.16, { 'armL.angle': -18, 'forearmL.angle': 40, 'hips.y': -5, 'head.angle': 0 }],
      [
        0.52,
        {
          'armL.angle': -70,
          'forearmL.angle': -84,
          'hips.y': 3,
          'hips.x': 8,
          'hips.angle': -1,
          'chest.angle': 3,
          'head.angle': 9,
        },
        'backOut',
      ],
      [0.8, { 'forearmL.angle': -112, 'hips.y': 0 }],
      [1.08, { 'forearmL.angle': -80 }],
      [1.36, { 'forearmL.angle': -112, 'head.angle': 5 }],
      [1.64, { 'forearmL.angle': -82, 'armL.angle': -68, 'head.angle': 8 }],
      [2.2, { 'armL.angle': -32, 'forearmL.angle': 70, 'hips.y': -2 }],
      ...palm(0.3, 1.92),
    ],
    TRAILING,
  ),
  /** One shoe forward, turned for the close-up. */
  t_3shoes: gesture(
    2.4,
    STAND,
    [
      [
        0.45,
        {
          'hips.x': -16,
          'thighL.angle': 2,
          'thighR.angle': 3,
          'shinR.angle': 16,
          'footR.angle': 12,
          'chest.angle': 5,
          'head.angle': -10,
          'head.y': -4,
          'armR.angle': 28,
          'forearmR.angle': -8,
          'bag.angle': -24,
        },
        'backOut',
      ],
      [0.8, { 'footR.angle': -10, 'bag.angle': -18 }],
      [1.1, { 'footR.angle': 16 }],
      [1.4, { 'footR.angle': -8, 'head.angle': -11 }],
      [
        1.75,
        { 'thighR.angle': 2.5, 'shinR.angle': 13, 'footR.angle': 4, 'hips.x': -14, 'armR.angle': 24, 'bag.angle': -20 },
      ],
    ],
    TRAILING,
  ),
  /** The skirt first: she swings it like a bell and watches it. */
  '5_huan': gesture(
    2.6,
    STAND,
    [
      ...[0.36, 0.82, 1.28, 1.74].map((time, i): readonly [number, Pose] => {
        const side = i % 2 ? 1 : -1;
        return [
          time,
          {
            'hips.x': side * 19,
            'hips.angle': side * 4,
            'thighL.angle': side * -5,
            'thighR.angle': side * -5,
            // with the thighs, which a narrow one would show otherwise
            'skirt.angle': side * -2,
            'chest.angle': side * -6,
            'head.angle': side * 7 - 3,
            'armL.angle': -24 + side * 5,
            'forearmL.angle': 14,
            'armR.angle': 24 + side * 5,
            'forearmR.angle': -8,
            'bag.angle': -16 - side * 14,
          },
        ];
      }),
      [2.2, { 'armL.angle': -30, 'forearmL.angle': 58, 'armR.angle': 8, 'bag.angle': -12 }],
    ],
    [
      { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.09 },
      { bone: 'hairMiddle', after: 'head.angle', share: -0.7, late: 0.12 },
      { bone: 'hem', after: 'hips.x', share: -0.05, late: 0.14 },
    ],
  ),
  /** Three pictures for the camera: snap, snap, snap. */
  '7_huan': gesture(
    2.9,
    STAND,
    [
      ...SHOTS.flatMap((pose, i): (readonly [number, Pose, ('backOut' | 'sineInOut')?])[] => [
        [0.3 + i * 0.78, pose, 'backOut'],
        [0.72 + i * 0.78, { ...pose, 'head.angle': pose['head.angle'] * 0.8 }],
      ]),
      ...palm(0.92, 1.6),
    ],
    TRAILING,
  ),
  /** A hop, and then the cover of the year. */
  '6end_happy': gesture(
    2.8,
    STAND,
    [
      [
        0.2,
        {
          'root.scaleY': 0.95,
          'root.scaleX': 1.03,
          'root.y': 0,
          'armL.angle': -16,
          'forearmL.angle': 20,
          'head.angle': 0,
          'chest.angle': 0,
          'hips.x': 0,
        },
      ],
      [
        0.46,
        {
          'root.scaleY': 1.03,
          'root.scaleX': 0.985,
          'root.y': 54,
          ...COVER,
          'shinL.angle': -12,
          'shinR.angle': 14,
          'hem.scaleX': 1.05,
        },
        'sineOut',
      ],
      [
        0.72,
        {
          'root.y': 0,
          'root.scaleY': 0.965,
          'root.scaleX': 1.025,
          'shinL.angle': 0,
          'shinR.angle': 9,
          'hem.scaleX': 1,
          'bag.angle': -150,
        },
        'sineIn',
      ],
      [
        0.92,
        { 'root.scaleY': 1, 'root.scaleX': 1, 'hips.x': -10, 'chest.angle': -4, 'head.angle': 8, 'bag.angle': -134 },
      ],
      [1.5, { 'hips.x': -10, 'chest.angle': -4, 'head.angle': 8, 'bag.angle': -142 }],
      [1.72, { 'hips.x': 8, 'chest.angle': 4, 'head.angle': -8, 'bag.angle': -154 }],
      [2.25, { ...COVER, 'hips.x': 8, 'chest.angle': 4, 'head.angle': -7 }],
      ...palm(0.32, 2.46),
    ],
    TRAILING,
  ),
  /** The opening: she waves a proof … */
  story2hi: {
    ...gesture(
      1.4,
      { ...PLAIN, 'armL.angle': -70, 'forearmL.angle': -92, 'head.angle': 6, 'forearmL.scaleX': 1 },
      [
        [0.24, { 'forearmL.angle': -118, 'hips.x': -4 }],
        [0.48, { 'forearmL.angle': -82, 'head.angle': 2, 'hips.y': 3 }],
        [0.72, { 'forearmL.angle': -118, 'hips.x': 4, 'hips.y': 0 }],
        [0.96, { 'forearmL.angle': -82, 'head.angle': 7 }],
        [1.2, { 'forearmL.angle': -108 }],
      ],
      TRAILING,
    ),
    slots: held('waved', 1.4),
  },
  /** … and walks off, reading it. */
  story2Walk: { ...reading, slots: held('read', reading.duration) },
};

export const movements = onFeet(animations, people.wanqing);
