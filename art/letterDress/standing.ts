import type { Side } from '../person/measures';
import { trousers } from './clothParts';
import type { StanceName } from './legs';
import { boot, onFoot, skate, sock } from './shoeParts';

type Rest<T extends unknown[]> = T extends [infer _, ...infer R] ? R : never;

/** The parts that follow the legs, for somebody who stands like this. */
export const standing = (stance: StanceName) => ({
  trousers: (...cut: Rest<Parameters<typeof trousers>>) => trousers(stance, ...cut),
  onFoot: (side: Side, drawing: string, turn?: number) => onFoot(stance, side, drawing, turn),
  boot: (...cut: Rest<Parameters<typeof boot>>) => boot(stance, ...cut),
  sock: (...cut: Rest<Parameters<typeof sock>>) => sock(stance, ...cut),
  skate: (...cut: Rest<Parameters<typeof skate>>) => skate(stance, ...cut),
});
