/** Arms that act. Elbows and wrists are given for the heroine's right side (as the viewer sees it), mirrored for the
 *  left and moved for other frames. */
import { at, type Joint, oval, type Point, soft } from '../kit';
import { flesh } from './flesh';
import { type Bare, type HandName, hand } from './hands';
import { arm as armOf, elbow, heroine, type Measures, type Side, shoulder, wrist } from './measures';

interface Gesture {
  elbow: Point;
  wrist: Point;
  hand: HandName;
  /** Turns the hand against the forearm, in degrees; above 0 towards the thumb. */
  bend?: number;
  /** The hand shows its other side: the thumb changes places. */
  turned?: boolean;
  /** Where the forearm lies: over the clothes and the face, or behind the whole person. */
  layer?: 'front' | 'back';
}

const onRight = ([x, y]: Point, side: Side): Point => [x * side, y];
const hanging = (side: Side, holds: boolean, who: Measures): Gesture => ({
  elbow: onRight(elbow(side, who), side),
  wrist: onRight(wrist(side, who), side),
  hand: holds ? 'closed' : 'relaxed',
});

const GESTURES = {
  hip: { elbow: [136, 404], wrist: [78, 452], hand: 'fist', bend: -14, turned: true, layer: 'front' },
  wave: { elbow: [112, 424], wrist: [150, 334], hand: 'spread', turned: true, layer: 'front' },
  /** The open hand offers something. */
  offer: { elbow: [98, 430], wrist: [158, 378], hand: 'spread', turned: true, bend: 10, layer: 'front' },
  /** The hand supports the chin. */
  chin: { elbow: [104, 396], wrist: [58, 292], hand: 'point', bend: -6, layer: 'front' },
  cheek: { elbow: [124, 376], wrist: [92, 246], hand: 'flat', bend: -2, layer: 'front' },
  /** The back of the hand hides a laugh. */
  titter: { elbow: [126, 386], wrist: [76, 274], hand: 'flat', bend: -14, layer: 'front' },
  /** The hand lies over the mouth. */
  hush: { elbow: [122, 380], wrist: [38, 234], hand: 'flat', bend: -36, layer: 'front' },
  heart: { elbow: [112, 420], wrist: [50, 378], hand: 'flat', layer: 'front' },
  /** Both hands meet before the chest. */
  clasp: { elbow: [108, 418], wrist: [38, 380], hand: 'flat', bend: -26, layer: 'front' },
  cheer: { elbow: [116, 420], wrist: [124, 326], hand: 'fist', turned: true, layer: 'front' },
  pointUp: { elbow: [112, 424], wrist: [132, 330], hand: 'point', turned: true, layer: 'front' },
  /** At somebody aside, low enough to miss the face of a smaller listener. */
  accuse: { elbow: [84, 430], wrist: [150, 398], hand: 'point', turned: true, layer: 'front' },
  thumbUp: { elbow: [104, 430], wrist: [158, 388], hand: 'thumbUp', bend: 28, turned: true, layer: 'front' },
  /** The hand scratches the back of the head. */
  neck: { elbow: [146, 262], wrist: [98, 186], hand: 'relaxed', layer: 'back' },
  /** Folded arms: the tucked one lies under the other. */
  folded: { elbow: [108, 412], wrist: [-34, 392], hand: 'flat', layer: 'front' },
  tucked: { elbow: [108, 414], wrist: [-30, 404], hand: 'fist', layer: 'front' },
  shrug: { elbow: [98, 424], wrist: [164, 356], hand: 'spread', bend: 30, layer: 'front' },
  /** Both hands thrown up. */
  startled: { elbow: [112, 420], wrist: [142, 318], hand: 'spread', turned: true, layer: 'front' },
  hold: { elbow: [112, 424], wrist: [130, 336], hand: 'closed', turned: true, layer: 'front' },
} satisfies Record<string, Gesture>;
export type GestureName = keyof typeof GESTURES;

/** An arm in its place: six joints from the shoulder over the elbow (the fourth) to the wrist. */
export interface PosedArm {
  who: Measures;
  side: Side;
  joints: Joint[];
  gesture: Gesture;
}

const RADII = [13, 16.5, 15, 13.6, 12.6, 9.4];

/** A gesture on another frame: what reaches out moves with the shoulder, what touches the face or the middle stays. */
function fitted(gesture: Gesture, who: Measures): Gesture {
  const [[x, y], [hx, hy]] = [shoulder(1, who), shoulder(1)];
  const share = (value: number, from: number) => Math.max(0, Math.min(1, (value - from) / 40));
  const move = ([px, py]: Point): Point => {
    const low = share(py, 280);
    return [px + (x - hx) * share(px, 40) * low, py + (y - hy) * low];
  };
  return { ...gesture, elbow: move(gesture.elbow), wrist: move(gesture.wrist) };
}

/** Without a gesture the arm hangs down, with the hand closed if it holds something. */
export function poseArm(side: Side, name?: GestureName, holds = false, who = heroine): PosedArm {
  const gesture: Gesture = name ? fitted(GESTURES[name], who) : hanging(side, holds, who);
  const [ex, ey] = [gesture.elbow[0] * side, gesture.elbow[1]];
  const [wx, wy] = [gesture.wrist[0] * side, gesture.wrist[1]];
  const [sx, sy] = [shoulder(side, who)[0] - side * 2, shoulder(side, who)[1] - 2];
  const thick = (i: number) => (RADII[i] * armOf(1, who)[i][2]) / armOf(1)[i][2];
  const between = (share: number, ax: number, ay: number, bx: number, by: number) =>
    [ax + (bx - ax) * share, ay + (by - ay) * share] as const;
  const middle = [
    [sx, sy] as const,
    between(0.34, sx, sy, ex, ey),
    between(0.68, sx, sy, ex, ey),
    [ex, ey] as const,
    between(0.5, ex, ey, wx, wy),
    [wx, wy] as const,
  ];
  return { who, side, gesture, joints: middle.map(([x, y], i): Joint => [x, y, thick(i)]) };
}
/** The joints of the upper arm and of the forearm. */
export const upperOf = ({ joints }: PosedArm) => joints.slice(0, 4);
export const lowerOf = ({ joints }: PosedArm) => joints.slice(3);

export const bareUpperArm = (arm: PosedArm, { who = arm.who, skin = who.skin }: Bare = {}) =>
  flesh('arm', arm.side, upperOf(arm), skin, { start: 40, end: 30, bend: arm.joints[3] });

/** Which way the hand points, in degrees clockwise from hanging down. */
function handTurn({ joints, side, gesture }: PosedArm): number {
  const [[ex, ey], [wx, wy]] = [joints[3], joints[5]];
  const forearm = (Math.atan2(wy - ey, wx - ex) * 180) / Math.PI - 90;
  return forearm + side * (gesture.bend ?? 0);
}

export const bareForearm = (arm: PosedArm, { who = arm.who, skin = who.skin }: Bare = {}) =>
  flesh('arm', arm.side, lowerOf(arm), skin, { from: 3, start: 30, end: 40, bend: arm.joints[3] });

/** The hand with what it holds; `held` is drawn around the grip, under the fingers and upright. */
export function posedHand(arm: PosedArm, bare: Bare = {}, held = ''): string {
  const [x, y] = arm.joints[5];
  const turn = handTurn(arm);
  const mirrored = arm.side * (arm.gesture.turned ? -1 : 1);
  const size = arm.who.frame.hand;
  const drawing = hand(arm.gesture.hand, { who: arm.who, ...bare });
  const angle = ((turn + 90) * Math.PI) / 180;
  const grip = held && at(x + Math.cos(angle) * 27, y + Math.sin(angle) * 27, held);
  return (
    grip +
    `<g transform="translate(${x} ${y}) rotate(${turn.toFixed(1)}) scale(${mirrored * size} ${size})">${drawing}</g>`
  );
}

/** The shade that a raised hand throws on the body behind it. */
export const handShade = (arm: PosedArm) => {
  const [x, y] = arm.joints[5];
  return Math.abs(x) < 60 ? soft(oval(x + 3, y + 12, 15, 15), '#8A3A4E', 0.22, 5) : '';
};
