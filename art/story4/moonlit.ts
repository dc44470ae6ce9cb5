/** She looks at the moon. In the room her eyes take these pictures, and her head leans back by `LEAN`. */
import { at, DENSITY, type Picture, pair } from '../kit';
import * as body from '../person/body';
import * as eyes from '../person/eyes';
import { earrings } from '../person/jewellery';
import type { Side } from '../person/measures';
import { OUTFITS } from './clothes';
import { head, MAKE_UP, wear, who } from './face';
import { styles } from './hair';

/** Degrees clockwise, round the top of the neck. */
export const LEAN = { x: 0, y: 252, turn: -7 };

/** The moon is in her eyes, too. */
const upwards = (side: Side, option: number) => {
  const { iris, pattern } = MAKE_UP[option - 1];
  return eyes.eye(side, { iris, pattern, who, gaze: [5.5, -5.5] });
};

export const moonEyes: Picture[] = [1, 2, 3].flatMap((option) =>
  ([-1, 1] as const).map((side) => ({
    name: `s4_eyemoon${option}_${side < 0 ? 'l' : 'r'}`,
    density: DENSITY.body,
    view: [-150, -80, 300, 400],
    draw: () => upwards(side, option),
  })),
);

/** The whole figure as she stands in the room, to see it together. */
export function moonlit(option: number): string {
  const { top, bottom, shoe, bag, charm } = OUTFITS[option - 1];
  const hair = styles[option - 1];
  const look = MAKE_UP[option - 1];
  const lean = (markup: string) => at(LEAN.x, LEAN.y, at(-LEAN.x, -LEAN.y, markup), 1, LEAN.turn);
  const features = (side: Side) =>
    wear.blush(side, look) +
    wear.shadow(side, look) +
    upwards(side, option) +
    wear.lid(side, look) +
    wear.liner(side, look) +
    wear.lashes(side, look) +
    wear.brow(side, look);
  return (
    lean(hair.back?.() ?? '') +
    pair((side) => body.thigh(side, { who }) + body.shin(side, { who }) + shoe(side)) +
    bottom.hem() +
    pair(bottom.leg) +
    bottom.front() +
    bag() +
    (option === 1
      ? pair((side) => body.upperArm(side, { who }) + body.forearm(side, { who }))
      : body.hand(-1, { who })) +
    body.chest({ who }) +
    pair((side) => top.cuff(side) + top.sleeve(side)) +
    top.body() +
    charm() +
    lean(
      (hair.middle?.() ?? '') +
        head() +
        pair(features) +
        wear.lips(look) +
        hair.front() +
        earrings([4, 6, 7][option - 1]),
    )
  );
}
