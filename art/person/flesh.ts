/** Bare arms and legs: muscles, a knee, a narrow wrist, and light along the bone. */
import { clay, clip, glow, type Joint, limb, oval, part, type Skin, soft } from '../kit';
import { prolonged } from './figure';
import type { Side } from './measures';

/** By how much a limb is fuller than its joints' radii, on its outer and on its inner side: at each joint and halfway to
 *  the next. Clothes take the joints as they are, so this stays within a unit or two outwards. */
const FORM = {
  /** Shoulder, the hollow above the elbow, the full forearm, the wrist. */
  arm: {
    outer: [2.6, 3.4, 1, -0.7, -1.4, -1.9, -1.3, 0.5, -0.3, -1.2, -1.3],
    inner: [0, 0, 0.2, -0.2, -0.9, -1.6, -1.3, -0.4, -0.3, -1, -1.3],
  },
  /** A thigh that is round outside, the hollows round the knee, a calf that sits higher outside than inside, ankle bones. */
  leg: {
    outer: [0, 0.8, 0.8, 0.9, 0.1, -1.5, -1.3, -1.8, 0.4, 0.9, -1.1, -2, -1.6, -0.6, -1.4],
    inner: [0, 0, -0.8, -1.6, -2.6, -2.8, -1.3, -2.8, -1.8, 1.3, 0.8, -1.1, -1.7, 0.2, -1.2],
  },
};

interface Flesh {
  /** The number of the first joint, for half an arm. */
  from?: number;
  /** How far the limb goes on beyond its ends, so that no shade lies where it joins the next part. */
  start: number;
  end: number;
  /** Where it bends: skin is plain there, so that both parts join without a seam however they turn. */
  bend: Joint;
}

/** How wide elbows and knees are, against their joint's radius. */
export const BEND = -1.3;

/** Skin along the joints of a limb. */
export function flesh(
  kind: keyof typeof FORM,
  side: Side,
  joints: readonly Joint[],
  skin: Skin,
  { from = 0, start, end, bend }: Flesh,
): string {
  const form = FORM[kind];
  const middle = part(joints, 0, 1, joints.length * 2 - 1);
  const fuller = (i: number, of: number) => (of === side ? form.inner : form.outer)[from * 2 + i];
  const grow = (along: number, of: number) => fuller(Math.round(along * (middle.length - 1)), of);
  const whole = limb(middle, grow, 0.95, from ? 0.95 : 0.55);

  const last = middle.length - 1;
  const longer = prolonged(middle, start, end);
  const edge = limb(longer, (along, of) => fuller(Math.max(0, Math.min(last, Math.round(along * (last + 2)) - 1)), of));

  const thick = middle[1][2];
  /** A band along the limb, so far from its middle as a share of the radius. */
  const band = (at: number, width: number) =>
    limb(
      longer.map(([x, y, r], i): Joint => {
        const [[ax, ay], [bx, by]] = [longer[Math.max(0, i - 1)], longer[Math.min(last + 2, i + 1)]];
        const length = Math.hypot(bx - ax, by - ay) || 1;
        // always toward the viewer's left of a hanging limb, where the light comes from
        return [x - ((by - ay) / length) * r * at, y + ((bx - ax) / length) * r * at, r * width];
      }),
    );
  const form3d =
    soft(band(-0.95, 0.5), skin.dark, 0.5, thick * 0.22) + soft(band(0.32, 0.2), skin.light, 0.75, thick * 0.16);
  const [x, y, r] = bend;
  const plain =
    soft(oval(x, y, r * 0.95), skin.base, 0.95, r * 0.3) +
    glow(x, y, r * 1.1, skin.blush, 0.2) +
    // the chest lies over the shoulders
    (kind === 'arm' && !from ? soft(limb(joints.slice(0, 2), 2), skin.base, 0.95, 6) : '');
  return (
    clay(whole, skin, { depth: thick * 0.3, dark: 0.42, light: 0.5, flat: true, edge, inside: form3d }) +
    clip(whole, plain)
  );
}
