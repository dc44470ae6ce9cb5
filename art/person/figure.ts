/** Shapes and cuts that body and clothes share. Clothes take the joints of the limbs, so they fit by themselves. */
import { at, clip, define, fill, flip, type Joint, linAt, num, oval, sym } from '../kit';
import { heroine, type Measures, type Side } from './measures';
import { points } from './points';

export const torso = sym(heroine.frame.torso);

/** Gives the body and all that it wears a person's width; whatever belongs to the head stays outside. */
export const broad = ({ width }: Measures, markup: string) =>
  width === 1 || !markup ? markup : `<g transform="scale(${width} 1)">${markup}</g>`;

/** Lifts the head and its hair on to a person's neck. */
export const lifted = ({ neck }: Measures, markup: string) =>
  neck.longer && markup ? at(0, -neck.longer, markup) : markup;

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

/** How a limb goes on beyond its ends, so that it is not shaded where it joins the next. */
export function prolonged(joints: readonly Joint[], start: number, end: number): Joint[] {
  const beyond = ([x, y, r]: Joint, [fx, fy]: Joint, by: number): Joint => {
    const length = Math.hypot(x - fx, y - fy) || 1;
    return [x + ((x - fx) / length) * by, y + ((y - fy) / length) * by, r];
  };
  const last = joints.length - 1;
  return [
    ...(start ? [beyond(joints[0], joints[1], start)] : []),
    ...joints,
    ...(end ? [beyond(joints[last], joints[last - 1], end)] : []),
  ];
}

/** Hands and feet fade into the limb above them between -11 and `full`, so that no edge shows round the joint. */
export function fadingIn(full: number, markup: string): string {
  const mask = define(
    `<mask id="@" maskUnits="userSpaceOnUse" x="-40" y="-20" width="80" height="100">${fill('M-40 -20H40V80H-40Z', linAt(['#000000', '#FFFFFF'], 0, -11, 0, full))}</mask>`,
  );
  return `<g mask="url(#${mask})">${markup}</g>`;
}
