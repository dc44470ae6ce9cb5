/** Shapes and cuts that body and clothes share. Clothes take the joints of the limbs, so they fit by themselves. */
import { clip, flip, type Joint, num, oval, sym } from '../kit';
import type { Side } from './measures';
import { points } from './points';

export const torso = sym(
  points('0,262 20,264 40,276 60,288 65,312 57,350 51,385 42,430 50,472 64,515 67,555 50,585 0,580'),
);

type Place = readonly [x: number, y: number, ...rest: unknown[]];

/** Keeps what lies on one side of a joint, rounded there. Two neighbours cut from one drawing show no seam
 *  while they rest, and no gap when they turn. */
export function cut(markup: string, joint: Place, toward: Place, radius: number): string {
  const [x, y] = joint;
  const length = Math.hypot(toward[0] - x, toward[1] - y);
  const [ux, uy] = [(toward[0] - x) / length, (toward[1] - y) / length];
  const corner = (along: number, across: number) =>
    `${num(x + ux * along - uy * across)} ${num(y + uy * along + ux * across)}`;
  const half = `M${corner(0, 900)}L${corner(0, -900)}L${corner(900, -900)}L${corner(900, 900)}Z`;
  return clip(half + oval(x, y, radius), markup);
}

/** The joints of a limb, moved and thickened for loose cloth. */
export const loosen = (limbJoints: readonly Joint[], side: Side, outward: number, width: number) =>
  limbJoints.map(([x, y, r]): Joint => [x + side * outward, y, r * 0.45 + width]);

/** A drawing for one side, given for the viewer's right. */
export const onSide = (text: string, side: Side) => flip(points(text), side);
