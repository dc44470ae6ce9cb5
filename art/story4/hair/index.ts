/** Her hair: cut before a meeting, hidden under a towel with ears, and the three styles. */
import { flicked } from './moonlight';
import { swingingTail } from './offOnTime';
import type { Swinging } from './parts';
import { breadRolls } from './weekend';

export * from './before';
export * from './offOnTime';

export const HAIRSTYLES: readonly Swinging[] = [swingingTail, breadRolls, flicked];
