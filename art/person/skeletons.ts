/** The bones, slots and movements of a person. Plain data: the running game loads it, so nothing here draws.
 *
 *  Head and body are drawn on one canvas. The head skeleton therefore hangs with its 0,0 on the 0,0 of the body's
 *  drawing and follows the body's bone "head" (its turning point is NECK, 262 below 0,0): give its node the same move
 *  as a sprite on that bone has, and the two stay joined in every pose. */
import type { BoneData, SlotData } from '../../src/engine/skeletonData';
import {
  ankle,
  EYE,
  elbow,
  eyeCorners,
  grip,
  heroine,
  hip,
  knee,
  lobe,
  type Measures,
  NECK,
  shoulder,
} from './measures';

type Place = readonly [x: number, y: number, ...rest: unknown[]];
const bone = (name: string, [x, y]: Place, parent?: string): BoneData => ({ name, parent, x, y });

/** Hair lies close to the head as far as here. */
const EAR = 175;

/** The bones of a body, named as all movements name them. */
export function bodyBones(who = heroine): BoneData[] {
  const { frame, width } = who;
  const on = (name: string, [x, y]: Place, parent: string) => bone(name, [x * width, y], parent);
  const [gripX, gripY] = grip(who);
  const middle = frame.waist[1];
  return [
    bone('ground', [0, 1030]),
    bone('root', [0, 1030]),
    bone('hips', [0, middle + 48], 'root'),
    on('thighL', hip(-1, who), 'hips'),
    on('thighR', hip(1, who), 'hips'),
    on('shinL', knee(-1, who), 'thighL'),
    on('shinR', knee(1, who), 'thighR'),
    on('footL', ankle(-1, who), 'shinL'),
    on('footR', ankle(1, who), 'shinR'),
    on('skirt', frame.waist, 'hips'),
    bone('hem', [0, middle + 68], 'skirt'),
    on('chest', frame.waist, 'hips'),
    on('armL', shoulder(-1, who), 'chest'),
    on('armR', shoulder(1, who), 'chest'),
    on('forearmL', elbow(-1, who), 'armL'),
    on('forearmR', elbow(1, who), 'armR'),
    on('bag', [gripX, gripY], 'forearmR'),
    on('charm', [gripX, gripY + 44], 'bag'),
    bone('head', NECK, 'chest'),
    { ...bone('hairBack', [0, 90], 'head'), limpBelow: EAR },
    { ...bone('hairMiddle', [0, 110], 'head'), limpBelow: EAR },
  ];
}

/** The same for somebody broad: what the hand holds hangs where the broad body has its hand. */
export const broadBones = (who: Measures) =>
  bodyBones(who).map((one) => (one.name === 'bag' || one.name === 'charm' ? { ...one, x: one.x * who.width } : one));

export function headBones({ eyes } = heroine): BoneData[] {
  const { size, opening } = eyes;
  return [
    bone('head', NECK),
    bone('brows', [0, 115], 'head'),
    bone('mouth', [0, 208], 'head'),
    ...([-1, 1] as const).flatMap((side) => {
      const end = side < 0 ? 'L' : 'R';
      const x = side * (EYE.x + 1);
      const corners = EYE.y + eyeCorners(eyes);
      return [
        bone(`lid${end}`, [x, EYE.y - 21 * size * opening], 'head'),
        // the lash line turns over on the line between the corners of the eye
        bone(`lashes${end}`, [x, corners], 'head'),
        bone(`shadow${end}`, [x, corners], 'head'),
        bone(`earring${end}`, lobe(side), 'head'),
      ];
    }),
  ];
}

/** "slot bone picture" a line; a slot without a picture starts empty. */
export const slots = (text: string): SlotData[] =>
  text
    .trim()
    .split('\n')
    .map((row) => {
      const [name, boneName, picture] = row.trim().split(/\s+/);
      return { name, bone: boneName, picture };
    });

// ---- the heroine of chapter 1 ----
