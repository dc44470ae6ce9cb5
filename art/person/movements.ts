/** How every person moves. Angles turn counter-clockwise, y grows upwards. */
import type { AnimationData, Key, SkeletonData } from '../../src/engine/skeletonData';
import { onFeet, standing } from './feet';
import { LASHES_SINK, type Measures } from './measures';
import { type Act, type Follower, gesture, loop, type Pose, telling } from './motion';

// ---- the body ----

/** At ease: the weight on one leg, the shoulders against the hips, the head a little aside. */
const STAND = standing({
  'hips.x': -10,
  'hips.angle': -2.6,
  'shinR.angle': 8,
  'chest.angle': 5.2,
  'armL.angle': -7,
  'forearmL.angle': 7,
  'armR.angle': 3,
  'forearmR.angle': 3,
  'bag.angle': -8.6,
  'head.angle': 1,
  'hairMiddle.angle': -1,
});

/** While the free arm swings up, the hand turns its palm to the viewer: at once, as a slow turn would look like paper. */
export const palm = (from: number, to: number): readonly (readonly [number, Pose])[] => [
  [from, { 'forearmL.scaleX': 1 }],
  [from + 0.03, { 'forearmL.scaleX': -1 }],
  [to, { 'forearmL.scaleX': -1 }],
  [to + 0.03, { 'forearmL.scaleX': 1 }],
];

/** Hair and skirt come after the body; a skirt only a little, for trousers hang on the same bone. */
const TRAILING: Follower[] = [
  { bone: 'hairBack', after: 'head.angle', share: -0.5, late: 0.09 },
  { bone: 'hairMiddle', after: 'head.angle', share: -0.7, late: 0.12 },
  { bone: 'skirt', after: 'hips.x', share: -0.03, late: 0.08 },
  { bone: 'hem', after: 'hips.x', share: -0.2, late: 0.16 },
];

/** At ease: breathing, the weight goes from one leg to the other. */
const BREATH = loop(4.4, STAND, {
  'hips.x': [5],
  'hips.y': [-1.2, 0, 2],
  'thighL.angle': [-0.65],
  'thighR.angle': [-0.65],
  'chest.angle': [1.1, 0.04],
  'chest.scaleY': [0.006, 0.1, 2],
  'armL.angle': [1.6, 0.12],
  'armR.angle': [1.4, 0.12],
  'forearmL.angle': [2, 0.18],
  'forearmR.angle': [1.8, 0.18],
  'head.angle': [-2.2, 0.1],
  'hairBack.angle': [1, 0.2],
  'hairMiddle.angle': [1.6, 0.22],
  'skirt.angle': [-0.2, 0.12],
  'hem.angle': [-1.1, 0.2],
  'bag.angle': [-2.6, 0.24],
  'charm.angle': [3, 0.32],
});

/** Between two breaths she draws something into the air, looks at it and likes it. */
const SKETCH: Act = [
  [5.2, { 'armL.angle': -17, 'forearmL.angle': -114, 'head.angle': 5, 'chest.angle': -1.5 }, 'backOut'],
  [5.6, { 'armL.angle': -22, 'forearmL.angle': -128 }],
  [5.95, { 'armL.angle': -30, 'forearmL.angle': -114 }],
  [6.3, { 'armL.angle': -22, 'forearmL.angle': -102, 'head.angle': 7 }],
  [6.65, { 'armL.angle': -15, 'forearmL.angle': -120 }],
  [7, { 'armL.angle': -26, 'forearmL.angle': -126, 'head.angle': 4 }],
  [7.5, { 'armL.angle': -20, 'forearmL.angle': -118, 'head.angle': -4, 'head.y': 2 }],
  [8.1, { 'armL.angle': -8, 'forearmL.angle': -24, 'head.angle': -3, 'chest.angle': 0, 'head.y': 0 }],
];

export const bodyAnimations = onFeet({
  None: loop(1, STAND, {}),
  t_4huanz: telling(BREATH, 3, [SKETCH], TRAILING),
  /** Before the mirror: she looks straight ahead and only breathes, so that every brush finds its place. */
  mirror: loop(
    3.6,
    {},
    {
      'chest.scaleY': [0.005],
      'armL.angle': [0.8, 0.1],
      'armR.angle': [-0.8, 0.1],
      'hairBack.angle': [0.5, 0.15],
      'hairMiddle.angle': [0.7, 0.2],
    },
  ),
  /** Seen from the front: the knees come up in turn, the body rocks, everything swings along. */
  t_1walk: loop(
    0.9,
    {
      'thighL.scaleY': 0.965,
      'thighR.scaleY': 0.965,
      'shinL.scaleY': 0.93,
      'shinR.scaleY': 0.93,
      'armL.angle': -6,
      'armR.angle': 6,
      'bag.angle': -6,
    },
    {
      'hips.x': [7],
      'hips.y': [5, 0.12, 2],
      'hips.angle': [1.6],
      'thighL.scaleY': [0.035],
      'shinL.scaleY': [0.07],
      'thighR.scaleY': [-0.035],
      'shinR.scaleY': [-0.07],
      'thighL.angle': [-2.4],
      'thighR.angle': [-2.4],
      'chest.angle': [-3, 0.04],
      'armL.angle': [9, 0.05],
      'armR.angle': [9, 0.05],
      'forearmL.angle': [7, 0.14],
      'forearmR.angle': [7, 0.14],
      'head.angle': [2.4, 0.08],
      'hairBack.angle': [3, 0.24],
      'hairMiddle.angle': [4, 0.28],
      'skirt.angle': [0.9, 0.16],
      'hem.angle': [4, 0.3],
      'bag.angle': [9, 0.3],
      'charm.angle': [12, 0.4],
    },
  ),
  /** A wave of the hand. */
  t_2hello: gesture(
    2.6,
    STAND,
    [
      [0.16, { 'armL.angle': 4, 'hips.y': -5, 'head.angle': 0 }],
      [
        0.5,
        {
          'armL.angle': -62,
          'forearmL.angle': -92,
          'hips.y': 3,
          ...hipsTo(1, 8),
          'chest.angle': 0,
          'head.angle': 7,
        },
        'backOut',
      ],
      [0.78, { 'forearmL.angle': -122, 'hips.y': 0 }],
      [1.06, { 'forearmL.angle': -88 }],
      [1.34, { 'forearmL.angle': -122, 'head.angle': 4, ...hipsTo(-1, 8) }],
      [1.62, { 'forearmL.angle': -88, 'armL.angle': -60 }],
      [1.9, { 'forearmL.angle': -112, 'armL.angle': -56, 'head.angle': 6 }],
      [2.3, { 'armL.angle': 2, 'forearmL.angle': 4, 'hips.y': -2 }],
      ...palm(0.34, 2.08),
    ],
    TRAILING,
  ),
  /** Shows off a shoe and looks down at it. */
  t_3shoes: gesture(
    2.4,
    STAND,
    [
      [
        0.45,
        {
          'hips.x': -13,
          'thighL.angle': 1.7,
          'thighR.angle': 9,
          'shinR.angle': 5,
          'footR.angle': 12,
          'chest.angle': 4,
          'head.angle': -9,
          'head.y': -4,
          'armL.angle': -20,
          'forearmL.angle': 14,
          'armR.angle': 24,
          'forearmR.angle': -10,
          'bag.angle': -18,
        },
        'backOut',
      ],
      [0.8, { 'footR.angle': -12, 'bag.angle': -12 }],
      [1.1, { 'footR.angle': 14 }],
      [1.4, { 'footR.angle': -10, 'head.angle': -10 }],
      [
        1.7,
        {
          'thighR.angle': 8,
          'shinR.angle': 4,
          'footR.angle': 4,
          'chest.angle': 3.6,
          'head.y': -4,
          'hips.x': -12,
          'armL.angle': -18,
          'armR.angle': 21,
          'bag.angle': -15,
        },
      ],
    ],
    TRAILING,
  ),
  /** A jump for joy with both arms up. The bag hangs down from the raised hand. */
  '6end_happy': gesture(
    2.2,
    STAND,
    [
      [
        0.22,
        {
          'root.scaleY': 0.95,
          'root.scaleX': 1.03,
          'root.y': 0,
          'armL.angle': -14,
          'armR.angle': 14,
          'forearmR.angle': 0,
          'bag.angle': -14,
          'head.angle': 0,
          ...hipsTo(1, 0),
        },
      ],
      [
        0.5,
        {
          'root.scaleY': 1.03,
          'root.scaleX': 0.985,
          'root.y': 62,
          'armL.angle': -120,
          'armR.angle': 116,
          'forearmL.angle': -44,
          'forearmR.angle': 44,
          'bag.angle': -150,
          'shinL.angle': -14,
          'shinR.angle': 16,
          'hem.scaleX': 1.05,
          'skirt.scaleX': 1.04,
          'head.angle': 5,
        },
        'sineOut',
      ],
      [
        0.78,
        {
          'root.y': 0,
          'root.scaleY': 0.965,
          'root.scaleX': 1.025,
          'shinL.angle': 0,
          'shinR.angle': 8,
          'hem.scaleX': 0.99,
          'skirt.scaleX': 1,
          'bag.angle': -166,
        },
        'sineIn',
      ],
      [
        1,
        {
          'root.scaleY': 1.012,
          'root.scaleX': 0.995,
          'head.angle': -5,
          'armL.angle': -112,
          'armR.angle': 110,
          'bag.angle': -146,
          ...hipsTo(1, 13),
        },
      ],
      [
        1.25,
        {
          'root.scaleY': 1,
          'root.scaleX': 1,
          'head.angle': 5,
          'armL.angle': -123,
          'armR.angle': 119,
          'bag.angle': -164,
          ...hipsTo(-1, 15),
        },
      ],
      [
        1.55,
        {
          'forearmL.angle': -40,
          'forearmR.angle': 40,
          'armL.angle': -112,
          'armR.angle': 110,
          'bag.angle': -146,
          'head.angle': -4,
          ...hipsTo(1, 9),
        },
      ],
      [
        1.95,
        {
          'armL.angle': 3,
          'armR.angle': -2,
          'forearmL.angle': 4,
          'forearmR.angle': 0,
          'bag.angle': 8,
        },
      ],
      ...palm(0.36, 1.72),
    ],
    TRAILING,
  ),
  /** A little dance in the new clothes: the free hand swings up on every other beat. */
  '7_huan': gesture(
    2.6,
    STAND,
    [
      [0.3, sway(-1)],
      [0.55, { 'root.y': 9 }],
      [0.78, sway(1)],
      [1.03, { 'root.y': 9 }],
      [1.26, sway(-1)],
      [1.51, { 'root.y': 9 }],
      [1.74, sway(1)],
      [
        2.2,
        {
          'root.y': 0,
          'hips.y': 0,
          'armL.angle': -12,
          'armR.angle': 12,
          'forearmL.angle': 8,
          'forearmR.angle': -4,
          'bag.angle': -10,
        },
      ],
    ],
    TRAILING,
  ),
});

/** Movements for somebody with a longer neck: the head rides higher. Before the mirror the body sinks instead, so that
 *  the face stays where every brush looks for it. */
export function movementsOf({ neck }: Measures, animations = bodyAnimations): SkeletonData['animations'] {
  const raised = ({ bones, ...rest }: AnimationData, bone: string, by: number): AnimationData => {
    const { y = [[0, 0]], ...channels } = bones[bone] ?? {};
    const higher = y.map(([time, value, ...easing]): Key => [time, value + by, ...easing]);
    return { ...rest, bones: { ...bones, [bone]: { ...channels, y: higher } } };
  };
  return Object.fromEntries(
    Object.entries(animations).map(([name, animation]) => {
      const high = raised(animation, 'head', neck.longer);
      return [name, name === 'mirror' ? raised(high, 'root', -neck.longer) : high];
    }),
  );
}

/** The weight goes to one side, and the shoulders stay level above it. */
function hipsTo(side: number, far: number): Pose {
  const tilt = side * far * 0.22;
  return { 'hips.x': side * far, 'hips.angle': tilt, 'chest.angle': tilt * -1.9 };
}

/** One beat of the dance: hips to one side, shoulders and head to the other. */
function sway(side: number): Pose {
  const up = side < 0;
  return {
    'root.y': 0,
    'hips.x': side * 20,
    'hips.y': -6,
    'hips.angle': side * 3,
    'thighL.angle': side * -5.6,
    'thighR.angle': side * -5.6,
    'chest.angle': side * -7,
    'head.angle': side * 10,
    'armL.angle': up ? -34 : -16,
    'forearmL.angle': up ? -122 : 24,
    'armR.angle': up ? 34 : 44,
    'forearmR.angle': up ? -42 : -24,
    'bag.angle': up ? 10 : -24,
  };
}

// ---- the head ----

const OPEN: Pose = {};
/** Both eyes at once; 0 is open, 1 is shut. */
function shut(share: number): Pose {
  const both: Pose = {};
  for (const end of ['L', 'R']) {
    both[`lid${end}.scaleY`] = 0.1 + share * 0.9;
    both[`lashes${end}.scaleY`] = 1 - share * (1 + LASHES_SINK);
    both[`shadow${end}.scaleY`] = 1 - share * 0.15;
    both[`shadow${end}.y`] = share * -2;
  }
  return both;
}
/**
 * Halfway the lashes point at the viewer. Drawn flat they would be one long line across the face, so they are drawn in to
 * the lid's own width. `turn` is the share of the time after which that happens.
 */
const foreshortened = (from: number, to: number, turn: number): readonly (readonly [number, Pose])[] =>
  [from, from + (to - from) * turn, to].map((time, i) => {
    const scale = i === 1 ? 0.72 : 1;
    return [time, { 'lashesL.scaleX': scale, 'lashesR.scaleX': scale }];
  });
/** When the lashes turn over: while the eye shuts, opens, and flies open. */
const TURNS = { shut: 0.57, open: 0.43, flyOpen: 0.15 };
type SlotKeys = SkeletonData['animations'][string]['slots'];
/** Shown from one moment to another, or hidden. */
const during = (from: number, to: number, end: number, shown = 1): [number, number][] => [
  [0, 1 - shown],
  [from, 1 - shown],
  [from + 0.01, shown],
  [to, shown],
  [to + 0.01, 1 - shown],
  [end, 1 - shown],
];
/** The closed lids come; swollen ones, which have a lash line of their own, give way as soon as they are covered. */
const lidOpacity = (from: number, to: number, end: number): SlotKeys => {
  const closed = during(from, to, end);
  const swollen = during(from + 0.025, to - 0.03, end, 0);
  return { closedL: closed, closedR: closed, beyeb: swollen, beyebl: swollen };
};

/** The eyes fall shut at one moment and start open at another. */
export const doze = (duration: number, from: number, to: number): AnimationData => ({
  ...gesture(duration, OPEN, [
    [from, shut(0)],
    [from + (to - from) * 0.4, { ...shut(1), 'brows.y': -2 }],
    [to, { ...shut(1), 'brows.y': -2 }],
    [to + 0.16, { ...shut(0), 'brows.y': 7 }, 'backOut'],
    [to + 0.7, { 'brows.y': 0 }],
    ...foreshortened(from, from + (to - from) * 0.4, TURNS.shut),
    ...foreshortened(to, to + 0.16, TURNS.flyOpen),
  ]),
  slots: lidOpacity(from, to + 0.1, duration),
});

export const headAnimations: SkeletonData['animations'] = {
  None: { duration: 1, bones: {} },
  /** A blink. */
  '1': {
    ...gesture(0.3, OPEN, [
      [0.02, shut(0)],
      [0.1, shut(1)],
      [0.15, shut(1)],
      [0.27, shut(0)],
      ...foreshortened(0.02, 0.1, TURNS.shut),
      ...foreshortened(0.15, 0.27, TURNS.open),
    ]),
    slots: lidOpacity(0.02, 0.26, 0.3),
  },
  /** The eyes stay shut: under a mask, in the water, for the pleasure of it. */
  shut: {
    ...loop(2, shut(1), { 'brows.y': [1] }),
    slots: { closedL: [[0, 1]], closedR: [[0, 1]], beyeb: [[0, 0]], beyebl: [[0, 0]] },
  },
  /** Painted lips press on each other and part with a little smack. */
  smack: gesture(0.8, OPEN, [
    [0.14, { 'mouth.scaleX': 1.12, 'mouth.scaleY': 0.5 }],
    [0.26, { 'mouth.scaleX': 1.12, 'mouth.scaleY': 0.5 }],
    [0.42, { 'mouth.scaleX': 0.94, 'mouth.scaleY': 1.12, 'brows.y': 4 }, 'backOut'],
    [0.6, { 'mouth.scaleX': 1, 'mouth.scaleY': 1 }],
  ]),
  /** The eyes open wide at what the mirror shows. */
  '2': {
    ...gesture(1.5, OPEN, [
      [0.02, shut(0)],
      [0.14, { ...shut(1), 'brows.y': -2 }],
      [0.62, { ...shut(1), 'brows.y': -2 }],
      [0.84, { ...shut(0), 'brows.y': 7, 'earringL.angle': 14, 'earringR.angle': -14 }, 'backOut'],
      [1.05, { 'earringL.angle': -9, 'earringR.angle': 9 }],
      [1.25, { 'brows.y': 5, 'earringL.angle': 4, 'earringR.angle': -4 }],
      ...foreshortened(0.02, 0.14, TURNS.shut),
      ...foreshortened(0.62, 0.84, TURNS.flyOpen),
    ]),
    slots: lidOpacity(0.02, 0.76, 1.5),
  },
  /** The same without a blink before it. */
  wide: gesture(1.1, OPEN, [
    [0.22, { 'brows.y': 7, 'earringL.angle': 14, 'earringR.angle': -14 }, 'backOut'],
    [0.43, { 'earringL.angle': -9, 'earringR.angle': 9 }],
    [0.63, { 'brows.y': 5, 'earringL.angle': 4, 'earringR.angle': -4 }],
  ]),
};
