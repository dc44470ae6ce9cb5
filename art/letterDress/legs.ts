/** How the friends stand. Everything that follows their legs, from trousers to skates, asks here where these are. */
import type { Joint } from '../kit';
import { type Frame, type Side, WOMAN } from '../person/measures';

/** The eight joints of each leg as x only, and how far the toes turn. */
interface Stance {
  left: readonly number[];
  right: readonly number[];
  toes: Record<Side, number>;
}

const STANCES = {
  /** The weight on the viewer's left leg, the other one steps out. */
  relaxed: {
    left: [-33, -34, -30, -26, -28, -26, -23, -22],
    right: [33, 38, 41, 40, 46, 51, 54, 56],
    toes: { [-1]: 5, 1: -8 },
  },
  /** The same the other way round. */
  turned: {
    left: [-33, -38, -42, -43, -50, -55, -58, -60],
    right: [33, 35, 33, 29, 31, 29, 26, 25],
    toes: { [-1]: 12, 1: -6 },
  },
  /** Both feet on the ground like a captain's. */
  firm: {
    left: [-33, -40, -45, -47, -54, -59, -62, -64],
    right: [33, 41, 47, 50, 58, 64, 68, 70],
    toes: { [-1]: 13, 1: -13 },
  },
  /** The weight on the viewer's right leg, the other knee loose and its foot far out. */
  easy: {
    left: [-33, -43, -51, -55, -62, -66, -68, -69],
    right: [33, 35, 32, 29, 32, 31, 29, 28],
    toes: { [-1]: 20, 1: -6 },
  },
  /** Knees together, toes inwards. */
  shy: {
    left: [-33, -32, -27, -22, -30, -37, -42, -44],
    right: [33, 32, 27, 21, 30, 38, 44, 47],
    toes: { [-1]: -12, 1: 13 },
  },
  /** Heels close, toes out, as dancers wait for their music. */
  poised: {
    left: [-33, -37, -37, -34, -37, -35, -31, -29],
    right: [33, 37, 37, 34, 37, 35, 31, 29],
    toes: { [-1]: 20, 1: -20 },
  },
} satisfies Record<string, Stance>;

export type StanceName = keyof typeof STANCES;

const along = (side: Side, list: readonly number[]) =>
  WOMAN.legs[side].map(([, y, radius], i): Joint => [list[i], y, radius]);

export const legsOf = (stance: StanceName): Frame['legs'] => ({
  [-1]: along(-1, STANCES[stance].left),
  1: along(1, STANCES[stance].right),
});
export const toesOf = (side: Side, stance: StanceName) => STANCES[stance].toes[side];

/** The middle of a leg at some height, and how thick it is there. */
export function legSpan(side: Side, y: number, stance: StanceName): [x: number, radius: number] {
  const joints = legsOf(stance)[side];
  const next = joints.findIndex((joint) => joint[1] > y);
  const i = next < 0 ? joints.length - 1 : Math.max(1, next);
  const [a, b] = [joints[i - 1], joints[i]];
  const share = Math.max(0, Math.min(1, (y - a[1]) / (b[1] - a[1])));
  return [a[0] + (b[0] - a[0]) * share, a[2] + (b[2] - a[2]) * share];
}
