/** Her hair: cut before a meeting, hidden under a towel with ears, and the three styles. */
import type { Hairstyle } from '../../person/hair';
import { flicked } from './moonlight';
import { swingingTail } from './offOnTime';
import { breadRolls } from './weekend';

export * from './before';
export * from './offOnTime';

export const HAIRSTYLES: readonly Hairstyle[] = [swingingTail, breadRolls, flicked];
