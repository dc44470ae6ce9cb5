/**
 * What the editor wears: one sack of a dress for three years, then three headlines. Her arms and legs give the joints.
 */
import { balloonBlouse, goldSandal, lipstickBag, petalSkirt } from './evening';
import { frontPage, inkSkirt, newsClutch, slingback } from './frontPage';
import type { Skirt, Suit } from './parts';
import { cameraBag, highTop, trench, tulipSkirt } from './street';

export * from './before';
export { balloonBlouse } from './evening';
export * from './frontPage';
export * from './street';

/** By option. */
export const SUITS: readonly Suit[] = [frontPage, trench, balloonBlouse];
export const SKIRTS: readonly Skirt[] = [inkSkirt, tulipSkirt, petalSkirt];
export const SHOES = [slingback, highTop, goldSandal] as const;
export const BAGS = [newsClutch, cameraBag, lipstickBag] as const;
