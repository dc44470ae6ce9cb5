/** She looks at the moon: in the room her eyes take these pictures, and her head leans back. */
import { DENSITY, type Picture } from '../kit';
import * as eyes from '../person/eyes';
import type { Side } from '../person/measures';
import { MAKE_UP, who } from './face';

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
