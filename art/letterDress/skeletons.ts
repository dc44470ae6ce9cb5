/** The friends' bones, slots and movements. Plain data for the running game, so nothing here draws.
 *  Whoever she is and whatever she wears, all pictures bend together; only what hangs behind her comes after. */
import type { BoneData, SkeletonData, SlotData } from '../../src/engine/skeletonData';
import { GROUND, NECK, type Side } from '../person/measures';
import { gesture, loop, type Pose } from '../person/motion';
import { type Bearing, bearing } from './bearing';

/** The joints from which she bends, on a body of the common height. */
const [HIPS, WAIST, ANKLES] = [520, 432, 985];
const ELBOW = [112, 424] as const;
/** Heights between which the raised forearm, and what it holds, begins to follow the hand. */
const FOREARM = [-440, -404] as const;
/** No hand pulls at an ear. */
const EARS = 212;
const HELD = [-580, -540] as const;

/** From there a hanging arm swings. */
const SHOULDER = [92, 300] as const;
const armOf = (side: Side) => (side < 0 ? 'leftArm' : 'rightArm');

/** From 0 to 1 while a value goes from one to another, without an edge. */
const rising = (value: number, from: number, to: number) => {
  const share = Math.max(0, Math.min(1, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

function bonesOf({ height, build, raises = 1, hangs = [] }: Bearing): BoneData[] {
  const bone = (name: string, x: number, y: number, parent?: string): BoneData => ({
    name,
    parent,
    x: x * height * build,
    y: GROUND + (y - GROUND) * height,
  });
  return [
    bone('root', 0, GROUND),
    bone('hips', 0, HIPS, 'root'),
    bone('chest', 0, WAIST, 'hips'),
    bone('hand', raises * ELBOW[0], ELBOW[1], 'chest'),
    bone('head', NECK[0], NECK[1], 'chest'),
    bone('hairBack', 0, 90, 'head'),
    bone('cape', NECK[0], NECK[1] + 20, 'chest'),
    ...hangs.map((side) => bone(armOf(side), side * SHOULDER[0], SHOULDER[1], 'chest')),
  ];
}

/** How body and clothes follow the bones: feet stay on the ground, legs lean with the hips. An accessory follows the
 *  raised hand alone from `held` on, counted from the middle: no bunch of flowers is to bend before a face. */
const bending =
  ({ height, build, raises, hangs = [] }: Bearing, held?: number) =>
  (canvasX: number, canvasY: number) => {
    const [x, y] = [canvasX / height / build, GROUND + (canvasY - GROUND) / height];
    const below = Math.max(0, Math.min(1, (y - HIPS) / (ANKLES - HIPS)));
    const aboveWaist = rising(-y, -HIPS + 24, -WAIST + 36);
    const out = raises ? raises * x : 0;
    const [low, high] = held ? HELD : FOREARM;
    const hand =
      (held ? rising(out, held, held + 10) : rising(out, 96, 118) * rising(y, EARS, EARS + 30)) * rising(-y, low, high);
    const head = rising(-y, -288, -258) * (1 - rising(Math.abs(x), 118, 140)) * (1 - hand);
    const upper = Math.max(aboveWaist, hand);
    // An arm swings with its sleeve and what it carries, the skirt beside it a little.
    const arms = hangs.map((side) => {
      const swings = rising(side * x, 78, 112) * rising(y, SHOULDER[1], ELBOW[1]) * (1 - rising(y, 680, 860));
      return [armOf(side), swings * (1 - hand - head)] as const;
    });
    const rest = 1 - arms.reduce((sum, [, share]) => sum + share, 0);
    return {
      root: below * (1 - upper) * rest,
      hips: (1 - below) * (1 - upper) * rest,
      chest: (upper - hand - head) * rest,
      hand: hand * rest,
      head: head * rest,
      ...Object.fromEntries(arms),
    };
  };

function animationsOf({ rests, hips, raises = 1, hangs = [], breath }: Bearing): SkeletonData['animations'] {
  const tilt = rests * hips * 0.2;
  /** The weight on one leg, the shoulders against the hips. */
  const stand: Pose = {
    'hips.x': rests * hips,
    'hips.angle': tilt,
    'chest.angle': -2.1 * tilt,
    'head.angle': 0.6 * tilt,
    // away from the face, whatever it holds
    'hand.angle': raises * -7,
  };
  /** After a long day: sunk, and the hand is heavy. */
  const weary: Pose = {
    'hips.x': rests * hips * 0.4,
    'hips.y': -7,
    'chest.scaleY': 0.955,
    'chest.angle': rests * -1.6,
    'head.y': -12,
    'head.angle': rests * -4,
    'hand.angle': raises * -11,
  };
  return {
    /** As somebody comes in; for photos. */
    None: loop(1, weary, {}),
    weary: loop(4.6, weary, {
      'chest.scaleY': [0.008],
      'head.angle': [1.2, 0.15],
      'hand.angle': [1.4, 0.2],
      'hairBack.angle': [0.8, 0.3],
    }),
    /** Breathes, and the weight goes to and fro. */
    stand: loop(breath * 2, stand, {
      'hips.x': [hips * 0.25],
      'hips.y': [-1.4, 0, 2],
      'hips.angle': [hips * 0.05],
      'chest.angle': [hips * -0.1, 0.04],
      'chest.scaleY': [0.007, 0.1, 2],
      'head.angle': [2, 0.12],
      'hand.angle': [4.5, 0.1, 2],
      'hairBack.angle': [1.8, 0.2],
      'cape.angle': [1.6, 0.2],
      // against the shoulders, and later
      ...Object.fromEntries(hangs.map((side) => [`${armOf(side)}.angle`, [hips * 0.13, 0.2]])),
    }),
    /** A hop of joy at each new thing. */
    joy: gesture(
      1.1,
      stand,
      [
        [0.13, { 'root.scaleY': 0.94, 'root.scaleX': 1.03, 'root.y': 0, 'hips.y': -8, 'head.y': -4 }, 'quadOut'],
        [
          0.36,
          {
            'root.scaleY': 1.03,
            'root.scaleX': 0.985,
            'root.y': 48,
            'hips.x': 0,
            'hips.y': 3,
            'chest.angle': tilt * 1.4,
            'head.angle': tilt * -1.6,
            'head.y': 3,
            'hand.angle': raises * -17,
          },
          'quadOut',
        ],
        [
          0.58,
          { 'root.scaleY': 0.955, 'root.scaleX': 1.025, 'root.y': 0, 'hips.y': -6, 'hand.angle': raises * -2 },
          'quadIn',
        ],
        [
          0.78,
          {
            'root.scaleY': 1.008,
            'root.scaleX': 1,
            'hips.x': rests * hips * 1.35,
            'hips.y': 1,
            'chest.angle': tilt * -2.7,
            'head.angle': tilt * 1.5,
            'head.y': 0,
            'hand.angle': raises * -13,
          },
          'quadOut',
        ],
      ],
      [
        { bone: 'hairBack', after: 'chest.angle', share: -0.6, late: 0.08 },
        { bone: 'cape', after: 'chest.angle', share: -0.8, late: 0.1 },
        ...hangs.map((side) => ({ bone: armOf(side), after: 'chest.angle', share: -0.9, late: 0.12 })),
      ],
    ),
  };
}

/** Slot names of the layers behind the person, where they differ from the rule. */
const HAIR_BACK: Record<number, string> = { 2: 's2_change1_3', 7: 's2_change1_3', 8: 's2_change1_3' };
/** Whoever tucks the trousers into the boots. */
const BOOTS = 3;
const CAPE: Record<number, string> = { 3: 's3_change2_1', 5: 's5_change2_3' };
/** Wears some accessories round the neck, and keeps others in the air. */
const JUGGLES = 5;

/** Friends 7 and 8 carry friend 2's slot names. */
export const friendSkeleton = (friend: number): SkeletonData => {
  const who: Bearing = Object.values(bearing)[friend - 1];
  const wearer = friend > 6 ? 2 : friend;
  const slot = (name: string, bone: string): SlotData => ({ name, bone });
  const bent = (name: string, held?: number): SlotData => ({ name, bone: 'chest', bends: bending(who, held) });
  const worn = (step: number) => bent(`s${wearer}_change${step}`);
  return {
    name: `friend${friend}`,
    bones: bonesOf(who),
    animations: animationsOf(who),
    slots: [
      slot(HAIR_BACK[friend] ?? `s${friend}_change1_1`, 'hairBack'),
      ...(CAPE[friend] ? [slot(CAPE[friend], 'cape')] : []),
      { ...bent(`s${friend}_model`), picture: `s${friend}_model` },
      ...(friend === BOOTS ? [worn(2), worn(3)] : [worn(3), worn(2)]),
      ...(friend === 8 ? [bent('s8_change3_4_2')] : []),
      slot(`s${wearer}_change1`, 'head'),
      bent(`s${wearer}_change4`, who.raises && (friend === JUGGLES ? 64 : 20)),
      ...(friend === 4 ? [slot('s4_model_2', 'head')] : []),
    ],
  };
};
