import { brush, clay, clip, curve, fill, glow, type Joint, limb, oval, SKIN, type Skin, soft, sym } from '../kit';
import { cut, torso } from './figure';
import { type Bare, hand as shapedHand } from './hands';
import { ankle, arm, elbow, knee, leg, type Side, wrist } from './measures';
import { points } from './points';

export type { Bare };
/** Hands are drawn a little smaller than they are worn. */
export const HAND = 1.16;

const skinPart = (d: string, skin: Skin, edge: string, depth: number, inside = '') =>
  clay(d, skin, { depth, dark: 0.6, light: 0.5, flat: true, edge, inside });

/** Neck, shoulders and chest lie over the tops of the arms: no seam at the shoulder. */
export function chest({ skin = SKIN.peach }: Bare = {}): string {
  const neck = sym(points('0,205 19,207 18,240 21,262 34,275 30,300 0,304'));
  const bones = (side: number) =>
    brush(
      [
        [side * 7, 287],
        [side * 22, 283],
        [side * 42, 284],
      ],
      2.8,
      skin.dark,
      0.9,
    );
  return (
    clip(
      'M-120 250L120 250L120 352L-120 352Z',
      fill(torso, skin.base) +
        clip(torso, soft(oval(74, 330, 14, 34), skin.deep, 0.4, 5) + soft(oval(-74, 335, 9, 30), skin.deep, 0.25, 5)),
    ) +
    fill(neck, skin.base) +
    clip(
      neck,
      soft(oval(3, 238, 42, 24), skin.deep, 0.7, 5) + soft('M13 200L40 200L40 262L18 262Z', skin.deep, 0.3, 3),
    ) +
    bones(-1) +
    bones(1) +
    soft(oval(0, 284, 4, 5), skin.dark, 0.5, 2)
  );
}

/** From the ribs to the hips, under all clothes. */
export const trunk = ({ skin = SKIN.peach }: Bare = {}) =>
  clay(torso, skin, { depth: 8, dark: 0.4, light: 0.4, flat: true });

/** The whole leg without its foot; `thigh` and `shin` are cut from it. */
function wholeLeg(side: Side, skin: Skin): string {
  const j = leg(side);
  const [x, y] = knee(side);
  const end = j[j.length - 1];
  const longer: Joint[] = [[j[0][0], j[0][1] - 60, j[0][2]], ...j, [end[0], end[1] + 50, end[2]]];
  const shade = soft(oval(x + 1, y + 12, 13, 5), skin.deep, 0.3, 4) + glow(x - 3, y - 4, 15, skin.blush, 0.22);
  return skinPart(limb(j), skin, limb(longer), 11, shade);
}
export const thigh = (side: Side, { skin = SKIN.peach }: Bare = {}) =>
  cut(wholeLeg(side, skin), knee(side), leg(side)[2], 19);
export const shin = (side: Side, { skin = SKIN.peach }: Bare = {}) =>
  cut(wholeLeg(side, skin), knee(side), leg(side)[4], 19);

/** A bare foot seen from the front, toes down. */
export function foot(side: Side, { skin = SKIN.peach, nails = '#FF9DAE' }: Bare = {}): string {
  const [x, y] = ankle(side);
  const shape = (top: number) =>
    curve(points(`-10,${top} 10,${top} 12,12 17,32 17,46 8,54 -6,54 -15,47 -15,30 -11,10`));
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
  const drawing = skinPart(shape(-12), skin, shape(-60), 5) + toes.map(toe).join('');
  return `<g transform="translate(${x} ${y - 4}) rotate(${side < 0 ? 5 : -9}) scale(${side * 1.16} 1.08)">${drawing}</g>`;
}

/** The whole arm with its hand. The viewer's left hand is open, the right one is closed round a handle. */
export function wholeArm(side: Side, { skin = SKIN.peach, nails }: Bare = {}): string {
  const j = arm(side);
  const [x, y] = elbow(side);
  const end = j[5];
  const longer: Joint[] = [...j, [end[0], end[1] + 45, 9]];
  return (
    skinPart(limb(j, 0, 0.3), skin, limb(longer), 7, glow(x, y, 12, skin.blush, 0.2)) + hand(side, { skin, nails })
  );
}
export const upperArm = (side: Side, bare?: Bare) => cut(wholeArm(side, bare), elbow(side), arm(side)[1], 12.8);
export const forearm = (side: Side, bare?: Bare) => cut(wholeArm(side, bare), elbow(side), arm(side)[4], 12.8);

/** The viewer's left hand is open, the right one is closed round a handle. */
export function hand(side: Side, bare?: Bare): string {
  const [x, y] = wrist(side);
  const turn = side < 0 ? -3 : 2;
  const drawing = shapedHand(side < 0 ? 'relaxed' : 'closed', bare);
  return `<g transform="translate(${x} ${y}) scale(${side * HAND} ${HAND}) rotate(${turn})">${drawing}</g>`;
}
