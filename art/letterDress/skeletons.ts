/** The friends' bones, slots and movements. Plain data for the running game, so nothing here draws.
 *  The face is drawn on the body, so both move as one; only what hangs behind them comes after. */
import type { BoneData, SkeletonData, SlotData } from '../../src/engine/skeletonData';
import { GROUND, NECK } from '../person/measures';
import { gesture, loop } from '../person/motion';

const bones: BoneData[] = [
  { name: 'root', x: 0, y: GROUND },
  { name: 'body', parent: 'root', x: 0, y: GROUND },
  { name: 'hairBack', parent: 'body', x: 0, y: 90 },
  { name: 'cape', parent: 'body', x: NECK[0], y: NECK[1] + 20 },
];

const animations = {
  /** Breathes and shifts the weight. */
  stand: loop(
    3.2,
    {},
    { 'body.scaleY': [0.006], 'body.angle': [0.5, 0.2], 'hairBack.angle': [1.2, 0.4], 'cape.angle': [1.4, 0.45] },
  ),
  /** A hop of joy at each new thing. */
  joy: gesture(
    0.9,
    {},
    [
      [0.12, { 'body.scaleY': 0.95, 'body.scaleX': 1.03, 'root.y': 0 }, 'quadOut'],
      [0.34, { 'body.scaleY': 1.04, 'body.scaleX': 0.98, 'root.y': 46, 'body.angle': 2 }, 'quadOut'],
      [0.56, { 'body.scaleY': 0.96, 'body.scaleX': 1.02, 'root.y': 0, 'body.angle': -1 }, 'quadIn'],
    ],
    [
      { bone: 'hairBack', after: 'body.angle', share: -1.5, late: 0.08 },
      { bone: 'cape', after: 'body.angle', share: -2, late: 0.1 },
    ],
  ),
};

/** Slot names of the layers behind the person, where they differ from the rule. */
const HAIR_BACK: Record<number, string> = { 2: 's2_change1_3', 7: 's2_change1_3', 8: 's2_change1_3' };
/** Whoever tucks the trousers into the boots. */
const BOOTS = 3;
const CAPE: Record<number, string> = { 3: 's3_change2_1', 5: 's5_change2_3' };

/** Friends 7 and 8 carry friend 2's slot names. */
export const friendSkeleton = (friend: number): SkeletonData => {
  const wearer = friend > 6 ? 2 : friend;
  const slot = (name: string, bone = 'body', picture?: string): SlotData => ({ name, bone, picture });
  const worn = (step: number) => slot(`s${wearer}_change${step}`);
  return {
    name: `friend${friend}`,
    bones,
    animations,
    slots: [
      slot(HAIR_BACK[friend] ?? `s${friend}_change1_1`, 'hairBack'),
      ...(CAPE[friend] ? [slot(CAPE[friend], 'cape')] : []),
      slot(`s${friend}_model`, 'body', `s${friend}_model`),
      ...(friend === BOOTS ? [worn(2), worn(3)] : [worn(3), worn(2)]),
      ...(friend === 8 ? [slot('s8_change3_4_2')] : []),
      worn(1),
      worn(4),
      ...(friend === 4 ? [slot('s4_model_2')] : []),
    ],
  };
};
