import { brush, clay, clip, curve, fill, type Joint, num, oval, type Point, pair, soft, sym } from '../kit';
import { cut, fadingIn } from './figure';
import { BEND, flesh } from './flesh';
import { type Bare, hand as shapedHand } from './hands';
import { ankle, arm, elbow, GROUND, heroine, leg, type Side, wrist } from './measures';
import { points } from './points';

export type { Bare };

/** Neck, shoulders and chest lie over the tops of the arms: no seam at the shoulder. */
export function chest({ who = heroine, skin = who.skin }: Bare = {}): string {
  const { frame, neck: own, width } = who;
  const torso = sym(frame.torso);
  // what the body's width does to the neck is taken back here
  const slim = own.width / width;
  const neck = sym(frame.neck.map(([x, y]): Point => [x * slim, y < 250 ? y - own.longer : y]));
  const thick = (frame.neck[1][0] / heroine.frame.neck[1][0]) * slim;
  const [out, down] = [frame.shoulder[0] - heroine.frame.shoulder[0], frame.shoulder[1] - heroine.frame.shoulder[1]];
  const wide = frame.torso[4][0] - heroine.frame.torso[4][0];
  const chin = Math.max(0, who.face.foot - 254) - own.longer;
  const bones = (side: number) =>
    brush(
      [
        [side * 7, 287 + down],
        [side * (22 + out * 0.5), 283 + down],
        [side * (42 + out), 284 + down],
      ],
      2.8,
      skin.dark,
      0.9,
    );
  return (
    clip(
      `M-120 250L120 250L120 ${352 + down}L-120 ${352 + down}Z`,
      fill(torso, skin.base) +
        clip(
          torso,
          soft(oval(74 + wide, 330 + down, 14, 34), skin.deep, 0.4, 5) +
            soft(oval(-74 - wide, 335 + down, 9, 30), skin.deep, 0.25, 5),
        ),
    ) +
    fill(neck, skin.base) +
    clip(
      neck,
      soft(oval(3, 238 + chin, 42 * thick, 24), skin.deep, 0.7, 5) +
        soft(
          `M${num(13 * thick)} ${200 + chin}L${num(40 * thick)} ${200 + chin}L${num(40 * thick)} ${262 + down}L${num(18 * thick)} ${262 + down}Z`,
          skin.deep,
          0.3,
          3,
        ),
    ) +
    bones(-1) +
    bones(1) +
    soft(oval(0, 284 + down, 4, 5), skin.dark, 0.5, 2)
  );
}

/** From the ribs to the hips, under all clothes. */
export const trunk = ({ who = heroine, skin = who.skin }: Bare = {}) =>
  clay(sym(who.frame.torso), skin, { depth: 8, dark: 0.4, light: 0.4, flat: true });

/** What of it follows the hips: without the ribs, which turn with the chest and lie under every top. */
export const pelvis = (bare: Bare = {}) =>
  clip(`M-200 ${(bare.who ?? heroine).frame.waist[1] - 6}H200V700H-200Z`, trunk(bare));

/** The whole leg without its foot; `thigh` and `shin` are cut from it. */
function wholeLeg(side: Side, { who = heroine, skin = who.skin }: Bare): string {
  const joints = leg(side, who);
  return flesh('leg', side, joints, skin, { start: 60, end: 50, bend: joints[3] });
}
/** One side of a limb's middle joint, toward the joint of that number. */
const half = (markup: string, limbJoints: readonly Joint[], toward: number) =>
  cut(markup, limbJoints[3], limbJoints[toward], limbJoints[3][2] + BEND);

export const thigh = (side: Side, bare: Bare = {}) => half(wholeLeg(side, bare), leg(side, bare.who), 2);
export const shin = (side: Side, bare: Bare = {}) => half(wholeLeg(side, bare), leg(side, bare.who), 4);

/** A bare foot seen from the front, toes down. */
export function foot(side: Side, { who = heroine, skin = who.skin, nails = '#FF9DAE' }: Bare = {}): string {
  const [x, y] = ankle(side, who);
  const shape = (top: number) =>
    curve(points(`-8.4,${top} 8.4,${top} 9.4,4 12.4,18 16,33 16,46 8,54 -6,54 -14.4,47 -14,31 -10,12`));
  const toes = [
    [-9, 49, 5.6, 6.4],
    [-1.5, 52, 3.9, 4.6],
    [4.5, 52, 3.5, 4.2],
    [10, 50, 3.2, 3.9],
    [14.6, 46.5, 2.9, 3.5],
  ];
  const toe = ([tx, ty, rx, ry]: number[]) =>
    clay(oval(tx, ty, rx, ry), skin, { depth: 2.4, dark: 0.45, light: 0.4, flat: true }) +
    fill(oval(tx, ty + ry * 0.34, rx * 0.55, ry * 0.42), nails);
  const instep = clay(shape(-12), skin, {
    depth: 5,
    dark: 0.5,
    light: 0.5,
    flat: true,
    edge: shape(-60),
    inside:
      soft(oval(-2, 24, 3.6, 15), skin.light, 0.9, 2.6) +
      soft(oval(3, 44, 14, 3.4), skin.deep, 0.28, 2.4) +
      soft(oval(12, 22, 3, 16), skin.dark, 0.4, 3),
  });
  return `<g transform="translate(${x} ${y - 4}) rotate(${side < 0 ? 5 : -9}) scale(${side * who.frame.foot} ${num(who.frame.foot * 0.931)})">${fadingIn(9, instep)}${toes.map(toe).join('')}</g>`;
}

/** The ground's shade: a wide one that long skirts and large slippers don't hide, and where both soles press on it. */
export const underFoot = ({ who = heroine }: Bare = {}) =>
  soft(oval(2, GROUND + 5, ankle(1, who)[0] + 62, 15), '#5B2A4E', 0.27, 7) +
  pair((side) => {
    const [x] = ankle(side, who);
    const size = who.frame.foot;
    return (
      soft(oval(x + side * 5, GROUND + 1, 35 * size, 9), '#5B2A4E', 0.16, 6) +
      soft(oval(x + side * 4, GROUND, 23 * size, 5), '#4A2040', 0.42, 2.6)
    );
  });

/** The whole arm with its hand. The viewer's left hand is open, the right one is closed round a handle. */
export const wholeArm = (side: Side, { who = heroine, skin = who.skin, nails }: Bare = {}) =>
  bareArm(side, { who, skin }) + hand(side, { who, skin, nails });
/** The arm down to the wrist. */
const bareArm = (side: Side, { who = heroine, skin = who.skin }: Bare = {}) =>
  flesh('arm', side, arm(side, who), skin, {
    start: 40,
    end: 45,
    bend: arm(side, who)[3],
  });
export const upperArm = (side: Side, bare: Bare = {}) => half(wholeArm(side, bare), arm(side, bare.who), 1);
export const forearm = (side: Side, bare: Bare = {}) => half(wholeArm(side, bare), arm(side, bare.who), 4);

/** A forearm that ends at the wrist, for hands that open and close. */
export const handless = (side: Side, bare: Bare = {}) =>
  cut(forearm(side, bare), wrist(side, bare.who), elbow(side, bare.who), 9);

/** Usually the viewer's left hand is open, the right one is closed round a handle. */
export function hand(
  side: Side,
  bare: Bare = {},
  shape: 'relaxed' | 'closed' = side < 0 ? 'relaxed' : 'closed',
): string {
  const [x, y] = wrist(side, bare.who);
  const size = (bare.who ?? heroine).frame.hand;
  const turn = side < 0 ? -3 : 2;
  const drawing = shapedHand(shape, bare);
  return `<g transform="translate(${x} ${y}) scale(${side * size} ${size}) rotate(${turn})">${drawing}</g>`;
}
